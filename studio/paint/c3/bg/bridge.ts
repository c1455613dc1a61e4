import { type Colour, darker, lighter } from '../../kit/colour';
import { type Point, cut, oval, poly, ribbon } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { beards, frog, greenAir, rushes } from '../../kit/fen';
import { ground } from '../../kit/land';
import { dust, glow, lamp, mist } from '../../kit/light';
import { turf } from '../../kit/outpost';
import { rush } from '../../kit/rush';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet } from '../../kit/sheet';
import { bareTree } from '../../kit/trees';
import { water } from '../../kit/water';
import { leafEdge } from '../../kit/wood';
import { facingWorg } from '../../kit/worgs';

// A bridge that was made for one man at a time. The frog on its post has seen worse.

const hemp = '#d8c08a';
const wood = '#a98a5c';
const earth = '#745a3e';
const grass = '#a3a14e';
const mud = '#958650';

/** A bridge from its near to its far end, `wide` at the near one, where it is `deep` times as large as at the far one. */
interface Span {
  near: Point;
  far: Point;
  wide: number;
  deep: number;
  sag: number;
}

/** Where a point of the bridge lies: 0 to 1 along it, -1 to 1 across, and how high above the planks, at the near size. */
const on =
  ({ near, far, wide, deep, sag }: Span) =>
  (along: number, across: number, up = 0): Point => {
    const away = 1 + along * (deep - 1);
    const part = (1 - 1 / away) / (1 - 1 / deep);
    const [x, y] = [near[0] + (far[0] - near[0]) * part, near[1] + (far[1] - near[1]) * part];
    return [x + (across * wide) / 2 / away, y + (sag * Math.sin(Math.PI * along) - up) / away];
  };

const line = (points: Point[]) => points.map((point) => point.map((value) => value.toFixed(1)).join()).join(' ');
const steps = Array.from({ length: 15 }, (_, i) => i / 14);

const deck = (seed: number, span: Span, count: number, gone: number[] = []) => {
  const dice = new Dice(seed);
  const at = on(span);
  const planks = Array.from({ length: count }, (_, i) => {
    const [from, to] = [i / count, (i + 0.8) / count];
    const [left, right, tilt] = [dice.roll(1, 1.12), dice.roll(1, 1.12), dice.roll(-0.12, 0.12) / count];
    const tone = dice.roll() < 0.5 ? darker(wood, dice.roll(0, 0.2)) : lighter(wood, dice.roll(0, 0.2));
    const thick = 13;
    if (gone.includes(i)) return false;
    return group(
      sheet(
        poly([
          at(from - tilt, -left),
          at(from + tilt, right),
          at(from + tilt, right, -thick),
          at(from - tilt, -left, -thick),
        ]),
        darker(tone, 0.45),
        { lift: 3 },
      ),
      sheet(poly([at(from - tilt, -left), at(to - tilt, -left), at(to + tilt, right), at(from + tilt, right)]), tone, {
        lift: 5,
        edge: 0.6,
      }),
      pen(
        `M${at(from + 0.3 / count, -0.8).join(' ')}L${at(from + 0.3 / count, dice.roll(-0.2, 0.8)).join(' ')}`,
        darker(tone, 0.35),
        2.5,
        0.6,
      ),
    );
  });
  return group(
    [-0.82, 0.82].map((side) =>
      sheet(ribbon(line(steps.map((part) => at(part, side, -12))), `16 ${16 / span.deep}`), darker(hemp, 0.4)),
    ),
    planks.toReversed(),
  );
};

/** The rope that one holds, and what ties it to the planks. */
const rail = (span: Span, side: number, high: number) => {
  const at = on(span);
  const dip = (part: number) => high * (1 - 0.2 * Math.sin(Math.PI * part));
  const ties = Array.from({ length: 11 }, (_, i) => (i + 0.6) / 11.4);
  return group(
    ties.map((part) => {
      const size = 1 / (1 + part * (span.deep - 1));
      return sheet(
        ribbon(line([at(part - 0.02, side * 1.04, dip(part)), at(part, side * 1.02, -6)]), `${9 * size + 1.5}`),
        darker(hemp, 0.16),
        { lift: 3 },
      );
    }),
    sheet(ribbon(line(steps.map((part) => at(part, side * 1.04, dip(part)))), `17 11 8 ${17 / span.deep}`), hemp, {
      lift: 7,
      edge: 0.8,
    }),
  );
};

