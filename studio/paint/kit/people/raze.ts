/*
 * Builds one large figure whose expression is the only thing that changes. A Look goes into raze,
 * which hands it to drawn; drawn paints eyes, brows and mouth over a face whose common features
 * are turned down to almost nothing. Everything else, from wings to clasp, is a constant made once
 * when the module loads and shared by the figures. Y grows downwards, so heights are negated
 * wherever they become points. The order inside the groups is the order of the layers, and many
 * parts hide the raw edge of the one before.
 */
import { darker, lighter, mix } from '../colour';
import { cut, oval, ribbon } from '../cut';
import { cloth } from '../figure/cloth';
import { wing } from '../figure/demon';
import type { Features } from '../figure/face';
import { type Figure, neck } from '../figure/figure';
import { chain } from '../figure/jewels';
import { scar } from '../figure/marks';
import { lamp } from '../light';
import { type Piece, group, pen, print, put, sheet, within } from '../sheet';

/** Raze, grown. He wears what is left of his chains the way others wear pearls. */

export const skin = '#c4704e';
/**
 * The middle shadow of his skin, for cheek, chest and arm; it has to stay between skin and deep,
 * or the modelling turns flat.
 */
export const shade = '#8a4240';
/**
 * The darkest shadow on the skin: creases, the kohl round his eyes, the inside of his ears.
 */
export const deep = '#5a2434';
/**
 * Kept for the lines of the eyes and the line between the lips, so that these are darker than any
 * crease.
 */
const ink = '#2a0f1c';
const hair = '#241622';
/**
 * The light in his hair. It is used plain on thin strands and mixed into hair on broad ones, from
 * 0.12 to 0.6.
 */
const gleam = '#5a3346';
export const red = '#b0242c';
/**
 * Earring and wing seam are drawn twice, first wide in a darkened gold and then thinner in this
 * one, which gives them an edge.
 */
const gold = '#e0aa50';
/**
 * For the cuff and the two chains, the lower of which is darkened by 0.1 to set it behind the
 * other.
 */
const iron = '#a3938f';

/** Eyes, brows and mouth are his own: the common ones are too honest. */
export const features: Features = {
  skin,
  eyes: 0,
  bushy: 0,
  mouth: 0.3,
  full: 0.3,
  jaw: 1.1,
  outline: cut(
    '-71,-62 -79,-26 -75,0! -81,24 -76,54! -68,90 -46,120! -30,134 -8,131 14,137! 40,122 66,88! 77,48! 80,14 77,-8 79,-40 62,-96 0,-118 -52,-100',
    0.6,
  ),
  noseCut: cut('-12,-30! -18,-6 -32,16! -40,42! -44,51 -35,58! -12,59 5,50! -4,32 -7,4', 0.5),
  noseLight: cut('-15,-26! -22,-4 -33,16! -41,43! -38,50 -32,48! -20,14', 0.5),
};

/**
 * Plain numbers without checks. Both lids are worked out from them in eye, the brow apart from
 * that in brow, so a wide eye doesn't raise its brow by itself.
 */
interface Eye {
  /** 1 is open. */
  open: number;
  /** How far the lower lid comes up: 0 to 1. */
  squint?: number;
  /**
   * Steps from looking straight ahead: 1 moves the iris 9 across and 5 down, and left out it
   * counts as 0,0. Positive y looks down, as in grief with 0.8.
   */
  gaze?: [x: number, y: number];
  /** Height of the brow's inner end, its peak and its tail above the eye. */
  brow: [inner: number, peak: number, tail: number];
}
/**
 * One whole expression. The optional parts fall back to defaults in drawn, so a look names only
 * what sets it apart.
 */
export interface Look {
  /** The one on the left, and the one that is nearer to us. */
  far: Eye;
  /**
   * Same scale as far, but in the looks below it is opened a little more, 0.72 against 0.66 in
   * normal, since it is closer.
   */
  near: Eye;
  /**
   * Drawn around 0,0 and moved by drawn to -17,81, so a corner at 45,-14 ends up at 28,67 on the
   * face.
   */
  mouth: Piece;
  /** Drawn on the skin, below eyes and mouth. */
  under?: Piece;
  /** How wide the slits of his eyes are: 4. */
  slit?: number;
  /** The colours of his irises and of what is white in others. */
  fire?: string;
  /**
   * A dark one, as in evil and bare, makes the iris seem to burn; the default is a warm cream.
   */
  ball?: string;
}

