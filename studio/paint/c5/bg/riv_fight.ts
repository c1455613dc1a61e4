/*
 * Paints four moments of one fight in the same room. Each picture begins with `garden`, which
 * builds walls, floor and the waking gate around a given point, and then sets its figures in front
 * of that light. Flying ice comes from `shards`, and blood is cut from red paper by `petals` and
 * `rising`. The helpers only return pieces and keep nothing between calls, so a picture is decided
 * by its own numbers and by the order of its stage, where later pieces cover earlier ones.
 */
import { darker, lighter } from '../../kit/colour';
import { cut, oval, poly, ribbon } from '../../kit/cut';
import { boards, plane } from '../../kit/depth';
import { Dice } from '../../kit/dice';
import { damask } from '../../kit/drapery';
import { arm } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import { standing } from '../../kit/figure/figure';
import { moods } from '../../kit/figure/mood';
import { FLESH, LILY, PARLOUR, fold } from '../../kit/flesh';
import { glow, lamp } from '../../kit/light';
import { roseKnife } from '../../kit/belongings';
import { brash, leather, looks } from '../../kit/people/brash';
import { dressed, kneeling, left, right, rivera } from '../../kit/people/rivera';
import { rush } from '../../kit/rush';
import { backdrop } from '../../kit/scene';
import { WATER, stoneGate } from '../../kit/stone_gate';
import { group, print, put, sheet } from '../../kit/sheet';
import { greatsword } from '../../c2/moc/brash_sword_st';

// Rivera's parlour, with its back door open. All the light comes from there, and from her hands.

const ice = '#b8f0ff';

/** The gate around a point, awake: whoever stands before it is an outline. */
const garden = (x: number, y: number) => [
  damask({ x: -20, y: -20, width: 1960, height: 740 }, lighter(PARLOUR, 0.04), LILY, 150),
  boards(7, plane('-100,700 2020,700 2900,1130 -980,1130'), { colour: '#7c4438', rows: 6, long: 0.2 }),
  [
    [1.96, darker(FLESH, 0.4)],
    [1.78, darker(FLESH, 0.12)],
  ].map(([wide, tone]) =>
    sheet(oval(x, y, 222 * Number(wide) * 1.06, 222 * Number(wide)), String(tone), { lift: 14, edge: 0.7 }),
  ),
  stoneGate({ x, y, radius: 222, awake: true }, print(oval(x, y, 240), WATER), glow(x, y, 240, '#ffffff', 0.9)),
  glow(x, y, 800, WATER, 0.6),
  lamp(x, y, 1400, '#c8fff4', 1),
  fold(8, '150,-40 190,80 90,210 130,380 50,560 110,800 200,1120', -1),
  fold(9, '1770,-40 1720,70 1840,190 1810,380 1900,560 1860,800 1780,1120', 1),
];

/** Pieces of ice that fly from a point, the farthest the largest. */
const shards = (seed: number, x: number, y: number, near: number, far: number, count: number, size = 1) => {
  // Each call makes its own dice from the seed, so one burst does not disturb the rolls of
  // another. Every shard rolls three times, for angle, distance and length; another roll, or
  // another order, would rearrange the whole burst.
  const dice = new Dice(seed);
  return Array.from({ length: count }, (_, i) => {
    // The circle is cut into `count` equal slots, and a shard strays at most 0.3 of a slot either
    // way. With 11 shards a slot is about 33 degrees and the stray about 10, so neighbours stay at
    // least 13 degrees apart and never change places.
    const angle = ((i + dice.roll(-0.3, 0.3)) / count) * Math.PI * 2;
    const away = dice.roll(near, far);
    // Length grows with distance before the last roll: at size 1.2, a shard 60 away starts from
    // about 45 and one 210 away from about 66. The roll of 0.7 to 1.4 can still make a near one
    // longer than a far one.
    const long = (30 + away * 0.12) * size * dice.roll(0.7, 1.4);
    // The burst is flattened to three quarters of its height. A shard is drawn with its point
    // upwards, so 90 degrees are added to make it point away from the centre: at angle 0 it sits
    // to the right and points right. Every third one is white, beginning with the first.
    return put(
      { x: x + Math.cos(angle) * away, y: y + Math.sin(angle) * away * 0.75, turn: (angle * 180) / Math.PI + 90 },
      sheet(
        poly(`0,${-long} ${long * 0.3},${long * 0.2} ${-long * 0.06},${long * 0.6} ${-long * 0.3},${long * 0.1}`),
        i % 3 ? ice : '#ffffff',
        {
          lift: 8,
          edge: 0.9,
        },
      ),
    );
  });
};