/** A post standing on 0, 300 high, with rope round its neck. */
const post = (seed: number, more?: Pieces) => {
  const dice = new Dice(seed);
  const lean = dice.roll(-12, 12);
  return group(
    sheet(
      cut(`-27,14! -23,-140 ${lean - 24},-292! ${lean - 4},-300 ${lean + 22},-290! 25,-140 29,14!`, 0.6),
      '#8d6d47',
      { lift: 14, edge: 0.8 },
    ),
    print(cut(`6,14! 6,-140 ${lean + 4},-296! ${lean + 22},-290! 25,-140 29,14!`, 0.6), '#5c4634', 0.7),
    pen(`M-12 0Q-8-120 ${lean - 14}-230M-2-20L${lean}-130M14-40Q10-120 ${lean + 10}-200`, '#4c3a30', 3, 0.6),
    sheet(oval(lean - 1, -291, 23, 8), '#d0ac74', { lift: 3, edge: 0.7 }),
    [-252, -240, -228].map((y, i) =>
      sheet(
        ribbon(`${lean * 0.8 - 27},${y + 4} ${lean * 0.8},${y + 9} ${lean * 0.8 + 27},${y}`, '12'),
        i % 2 ? hemp : darker(hemp, 0.1),
        {
          lift: 4,
          edge: 0.7,
        },
      ),
    ),
    more && put({ x: lean, y: -292 }, more),
  );
};

// Who runs

interface Man {
  coat: Colour;
  skin: Colour;
  legs: Colour;
  hair: Colour;
  behind?: Pieces;
  /** Hair, around a head 56 high whose middle is in 0. */
  mane?: string;
  fringe: string;
  /** Brows and mouth of somebody who hears breathing behind him. */
  look: string;
  before?: Pieces;
}
/** Somebody who runs towards us, 260 high, his foot on 0. */
const man = ({ coat, skin, legs, hair, behind, mane, fringe, look, before }: Man) =>
  group(
    behind,
    sheet(ribbon('-14,-112 -30,-74 -24,-42', '32 28 17'), darker(legs, 0.25), { lift: 4 }),
    sheet(cut('-34,-50! -12,-48! -14,-26 -32,-26', 0.9), '#3a2c2c', { lift: 3 }),
    sheet(ribbon('13,-114 22,-62 13,-14', '33 27 18'), legs, { lift: 5, edge: 0.5 }),
    sheet(cut('2,-34! 25,-34! 29,2! -3,2!', 0.7), '#4c3a34', { lift: 4, edge: 0.5 }),
    mane && put({ y: -230, turn: -4 }, sheet(cut(mane, 0.9), hair, { lift: 5, edge: 0.5 })),
    sheet(
      cut('-38,-192! -12,-204 12,-204 38,-192! 34,-150 42,-92! 14,-98 0,-88 -18,-98 -40,-88! -32,-150', 0.8),
      coat,
      {
        lift: 8,
        edge: 0.7,
      },
    ),
    print(cut('10,-204! 38,-192! 34,-150 42,-92! 16,-98 10,-150', 0.8), darker(coat, 0.3), 0.6),
    sheet(ribbon('-34,-132 0,-126 35,-134', '10'), '#5a4034', { lift: 3 }),
    sheet(ribbon('0,-192 0,-212', '20 18'), darker(skin, 0.2), { lift: 2 }),
    put(
      { y: -230, turn: -4 },
      sheet(cut('-21,-14 -16,-27 0,-31 16,-27 21,-14 20,8 11,24 0,29 -11,24 -20,8', 0.8), skin, { lift: 5, edge: 0.8 }),
      print(cut('4,-30! 16,-27 21,-14 20,8 11,24 2,29! 12,8', 0.8), darker(skin, 0.3), 0.5),
      print(oval(-8, -3, 4.6, 5) + oval(9, -3, 4.6, 5), '#fffaf0'),
      print(oval(-7.4, -2.4, 2.2) + oval(9.4, -2.4, 2.2), '#1c1420'),
      pen(look, '#3a1c22', 3),
      sheet(cut(fringe, 0.9), hair, { lift: 4, edge: 0.7 }),
    ),
    before,
  );
const arm = (points: string, sleeve: Colour, skin: Colour) => {
  const [x, y] = points.split(' ').at(-1)!.split(',').map(Number) as [number, number];
  return group(
    sheet(ribbon(points, '23 20 15'), sleeve, { lift: 6, edge: 0.6 }),
    sheet(oval(x, y, 10, 10), skin, { lift: 4, edge: 0.7 }),
  );
};

