/*
 * Paints one long hall twice, once lit by a torch that somebody carries and once in the dark with
 * a glow far off. A single depth number drives the perspective: it gives the size, foot, top and
 * distance from the middle of a pair of pillars, and the torch shadows ask for the same numbers so
 * that they begin at the pillars' feet. Both pictures pass a list of far pieces and a list of near
 * ones through one wrapper, which lays the stair step over them. Lists run from far to near,
 * because later pieces cover earlier ones.
 */
import { type Colour, darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { laid, masonry, plane } from '../../kit/depth';
import { chain } from '../../kit/figure/jewels';
import { dust, fallOfLight, glow, lamp, mist } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { type Pieces, group, pen, print, put, sheet } from '../../kit/sheet';

// The hall that Lord Second built for demons. None came. The irons still hang at their height, not at hers.

const EYE = [960, 462] as const;
/**
 * Only the stair step uses this, so a change here leaves pillars and floor as they are.
 */
const slate = '#7c7a7e';
const iron = '#3a3c48';

/** What stands `deep` pillars away from us: 0 is beside us. */
const at = (deep: number) => {
  // At depth 0 the size is 1, so feet stand at 912 and centres 830 from the middle. At depth 1 it
  // is 1 / 1.62, about 0.62, which gives feet at 740 and centres 512 out. As the depth grows,
  // everything closes in on EYE.
  const size = 1 / (1 + deep * 0.62);
  return { size, low: EYE[1] + 450 * size, high: EYE[1] - 820 * size, out: 830 * size };
};

/**
 * One pair of pillars with its vault, as a single group. The vault goes down first and the shafts
 * cover its ends; courses, foot and capital follow on top. Lengths shrink with the size, but lifts
 * and pen widths keep a small constant so that far pairs don't go flat. Without a rim colour the
 * two lit strips drop out, as in the nearest pair in the dark.
 */
const pillars = (deep: number, tone: Colour, rim?: Colour) => {
  const { size, low, high, out } = at(deep);
  const half = 112 * size;
  return group(
    // The vault that joins them.
    sheet(
      cut(
        `${960 - out - half},${high + 330 * size}! ${960 - out * 0.72},${high + 110 * size} 960,${high + 20 * size} ${960 + out * 0.72},${high + 110 * size} ${960 + out + half},${high + 330 * size}! ${960 + out + half},${high - 300 * size}! ${960 - out - half},${high - 300 * size}!`,
        0.9,
      ),
      darker(tone, 0.12),
      { lift: 26 * size + 6, edge: 0.3 },
    ),
    [-1, 1].map((side) => {
      const x = 960 + side * out;
      // The edge that faces the middle of the hall, on either side. The rim light starts here and
      // runs outwards into the stone, so it never sticks out into the passage.
      const inner = x - side * half;
      return [
        sheet(rect(x - half, high, half * 2, low - high), tone, { lift: 26 * size + 6, edge: 0.25 }),
        [0.2, 0.36, 0.52, 0.68, 0.84].map((part, i) =>
          pen(
            `M${x - half} ${high + (low - high) * part}h${half * 2}M${x + (i % 2 ? 0.3 : -0.3) * half} ${high + (low - high) * part}v${(low - high) * 0.16}`,
            darker(tone, 0.4),
            5 * size + 1,
            0.7,
          ),
        ),
        sheet(rect(x - half * 1.25, low - 56 * size, half * 2.5, 60 * size), darker(tone, 0.06), {
          lift: 12 * size + 4,
          edge: 0.3,
        }),
        sheet(rect(x - half * 1.25, high + 322 * size, half * 2.5, 44 * size), darker(tone, 0.06), {
          lift: 12 * size + 4,
          edge: 0.3,
        }),
        rim &&
          print(
            poly([
              [inner, high + 366 * size],
              [inner + side * 13 * size, high + 366 * size],
              [inner + side * 13 * size, low - 56 * size],
              [inner, low - 56 * size],
            ]),
            rim,
            0.85,
          ),
        rim &&
          print(
            rect(
              side < 0 ? inner + half * 0.25 - 15 * size : inner - half * 0.25,
              low - 56 * size,
              15 * size,
              60 * size,
            ),
            rim,
            0.85,
          ),
      ];
    }),
  );
};

/** A closed cuff, 130 across, hung from 0: a band with a hinge, and a lock that nobody has the key to. */
const cuff = (tone: Colour): Pieces => {
  // The outer oval comes from the kit, the inner loop is two half arcs that run left to right and
  // back, anticlockwise. Under SVG's nonzero rule a loop cuts a hole only if it runs against the
  // outer one, so don't flip the sweep flags alone.
  const ring = (out: number, inner: number) =>
    `${oval(0, 66, out, out * 1.06)}M${-inner} 66a${inner} ${inner * 1.06} 0 1 0 ${2 * inner} 0a${inner} ${inner * 1.06} 0 1 0 ${-2 * inner} 0Z`;
  // The darker ring, moved by 9 and -4, lies underneath and gives the band its thickness. Hinge,
  // lock and keyhole have to come after the front ring.
  return [
    put({ x: 9, y: -4 }, sheet(ring(62, 45), darker(tone, 0.45), { lift: 4 })),
    sheet(ring(64, 45), tone, { lift: 10, edge: 0.6 }),
    sheet(rect(-74, 50, 22, 34), lighter(tone, 0.08), { lift: 5, edge: 0.6 }),
    sheet(rect(38, 42, 40, 50), lighter(tone, 0.1), { lift: 7, edge: 0.7 }),
    print(`${oval(58, 60, 6)}M55 62h6l3 18h-12Z`, '#0c0a12'),
  ];
};

/** For wrists like trunks, two and two, hung from the vault. */
const irons = (x: number, y: number, scale: number, tone: Colour) =>
  group(
    chain(`${x},-30 ${x - 4 * scale},${y * 0.5} ${x},${y}`, tone, 16 * scale),
    [-1, 1].map((side) => [
      chain(`${x},${y} ${x + side * 58 * scale},${y + (side < 0 ? 46 : 82) * scale}`, tone, 12 * scale),
      put(
        { x: x + side * 62 * scale, y: y + (side < 0 ? 44 : 80) * scale, scale: 0.8 * scale, turn: side * -9 },
        cuff(side < 0 ? tone : darker(tone, 0.12)),
      ),
    ]),
  );

/**
 * The long sides, drawn on, meet at about 960,461, which is EYE give or take a pixel. Move EYE and
 * these corners must move too, or floor and pillars will disagree.
 */
const floor = plane('860,498 1060,498 2900,1180 -980,1180');

/** An officer's white cloak, and a torch that makes it whiter; 150 high. */
const rose = group(
  sheet(cut('-16,-6! -14,-60! 14,-60! 18,-6!'), '#3a2c34', { lift: 3 }),
  sheet(
    cut('-14,-122! -30,-100 -40,-50 -46,-8! -20,-2 0,-10 22,-2 46,-10! 40,-52 30,-102 14,-122! 0,-112'),
    '#f4eadb',
    { lift: 5, edge: 0.8 },
  ),
  print(cut('4,-112! 14,-122 30,-102 40,-52 46,-10! 22,-2 14,-60'), '#b9a8a0', 0.7),
  sheet(cut('-12,-126 -12,-144 0,-150 12,-144 12,-126 0,-114'), '#e0b08e', { lift: 3 }),
  sheet(cut('-15,-118! -18,-142 -6,-156 10,-156 19,-142 16,-118! 10,-138 -6,-142! -11,-132'), '#1c141e', { lift: 3 }),
  pen('M-8-133h5M3-133h5', '#3a2430', 2.4),
  pen('M-4-122q4 3 8-1', '#b8304a', 2.6),
  sheet(ribbon('-24,-106 -46,-112 -52,-132', '13 10 7'), '#f4eadb', { lift: 4 }),
  sheet(ribbon('-50,-112 -56,-168', '5 6'), '#5a3c2c', { lift: 3 }),
);

const scene = (dark: Colour, pieces: Pieces, near: Pieces) =>
  backdrop({
    dark,
    stage: [
      pieces,
      near,
      // The last step of the stair. She stays on it for a while.
      sheet(cut('-20,1000! 600,986 1300,992 1940,984! 1940,1100! -20,1100!', 0.6), darker(slate, 0.45), {
        lift: 16,
        edge: 0.4,
      }),
    ],
  });

/**
 * The flame, both lamps, the wide glow and the shadows start from here, but the figure doesn't.
 * Her torch ends at 602 - 168 * 1.34, about 377, where the flame has its tip, so move the two
 * together.
 */
const TORCH = [902, 420] as const;

/**
 * Her feet at y 602 match the foot of the pair at depth 3.6 (601), so she is painted after that
 * pair and before the one at 2.1.
 */
export const felpris_hall_l = scene(
  '#2a3558',
  [
    print(rect(-20, -20, 1960, 1120), '#5c4a48'),
    glow(TORCH[0], TORCH[1], 700, '#ff9a4a', 0.7),
    print(poly(laid(floor, '0,0 1,0 1,1 0,1')), { colours: ['#a8866e', '#6a625e'] }),
    masonry(4, floor, { colour: '#8f8078', rows: 13, long: 0.09, lift: 2 }),
    pillars(5.4, '#94725c', '#ffca80'),
    pillars(3.6, '#7c6254', '#ffbf70'),
    put({ x: 960, y: 602, scale: 1.34, stretch: 0.8 }, rose),
    mist(520, 90, '#ffb060', 0.16),
    pillars(2.1, '#655654', '#ffae5c'),
    pillars(1, '#5e545a', '#ff9d4c'),
    pillars(0.1, '#4c4754', '#f0883c'),
  ],
  [
    lamp(TORCH[0], TORCH[1], 1250, '#ffb070', 1),
    lamp(TORCH[0], TORCH[1], 500, '#ffd0a0', 0.8),
    [-1, 1].map((side) =>
      [0.1, 1, 2.1].map((deep) => {
        // These depths repeat those of the three nearest pairs above. Change one there and its
        // shadow stays behind unless it is changed here as well.
        const { low, out, size } = at(deep);
        const x = 960 + side * out;
        // Pushes a point sideways away from the torch. At depth 1 the right shadow's outer corner
        // goes from 1552 to 902 + 650 * 2.3, about 2398, so shadows spread as they come nearer.
        const away = (px: number, far: number) => TORCH[0] + (px - TORCH[0]) * far;
        // The corners go along the foot from left to right and return along the near end from
        // right to left; in any other order the shape would cross itself.
        return fallOfLight(
          poly([
            [x - 130 * size, low],
            [x + 130 * size, low],
            [away(x + 130 * size, 2.3), low + 900 * size],
            [away(x - 130 * size, 2.3), low + 900 * size],
          ]),
          '#1c2544',
          0.75,
        );
      }),
    ),
    irons(560, 236, 1, iron),
    irons(1420, 190, 1.15, darker(iron, 0.1)),
    irons(1160, 262, 0.5, darker(iron, 0.1)),
    put({ x: TORCH[0], y: TORCH[1] + 6, scale: 0.5 }, [
      glow(0, -30, 420, '#ffa050', 0.6),
      print(cut('-22,14! -28,-20 -8,-50 4,-96! 20,-44 28,-14 20,14!'), '#f0701f'),
      print(cut('-12,14! -16,-10 0,-40 6,-62! 16,-20 12,14!'), '#ffe08a'),
    ]),
    dust(5, 960, 420, 460, 90, '#ffd0a0'),
  ],
);

/** The same in the dark. Far away a light turns a corner. */
export const felpris_hall_d = scene(
  '#a4b2e4',
  [
    print(rect(-20, -20, 1960, 1120), '#0d0e16'),
    print(poly(laid(floor, '0,0 1,0 1,1 0,1')), { colours: ['#0d0e16', '#1b1d28'] }),
    masonry(4, floor, { colour: '#20222d', rows: 13, long: 0.09, lift: 2, spots: [[960, 960, 700]] }),
    sheet(poly('1000,380 1054,368 1054,512 1000,500'), '#e0904c', { lift: 2 }),
    glow(1040, 440, 420, '#ff9a4a', 0.8),
    glow(1040, 440, 60, '#ffe0a0', 0.9),
    print(ribbon('1030,498 990,530 900,620 760,800', '60 90 150 210'), '#ff9a4a', 0.3),
    sheet(rect(1054, 330, 90, 190), '#0b0c13', { lift: 4 }),
    pillars(5.4, '#1b2032', '#7a4a30'),
    pillars(3.6, '#1f2539', '#4e3228'),
    pillars(2.1, '#242a40', '#8a5638'),
    pillars(1, '#1e2436', '#6a4432'),
    irons(560, 236, 1, '#10121c'),
    pillars(0.1, '#171b2a'),
    irons(1420, 190, 1.15, '#0e1018'),
  ],
  lamp(1030, 440, 330, '#ffb070', 1),
);
