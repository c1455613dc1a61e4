/*
 * Draws a ginger cat in three poses, sitting, asleep and hissing, and keeps a plain outline of a
 * cat for use in one colour. Each pose stands on y 0 and is built from back to front: what lies
 * behind the body, the body, its shading and stripes cut off at its outline, then what lies before
 * it. The sitting cat takes its head from a helper that draws it in place, while the other two
 * draw the head around 0 and then move and turn it with `put`. The hissing cat computes its
 * bristling back and tail, without chance, so it looks the same each time.
 */
import { darker, lighter } from './colour';
import { cut, oval, ribbon } from './cut';
import { type Piece, group, pen, print, put, sheet, within } from './sheet';

/**
 * The fur is this colour or a mix of it made by `lighter` and `darker`, so a change here recolours
 * all three poses. Stripes, eyes and noses have colours of their own.
 */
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

/** Mr. Edgardo asleep on 0, 230 long and 90 high, with his chin on his paws. */
export function sleepingCat(): Piece {
  // The flat base between the two sharp corners rests on 0. The stripes start above the back and
  // rely on `within` to end at the outline.
  const body = cut('-70,0! -78,-34 -40,-74 14,-92 70,-84 108,-48 112,-14 100,0!', 0.9);
  return group(
    sheet(body, ginger, { lift: 10 }),
    within(
      body,
      print(cut('60,-100! 84,-50 60,0! 130,0! 130,-100!'), darker(ginger, 0.35), 0.5),
      pen('M-6-96q12 20 6 40M28-98q12 20 6 44M62-92q8 20 0 40M92-70q2 18-8 32', stripe, 9, 0.85),
    ),
    sheet(ribbon('104,-22 84,-4 30,-3 -26,-6', '20 24 22 14'), darker(ginger, 0.18), { lift: 6 }),
    pen('M64-14l4 19M34-13l2 20M4-14l2 17', stripe, 7, 0.8),
    put(
      { x: -64, y: -34, turn: -9 },
      sheet(cut('-38,-20! -46,-58! -12,-36!'), ginger, { lift: 5 }),
      sheet(cut('10,-36! 26,-54! 28,-45! 40,-58! 40,-16!'), darker(ginger, 0.15), { lift: 5 }),
      sheet(cut('-48,4 -40,-24 -12,-38 16,-38 40,-24 48,4 34,26 12,34 -12,34 -34,26'), ginger, { lift: 8 }),
      pen('M-10-38l2 18M2-39v20M14-38l-2 18', stripe, 6, 0.85),
      print(cut('-18,14! 0,4 18,14! 12,29 -12,29'), lighter(ginger, 0.55)),
      // Two lids, and what he thinks of customers.
      pen('M-32 0q9 9 19 1M13 1q10 8 19-1M0 15v6q-6 5-11 1M0 21q6 5 11 1', '#4a1f14', 3.5),
      print(cut('-6,9! 6,9! 0,16!'), '#7a3a2e'),
    ),
  );
}

