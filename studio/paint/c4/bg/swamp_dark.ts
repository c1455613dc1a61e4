/*
 * Paints a swamp at night, once as it is and once drained, with eyes glowing in the water. A
 * single table places the trees on the far shore, the people who appear in the water instead of
 * their reflections, and the eyes, so these stay in line. The scene is built by one function,
 * which is told how to treat the colours and what to lay between the water and the near bank.
 */
import type { Colour } from '../../kit/colour';
import { cut, oval, rect, ribbon } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { beards } from '../../kit/fen';
import { ground } from '../../kit/land';
import { glow, lamp, mist } from '../../kit/light';
import { drained } from '../../kit/outpost';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet } from '../../kit/sheet';
import { reeds } from '../../kit/swamp';
import { bareTree } from '../../kit/trees';

// Seven dead trees on the far shore. The water remembers them otherwise.

const SHORE = 306;
const air = '#cfe08a';

/** People as they stand in the water, in one cut: their feet on 0, 260 high. Their heads have sunk. */
const feet = (y = -60) =>
  ribbon(`-15,${y} -18,-30 -22,2`, '30 20 14') +
  ribbon(`14,${y} 18,-30 26,2`, '30 20 14') +
  cut('-36,-4! -12,-4! -12,6! -40,6!') +
  cut('12,-4! 38,-6! 42,6! 12,6!');
/**
 * Outline, legs and arrows are joined into one string and printed as one shape. The legs must
 * start above the hem: his hem lies between -46 and -62, so they begin at -76, while the child's
 * can begin at -56. The string also serves as his name, since the bow is added where who equals
 * it; two people with the same outline couldn't be told apart.
 */
const archer =
  cut(
    '6,-262 24,-250 30,-230 24,-212! 44,-202 58,-184 64,-150 84,-140 88,-126! 62,-122 46,-136! 42,-150! 40,-112 52,-62! 20,-54 -14,-60 -46,-52! -34,-112 -36,-150! -44,-128 -40,-96! -50,-84 -58,-96! -62,-150 -50,-188 -26,-204! -22,-216 -26,-234 -14,-256',
    0.8,
  ) +
  feet(-76) +
  // Arrows that he has kept for nobody.
  ribbon('-24,-190 -52,-262', '12 15') +
  ribbon('-50,-256 -60,-284', '4 4') +
  ribbon('-44,-256 -48,-288', '4 4');
/**
 * She has no legs of her own, for the skirt comes down to -4 and nearly touches the shore line.
 * Her head sits left of the middle, which the eyes have to allow for.
 */
const woman =
  cut('-7,-264 14,-254 20,-230 24,-190 14,-164! 4,-192 -16,-192 -30,-160! -40,-196 -34,-236 -24,-256', 0.8) +
  cut(
    '-12,-208! 8,-208! 32,-192 24,-150 18,-126! 36,-70 58,-8! 30,-14 6,-4 -22,-14 -54,-6! -38,-66 -22,-126! -26,-150 -36,-192!',
    0.8,
  ) +
  // One hand lies on her belly.
  ribbon('-30,-188 -52,-150 -46,-104 -50,-84', '16 14 12 8') +
  ribbon('28,-188 50,-150 34,-114 6,-110', '16 14 12 10');
/**
 * His weapon rises to -340, far above his head at -272, so in the water it reaches deeper than he
 * does.
 */
const soldier =
  cut(
    '0,-272! 22,-262 28,-240! 42,-232! 26,-228 22,-212! 48,-198 62,-160 70,-90 66,-48! 30,-58 0,-50 -32,-58 -68,-46! -70,-100 -60,-164 -44,-198 -20,-212! -24,-228 -40,-230! -28,-240 -22,-262!',
    0.8,
  ) +
  feet() +
  // He leans on what he should have used.
  ribbon('66,4 74,-150 80,-300', '7 7 6') +
  cut('70,-296! 80,-340! 92,-296!', 0.4);
/** It holds somebody's hand. */
const child =
  cut(
    '4,-258 30,-250 36,-222 26,-198! 50,-184 84,-176 120,-176! 120,-164! 80,-160 44,-160! 40,-110 60,-46! 20,-54 -20,-46 -56,-54! -38,-120 -40,-160! -52,-130 -54,-108! -66,-112 -62,-160 -44,-188 -22,-198! -32,-222 -24,-250',
    0.8,
  ) + feet(-56);

/**
 * Height, thickness and lean shape the tree, who and size the person below it, and x serves both.
 * The trees also get a number from their place in the list, 31 + i * 3, so a row put in the middle
 * changes that number for the trees after it. Add new ones at the end to leave the others as they
 * are.
 */
const drowned: [x: number, height: number, thick: number, lean: number, who: string, size: number][] = [
  [310, 280, 17, -5, woman, 1.04],
  [506, 190, 10, 5, child, 0.66],
  [640, 300, 19, 3, soldier, 1.04],
  [1110, 290, 17, 5, woman, 1],
  [1316, 310, 20, -3, archer, 1.08],
  [1560, 270, 16, 4, soldier, 0.98],
];

