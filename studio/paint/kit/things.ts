/*
 * Builds small props as layered pieces in their own coordinates, where y grows downwards, so
 * whatever stands on 0 is drawn with negative y and whatever hangs from 0 with positive y. Parts
 * listed later in a group lie over earlier ones, which is how feet, joints and ends get hidden.
 * Functions that take a seed make their own dice, so adding, dropping or reordering a roll changes
 * what an existing seed draws. The lit props combine a glow, a lamp and cut flames.
 */
import { type Colour, darker, lighter, mix } from './colour';
import { cut, oval, poly, rect, ribbon } from './cut';
import { Dice } from './dice';
import { glow, lamp } from './light';
import { type Piece, group, pen, print, put, sheet, within } from './sheet';

/** Small things that stand on 0, their middle at 0; place and size them with `put`. */

export type Bottle = 'round' | 'tall' | 'square' | 'flask' | 'jar';

/**
 * Each outline starts at the lip and has its base at 0. The lips differ in height, from 58 for the
 * jar to 96 for the tall one, and `bottle` places its stoppers by fixed numbers to match, so the
 * two must change together.
 */
const GLASS: Record<Bottle, string> = {
  round: '-8,-72! 8,-72! 8,-52 30,-30 28,-8 16,0! -16,0! -28,-8 -30,-30 -8,-52',
  tall: '-7,-96! 7,-96! 7,-70 17,-56 17,0! -17,0! -17,-56 -7,-70',
  square: '-8,-66! 8,-66! 8,-52! 24,-46! 24,0! -24,0! -24,-46! -8,-52!',
  flask: '-7,-78! 7,-78! 7,-48! 34,-6 28,0! -28,0! -34,-6 -7,-48!',
  jar: '-22,-58! 22,-58! 26,-46 26,0! -26,0! -26,-46',
};

/** A bottle of glass, about 80 high, filled to `full` (0 to 1). */
export function bottle(kind: Bottle, liquid: Colour, full = 0.6): Piece {
  const glass = cut(GLASS[kind], 0.8);
  // This is the level of a full bottle, and `full` scales it from the base up: 0.6 gives -45.6, or
  // -34.8 in a jar. The liquid is a plain rectangle 100 high, so it needs the clipping by `glass`
  // to take the shape of the bottle.
  const top = kind === 'jar' ? -58 : -76;
  return group(
    sheet(glass, mix(liquid, '#3a3550', 0.62), { lift: 7, edge: 0.5 }),
    within(
      glass,
      print(rect(-50, top * full, 100, 100), liquid),
      print(rect(8, -100, 40, 100), darker(liquid, 0.5), 0.45),
      print(cut('-20,-44! -12,-50 -10,-10! -17,-8!'), '#ffffff', 0.35),
    ),
    kind === 'jar'
      ? sheet(cut('-26,-68! 26,-68! 24,-54! -24,-54!'), '#b9976a', { lift: 4 })
      : sheet(rect(-6, kind === 'tall' ? -108 : kind === 'square' ? -76 : -88, 12, 16), '#a9835a', { lift: 3 }),
  );
}

/** A row of bottles and jars, as they come, `width` long. */
export function bottles(seed: number, width: number, liquids: readonly Colour[], size = 1): Piece {
  const dice = new Dice(seed);
  const row: Piece[] = [];
  // The step is scaled like the bottles, so `size` must be above 0 or the loop would not advance.
  // A row no longer than 46 times `size` stays empty.
  for (let x = 26 * size; x < width - 20 * size; x += dice.roll(50, 78) * size) {
    const kind = dice.pick(['round', 'tall', 'square', 'flask', 'jar'] as const);
    // A failed roll leaves a gap in the row. The kind has been picked by then, but the scale,
    // liquid and filling are rolled just for bottles that are drawn.
    if (dice.roll() < 0.88)
      row.push(put({ x, scale: size * dice.roll(0.8, 1.1) }, bottle(kind, dice.pick(liquids), dice.roll(0.3, 0.85))));
  }
  return group(...row);
}

/** Books, upright and leaning, `width` long. */
export function books(seed: number, width: number, covers: readonly Colour[], height = 90): Piece {
  const dice = new Dice(seed);
  const row: Piece[] = [];
  // A book needs to start more than 24 before the end, but it can be up to 34 wide, so the last
  // one may stick out a little beyond `width`.
  for (let x = 0; x < width - 24;) {
    const [wide, high] = [dice.roll(14, 34), height * dice.roll(0.68, 1)];
    // The angle is rolled only for a leaning book. It turns around its lower left corner, which is
    // the 0 of its own drawing.
    const lean = dice.roll() < 0.12 ? dice.roll(6, 14) : 0;
    const colour = dice.pick(covers);
    row.push(
      put(
        { x, turn: -lean },
        sheet(rect(0, -high, wide, high), colour, { lift: 4, edge: 0.3 }),
        print(rect(0, -high * 0.84, wide, high * 0.06), lighter(colour, 0.45), 0.8),
        dice.roll() < 0.5 && print(rect(0, -high * 0.22, wide, high * 0.04), lighter(colour, 0.45), 0.8),
      ),
    );
    // A leaning book takes up more of the shelf: one 20 wide at an angle of 10 moves on by 20 + 1
    // + 24 = 45, or by 75 when the occasional gap follows.
    x += wide + 1 + lean * 2.4 + (dice.roll() < 0.08 ? 30 : 0);
  }
  return group(...row);
}

