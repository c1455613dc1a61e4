/*
 * Paints a struggle in numbered scenes, then one picture of him carrying her and a closing card in
 * five languages. Tones and ready-made pieces such as wings, legs and sleeves are set up first,
 * then placed on stages where what is listed later lies over what is listed earlier. Two scenes
 * also pass through rush. The pieces are built while the module loads, so a constant has to stand
 * above the first piece that uses it.
 */
import { darker, lighter } from '../../kit/colour';
import { blaze, embers, flame } from '../../kit/blaze';
import { lastWords } from '../../kit/cards';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { wing } from '../../kit/figure/demon';
import { standing } from '../../kit/figure/figure';
import { lakeOfFire, platform } from '../../kit/lair';
import { glow, lamp, rimmed } from '../../kit/light';
import { moods } from '../../kit/figure/mood';
import { brightsFace } from '../../kit/people/bright';
import { arisProfile, razesProfile } from '../../kit/people/profiles';
import { raze, razeLooks } from '../../kit/people/raze';
import { wholeRaze } from '../../kit/people/raze_whole';
import { rush } from '../../kit/rush';
import { backdrop } from '../../kit/scene';
import { group, print, put, sheet, within } from '../../kit/sheet';

// A platform, fire on all sides, and somebody who has been sent away once too often.

const skin = '#c4704e';
/**
 * The look his arms start from. Callers spread it first and write their changes after it, since
 * the later key wins: { ...clawed, thick: 1.1 } is 1.1 thick, while a change placed before the
 * spread would be lost.
 */
const clawed = { skin, claws: '#f4e0b8', thick: 1.3 };
/**
 * From dark to light, and the order matters: where the rows are laid one by one, as in the second
 * scene, the dark one has to lie at the back and the palest in front.
 */
const fire = ['#5c1424', '#a82c22', '#e0602a', '#ffb454'];

/** Flames that stand on `y` before the lake. */
const lake = (y: number, high: number) => [
  lakeOfFire(470),
  put({ x: 960, y, scale: 2.2 }, blaze(3, 1180, high / 2.2, fire, 420)),
];

/**
 * The negative stretch mirrors the left wing, and the slightly different sizes keep the pair from
 * looking stamped. Both roots sit at y 260 in the figure's own measure, so the pair belongs inside
 * the same put as the body, or in its behind.
 */
const open = (left: number, right: number, scale = 1.7, tone = '#93303a') => [
  put({ x: -70, y: 260, stretch: -1.15, turn: left, scale }, wing(tone, 0.02)),
  put({ x: 90, y: 260, stretch: 1.05, turn: right, scale }, wing(tone, 0.22)),
];

/**
 * behind and before come after the spread of raze, so they replace whatever it brings. The second
 * arm has a scale of its own, 1.75, which takes its hand from -322,130 to about -564,228 and
 * brings it towards us. The point given to rush is also the centre of the first lamp; move them
 * together.
 */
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

/** The world stands on its head, and its fire hangs down to her on both sides. */
export const raze_fight_2 = backdrop({
  dark: '#8c5468',
  stage: [
    print(rect(-20, -20, 1960, 1120), { colours: ['#c8482c', '#8a2430', '#4c1428', '#240a1c'], to: [0, 0.6] }),
    glow(960, 40, 1300, '#ffb050', 0.6, 330),
    put(
      { x: 960, y: 40, turn: 180 },
      fire.map((tone, i) =>
        sheet(
          Array.from({ length: 15 }, (_, k) => {
            // Counts from -7 to 7 around the middle. At 142 apart the outermost flames stand 994
            // to either side of 960, just beyond the edges of the picture.
            const out = k - 7;
            // Short in the middle and long at the sides, which leaves her room: the middle flame
            // is 150 + 0 + 70 = 220, the first 150 + 389 + 0 = 539. The list of three breaks the
            // even curve. Without Math.abs the left half would be NaN, as a negative number has no
            // real power of 1.5.
            const high = 150 + Math.abs(out) ** 1.5 * 21 + [0, 70, 24][k % 3]!;
            // Before the half turn the flames rise from 250, which afterwards is 40 - 250 = -210,
            // so their roots are hidden above the picture and their tips point down. Each lighter
            // tone starts 46 nearer the picture's edge and loses a fifth of the height, down to
            // 0.4 for the last, so the darker rows show around it. Joining the fifteen outlines
            // gives one sheet for each tone.
            return flame(out * 142, 250 - i * 46, high * (1 - i * 0.2), (k % 2 ? 40 : -50) - out * 8);
          }).join(''),
          tone,
          { lift: 12, edge: 0.6 },
        ),
      ),
    ),
    lamp(960, 60, 1200, '#ffc080', 1),
    embers(5, 960, 1000, 1700, 950, 110),
  ],
});