/** Rivera from behind: a collar with somebody in it. */
const back = group(
  cloth(
    cut('-58,146! -136,190 -132,240 -108,360 -88,480 -104,780! 116,780! 96,480 114,360 136,240 142,192 62,146!'),
    '#2c4c74',
    {
      folds: ['-84,200 -40,360 -50,480 -66,780', '86,200 44,360 54,480 70,780'],
      lights: ['120,230 100,360 84,480'],
      shade: 0.3,
    },
  ),
  sheet(
    cut('-76,-20! -88,-90 -58,-150 -14,-196 44,-226 104,-232! 84,-196 104,-150 104,-80 92,-10 70,70! 0,90 -60,60!'),
    '#cfd7e6',
    { lift: 9, edge: 0.8 },
  ),
  ['-50,50 -64,-40 -30,-140 60,-214', '-10,60 -16,-50 16,-150 76,-220', '40,56 44,-50 50,-150 92,-224'].map((line) =>
    print(ribbon(line, '0 10 9 0'), '#8f9cc0', 0.8),
  ),
  cloth(
    cut('-66,206! -110,140 -132,40 -152,-96! -96,-20 -40,14 0,20 46,14 104,-26 164,-108! 146,30 120,140 70,206! 0,226'),
    '#23406a',
    {
      folds: ['-30,20 -24,120 -30,206', '44,20 34,120 36,206'],
      lights: ['150,-80 130,40 104,140'],
      lift: 14,
      edge: 0.9,
    },
  ),
);

/**
 * Shared by both sword arms. They follow the greatsword in `before`, so the hands lie over it.
 */
const armed = { skin: '#c48c68', sleeve: lighter(leather, 0.06), thick: 1.45, covers: 0.88 };
/**
 * The blow is stopped at 880,200, and the shards, the glow and the lamp all use that point, so
 * they have to move together. The three ribbons follow one line and grow narrower and paler, 100,
 * 68 and 36 wide in the middle, which leaves the ice colour as a border. Her back comes last
 * because she stands nearest.
 */
export const riv_fight_bra = backdrop({
  dark: '#5c5478',
  stage: [
    garden(1370, 330),
    put(
      { x: 1390, y: 410, scale: 0.8 },
      standing(
        brash(looks.scowl, {
          before: [
            put({ x: -60, y: -216, turn: -86 }, greatsword(0.86)),
            arm('250,280 340,60 90,-170', 'hold', armed),
            arm('-250,280 -350,60 -120,-190', 'hold', armed),
          ],
        }),
        looks.scowl.mood,
      ),
    ),
    // It stops in the air.
    [0, 1, 2].map((i) =>
      print(
        ribbon('760,-40 860,110 900,280 880,450 800,640', `0 ${70 - i * 22} ${100 - i * 32} ${70 - i * 22} 0`),
        [ice, '#e4fbff', '#ffffff'][i]!,
        0.4,
      ),
    ),
    shards(4, 880, 200, 60, 210, 11, 1.2),
    glow(880, 200, 300, '#ffffff', 1),
    lamp(880, 200, 760, ice, 1),
    put({ x: 560, y: 340, scale: 1.02 }, back, arm(`${right} 270,350 250,110`, 'ward', { ...dressed, thick: 1 })),
  ],
});

/**
 * The arm that wears this starts at 1860,1260, well under the picture, so no shoulder needs to be
 * painted.
 */
const mine = { skin: '#e6b896', sleeve: '#6c5a4c', thick: 1.6, covers: 0.72 };
/**
 * Her raised hand ends at -200,120, which at 1.5 is -300,180, and the glow hangs straight above it
 * at -300,60. If the hand moves, the glow and the lamp at 640,300 must follow. The ice keeps 520
 * away to the sides and 390 up and down, which leaves her clear. `rush` receives the finished
 * backdrop, the near arm included.
 */
export const riv_fight_riv = rush(
  backdrop({
    dark: '#665c80',
    stage: [
      garden(960, 330),
      put(
        { x: 960, y: 320, scale: 1 },
        standing(
          rivera([
            arm(`${right} 220,400 160,480`, 'hang', dressed),
            glow(-300, 60, 260, ice, 1),
            put({ scale: 1.5 }, arm('-70,150 -180,230 -200,120', 'curse', dressed)),
          ]),
          { ...moods.angry, gaze: [0, 0.1] },
        ),
      ),
      shards(7, 980, 320, 520, 1100, 15, 1.4),
      lamp(640, 300, 640, ice, 1),
      lamp(980, 320, 500, '#f0fcff', 0.9),
      arm('1860,1260 1660,900 1480,600', 'hold', { ...mine, holds: put({ scale: 1.5 }, roseKnife), lean: -50 }),
    ],
  }),
  [940, 320],
  560,
  undefined,
  0.24,
);

