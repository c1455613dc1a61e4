/*
 * Paints two people kissing in front of a narrow window, both in profile. Each head is made around
 * its own 0, and the scene brings them together by putting these two points almost on the same
 * spot. Clothes, fur, necks and her arm are drawn in picture coordinates and fitted around the
 * heads, so moving a head alone opens gaps. The fur takes its irregularity from `Dice`, everything
 * else is laid down by hand.
 */
import { darker, lighter, mix } from '../../kit/colour';
import { cut, poly, rect, ribbon } from '../../kit/cut';
import { masonry, plane } from '../../kit/depth';
import { Dice } from '../../kit/dice';
import { arm } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import { glow, lamp, rimmed, shaft } from '../../kit/light';
import { brashsHair, brashsOutline, brightsProfile } from '../../kit/people/profiles';
import { backdrop } from '../../kit/scene';
import { type Piece, group, pen, print, put, sheet } from '../../kit/sheet';
import { blades } from '../../kit/tower';

// Two outlines before a slit of morning. For once both of his eyes are shut, the black one too.

const stone = '#a4b0c0';
const day = '#fffaf0';
const hers = '#c08c8c';
const his = '#bd8f7c';
const ink = '#35182c';

/**
 * A strand is a ribbon whose widths start and end at 0 in each use here, so it tapers at both
 * ends.
 */
const lock = (line: string, widths: string, colour: string): Piece =>
  sheet(ribbon(line, widths), colour, { lift: 6, edge: 0.6 });

const her = brightsProfile({ skin: hers, hair: '#a8403e' });

const bright = '#f0cdb2';
const hollow = '#84525a';
const blond = '#b89a66';
/**
 * He is drawn facing right, with the front of his lips at 0. Shade comes first, then light, the
 * shut eye and the scar across it. The hair is last and hides the back of the outline.
 */
const him = group(
  rimmed('#ffe2c8', { x: 5, y: -3 }, sheet(brashsOutline, his, { lift: 16, edge: 0.9 })),
  // Brow, nose and cheekbone have the morning on them. What lies behind them hasn't.
  print(cut('-150,-60! -108,-34 -74,-22 -62,6 -66,44 -90,74 -130,78! -170,70! -190,-40!', 0.7), hollow, 0.5),
  print(cut('-10,80! -36,102 -90,98 -158,62! -166,0! -120,50 -70,66', 0.9), hollow, 0.8),
  print(
    cut(
      '-104,-246! -70,-240 -50,-204 -38,-162 -48,-138 -34,-108 -6,-78 6,-52! -20,-50 -38,-70 -60,-122 -84,-160!',
      0.7,
    ),
    bright,
    0.85,
  ),
  print(cut('-44,-84! -90,-88 -150,-64! -108,-46 -72,-24 -40,-44!', 0.8), bright, 0.5),
  pen('M-20-38Q-34-40-33-54', hollow, 4.5, 0.9),
  // Shut, for once.
  print(cut('-14,-22! -2,-12 2,0! -24,1 -42,4! -30,-10', 0.9), '#96574f'),
  print(cut('2,0! 2,10 -6,22 -20,24! -34,16 -42,4! -24,1', 0.9), '#ae6c60'),
  pen('M-46 5Q-26-1 0 0', ink, 3, 0.7),
  // The axe went through brow and lid. The lid has forgotten it for a moment.
  print(ribbon('-74,-232 -88,-170 -92,-110 -80,-50 -86,-8', '0 15 17 12 0'), '#4a1426', 0.9),
  pen('M-128-120Q-98-98-62-116', ink, 8),
  pen('M-116-110l-8 9M-72-110l4 9', ink, 4),
  print(ribbon('-140,-140 -98,-150 -48,-142', '4 14 13'), '#54331f'),
  sheet(brashsHair, blond, { lift: 16, edge: 0.8 }),
  lock('-80,-284 -160,-246 -196,-160 -196,-60 -208,90', '0 40 44 34 0', lighter(blond, 0.34)),
  lock('-104,-298 -224,-252 -262,-130 -260,0 -272,150', '0 40 46 38 0', lighter(blond, 0.14)),
  lock('-146,-310 -286,-246 -338,-120 -336,20 -352,170', '0 40 46 38 0', darker(blond, 0.18)),
  lock('-70,-272 -118,-234 -144,-180 -152,-110', '0 20 18 0', lighter(blond, 0.6)),
);