/** The near eye, its inner corner on the left; painted with kohl, for he has the time. */
function eye(
  { open, squint = 0, gaze: [x, y] = [0, 0] }: Eye,
  side: 1 | -1,
  slit: number,
  fire: string,
  white: string,
): Piece {
  // Height of the upper lid above the eye's middle. At open 0.72 it is -12.96, and the lashes, the
  // kohl and the crease of the lid are all placed from it, so they move with the lid.
  const top = -18 * open;
  // The lower lid lies at 11 and rises to 2 at squint 1; at 0.3 it is 8.3. With open at 0 and no
  // squint a gap of about 11 is left, so an eye is closed only by using both.
  const low = 11 - 9 * squint;
  // The corners at -28,9 and 33,-9 stay fixed while the lids move between them, which gives the
  // eye its slant whatever the look. This shape is both the white of the eye and the frame that
  // keeps iris, slit and lid shadow inside it.
  const ball = cut(`-28,9! -15,${top * 0.6 + 1} 2,${top} 18,${top * 0.82 - 2} 33,-9! 18,${low - 1} -4,${low + 2}`, 0.9);
  // Middle of the iris. The far eye is drawn with side -1 and then mirrored by a negative stretch,
  // so the two signs cancel and both eyes look the same way. A gaze of 0,0.6 gives 2,0 for the
  // near eye and -2,0 for the far one. The slit around it is 28 high and twice slit wide; beyond
  // 12.5 it would be broader than the coloured part.
  const at = [2 * side + x * 9 * side, -3 + y * 5];
  return group(
    print(
      cut(`-33,10! -18,${top - 10} 6,${top - 15} 30,${top * 0.6 - 12} 40,-14! 26,${low + 7} -6,${low + 9}`, 0.9),
      deep,
      0.5,
    ),
    print(ball, white),
    within(
      ball,
      print(oval(at[0], at[1], 15.5), '#8e1a1c'),
      print(oval(at[0], at[1], 12.5), fire),
      print(oval(at[0], at[1] + 4, 8), lighter(fire, 0.4), 0.7),
      print(
        cut(`${at[0]},${at[1] - 14}! ${at[0] + slit},${at[1]} ${at[0]},${at[1] + 14}! ${at[0] - slit},${at[1]}`),
        '#1a0612',
      ),
      print(
        cut(`-34,${top - 10}! 40,${top - 12}! 40,-8! 18,${top * 0.82 + 5} 2,${top + 7} -15,${top * 0.6 + 8} -32,16!`),
        ink,
        0.4,
      ),
      print(oval(at[0] - 5 * side, at[1] - 5, 3.2), '#fff6e6'),
    ),
    print(ribbon(`-31,12 -15,${top * 0.6} 2,${top - 1} 18,${top * 0.82 - 3} 30,-11 38,-13`, '2 6 8 8 6 0'), ink),
    print(ribbon(`-14,${low + 1} 4,${low + 2} 20,${low - 2} 36,-10`, '0 3 4 2'), ink, 0.85),
    pen(`M-20 ${top * 0.6 - 9}Q4 ${top - 14} 32 ${top * 0.7 - 13}`, ink, 2.4, 0.6),
  );
}

/**
 * Four points, the second mixed from 0.55 of the inner height and 0.45 of the peak so that the
 * line bends without a knee. In evil the near brow has 3 and 42, which puts that point at 20.55:
 * low at the nose and steep, hence angry. In grief 51 and 36 give 44.25, and the brow falls
 * outwards.
 */
const brow = ({ brow: [inner, peak, tail] }: Eye) =>
  print(ribbon(`-29,${-inner} -10,${-(inner * 0.55 + peak * 0.45)} 20,${-peak} 44,${-tail}`, '9 17 14 0'), hair);

/**
 * Hollows and highlights come first, then a patch in plain skin colour that clears the ground for
 * his own mouth, then the stubble. under follows, so that eyes, brows and mouth lie over it. The
 * left eye and brow are the near ones mirrored and narrowed to 0.84, for a head that is half
 * turned. Eyes and brows share almost the same x on each side, -46 and -47 on the left, 27 on the
 * right; move one and the other has to follow.
 */
