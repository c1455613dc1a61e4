/** Samples in a second, everywhere in the studio. */
export const RATE = 44100;

export const seconds = (time: number) => Math.round(time * RATE);
export const silence = (time: number) => new Float32Array(seconds(time));
export const hertz = (pitch: number) => 440 * 2 ** ((pitch - 69) / 12);
export const gainOf = (decibels: number) => 10 ** (decibels / 20);

/** Adds a sound to another from a sample on, as far as there is room. */
export function mix(into: Float32Array, sound: Float32Array, at: number, gain = 1) {
  const end = Math.min(sound.length, into.length - at);
  for (let i = Math.max(0, -at); i < end; i++) into[at + i]! += sound[i]! * gain;
}

/** Lets the last moments of a sound die away, in place. */
export function fadeOut(sound: Float32Array, time: number) {
  const length = Math.min(sound.length, seconds(time));
  for (let i = 0; i < length; i++)
    sound[sound.length - 1 - i]! *= (0.5 - 0.5 * Math.cos((Math.PI * i) / length)) ** 1.5;
  return sound;
}

type Kind = 'low' | 'high' | 'band' | 'peak' | 'shelfLow' | 'shelfHigh';

/** A second-order filter: the five numbers that its recursion needs. */
export function coefficients(kind: Kind, frequency: number, q = Math.SQRT1_2, decibels = 0) {
  const w = (2 * Math.PI * Math.min(frequency, RATE * 0.49)) / RATE;
  const cos = Math.cos(w);
  const alpha = Math.sin(w) / (2 * q);
  const a = 10 ** (decibels / 40);
  const root = 2 * Math.sqrt(a) * alpha;
  const shapes: Record<Kind, [number, number, number, number, number, number]> = {
    low: [(1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha],
    high: [(1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha],
    band: [alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha],
    peak: [1 + alpha * a, -2 * cos, 1 - alpha * a, 1 + alpha / a, -2 * cos, 1 - alpha / a],
    shelfLow: [
      a * (a + 1 - (a - 1) * cos + root),
      2 * a * (a - 1 - (a + 1) * cos),
      a * (a + 1 - (a - 1) * cos - root),
      a + 1 + (a - 1) * cos + root,
      -2 * (a - 1 + (a + 1) * cos),
      a + 1 + (a - 1) * cos - root,
    ],
    shelfHigh: [
      a * (a + 1 + (a - 1) * cos + root),
      -2 * a * (a - 1 + (a + 1) * cos),
      a * (a + 1 + (a - 1) * cos - root),
      a + 1 - (a - 1) * cos + root,
      2 * (a - 1 - (a + 1) * cos),
      a + 1 - (a - 1) * cos - root,
    ],
  };
  const [b0, b1, b2, a0, a1, a2] = shapes[kind];
  return [b0 / a0, b1 / a0, b2 / a0, a1 / a0, a2 / a0] as const;
}

/** Sends a sound through a second-order filter, in place. */
export function filter(sound: Float32Array, kind: Kind, frequency: number, q?: number, decibels?: number) {
  const [b0, b1, b2, a1, a2] = coefficients(kind, frequency, q, decibels);
  let s1 = 0;
  let s2 = 0;
  for (let i = 0; i < sound.length; i++) {
    const x = sound[i]!;
    const y = b0 * x + s1;
    s1 = b1 * x - a1 * y + s2;
    s2 = b2 * x - a2 * y;
    sound[i] = y;
  }
  return sound;
}

/** What a wooden body or a mouth adds: resonances [hertz, sharpness, gain], beside the dry sound. */
export function resonate(sound: Float32Array, dry: number, resonances: readonly (readonly [number, number, number])[]) {
  const result = sound.map((x) => x * dry);
  for (const [frequency, q, gain] of resonances) mix(result, filter(sound.slice(), 'band', frequency, q), 0, gain);
  return result;
}