/** He was taller than everybody, and his bow was taller than he. */
const bow = pen('M78 -20Q116 -150 76 -284M78 -20L76 -284', '#0a1512', 6);

/** Still water, which breaks what stands in it into strips. */
const strips = (seed: number, colour: Colour) => {
  // Made anew from the seed on each call, so no rolls are shared with other pieces. Every strip
  // takes two, first its middle and then its half length, and that order is part of the pattern.
  const dice = new Dice(seed);
  return Array.from({ length: 44 }, (_, i) => {
    // Runs from 332 to about 616, which takes in the sunken heads, whose lowest tops lie near 593.
    // The strips get thicker on the way down, from 2 to 6.3, and so stay below the step of 6.6.
    const y = SHORE + 26 + i * 6.6;
    const [x, long] = [dice.roll(100, 1800), dice.roll(70, 260)];
    return print(ribbon(`${x - long},${y} ${x},${y + 1} ${x + long},${y}`, `0 ${2 + i * 0.1} 0`), colour, 0.75);
  });
};

/**
 * The fade is applied to the sky, to the far shore with its water, and to the near bank, but not
 * to the eyes or the lamps. That is why the eyes keep their colour when the rest is drained. They
 * come after the water, which would otherwise hide them, and before the bank. Half a turn together
 * with a stretch of -1 turns the people upside down without swapping left and right.
 */
const night = (fade: (...pieces: Pieces[]) => Piece, eyes?: Pieces) =>
  backdrop({
    dark: '#647c80',
    back: [
      fade(
        print(rect(-20, -20, 1960, 1120), { colours: ['#081218', '#1a3434', '#5c8058', '#a4bc74'], to: [0, 0.3] }),
        glow(1316, 210, 560, air, 0.8, 330),
        print(oval(1316, 168, 74), '#f4fbd0'),
        mist(240, 60, '#c4d898', 0.4),
      ),
    ],
    stage: [
      fade(
        // The farthest wood is no more than a breath.
        sheet(
          Array.from({ length: 13 }, (_, i) =>
            bareTree(80 + i, {
              x: 40 + i * 152,
              y: 300,
              height: 190 + ((i * 37) % 70),
              thick: 9,
              forks: 3,
              spread: 0.7,
            }),
          ).join(''),
          '#6d8a50',
          { lift: 2, edge: 0.2 },
        ),
        mist(300, 70, '#c8da86', 0.7),
        print(rect(-20, SHORE, 1960, 800), {
          colours: ['#b4c880', '#8fac6a', '#4c7050', '#16261e', '#0c1612'],
          to: [0, 0.72],
        }),
        drowned.map(([x, , , , who, size]) =>
          put(
            { x, y: SHORE + 4, scale: size },
            put({ turn: 180, stretch: -1 }, print(who, '#0a1512', 0.96), who === archer && bow),
          ),
        ),
        strips(4, '#a9c078'),
        sheet(ground(12, SHORE - 2, 5, -60, 1980, SHORE + 8), '#1c2c22', { lift: 3 }),
        drowned.map(([x, height, thick, lean], i) =>
          sheet(bareTree(31 + i * 3, { x, y: SHORE + 2, height, thick, lean, forks: 4, spread: 0.9 }), '#15231c', {
            lift: 6,
            edge: 0.5,
          }),
        ),
      ),
      eyes,
      fade(
        sheet(
          cut('-20,640! 260,622 520,668 900,690 1240,676 1500,640 1940,600! 1940,1120! -20,1120!', 0.9),
          '#0c1513',
          { lift: 16, edge: 0.6 },
        ),
        reeds(5, { x: -20, y: 690, width: 190, height: 330 }, 20, '#14221b', 0.2),
        reeds(6, { x: 1700, y: 660, width: 240, height: 280 }, 20, '#14221b', 0.2),
        sheet(bareTree(9, { x: 64, y: 900, height: 1250, thick: 120, lean: -4, forks: 4 }), '#0a1210', {
          lift: 22,
          edge: 0.5,
        }),
        beards(3, -60, 470, 210, '#101b16'),
        beards(8, 1560, 1980, 150, '#101b16'),
      ),
      lamp(1316, 180, 1300, '#f0ffc8', 0.8),
      lamp(1250, 420, 900, '#e0f0b0', 0.6),
    ],
  });

/**
 * Here the pieces are just grouped, and without eyes that place on the stage stays empty.
 */
export const swamp_dark = night(group);
/** Without the green of the air one sees theirs. */
export const swamp_dark_amu = night(
  drained,
  drowned.map(([x, , , , who, size]) => {
    // Must follow the way night places the people: the same x, the same SHORE + 4, the same size.
    // Heads hang downwards, so 234 is added. The child gets 310 + 234 * 0.66, about 464, and x 506
    // + 3 * 0.66, about 508. The woman's -7 follows her head, which lies to the left.
    const at = { x: x + (who === woman ? -7 : 3) * size, y: SHORE + 4 + 234 * size, scale: size };
    return put(at, glow(0, 0, 44, '#b4f03c', 0.8), print(oval(-8, 0, 5, 4) + oval(8, 0, 5, 4), '#e4ff8a'));
  }),
);
