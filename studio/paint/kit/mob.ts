/*
 * Paints an angry crowd out of a few fixed outlines. `rank` can lay out places and sizes along a
 * line, `mob` turns each into a person, and `arm` adds what is raised. Outlines share one measure,
 * with the head 100 high around 0, so they fit together before a person is scaled and placed.
 * People are painted in the order given, so later ones stand in front.
 */
import { type Colour, darker, lighter, mix } from './colour';
import { cut, oval, ribbon } from './cut';
import { Dice } from './dice';
import { type Piece, group, print, put, sheet } from './sheet';
import { bottle } from './things';

/** People in a rage, seen from the side, their mouths open. The head of each is around 0 and 100 high. */

const FACE = cut(
  '-30,112! -30,62 -44,36 -44,0 -28,-34 4,-46 34,-36 42,-10! 44,4 61,21! 47,28 50,36! 22,46! 47,64! 36,82 12,84! 20,114!',
  0.8,
);
/**
 * Each outline is drawn for the same head as `FACE`, so the dice can pair any of them with it.
 */
const HAIR = {
  short: '-30,60! -52,30 -50,-8 -32,-46 6,-58 40,-44 40,-18! 12,-22 -2,0! -8,28 -20,44!',
  long: '-60,170! -66,90 -58,34 -54,-14 -26,-52 14,-56 42,-36 38,-14! 12,-10 0,16! -4,70 -14,170!',
  bun: '-30,50! -46,30! -70,30 -78,4 -60,-12! -52,-36 -20,-58 16,-56 42,-38 38,-14! 12,-16 -2,6! -10,30',
  kerchief: '-14,96! -62,124! -48,80 -60,34 -50,-22 -12,-58 32,-50 41,-22! 14,-12 4,20! 0,60 14,86!',
  cap: '-40,44! -52,16 -56,-12 -38,-54 4,-64 40,-46 72,-12! 40,-6 6,-8! -12,4 -20,40!',
  hat: '-88,-4! -48,-20! -40,-72 6,-84 34,-66 38,-28! 88,-18! 60,-4 -30,2',
  hood: '-70,170! -72,70 -62,10 -40,-46 14,-74! 44,-46 50,-20! 24,-14 8,20! 4,70 22,100! -10,170!',
  bald: '-30,58! -50,40 -50,8! -30,14 -8,10! -10,34 -20,48!',
};
const HAIRCUTS = Object.values(HAIR);
const BEARD = cut('20,50! 47,64! 56,92 34,128 4,114 -6,66!');
/**
 * Runs down to 900, nine times the head, so a figure goes on far below its face.
 */
const BODY = cut('-30,94! -78,126 -112,190 -128,420 -132,900! 122,900! 118,420 104,200 66,130 18,98!');

/**
 * Five petals, as 1.257 is a fifth of a full turn, on a circle of 20 around 80,-140, just above
 * the end of the flower's stem.
 */
const PETALS = [0, 1, 2, 3, 4].map((i) => [80 + Math.cos(i * 1.257 + 0.3) * 20, -140 + Math.sin(i * 1.257 + 0.3) * 20]);
/** What a raised hand holds, and the hand around it. */
const THINGS = {
  fist: [],
  fork: [
    ribbon('72,190 96,-200', '11'),
    '52,-196 48,-240 54,-292',
    '97,-200 101,-250 103,-304',
    '142,-190 152,-232 152,-284',
    '48,-198 98,-206 146,-192',
  ],
  torch: [ribbon('70,120 92,-96', '15 20')],
  bottle: [],
  flower: [ribbon('86,20 92,-60 80,-128', '7 6')],
} as const;
/**
 * Follows the keys of `THINGS`, so a new entry there can be held at once. The bottle has no path
 * of its own and the flower only a stem; `arm` draws the rest.
 */
export type Raised = keyof typeof THINGS;

const HAND = cut('56,6! 52,-32 66,-48 98,-48 108,-32 104,6!');

/**
 * A string that begins with "M" is taken as a finished path; any other is a row of points and
 * becomes a ribbon first. The hand comes last, so that it closes over what it holds.
 */
