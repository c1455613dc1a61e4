import type { Note } from '../instruments/instrument';
import { drift, either, randomFrom } from '../sound/random';
import { band, type PlayerName } from './band';
import type { Chord } from './notation';
import {
  barLength,
  beatLength,
  homeNote,
  type Loud,
  type Score,
  type ScoreNote,
  type Section,
  writeOut,
} from './score';

// What players add to the paper: a phrase gathers pace and strength towards the note that it is about and lingers there, two of
// them make a breath, the tune leads by a hair, whoever accompanies it listens, and no two hands fall together.

const LOUD: Record<Loud, number> = { pp: 0.19, p: 0.3, mp: 0.43, mf: 0.58, f: 0.75, ff: 0.92 };
const PHRASE_BARS = 4;
/** Seconds that a finger stays on its string while the other hand finds the next harmony. */
const HAND = 0.06;

interface Performance {
  parts: Map<PlayerName, Note[]>;
  /** Who has the tune, phrase by phrase, from when to when. */
  leads: Lead[];
  length: number;
}

export interface Lead {
  player: PlayerName;
  from: number;
  until: number;
}

export function perform(score: Score): Performance {
  const { notes: written, chords, sections, length } = writeOut(score);
  const phrases = phrasesOf(score, sections, written);
  const clock = tempoOf(score, sections, phrases, length);
  const answers = answersIn(written, beatLength(score.meter));
  const notes = written.map((note) => (answers.has(note) ? { ...note, role: 'tune' as const } : note));
  const parts = new Map<PlayerName, Note[]>();
  const players = [...new Set(notes.map((note) => note.player))];
  for (const player of players) {
    const own = notes
      .filter((note) => note.player === player)
      .toSorted((a, b) => a.start - b.start || a.pitch - b.pitch);
    parts.set(player, playPart(score, player, own, chords, sections, phrases, clock));
  }
  return { parts, leads: leadsOf(notes, phrases, clock), length: clock(length) };
}

/** Where the tune rests, whoever says the most has it: the notes of a line that fit into the rest. */
function answersIn(notes: ScoreNote[], beat: number): Set<ScoreNote> {
  const tune = notes.filter((note) => note.role === 'tune').toSorted((a, b) => a.start - b.start);
  const lines = notes.filter((note) => note.role === 'line' && note.player !== 'bass' && note.player !== 'drum');
  return new Set(
    tune.slice(1).flatMap((next, i) => {
      const rest = tune[i]!.start + tune[i]!.length;
      if (next.start - rest < beat) return [];
      const said = lines.filter(
        (note) => note.start >= rest - 1e-6 && note.start + note.length <= next.start + beat / 2,
      );
      const players = [...new Set(said.map(({ player }) => player))].map((player) =>
        said.filter((note) => note.player === player),
      );
      return players.reduce((a, b) => (b.length > a.length ? b : a), []);
    }),
  );
}

/** Who has the tune, and from when to when; each phrase begins anew. */
function leadsOf(notes: ScoreNote[], phrases: Phrase[], clock: (eighths: number) => number): Lead[] {
  const leads: (Lead & { phrase: number })[] = [];
  const tune = notes.filter((note) => note.role === 'tune' && !note.grace).toSorted((a, b) => a.start - b.start);
  for (const { player, start, length } of tune) {
    const phrase = phrases.findLastIndex((p) => p.start <= start + 1e-6);
    const last = leads.at(-1);
    const until = clock(start + length);
    if (last?.player === player && last.phrase === phrase) last.until = Math.max(last.until, until);
    else leads.push({ player, phrase, from: clock(start), until });
  }
  return leads;
}

