import { cut, lengthened, oval, ribbon } from '../cut';
import { type Colour, darker, lighter, mix } from '../colour';
import { type Piece, group, pen, print, put, sheet, within } from '../sheet';
import { type Mood, type Worn, worn } from './mood';

export { type Mood, moods } from './mood';

/** What a face is. */
export interface Features {
  skin: Colour;
  lips?: Colour;
  iris?: Colour;
  brow?: Colour;
  /** Thickness of the brows: 1. */
  bushy?: number;
  /** Size of the eyes: 1. */
  eyes?: number;
  /** Lashes and painted lids: 0 to 1. */
  lashes?: number;
  /** Heavy upper lids: 0 to 1. */
  heavy?: number;
  /** Length of the nose: 1. */
  nose?: number;
  /** Breadth of jaw and chin: 1 is a woman's, 1.2 a guard's. */
  jaw?: number;
  /** Height of the face below the eyes: 1. */
  long?: number;
  /** 0 to 1. */
  age?: number;
  /** How far the eyes rise towards the temples, in degrees. */
  slant?: number;
  /** Height of the eyes for their width: 1, less for an almond, more for an owl. */
  round?: number;
  /** How much further apart the eyes stand, in pixels. */
  apart?: number;
  /** How much of the upper lids one sees, in pixels: 13, more for eyes that have seen a lot. */
  lid?: number;
  /** Paint on the upper lids. */
  lids?: Colour;
  /** How high the brows are curved, in pixels: 7. */
  arch?: number;
  /** Length of the brows: 1. */
  browLong?: number;
  /** How full the lips are: 1. */
  full?: number;
  /** Width of the mouth: 1. */
  mouth?: number;
  /** What is white in most eyes. */
  white?: Colour;
  /** An outline of its own, for a child or a glutton: crown at -118, temples at -72 and 76, chin at 118. */
  outline?: string;
  /** A nose of its own, from between the eyes at -11,-16 to its tip at -33,44 and back. */
  noseCut?: string;
  /** Where the light runs down such a nose. */
  noseLight?: string;
  /** What is his own in every mood, added to it: a brow that is always up, a smile on one side, a head held high. */
  manner?: Mood;
  /**
   * Everybody looks a little to the left, towards the light, unless said. Whoever mostly stands on the left looks to the
   * right, at the others: his hair and marks, drawn for the left, are turned over with him.
   */
  turned?: 'left' | 'right';
  /** Where the one light of the picture comes from. A portrait leaves it open: the game lights it as the place is lit. */
  lamp?: 'left' | 'right';
}

/**
 * A face of 240 pixels from crown to chin, its eyes at 0, turned a little to the left, towards the light. The sheet of
 * skin reaches up under the hair.
 */
export function face(features: Features, humour: Mood): Piece {
  const mood = worn(humour, features.manner);
  // An open mouth takes the jaw with it.
  const drop = 1 + mood.open * 0.08;
  const { skin, jaw = 1, age = 0, nose = 1 } = features;
  const long = (features.long ?? 1) * drop;
  const shade = mix(skin, '#4a1d3a', 0.3);
  const deep = mix(skin, '#3a1430', 0.52);
  const chin = 118 * long;
  const turn = jaw > 1.12 ? '!' : '';
  const outline =
    (features.outline && lengthened(features.outline, 20, drop)) ??
    cut(
      `-72,-62 -75,-24 -70,2! -73,22 -66,${50 * long} -${44 * jaw + 3},${85 * long}${turn} -${25 * jaw + 5},${chin - 9} ` +
        `-${11 * jaw + 6},${chin}${turn} ${11 * jaw - 8},${chin + 1}${turn} ${27 * jaw - 4},${chin - 10} ${46 * jaw},${84 * long}${turn} ` +
        `${62 + 8 * (jaw - 1)},${46 * long} 72,4 76,-40 62,-96 0,-118 -52,-100`,
      0.7,
    );
  const tip = 43 * nose;
  return put(
    { stretch: features.turned === 'right' ? -1 : 1 },
    sheet(outline, skin, { lift: 9 }),
    within(
      outline,
      [1.5, 1].map((size) => print(rosy(long, size), mix(skin, '#c8281f', 0.45), 0.14 + 0.36 * mood.blush)),
      planes(features, shade, deep),
    ),
    put(
      { y: mood.bow },
      age > 0 && wrinkles(deep, long, age),
      eyes(features, mood, shade, deep),
      print(
        features.noseCut ??
          cut(
            `-11,-16! -17,8 -31,${tip - 7}! -33,${tip + 1} -22,${tip + 8}! -8,${tip + 7} 0,${tip - 2}! -9,${tip - 14} -10,6`,
            0.7,
          ),
        shade,
      ),
      (!features.noseCut || features.noseLight) &&
        print(
          features.noseLight ?? cut(`-13,-10! -20,10 -33,${tip - 8}! -31,${tip - 2} -27,${tip - 4}! -16,14`, 0.7),
          lighter(skin, 0.42),
          0.75,
        ),
      print(cut(`-27,${tip + 5}! -20,${tip + 9} -9,${tip + 7}! -17,${tip + 3}`, 0.8), deep),
      folds(mood, long, deep),
      mouth(features, mood, shade, deep),
      mood.weep > 0 && print(wetCheeks(long), '#e8f2f4', mood.weep * 0.6),
      mood.tear && print(cut('33,14! 42,40 40,54 32,58 25,52 26,38'), '#e8f2f4', 0.9),
    ),
  );
}

