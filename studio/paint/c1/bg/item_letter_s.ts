/*
 * Paints one letter in a torchlit hall, sealed in item_letter_s1 and open between two hands in
 * item_letter_s2. The hall takes the x of its glow, so the torchlight stands behind the sealed
 * letter at 900 and moves off to the right, to 1500, for the open one. Both use the same seal, and
 * the crest of crown and cat appears on the wax in the first and on the painted shield in the
 * second. In each picture the fingers are laid down after the paper, so they rest on it.
 */
import { CAT } from '../../kit/cat';
import { darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { thumb } from '../../kit/figure/hands';
import { page, seal } from '../../kit/letters';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { flat, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { handwriting } from '../../kit/words';

// Lord Second writes to a prisoner. Most of the letter is Lord Second.

const paper = '#ecdfc2';
/**
 * For the signature and the small writing of the open letter. The lines that shine through the
 * sealed one are brown instead, as they are seen through lit paper.
 */
const ink = '#2c3430';
const bronze = '#b08a48';
/**
 * Wax, shield, one ribbon and the inner border line. A crest laid on it needs a lighter tone to be
 * seen.
 */
const green = '#2f6048';

/** The cat of Feline, in a crown that was ordered a size too large. */
const arms = (tone: string) =>
  print(
    `${cut('-66,-44! -78,-110! -40,-84! 0,-128! 40,-84! 78,-110! 66,-44!', 0.3)}${oval(-78, -118, 9)}${oval(0, -137, 10)}${oval(78, -118, 9)}`,
    tone,
  );
/**
 * Crown and cat get one tone between them, chosen by whoever places the crest: a pale green on the
 * wax, a pale gold on the shield. They are scaled apart, 0.42 and 0.5, so a change to one drawing
 * leaves the fit of the other alone.
 */
const crest = (tone: string) =>
  group(put({ x: -22, y: -40, scale: 0.42 }, arms(tone)), put({ x: -10, y: 44, scale: 0.5 }, print(CAT, tone)));

/** The hall, and how little of it a torch reaches. */
const hall = (x: number) =>
  group(
    print(rect(-20, -20, 1960, 1120), '#2e2a38'),
    glow(x, 330, 900, '#ff9a4a', 0.5),
    [120, 420, 1500, 1800].map((at, i) => [
      sheet(rect(at - 80, -20, 160, 1000), ['#3c3440', '#544048', '#544048', '#3c3440'][i]!, { lift: 18, edge: 0.3 }),
      sheet(rect(at - 100, 800, 200, 70), ['#3c3440', '#544048', '#544048', '#3c3440'][i]!, { lift: 10, edge: 0.3 }),
    ]),
  );

/**
 * The flap repeats the two upper corners, -420,-250 and 424,-246, in a path of its own, so they
 * have to be changed together. This outline also holds in the writing that shines through and the
 * glow behind it. The flap is laid on afterwards and covers that writing where the paper is
 * double.
 */
const folded = cut('-420,-250! 0,-262 424,-246! 430,0 420,252! 0,262 -426,250! -430,0', 0.2);

/** The seal is whole. She hasn't even held it up to the light. */
export const item_letter_s1 = backdrop({
  dark: '#46507a',
  back: hall(900),
  stage: [
    put(
      { x: 930, y: 350, turn: -6 },
      sheet(folded, paper, { lift: 26, edge: 0.7 }),
      within(
        folded,
        // What it says shines through, the wrong way round.
        put({ stretch: -1, turn: 2 }, flat(handwriting(31, -350, -170, 700, 7, '#8a6440', 34))),
        glow(-60, -10, 420, '#ffd890', 0.85, 260),
        print(folded, { colours: ['#5a2a2000', '#5a2a2000', '#5a2a2066'], from: [0, 0], to: [1, 0.8] }),
      ),
      sheet(poly('-420,-250 424,-246 20,60'), lighter(paper, 0.1), { lift: 12, edge: 0.8 }),
      print(poly('-420,-250 424,-246 20,60'), { colours: ['#ffd89000', '#ffc87055'] }),
      pen('M-426 250L-60 6M420 252L96 8', darker(paper, 0.4), 3, 0.7),
      sheet(ribbon('4,60 -46,150 -34,230 -70,330', '44 40 38 42'), green, { lift: 12, edge: 0.5 }),
      sheet(ribbon('30,60 74,140 62,220 92,300', '42 38 40 42'), bronze, { lift: 14, edge: 0.5 }),
      put({ x: 18, y: 52, scale: 1.75 }, seal(11, '', green), put({ y: 6, scale: 0.68 }, flat(crest('#8fc0a0')))),
    ),
    // Rose has put a thumb on it.
    put(
      { x: 1418, y: 430, turn: -72, scale: 1.25 },
      thumb('#e6bd9f'),
      sheet(cut('-70,140! 70,130! 96,420! -90,430!'), '#4c7690', { lift: 18, edge: 0.6 }),
      sheet(cut('-74,136! 74,126! 78,158! -76,168!'), '#c3ccd6', { lift: 8, edge: 0.8 }),
    ),
    lamp(880, 320, 1000, '#ffd8a4', 1),
    lamp(880, 330, 420, '#ffe8c0', 0.7),
    dust(5, 900, 320, 480, 60, '#ffdcae'),
  ],
});

/** More flourish than name. */
const signature = group(
  put(
    { x: -270, stretch: -1 },
    pen('M-60-50C-140-130-250-60-180-10C-120 30-40 0-60 60C-84 120-230 100-240 40', ink, 13),
  ),
  pen(
    'M-60 10C-30-40-6-40-8-10C-10 20 20 20 40-14C54-40 74-30 66-6C60 18 90 16 110-16C124-40 146-30 138-6C132 18 164 10 176-70',
    ink,
    9,
  ),
  pen('M176-70C190-130 214-120 196-60C184-10 190 20 220 4', ink, 8),
  pen('M-250 96C-120 60 60 60 220 84C380 108 400 30 330 22C270 16 270 90 380 78C430 72 460 40 480 20', ink, 7),
  pen('M-200 118C-80 92 90 92 210 112', ink, 4),
);

/** Her hands, after some months without water. */
const skin = '#dcc0b0';
/**
 * A negative turn also mirrors the hand, so 50 and -50 give a matching pair from one drawing; a
 * turn of 0 stays unmirrored. The sleeve comes last and starts near y 330, where it hides the long
 * stump of the wrist, which runs on to 620.
 */
const holding = (x: number, y: number, turn: number) =>
  put(
    { x, y, turn, scale: 1.25, stretch: turn < 0 ? -1 : 1 },
    sheet(cut('-60,120! -50,60 -10,30! 60,60 84,130! 90,220 62,300 74,620! -70,620! -60,300 -84,210', 0.8), skin, {
      lift: 20,
      edge: 0.5,
    }),
    print(cut('40,60! 84,130 90,220 62,300 74,620! 20,620! 24,300 40,200', 0.8), '#6a4658', 0.5),
    thumb(skin),
    sheet(cut('-84,330! -40,318 10,338 50,322 84,336! 110,640! -110,640!', 0.5), '#5c4a44', { lift: 14, edge: 0.5 }),
  );

/**
 * The bronze flourishes are one list of points multiplied by side, so left and right can't drift
 * apart. They start 96 from the middle, just where the shield ends: its half width of 76 times
 * 1.2, moved by 6, gives 97 on the right. A wider shield would cover their beginnings. The shield
 * is printed before the crest, and the hands follow the page so that the thumbs hold it from
 * above.
 */
export const item_letter_s2 = backdrop({
  dark: '#46507a',
  back: hall(1500),
  stage: [
    put(
      { x: 950, y: 440, turn: 2 },
      page(14, { width: 980, height: 1040, paper, folds: 2 }, [
        pen('M-452-484H452V484H-452Z', bronze, 7, 0.9),
        pen('M-438-470H438V470H-438Z', green, 3, 0.9),
        [-1, 1].map((side) =>
          print(
            ribbon(
              `${side * 96},-264 ${side * 180},-300 ${side * 260},-256 ${side * 330},-290 ${side * 400},-270`,
              '0 11 7 9 0',
            ),
            bronze,
          ),
        ),
        put(
          { x: 6, y: -202, scale: 1.2 },
          print(cut('-76,-104! 0,-120 76,-104! 74,10 0,84! -74,10'), green),
          put({ y: 6 }, crest('#e8cc88')),
        ),
        handwriting(22, -380, -92, 760, 4, ink, 22),
        put({ x: 60, y: 112, scale: 0.86, turn: -3 }, signature),
      ]),
      // Half of the seal has stayed.
      put({ x: -330, y: 420, scale: 1.3 }, seal(11, '', green)),
    ),
    holding(452, 500, 50),
    holding(1462, 510, -50),
    lamp(1240, 240, 1300, '#ffdcae', 1),
    fallOfLight(poly('-20,560 500,1100 -20,1100'), '#2a3458', 0.6),
    dust(7, 1100, 320, 460, 50, '#ffdcae'),
  ],
});
