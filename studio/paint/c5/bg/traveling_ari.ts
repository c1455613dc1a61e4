/*
 * Paints an evening scene with a storyteller and her shadow on a rock, then five closing cards in
 * which two small figures walk into the sunset. The big shadow, the little figure seen from behind
 * and the trail of footprints are made once at the top and placed later by the pictures. Nothing
 * links the shadow to the arms that seem to cast it: both are drawn by hand, and whoever changes
 * the one has to redraw the other. `evening` holds all that the closing cards have in common and
 * takes their words as arguments.
 */
import { lastWords } from '../../kit/cards';
import { darker } from '../../kit/colour';
import { cut, oval, rect, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { standing } from '../../kit/figure/figure';
import { moods } from '../../kit/figure/mood';
import { leafyTree } from '../../kit/garden';
import { ground } from '../../kit/land';
import { glow, lamp, mist, rimmed } from '../../kit/light';
import { skin as arisSkin } from '../../kit/people/ari';
import { ari } from '../../kit/people/ari_bare';
import { bright, brightsCoat, brightsSkin } from '../../kit/people/bright';
import { littleBright } from '../../kit/little';
import { backdrop } from '../../kit/scene';
import { skyline } from '../../kit/town';
import { group, print, put, sheet } from '../../kit/sheet';

// She tells of demons, and the evening sun helps her.

const velvet = { skin: arisSkin, sleeve: '#98648a', covers: 0.88, flare: 1.9, thick: 0.8 };

/**
 * The settings that both of Bright's arms start from. The arm laid across her takes them as they
 * are; the hanging one spreads them and then names `sleeve` again, 12 hundredths darker. The later
 * key wins, so the override has to stay behind the spread.
 */
const sleeved = { skin: brightsSkin, sleeve: brightsCoat, covers: 0.86 };

/** What her fingers, her hood and her sleeves make of themselves on the rock. */
const shadow = group(
  [
    oval(0, 0, 88, 110),
    ribbon('-48,-70 -96,-130 -104,-206 -66,-270', '54 40 26 0'),
    ribbon('48,-70 96,-130 104,-206 66,-270', '54 40 26 0'),
    cut(
      '-34,70! -40,130 -120,160! -190,110 -260,10 -330,-70! -346,60 -410,160 -440,290! -370,250 -330,330! -270,280 -220,370! -150,350! -140,500 -230,900! 230,900! 140,500 150,350! 220,370! 270,280 330,330! 370,250 440,290! 410,160 346,60 330,-70! 260,10 190,110 120,160! 40,130 34,70!',
      0.7,
    ),
  ].map((path) => print(path, '#7c5c88')),
);

/**
 * Read it from left to right along the light: the sun at x 250, Bright at 590, Ari at 1000, the
 * shadow at 1490. The shadow falls on the side away from the sun, and this order has to survive if
 * anybody is moved. The rock is listed before the shadow, which would otherwise vanish beneath it.
 * Ari's arms are mirror images, down to the bend of 24 and -24, because the shadow is symmetrical
 * as well. The sun ends at 390 + 96 = 486, so the first hill, set at 480 and listed later, cuts a
 * little off its lower edge.
 */
export const traveling_ari = backdrop({
  dark: '#a890b4',
  back: [
    print(rect(0, 0, 1920, 1080), { colours: ['#8cb0c8', '#ffd8a0', '#ffe4b0', '#ffe4b0'] }),
    glow(260, 380, 900, '#fff4d0', 1),
  ],
  stage: [
    print(oval(250, 390, 96), '#fffdf0'),
    sheet(ground(4, 480, 34), '#b4b08c', { lift: 6 }),
    mist(500, 80, '#ffe4b0', 0.7),
    [[90, 570, 330]].map(([x, y, height], i) =>
      leafyTree(i + 3, { x: x!, y: y!, height: height!, colour: '#a8964c', wood: '#6c4c3c' }),
    ),
    sheet(ground(7, 580, 22), '#a89c5c', { lift: 10 }),
    sheet(cut('180,590! 380,580! 900,1120! -200,1120!', 0.6), '#e4cc94', { lift: 3 }),
    sheet(
      cut('1090,1120! 1120,700 1080,420! 1140,200 1240,90! 1400,40 1560,-60! 1960,-60! 1960,1120!', 0.5),
      '#f0dcc0',
      { lift: 20, edge: 0.9 },
    ),
    put({ x: 1490, y: 380, scale: 1.02 }, shadow),
    put(
      { x: 590, y: 330, scale: 0.98 },
      rimmed(
        '#fff4d0',
        { x: -3, y: -1 },
        standing(
          bright(
            {
              tilt: 6,
              before: [
                arm('118,232 200,410 160,600', 'hang', { ...sleeved, sleeve: darker(brightsCoat, 0.12) }),
                arm('-118,232 -190,420 -20,330', 'lay', sleeved),
              ],
            },
            { turned: 'right', lamp: 'left' },
          ),
          moods.joy,
        ),
      ),
    ),
    put(
      { x: 1000, y: 356, scale: 1.12 },
      rimmed(
        '#fff4d0',
        { x: -3, y: -1 },
        standing(
          ari([
            arm('112,228 262,150 120,-20', 'point', { ...velvet, bend: 24 }),
            arm('-112,228 -262,150 -120,-20', 'point', { ...velvet, bend: -24 }),
          ]),
          { ...moods.sly, open: 0.7, eyes: 1.1, blush: 0.5 },
        ),
      ),
    ),
    lamp(260, 380, 1700, '#ffe8c0', 1),
    lamp(860, 340, 900, '#fff0dc', 0.8),
  ],
});

/** Ari from behind, 190 high. She is still telling it. */
const littleAri = group(
  sheet(ribbon('-22,-134 -52,-150 -26,-190', '16 14 9') + ribbon('22,-134 52,-150 26,-190', '16 14 9'), '#98648a', {
    lift: 4,
  }),
  sheet(ribbon('-26,-186 -20,-214', '7 5') + ribbon('26,-186 20,-214', '7 5'), arisSkin, { lift: 3 }),
  sheet(cut('-24,-140! 0,-146 24,-140! 22,-90 44,0! 0,8 -44,0! -22,-90', 0.8), '#7c5080', { lift: 7 }),
  sheet(cut('-18,-150 -20,-176 0,-196 20,-176 18,-150 0,-140', 0.9), '#2b1c2c', { lift: 5 }),
  sheet(cut('-30,-142! 0,-158 30,-142! 22,-112 0,-92! -22,-112', 0.8), '#b07ca0', { lift: 5 }),
);

/** One shoe, one round hole: somebody has gone ahead. */
const steps = [
  [1010, 1010, 1],
  [1180, 950, 0.86],
  [1046, 890, 0.72],
  [1176, 840, 0.6],
  [1086, 796, 0.5],
  [1178, 758, 0.42],
].map(([x, y, scale], i) =>
  put(
    { x, y, scale, turn: 12 },
    print(
      i % 2 ? oval(0, 0, 20, 13) : cut('-24,24 -20,-10 0,-40 22,-10 22,24! -22,30! -22,44 0,52 20,44 22,30', 0.9),
      '#8c5c5c',
      0.8,
    ),
  ),
);

/**
 * The far road swings from x 1640 to 1500, out to 1780, back to 980, and widens from 4 to 42 as it
 * comes nearer. Its end at y 640 is tucked under the next hill, set at 600, and the near road
 * takes over from 590. The prints lie on that near road and shrink from 1 to 0.42 on their way up
 * to the walkers; even indexes give a shoe, odd ones a round hole. Little Ari has her feet at y
 * 626, and her hair ends at 626 - 196 × 1.12, about 406, so both heads stand against the sun at y
 * 400.
 */
const evening = (above: string, title: string) =>
  backdrop({
    dark: '#9c80b0',
    back: [
      print(rect(0, 0, 1920, 1080), { colours: ['#4c4c84', '#b86c84', '#ffb878', '#ffc888'] }),
      glow(1390, 400, 700, '#ffe8b0', 1),
    ],
    stage: [
      print(oval(1390, 400, 120), '#fff8dc'),
      sheet(skyline(5, 470, 60, 1500, 1960), '#8c5c84', { lift: 4 }),
      sheet(ground(4, 480, 40), '#a8688c', { lift: 6 }),
      // Nobody who was in a hurry has made this road.
      [
        [
          '1640,472 1540,480 1500,492 1600,504 1740,512 1780,528 1700,544 1400,544 1100,552 980,574 1010,604 1100,640',
          '4 8 11 14 18 22 26 30 34 38 42',
        ],
      ].map(([line, widths]) => print(ribbon(line!, widths!), '#ffd8a4')),
      sheet(ground(9, 600, 26), '#7c4c74', { lift: 10 }),
      sheet(cut('1290,590! 1440,586! 1400,700 1300,860 1360,1120! 760,1120! 940,840 1180,700', 0.8), '#e4a484', {
        lift: 3,
      }),
      steps,
      put({ x: 1330, y: 626, scale: 1.15 }, littleBright),
      put({ x: 1436, y: 626, scale: 1.12 }, littleAri),
      lamp(1390, 420, 1100, '#ffe0b0', 1),
      lamp(560, 340, 900, '#ffffff', 0.9),
      lastWords(above, title, 250, '#2c1c40'),
    ],
  });
/**
 * `evening` paints the full picture again for each pair of words. Only the strings change, so the
 * walkers, who keep to the right of x 1300, stay clear of the left side in every language.
 */
export const traveling_ari_end = evening('The End', 'The long way round');
export const traveling_ari_end_de = evening('Ende', 'Auf dem längsten Weg');
export const traveling_ari_end_ru = evening('Конец', 'Самой длинной дорогой');
export const traveling_ari_end_pt = evening('Fim', 'Pelo caminho mais longo');
export const traveling_ari_end_it = evening('Fine', 'Per la strada più lunga');
