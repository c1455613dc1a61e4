/*
 * Paints a camp inside a ring of rocks in low morning sun, twice: in full colour, and drained of
 * it except for one bird's breast. The figures are drawn around their own zero, and rest places
 * them with put. It takes a wrapper called fade, which is plain group or drained, and passes
 * nearly everything through it. The same argument also decides whether the birds are seen from the
 * side or face us. Both pictures are built while the module loads.
 */
import { type Colour, darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { ground } from '../../kit/land';
import { dust, fallOfLight, glow, lamp, mist, shaft } from '../../kit/light';
import { drained, firs, turf } from '../../kit/outpost';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { ringOfRocks } from '../../kit/wood';

// The ring of rocks on the next morning. The birds have come early, and none of them sings.

const sun = [664, 244] as const;

/** From the side, looking to the right: 110 long, standing on 0. */
const bird = (back: Colour, breast: Colour) =>
  group(
    pen('M-4-8V1M10-8V1', '#4a3a40', 4),
    sheet(cut('-34,-22! -78,-14 -82,-2! -60,-2 -24,-10!', 0.6), darker(back, 0.2), { lift: 4 }),
    sheet(cut('-44,-22 -22,-46 6,-58 12,-76 32,-82 48,-70 48,-46 40,-20 18,-6 -14,-7', 0.9), back, {
      lift: 7,
      edge: 0.9,
    }),
    print(cut('46,-60! 49,-44 40,-20 18,-7 -8,-8! 14,-24 24,-46', 0.9), breast),
    sheet(cut('-50,-18! -28,-44 0,-48 14,-34 4,-18 -20,-12', 0.9), darker(back, 0.16), { lift: 4, edge: 0.6 }),
    sheet(poly('46,-72 66,-62 47,-58'), '#e0a040', { lift: 3, edge: 0.8 }),
    print(oval(34, -68, 5), '#241c2a'),
    print(oval(32.5, -70, 1.7), '#ffffff'),
  );

/** The same bird has turned its head, and looks at us. `fade` spares its breast. */
const watcher = (back: Colour, breast: Colour, fade: (...pieces: Pieces[]) => Piece = group) =>
  group(
    fade(
      pen('M-4-8V1M10-8V1', '#4a3a40', 4),
      sheet(cut('-34,-22! -84,-12 -88,2! -62,-1 -24,-10!', 0.6), darker(back, 0.3), { lift: 4, edge: 0.7 }),
      sheet(cut('-44,-22 -22,-46 6,-58 40,-60 52,-44 42,-20 18,-6 -14,-7', 0.9), back, { lift: 7, edge: 0.9 }),
    ),
    print(cut('4,-52! 44,-56! 51,-42 41,-20 18,-7 -6,-8! 8,-26', 0.9), breast),
    fade(
      sheet(cut('-50,-18! -30,-42 -6,-46 8,-34 0,-18 -22,-12', 0.9), darker(back, 0.24), { lift: 4, edge: 0.6 }),
      sheet(oval(24, -68, 25, 22), back, { lift: 6, edge: 0.9 }),
      print(oval(14, -71, 7) + oval(34, -71, 7), '#fdfdf4'),
      print(oval(14, -70, 4.4) + oval(34, -70, 4.4), '#1c1420'),
      sheet(poly('16,-65 24,-69 32,-65 24,-48'), '#f0b050', { lift: 4, edge: 0.9 }),
    ),
  );

/**
 * Birds that lose their colour with the rest, breast included, since rest puts this whole list
 * inside fade. The robin is therefore not in it. The size goes to put as its scale, and a bird at
 * x 940 or beyond is turned round to face the middle.
 */
const perches: [x: number, y: number, size: number, back: Colour, breast: Colour][] = [
  [268, 290, 1, '#6f859c', '#c8ccc8'],
];

/** Somebody under a blanket, of whom one sees only his curls: 400 long, on 0. */
const heap = (blanket: Colour, patch: Colour, hair: Colour) => {
  // Used twice, as the blanket itself and as the bounds for its folds and patch, so a change here
  // carries both along.
  const shape = cut(
    '-150,10! -164,-20 -150,-60 -118,-82! -84,-74 -60,-92 -20,-100 14,-80! 40,-60 78,-82 112,-74! 136,-44 160,-30 192,-24! 204,14! 60,8 -60,16',
    0.7,
  );
  // The order is that of the layers: mat, bundle, curls, then the blanket, which has to come after
  // the hair to cover its lower edge. Shadow, seam and folds are worked out from the blanket's
  // colour, so another blanket needs only one new value.
  return group(
    sheet(cut('-216,14! -222,-4 -180,-12 180,-12 216,0 214,18!', 0.6), darker('#d8c8a4', 0.12), { lift: 6, edge: 0.8 }),
    // What he has under his head.
    sheet(cut('-214,-2! -222,-30 -196,-44 -140,-40 -120,-6!', 0.9), '#c09468', { lift: 7, edge: 0.9 }),
    pen('M-196-38Q-186-22-194-6', '#7c5440', 5),
    sheet(oval(-150, -56, 30, 25) + oval(-172, -44, 20, 18) + oval(-132, -72, 18, 16), hair, { lift: 7, edge: 0.8 }),
    sheet(shape, blanket, { lift: 13, edge: 0.9 }),
    within(
      shape,
      print(cut('-160,14! -110,-30 -40,-18 30,-30 90,-18 140,-20 200,-22! 206,16!', 0.9), darker(blanket, 0.24), 0.7),
      pen('M-170-8Q-60 4 20-8T210-2', lighter(blanket, 0.5), 6),
      put({ x: 60, y: -34, turn: 9 }, print(poly('-20,-16 20,-18 22,14 -18,16'), patch)),
      pen(
        'M-118-80Q-96-44-116 6M14-80Q-14-46 0-6M-60-90Q-44-70-50-50M112-74Q96-48 108-16',
        darker(blanket, 0.36),
        4,
        0.7,
      ),
    ),
  );
};

/** Whoever has such boots puts them where he can reach them. */
const boot = group(
  sheet(cut('-16,-74! 18,-76! 18,-30 54,-18 60,0! -18,0!', 0.8), '#6a5048', { lift: 9, edge: 0.9 }),
  sheet(cut('-24,-58! -20,-86 0,-80 22,-88 26,-58! 14,-52 0,-60 -12,-50!', 0.8), '#dcd6cc', { lift: 6, edge: 0.9 }),
  print(rect(-18, -7, 77, 7), '#3a2a2c'),
);

/** He sleeps on his back with his mouth open, and the blanket is too short for him: 430 long, on 0. */
const sleeper = (blanket: Colour, hair: Colour) => {
  // Shared by feet, face, ear and hand. The first foot gets a darker shade of it, so that the
  // second, 26 further right and overlapping it, stands out.
  const skin = '#dca584';
  // It ends at x 194 while the feet reach 240, which is what makes it too short. The first fold
  // line starts from the peak at 84,-104, so the two belong together.
  const shape = cut(
    '-128,14! -138,-30 -116,-64 -64,-84 -8,-74 36,-58 84,-104 108,-100 136,-60 164,-40 188,-34! 194,-8 184,14!',
    0.9,
  );
  // Feet and head come before the blanket, which hides where they would join the body; the sleeve
  // and hand come after it and lie on top. The head has its own zero at -176,-54, so the mouth's
  // corner at 36,-28 ends up at -140,-82.
  return group(
    sheet(cut('-250,18! -256,-2 -200,-10 200,-10 246,2 242,20!', 0.6), '#c4b48e', { lift: 6, edge: 0.8 }),
    sheet(cut('-246,2! -258,-28 -232,-44 -150,-40 -118,-12 -122,6!', 0.9), '#f2ead8', { lift: 8, edge: 0.9 }),
    // Feet, with the toes up.
    [0, 1].map((i) =>
      sheet(
        cut(
          `${178 + i * 26},4! ${180 + i * 26},-30 ${176 + i * 26},-62 ${186 + i * 26},-76 ${198 + i * 26},-70 ${204 + i * 26},-30 ${214 + i * 26},-6 ${206 + i * 26},6!`,
          0.9,
        ),
        i ? skin : darker(skin, 0.16),
        { lift: 6, edge: 0.9 },
      ),
    ),
    put(
      { x: -176, y: -54 },
      sheet(
        cut('-28,-18 -4,-34 14,-32! 22,-48 32,-32! 40,-30! 36,-22! 46,-20 50,-4 40,12 66,30! 20,36 -20,26', 0.8),
        skin,
        {
          lift: 8,
          edge: 0.9,
        },
      ),
      print(cut('36,-28! 46,-22! 34,-16!'), '#6a2c34'),
      pen('M2-20Q6-10 14-14', '#4a2430', 4.5),
      pen('M-8-26L-2-12', darker(hair, 0.2), 5),
      // It is long, and has slipped over the pillow.
      sheet(cut('-4,-38! -34,-42 -54,-16 -60,20 -84,48 -96,70! -50,72 -20,60 6,34! -4,10 4,2! -14,-8!', 0.8), hair, {
        lift: 7,
        edge: 0.8,
      }),
      sheet(oval(8, 8, 8, 10), darker(skin, 0.1), { lift: 4 }),
    ),
    sheet(shape, blanket, { lift: 13, edge: 0.9 }),
    within(
      shape,
      print(cut('-140,16! -90,-24 -20,-22 50,-24 96,-56 120,-20 200,-14! 200,16!', 0.9), darker(blanket, 0.24), 0.7),
      pen('M84-104Q70-50 88 8M20-62Q4-30 16 8', darker(blanket, 0.36), 4, 0.7),
      sheet(cut('-150,20! -150,-30 -116,-76 -84,-90! -104,-50 -108,20!', 0.9), lighter(blanket, 0.5), { lift: 5 }),
    ),
    // One arm has stayed outside.
    sheet(ribbon('-96,-62 -50,-46 -8,-66', '30 25 19'), '#ece4d4', { lift: 8, edge: 0.9 }),
    sheet(cut('-14,-78! 8,-86 30,-76 34,-64 10,-58 -8,-58!', 0.9), skin, { lift: 6, edge: 0.9 }),
  );
};

/** Fisher has been up for an hour, and has folded his. */
const folded = group(
  sheet(cut('-70,10! -76,-16 -60,-24! 62,-24! 76,-14 70,10!', 0.8), darker('#b8a684', 0.14), { lift: 9, edge: 0.8 }),
  sheet(cut('-64,-18! -72,-36 -56,-46! 58,-46! 70,-34 64,-18!', 0.8), '#c8b694', { lift: 7, edge: 0.9 }),
  pen('M-58-20H60M-62 8H64', darker('#b8a684', 0.4), 3, 0.6),
);

/** What she has slept in, and has just crept out of. */
const sack = group(
  sheet(cut('-120,14! -140,-10 -116,-34 -40,-30 40,-38 120,-30 160,-38! 152,-14 166,8! 60,22 -60,22', 0.9), '#dcae70', {
    lift: 11,
    edge: 0.9,
  }),
  print(cut('-70,22! -10,2 60,-6 154,-10! 166,8! 60,22', 0.9), '#9a6c40', 0.6),
  pen('M-34-28Q-14-8-28 16M26-36Q42-14 32 18M100-32Q114-10 104 12', '#9a6c40', 4, 0.8),
  sheet(cut('-128,12! -176,-6 -186,-34! -130,-44 -84,-30! -96,-8', 0.9), '#f0c88c', { lift: 8, edge: 0.9 }),
  print(cut('-122,6! -160,-10 -170,-28! -128,-34 -98,-24! -104,-6', 0.9), '#6a4840'),
  sheet(poly('40,-30 84,-34 92,-2 48,2'), '#c0603c', { lift: 3 }),
  pen('M46-24L86-6M80-28L54-2', '#f0d8a8', 3.5),
);

/** `fade` takes the colours from everything but one robin. */
const rest = (fade: (...pieces: Pieces[]) => Piece = group) => {
  // Compares the function itself. A wrapper that merely calls drained would take the colours away
  // but leave the birds in profile, and the robin with its duller breast.
  const seen = fade === drained;
  // The robin stands between two faded groups on the stage, because wrapping it whole would cost
  // it its red; in the drained picture watcher fades its body and spares the breast. The shafts
  // leave the sun 16 wide and open towards y 1000. In the later strips, the third number pushes
  // the foot sideways, away from the sun at x 664: negative to its left, positive to its right.
  // The first goes from 380 to 500 at y 500 down to 20 to 200 at y 750.
  return backdrop({
    dark: seen ? '#b0b0b0' : '#a4b4cc',
    back: fade(
      print(rect(0, 0, 1920, 480), { colours: ['#6fa6cc', '#a8d0dc', '#ffe6bc', '#ffdca8'] }),
      glow(...sun, 560, '#ffe8b0', 0.7),
      print(oval(...sun, 50), '#fffdf0'),
      sheet(firs(9, -40, 1980, 400, 230), '#a4c4c8', { lift: 3 }),
      mist(380, 120, '#fff0d0', 0.6),
      sheet(firs(4, -40, 1980, 450, 300), '#6f9ca0', { lift: 4 }),
      glow(...sun, 240, '#ffedb8', 0.6),
      print(oval(...sun, 46), '#fffdf0', 0.85),
      mist(430, 110, '#f6ecd4', 0.8),
    ),
    stage: [
      fade(
        sheet(ground(4, 440, 5), '#9cba88', { lift: 6 }),
        mist(450, 60, '#fff4d8', 0.6),
        // The sun comes in low between them.
        [
          [330, 560],
          [760, 930],
          [1120, 1290],
          [1560, 1760],
        ].map(([from, to]) =>
          shaft(poly(`${sun[0] - 8},${sun[1]} ${sun[0] + 8},${sun[1]} ${to},1000 ${from},1000`), '#fff0c0', 0.5),
        ),
        ringOfRocks('#a8b0ba', '#7c9c5c'),
        perches.map(([x, y, scale, back, breast]) =>
          put({ x, y, scale, stretch: x < 940 ? 1 : -1 }, (seen ? watcher : bird)(back, breast)),
        ),
      ),
      put(
        { x: 1486, y: 294, scale: 1.1, stretch: -1 },
        seen ? watcher('#86603c', '#e8482c', drained) : bird('#7c6450', '#c4664c'),
      ),
      fade(
        [
          [440, 500, -330],
          [600, 472, -120],
          [760, 456, 90],
          [1050, 450, 300],
          [1200, 456, 380],
          [1345, 470, 460],
          [1500, 496, 500],
        ].map(([x, y, way]) =>
          fallOfLight(
            poly(`${x! - 60},${y} ${x! + 60},${y} ${x! + way! + 90},${y! + 250} ${x! + way! - 90},${y! + 250}`),
            '#6c86b4',
            0.36,
          ),
        ),
        turf(8, { x: 20, y: 650, width: 1880, height: 380 }, 90, '#c4d8b8'),
        put({ x: 690, y: 520 }, heap('#7f9c6c', '#c8b88c', '#6e3a28')),
        put({ x: 560, y: 556, scale: 1.06 }, boot),
        put({ x: 612, y: 564, scale: 1.06 }, boot),
        put({ x: 1440, y: 584, stretch: -1, scale: 1.16 }, sleeper('#8a78b0', '#2c2230')),
        put({ x: 430, y: 592, scale: 1.08 }, folded),
        put({ x: 940, y: 580 }, sack),
        lamp(...sun, 1300, '#fff0cc', 1),
        lamp(1000, 700, 1000, '#fff8e4', 0.6),
        dust(6, 800, 380, 500, 70, '#fffbe6'),
      ),
    ],
  });
};

/**
 * Without an argument fade is group, so the colours stay. Positions and seeds are the same as in
 * the drained picture, so the two match apart from colour and the birds' pose.
 */
export const forest_rest_d = rest();
/** As the amulet shows it. Now they look at her. */
export const forest_rest_g = rest(drained);
