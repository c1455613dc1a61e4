/*
 * Paints the same stretch of corridor twice, once with the thick door shut and sealed, once with
 * it open on a room full of smoke and tubes. `scene` holds what both share: wall, floor, torch,
 * boots and dust. Each picture hands it two things, the doorway with its smoke, which goes behind
 * the boots, and its lamps, which go over them.
 */
import { darker, thin } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { plane } from '../../kit/depth';
import { Dice } from '../../kit/dice';
import { FUME, boneTorch, cellDoor, cellDoorway, denFloor, denWall, shoe } from '../../kit/den';
import { dust, glow, lamp } from '../../kit/light';
import { curl } from '../../kit/magic';
import { backdrop } from '../../kit/scene';
import { type Pieces, pen, print, put, sheet } from '../../kit/sheet';

// The largest boots of the house stand before its thickest door.

const door = { x: 1120, y: 566, width: 372, height: 520 };

/** Smoke that is heavier than air: rolls of it, from `x` to `to` along the floor. */
const fumes = (seed: number, x: number, to: number, y: number, size: number, strength: number) => {
  const dice = new Dice(seed);
  // Rolls are 0.8 of their size apart: 400 / 62 / 0.8 gives 8 of them. Each lies somewhere within
  // its own step, so the row can't bunch up at one end. For a stretch shorter than 0.4 sizes the
  // count is 0 and nothing is painted.
  return Array.from({ length: Math.round((to - x) / size / 0.8) }, (_, i) => {
    const at = x + (i + dice.roll()) * size * 0.8;
    // One width governs oval and curl alike. The oval is far broader than high, 1.1 to 0.42, which
    // makes the smoke lie instead of rise.
    const wide = size * dice.roll(0.7, 1.3);
    return [
      print(oval(at, y + dice.roll(-10, 14), wide * 1.1, wide * 0.42), thin(i % 2 ? FUME : '#7c3cb0', strength)),
      print(curl(at, y, wide * 0.7, wide * (i % 3 ? 1.3 : -1.3)), thin('#e4a8ff', strength * 0.8)),
    ];
  });
};

/**
 * The wall ends at 566, where the floor begins and where `door.y` puts the foot of the door; the
 * three numbers belong together.
 */
const scene = (way: Pieces, light: Pieces) =>
  backdrop({
    dark: '#40546c',
    stage: [
      denWall(31, plane('-80,-60 2000,-60 2000,566 -80,566'), 24, 0.52),
      denFloor(32, plane('-200,566 2120,566 3000,1140 -1080,1140')),
      put({ x: 470, y: 220, scale: 1.1 }, boneTorch(420)),
      way,
      // He has polished them himself, as soldiers do.
      put(
        { x: 1500, y: 596, scale: 1.9 },
        put({ x: -36 }, shoe('boot', '#a8704a')),
        put({ x: 38, y: 3, turn: 3 }, shoe('boot', '#a8704a')),
      ),
      print(
        ribbon('1420,566 1414,520 1424,440', '0 12 6') + ribbon('1560,572 1554,520 1564,446', '0 12 6'),
        '#ffe4c0',
        0.5,
      ),
      lamp(1500, 500, 330, '#ffd8b0', 0.7),
      light,
      dust(4, 900, 330, 460, 50, '#ffdca8'),
    ],
  });

/** A seal of wax on a strip of paper that nobody has torn. */
const seal = (x: number, y: number, turn: number) =>
  put(
    { x, y, turn },
    sheet(poly('-92,-17 90,-19 94,17 -90,19'), '#efe4c4', { lift: 6, edge: 0.9 }),
    pen('M-74-5h44M-74 6h34M34-6h42M40 5h34', '#5c4a5c', 3.5),
    sheet(cut('-24,0 -17,-19 0,-25 19,-18 25,2 17,20 -3,25 -19,17', 0.9), '#b8283c', { lift: 7, edge: 0.8 }),
    print(oval(0, 0, 12), darker('#b8283c', 0.35)),
  );

/**
 * The door reaches from 934 to 1306. Each strip is some 185 long and is centred close to one of
 * these edges, so it lies half on the door and half beside it: the door can't open without tearing
 * it. The smoke is last and creeps out over the foot.
 */
export const rivden_hall_door = scene(
  [
    cellDoorway(door, cellDoor(door, '#4c5c70', print(rect(900, 100, 500, 300), FUME))),
    put({ x: door.x, y: 196, scale: 1 }, glow(0, 0, 150, '#c878f0', 0.8)),
    print(
      ribbon(`${door.x - 40},190 ${door.x - 60},140 ${door.x - 20},90 ${door.x - 50},30`, '20 34 30 0'),
      thin('#c88cf0', 0.5),
    ),
    seal(942, 372, -4),
    seal(1300, 300, 5),
    fumes(3, 930, 1330, 566, 62, 0.55),
  ],
  [lamp(door.x, 560, 420, '#d89cff', 0.7), lamp(900, 340, 700, '#ffd8a8', 0.5)],
);

const tube = (points: string, thick: number) =>
  sheet(ribbon(points, `${thick}`.concat(` ${thick}`)), '#1c0c28', { lift: 8, edge: 0.6 });

/**
 * The leaf hangs at 1306, the right edge of the doorway, and swings towards us, so it grows from
 * 470 high at the hinge to 626 at the free end. The three bands take the same share of both
 * heights and so follow the slant: at 0.5 they start at 331 and at 335. None of this is reckoned
 * from `door`, and it must be moved by hand with it.
 */
export const rivden_hall_door_open = scene(
  [
    cellDoorway(
      door,
      print(rect(900, 20, 460, 560), { colours: ['#4a1c68', '#9c48c8', '#e4a4ff'] }),
      glow(1120, 380, 300, '#f8d8ff', 0.95),
      // Tubes, and they all lead to one place.
      tube('1310,70 1230,250 1110,290 1040,500', 26),
      tube('1190,10 1200,150 1130,250 1076,500', 18),
      tube('930,60 950,290 980,400 1030,500', 22),
      fumes(6, 920, 1340, 540, 90, 0.7),
    ),
    sheet(poly('1306,96 1466,22 1466,648 1306,566'), '#4c5c70', { lift: 14, edge: 0.8 }),
    [0.18, 0.5, 0.84].map((part) =>
      sheet(
        poly(`1306,${96 + 470 * part} 1466,${22 + 626 * part} 1466,${64 + 626 * part} 1306,${130 + 470 * part}`),
        '#37465a',
        { lift: 5, edge: 0.6 },
      ),
    ),
    fumes(8, 700, 1400, 584, 120, 0.6),
    print(ribbon('1010,110 940,40 860,60 760,-40', '60 110 120 60'), thin('#a860d8', 0.45)),
    print(curl(900, 130, 130, 230) + curl(800, 70, 90, -170), thin('#e4a8ff', 0.5)),
  ],
  [lamp(door.x, 380, 900, '#e8b8ff', 1), lamp(600, 340, 500, '#ffd8a8', 0.5)],
);
