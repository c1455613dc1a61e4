import { type Colour, darker, lighter, mix } from './colour';
import { cut, oval, poly, ribbon } from './cut';
import { type Piece, type Pieces, flat, group, pen, print, put, sheet, within } from './sheet';

/** What Bright takes along from the prison: Rose's old armour, the bottle in its belt, and the book with the demon's head. */

/**
 * Light armour of leather, seen from the back, around 0; 330 high and 250 wide. Patched once, between the shoulders.
 * `hidden` is stuck under its belt, which runs at y = 52.
 */
export function leatherArmour(leather: Colour, brass: Colour = '#c89a50', ...hidden: Pieces[]): Piece {
  const back = cut(
    '-40,-136! -84,-128 -104,-100! -86,-60 -80,-10 -66,32 -70,66! 72,66! 68,32 82,-12 88,-62 106,-102! 86,-130 42,-136! 22,-118 0,-114 -20,-118',
    0.7,
  );
  const shoulder = (side: 1 | -1) =>
    [2, 1, 0].map((i) =>
      sheet(
        cut(
          `${side * (58 + i * 6)},${-146 + i * 17}! ${side * (104 + i * 8)},${-140 + i * 20} ${side * (126 + i * 7)},${-104 + i * 24}! ${side * (112 + i * 6)},${-84 + i * 25} ${side * (88 + i * 4)},${-82 + i * 22}! ${side * (76 + i * 3)},${-112 + i * 18}`,
          0.8,
        ),
        mix(leather, i % 2 ? '#2a1a24' : '#e0a070', 0.1 + (side > 0 ? 0.06 : 0)),
        { lift: 7, edge: 0.6 },
      ),
    );
  return group(
    // The inside of its front.
    sheet(cut('-46,-136! -30,-146 0,-150 30,-146 48,-138! 40,-96 -40,-96!'), darker(leather, 0.62), { lift: 4 }),
    // Strips that guard the hips.
    [-74, -44, -14, 16, 46].map((x, i) =>
      sheet(
        cut(
          `${x},58! ${x + 32},58! ${x * 1.24 + 35},${150 + (i % 2) * 7}! ${x * 1.24 + 17},${168 + (i % 2) * 7} ${x * 1.24 - 2},${150 + (i % 2) * 7}!`,
          0.5,
        ),
        i % 2 ? darker(leather, 0.24) : darker(leather, 0.08),
        { lift: 7, edge: 0.5 },
      ),
    ),
    [-74, -44, -14, 16, 46].map((x, i) => print(oval(x * 1.22 + 17, 138 + (i % 2) * 7, 4.4), lighter(brass, 0.2), 0.9)),
    sheet(back, leather, { lift: 12, edge: 0.6 }),
    within(
      back,
      print(back, { colours: ['#1a0a2000', '#1a0a2018', '#1a0a2088'], from: [0.2, 0], to: [1, 0.35] }),
      // Cut from five hides, and worn smooth where a cloak lay.
      pen('M-2-114C6-60-4 0 0 66M-46-134C-62-60-40 0-42 66M48-134C62-60 42 0 44 66', darker(leather, 0.5), 3.5, 0.8),
      pen('M4-110C11-60 2 0 6 62M-40-128C-56-60-34 0-36 62', lighter(leather, 0.3), 2, 0.5),
      print(ribbon('-70,-96 -62,-40 -52,20', '0 13 0'), lighter(leather, 0.3), 0.4),
    ),
    shoulder(1),
    shoulder(-1),
    // Somebody stood behind her once.
    put(
      { x: 5, y: -70, turn: 7 },
      sheet(cut('-25,-23! 20,-27 27,-20! 24,22 20,26! -22,24!', 0.4), lighter(leather, 0.24), { lift: 4, edge: 0.6 }),
      pen(
        'M-20-27l3 9M-7-29l2 9M7-30l1 9M20-29l-1 9M31-14l-9 1M31 0l-9 0M29 14l-9 0M16 30l0-9M3 30l0-9M-10 30l1-9M-29 12l9 0M-30-2l9 0M-31-14l9 0',
        '#e6d2ac',
        2.6,
        0.9,
      ),
    ),
    hidden,
    sheet(cut('-76,34! -30,44 30,44 78,32! 80,62! 30,74 -30,74 -78,64!', 0.7), darker(leather, 0.5), {
      lift: 9,
      edge: 0.7,
    }),
    // A snake that bites the strap: its makers sign so.
    put(
      { x: -34, y: 58 },
      pen('M-14 8C-24-6-10-20 2-14C16-6 2 8 12 14C22 18 28 4 20-4', darker(brass, 0.5), 9),
      pen('M-14 7C-24-7-10-21 2-15C16-7 2 7 12 13C22 17 28 3 20-5', brass, 6),
      print(cut('14,-4! 18,-15 27,-12 26,-1!'), lighter(brass, 0.3)),
    ),
  );
}

/**
 * A bottle as long as a finger, 210 high, that stands on 0: thick glass with a stopper, and something clear in it, which
 * shows what is `behind`, drawn around 0,-55.
 */
