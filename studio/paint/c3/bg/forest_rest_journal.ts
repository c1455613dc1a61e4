import { hand } from '../../kit/figure/arm';
import { closedJournal } from '../../kit/belongings';
import { type Colour, darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { cutout } from '../../kit/cutout';
import { pinchingHand } from '../../kit/figure/hands';
import { ground } from '../../kit/land';
import { dust, lamp, mist } from '../../kit/light';
import { drained, firs, turf } from '../../kit/outpost';
import { portalSigns } from '../../kit/portal_signs';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet } from '../../kit/sheet';
import { ringOfRocks } from '../../kit/wood';
import { handwriting, words } from '../../kit/words';

// Five signs out of a dream, drawn before they could fade. Somebody looks on, and has a red breast.

const leather = '#6a3048';
const paper = '#f6ead0';
const skin = '#dba585';
const ink = '#3a2440';
const ember = '#e2331c';

/** A sign as she draws it: quickly, and some lines twice. */
const inked = (i: number, colour: Colour) =>
  put(
    { turn: [-3, 4, -2, 5, -4][i] },
    pen(portalSigns[i]!, colour, 6.5),
    put({ x: 2.5, y: -2, turn: 2.5 }, pen(portalSigns[i]!, colour, 2.6, 0.65)),
  );

const robin = (fade: (...pieces: Pieces[]) => Piece = group) =>
  group(
    fade(
      print(oval(6, 3, 34, 6), '#3c5a50', 0.45),
      pen('M-9-8V2M9-8V2M-17 4L-9 0L-2 5M2 5L9 0L17 4', '#4a3a40', 4),
      sheet(cut('-30,-30 -27,-58 -16,-80 0,-86 16,-80 27,-58 30,-30 18,-8 0,-3 -18,-8', 0.9), '#8a6440', {
        lift: 8,
        edge: 0.9,
      }),
    ),
    print(cut('0,-66 15,-68 22,-50 20,-26 0,-12 -20,-26 -22,-50 -15,-68', 0.9), '#e8482c'),
    fade(
      print(oval(-11, -66, 5.4) + oval(11, -66, 5.4), '#1c1420'),
      print(oval(-9.5, -64, 1.8) + oval(12.5, -64, 1.8), '#ffffff'),
      sheet(poly('-6,-61 0,-64 6,-61 0,-49'), '#e0a040', { lift: 3, edge: 0.8 }),
    ),
  );

/** Hers, in a shirt of linen and a guard of leather. */
const arm = (end: Piece) =>
  group(
    sheet(cut('-21,0! 23,0! 32,120 46,620! -44,620! -30,120', 0.7), skin, { lift: 18, edge: 0.5 }),
    end,
    sheet(cut('-36,46! 0,38 38,46! 54,180 70,620! -64,620! -50,180', 0.7), '#f0e6d4', { lift: 14, edge: 0.6 }),
    sheet(cut('-42,84! 0,74 44,84! 60,200 72,620! -68,620! -56,200', 0.7), '#94583c', { lift: 12, edge: 0.8 }),
    print(cut('30,84! 44,84! 60,200 72,620! 30,620 34,200', 0.7), '#4a2430', 0.45),
    pen('M-41 94Q0 84 44 94', '#c89a50', 5),
    pen('M-24 120L34 146M34 120L-24 146M-28 170L38 198M38 170L-28 198M-32 222L42 250M42 222L-32 250', '#3c2424', 6),
  );

/** How far up the clearing lies, for somebody who looks down. */
const UP = -225;

/** The clearing, seen by somebody who sits in the grass. */
const scene = (fade: (...pieces: Pieces[]) => Piece, ...things: Pieces[]) =>
  backdrop({
    dark: fade === drained ? '#b4b4b4' : '#a8b4cc',
    back: fade(
      print(rect(0, 0, 1920, 1080), { colours: ['#b4d4dc', '#fff0cc', '#e0d8bc', '#e0d8bc', '#e0d8bc'] }),
      put({ y: UP }, sheet(firs(4, -40, 1980, 450, 300), '#6f9ca0', { lift: 4 })),
      mist(210, 100, '#f6ecd4', 0.9),
    ),
    stage: [
      fade(
        sheet(ground(4, 440 + UP, 5), '#9cba88', { lift: 6 }),
        put({ y: UP }, ringOfRocks('#a8b0ba', '#7c9c5c')),
        turf(12, { x: -20, y: 330, width: 1960, height: 700 }, 90, '#b8d0a4'),
      ),
      things,
      fade(
        lamp(500, 60, 1500, '#fff0cc', 1),
        lamp(1000, 420, 1000, '#fff8e4', 0.75),
        dust(6, 800, 300, 600, 60, '#fffbe6'),
      ),
    ],
  });

