import { fourier } from './fft';
import { coefficients, mix, seconds } from './filters';
import { either, randomFrom } from './random';

export type Stereo = [left: Float32Array, right: Float32Array];

/** How long a room rings (seconds until a sound has died down by 60 decibels) in its low, middle and high notes. */
export interface Room {
  ring: [low: number, middle: number, high: number];
  /** Seconds until the first wall answers. */
  wall: number;
  /** How loud the room answers, 1 as loud as the band itself. */
  answer: number;
}

export const rooms = {
  parlour: { ring: [0.7, 0.7, 0.5], wall: 0.006, answer: 0.3 },
  shop: { ring: [0.9, 1.0, 0.8], wall: 0.009, answer: 0.34 },
  hall: { ring: [1.9, 1.7, 1.0], wall: 0.018, answer: 0.42 },
  chapel: { ring: [2.9, 2.7, 1.4], wall: 0.024, answer: 0.5 },
  cellar: { ring: [2.2, 1.5, 0.6], wall: 0.011, answer: 0.45 },
  cave: { ring: [4.2, 3.2, 1.1], wall: 0.03, answer: 0.6 },
  field: { ring: [0.5, 0.9, 0.7], wall: 0.045, answer: 0.2 },
} satisfies Record<string, Room>;

/** The rooms that somebody has played in: hundreds of voices share one. */
const known = new Map<Room, ReturnType<typeof spectraOf>>();

/** A room's answers on the near and on the far side, ready to be multiplied, and how much sound is taken at a time. */
function spectraOf(room: Room) {
  const echo = echoOf(room);
  const size = 2 ** Math.ceil(Math.log2(echo[0].length * 2));
  const transform = fourier(size);
  const [near, far] = echo.map((side) => {
    const [re, im] = [new Float64Array(size), new Float64Array(size)];
    re.set(side);
    transform(re, im);
    return [re, im] as const;
  });
  return { size, step: size - echo[0].length, transform, near: near!, far: far! };
}

/**
 * What the room answers, on the left and on the right, to sounds that come from there. On the other side one hears a different
 * answer, `across` as loud.
 */
export function reverberate([left, right]: [Float32Array, Float32Array?], room: Room, across = 1): Stereo {
  if (!known.has(room)) known.set(room, spectraOf(room));
  const { size, step, transform, near, far } = known.get(room)!;
  const [nearRe, nearIm, farRe, farIm] = [...near, ...far];
  const blank = () => new Float64Array(size);
  const [re, im, answerRe, answerIm] = [blank(), blank(), blank(), blank()];

  const result: Stereo = [new Float32Array(left.length), new Float32Array(left.length)];
  for (let start = 0; start < left.length; start += step) {
    // Both sides go through one transform, as the two parts of a complex number; its mirror image has them exchanged.
    re.fill(0).set(left.subarray(start, start + step));
    im.fill(0).set(right?.subarray(start, start + step) ?? []);
    transform(re, im);
    for (let i = 0; i < size; i++) {
      const j = (size - i) & (size - 1);
      answerRe[i] = re[i]! * nearRe[i]! - im[i]! * nearIm[i]! + across * (im[j]! * farRe[i]! - re[j]! * farIm[i]!);
      answerIm[i] = re[i]! * nearIm[i]! + im[i]! * nearRe[i]! + across * (im[j]! * farIm[i]! + re[j]! * farRe[i]!);
    }
    transform(answerRe, answerIm, true);
    mix(result[0], answerRe, start);
    mix(result[1], answerIm, start);
  }
  return result;
}

/** The room's answer to a single clap: a few walls, then a thickening murmur in which high notes die first. */
function echoOf({ ring, wall, answer }: Room): Stereo {
  const random = randomFrom(`room ${wall}`);
  const length = seconds(Math.max(...ring) * 0.8 + wall);
  return [0, 1].map(() => {
    const echo = new Float32Array(length);
    ring.forEach((time, band) => mix(echo, murmur(length, time, band, wall, random), 0));
    let energy = 0;
    for (const x of echo) energy += x * x;
    for (let i = 0; i < length; i++) echo[i]! *= answer / Math.sqrt(energy);
    for (let i = 0; i < 7; i++)
      echo[seconds(wall * (1 + i * 0.6 + random() * 0.5))]! += (answer * 0.35 * either(random)) / (1 + i * 0.4);
    return echo;
  }) as Stereo;
}

const bands = [
  ['low', 400],
  ['band', 1300],
  ['high', 3500],
] as const;

function murmur(length: number, time: number, band: number, wall: number, random: () => number) {
  const [kind, frequency] = bands[band]!;
  const [b0, b1, b2, a1, a2] = coefficients(kind, frequency, 0.5);
  const echo = new Float32Array(length);
  const start = seconds(wall);
  const decay = Math.exp(-6.91 / seconds(time));
  const swell = seconds(0.03 + wall);
  let [level, s1, s2] = [[1, 0.8, 0.35][band]!, 0, 0];
  for (let i = start; i < length; i++) {
    const x = either(random) * Math.min(1, (i - start) / swell) * level;
    level *= decay;
    const y = b0 * x + s1;
    s1 = b1 * x - a1 * y + s2;
    s2 = b2 * x - a2 * y;
    echo[i] = y * Math.min(1, (length - i) / 2000);
  }
  return echo;
}