function playPart(
  score: Score,
  player: PlayerName,
  written: ScoreNote[],
  chords: Chord[],
  sections: { start: number; length: number }[],
  phrases: Phrase[],
  clock: (eighths: number) => number,
): Note[] {
  const random = randomFrom(`${score.title} ${player}`);
  const [sway, mood] = [drift(random, 0.9), drift(random, 0.85)];
  const bar = barLength(score.meter);
  const partStart = (note: ScoreNote) => sections[note.section]!.start;
  const { rings } = band[player];
  const slurs = !!band[player].instrument.slurs;
  const phraseOf = (note: ScoreNote) => phrases.findLast(({ start }) => start <= note.start + 1e-6)!;
  const withTune = (note: ScoreNote) => phraseOf(note).tune.some(({ start }) => Math.abs(start - note.start) < 1e-6);
  const notes = slurs ? written : written.filter((note) => !withTune(note) || !leftOut(note, partStart(note), score));
  // A phrase begins with a new stroke.
  const strokeOf = (note: ScoreNote) => {
    const bow = score.form[note.section]!.bow ?? score.bow ?? 2 * bar;
    const phrase = phraseOf(note);
    return phrase.start + Math.floor((note.start - phrase.start) / bow + 1e-6) * bow;
  };
  const shapes = shapesOf(notes, phraseOf);
  const middle = notes.reduce((sum, note) => sum + note.pitch, 0) / notes.length;
  let [rolled, roll] = [0, 0];

  return notes.map((note, i) => {
    const [before, after] = [notes[i - 1], notes[i + 1]];
    const from = slurs && before && leadsInto(before, note, strokeOf) ? before.pitch : undefined;
    const leads = slurs && !!after && leadsInto(note, after, strokeOf);
    // A chord is rolled from the bottom, never twice alike; the tune comes a hair before what carries it.
    rolled = before?.start === note.start ? rolled + 1 : 0;
    if (!rolled) roll = 0.005 + 0.022 * random();
    const hand = 0.022 * sway() + 0.006 * either(random) - (note.role === 'tune' ? 0.012 : 0);
    const grace = note.grace ? 0.05 + 0.06 * random() : 0;
    const at = clock(note.start) + hand + rolled * roll - grace;
    const long = rings ? ringsFor(note, notes.slice(i + 1), chords) : note.length;
    const length = grace || clock(note.start + long) - clock(note.start);
    // At the end of a phrase the tune takes a breath, and whoever is with it carries on.
    const phrase = phraseOf(note);
    const endsPhrase = Math.abs(note.start + note.length - phrase.start - phrase.length) < 1e-6;
    const goesOn = rings || leads || note.role === 'chords' || (endsPhrase && note.role === 'line');
    const breath = goesOn ? 0 : Math.min(0.2, length * (endsPhrase ? 0.16 : 0.06));
    // Whoever accompanies speaks where the tune holds still.
    const listens = note.role !== 'chords' ? 1 : withTune(note) ? 0.95 : 1.05;
    const meant = strengthOf(note, score, sections[note.section]!, phrase) * (shapes.get(note) ?? 1) * listens;
    // Fingers on strings are less even than a bow or a breath.
    const uneven = slurs ? 0.03 : 0.12;
    const loud = meant * weightOf(note, before) * (1 + 0.05 * mood() + uneven * either(random));
    const lean = player === 'drum' ? 1 : 1 + (note.pitch - middle) * 0.006;
    return {
      at: Math.max(0.03, at + 0.1),
      length: note.short ? length * 0.45 : length - breath + (rings ? HAND : 0),
      pitch: note.pitch,
      loud: withinReach(loud * lean),
      ...(from && { from }),
      ...(leads && { leads }),
    };
  });
}

/** A note of the chord rings until the harmony changes, or until a neighbour needs its string. */
function ringsFor(note: ScoreNote, later: ScoreNote[], chords: Chord[]): number {
  const chord = chords.findLast(({ start }) => start <= note.start + 1e-6)!;
  if (note.role === 'chords' || note.short || !chord.tones.includes(note.pitch % 12)) return note.length;
  const neighbour = later.find(({ start, pitch }) => start > note.start && Math.abs(pitch - note.pitch) <= 2);
  const until = Math.min(chord.start + chord.length, neighbour?.start ?? Infinity);
  return Math.max(note.length, until - note.start);
}

/** Nobody plays softer than a whisper or louder than the instrument goes; near the top it takes more and more to be louder. */
const withinReach = (loud: number) => (loud < 0.7 ? Math.max(0.08, loud) : 1 - 0.3 * Math.exp((0.7 - loud) / 0.3));

/** In a tune a note that is longer or higher than the one before it weighs more, and what only passes weighs less. */
function weightOf(note: ScoreNote, before?: ScoreNote): number {
  if (note.role === 'chords' || note.player === 'drum' || !before) return 1;
  const longer = (note.length / Math.max(0.25, before.length)) ** 0.14;
  const higher = 1 + 0.015 * Math.min(7, Math.max(-4, note.pitch - before.pitch));
  return Math.min(1.2, Math.max(0.78, longer * higher));
}