/**
 * The one red for `petals` and `rising`, which derive their lighter and darker papers from it.
 * Petals alternate by their place in the list, the first being the lighter, so inserting one swaps
 * the tones of all that follow.
 */
const red = '#c01c2c';
/** Blood is paper here. */
const petals = (places: readonly (readonly [x: number, y: number, turn: number, size: number])[]) =>
  places.map(([x, y, turn, scale], i) =>
    put(
      { x, y, turn, scale },
      sheet(cut('0,-56! 34,-24 30,26 4,56! -32,24 -28,-26', 0.9), i % 2 ? red : lighter(red, 0.12), {
        lift: 12,
        edge: 0.8,
      }),
      print(ribbon('2,-44 8,0 4,44', '0 7 0'), darker(red, 0.4), 0.6),
    ),
  );
/** A sheet that tears itself upwards, along "x,y x,y". */
const rising = (edge: string) =>
  [0, 1, 2].map((i) =>
    put(
      { x: i * 14, y: i * 62 },
      sheet(cut(`-300,1400! ${edge} 2220,1400!`, 0.5), [lighter(red, 0.1), red, darker(red, 0.3)][i]!, {
        lift: 16,
        edge: 0.8,
      }),
    ),
  );

/**
 * `rising` lays the same torn edge three times, each 14 further right and 62 lower, from light to
 * dark. The tear at 890,470 therefore comes again at 918,594 in the front sheet. It stands after
 * her in the stage, so it covers her from below.
 */
export const riv_fight_riv_blood = backdrop({
  dark: '#68587c',
  stage: [
    garden(1240, 300),
    put(
      { x: 930, y: 310, scale: 1.3, turn: 7 },
      standing(rivera([]), { ...moods.startled, eyes: 1.5, gaze: [0.1, 0.9], open: 0.7 }),
    ),
    rising(
      '-40,800! 180,730 300,760! 420,660 560,700! 640,610 740,640! 800,540 850,560! 890,470 950,500! 990,560 1040,530! 1120,640 1190,610! 1290,700 1400,670! 1560,760 1700,730! 1960,810!',
    ),
    petals([
      [640, 420, 30, 1.1],
      [460, 520, -40, 0.9],
      [540, 250, 70, 0.7],
      [1230, 470, -24, 1.2],
      [1420, 560, 50, 0.9],
      [1350, 250, 14, 0.8],
      [330, 330, 10, 0.6],
    ]),
    lamp(860, 320, 700, '#ffe8e8', 1),
  ],
});

/** Her gown, where it lies on the floor. */
const sunken = cloth(
  cut('-92,450! -200,560 -330,760 -480,900! -200,960 80,930 300,970 500,890! 340,740 210,560 98,450!', 0.8),
  '#3f6f9c',
  {
    folds: ['-50,480 -130,680 -300,900', '0,480 -20,700 -60,930', '50,480 130,680 260,920'],
    lights: ['-90,500 -210,690 -380,880'],
  },
);

/**
 * The paper blood has a fixed place, worked out from her hand. The arm ends at 160,480; scaled by
 * 0.74, turned by 6 degrees and moved to 920,290, that is about 1001,656, close to the 1010,640
 * used below. Change how she is placed and that point must be worked out again. `weep: 0` has to
 * come after the spread, or the mood's own value would win.
 */
export const riv_fight_riv_blood_2 = backdrop({
  dark: '#68587c',
  stage: [
    garden(960, 300),
    put(
      { x: 920, y: 290, scale: 0.74, turn: 6 },
      sunken,
      standing(
        kneeling([arm(`${right} 230,350 160,480`, 'lay', dressed), arm(`${left} -300,300 -400,90`, 'ward', dressed)]),
        { ...moods.grief, weep: 0 },
      ),
    ),
    // It comes from where her hand is.
    put(
      { x: 1010, y: 640 },
      [0, 1].map((i) =>
        sheet(
          cut(
            `${-34 + i * 16},${-30 + i * 44}! 10,-64 54,-34! 96,${-6 + i * 30} 104,60! 190,130 226,250! 130,${236 + i * 20} 60,262! 30,150 -20,80!`,
            0.6,
          ),
          i ? red : lighter(red, 0.12),
          { lift: 10, edge: 0.8 },
        ),
      ),
    ),
    petals([
      [1130, 560, 30, 1],
      [1290, 570, -30, 0.8],
      [1240, 400, 60, 0.7],
      [1370, 470, 10, 0.6],
    ]),
    shards(9, 920, 300, 400, 760, 15, 1.6),
    lamp(900, 300, 600, '#f0f4ff', 1),
  ],
});
