/*
 * Paints the last page of a letter on a table, with its wrapping underneath and four copper coins
 * to the right. The stage is laid in order: planks, wrapping, letter, coins, and then light and
 * dust over all of it. Writing, border, orchids and signature are given to the page as its
 * contents, while the seal and its ribbons are added after it, so they lie on top and can hang
 * down past the border.
 */
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { ORCHID } from '../../kit/garden';
import { planks } from '../../kit/house';
import { page, seal } from '../../kit/letters';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet } from '../../kit/sheet';
import { handwriting } from '../../kit/words';

// The end of the letter, where she begins to read. It lies on the table beside all the money in the house.

const ink = '#55305e';
/**
 * Border, orchids and the first ribbon share it. The second ribbon and the seal have tones of
 * their own, which have to be changed separately.
 */
const plum = '#7d3f8c';

/** A name that is mostly flourish. */
const signature = group(
  pen('M-190 6C-240-60-180-120-120-86C-70-56-100 22-150 14C-190 6-176-50-120-58C-60-66-30-30-44 8', ink, 9),
  pen(
    'M-44 8C-36-34-14-40-8-20M-8 6C4-44 40-44 26-16C18 2 6 0 2-8M40 8C36-10 40-26 48-34M48 6C58-30 76-36 84-18',
    ink,
    8,
  ),
  pen('M84-18C92 12 116 12 118-20C122-70 132-110 142-120C128-60 126-10 134 8', ink, 8),
  pen('M-230 48C-120 20 40 30 170 20C300 8 330-30 300-44C270-54 262-20 310-8C350 0 390-14 410-34', ink, 6),
  pen('M-160 66C-60 46 80 50 190 42', ink, 3.5),
);

/**
 * Only the disc takes the worn colour; rim and figure stay the same dark brown, so the coins
 * differ by that one argument. The rim line runs at 34 in a disc of 46, which leaves an edge of
 * about 12.
 */
const copper = (x: number, y: number, worn: string) =>
  put(
    { x, y },
    sheet(oval(0, 0, 46, 44), worn, { lift: 9, edge: 0.6 }),
    pen('M-34-4A34 33 0 1 1 34 2A34 33 0 1 1-34-4', '#5c3522', 3, 0.5),
    print(cut('-16,16! -14,-8! -6,-2 6,-2! 14,-10! 18,14! 0,20'), '#5c3522', 0.45),
  );

/**
 * The ring on the table is two ovals: a dark one, 96 by 90, and over it one of 82 by 77 in the
 * colour of the planks, which leaves a band about 14 wide. The inner oval must keep the plank
 * colour, or the ring turns into a spot. The orchids at 442,424 and its mirror sit on the lower
 * corners of the border.
 */
export const item_letter_o = backdrop({
  dark: '#5a5568',
  stage: [
    planks(12, rect(-20, -20, 1960, 1140), '#7f6549', { from: -20, to: 1100, width: 170, lying: true }),
    pen('M1330 620q60-16 140 4M160 700q90 20 190-6M1500 130q60 8 120-4', '#4a382c', 4, 0.6),
    print(oval(250, 300, 96, 90), '#5a4434', 0.4),
    print(oval(250, 300, 82, 77), '#7f6549'),
    // The sheet that it was wrapped in.
    put(
      { x: 500, y: 330, turn: 13 },
      sheet(poly('-330,-420 330,-400 318,210 -20,252 -338,196'), '#cdb48c', { lift: 14, edge: 0.6 }),
    ),
    put(
      { x: 930, y: 130, turn: -5 },
      page(5, { width: 1010, height: 980, paper: '#f3e6ca', folds: 2 }, [
        handwriting(9, -390, -330, 780, 8, ink, 44),
        pen('M-448-470V430M448-470V430M-436-470V418H436V-470', plum, 3, 0.5),
        [-1, 1].map((side) => put({ x: side * 442, y: 424, scale: 0.8 }, print(ORCHID, plum, 0.85))),
        put({ x: 96, y: 322, scale: 0.78, turn: -3 }, signature),
      ]),
      put(
        { x: -300, y: 372 },
        sheet(ribbon('-10,0 -46,90 -30,170 -70,250', '42 40 38 42'), plum, { lift: 12, edge: 0.5 }),
        sheet(ribbon('10,0 40,80 26,170 62,226', '42 38 40 42'), '#94529f', { lift: 14, edge: 0.5 }),
        put({ scale: 1.5 }, seal(4, ORCHID, '#8a3a94')),
      ),
    ),
    copper(1590, 250, '#b5734a'),
    copper(1668, 330, '#9d6544'),
    copper(1580, 384, '#a86c44'),
    copper(1700, 470, '#8f5c40'),
    lamp(820, 260, 1500, '#fff2d8', 1),
    glow(860, 300, 700, '#fff0cc', 0.16),
    fallOfLight(poly('-20,420 420,-20 500,-20 -20,540'), '#5a5568', 0.5),
    fallOfLight(poly('1180,1100 1940,330 1940,460 1310,1100'), '#5a5568', 0.5),
    dust(4, 900, 360, 500, 50, '#fff6e0'),
  ],
});
