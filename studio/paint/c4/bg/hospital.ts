/*
 * Paints a ward that runs away from us towards a tall window, with a row of beds along either
 * wall. Nearly everything is given in the room's own measure, as across, up and away, and standing
 * turns that into places in the picture. The back wall is at 9 and the side walls at -3 and 3.
 * Since nothing sorts the pieces by distance, the lists have to run from the far end to the near
 * one.
 */
import { type Colour, darker, mix } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { box, masonry, room, side, standing } from '../../kit/depth';
import { dust, glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { type Piece, group, print, put, sheet } from '../../kit/sheet';

// The dead and the living have the same sheets. One bed is still free, and the window throws a cross on it.

const ward = room([960, 268], 1.9, 540);
const linen = '#f4dcdc';
const iron = '#5c3a68';
/**
 * The side walls, the pillars and the frame of the window are all mixed from this tone, and the
 * right wall is darker than the left.
 */
const wall = '#8a5480';

/**
 * For cut and ribbon, which are given their points as text here; poly takes what standing returns
 * as it is. The exclamation marks that cut wants are added outside, because only bare coordinates
 * may go in.
 */
const at = (points: string) =>
  standing(ward, points)
    .map(([x, y]) => `${x.toFixed(1)},${y.toFixed(1)}`)
    .join(' ');

/** Who lies under a sheet, from the crown to the toes: how far along, and how high. */
const PROFILE = [
  [-0.01, 0.02],
  [0.02, 0.22],
  [0.08, 0.31],
  [0.15, 0.25],
  [0.2, 0.14],
  [0.3, 0.27],
  [0.42, 0.25],
  [0.6, 0.16],
  [0.8, 0.13],
  [0.91, 0.16],
  [0.96, 0.36],
  [1, 0.3],
] as const;

/** A bed with its head to a side wall, and whoever lies there covered, face and all. */
const bed = (left: number, away: number, taken: boolean): Piece => {
  // Left is -1 or 1 and says which wall. For -1 the head is at -2.85 and the foot at -1.05, which
  // leaves an aisle from -1.05 to 1.05 for the light on the floor.
  const [head, foot] = [left * 2.85, left * 1.05];
  const [near, far] = [away - 0.4, away + 0.4];
  // From 0 at the head to 1 at the foot, whichever wall it is: 0.5 on the left side gives -1.95.
  // All the bedding is measured this way, so one description serves both rows.
  const along = (part: number) => head + (foot - head) * part;
  // Two posts and a bar across. Dividing by the distance makes iron thinner further off: 34
  // becomes about 19 at 1.8 and about 4 at 7.7.
  const rail = (x: number, high: number) =>
    [far, near].map((z) => ribbon(at(`${x},0,${z} ${x},${high},${z}`), `${34 / z}`.concat(` ${34 / z}`))).join('') +
    ribbon(at(`${x},${high},${far} ${x},${high},${near}`), `${34 / far} ${34 / near}`);
  // The mattress ends at 0.56, and the profile is added to 0.58, just above it. The toes come to
  // 0.94, higher than the rail at the foot with its 0.86, and so they show over it.
  const body = PROFILE.map(([part, up]) => at(`${along(part)},${0.58 + up},${away}`)).join(' ');
  // Painted from the wall to the aisle: head rail, mattress, bedding, foot rail. On the right side
  // the head has the larger x, so the box needs min and max to get its low corner first.
  return group(
    sheet(rail(head, 1.2), iron, { lift: 5, edge: 0.6 }),
    box(ward, [Math.min(head, foot), 0.4, near], [Math.max(head, foot), 0.56, far], '#d8a8b8', 5),
    taken
      ? [
          sheet(
            cut(
              `${body} ${at(`${along(1.01)},0.3,${near}`)}! ${at(`${along(0.5)},0.26,${near}`)} ${at(`${along(0)},0.32,${near}`)}!`,
              0.9,
            ),
            linen,
            {
              lift: 8,
              edge: 0.9,
            },
          ),
          [0.2, 0.5, 0.7, 0.9].map((part) =>
            print(
              ribbon(at(`${along(part)},0.72,${away} ${along(part + 0.05)},0.3,${near}`), `0 ${30 / near}`),
              '#a86a98',
              0.55,
            ),
          ),
        ]
      : [
          sheet(
            poly(
              standing(
                ward,
                `${along(0.04)},0.6,${far} ${along(0.2)},0.6,${far} ${along(0.2)},0.7,${near} ${along(0.04)},0.7,${near}`,
              ),
            ),
            '#ffffff',
            { lift: 6, edge: 0.9 },
          ),
          // Turned back, as one does for a guest.
          sheet(
            poly(
              standing(
                ward,
                `${along(0.42)},0.6,${far} ${along(1)},0.6,${far} ${along(1)},0.3,${near} ${along(0.62)},0.3,${near} ${along(0.62)},0.58,${near}`,
              ),
            ),
            '#c8405c',
            { lift: 5, edge: 0.9 },
          ),
          sheet(
            poly(standing(ward, `${along(0.42)},0.62,${far} ${along(0.76)},0.62,${away} ${along(0.62)},0.6,${near}`)),
            linen,
            { lift: 7, edge: 0.9 },
          ),
        ],
    sheet(rail(foot, 0.86), iron, { lift: 6, edge: 0.7 }),
  );
};

/**
 * Two opposite corners of the window on the back wall: the upper left and the lower right. The
 * frame, the panes, the cross, the glow and the lamp are all measured from these, so the window
 * can be moved here alone. Its patch of light on the floor can't: that has its own numbers.
 */
const [[x1, y1], [x2, y2]] = standing(ward, '-1.2,4.75,9 1.2,1.5,9') as [[number, number], [number, number]];
const glass = (colour: Colour) => {
  // The point of the arch. The frame rises to 26 above y1 and the panes to 8, so that a rim stays
  // visible at the top.
  const mid = (x1 + x2) / 2;
  return group(
    sheet(
      cut(
        `${x1 - 16},${y2 + 14}! ${x1 - 16},${y1 + 40} ${mid},${y1 - 26}! ${x2 + 16},${y1 + 40} ${x2 + 16},${y2 + 14}!`,
        0.5,
      ),
      darker(wall, 0.3),
      { lift: 8, edge: 0.7 },
    ),
    print(cut(`${x1},${y2}! ${x1},${y1 + 44} ${mid},${y1 - 8}! ${x2},${y1 + 44} ${x2},${y2}!`, 0.5), colour),
  );
};

/** She has put it down for a moment. It is full to the brim. */
const bowl = put(
  { x: 430, y: 520 },
  sheet(
    poly('-96,40 96,40 104,58 -104,58') + poly('-80,56 -58,56 -84,420 -110,420') + poly('58,56 80,56 110,420 84,420'),
    iron,
    {
      lift: 12,
      edge: 0.8,
    },
  ),
  sheet(cut('-104,-40! 104,-40! 80,14 46,40! -46,40! -80,14', 0.7), '#f4e4e4', { lift: 12, edge: 0.9 }),
  sheet(oval(0, -40, 104, 25), '#fff6f0', { lift: 3, edge: 0.8 }),
  print(oval(0, -39, 95, 20), '#b01c34'),
  print(cut('-70,-44 -30,-52 10,-50! -30,-44', 0.9), '#f08080', 0.8),
  print(ribbon('66,-24 72,0 66,26', '9 11 7') + oval(66, 28, 6, 8), '#b01c34'),
  lamp(0, -20, 260, '#ffe4e0', 0.9),
);

/**
 * Walls and pillars, floor, window, light, beds, bowl. The cross on the floor lies over the patch
 * of light and under the beds. Of the twelve beds only the fifth on the right, at 3.15, is free.
 */
export const hospital = backdrop({
  dark: '#7c5c8c',
  stage: [
    print(rect(-20, -20, 1960, 1120), '#4a2a54'),
    masonry(3, side(ward, '-3,7,9 3,7,9 3,0,9 -3,0,9'), { colour: wall, rows: 12, long: 0.14, lift: 2 }),
    [-1, 1].map((left) =>
      sheet(
        poly(standing(ward, `${left * 3},7,9 ${left * 3},7,0.8 ${left * 3},0,0.8 ${left * 3},0,9`)),
        darker(wall, left < 0 ? 0.2 : 0.34),
        { lift: 3 },
      ),
    ),
    [-1, 1].map((left) =>
      [8.4, 7, 5.8, 4.7, 3.65, 2.7].map((away) =>
        sheet(
          poly(
            standing(
              ward,
              `${left * 3},7,${away} ${left * 2.8},7,${away} ${left * 2.8},0,${away} ${left * 3},0,${away}`,
            ),
          ),
          mix(wall, '#ffb8b0', 0.2),
          { lift: 8, edge: 0.6 },
        ),
      ),
    ),
    sheet(poly(standing(ward, '-3,0,9 3,0,9 3,0,0.9 -3,0,0.9')), '#a4688c', { lift: 2 }),
    glow((x1 + x2) / 2, (y1 + y2) / 2, 620, '#ffc4b0', 0.8),
    glass('#fff0dc'),
    // The cross is in the window first, and then on the floor.
    print(rect((x1 + x2) / 2 - 10, y1 - 10, 20, y2 - y1 + 14) + rect(x1, y1 + (y2 - y1) * 0.3, x2 - x1, 19), '#3c1c44'),
    print(poly(standing(ward, '-0.95,0,8.9 0.95,0,8.9 0.98,0,1 -0.98,0,1')), '#ffd8c4', 0.75),
    print(
      poly(standing(ward, '-0.15,0,8.9 0.15,0,8.9 0.18,0,1 -0.18,0,1')) +
        poly(standing(ward, '-0.95,0,5.2 0.95,0,5.2 0.96,0,4.5 -0.96,0,4.5')),
      '#5c2c5c',
    ),
    [8.1, 6.6, 5.3, 4.15, 3.15, 2.2].map((away, i) => [bed(-1, away, true), bed(1, away, i !== 4)]),
    bowl,
    lamp((x1 + x2) / 2, (y1 + y2) / 2, 1200, '#ffe4d4', 1),
    lamp(960, 480, 800, '#ffd4cc', 0.6),
    dust(4, 960, 300, 420, 70, '#ffe8dc'),
  ],
});
