import { darker, lighter } from '../../kit/colour';
import { blaze, embers, flame } from '../../kit/blaze';
import { titleCard } from '../../kit/cards';
import { cut, poly, rect, ribbon } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { arm } from '../../kit/figure/arm';
import { wing } from '../../kit/figure/demon';
import { standing } from '../../kit/figure/figure';
import { hisChair, lakeOfFire, platform } from '../../kit/lair';
import { glow, lamp } from '../../kit/light';
import { raze, razeLooks } from '../../kit/people/raze';
import { wholeRaze } from '../../kit/people/raze_whole';
import { rush } from '../../kit/rush';
import { backdrop } from '../../kit/scene';
import { group, print, put, sheet } from '../../kit/sheet';

// A platform, fire on all sides, and somebody who has been sent away once too often.

const skin = '#c4704e';
const clawed = { skin, claws: '#f4e0b8', thick: 1.3 };
const red = '#b83a22';
const fire = ['#5c1424', '#a82c22', '#e0602a', '#ffb454'];

/** Flames that stand on `y` before the lake. */
const lake = (y: number, high: number) => [
  lakeOfFire(470),
  put({ x: 960, y, scale: 2.2 }, blaze(3, 1180, high / 2.2, fire, 420)),
];

const open = (left: number, right: number, scale = 1.7, tone = '#93303a') => [
  put({ x: -70, y: 260, stretch: -1.15, turn: left, scale }, wing(tone, 0.02)),
  put({ x: 90, y: 260, stretch: 1.05, turn: right, scale }, wing(tone, 0.22)),
];

export const raze_fight_1 = rush(
  backdrop({
    dark: '#94545c',
    stage: [
      lake(820, 380),
      put(
        { x: 1010, y: 350, turn: -9, scale: 0.98 },
        standing(
          {
            ...raze(razeLooks.evil),
            behind: open(8, -8, 1.8, '#5c1828'),
            before: [
              arm('170,250 400,260 450,40', 'curse', { ...clawed, bend: -14 }),
              put({ scale: 1.75 }, arm('-108,146 -250,262 -322,130', 'curse', { ...clawed, thick: 1.1, bend: 10 })),
            ],
          },
          {},
        ),
      ),
      lamp(900, 330, 700, '#ffe0b8', 1),
      lamp(420, 400, 560, '#ffc890', 1),
      embers(5, 960, 900, 1900, 900, 90),
    ],
  }),
  [900, 330],
  640,
  undefined,
  0.16,
);

/** Inferno has a throat. */
const throat = (x: number, y: number) =>
  [1, 0.76, 0.55, 0.36, 0.2].map((size, ring) => {
    const dice = new Dice(ring + 3);
    const points = Array.from({ length: 17 }, (_, i) => {
      const angle = (i / 17) * Math.PI * 2;
      const away = size * dice.roll(0.9, 1.08);
      return `${x + Math.cos(angle) * away * 1150},${y + Math.sin(angle) * away * 640}`;
    });
    return sheet(cut(points.join(' '), 0.9), ['#9c3430', '#7a2630', '#581a2a', '#381022', '#1c0818'][ring]!, {
      lift: 20,
      edge: 0.6,
    });
  });

export const raze_fight_2 = backdrop({
  dark: '#80485c',
  stage: [
    print(rect(-20, -20, 1960, 1120), '#b8442e'),
    throat(960, 260),
    // It bends over her from both sides, as one does over a cradle.
    [-1, 1].map((side) =>
      put(
        { x: 960 + side * 1040, y: 1010, turn: side * -8 },
        fire.map((tone, i) =>
          sheet(
            [0, 1, 2, 3]
              .map((k) => flame(side * (k * -170 + 60), 270 - i * 44, 1130 - i * 200 - k * 235, side * (-150 - k * 30)))
              .join(''),
            tone,
            { lift: 8 },
          ),
        ),
      ),
    ),
    put({ x: 960, y: 1120, scale: 2.2 }, blaze(8, 1100, 200, fire, 420)),
    lamp(200, 600, 900, '#ffc080', 1),
    lamp(1720, 600, 900, '#ffb070', 1),
    embers(5, 960, 1000, 1700, 950, 110),
  ],
});

