import { darker, lighter } from './colour';
import { cut, oval, ribbon } from './cut';
import { type Piece, group, pen, print, sheet, within } from './sheet';

const ginger = '#c9742e';
const stripe = '#8f4318';

/** The cat of Feline, sitting and looking to the left, on 0 and 190 high: for statues, signs and badges. */
export const CAT = cut(
  '-52,-190! -40,-166 -22,-168! -8,-186! -4,-150 -8,-126! 30,-104 56,-62 62,-22! 84,-16 96,-44 86,-74! 108,-62 116,-30 98,2 60,8! -40,8! -44,-4 -24,-10! -26,-60 -40,-100! -60,-112 -72,-134! -66,-150 -56,-160!',
  0.7,
);

/** Mr. Edgardo, sitting on 0, 190 high: he fills his place like a cushion, and one ear is torn. */
export function sittingCat(): Piece {
  const body = cut('-30,-118! -58,-92 -76,-50 -82,-14 -66,0! 70,0! 84,-20 74,-58 54,-96 30,-118!');
  return group(
    sheet(ribbon('60,-14 112,-8 128,-40 104,-66 96,-52', '26 26 24 20 6'), darker(ginger, 0.2), { lift: 8 }),
    pen('M104-4l4-20M124-22l-20-8M124-50l-18 4', stripe, 8, 0.8),
    sheet(body, ginger, { lift: 12 }),
    within(
      body,
      print(cut('20,-120! 44,-60 40,0! 100,0! 90,-90'), darker(ginger, 0.4), 0.6),
      pen('M-80-60q22 2 30 16M-84-36q24 2 32 14M76-64q-18 4-26 16M84-38q-22 4-28 14', stripe, 9, 0.85),
    ),
    sheet(cut('-20,-92! 0,-98 20,-92! 24,-40 14,0! -16,0! -24,-40'), lighter(ginger, 0.5), { lift: 4 }),
    [-24, 12].map((x) =>
      sheet(cut(`${x - 12},0! ${x - 12},-12 ${x + 4},-18 ${x + 20},-12 ${x + 20},0!`), lighter(ginger, 0.15), {
        lift: 4,
      }),
    ),
    catsHead(),
  );
}

/** His face around 0, 110 wide. */
function catsHead(): Piece {
  const head = cut('-52,-142 -40,-172 -14,-180 16,-180 42,-170 54,-140 40,-112 14,-100 -14,-100 -40,-112');
  return group(
    sheet(cut('-50,-150! -54,-206! -20,-178!'), ginger, { lift: 6 }),
    print(cut('-45,-164! -47,-192! -28,-176!'), '#7a3a2e'),
    sheet(cut('22,-178! 40,-196! 40,-186! 52,-200! 52,-148!'), darker(ginger, 0.15), { lift: 6 }),
    sheet(head, ginger, { lift: 8 }),
    within(
      head,
      print(cut('14,-184! 30,-140 16,-96! 70,-100! 70,-184!'), darker(ginger, 0.4), 0.5),
      pen('M-10-182l2 22M2-184v24M14-182l-2 22M-54-136l18 4M-50-122l17-2M54-136l-17 4M50-122l-16-2', stripe, 7, 0.85),
    ),
    print(cut('-18,-116! 0,-126 18,-116! 12,-102 -12,-102'), lighter(ginger, 0.55)),
    [-1, 1].map((side) => [
      print(cut(`${side * 10},-136! ${side * 24},-151 ${side * 37},-144! ${side * 26},-131`), '#f0c83a'),
      print(oval(side * 23, -141, 3.4, 8), '#1d1016'),
      pen(`M${side * 9} -137L${side * 24} -152L${side * 39} -145`, '#4a1f14', 3.5),
    ]),
    print(cut('-7,-124! 7,-124! 0,-116!'), '#7a3a2e'),
    pen('M0-116v5M0-111q-6 5-11 1M0-111q6 5 11 1', '#4a1f14', 2.5),
    pen('M-22-114l-38-6M-22-110l-36 4M22-114l38-6M22-110l36 4', '#f3e0c0', 1.8, 0.8),
  );
}