const jasper = man({
  coat: '#4f8a52',
  skin: '#d99a70',
  legs: '#6a5244',
  hair: '#6a4028',
  fringe: '-24,-6! -28,-22 -18,-36 -6,-36 4,-42 18,-36 27,-24 24,-6! 16,-18 6,-16 -4,-22 -14,-14',
  look: 'M-15-12L-3-15M4-15L16-11M-5 14q5 8 11 0q-5-4-11 0',
  before: [
    sheet(ribbon('80,-208 112,-318', '10 9 0'), '#e4e8e6', { lift: 4, edge: 0.9 }),
    sheet(ribbon('68,-228 102,-218', '7') + ribbon('84,-226 76,-196', '7'), '#8a6a3a', { lift: 3 }),
    arm('33,-186 70,-178 81,-210', '#c98a3c', '#d99a70'),
    sheet(ribbon('-34,-188 -58,-160 -44,-140', '23 20 15'), '#c98a3c', { lift: 5 }),
    sheet(cut('-92,-186! -58,-196 -22,-186! -22,-140 -34,-112 -57,-92! -82,-112 -92,-140', 0.8), '#e0b04c', {
      lift: 9,
      edge: 0.8,
    }),
    print(cut('-84,-179! -58,-187 -30,-179! -30,-141 -39,-118 -57,-103! -76,-118 -84,-141', 0.8), '#4f8a52'),
    print(cut('-57,-187! -30,-179! -30,-141 -39,-118 -57,-103!', 0.8), '#376a42'),
  ],
});
const fisher = man({
  coat: '#8c8f80',
  skin: '#d0a184',
  legs: '#5c5a50',
  hair: '#dedbd0',
  fringe: '-23,2! -27,-18 -18,-33 0,-37 18,-33 27,-18 23,2! 19,-14 10,-24 -10,-24 -19,-14',
  look: 'M-15-9L-4-14M5-14L16-9M-7 15q7-7 14 0M-12 22q12 12 24 0',
  behind: group(pen('M74-306Q118-180 62-46', '#8a5f34', 8), pen('M74-306L62-46', '#f0ead0', 2)),
  before: [
    arm('33,-188 62,-192 92,-178', '#9da08e', '#d0a184'),
    arm('-33,-188 -62,-162 -50,-134', '#9da08e', '#d0a184'),
    sheet(cut('-13,-214! 0,-208 13,-214! 10,-192 0,-182 -10,-192', 0.9), '#dedbd0', { lift: 4 }),
  ],
});
const tunes = man({
  coat: '#5f5688',
  skin: '#e4c4ac',
  legs: '#3f3a56',
  hair: '#221a2e',
  mane: '-20,-24! 0,-42 24,-26! 48,-22 78,-44 110,-40! 88,-20 104,-6! 74,0 84,24! 52,18 40,60! 22,30 -22,30! -26,0',
  fringe: '-23,12! -28,-18 -16,-36 2,-39 20,-34 28,-16 23,12! 19,-8 4,-26! -8,-14 -18,-8',
  look: 'M-16-14L-5-10M6-10L17-14M-5 13a6 8 0 1 0 12 0a6 8 0 1 0-12 0',
  before: [
    arm('-33,-188 -64,-196 -78,-232', '#6f669c', '#e4c4ac'),
    arm('33,-188 64,-194 82,-228', '#6f669c', '#e4c4ac'),
  ],
});

