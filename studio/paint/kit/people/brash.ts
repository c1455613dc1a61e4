import { cut, oval, ribbon } from '../cut';
import { type Colour, darker, lighter, mix } from '../colour';
import { Dice } from '../dice';
import { cloth } from '../figure/cloth';
import { type Features, type Mood, face } from '../figure/face';
import { type Figure, ear } from '../figure/figure';
import { scar } from '../figure/marks';
import { type Piece, type Pieces, type Place, flat, group, pen, print, put, sheet, within } from '../sheet';

/** Sir Brash: the stranger before the torch, by day. The same mane, the same fur, and now there is a face. */

const skin = '#cf9670';
const blond = '#c39c58';
const straw = '#e2c584';
const wheat = '#9b733c';
const winter = '#a79fa6';
export const gold = '#f8e2a8';
export const leather = '#474253';

const features: Features = {
  skin,
  jaw: 1.3,
  long: 1.06,
  // A jaw to break fists on.
  outline: cut(
    '-74,-62 -83,-22 -79,4! -86,26 -80,58 -76,84! -56,117 -37,135! -12,130 19,138! 47,124 77,92! 83,54 82,4 82,-40 64,-96 0,-118 -54,-100',
    0.5,
  ),
  // Broken twice, and never asked for.
  noseCut: cut('-10,-26! -16,-8 -31,6! -29,20 -40,38! -46,50 -37,60 -22,62! -2,60 9,48! -3,32 -6,8', 0.5),
  noseLight: cut('-13,-20! -20,-4 -32,7! -31,20 -42,40! -40,48 -33,48! -20,20 -14,2', 0.5),
  eyes: 1.04,
  round: 0.86,
  heavy: 0.7,
  lid: 14,
  lids: '#a96c52',
  lashes: 0,
  iris: '#7f8a38',
  brow: '#6f4a22',
  bushy: 1.7,
  arch: 3,
  browLong: 1.1,
  mouth: 0.3,
  full: 0.4,
  age: 0.75,
};

/** What an axe left of the eye on his left: a ball as black as a wet stone. It takes no part in what the rest feels. */
const blackEye = (mood: Mood, window = cut('-9,-74! 66,-74! 66,20! -9,20!')) => {
  const dead = {
    ...features,
    white: '#0b070e',
    iris: '#0b070e',
    lids: '#54242f',
    lid: 6,
    outline: cut('0,0! 1,0! 0,1!'),
  };
  return within(window, flat(face(dead, { ...mood, eyes: 1.15, squint: 0.1, gaze: [0, 0] })));
};

/** Five days without a razor. */
const stubble = print(
  cut(
    '-84,34! -70,52 -56,62! -34,68 -14,66! 10,68 30,64! 54,54 80,22! 83,54 77,92 47,124! 19,138 -12,130 -37,135! -56,117 -76,84 -82,58',
    0.5,
  ),
  '#7c5630',
  0.34,
);
/** The axe is the one that people remember: these two only say that it wasn't the first. */
const scars = group(scar('-74,22 -62,42 -50,62', skin, 4), scar('28,106 21,117 19,128', darker(skin, 0.14), 3));
const pit = print(cut('-8,-2! 8,-30 40,-34 62,-10! 50,14 22,24 0,16'), '#4a1828', 0.5);
const axe = group(
  print(
    cut('72,-112! 62,-84 62,-70! 52,-52 50,-34! 44,-12! 18,-14! 27,-34! 30,-52 40,-70! 42,-84', 0.4) +
      cut('10,12! 38,12! 34,34! 30,42 26,54! 20,62 8,82! 8,66 5,56! 10,44 8,34!', 0.4),
    mix(skin, '#5a1a28', 0.62),
  ),
  print(
    cut('70,-108! 56,-74 55,-64! 44,-44 40,-18! 25,-18! 34,-46! 38,-56 48,-80!', 0.4) +
      cut('17,13! 32,13! 27,38! 22,44 18,58! 10,78! 12,60 11,52! 16,40', 0.4),
    '#2e0d1a',
  ),
);

