/*
 * Holds small figures for distant views, built once when the module loads and then shared by
 * whoever places them. Two are put together by hand; the others pass their colours and outlines to
 * one function that supplies legs, face and layering. Feet stand at 0 and heights are negative, so
 * a figure can be set on the ground and scaled from there. Within each figure a later sheet lies
 * over an earlier one.
 */
import { type Colour, darker } from './colour';
import { cut, poly, ribbon } from './cut';
import { type Piece, type Pieces, group, pen, print, sheet } from './sheet';

/** People far away or small, on 0, some 200 high: silhouette and two or three colours have to do. */

/** The heroine from behind. */
export const littleBright = group(
  sheet(cut('-20,0! -18,-30! -4,-30! -4,0!'), '#2a1c2c', { lift: 3 }),
  sheet(cut('5,0! 4,-30! 18,-30! 20,0!'), '#2a1c2c', { lift: 3 }),
  sheet(ribbon('-20,-138 -34,-112 -30,-84 -22,-70', '12 12 10 8'), '#55627a', { lift: 4 }),
  sheet(ribbon('20,-138 38,-116 42,-90 38,-72', '12 12 10 8'), '#3d485e', { lift: 4 }),
  sheet(
    cut(
      '-22,-146! 0,-150 22,-146! 17,-104! 30,-64 40,-18! 22,-24 10,-14 -8,-24 -24,-14 -40,-20! -30,-64 -16,-104!',
      0.8,
    ),
    '#5c6a84',
    { lift: 7 },
  ),
  print(cut('4,-104! 17,-104! 30,-64 40,-18! 22,-24 14,-18'), '#3a4258', 0.7),
  sheet(
    cut(
      '-17,-176 -13,-194 2,-202 17,-194 21,-174 24,-146 32,-118! 20,-122 13,-98! 0,-112 -10,-96! -16,-118 -27,-114! -22,-146',
    ),
    '#b8432a',
    { lift: 6 },
  ),
  print(ribbon('-4,-198 -13,-168 -10,-136 -14,-110', '0 7 7 0'), '#e0703f'),
);

/** The boy of the dreams, his knees drawn up and his wings about him like wet leaves; 120 high. */
export const littleDemon = group(
  sheet(cut('-4,-96! -34,-128 -66,-120! -70,-76 -84,-34! -62,-36 -48,0! -34,-26 -14,-30'), '#6a2836', { lift: 5 }),
  sheet(cut('12,-96! 42,-126 72,-112! 72,-70 84,-28! 62,-32 48,0! 36,-26 20,-30'), '#4e1c2c', { lift: 5 }),
  sheet(cut('-24,0! -30,-40 -16,-70 6,-80 26,-66 34,-36 30,0!'), '#9a3f36', { lift: 6 }),
  sheet(ribbon('-20,-98 -30,-112 -26,-130', '10 8 0'), '#d8c096', { lift: 3 }),
  sheet(ribbon('10,-106 22,-118 20,-134', '10 8 0'), '#bfa47c', { lift: 3 }),
  sheet(cut('-34,-72 -32,-96 -12,-110 12,-106 24,-88 20,-66 4,-52 -18,-54'), '#b9523f', { lift: 5 }),
  print(cut('8,-106! 24,-88 20,-66 4,-52! 14,-80'), '#8a3530', 0.8),
  pen('M-27-76q7 7 14 1M-5-74q7 7 14 0', '#2a0c16', 4),
  sheet(ribbon('-28,0 -32,-48 -10,-58 0,-24 -4,0', '18 20 20 15 12'), '#a8443a', { lift: 5 }),
  sheet(ribbon('8,0 10,-44 28,-52 38,-22 36,0', '14 17 18 16 13'), '#7a2c2c', { lift: 5 }),
  sheet(ribbon('-34,-36 -6,-42 34,-34', '12 12 10'), '#b9523f', { lift: 4 }),
);

/**
 * What sets one walker apart from another. Outlines are point strings in the figure's own measure,
 * and they have to fit the fixed head, which lies between about -200 and -150.
 */
interface Walker {
  coat: Colour;
  hair: Colour;
  skin?: Colour;
  /** The coat's outline from the neck at -150 down to 0. */
  cut: string;
  /**
   * Laid over the face, so it has to leave the right side open, where the walker looks.
   */
  hairCut: string;
  /** Drawn behind and before the body. */
  behind?: Pieces;
  /**
   * Goes on last, over coat and hair, which makes it the place for the near arm.
   */
  before?: Pieces;
  /**
   * The colour of the leading leg; the trailing one is made darker from it.
   */
  legs?: Colour;
}

