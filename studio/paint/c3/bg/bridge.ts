/*
 * Builds four backdrops of one rope bridge: it still hangs in two of them and is cut in the other
 * two. `on` turns a place on a `Span` into a point of the picture, and planks, ropes and posts are
 * placed through it, so that they agree on where the bridge runs. The runners are drawn with a
 * foot on 0 and then put on such a point. Each `stage` is listed from the far bank to the
 * foreground, and later pieces lie over earlier ones. Chance comes from dice with fixed seeds, so
 * the order of the rolls matters.
 */
import { jasperFigure } from '../../kit/people/jasper';
import { greatsword } from '../../c2/moc/brash_sword_st';
import { tunesFigure } from '../../c2/moc/tunes_st';
import { type Colour, darker, lighter } from '../../kit/colour';
import { type Point, cut, oval, poly, ribbon } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { beards, frog, greenAir, rushes } from '../../kit/fen';
import { arm } from '../../kit/figure/arm';
import type { Mood } from '../../kit/figure/face';
import { type Figure, standing } from '../../kit/figure/figure';
import { ground } from '../../kit/land';
import { dust, glow, lamp, mist } from '../../kit/light';
import { turf } from '../../kit/outpost';
import { brash, looks } from '../../kit/people/brash';
import { fisher as fisherFigure } from '../../kit/people/fisher';
import { rush } from '../../kit/rush';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { bareTree } from '../../kit/trees';
import { water } from '../../kit/water';
import { leafEdge } from '../../kit/wood';
import { facingWorg } from '../../kit/worgs';

// A bridge that was made for one man at a time. The frog on its post has seen worse.

const hemp = '#d8c08a';
const wood = '#a98a5c';
/**
 * `bank` appends two digits for the opacity to this string, so it has to stay a hex colour of six
 * digits.
 */
const earth = '#745a3e';
const grass = '#a3a14e';
/**
 * River, pools and the mud round the sinking worgs all start from this tone, so that they look
 * like one stuff.
 */
const mud = '#958650';
/**
 * The colour of the knight's cloak, on the bridge as well as beside us.
 */
const winter = '#a79fa6';

/** A bridge from its near to its far end, `wide` at the near one, where it is `deep` times as large as at the far one. */
interface Span {
  /**
   * The middle of the bridge at this end, where `along` is 0 and everything has its full size.
   */
  near: Point;
  far: Point;
  /**
   * The full width, so -1 and 1 across lie half of it from the middle: 170 to either side for a
   * width of 340.
   */
  wide: number;
  /**
   * It has to be more than 1: at exactly 1, `on` would divide 0 by 0 and give NaN.
   */
  deep: number;
  /**
   * How far the middle hangs down, at the near size. Distance shrinks it like any height: 26
   * becomes about 14 halfway along a bridge with `deep` 2.6.
   */
  sag: number;
}

/** Where a point of the bridge lies: 0 to 1 along it, -1 to 1 across, and how high above the planks, at the near size. */
const on =
  ({ near, far, wide, deep, sag }: Span) =>
  (along: number, across: number, up = 0): Point => {
    // How many times smaller things are here than at the near end: 1 at the start, `deep` at the
    // far end.
    const away = 1 + along * (deep - 1);
    // Equal steps along the bridge must look shorter the farther off they are, so `along` can't be
    // used as it is. Halfway, with `deep` 2.6, `away` is 1.8 and this gives 0.444 / 0.615, about
    // 0.72: the middle plank lies almost three quarters of the way up the picture's bridge. At 0
    // and 1 it gives 0 and 1.
    const part = (1 - 1 / away) / (1 - 1 / deep);
    const [x, y] = [near[0] + (far[0] - near[0]) * part, near[1] + (far[1] - near[1]) * part];
    // Width, sag and height are divided by `away` alike. `up` is subtracted because y grows
    // downwards, so a negative `up` lies below the planks.
    return [x + (across * wide) / 2 / away, y + (sag * Math.sin(Math.PI * along) - up) / away];
  };

/**
 * Writes points the way `ribbon` reads them: `join()` puts a comma between x and y, and a space
 * parts the points, as in "1277.8,509.4 1500.0,410.0".
 */
