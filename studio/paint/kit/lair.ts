/*
 * Draws the scenery of a fiery lair: a dripping ceiling, lightning, an iron trap and the chamber
 * around it, a lake of fire, a bridge and the platform. The functions return a Piece and keep no
 * state; chance comes from a Dice made within the call, so adding or moving a roll changes the
 * ones after it. The chamber places the trap, and the trap strikes its own lightning, while
 * `platform` is built once, when the module loads, from lake, fires, slab and chair. Parts are
 * listed from back to front, so their order decides what covers what.
 */
import { blaze, embers } from './blaze';
import { type Colour, darker, lighter, mix } from './colour';
import { type Point, cut, oval, poly, rect, ribbon } from './cut';
import { type Plane, type Room, boards, plane, room } from './depth';
import { Dice } from './dice';
import { arch } from './house';
import { fallOfLight, glow, lamp } from './light';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from './sheet';
import { water } from './water';

// Where he lives: black, ember and blood red, and what holds it up has grown.

const BLOOD = '#8c2432';
export const EMBER = '#ff8444';

/** Something black that drips from a ceiling at `y`, between `from` and `to`. */
export function slime(seed: number, from: number, to: number, y: number, long: number): Piece {
  const dice = new Dice(seed);
  const edge: string[] = [];
  for (let x = from; x < to; x += dice.roll(46, 110)) {
    // A drip is twice `wide` across, 24 to 48, and hangs between a fifth of `long` and all of it,
    // with 12 more at its tip.
    const [wide, drop] = [dice.roll(12, 24), long * dice.roll(0.2, 1)];
    edge.push(
      `${x},${y}`,
      `${x + 8},${y + drop * 0.5}`,
      `${x + 2},${y + drop}`,
      `${x + wide},${y + drop + 12}`,
      `${x + wide * 2 - 2},${y + drop}`,
      `${x + wide * 2 - 8},${y + drop * 0.5}`,
      `${x + wide * 2},${y + 6}`,
    );
  }
  // The last drip starts before `to` but may end up to 48 past it, so the right side closes at `to
  // + 60`; a smaller margin could make the outline turn back on itself.
  return sheet(
    cut(`${from - 40},-60! ${from - 40},${y}! ${edge.join(' ')} ${to + 60},${y}! ${to + 60},-60!`, 0.9),
    '#140a16',
    {
      lift: 12,
      edge: 0.5,
    },
  );
}

/** Lightning between two points, which never takes the same way. */
export function spark(seed: number, [ax, ay]: Point, [bx, by]: Point, wide = 7): Piece {
  const dice = new Dice(seed);
  const steps = 7;
  // A joint may stray by 13% of the distance: for the trap's first bolt, 170 across and 140 down,
  // that is about 28.6 either way.
  const reach = Math.hypot(bx - ax, by - ay) * 0.13;
  const way = Array.from({ length: steps + 1 }, (_, i) => {
    // `i % steps` is 0 at the first and last point, so these don't stray and the bolt meets both
    // given points exactly. The joints between use one roll for x and, at 0.6 of it, for y.
    const stray = i % steps ? dice.roll(-reach, reach) : 0;
    return `${(ax + ((bx - ax) * i) / steps + stray).toFixed(1)} ${(ay + ((by - ay) * i) / steps + stray * 0.6).toFixed(1)}`;
  }).join('L');
  // The same way is drawn three times, wide and faint first, narrow and white last; at a `wide` of
  // 7 the strokes measure 23.8, 11.9 and 5.6.
  return group(
    pen(`M${way}`, '#a07cff', wide * 3.4, 0.3),
    pen(`M${way}`, '#d8c8ff', wide * 1.7, 0.7),
    pen(`M${way}`, '#ffffff', wide * 0.8),
  );
}

/**
 * S'yke's trap, 620 high on 0: a hand of iron that has closed around somebody, and lightning that runs from finger to
 * finger. Who is `inside` stands on 0 and has 300 by 440.
 */
