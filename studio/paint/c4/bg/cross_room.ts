/*
 * Paints the room with the cross from two sides: once as the one in the armchair sees it, and once
 * from the cross, looking at the armchair and the door. The first view measures its linen, hooks,
 * bowl and main lamp from CROSS, so that they move together. The second comes out of cell, which
 * takes the doorway and some extra light, and so gives one picture with the door shut and one with
 * it open.
 */
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { plane } from '../../kit/depth';
import {
  BONE,
  TEAL,
  armchair,
  armchairAside,
  ceilingLamp,
  cellDoor,
  cellDoorway,
  denFloor,
  denWall,
  teaTable,
} from '../../kit/den';
import { darker, lighter, mix } from '../../kit/colour';
import { dust, glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { type Pieces, group, pen, print, put, sheet } from '../../kit/sheet';

// Whoever sits here likes to see what she does, and likes to be comfortable.

/** The cross stands before all this, as a layer of its own: its beam across 1400, 240, its foot on 1400, 820. */
const CROSS = 1400;

/** Its water was clear, and the cloth was white. */
const bowl = group(
  print(oval(10, 44, 108, 15), '#31484c', 0.5),
  sheet(cut('-88,-14! 88,-14! 66,34 38,48! -38,48! -66,34', 0.7), '#c4d4cc', { lift: 8, edge: 0.8 }),
  sheet(oval(0, -14, 88, 19), '#e4ece0', { lift: 3, edge: 0.6 }),
  print(oval(0, -11, 76, 14), '#a83038'),
  sheet(cut('10,-22! 62,-26 92,-10! 100,26 92,48! 74,40 60,50! 52,14 34,-2!', 0.7), '#f0ece0', { lift: 6, edge: 0.8 }),
  print(cut('54,16! 74,10 96,24! 92,48! 74,40 60,50!', 0.7), '#c04a50', 0.85),
);

/**
 * The linen is one cloth in two pieces. It hangs down to about 700, but the floor begins at 520
 * and is painted over its lower end; the flat print after it lays that end out on the tiles. Hence
 * the order: hanging linen, floor, lying linen. The folds spread a little on their way down: the
 * one at -250 starts at x 1150 and ends at 1130.
 */
export const cross_room = backdrop({
  dark: '#3c5868',
  stage: [
    denWall(4, plane('-80,-60 2000,-60 2000,520 -80,520'), 26, 0.5),
    // Linen, so that nothing gets on the tiles.
    sheet(
      cut(
        `${CROSS - 330},10! ${CROSS - 100},-4 ${CROSS + 140},6 ${CROSS + 330},-6! ${CROSS + 318},300 ${CROSS + 344},540 ${CROSS + 368},700! ${CROSS},724 ${CROSS - 378},700! ${CROSS - 336},530 ${CROSS - 318},300`,
        0.7,
      ),
      lighter(BONE, 0.3),
      { lift: 16, edge: 0.8 },
    ),
    [-250, -150, -46, 70, 176, 268].map((x, i) =>
      print(
        ribbon(`${CROSS + x},8 ${CROSS + x + (i % 2 ? 8 : -6)},330 ${CROSS + x * 1.08},690`, '5 17 26'),
        darker(BONE, 0.22),
        0.5,
      ),
    ),
    [-330, -200, -66, 66, 200, 330].map((x) => pen(`M${CROSS + x}-30V14`, '#243c44', 7)),
    denFloor(5, plane('-200,520 2120,520 3000,1140 -1080,1140'), '0.6,0.2 0.55,0.5 0.42,1'),
    print(
      cut(`${CROSS - 340},526! ${CROSS + 344},526! ${CROSS + 376},700! ${CROSS},728 ${CROSS - 390},700!`, 0.6),
      lighter(BONE, 0.2),
      0.95,
    ),
    put({ x: 452, y: 672, scale: 1.25 }, armchairAside),
    put({ x: 690, y: 660, scale: 0.96 }, teaTable),
    put({ x: CROSS + 214, y: 566 }, bowl),
    put({ x: CROSS, y: 0 }, ceilingLamp(6, 900)),
    lamp(CROSS, 360, 620, '#f4fff4', 0.8),
    lamp(560, 470, 460, '#ffe8c0', 0.6),
    dust(4, CROSS, 330, 380, 60, '#e4fff4'),
  ],
});

/**
 * Its foot is on 596, where wall and floor meet in cell. The light behind the open door and the
 * strip on the floor are drawn with plain numbers and don't follow when this is moved; only the
 * lamp and the glow read door.x.
 */
const door = { x: 1452, y: 596, width: 250, height: 440 };
const shadow = '#173038';

/**
 * The shadow is bent where the wall ends: both parts share the edge from 896 to 1020 at height
 * 596, and on the floor it widens to 280. It comes before the doorway and the furniture, so that
 * these stand in front of it.
 */
const cell = (light: Pieces, way: Pieces) =>
  backdrop({
    dark: '#44606c',
    stage: [
      denWall(8, plane('-80,-60 2000,-60 2000,596 -80,596'), 26, 0.5),
      denFloor(9, plane('-200,596 2120,596 3000,1140 -1080,1140')),
      // What I hang on, as the lamp behind me sees it. It stays when I don't.
      print(
        poly('904,60 1000,60 1006,216 1254,208 1260,302 1010,296 1020,596 896,596 906,298 650,308 656,214 906,218'),
        shadow,
        0.82,
      ),
      print(poly('896,596 1020,596 1100,1100 820,1100'), shadow, 0.75),
      way,
      put({ x: 420, y: 664, scale: 1.24 }, armchair),
      put({ x: 636, y: 664, scale: 1.02 }, teaTable),
      lamp(960, 360, 1250, '#dcfff4', 1),
      lamp(420, 470, 460, '#ffe8c0', 0.5),
      light,
      dust(4, 900, 330, 480, 60, '#e4fff4'),
    ],
  });

/**
 * Shut, the door lets nothing in, so there is no extra light to hand over.
 */
export const cross_room_zoom = cell(undefined, cellDoorway(door, cellDoor(door)));

/** It opens outwards. Somebody has left a light on. */
export const cross_room_zoom_door = cell(
  [lamp(door.x, 420, 520, '#ffd498', 1), glow(door.x, 400, 300, '#ffb868', 0.35)],
  [
    cellDoorway(
      door,
      print(rect(1300, 100, 320, 520), { colours: ['#8a5a34', '#e0a058', '#ffcf88'] }),
      glow(1440, 360, 240, '#fff0c0', 0.95),
      print(rect(1300, 520, 320, 90), '#b87c48'),
      sheet(poly('1534,120 1590,90 1590,640 1534,596'), mix(TEAL, '#1c3038', 0.4), { lift: 8, edge: 0.8 }),
    ),
    print(poly('1330,600 1574,600 1760,1100 1180,1100'), '#ffc880', 0.42),
  ],
);
