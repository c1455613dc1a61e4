/** Colours are written "#rrggbb". */
export type Colour = string;

/** `part` 0 gives the first colour, 1 the second. */
export function mix(a: Colour, b: Colour, part: number): Colour {
  const [from, to] = [channels(a), channels(b)];
  return hex(from.map((value, i) => value + (to[i]! - value) * part));
}

export function darker(colour: Colour, part: number): Colour {
  return mix(colour, '#120a1a', part);
}

export function lighter(colour: Colour, part: number): Colour {
  return mix(colour, '#ffe6bf', part);
}

export function channels(colour: Colour): number[] {
  return [1, 3, 5].map((i) => parseInt(colour.slice(i, i + 2), 16));
}

/** The same colour, as thin as `part` says: 0 is not there, 1 covers. */
export function thin(colour: Colour, part: number): Colour {
  return colour + twoDigits(Math.min(1, part) * 255);
}

function hex(values: number[]): Colour {
  return `#${values.map(twoDigits).join('')}`;
}

function twoDigits(value: number): string {
  return Math.round(value).toString(16).padStart(2, '0');
}