const rosy = (long: number, size: number) =>
  oval(-58, 44 * long, 17 * size, 13 * size) + oval(36, 46 * long, 24 * size, 15 * size);

/** Planes of the face as scissors find them: it turns away from us on both sides, and more where no light falls. */
function planes({ skin, jaw = 1, long = 1, turned = 'left', lamp }: Features, shade: Colour, deep: Colour): Piece {
  const chin = 118 * long;
  const far = cut(
    `-60,-110! -66,-60 -62,-12! -66,18 -62,${44 * long}! -50,${74 * long} -30,${chin + 4}! -120,${chin}! -120,-110!`,
    0.7,
  );
  const near = cut(
    `74,-100! 62,-50 66,-8! 58,20 ${38 * jaw},${62 * long}! ${30 * jaw},${90 * long} ${14 * jaw},${chin + 4}! 110,${chin}! 110,-100!`,
    0.7,
  );
  const farHalf = cut(
    `-34,-110! -46,-50 -60,-16! -52,14 -58,${44 * long}! -40,${72 * long} -26,${chin + 4}! -120,${chin}! -120,-110!`,
    0.7,
  );
  const nearHalf = cut(
    `50,-100! 40,-44 52,-14! 43,16 ${24 * jaw + 4},${44 * long}! ${22 * jaw},${74 * long} ${4 * jaw},${chin + 4}! 100,${chin}! 110,-80!`,
    0.7,
  );
  const towardsUs =
    cut('-46,-120! -40,-70 -48,-44! -20,-38 6,-46! 12,-80 30,-120!', 0.7) +
    cut(`-62,${26 * long}! -44,${24 * long} -36,${34 * long}! -48,${46 * long} -60,${44 * long}!`, 0.7) +
    cut(`12,${30 * long}! 34,${22 * long} 52,${20 * long}! 40,${42 * long} 24,${46 * long}!`, 0.7);
  const [dark, half] = lamp === turned ? [near, nearHalf] : [far, farHalf];
  return group(
    print(towardsUs, lighter(skin, 0.3), 0.35),
    lamp ? [print(half, shade, 0.8), print(dark, deep, 0.32)] : [print(near, shade, 0.75), print(far, shade, 0.6)],
  );
}

function eyes(features: Features, mood: Worn, shade: Colour, deep: Colour): Piece {
  const { eyes: size = 1, slant = 0, apart = 0 } = features;
  const [far, near] = [-45 - apart * 0.7, 23 + apart];
  return group(
    put({ x: far, y: 0, scale: size, stretch: -0.84, turn: slant }, eye(features, mood, shade, deep, -1)),
    put({ x: near, y: 0, scale: size, turn: -slant }, eye(features, mood, shade, deep, 1)),
    put({ x: far, y: -26 * size, stretch: -0.84 }, brow(features, mood, 0)),
    put({ x: near, y: -26 * size }, brow(features, mood, mood.lifted)),
    mood.knit > 0 &&
      print(ribbon('-21,-44 -17,-32 -19,-20', '0 4 0') + ribbon('-4,-46 -9,-34 -6,-20', '0 4.5 0'), deep, mood.knit),
  );
}