/** The highest note of a phrase is where it wanted to go; on its last one it lets go. */
function shapesOf(notes: ScoreNote[], phraseOf: (note: ScoreNote) => Phrase): Map<ScoreNote, number> {
  const phrases = new Map<string, ScoreNote[]>();
  for (const note of notes) {
    if (note.role === 'chords' || note.grace) continue;
    const phrase = `${note.role} ${phraseOf(note).start}`;
    phrases.set(phrase, [...(phrases.get(phrase) ?? []), note]);
  }
  return new Map(
    [...phrases.values()].flatMap((phrase) => [
      [phrase.reduce((a, b) => (b.pitch > a.pitch ? b : a)), 1.08] as const,
      [phrase.at(-1)!, 0.92] as const,
    ]),
  );
}

/**
 * Notes run into each other as long as the bow or the breath lasts; then a new stroke begins, or the tongue. So it does for a
 * leap from a note that was held.
 */
const leadsInto = (a: ScoreNote, b: ScoreNote, strokeOf: (note: ScoreNote) => number) =>
  (a.length < 2 || Math.abs(a.pitch - b.pitch) < 5) &&
  a.role !== 'chords' &&
  a.role === b.role &&
  a.pitch !== b.pitch &&
  !a.short &&
  !a.grace &&
  !b.fresh &&
  strokeOf(a) === strokeOf(b) &&
  Math.abs(a.start + a.length - b.start) < 0.01;

/** What the paper, the phrase, the beat and the part's role make of a note's loudness. */
function strengthOf(note: ScoreNote, score: Score, section: { start: number; length: number }, phrase: Phrase): number {
  const asked = levelAt(score.form[note.section]!, (note.start - section.start) / section.length);
  // Where it is loud, the tune is to be, and the others grow only half as much.
  const level = note.role === 'tune' ? asked : asked - 0.5 * Math.max(0, asked - LOUD.mf);
  const place = (note.start - phrase.start) / phrase.length;
  const way = place < phrase.summit ? place / phrase.summit : (1 - place) / (1 - phrase.summit);
  const arch = 0.85 + 0.3 * Math.sin((Math.PI / 2) * way);
  const beat = (note.start % barLength(score.meter)) / beatLength(score.meter);
  // Whoever accompanies makes a bar of it: a waltz has a first beat.
  const [first, onBeat, offBeat] = note.role === 'chords' ? [1.25, 0.97, 0.8] : [1.07, 1, 0.93];
  const accent = beat === 0 ? first : Number.isInteger(beat) ? onBeat : offBeat;
  // What is plucked dies away at once, and would leave a tune alone on a phone.
  const chords = band[note.player].rings ? 0.92 : 0.74;
  return level * arch * accent * { tune: 1.12, line: 0.75, chords }[note.role];
}

/** How loud the paper asks for at a place of a part, from 0 to 1. */
function levelAt({ loud }: Section, place: number): number {
  const [from, to = from] = loud.split(' ') as Loud[];
  return LOUD[from!] + (LOUD[to!] - LOUD[from!]) * place;
}

/** Whoever accompanies leaves things out where the tune speaks: an offbeat now and then, and a little more where a phrase ends. */
function leftOut(note: ScoreNote, partStart: number, score: Score): boolean {
  const bar = barLength(score.meter);
  const inBar = note.start % bar;
  const onBeat = inBar % beatLength(score.meter) === 0;
  if (note.role !== 'chords' || inBar === 0) return false;
  const keepsTime = note.player === 'drum' || note.player === 'bass';
  const inPhrase = (note.start - partStart) % (bar * PHRASE_BARS);
  const endOfPhrase = inPhrase >= bar * (PHRASE_BARS - 0.5);
  return (
    randomFrom(`${score.title} ${note.player} ${note.start}`)() <
    (endOfPhrase && !keepsTime ? 0.15 : onBeat ? 0.02 : 0.15)
  );
}

interface Phrase {
  start: number;
  length: number;
  breath: number;
  tune: ScoreNote[];
  /** The note that it is about, and where in it that note comes, from 0 to 1. */
  goal?: ScoreNote;
  summit: number;
}

/**
 * The phrases of a piece: four bars, or one more or less where the tune rests there and not after the fourth. A full breath is
 * taken after two, a little one in between.
 */
