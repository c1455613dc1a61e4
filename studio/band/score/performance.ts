import type { Note } from '../instruments/instrument';
import { drift, either, randomFrom } from '../sound/random';
import { band, type PlayerName } from './band';
import { barLength, beatLength, type Loud, type Score, type ScoreNote, writeOut } from './score';

// What players add to the paper: a phrase gathers pace and strength towards its middle and lets go at its end, the tune
// leads by a hair, high notes lean forward, no two hands fall together, and the last bars take their time.

const LOUD: Record<Loud, number> = { pp: 0.24, p: 0.34, mp: 0.45, mf: 0.57, f: 0.7, ff: 0.84 };
const PHRASE_BARS = 4;

export interface Performance {
  parts: Map<PlayerName, Note[]>;
  length: number;
}

export function perform(score: Score): Performance {
  const { notes, sections, length } = writeOut(score);
  const clock = tempoOf(score, sections, length);
  const parts = new Map<PlayerName, Note[]>();
  const players = [...new Set(notes.map((note) => note.player))];
  for (const player of players) {
    const own = notes
      .filter((note) => note.player === player)
      .toSorted((a, b) => a.start - b.start || a.pitch - b.pitch);
    parts.set(player, playPart(score, player, own, sections, clock));
  }
  return { parts, length: clock(length) };
}

function playPart(
  score: Score,
  player: PlayerName,
  notes: ScoreNote[],
  sections: { start: number; length: number }[],
  clock: (eighths: number) => number,
): Note[] {
  const random = randomFrom(`${score.title} ${player}`);
  const [sway, mood] = [drift(random, 0.9), drift(random, 0.85)];
  const bar = barLength(score.meter);
  const middle = notes.reduce((sum, note) => sum + note.pitch, 0) / notes.length;
  const slurs = !!band[player].instrument.slurs;
  const played = slurs ? notes : notes.filter((note) => !leftOut(note, sections[note.section]!.start, score, random));
  let rolled = 0;

  return played.map((note, i) => {
    const section = sections[note.section]!;
    const level = loudnessAt(score.form[note.section]!.loud, (note.start - section.start) / section.length);
    const place = ((note.start - section.start) % (bar * PHRASE_BARS)) / (bar * PHRASE_BARS);
    const arch = 1 + 0.13 * Math.sin(Math.PI * Math.min(1, place * 1.1 + 0.05)) - 0.06;
    const inBar = (note.start % bar) / beatLength(score.meter);
    const accent = inBar === 0 ? 1.07 : Number.isInteger(inBar) ? 1 : 0.93;
    const role = { tune: 1.12, line: 0.9, chords: 0.74 }[note.role];
    const contour = player === 'drum' ? 1 : 1 + (note.pitch - middle) * 0.006;
    const loud = level * arch * accent * role * contour * (1 + 0.05 * mood() + 0.03 * either(random));

    const before = played[i - 1];
    const after = played[i + 1];
    rolled = before?.start === note.start ? rolled + 1 : 0;
    const grace = note.grace ? -0.07 : 0;
    const hand = 0.006 * sway() + 0.004 * either(random) - (note.role === 'tune' ? 0.012 : 0);
    const at = clock(note.start) + hand + rolled * 0.014 + grace;
    const full = note.grace ? 0.08 : clock(note.start + note.length) - clock(note.start);
    const touching = (a?: ScoreNote, b?: ScoreNote) =>
      slurs &&
      !!a &&
      !!b &&
      !a.short &&
      !b.fresh &&
      !a.grace &&
      a.pitch !== b.pitch &&
      a.role === b.role &&
      a.role !== 'chords' &&
      Math.abs(a.start + a.length - b.start) < 0.01;
    return {
      at: Math.max(0.03, at + 0.1),
      length: full * (note.short ? 0.45 : touching(note, after) ? 1 : note.role === 'chords' ? 1 : 0.9),
      pitch: note.pitch,
      loud: Math.min(1, Math.max(0.08, loud)),
      ...(touching(before, note) && { from: before!.pitch }),
      ...(touching(note, after) && { leads: true }),
    };
  });
}

/** Whoever accompanies leaves things out: an offbeat now and then, and most of what would crowd the end of a phrase. */
function leftOut(note: ScoreNote, partStart: number, score: Score, random: () => number): boolean {
  const bar = barLength(score.meter);
  const inBar = note.start % bar;
  const onBeat = inBar % beatLength(score.meter) === 0;
  if (note.role !== 'chords' || inBar === 0) return false;
  const keepsTime = note.player === 'drum' || note.player === 'bass';
  const endOfPhrase = (note.start - partStart) % (bar * PHRASE_BARS) >= bar * (PHRASE_BARS - 0.5);
  return random() < (endOfPhrase && !keepsTime ? 0.45 : onBeat ? 0.02 : 0.09);
}

function loudnessAt(loud: string, place: number): number {
  const [from, to = from] = loud.split(' ') as Loud[];
  return LOUD[from!] + (LOUD[to!] - LOUD[from!]) * place;
}

/** When each eighth of the piece falls, in seconds. */
function tempoOf(score: Score, sections: { start: number; length: number }[], length: number) {
  const bar = barLength(score.meter);
  const beat = beatLength(score.meter);
  const phrase = bar * PHRASE_BARS;
  const plain = 60 / score.tempo / beat;
  const GRAIN = 4;
  const times = new Float64Array(length * GRAIN + 1);
  for (let i = 0; i < length * GRAIN; i++) {
    const now = i / GRAIN;
    const index = sections.findLastIndex((s) => s.start <= now);
    const section = sections[index]!;
    const { pace = 1, slowing } = score.form[index]!;
    const place = ((now - section.start) % phrase) / phrase;
    const flow = 1 + 0.028 * Math.sin(Math.PI * place) - 0.014 - 0.05 * Math.max(0, place - 0.9) * 10;
    const left = (section.start + section.length - now) / bar;
    const last = index === sections.length - 1;
    const hold = (slowing || last) && left < 2 ? 1 - (last ? 0.38 : 0.2) * (1 - left / 2) ** 1.6 : 1;
    times[i + 1] = times[i]! + plain / GRAIN / (pace * flow * hold);
  }
  return (eighths: number) => {
    const lilt = score.lilt?.[Math.floor((eighths % bar) / beat)] ?? 0;
    const x = Math.min(eighths, length) * GRAIN;
    const i = Math.min(Math.floor(x), times.length - 2);
    return times[i]! + (times[i + 1]! - times[i]!) * (x - i) + lilt * beat * plain;
  };
}
