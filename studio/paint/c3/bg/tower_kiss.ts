import { darker, lighter, mix } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { masonry, plane } from '../../kit/depth';
import { Dice } from '../../kit/dice';
import { cloth } from '../../kit/figure/cloth';
import { restingHand } from '../../kit/figure/hands';
import { glow, lamp, shaft } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { type Piece, group, pen, print, put, sheet } from '../../kit/sheet';
import { blades } from '../../kit/tower';

// Two outlines before a slit of morning. Hers has shut its eyes; the one eye of his that one can see never shuts.

const stone = '#a4b0c0';
const day = '#fffaf0';
const hers = '#6e5674';
const his = '#483e5e';

/** Heads are drawn from the side, looking to the right, around the point where their lips meet. */
const herFace = cut(
  '-96,-250 -62,-222 -44,-184 -40,-148! -48,-120 -38,-96 -16,-66 -4,-52! -10,-40 -24,-34! -16,-22 -5,-10! -12,0! -4,10 -12,22! -20,32 -13,46 -20,64 -44,76! -90,66 -140,40! -158,90 -160,150 -120,260! -380,260! -330,60 -300,-60 -290,-200 -200,-280',
  0.7,
);
const hisFace = cut(
  '-100,-262 -58,-230 -42,-194 -30,-160! -46,-134 -34,-114 -14,-88! -8,-66 2,-48! -6,-34 -26,-30! -14,-20 -5,-8! -12,0! -2,10 -10,24! -20,34 -4,50! -10,62 -6,78! -22,92 -40,108! -66,102 -110,100 -164,68! -176,130 -150,260! -420,260! -350,60 -310,-60 -300,-200 -210,-290',
  0.7,
);

const lock = (line: string, widths: string, colour: string): Piece =>
  sheet(ribbon(line, widths), colour, { lift: 6, edge: 0.6 });

const red = '#8e3a40';
const her = group(
  sheet(herFace, hers, { lift: 12, edge: 0.9 }),
  print(
    cut(
      '-62,-222! -44,-184 -40,-148! -48,-120 -38,-96 -16,-66 -4,-52! -10,-40! -24,-56 -48,-92 -60,-120 -52,-150 -58,-184!',
      0.7,
    ),
    '#f4c8b0',
    0.9,
  ),
  print(cut('-20,32! -13,46 -20,64 -44,76! -30,60 -26,46', 0.7), '#f4c8b0', 0.7),
  pen('M-98-106Q-80-92-58-102', '#251a34', 6),
  pen('M-92-101l-8 9M-78-97l-4 10M-66-98l2 9', '#251a34', 3.4),
  sheet(
    cut(
      '-74,-250! -130,-220 -156,-160 -158,-90 -186,-30 -176,50 -214,130 -200,220! -270,190 -320,280! -350,190 -400,170! -386,40 -404,-80 -374,-200 -290,-290 -180,-312 -100,-290!',
      0.9,
    ),
    red,
    { lift: 14, edge: 0.8 },
  ),
  lock('-88,-270 -170,-226 -210,-130 -226,-20 -236,110', '0 40 46 34 0', lighter(red, 0.16)),
  lock('-120,-292 -260,-236 -310,-110 -316,40 -330,200', '0 46 54 40 0', darker(red, 0.2)),
  lock('-136,-226 -172,-150 -172,-70 -196,0', '0 20 18 0', lighter(red, 0.4)),
);

const blond = '#8f7c66';
const him = group(
  sheet(hisFace, his, { lift: 16, edge: 0.9 }),
  print(
    cut(
      '-58,-230! -42,-194 -30,-160! -46,-134 -34,-114 -14,-88! -8,-66 2,-48! -6,-34! -24,-50 -36,-86 -60,-128 -48,-160 -58,-194!',
      0.7,
    ),
    '#e8bc9c',
    0.85,
  ),
  print(cut('-20,34! -4,50! -10,62 -6,78! -22,92 -40,108! -30,84 -22,64 -28,48', 0.7), '#e8bc9c', 0.6),
  pen('M-104-214L-90-154M-80-92L-96-26', '#251a34', 7, 0.7),
  // It is open, and there is nobody in it.
  print(cut('-104,-120! -84,-134 -62,-128 -54,-116! -74,-109 -92,-110', 0.8), '#0e0812'),
  pen('M-110-122Q-82-146-50-122', '#251a34', 6),
  print(oval(-69, -122, 3), '#cfd8f0'),
  sheet(
    cut(
      '-62,-250! -124,-222 -146,-170 -140,-120! -170,-90 -176,-30 -160,30! -200,16 -206,80! -236,60 -250,160! -290,120 -320,210! -350,150 -392,200! -392,80 -404,-40 -396,-160 -340,-262 -230,-314 -140,-306 -84,-286!',
      0.9,
    ),
    blond,
    { lift: 16, edge: 0.8 },
  ),
  lock('-76,-274 -156,-240 -192,-160 -190,-60 -214,60', '0 40 44 34 0', lighter(blond, 0.3)),
  lock('-100,-286 -220,-246 -262,-130 -256,0 -262,140', '0 40 46 38 0', lighter(blond, 0.12)),
  lock('-140,-300 -280,-240 -336,-120 -330,20 -346,170', '0 40 46 38 0', darker(blond, 0.2)),
  lock('-66,-262 -110,-230 -134,-180 -142,-126', '0 20 18 0', lighter(blond, 0.6)),
);

