import { filter, hertz, mix, RATE, resonate, seconds } from '../sound/filters';
import { drift, either, randomFrom } from '../sound/random';
import type { Instrument, Note } from './instrument';

/** What blows, bows or sings: its tone is a mixture of overtones that changes with its strength. */
export interface Sustained {
  range: [number, number];
  /** How strong an overtone is: its number, its frequency, and the strength of the tone from 0 to 1. */
  overtone(number: number, frequency: number, strength: number, pitch: number): number;
  /** Seconds until a note speaks, and until it is gone. */
  attack: number;
  release: number;
  /** Width in cents and beats a second; it sets in after the start of a long note. */
  vibrato: { width: number; rate: number; loudness?: number };
  /** Breath or bow hair: how much, and around which frequency. */
  air: { gain: number; frequency: number; chiff?: number };
  /** Seconds in which a slurred note takes over from the one before. */
  glide: number;
  /** How much of the way between them is heard: 1 slides like a trombone; keys and fingers hardly at all. */
  slide?: number;
  /** Cents from which an unslurred note is reached. */
  scoop?: number;
  /** A growl: how much the tone shakes, and how often a second. */
  rough?: { depth: number; rate: number };
  /** Several players of one line: how many, and how far apart in cents. */
  unison?: { players: number; cents: number };
  body?: { dry: number; resonances: [number, number, number][] };
}

const TABLE = 2048;
const STRENGTHS = [0.08, 0.4, 0.75, 1];
const STEP = 32;

export function sustained(make: Sustained): Instrument {
  const tables = new Map<number, Float32Array[]>();
  const tablesOf = (pitch: number) => {
    const key = Math.round(pitch * 2) / 2;
    if (!tables.has(key))
      tables.set(
        key,
        STRENGTHS.map((strength) => wave(make, key, strength)),
      );
    return tables.get(key)!;
  };

  return {
    range: make.range,
    slurs: true,
    play(notes, into) {
      const random = randomFrom(`${make.range} ${make.attack} ${notes.length}`);
      const dry = new Float32Array(into.length);
      const air = breath(make, random);
      const players = make.unison?.players ?? 1;
      for (const note of notes) {
        for (let player = 0; player < players; player++) {
          const cents = players > 1 ? (player / (players - 1) - 0.5) * 2 * make.unison!.cents : 0;
          const late = player * 0.012 * random();
          const tone = sound(make, { ...note, pitch: note.pitch + cents / 100 }, tablesOf(note.pitch), air, random);
          // Two equally loud voices would cancel each other out now and then.
          const gain = player ? 0.35 : 1;
          // A bow or a breath sets in early, so that the tone is there when the note is due.
          const early = (note.from ? make.glide : make.attack) / 2;
          mix(dry, tone, seconds(note.at + late - early), gain);
        }
      }
      mix(into, make.body ? resonate(dry, make.body.dry, make.body.resonances) : dry, 0);
    },
  };
}

/** One period of the tone at a strength. */
function wave(make: Sustained, pitch: number, strength: number): Float32Array {
  const frequency = hertz(pitch);
  const table = new Float32Array(TABLE + 1);
  let energy = 0;
  for (let k = 1; k * frequency < 14000 && k < 90; k++) {
    const level = make.overtone(k, k * frequency, strength, pitch);
    if (level < 1e-4) continue;
    energy += level * level;
    // Phases that are spread out keep the wave from turning into a spike.
    let re = Math.cos(k * k * 0.7);
    let im = Math.sin(k * k * 0.7);
    const [c, s] = [Math.cos((2 * Math.PI * k) / TABLE), Math.sin((2 * Math.PI * k) / TABLE)];
    for (let i = 0; i <= TABLE; i++) {
      table[i]! += im * level;
      [re, im] = [re * c - im * s, re * s + im * c];
    }
  }
  const volume = strength ** 1.2 / Math.sqrt(energy);
  return table.map((x) => x * volume);
}

function breath(make: Sustained, random: () => number): Float32Array {
  const air = new Float32Array(RATE * 2).map(() => either(random));
  // Without the last filter it isn't breath but hiss, which comes and goes with the player.
  return filter(
    filter(filter(air, 'band', make.air.frequency, 0.8), 'high', make.air.frequency / 3),
    'low',
    2 * make.air.frequency,
  );
}