const fur = '#6c3a34';
/** His leg from the side, the hoof at 0: it bends where a goat's does, and now also where it doesn't. */
const goatLeg = (tone: string) =>
  group(
    sheet(
      cut(
        '-210,-900! -300,-720 -290,-560 -190,-440! -110,-400 -70,-350 -84,-300! -50,-200 -46,-100 -54,-30! 46,-30! 40,-110 52,-210 96,-310! 110,-380 70,-440! 130,-560 180,-720 200,-900!',
        0.8,
      ),
      tone,
      { lift: 16, edge: 0.8 },
    ),
    // Tufts at the hock.
    sheet(cut('60,-450! 120,-400 150,-330! 100,-340 110,-270! 60,-310 40,-380', 0.6), darker(tone, 0.2), { lift: 6 }),
    sheet(cut('-56,-34! 48,-34! 92,60! -90,60!', 0.5), '#1c1018', { lift: 8, edge: 0.8 }),
  );

/** Hers, from the hip on the left to the sole at 0. */
const kick = group(
  sheet(cut('-1100,-60! -820,-130 -620,-110 -380,-96! -370,80! -620,110 -840,150 -1100,210!', 0.8), '#5c6a84', {
    lift: 18,
    edge: 0.9,
  }),
  print(cut('-1100,120! -820,60 -620,40 -380,30! -370,80! -620,110 -840,150 -1100,210!', 0.8), '#2c2c48', 0.6),
  sheet(
    cut('-420,-112! -200,-90 -130,-104 -90,-190! -20,-206 4,-180! 0,96! -40,104! -130,92 -240,98 -420,100!', 0.6),
    '#6c4430',
    { lift: 18, edge: 0.9 },
  ),
  print(cut('-420,40! -240,50 -130,40 -40,50! -40,104! -130,92 -240,98 -420,100!', 0.6), '#2c1420', 0.6),
  sheet(poly('-14,-212 16,-204 20,104 -12,110'), '#2c1820', { lift: 8, edge: 0.8 }),
  sheet(poly('-440,-128 -384,-122 -380,112 -436,116'), '#8c5c40', { lift: 8, edge: 0.8 }),
);

export const raze_fight_3 = backdrop({
  dark: '#98585c',
  stage: [
    lake(760, 330),
    sheet(poly('-40,740 1960,700 1960,1120 -40,1120'), '#3c1c2c', { lift: 14, edge: 0.9 }),
    put({ x: 1560, y: 700, turn: -16, stretch: 1.05 }, goatLeg(darker(fur, 0.4))),
    glow(1080, 400, 330, '#fff4d0', 1),
    put({ x: 1190, y: 740, turn: 9 }, goatLeg(fur)),
    // Where it hurts.
    put(
      { x: 1084, y: 392 },
      [0, 1, 2, 3].map((i) =>
        put({ turn: -34 + i * 38 }, sheet(poly(`-9,-130 9,-130 0,${-200 - (i % 2) * 46}`), '#ffe0a4', { lift: 4 })),
      ),
    ),
    put({ x: 1084, y: 400, turn: -7 }, kick),
    lamp(1000, 330, 900, '#ffe8cc', 1),
  ],
});

const stone = '#744450';
/** The platform from above: what is under it shows through its cracks. */
const slab = (() => {
  const cracks = [
    '-40,240 210,300 330,210 560,240 700,120 690,-40',
    '330,210 400,520 300,760 380,1120',
    '560,240 900,420 1240,330 1420,440 1700,360 1960,420',
    '1240,330 1300,120 1230,-40',
    '1420,440 1480,720 1400,1120',
    '400,520 820,700 1480,720',
    '1700,360 1760,140 1960,80',
  ];
  return [
    print(rect(-20, -20, 1960, 1120), stone),
    cracks.map((line) => [
      print(ribbon(line, '26 40 30 44 24'), '#3a1424', 0.8),
      print(ribbon(line, '8 20 12 22 8'), '#ff7a30'),
      print(ribbon(line, '0 9 4 10 0'), '#ffe09a'),
    ]),
    [
      [330, 210],
      [560, 240],
      [1240, 330],
      [1420, 440],
      [400, 520],
      [1700, 360],
    ].map(([x, y]) => [glow(x!, y!, 260, '#ff7a30', 0.5), lamp(x!, y!, 330, '#ff9a60', 0.7)]),
  ];
})();

export const raze_fight_4_base = backdrop({ dark: '#9c7480', stage: [slab, lamp(960, 400, 1200, '#ffc090', 0.6)] });