export const drawn = ({ far, near, mouth, under, slit = 4, fire = '#f0a02a', ball = '#f7dfb4' }: Look): Piece =>
  group(
    // hollows below the cheekbones
    print(cut('-78,30! -64,44 -50,66! -42,92 -40,112! -62,84 -76,50!', 0.6), shade, 0.6),
    print(cut('72,30! 52,42 34,60! 30,84 26,106! 50,86 68,46!', 0.6), deep, 0.42),
    print(cut('8,30! 30,30 58,18! 48,36 26,44!', 0.6), lighter(skin, 0.28), 0.5),
    print(cut('-46,62! -14,56 12,62! 24,90 6,106! -26,106 -42,92!'), skin),
    print(cut('-30,112! -12,106 8,112! 0,126 -18,126!'), lighter(skin, 0.2), 0.5),
    pen('M-8 116L-7 130', shade, 4, 0.7),
    // shaved this morning, or whatever they have there
    print(
      cut(
        '-80,50! -58,66 -50,70! -40,58 -14,54 14,58! 28,70 36,66! 60,54 78,40! 70,90 40,124! 14,140 -30,136 -48,122! -72,90',
      ),
      '#3a1a2c',
      0.13,
    ),
    under,
    put({ x: -46, y: 1, stretch: -0.84, scale: 1.04 }, eye(far, -1, slit, fire, ball)),
    put({ x: 27, y: 1, scale: 1.04 }, eye(near, 1, slit, fire, ball)),
    put({ x: -47, stretch: -0.84 }, brow(far)),
    put({ x: 27 }, brow(near)),
    put({ x: -17, y: 81 }, mouth),
  );

const lip = '#a04a40';
/**
 * The upper lip turns away from the light, so it is darker than the lower one in most of the
 * mouths.
 */
const upper = mix(lip, '#3a1024', 0.3);
const tooth = '#f6e6cc';
const gum = '#2c0a16';
/**
 * Nothing at both ends and width in the middle, so the line given should have three points. It is
 * used for the folds round the mouth and, in under, for those between the brows.
 */
const crease = (line: string, width = 6, strength = 0.6) => print(ribbon(line, `0 ${width} 0`), deep, strength);
/**
 * In each mouth the fills come first, then the ink line that covers the seam between them, then
 * the creases. Where teeth show, gum is laid down first and tooth a little smaller on top, so that
 * a dark edge is left around them. The left and right corners differ on purpose: in calm one ends
 * at 1 and the other at -14, which is the whole smile.
 */