/** Draws a note: its gesture is asked every few samples, and the tone blends between the two nearest strengths. */
function sound(make: Sustained, note: Note, tables: Float32Array[], air: Float32Array, random: () => number) {
  const { length, at } = gesture(make, note, random);
  const result = new Float32Array(seconds(length));
  const offset = Math.floor(random() * RATE);
  let phase = random() * TABLE;
  let [level, tone] = [0, toneOf(at(0).strength)];
  for (let start = 0; start < result.length; start += STEP) {
    const next = at(start / RATE);
    const lower = Math.min(Math.floor(tone), STRENGTHS.length - 2);
    const [soft, strong] = [tables[lower]!, tables[lower + 1]!];
    const step = (hertz(note.pitch + next.cents / 100) * TABLE) / RATE;
    const louder = (next.level - level) / STEP;
    const target = toneOf(next.strength);
    const stronger = (target - tone) / STEP;
    const end = Math.min(result.length, start + STEP);
    for (let i = start; i < end; i++) {
      const index = phase | 0;
      const part = phase - index;
      const a = soft[index]! + (soft[index + 1]! - soft[index]!) * part;
      const b = strong[index]! + (strong[index + 1]! - strong[index]!) * part;
      result[i] = (a + (b - a) * (tone - lower) + air[(i + offset) % air.length]! * next.air) * level;
      level += louder;
      tone += stronger;
      phase += step;
      if (phase >= TABLE) phase -= TABLE;
    }
    [level, tone] = [next.level, target];
  }
  return result;
}

/** Where a strength lies among the tables: 1.5 is halfway between the second and the third. */
function toneOf(strength: number): number {
  const upper = STRENGTHS.findIndex((s) => s >= strength);
  if (upper < 1) return upper < 0 ? STRENGTHS.length - 1 : 0;
  return upper - 1 + (strength - STRENGTHS[upper - 1]!) / (STRENGTHS[upper]! - STRENGTHS[upper - 1]!);
}

/** What the player does with a note: how it is reached, held, shaken and left, and that no hand or breath is quite steady. */
function gesture(make: Sustained, note: Note, random: () => number) {
  const slurred = note.from !== undefined;
  const attack = slurred ? make.glide : make.attack * (1.3 - 0.6 * note.loud);
  const release = note.leads ? make.glide : make.release;
  const overlap = (make.glide / 2) * (Number(slurred) + Number(note.leads ?? false));
  const length = Math.max(note.length + overlap, attack);

  const tune = drift(random, 0.96);
  const width = drift(random, 0.97);
  const pace = drift(random, 0.99);
  const hold = drift(random, 0.98);
  const lean = either(random) * 3;
  const slide = slurred ? (note.from! - note.pitch) * 100 * (make.slide ?? 0.06) : 0;
  const scoop = slurred ? 0 : -(make.scoop ?? 0) * (0.5 + random());
  const patience = slurred ? 0.04 : Math.min(0.3, note.length * 0.4);
  const chiff = slurred ? 0 : 6 * (make.air.chiff ?? 0);
  const { depth, rate } = make.rough ?? { depth: 0, rate: 0 };
  let [wobble, growl] = [random(), random()];
  const swell = note.length > 0.5 ? { by: 0.1 + 0.16 * random(), top: 0.3 + 0.35 * random() } : undefined;

  const at = (t: number) => {
    const shape = envelope(t, length, attack, release, swell);
    wobble += (make.vibrato.rate * (1 + 0.08 * pace()) * STEP) / RATE;
    growl += (rate * (1 + 0.2 * pace()) * STEP) / RATE;
    const swing =
      Math.sin(2 * Math.PI * wobble) * Math.min(1, Math.max(0, (t - patience) / 0.25)) * (1 + 0.3 * width());
    const shake = 1 - depth * (0.5 + 0.5 * Math.sin(2 * Math.PI * growl));
    const bend = ((note.to ?? note.pitch) - note.pitch) * 100 * Math.min(1, t / length) ** 1.7;
    const reached = slide * Math.exp(-t / (make.glide * 0.6)) + scoop * Math.exp(-t / 0.035);
    return {
      cents: lean + tune() * 2.5 + swing * make.vibrato.width + bend + reached,
      level: shape * shake * (1 + 0.04 * hold() + swing * (make.vibrato.loudness ?? 0)),
      strength: Math.min(1, note.loud * (0.35 + 0.65 * shape) * (1 + 0.06 * hold())),
      air: make.air.gain * (0.4 + note.loud) * (1 + chiff * Math.exp(-t / 0.025)),
    };
  };
  return { length: length + release, at };
}

/** Swells a little into a long note, each time to another place, and leaves it gently; a slurred one takes over from the last. */
function envelope(
  t: number,
  length: number,
  attack: number,
  release: number,
  swell?: { by: number; top: number },
): number {
  const ease = (x: number) => (x <= 0 ? 0 : x >= 1 ? 1 : x * x * (3 - 2 * x));
  const place = Math.min(1, t / length);
  const held = swell ? 0.82 + swell.by * Math.sin(Math.PI * place ** (Math.log(0.5) / Math.log(swell.top))) : 0.95;
  return ease(t / attack) * held * ease(1 - (t - length) / release) * (t > length + release ? 0 : 1);
}
