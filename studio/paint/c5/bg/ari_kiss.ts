/*
 * Paints two women kissing in front of a fire. Sky, glow and flames come first, then the ground,
 * whose edge near 760 covers the foot of the flames, and then the pair in a mirrored group. Lamp
 * and embers come last and lie over everything.
 */
import { blaze, embers } from '../../kit/blaze';
import { darker, lighter } from '../../kit/colour';
import { cut, rect } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import { glow, lamp } from '../../kit/light';
import { pentagram } from '../../kit/people/ari';
import { arisProfile, brightsProfile } from '../../kit/people/profiles';
import { backdrop } from '../../kit/scene';
import { print, put, sheet } from '../../kit/sheet';

// It has got even hotter. Her hand lies on the very spot where somebody else would have put a knife.

const hers = '#dca488';
/**
 * Skin is used in three steps, for her as for the other: darkened for the neck, plain for the
 * face, a little lighter for the hand. Changing the one value here keeps them in tune.
 */
const aris = '#ecb89c';
const steel = '#6c7896';
/**
 * Dress and sleeve take it as it is, the collar 0.14 lighter.
 */
const velvet = '#98648a';

/**
 * Inside the mirrored group a point x lands at 1862 - 0.94 * x. So 960, where the faces meet,
 * stays at about 960, while Ari, drawn on the right around 1190, appears on the left at about 743.
 * Bright is painted after Ari and overlaps her, and the arms come after both so that the hands lie
 * on top. Their points are multiplied by 1.5 first: 500,420 means 750,630 among the other shapes
 * of the group.
 */
export const ari_kiss = backdrop({
  dark: '#a0687a',
  stage: [
    print(rect(-20, -20, 1960, 1120), { colours: ['#6c1c32', '#c84c3c', '#ffb464', '#ffd488'] }),
    glow(975, 340, 900, '#fff0c8', 1, 620),
    put({ x: 960, y: 860, scale: 2.2 }, blaze(6, 1180, 230, ['#8c2430', '#c8402a', '#f07a34', '#ffc868'], 420)),
    sheet(cut('-40,770! 420,752 1000,764 1500,750 1960,772! 1960,1120! -40,1120!', 0.6), '#4c2434', {
      lift: 14,
      edge: 0.8,
    }),
    // Drawn from the other side: the ear that we see has still got its star.
    put(
      { x: 1862, y: 37, scale: 0.94, stretch: -1 },
      // Ari, on her toes.
      sheet(cut('1010,350! 1104,320! 1180,640! 1000,660!', 0.7), darker(aris, 0.22), { lift: 8 }),
      put({ x: 950, y: 402, scale: 0.8, turn: -17, stretch: -1 }, arisProfile({ skin: aris, hair: '#33202f' })),
      cloth(
        cut('960,600! 1000,540 1090,506! 1200,500! 1290,556 1350,680 1370,860 1420,1120! 900,1120! 920,800', 0.9),
        velvet,
        {
          folds: ['1080,560 1060,800 1080,1100', '1230,560 1270,820 1290,1100'],
          lift: 18,
          edge: 0.8,
        },
      ),
      sheet(
        cut('976,566! 1010,490 1100,462 1200,474 1262,520! 1240,576 1130,566 1030,600!', 0.8),
        lighter(velvet, 0.14),
        {
          lift: 10,
          edge: 0.7,
        },
      ),
      [
        [1046, 520, 14],
        [1118, 496, 0],
        [1190, 506, -10],
      ].map(([x, y, turn]) => put({ x, y, turn }, pentagram(15, '#f8e8f4', 4))),
      // Bright, who is a little taller.
      sheet(cut('720,360! 880,400! 900,640! 680,640!', 0.7), darker(hers, 0.2), { lift: 8 }),
      put({ x: 972, y: 390, scale: 0.84, turn: 6 }, brightsProfile({ skin: hers, hair: '#b83a22' })),
      cloth(cut('900,600! 800,540 680,540 570,610 500,760 460,1120! 980,1120! 960,800', 0.9), steel, {
        folds: ['700,580 640,800 620,1100', '840,600 860,820 850,1100'],
        lights: ['560,700 530,860 520,1060'],
        lift: 18,
        edge: 0.9,
      }),
      // Her hand has found the narrowest place.
      put(
        { scale: 1.5 },
        arm('430,440 440,600 640,560', 'lay', {
          skin: lighter(hers, 0.08),
          sleeve: lighter(steel, 0.06),
          covers: 0.84,
        }),
      ),
      put(
        { scale: 1.5 },
        arm('810,400 664,378 500,420', 'lay', {
          skin: lighter(aris, 0.1),
          sleeve: velvet,
          flare: 1.5,
          covers: 0.86,
          thick: 0.95,
        }),
      ),
    ),
    lamp(960, 340, 1000, '#ffe8cc', 1),
    embers(5, 960, 800, 1700, 800, 70),
  ],
});
