import { type Colour, darker, lighter } from './colour';
import { cut, poly, ribbon } from './cut';
import { type Piece, type Pieces, group, pen, print, sheet, within } from './sheet';

// Alliran lay in a forest, and built one below it. Its pillars have roots, and its vaults are boughs.

interface Bay {
  /** The middle of the way between two pillars, on the floor. */
  x: number;
  y: number;
  /** 1 is a way 620 wide and 800 high. */
  size: number;
  stone: Colour;
  /** A fire behind it shows along its inner edges. */
  rim?: Colour;
}

/** Points "x,y x,y" of a bay of size 1 with 0 in the middle of its floor, on its right or, with -1, on its left. */
const placed = ({ x, y, size }: Bay, points: string, mirror: 1 | -1 = 1) =>
  points.split(' ').map((point) => {
    const [across, up] = point.replace('!', '').split(',').map(Number);
    return `${x + across! * size * mirror},${y + up! * size}${point.endsWith('!') ? '!' : ''}`;
  });

const WAY = '252,60! 286,-40 306,-220 292,-420 236,-590 130,-716 0,-786!';
const CROWN = '316,-500! 402,-640 424,-790 330,-734 284,-640';
const AISLE = '500,60! 466,-40 448,-230 462,-400 530,-548 640,-620 760,-560 830,-380 846,60!';

/** Two pillars with the vault that they carry, cut from one sheet as wide as the picture. */
export function bay(at: Bay): Piece {
  const { y, size, stone, rim } = at;
  // Whatever runs against the clock is a hole.
  const way = cut([...placed(at, WAY), ...placed(at, WAY, -1).toReversed().slice(1)].join(' '), 0.95);
  const holes = [CROWN, AISLE].flatMap((points) => [
    cut(placed(at, points).toReversed().join(' '), 0.95),
    cut(placed(at, points, -1).join(' '), 0.95),
  ]);
  const stands = `M-200 -300H2120V${y + 60 * size}H-200Z${way}${holes.join('')}`;
  const both = (points: string) => ([-1, 1] as const).map((mirror) => placed(at, points, mirror).join(' '));
  return group(
    sheet(stands, stone, { lift: 8 + 18 * size, edge: 0.4 }),
    within(
      stands,
      [
        '340,40 352,-200 340,-440 250,-640 120,-770',
        '400,40 404,-180 398,-420 470,-620 560,-760',
        '372,60 376,-300 366,-520',
      ].flatMap((groove) =>
        both(groove).map((half) => print(ribbon(half, `${9 * size} ${7 * size} 0`), darker(stone, 0.45), 0.6)),
      ),
      // Drums of stone: it is no tree after all.
      [-96, -262, -420].flatMap((up) =>
        both(`280,${up} 376,${up + 14} 476,${up}`).map((ring) =>
          print(ribbon(ring, `${5 * size + 1}`.concat(` ${5 * size + 1}`)), darker(stone, 0.5), 0.6),
        ),
      ),
      rim && pen(way, rim, 13 * size, 0.75),
    ),
  );
}

/** A mourner of stone with a bowed head, on 0 and 500 high. What it holds is drawn around its hands, at 0,-250. */
export function mourner(stone: Colour, held?: Pieces, face?: Pieces): Piece {
  const robe = cut(
    '0,-500! -36,-470 -58,-420 -56,-372! -92,-340 -104,-280 -92,-180 -112,0! 112,0! 92,-180 104,-280 92,-340 56,-372! 58,-420 36,-470',
    0.8,
  );
  const hood = cut('0,-456! -34,-420 -38,-374 -18,-340 0,-332 18,-340 38,-374 34,-420', 0.9);
  return group(
    sheet(robe, stone, { lift: 9, edge: 0.6 }),
    within(
      robe,
      ['-50,-300 -62,-150 -70,10', '-16,-220 -20,-120 -24,10', '22,-220 26,-120 30,10', '56,-300 66,-150 74,10'].map(
        (fold) => print(ribbon(fold, '0 12 16'), darker(stone, 0.4), 0.7),
      ),
      print(cut('20,-490! 60,-420 56,-372! 104,-300 112,0! 60,0! 70,-200 40,-360', 0.8), darker(stone, 0.5), 0.45),
    ),
    print(hood, darker(stone, 0.85)),
    face && within(hood, face),
    held,
    // Its sleeves meet in the middle.
    sheet(cut('-94,-322! -74,-250 -34,-222 4,-226! 8,-254! -26,-262 -56,-306', 0.8), lighter(stone, 0.06), {
      lift: 8,
      edge: 0.6,
    }),
    sheet(cut('94,-322! 74,-250 34,-222 -4,-226! -8,-254! 26,-262 56,-306', 0.8), darker(stone, 0.1), {
      lift: 8,
      edge: 0.5,
    }),
  );
}

/** A doorway as they built them, narrower above; its threshold is at `y`. */
export function portal(x: number, y: number, width: number, height: number): string {
  return poly([
    [x - width * 0.36, y - height],
    [x + width * 0.36, y - height],
    [x + width * 0.5, y],
    [x - width * 0.5, y],
  ]);
}