export function trap(...inside: Pieces[]): Piece {
  const iron = '#4c4460';
  // Needs five points as `x,y` with single spaces between them, one for each of the five widths.
  // The knuckles sit on the middle three, so the root and the thin tip have none.
  const finger = (points: string, tone: Colour) =>
    group(
      sheet(ribbon(points, '84 70 58 40 3'), tone, { lift: 14, edge: 0.8 }),
      points
        .split(' ')
        .slice(1, 4)
        .map((at) => {
          const [x, y] = at.split(',').map(Number) as [number, number];
          return sheet(oval(x, y, 33, 26), lighter(tone, 0.12), { lift: 7, edge: 0.8 });
        }),
    );
  // Two fingers come before `inside` and two after the sparks, so that the hand closes around the
  // prisoner from behind and in front. Moving `inside` to either end would put him outside its
  // grip.
  return group(
    print(oval(0, 10, 330, 46), '#0c0614', 0.7),
    glow(0, -290, 560, '#b49cff', 0.8),
    sheet(oval(0, -300, 232, 250), '#a890ec', { lift: 2, edge: 0 }),
    glow(0, -300, 260, '#ffffff', 0.9),
    finger('-90,-20 -170,-190 -150,-380 -90,-510 -10,-590', '#5c5094'),
    finger('90,-20 180,-180 168,-370 110,-500 30,-600', '#5c5094'),
    inside,
    // It goes for him from three sides, and leaves his face alone.
    spark(3, [-290, -330], [-120, -190], 6),
    spark(5, [290, -250], [126, -150], 6),
    spark(8, [216, -470], [110, -390], 6),
    finger('-170,0 -300,-150 -290,-330 -210,-470 -90,-540', iron),
    finger('170,0 300,-140 296,-320 220,-470 100,-552', darker(iron, 0.12)),
    sheet(cut('-250,0! -230,-58 -120,-84 0,-70 120,-84 230,-58 250,0! 160,34 0,44 -160,34', 0.9), iron, {
      lift: 14,
      edge: 0.8,
    }),
    sheet(ribbon('-96,20 -60,-70 0,-104', '60 52 6'), lighter(iron, 0.08), { lift: 12, edge: 0.8 }),
    lamp(0, -280, 1500, '#e8dcff', 1),
  );
}

/**
 * The chamber where it stands, far enough to the right that whoever speaks hides nobody. On the left is a door; `ajar` it
 * lets the heat in.
 */
export function ritualChamber(ajar: boolean, ...prisoner: Pieces[]): Piece {
  const way = arch(330, 612, 236, 400, 0.2);
  // The floor's far edge lies at 612, the same height as the foot of the doorway, so a change to
  // one has to be made to the other.
  const floor = plane('-200,612 2120,612 3300,1120 -1380,1120');
  // A circle seen at a slant: 24 points around 1500,850, with the height pressed to 0.26. With `r`
  // at 520 it runs from 980 to 2020 across, but only from about 715 to 985 down.
  const circle = (r: number) =>
    Array.from({ length: 24 }, (_, i) => {
      const turn = (i / 24) * Math.PI * 2;
      return `${1500 + Math.cos(turn) * r},${850 + Math.sin(turn) * r * 0.26}`;
    }).join(' ');
  // `ajar` is asked twice: first for what is seen within the doorway, then, after the frame and
  // the floor, for the light that spills out unclipped. When shut, the second entry is simply
  // `false`. The trap comes last and at 1.32 its 620 become about 818, which takes it from 862 up
  // to about 44.
  return group(
    print(rect(-400, -200, 2800, 1400), { colours: ['#180a1c', '#4c1830', '#2c1024'] }),
    // Ribs, and between them what they are for.
    [-160, 130, 560, 860, 1160, 1460, 1760, 2060].map((x, i) => [
      sheet(
        cut(`${x - 90},640! ${x - 70},300 ${x},-80! ${x + 110},-80! ${x + 70},300 ${x + 84},640!`, 0.9),
        i % 2 ? '#541c30' : '#481a30',
        {
          lift: 8,
          edge: 0.4,
        },
      ),
      sheet(ribbon(`${x - 120},650 ${x - 130},330 ${x - 60},60 ${x + 60},-120`, '44 36 34 30'), '#7c4450', {
        lift: 12,
        edge: 0.6,
      }),
    ]),
    sheet(rect(-400, 600, 2800, 26), '#38142a', { lift: 8, edge: 0.5 }),
    boards(9, floor, { colour: '#542844', rows: 7, long: 0.09 }),
    pen(cut(circle(520), 1), BLOOD, 16, 0.9),
    pen(cut(circle(440), 1), BLOOD, 7, 0.9),
    sheet(arch(330, 616, 310, 452, 0.2), '#a06458', { lift: 14, edge: 0.8 }),
    print(way, '#12060e'),
    ajar
      ? within(
          way,
          print(way, { colours: ['#a82c20', '#ff7c30', '#ffd070'] }),
          glow(330, 600, 260, '#fff0b0', 0.9),
          sheet(poly('200,180 262,232 262,616 200,640'), '#3c1828', { lift: 12, edge: 0.9 }),
        )
      : within(
          way,
          print(way, '#4c2030'),
          [260, 300, 340, 380].map((x) => pen(`M${x + 10} 180V620`, '#2c1020', 6)),
          [300, 520].map((y) => sheet(rect(200, y, 260, 26), '#382438', { lift: 6, edge: 0.8 })),
          sheet(oval(412, 430, 14), EMBER, { lift: 6, edge: 0.9 }),
        ),
    ajar && [
      glow(330, 470, 420, EMBER, 0.6),
      lamp(330, 480, 900, '#ffb478', 1),
      fallOfLight(poly('230,614 440,614 820,1100 40,1100'), '#ff9c5c', 0.8),
    ],
    put({ x: 1500, y: 862, scale: 1.32 }, trap(prisoner)),
  );
}

