/*
 * Draws a journal in a forest clearing in several states: closed, with its last sign half written,
 * and complete, the complete one with two headings and with or without colour. `scene` supplies
 * the clearing and the light, and the things handed to it lie between the two. A `fade` function
 * travels through `complete`, `scene` and `robin`: `group` leaves the colours alone, `drained`
 * takes them out, and whatever isn't passed through it stays bright. `inked` draws the signs for
 * the book and for the separate strip of symbols alike. The pictures are built as the module
 * loads, so colours and helpers must be declared above their first use.
 */
import { hand } from '../../kit/figure/arm';
import { closedJournal } from '../../kit/belongings';
import { type Colour, darker, lighter, mix } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { cutout } from '../../kit/cutout';
import { ground } from '../../kit/land';
import { dust, lamp, mist } from '../../kit/light';
import { drained, firs, turf } from '../../kit/outpost';
import { portalSigns } from '../../kit/portal_signs';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { ringOfRocks } from '../../kit/wood';
import { handwriting, words } from '../../kit/words';

// Five signs out of a dream, drawn before they could fade. Somebody looks on, and has a red breast.

const leather = '#6a3048';
/**
 * The left page has this colour, the right one is a little lighter, and the sheets below them are
 * darker.
 */
const paper = '#f6ead0';
/**
 * Also the base of `shaded` and of the fingernails, so the lying hand and the writing hand stay
 * one person's.
 */
const skin = '#dba585';
const ink = '#3a2440';
/**
 * Takes the place of `ink` for the signs in the drained pictures, where it has to stand out from
 * grey.
 */
const ember = '#e2331c';

/** A sign as she draws it: quickly, and some lines twice. */
const inked = (i: number, colour: Colour) =>
  put(
    { turn: [-3, 4, -2, 5, -4][i] },
    pen(portalSigns[i]!, colour, 6.5),
    put({ x: 2.5, y: -2, turn: 2.5 }, pen(portalSigns[i]!, colour, 2.6, 0.65)),
  );

