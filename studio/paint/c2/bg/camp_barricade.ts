/*
 * A morning after a fight is painted here: a barricade of house doors and carts across the way,
 * with guards, boulders and fallen worgs around it. Small builders draw a door, a cart or a set of
 * gashes around a local origin near its foot, and put then sets each one on the ground line. The
 * wall gathers them into one piece, and the backdrop lists everything from far to near.
 */
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { door, planks } from '../../kit/house';
import { ground } from '../../kit/land';
import { dust, lamp, mist } from '../../kit/light';
import {
  arrow,
  barrel,
  boulder,
  coldMorning,
  fir,
  firs,
  guard,
  smoke,
  splash,
  stakes,
  turf,
  wheel,
  worg,
} from '../../kit/outpost';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet } from '../../kit/sheet';

// Whoever gave these doors has none at home now.

const stone = '#a6a898';

/** A front door of Feline: even the knocker is a cat. */
const frontDoor = (seed: number, paint: string, knocker = false) =>
  group(
    sheet(rect(-76, -276, 152, 280), '#6b4c3a', { lift: 12, edge: 0.6 }),
    door(seed, { x: -64, y: -264, width: 128, height: 262 }, paint, '#3a3438'),
    sheet(oval(46, -124, 7), '#d9a850', { lift: 5, edge: 0.8 }),
    knocker && [
      sheet(cut('-22,-196! -20,-222! -8,-210 8,-210 20,-222! 22,-196 12,-178 -12,-178', 0.9), '#d9a850', {
        lift: 5,
        edge: 0.8,
      }),
      pen('M-9-198v3M9-198v3', '#3a3438', 4),
      pen('M-14-178a14 16 0 0 0 28 0', '#d9a850', 5),
    ],
  );

/**
 * Four marks that fan out and grow longer towards the right. With a length of 110 the first runs
 * from 0,0 to 8,110 and the fourth from 72,0 to 89,131. The widths 0 11 0 give both ends a point.
 */
const gashes = (length: number) =>
  [0, 1, 2, 3].map((i) =>
    print(ribbon(`${i * 24},0 ${i * 25 + 10},${length * 0.5} ${i * 27 + 8},${length + i * 7}`, '0 11 0'), '#2c2226'),
  );

/** A cart on its side, its bed towards whoever comes. */
const cart = (seed: number, wood: string) => {
  // The boards are laid from -210 to 10, a little more than the bed's own -206 to 0, so they reach
  // its slanting edges. The shafts come before them in the group, which hides where they start.
  const bed = poly('-190,-190 196,-206 204,0 -196,0');
  return group(
    sheet(ribbon('150,-190 250,-330', '18 12') + ribbon('60,-190 160,-340', '18 12'), '#6f5039', { lift: 8 }),
    planks(seed, bed, wood, { from: -210, to: 10, width: 46, lying: true }),
    sheet(rect(-150, -206, 22, 208) + rect(120, -210, 22, 212), '#6b4c36', { lift: 8 }),
  );
};

/**
 * The door that lies on its side needs two puts. The inner one moves its sides from -76 and 76 to
 * -156 and -4; after the outer turn of 84 degrees the long side at -4 rests near the ground line
 * at 592, instead of half the door sinking below it. The gashes sit inside their door's put, so
 * they lean with it.
 */
const wall = group(
  put({ x: 1080, y: 580, scale: 1.1 }, cart(6, '#a98257')),
  put({ x: 900, y: 590, scale: 1.08, turn: 5 }, frontDoor(4, '#64857f', true)),
  put({ x: 300, y: 590, scale: 1.12 }, cart(3, '#9c7850')),
  put({ x: 560, y: 594, turn: -7, scale: 1.06 }, frontDoor(5, '#a9664a'), put({ x: -46, y: -150 }, gashes(110))),
  put({ x: 742, y: 592, turn: 84, scale: 0.9 }, put({ x: -80, y: 120 }, frontDoor(8, '#83946a'))),
  put({ x: 728, y: 520, scale: 0.94 }, barrel('#8f6a48')),
  put({ x: 1180, y: 500 }, wheel(104, '#8a6444')),
  put({ x: 196, y: 500 }, wheel(110, '#8a6444')),
);

/**
 * Most of the stage hangs in one put that lifts it by 52, so a foot written as 590 stands at 538.
 * The last ground, its turf and the lights are outside it and use plain canvas heights. The red
 * pool comes before the largest worg, which has to lie on top of it.
 */
export const camp_barricade = backdrop({
  dark: '#a9b0b0',
  back: [coldMorning(71, [430, 180], 480), put({ x: 760, y: 480 }, smoke(540, '#77736e', 0.4))],
  stage: [
    put(
      { y: -52 },
      sheet(firs(8, 1380, 1800, 560, 420, 0.2), '#6d917a', { lift: 8 }),
      mist(520, 90, '#f0ead0', 0.7),
      sheet(ground(4, 560, 8), '#a9ae80', { lift: 8 }),
      // The way east, and the two who would rather not look at it.
      put({ x: 1500, y: 580, scale: 0.86 }, guard),
      put({ x: 1622, y: 584, scale: 0.86, stretch: -1 }, guard),
      boulder(5, 1870, 620, 400, 480, stone),
      boulder(6, 1762, 630, 190, 220, '#b5b5a2'),
      boulder(7, 1390, 606, 150, 330, '#999d92'),
      put({ x: 40, y: 590 }, stakes(4, 3, 70, 250)),
      wall,
      put({ x: 1090, y: 430, scale: 0.8 }, splash(8, '#7a2c2c')),
      sheet(ground(6, 600, 6), '#b3a67e', { lift: 10 }),
      put({ x: 1330, y: 640, scale: 0.66, stretch: -1 }, worg('#7c7a76', put({ x: 60, y: -140, turn: -10 }, arrow))),
      sheet(cut('250,684 330,656 520,668 740,656 860,684 780,712 600,704 420,722', 1), '#7c2c2e', { lift: 2 }),
      // The largest has got as far as the doors.
      put(
        { x: 500, y: 676, scale: 1.26 },
        worg(
          '#48525f',
          put({ x: 10, y: -136, turn: -24 }, arrow),
          put({ x: 50, y: -140 }, arrow),
          put({ x: 104, y: -132, turn: 20 }, arrow),
        ),
      ),
      turf(3, { x: -20, y: 780, width: 900, height: 230 }, 34, '#7d8a56'),
      turf(5, { x: 1100, y: 780, width: 840, height: 230 }, 34, '#7d8a56'),
      put({ x: 900, y: 960, scale: 1.2 }, worg('#4c5664', put({ x: 40, y: -140 }, arrow))),
    ),
    sheet(ground(9, 980, 16), '#84905c', { lift: 12 }),
    turf(6, { x: -20, y: 990, width: 1960, height: 90 }, 40, '#6f8250'),
    lamp(430, 240, 1700, '#fff4dc', 1),
    lamp(1560, 420, 500, '#fff6d8', 0.6),
    dust(2, 900, 420, 600, 60, '#fffbe6'),
  ],
  front: [print(fir(31, -30, 1240, 1300, 150), '#4a6a58')],
});
