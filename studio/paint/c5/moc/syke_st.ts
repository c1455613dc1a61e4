/*
 * Paints a single cut-out of an armless skeletal figure in a wide ruff, with an eyeglass and a
 * glowing quill hanging near her. The skull, ruff and gown share one set of coordinates, while the
 * eyeglass and quill are drawn around their own origins and moved into place at the end. The
 * closing call stacks them from back to front, so the ruff hides the top of the gown and the skull
 * rests on the ruff.
 */
import { cut, oval, ribbon } from '../../kit/cut';
import { cutout } from '../../kit/cutout';
import { cloth } from '../../kit/figure/cloth';
import { limelight } from '../../kit/figure/figure';
import { glow, lamp } from '../../kit/light';
import { livingSkull } from '../../kit/people/witches';
import { group, pen, print, put, sheet } from '../../kit/sheet';
import { signs } from '../../kit/signs';

// She was great. It is a draughty thing to have been. What she needs comes to her by itself, for she has no arms.

const bone = '#ece2d6';
const soul = '#b070ff';
const robe = '#5a3a74';
const gold = '#e0b45c';
const paper = '#f6eee6';

const skull = livingSkull({
  bone,
  soul,
  // A high forehead, and cheekbones that have looked down on three kings.
  cranium: cut(
    '-40,78! -46,52 -74,36 -84,10 -78,-60 -66,-118 -30,-150 8,-156 52,-144 80,-104 86,-50 88,8 74,36 46,54 42,78! 0,84',
    0.8,
  ),
  sockets: [
    cut('12,-4! 16,-24 44,-34 74,-36! 76,-8 60,14 30,14', 0.9),
    cut('-16,-4! -20,-24 -44,-34 -72,-34! -74,-8 -58,14 -32,14', 0.9),
  ],
  lights: [
    [42, -10, 9],
    [-46, -10, 9],
  ],
  nose: cut('-4,14! -14,42 -6,46! -3,38 0,46! 8,42', 0.6),
  jaw: cut('-42,66! -40,104 -18,128 20,128 40,104 44,66! 0,78', 0.6),
  teeth: [-34, 36, 80],
  marks: pen('M30-150L22-118L34-100L26-78', '#8a7488', 4),
});

/**
 * Built from the bottom up: a shadowed disc, a scalloped rim, a smaller pale disc over the rim's
 * inner half, then the pleats and the dark neck opening.
 */
const ruff = group(
  sheet(oval(2, 142, 168, 44), '#b8a6b4', { lift: 10 }),
  Array.from({ length: 19 }, (_, i) => {
    // Dividing by 18, one less than the 19 scallops, puts the first and last exactly at the two
    // ends of the half circle.
    const angle = (i / 18) * Math.PI;
    // Subtracting the cosine runs the row from left to right along the front edge: -148,140 at the
    // start, 2,176 in the middle and 152,140 at the end.
    const [x, y] = [2 - Math.cos(angle) * 150, 140 + Math.sin(angle) * 36];
    return sheet(oval(x, y, 15, 13), paper, { lift: 4, edge: 0.9 });
  }),
  sheet(oval(2, 134, 146, 33), paper, { lift: 5, edge: 0.9 }),
  Array.from({ length: 15 }, (_, i) => {
    // The half step centres the 15 pleats in equal slices, so none falls on the very ends. Number
    // 7 gets 7.5/15, a quarter turn, and runs straight down from 2,142 to 2,164.
    const angle = ((i + 0.5) / 15) * Math.PI;
    return pen(
      `M${2 - Math.cos(angle) * 60} ${130 + Math.sin(angle) * 12}L${2 - Math.cos(angle) * 140} ${134 + Math.sin(angle) * 30}`,
      '#bfaebb',
      3,
    );
  }),
  print(oval(4, 132, 58, 13), '#6a5070', 0.7),
);

/** As straight as a full stop is round; the sleeves are folded away and pinned. */
const gown = group(
  cloth(cut('-70,150! -104,190 -112,260 -108,480 -122,760! 126,760! 112,480 116,260 108,190 74,150!'), robe, {
    folds: ['-64,200 -60,440 -70,780', '-20,200 -18,440 -20,780', '30,200 32,440 36,780', '74,200 72,440 84,780'],
    lights: ['-92,210 -90,440 -100,760'],
    shade: 0.5,
  }),
  [-1, 1].map((side) => [
    cloth(
      cut(
        `${side * 100},186! ${side * 136},214 ${side * 132},300! ${side * 60},330 ${side * 30},300! ${side * 70},240`,
      ),
      '#6d4a88',
      {
        shade: 0.2,
      },
    ),
    sheet(oval(side * 74, 286, 9), gold, { lift: 4, edge: 0.9 }),
  ]),
  put({ x: 2, y: 226, scale: 0.62 }, print(signs[1], gold)),
);

const eyeglass = group(
  print(oval(0, 0, 34), '#e8d8ff', 0.28),
  pen('M-36 0a36 36 0 1 1 72 0a36 36 0 1 1 -72 0Z', gold, 7),
  pen('M-18-14Q-8-24 6-24', '#ffffff', 5, 0.9),
);
/**
 * The glow belongs to the group, so it moves and tilts with the feather.
 */
const quill = group(
  glow(0, -40, 150, soul, 0.6),
  sheet(cut('0,70! -10,20 -44,-10 -50,-80 -20,-150 24,-190! 34,-120 26,-50 8,10!'), paper, { lift: 8, edge: 0.9 }),
  print(ribbon('0,70 -6,0 -4,-80 20,-180', '6 6 5 0'), '#8a7488'),
  print(cut('-46,-50! -20,-56 -44,-70!') + cut('30,-90! 6,-84 32,-110!'), '#8a7488', 0.6),
);

/**
 * The eyeglass is placed on its own and not inside the skull: its 44,-12 matches the right eye
 * light, 42,-10 raised by the skull's -2. Move the skull and the glass must follow. The lamp by
 * the quill has its own position too.
 */
export const syke_st = cutout(
  put(
    { x: 702, y: 212, scale: 0.98 },
    gown,
    ruff,
    put({ y: -2 }, skull),
    put({ x: 44, y: -12 }, eyeglass),
    put({ x: -214, y: 60, turn: -16 }, quill),
    lamp(-214, 30, 260, soul, 0.8),
    limelight(),
  ),
  { dark: '#b3a9ac' },
);