/** Hers hangs into the picture: we are above him. */
const hers = [
  [130, 620, 90, 0.3],
  [190, 480, 70, 0.12],
  [236, 380, 56, 0],
  [280, 260, 46, -0.12],
  [1810, 560, 90, 0.3],
  [1740, 430, 70, 0.1],
  [1680, 500, 52, -0.08],
].map(([x, long, wide, tone], i) =>
  sheet(
    ribbon(
      `${x},-60 ${x! + 16},${long! * 0.35} ${x! - 14},${long! * 0.7} ${x! + (i % 2 ? 22 : -8)},${long}`,
      `${wide} ${wide! * 0.95} ${wide! * 0.7} 0`,
    ),
    tone! < 0 ? lighter(red, -tone!) : darker(red, tone!),
    { lift: 26, edge: 0.7 },
  ),
);

/** Hair that lies where it fell. */
const spread = [-98, -76, -56, -38, -18, 4, 26, 48, 70, 92].map((turn, i) => {
  const long = 330 + ((i * 67) % 110);
  return put(
    { x: (i - 4.5) * 13, y: -30, turn },
    sheet(
      ribbon(
        `0,20 ${i % 2 ? 12 : -10},${-long * 0.4} ${i % 2 ? -16 : 14},${-long * 0.74} ${i % 2 ? 8 : -22},${-long}`,
        '90 96 58 0',
      ),
      i % 3 ? '#241622' : '#38222f',
      { lift: 6, edge: 0.5 },
    ),
  );
});

/** Nothing is left in him that could be angry. */
const spent: typeof razeLooks.tender = {
  ...razeLooks.tender,
  far: { open: 0.44, squint: 0.2, gaze: [0, -0.1], brow: [42, 32, 7] },
  near: { open: 0.48, squint: 0.2, gaze: [0, -0.1], brow: [47, 38, 8] },
  mouth: razeLooks.intent.mouth,
};

export const raze_fight_4_top = backdrop({
  dark: '#9c7480',
  stage: [
    slab,
    put(
      { x: 1030, y: 365, turn: 28, scale: 1.2 },
      open(30, -34, 1.7, '#54202f'),
      spread,
      standing(
        {
          ...raze(spent),
          behind: [],
          before: [arm('-190,240 -400,350 -500,190', 'open', clawed)],
        },
        {},
      ),
    ),
    hers,
    lamp(1000, 330, 620, '#ffe8cc', 1),
    lamp(300, 800, 700, '#ff8a50', 0.7),
  ],
});

const sleeved = { skin: '#e6b896', sleeve: '#6c5a4c', thick: 1.3, covers: 0.72 };
export const raze_fight_5 = rush(
  backdrop({
    dark: '#9c7480',
    stage: [
      slab,
      put(
        { x: 940, y: 300, turn: -16, scale: 1.04 },
        open(10, -10, 1.7, '#54202f'),
        spread,
        standing(
          {
            ...raze(razeLooks.terror),
            behind: [],
            // Hers come from below, and his are around them.
            before: [
              arm('-300,900 -420,620 -330,230', 'hold', sleeved),
              arm('430,900 420,620 330,220', 'hold', sleeved),
              arm('-182,246 -470,470 -430,330', 'take', { ...clawed, thick: 1.4, bend: 34 }),
              arm('176,262 480,450 436,316', 'take', { ...clawed, thick: 1.4, bend: -34 }),
            ],
          },
          {},
        ),
      ),
      lamp(940, 330, 800, '#ffe8cc', 1),
    ],
  }),
  [940, 340],
  620,
  undefined,
  0.14,
);

const ledge = (x: number, y: number, long: number) =>
  sheet(
    cut(
      `${x - long},${y + 20}! ${x - long * 0.4},${y - 6} ${x},${y}! ${x - 30},${y + 90} ${x - 110},${y + 160} ${x - 150},${y + 300} ${x - 300},${y + 420} ${x - 340},${y + 700}! ${x - long},${y + 700}!`,
      0.5,
    ),
    '#2c0c1c',
    { lift: 14, edge: 0.9 },
  );

const black = '#4a1828';
export const raze_fight_6 = backdrop({
  dark: '#b87058',
  stage: [
    lake(1130, 560),
    glow(760, 330, 700, '#fff0c0', 1),
    ledge(980, 600, 1100),
    put({ x: 420, y: 590, scale: 0.8 }, hisChair),
    put(
      { x: 800, y: 240, scale: 0.38 },
      wholeRaze({
        skin: black,
        left: ['-180,240 -330,330 -470,210', 'open'],
        right: ['180,240 350,310 560,190', 'open'],
        wings: [0.62, -24],
        nod: 14,
      }),
    ),
    arm('1800,1180 1560,860 1440,520', 'reach', { ...sleeved, thick: 1.5 }),
    lamp(960, 400, 1300, '#ffe0b0', 1),
  ],
});