/** Mr. Edgardo on the tips of his toes, every hair on end, hissing at whoever looks; 250 high with his tail. */
export function hissingCat(): Piece {
  // How far a hair stands off: even points are the skin, at 0, and odd ones are tips. Odd numbers
  // step through the list by two, giving 31, 27, 22, 17, 20 before it repeats, so neighbouring
  // tips differ in length.
  const fur = (i: number) => (i % 2 ? [22, 31, 17, 27, 20][i % 5]! : 0);
  // Points along an arch around 14,-92, from 1.12 to 2.02 times pi: from the shoulder on the left,
  // over the top, to the rump on the right. Tips are moved on by 0.35 of a step, so the hairs
  // slant towards the tail. The first tip, 31 out, lands on -85.7,-159.5.
  const back = Array.from({ length: 23 }, (_, i) => {
    const angle = Math.PI * (1.12 + ((i + (i % 2) * 0.35) * 0.9) / 22);
    const out = fur(i);
    return `${(14 + Math.cos(angle) * (86 + out)).toFixed(1)},${(-92 + Math.sin(angle) * (98 + out)).toFixed(1)}!`;
  });
  // The arch goes in between the chest and the rump because it runs from left to right. In any
  // other place or direction the outline would cross itself.
  const body = cut(
    `-58,-60! -84,-92 -76,-124! ${back.join(' ')} 104,-70 92,-40! 66,-46! 44,-84 6,-98 -26,-84 -34,-52!`,
  );
  // The leg starts with no width at -108 and swells to 31, so it grows out of the body without an
  // edge. The last point lies 12 to the left of the foot and makes the toes. The two legs listed
  // before the body are the far ones, and darker.
  const leg = (x: number, foot: number, tone: string) =>
    sheet(ribbon(`${x},-108 ${x + (foot - x) * 0.3},-50 ${foot},-8 ${foot - 12},-3`, '0 31 18 14 13'), tone, {
      lift: 6,
    });
  /** One side of the tail, from its root up: hairs that stand off and point on. */
  const brush = (side: number) =>
    Array.from({ length: 15 }, (_, i) => {
      const up = i / 14;
      // Half the width of the tail, mirrored by `side`. Without hairs it is 9.6 at the root,
      // fullest about two fifths of the way up and 2.8 at the tip.
      const wide = (15 + fur(i) * 0.7) * Math.sin(Math.PI * (0.22 + up * 0.72)) * side;
      // The middle line sways to the right and back while it climbs from -72 to -248. Odd points
      // sit 9 higher, which makes the hairs point upwards.
      const [x, y] = [104 + Math.sin(up * 3.3) * 40 + up * 10, -72 - up * 176 - (i % 2) * 9];
      return `${(x + wide).toFixed(1)},${y.toFixed(1)}!`;
    });
  // One side runs up and the other comes back down, so that together they form a single closed
  // outline.
  const [tail, inner] = [brush(1), brush(-1).toReversed()];
  return group(
    sheet(cut([...tail, ...inner].join(' '), 0.5), darker(ginger, 0.22), { lift: 8 }),
    leg(-34, -26, darker(ginger, 0.35)),
    leg(64, 70, darker(ginger, 0.4)),
    sheet(body, ginger, { lift: 12 }),
    within(
      body,
      print(cut('20,-210! 60,-130 50,-50! 130,-40! 130,-210!'), darker(ginger, 0.4), 0.55),
      pen('M-34-176l14 46M-4-194l8 52M30-196l0 52M62-180l-10 48M88-150l-18 40', stripe, 10, 0.85),
    ),
    leg(-52, -62, ginger),
    leg(84, 96, darker(ginger, 0.18)),
    put(
      { x: -86, y: -104, scale: 0.94, turn: -6 },
      sheet(cut('-34,-24! -78,-34! -44,8!') + cut('32,-26! 74,-42! 46,6!'), darker(ginger, 0.2), { lift: 6 }),
      sheet(cut('-50,2 -42,-28 -14,-40 14,-40 42,-30 52,0 40,30 14,46 -14,46 -40,32'), ginger, { lift: 9 }),
      pen('M-8-40l2 20M2-41v22M12-40l-2 20M-50 2l16 2M52 0l-16 4', stripe, 7, 0.85),
      print(cut('-20,10! 0,2 20,10! 24,34 0,48 -24,34'), lighter(ginger, 0.5)),
      print(cut('-17,16! 0,12 17,16! 15,36 0,44 -15,36', 0.9), '#4a0f1a'),
      print(
        cut('-13,16! -5,15! -9,29!') +
          cut('5,15! 13,16! 9,29!') +
          cut('-8,40! -3,40! -6,32!') +
          cut('3,40! 8,40! 6,32!'),
        '#fff4e0',
      ),
      print(cut('-6,6! 6,6! 0,13!'), '#7a3a2e'),
      [-1, 1].map((side) => [
        print(cut(`${side * 8},2! ${side * 20},-15 ${side * 40},-15! ${side * 30},4`), '#ffe04a'),
        print(oval(side * 24, -6, 2.6, 8), '#1d1016'),
        pen(`M${side * 5} 0L${side * 20} -17L${side * 43} -17`, '#4a1f14', 4),
      ]),
      pen('M-20 26l-44-8M-20 31l-42 6M20 26l44-8M20 31l42 6', '#f3e0c0', 1.8, 0.8),
    ),
  );
}

/** His face around 0, 110 wide. */
function catsHead(): Piece {
  // Placed for the sitting body, not around 0: the head spans -180 to -100 and so covers the neck,
  // which ends at -118.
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
