/*
 * Paints a prison corridor from two sides: flat, with three cells and the shoes before them, and
 * in depth, between two walls of torches. The flat view comes from `cells`, which makes a plain
 * picture and one in which only the newcomer's slippers keep their colours. The deep view is
 * measured in the space of `hall`, which turns a place across, its height and its distance into a
 * point on the page.
 */
import { darker } from '../../kit/colour';
import { oval, poly, rect } from '../../kit/cut';
import { plane, room, side, standing } from '../../kit/depth';
import { TEAL, boneTorch, ceilingLamp, cellDoor, cellDoorway, denFloor, denWall, shoe } from '../../kit/den';
import { dust, glow, lamp } from '../../kit/light';
import { drained } from '../../kit/outpost';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet } from '../../kit/sheet';

// As in an inn: whoever stays puts his shoes before the door.

const web = pen(
  'M-70-96L36 0M-70-96L-20 0M-70-96L64-56M-48-56Q-34-58-28-70M-32-22Q-6-30 8-66M-26-8Q12-16 30-62',
  '#c8e0dc',
  2.4,
  0.6,
);

/**
 * `fade` is laid around the hall and again around its light, with the guest between them,
 * untouched by it. A single `fade` around everything would take the guest's colours too. Without a
 * guest that place stays empty.
 */
const cells = (fade: (...pieces: Pieces[]) => Piece, guest?: Pieces) => {
  // All three doors stand at 530, where wall meets floor. The last reaches to 1572, and its open
  // leaf is hinged at that number.
  const door = (x: number) => ({ x, y: 530, width: 264, height: 430 });
  return backdrop({
    dark: '#2c4458',
    stage: [
      fade(
        denWall(14, plane('-80,-60 2000,-60 2000,530 -80,530'), 28, 0.54),
        denFloor(15, plane('-200,530 2120,530 3000,1140 -1080,1140')),
        cellDoorway(door(360), cellDoor(door(360))),
        cellDoorway(door(900), cellDoor(door(900))),
        // This one has just become free.
        cellDoorway(door(1440), print(rect(1300, 60, 300, 520), { colours: ['#050a0e', '#0c1a20'] })),
        sheet(poly('1572,118 1716,70 1716,618 1572,530'), '#3c5a64', { lift: 12, edge: 0.8 }),
        [0.2, 0.5, 0.84].map((part) =>
          sheet(
            poly(`1572,${118 + 412 * part} 1716,${70 + 548 * part} 1716,${108 + 548 * part} 1572,${148 + 412 * part}`),
            '#2c4650',
            { lift: 5, edge: 0.6 },
          ),
        ),
        // Here since before the tiles.
        put(
          { x: 560, y: 570, scale: 1.2 },
          put({ x: -34 }, shoe('boot', '#c4a27c')),
          put({ x: 34, y: 6, turn: 3 }, shoe('boot', '#c4a27c')),
          put({ x: 60, y: -20 }, web),
        ),
        put(
          { x: 1096, y: 572, scale: 1.32 },
          put({ x: -34 }, shoe('clog', '#e0a45c')),
          put({ x: 36, y: 4, turn: -4 }, shoe('clog', '#e0a45c')),
        ),
        put({ x: 1170, y: 0 }, ceilingLamp(76, 560, '#7ce4dc')),
      ),
      guest,
      fade(
        lamp(1170, 470, 620, '#a4f0e8', 0.75),
        lamp(560, 510, 330, '#d8f0e0', 0.75),
        dust(4, 1170, 330, 380, 50, '#c4fff4'),
      ),
    ],
  });
};

/**
 * `group` merely holds the pieces together, so this is the hall in its own colours. The other
 * picture passes `drained` in its place and puts the slippers at x 1440, before the free cell.
 */
export const rivden_hall_dark = cells(group);
/** The amulet already sees who will be the next. */
export const rivden_hall_dark_amu = cells(
  drained,
  put(
    { x: 1440, y: 576, scale: 1.6 },
    glow(0, -20, 120, '#c070e0', 0.7),
    put({ x: -44, y: -14 }, shoe('slipper', '#d08cf0')),
    put({ x: 26, y: 4 }, shoe('slipper', '#d08cf0')),
    lamp(0, -20, 170, '#e4b4ff', 0.9),
  ),
);

const hall = room([960, 330], 1.72, 640);
/**
 * Half the width: the walls stand at -2.6 and 2.6, with the middle of the floor at 0.
 */
const WIDE = 2.6;
const END = 9;
/**
 * The corners go round from the far top by the near top and near foot to the far foot. The height
 * 4.4 returns in the end wall and the ceiling; change it in all of them, or gaps open at the
 * edges.
 */
const wallOf = (x: number) => side(hall, `${x},4.4,${END} ${x},4.4,0.9 ${x},0,0.9 ${x},0,${END}`);

/** A torch on a wall, as far away as said. */
const held = (x: 1 | -1, away: number, burns = true) => {
  // The 0.42 brings the torch off the wall and into the hall, to 2.18 on either side.
  const [px, py] = hall(x * (WIDE - 0.42), 2.16, away);
  // Size falls with distance: about 1.13 at 2.75, 0.63 at 4.9 and 0.44 at 7. The distance must not
  // be 0. The side, reversed, goes into `stretch`, so that the two walls mirror each other.
  return put({ x: px, y: py, scale: 3.1 / away, stretch: -x }, boneTorch(away > 5 ? 300 : 480, burns));
};

/** They hold the light for her. One has nothing to hold, and would like to. */
export const rivden_hall_torches = backdrop({
  dark: '#4c6470',
  stage: [
    print(rect(-20, -20, 1960, 1120), '#2a444c'),
    denWall(21, wallOf(-WIDE), 22, 0.6),
    denWall(22, wallOf(WIDE), 22, 0.6),
    denFloor(23, side(hall, `${-WIDE},0,${END} ${WIDE},0,${END} ${WIDE},0,0.9 ${-WIDE},0,0.9`)),
    denWall(24, side(hall, `${-WIDE},4.4,${END} ${WIDE},4.4,${END} ${WIDE},0,${END} ${-WIDE},0,${END}`), 14, 0.6),
    sheet(
      poly(standing(hall, `${-WIDE},4.4,${END} ${WIDE},4.4,${END} ${WIDE},4.4,0.9 ${-WIDE},4.4,0.9`)),
      darker(TEAL, 0.45),
      { lift: 3 },
    ),
    cellDoorway({ x: 960, y: hall(0, 0, END)[1], width: 148, height: 200 }, print(oval(960, 400, 90, 120), '#04080c')),
    held(-1, 7),
    held(1, 7),
    held(-1, 4.9),
    held(-1, 2.75),
    held(1, 2.75, false),
    lamp(960, 380, 900, '#ffdcb0', 0.7),
    dust(5, 960, 340, 460, 70, '#ffdca8'),
  ],
});
