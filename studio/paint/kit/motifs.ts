import { hand } from './figure/arm';
import { type Colour, darker, lighter } from './colour';
import { cut, oval, poly, rect, ribbon } from './cut';
import { glow, lamp } from './light';
import { archerWalks, hauntedWalks, heroineWalks, knightWalks, littleBright, soldierWalks } from './little';
import { type Piece, type Pieces, group, pen, print, put, sheet } from './sheet';

/** What each chapter is about, in one picture: for its title card and its poster. Drawn around 0, some 900 across. */

/** Chapter 2: she walks into the sun, and the shadow that she throws is not hers. */
export const shadowWithWings = group(
  print(
    cut(
      '-16,-4! 16,-4! 34,52 46,84! 150,30 256,26 356,60! 294,84 268,128! 218,112 168,134! 130,120 72,140! 50,160 30,172! 34,190 28,206! 62,224 84,266! 44,250 12,222! -12,222! -44,250 -84,266! -62,224 -28,206! -34,190 -30,172! -50,160 -72,140! -130,120 -168,134! -218,112 -268,128! -294,84 -356,60! -256,26 -150,30 -46,84! -34,52',
      0.7,
    ),
    { colours: ['#1a0a26e8', '#1a0a26c8', '#1a0a26a0'] },
  ),
  put({ scale: 0.86 }, littleBright),
);

/** Chapter 3: five people by the water, and what the water shows. */
export function mirror(water: Colour): Piece {
  const walkers: [Piece, number, number][] = [
    [hauntedWalks, -296, 0.84],
    [archerWalks, -166, 0.9],
    [heroineWalks, -6, 0.84],
    [soldierWalks, 150, 0.84],
    [knightWalks, 296, 1.04],
  ];
  /** Upside down in the water, turned towards the middle, both arms stretched out. */
  const grasp = (x: number, tall: number) => {
    const side = x < 0 ? 1 : -1;
    const palm = (y: number, far: number) =>
      ribbon(`${x},${tall * 0.7} ${x + (side * far) / 2},${y + 8} ${x + side * far},${y}`, '24 16 10') +
      [-16, -5, 6, 16]
        .map((up) => ribbon(`${x + side * (far - 8)},${y} ${x + side * (far + 30)},${y + up}`, '9 0'))
        .join('');
    return (
      cut(
        `${x - 30},0! ${x - 36},${tall * 0.5} ${x - 20},${tall * 0.78}! ${x - 26},${tall * 0.96} ${x},${tall * 1.08} ${x + 26},${tall * 0.96} ${x + 20},${tall * 0.78}! ${x + 36},${tall * 0.5} ${x + 30},0!`,
        0.8,
      ) +
      palm(tall * 0.62, 92) +
      palm(tall * 0.84, 78)
    );
  };
  return group(
    walkers.map(([who, x, scale]) => put({ x, y: 2, scale }, who)),
    print(rect(-2400, 4, 4800, 600), { colours: [`${water}00`, water, `${water}00`] }), // wider than any picture
    put({ x: -6, y: 4, scale: 0.84 }, put({ turn: 180, stretch: -1 }, heroineWalks)),
    print(rect(-100, 4, 200, 170), water, 0.35),
    glow(-2, 108, 70, '#ffe08a', 0.7),
    print(oval(-2, 108, 9), '#fff2b8'),
    print(grasp(-306, 146) + grasp(-160, 166) + grasp(150, 152) + grasp(304, 200), darker(water, 0.85), 0.86),
    [20, 58, 104, 150].map((y, i) =>
      print(
        ribbon(`${-380 + i * 60},${y} 0,${y - 4} ${400 - i * 70},${y + 2}`, '0 5 0'),
        lighter(water, 0.6),
        0.45 - i * 0.08,
      ),
    ),
  );
}

/** Chapter 4: a heart that hangs like a lamp in the ribs of something huge. */
export function ribs(bone: Colour, reach = 6): Piece {
  const rib = (i: number, side: number) => {
    const [out, top] = [150 + i * 96, -250 - i * 44];
    return sheet(
      ribbon(
        `${side * 20},${top} ${side * out * 0.72},${top + 40} ${side * out},${-40 + i * 14} ${side * out * 0.92},${180 + i * 30} ${side * out * 0.62},${300 + i * 40}`,
        `${22 + i * 7} ${30 + i * 9} ${32 + i * 9} ${22 + i * 6} 4`,
      ),
      darker(bone, Math.min(0.78, (side < 0 ? 0 : 0.12) + i * 0.11)),
      { lift: 10 + i * 4, edge: 0.4 },
    );
  };
  return group(Array.from({ length: reach }, (_, i) => [rib(i, -1), rib(i, 1)]));
}

/** Its middle on 0, 180 high. */
export const heartLamp = group(
  glow(0, 0, 330, '#ffb45a', 0.9),
  lamp(0, 0, 760, '#ffc88a', 1),
  sheet(
    cut('-14,-92! -8,-62 10,-60 16,-96! 26,-60 60,-48 72,-8 48,44 4,84! -44,48 -70,4 -62,-42 -28,-58', 0.9),
    { colours: ['#ffd27a', '#f0603a', '#b8282e'] },
    { lift: 10, edge: 0.7 },
  ),
  pen('M-34-30Q-6-14-10 22M-10-4Q14-10 34-26M-10 22Q-2 46 6 56', '#ffe6a8', 5, 0.8),
);

/** Chapter 5: she carries a small light, and everybody reaches for it. */
export function reaching(far = 1): Piece {
  const arm = (x: number, y: number, turn: number, scale: number, sleeve: Pieces, skin: Colour) =>
    put({ x: x * far, y, turn, scale }, sleeve, hand('ward', skin));
  const sleeveOf = (colour: Colour, cuff?: Colour): Pieces => [
    sheet(cut('-34,0! -58,200 -96,520! 96,520! 58,200 34,0!'), colour, { lift: 12 }),
    print(cut('4,0! 34,0! 58,200 96,520! 20,520! 14,200'), darker(colour, 0.4), 0.7),
    cuff && sheet(poly('-42,-10 42,-10 46,44 -46,44'), cuff, { lift: 6, edge: 0.6 }),
  ];
  return group(
    arm(-290, -150, 136, 1.05, sleeveOf('#8a2f30', '#8f8690'), '#a8443a'),
    arm(330, -120, -122, 1.12, sleeveOf('#9aa2b0', '#d8dce6'), '#c0c6d2'),
    arm(-270, 190, 34, 0.88, sleeveOf('#7c5a86', '#b893c0'), '#e2c0a6'),
    arm(290, 200, -36, 0.86, sleeveOf('#4a4458'), '#e8dcc0'),
    put({ y: -92, scale: 0.56 }, heartLamp),
  );
}
