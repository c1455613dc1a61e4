/*
 * Composes five emblems in which loose letters carry the scene, laid over a figure, a pot, a cage,
 * two slips of paper and a door. `floating` takes its letters as one string, each letter followed
 * by three numbers of which the first two are its place, and may be given colours, as the cage
 * does twice with the shared `COLD`. Where the letters stand in the list decides what covers them:
 * the pot is laid over its letters, and one set is handed to the cage as its contents. On the
 * slips they sit inside the same `put` as the paper, so they tilt with it.
 */
import { cut, ribbon } from '../../kit/cut';
import { emblem, floating } from '../../kit/emblem';
import { door } from '../../kit/house';
import { glow } from '../../kit/light';
import { littleDemon } from '../../kit/little';
import { hangingCage } from '../../kit/prison';
import { pen, print, put, sheet, within } from '../../kit/sheet';
import { fire } from '../../kit/things';

// Five times somebody said it the only way he could.

const COLD = ['#f2fbff', '#a6d2ff', '#5b86e0'];

/** A child whispers, and the words come out in pieces. */
export const d_speech_1 = emblem(
  ['#24102a', '#5a1e34', '#a8443a'],
  glow(0, 120, 300, '#ff9a5a', 0.5),
  put({ x: 0, y: 236, scale: 2.3 }, littleDemon),
  floating('n,-160,-96,110 s,-70,-170,96 e,40,-130,120 t,140,-176,100 u,186,-70,84'),
);

/** What the pot of the camp had to say. */
export const d_speech_2 = emblem(
  ['#1c2a30', '#3c5048', '#8a7a50'],
  put({ y: 238 }, fire(3, 250, 260)),
  glow(0, -60, 220, '#d8f0a0', 0.35),
  print(cut('-50,30! -96,-40 -60,-100 -104,-180! -20,-120 -30,-60 6,20!'), '#d8e8b0', 0.35),
  print(cut('20,30! 70,-20 40,-80 96,-150! 20,-110 6,-50 -6,20!'), '#d8e8b0', 0.3),
  floating('g,-104,-128,112 t,4,-84,100 d,72,-178,112 r,138,-84,92', ['#fbffe0', '#c8e07a', '#7a9a3a']),
  pen('M-118 40Q0-40 118 40', '#4a4450', 10),
  sheet(
    cut('-134,30! 134,30! 142,100 100,176 0,196 -100,176 -142,100'),
    { colours: ['#4a4654', '#1c1a24'], to: [1, 1] },
    { lift: 14, edge: 0.7 },
  ),
  sheet(cut('-148,16! 148,16! 146,44! -146,44!'), '#5c5866', { lift: 8, edge: 0.7 }),
);

/** A cage holds everything but words. */
export const d_speech_3 = emblem(
  ['#1a1c3c', '#34386a', '#6a6a9a'],
  glow(0, 0, 280, '#b0b8ff', 0.4),
  pen('M0-256V-190', '#141426', 12),
  put({ y: -216, scale: 1.46 }, hangingCage('#1a1a2e', floating('o,-30,-30,64 r,20,-52,70', COLD))),
  floating('s,-176,30,96 t,172,-30,104 e,-190,-110,74 p,150,120,90', COLD),
);

/** Two hands wrote on one slip. */
export const d_speech_4 = emblem(
  ['#2a1424', '#5c2a38', '#8c4a44'],
  put(
    { turn: -9 },
    sheet(cut('-220,-92! -60,-104 20,-90! -8,-40 22,10 -14,60 8,100! -100,104 -216,92! -224,0'), '#ecd8b0', {
      lift: 18,
      edge: 0.7,
    }),
    floating('e,-150,-6,130 a,-58,8,130', ['#8a1c28', '#5a1020']),
  ),
  put(
    { turn: 7, x: 14 },
    sheet(cut('20,-96! 120,-104 222,-90! 218,0 224,96! 100,104 10,98! -10,50 24,10 -4,-44'), '#c8d0dc', {
      lift: 18,
      edge: 0.7,
    }),
    floating('a,70,0,130 e,164,8,130', ['#2a3c8a', '#141c4a']),
  ),
);

/** The door that opens for one name. */
const arched = cut('-130,256! -130,-90! -110,-180 0,-226 110,-180 130,-90! 130,256!', 0.9);
/**
 * `arched` is both the shape of the door and the mask for the light, so the glow of radius 220
 * cannot spill onto the frame. The frame reaches 160 to each side and the arch 130, which leaves a
 * rim of 30. The box given to `door` runs from -130,-230 to 130,260 and so covers the whole arch
 * with 4 units to spare above and below; a larger arch needs a larger box.
 */
export const d_speech_5 = emblem(
  ['#2a0c16', '#6a1c20', '#8a2c28'],
  [-1, 1].map((side) =>
    sheet(ribbon(`${side * 150},260 ${side * 190},60 ${side * 150},-120 ${side * 60},-256`, '60 74 66 40'), '#a8443a', {
      lift: 12,
    }),
  ),
  sheet(cut('-160,260! -160,-96! -134,-206 0,-256 134,-206 160,-96! 160,260!', 0.9), '#3a1822', {
    lift: 14,
    edge: 0.5,
  }),
  door(4, { x: -130, y: -230, width: 260, height: 490 }, '#5c3a34', '#1c1018', arched),
  within(arched, glow(0, 0, 220, '#ff9a4a', 0.5)),
  floating('r,-76,-60,116 g,66,-76,112 b,-8,-4,104 s,-66,78,112 u,70,60,116'),
);