/** Sir Brash, 430 high: a house that has decided to move. */
const knight = group(
  // The cloak needs more room than the bridge has.
  sheet(
    cut(
      '-70,-340! -130,-310 -168,-236 -212,-180 -226,-96! -188,-120 -170,-70! -138,-110 -112,-46! -70,-90 0,-70 74,-92 104,-38! 132,-100 176,-74! 180,-130 232,-118! 214,-200 160,-250 128,-316 70,-340!',
      0.9,
    ),
    '#e9e6d4',
    { lift: 14, edge: 0.9 },
  ),
  print(
    cut('20,-330! 128,-316 160,-250 214,-200 232,-118! 180,-130 176,-74! 132,-100 104,-38! 74,-92 20,-74!', 0.9),
    '#a9ad98',
    0.65,
  ),
  ['-92,-290 -130,-200 -160,-96', '-70,-260 -98,-170 -108,-80', '92,-280 130,-200 150,-110'].map((fold) =>
    sheet(ribbon(fold, '0 13 8 0'), '#b7b8a2', { lift: 3, edge: 0.2 }),
  ),
  sheet(ribbon('-26,-196 -54,-124 -44,-72', '56 50 32'), '#4b4550', { lift: 5 }),
  sheet(cut('-66,-92! -22,-90! -26,-44 -60,-44', 0.9), '#3a2d30', { lift: 4 }),
  sheet(ribbon('26,-200 42,-108 26,-30', '58 50 34'), '#5d5664', { lift: 6, edge: 0.6 }),
  sheet(cut('2,-66! 50,-66! 56,4! -6,4!', 0.7), '#51403c', { lift: 5, edge: 0.6 }),
  sheet(cut('-72,-332! 0,-346 72,-332! 62,-260 58,-184! 20,-172 -24,-172 -58,-184! -62,-260', 0.7), '#6b6474', {
    lift: 9,
    edge: 0.7,
  }),
  print(cut('14,-340! 72,-332! 62,-260 58,-184! 20,-172 14,-250', 0.7), '#46404f', 0.7),
  sheet(ribbon('-60,-208 0,-198 60,-208', '17'), '#8a5f38', { lift: 4 }),
  sheet(poly('-13,-216 13,-216 13,-188 -13,-188'), '#f0d084', { lift: 4, edge: 0.9 }),
  pen('M-56-318L50-216', '#8a5f38', 10),
  // The greatsword has just been over somebody's head.
  sheet(ribbon('-62,-312 -128,-286 -150,-330', '46 42 30'), '#6b6474', { lift: 7, edge: 0.7 }),
  sheet(ribbon('-139,-322 -165,-328', '12'), '#8a5f38', { lift: 3 }),
  sheet(poly('-180,-392 -160,-398 -206,-588 -224,-614 -228,-582'), '#eef0ea', { lift: 8, edge: 1 }),
  print(poly('-170,-395 -160,-398 -206,-588 -224,-614'), '#98a3a0', 0.8),
  sheet(ribbon('-204,-380 -134,-402', '14 14'), '#e0b45c', { lift: 5, edge: 0.8 }),
  sheet(ribbon('-169,-390 -148,-318', '13 13') + oval(-146, -312, 10), '#7a5032', { lift: 4 }),
  sheet(cut('-179,-362! -166,-374 -144,-368 -136,-350 -142,-332 -164,-330 -178,-342', 0.9), '#cf9670', {
    lift: 5,
    edge: 0.8,
  }),
  pen('M-176-354L-146-362M-174-343L-142-351', '#8a5640', 2.5),
  sheet(ribbon('66,-314 112,-262 74,-224', '42 38 26'), '#5b5564', { lift: 7, edge: 0.6 }),
  sheet(cut('52,-232! 62,-246 84,-240 86,-220 70,-206 54,-214', 0.9), '#cf9670', { lift: 5, edge: 0.8 }),
  pen('M62-238L60-214M70-240L68-210', '#8a5640', 2.5),
  // Fur, and a head that is mostly jaw.
  sheet(
    cut(`${leafEdge(4, '-112,-296 -96,-346 -40,-364 40,-364 96,-346 114,-296', 20)} 70,-312! 0,-300 -70,-312!`, 0.6),
    '#fffbee',
    {
      lift: 9,
      edge: 1,
    },
  ),
  print(cut('20,-352! 96,-346 112,-298! 70,-312! 20,-304!', 0.6), '#c3c2ae', 0.6),
  put(
    { y: -392, turn: 3, scale: 1.06 },
    sheet(
      cut(
        '-34,-30! 0,-54 36,-30! 60,-34 54,-10! 66,6 46,14! 52,40 28,34! -28,36! -50,44 -46,18! -66,8 -52,-8! -60,-34',
        0.9,
      ),
      '#a67c40',
      {
        lift: 6,
        edge: 0.6,
      },
    ),
    sheet(cut('-29,-22 -22,-38 0,-43 22,-38 29,-22 31,12! 24,34 10,44! -10,44 -24,34 -31,12!', 0.7), '#d79c74', {
      lift: 6,
      edge: 0.9,
    }),
    print(cut('6,-42! 22,-38 29,-22 31,12! 24,34 10,44! 16,10', 0.7), '#a4694e', 0.6),
    print(cut('-30,12! -16,18 0,16 16,18 31,12! 24,34 10,44! -10,44 -24,34', 0.8), '#8a5c34', 0.35),
    print(cut('-19,-5! -10,-9 -4,-4! -11,1', 0.9), '#fffaf0'),
    print(oval(-10.5, -4, 3), '#3a3420'),
    print(cut('4,-5! 12,-11 21,-5! 12,2', 0.9), '#0f0a12'),
    print(ribbon('22,-36 13,-8 8,22', '3 7 0'), '#7a2430'),
    pen('M-23-15L-4-9M4-9L23-18', '#6f4a22', 5),
    sheet(cut('-4,-8! 4,-8! 7,11 0,15 -7,11', 0.7), '#e0a880', { lift: 3, edge: 0.8 }),
    print(cut('-15,22! 0,18 15,21! 13,33 0,35 -12,33', 0.8), '#3a1018'),
    print(cut('-12,23! 0,20 12,22! 10,26 -10,27', 0.8), '#f6ead0'),
    sheet(
      cut('8,-34! -10,-30 -24,-16 -30,12! -42,2 -40,-30 -20,-54 8,-56 34,-44 44,-18 32,6! 28,-18', 0.9),
      '#e0bd74',
      {
        lift: 6,
        edge: 0.9,
      },
    ),
    [
      ['8,-48 -20,-44 -36,-20 -44,10', '0 9 8 0'],
      ['12,-48 34,-36 40,-4', '0 8 0'],
    ].map(([lock, wide]) => print(ribbon(lock!, wide!), '#f4dca0')),
  ),
);