/** She hangs over his hands like something that he has found. */
const velvet = '#b87aa8';
const pale = '#f4c6a6';
const limp = group(
  // Legs, then the arm on the far side.
  [
    ['250,-430 400,-350 430,-150', '70 54 34'],
    ['290,-410 470,-300 530,-90', '66 50 32'],
  ].map(([line, widths]) => sheet(ribbon(line!, widths!), '#5c3a58', { lift: 6 })),
  sheet(
    cut('412,-180! 452,-176! 470,-120 446,-70! 410,-84!', 0.7) +
      cut('512,-120! 552,-112! 572,-50 546,-4! 510,-20!', 0.7),
    '#2c1828',
    { lift: 6 },
  ),
  arm('-200,-420 -220,-260 -150,-80', 'hang', {
    skin: pale,
    sleeve: darker(velvet, 0.25),
    thick: 0.95,
    covers: 0.8,
    flare: 1.6,
  }),
  sheet(
    cut(
      '-300,-400! -270,-480 -150,-530 -20,-500! 80,-540 220,-520 330,-430! 430,-330 440,-230! 380,-170 300,-150! 290,-260 200,-350 90,-380! -30,-370 -130,-360 -210,-300!',
      0.8,
    ),
    velvet,
    { lift: 10, edge: 0.9 },
  ),
  sheet(ribbon('-20,-506 10,-440 0,-370', '26 30 26'), '#5c3a60', { lift: 5 }),
  arm('-240,-420 -420,-330 -500,-120', 'hang', { skin: pale, sleeve: velvet, thick: 0.95, covers: 0.8, flare: 1.6 }),
  sheet(ribbon('-250,-400 -310,-280', '70 56'), darker(pale, 0.2), { lift: 3 }),
  // Upside down, her face to us.
  put(
    { x: -330, y: -200, turn: 196, scale: 1.15 },
    sheet(cut('-66,-60 -70,0 -50,60 0,92 50,60 70,0 66,-60 0,-100', 0.9), pale, { lift: 7, edge: 0.8 }),
    sheet(
      cut(
        '-84,30! -96,-60 -110,-150! -60,-130 -50,-200! 0,-140 40,-190! 60,-130 104,-150! 92,-50 84,24! 62,-30 20,-56 -40,-50 -64,-10!',
        0.8,
      ),
      '#2b1c2c',
      { lift: 7 },
    ),
    print(ribbon('-44,14 -10,18', '5 8') + ribbon('12,18 46,14', '8 5'), '#2b1c2c'),
  ),
);

export const raze_ari = backdrop({
  dark: '#7c5068',
  stage: [
    platform,
    glow(830, 300, 620, '#ffe8b0', 1),
    put(
      { x: 830, y: 400, scale: 0.48 },
      wholeRaze({
        skin: black,
        left: ['-180,230 -330,40 -190,-260', 'open'],
        right: ['180,230 330,40 190,-270', 'open'],
        before: limp,
        wings: [1.3, 16],
      }),
    ),
    lamp(830, 260, 900, '#ffe0b0', 1),
  ],
});

const card = (above: string, title: string) =>
  titleCard({
    above,
    title,
    frames: ['#2c0c1c', '#5c1622', '#9c2c24', '#dc5c2c'],
    heart: [
      print(rect(-20, -20, 1960, 1120), {
        colours: ['#5c1622', '#b83c28', '#ffb050', '#ffc868'],
        from: [0, 0],
        to: [1, 0],
      }),
      glow(1330, 330, 500, '#fff4d0', 1),
      ledge(1580, 560, 1700),
      put({ x: 1130, y: 556, scale: 0.66 }, hisChair),
      put(
        { x: 1360, y: 280, scale: 0.29 },
        wholeRaze({
          skin: black,
          left: ['-190,240 -260,420 -250,620', 'hang'],
          right: ['190,240 260,420 250,620', 'hang'],
          wings: [0.7, 30],
          nod: 12,
        }),
      ),
    ],
  });
export const game_over_raze = card('The End', 'He let me go');
export const game_over_raze_de = card('Ende', 'Er ließ mich los');
export const game_over_raze_ru = card('Конец', 'Он меня отпустил');
export const game_over_raze_pt = card('Fim', 'Deixou-me ir');
export const game_over_raze_it = card('Fine', 'Mi lasciò andare');