/** Fire as far as one sees, from `y` down, under a ceiling that has caught its light. */
export function lakeOfFire(y: number, x = 960): Piece {
  // The sky reaches to `y + 20`, a little below the water's line, so that no gap opens there. The
  // water is moved by -120 and stretched by 1.16, so its light is given as `(x + 120) / 1.16`: 960
  // becomes about 931, which lands on 960 again.
  return group(
    print(rect(-20, -20, 1960, y + 40), { colours: ['#1c0818', '#4c1020', '#a82c20', '#f08030'] }),
    glow(x, y, 1000, '#ffb050', 0.8, 260),
    [0, 1].map((layer) => {
      const dice = new Dice(4 + layer);
      const edge = Array.from({ length: 17 }, (_, i) => {
        const at = -40 + i * 125;
        // The ceiling hangs lowest above the light. For the back layer and `x` at 960 it is 126 in
        // the middle and about 39 at the ends; the darker front layer stays higher, at 60 and
        // about 33.
        const low = (1 - Math.abs(at - x) / 1100) * (layer ? 30 : 96) + 30;
        // Only odd points get a spike, and its length grows with the distance from the light: 0.4
        // of the roll right above it, about 1.2 of it 1000 away.
        return `${at},${low + (i % 2 ? dice.roll(60, 190) * (0.4 + Math.abs(at - x) / 1200) : 0)}${i % 2 ? '!' : ''}`;
      });
      return sheet(cut(`-60,-60! ${edge.join(' ')} 1980,-60!`, 0.9), layer ? '#200a1a' : '#541420', {
        lift: 8,
        edge: 0.3,
      });
    }),
    put({ x: -120, stretch: 1.16 }, water(7, y, '#e8562c', '#ffe690', (x + 120) / 1.16)),
    glow(x, y + 10, 760, '#fff0a8', 0.9, 90),
    lamp(x, y, 1500, '#ffd8a0', 1),
  );
}

const over = room([960, 318], 1.8, 520);