const white = '#f8f5f2';
/** Fur that falls from his neck over the shoulder: tufts of three hairs each, those above over those below. */
const fur = (() => {
  // All tufts draw from this one, five rolls each, in the order in which they are painted. One
  // more roll or one more tuft changes everything that comes after it.
  const dice = new Dice(4);
  const rows = 9;
  // Counts the rows from 8 down to 0, so the lowest is painted first.
  return Array.from({ length: rows }, (_, i) => rows - 1 - i).map((row) =>
    Array.from({ length: 26 }, (_, i) => {
      const along = (i + dice.roll(-0.4, 0.4)) / 25;
      // The shoulder line: the first row runs from (1074, 540) to about (1794, 813), rising a
      // little before it falls. Every further row lies 44 lower and 4 to the left.
      const [x, y] = [1074 + along * 720 - row * 4, 540 - Math.sin(along * 2.6) * 52 + along ** 2 * 300 + row * 44];
      // Darker further down and further out. The share of the shadow colour stays between about
      // 0.02 and 0.77, so it never leaves the range from 0 to 1.
      const tone = mix(white, '#6c6690', 0.06 + row * 0.05 + along * 0.2 + dice.roll(-0.04, 0.1));
      // Tufts lean with the slope, from 8 degrees at the neck to -44 at the far end, give or take
      // 15.
      return put(
        { x, y: y + dice.roll(-8, 8), turn: 8 - along * 52 + dice.roll(-15, 15), scale: dice.roll(0.8, 1.2) },
        sheet(
          cut('-20,-26! -27,14 -30,48! -15,38 -3,78! 10,40 26,56! 26,14 20,-26!', 0.8),
          { colours: [mix(tone, '#5c5680', 0.4), tone, lighter(tone, 0.5)], from: [0, 0.1], to: [0, 1] },
          { lift: 4, edge: 0.4 },
        ),
      );
    }),
  );
})();
/**
 * The cloth lies under the fur and gives the cloak a closed shape wherever tufts leave a gap.
 */
const cloak = group(
  cloth(cut('1060,560! 1180,500 1340,530 1560,620 1800,790 2100,1080! 2100,1500! 900,1500! 990,900', 0.9), white, {
    folds: ['1200,680 1110,880 1060,1300', '1400,640 1360,900 1300,1300', '1600,660 1680,900 1700,1300'],
    shade: 0.25,
    lift: 20,
    edge: 0.9,
  }),
  fur,
);

/**
 * The shirt uses this colour slightly darkened, the sleeve uses it as it is, and so the arm stands
 * out from the body.
 */
const linen = '#8d93b8';
/** From her shoulder to his jaw in one line: her hand has made up its mind before she has. */
const herArm = put(
  { scale: 1.4 },
  arm('408,506 610,560 726,412', 'lay', {
    skin: lighter(hers, 0.16),
    sleeve: linen,
    thick: 1.15,
    covers: 0.9,
    bend: -8,
  }),
);

/**
 * The heads are put at x 922 and 932 on the same height, and `stretch: -1` turns him towards her.
 * The shift of 34 is applied to both bodies together, so it can be changed without parting them.
 * Her arm comes last and lies over both. The shaft starts exactly as wide as the window's opening,
 * from 846 to 976, so the two must be moved together.
 */
export const tower_kiss = backdrop({
  dark: '#8e9abc',
  stage: [
    print(rect(-20, -20, 1960, 1120), darker(stone, 0.3)),
    masonry(4, plane('-60,-60 1980,-60 1980,1140 -60,1140'), { colour: stone, rows: 8, long: 0.13, lift: 2 }),
    sheet(cut('770,760! 770,110 910,10 1050,110! 1050,760!', 0.8), lighter(stone, 0.3), { lift: 10, edge: 0.6 }),
    print(poly('770,760 770,110 846,80 846,740'), darker(stone, 0.12)),
    print(rect(846, 40, 130, 700), day),
    glow(912, 330, 620, day, 1),
    put({ x: 330, y: 760, turn: 10 }, blades(3, [560, 130], 300, '#d8ba78', 150, 0.7)),
    put({ x: 1640, y: 700, turn: -14 }, blades(6, [420, 120], 200, '#d8ba78', 150, 0.7)),
    put(
      { y: 34 },
      // His neck, then hers.
      sheet(cut('1040,380! 1230,330! 1330,640! 1080,680!'), darker(his, 0.25), { lift: 8 }),
      put({ x: 922, y: 412, scale: 0.86, turn: -13, stretch: -1 }, him),
      cloak,
      sheet(cut('690,420! 838,440! 826,520 850,640! 640,640!', 0.8), darker(hers, 0.22), { lift: 8 }),
      put({ x: 932, y: 412, scale: 0.82, turn: -13 }, her),
      // Three days of swamp are in that shirt.
      cloth(
        cut('838,560! 760,548 640,566 530,640 450,800 340,1500! 1010,1500! 960,940 890,700', 0.9),
        darker(linen, 0.1),
        {
          folds: ['640,700 580,880 540,1300', '790,700 820,900 840,1300'],
          lights: ['860,720 920,900 960,1300'],
          lift: 14,
          edge: 0.8,
        },
      ),
      herArm,
    ),
    put({ x: 960, y: 1000 }, blades(5, [1150, 130], 460, '#e0c484', 160, 0.8)),
    shaft(poly('846,0 976,0 1240,1080 640,1080'), day, 0.12),
    lamp(920, 340, 900, '#ffffff', 1),
    lamp(1450, 620, 640, '#ffffff', 0.7),
  ],
});