const mouths = {
  // One corner goes. The other has thought better of it.
  calm: group(
    print(cut('-35,2! -12,-5! -1,-2 9,-6! 42,-12! 16,4 -10,5'), upper),
    print(cut('-28,4! 0,5 38,-9! 20,12 4,16 -12,13!'), lip),
    print(ribbon('-38,1 -14,4 2,5 20,1 45,-14', '3 5 5 5 3'), ink),
    crease('42,-25 52,-14 47,-3', 7, 0.85),
    crease('-10,25 4,28 18,23', 6),
  ),
  /** Nothing that one could hold against him. */
  still: group(
    print(cut('-34,4! -12,-5! -1,-2 9,-6! 36,3! 16,5 -10,6'), upper),
    print(cut('-28,5! 0,6 32,4! 18,14 2,17 -12,14!'), lip),
    print(ribbon('-37,5 -14,5 2,6 18,5 40,3', '3 5 5 5 3'), ink),
    crease('-10,26 4,29 18,24', 6),
  ),
  frown: group(
    print(cut('-36,10! -12,-4! -1,-1 9,-5! 40,8! 16,6 -12,7'), upper),
    print(cut('-30,11! -12,7 14,6 36,9! 18,15 0,17 -16,15!'), mix(lip, upper, 0.4)),
    print(ribbon('-43,16 -32,9 -10,6 12,6 34,8 48,16', '2 7 6 6 7 2'), ink),
    crease('-22,28 2,23 26,28', 8, 0.7),
    crease('-42,-24 -56,-4 -54,18', 7, 0.7),
    crease('34,-28 62,-8 62,20', 8, 0.8),
  ),
  smile: group(
    print(cut('-41,-8! -12,-7! -1,-4 10,-9! 47,-16! 34,8 6,20 -22,11!', 0.8), lip),
    print(cut('-36,-6! -10,-2 12,-3 42,-13! 30,4 6,12 -18,6!', 0.8), gum),
    print(cut('-33,-5! -10,-2 12,-3 39,-11! 28,0 6,7 -16,3!', 0.8), tooth),
    print(ribbon('-45,-10 -12,-3 10,-4 50,-18', '3 4 4 3'), ink),
    crease('-43,-26 -55,-11 -49,4', 7, 0.75),
    crease('46,-34 61,-18 55,0', 8, 0.8),
    crease('-8,29 4,30 18,25', 5),
  ),
  // A tooth on his lip, as if to keep it from saying more.
  naughty: group(
    print(cut('-30,4! -10,-8! -1,-4 8,-12! 50,-27! 32,5 -8,5'), upper),
    print(cut('-26,4! 0,3 46,-22! 32,12 8,22 -12,16!'), lip),
    print(cut('0,4! 20,-2 44,-21! 32,0 14,9!'), gum),
    print(cut('2,3! 20,-3 42,-19! 31,-3 16,5!'), tooth),
    print(cut('17,-3! 30,-9! 26,15!', 0.4), '#fff4de'),
    print(ribbon('-32,4 -12,3 2,3 20,-3 52,-29', '2 4 5 5 2'), ink),
    crease('46,-44 63,-28 58,-8', 8, 0.85),
    crease('-6,31 6,32 20,27', 5),
  ),
  /** It costs him something. */
  soft: group(
    print(cut('-33,0! -12,-6! -1,-3 9,-7! 38,-5! 16,5 -10,6'), upper),
    print(cut('-27,3! 0,7 34,-2! 19,13 3,18 -13,14!'), lip),
    print(ribbon('-37,-3 -14,4 2,6 19,4 42,-8', '3 5 5 5 3'), ink),
    crease('-10,27 4,30 18,25', 6),
  ),
  /** One side of the lip goes up, as from something on the sole of his hoof. */
  sneer: group(
    print(cut('-36,10! -12,-3! -1,0 12,-12! 38,-8! 30,4 -10,8'), upper),
    print(cut('-30,10! 0,7 34,2! 20,14 2,18 -14,15!'), lip),
    print(cut('4,4! 18,-4 34,-4! 26,5 10,7!'), tooth),
    print(ribbon('-43,15 -30,9 -8,6 10,1 24,-6 44,-6', '2 6 6 5 5 2'), ink),
    crease('6,-34 34,-26 50,-4', 10, 0.9),
  ),
  /** Shut on something. One corner pulls, and it is hardly a smile. */
  bitter: group(
    print(cut('-34,7! -12,-4! -1,-1 9,-5! 43,-7! 16,6 -12,7'), upper),
    print(cut('-29,8! 0,7 37,-3! 20,13 2,17 -14,15!'), mix(lip, upper, 0.5)),
    print(ribbon('-41,11 -30,8 -10,6 12,5 28,1 49,-12', '2 6 6 6 6 3'), ink),
    crease('46,-27 57,-13 52,1', 8, 0.9),
    crease('-47,-16 -56,2 -51,22', 7, 0.7),
    crease('-14,28 3,27 22,26', 7, 0.7),
  ),
  gasp: group(
    print(cut('-27,6! -10,-9! -1,-6 9,-10! 31,4! 27,26 2,38 -22,28!'), lip),
    print(cut('-22,6! -8,-3 10,-4 26,5! 20,24 2,29 -16,24!'), gum),
    print(cut('-18,3! -8,-3 10,-4 22,2! 16,7 -12,8!'), tooth),
    print(ribbon('-30,8 -10,-5 10,-6 34,6', '2 5 5 2'), ink),
    crease('-16,44 2,47 20,42', 7),
  ),
  evil: group(
    print(cut('-52,-14! -18,-9! -1,-5 14,-11! 60,-26! 44,13 10,27 -32,16!', 0.7), upper),
    print(cut('-48,-12! -14,-3 14,-4 55,-23! 41,9 10,20 -29,11!', 0.7), gum),
    print(cut('-45,-11! -14,-3 14,-4 52,-21! 41,2! 10,10 -26,5!', 0.7), tooth),
    print(cut('-24,7! 10,12 38,5! 28,13 10,17 -16,12!', 0.7), mix(tooth, gum, 0.25)),
    print(cut('-31,-6! -20,-4! -23,15!', 0.3) + cut('22,-6! 36,-11! 32,15!', 0.3), '#fffaf0'),
    pen('M-11 -2L-10 8M1 -2L1 10M12 -3L13 9M43 -15L41 -1', gum, 2.4, 0.75),
    print(ribbon('-56,-17 -16,-3 14,-5 64,-30', '3 6 6 3'), ink),
    crease('-50,-34 -62,-14 -54,6', 9, 0.9),
    crease('50,-46 76,-26 65,4', 11, 0.9),
  ),
};

/**
 * Dark sockets, in the coordinates of the face and not of an eye. They surround -46 and 27, where
 * drawn sets the eyes, and have to move if those do.
 */