/** A back that nobody has seen the end of: one walks on its spine. */
export function spineBridge(of: Room = over): Piece {
  const far = 26;
  const at = (right: number, up: number, away: number) =>
    of(right, up, away)
      .map((value) => value.toFixed(1))
      .join(',');
  const steps: number[] = [];
  // Starts just beyond 1, as sizes are divided by `away` and would run off towards 0. A plate
  // reaches from 0.04 before its step to 0.78 behind it, so at a stride of 0.86 a joint of 0.04
  // stays open along the middle.
  for (let away = 1.02; away < far; away += 0.86) steps.push(away);
  // The farthest plate goes first, so that nearer ones overlap it. `i` therefore counts from the
  // far end, and a changed number of steps can swap the two tones.
  return group(
    steps.toReversed().map((away, i) => {
      // The 520 is the last number given to `over`; keep the two alike, or the ribs get too thick
      // or too thin for their distance. A near rib starts about 82 wide, the farthest about 3.
      const size = 520 / away;
      // Grows with distance until it is held at 0.85, from about 20.5 onwards, so that even the
      // last plates keep some colour of their own.
      const haze = Math.min(0.85, away / far + 0.06);
      const tone = mix(i % 2 ? '#5c2c3c' : '#6c3844', '#e87038', haze * 0.7);
      const rib = (side: number) =>
        sheet(
          ribbon(
            `${at(side * 0.8, -0.06, away)} ${at(side * 1.36, 0.16, away)} ${at(side * 1.5, 0.72, away)} ${at(side * 1.16, 1.26, away)}`,
            `${size * 0.16} ${size * 0.14} ${size * 0.1} 1`,
          ),
          mix('#3c1428', '#e87038', haze * 0.6),
          { lift: Math.min(14, size * 0.03 + 2), edge: 0.7 },
        );
      return [
        rib(-1),
        rib(1),
        sheet(
          cut(
            `${at(-0.86, 0, away)} ${at(-0.94, 0, away + 0.36)} ${at(-0.7, 0, away + 0.7)} ${at(0, 0.07, away + 0.78)} ${at(0.7, 0, away + 0.7)} ${at(0.94, 0, away + 0.36)} ${at(0.86, 0, away)} ${at(0, 0.05, away - 0.04)}`,
            0.9,
          ),
          tone,
          { lift: Math.min(14, size * 0.03 + 2), edge: 0.8 },
        ),
      ];
    }),
  );
}

/** A round slab in the middle of the fire, its far rim on `y`. */
export function slab(y: number, floor: Plane): Piece {
  // `x` pushes only the outer points apart and `down` moves the upper edge, while both feet stay
  // at 1160.
  const rim = (x: number, down: number) =>
    cut(
      `${-260 - x},1160! ${-60 - x},${y + 270 + down} 260,${y + 96 + down} 620,${y + 22 + down} 960,${y + down} 1300,${y + 22 + down} 1660,${y + 96 + down} ${1980 + x},${y + 270 + down} ${2180 + x},1160!`,
      0.9,
    );
  // The bright rim is 20 higher and 30 wider at each side than the dark one over it, so just a
  // burning edge is left to see. `floor` has to begin at the same `y`, as in `platform`, where
  // both are 540.
  return group(
    sheet(rim(30, -20), '#ffc060', { lift: 2, edge: 0.9 }),
    sheet(rim(0, 0), '#5c3040', { lift: 16, edge: 0.9 }),
    within(rim(0, 0), boards(5, floor, { colour: '#6c3c48', rows: 7, long: 0.12, lift: 3 })),
    embers(4, 960, y + 60, 1700, 620, 90),
  );
}

/**
 * Has to stand before `hisChair`, which reads it while the module loads.
 */
const wood = '#2c1420';
/** He comes to the platform to sit: 262 high, its feet around 0. */
const hisChair = group(
  sheet(ribbon('-44,-100 -56,26', '13 10') + ribbon('48,-100 58,20', '13 10'), wood, { lift: 10, edge: 0.9 }),
  sheet(cut('-58,-112! 60,-112! 66,-92! -66,-92!', 0.4), wood, { lift: 8, edge: 0.9 }),
  sheet(ribbon('-46,-100 -54,-262', '14 12') + ribbon('48,-100 54,-262', '14 12'), wood, { lift: 10, edge: 0.9 }),
  [-250, -204, -158].map((y) => sheet(rect(-54, y, 108, 24), wood, { lift: 8, edge: 0.9 })),
);

/** The platform as one sees it who comes over the bridge. */
export const platform = group(
  lakeOfFire(380),
  put({ x: 180, y: 690, scale: 1.2 }, blaze(3, 760, 400)),
  put({ x: 1760, y: 690, scale: 1.2 }, blaze(6, 760, 440)),
  put({ x: 960, y: 520 }, blaze(9, 900, 110)),
  slab(540, plane('300,540 1620,540 2900,1120 -980,1120')),
  put({ x: 1330, y: 600 }, print(cut('-70,6! 60,0! 180,150! 40,170!', 0.4), '#1c0818', 0.5), hisChair),
);