/** The same from behind, 430 high: what one sees of him who runs beside him. */
const knightAhead = group(
  sheet(ribbon('-40,-120 -46,-60 -30,0', '60 46 36') + ribbon('44,-120 60,-80 40,-50', '60 46 36'), '#46404f', {
    lift: 5,
  }),
  sheet(ribbon('96,-300 150,-280 166,-340', '46 40 30'), '#6b6474', { lift: 6, edge: 0.6 }),
  sheet(poly('160,-380 182,-376 236,-580 232,-606 214,-584'), '#eef0ea', { lift: 8, edge: 1 }),
  sheet(ribbon('136,-388 208,-368', '14') + ribbon('172,-380 156,-310', '14'), '#e0b45c', { lift: 5 }),
  sheet(oval(164, -346, 20, 20), '#cf9670', { lift: 5, edge: 0.8 }),
  sheet(
    cut(
      '-90,-340! -130,-240 -210,-150 -236,-40! -180,-70 -140,-20! -90,-56 -30,-10! 30,-54 90,-14! 130,-60 186,-40! 160,-160 120,-250 92,-340!',
      0.9,
    ),
    '#f1eedd',
    { lift: 14, edge: 0.9 },
  ),
  ['-60,-300 -110,-180 -150,-50', '-10,-300 -20,-180 -40,-40', '50,-300 70,-180 80,-50'].map((fold) =>
    sheet(ribbon(fold, '0 22 14 0'), '#b7b8a2', { lift: 3, edge: 0.2 }),
  ),
  sheet(cut(`${leafEdge(4, '-118,-290 -100,-350 -40,-370 40,-370 100,-350 118,-290', 22)} 0,-276!`, 0.6), '#fffbee', {
    lift: 9,
    edge: 1,
  }),
  sheet(
    cut(
      '-44,-400 -30,-440 0,-452 32,-440 46,-400! 64,-372 44,-362! 30,-326 8,-346! -12,-320 -28,-350! -58,-344 -48,-374!',
      0.9,
    ),
    '#f2d690',
    {
      lift: 7,
      edge: 0.9,
    },
  ),
);

// Who runs after them

const fur = '#665d50';
const head = (open: number, eyes: Colour = '#ffe23c') =>
  group(
    sheet(cut('-52,-30! -66,-92 -14,-56!', 0.6) + cut('52,-30! 66,-92 14,-56!', 0.6), darker(fur, 0.15), {
      lift: 6,
      edge: 0.7,
    }),
    print(cut('-48,-40! -58,-78 -24,-54!', 0.6) + cut('48,-40! 58,-78 24,-54!', 0.6), '#a56a5c', 0.8),
    sheet(cut(`-22,${44 + open}! -30,10! 30,10! 22,${44 + open}! 0,${54 + open}`, 0.7), darker(fur, 0.2), { lift: 5 }),
    print(cut(`-17,${38 + open}! -24,14! 24,14! 17,${38 + open}! 0,${44 + open}`, 0.7), '#8c2630'),
    [-13, 0, 13].map((x) => print(poly(`${x - 4},${40 + open} ${x},${26 + open} ${x + 4},${40 + open}`), '#fbf4dc')),
    sheet(
      cut('-54,-24! -40,-54 0,-62 40,-54 54,-24! 62,-2! 38,4 30,30! 14,36 0,32 -14,36 -30,30! -38,4 -62,-2!', 0.8),
      lighter(fur, 0.12),
      { lift: 8, edge: 0.8 },
    ),
    print(cut('-14,-58! 14,-58! 10,-10 20,20! 0,26 -20,20! -10,-10', 0.8), lighter(fur, 0.3), 0.7),
    [-20, 20].map((x) => print(poly(`${x - 5},30 ${x},50 ${x + 5},30`), '#fbf4dc')),
    print(cut('-13,12! 0,8 13,12! 8,24 0,27 -8,24', 0.9), '#1c161c'),
    print(cut('-42,-26! -16,-14 -12,-4! -32,-8', 0.8) + cut('42,-26! 16,-14 12,-4! 32,-8', 0.8), eyes),
    print(oval(-23, -13, 3, 5) + oval(23, -13, 3, 5), '#1c161c'),
    pen('M-46-32L-12-14M46-32L12-14', darker(fur, 0.5), 6),
  );
const ruff = cut(
  `${leafEdge(7, '-92,10 -98,-60 -62,-116 0,-136 62,-116 98,-60 92,10 58,66 0,84 -58,66 -92,10', 26)}`,
  0.6,
);
/** A worg that comes at us, 250 high, a forepaw on 0. */
const hunter = (step: 1 | -1) =>
  put(
    { stretch: step },
    sheet(cut(`${leafEdge(9, '-70,-70 -84,-170 -40,-232 30,-240 80,-180 74,-70', 18)} 0,-40!`, 0.6), darker(fur, 0.3), {
      lift: 5,
    }),
    sheet(ribbon('44,-120 70,-80 52,-44', '52 42 34') + cut('30,-52! 76,-52! 70,-26 34,-26', 0.9), darker(fur, 0.22), {
      lift: 5,
    }),
    sheet(ribbon('-44,-120 -58,-56 -48,-8', '54 42 36') + cut('-76,-14! -22,-14! -18,6! -80,6!', 0.8), fur, {
      lift: 7,
      edge: 0.6,
    }),
    print([-66, -50, -34].map((x) => poly(`${x - 5},2 ${x},14 ${x + 5},2`)).join(''), '#f0e8d0'),
    put({ y: -136, scale: 0.9 }, sheet(ruff, darker(fur, 0.08), { lift: 8, edge: 0.6 })),
    put({ y: -136, turn: -5 }, head(14)),
  );
