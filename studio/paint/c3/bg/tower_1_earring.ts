/*
 * Paints a close view of an earring lying in hay, with a long hair caught on it. The hay is built
 * up in tufts around the middle, then come the glows, the earring, the hair and a few single
 * straws that lie over both. Light goes on at the end, as shafts, lamps and dust, so it falls on
 * everything before it.
 */
import { darker, lighter } from '../../kit/colour';
import { poly, rect, ribbon } from '../../kit/cut';
import { dust, glow, lamp, shaft } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { pen, print, put, sheet } from '../../kit/sheet';
import { blades, glint, starEarring } from '../../kit/tower';

// She left in a hurry, and a hair of hers stayed with it.

const hay = '#d2ab58';

/**
 * Each hair is drawn twice, first wider, paler and moved by (3, 4), which gives it a shadow. The
 * four shafts are nested: each is 40 narrower on both sides than the one before, from 560 wide at
 * the top down to 320. Where all four overlap the light is strongest, and it fades outwards in
 * steps.
 */
export const tower_1_earring = backdrop({
  dark: '#8c8682',
  stage: [
    print(rect(0, 0, 1920, 1080), darker(hay, 0.5)),
    put({ x: 960, y: 540 }, blades(3, [1150, 700], 620, darker(hay, 0.34), 230, 1.5)),
    put({ x: 380, y: 330 }, blades(4, [460, 420], 200, hay, 230, 1.1)),
    put({ x: 1580, y: 380 }, blades(5, [430, 420], 200, darker(hay, 0.08), 230, 1.1)),
    put({ x: 960, y: 900 }, blades(6, [1000, 230], 260, hay, 240, 0.8)),
    put({ x: 960, y: 20 }, blades(7, [900, 110], 130, hay, 230, 0.7)),
    glow(960, 420, 620, darker(hay, 0.8), 0.75, 420),
    put({ x: 960, y: 420 }, blades(10, [360, 230], 90, darker(hay, 0.3), 190, 0.9)),
    glow(950, 390, 420, '#ffd878', 0.5),
    put({ x: 930, y: 104, scale: 1.7, turn: -9 }, starEarring()),
    // Long, dark, and not mine.
    [
      'M1010 236C930 250 900 150 980 116S1090 170 1070 226S1150 330 1250 250S1330 90 1450 150S1530 330 1680 300',
      'M980 116C1060 90 1110 140 1180 130S1290 40 1380 70S1470 130 1500 110',
    ].map((hair) => [put({ x: 3, y: 4 }, pen(hair, '#3a2820', 4, 0.4)), pen(hair, '#1d1018', 3.2)]),
    sheet(ribbon('700,560 900,530 1180,572', '16 17 2'), lighter(hay, 0.2), { lift: 12, edge: 0.7 }),
    sheet(ribbon('760,470 880,540 1020,640', '14 15 2'), hay, { lift: 12, edge: 0.7 }),
    sheet(ribbon('1190,430 1100,500 960,610', '13 15 2'), lighter(hay, 0.1), { lift: 12, edge: 0.7 }),
    put({ x: 838, y: 330 }, glint(104), put({ turn: 45 }, glint(44))),
    [0, 40, 80, 120].map((i) =>
      shaft(poly(`${240 + i},-20 ${800 - i},-20 ${1300 - i},800 ${700 + i},800`), '#fffdf0', 0.16, [0.7, 1.3]),
    ),
    lamp(900, 330, 900, '#ffffff', 1),
    lamp(900, 380, 620, '#ffffff', 1),
    lamp(400, 120, 800, '#fffdf0', 0.8),
    dust(4, 900, 300, 420, 50, '#fffbe8'),
  ],
});
