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
  /** Seconds in which a slide from one note to the next dies away. */
  glide: number;
  /** How much of the way between them is heard: 1 slides like a trombone; keys and fingers hardly at all. */
  slide?: number;
  /** Cents from which an unslurred note is reached. */
  scoop?: number;
  /** A growl: how much the tone shakes, and how often a second. */
  rough?: { depth: number; rate: number };
  /** Each note has a reed or a glass of its own, and rings over into the next one. */
  apart?: boolean;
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
      const dry = make.body ? new Float32Array(into.length) : into;
      const air = breath(make, random);
      const players = make.unison?.players ?? 1;
      for (const stroke of make.apart ? notes.map((note) => [note]) : strokesOf(notes)) {
        const colours = stroke.map(({ pitch }) => tablesOf(pitch));
        for (let player = 0; player < players; player++) {
          const cents = players > 1 ? (player / (players - 1) - 0.5) * 2 * make.unison!.cents : 0;
          const late = player * 0.012 * random();
          const tone = sound(make, stroke, cents, colours, air, random);
          // Two equally loud voices would cancel each other out now and then.
          const gain = player ? 0.35 : 1;
          // A bow or a breath sets in early, so that the tone is there when the note is due.
          mix(dry, tone, seconds(stroke[0]!.at + late - attackOf(make, stroke[0]!) / 2), gain);
        }
      }
      if (make.body) mix(into, resonate(dry, make.body.dry, make.body.resonances), 0);
    },
  };
}