/** The near eye, its inner corner on the left. */
function eye(features: Features, mood: Worn, shade: Colour, deep: Colour, side: number): Piece {
  const { lashes = 0.3, heavy = 0, iris = '#4a2c22', white: ball = '#f4e3cf', round = 1, lid: lidHigh = 13 } = features;
  const open = mood.eyes * (1 - heavy * 0.25);
  const [gazeX, gazeY] = mood.gaze;
  const top = -15 * open * round;
  const low = (10 - 6 * mood.squint) * round;
  const [inner, outer] = mood.lids;
  const sunk = [top * 0.86 + inner, top + (inner + outer) / 2, top * 0.6 + outer].map((y) => Math.min(y, low - 2));
  const lid = `-25,5 -12,${sunk[0] + 1} 6,${sunk[1]} 20,${sunk[2] + 1} 28,${-1 + outer * 0.4}`;
  const ink = darker(mix(deep, '#1c0d1c', 0.75), 0.2);
  if (open < 0.15) {
    return group(
      print(cut(`-26,0! -8,-16 14,-16 28,-2! 8,10 -12,10`), shade),
      print(ribbon(mood.squint > 0.6 ? '-25,8 -10,-5 8,-7 28,7' : '-25,3 -8,9 10,9 28,1', '3 7 8 4'), ink),
    );
  }
  const white = cut(`-25,5! -12,${sunk[0]} 6,${sunk[1]} 20,${sunk[2]} 27,${outer * 0.4}! 14,${low} -8,${low + 1}`, 0.9);
  const right = features.turned === 'right' ? -side : side;
  const pupil = { x: 2 * side + gazeX * 9 * right, y: -2 + gazeY * 6 };
  return group(
    print(
      cut(
        `-29,2! -16,${top - lidHigh + 4} 6,${top - lidHigh} 27,${top * 0.5 - lidHigh + 6} 35,-4! 20,${low + 5} -10,${low + 6}`,
        0.9,
      ),
      shade,
      0.75,
    ),
    !!features.lids &&
      print(
        cut(
          `-27,1! -16,${top - lidHigh + 4} 6,${top - lidHigh} 25,${top * 0.5 - lidHigh + 5} 31,-4! 20,${top * 0.6} 4,${top}`,
          0.9,
        ),
        features.lids,
        0.7,
      ),
    print(white, ball),
    within(
      white,
      print(oval(pupil.x, pupil.y, 12.5), iris),
      print(oval(pupil.x, pupil.y, 6.2), '#150a14'),
      print(
        cut(`-30,${top - 8}! 30,${top - 8}! 30,${sunk[1] + 7}! 4,${sunk[1] + 5} -30,${sunk[1] + 11}!`),
        '#2a1226',
        0.38,
      ),
      print(oval(pupil.x - 5 * right, pupil.y - 5, 3), '#fff6e6'),
    ),
    print(ribbon(lid, `2 ${6 + lashes * 3} ${7 + lashes * 4} ${6 + lashes * 4} 2`), ink),
    lashes > 0.5 && print(cut(`20,${top * 0.6 - 3}! 38,${top * 0.5 - 7}! 28,2!`), ink),
    heavy > 0 && pen(`M-20 ${top - lidHigh + 8}Q4 ${top - lidHigh} 26 ${top * 0.5 - lidHigh + 7}`, deep, 2.5, 0.9),
    pen(`M-10 ${low + 2}Q6 ${low + 3} 20 ${low - 4}`, deep, 1.8, 0.7),
    // A cheek that pushes the lower lid up.
    mood.squint > 0.6 && pen(`M-16 ${low + 11}Q4 ${low + 17} 26 ${low + 5}`, deep, 2.2, (mood.squint - 0.6) * 1.4),
  );
}

function brow(
  { brow: colour = '#2c1720', bushy = 1, arch: bend = 7, browLong = 1 }: Features,
  mood: Worn,
  lifted: number,
): Piece {
  const [inner, outer] = mood.brows;
  const arch = -bend - lifted * 0.5 - (inner + outer) * 0.15;
  const line = `-24,${3 - inner - lifted * 0.4} -4,${-2 - (inner + outer) / 2 + arch * 0.5 - lifted} 16,${-1 - outer + arch - lifted} 34,${6 - outer - lifted * 0.6}`;
  return put({ stretch: browLong }, print(ribbon(line, `${9 * bushy} ${11 * bushy} ${8 * bushy} 1`), colour));
}