/** One that has found out how deep it is. */
const sinks = (turn: number, paw = true) =>
  group(
    sheet(cut('-170,14 -90,-12 0,-18 100,-10 176,16 80,32 -70,32', 0.9), darker(mud, 0.2), { lift: 4 }),
    paw &&
      sheet(ribbon('84,10 104,-50 90,-92', '40 34 30') + cut('66,-88! 72,-118 92,-126 112,-114 114,-86!', 0.9), fur, {
        lift: 7,
        edge: 0.7,
      }),
    paw && print([76, 92, 108].map((x) => poly(`${x - 5},-112 ${x},-136 ${x + 5},-112`)).join(''), '#f0e8d0'),
    put(
      { y: -46, turn, scale: 0.95 },
      put({ scale: 0.85 }, sheet(ruff, darker(fur, 0.12), { lift: 7, edge: 0.6 })),
      head(20),
    ),
    sheet(cut('-130,18! -96,2 -60,14 -30,0 10,16 46,2 84,14 120,4 140,20! 70,50 -70,50', 0.8), lighter(mud, 0.1), {
      lift: 6,
      edge: 0.7,
    }),
    [
      [-110, -30, 9],
      [-134, -66, 6],
      [136, -40, 8],
      [-70, -96, 5],
      [150, -90, 5],
    ].map(([x, y, size]) => sheet(oval(x!, y!, size!, size! * 1.3), lighter(mud, 0.06), { lift: 3 })),
  );

// The river

const sun: Point = [330, 236];
const tangle = (seed: number, from: number, to: number, top: number, low: number, colour: Colour) => {
  const dice = new Dice(seed);
  return Array.from({ length: Math.round((to - from) / 70) }, (_, i) => {
    const x = from + i * 70 + dice.roll(-24, 24);
    const end = top + (low - top) * dice.roll(0.4, 0.95);
    return sheet(
      ribbon(`${x},${top} ${x + dice.roll(-16, 16)},${(top + end) / 2} ${x + dice.roll(-30, 30)},${end}`, '13 9 0'),
      colour,
      { lift: 4 },
    );
  });
};
/** The other side: a bank higher than a man, with roots hanging out of it. */
const bank = (seed: number, top: number, low: number) =>
  group(
    sheet(ground(seed, top, 5, -300, 2220, 1200), darker(earth, 0.08), { lift: 10 }),
    print(`M-300 ${top + 46}H2220V${low + 20}H-300Z`, { colours: [`${earth}00`, '#4e4634c0'] }),
    [0.36, 0.66].map((part, i) =>
      print(
        ribbon(
          `-300,${top + (low - top) * part} 700,${top + (low - top) * part + 10} 1500,${top + (low - top) * part - 8} 2220,${top + (low - top) * part + 6}`,
          '5 9 4 8',
        ),
        i ? '#5f5238' : '#a58c5c',
        0.6,
      ),
    ),
    tangle(seed + 3, -280, 2200, top + 8, low, '#6a5638'),
    sheet(
      cut(
        `-300,${top - 12}! 900,${top - 20} 2220,${top - 12}! ${leafEdge(seed, `2220,${top + 16} -300,${top + 18}`, 17)}`,
        0.8,
      ),
      grass,
      { lift: 6, edge: 0.7 },
    ),
  );
const river = (low: number, glint: number) =>
  group(
    sheet(`M-300 ${low}H2220V1300H-300Z`, mud, { lift: 4 }),
    water(8, low + 6, mud, '#f2efc0', glint),
    mist(low, 34, '#d9dca4', 0.55),
  );
const drowned = (seed: number, x: number, y: number, height: number, thick: number, lean = 0) =>
  sheet(bareTree(seed, { x, y, height, thick, lean, forks: 4, spread: 0.9 }), '#7c7c50', { lift: 10, edge: 0.5 });

// Looking back

