/*
 * Paints two views up at the tomb's ceiling with a man in the way: first his face and arms in a
 * rush, then the crown of his head and his shoulders once he is down. Both lay the ceiling first,
 * then the man, darkened by shaded and given a pale edge by rimmed, and a lamp over it all.
 */
import { darker, mix } from '../../kit/colour';
import { cut, ribbon } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { standing } from '../../kit/figure/figure';
import { glow, lamp, rimmed } from '../../kit/light';
import { brash, looks, pelt } from '../../kit/people/brash';
import { rush } from '../../kit/rush';
import { backdrop } from '../../kit/scene';
import { type Pieces, group, put, sheet } from '../../kit/sheet';
import { retoned } from '../../kit/swamp';
import { tombCeiling } from '../../kit/tomb';

/**
 * A larger part means closer to the dark blue. The body gets 0.6 and the face 0.36, so the face
 * stays the easiest to read against the light.
 */
const shaded = (part: number, piece: Pieces) => retoned((colour) => mix(colour, '#0e1c28', part), piece);
/**
 * Taken apart so that the arms can go between the hair behind and the body. The last layer empties
 * the body and keeps just the front hair, or both would be painted twice.
 */
const heavy = brash(looks.grave);

/** Both hands are on her shoulders, below what she sees. */
const held = put(
  { x: 1010, y: 230, scale: 1.7 },
  [
    ['-206,170 -300,226 -330,330 -262,470', '90 150 140 120'],
    ['212,170 306,226 336,330 268,470', '90 150 140 120'],
  ].map(([line, wide], i) => [
    sheet(ribbon(line!, wide!), i ? '#3c3638' : '#4c4440', { lift: 20, edge: 0.8 }),
    sheet(
      ribbon(i ? '352,290 322,372 268,470' : '-346,290 -316,372 -262,470', '120 128 116'),
      i ? '#54382c' : '#6c4a38',
      { lift: 12, edge: 0.8 },
    ),
  ]),
);

/** The light is behind him, and he is between her and it. */
export const ruin_ceiling_bra_blur = rush(
  backdrop({
    dark: '#50646c',
    stage: [
      tombCeiling(),
      glow(960, 330, 700, '#f4fff0', 1),
      rimmed(
        '#c4dcd0',
        { x: 3, y: -5 },
        shaded(0.36, put({ x: 1010, y: 330, scale: 1.6 }, heavy.hair.behind)),
        shaded(0.5, held),
        shaded(0.6, put({ x: 1010, y: 192, scale: 1.62 }, heavy.body)),
        shaded(
          0.36,
          put(
            { x: 1010, y: 330, scale: 1.5 },
            standing(
              { ...heavy, body: [], hair: { before: heavy.hair.before } },
              { ...looks.grave.mood, gaze: [0, 0.5] },
            ),
          ),
        ),
      ),
      lamp(960, 300, 900, '#e4f4e4', 0.5),
    ],
  }),
  [960, 356],
  420,
  undefined,
  0.13,
);

const blond = '#b89a5e';
/** The crown of his head, beside hers: his hair lies as it fell. */
const head = (() => {
  // All three rings share this, and each lock takes three rolls: angle, length, tone. Another lock
  // or roll shifts what the later ones get.
  const dice = new Dice(7);
  const ring = (count: number, reach: number, wide: number, tone: number) =>
    Array.from({ length: count }, (_, i) => {
      // A lock strays at most 0.3 of a step, so neighbours keep 0.4 between them and don't change
      // places.
      const angle = ((i + dice.roll(-0.3, 0.3)) / count) * Math.PI * 2;
      // The bend grows towards the tip, 0.12, 0.34, 0.66, which curls all locks the same way.
      const at = (part: number, bend: number) =>
        `${Math.cos(angle + bend) * reach * part},${Math.sin(angle + bend) * reach * part}`;
      const end = dice.roll(0.86, 1.14);
      return sheet(
        ribbon(`0,0 ${at(0.4, 0.12)} ${at(0.75, 0.34)} ${at(end, 0.66)}`, `12 ${wide} ${wide * 0.9} 0`),
        darker(blond, tone + dice.roll(0, 0.2)),
        { lift: 9, edge: 0.8 },
      );
    });
  // Longest and darkest first, so the short, light locks cover their roots.
  return group(ring(17, 330, 130, 0.26), ring(15, 270, 96, 0.12), ring(11, 180, 62, 0));
})();
/** And the fur on his shoulders. */
const back = group(
  sheet(cut('-700,420! -420,130 -120,30 160,20 460,130 720,420!', 0.9), '#4c4650', { lift: 20, edge: 0.8 }),
  ([1, -1] as const).map((side) =>
    pelt(side + 6, side, ['-40,40 260,60 520,330', '-40,110 240,130 440,380', '-40,190 200,210 340,430'], 2.1),
  ),
);

/** He has fallen on her. Over his shoulder she sees the ceiling. */
export const ruin_ceiling_bra = backdrop({
  dark: '#50646c',
  stage: [
    tombCeiling(),
    rimmed(
      '#c4dcd0',
      { x: 3, y: -5 },
      shaded(0.5, put({ x: 1130, y: 300 }, back)),
      shaded(0.34, put({ x: 560, y: 470 }, head)),
    ),
    lamp(960, 300, 900, '#e4f4e4', 0.5),
  ],
});