const pits = group(
  print(cut('-76,-20! -60,-34 -24,-28! -16,8 -30,26 -56,28 -74,16!'), '#4a1020', 0.5),
  print(cut('-8,-28! 34,-40 70,-26! 68,10 40,30 12,26 -4,8!'), '#4a1020', 0.5),
);
/**
 * Two upright folds between the brows and one across the root of the nose. They suit brows with a
 * low inner end, as in frown and evil; grief borrows them with the brows raised.
 */
const wrath = group(
  crease('-24,-50 -19,-34 -21,-16', 6, 0.9),
  crease('0,-52 -7,-36 -5,-18', 6, 0.9),
  crease('-30,-2 -16,-8 0,-2', 5, 0.6),
);

/**
 * The satisfies check tests every entry against Look yet keeps the exact keys, so a misspelt name
 * is an error where a look is picked. The slit carries much of the mood: 1.6 in terror and 2.2 in
 * evil, but 8 in grief and 8.5 in tender, against 4 when nothing is given.
 */
export const razeLooks = {
  normal: {
    far: { open: 0.66, squint: 0.25, brow: [18, 28, 19] },
    near: { open: 0.72, squint: 0.3, brow: [19, 39, 25] },
    mouth: mouths.calm,
  },
  frown: {
    far: { open: 0.55, squint: 0.35, brow: [5, 24, 23] },
    near: { open: 0.58, squint: 0.35, brow: [4, 28, 27] },
    mouth: mouths.frown,
    under: wrath,
  },
  smile: {
    far: { open: 0.66, squint: 0.7, brow: [27, 37, 17] },
    near: { open: 0.7, squint: 0.7, brow: [28, 44, 22] },
    mouth: mouths.smile,
    under: print(oval(-60, 42, 17, 11) + oval(44, 44, 24, 13), '#e0503c', 0.3),
    slit: 7.5,
  },
  naughty: {
    far: { open: 0.36, squint: 0.4, gaze: [0, 0.1], brow: [16, 23, 14] },
    near: { open: 0.56, squint: 0.4, brow: [28, 58, 36] },
    mouth: mouths.naughty,
    slit: 7,
  },
  evil: {
    far: { open: 1.05, brow: [4, 36, 40] },
    near: { open: 1.1, brow: [3, 42, 48] },
    mouth: mouths.evil,
    under: group(pits, wrath),
    slit: 2.2,
    fire: '#ff6a1e',
    ball: '#240612',
  },
  tender: {
    far: { open: 0.58, squint: 0.55, gaze: [0, 0.3], brow: [37, 33, 12] },
    near: { open: 0.62, squint: 0.55, gaze: [0, 0.3], brow: [41, 39, 15] },
    mouth: mouths.soft,
    slit: 8.5,
  },
  contempt: {
    far: { open: 0.4, squint: 0.35, gaze: [0, 0.6], brow: [12, 22, 17] },
    near: { open: 0.42, squint: 0.4, gaze: [0, 0.6], brow: [20, 54, 38] },
    mouth: mouths.sneer,
    slit: 3,
  },
  grief: {
    far: { open: 0.42, squint: 0.5, gaze: [0, 0.8], brow: [46, 31, 4] },
    near: { open: 0.46, squint: 0.5, gaze: [0, 0.8], brow: [51, 36, 4] },
    mouth: mouths.frown,
    under: group(
      wrath,
      print(ribbon('-60,14 -64,44 -58,82', '3 8 0') + ribbon('40,14 47,50 40,92', '3 9 0'), '#f7dfb4', 0.6),
    ),
    slit: 8,
  },
  terror: {
    far: { open: 1.2, brow: [47, 43, 20] },
    near: { open: 1.28, brow: [52, 49, 24] },
    mouth: mouths.gasp,
    under: crease('-1,-58 -8,-42 -6,-24', 6, 0.8),
    slit: 1.6,
  },
  /** Without the host. It is what he threatens with, and what he confesses with. */
  bare: {
    far: { open: 0.86, squint: 0.15, brow: [23, 26, 10] },
    near: { open: 0.92, squint: 0.15, brow: [22, 32, 12] },
    mouth: mouths.bitter,
    under: group(pits, crease('-1,-54 -9,-38 -6,-20', 7, 0.9)),
    slit: 2.4,
    fire: '#ff7a1e',
    ball: '#5a1218',
  },
  /** He reaches for something, and it matters to him. */
  intent: {
    far: { open: 0.86, squint: 0.1, brow: [16, 29, 21] },
    near: { open: 0.92, squint: 0.1, brow: [16, 34, 26] },
    mouth: mouths.still,
    under: crease('-1,-48 -8,-34 -6,-18', 5, 0.6),
    slit: 3.2,
  },
} satisfies Record<string, Look>;

