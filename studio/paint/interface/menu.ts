import { darker, lighter, mix } from '../kit/colour';
import { cut, oval, poly, ribbon } from '../kit/cut';
import { Dice } from '../kit/dice';
import { chain } from '../kit/figure/jewels';
import { dust, glow, lamp, mist } from '../kit/light';
import { littleBright, littleDemon } from '../kit/little';
import { hangingCage } from '../kit/prison';
import { backdrop } from '../kit/scene';
import { type Piece, group, print, put, sheet, within } from '../kit/sheet';
import { signs } from '../kit/signs';
import { candle } from '../kit/things';

// The stage behind the menu's figure: a gate of signs into Inferno, a cage beyond it that he doesn't mention, somebody
// small with a candle who has seen it, and a curtain for the buttons to lie on.

const [X, Y] = [784, 436];

/** A wall over the whole picture with a round hole. */
const holed = (r: number) => `M-60-60V1180H1980V-60Z${oval(X, Y, r)}`;

const ring = group(
  sheet(holed(506), '#8a3236', { lift: 26, edge: 0.5 }),
  sheet(holed(532), '#4c2036', { lift: 22, edge: 0.45 }),
  Array.from({ length: 22 }, (_, i) => {
    const turn = i * (360 / 22) + 6;
    const place = {
      x: X + Math.sin((turn * Math.PI) / 180) * 586,
      y: Y - Math.cos((turn * Math.PI) / 180) * 586,
      turn,
    };
    const sign = signs[(i * 5) % 8];
    const isLit = [1, 4, 15, 17, 18, 20].includes(i);
    return put(
      { ...place, scale: 0.62 },
      isLit && glow(0, 0, 120, '#ff9a4a', 0.5),
      isLit && lamp(0, 0, 260, '#ffa860', 0.7),
      put({ x: 2.5, y: 3 }, print(sign, isLit ? '#ff8a3a' : '#74405a', 0.7)),
      print(sign, isLit ? '#ffd08a' : '#25101f'),
    );
  }),
  sheet(holed(642), '#2e1431', { lift: 34, edge: 0.4 }),
);

/** A curtain that falls from `from` to `to`, its folds closer together towards the light. */
function curtain(seed: number, from: number, to: number, colour: string): Piece {
  const dice = new Dice(seed);
  const folds: Piece[] = [];
  for (let x = to + 60, wide = 190; x > from + 60; x -= wide * 0.62, wide = Math.max(70, wide * 0.86)) {
    const tone = mix(lighter(colour, 0.08), darker(colour, 0.4), (x - from) / (to - from));
    const sway = dice.roll(-12, 12);
    // Whoever stands before it has pushed its near edge aside.
    const aside = 130 * Math.max(0, 1 - (x - wide - from) / 330);
    const fold = cut(
      `${x - wide - aside * 0.7},-40! ${x + 8},-40! ${x + 4 + sway + aside * 0.5},420 ${x + 20},1130! ${x - wide - 20 - aside * 0.3},1130! ${x - wide + aside * 0.5},860 ${x - wide + sway * 0.6 + aside},600 ${x - wide + aside * 0.3},260`,
    );
    folds.push(
      sheet(fold, tone, { lift: 16, edge: 0.2 }),
      within(fold, print(fold, { colours: ['#ffb47a18', '#00000000', '#0a041080'], from: [0, 0], to: [1, 0] })),
    );
  }
  return group(...folds);
}

/** Inferno: a sky like the inside of a creature, ribs and all, above a lake of fire. */
const inferno = group(
  print('M0 0h1920v1080H0Z', { colours: ['#3c1026', '#7c2230', '#d0643a', '#f2b060', '#c9603a'] }),
  glow(X, 330, 560, '#ffd890', 0.8),
  [-3, -2, -1, 1, 2, 3].map((side) =>
    sheet(
      ribbon(
        `${X + side * 60},-120 ${X + side * 190},60 ${X + side * 236},330 ${X + side * 214},560 ${X + side * 190},700`,
        '70 54 40 26 6',
      ),
      mix('#a83e38', '#d9744a', 0.3 * Math.abs(side) - 0.2),
      { lift: 6 },
    ),
  ),
  print(oval(X - 4, 276, 200), '#ffe9bc'),
  mist(680, 150, '#ffc884', 0.7),
);

const shore = [
  sheet(
    cut(
      '200,700! 330,660 420,690! 520,640 560,655! 700,700 900,690! 1010,640 1120,680! 1260,650 1400,700! 1400,1100! 200,1100!',
    ),
    '#a33c34',
    { lift: 6 },
  ),
  mist(760, 70, '#ffb060', 0.6),
  sheet(cut('100,800! 330,770 520,800 800,782! 1100,806 1400,780! 1400,1100! 100,1100!'), '#6c2230', { lift: 10 }),
];

const steps = [
  [936, 500, '#43203a'],
  [974, 590, '#341630'],
  [1012, 680, '#2a1228'],
].map(([y, wide, colour]) =>
  sheet(poly(`-40,${y} ${wide},${y} ${+wide + 40},1130 -40,1130`), `${colour}`, { lift: 20, edge: 0.4 }),
);

export const main_menu_bg = backdrop({
  dark: '#75597c',
  back: inferno,
  stage: [
    shore,
    chain('394,-40 398,108', '#3a1826', 12),
    put({ x: 398, y: 100, scale: 0.86, turn: 2 }, hangingCage('#2a1220', put({ scale: 0.95 }, littleDemon))),
    lamp(X, 330, 1100, '#ffe4c0'),
    ring,
    steps,
    put({ x: 172, y: 936, scale: 1.1 }, littleBright),
    put({ x: 225, y: 836 }, candle(16, 150)),
    curtain(4, 1236, 1960, '#5a2a4c'),
    dust(3, X, 400, 480, 90, '#ffe6b0'),
  ],
});
