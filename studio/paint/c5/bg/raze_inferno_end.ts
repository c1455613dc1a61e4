/*
 * Paints the happy ending: first the two of them drinking to each other on either side of a barred
 * door, then their joined hands under the closing words, in five languages. Both pictures are
 * built on the same room, which is told where its door stands. Bell, light and lamps are not tied
 * to that number and are placed again by each picture. Door, bell and horn are drawn about an
 * origin of their own, so one `put` moves them whole.
 */
import { lastWords } from '../../kit/cards';
import { darker } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { damask } from '../../kit/drapery';
import { arm } from '../../kit/figure/arm';
import { wing } from '../../kit/figure/demon';
import { standing } from '../../kit/figure/figure';
import { moods } from '../../kit/figure/mood';
import { ORCHID } from '../../kit/garden';
import { fallOfLight, glow, lamp } from '../../kit/light';
import { bright, brightsCoat, brightsSkin } from '../../kit/people/bright';
import { raze, razeLooks } from '../../kit/people/raze';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet } from '../../kit/sheet';

// They are happy. The bell has a cloth round it, so that they stay so.

const wood = '#5c3440';
/**
 * The light from behind the door: it shines round the leaf and through the keyhole, and falls into
 * the room in both pictures.
 */
const cold = '#d4ccff';
/**
 * His skin on the arms that are drawn here, in the toast and in the clasped hands.
 */
const his = '#c4704e';

/** The door of the other chamber, 460 high, its sill on 0, and the light that never goes out behind it. */
const door = group(
  glow(0, -240, 560, cold, 0.8),
  print(rect(-184, -484, 368, 496), '#f8f4ff'),
  sheet(rect(-168, -466, 336, 456), wood, { lift: 4, edge: 0.4 }),
  [-112, -56, 0, 56, 112].map((x) => print(rect(x - 2, -466, 4, 456), darker(wood, 0.5))),
  [-380, -110].map((y) => sheet(rect(-168, y, 250, 34), '#3a2838', { lift: 6, edge: 0.6 })),
  print(oval(118, -152, 13) + poly('111,-148 125,-148 132,-112 104,-112'), '#f8f4ff'),
  glow(118, -136, 100, cold, 0.8),
  // A bar, for the draught.
  sheet(rect(-226, -232, 452, 38), '#7c4c44', { lift: 10, edge: 0.7 }),
);

/** It trembles, and makes no sound. */
const bell = group(
  sheet(ribbon('54,-260 54,-96 54,-50', '12 12 10'), '#3a2838', { lift: 6, edge: 0.6 }),
  // The one from Orchid's shop: it is brass, and a scarf holds its tongue.
  sheet(oval(54, 112, 17), '#c08838', { lift: 4, edge: 0.9 }),
  sheet(cut('30,-60! 54,-68 78,-60! 100,-20 106,40 136,92! 54,106 -28,92! 2,40 8,-20', 0.9), '#f0b850', {
    lift: 12,
    edge: 0.9,
  }),
  print(cut('70,-58! 78,-60! 100,-20 106,40 136,92! 96,100! 84,30', 0.8), '#a86c38', 0.7),
  sheet(ribbon('-4,36 54,54 112,34', '38 42 38') + ribbon('92,44 120,90 104,140', '28 26 18'), '#a83c44', {
    lift: 8,
    edge: 0.8,
  }),
  pen('M-34-16Q-50 26-40 66M-62 0Q-74 28-66 54M142-16Q158 26 148 66M170 0Q182 28 174 54', '#e8dcc8', 6, 0.8),
);

/** A black horn, to drink from: its rim on 0. */
const horn = group(
  sheet(ribbon('0,0 4,60 -14,120 -50,160', '74 58 34 4'), '#2c1c2c', { lift: 8, edge: 0.9 }),
  sheet(oval(0, 0, 39, 13), '#e0a050', { lift: 4, edge: 0.9 }),
  print(oval(0, 0, 30, 8), '#8c1c28'),
);

/**
 * The door's sill is at 606, just below the floor's upper edge at 600. The gaps between the floor
 * lines grow from 80 to 110 to 150, which makes the floor come towards us. Whoever moves `doorAt`
 * must move the bell as well: its cord is at 54, and 54 × 1.25 is about 68, so it hangs over the
 * middle of the door when placed 68 to the left, at 892 for 960 and at 1372 for 1440.
 */