/**
 * Makes strands of hair and also the bars of the folded wing. Strands have width 0 at both ends;
 * the bars don't, because they start and stop at the wing's joints.
 */
const lock = (line: string, widths: string, colour: string, lift = 5) => sheet(ribbon(line, widths), colour, { lift });

/** It has been torn, and mended with gold. */
const tear = '-336,78 -354,126 -366,170 -390,228';
/**
 * Short stitches across the tear, each 30 wide and 14 high around its point: -340,96 becomes a
 * line from -355,88 to -325,102. At 30 they reach past the tear, which is 12 at its widest. They
 * are placed in the same turned group as the wing, and the two puts with opposite offsets make
 * that group turn about -60,250, so wing, tear and stitches stay together when the angle changes.
 */
const seam = [
  [-340, 96],
  [-352, 122],
  [-360, 148],
  [-368, 174],
  [-380, 200],
].map(([x, y]) => `M${x - 15} ${y - 8}L${x + 15} ${y + 6}`);
// One wing wants to be seen, the other has been told to wait.
const wings = group(
  // He lets it hang, so that whoever stands behind him is seen above it.
  put(
    { x: -60, y: 250, turn: -34 },
    put(
      { x: 60, y: -250 },
      put({ x: -60, y: 250, stretch: -1.08, turn: 4, scale: 1.42 }, wing('#93303a', 0.02)),
      put(
        { x: 62, y: -78 },
        print(ribbon(tear, '0 10 12 0'), '#2c0a18'),
        put({ y: 2 }, pen(seam.join(''), darker(gold, 0.5), 7)),
        pen(seam.join(''), gold, 4.5),
      ),
    ),
  ),
  sheet(cut('60,250! 96,130 158,34! 190,120 208,270 210,430 196,700! 60,700!', 0.9), '#5f1c2c', { lift: 6 }),
  lock('160,44 170,200 172,400 150,660', '16 13 11 6', '#7a2a36'),
  lock('158,40 196,180 204,330 200,600', '18 14 11 6', '#8a3440'),
  lock('80,240 116,130 160,38', '36 28 16', '#8a3440', 7),
  sheet(cut('146,44! 168,-26! 176,48!', 0.3), '#d8b890', { lift: 5 }),
);
/** The air around him is always a little too warm. */
export const wisps = group(
  lock('-84,40 -130,96 -176,110 -232,84', '0 30 22 0', hair, 7),
  lock('-92,90 -140,160 -196,186 -256,176', '0 34 24 0', hair, 7),
  lock('-96,70 -146,128 -196,146 -236,132', '0 12 10 0', gleam, 4),
  lock('98,60 124,120 150,140 184,132', '0 24 18 0', hair, 6),
);
/**
 * The lock on the right breaks up the flat mass where it would otherwise be one dark shape beside
 * the neck.
 */
export const mane = group(
  sheet(
    cut(
      '-86,-30 -88,-100 -20,-152 56,-142 102,-84 112,10 124,110 150,190 168,260! 120,240 110,300! 60,240 -60,240 -96,330! -124,268 -170,280! -140,210 -118,110 -98,30',
    ),
    hair,
    { lift: 10 },
  ),
  lock('92,-20 112,80 122,170 158,244', '30 34 30 0', mix(hair, gleam, 0.3)),
);
/**
 * Only the right ear is drawn. The earring comes last and hangs from the lower edge of the ear.
 */
const ears = group(
  sheet(cut('72,-10! 92,-22 136,-48! 120,4 94,30 72,30!'), mix(skin, deep, 0.35), { lift: 6 }),
  print(cut('80,0! 96,-12 122,-32! 108,2 88,18!'), deep, 0.6),
  pen('M84 26Q74 52 86 58Q100 54 91 24', darker(gold, 0.35), 7),
  pen('M84 25Q74 50 86 56Q100 52 91 23', gold, 4.5),
);
/** Out, up, and in again at the tip: 235 pixels high with its mirror image a lyre. */
function lyre(bone: string): Piece {
  // One shape serves as the horn and as the frame for its shading, so the grooves can't run over
  // the edge. Each groove is a curve whose middle is pushed 9 to the right and 6 up: from 18,-36
  // to 34,8 the control point is 35,-20. That bend makes the horn look round.
  const shape = ribbon('-14,10 34,-18 84,-34 124,-66 136,-112 122,-150', '54 50 42 30 17 0');
  return group(
    sheet(shape, bone, { lift: 8, edge: 0.6 }),
    within(
      shape,
      print(ribbon('-10,34 40,4 94,-14 140,-52 150,-110', '24 22 20 16 6'), mix(bone, '#4a1d3a', 0.5), 0.75),
      [
        [18, -36, 34, 8],
        [42, -48, 60, -2],
        [66, -56, 86, -12],
        [88, -64, 112, -28],
        [106, -82, 134, -58],
        [118, -104, 142, -92],
      ].map(([a, b, c, d]) =>
        pen(`M${a} ${b}Q${(a + c) / 2 + 9} ${(b + d) / 2 - 6} ${c} ${d}`, mix(bone, '#4a1d3a', 0.55), 3.4, 0.6),
      ),
    ),
  );
}
const ring = (line: string) => sheet(ribbon(line, '10 12 10'), gold, { lift: 4, edge: 0.9 });
/**
 * The left horn is mirrored and a little broader, in a lighter bone; the right is narrowed to
 * 0.88. The rings sit inside the put of the left one, in the horn's own coordinates, so they keep
 * their place on it when it is turned.
 */