/**
 * The near leg has this tone, and the far one is darkened by 0.35, here and where he lies on the
 * ground.
 */
const fur = '#5c3034';
const hoof = '#1c1018';
/** The leg that he stands on, and the one that has just given way. */
const legs = [
  sheet(ribbon('80,600 120,720 66,830 92,960', '170 130 66 50'), darker(fur, 0.35), { lift: 6 }),
  sheet(cut('66,940! 118,940! 140,1010! 44,1010!', 0.4), hoof, { lift: 6 }),
];
/**
 * Widths run from the hip, 190, to the ankle, 50. The hoof starts at about 940, above the end of
 * the leg at 960, so no gap shows between them. This leg goes in front of the body, and the hem
 * has to follow it to cover where it begins.
 */
const knee = [
  sheet(ribbon('-96,560 -60,660 30,752 -60,850 -130,960', '190 160 120 72 50'), fur, { lift: 10, edge: 0.8 }),
  sheet(cut('-156,936! -104,946! -104,1012! -196,1000!', 0.4), hoof, { lift: 6, edge: 0.8 }),
];

/** Where his red cloth ends. */
const hem = sheet(
  cut('-196,640! -40,610 70,590 214,540! 232,800! 160,770! 100,850! 40,790! -30,846! -100,780! -190,830!', 0.6),
  '#8a1c28',
  { lift: 8, edge: 0.6 },
);

/** Hers, from the hip on the left to the sole at 0. */
const kick = group(
  sheet(cut('-1900,10! -820,-130 -620,-110 -380,-96! -370,80! -620,110 -840,150 -1900,420!', 0.8), '#5c6a84', {
    lift: 18,
    edge: 0.9,
  }),
  print(cut('-1900,260! -820,60 -620,40 -380,30! -370,80! -620,110 -840,150 -1900,420!', 0.8), '#2c2c48', 0.6),
  sheet(
    cut('-420,-112! -200,-90 -130,-104 -90,-190! -20,-206 4,-180! 0,96! -40,104! -130,92 -240,98 -420,100!', 0.6),
    '#6c4430',
    { lift: 18, edge: 0.9 },
  ),
  print(cut('-420,40! -240,50 -130,40 -40,50! -40,104! -130,92 -240,98 -420,100!', 0.6), '#2c1420', 0.6),
  sheet(poly('-14,-212 16,-204 20,104 -12,110'), '#2c1820', { lift: 8, edge: 0.8 }),
  sheet(poly('-440,-128 -384,-122 -380,112 -436,116'), '#8c5c40', { lift: 8, edge: 0.8 }),
);

/**
 * The wings are placed by hand and behind is left empty, so that the standing leg can come between
 * wings and body. The sole of the kick is its own 0,0 and is put at 1104,566, beside the burst at
 * 1112,560: to shift the blow, shift both. Her leg is long enough for its cut end to fall outside
 * the picture. lake(760, 330) passes on 330 / 2.2 = 150, because its flames are enlarged by 2.2
 * again.
 */
export const raze_fight_3 = backdrop({
  dark: '#98585c',
  stage: [
    lake(760, 330),
    sheet(poly('-40,740 1960,700 1960,1120 -40,1120'), '#3c1c2c', { lift: 14, edge: 0.9 }),
    glow(1180, 330, 620, '#fff0c0', 1),
    put(
      { x: 1220, y: 250, scale: 0.54, turn: 9 },
      open(-12, 14, 1.7, '#54202f'),
      legs,
      standing(
        {
          ...raze(razeLooks.terror),
          behind: [],
          before: [
            arm('-170,250 -380,230 -470,20', 'ward', { ...clawed, thick: 1.5 }),
            arm('170,250 390,180 500,-20', 'ward', { ...clawed, thick: 1.5 }),
            knee,
            hem,
          ],
        },
        {},
      ),
    ),
    // Where it hurts.
    put(
      { x: 1112, y: 560 },
      glow(0, 0, 170, '#fff4d0', 1),
      [0, 1, 2, 3, 4].map((i) =>
        put({ turn: -78 + i * 32 }, sheet(poly(`-13,-84 13,-84 0,${-170 - (i % 2) * 50}`), '#fff0c0', { lift: 4 })),
      ),
    ),
    put({ x: 1104, y: 566, turn: -23, scale: 0.7 }, kick),
    lamp(1000, 330, 900, '#ffe8cc', 1),
  ],
});