const line = (points: Point[]) => points.map((point) => point.map((value) => value.toFixed(1)).join()).join(' ');
/**
 * Fifteen places from 0 to 1 with both ends included, enough for a rope to follow the sag as a
 * curve.
 */
const steps = Array.from({ length: 15 }, (_, i) => i / 14);

/**
 * Planks numbered from the near end, with the ones in `gone` left out. The rolls are taken plank
 * by plank, so another roll in the loop changes the planks after it. A missing plank still takes
 * its rolls for ends and tone but not the one for its crack, so `gone` has an effect on later
 * planks too.
 */
const deck = (seed: number, span: Span, count: number, gone: number[] = []) => {
  const dice = new Dice(seed);
  const at = on(span);
  const planks = Array.from({ length: count }, (_, i) => {
    // A plank fills 0.8 of its share and leaves 0.2 as a gap. With 26 planks the first one goes
    // from 0 to 0.031 and the second one starts at 0.038.
    const [from, to] = [i / count, (i + 0.8) / count];
    // Both ends stick out past the edge by up to 12 per cent. `tilt` moves the left end one way
    // and the right end the other, so the plank lies a little askew but keeps its breadth.
    const [left, right, tilt] = [dice.roll(1, 1.12), dice.roll(1, 1.12), dice.roll(-0.12, 0.12) / count];
    const tone = dice.roll() < 0.5 ? darker(wood, dice.roll(0, 0.2)) : lighter(wood, dice.roll(0, 0.2));
    // How far the front face goes down from the near edge. `at` shrinks it with the distance, so
    // far planks look thinner.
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
  // The two beams come first and run 12 below the planks. The planks are then turned round,
  // because a near one has to lie over the front of the one behind it.
  return group(
    [-0.82, 0.82].map((side) =>
      sheet(ribbon(line(steps.map((part) => at(part, side, -12))), `16 ${16 / span.deep}`), darker(hemp, 0.4)),
    ),
    planks.toReversed(),
  );
};

/** The rope that one holds, and what ties it to the planks. */
const rail = (span: Span, side: number, high: number) => {
  // `side` is -1 or 1 for the left or right edge. The rope runs slightly outside, at 1.04, so it
  // stays clear of whoever stands on the planks.
  const at = on(span);
  // The rope sags by a fifth in the middle: 250 at the posts is 200 halfway.
  const dip = (part: number) => high * (1 - 0.2 * Math.sin(Math.PI * part));
  // From 0.05 to 0.93, so that no tie falls on a post.
  const ties = Array.from({ length: 11 }, (_, i) => (i + 0.6) / 11.4);
  return group(
    ties.map((part) => {
      // The same shrinking as in `on`, needed here because a ribbon's width doesn't pass through
      // `at`. The 1.5 added below keeps the far ties from getting too thin to see.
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
  // The seed decides how the post leans, so a post that appears in several pictures needs the same
  // one in each.
  const dice = new Dice(seed);
  // Only the upper points move with it, while the foot stays on 0. The rope round the neck takes
  // 0.8 of it, as it sits about 240 up a post of 300, and what is put on top takes all of it.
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
  /**
   * `man` also makes the shaded side from this colour, so one tone is enough.
   */
  coat: Colour;
  legs: Colour;
  /**
   * Only the face and, unless `hair` is given, the hair are taken from here. `man` empties body,
   * arms and whatever he holds, and sets scale and tilt itself, since his small body is drawn
   * anew.
   */
  who: Figure;
  /**
   * Goes with the head in place of any calmer mood. The gaze is to the right in the three that run
   * on the planks: they flee to the left and look back.
   */
  fear: Mood;
  /**
   * For hair that has to fly in the wind. It replaces the figure's hair as a whole, behind and
   * before.
   */
  hair?: Figure['hair'];
  /** Behind and before his body. */
  behind?: Pieces;
  /**
   * Drawn last, over coat and head, so a near arm or a shield belongs here and a far arm in
   * `behind`.
   */
  before?: Pieces;
}
/**
 * The sole lies 14 below 0, so a boot that stands is put at -14. At the knight's scale of 1.9 that
 * makes about 26, which is why his is put at y -26.
 */
const boot = (leather: Colour) =>
  group(
    sheet(cut('-12,-20! 12,-20! 14,6! 12,14! -28,14! -30,4 -14,-4!', 0.6), leather, { lift: 4, edge: 0.7 }),
    print(poly('-29,10 13,10 12,15 -28,15'), darker(leather, 0.5)),
  );
/** There is no breath left for a scream. */
const gasp = group(print(oval(-14, 88, 23, 21), '#3a1018'), print(oval(-13, 99, 13, 8), '#a8494f'));
/** Somebody who runs for his life, to the left and towards us: 260 high, his foot on 0. */
const man = ({ coat, legs, who, fear, hair = who.hair, behind, before }: Man) =>
  group(
    behind,
    // One foot has left the planks, the other one has only just come back to them.
    put({ x: 88, y: -56, turn: -74 }, boot('#3a2c2c')),
    sheet(ribbon('12,-106 38,-52 88,-58', '35 30 19'), darker(legs, 0.28), { lift: 4, edge: 0.5 }),
    put({ x: -34, y: -14 }, boot('#4c3a34')),
    sheet(ribbon('0,-106 -50,-82 -32,-24', '37 31 20'), legs, { lift: 6, edge: 0.7 }),
    sheet(
      cut('-56,-168! -34,-192 -4,-194 18,-174! 24,-134 36,-112 66,-92! 40,-84 14,-78! -14,-82 -32,-92! -44,-130', 0.8),
      coat,
      { lift: 8, edge: 0.7 },
    ),
    print(cut('-4,-194! 18,-174! 24,-134 36,-112 66,-92! 40,-84 14,-78! 8,-130', 0.8), darker(coat, 0.32), 0.65),
    sheet(ribbon('-42,-114 -10,-108 28,-120', '10'), '#5a4034', { lift: 3 }),
    put(
      { x: -40, y: -214, turn: -9, scale: 0.29 },
      standing({ ...who, scale: 1, tilt: 0, hair, behind: [], body: [], before: [] }, fear),
      gasp,
    ),
    before,
  );
/**
 * A sleeve along `points` with a hand on its end, for a figure too small for `arm`.
 */
const littleArm = (points: string, sleeve: Colour, skin: Colour) => {
  // The last point is the hand: '8,-174 46,-142 53,-176' puts it at 53,-176. The points must be
  // parted by single spaces, and there has to be at least one.
  const [x, y] = points.split(' ').at(-1)!.split(',').map(Number) as [number, number];
  return group(
    sheet(ribbon(points, '25 22 16'), sleeve, { lift: 6, edge: 0.6 }),
    sheet(oval(x, y, 10, 10), skin, { lift: 4, edge: 0.7 }),
  );
};

/**
 * The two pieces of the sword and the far arm go behind him, the near sleeve and the shield before
 * him. The shield comes after the sleeve and hides the end of it, so no hand is drawn there.
 */
const jasper = man({
  coat: '#4f8a52',
  legs: '#6a5244',
  who: jasperFigure(),
  fear: { brows: [24, 0], knit: 0.7, eyes: 1.5, gaze: [0.8, 0], smile: -0.9, open: 0.9 },
  behind: [
    sheet(ribbon('56,-192 76,-296', '11 10 0'), '#e4e8e6', { lift: 4, edge: 0.9 }),
    sheet(ribbon('38,-198 74,-190', '7') + ribbon('56,-196 51,-166', '7'), '#8a6a3a', { lift: 3 }),
    littleArm('8,-174 46,-142 53,-176', '#5f7f98', '#c98a62'),
  ],
  before: [
    sheet(ribbon('-42,-168 -64,-140 -70,-120', '25 21 16'), '#7394ac', { lift: 5 }),
    put(
      { x: -16, y: 20, turn: 8 },
      sheet(cut('-92,-186! -58,-196 -22,-186! -22,-140 -34,-112 -57,-92! -82,-112 -92,-140', 0.8), '#e0b04c', {
        lift: 9,
        edge: 0.8,
      }),
      print(cut('-84,-179! -58,-187 -30,-179! -30,-141 -39,-118 -57,-103! -76,-118 -84,-141', 0.8), '#4f8a52'),
      print(cut('-57,-187! -30,-179! -30,-141 -39,-118 -57,-103!', 0.8), '#376a42'),
    ),
  ],
});
const old = fisherFigure();
/**
 * His far hand ends at 62,-116 and the bow is put at 64,-116, so he seems to hold it. If one of
 * them moves, the other has to follow.
 */
const fisher = man({
  coat: '#a8814e',
  legs: '#5c5a50',
  who: old,
  fear: { brows: [34, -2], knit: 0.4, eyes: 1.8, gaze: [0.9, 0], smile: -0.5, open: 1, wide: 1.1 },
  behind: [
    put({ x: 64, y: -116, turn: 78 }, pen('M10-120Q-30 0 10 120', '#9a5c30', 8), pen('M10-120L10 120', '#f0ead0', 2)),
    littleArm('8,-174 46,-150 62,-116', '#66704a', '#cf9872'),
  ],
  before: [
    put(
      { y: 20 },
      sheet(cut('-60,-176! -44,-190 -8,-192 18,-176! 6,-162 -6,-168! -18,-154 -30,-166! -44,-154', 0.6), '#4a3026', {
        lift: 5,
        edge: 0.6,
      }),
    ),
    littleArm('-40,-166 -62,-134 -96,-152', '#7c875a', '#cf9872'),
  ],
});
/**
 * His usual hair hangs down, so he brings his own: it streams off to the right as far as x 380,
 * which is about 110 once the head is made 0.29 as large. That also drops the shadows under his
 * eyes, which belong to the hair he usually has.
 */
const tunes = man({
  coat: '#77588c',
  legs: '#3f3a56',
  who: tunesFigure(),
  fear: { brows: [26, 6], eyes: 1.6, gaze: [1, 0], smile: -0.6, open: 1, wide: 0.8 },
  hair: {
    behind: sheet(
      cut(
        '-84,40! -98,-40 -70,-116 0,-146 80,-126 170,-130 270,-176 380,-160! 320,-110 370,-60! 270,-50 310,20! 200,10 190,90! 90,70 40,110!',
        0.9,
      ),
      '#221c30',
      { lift: 6, edge: 0.8 },
    ),
    before: [
      sheet(
        cut(
          '-88,50! -100,-40 -74,-116 -10,-148 60,-140 130,-110 200,-110! 150,-70 170,-20! 100,0 84,40! 72,-30 40,-84 0,-104! -40,-80 -70,-30!',
          0.8,
        ),
        '#2c2540',
        { lift: 6, edge: 0.8 },
      ),
      print(ribbon('-10,-134 60,-118 130,-90', '0 15 0') + ribbon('-14,-128 -70,-90 -86,0', '0 14 0'), '#5c5280'),
    ],
  },
  behind: littleArm('8,-174 46,-180 66,-214', '#5f4672', '#dcc0b2'),
  before: littleArm('-42,-168 -78,-160 -104,-190', '#87689c', '#dcc0b2'),
});

/** Sir Brash, 460 high: a house that has decided to move. */
const frightened: Mood = { brows: [6, 12], knit: 0.8, eyes: 1.4, squint: 0, gaze: [0.9, 0] };
/**
 * The mood is written over the one in `looks.scowl` and given to `standing` once more below, so a
 * change belongs in `frightened` and not in one of the two places.
 */
const chased = brash({ ...looks.scowl, mood: frightened });
/**
 * Cloak and legs come first, and the upper half of the standing figure lies over them. It is cut
 * off along a ragged edge at about 520, which at scale 0.42 is 218 below its 0 at y -394, so near
 * -176. The thighs begin at -206 and -226 and are covered there; a higher cut would show where
 * they start. Sword and arm come last.
 */
const knight = group(
  // The cloak needs more room than the bridge has.
  sheet(
    cut(
      `-40,-330! ${leafEdge(3, '60,-330 120,-316 170,-290 214,-246', 18)} ${leafEdge(5, '214,-246 190,-210 150,-180 110,-140', 24)} 20,-150!`,
      0.7,
    ),
    darker(winter, 0.14),
    { lift: 12, edge: 0.9 },
  ),
  ['40,-300 120,-270 186,-240', '40,-260 100,-230 150,-196'].map((fold) =>
    print(ribbon(fold, '0 16 0'), darker(winter, 0.4), 0.7),
  ),
  put({ x: 168, y: -122, turn: -72, scale: 1.9 }, boot('#3a2d30')),
  sheet(ribbon('26,-206 76,-118 166,-124', '64 56 38'), '#3b3645', { lift: 6, edge: 0.6 }),
  put({ x: -58, y: -26, scale: 1.9 }, boot('#51403c')),
  sheet(ribbon('20,-226 -78,-158 -54,-44', '76 62 40'), '#4f4a5c', { lift: 8, edge: 0.8 }),
  put(
    { x: -22, y: -394, turn: -11, scale: 0.42 },
    within(
      cut(`-600,-300! 600,-300! 600,430! ${leafEdge(8, '400,430 180,500 0,520 -180,500 -420,420', 30)} -600,400!`, 0.6),
      standing({ ...chased, scale: 1, body: put({ y: -36 }, chased.body) }, frightened),
    ),
  ),
  // The greatsword has just been over somebody's head.
  sheet(poly('-180,-392 -160,-398 -206,-588 -224,-614 -228,-582'), '#eef0ea', { lift: 8, edge: 1 }),
  print(poly('-170,-395 -160,-398 -206,-588 -224,-614'), '#98a3a0', 0.8),
  sheet(ribbon('-204,-380 -134,-402', '14 14'), '#e0b45c', { lift: 5, edge: 0.8 }),
  sheet(ribbon('-169,-390 -148,-318', '13 13') + oval(-146, -312, 10), '#7a5032', { lift: 4 }),
  put(
    { scale: 0.5 },
    arm('-124,-600 -268,-520 -306,-600', 'hold', { skin: '#cf9670', sleeve: '#5b5564', thick: 1.5, holds: [] }),
  ),
);

/** He who runs beside us, his eyes on 0. It can't be, and yet she is beside him. */
const outrun: Mood = { brows: [22, 20], eyes: 1.5, squint: 0, gaze: [0.9, 0] };
/**
 * As with `chased`, the mood is given both here and to `standing`.
 */
const outrunner = brash({ ...looks.scowl, mood: outrun });
/**
 * Cloak and strands lie behind him and stream to the left, since he runs to the right. His face
 * gets its lamp from the right, because the light in `bridge_b` is at x 1330 and he is put at 310.
 * The sword's 0.6 shortens the blade from 670 to 402 and leaves guard and grip as they are.
 */
const beside = put(
  { turn: 12, scale: 0.84 },
  // The wind has his cloak and his hair.
  sheet(
    cut(
      `-120,190! ${leafEdge(3, '-200,110 -330,90 -470,120 -640,90', 34)} ${leafEdge(6, '-640,90 -560,230 -600,360 -480,470 -300,560', 44)} -100,500!`,
      0.7,
    ),
    darker(winter, 0.1),
    { lift: 12, edge: 0.9 },
  ),
  [
    ['0,-130 -90,-134 -180,-108 -262,-98', '40 40 22 0', '#9b733c'],
    ['-40,-90 -120,-100 -190,-80 -246,-78', '40 36 20 0', '#c39c58'],
    ['-70,-50 -140,-60 -210,-44 -290,-40', '44 38 20 0', '#9b733c'],
    ['-80,-20 -140,-24 -200,-8 -258,-6', '36 32 18 0', '#d2af6c'],
    ['-80,20 -150,20 -214,36 -284,36', '44 36 20 0', '#9b733c'],
    ['-90,50 -150,56 -200,72 -248,76', '36 30 16 0', '#c39c58'],
  ].map(([way, wide, tone]) => sheet(ribbon(way!, wide!), tone!, { lift: 5, edge: 0.7 })),
  standing({ ...outrunner, face: { ...outrunner.face, lamp: 'right' }, scale: 1, tilt: 0 }, outrun),
  arm('190,280 330,440 246,318', 'hold', {
    skin: '#c48c68',
    sleeve: '#4a4250',
    covers: 0.86,
    thick: 1.4,
    holds: put({ y: -96 }, greatsword(0.6)),
    lean: -2,
  }),
);

// Who runs after them

const fur = '#665d50';
/**
 * `open` pushes the lower jaw down, together with its teeth and the red inside, while the skull
 * and the upper fangs stay where they are. With 14 the jaw's corners lie at 58, with 20 at 64. The
 * jaw is drawn before the skull, which hides where it hangs.
 */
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
/**
 * The line comes back to -92,10, where it began, so the fringe closes round the head. `hunter` and
 * `sinks` share it and make it larger or smaller themselves.
 */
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
/**
 * Roots that hang from `top` towards `low`, one for about every 70 units: from -280 to 2200 that
 * makes 35.
 */
const tangle = (seed: number, from: number, to: number, top: number, low: number, colour: Colour) => {
  const dice = new Dice(seed);
  return Array.from({ length: Math.round((to - from) / 70) }, (_, i) => {
    // 24 either way is less than half the distance to the next one, so the roots keep their order
    // and don't fall on each other at the top.
    const x = from + i * 70 + dice.roll(-24, 24);
    // Between 0.4 and 0.95 of the way down, so the lengths differ and none of them reaches `low`,
    // where the water begins.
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
/**
 * `low` is the water line, and the mist lies along it to soften the edge of the bank. `glint` is
 * given to `water`; the two calls pass an x near their own light, 420 with the sun at 330 and 1300
 * with the lamp at 1330.
 */
const river = (low: number, glint: number) =>
  group(
    sheet(`M-300 ${low}H2220V1300H-300Z`, mud, { lift: 4 }),
    water(8, low + 6, mud, '#f2efc0', glint),
    mist(low, 34, '#d9dca4', 0.55),
  );
/**
 * `x` and `y` say where the tree stands. It is drawn before the bank, with `y` a little below the
 * bank's top, so the grass hides its foot.
 */
const drowned = (seed: number, x: number, y: number, height: number, thick: number, lean = 0) =>
  sheet(bareTree(seed, { x, y, height, thick, lean, forks: 4, spread: 0.9 }), '#7c7c50', { lift: 10, edge: 0.5 });

// Looking back

const back: Span = { near: [700, 716], far: [1500, 410], wide: 340, deep: 2.6, sag: 26 };
/**
 * Whatever stands on or hangs from this bridge asks this one function, the wreck and the stubs
 * included.
 */
const at = on(back);
/**
 * It has to fit the posts: the near ones end at 746 - 294 = 452, and the rope arrives at 716 - 250
 * = 466, just below their heads.
 */
const high = 250;
/**
 * Puts somebody whose foot is on 0 onto the planks. `size` is chosen by hand and not taken from
 * the `Span`: at 0.49 the planks have shrunk to about 0.56, yet Jasper is put there at 1, so that
 * his face can still be read. Whoever is moved along needs a new size as well.
 */
const stand = (along: number, size: number, who: Piece, across = 0) => {
  const [x, y] = at(along, across);
  return put({ x, y, scale: size }, who);
};
/**
 * Just outside the planks, at x 1428 and 1572. The scale of 0.4 is close to 1 / 2.6, the shrinking
 * at the far end, and can't come from `at`, which gives only a place.
 */
const farPosts = [-1.1, 1.1].map((side, i) => {
  const [x, y] = at(1, side);
  return put({ x, y: y + 4, scale: 0.4 }, post(i + 5));
});
/**
 * The foot is set 30 below the end of the bridge, into the grass, so the post must come after
 * `shore`. `stub` counts on the same place.
 */
const nearPost = (side: -1 | 1, more?: Pieces) => {
  const [x, y] = at(0, side * 1.1);
  return put({ x, y: y + 30, scale: 0.98 }, post(side + 3, more));
};
const frogHere = put({ scale: 0.86 }, frog);
/**
 * The earth lies 10 to 14 lower than the grass and shows as a dark rim along the water. In the
 * stage this comes after the bridge, as it has to cover the near ends of beams and planks.
 */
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
/**
 * What the pictures that look back have in common, listed from far to near: trees, bank, rushes,
 * river. The bank hides the feet of the trees and the river hides the foot of the bank, so the
 * order can't be changed freely.
 */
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
/**
 * Rushes and beards at both sides only: from 330 to 1560 the view stays open for those who run.
 */
const frame = group(
  rushes(8, { x: -40, y: 760, width: 300, height: 250 }, 20, '#75803a'),
  rushes(9, { x: 1640, y: 860, width: 320, height: 280 }, 22, '#75803a'),
  beards(3, -80, 330, 210, '#8d9450'),
  beards(4, 1560, 2010, 190, '#808848'),
);
/**
 * Comes last in the stage, so that its light falls on people and grass as well as on the country.
 */
const daylight = group(
  lamp(...sun, 1500, '#fbffdc', 1),
  lamp(1500, 330, 800, '#f0f4c4', 0.55),
  dust(4, 900, 330, 620, 60, '#fbffe0'),
);
const dark = '#a8a88a';

/**
 * The left rope comes before the runners and the right one after them, so they run between the
 * two. They are listed from far to near, with the worg at 0.95 first, because a nearer one may
 * cover a farther one. Plank 9 of 26 is missing: its gap begins at 0.35, between the fisher at
 * 0.26 and Jasper at 0.49. The knight is nearly across and comes even after the near posts.
 */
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
    stand(0.74, 0.86, tunes, 0),
    stand(0.49, 1, jasper, -0.05),
    stand(0.26, 1.2, fisher, 0.1),
    rail(back, 1, high),
    shore,
    nearPost(-1, frogHere),
    nearPost(1),
    stand(0.04, 0.98, knight, -0.3),
    frame,
    daylight,
  ],
});

/** What is left of it hangs from the far posts, like a ladder for whoever likes mud. */
const wreck = () => {
  // Its own dice, so the wreck looks the same in both pictures that show it.
  const dice = new Dice(12);
  // The same 1.04 as in `rail`: the ropes hang where they were tied, at x 1432 and 1568.
  const [[lx, ly], [rx, ry]] = [at(1, -1.04), at(1, 1.04)];
  // Eleven planks below each other, from y 430 to 584. The sine bends the ladder to the left, by
  // 26 at most and a little past the middle, and the dice add up to 4 either way.
  const fall = Array.from({ length: 11 }, (_, i) => {
    const part = (i + 0.5) / 11;
    return [ly + 12 + part * 170, Math.sin(part * 2.6) * -26 + dice.roll(-4, 4), dice.roll(-7, 7)] as const;
  });
  // Begins 92 above the end of the bridge, about where the rope used to reach the far post, and
  // sways to the left on its way down. `end` is the x of its loose tip.
  const rope = (x: number, y: number, end: number) =>
    sheet(
      ribbon(
        `${x},${y - 92} ${x - 6},${y - 30} ${x - 14},${y + 60} ${x - 30},${y + 130} ${end},${y + 186}`,
        '7 7 8 8 5',
      ),
      hemp,
      { lift: 5, edge: 0.8 },
    );
  // The left rope lies behind the planks and the right one before them. Plank 4 is missing, and
  // plank 7 hangs askew at 34 degrees where the others turn by 7 at most.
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
  // The same point as in `nearPost`, with the same 30 added below. The rope starts at -232, near
  // the ring round the post's neck, and its last 30 units fray into four threads.
  const [x, y] = at(0, side * 1.1);
  return put(
    { x, y: y + 30 },
    sheet(ribbon('10,-232 52,-214 66,-150 58,-96', '16 16 15 15'), hemp, { lift: 7, edge: 0.8 }),
    [-9, -3, 3, 9].map((way) =>
      sheet(ribbon(`${58 + way * 0.5},-100 ${57 + way * 1.6},-70`, '5 0'), lighter(hemp, 0.25), { lift: 2 }),
    ),
  );
};
/**
 * The country with its bridge gone. `aside` moves the far posts and the wreck together and nothing
 * else. Whatever is in `more` comes after the wreck but before the shore, so the grass in front
 * can cover it.
 */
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

/**
 * Turns and enlarges a whole picture about one point: the inner `put` brings 1020,520 to 0, and
 * the outer one sets that point down at 960,500. Air and stage both have to pass through it, or
 * the sky would part from the land.
 */
const tilted = (...pieces: Pieces[]) =>
  put({ x: 960, y: 500, turn: -8, scale: 1.26 }, put({ x: -1020, y: -520 }, pieces));
/**
 * The three worgs are put at y 560 and 590, below the water line at 548, and the largest comes
 * nearly at the front. The daylight stays outside `tilted` and keeps its place.
 */
export const bridge_cut_1 = backdrop({
  dark,
  back: tilted(greenAir(3, sun, 410)),
  stage: [
    tilted(
      cutOff(
        44,
        put({ x: 1600, y: 560, scale: 0.66 }, sinks(14)),
        put({ x: 1060, y: 590, scale: 1.5 }, sinks(-10)),
        put({ x: 330, y: 560, scale: 0.6 }, sinks(8, false)),
      ),
    ),
    daylight,
  ],
});

/**
 * With `aside` 0 the far posts stand where they do in `bridge_bra`, and the worg at x 1530 is
 * between them, at 1428 and 1572.
 */
export const bridge_cut_2 = backdrop({
  dark,
  back: greenAir(3, sun, 410),
  // It stands where the bridge began, and has time.
  stage: [cutOff(0, put({ x: 1530, y: 430, scale: 0.76 }, facingWorg({ fur: '#5a5f5a', gape: 0.2 }))), daylight],
});

// Running towards it

const ahead: Span = { near: [960, 760], far: [960, 404], wide: 620, deep: 4.6, sag: 60 };
/**
 * A post at a point that is already worked out. Unlike `nearPost` it adds nothing to y, so the
 * caller has to set the foot into the grass, as the near pair does with 790 where the bridge
 * begins at 760.
 */
const gate = ([x, y]: Point, scale: number, seed: number, more?: Pieces) => put({ x, y, scale }, post(seed, more));
/**
 * The bridge seen straight on: both ends have x 960, so left and right mirror each other.
 */
const towards = on(ahead);
/** Everything runs towards one point, and so does the air. */
const streaks = () => {
  // Three kinds of roll are taken for a streak, first the angle, then both distances, then the
  // breadth. Another order would give other streaks.
  const dice = new Dice(5);
  return Array.from({ length: 56 }, (_, i) => {
    // One streak for each 56th of the circle, shifted by less than a third of a step, so two
    // neighbours can't cross.
    const angle = ((i + dice.roll(-0.3, 0.3)) / 56) * Math.PI * 2;
    // The inner end stays at least 480 away from the middle, which keeps the far end of the bridge
    // clear. `half` is half the breadth as an angle.
    const [from, to, half] = [dice.roll(480, 720), dice.roll(1100, 1400), dice.roll(0.006, 0.016)];
    // Goes `out` from 960,390 in the direction of the streak, with `way` as a small turn to one
    // side. The 0.8 flattens the circle, as the picture is broader than high.
    const point = (out: number, way = 0): Point => [
      960 + Math.cos(angle + way) * out,
      390 + Math.sin(angle + way) * out * 0.8,
    ];
    // A thin wedge with its tip towards the middle: at 1400 out and with 0.016 to either side, its
    // other end is about 45 across.
    return print(poly([point(from), point(to, half), point(to, -half)]), '#fdffe4', 0.7);
  });
};
/**
 * Nobody is on the planks here, so both ropes can follow the deck directly. Grass and path then
 * cover its near end, and the near posts stand on top of them. The streaks come before the runner,
 * so none of them crosses his face, and the light comes after him. `rush` gets 960,390 as its
 * middle, the same point the streaks are drawn from: if one changes, the other must change with
 * it.
 */
export const bridge_b = rush(
  backdrop({
    dark,
    back: greenAir(7, [1330, 214], 404),
    stage: [
      drowned(21, 772, 406, 560, 34, -4),
      bank(8, 404, 520),
      sheet(cut('928,398! 992,398! 1010,410! 910,410!'), '#d6cf92', { lift: 2 }),
      rushes(13, { x: 650, y: 408, width: 210, height: 80 }, 22, '#8c9247'),
      rushes(14, { x: 1080, y: 408, width: 130, height: 80 }, 12, '#8c9247'),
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
      gate([towards(0, -1.12)[0], 790], 1.25, 4),
      gate([towards(0, 1.12)[0], 790], 1.25, 2, put({ scale: 0.86 }, frog)),
      turf(6, { x: -20, y: 780, width: 1900, height: 300 }, 36, darker(grass, 0.16)),
      streaks(),
      put({ x: 310, y: 318 }, beside),
      glow(960, 380, 300, '#fbffdc', 0.35),
      lamp(1330, 214, 1400, '#fbffdc', 1),
      lamp(960, 400, 900, '#f6fad0', 0.7),
    ],
  }),
  [960, 390],
  430,
  { at: [400, 300], wide: 300, high: 330 },
);