function phrasesOf(score: Score, sections: { start: number; length: number }[], notes: ScoreNote[]): Phrase[] {
  const random = randomFrom(`${score.title} breath`);
  const bar = barLength(score.meter);
  const most = bar * PHRASE_BARS;
  let count = 0;
  return sections.flatMap(({ start, length }, section) => {
    // Short parts answer each other; one that has room for two phrases begins anew.
    if (length > most) count = 0;
    const tune = notes.filter((note) => note.role === 'tune' && note.section === section && !note.grace);
    const restsBefore = (line: number) => {
      const last = tune.findLast((note) => note.start < line - 1e-6);
      const end = last ? last.start + last.length : start;
      return end <= line + 1e-6 && (!last || last.length >= bar / 2 || end <= line - beatLength(score.meter) / 2);
    };
    const lines = [start];
    for (let line = start + most; line < start + length; line += most) {
      const near = [line, line - bar, line + bar].filter((at) => at < start + length);
      lines.push(near.find(restsBefore) ?? line);
    }
    return lines.map((from, i) => {
      const lasts = (lines[i + 1] ?? start + length) - from;
      const own = tune.filter((note) => note.start >= from - 1e-6 && note.start < from + lasts - 1e-6);
      const goal = goalOf(own, score);
      const place = goal ? (goal.start - from) / lasts : 0.45;
      return {
        start: from,
        length: lasts,
        breath: (count++ % 2 ? 0.8 : 0.35) * (1 + 0.6 * either(random)),
        tune: own,
        goal,
        summit: Math.min(0.8, Math.max(0.25, place)),
      };
    });
  });
}

/** A phrase is about its highest note, or about a lower one that is long or foreign to the key. */
function goalOf(tune: ScoreNote[], score: Score): ScoreNote | undefined {
  const home = homeNote(score) + (score.key.endsWith('m') ? 3 : 0);
  const foreign = (note: ScoreNote) => ![0, 2, 4, 5, 7, 9, 11].includes((note.pitch - home + 120) % 12);
  const weight = (note: ScoreNote) =>
    note.pitch + 1.5 * Math.min(3, note.length / beatLength(score.meter)) + (foreign(note) ? 4 : 0);
  return tune.slice(0, -1).reduce<ScoreNote | undefined>((a, b) => (a && weight(a) >= weight(b) ? a : b), undefined);
}

/** When each eighth of the piece falls, in seconds. */
function tempoOf(score: Score, sections: { start: number; length: number }[], phrases: Phrase[], length: number) {
  const bar = barLength(score.meter);
  const beat = beatLength(score.meter);
  const plain = 60 / score.tempo / beat;
  const GRAIN = 4;
  const paces = score.form.map(({ pace = 1 }) => pace);
  const mood = drift(randomFrom(`${score.title} tempo`), 0.9);
  const moods = Array.from({ length: Math.ceil(length / bar) }, mood);
  const times = new Float64Array(length * GRAIN + 1);
  for (let i = 0; i < length * GRAIN; i++) {
    const now = i / GRAIN;
    const index = sections.findLastIndex((s) => s.start <= now);
    const section = sections[index]!;
    const { slowing, drum } = score.form[index]!;
    // Another pace is found within a bar.
    const [before, after] = [paces[Math.max(0, index - 1)]!, paces[index]!];
    const pace = before + (after - before) * Math.min(1, (now - section.start) / bar);
    const phrase = phrases.findLastIndex((p) => p.start <= now);
    const { start, length: lasts, breath, goal } = phrases[phrase]!;
    const place = (now - start) / lasts;
    const calm = (1 - Math.sin(Math.PI * place)) * (place < 0.5 ? 0.4 * (phrases[phrase - 1]?.breath ?? 0) : breath);
    const pause = breath * Math.max(0, (place - 0.85) / 0.15) ** 2;
    // One lingers on the note that matters, if it is long enough to be enjoyed.
    const held = goal && goal.length >= beat ? (now - goal.start) / Math.min(goal.length, 2 * beat) : -1;
    const linger = held >= 0 && held < 1 ? 0.14 * Math.sin(Math.PI * held) : 0;
    // Whoever grows louder also hurries on, and no two bars last alike.
    const zeal = 0.1 * (levelAt(score.form[index]!, (now - section.start) / section.length) - LOUD.mf);
    const whim = 0.03 * moods[Math.floor(now / bar)]!;
    // A drum keeps time.
    const flow = 1 + (drum ? 0.35 : 1) * (0.045 - 0.13 * calm - 0.24 * pause - linger + zeal + whim);
    const left = (section.start + section.length - now) / bar;
    const hold = slowing && left < 2 ? 1 - 0.3 * (1 - left / 2) ** 1.6 : 1;
    times[i + 1] = times[i]! + plain / GRAIN / (pace * flow * hold);
  }
  return (eighths: number) => {
    const lilt = score.lilt?.[Math.floor((eighths % bar) / beat)] ?? 0;
    const x = Math.min(eighths, length) * GRAIN;
    const i = Math.min(Math.floor(x), times.length - 2);
    return times[i]! + (times[i + 1]! - times[i]!) * (x - i) + lilt * beat * plain;
  };
}