const chamber = (doorAt: number, wall = '#8c3440') => [
  damask({ x: -20, y: -20, width: 1960, height: 660 }, wall, ORCHID, 110),
  sheet(rect(-20, 600, 1960, 520), '#4c2430', { lift: 8 }),
  [660, 740, 850, 1000].map((y) => print(rect(-20, y, 1960, 5), '#2c1420', 0.7)),
  put({ x: doorAt, y: 606 }, door),
];

/**
 * Shared by both of her arms at the toast and by the hand that is held, so that they belong to one
 * person.
 */
const steel = { skin: brightsSkin, sleeve: brightsCoat, covers: 0.86 };

/**
 * The hands with the horns are at 330,236 and -366,236 in their own figures. By place and scale
 * alone that is about x 787 and x 1119, which leaves the door at 960 free between them. One horn
 * is mirrored by `stretch: -1` and leans the other way. `gaze`, `behind` and `before` stand after
 * the spreads because they have to win over what these bring.
 */
export const raze_inferno_end = backdrop({
  dark: '#a87484',
  stage: [
    chamber(960),
    put({ x: 892, y: 208, scale: 1.25 }, bell),
    put(
      { x: 450, y: 320, scale: 1.02 },
      standing(
        bright(
          {
            tilt: 4,
            before: [
              arm('-118,232 -190,410 -160,600', 'hang', steel),
              arm('118,232 230,400 330,236', 'hold', { ...steel, holds: put({ y: -70 }, horn), lean: 12 }),
            ],
          },
          { turned: 'right', lamp: 'right' },
        ),
        { ...moods.smile, gaze: [0.8, 0] },
      ),
    ),
    put(
      { x: 1500, y: 290, scale: 1.04 },
      standing(
        {
          ...raze(razeLooks.smile),
          behind: put({ x: 90, y: 260, turn: -6, scale: 1.6 }, wing('#8a2f3a', 0.2)),
          before: arm('-150,250 -300,410 -366,236', 'hold', {
            skin: his,
            claws: '#f4e0b8',
            thick: 1.2,
            holds: put({ y: -70, stretch: -1 }, horn),
            lean: -12,
          }),
        },
        {},
      ),
    ),
    lamp(940, 480, 900, '#ffc890', 1),
    lamp(560, 330, 560, '#ffe0c0', 0.8),
    lamp(1340, 300, 560, '#ffe0c0', 0.8),
    lamp(960, 600, 300, cold, 0.9),
  ],
});

/** Whoever has claws can also hold a hand. */
const together = put(
  { x: 640, y: 588, scale: 1.5 },
  arm('-560,400 -260,170 -60,20', 'take', { ...steel, thick: 1, turned: true }),
  arm('420,520 270,230 66,14', 'take', { skin: his, claws: '#f4e0b8', thick: 1.3 }),
);

/**
 * The light on the floor is cut for a door at 1440: it starts 176 to either side of it and ends
 * 560 to either side. It is listed before the hands, and so passes beneath them.
 */
const after = (above: string, title: string) =>
  backdrop({
    dark: '#8c6484',
    stage: [
      chamber(1440),
      fallOfLight(poly('1264,610 1616,610 2000,1166 880,1166'), cold, 0.8),
      put({ x: 1372, y: 208, scale: 1.25 }, bell),
      together,
      lamp(1440, 420, 700, cold, 0.8),
      lamp(560, 560, 700, '#ffc890', 1),
      lamp(560, 300, 800, '#ffffff', 0.8),
      lastWords(above, title, 176, '#2c1024'),
    ],
  });
export const raze_inferno_end_2 = after('The End', 'Happily ever after');
/**
 * Not a translation word for word, but the phrase with which fairy tales end in that language; the
 * other titles follow the same custom.
 */
export const raze_inferno_end_2_de = after('Ende', 'Und wenn sie nicht gestorben sind');
export const raze_inferno_end_2_ru = after('Конец', 'Жили долго и счастливо');
export const raze_inferno_end_2_pt = after('Fim', 'E viveram felizes para sempre');
export const raze_inferno_end_2_it = after('Fine', 'E vissero felici e contenti');