const back: Span = { near: [700, 716], far: [1500, 410], wide: 340, deep: 2.6, sag: 26 };
const at = on(back);
const high = 250;
const stand = (along: number, size: number, who: Piece, across = 0) => {
  const [x, y] = at(along, across);
  return put({ x, y, scale: size }, who);
};
const farPosts = [-1.1, 1.1].map((side, i) => {
  const [x, y] = at(1, side);
  return put({ x, y: y + 4, scale: 0.4 }, post(i + 5));
});
const nearPost = (side: -1 | 1, more?: Pieces) => {
  const [x, y] = at(0, side * 1.1);
  return put({ x, y: y + 30, scale: 0.98 }, post(side + 3, more));
};
const frogHere = put({ scale: 0.86 }, frog);
const shore = group(
  sheet(
    cut('-300,640! -40,650 240,676 420,700 900,716 1160,740 1500,800 2220,850! 2220,1400! -300,1400!', 0.9),
    darker(earth, 0.05),
    { lift: 14 },
  ),
  sheet(
    cut('-300,630! -40,640 240,664 420,690 900,706 1160,728 1500,786 2220,836! 2220,1400! -300,1400!', 0.9),
    grass,
    { lift: 8, edge: 0.7 },
  ),
  // One step off the grass, and one is in it.
  [
    [300, 800, 240, 36],
    [1010, 860, 330, 44],
    [1420, 960, 300, 40],
    [560, 980, 360, 50],
  ].map(([x, y, wide, deep]) =>
    group(
      sheet(oval(x!, y!, wide!, deep!), darker(mud, 0.12), { lift: 0 }),
      print(
        ribbon(`${x! - wide! * 0.7},${y! - 6} ${x!},${y! - 12} ${x! + wide! * 0.5},${y! - 8}`, '0 8 0'),
        '#e9e8b4',
        0.5,
      ),
    ),
  ),
  turf(5, { x: -60, y: 740, width: 1900, height: 330 }, 46, darker(grass, 0.16)),
);
const country = group(
  drowned(11, 1120, 412, 520, 30, 3),
  drowned(14, 1868, 414, 700, 52, 6),
  drowned(17, 70, 412, 620, 44, 4),
  bank(6, 408, 548),
  rushes(3, { x: 610, y: 412, width: 300, height: 70 }, 24, '#8c9247'),
  rushes(4, { x: 1600, y: 412, width: 330, height: 90 }, 26, '#8c9247'),
  river(548, 420),
  // Something long ago tried it without a bridge.
  sheet(ribbon('240,602 300,560 330,500', '20 16 0') + ribbon('292,566 270,530 276,500', '10 7 0'), '#6a6244', {
    lift: 5,
  }),
);
const frame = group(
  rushes(8, { x: -40, y: 760, width: 300, height: 250 }, 20, '#75803a'),
  rushes(9, { x: 1640, y: 860, width: 320, height: 280 }, 22, '#75803a'),
  beards(3, -80, 330, 210, '#8d9450'),
  beards(4, 1560, 2010, 190, '#808848'),
);
const daylight = group(
  lamp(...sun, 1500, '#fbffdc', 1),
  lamp(1500, 330, 800, '#f0f4c4', 0.55),
  dust(4, 900, 330, 620, 60, '#fbffe0'),
);
const dark = '#a8a88a';

export const bridge_bra = backdrop({
  dark,
  back: greenAir(3, sun, 410),
  stage: [
    country,
    put({ x: 1756, y: 424, scale: 0.66 }, hunter(1)),
    put({ x: 1640, y: 428, scale: 0.8 }, hunter(-1)),
    farPosts,
    rail(back, -1, high),
    deck(5, back, 26, [9]),
    stand(0.95, 0.74, hunter(-1), 0.1),
    stand(0.65, 0.76, tunes, 0),
    stand(0.42, 0.9, fisher, -0.05),
    stand(0.19, 1.12, jasper, 0.1),
    rail(back, 1, high),
    shore,
    nearPost(-1, frogHere),
    stand(0.04, 0.98, knight),
    nearPost(1),
    frame,
    daylight,
  ],
});

/** What is left of it hangs from the far posts, like a ladder for whoever likes mud. */
const wreck = () => {
  const dice = new Dice(12);
  const [[lx, ly], [rx, ry]] = [at(1, -1.04), at(1, 1.04)];
  const fall = Array.from({ length: 11 }, (_, i) => {
    const part = (i + 0.5) / 11;
    return [ly + 12 + part * 170, Math.sin(part * 2.6) * -26 + dice.roll(-4, 4), dice.roll(-7, 7)] as const;
  });
  const rope = (x: number, y: number, end: number) =>
    sheet(
      ribbon(
        `${x},${y - 92} ${x - 6},${y - 30} ${x - 14},${y + 60} ${x - 30},${y + 130} ${end},${y + 186}`,
        '7 7 8 8 5',
      ),
      hemp,
      { lift: 5, edge: 0.8 },
    );
  return group(
    rope(lx, ly, lx - 70),
    fall.map(([y, shift, turn], i) =>
      put(
        { x: (lx + rx) / 2 + shift, y, turn: i === 7 ? 34 : turn },
        i !== 4 &&
          sheet(poly(`-76,-7 74,-8 76,6 -74,7`), i % 3 ? lighter(wood, 0.05) : darker(wood, 0.12), {
            lift: 7,
            edge: 0.8,
          }),
      ),
    ),
    rope(rx, ry, rx - 10),
    // The rest lies where it fell.
    [
      [1380, 602, -8],
      [1290, 622, 12],
      [1440, 628, 4],
      [1180, 640, -4],
    ].map(([x, y, turn]) =>
      put(
        { x, y, turn },
        sheet(cut('-90,6 0,-4 90,8 0,18', 0.9), darker(mud, 0.18), { lift: 0 }),
        sheet(poly('-66,-8 60,-9 62,5 -64,7'), wood, { lift: 5, edge: 0.7 }),
      ),
    ),
  );
};
/** Cut through with one blow. */
const stub = (side: -1 | 1) => {
  const [x, y] = at(0, side * 1.1);
  return put(
    { x, y: y + 30 },
    sheet(ribbon('10,-232 52,-214 66,-150 58,-96', '16 16 15 15'), hemp, { lift: 7, edge: 0.8 }),
    [-9, -3, 3, 9].map((way) =>
      sheet(ribbon(`${58 + way * 0.5},-100 ${57 + way * 1.6},-70`, '5 0'), lighter(hemp, 0.25), { lift: 2 }),
    ),
  );
};
const cutOff = (aside: number, ...more: Pieces[]) =>
  group(
    country,
    put({ x: aside }, farPosts, wreck()),
    more,
    shore,
    nearPost(-1, frogHere),
    nearPost(1),
    stub(-1),
    stub(1),
    frame,
  );