const horns = group(
  put(
    { x: -56, y: -98, stretch: -1.12, turn: -8, scale: 0.94 },
    lyre('#ecd8ae'),
    ring('40,-44 50,-26 52,-2'),
    ring('60,-50 71,-32 74,-10'),
  ),
  put({ x: 62, y: -98, turn: 4, scale: 0.98, stretch: 0.88 }, lyre('#d0b286')),
);
/**
 * Horns and ears go first because the two sheets of hair after them cover their roots. The sheets
 * part near the middle of the brow, and the strands then run away from that parting. The long
 * locks on the left come late, so that they fall over everything else on that side.
 */
export const fringe = group(
  horns,
  ears,
  sheet(cut('-16,-120! -44,-90 -66,-56 -75,-6! -92,10 -100,-50 -82,-112 -20,-150 12,-144!'), hair, { lift: 8 }),
  sheet(cut('-22,-120! 18,-104 50,-82 74,-14! 98,-18 106,-54 94,-106 46,-146 -14,-150!'), mix(hair, gleam, 0.12), {
    lift: 8,
  }),
  lock('-14,-134 -62,-104 -88,-50 -92,6', '0 20 20 0', gleam, 4),
  lock('-12,-134 42,-112 84,-66 92,-10', '0 22 20 0', mix(hair, gleam, 0.6), 4),
  // the side that he has arranged
  lock('-74,-96 -92,-30 -98,70 -100,150 -128,250 -112,320', '0 30 40 46 38 0', hair, 8),
  lock('-84,10 -106,90 -108,170 -142,250', '0 22 26 0', mix(hair, gleam, 0.5), 5),
  lock('-82,20 -88,110 -84,190 -104,290', '0 14 16 0', gleam, 4),
  lock('-16,-126 -30,-84 -66,-56 -70,-14', '0 18 15 0', hair, 6),
);

/**
 * Kept apart because chest needs it three times: once as skin and twice as a frame.
 */
const torso = cut(
  '-50,120! -120,166 -204,198 -216,300! -184,372 -158,450 -144,540 -152,760! 190,760! 176,260 140,180 56,120!',
);
/**
 * The shading is framed by the torso, so its shapes may be drawn roughly beyond the edge. The
 * second frame comes after the neck, since the pale line and the dark one 11 below it have to lie
 * over the place where neck and chest meet.
 */
export const chest = group(
  sheet(torso, skin, { lift: 8 }),
  within(
    torso,
    print(
      cut('-180,316! -120,350 -50,346 4,318! 10,300 60,340 120,350! 120,390 60,372 8,360! -50,384 -130,384!'),
      shade,
      0.8,
    ),
    print(cut('4,220! 14,260 10,330! 14,440 4,560 10,760! 40,760! 32,520 38,400 52,300 34,236!', 0.7), shade, 0.6),
    print(cut('-168,376! -140,400 -122,470 -120,580 -130,760! -180,760! -180,500!'), shade, 0.6),
    print(cut('-172,226! -110,212 -50,224 -12,242! -18,286 -70,310 -140,300! -172,276!'), lighter(skin, 0.2), 0.5),
  ),
  neck(skin, 206, 1.44),
  within(
    torso,
    print(ribbon('-168,206 -90,196 -24,208', '0 10 0'), lighter(skin, 0.35), 0.7),
    print(ribbon('-164,217 -90,209 -22,221', '0 9 0'), deep, 0.55),
  ),
  scar('-150,250 -110,282 -60,290', skin, 6),
);
/** From here on he is a goat. */
export const fur = group(
  sheet(
    cut('-146,574! -140,562! -130,532! -112,566! -92,524! -66,556! -40,510! 20,560! 20,760! -176,760! -166,650!'),
    '#4a2a2c',
    { lift: 6 },
  ),
  print(
    ribbon('-150,580 -146,620 -156,660', '0 9 0') +
      ribbon('-110,580 -104,626 -112,668', '0 9 0') +
      ribbon('-64,566 -60,616 -70,660', '0 9 0'),
    '#7a4a40',
    0.8,
  ),
);
/**
 * Has to come after chest, fur and pearls: it covers the straight right edge of the fur at x 20
 * and the upper ends of the chains.
 */