const tooth = '#efe0c4';
const gum = '#2a0c18';
const lip = '#a4584a';
const ink = '#38121e';
/** Mouths of his own, drawn around the middle of his lips. */
const mouths = {
  // One corner has made up its mind, the other has not.
  grin: group(
    print(cut('-38,5! -16,-6 0,-2 18,-9! 56,-27! 34,9 6,21 -18,18!', 0.7), lip),
    print(cut('0,5! 24,-4 54,-26! 40,2 18,12!', 0.7), gum),
    print(cut('6,4! 26,-4 50,-21! 36,1 18,8!', 0.7), tooth),
    print(ribbon('-42,3 -20,7 2,6 28,-4 58,-28', '4 6 5 5 2'), ink),
    print(ribbon('54,-40 65,-25 60,-4', '0 8 0'), ink, 0.8),
    print(ribbon('18,-36 46,-36 66,-6', '0 5 0'), ink, 0.3),
    print(ribbon('-16,28 4,30 22,24', '0 5 0'), ink, 0.35),
  ),
  frown: group(
    print(cut('-34,9! -14,-6 0,-3 16,-7! 42,8! 22,16 0,19 -18,16!', 0.7), mix(lip, '#3a1024', 0.25)),
    print(ribbon('-42,13 -30,7 -10,3 12,5 32,4 49,10', '3 8 6 6 8 3'), ink),
    print(ribbon('-24,30 2,25 28,30', '0 7 0'), ink, 0.45),
    print(ribbon('-36,-30 -52,-12 -58,8', '0 6 0') + ribbon('32,-38 58,-20 68,6', '0 7 0'), ink, 0.45),
  ),
  // Shut over something that he won't say.
  grave: group(
    print(cut('-35,5! -14,-7 0,-4 16,-8! 42,3! 22,15 0,19 -18,15!', 0.7), mix(lip, '#3a1024', 0.2)),
    print(ribbon('-41,7 -28,4 -10,3 12,4 32,2 48,5', '2 7 6 6 7 2'), ink),
    print(ribbon('-20,31 2,28 24,31', '0 6 0'), ink, 0.4),
    print(ribbon('-37,-30 -50,-14 -54,2', '0 5 0') + ribbon('33,-38 56,-22 64,-2', '0 6 0'), ink, 0.4),
  ),
  // A dog shows as much before it stops warning.
  scowl: group(
    print(cut('-44,24! -30,0 -12,-8 0,-5 22,-18! 44,-18 56,16! 34,27 4,26 -22,29!', 0.6), mix(lip, '#3a1024', 0.15)),
    print(cut('-39,21! -26,5 -10,-1 2,1 24,-11! 40,-11 50,14! 30,18 2,17 -20,21!', 0.6), gum),
    print(cut('-22,8! -9,2 2,3 24,-8! 38,-8 43,4! 38,9 33,4! 20,8 2,9 -12,11!', 0.6), tooth),
    pen('M-3 3L-3 9M10-2L10 8M24-7L24 6', gum, 1.8, 0.5),
    print(ribbon('-36,-30 -52,-4 -56,28', '0 8 0') + ribbon('24,-42 58,-22 68,22', '0 9 0'), ink, 0.62),
    print(ribbon('-20,38 4,35 28,38', '0 7 0'), ink, 0.45),
  ),
  smile: group(
    print(cut('-42,-10! -16,-9 0,-5 18,-12! 54,-24! 40,8 8,25 -24,16!', 0.7), lip),
    print(cut('-37,-8! -14,-4 0,-1 18,-6! 50,-20! 34,5 6,16 -20,10!', 0.7), gum),
    print(cut('-34,-6! -14,-3 0,0 18,-5! 46,-17! 33,2 6,10 -20,4!', 0.7), tooth),
    print(ribbon('-40,-26 -52,-12 -48,2', '0 7 0') + ribbon('50,-42 64,-25 60,-4', '0 8 0'), ink, 0.75),
    print(ribbon('-16,33 4,34 22,28', '0 5 0'), ink, 0.35),
  ),
};

const lock = (line: string, widths: string, colour: string, lift = 5) => sheet(ribbon(line, widths), colour, { lift });

