/*
 * Paints four square badges about love, again as paper shapes stacked from back to front. The kiss
 * is made from one profile drawn twice with different skin and hair, while the plait is worked out
 * link by link from an index. In the bride's picture the veil's colours carry their own
 * transparency, so the bust and the horns' roots show through it, and the crown's beads come last
 * to sit on its edge. The tryst sets its scene first and leans the sword in front.
 */
import { type Colour, darker } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { bust, emblem } from '../../kit/emblem';
import { horn } from '../../kit/figure/demon';
import { ground } from '../../kit/land';
import { glow } from '../../kit/light';
import { type Piece, type Pieces, group, pen, print, put, sheet } from '../../kit/sheet';
import { fire } from '../../kit/things';

// Whom she may lose her head to.

/** A head that looks to the right, its lips at 0, 330 high. */
function profile(skin: Colour, hair: Pieces): Piece {
  // Neck first, in a darker tone of the skin, then the face over it, the brow, and the hair last
  // so that it can cover the skull and jaw. Hair is given in the head's own coordinates and so
  // moves, turns and flips with it. Since the lips are at the origin, a placement says where the
  // mouth goes: the kiss sets one at 10,26, mirrored by a stretch of -1 to look left, and the
  // other at -12,26.
  return group(
    sheet(cut('-54,50! -62,130 -20,200! -60,300! -260,300! -190,160 -176,20!'), darker(skin, 0.12), { lift: 6 }),
    sheet(
      cut(
        '-58,-170! -34,-128 -30,-104! -24,-90 12,-48! 4,-34 -12,-32! -2,-18 0,-8! -10,-1! 0,6 -2,18! -14,28! -8,48 -20,66! -76,88 -120,60! -170,-40 -140,-160',
      ),
      skin,
      { lift: 10, edge: 0.5 },
    ),
    pen('M-62-88Q-46-78-32-86', '#2a1220', 7),
    hair,
  );
}

/** Dangerous love: she has his lip between her teeth. */
export const dangerous_love = emblem(
  ['#3a0c1c', '#8a1c2c', '#d8503a'],
  glow(0, 20, 260, '#ffb070', 0.6),
  put(
    { x: 10, y: 26, stretch: -1, scale: 1.12, turn: -12 },
    profile('#d8a07c', [
      pen('M-50-120Q-44-80-58-46', '#f4d0b0', 7),
      sheet(
        cut('-40,-150! -70,-206 -150,-210 -204,-150 -206,-50 -180,30! -150,10 -140,-50! -120,-70 -110,-110! -80,-120'),
        '#dcb660',
        { lift: 10 },
      ),
      sheet(cut('-30,44! -20,66! -76,90 -122,62! -116,10! -90,44 -60,40'), '#c09a4c', { lift: 5 }),
    ]),
  ),
  put(
    { x: -12, y: 26, turn: -10 },
    profile('#f0c4a2', [
      sheet(
        cut(
          '-44,-146! -70,-206 -150,-214 -212,-150 -226,-30 -214,100 -250,230! -190,200 -160,260! -130,160 -120,60! -140,0 -118,-60! -100,-110',
        ),
        '#b8432a',
        { lift: 12 },
      ),
      print(ribbon('-70,-180 -150,-150 -176,-30 -180,180', '0 18 18 0'), '#e0703f', 0.9),
    ]),
  ),
);