/** It looks at the page. */
const robin = (fade: (...pieces: Pieces[]) => Piece = group) =>
  group(
    fade(
      print(oval(4, 3, 36, 6), '#3c5a50', 0.45),
      pen('M-2-10V2M10-10L12 2M-10 5L-2 1L8 5M4 5L12 1L22 5', '#4a3a40', 4),
      sheet(cut('-18,-34! -40,-22 -76,-2! -64,6 -30,-8!', 0.7), '#6c4c34', { lift: 5, edge: 0.7 }),
      sheet(cut('-34,-26 -26,-52 -4,-68 4,-86 20,-94 36,-88 42,-74 40,-44 28,-16 4,-4 -20,-8', 0.9), '#8a6440', {
        lift: 8,
        edge: 0.9,
      }),
      sheet(cut('-30,-30! -12,-52 8,-48! 6,-28 -16,-14 -38,-10!', 0.8), '#6c4c34', { lift: 4, edge: 0.6 }),
    ),
    print(cut('24,-86 38,-84 43,-70 41,-42 30,-16 14,-12! 18,-34 14,-58 16,-76', 0.9), '#e8482c'),
    fade(
      sheet(poly('40,-78 43,-66 62,-58'), '#e0a040', { lift: 3, edge: 0.8 }),
      print(oval(27, -78, 5.4), '#1c1420'),
      print(oval(29, -77, 1.8), '#ffffff'),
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

/**
 * The arm has to run out of the picture, because its lower end is simply cut off. Turned by -52,
 * its 620 units at scale 2.1 reach about 1026 to the right, so from x 1310 it ends near 2336, well
 * past the edge at 1920. A smaller scale or a steeper turn needs that sum again.
 */
export const forest_rest_journal_c = scene(
  group,
  put({ x: 900, y: 424, turn: -7, scale: 0.86 }, closedJournal),
  put({ x: 1310, y: 690, turn: -52, scale: 2.1 }, arm(hand('lay', skin))),
  put({ x: 440, y: 400, scale: 2 }, robin()),
);

/**
 * Both pages begin at -16,-330 and end at -10,430, so they share the edge in the fold. Move one of
 * these points here and the other page needs the same change, or a gap opens between them.
 */
const left = cut('-16,-330! -140,-364 -360,-356 -560,-328! -578,-20 -584,420! -380,392 -160,396 -10,430!', 0.7);
const right = cut('-16,-330! 110,-364 340,-358 540,-330! 556,-20 564,420! 360,392 150,396 -10,430!', 0.7);
/**
 * How far each sign lies from the fold: three on the left page, two on the right. The index also
 * picks the sign in `portalSigns` and its tilt in `inked`, which has five entries, so a sixth
 * place needs both lists to grow.
 */
const places = [-490, -328, -154, 150, 372];

/**
 * Laid from the bottom up: leather, two layers of lower sheets, the pages, then the writing. The
 * layer moved down by 14 comes before the one moved by 7, so that a strip of each shows under the
 * page. The two gradients put their strongest shade at the fold, and their last two hex digits are
 * opacity: 55 is a third, 66 is 40 percent.
 */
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
/**
 * Even signs sit at -70 and odd ones at -60, so the row isn't ruler-straight. The half-written
 * picture and `last` repeat these numbers; they must stay equal, or the signs jump from one
 * picture to the next.
 */
const row = (colour: Colour) => places.map((x, i) => put({ x, y: -70 + (i % 2) * 10, scale: 1.22 }, inked(i, colour)));
/**
 * Book and signs are placed separately in `complete`, and both use this, which keeps the signs on
 * the paper.
 */
const lying = { x: 980, y: 470, turn: -3, scale: 0.92 };

/**
 * `part` is the share of dark plum in the skin. The three fingers behind the quill get 0.34, 0.22
 * and 0.12, the two in front 0.05 or none, so depth comes from tone alone.
 */
const shaded = (part: number) => mix(skin, '#6a2c44', part);
/**
 * Widths needn't match points one to one: each finger has four points and five or six widths. The
 * line runs from the hand to the tip, and a first width of 0 lets a finger grow out of the palm
 * without a blunt end.
 */
const finger = (line: string, widths: string, tone = 0) =>
  sheet(ribbon(line, widths), shaded(tone), { lift: 5, edge: 0.3 });

/**
 * A hand that writes, from its thumb's side: the nib is at 0, the heel of the hand lies on the paper. The middle finger
 * lies behind the quill, thumb and first finger before it.
 */
const writing = group(
  print(cut('60,60! 130,30 330,40 460,90! 420,130 220,124 90,90', 0.8), '#3a1424', 0.28),
  // The hollow behind thumb and finger.
  sheet(cut('84,-104! 200,-116! 240,10! 80,0! 56,-56', 0.7), shaded(0.5), { lift: 3, edge: 0 }),
  finger('250,66 168,66 124,58 96,62', '46 48 46 36 22', 0.34),
  finger('240,34 150,28 100,22 72,28', '48 50 46 38 22', 0.22),
  finger('236,-10 140,-16 80,-22 44,-26', '50 48 42 36 20', 0.12),
  sheet(ribbon('6,-12 60,-106 190,-330', '5 12 9'), '#e4d4b4', { lift: 6 }),
  print(ribbon('0,0 14,-26', '2 9'), ink),
  sheet(cut('104,-178! 96,-250 140,-340 232,-420! 236,-350 206,-260 134,-176!', 0.9), '#5c86b0', {
    lift: 8,
    edge: 0.8,
  }),
  pen('M112-184Q160-290 226-404', '#e8f0f8', 3),
  sheet(
    cut(
      '150,-128! 200,-140 270,-120 340,-88 430,-66 900,60! 900,230! 430,96 340,84 260,96! 190,80 176,20 160,-50',
      0.8,
    ),
    skin,
    {
      lift: 6,
      edge: 0.5,
    },
  ),
  print(cut('430,96! 340,84 260,96 190,80 176,30! 230,60 300,60 430,50!', 0.8), shaded(0.6), 0.5),
  finger('210,-104 128,-146 84,-112 50,-66', '0 44 54 50 44 22'),
  print(cut('52,-72! 66,-94 82,-96! 76,-76 62,-62!', 0.8), mix(skin, '#ffffff', 0.45)),
  finger('270,10 186,-12 118,-48 58,-60', '0 52 58 50 44 24', 0.05),
  print(cut('60,-66! 78,-68 92,-58! 82,-50 64,-52!', 0.8), mix(skin, '#ffffff', 0.45)),
  pen('M130-32Q138-42 136-54M116-134Q126-132 130-124M190-92Q176-70 184-40', shaded(0.8), 3, 0.6),
  // Her cuff, and a guard of leather over it.
  sheet(cut('388,-84! 430,-78 920,40! 920,270! 430,112 384,104! 400,10', 0.6), '#f0e6d4', { lift: 12, edge: 0.7 }),
  sheet(cut('440,-88! 920,30! 920,290! 440,126! 456,16', 0.5), '#94583c', { lift: 12, edge: 0.8 }),
  pen('M452-76Q470 20 452 114', '#c89a50', 5),
);

/** The last sign is only half there. */
const last = group(put({ x: places[4], y: -70, scale: 1.22 }, within(rect(-90, -90, 96, 180), inked(4, ink))));

/**
 * The clip in `last` and the place of the hand belong together. The last sign is cut at 6 × 1.22,
 * about 7, right of 372; through `lying` that comes to about x 1325, beside the nib at 1330. Move
 * the book or the hand alone and the line no longer ends at the quill.
 */
export const forest_rest_journal_o = scene(
  group,
  put(
    lying,
    open(
      places.slice(0, 4).map((x, i) => put({ x, y: -70 + (i % 2) * 10, scale: 1.22 }, inked(i, ink))),
      last,
    ),
  ),
  put({ x: 1330, y: 432, turn: 4, scale: 1.1 }, writing),
  put({ x: 290, y: 440, scale: 2 }, robin()),
);

/** What she has written round them: two words, or what nobody can read. */
const english = [
  words('Remember', { x: -300, y: -190, size: 94, hand: 'quill' }),
  words('these', { x: 276, y: -190, size: 94, hand: 'quill' }),
].map((word) => print(word, ink));
/**
 * Stands in for `english` as a heading, on nearly the same height, so the strokes that `notes`
 * draws underneath serve both.
 */
const scrawl = [handwriting(5, -470, -200, 560, 1, ink, 64), handwriting(9, 130, -200, 460, 1, ink, 64)];
/**
 * Leaves the band between the underlining near -166 and the small writing from 70 free, because
 * `complete` lays the signs there afterwards.
 */
const notes = (heading: Pieces) => [
  heading,
  pen('M-470-166Q-300-180-130-164M150-166Q260-176 400-164', ink, 5, 0.8),
  handwriting(14, -500, 70, 350, 6, ink, 30),
  handwriting(15, 80, 70, 360, 6, ink, 30),
];

/**
 * The signs are kept out of `fade` and laid over the book as a piece of their own; inside `open`
 * they would lose their red with the paper. The hand comes after them and so lies on top. `fade
 * === drained` compares the function itself, so a wrapper round `drained` would give dark signs
 * and the wrong `dark` tone.
 */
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
/**
 * Here only the signs and the robin's breast keep their colour, since neither goes through `fade`.
 */
export const forest_rest_g_journal_o = complete(english, drained);
export const forest_rest_g_journal_o_nen = complete(scrawl, drained);

/** The same row on the page of the notebook that the player opens. */
export const journal_symbols = cutout(
  places.map((_, i) => put({ x: 108 + i * 216, y: 112 + (i % 2) * 6, scale: 1.6 }, inked(i, '#4a2030'))),
  { size: { width: 1080, height: 230 }, flat: true, grain: 0 },
);
