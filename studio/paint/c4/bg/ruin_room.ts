/*
 * Shows the tomb at rest, its ceiling, and the same sort of room reeling. The still views take
 * their whole stage from the tomb kit. The reeling one is put together here: pillars and mourners
 * get pale outlines a little way off, painted before the solid shape so that it covers them where
 * they overlap, and the torch with its arm comes late, in front of the room.
 */
import { darker } from '../../kit/colour';
import { cut, poly, rect, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { glow, lamp, mist } from '../../kit/light';
import { torchFlame } from '../../kit/prison';
import { mourner } from '../../kit/ruin';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet } from '../../kit/sheet';
import { tombCeiling, tombRoom } from '../../kit/tomb';

/**
 * Belongs to the two still views; the reeling one has a lighter value of its own.
 */
const dark = '#50646c';

export const ruin_room = backdrop({ dark, stage: tombRoom() });

/**
 * Fills the reeling pillars and, darkened by 0.3, the sleeve of the arm with the torch, so a new
 * colour here changes both.
 */
const stone = '#3c5c5c';
/** Every pillar stands where it stood, and where it is going. */
const reeling = (line: string, wide: string) =>
  group(
    put({ x: 74, y: -12, turn: 1.5 }, pen(ribbon(line, wide), '#a4ccb8', 5, 0.3)),
    put({ x: 40, y: -6, turn: 0.8 }, pen(ribbon(line, wide), '#a4ccb8', 5, 0.5)),
    sheet(ribbon(line, wide), stone, { lift: 14, edge: 0.5 }),
  );
/**
 * The outline sits inside the outer put, so its shift turns and scales along with the mourner: 34
 * becomes about 27 at a scale of 0.8 and 36 at 1.06. It has to come before the mourner, or its
 * lines would run across him.
 */
const bowing = (x: number, y: number, turn: number, scale: number) =>
  put(
    { x, y, turn, scale },
    put(
      { x: 34, turn: 3 },
      pen(cut('-104,-280 -56,-372! -58,-420 0,-500! 58,-420 56,-372! 104,-280'), '#a4ccb8', 5, 0.45),
    ),
    mourner('#3a5a5a'),
  );

/** Somebody is thrown about, and the room with him: only the torch is where one looks. */
export const ruin_room_blur = backdrop({
  dark: '#6c848c',
  stage: [
    print(rect(-20, -20, 1960, 1120), { colours: ['#16262e', '#2c4a4c', '#5c8478'], to: [0.3, 0.7] }),
    mist(470, 260, '#a8ccb8', 0.5),
    reeling('1130,760 1080,420 1160,150 1420,-80', '96 70 60 60'),
    reeling('1900,800 1760,440 1690,170 1500,-80', '130 96 76 60'),
    bowing(1600, 700, 19, 1.06),
    bowing(830, 640, -12, 0.8),
    mist(420, 330, '#7ca89c', 0.6),
    // The way that the light has come.
    [
      ['1850,320 1500,120 1040,80 560,220', '0 30 80 130', '#a8482c'],
      ['1640,260 1380,150 1000,120 560,260', '0 20 56 96', '#e07c34'],
      ['1330,200 1040,164 760,190 540,290', '0 14 34 60', '#ffc464'],
    ].map(([way, wide, colour]) => sheet(ribbon(way!, wide!), colour!, { lift: 5, edge: 0.6 })),
    reeling('150,800 130,420 -10,150 -160,-60', '130 100 80 70'),
    put(
      { x: 960, y: 540, turn: -13, scale: 1.1 },
      sheet(poly('-330,-30 380,-30 470,40 -420,40'), '#c8d0b8', { lift: 14, edge: 0.9 }),
      sheet(rect(-420, 38, 890, 50), '#8a9a8c', { lift: 12 }),
      sheet(rect(-340, 88, 730, 400), '#5c7068', { lift: 12 }),
    ),
    glow(500, 300, 560, '#ff9a4a', 0.7),
    put({ x: 60, y: 10, turn: 5 }, pen(ribbon('440,640 500,330', '40 56'), '#ffc890', 4, 0.4)),
    arm('170,950 210,760 420,590', 'hold', {
      skin: '#8a9c90',
      sleeve: darker(stone, 0.3),
      thick: 1.7,
      flare: 1.8,
      covers: 0.9,
      lean: 12,
      holds: [
        sheet(ribbon('0,170 0,-190', '34 54'), '#4b3328', { lift: 12, edge: 0.6 }),
        sheet(rect(-33, -206, 66, 30), '#2c2c30', { lift: 8, edge: 0.8 }),
        put({ y: -190, scale: 2 }, torchFlame()),
      ],
    }),
    lamp(500, 300, 1000, '#ffc888', 1),
    lamp(1000, 420, 700, '#e4f4e0', 0.5),
  ],
});

export const ruin_ceiling = backdrop({ dark, stage: tombCeiling() });
