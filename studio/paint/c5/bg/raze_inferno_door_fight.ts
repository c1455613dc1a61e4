/*
 * Paints the betrayal in the passage, once in full colour and once drained to grey, and then the
 * card that ends the game in five languages. Both fight scenes go through one builder, which gets
 * a place, a pair of arms and a function that either keeps the colours or takes them away. The
 * card has no share in that builder: it sets a figure seen from behind against a door of its own
 * and brings the same bread knife in from the corner. Knife, sleeves and oak are shared, so a
 * change to them shows in both kinds of picture.
 */
import { lastWords } from '../../kit/cards';
import { darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import { standing } from '../../kit/figure/figure';
import type { Mood } from '../../kit/figure/mood';
import { arch } from '../../kit/house';
import { slime } from '../../kit/lair';
import { glow, lamp, rimmed } from '../../kit/light';
import { drained } from '../../kit/outpost';
import { earring, skin } from '../../kit/people/ari';
import { ari } from '../../kit/people/ari_bare';
import { pitchTorch } from '../../kit/prison';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';

// Ari stands behind me.

const sleeved = { skin, sleeve: '#98648a', covers: 0.9, flare: 1.5, thick: 0.82 };
/**
 * The mass of hair has this colour. The four locks over it are first made 0.08 lighter and then
 * darkened by 0.16, 0, 0.2 and 0.34, so the second is the brightest and the last the darkest.
 */
const hair = '#b83a22';
/**
 * The body of the coat keeps it plain; the sleeves are darkened by 0.1 and 0.3, as if the light
 * came from one side.
 */
const coat = '#6c7896';
/** The only one that she had was for the bread. */
const breadKnife = group(
  sheet(
    cut(
      '-15,4! -17,-210! 0,-232 17,-228! 20,-200! 12,-186! 20,-172! 12,-158! 20,-144! 12,-130! 20,-116! 12,-102! 20,-88! 12,-74! 20,-60! 12,-46! 20,-32! 14,4!',
      0.3,
    ),
    '#d8e0ec',
    { lift: 9, edge: 0.9 },
  ),
  print(poly('-15,2 -17,-208 -8,-216 -6,2'), '#8c9ab4', 0.7),
  sheet(cut('-16,0! 16,0! 14,60 20,112! -12,116! -18,60', 0.7), '#b8804c', { lift: 8, edge: 0.8 }),
  print(oval(0, 24, 4) + oval(2, 84, 4), '#5c3428'),
);
const oak = '#6c3448';
const iron = '#30203a';
/**
 * Both the leaf and the clip for its boards. It spans 1300 to 1820, while boards and iron bands
 * run on to 1828 and 1850: they count on the clip to cut them off at the arch.
 */
const way = arch(1560, 900, 520, 760, 0.12);
/** The passage leans: we are no longer on our feet. */
const passage = put(
  { x: 960, y: 540, turn: -9, scale: 1.08 },
  put(
    { x: -960, y: -540 },
    print(rect(-300, -300, 2520, 1700), { colours: ['#2c0c1c', '#6c2430', '#4c1828'] }),
    [0, 1, 2].map((i) =>
      sheet(
        ribbon(`${-100 + i * 260},1300 ${60 + i * 230},500 ${300 + i * 190},40 ${760 + i * 90},-260`, '150 110 90 60'),
        ['#7c2c38', '#6a2434', '#581c2e'][i]!,
        { lift: 14, edge: 0.6 },
      ),
    ),
    sheet(arch(1560, 910, 620, 830, 0.12), '#7c3c44', { lift: 18, edge: 0.8 }),
    sheet(way, oak, { lift: 2, edge: 0.4 }),
    within(
      way,
      [0, 1, 2, 3, 4, 5].map((i) =>
        sheet(rect(1304 + i * 88, 100, 84, 820), i % 2 ? lighter(oak, 0.03) : darker(oak, 0.1), { lift: 4, edge: 0.4 }),
      ),
      [290, 740].map((y) => sheet(rect(1290, y, 560, 44), iron, { lift: 9, edge: 0.7 })),
    ),
    slime(5, 300, 1900, -20, 150),
    put({ x: 1210, y: 330, scale: 1.5 }, pitchTorch(330)),
  ),
);

/**
 * The knife is scaled inside the hand, and the figure's own scale comes on top: 1.35 within a
 * place of 1.2 makes it 1.62 of its drawn size, against 1.12 in the other scene.
 */
const armed = (points: string, size: number, lean: number) =>
  arm(points, 'hold', { ...sleeved, holds: put({ scale: size }, breadKnife), lean });
/** Where she stands over us, and what her arms do. */
const near = {
  place: { x: 760, y: 320, scale: 1.2, turn: 5 },
  arms: [arm('-112,226 -276,214 -330,70', 'curse', sleeved), armed('118,228 330,250 356,-10', 1.35, 152)],
};
/** The amulet hangs in the middle: she stands on the left of it, and has the knife in her other hand. */
const beside = {
  place: { x: 600, y: 330, scale: 1.12, turn: 3 },
  arms: [arm('118,228 170,420 150,600', 'hang', sleeved), armed('-112,222 -282,216 -306,70', 1, 30)],
};
/**
 * Both fight scenes wear this face, so it cannot be tuned for one alone.
 */
const torn: Mood = {
  tilt: -4,
  bow: 8,
  brows: [-16, 9],
  knit: 1,
  eyes: 1.2,
  lids: [6, 0],
  gaze: [0, 0.3],
  smile: -1.1,
  open: 0.7,
  wide: 1.1,
  teeth: 0.8,
  weep: 0.9,
};

/**
 * What goes through `grey` is the whole scene with its lamps, since a coloured lamp laid on
 * afterwards would tint it again. `left` comes after it and so keeps its colours. The mere
 * presence of `left` also picks the neutral `dark`; an empty array would count as present. The
 * lamp on her follows `place.x`, but anything in `left` must be set by the same `place` by hand,
 * as the star in her ear is.
 */
const betrayed = ({ place, arms }: typeof near, grey: (...pieces: Pieces[]) => Piece, left?: Pieces) =>
  backdrop({
    dark: left ? '#808080' : '#705068',
    stage: [
      grey(
        passage,
        lamp(1230, 300, 1300, '#ffc080', 1),
        put(place, standing(ari(arms), torn)),
        lamp(place.x, 300, 560, '#ffe4c8', 0.9),
      ),
      left,
    ],
  });

/**
 * `group` only holds the pieces together here, so the colours stay.
 */
export const raze_inferno_door_fight = betrayed(near, group);
/** Of all colours, the star in her ear has kept its own. */
export const raze_inferno_door_fight_amu = betrayed(
  beside,
  drained,
  put(beside.place, put({ scale: 0.9, turn: 4 }, glow(-84, 96, 90, '#ffc44c', 0.9), put({ x: -84, y: 66 }, earring))),
);

/** Bright from behind: hair, a coat, and no idea. */
const unaware = group(
  // Both hands are before her, on the wood.
  sheet(ribbon('-128,220 -196,330 -206,440 -150,470', '20 70 66 50'), darker(coat, 0.1), { lift: 7, edge: 0.6 }),
  sheet(ribbon('128,220 196,330 206,440 150,470', '20 70 66 50'), darker(coat, 0.3), { lift: 7, edge: 0.6 }),
  cloth(
    cut('-70,150! -126,196 -160,250 -168,420 -150,560 -190,900! 190,900! 150,560 168,420 160,250 126,196 70,150!', 0.8),
    coat,
    {
      folds: ['-100,260 -80,420 -110,600', '90,260 76,420 104,600', '0,330 -6,560 8,800'],
      lights: ['-150,260 -156,400 -138,540'],
    },
  ),
  sheet(cut('-160,480! 0,500 160,480! 158,520! 0,540 -158,520!', 0.7), '#5a3c30', { lift: 6, edge: 0.6 }),
  sheet(
    cut(
      '-80,20 -106,-50 -76,-122 0,-152 78,-122 106,-50 92,30 112,110 104,200 124,290! 84,262 70,320! 44,270 14,336! -14,276 -48,326! -66,264 -118,296! -96,200 -108,110',
      0.9,
    ),
    hair,
    { lift: 12, edge: 0.6 },
  ),
  [
    ['-6,-146 -70,-90 -86,20 -84,130 -104,260', 0.16],
    ['-2,-148 -30,-60 -36,80 -30,200 -44,300', 0],
    ['4,-148 40,-50 44,80 34,200 54,290', 0.2],
    ['8,-146 78,-80 88,30 88,150 102,260', 0.34],
  ].map(([line, tone]) =>
    sheet(ribbon(line as string, '6 40 48 40 0'), darker(lighter(hair, 0.08), tone as number), { lift: 5, edge: 0.5 }),
  ),
);

/** She is looking at the door, and it is the last thing that she sees. */
const card = (above: string, title: string) =>
  backdrop({
    dark: '#84606c',
    stage: [
      print(rect(-20, -20, 1960, 1120), { colours: ['#1c0c1c', '#54202c', '#7c2c30'], from: [0, 0], to: [1, 0.3] }),
      sheet(arch(1270, 1110, 620, 1060, 0.12), '#7c3c44', { lift: 18, edge: 0.8 }),
      sheet(arch(1270, 1110, 520, 1000, 0.12), oak, { lift: 2 }),
      [1060, 1146, 1232, 1318, 1404, 1490].map((x) => pen(`M${x} 120V1100`, darker(oak, 0.35), 7)),
      glow(1270, 420, 520, '#ffb070', 0.85),
      put({ x: 1250, y: 440, scale: 1.02 }, rimmed('#ffd49a', { x: 3, y: -4 }, unaware)),
      put(
        { scale: 1.75 },
        arm('1100,640 1040,430 930,236', 'hold', {
          ...sleeved,
          thick: 1,
          covers: 0.84,
          holds: put({ scale: 0.76 }, breadKnife),
          lean: -166,
        }),
      ),
      lamp(1250, 420, 900, '#ffd0a0', 1),
      lamp(1600, 420, 460, '#ffd8c0', 0.8),
      lamp(640, 420, 800, '#ffd0b8', 0.7),
      lastWords(above, title, 420, '#1c1024'),
    ],
  });
/**
 * The arm with the knife is drawn at 1.75, and its points have to be read with that: the shoulder
 * at 1100,640 lands on 1925,1120, past the lower right corner, and the hand at 930,236 lands on
 * about 1628,413, where the small lamp at 1600,420 catches it. The knife ends up at 0.76 × 1.75 =
 * 1.33.
 */
export const game_over_ari = card('The End', 'Behind me');
export const game_over_ari_de = card('Ende', 'Hinter mir');
export const game_over_ari_ru = card('Конец', 'За моей спиной');
export const game_over_ari_pt = card('Fim', 'Atrás de mim');
export const game_over_ari_it = card('Fine', 'Alle mie spalle');
