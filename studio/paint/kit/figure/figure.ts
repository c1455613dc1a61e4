import type { Recipe } from '../../../order';
import { cut } from '../cut';
import { cutout } from '../cutout';
import { type Colour, mix } from '../colour';
import { lamp } from '../light';
import { type Piece, type Pieces, group, print, put, sheet } from '../sheet';
import { type Features, face } from './face';
import { type Mood, worn } from './mood';

/**
 * Somebody who stands before us down to the hips. Everything is drawn around the eyes, which are at 0: the crown is at
 * -120, the chin at 118, the pit of the neck at 165, the shoulders at 200, the elbows at 430, the waist at 480.
 */
export interface Figure {
  /** Where the eyes are on the picture of 1200 x 900: who is tall has them higher. */
  at: [x: number, y: number];
  scale?: number;
  /** How far the head leans to the right, in degrees. */
  tilt?: number;
  face: Features;
  /** Behind the body: wings, a hood's lining, a cloak. */
  behind?: Pieces;
  /** Moves with the head: behind the face, and before it. */
  hair: { behind?: Pieces; before?: Pieces };
  /** From the neck down. */
  body: Pieces;
  /** Before everything: hands and what they hold. */
  before?: Pieces;
  /** What is left of white on somebody who stands in the dark; lamps among the pieces brighten it. */
  dark?: Colour;
  /** The colour of a light behind somebody, seen along the edge. */
  backlight?: Colour;
}

/** The lamp that follows whoever speaks: full on the face, and less and less below it. */
export function limelight(colour: Colour = '#fff0da'): Piece {
  return group(lamp(0, -60, 900, colour), lamp(0, 20, 620, colour, 0.9));
}

export function portrait(figure: Figure, mood: Mood): Recipe {
  const { at, dark = '#b3a9ac', backlight } = figure;
  const towardsOthers: Mood = { gaze: [sideOf(figure.face) * 0.4, 0], ...mood };
  return cutout(put({ x: at[0], y: at[1] }, standing(figure, towardsOthers), !figure.dark && limelight()), {
    dark,
    backlight,
  });
}

/** Where somebody looks: -1 to the left, 1 to the right. */
const sideOf = ({ turned }: Features) => (turned === 'right' ? 1 : -1);

/** The same figure for a place in a scene, its eyes on 0. */
export function standing({ scale, tilt = 0, hair, behind, body, before, ...figure }: Figure, mood: Mood): Piece {
  const over = sideOf(figure.face);
  const lean = tilt - over * worn(mood, figure.face.manner).tilt;
  const head = (...pieces: Pieces[]) => put({ turn: lean }, ...pieces);
  const turned = (hairs: Pieces) => put({ stretch: -over }, hairs);
  return put(
    { scale },
    behind,
    head(turned(hair.behind)),
    body,
    head(face(figure.face, mood), turned(hair.before)),
    before,
  );
}

/** Neck and what a neckline leaves free, down to `low`. */
export function neck(skin: Colour, low = 260, thick = 1): Piece {
  const w = 44 * thick;
  return group(
    sheet(
      cut(
        `${-w},50! ${-w + 3},128 ${-w - 24},158 -130,200! 0,${low + 40}! 136,200! ${w + 26},156 ${w + 4},128 ${w + 4},40!`,
      ),
      skin,
      { lift: 0 },
    ),
    print(
      cut(
        `${-w},76! ${w + 4},76! ${w + 4},124! ${w - 8},134 18,158! -4,166 -20,156! ${-w + 10},134 ${-w + 2},122!`,
        0.7,
      ),
      mix(skin, '#5a1f3f', 0.42),
    ),
    print(cut(`-30,182! -8,190 0,206! 12,192 60,178! 14,186 2,198 -8,186`, 0.7), mix(skin, '#3a1430', 0.4), 0.6),
  );
}

/** The near ear, for those whose hair shows it: draw it behind the face. */
export function ear(skin: Colour): Piece {
  return group(
    sheet(cut('66,-16! 80,-28 95,-20 94,4 84,26 72,38! 60,20', 0.8), mix(skin, '#5a1f3f', 0.22), { lift: 4 }),
    print(cut('74,-8! 84,-16 88,-8 84,8! 78,16 76,4', 0.8), mix(skin, '#3a1430', 0.5)),
  );
}
