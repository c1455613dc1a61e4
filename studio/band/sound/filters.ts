/** Samples in a second, everywhere in the studio. */
export const RATE = 44100;

export const seconds = (time: number) => Math.round(time * RATE);
export const silence = (time: number) => new Float32Array(seconds(time));
export const hertz = (pitch: number) => 440 * 2 ** ((pitch - 69) / 12);
export const gainOf = (decibels: number) => 10 ** (decibels / 20);

/** Adds a sound to another from a sample on, as far as there is room. */
export function mix(into: Float32Array, sound: Float32Array | Float64Array, at: number, gain = 1) {
  const from = at < 0 ? -at : 0;
  const to = into.subarray(at + from);
  const added = sound.subarray(from, from + to.length);
  for (let i = 0; i < added.length; i++) to[i]! += added[i]! * gain;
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

/** A second-order filter that takes a sound piece by piece, each in place unless said. */
export function filterOf(kind: Kind, frequency: number, q?: number, decibels?: number) {
  const [b0, b1, b2, a1, a2] = coefficients(kind, frequency, q, decibels);
  let [kept1, kept2] = [0, 0];
  return (piece: Float32Array, into = piece) => {
    let [s1, s2] = [kept1, kept2];
    for (let i = 0; i < piece.length; i++) {
      const x = piece[i]!;
      const y = b0 * x + s1;
      s1 = b1 * x - a1 * y + s2;
      s2 = b2 * x - a2 * y;
      into[i] = y;
    }
    [kept1, kept2] = [s1, s2];
    return into;
  };
}

/** Sends a whole sound through a second-order filter, in place. */
export function filter(sound: Float32Array, ...shape: Parameters<typeof filterOf>) {
  const pass = filterOf(...shape);
  for (const [piece] of piecesOf(sound)) pass(piece);
  return sound;
}

const PIECE = 4096;
/** Until whatever rings on in a filter can't be heard any more. */
const FADED = 2 * RATE;

/**
 * A sound piece by piece, and where each begins, without the rests, for most players rest most of the time. What is done to a
 * piece at a time stays in the processor's own memory; to walk through minutes of music again and again takes far longer.
 */
export function* piecesOf(sound: Float32Array, length = PIECE): Generator<[piece: Float32Array, start: number]> {
  let rest = FADED;
  for (let start = 0; start < sound.length; start += length) {
    const piece = sound.subarray(start, start + length);
    rest = isSilent(piece) ? rest + length : 0;
    if (rest < FADED) yield [piece, start];
  }
}

function isSilent(sound: Float32Array): boolean {
  for (let i = 0; i < sound.length; i++) if (sound[i]) return false;
  return true;
}

/** What a wooden body or a mouth adds, in place: resonances [hertz, sharpness, gain], beside the dry sound. */
export function resonate(sound: Float32Array, dry: number, resonances: readonly (readonly [number, number, number])[]) {
  const filters = resonances.map(([frequency, q, gain]) => ({ pass: filterOf('band', frequency, q), gain }));
  const resounding = new Float32Array(PIECE);
  for (const [piece] of piecesOf(sound)) {
    const before = piece.slice();
    for (let i = 0; i < piece.length; i++) piece[i]! *= dry;
    for (const { pass, gain } of filters) mix(piece, pass(before, resounding), 0, gain);
  }
  return sound;
}