/** Somebody who walks to the right. */
function walker({
  coat,
  hair,
  skin = '#c98f6c',
  cut: outline,
  hairCut,
  behind,
  before,
  legs = '#241a28',
}: Walker): Piece {
  // Trailing leg first, then the leading one, the coat, the face and the hair. Both legs start at
  // -76, so a coat's hem has to come lower than that to hide where they join. `behind` may be left
  // out, and whatever it holds shows only where it sticks out past the body.
  return group(
    behind,
    sheet(ribbon('-2,-76 -20,-38 -34,-2', '22 16 12') + poly('-42,-8 -20,-4 -18,2 -42,2'), darker(legs, 0.3), {
      lift: 4,
    }),
    sheet(ribbon('4,-76 18,-38 18,-2', '22 16 12') + poly('10,-6 36,-4 36,2 10,2'), legs, { lift: 4 }),
    sheet(cut(outline), coat, { lift: 7 }),
    sheet(cut('-12,-160! -16,-184 -2,-200 14,-192 18,-180! 22,-174 16,-168! 12,-156 0,-150!'), skin, { lift: 4 }),
    sheet(cut(hairCut), hair, { lift: 4 }),
    before,
  );
}

/**
 * The long grey ribbon slants from above the shoulder at -206 down to -62 and is crossed near its
 * upper end by a short one. Both are in `before`, so they lie over the coat, and the arm follows
 * to lie over them.
 */
export const knightWalks = walker({
  coat: '#e8dfd0',
  hair: '#d9b25e',
  cut: '-16,-156! 12,-158! 30,-132 28,-84 24,-44! -14,-26 -52,-30! -40,-84 -36,-134',
  hairCut: '-14,-160! -22,-184 -6,-206 14,-200 16,-188! 0,-186 -4,-170!',
  before: [
    sheet(ribbon('-56,-206 22,-62', '9 11 4'), '#9aa2b0', { lift: 4, edge: 0.7 }),
    sheet(ribbon('-60,-176 -26,-196', '7 7'), '#8a6a3a', { lift: 3 }),
    sheet(ribbon('4,-140 24,-112 34,-92', '18 15 11'), '#cfc4b4', { lift: 4 }),
  ],
});

/**
 * The only walker with a skin colour of its own. Her hair falls to -88 behind her back and covers
 * part of the coat, because hair is laid on later.
 */
export const heroineWalks = walker({
  coat: '#5a4034',
  hair: '#b8432a',
  skin: '#e0b08e',
  cut: '-12,-152! 10,-154! 18,-124 14,-96 22,-62! 2,-56 -22,-60! -14,-98 -20,-128',
  hairCut: '-2,-156! -18,-122 -40,-88! -36,-130 -26,-166 -18,-192 -2,-204 14,-196 16,-186! 4,-184 0,-168!',
  before: sheet(ribbon('0,-138 6,-110 22,-94', '13 11 8'), '#6e4e3c', { lift: 4 }),
});

/**
 * The pen path draws a bow and its string: a curve and a straight line between the same two ends,
 * 20,-230 and 26,-14. It rises above the head, and the body hides what passes behind it.
 */
export const archerWalks = walker({
  coat: '#6c7062',
  hair: '#aaa49a',
  cut: '-14,-152! 8,-152! 16,-124 12,-80 22,-26! -4,-20 -32,-24! -20,-80 -24,-128',
  hairCut: '-22,-178! 26,-184! 10,-194 2,-206 -12,-200 -16,-188! -18,-166 -10,-160!',
  behind: pen('M20-230Q58-130 26-14M20-230L26-14', '#7a5a38', 5),
  before: sheet(ribbon('0,-138 18,-118 38,-122', '13 11 9'), '#7d8272', { lift: 4 }),
});

/**
 * The grey ribbon starts under the coat at 14,-84 and comes out at the back, tapering to -46,-54.
 * Put in `before`, its whole length would show.
 */
export const soldierWalks = walker({
  coat: '#4d6a52',
  hair: '#8f7a4a',
  cut: '-14,-152! 12,-154! 20,-124 16,-90 20,-58! -2,-52 -26,-58! -18,-94 -24,-128',
  hairCut: '-18,-176! -14,-198 0,-206 14,-198 20,-180! 2,-178 -6,-158!',
  behind: sheet(ribbon('14,-84 -46,-54', '6 6 3'), '#9aa2b0', { lift: 3 }),
  before: sheet(ribbon('0,-138 -2,-112 12,-96', '14 12 9'), '#5d7a60', { lift: 4 }),
});

/**
 * The hair reaches down to -72, farther than on the other walkers, and hangs over the back of the
 * coat.
 */
export const hauntedWalks = walker({
  coat: '#46425c',
  hair: '#191420',
  cut: '-22,-146! 8,-150! 18,-118 10,-84 16,-52! -4,-46 -30,-52! -22,-90 -34,-124',
  hairCut: '4,-158! -22,-92 -34,-72! -34,-120 -26,-176 -8,-202 14,-194 18,-182! 6,-178 8,-164!',
  before: sheet(ribbon('-4,-134 10,-112 26,-106', '13 11 8'), '#56516e', { lift: 4 }),
});