function arm(colour: Colour, skin: Colour, held: Raised): Piece {
  return group(
    THINGS[held].map((path) =>
      sheet(path.startsWith('M') ? path : ribbon(path, '11 10 5'), darker(colour, 0.3), { lift: 4 }),
    ),
    held === 'bottle' && put({ x: 80, y: -26, scale: 1.5, turn: 8 }, bottle('round', '#8a4fb0', 0.3)),
    held === 'flower' && PETALS.map(([x, y]) => sheet(oval(x!, y!, 14), '#9c5ab0', { lift: 3 })),
    sheet(ribbon('30,200 100,112 80,-6', '56 42 30'), colour, { lift: 6 }),
    sheet(HAND, skin, { lift: 5 }),
  );
}

export interface Mob {
  /** Where the heads are, and how high. */
  people: readonly (readonly [x: number, y: number, size: number])[];
  /** To the right, or to the left. */
  facing: 'right' | 'left';
  coats: readonly Colour[];
  /** What some of them raise. */
  held?: readonly Raised[];
  /**
   * Only a starting point: each face is mixed with 0.1 to 0.35 of the coat's colour.
   */
  skin?: Colour;
}

export function mob(seed: number, { people, facing, coats, held = ['fist'], skin = '#b07f66' }: Mob): Piece {
  // One set of dice serves the whole crowd, and some rolls happen only for some people, such as
  // the turn of a raised arm. Adding, removing or reordering a roll therefore changes everybody
  // who comes after.
  const dice = new Dice(seed);
  return group(
    people.map(([x, y, size]) => {
      const coat = dice.pick(coats);
      const [hair, lean, raises] = [dice.pick(HAIRCUTS), dice.roll(-12, 14), dice.roll() < 0.5];
      const face = mix(skin, coat, dice.roll(0.1, 0.35));
      // Half coat and half one of three browns; brow, beard and hair share it.
      const tone = mix(coat, dice.pick(['#2a1a20', '#8a5a3a', '#6a5a5a']), 0.5);
      // A size of 60 scales everything by 0.6. The body is laid on last to cover the neck and the
      // root of the arm, and it stays upright while the head leans.
      return put(
        { x, y, scale: size / 100, stretch: facing === 'left' ? -1 : 1 },
        raises && put({ turn: dice.roll(-24, 12) }, arm(lighter(coat, 0.05), face, dice.pick(held))),
        put(
          { turn: lean },
          sheet(FACE, face, { lift: 6 }),
          // An eye under a brow that has made up its mind.
          print(cut('12,4! 24,-3 35,3! 24,10'), '#f2dcc4', 0.85),
          print(oval(28, 4, 3.6), '#1c0e18'),
          print(ribbon('6,-12 22,-8 38,2', '5 8 5'), darker(tone, 0.3)),
          print(cut('30,38! 48,32 50,38! 40,44'), '#2a0c18', 0.85),
          hair !== HAIR.kerchief && dice.roll() < 0.25 && sheet(BEARD, tone, { lift: 4 }),
          sheet(cut(hair, 0.8), tone, { lift: 5 }),
        ),
        sheet(BODY, coat, { lift: 8 }),
      );
    }),
  );
}

/** `count` people side by side from one "x, y, size" to another, closer together the smaller they are. */
export function rank(
  seed: number,
  from: readonly [number, number, number],
  to: readonly [number, number, number],
  count: number,
): [number, number, number][] {
  const dice = new Dice(seed);
  const growth = to[2] / from[2];
  return Array.from({ length: count }, (_, i) => {
    const even = i / (count - 1);
    // Makes sizes change by an equal factor instead of an equal amount. From 100 to 25 with three
    // people, growth is 0.25 and the middle one lands at 0.667 of the way with size 50, so each is
    // half the one before. Near a growth of 1 the divisor approaches 0, so even steps take over.
    const part = Math.abs(growth - 1) < 0.05 ? even : (growth ** even - 1) / (growth - 1);
    const at = (k: 0 | 1 | 2) => from[k] + (to[k] - from[k]) * part;
    const size = at(2);
    // The scatter follows the size, so distant people stray less: at 50 it is up to 10 sideways
    // and 15 up or down.
    return [at(0) + dice.roll(-0.2, 0.2) * size, at(1) + dice.roll(-0.3, 0.3) * size, size * dice.roll(0.9, 1.1)];
  });
}