/** Gentle love: two heads of hair in one plait. */
export const gentle_love = emblem(
  ['#5a4a78', '#a07a9c', '#f0c4b0'],
  glow(0, -30, 280, '#ffe8e0', 0.6),
  [0, 1, 2, 3, 4, 5].map((i) => {
    // Links are 64 apart, from -190 down to 130, but a strand is about 110 tall, so each link
    // overlaps the one above. The gaps would open if the step grew without the strand growing too.
    const y = -190 + i * 64;
    // The plait narrows towards its end, from a half width of 66 at the first link to 51 at the
    // sixth.
    const w = 66 - i * 3;
    // The second strand is the first one mirrored and moved 32 down, half a link, which gives an
    // even crossing from side to side. The colours swap with odd and even links: red then dark in
    // the first, dark then red in the second. That swap makes the two heads of hair seem to weave
    // instead of running down in two stripes. The ribbon drawn after the loop covers the last
    // crossing, and the loose ends follow below it.
    return [
      sheet(
        cut(
          `${-w},${y - 20}! ${-w * 0.4},${y - 50} ${w * 0.7},${y + 6} ${w * 0.5},${y + 58}! ${-w * 0.2},${y + 60} ${-w * 1.1},${y + 30}`,
        ),
        i % 2 ? '#2a1c30' : '#b8432a',
        { lift: 10, edge: 0.5 },
      ),
      sheet(
        cut(
          `${w},${y + 12}! ${w * 0.4},${y - 18} ${-w * 0.7},${y + 38} ${-w * 0.5},${y + 90}! ${w * 0.2},${y + 92} ${w * 1.1},${y + 62}`,
        ),
        i % 2 ? '#c9502f' : '#3a2840',
        { lift: 10, edge: 0.5 },
      ),
    ];
  }),
  sheet(cut('-50,168! 50,164! 44,200! -44,204!'), '#c9a0d0', { lift: 10, edge: 0.6 }),
  sheet(cut('-6,184! -90,140 -112,196! -60,214') + cut('6,184! 90,136 112,190! 60,212'), '#d8b4dc', {
    lift: 10,
    edge: 0.6,
  }),
  sheet(ribbon('-26,202 -34,236 -54,270', '24 26 0') + ribbon('2,202 4,236 -4,280', '24 26 0'), '#b8432a', { lift: 6 }),
  sheet(ribbon('22,202 34,236 48,270', '24 26 0'), '#2a1c30', { lift: 6 }),
);

/** Demon's bride: the veil is red and the crown has grown. */
export const demons_bride = emblem(
  ['#1a0a16', '#5a1620', '#c8482c'],
  put({ x: 0, y: 250 }, fire(9, 480, 260)),
  glow(0, -40, 260, '#ff9a5a', 0.5),
  put({ y: 46 }, bust('#3a1020')),
  put({ x: -40, y: -76, stretch: -1, turn: -4, scale: 0.86 }, horn('#e8d4a8')),
  put({ x: 48, y: -76, turn: 4, scale: 0.86 }, horn('#cdb48a')),
  sheet(
    cut('-72,-74! -40,-104 8,-110 56,-102 80,-70! 120,60 190,180 230,300! -230,300! -190,180 -116,60!'),
    { colours: ['#d83a34cc', '#a81c28b0', '#7a121ed0'] },
    { lift: 12, edge: 0.6 },
  ),
  ['-40,-80 -70,60 -130,280', '0,-90 0,80 -20,290', '44,-80 70,70 110,280'].map((fold) =>
    print(ribbon(fold, '3 11 18'), '#5a0c18', 0.5),
  ),
  [-56, -20, 18, 56].map((x, i) =>
    put({ x, y: -88 + Math.abs(i - 1.5) * 8 }, sheet(oval(0, 0, 13), '#f0b04a', { lift: 5, edge: 0.7 })),
  ),
);

/** Rendezvous: he is early, and says that he isn't. */
export const rendez = emblem(
  ['#141c44', '#34407a', '#7a78a8'],
  sheet(`M96-190a74 74 0 1 0 70 108a62 62 0 1 1 -70 -108Z`, '#fff0c8', { lift: 0 }),
  glow(110, -120, 190, '#fff0c8', 0.4),
  sheet(ground(5, 150, 12, -300, 300, 300), '#2a3a4c', { lift: 12, edge: 0.4 }),
  sheet(rect(-70, -170, 26, 380), '#6a4a3a', { lift: 10, edge: 0.5 }),
  sheet(poly('-150,-150 60,-156 96,-124 60,-92 -150,-96'), '#8a6246', { lift: 10, edge: 0.5 }),
  pen('M-120-124H40', '#5a3a2c', 7),
  sheet(cut('-80,-70! -20,-76! 10,20 24,130 44,196! 0,184 -30,204! -66,186 -110,202! -104,110 -92,10'), '#ece4d8', {
    lift: 14,
    edge: 0.6,
  }),
  print(cut('-30,-70! -20,-76! 10,20 24,130 44,196! 0,184! -8,60'), '#a89cb0', 0.6),
  put(
    { x: 128, y: 214, turn: 12 },
    sheet(poly('-13,-250 13,-250 9,0 0,16 -9,0'), '#c8d0de', { lift: 10, edge: 0.8 }),
    sheet(poly('-52,-264 52,-264 48,-244 -48,-244'), '#b08a4a', { lift: 7, edge: 0.6 }),
    sheet(rect(-9, -326, 18, 64), '#5a2c34', { lift: 6 }),
    sheet(oval(0, -334, 14), '#b08a4a', { lift: 6 }),
  ),
);