const mane = group(
  sheet(
    cut(
      '-60,150! -92,188! -104,146! -142,166! -134,116! -176,100! -148,58! -178,14! -154,-34 -146,-74! -176,-100! -130,-108! -122,-142! -84,-138 -30,-160 16,-160 56,-150 96,-124 116,-74! 124,-20! 108,16 124,66! 104,82! 120,130! 92,128! 86,164! 56,146',
    ),
    wheat,
    { lift: 9 },
  ),
  lock('-100,-20 -120,50 -110,104 -136,160', '30 34 26 0', darker(wheat, 0.24)),
  lock('-84,40 -96,100 -84,140 -92,184', '30 30 22 0', darker(wheat, 0.36)),
  lock('92,20 100,70 92,110 102,134', '30 28 20 0', darker(wheat, 0.36)),
);
// Somebody has bitten a piece out of it.
const bittenEar = group(ear(skin), print(cut('100,-14! 86,-8! 100,0!'), darker(wheat, 0.36)));
// Combed with five fingers: off the side that he wants you to see.
const fringe = group(
  sheet(
    cut(
      '22,-92! -16,-108 -56,-84 -74,-40 -84,20! -92,72! -110,128! -118,84! -140,108! -142,62! -168,50! -138,10 -146,-56! -160,-78! -126,-92 -92,-134 -30,-164 30,-158!',
    ),
    blond,
    { lift: 9 },
  ),
  sheet(
    cut('14,-90! 42,-104 62,-78 72,-44! 80,-26 92,-20! 102,-2! 120,-16! 118,-76 94,-128 54,-156 16,-160!'),
    mix(blond, wheat, 0.45),
    { lift: 8 },
  ),
  lock('12,-104 46,-148 90,-122 114,-60', '0 18 20 0', wheat, 4),
  lock('20,-98 58,-120 94,-82 108,-24', '0 20 22 0', blond, 4),
  lock('34,-98 64,-88 82,-54 100,-12', '0 14 15 0', mix(straw, blond, 0.4), 4),
  lock('14,-116 -40,-158 -104,-122 -148,-90', '0 22 22 0', mix(blond, wheat, 0.5), 5),
  lock('16,-108 -42,-138 -106,-96 -122,-20 -158,44', '0 26 32 26 0', mix(blond, straw, 0.45), 5),
  lock('14,-100 -36,-120 -84,-82 -104,0 -134,96', '0 24 28 24 0', straw, 5),
  lock('6,-98 -40,-98 -76,-52 -88,20 -108,116', '0 18 20 17 0', lighter(straw, 0.2), 4),
  // One strand that nobody tells where to go.
  lock('24,-112 -2,-98 -30,-70 -36,-30', '0 17 14 0', straw, 6),
);

/** Winter fur: dark at the root, pale at the tip, so that one row stands out against the next. */
function tuft(place: Place, shade: number, root: Colour): Piece {
  const deep = (colour: Colour) => mix(colour, '#5a5474', shade);
  return put(
    place,
    sheet(
      cut('-24,-30! -33,0 -31,30! -27,50! -15,38! -3,72! 11,40! 25,52! 31,28! 33,0 24,-30!', 0.6),
      { colours: [deep(root), deep('#b3aaa4'), deep('#ebe3d4')], from: [0, 0.2], to: [0, 0.95] },
      { lift: 6, edge: 0.6 },
    ),
  );
}

