import { type Colour, mix, thin } from './colour';
import { Dice } from './dice';
import { type Pass, type Piece, type Pieces, draw, flat, print, put } from './sheet';
import { oval } from './cut';

/** Light that falls on everything within its reach. It is not seen itself: see `glow`. */
export function lamp(x: number, y: number, reach: number, colour: Colour = '#ffffff', strength = 1): Piece {
  return (pass) => (pass.kind === 'light' ? halo(pass, x, y, reach, reach, colour, strength) : '');
}

/** Light seen in the air, before what is painted earlier and behind what is painted later. */
export function glow(x: number, y: number, reach: number, colour: Colour, strength = 0.5, height = reach): Piece {
  return (pass) => (pass.kind === 'colour' ? halo(pass, x, y, reach, height, colour, strength) : '');
}

/** A piece of light or of dark with soft edges, thrown on what is there: "x,y" corners through `cut` or `poly`. */
export function fallOfLight(path: string, colour: Colour, strength = 0.6): Piece {
  return (pass) => (pass.kind === 'light' ? `<path d="${path}" fill="${colour}" opacity="${strength}"/>` : '');
}

/** A band of mist between two sheets, thickest at `y`. */
export function mist(y: number, height: number, colour: Colour, strength = 0.5, width = 1920): Piece {
  return print(`M0 ${y - height}h${width}v${height * 2}h${-width}Z`, {
    colours: [`${colour}00`, thin(colour, strength), thin(colour, strength * 0.85), `${colour}00`],
  });
}

/** A shaft of light from a window: corners in order, brightest along the first edge. */
export function shaft(path: string, colour: Colour, strength = 0.3, to: [number, number] = [0.4, 1]): Piece {
  return print(path, { colours: [thin(colour, strength), `${colour}00`], from: [0, 0], to });
}

/** Pieces whose plain colours are on the way to one, `part` of it: people against the sun. */
export function tinted(tone: Colour, part: number, ...pieces: Pieces[]): Piece {
  return (pass) => draw(pass, pieces).replace(/#[\da-f]{6}\b/gi, (colour) => mix(colour, tone, part));
}

/** Pieces with a fire or a sun behind them: its light shows along the side that `x` and `y` point to. */
export function rimmed(colour: Colour, { x, y }: { x: number; y: number }, ...pieces: Pieces[]): Piece {
  const rim = flat(put({ x, y }, tinted(colour, 1, ...pieces)));
  return (pass) => draw(pass, [rim, ...pieces]);
}

/** Specks that hang in the light around a place. */
export function dust(seed: number, x: number, y: number, reach: number, count: number, colour: Colour): Piece {
  const dice = new Dice(seed);
  const specks = Array.from({ length: count }, () => {
    const [angle, away] = [dice.roll(0, 6.3), Math.sqrt(dice.roll()) * reach];
    const size = dice.roll(0.8, 2.6) * (dice.roll() < 0.1 ? 1.8 : 1);
    const spot = oval(x + Math.cos(angle) * away * 1.4, y + Math.sin(angle) * away, size);
    return print(spot, colour, dice.roll(0.2, 0.75) * (1 - away / reach / 1.4));
  });
  return (pass) => specks.map((speck) => speck(pass)).join('');
}

function halo(pass: Pass, x: number, y: number, rx: number, ry: number, colour: Colour, strength: number): string {
  const stops = [1, 0.62, 0.34, 0.14, 0.04, 0]
    .map((part, i) => `<stop offset="${i / 5}" stop-color="${colour}" stop-opacity="${part * strength}"/>`)
    .join('');
  const fill = pass.define((id) => `<radialGradient id="${id}">${stops}</radialGradient>`);
  return `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" style="mix-blend-mode:screen"/>`;
}
