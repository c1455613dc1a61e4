import { type Colour, darker, lighter, mix } from '../colour';
import { cut, poly, ribbon } from '../cut';
import { type Piece, group, pen, print, sheet, within } from '../sheet';

/** A horn that rises from 0 to the right; a mirrored one beside it makes a pair. 190 pixels high. */
export function horn(bone: Colour): Piece {
  const line = '0,6 20,-52 62,-98 88,-142 84,-190';
  const ridges = [
    [4, -10, 34, 4],
    [14, -40, 42, -22],
    [30, -68, 56, -46],
    [50, -92, 74, -70],
  ];
  const shape = ribbon(line, '50 44 33 20 0');
  return group(
    sheet(shape, bone, { lift: 8, edge: 0.6 }),
    print(ribbon('14,8 34,-44 74,-90 94,-140 86,-180', '12 14 11 7 0'), mix(bone, '#4a1d3a', 0.45), 0.7),
    within(
      shape,
      ridges.map(([a, b, c, d]) =>
        pen(`M${a - 10} ${b}Q${(a + c) / 2} ${b - 6} ${c - 4} ${d}`, mix(bone, '#4a1d3a', 0.5), 3, 0.6),
      ),
    ),
  );
}

/** Tips of the fingers that spread a wing, from the outermost to the flank. */
const TIPS = [
  [322, -92],
  [352, 116],
  [262, 290],
  [130, 372],
  [6, 250],
] as const;
const WRIST = [142, -196] as const;

/** The right wing, its shoulder at 0, reaching 350 pixels out: narrow it with `stretch` to close it. */
export function wing(skin: Colour, shade = 0.15): Piece {
  const sails = TIPS.slice(1).map((tip, i) => {
    const before = TIPS[i];
    const hang = [0, 1].map((k) => (before[k] + tip[k]) * 0.5 + (WRIST[k] - (before[k] + tip[k]) * 0.5) * 0.24);
    const tone = mix(darker(skin, shade + i * 0.09), '#ff9a5a', i === 0 ? 0.08 : 0);
    return sheet(cut(`${WRIST}! ${before}! ${hang} ${tip}!${i === 3 ? ' 0,0!' : ''}`, 1.1), tone, {
      lift: 5,
      edge: 0.25,
    });
  });
  const bone = lighter(darker(skin, shade), 0.1);
  return group(
    sails.toReversed(),
    TIPS.slice(0, 4).map(([x, y]) =>
      sheet(ribbon(`${WRIST} ${(WRIST[0] + x) / 2 + 5},${(WRIST[1] + y) / 2 - 4} ${x},${y}`, '15 10 0'), bone, {
        lift: 5,
      }),
    ),
    sheet(ribbon(`0,30 50,-70 ${WRIST}`, '44 34 20'), bone, { lift: 8 }),
    sheet(poly('128,-190 140,-252 160,-188'), lighter(bone, 0.35), { lift: 5 }),
  );
}
