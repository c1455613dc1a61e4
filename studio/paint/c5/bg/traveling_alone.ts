/*
 * Paints one picture by the sea and, through a single builder, five closing cards that differ in
 * nothing but their words. Small pieces are cut first, then set by position and scale in the lists
 * handed to `backdrop`, roughly from the farthest thing to the nearest. The shared pieces are
 * built once, while the module loads, so the five cards reuse the same mother and the same sack.
 * They are `const`, and the exports are computed at once from top to bottom: whatever a picture
 * reads has to stand above it, or loading stops with an error.
 */
import { lastWords } from '../../kit/cards';
import { darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon, stroke } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { standing } from '../../kit/figure/figure';
import { moods } from '../../kit/figure/mood';
import { grass } from '../../kit/garden';
import { glow, lamp, mist, rimmed, tinted } from '../../kit/light';
import { plaster } from '../../kit/house';
import { onion } from '../../kit/onion';
import { bright, brightsCoat, brightsSkin } from '../../kit/people/bright';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet } from '../../kit/sheet';
import { motherAtHome } from '../../c1/moc/mother_st';
import { cobbles } from '../../kit/town';
import { water } from '../../kit/water';

// The sea, an onion, and nobody who asks why she cries.

const sleeved = { skin: brightsSkin, sleeve: lighter(brightsCoat, 0.06), covers: 0.86 };

/** Where the wind from the sea wants it. */
const blown = [
  ['60,-90 130,-110 200,-70 290,-96', '50 56 34 0', 0.3],
  ['80,-40 160,-40 230,10 330,-10', '50 56 34 0', 0.14],
  ['90,20 170,50 220,100 310,96', '50 54 30 0', 0.34],
  ['96,80 150,130 190,200 260,210', '44 44 24 0', 0.2],
  ['70,-110 150,-140 210,-120 260,-150', '16 18 12 0', 0],
].map(([line, widths, dark]) =>
  sheet(ribbon(line as string, widths as string), darker('#b83a22', dark as number), { lift: 7, edge: 0.5 }),
);

/** Wealth, as one understood it at home: a whole string of them. */
const string = group(
  pen(stroke('96,196 136,300 150,420 146,560'), '#b89a5c', 12),
  [
    [128, 470, 24],
    [176, 408, -30],
    [118, 360, 30],
    [166, 300, -26],
    [108, 254, 24],
  ].map(([x, y, turn]) => put({ x, y, turn, scale: 0.62 }, onion())),
);

/**
 * The light comes from the left. The sun, its glow and the first lamp share x 520, and the rim's x
 * of -3, `lamp: 'left'` and the gaze of -0.9 all follow it, so a sun that moves must take them
 * along. The sun reaches down to 350 + 150 = 500, past the 470 given to the water; the water comes
 * later in the list, and so the disc dips into it. In `before` the order matters too: the hanging
 * arm with its darker sleeve, then the onions that hang across it, then the raised arm with an
 * onion of its own.
 */
export const traveling_alone = backdrop({
  dark: '#a89cb4',
  back: [
    print(rect(0, 0, 1920, 1080), { colours: ['#74a8cc', '#f8d8b0', '#ffe8bc', '#ffe6bc'] }),
    glow(520, 380, 900, '#fffae0', 1),
  ],
  stage: [
    print(oval(520, 350, 150), '#fffef6'),
    water(3, 470, '#78b4b8', '#fffbe8', 520),
    mist(470, 70, '#ffecc8', 0.7),
    grass(4, 1360, 1960, 740, 150, '#a8a060'),
    sheet(cut('760,1120! 860,900 1010,800 1240,760 1500,700 1960,690! 1960,1120!', 0.9), '#c4a868', {
      lift: 16,
      edge: 0.8,
    }),
    put(
      { x: 1180, y: 322, scale: 1.2 },
      rimmed(
        '#fff4d0',
        { x: -3, y: -1 },
        standing(
          bright(
            {
              tilt: -3,
              behind: blown,
              before: [
                arm('118,232 186,410 150,600', 'hang', { ...sleeved, sleeve: darker(brightsCoat, 0.14) }),
                string,
                arm('-128,232 -250,400 -236,196', 'open', {
                  ...sleeved,
                  bend: 16,
                  holds: put({ scale: 1.15, turn: 8 }, onion(true)),
                }),
              ],
            },
            { lamp: 'left' },
          ),
          { ...moods.tender, smile: 0.75, weep: 0.7, tear: true, gaze: [-0.9, 0] },
        ),
      ),
    ),
    lamp(520, 390, 1700, '#fff0d4', 1),
    lamp(1080, 330, 800, '#fff0dc', 0.8),
  ],
});