export const drape = group(
  cloth(cut('24,150! 84,140 146,164 184,214 196,330 200,470 198,760! -20,760! -70,620 -50,476 34,350 62,240!'), red, {
    folds: [
      '58,150 116,280 40,440 -80,590',
      '94,160 150,300 110,470 40,630',
      '130,180 186,330 180,580',
      '40,150 84,240 50,350 -30,450',
    ],
    lights: ['50,152 92,266 20,410 -100,540', '112,164 170,306 150,490'],
    shade: 0.4,
  }),
);
/**
 * Sits on the top edge of the drape, around 60,165, and so comes after it in the body. The dark
 * stone is smaller than the gold by a margin that makes the setting.
 */
export const clasp = group(
  sheet(cut('22,146! 60,128 104,146! 92,184 58,198 28,184!'), gold, { lift: 8, edge: 0.9 }),
  print(cut('40,152! 60,142 86,154! 78,176 58,184 42,174!'), '#5a1424'),
  print(cut('46,154! 60,147 72,153! 60,164!'), '#ff7a4a', 0.9),
);
/**
 * Both start near 50,180, under drape and clasp, and hang to the left; the second sags to 316
 * where the first stops at 234.
 */
export const pearls = group(
  chain('50,176 20,212 -34,234 -104,230 -170,204', iron, 17),
  chain('56,186 26,270 -40,316 -120,306 -196,236', darker(iron, 0.1), 17),
);

/**
 * Drawn around 0,0 so that it can be put on any wrist; the shadow on its right half gives it its
 * roundness.
 */
export const cuff = group(
  sheet(cut('-40,-26! 0,-16 40,-26! 44,24! 0,36 -44,24!', 0.6), iron, { lift: 8, edge: 0.8 }),
  print(cut('10,-18! 40,-26! 44,24! 14,34!', 0.6), '#3a2a38', 0.5),
  print(oval(-14, 6, 5), '#3a2a38'),
);
/**
 * Cuts the same path twice, as skin and as the frame for the shading. The shading has fixed
 * coordinates, between x -236 and -120, so a path has to run through there to get any.
 */
const shoulder = (path: string) =>
  group(
    sheet(cut(path), skin, { lift: 10 }),
    within(
      cut(path),
      print(cut('-150,230! -176,300 -190,380 -180,520! -120,520! -130,230!'), shade, 0.75),
      print(cut('-226,250! -196,222 -172,220! -190,262 -210,310 -236,330!'), lighter(skin, 0.25), 0.6),
    ),
  );
/** His arm hangs, and what is left of a chain hangs from it. */
const hanging = group(
  shoulder(
    '-142,212! -176,192 -220,200 -252,242 -264,320 -258,420 -270,540 -262,760! -188,760! -182,560 -172,430 -164,300',
  ),
  put({ x: -218, y: 620 }, cuff),
);
/**
 * The face is painted as the first of the pieces before the hair's line, so that the fringe falls
 * over the brows. In the body the order is skin, fur, chains, cloth and clasp, each covering an
 * edge of what came earlier. The arm comes before the lamps, which lets their light fall on it
 * too. Calling it with razeLooks.evil or razeLooks.tender changes the painted face and nothing
 * else.
 */
export const raze = (look: Look): Figure => ({
  // A little left of his middle line, so that his shadow ends before the picture does.
  at: [946, 254],
  scale: 1.03,
  tilt: 3,
  face: features,
  behind: wings,
  hair: { behind: [wisps, mane], before: [drawn(look), fringe] },
  body: [chest, fur, pearls, drape, clasp],
  before: [
    hanging,
    lamp(-180, -40, 980, '#ffe4cc'),
    lamp(-60, 20, 560, '#fff0dc', 0.85),
    lamp(-420, 120, 520, '#ff9a70', 0.6),
  ],
  dark: '#8a6480',
  backlight: '#ff9060',
});
