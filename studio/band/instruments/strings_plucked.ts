import { gainOf, hertz, mix, RATE, resonate, seconds } from '../sound/filters';
import { loudness } from '../sound/measure';
import { either, randomFrom } from '../sound/random';
import type { Instrument, Note } from './instrument';

interface Plucked {
  range: [number, number];
  /** Where along the string it is plucked: 0.5 round, 0.1 thin. */
  spot: number;
  /** Seconds that its middle notes ring, and that a stopped string still murmurs. */
  ring: number;
  stop: number;
  /** Semitones upwards in which the ring halves. */
  fading?: number;
  /** 0 gut and wool, 1 steel and nail. */
  bright: number;
  /** Cents between the two strings of a course; absent: single strings. */
  course?: number;
  /** The note that all others are as strong as. */
  model: number;
  /** Resonances of its body: hertz, sharpness, gain. */
  body: [number, number, number][];
}

/** How much of the string is heard beside its body. */
const DRY = 0.55;
/** Samples that a finger takes to silence a string. */
const STOPPING = 900;

export function plucked(make: Plucked): Instrument {
  const touch = evenTouch(make);
  return {
    range: make.range,
    play(notes, into) {
      const random = randomFrom(`pluck ${make.spot} ${notes.length}`);
      const dry = new Float32Array(into.length);
      for (const note of notes) mix(dry, course(note, make, random), seconds(note.at), touch(note));
      mix(into, resonate(dry, DRY, make.body), 0);
    },
  };
}

/** Body and length favour some strings; a player's touch makes up for it. Low ones give way a little to the tune. */
function evenTouch(make: Plucked): (note: Note) => number {
  const known = new Map<string, number>();
  const strength = (pitch: number, loud: number) => {
    const key = `${pitch} ${loud}`;
    if (!known.has(key)) {
      const sound = course({ at: 0, length: 0.4, pitch, loud }, make, () => 0.5);
      known.set(key, loudness([resonate(sound, DRY, make.body)]).loudest);
    }
    return known.get(key)!;
  };
  return (note) => {
    const [pitch, loud] = [Math.round(note.pitch), Math.round(note.loud * 10) / 10];
    return gainOf(strength(make.model, loud) - strength(pitch, loud) - 0.1 * Math.max(0, make.model - pitch));
  };
}

/** One string, or two that are plucked as one. */
function course(note: Note, make: Plucked, random: () => number): Float32Array {
  const { course: apart = 0 } = make;
  const finger = 1.5 * either(random);
  const sound = string(note, make, finger - apart / 2, random);
  if (!apart) return sound;
  // The second follows by whole turns of the wave, or it would cancel the first.
  const frequency = hertz(note.pitch);
  const late = Math.round((0.002 + 0.002 * random()) * frequency) / frequency;
  mix(sound, string(note, make, finger + apart / 2, random), seconds(late), 0.8);
  return sound;
}

/** A wave that runs up and down a string and loses a little, mostly of its edges, at each turn. */
function string(note: Note, make: Plucked, cents: number, random: () => number): Float32Array {
  const frequency = hertz(note.pitch + cents / 100);
  const period = RATE / frequency;
  const softness = 0.5 - 0.42 * make.bright;
  const ring = make.ring * 2 ** ((57 - note.pitch) / (make.fading ?? 20));
  const ringing = Math.min(note.length + make.stop * 1.5, ring * 1.1);
  const result = new Float32Array(seconds(ringing));

  // The turn is a small filter; what it delays is taken off the string's length.
  const w = (2 * Math.PI * frequency) / RATE;
  const loss = Math.hypot(1 - softness + softness * Math.cos(w), softness * Math.sin(w));
  const delay = Math.atan2(softness * Math.sin(w), 1 - softness + softness * Math.cos(w)) / w;
  const whole = Math.floor(period - delay - 0.3);
  const rest = period - delay - whole;
  const allpass = (1 - rest) / (1 + rest);
  const lossIn = (time: number) => Math.min(0.99999, 10 ** ((-3 * period) / (RATE * time)) / loss);
  const free = lossIn(ring);
  const stopped = lossIn(make.stop);
  const line = bentString(whole, make, note.loud, random);

  let [index, last, held, out] = [0, 0, 0, 0];
  const stop = seconds(note.length);
  for (let i = 0; i < result.length; i++) {
    const x = line[index]!;
    const touched = Math.min(1, Math.max(0, (i - stop) / STOPPING));
    const turned = (x * (1 - softness) + last * softness) * (free + (stopped - free) * touched);
    last = x;
    out = allpass * (turned - out) + held;
    held = turned;
    line[index] = out;
    if (++index === whole) index = 0;
    result[i] = x;
  }
  const fade = Math.min(result.length, 400);
  for (let i = 0; i < fade; i++) result[result.length - 1 - i]! *= i / fade;
  const start = 20 + 110 * (1 - make.bright);
  for (let i = 0; i < start; i++) result[i]! *= Math.sin((Math.PI / 2) * (i / start)) ** 2;
  return result;
}

/** The string as the finger leaves it: bent at one spot, rounder for a soft touch, with a trace of skin or nail. */
function bentString(length: number, make: Plucked, loud: number, random: () => number): Float32Array {
  const spot = make.spot * (1 + 0.12 * either(random));
  const line = new Float32Array(length).map((_, i) => Math.min(1, Math.max(0, length * spot - i)) - spot);
  const scrape = 0.05 + 0.12 * make.bright * loud;
  for (let i = 0; i < length; i++) line[i]! += scrape * either(random);
  const touch = Math.exp((-2 * Math.PI * (500 + 3000 * make.bright) * (0.6 + 3.5 * loud * loud)) / RATE);
  let value = 0;
  for (let turn = 0; turn < 2; turn++)
    for (let i = 0; i < length; i++) line[i] = value = line[i]! * (1 - touch) + value * touch;
  const mean = line.reduce((a, b) => a + b) / length;
  // Nearer to the end a string gives less.
  const volume = ((0.1 + 0.9 * loud ** 1.5) * Math.sin(Math.PI * make.spot)) / Math.sin(Math.PI * spot);
  return line.map((x) => (x - mean) * volume);
}

export const lute = plucked({
  range: [40, 79],
  spot: 0.17,
  ring: 4.5,
  fading: 60,
  stop: 0.25,
  bright: 0.45,
  course: 2.5,
  model: 69,
  body: [
    [118, 5, 0.55],
    [215, 7, 0.6],
    [390, 6, 0.45],
    [610, 6, 0.35],
    [1250, 3, 0.3],
    [2600, 2, 0.3],
  ],
});

export const harp = plucked({
  range: [33, 96],
  spot: 0.36,
  ring: 5,
  stop: 0.9,
  bright: 0.3,
  model: 74,
  body: [
    [150, 3, 0.4],
    [260, 4, 0.4],
    [480, 3, 0.35],
    [980, 2, 0.3],
  ],
});

export const mandolin = plucked({
  range: [55, 91],
  spot: 0.13,
  ring: 1.9,
  stop: 0.12,
  bright: 0.85,
  course: 4,
  model: 69,
  body: [
    [290, 6, 0.6],
    [520, 5, 0.5],
    [1100, 4, 0.4],
    [2900, 2, 0.4],
  ],
});

/** The cello's strings under a finger: the band's bass when nobody bows. */
export const bass = plucked({
  range: [36, 64],
  spot: 0.28,
  ring: 1.5,
  stop: 0.16,
  bright: 0.16,
  model: 57,
  body: [
    [95, 4, 0.7],
    [180, 5, 0.6],
    [370, 4, 0.4],
    [750, 3, 0.25],
  ],
});