export function vial(glass: Colour = '#9fc4c8', ...behind: Pieces[]): Piece {
  const body = cut(
    '-15,-168! 15,-168! 14,-140 20,-124 36,-104! 40,-60 34,-10! 18,0 -18,0 -34,-10! -40,-60 -36,-104! -20,-124 -14,-140',
    0.7,
  );
  return group(
    sheet(body, mix(glass, '#1c2438', 0.45), { lift: 14, edge: 0.9 }),
    within(
      body,
      print(cut('-24,-92! 0,-88 25,-93! 28,-58 23,-18! 0,-11 -23,-18! -28,-58'), { colours: [glass, '#e8fbf6'] }, 0.5),
      within(cut('-24,-92! 0,-88 25,-93! 28,-58 23,-18! 0,-11 -23,-18! -28,-58'), flat(behind)),
      print(cut('-25,-92! 0,-98 25,-93! 0,-86'), '#f2fffa', 0.85),
      print(cut('14,-168! 18,-128 44,-100! 44,8! 8,4! 27,-30 25,-92 8,-128 8,-168!'), '#0e1424', 0.45),
      print(cut('-28,-100! -21,-106 -20,-60 -24,-20! -31,-24 -32,-60'), '#ffffff', 0.85),
      print(cut('-11,-164! -7,-164! -7,-134 -11,-128!'), '#ffffff', 0.6),
      print(cut('16,-22! 24,-26 26,-48! 20,-30'), '#ffffff', 0.5),
    ),
    sheet(cut('-20,-172! 20,-172! 22,-160! -22,-160!', 0.5), mix(glass, '#3a4660', 0.3), { lift: 5, edge: 0.9 }),
    sheet(cut('-11,-172! -13,-198 0,-207 13,-198 11,-172!', 0.8), '#2c2230', { lift: 7, edge: 0.7 }),
  );
}

/** A demon's head in worn metal, around 0; 260 high and 230 wide. It looks up at whoever holds the book. */
export function demonMask(metal: Colour, eyes: Colour = '#b5382c'): Piece {
  const dark = darker(metal, 0.55);
  return group(
    [-1, 1].map((side) => {
      const tone = side < 0 ? lighter(metal, 0.08) : darker(metal, 0.16);
      return [
        sheet(
          ribbon(
            `${side * 30},-44 ${side * 74},-66 ${side * 104},-108 ${side * 94},-150 ${side * 62},-160`,
            '38 35 27 16 0',
          ),
          tone,
          { lift: 8, edge: 0.7 },
        ),
        [
          [62, -58, 10],
          [86, -80, -16],
          [100, -108, -44],
        ].map(([x, y, turn]) =>
          put({ x: side * x!, y, turn: side * -turn! - side * 30 }, pen('M0-13V13', dark, 3.5, 0.8)),
        ),
        sheet(cut(`${side * 62},-26! ${side * 104},-66 ${side * 136},-74! ${side * 118},-24 ${side * 68},16!`), tone, {
          lift: 6,
          edge: 0.6,
        }),
      ];
    }),
    sheet(
      cut(
        '-50,-50! -24,-72 0,-60 24,-72 50,-50! 72,-16 76,14! 52,50 40,84! 22,98 14,140! 0,126 -14,140! -22,98 -40,84! -52,50 -76,14! -72,-16',
        0.7,
      ),
      metal,
      { lift: 9, edge: 0.7 },
    ),
    print(cut('8,-60! 24,-72 50,-50! 72,-16 76,14! 52,50 40,84! 22,98 14,140! 8,70 24,20 10,-10', 0.8), dark, 0.4),
    // Brows that meet, and the eyes under them.
    print(cut('-60,-30! -34,-20 -8,6! -16,22 -44,14!') + cut('60,-30! 34,-20 8,6! 16,22 44,14!'), dark),
    print(cut('-50,-14! -30,-8 -13,9! -34,12!') + cut('50,-14! 30,-8 13,9! 34,12!'), eyes),
    print(oval(-29, 2, 3.4) + oval(29, 2, 3.4), '#ffdca0'),
    sheet(cut('-68,-44! -34,-40 0,-4! 34,-40 68,-44! 34,-22 0,20! -34,-22', 0.7), lighter(metal, 0.14), {
      lift: 5,
      edge: 0.7,
    }),
    sheet(cut('-6,12! 6,12! 14,38! 0,46 -14,38!'), lighter(metal, 0.06), { lift: 4, edge: 0.6 }),
    // It is pleased about something.
    print(cut('-54,42! -26,58 0,62 26,58 54,42! 34,86 0,96 -34,86', 0.8), darker(metal, 0.75)),
    [-32, -16, 0, 16, 32].map((x) =>
      print(
        poly([
          [x - 8, 57 + (16 - Math.abs(x) * 0.35) * 0.3],
          [x + 8, 57 + (16 - Math.abs(x) * 0.35) * 0.3],
          [x, Math.abs(x) === 16 ? 84 : 74],
        ]),
        lighter(metal, 0.5),
      ),
    ),
  );
}
