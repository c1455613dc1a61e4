import { cut, ribbon } from '../cut';
import { type Colour, mix } from '../colour';
import { type Piece, group, pen, print, sheet } from '../sheet';

/** What the hands of `arm` can't do. Their wrist is at 0, they point up, and their thumb is on the left. */

/**
 * Four fingers around something upright that runs through 0, such as a staff, a hem or the edge of a wing: draw that
 * before the hand. It comes from the lower right, its wrist at 92,58.
 */
export function grippingHand(skin: Colour): Piece {
  const [shade, line] = tones(skin);
  const nail = mix(skin, '#ffffff', 0.4);
  return group(
    sheet(cut('16,-44! 48,-48 74,-28 92,14 112,46! 76,76! 50,58 18,50!', 0.8), mix(skin, shade, 0.3), { lift: 6 }),
    // What one sees between the fingers.
    sheet(cut('-22,-38! 20,-44 40,-36! 44,40! 20,48 -14,44!', 0.6), mix(line, shade, 0.3), { lift: 5, edge: 0 }),
    [3, 2, 1, 0].map((i) => {
      const [tip, y] = [-30 + [5, 0, 2, 9][i]!, -34 + i * 24];
      return [
        finger(`52,${y + 7 - i * 3} 22,${y - 4} ${tip},${y + 3}`, 19.5 - (i === 3 ? 2 : 0), mix(skin, shade, i * 0.09)),
        print(cut(`${tip + 1},${y - 4}! ${tip + 13},${y - 6} ${tip + 13},${y + 4}! ${tip + 2},${y + 6}`), nail, 0.75),
      ];
    }),
    // The thumb lies along the top.
    sheet(ribbon('74,-14 50,-52 20,-66 -4,-62', '26 23 20 9'), skin, { lift: 6 }),
    pen('M44-60Q36-56 36-50', line, 2, 0.5),
  );
}

/** Raised against us, knuckles first, 100 pixels high. */
export function raisedFist(skin: Colour): Piece {
  const [shade, line] = tones(skin);
  return group(
    sheet(cut('-24,10! -30,-18 -46,-44! -40,-78 0,-88 40,-78! 46,-44 28,-14 24,10!', 0.7), mix(skin, shade, 0.4), {
      lift: 6,
    }),
    [3, 2, 1, 0].map((i) => {
      const [x, top] = [-33 + i * 22, -88 - [0, 7, 5, -4][i]!];
      return sheet(
        cut(
          `${x - 12},${top + 12} ${x - 4},${top} ${x + 6},${top} ${x + 13},${top + 12}! ${x + 11},-40! ${x},-32 ${x - 11},-38!`,
          0.8,
        ),
        mix(skin, shade, i * 0.14),
        { lift: 3 },
      );
    }),
    sheet(cut('-48,-38! -56,-54 -44,-66! -26,-60 2,-48 16,-44! 18,-28 4,-22! -22,-24 -36,-14!', 0.8), skin, {
      lift: 5,
    }),
    pen('M2-46Q12-46 14-38', line, 2, 0.5),
  );
}

/** One finger up, to make itself heard; 165 pixels high. */
export function raisedFinger(skin: Colour): Piece {
  const [shade, line] = tones(skin);
  return group(
    sheet(ribbon('-22,-60 -26,-110 -24,-160', '21 20 17 9'), skin, { lift: 3 }),
    sheet(cut('-22,14! -28,-14 -38,-44! -32,-78 0,-86 38,-74! 44,-42 28,-12 24,14!', 0.7), mix(skin, shade, 0.25), {
      lift: 4,
    }),
    [2, 1, 0].map((i) => {
      const [x, top] = [-4 + i * 19, -90 + i * 7];
      return sheet(
        cut(`${x - 10},${top + 12} ${x},${top} ${x + 11},${top + 12}! ${x + 10},-40! ${x},-32 ${x - 9},-38!`, 0.8),
        mix(skin, shade, 0.1 + i * 0.16),
        { lift: 3 },
      );
    }),
    sheet(cut('-36,-26! -46,-50 -38,-66! -14,-58 12,-50! 14,-32 0,-26! -20,-24 -28,-10!', 0.8), skin, { lift: 5 }),
    pen('M-2-50Q9-49 11-41', line, 2, 0.5),
  );
}

/** Thumb and finger hold something thin, a pen or a thread, which passes through -24,-122: draw it before the hand. */
export function pinchingHand(skin: Colour): Piece {
  const [shade, line] = tones(skin);
  return group(
    finger('28,-52 50,-74 40,-98', 17, mix(skin, shade, 0.5)),
    finger('18,-62 42,-96 26,-118', 18, mix(skin, shade, 0.35)),
    finger('4,-66 24,-112 2,-130', 19, mix(skin, shade, 0.15)),
    sheet(cut('-22,14! -26,-10 -38,-34 -34,-70! -10,-84 20,-78 36,-60! 36,-28 22,14!', 0.7), skin, { lift: 3 }),
    finger('-16,-66 -4,-112 -26,-132', 20, skin),
    sheet(cut('-26,-14! -46,-50 -46,-88 -34,-126! -20,-128 -18,-114! -26,-86 -22,-60 -8,-34!', 0.7), skin, { lift: 5 }),
    pen('M14-60Q22-70 20-78M-4-62Q2-74 0-82', line, 2.2, 0.5),
  );
}

/** The thumb that holds a letter or a book open, 276 long, its tip at the top. */
export function thumb(skin: Colour): Piece {
  const [shade, line] = tones(skin);
  const shape = cut('-34,150! -38,40 -28,-30 -30,-80 -18,-118 0,-126 18,-118 30,-80 30,-30 40,40 42,150!', 0.9);
  return group(
    sheet(shape, skin, { lift: 16, edge: 0.5 }),
    print(cut('12,148! 20,20 12,-60 16,-116! 30,-80 30,-30 40,40 41,148!'), shade, 0.6),
    pen('M-22-20Q0-12 22-22M-20-8Q0 0 22-10', line, 3, 0.35),
    sheet(cut('-17,-92! -12,-110 0,-116 12,-110 17,-92! 15,-68 0,-62 -15,-68'), mix(skin, '#ffffff', 0.4), {
      lift: 2,
      edge: 0.8,
    }),
  );
}

/** Full as far as the last joint, then round. */
function finger(points: string, width: number, skin: Colour): Piece {
  const widths = [1.08, 1.02, 1.1, 1.04, 1.02, 0.96, 0.82, 0.3].map((part) => (width * part * 1.1).toFixed(1));
  return sheet(ribbon(points, widths.join(' ')), skin, { lift: 3 });
}

function tones(skin: Colour): [Colour, Colour] {
  return [mix(skin, '#4a1d3a', 0.3), mix(skin, '#3a1430', 0.6)];
}