/** A row of fur along his shoulder, from the neck outwards. */
function tufts(seed: number, spots: [x: number, y: number, turn: number][], size: number, colour: string): Piece {
  const dice = new Dice(seed);
  return group(
    spots.toReversed().map(([x, y, turn]) =>
      put(
        { x, y, turn: turn + dice.roll(-8, 8), scale: size * dice.roll(0.9, 1.15) },
        sheet(
          cut('-36,-26! -44,6 -34,40! -20,30! -4,66! 12,34! 30,46! 42,4 30,-28!', 0.9),
          x < 0
            ? {
                colours: [lighter(colour, 0.4), colour, mix(colour, '#6f668c', 0.55)],
                from: [0.1, 0.7],
                to: [0.95, 0.2],
              }
            : { colours: [mix(colour, '#6f668c', 0.4), colour, lighter(colour, 0.3)], to: [0, 0.9] },
          { lift: 8, edge: 0.8 },
        ),
      ),
    ),
  );
}

const white = '#f8f5f2';
const cloak = group(
  cloth(cut('1070,760! 1150,650 1280,600 1470,640 1700,780 2100,1080! 2100,1500! 900,1500! 960,1000', 0.9), white, {
    folds: ['1200,680 1110,880 1060,1300', '1400,640 1360,900 1300,1300', '1600,660 1680,900 1700,1300'],
    lights: ['1150,690 1050,900 1000,1280', '1310,640 1240,900 1180,1300'],
    shade: 0.25,
    lift: 20,
    edge: 0.9,
  }),
  put(
    { x: 1300, y: 640, turn: 14 },
    [0, 1, 2, 3].map((row) =>
      tufts(
        4 + row,
        Array.from({ length: 10 }, (_, i): [number, number, number] => {
          const x = (i - 2.4) * 74 + row * 22;
          return [
            x,
            130 - row * 46 + x * x * 0.0006 + ((i * 5 + row * 3) % 4) * 9,
            ((i * 7 + row * 4) % 5) * 9 - 22 - x * 0.04,
          ];
        }),
        1.7,
        ['#b4aec4', '#d0cad8', '#e6e2ea', white][row]!,
      ),
    ),
  ),
);

/** Her hand has made up its mind before she has. */
const touch = group(
  put({ x: 1096, y: 640, scale: 1.5, turn: 14 }, restingHand('#96788c')),
  cloth(cut('1036,650! 1094,622 1160,662! 1150,820 1090,1040 1040,1400! 740,1400! 860,1060 980,820', 0.8), '#a79fb8', {
    folds: ['1080,680 1020,860 900,1200', '1130,690 1090,900 1000,1240'],
    lights: ['1050,680 970,880 850,1180'],
    lift: 16,
    edge: 0.9,
  }),
  sheet(cut('1028,654! 1094,612 1168,664! 1164,704! 1096,664 1022,694!', 0.8), '#c4bccc', { lift: 7, edge: 0.9 }),
);

export const tower_kiss = backdrop({
  dark: '#8e9abc',
  stage: [
    print(rect(-20, -20, 1960, 1120), darker(stone, 0.3)),
    masonry(4, plane('-60,-60 1980,-60 1980,1140 -60,1140'), { colour: stone, rows: 8, long: 0.13, lift: 2 }),
    sheet(cut('800,760! 800,110 940,10 1080,110! 1080,760!', 0.8), lighter(stone, 0.3), { lift: 10, edge: 0.6 }),
    print(poly('800,760 800,110 884,80 884,740'), darker(stone, 0.12)),
    print(rect(884, 40, 112, 700), day),
    glow(940, 360, 620, day, 1),
    put({ x: 330, y: 760, turn: 10 }, blades(3, [560, 130], 300, '#d8ba78', 150, 0.7)),
    put({ x: 1640, y: 700, turn: -14 }, blades(6, [420, 120], 200, '#d8ba78', 150, 0.7)),
    put(
      { x: 942, y: 408, turn: -9, scale: 0.86 },
      put(
        { x: -944, y: -400 },
        put({ x: 942, y: 402, scale: 0.98, turn: -9 }, her),
        // Three days of swamp are in that shirt.
        cloth(cut('806,640! 720,604 610,622 500,720 420,900 330,1500! 1010,1500! 980,940 890,740', 0.9), '#8d86a2', {
          folds: ['640,700 580,880 540,1300', '790,700 820,900 840,1300'],
          lights: ['860,720 920,900 960,1300'],
          lift: 14,
          edge: 0.8,
        }),
        put({ x: 946, y: 400, scale: 1.04, turn: -5, stretch: -1 }, him),
        cloak,
        touch,
      ),
    ),
    put({ x: 960, y: 1000 }, blades(5, [1150, 130], 460, '#e0c484', 160, 0.8)),
    shaft(poly('884,0 996,0 1240,1080 640,1080'), day, 0.16),
    lamp(944, 360, 900, '#ffffff', 1),
    lamp(1450, 620, 640, '#ffffff', 0.7),
  ],
});
