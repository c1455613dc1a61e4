import { darker, lighter, mix } from '../../kit/colour';
import { cut, oval, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import { lamp, rimmed } from '../../kit/light';
import { sword } from '../../kit/people/jasper';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet } from '../../kit/sheet';
import { tombRoom } from '../../kit/tomb';

// The mourners have waited for somebody for a thousand years. He has come in boots that are one size too large.

const skin = '#d8bca6';
const curls = '#4d3020';
const hose = '#5c5348';
const hide = '#5a3a2a';
const green = '#4f7a4c';
const blue = '#7394ac';
const bronze = '#c08c46';

/** His head from the side, his face up, the middle of his neck on 0. Nobody alive lets it hang like this. */
const head = group(
  sheet(cut('-40,-40! 30,-46! 40,44! -30,50!', 0.6), mix(skin, '#4a2838', 0.4), { lift: 3 }),
  sheet(
    cut(
      '-4,-36 -18,-58! -30,-64 -40,-58! -47,-66 -54,-60! -60,-68 -66,-61! -72,-62! -82,-84 -90,-82! -98,-58 -110,-52! -124,-58 -146,-46 -164,-14 -160,24 -120,44 -60,36 -20,30!',
      0.7,
    ),
    skin,
    { lift: 8, edge: 0.8 },
  ),
  print(cut('-4,-36! -30,-30 -60,-16 -70,10! -60,36! -20,30!', 0.8), mix(skin, '#4a2838', 0.42), 0.8),
  // An eye that has been shut by nobody.
  print(oval(-104, -42, 8, 5), '#f0e8dc'),
  print(oval(-104, -45, 4), '#3c4c58'),
  pen('M-114-38Q-104-30-94-36', '#3a1c20', 3.5),
  pen('M-128-44Q-122-34-116-32', '#3c2418', 7),
  pen('M-57-59Q-52-50-46-48', '#6a2c34', 4.5),
  sheet(cut('-78,-2! -66,-14 -54,-4 -58,14 -72,18', 0.9), lighter(skin, 0.05), { lift: 4 }),
  [
    [-152, -44, 24],
    [-172, -18, 28],
    [-174, 16, 29],
    [-148, 40, 29],
    [-112, 46, 27],
    [-80, 42, 23],
    [-134, 8, 30],
    [-104, 18, 25],
  ].map(([x, y, size], i) => sheet(oval(x!, y!, size!), lighter(curls, (i % 3) * 0.05), { lift: 5, edge: 0.4 })),
);

const boot = group(
  sheet(cut('-70,-38! 0,-44 20,-60 24,-128! 44,-146 66,-130 62,-40 50,4! -70,6!', 0.7), hide, { lift: 9, edge: 0.8 }),
  sheet(cut('-84,-46! -56,-46! -56,12! -84,12!', 0.4), lighter(hide, 0.2), { lift: 5, edge: 0.8 }),
);

/** He lies on his back: the step is at 0, his neck at -270, his heels at 430. */
const jasper = group(
  sheet(ribbon('90,-52 240,-62 350,-46', '96 76 62'), darker(hose, 0.3), { lift: 8 }),
  put({ x: 404, y: -12, turn: 10 }, boot),
  sheet(ribbon('90,-40 230,-36 340,-28', '92 78 62'), hose, { lift: 9, edge: 0.6 }),
  put({ x: 380, y: -2, turn: 34 }, boot),
  put({ x: -268, y: -62, turn: -36 }, head),
  cloth(
    cut('-272,-96! -230,-136 -150,-150 -60,-126 20,-108 90,-112 168,-92! 180,-40 172,4! -262,4! -284,-40', 0.8),
    green,
    {
      folds: ['-150,-140 -120,-70 -130,0', '60,-110 110,-60 170,-50', '50,-100 80,-40 160,-10'],
      lights: ['-240,-118 -150,-136 -40,-112'],
      edge: 0.9,
    },
  ),
  print(cut('-278,-34! -150,-44 0,-30 176,-44! 172,4! -262,4!', 0.8), '#16302c', 0.5),
  sheet(cut('22,-112! 50,-112! 58,-50 48,6! 20,6! 30,-50', 0.6), '#6a4630', { lift: 6 }),
  // A collar to hold up a chin.
  sheet(cut('-292,-98! -250,-128! -232,-60 -244,2! -282,2! -276,-50', 0.7), '#c6ced6', { lift: 7, edge: 0.9 }),
  put(
    { x: -186, y: -72, scale: 0.6 },
    arm('0,0 70,190 -70,330', 'hang', { skin, sleeve: blue, covers: 0.88, bend: 24 }),
  ),
  [0, 1].map((i) =>
    cloth(
      cut(
        `${-238 + i * 12},${-104 + i * 36}! -190,${-136 + i * 40} ${-136 - i * 8},${-106 + i * 36}! ${-128 - i * 8},${-58 + i * 30}! -186,${-74 + i * 34} ${-240 + i * 12},${-56 + i * 30}!`,
        0.8,
      ),
      bronze,
      { edge: 0.9 },
    ),
  ),
);

export const ruin_room_jasp = backdrop({
  dark: '#44565e',
  stage: [
    put(
      { x: 960, y: 476, scale: 1.12 },
      put(
        { x: -960, y: -628 },
        tombRoom(
          // He had put it aside to talk to her. It has never been drawn.
          put({ x: 130, y: -222, scale: 0.42, turn: 88 }, sword),
          put({ x: -70, y: -62 }, rimmed('#fff0cc', { x: -2, y: -4 }, jasper)),
        ),
      ),
    ),
    lamp(700, 400, 520, '#fff0d4', 1),
  ],
});