/** A burning candle with its light; `height` of the wax. */
export function candle(height = 70, reach = 260, wax: Colour = '#e9d6ae'): Piece {
  // Half the width of the wax: a candle 70 high gets 13.2 to each side.
  const wide = 9 + height * 0.06;
  return group(
    glow(0, -height - 18, reach * 0.62, '#ffb45e', 0.55),
    lamp(0, -height - 18, reach * 1.9, '#ffc98a', 0.9),
    sheet(
      cut(`${-wide},${-height}! ${wide * 0.4},${-height - 4} ${wide},${-height + 3}! ${wide},0! ${-wide},0!`, 0.6),
      wax,
      { lift: 4, edge: 0.6 },
    ),
    print(ribbon(`${wide * 0.5},${-height + 2} ${wide * 0.8},${-height * 0.6}`, '2 7 0'), lighter(wax, 0.4)),
    pen(`M0 ${-height}v-8`, '#2a1a1a', 2.5),
    flame(height + 4),
  );
}

/**
 * `foot` is a positive height above 0 and is negated here. `candle` passes 4 more than its wax, so
 * at 70 the flame runs from -73 up to -116 and covers the tip of the wick, which ends at -78.
 */
function flame(foot: number): Piece {
  return group(
    print(
      cut(
        `-7,${-foot - 8} -2,${-foot - 26} 3,${-foot - 42}! 9,${-foot - 16} 6,${-foot - 2} 0,${-foot + 1} -6,${-foot - 2}`,
      ),
      '#ffb23e',
    ),
    print(cut(`-4,${-foot - 7} 1,${-foot - 28}! 5,${-foot - 10} 0,${-foot - 1}`), '#fff0c0'),
  );
}

/** Fire as cut tongues, `width` wide and about as high, with its light. */
export function fire(seed: number, width: number, reach = width * 4): Piece {
  const dice = new Dice(seed);
  const layer = (colour: Colour, size: number, count: number) =>
    Array.from({ length: count }, (_, i) => {
      // Spreads the feet evenly around 0. With 6 tongues at width 78 and size 1 the first stands
      // at -26.65 and its neighbours 10.66 apart.
      const x = ((i + 0.5) / count - 0.5) * width * size * 0.82;
      // Tongues lose height towards the sides: at -26.65 about 73% is left. The distance is
      // measured against the full `width`, so the small inner layers are hardly lowered at their
      // edges.
      const high = width * size * dice.roll(0.55, 1.15) * (1 - Math.abs(x / width) * 0.8);
      const lean = dice.roll(-0.18, 0.22) * width * size;
      // The feet are this wide but stand only 0.82 of it apart, so they overlap and leave no gap
      // along the ground.
      const wide = (width * size) / count;
      return print(
        cut(
          `${x - wide * 0.5},0! ${x - wide * 0.9},${-high * 0.3} ${x + lean * 0.2},${-high * 0.6} ${x + lean},${-high}! ${x + wide * 0.5 + lean * 0.4},${-high * 0.5} ${x + wide},${-high * 0.2} ${x + wide * 0.5},0!`,
        ),
        colour,
      );
    });
  // From the large dark layer to the small bright one, so that the pale heart ends up in front.
  // All four layers draw from the same dice, which ties their order to the look of a seed.
  return group(
    glow(0, -width * 0.4, reach * 0.6, '#ff7a2a', 0.6),
    lamp(0, -width * 0.4, reach * 2, '#ffb070', 1),
    layer('#b8321c', 1, 6),
    layer('#ea6a1f', 0.8, 5),
    layer('#ffb13a', 0.58, 4),
    layer('#ffe9a8', 0.32, 3),
  );
}

/**
 * Stands on 0 with its rim at -22; the darker lens across the rim is the opening, seen slightly
 * from above.
 */
export function bowl(colour: Colour): Piece {
  return group(
    sheet(cut('-34,-22! 34,-22! 24,-4 12,0! -12,0! -24,-4'), colour, { lift: 6 }),
    print(cut('-30,-22! 0,-28 30,-22! 0,-17'), darker(colour, 0.5)),
  );
}

/**
 * The outline is narrowest at -62, and the last stroke ties it there, so the two have to move
 * together.
 */