const tilted = (...pieces: Pieces[]) =>
  put({ x: 960, y: 500, turn: -8, scale: 1.26 }, put({ x: -1020, y: -520 }, pieces));
export const bridge_cut_1 = backdrop({
  dark,
  back: tilted(greenAir(3, sun, 410)),
  stage: [
    tilted(
      cutOff(
        44,
        put({ x: 1560, y: 590, scale: 0.84 }, sinks(14)),
        put({ x: 1070, y: 606, scale: 0.9 }, sinks(-10)),
        put({ x: 360, y: 600, scale: 0.7 }, sinks(8, false)),
      ),
    ),
    daylight,
  ],
});

export const bridge_cut_2 = backdrop({
  dark,
  back: greenAir(3, sun, 410),
  // It stands where the bridge began, and has time.
  stage: [cutOff(0, put({ x: 1530, y: 430, scale: 0.76 }, facingWorg({ fur: '#5a5f5a', gape: 0.2 }))), daylight],
});

// Running towards it

const ahead: Span = { near: [960, 760], far: [960, 404], wide: 620, deep: 4.6, sag: 60 };
const gate = ([x, y]: Point, scale: number, seed: number, more?: Pieces) => put({ x, y, scale }, post(seed, more));
const towards = on(ahead);
export const bridge_b = rush(
  backdrop({
    dark,
    back: greenAir(7, [1330, 214], 404),
    stage: [
      drowned(21, 772, 406, 560, 34, -4),
      drowned(24, 1490, 408, 640, 48, 5),
      drowned(27, 250, 408, 640, 54, 2),
      bank(8, 404, 520),
      sheet(cut('928,398! 992,398! 1010,410! 910,410!'), '#d6cf92', { lift: 2 }),
      rushes(13, { x: 650, y: 408, width: 210, height: 80 }, 22, '#8c9247'),
      rushes(14, { x: 1080, y: 408, width: 330, height: 80 }, 24, '#8c9247'),
      river(520, 1300),
      gate(towards(1, -1.2), 0.3, 3),
      gate(towards(1, 1.2), 0.3, 4),
      deck(8, ahead, 30, [7, 8, 15]),
      rail(ahead, -1, 300),
      rail(ahead, 1, 300),
      sheet(cut('-60,720! 300,716 640,742 960,764 1290,740 1600,712 1980,716! 1980,1200! -60,1200!', 0.9), grass, {
        lift: 12,
        edge: 0.7,
      }),
      sheet(cut('700,758! 960,766 1220,756! 1500,1200! 420,1200!', 0.9), '#c9bd80', { lift: 3 }),
      gate([towards(0, -1.12)[0], 790], 1.25, 2, put({ scale: 0.86 }, frog)),
      gate([towards(0, 1.12)[0], 790], 1.25, 4),
      turf(6, { x: -20, y: 780, width: 1900, height: 300 }, 36, darker(grass, 0.16)),
      rushes(18, { x: -40, y: 800, width: 460, height: 330 }, 24, '#75803a'),
      rushes(19, { x: 1520, y: 800, width: 460, height: 360 }, 26, '#75803a'),
      put({ x: 190, y: 800, scale: 1.28, turn: 4 }, knightAhead),
      beards(7, -80, 420, 150, '#8d9450'),
      beards(8, 1480, 2010, 230, '#808848'),
      glow(960, 380, 300, '#fbffdc', 0.35),
      lamp(1330, 214, 1400, '#fbffdc', 1),
      lamp(960, 400, 900, '#f6fad0', 0.7),
    ],
  }),
  [960, 390],
  430,
);