/** Slurred notes are one stroke of the bow or one breath, in which the tone never stops. */
function strokesOf(notes: Note[]): Note[][] {
  const strokes: Note[][] = [];
  notes.forEach((note, i) => {
    if (notes[i - 1]?.leads) strokes.at(-1)!.push(note);
    else strokes.push([note]);
  });
  return strokes;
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

/** Draws a stroke: its gesture is asked every few samples, and the tone blends between the two nearest strengths. */
function sound(
  make: Sustained,
  stroke: Note[],
  cents: number,
  tables: Float32Array[][],
  air: Float32Array,
  random: () => number,
) {
  const { length, at } = gesture(make, stroke, random);
  const result = new Float32Array(seconds(length));
  const offset = Math.floor(random() * RATE);
  let phase = random() * TABLE;
  let [level, tone, index] = [0, 0, 0];
  // A new note takes over the wave of the one before where it stands, and in a moment has its own colour.
  let [old, fresh] = [tables[0]!, 1];
  for (let start = 0; start < result.length; start += STEP) {
    const next = at(start / RATE);
    if (next.index !== index) [old, fresh, index] = [tables[index]!, 0, next.index];
    const colours = tables[index]!;
    const step = (hertz(stroke[index]!.pitch + (cents + next.cents) / 100) * TABLE) / RATE;
    const louder = (next.level - level) / STEP;
    const target = toneOf(next.strength);
    const stronger = start ? (target - tone) / STEP : 0;
    if (!start) tone = target;
    const end = Math.min(result.length, start + STEP);
    for (let i = start; i < end; i++) {
      let swing = read(colours, phase, tone);
      if (fresh < 1) {
        swing = swing * fresh + read(old, phase, tone) * (1 - fresh);
        fresh += 1 / (0.012 * RATE);
      }
      result[i] = (swing + air[(i + offset) % air.length]! * next.air) * level;
      level += louder;
      tone += stronger;
      phase += step;
      if (phase >= TABLE) phase -= TABLE;
    }
    [level, tone] = [next.level, target];
  }
  return result;
}

/** The wave at a phase, between the two nearest strengths. */
function read(tables: Float32Array[], phase: number, tone: number): number {
  const lower = Math.min(tone | 0, STRENGTHS.length - 2);
  const [soft, strong] = [tables[lower]!, tables[lower + 1]!];
  const index = phase | 0;
  const part = phase - index;
  const a = soft[index]! + (soft[index + 1]! - soft[index]!) * part;
  const b = strong[index]! + (strong[index + 1]! - strong[index]!) * part;
  return a + (b - a) * (tone - lower);
}

/** Where a strength lies among the tables: 1.5 is halfway between the second and the third. */
function toneOf(strength: number): number {
  const upper = STRENGTHS.findIndex((s) => s >= strength);
  if (upper < 1) return upper < 0 ? STRENGTHS.length - 1 : 0;
  return upper - 1 + (strength - STRENGTHS[upper - 1]!) / (STRENGTHS[upper]! - STRENGTHS[upper - 1]!);
}

/** Seconds until a stroke speaks: sooner if it is loud or short, as in a shout. */
const attackOf = (make: Sustained, { loud, length }: Note) =>
  make.attack * (1.3 - 0.6 * loud) * Math.min(1, 0.4 + 1.2 * length);

/**
 * What the player does in a stroke: how each note is reached, held, shaken and left, and that no hand or breath is quite
 * steady.
 */
function gesture(make: Sustained, stroke: Note[], random: () => number) {
  const [first, last] = [stroke[0]!, stroke.at(-1)!];
  const attack = attackOf(make, first);
  const begin = first.at - attack / 2;
  const length = Math.max(last.at + last.length - begin, attack);

  const wander = () => drift(random, 0.997);
  const [tune, width, pace, hold, tint] = [wander(), wander(), wander(), wander(), wander()];
  const lean = either(random) * 3;
  const scoop = -(make.scoop ?? 0) * (0.5 + random());
  const { depth, rate } = make.rough ?? { depth: 0, rate: 0 };
  let [wobble, growl] = [random(), random()];
  const plans = stroke.map((note, i) => {
    const lasts = stroke[i + 1] ? stroke[i + 1]!.at - note.at : note.length;
    return {
      lasts,
      // A long note swells a little, each time to another place; a slurred one stays full where it joins the next.
      swell:
        lasts > 0.6 && !make.apart
          ? { by: 0.13 + 0.13 * random(), bend: Math.log(0.5) / Math.log(0.3 + 0.35 * random()) }
          : undefined,
      // The hand shakes more on what is long and loud.
      shaken: (lasts > 0.3 ? 1 : 0.35) * (0.3 + 1.2 * note.loud),
    };
  });
  let [index, shaking] = [0, 0];
  let [held, loud] = [0.95, first.loud];

  const at = (time: number) => {
    const now = begin + time;
    while (stroke[index + 1] && now >= stroke[index + 1]!.at) index++;
    const note = stroke[index]!;
    const { lasts, swell, shaken } = plans[index]!;
    const t = Math.max(0, now - note.at);
    const place = Math.min(1, t / lasts);

    // What changes from note to note does so within some hundredths of a second.
    const x = swell ? place ** swell.bend : 0.5;
    const joined = x < 0.5 ? index > 0 : index < stroke.length - 1;
    const full = swell ? 0.8 + swell.by * (joined ? 1 : Math.sin(Math.PI * x)) : 0.95;
    const finger = index ? 1 - 0.07 * Math.exp(-((t / 0.02) ** 2)) : 1;
    held += (full * finger - held) * settle(0.02);
    loud += (note.loud - loud) * settle(0.03);
    const shape = ease(time / attack) * held * ease(1 - (time - length) / make.release);

    const patient = index || now > first.at + Math.min(0.3, plans[0]!.lasts * 0.4);
    shaking += ((patient ? shaken : 0) - shaking) * settle(0.12);
    wobble += (make.vibrato.rate * (1 + 0.08 * pace()) * STEP) / RATE;
    growl += (rate * (1 + 0.2 * pace()) * STEP) / RATE;
    const swing = Math.sin(2 * Math.PI * wobble) * shaking * (1 + 0.3 * width());
    const shake = 1 - depth * (0.5 + 0.5 * Math.sin(2 * Math.PI * growl));

    const bend = ((note.to ?? note.pitch) - note.pitch) * 100 * place ** 1.7;
    const slide = make.slide ?? 0.06;
    const from = note.from === undefined ? 0 : (note.from - note.pitch) * 100;
    const reached = from * (slide * Math.exp(-t / (make.glide * 0.6)) + (1 - slide) * Math.exp(-t / 0.004));
    // Breath and bow are never quite the same, and with them the colour of a held note.
    const colour = Math.min(1.5, Math.max(0.6, 1 + 0.25 * tint() + 0.15 * swing));
    return {
      index,
      cents: lean + tune() * 2.5 + swing * make.vibrato.width + bend + reached + scoop * Math.exp(-time / 0.035),
      level: (shape * shake * (1 + 0.04 * hold() + swing * (make.vibrato.loudness ?? 0))) / colour ** 1.2,
      strength: Math.min(1, loud * (0.35 + 0.65 * shape) * colour),
      air: make.air.gain * (0.4 + loud) * (1 + 6 * (make.air.chiff ?? 0) * Math.exp(-time / 0.025)),
    };
  };
  return { length: length + make.release, at };
}

/** How far a value goes in a step towards where it settles in about so many seconds. */
const settle = (time: number) => 1 - Math.exp(-STEP / RATE / time);

const ease = (x: number) => (x <= 0 ? 0 : x >= 1 ? 1 : x * x * (3 - 2 * x));
