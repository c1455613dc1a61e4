/*
 * Paints five square badges, one per chapter, as stacks of paper shapes around a middle origin,
 * with the background colours first and the main object near the end of the list. Several scenes
 * lean on that order: the blade is laid over its uprights but under the lower board, and the
 * gate's fire is covered at its foot by the floor. Trees are joined into one path and so become a
 * single sheet with one shadow. The open hands are one drawing, mirrored by a stretch of -1. Seeds
 * and sizes are fixed in the calls, so a changed number changes the picture directly.
 */
import { hand } from '../../kit/figure/arm';
import { cut, oval, poly, rect } from '../../kit/cut';
import { emblem, rays } from '../../kit/emblem';
import { amulet } from '../../kit/figure/jewels';
import { ground } from '../../kit/land';
import { glow } from '../../kit/light';
import { littleBright } from '../../kit/little';
import { heartLamp } from '../../kit/motifs';
import { pen, print, put, sheet } from '../../kit/sheet';
import { signs } from '../../kit/signs';
import { fire } from '../../kit/things';
import { bareTree } from '../../kit/trees';

// What remains of each chapter.

/** Descension: the blade, and the sun that went down that day. */
export const c1 = emblem(
  ['#5a1c3a', '#b8453e', '#f0a058'],
  glow(0, 40, 300, '#ffe0a0', 0.8),
  print(oval(0, 40, 100), '#ffe2a4'),
  sheet(rect(-112, -226, 30, 460), '#2c1626', { lift: 14, edge: 0.5 }),
  sheet(rect(82, -226, 30, 460), '#24101f', { lift: 14, edge: 0.5 }),
  sheet(poly('-134,-236 134,-236 134,-204 -134,-204'), '#3a1e30', { lift: 10, edge: 0.5 }),
  pen('M0-204V-130', '#3a1e30', 7),
  sheet(
    poly('-80,-136 80,-136 80,-60 -80,20'),
    { colours: ['#e8ecf4', '#8a92a8'], to: [1, 1] },
    { lift: 12, edge: 0.8 },
  ),
  sheet(poly('-82,-148 82,-148 82,-124 -82,-124'), '#5a3a3c', { lift: 6 }),
  sheet(`${rect(-112, 130, 224, 60)}M-34 130a34 34 0 0 0 68 0Z`, '#4a2838', { lift: 12, edge: 0.5 }),
  sheet(rect(-170, 196, 340, 70), '#1a0c18', { lift: 14, edge: 0.4 }),
);

/** Reverie: a moon with horns, and what hangs from it, over a small fire. */
export const c2 = emblem(
  ['#1c1440', '#4a2a70', '#8a4a8a'],
  glow(0, -70, 300, '#d8a0ff', 0.8),
  sheet(
    cut('-124,-226! -150,-120 -110,-26 0,14 110,-26 150,-120 124,-226! 110,-130 66,-82 0,-66 -66,-82 -110,-130', 0.95),
    { colours: ['#fff4dc', '#e8b8e0'] },
    { lift: 12, edge: 0.6 },
  ),
  pen('M0 0V30', '#e0b060', 6),
  put({ y: 24, scale: 0.9 }, amulet()),
  sheet(
    [-236, -170, 168, 236].map((x, i) => bareTree(31 + i, { x, y: 190, height: 420, thick: 26 })).join(''),
    '#1a0e2c',
    { lift: 12 },
  ),
  sheet(ground(4, 176, 8, -300, 300, 300), '#140a22', { lift: 12 }),
  put({ y: 222 }, fire(4, 76, 260)),
);