/** Rows of fur, the highest first: each begins on the shoulder, bends outwards and ends where the cape opens. */
export function pelt(seed: number, side: 1 | -1, rows: readonly string[], size = 1): Piece {
  const dice = new Dice(seed);
  return group(
    rows.toReversed().map((line, row) => {
      const [from, bend, to] = line.split(' ').map((point) => point.split(',').map(Number));
      // What lies around his neck is turned over, and shows no roots.
      const root = row === rows.length - 1 ? '#cfc6ba' : '#80798a';
      const long =
        Math.hypot(bend![0]! - from![0]!, bend![1]! - from![1]!) + Math.hypot(to![0]! - bend![0]!, to![1]! - bend![1]!);
      const count = Math.max(2, Math.round(long / (44 * size)));
      return Array.from({ length: count + 1 }, (_, i) => {
        const t = i / count;
        const at = (k: 0 | 1) => (1 - t) ** 2 * from![k]! + 2 * t * (1 - t) * bend![k]! + t ** 2 * to![k]!;
        const [x, y] = [at(0), at(1)];
        return tuft(
          { x: side * x, y, turn: -side * (66 - 58 * t) + dice.roll(-5, 5), scale: size * dice.roll(0.94, 1.1) },
          Math.min(0.5, Math.max(0, (x - 130) / 420) + (side > 0 ? 0.16 : 0)),
          root,
        );
      });
    }),
  );
}
const cape = [
  '104,132 118,176 100,214',
  '152,148 176,224 112,276',
  '204,172 234,276 122,342',
  '250,208 290,338 132,410',
  '288,256 338,404 142,480',
  '312,320 356,480 150,552',
];

const clasp = group(
  sheet(oval(0, 0, 30), darker(gold, 0.2), { lift: 8, edge: 0.8 }),
  sheet(cut('0,-24! 21,-12! 21,12! 0,24! -21,12! -21,-12!'), gold, { lift: 4, edge: 0.9 }),
  print(cut('0,0! 21,12! 0,24! -21,12!') + cut('0,0! 21,-12! 21,12!'), darker(gold, 0.3), 0.6),
);
/** A bull's neck, out of the light from the chin down to where the muscles of the shoulders begin. */
const throat = (() => {
  const path = cut('-70,20! -80,112 -98,156 -150,196! 0,300! 150,196! 104,152 86,112 70,20!', 0.6);
  return group(
    sheet(path, mix(skin, '#5a1f3f', 0.12), { lift: 2 }),
    within(
      path,
      // Away from the light.
      print(cut('34,60! 42,150 20,214! 30,300! 160,240! 120,60!', 0.5), mix(skin, '#4a1830', 0.46)),
      // From behind the ears down to the pit of the neck, and along the collarbones.
      print(ribbon('-78,128 -52,172 -14,212', '0 13 4'), mix(skin, '#4a1830', 0.42)),
      print(
        ribbon('-88,214 -50,212 -16,222', '0 9 3') + ribbon('96,208 50,210 14,222', '0 9 3'),
        lighter(skin, 0.16),
        0.7,
      ),
      print(cut('-16,208! 0,226 14,208! 4,238 -6,238', 0.6), mix(skin, '#3a1430', 0.6)),
      // What his jaw leaves in the dark.
      print(
        cut('-100,20! -86,62! -68,112 -38,139! -4,144 34,158! 72,148 110,126! 110,20!', 0.4),
        mix(skin, '#3a1028', 0.58),
      ),
    ),
  );
})();
const body = group(
  cloth(cut('-150,180! -290,220 -350,330 -366,480 -378,760! 356,760! 346,480 326,330 262,220 150,180!'), winter, {
    folds: [
      '-300,360 -320,520 -310,760',
      '-230,380 -246,560 -240,760',
      '250,380 270,560 262,760',
      '310,360 324,520 320,760',
    ],
    lights: ['-340,360 -356,520 -350,740'],
  }),
  throat,
  cloth(cut('-96,196! -150,240 -170,480 -176,760! 186,760! 176,480 156,240 100,196! 8,256'), leather, {
    folds: ['-60,300 -70,480 -76,760', '70,300 80,480 84,760'],
    lights: ['-120,260 -134,400 -130,560'],
  }),
  pelt(4, 1, cape),
  pelt(2, -1, cape),
  pen('M-96 230Q0 288 98 230', darker(gold, 0.5), 15),
  pen('M-96 228Q0 286 98 228', gold, 9),
  put({ x: -104, y: 222, turn: -8 }, clasp),
  put({ x: 108, y: 222, turn: 8 }, clasp),
);