/** It is the onions. */
const mother = standing(motherAtHome(), {
  tilt: 6,
  bow: 8,
  brows: [26, -8],
  knit: 0.5,
  eyes: 0.5,
  squint: 0.9,
  smile: 0.8,
  wide: 1.15,
  weep: 1,
  tear: true,
  blush: 0.6,
});

/** A sack, full to the string. */
const full = group(
  sheet(
    cut(
      '-96,0! -124,-60 -110,-130 -60,-172 -40,-190! -70,-226 -30,-214 -6,-232 20,-212 58,-222! 34,-186! 90,-150 122,-90 108,0!',
      0.9,
    ),
    '#b8905c',
    { lift: 14, edge: 0.8 },
  ),
  print(cut('40,-180! 60,-110 40,0! 108,0! 122,-90 90,-150', 0.9), '#5c3840', 0.5),
  pen('M-44-190Q0-174 38-188', '#5c3840', 9),
);

/** Nobody has written who it is from. */
const found = (above: string, title: string) =>
  backdrop({
    dark: '#5c6496',
    stage: [
      plaster(5, rect(-20, -20, 1960, 790), '#8c86a0'),
      sheet(poly('1090,-20 1720,-20 1720,760 1090,760'), '#5c4444', { lift: 14, edge: 0.6 }),
      print(poly('1134,-20 1676,-20 1676,740 1134,740'), { colours: ['#ffdc94', '#fff0c0', '#ffd488'] }),
      glow(1400, 360, 900, '#ffcf80', 0.7),
      cobbles(4, 760, '#6c6480'),
      sheet(poly('1050,736 1760,736 1810,800 1000,800'), '#a898a0', { lift: 14, edge: 0.8 }),
      put({ x: 1420, y: 336, scale: 0.94 }, rimmed('#fff0c0', { x: 4, y: -4 }, tinted('#5c3850', 0.18, mother))),
      put({ x: 1370, y: 950, scale: 1.75, stretch: -1.2 }, full),
      [
        [1060, 900, -40],
        [1150, 960, 70],
        [1640, 940, 20],
        [1290, 600, 10],
      ].map(([x, y, turn]) => put({ x, y, turn, scale: 1 }, onion())),
      lamp(1370, 400, 900, '#ffdca0', 1),
      lamp(1340, 420, 620, '#ffe4bc', 0.9),
      lamp(560, 360, 900, '#ffffff', 0.9),
      lastWords(above, title, 290, '#1c1430'),
    ],
  });
/**
 * A call to `found` makes the whole card anew from two strings, the closing word and the title.
 * Places, colours and lamps are the same in all five, so a change inside `found` reaches every
 * language, and a longer title gets no extra room. The mother stands at x 1420 and the sack at
 * 1370, which leaves the left side free, where a white lamp at x 560 brightens the wall.
 * `lastWords` is last in the list, after the lamps.
 */
export const traveling_alone_end = found('The End', "It's the onions");
export const traveling_alone_end_de = found('Ende', 'Das sind die Zwiebeln');
export const traveling_alone_end_ru = found('Конец', 'Это всё лук');
export const traveling_alone_end_pt = found('Fim', 'São as cebolas');
export const traveling_alone_end_it = found('Fine', 'Sono le cipolle');