const stone = '#744450';
/** The platform from above: what is under it shows through its cracks. */
const slab = (() => {
  // Cracks branch where they share a point: 1240,330 is on the third line and starts the fourth.
  // Such a point is written out in each line and once more among the lights below, and has to be
  // changed in all those places. Loose ends run past the edge, to -40, 1120 or 1960.
  const cracks = [
    '-40,240 210,300 330,210 560,240 700,120 690,-40',
    '330,210 400,520 300,760 380,1120',
    '560,240 900,420 1240,330 1420,440 1700,360 1960,420',
    '1240,330 1300,120 1230,-40',
    '1420,440 1480,720 1400,1120',
    '400,520 820,700 1480,720',
    '1700,360 1760,140 1960,80',
  ];
  // Each crack is laid three times, ever narrower: a dark rim up to 44 wide, orange up to 22, and
  // a pale core up to 9 that thins to nothing at its ends. The same widths serve lines of three to
  // six points, since they are spread over the length and not tied to the points. A glow and a
  // lamp mark each fork.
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

/** The platform as one sees it who is down there, too. */
const ground = put({ x: -240, y: -270, scale: 1.25 }, platform);
/**
 * The empty platform, with the same dark and the same ground as the top picture, so the two match.
 * The ground is enlarged by 1.25 around the middle of the lower edge: 960 * 1.25 - 240 = 960 and
 * 1080 * 1.25 - 270 = 1080, so that point stays where it was.
 */
export const raze_fight_4_base = backdrop({ dark: '#9c6870', stage: [ground, lamp(960, 300, 1200, '#ffc090', 0.7)] });

/** From above: his head is on the left, and the rest of him lies across the stone. */
const fallen = (turn: number) => ({ x: 700, y: 350, turn, scale: 0.98 });

/**
 * The lit and the shaded tone of his body as he lies there; the lit one also goes to his face and
 * to the arm he leans on.
 */
const [tan, dusk] = [lighter(skin, 0.06), '#8a4240'];
/**
 * Kept by itself because it is needed twice, as the body and as the mask for the shading on it.
 * The shading may therefore be drawn roughly, beyond the outline, and still ends where he does.
 */
const trunk = cut(
  '640,300! 690,262 752,268 826,290 880,326 918,362 1000,380 1090,392! 1130,440 1090,502 960,508 850,488 742,440 664,386 626,346',
  0.8,
);
/** What was a wing lies under him like a tent that has come down. */
const crumpled = group(
  sheet(
    cut('700,330! 560,300 420,350 300,420 214,486! 330,470 390,506! 470,482 540,512! 640,490 900,516! 820,420', 0.8),
    '#54202f',
    { lift: 6, edge: 0.7 },
  ),
  ['700,340 470,350 220,484', '690,360 500,400 392,502', '700,370 600,430 542,508'].map((line, i) =>
    sheet(ribbon(line, i ? '14 10 4' : '34 24 8'), '#7c3440', { lift: 5, edge: 0.6 }),
  ),
);
/**
 * The bent leg is made of two ribbons so that the knee stays sharp. The shin starts at 1286,262,
 * inside the end of the thigh at 1292,270, and is a little wider there, 78 against 74, which
 * closes the joint.
 */
const goatsLegs = group(
  sheet(ribbon('1090,460 1240,452 1380,474 1470,452 1560,480', '130 112 66 42 36'), darker(fur, 0.35), { lift: 6 }),
  sheet(cut('1548,452! 1580,446! 1622,500! 1540,506!', 0.4), hoof, { lift: 6, edge: 0.8 }),
  // The one that gave way is drawn up, and rests against nothing.
  sheet(ribbon('1070,452 1180,360 1292,270', '140 128 74'), fur, { lift: 10, edge: 0.8 }),
  sheet(ribbon('1286,262 1330,350 1306,420 1350,484', '78 62 40 34'), fur, { lift: 8, edge: 0.8 }),
  sheet(cut('1330,466! 1366,458! 1404,508! 1318,512!', 0.4), hoof, { lift: 6, edge: 0.8 }),
);
/** It fell when he did, and lies as it fell. */
const fallenCloth = group(
  sheet(
    cut('1010,376! 1090,376 1170,330! 1216,380 1190,450 1230,516! 1150,500 1090,522! 1020,500 950,520! 980,440', 0.7),
    '#9c2430',
    { lift: 9, edge: 0.8 },
  ),
  ['1040,384 1090,430 1080,510', '1100,380 1150,420 1160,500', '1016,390 1020,440 990,510'].map((line) =>
    print(ribbon(line, '0 13 6'), '#5c1424', 0.7),
  ),
);

/** The hand that he has laid on his belly comes from the far shoulder. */
const farArm = arm('752,306 892,238 950,346', 'lay', { ...clawed, skin: darker(skin, 0.3), thick: 1, bend: 24 });
/**
 * The two halves of his mouth share the points 2,0 and -24,1 and -46,14, so no skin shows between
 * them. The dark line follows that seam and goes on to -58,24, lower still, and that pulls the
 * corner down. The measure is that of the profile, which is then turned and shrunk with it.
 */
const downcast = [
  print(cut('-16,-22! -2,-12 2,0! -24,1 -46,14! -32,-8', 0.9), '#863c3c'),
  print(cut('2,0! 2,10 -6,20 -20,23! -34,20 -46,14! -24,1', 0.9), '#a04a40'),
  print(ribbon('-58,24 -46,12 -24,1 0,0', '2 6 4 3'), '#35182c'),
];

/**
 * farArm is laid twice. The first one goes under the trunk, which hides the shoulder; the second
 * is cut to a patch that begins near the elbow, so the forearm alone comes out on top. The neck is
 * also put under the trunk, while the head and the near arm follow later. The cloth has to come
 * after both trunk and legs, because it covers where they meet.
 */
export const raze_fight_4_top = backdrop({
  dark: '#9c6870',
  stage: [
    ground,
    put(
      { x: 60, y: 126, scale: 0.91 },
      glow(820, 260, 520, '#ffe0a0', 0.7),
      print(oval(900, 508, 730, 30), '#16060f', 0.6),
      crumpled,
      farArm,
      goatsLegs,
      sheet(ribbon('664,330 704,262 722,216', '108 88 78'), darker(skin, 0.16), { lift: 6 }),
      rimmed('#ffd0a0', { x: 3, y: -4 }, sheet(trunk, tan, { lift: 10, edge: 0.8 })),
      within(
        trunk,
        print(cut('620,340! 740,400 860,440 980,450 1140,440! 1140,540! 700,540!', 0.8), dusk, 0.75),
        print(cut('770,290! 850,326 872,372! 800,376 740,350!', 0.8), lighter(skin, 0.25), 0.5),
        print(ribbon('884,334 866,376 800,392', '0 13 0'), dusk, 0.9),
        [0, 1, 2].map((i) =>
          print(
            ribbon(
              `${908 + i * 30},${372 + i * 6} ${896 + i * 30},${404 + i * 6} ${860 + i * 30},${424 + i * 6}`,
              '0 9 0',
            ),
            dusk,
            0.7,
          ),
        ),
      ),
      // From the elbow on it lies across him.
      within(poly('872,120 1100,120 1100,480 800,480 800,330'), farArm),
      fallenCloth,
      put(
        { x: 790, y: 208, turn: 40, scale: 0.4 },
        razesProfile({ skin: tan, hair: '#241622' }, { open: 0.4, slit: 8, brow: 20 }, downcast),
      ),
      // He has got up as far as his elbow.
      arm('676,336 596,476 776,500', 'rest', { ...clawed, skin: tan, thick: 1.2 }),
      lamp(820, 250, 760, '#ffe8cc', 1),
      lamp(1250, 380, 560, '#ffc090', 0.7),
    ),
  ],
});

/** Hair that lies where it fell. */
const spread = [-98, -76, -56, -38, -18, 4, 26, 48, 70, 92].map((turn, i) => {
  // Lengths between 330 and 439 that look like chance but come out the same at each run: 330, 397,
  // 354, 421 for the first four. Odd and even strands curl opposite ways, and every third one is
  // lighter.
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

/**
 * Her arm as we see it from her own side. Both scenes that use it set thick anew after the spread.
 */
const sleeved = { skin: '#f0c4a0', sleeve: '#7c8cb0', thick: 1.3, covers: 0.78 };
/**
 * One put holds wings, hair and body, so they turn together, with the hair listed before the body
 * to lie beneath the head. Her arm is enlarged by 1.5: it enters from below the picture, at
 * 1515,1290, and its hand arrives at 1155,495. His hand ends close by at 1190,560 and is listed
 * later, so that it closes over her.
 */
export const raze_fight_5 = rush(
  backdrop({
    dark: '#9c7480',
    stage: [
      slab,
      put(
        fallen(-34),
        open(10, -10, 1.7, '#54202f'),
        spread,
        standing({ ...raze(razeLooks.terror), behind: [], before: [] }, {}),
      ),
      // He has got hold of her wrist.
      put({ scale: 1.5 }, arm('1010,860 960,560 770,330', 'hold', { ...sleeved, thick: 1.2 })),
      arm('850,500 1040,690 1190,560', 'take', { ...clawed, thick: 1.7 }),
      lamp(940, 330, 800, '#ffe8cc', 1),
    ],
  }),
  [940, 340],
  620,
  undefined,
  0.14,
);

/**
 * The tip is at x,y, and the rock falls away beneath it: with x at 900, the edge is at 870 when 90
 * lower, and at 560 at the foot. For its other sides to stay out of sight, long has to be greater
 * than x, and y + 700 has to lie below the picture. Here they reach -200 and 1306.
 */
const ledge = (x: number, y: number, long: number) =>
  sheet(
    cut(
      `${x - long},${y + 20}! ${x - long * 0.4},${y - 6} ${x},${y}! ${x - 30},${y + 90} ${x - 110},${y + 160} ${x - 150},${y + 300} ${x - 300},${y + 420} ${x - 340},${y + 700}! ${x - long},${y + 700}!`,
      0.5,
    ),
    '#2c0c1c',
    { lift: 14, edge: 0.9 },
  );

/**
 * His skin against the fire, nearly a shadow. It serves here, where he carries her, and for the
 * hand on the closing card.
 */
const black = '#4a1828';
/**
 * He is at 224 and the ledge at 606, which at a scale of 0.4 leaves 382 / 0.4 = 955 of his own
 * measure for his height down to the rock; change his scale and he floats or sinks. His open hand
 * is at about 880,356 and hers at 1190,459, so a gap of some 300 is left between them.
 */
export const raze_fight_6 = backdrop({
  dark: '#b87058',
  stage: [
    lake(1130, 560),
    glow(720, 300, 760, '#fff0c0', 1),
    ledge(900, 606, 1100),
    put(
      { x: 640, y: 224, scale: 0.4 },
      wholeRaze({
        skin: black,
        left: ['-180,240 -300,400 -290,600', 'hang'],
        right: ['180,240 400,300 600,330', 'open'],
        wings: [1, 8],
        nod: 14,
      }),
    ),
    put({ scale: 1.7 }, arm('1010,800 880,480 700,270', 'reach', { ...sleeved, thick: 1.1 })),
    lamp(960, 400, 1300, '#ffe0b0', 1),
  ],
});

/** He carries her as one carries somebody who sleeps, and before him there is nothing but fire. */
const velvet = '#b87aa8';
/**
 * Her face and hand share this tone; her neck is darkened by 0.2 so that it recedes behind the
 * head.
 */
const pale = '#f4c6a6';
/**
 * Drawn in his measure, because it is handed to wholeRaze and has to shrink and move with him. The
 * legs and shoes come first, so the dress covers where the legs begin. Two outlines joined into
 * one string make both shoes a single sheet. The arm is last and hangs down over the dress to 640.
 */
const limp = group(
  [
    ['230,330 390,290 440,420 430,560', '120 96 74 54'],
    ['210,350 340,330 370,470 350,610', '120 96 74 54'],
  ].map(([line, widths]) => sheet(ribbon(line!, widths!), '#5c3a58', { lift: 6, edge: 0.8 })),
  sheet(
    cut('398,540! 456,540! 500,600 486,626! 396,620!', 0.6) + cut('318,590! 376,590! 420,650 406,676! 316,670!', 0.6),
    '#2c1828',
    { lift: 6, edge: 0.8 },
  ),
  sheet(cut('-320,250! -250,230 -100,270 100,290 270,270! 290,400! 100,430 -120,420 -280,370!', 0.8), velvet, {
    lift: 10,
    edge: 0.9,
  }),
  // Her head has fallen back.
  sheet(ribbon('-290,300 -350,270', '80 66'), darker(pale, 0.2), { lift: 4 }),
  put({ x: -392, y: 176, turn: -112, scale: 0.44 }, arisProfile({ skin: pale, hair: '#33202f' })),
  arm('-250,330 -300,470 -290,640', 'hang', { skin: pale, sleeve: velvet, covers: 0.8, flare: 1.6, thick: 1.1 }),
);

/**
 * Both his hands end at 420 and 200 from the middle, under the body of limp, which reaches from
 * about -320 to 290. At 0.56 her head comes out near 610,361. Moving the arms means checking them
 * against limp.
 */
export const raze_ari = backdrop({
  dark: '#7c5068',
  stage: [
    platform,
    glow(830, 330, 700, '#ffe8b0', 1),
    put(
      { x: 830, y: 262, scale: 0.56 },
      wholeRaze({
        skin: black,
        left: ['-180,230 -270,350 -200,420', 'hold'],
        right: ['180,230 280,350 200,420', 'hold'],
        behind: limp,
        wings: [1, -66],
      }),
    ),
    lamp(830, 260, 900, '#ffe0b0', 1),
  ],
});

/**
 * The near sleeve is a little lighter than this and the far one darker, as are the flaps that blow
 * out behind, which sets the near side of her apart from the far one.
 */
const coat = '#6c7c9c';
const trousers = '#4a3a50';
const boot = '#7a4a30';

/** A boot whose sole is at the end of the shin: heel, arch and toe. */
const booted = (x: number, y: number, turn: number, tone = 0) =>
  put(
    { x, y, turn },
    sheet(cut('-36,-116! 34,-116! 38,-40 44,8 96,26 112,52! 108,68! -40,66! -42,10 -32,-40', 0.7), darker(boot, tone), {
      lift: 8,
      edge: 0.8,
    }),
    sheet(poly('-44,62 110,64 108,82 30,80 24,76 0,76 -4,92 -44,90'), '#2c1820', { lift: 5, edge: 0.6 }),
    sheet(poly('-44,-132 42,-132 40,-98 -42,-98'), lighter(boot, 0.16 - tone), { lift: 6, edge: 0.8 }),
  );

/**
 * From hip to ankle, with the tone as the amount of darkening: 0.3 for the far leg, 0 for the
 * near. A boot is placed separately, slightly beyond the end of the line, at 304,-520 for a leg
 * that ends at 290,-480, so the ankle is hidden in the shaft. Move both together.
 */
const leg = (line: string, tone: number) =>
  sheet(ribbon(line, '128 124 100 84 66 58'), darker(trousers, tone), { lift: 8, edge: 0.6 });

/** Everything on her that is light is still up where she was: her hair, her coat, and her hands. */
const falling = group(
  // Hair, from the back of her head upwards.
  [
    ['-560,-250 -640,-330 -600,-470 -650,-600', '60 76 50 0', 0.34],
    ['-520,-330 -600,-420 -560,-560 -610,-700', '70 84 54 0', 0.2],
    ['-470,-340 -530,-450 -480,-580 -500,-720', '60 74 46 0', 0.06],
    ['-560,-300 -650,-380 -640,-480 -700,-540', '40 48 30 0', 0.12],
  ].map(([line, widths, tone]) =>
    sheet(ribbon(line as string, widths as string), darker('#c84a2c', tone as number), { lift: 6, edge: 0.5 }),
  ),
  // The far leg, bent, and the far arm.
  leg('-10,-30 130,-150 250,-230 230,-330 290,-480', 0.3),
  booted(304, -520, 196, 0.3),
  arm('-330,-250 -300,-440 -150,-620', 'reach', {
    skin: '#d89c80',
    sleeve: darker(coat, 0.25),
    thick: 1.1,
    covers: 0.86,
  }),
  // What the air does to a coat.
  sheet(cut('-200,20! -60,60 60,20! 150,-60 180,-200! 110,-160 90,-260! 20,-160 -60,-190!', 0.8), darker(coat, 0.3), {
    lift: 8,
    edge: 0.6,
  }),
  // The near leg, nearly straight.
  leg('10,10 170,-10 300,-60 420,-150 560,-250', 0),
  booted(586, -268, 240, 0),
  // Hips lowest, shoulders higher, and the neck last.
  sheet(ribbon('-330,-214 -420,-262', '92 76'), '#d89c80', { lift: 4 }),
  sheet(
    cut(
      '-366,-292! -260,-250 -150,-170 -40,-100 60,-70! 74,10 20,74 -60,78! -170,50 -290,-10 -372,-90 -392,-200!',
      0.8,
    ),
    coat,
    { lift: 10, edge: 0.8 },
  ),
  print(
    cut('20,74! -60,78 -170,50 -290,-10 -372,-90 -392,-200! -330,-110 -200,-20 -60,30 66,10!', 0.8),
    '#2c2440',
    0.5,
  ),
  sheet(ribbon('-94,-142 -66,-40 -88,68', '30 32 30'), '#5a3428', { lift: 6, edge: 0.6 }),
  put(
    { x: -500, y: -300, turn: -50, scale: 0.94 },
    put({ stretch: -1 }, brightsFace({ ...moods.pleading, gaze: [-0.3, -1], open: 0.8 }, { lamp: 'right' })),
  ),
  arm('-290,-190 -170,-370 -30,-540', 'reach', {
    skin: '#f0c4a0',
    sleeve: lighter(coat, 0.1),
    thick: 1.2,
    covers: 0.86,
  }),
);

/** Rock that has been waiting there for a long time. */
const spikes = (tone: string, y: number, list: number[][]) =>
  list.map(([x, high, lean]) =>
    sheet(
      poly(
        `${x! - 70},${y} ${x! - 22},${y - high! * 0.5} ${x! + lean!},${y - high!} ${x! + 26},${y - high! * 0.46} ${x! + 74},${y}`,
      ),
      tone,
      {
        lift: 10,
        edge: 0.6,
      },
    ),
  );

/**
 * The fire stands between two rows of rock, reddish behind and nearly black in front, and she
 * falls before all three. In a row, the numbers are place, height and lean: 820, 300, 10 puts a
 * tip at 830,800. His hand is at about 1630,42 and her higher one near 1316,490, so the empty air
 * between them is some 450 high. The words come last, so that neither light nor embers cover them.
 */
const card = (above: string, title: string) =>
  backdrop({
    dark: '#a07078',
    stage: [
      print(rect(-20, -20, 1960, 1120), { colours: ['#2c0c1c', '#6c1c24', '#c84c2a', '#ffb050'] }),
      glow(1300, 640, 760, '#ffd890', 0.95),
      spikes('#8c2a28', 1100, [
        [820, 300, 10],
        [1010, 380, -16],
        [1180, 270, 8],
        [1420, 330, -10],
        [1600, 420, 14],
        [1780, 330, -20],
      ]),
      put({ x: 1120, y: 1110, scale: 1.7 }, blaze(4, 1200, 190, fire, 300)),
      spikes('#2c0c1c', 1120, [
        [60, 240, 20],
        [250, 150, -10],
        [700, 170, 16],
        [920, 290, 20],
        [1120, 200, -14],
        [1320, 250, 10],
        [1530, 190, -10],
        [1710, 330, -26],
        [1880, 260, 0],
      ]),
      put({ x: 1392, y: 806, scale: 0.51 }, falling),
      // It has opened, and that is all.
      put({ scale: 2.1 }, arm('980,-170 884,-60 776,20', 'open', { ...clawed, skin: black, thick: 1.35, bend: -12 })),
      lamp(1280, 640, 900, '#ffe0b8', 1),
      lamp(640, 420, 800, '#ffc8a0', 0.6),
      embers(5, 1250, 1000, 1300, 900, 80),
      lastWords(above, title, 420, '#2c0c1c'),
    ],
  });
/**
 * The English card has no language at the end of its name, while the other four do; whoever looks
 * one up by language has to allow for that.
 */
export const game_over_raze = card('The End', 'He let me go');
export const game_over_raze_de = card('Ende', 'Er ließ mich los');
export const game_over_raze_ru = card('Конец', 'Он меня отпустил');
export const game_over_raze_pt = card('Fim', 'Deixou-me ir');
export const game_over_raze_it = card('Fine', 'Mi lasciò andare');