export function sack(colour: Colour): Piece {
  return group(
    sheet(cut('-16,-84! -6,-72 8,-74 20,-88! 12,-62! 38,-40 42,-8 30,0! -32,0! -42,-12 -36,-42 -10,-62!'), colour, {
      lift: 8,
    }),
    print(cut('14,-56! 34,-34 38,0! 10,0! 20,-30'), darker(colour, 0.35), 0.7),
    pen('M-13-63Q2-58 14-63', darker(colour, 0.55), 4),
  );
}

/** A coat, a cloak or a towel on a peg, hanging from 0, 250 long. */
export function hangingCoat(colour: Colour): Piece {
  // The pair must repeat the last point of `line`, because the dark opening of the cuff is set
  // there.
  const sleeve = (line: string, [x, y]: [number, number], tone: Colour) => [
    sheet(ribbon(line, '30 34 36'), tone, { lift: 7, edge: 0.5 }),
    print(oval(x, y, 17, 6), darker(colour, 0.65)),
  ];
  // The darker sleeve comes before the body and is partly hidden by it, the other one after it.
  // The hook is last, so that it passes over the loop.
  return group(
    sheet(rect(-42, -40, 84, 20), '#4a3428', { lift: 8 }),
    // By its loop, so that everything sinks to one side.
    sleeve('26,62 58,130 50,206', [50, 206], darker(colour, 0.3)),
    sheet(
      cut(
        '-10,4! 12,6! 30,44 50,96 58,170 76,246! 48,256 20,242! -4,258 -34,244! -62,232! -52,150 -40,80 -24,30!',
        0.7,
      ),
      colour,
      { lift: 12 },
    ),
    print(cut('10,20! 22,120 20,242! 48,256 76,246! 58,170 50,96 30,44!'), darker(colour, 0.35), 0.7),
    ['-2,30 -22,130 -36,238', '4,34 2,140 -2,244', '14,40 34,130 48,246'].map((fold) =>
      print(ribbon(fold, '0 7 12'), darker(colour, 0.5), 0.5),
    ),
    sleeve('-20,44 -54,120 -62,182', [-62, 182], darker(colour, 0.08)),
    sheet(cut('-14,2! 14,4! 34,50 20,66! 2,34 -14,56! -30,44'), lighter(colour, 0.14), { lift: 5 }),
    sheet(poly('16,164 48,158 52,196 20,200'), lighter(colour, 0.2), { lift: 2 }),
    pen('M-6 8Q0-22 6 8', lighter(colour, 0.3), 4),
    pen('M0-34V-10Q2 4 14-6', '#241a20', 7),
  );
}

/** A bunch of herbs that hangs drying from 0, 150 long. */
export function herbs(seed: number, colour: Colour): Piece {
  const dice = new Dice(seed);
  return group(
    pen('M0-40V12', '#6a5040', 3),
    Array.from({ length: 9 }, (_, i) => {
      // Nine stalks fan out from the knot, at -36 to 36 with up to 5 of scatter. The ribbon
      // multiplies this by 1.4 at its tip, so the bunch spreads to about 57 on each side.
      const out = (i - 4) * 9 + dice.roll(-5, 5);
      const long = dice.roll(95, 150);
      return sheet(
        ribbon(`0,4 ${out * 0.5},${long * 0.5} ${out * 1.4},${long}`, '3 7 22 0'),
        dice.roll() < 0.5 ? darker(colour, dice.roll(0, 0.35)) : lighter(colour, dice.roll(0, 0.12)),
        { lift: 3 },
      );
    }),
    sheet(rect(-9, 6, 18, 12), '#b0926a', { lift: 3 }),
  );
}

/** A mortar with its pestle. */
export function mortar(stone: Colour): Piece {
  // The pestle starts at -40, below the rim at -52, and has to be drawn first so that the stone
  // hides its lower end.
  return group(
    sheet(ribbon('10,-40 34,-92', '13 17 11'), lighter(stone, 0.15), { lift: 5 }),
    sheet(cut('-38,-52! 38,-52! 32,-22 16,-10! 24,0! -24,0! -16,-10! -32,-22'), stone, { lift: 7 }),
    print(cut('8,-52! 38,-52! 32,-22 16,-10! 24,0! 4,0!'), darker(stone, 0.4), 0.5),
  );
}

/** An iron torch in its ring on the wall, burning on 0. */
export function torch(seed: number, reach = 700): Piece {
  // The fire is lowered by 4 and drawn first, so the iron basket, from -10 to 18, covers its feet.
  return group(
    put({ y: 4 }, fire(seed, 78, reach)),
    sheet(poly('-16,6 16,6 7,120 -7,120'), '#4b3328', { lift: 12 }),
    pen('M-22 60H22', '#1d1a22', 8),
    sheet(poly('-34,-10 34,-10 20,18 -20,18'), '#2b2730', { lift: 8 }),
  );
}