/** Deception: what a kind face is held up by. */
export const c3 = emblem(
  ['#1c3034', '#4a6e4e', '#a8b878'],
  rays(12, 130, 360, '#d8e0a0', 0.2),
  put(
    { x: 70, y: 10, turn: 24 },
    sheet(
      cut('-16,-196! 20,-160 24,60! -18,60!'),
      { colours: ['#f0f4fa', '#98a2b4'], to: [1, 0] },
      { lift: 12, edge: 0.8 },
    ),
    sheet(poly('-42,56 46,56 46,78 -42,78'), '#8a6a3a', { lift: 8 }),
    sheet(rect(-14, 78, 30, 130), '#4a2c2a', { lift: 8 }),
  ),
  put(
    { x: -34, y: -10 },
    pen('M0 120V280', '#b08a5a', 16),
    sheet(
      cut('-110,-60 -96,-126 -50,-166 0,-176 50,-166 96,-126 110,-60 104,20 70,96! 0,150 -70,96! -104,20'),
      '#ecd2a8',
      {
        lift: 18,
        edge: 0.6,
      },
    ),
    print(cut('30,-172! 96,-126 110,-60 104,20 70,96! 30,130! 60,20 66,-70'), '#b08a6a', 0.5),
    sheet(
      cut('-104,10! -70,30 -30,26 0,40 30,26 70,30 104,10! 88,96 40,156! 24,136 0,176! -24,136 -40,156! -88,96'),
      '#f4f0e6',
      { lift: 8 },
    ),
    pen('M-36 68Q0 92 36 68', '#6a2c2c', 9),
    pen('M-70-50Q-46-74-22-50M22-50Q46-74 70-50', '#2a1626', 11),
    pen('M-78-92Q-48-112-20-96M20-96Q48-112 78-92', '#f4f0e6', 14),
  ),
);

/** Inferno: the gate is open. */
export const c4 = emblem(
  ['#1a0a16', '#3a1220'],
  sheet(oval(0, -20, 236), '#4a2438', { lift: 14, edge: 0.5 }),
  signs.map((sign, i) => {
    // The signs stand 45 degrees apart, starting 22 degrees past the top. Eight of them close the
    // ring, with the last at 337; a ninth would come to 382 and land on the first, so the step has
    // to change if the list of signs grows.
    const turn = i * 45 + 22;
    // The placement takes its turn in degrees but Math.sin and Math.cos want radians, so both
    // forms are kept: 22 degrees is about 0.384.
    const at = (turn * Math.PI) / 180;
    // With sine for x and minus cosine for y, the angle counts clockwise from the top. The first
    // sign lands near 73,-202. The centre 0,-20 is that of the discs, and 196 lies halfway between
    // the opening's radius of 156 and the wall's 236, which keeps the signs in the middle of the
    // stone ring. Giving the same turn to the sign points its foot at the centre. Change the discs
    // and these numbers have to follow.
    return put({ x: Math.sin(at) * 196, y: -20 - Math.cos(at) * 196, turn, scale: 0.62 }, print(sign, '#ffc070'));
  }),
  sheet(oval(0, -20, 156), '#ffd890', { lift: 0 }),
  print(oval(0, -20, 156), { colours: ['#8a2420', '#e8602c', '#ffd070'] }),
  put({ x: -4, y: 110, scale: 1 }, fire(6, 230, 260)),
  sheet(poly('-300,130 300,130 300,300 -300,300'), '#1c0c18', { lift: 14, edge: 0.5 }),
  sheet(poly('-120,122 120,122 150,160 -150,160'), '#34182a', { lift: 8, edge: 0.5 }),
  put({ x: 0, y: 150, scale: 0.92 }, littleBright),
);

/** Devotion: somebody holds it, and doesn't close the hands. */
export const c5 = emblem(
  ['#3a1640', '#9a3c50', '#e89058'],
  rays(18, 90, 360, '#ffd890', 0.3),
  put({ x: -112, y: 196, turn: 22, scale: 1.5, stretch: -1 }, hand('ward', '#e2b08e')),
  put({ x: 112, y: 196, turn: -22, scale: 1.5 }, hand('ward', '#c98a72')),
  put({ y: -30, scale: 1.25 }, heartLamp),
);