export const forest_rest_journal_c = scene(
  group,
  put({ x: 900, y: 424, turn: -7, scale: 0.86 }, closedJournal),
  put({ x: 1310, y: 690, turn: -52, scale: 2.1 }, arm(hand('lay', skin))),
  put({ x: 440, y: 400, scale: 2 }, robin()),
);

const left = cut('-16,-330! -140,-364 -360,-356 -560,-328! -578,-20 -584,420! -380,392 -160,396 -10,430!', 0.7);
const right = cut('-16,-330! 110,-364 340,-358 540,-330! 556,-20 564,420! 360,392 150,396 -10,430!', 0.7);
const places = [-490, -328, -154, 150, 372];

const open = (...written: Pieces[]) =>
  group(
    sheet(
      cut('-606,-352! -300,-372 -14,-340! 280,-374 580,-354! 606,450! 300,424 -10,458! -330,424 -626,448!', 0.4),
      leather,
      { lift: 28, edge: 0.6 },
    ),
    [14, 7].map((out) =>
      put({ y: out }, sheet(left, darker(paper, 0.3), { lift: 2 }), sheet(right, darker(paper, 0.34), { lift: 2 })),
    ),
    sheet(left, paper, { lift: 8, edge: 0.7 }),
    print(left, { colours: ['#3a141800', '#3a141800', '#3a141855'], to: [1, 0.1] }),
    sheet(right, lighter(paper, 0.2), { lift: 8, edge: 0.7 }),
    print(right, { colours: ['#3a141866', '#3a141800', '#3a141810'], to: [0.9, 0.1] }),
    written,
  );
const row = (colour: Colour) => places.map((x, i) => put({ x, y: -70 + (i % 2) * 10, scale: 1.22 }, inked(i, colour)));
const lying = { x: 980, y: 470, turn: -3, scale: 0.92 };

/** What one sees between fingers that hold something. */
const palm = sheet(cut('-36,-40 -38,-104 -24,-118 4,-116 26,-104 38,-70 20,-44 -10,-30', 0.9), darker(skin, 0.3), {
  lift: 3,
});

const quill = group(
  sheet(ribbon('-72,-86 -24,-122 130,-236', '2 9 6'), '#e4d4b4', { lift: 6 }),
  print(ribbon('-73,-85 -56,-98', '2 8'), ink),
  sheet(cut('18,-150! 40,-196 110,-262 196,-300! 190,-236 130,-190 60,-150!', 0.9), '#5c86b0', { lift: 8, edge: 0.8 }),
  pen('M18-152L180-284', '#e8f0f8', 3),
);

export const forest_rest_journal_o = scene(
  group,
  put(lying, open(row(ink), pen('M90 52Q220 38 330 50T494 132', ink, 6))),
  put({ x: 1668, y: 586, turn: -50, scale: 2 }, quill, arm(group(palm, pinchingHand(skin)))),
  put({ x: 310, y: 420, scale: 1.8 }, robin()),
);

/** What she has written round them: two words, or what nobody can read. */
const english = [
  words('Remember', { x: -300, y: -190, size: 94, hand: 'quill' }),
  words('these', { x: 276, y: -190, size: 94, hand: 'quill' }),
].map((word) => print(word, ink));
const scrawl = [handwriting(5, -470, -200, 560, 1, ink, 64), handwriting(9, 130, -200, 460, 1, ink, 64)];
const notes = (heading: Pieces) => [
  heading,
  pen('M-470-166Q-300-180-130-164M150-166Q260-176 400-164', ink, 5, 0.8),
  handwriting(14, -500, 70, 350, 6, ink, 30),
  handwriting(15, 80, 70, 360, 6, ink, 30),
];

const complete = (heading: Pieces, fade: (...pieces: Pieces[]) => Piece = group) =>
  scene(
    fade,
    fade(put(lying, open(notes(heading)))),
    put(lying, row(fade === drained ? ember : ink)),
    fade(put({ x: 1630, y: 612, turn: -72, scale: 1.8 }, arm(hand('lay', skin)))),
    put({ x: 310, y: 420, scale: 1.8 }, robin(fade)),
  );

export const forest_rest_journal_o2 = complete(english);
export const forest_rest_journal_o2_nen = complete(scrawl);
export const forest_rest_g_journal_o = complete(english, drained);
export const forest_rest_g_journal_o_nen = complete(scrawl, drained);

/** The same row on the page of the notebook that the player opens. */
export const journal_symbols = cutout(
  places.map((_, i) => put({ x: 108 + i * 216, y: 112 + (i % 2) * 6, scale: 1.6 }, inked(i, '#4a2030'))),
  { size: { width: 1080, height: 230 }, flat: true, grain: 0 },
);
