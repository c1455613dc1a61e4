/*
 * Paints the same embrace twice from one builder, once at rest and once with a blade in his chest.
 * `scene` lays out what both pictures share and takes only what differs: his eye, the layer for
 * her hand, and the pose of his hand. Both figures lie in one group that is turned and scaled as a
 * whole, so `lips`, `chest` and the arms are measured inside that group, not on the picture. Later
 * pieces cover earlier ones, so the order of the stage is part of the drawing.
 */
import { blaze, embers } from '../../kit/blaze';
import { darker, lighter } from '../../kit/colour';
import { cut, oval, rect, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import { wing } from '../../kit/figure/demon';
import { glow, lamp } from '../../kit/light';
import { brightsProfile, razesProfile } from '../../kit/people/profiles';
import { backdrop } from '../../kit/scene';
import { type Pieces, group, print, put, sheet, within } from '../../kit/sheet';

// He lies on the stone with nothing left to throw at her, and his eyes are open.

const hers = '#d89c84';
const his = '#cc7450';
const leather = '#6c7896';
const fire = ['#8c2422', '#c8402a', '#f07a34', '#ffc868'];

/**
 * This outline serves three times: as his body, as the patch that hides the edge of his arm at the
 * shoulder, and as the mask that keeps `curse` on his skin. The two `cloth` calls that use it must
 * keep the same options, or the patch will show.
 */
const chest = cut(
  '960,640! 900,590 800,560 660,580 480,640 260,680 -700,706! -700,970! 300,950 640,920 860,880! 960,800 980,720',
  0.9,
);

/** Where they meet. */
const lips = { x: 1060, y: 452, scale: 0.74 };

/**
 * The type of `eye` is read off the second parameter of `razesProfile`, so it follows that
 * function. `hisHand` also settles how far his arm bends: 48 for 'curse', 8 for 'shelter'.
 */
const scene = (eye: Parameters<typeof razesProfile>[1], herHand: Pieces, hisHand: 'shelter' | 'curse') =>
  backdrop({
    dark: '#b0707a',
    stage: [
      print(rect(-20, -20, 1960, 1120), { colours: ['#6c1c22', '#c84c2c', '#ffb454', '#ffc868'] }),
      glow(1100, 330, 900, '#fff0c0', 1, 520),
      put({ x: 960, y: 650, scale: 2.2 }, blaze(4, 1180, 170, fire, 420)),
      put({ x: 1110, y: 690, turn: 42, scale: 1.6 }, wing('#5c2030', 0.1)),
      sheet(cut('-40,590! 500,576 1100,600! 1500,590 1960,612! 1960,1120! -40,1120!', 0.6), '#4c2434', {
        lift: 14,
        edge: 0.8,
      }),
      put(
        { x: 188, y: 408, scale: 0.784, turn: -26 },
        // Where he lies.
        sheet(cut('1070,520! 1000,528 840,580! 780,700 1070,740!', 0.7), darker(his, 0.3), { lift: 8 }),
        put({ ...lips, turn: 70 }, put({ stretch: -1 }, razesProfile({ skin: his, hair: '#2c1824' }, eye))),
        cloth(chest, his, { lift: 16, edge: 0.6, shade: 0.3 }),
        print(cut('980,720! 860,760 700,800 560,820! 640,920 860,880! 960,800', 0.9), darker(his, 0.4), 0.6),
        cloth(cut('500,634! 420,656 260,680 -700,706! -700,970! 300,950 560,928! 600,840 540,740', 0.9), '#8a1c28', {
          folds: ['470,640 500,760 540,930', '300,676 340,800 360,950'],
          lift: 8,
        }),
        // And she, over him.
        sheet(cut('1070,262! 940,256 850,240 700,260! 720,460! 840,416 930,368 1050,376!', 0.7), darker(hers, 0.06), {
          lift: 8,
        }),
        print(
          cut('1050,340! 980,336 900,340 760,400! 760,450! 840,416 930,368 1050,376!', 0.7),
          darker(hers, 0.3),
          0.7,
        ),
        put({ ...lips, turn: 96 }, brightsProfile({ skin: hers, hair: '#b83a22' })),
        cloth(
          cut(
            '850,262! 760,220 620,200 420,230 160,330 -700,520! -700,900! 300,620 560,560 740,560! 800,500 836,430 838,372! 812,320',
            0.8,
          ),
          leather,
          {
            folds: ['700,250 560,380 420,560', '480,240 360,370 240,600'],
            lift: 18,
            edge: 0.9,
            shade: 0.2,
          },
        ),
        herHand,
        put(
          { scale: 1.5 },
          arm('540,430 376,300 492,146', hisHand, {
            skin: his,
            claws: '#f4e0b8',
            thick: 1.05,
            bend: hisHand === 'curse' ? 48 : 8,
          }),
        ),
        // His shoulder is part of him: there the arm has no edge.
        within(oval(840, 668, 84, 66), cloth(chest, his, { lift: 16, edge: 0.6, shade: 0.3 })),
      ),
      lamp(1060, 400, 1000, '#ffe0b8', 1),
      embers(5, 1200, 700, 1500, 700, 60),
    ],
  });

const sleeved = { skin: lighter(hers, 0.1), sleeve: lighter(leather, 0.08), thick: 1.05, covers: 0.86 };

/**
 * Her arm is drawn at 1.5 times its points, so its end at 530,396 comes to 795,594, just below the
 * upper edge of `chest`: the hand rests on him.
 */
export const raze_kiss = scene(
  { open: 1.2, slit: 8, brow: 16 },
  put({ scale: 1.5 }, arm('470,230 400,420 530,396', 'lay', sleeved)),
  'shelter',
);

/** What a blade of blood steel does to a demon: he stays as he was. */
const curse = within(
  chest,
  put(
    { x: 836, y: 618 },
    glow(0, 0, 300, '#ff2a3a', 0.9),
    [
      '0,0 60,-30 92,-74 150,-80',
      '0,0 -70,30 -150,20 -210,56',
      '0,0 20,50 -20,120 10,190',
      '0,0 80,30 110,90',
      '0,0 -60,70 -70,140 -130,190',
      '-70,30 -110,70 -170,90',
      '92,-74 96,-120 130,-150',
    ].map((line) => [print(ribbon(line, '26 15 9 0'), '#1c0614'), print(ribbon(line, '9 5 3 0'), '#ff4a50')]),
  ),
);
/**
 * The grip runs from 30 up to -96 and so passes through 0, where the hand goes. The steel ends
 * blunt at 120, and the guard comes last to cover the joint between steel and grip.
 */
const hilt = group(
  sheet(cut('-19,40! 19,40! 22,70 12,92 14,120! -12,120! -22,92 -12,70', 0.6), '#c81e30', { lift: 5, edge: 0.9 }),
  sheet(cut('-13,30! -10,-96! 10,-96! 13,30!', 0.4), '#3c2030', { lift: 5 }),
  sheet(oval(0, -108, 22), '#e4d0b0', { lift: 5, edge: 0.9 }),
  sheet(cut('-58,22! 0,12 58,22! 66,44 0,40 -66,44!', 0.6), '#e4d0b0', { lift: 6, edge: 0.9 }),
);

/**
 * The cracks travel in the place of her hand because they must come after his body and before his
 * arm. Within that list they stand first, so her hand and the hilt lie over them.
 */
export const raze_kiss_attack_base = scene(
  { open: 1.45, slit: 2.2, brow: 24 },
  [curse, put({ scale: 1.5 }, arm('470,230 380,420 452,322', 'hold', { ...sleeved, holds: hilt, lean: -38 }))],
  'curse',
);
