import { cut, ribbon } from '../../kit/cut';
import { cloth } from '../../kit/figure/cloth';
import { horn, wing } from '../../kit/figure/demon';
import { neck, portrait } from '../../kit/figure/figure';
import { amulet, chain } from '../../kit/figure/jewels';
import { group, pen, print, put, sheet } from '../../kit/sheet';

const skin = '#b8694a';
const shade = '#843f3a';
const hair = '#1f1420';
const red = '#8f1f2a';

const wings = group(
  put({ x: -70, y: 250, stretch: -0.98, turn: 4 }, wing('#6d2530', 0.05)),
  put({ x: 80, y: 250, stretch: 0.98, turn: -2 }, wing('#5a1c2c', 0.25)),
);
const mane = group(
  sheet(
    cut(
      '-88,-30 -84,-100 -20,-150 56,-140 100,-80 108,10 122,120 164,230! 120,250 110,310! 60,240 -60,240 -112,320! -120,250 -164,220! -112,110 -98,30',
    ),
    hair,
    { lift: 10 },
  ),
  sheet(ribbon('-84,-20 -104,80 -112,170 -150,236', '0 34 30 0'), '#33212f', { lift: 5 }),
  sheet(ribbon('92,-20 112,80 116,180 154,250', '0 34 30 0'), '#2b1b28', { lift: 5 }),
);
const fringe = group(
  put({ x: -44, y: -96, stretch: -1, turn: -24, scale: 0.8 }, horn('#e2cda0')),
  put({ x: 54, y: -96, turn: 22, scale: 0.8 }, horn('#cdb48a')),
  sheet(cut('-22,-118! -40,-84 -62,-58 -72,-10 -84,60! -106,40 -104,-50 -80,-112 -20,-148 4,-140!'), hair, { lift: 8 }),
  sheet(cut('-26,-116! 16,-92 56,-70 74,-10 80,70! 104,40 108,-40 92,-104 44,-142 -16,-146!'), '#281924', { lift: 8 }),
  sheet(ribbon('-22,-124 -58,-92 -80,-40 -92,40 -84,110', '0 20 20 14 0'), '#3a2634', { lift: 4 }),
  sheet(ribbon('-20,-124 40,-100 80,-50 92,40 100,130', '0 22 22 15 0'), '#3a2634', { lift: 4 }),
  sheet(ribbon('-18,-112 -6,-74 -22,-40 -16,-22', '0 14 10 0'), hair, { lift: 5 }),
);
const chest = group(
  sheet(
    cut(
      '-60,158! -140,188 -192,230 -216,330 -232,470 -222,700! -160,700! -158,500 -134,370! -118,470 -124,700! 160,700! 232,460! 222,310 196,228 146,186 62,156!',
    ),
    skin,
    { lift: 8 },
  ),
  print(cut('6,206! 14,300 -4,330 -90,336! -40,352 10,344 96,336! 60,330 22,316', 0.9), shade, 0.75),
  print(
    cut(
      '70,170! 146,186 196,228 222,310 232,460! 150,480 138,360! 126,470 140,700! 60,700! 70,480 104,330 90,240',
      0.8,
    ),
    shade,
    0.6,
  ),
  pen('M4 360L6 520M-40 420Q-20 430 2 426M10 426Q34 430 50 418', shade, 4, 0.6),
  neck(skin, 200, 1.2),
);
const drape = group(
  cloth(cut('40,150! 96,152 160,176 214,230 250,340 268,480 262,700! -150,700! -130,520 -20,420 60,330 76,240'), red, {
    folds: [
      '70,160 120,280 40,430 -60,560',
      '110,170 170,300 120,460 60,600',
      '150,190 226,330 220,560',
      '20,450 -40,560 -80,720',
      '120,520 100,620 110,720',
    ],
    lights: ['56,160 96,260 20,400 -90,520', '130,180 196,310 170,470'],
    shade: 0.5,
  }),
  chain('-196,262 -120,330 -20,372 60,372', '#9a8a86', 15),
  chain('-222,350 -150,430 -50,478', '#857680', 15),
);
const necklace = group(
  pen('M-58 150Q-40 220-10 250M66 148Q40 216-6 250', '#d8a044', 5),
  put({ x: -12, y: 244, scale: 0.82 }, amulet()),
);

export const raze_st = portrait(
  {
    at: [684, 222],
    scale: 0.97,
    tilt: 3,
    face: { skin, iris: '#e08a1e', brow: hair, bushy: 1.15, lashes: 0.6, jaw: 1.14, lips: '#7c2c30', nose: 1.03 },
    behind: wings,
    hair: { behind: mane, before: fringe },
    body: [chest, drape],
    before: necklace,
  },
  // A smile that stops too early: one corner goes, the eyes stay.
  { smile: 0.5, skew: 0.55, eyes: 0.88, brows: [-3, 5], lifted: 3 },
);