/** His shoulders if he has turned to the right: one comes towards us, the other is nearly behind him. */
export const sideways = group(
  cloth(cut('-150,150! -330,210 -400,330 -416,480 -420,760! 330,760! 316,480 290,330 226,220 130,180!'), winter, {
    folds: ['-330,340 -350,520 -340,760', '250,380 270,560 262,760'],
  }),
  put({ x: 14 }, throat),
  cloth(cut('-60,206! -110,250 -120,480 -126,760! 236,760! 226,480 206,250 132,196! 66,262'), leather, {
    folds: ['0,300 -10,470 -16,760', '130,300 140,480 144,760'],
  }),
  put({ x: 52, y: 16, stretch: 0.62 }, pelt(4, 1, cape)),
  put({ x: 6, y: -62, scale: 1.24, turn: -7 }, pelt(2, -1, cape)),
  pen('M-70 236Q62 296 136 230', darker(gold, 0.5), 15),
  pen('M-70 234Q62 294 136 228', gold, 9),
  put({ x: -80, y: 226, turn: -12 }, clasp),
  put({ x: 140, y: 226, turn: 8, stretch: 0.75 }, clasp),
);

/** His head between his shoulders, and both of them on their way to us. */
export const lunging = group(
  cloth(cut('-150,150! -330,170 -420,330 -436,480 -440,760! 430,760! 416,480 390,300 300,190 130,150!'), winter, {
    folds: ['-330,340 -350,520 -340,760', '330,360 340,560 332,760'],
  }),
  put({ y: -14, scale: 1.04 }, throat),
  put({ x: 14, y: -40, scale: 1.12, turn: 9 }, pelt(4, 1, cape)),
  put({ x: 0, y: -92, scale: 1.3, turn: -12 }, pelt(2, -1, cape)),
);

interface Look {
  mood: Mood;
  mouth: Piece;
}
export const looks = {
  grin: {
    mood: { brows: [-10, 0], lifted: 6, eyes: 0.86, squint: 0.45 },
    mouth: mouths.grin,
  },
  frown: { mood: { brows: [-19, -7], knit: 1, eyes: 0.75, squint: 0.5, press: 1 }, mouth: mouths.frown },
  /** For an order, a refusal and a confession: whatever it is, it is heavy. */
  grave: { mood: { brows: [-6, -13], knit: 0.9, eyes: 0.8, lids: [1, 3], squint: 0.3 }, mouth: mouths.grave },
  scowl: { mood: { brows: [-24, 9], knit: 1, eyes: 1.2, squint: 0.2 }, mouth: mouths.scowl },
  smile: { mood: { brows: [5, 6], eyes: 0.78, squint: 0.9 }, mouth: mouths.smile },
} satisfies Record<string, Look>;

/** His shoulders against his head: whoever draws round the head draws them this much larger. */
const broad = 1.11;
const shoulders = (...pieces: Pieces[]) => put({ y: 1, scale: broad }, ...pieces);

export const brash = ({ mood, mouth }: Look, { behind, before, ...more }: Partial<Figure> = {}): Figure => ({
  at: [720, 219],
  scale: 1.18 / broad,
  tilt: -3,
  face: features,
  hair: {
    behind: [mane, bittenEar],
    before: [stubble, scars, pit, blackEye(mood), axe, put({ x: -17, y: 82 }, mouth), fringe],
  },
  behind: shoulders(behind),
  body: shoulders(body),
  before: shoulders(before),
  ...more,
});

/** Hair and scars stay where they are when the rest of the head is turned over. */
const kept = (...pieces: Pieces[]) => put({ stretch: -1 }, ...pieces);

/** He looks to the right, and the eye that an axe has seen is the far one. */
export const brashTurned = ({ mood, mouth }: Look, { behind, before, ...more }: Partial<Figure> = {}): Figure => ({
  at: [706, 223],
  scale: 1.18 / broad,
  tilt: 3,
  face: { ...features, turned: 'right' },
  hair: {
    behind: kept(mane),
    before: [
      stubble,
      kept(scars, put({ x: 26, stretch: 0.8 }, pit)),
      blackEye(mood, cut('-84,-74! -19,-74! -19,20! -84,20!')),
      kept(put({ x: 26, stretch: 0.8 }, axe)),
      put({ x: -17, y: 82 }, mouth),
      kept(fringe),
    ],
  },
  behind: shoulders(behind),
  body: shoulders(sideways),
  before: shoulders(before),
  ...more,
});