function mouth(features: Features, mood: Worn, shade: Colour, deep: Colour): Piece {
  const { lips = mix(features.skin, '#8a1f2c', 0.55), long = 1 } = features;
  const { smile, skew, open, press, sneer, teeth } = mood;
  const full = (features.full ?? 1) * (1 - press * 0.5);
  const raised = -8 * sneer;
  const wide = mood.wide * (features.mouth ?? 1);
  const up = (side: number) => -smile * 9 * (1 + skew * side);
  const [left, right] = [-27 * wide, 27 * wide + Math.max(0, smile) * 3];
  const [farUp, nearUp] = [up(-0.9), up(0.9)];
  const sag = smile * 4.5;
  const gap = open * 15;
  const low = 13 * full + gap;
  const line = `${left},${farUp} -11,${sag * 0.8 - 1} 2,${sag + 0.5 + raised / 3} 15,${sag * 0.8 - 1 + raised} ${right},${nearUp}`;
  const ink = mix(deep, '#2a0d1c', 0.7);
  return put(
    { x: -17, y: 76 * long },
    print(cut(`-13,${low + 3}! 2,${low + 7} 16,${low + 2}! 2,${low + 11}`), shade),
    print(
      cut(
        `${left},${farUp}! -9,${sag - 9 * full}! 0,${sag - 6 * full} 8,${sag - 9 * full + raised}! ${right},${nearUp}! 12,${sag + 2 + raised} -10,${sag + 2}`,
        0.7,
      ),
      mix(lips, '#3a1024', 0.25),
    ),
    print(
      cut(
        `${left + 4},${farUp + 1}! -8,${sag} 10,${sag} ${right - 4},${nearUp + 1}! 14,${sag + low - 3 * full} 0,${sag + low} -12,${sag + low - 3 * full}`,
        0.8,
      ),
      lips,
    ),
    open > 0 &&
      print(
        cut(
          `${left + 6},${farUp + 1}! -8,${sag - 1} 10,${sag - 1 + raised} ${right - 6},${nearUp + 1}! 10,${sag + gap} -8,${sag + gap}`,
          0.8,
        ),
        '#2a0c18',
      ),
    open > 0.2 &&
      print(
        cut(
          `${-15 * wide},${sag - 1}! ${16 * wide},${sag - 1 + raised}! ${12 * wide},${sag + gap * teeth} ${-10 * wide},${sag + gap * teeth}`,
          0.8,
        ),
        '#f0dcc6',
      ),
    teeth > 0.8 &&
      pen(`M${left + 10} ${sag + gap * 0.55}Q0 ${sag + gap * 0.45} ${right - 10} ${sag + gap * 0.5}`, '#2a0c18', 2.4),
    print(ribbon(line, '2 4 4.5 4 2'), ink),
    smile > 0 &&
      print(
        ribbon(`${right - 5},${nearUp + 1} ${right + 1},${nearUp} ${right + 5},${nearUp - smile * 6}`, '0 4 0'),
        ink,
      ),
  );
}

/** From the nose past the corners of the mouth, which a strong feeling pulls apart. */
function folds({ smile, sneer, wide }: Worn, long: number, ink: Colour): Piece {
  const pulled = Math.max(0, Math.abs(smile) - 0.7) * 1.1;
  const apart = Math.min(1.3, wide);
  const [far, near] = [-17 - 38 * apart, -17 + 44 * apart];
  return group(
    pulled > 0 && pen(`M-45 ${46 * long}Q${far - 3} ${56 * long} ${far} ${74 * long}`, ink, 2.6, Math.min(0.7, pulled)),
    pulled + sneer > 0 &&
      pen(
        `M2 ${44 * long}Q${near - 4} ${52 * long} ${near} ${74 * long}`,
        ink,
        2.6 + sneer,
        Math.min(0.8, pulled + sneer),
      ),
  );
}

const wetCheeks = (long: number) =>
  ribbon(`-56,12 -60,${38 * long} -54,${70 * long} -44,${92 * long}`, '2 5 4 7 0') +
  ribbon(`34,14 40,${40 * long} 34,${72 * long} 22,${100 * long}`, '2 6 5 8 0');

function wrinkles(ink: Colour, long: number, age: number): Piece {
  return group(
    pen(`M-44 14Q-36 21-25 17M12 17Q26 24 40 15`, ink, 2.4, age * 0.8),
    pen(
      `M-46 ${40 * long}Q-54 ${54 * long}-50 ${68 * long}M10 ${42 * long}Q24 ${54 * long} 22 ${70 * long}`,
      ink,
      2.8,
      age * 0.8,
    ),
  );
}
