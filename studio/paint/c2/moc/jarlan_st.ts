/*
 * Draws one red-bearded man in two portraits, one with a bow on his back and one without it. Mane,
 * beard, mouth, nose and the worg's head are separate pieces drawn around 0, and `jarlan` hands
 * them over as hair, to lie behind and before his face. It also holds the mood and the figure that
 * both portraits share, so that each of them passes only what differs. Light comes from the left:
 * ears, moustache and cloak are paler there and darker on the right.
 */
import { darker, lighter, mix } from '../../kit/colour';
import { cut, oval, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import { type Figure, portrait } from '../../kit/figure/figure';
import { plait } from '../../kit/figure/hair';
import { scar } from '../../kit/figure/marks';
import { group, pen, print, put, sheet } from '../../kit/sheet';

// As broad as he is high. The grey beast on top of him has been dead since Tuesday.

const skin = '#cf8262';
/**
 * The beard is mixed from this and `flame`: a share of 0.4, 0.6 or 0.7 gives the strands between
 * the two.
 */
const red = '#b04a1e';
const flame = '#d06a2a';
const white = '#f3ece0';
/**
 * Mane, skull, muzzle and ears take their tones from this one, so a new colour here changes the
 * whole beast.
 */
const pelt = '#6d6c78';
/**
 * For his coat and for the sleeve in `clad`: the arm has to match the body it comes out of.
 */
const leather = '#5c4030';
const bronze = '#b3823f';

/**
 * A strand along `line`. The tufts here give one width for each point, and the last width is 0,
 * which lets the strand run out in a tip. Highlights pass a `lift` of 0.
 */
const tuft = (line: string, widths: string, colour: string, lift = 5) => sheet(ribbon(line, widths), colour, { lift });

/** The mane of the worg, down to his shoulders. */
const hide = group(
  sheet(
    cut(
      '-70,-130! -128,-96 -150,-20! -176,10! -152,40! -180,92! -146,100! -150,160! 150,160! 148,100! 182,88! 154,36! 178,4! 152,-24 130,-96 70,-130!',
      0.6,
    ),
    darker(pelt, 0.3),
    { lift: 9 },
  ),
  tuft('-110,-80 -138,0 -140,90', '20 34 0', darker(pelt, 0.12)),
  tuft('112,-80 138,0 140,90', '20 34 0', darker(pelt, 0.42)),
);
/**
 * The root is near 0 and the tip at 34, so `size` lengthens it downwards: 1.2 at y -52 ends at -52
 * + 34 * 1.2, about -11. The worg's jaw and the necklace both use it.
 */
const tooth = (x: number, y: number, size: number) =>
  put({ x, y, scale: size }, sheet(cut('-8,-4! 9,-4! 3,14 -3,34! -8,14'), '#f0e3c4', { lift: 4, edge: 0.8 }));
/**
 * `side` decides place, turn and stretch together: -1 gives x -84 and turn -9, 1 gives x 84 and
 * turn 9. It also picks the outline, and the right ear has a notch in its edge and a darker pelt.
 */
const worgsEar = (side: 1 | -1) =>
  put(
    { x: side * 84, y: -142, stretch: side, turn: side * 9 },
    sheet(
      cut(
        side < 0
          ? '-40,22! -26,-40 6,-96! 34,-50 40,28!'
          : '-40,22! -30,-30 -10,-70! 2,-52! 12,-62! 18,-40! 34,-44 40,28!',
        0.6,
      ),
      side < 0 ? pelt : darker(pelt, 0.18),
      { lift: 8 },
    ),
    print(cut('-16,18! -12,-20 0,-44! 16,-24 22,18!', 0.6), '#40303e'),
  );
/**
 * The ears come first, so that the skull covers their roots, and the teeth come last, over the
 * muzzle. `jarlan` puts the whole head 26 higher than it is drawn here.
 */
const worg = group(
  worgsEar(-1),
  worgsEar(1),
  sheet(
    cut(
      '-104,-8! -116,-70 -96,-130 -44,-166 20,-168 78,-146 112,-96 116,-40 106,-4! 92,-40 74,-62! 40,-70 0,-66 -40,-66 -76,-52!',
    ),
    pelt,
    { lift: 10 },
  ),
  tuft('-20,-160 -76,-136 -104,-70 -98,-22', '0 26 24 0', lighter(pelt, 0.14)),
  tuft('40,-160 84,-126 104,-70 100,-20', '0 22 20 0', darker(pelt, 0.22)),
  // It lies on his brow with its muzzle, and squints.
  sheet(
    cut('-58,-140! -52,-108 -44,-76 -34,-48! -14,-38 8,-46! 22,-78 34,-110 42,-142! -8,-158'),
    lighter(pelt, 0.16),
    {
      lift: 9,
    },
  ),
  print(cut('-2,-150! 8,-100 4,-46! 22,-78 34,-110 42,-142!'), darker(pelt, 0.3), 0.6),
  sheet(cut('-36,-62! -14,-70 10,-62! 8,-46 -12,-36 -32,-46!'), '#2a2230', { lift: 5 }),
  print(
    cut('-92,-116! -72,-112 -52,-92! -70,-90 -86,-98!') + cut('86,-118! 66,-112 46,-92! 64,-90 80,-100!'),
    '#2a2230',
  ),
  print(cut('-80,-107! -68,-104 -60,-96! -72,-97!') + cut('74,-108! 62,-104 54,-96! 66,-97!'), '#c9b45a'),
  tooth(-62, -56, 0.9),
  tooth(-46, -52, 1.2),
  tooth(24, -56, 1.25),
  tooth(42, -62, 0.9),
);

/** It has seen soup, blood and no comb. */
const beard = group(
  sheet(
    cut(
      '-88,0! -104,40 -128,66! -112,90! -130,126! -104,136! -108,176! -76,160! -60,196! -36,160! -14,178! 8,156! 30,190! 54,158! 84,176! 92,140! 122,132! 108,94! 124,66! 104,36 90,-8! 82,34 60,46! 20,48 -24,48 -62,42!',
      0.7,
    ),
    red,
    { lift: 10 },
  ),
  tuft('-84,30 -106,80 -112,124', '20 30 0', mix(red, flame, 0.6)),
  tuft('-66,90 -86,130 -74,168', '20 28 0', flame),
  tuft('-12,110 -20,140 -12,176', '24 30 0', mix(red, flame, 0.4)),
  tuft('60,80 88,120 80,168', '20 32 0', darker(red, 0.2)),
  tuft('88,20 108,70 108,124', '16 26 0', darker(red, 0.3)),
  plait('-44,128 -66,190 -60,270', 62, mix(red, flame, 0.7), bronze),
  plait('32,128 52,190 40,262', 62, red, bronze),
);
/** Whatever he laughs at isn't laughing. */
const jeer = group(
  print(cut('-74,64! -44,66 -14,64 18,62! 62,38! 54,74 30,98! -10,106 -44,100!'), '#2a0c18'),
  print(cut('-64,68! -42,70 -14,68 18,66! 54,46! 46,72 26,90! -10,97 -40,92!'), '#dcc590'),
  print(cut('-30,66! -13,65! -13,82! -28,83!') + cut('22,80! 38,74! 30,90! 20,92!'), '#2a0c18'),
  print(cut('4,66! 19,65! 19,78! 4,80!'), '#e2a93c'),
  pen(
    'M-56 82Q-10 86 20 79T48 64M-46 69L-44 92M-12 67L-11 97M3 67L4 95M20 66L20 90M35 58L35 78M-58 69L-57 80',
    '#5a3428',
    2.6,
    0.9,
  ),
);
/**
 * Both halves start under the nose, at -12,57 and -10,56, so they meet without a gap. The left one
 * is `flame` and the right one `red`, each with a thin lighter strand on top.
 */
const moustache = group(
  tuft('-12,57 -44,57 -80,52 -112,74 -136,66', '24 32 28 18 0', flame, 7),
  tuft('-24,53 -50,51 -78,48', '0 10 0', lighter(flame, 0.3), 0),
  tuft('-10,56 24,54 62,26 100,32 122,-2', '24 32 26 18 0', red, 7),
  tuft('4,50 30,46 62,24', '0 9 0', flame, 0),
);
/** A potato with a past. */
const nose = group(
  sheet(
    cut('-14,-12! -30,10 -54,24 -58,44! -46,58 -26,58! -8,64 10,54! 14,38 0,24 -4,-8!'),
    mix(skin, '#b8322a', 0.36),
    {
      lift: 5,
    },
  ),
  print(cut('-16,-6! -32,16 -52,30! -52,42 -44,42! -26,22 -16,8!'), lighter(skin, 0.4), 0.8),
  print(cut('-4,-6! 0,24 14,38! 10,54 -8,62! -2,46 -12,30'), '#7c2a30', 0.5),
  print(oval(-42, 53, 6, 4) + oval(-12, 56, 7, 4), '#4a1420', 0.8),
);

/**
 * One side of the cloak. `shade` darkens the cloth and its folds together: 0.08 mixes in 0.032 and
 * 0.384 of the darker tones, 0.4 mixes in 0.16 and 0.48. The folds therefore stay darker than the
 * cloth they lie on.
 */
const flank = (path: string, shade: number, folds: string[]) =>
  group(
    cloth(cut(path), mix(white, '#7a7290', shade * 0.4), { shade, edge: 0.7, lift: 12 }),
    folds.map((fold) => sheet(ribbon(fold, '0 16 26 26'), mix(white, '#6f668c', 0.36 + shade * 0.3), { lift: 3 })),
  );
/**
 * The tooth is drawn at 0,0 and moved from outside, so that it turns about its own root and not
 * about the middle of his chest.
 */
const fang = (x: number, y: number, turn: number) => put({ turn, x, y }, tooth(0, 0, 1.3));
/**
 * The cord sinks to y 264 at its middle, and the fangs follow it by the list of heights, which
 * needs one entry for each x. Their turn of -x * 0.16 runs from 16 at x -100 to -16 at x 100. The
 * two flanks come afterwards and lie over the sides of the coat.
 */
const body = group(
  cloth(cut('-150,130! -220,300 -230,760! 230,760! 220,300 150,130!'), leather, {
    folds: ['-60,300 -80,480 -90,760', '70,300 90,480 96,760'],
  }),
  pen('M-130 200Q0 330 134 196', '#2e2028', 7),
  [-100, -64, -24, 18, 60, 100].map((x, i) => fang(x, [232, 256, 268, 268, 254, 228][i]!, -x * 0.16)),
  flank('-90,110! -200,130 -290,190! -330,330 -340,760! -150,760! -150,420 -160,270 -110,180!', 0.08, [
    '-190,180 -250,330 -240,780',
    '-150,220 -190,400 -180,780',
    '-260,210 -306,400 -300,780',
  ]),
  flank('90,110! 200,130 290,190! 330,330 340,760! 150,760! 150,420 160,270 110,180!', 0.4, [
    '190,180 250,330 240,780',
    '150,220 190,400 180,780',
    '260,210 306,400 300,780',
  ]),
);

/** The bow that her father left her, in the wrong hand: 470 high, its grip at 0. */
const florasBow = group(
  pen('M74 -212L38 236', '#f0e4c8', 3.5),
  sheet(ribbon('38,236 -10,140 -16,0 14,-110 74,-212', '9 20 25 20 7'), '#7d4f2c', { lift: 9 }),
  sheet(ribbon('4,-84 14,-110 24,-132', '21 21 19'), bronze, { lift: 4, edge: 0.8 }),
  sheet(ribbon('-9,108 2,150 10,172', '23 22 20'), bronze, { lift: 4, edge: 0.8 }),
  sheet(ribbon('-16,40 -16,0 -12,-44', '28 30 28'), '#3f2a20', { lift: 4 }),
);
const clad = { skin, sleeve: leather, flare: 1.5, covers: 0.88, thick: 1.25 };
/** On his back, where she can't reach it. */
const taken = put({ x: 128, y: -20, turn: 5, scale: 1.16 }, florasBow);
/** Without a bow he has only his moustache to play with. */
const pulling = arm('-330,330 -446,196 -300,128', 'pinch', { ...clad, turned: true });

const jarlan = (more: Partial<Figure>) =>
  portrait(
    {
      at: [600, 320],
      tilt: -4,
      face: {
        skin,
        jaw: 1.3,
        outline: cut(
          '-76,-62 -88,-20 -92,10! -96,54 -84,90! -50,112 -10,118! 34,116 70,96 90,56! 92,4 86,-40 64,-96 0,-118 -52,-100',
          0.6,
        ),
        noseCut: cut('0,0! 1,0! 0,1!'),
        eyes: 0.82,
        apart: 3,
        round: 0.8,
        heavy: 0.4,
        lid: 13,
        lids: '#a8584a',
        lashes: -0.3,
        iris: '#5a6a34',
        brow: '#7a2a10',
        bushy: 1.8,
        arch: 4,
        age: 0.8,
      },
      hair: {
        behind: hide,
        before: [
          print(oval(-62, 32, 20, 13) + oval(50, 34, 28, 15), '#b8322a', 0.3),
          scar('36,-44 50,-4 58,26', skin, 7),
          beard,
          jeer,
          moustache,
          nose,
          put({ y: -26 }, worg),
        ],
      },
      body,
      ...more,
    },
    { brows: [-12, 5], lifted: 9, knit: 1, eyes: 0.95, squint: 0.5, gaze: [-0.5, 0.1] },
  );

/**
 * Place and tilt stay as `jarlan` sets them; only the bow is added, behind him.
 */
export const jarlan_st = jarlan({ behind: taken });
/**
 * His arm comes in front, and he is moved, made 1.06 times as large and tilted to the other side,
 * from -4 to 9.
 */
export const jarlan_st_nobow = jarlan({ before: pulling, at: [606, 330], scale: 1.06, tilt: 9 });
