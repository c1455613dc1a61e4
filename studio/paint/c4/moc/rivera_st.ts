import { cut, oval, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { type Figure, portrait } from '../../kit/figure/figure';
import { moods } from '../../kit/figure/mood';
import { glow, lamp } from '../../kit/light';
import { dressed, kneeling, left, right, rivera } from '../../kit/people/rivera';
import { type Pieces, group, print, put, sheet } from '../../kit/sheet';

const bone = '#e8dcc0';

/** Open as wide as a heart. */
const calipers = group(
  sheet(ribbon('0,-96 -54,-124 -84,-186 -74,-246 -36,-290', '14 18 17 13 0'), bone, { lift: 6, edge: 0.9 }),
  sheet(ribbon('0,-96 54,-124 84,-186 74,-246 36,-290', '14 18 17 13 0'), '#cbbd9c', { lift: 6, edge: 0.7 }),
  sheet(ribbon('0,40 0,-96', '10 13'), bone, { lift: 5, edge: 0.9 }),
  sheet(oval(0, -98, 13), '#c79a4a', { lift: 5, edge: 0.9 }),
);

// Others mostly stand on the left of her: what she does, she does on the other side.
const idle = arm(`${left} -150,420 -20,440`, 'hang', dressed);
const measuring = (lean: number) => [
  idle,
  arm(`${right} 266,200 282,84`, 'hold', { ...dressed, holds: put({ scale: 0.84 }, calipers), lean }),
];
const cursing = [
  idle,
  glow(296, -70, 210, '#9fe4ff', 0.75),
  arm(`${right} 272,204 290,60`, 'curse', dressed),
  lamp(296, -70, 420, '#a8e8ff', 0.9),
];

/** From the hips: to the left, where the others are, or away from them. */
function leaning(degrees: number, figure: Figure): Figure {
  const lean = (pieces: Pieces) => put({ y: 160 }, put({ turn: degrees }, put({ y: -160 }, pieces)));
  return { ...figure, behind: lean(figure.behind), body: lean(figure.body), before: lean(figure.before) };
}

export const rivera_st = portrait(leaning(3, { ...rivera(measuring(8)), tilt: 2 }), moods.cold);
/** She bends down to it, as to something under a glass. */
export const rivera_st_frown = portrait(
  leaning(-9, { ...rivera(measuring(22)), at: [736, 272], scale: 1, tilt: -7 }),
  moods.contempt,
);
export const rivera_st_hand = portrait(leaning(6, { ...rivera(cursing), at: [744, 250], tilt: 4 }), moods.cold);

const spent = [
  arm(`${right} 196,380 170,520`, 'hang', dressed),
  arm(`${left} -236,350 -26,262`, 'hold', { ...dressed, bend: -34 }),
];
export const rivera_st_down = portrait(kneeling(spent, [], 11), { ...moods.angry, bow: 8, open: 0.25 });

/** A sleeve of black silk. It says what he thinks of her speeches. */
const gag = group(
  sheet(cut('-76,58! -30,54 20,56 74,40! 78,74 30,100 -24,104 -70,90!', 0.7), '#221c2c', { lift: 6, edge: 0.6 }),
  print(ribbon('-70,70 -16,76 70,52', '0 5 0') + ribbon('-66,84 -16,92 72,68', '0 5 0'), '#574c66', 0.9),
);
const ropes = [200, 234, 268].map((y, i) =>
  sheet(ribbon(`${-141 - i * 2},${y} -60,${y + 14} 70,${y + 14} ${144 + i * 2},${y - 4}`, '9 15 15 9'), '#c9a468', {
    lift: 6,
    edge: 0.6,
  }),
);
const bound = [
  arm(`${right} 156,330 130,470`, 'hang', dressed),
  arm(`${left} -150,330 -124,470`, 'hang', dressed),
  ropes,
];
export const rivera_st_gag = portrait(kneeling(bound, gag), {
  ...moods.contempt,
  tilt: -8,
  gaze: [0.5, -0.3],
  eyes: 0.9,
});
