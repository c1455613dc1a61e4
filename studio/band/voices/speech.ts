import type { Note } from '../instruments/instrument';
import { either, randomFrom } from '../sound/random';

// A line is played, not spoken: a note a syllable, in the rise and fall that the sentence would have. All pitches are black keys
// moved to A minor (A C D E G), so they fit whatever music plays.

export interface Manner {
  /** Between which notes the voice moves. */
  range: [low: number, high: number];
  /** Syllables a second. */
  pace: number;
  /** 0 sings every word in one breath, 1 says each syllable by itself. */
  clipped?: number;
  /** How far the voice moves within its range: 1 is a lively talker. */
  lively?: number;
  /** How much of what is said gets a note: 1 unless said, more for a talker, less for who is curt. */
  talks?: number;
  /** A tune of one's own, with which some lines begin: notes, and how long each is beside a plain syllable. */
  motto?: Motto;
}
type Motto = [pitch: number, length: number][];

/** A voice greets, it does not recite: a long speech gets at most so many notes, a talker's a few more, and a "No." gets one. */
const MOST = 6;
/** Seconds that the shortest word takes, and that no line reaches. */
const [SHORTEST, LONGEST] = [0.22, 1.38];

/** Whither the voice still bends at the end of a clause: to the next note of the scale, so that it stays in tune. */
const CLOSE: Record<string, number> = { '?': 1, '!': -1, '.': -1 };

interface Syllable {
  stressed: boolean;
  /** The first of its word. */
  first: boolean;
}
interface Clause {
  syllables: Syllable[];
  /** What ends it: "?", "!", ".", "," or "..." for one that breaks off. */
  end: string;
}

/** The notes of a line: the same words in the same file always sound the same. */
export function speak(file: string, text: string, manner: Manner): Note[] {
  const random = randomFrom(`${file} ${text}`);
  const said = clausesOf(text);
  const syllables = lengthOf(said);
  const wished = mottoOf(file, manner.motto ?? []);
  const motto = syllables > wished.length + 1 ? wished : [];
  const { talks = 1 } = manner;
  // A cry needs room to leap and to fall, a long line is no doorbell, and after a motto the voice still has to rise or fall.
  const least = Math.max(said.at(-1)!.end === '!' || syllables > 8 ? 3 : 2, motto.length && motto.length + 2);
  const wanted = Math.round(talks * syllables ** 0.5 * (0.4 + 0.8 * random()));
  const clauses = shorten(said, Math.min(Math.round(MOST * Math.max(1, talks)), Math.max(least, wanted)));
  const scale = pentatonic(manner.range);
  const tune = tuneOf(file, clauses, manner, scale, random);
  const notes: Note[] = [];
  let now = 0;
  for (const clause of clauses) {
    clause.syllables.forEach((syllable, i) => {
      const last = i === clause.syllables.length - 1;
      const own = motto[notes.length];
      const weight = own?.[1] ?? (syllable.stressed ? 1.3 : 0.85) * (last ? lingering(clause) : 1);
      const length = (weight * (1 + 0.12 * either(random))) / manner.pace;
      const pitch = own?.[0] ?? scale[tune[notes.length]!]!;
      const excited = { '!': 0.22, '?': 0.04, '...': -0.16 }[clause.end] ?? 0;
      const loud = 0.5 + excited + (syllable.stressed ? 0.13 : -0.03) + 0.05 * either(random);
      const before = notes.at(-1);
      const tied = !own && !syllable.first && before && before.pitch !== pitch && random() > (manner.clipped ?? 0.3);
      if (tied) before.leads = true;
      notes.push({
        at: now,
        length: length * (tied || !syllable.stressed ? 0.95 : 0.9) * (1 - 0.3 * (manner.clipped ?? 0.3)),
        pitch,
        loud,
        to: own ? pitch : last ? neighbour(pitch, CLOSE[clause.end] ?? 0) : pitch - (syllable.stressed ? 0.6 : 0),
        ...(tied && { from: before.pitch }),
      });
      now += length;
    });
    if (notes.length >= motto.length) now += ({ ',': 0.5, '...': 1.2 }[clause.end] ?? 0.8) / manner.pace;
  }
  return fit(notes);
}

/**
 * The motto as a line begins with it, if it does: every fourth line of a scene, so that it is recognised and never comes twice
 * running. Every other time it isn't whole: it ends a step higher, or lacks its first note.
 */
function mottoOf(file: string, motto: Motto): Motto {
  const [scene = 0, line = 0, part = 0] = numbersIn(file);
  const turn = (scene + line + 2 * part) / 4;
  if (!Number.isInteger(turn)) return [];
  if (turn % 4 === 1) return motto.slice(1);
  if (turn % 4 === 3)
    return motto.map(([pitch, length], i) => [i < motto.length - 1 ? pitch : neighbour(pitch, 1), length]);
  return motto;
}

/** How much longer the last syllable is. A single word is said and done with, unless it is a question. */
function lingering({ syllables, end }: Clause): number {
  if (end === '...') return 0.8;
  return syllables.length > 1 || end === '?' ? 1.7 : 1;
}

/** Scene and line, and the part of a line that has several. */
const numbersIn = (file: string) => (file.match(/\d+/g) ?? []).map(Number);

/** The places in the scale on which the voice stands, one a syllable. */
function tuneOf(file: string, clauses: Clause[], manner: Manner, scale: number[], random: () => number): number[] {
  const { end } = clauses.at(-1)!;
  const tune = clauses.flatMap((clause, i) => {
    // Of several short sentences only the last one sinks to the floor, or the line would rise like a question.
    const ending = i === clauses.length - 1 || clause.syllables.length > 1 ? clause.end : ',';
    return melody({ ...clause, end: ending }, manner, random).map((height) => placeIn(scale, height));
  });
  endOn(lastPlace(file, tune.at(-1)!, scale, random), tune, end, scale);
  approach(tune, end, file, scale.length - 1);
  bringTogether(tune, clauses, random);
  return tune;
}

const placeIn = (scale: number[], height: number) => Math.round(Math.min(1, Math.max(0, height)) * (scale.length - 1));

/**
 * The place in the scale, near to the one wished for, on which a line ends. Even and odd lines and the first of a scene each have
 * places of their own, so that neighbours differ without knowing each other.
 */
function lastPlace(file: string, wished: number, scale: number[], random: () => number): number {
  const [scene = 0, line = 0, part = 0] = numbersIn(file);
  const number = line + part;
  // Who has one line a scene often skips the next scene: plain odd and even would not tell his lines apart.
  const own = number === 1 ? 4 + ((Math.floor(scene / 10) % 7) % 2) : (number % 2) + (random() < 0.5 ? 2 : 0);
  const places = scale.map((_, i) => i).filter((i) => i % 6 === own);
  return places.reduce((a, b) => (Math.abs(b - wished) < Math.abs(a - wished) ? b : a));
}

/** Moves a tune up or down until it ends at a place; a cry keeps its leap, and only lands elsewhere. */
function endOn(place: number, tune: number[], end: string, scale: number[]) {
  const by = end === '!' ? 0 : place - tune.at(-1)!;
  tune.forEach((old, i) => (tune[i] = Math.min(scale.length - 1, Math.max(0, old + by))));
  tune[tune.length - 1] = place;
}

/** Speech moves by small steps, from clause to clause too, and leaps only when it cries out. The last note stays where it is. */
function bringTogether(tune: number[], clauses: Clause[], random: () => number) {
  const widest = clauses.flatMap(({ syllables, end }) =>
    syllables.map(() => (end === '!' ? 4 : 1 + Math.floor(3 * random()))),
  );
  for (let i = tune.length - 2; i >= 0; i--) {
    const next = tune[i + 1]!;
    tune[i] = Math.min(next + widest[i]!, Math.max(next - widest[i]!, tune[i]!));
  }
}

/** The last step: a question rises, and so does every third statement, by a little, or everybody would sound resigned. */
function approach(tune: number[], end: string, file: string, top: number) {
  const [last, before] = [tune.at(-1)!, tune.length - 2];
  if (before < 0) return;
  if (end === '?') tune[before] = Math.max(0, Math.min(tune[before]!, last - 1));
  if (end === '!') tune[before] = Math.min(top, Math.max(tune[before]!, last + 1));
  // A statement of two notes stays where it is: if it rose, it would be a question.
  if (end === '.' && (numbersIn(file)[1] ?? 0) % 3 === 0) tune[before] = Math.max(0, last - Number(before > 0));
}

/** Where the voice stands, 0 low to 1 high: it sinks through a statement, rises into a question, leaps with a cry. */
function melody({ syllables, end }: Clause, { lively = 1 }: Manner, random: () => number): number[] {
  const count = syllables.length;
  // A cry or an order falls from its highest note, so that is never the last one.
  const leap = syllables.findIndex(({ stressed }, i) => stressed && i >= count * 0.3);
  const peak = Math.min(leap, Math.max(0, count - 2));
  return syllables.map(({ stressed }, i) => {
    const place = count > 1 ? i / (count - 1) : end === '?' ? 1 : 0.6;
    const left = count - 1 - i;
    const shape =
      {
        '?': left === 0 ? 0.92 : left === 1 ? 0.6 : 0.5 - 0.2 * place,
        '!': i === peak ? 1 : i < peak ? 0.45 + 0.1 * place : 0.75 - 0.5 * place,
        '...': 0.5 - 0.2 * place + (left === 0 ? 0.12 : 0),
        ',': 0.5 + (left === 0 ? 0.25 : 0),
      }[end] ?? (left === 0 ? 0 : 0.62 - 0.38 * place);
    const moved = shape + (left && stressed ? 0.16 : 0) + 0.14 * either(random);
    return 0.42 + (moved - 0.42) * lively;
  });
}

const SCALE = [9, 0, 2, 4, 7];

function pentatonic([low, high]: [number, number]): number[] {
  const notes: number[] = [];
  for (let pitch = low; pitch <= high; pitch++) if (SCALE.includes(pitch % 12)) notes.push(pitch);
  return notes;
}

/** A pitch moved to the note of the scale that lies next under it, so that it fits whatever music plays. */
export const inTune = (pitch: number) =>
  SCALE.includes(Math.round(pitch) % 12) ? Math.round(pitch) : neighbour(Math.round(pitch), -1);

/** The next note of the scale upwards (1) or downwards (-1). */
function neighbour(pitch: number, step: number): number {
  let next = pitch + step;
  while (!SCALE.includes(next % 12)) next += step;
  return next;
}

function clausesOf(text: string): Clause[] {
  const words = text.replace(/<[^>]*>/g, '').replace(/[—–]/g, ', ');
  const parts = [...words.matchAll(/([^.,;:?!]*)(\.\.\.|[.,;:?!]|$)+/g)];
  const clauses = parts.flatMap(([whole, said]) => {
    const syllables = (said!.match(/[\p{L}']+/gu) ?? []).flatMap(syllablesOf);
    const end = whole.includes('?') ? '?' : whole.includes('!') ? '!' : (/\.\.\.|[.,]/.exec(whole)?.[0] ?? ',');
    return syllables.length ? [{ syllables, end }] : [];
  });
  if (clauses.length && !/[.?!]\W*$/.test(words)) clauses.at(-1)!.end = '...';
  return clauses.length ? clauses : [{ syllables: [{ stressed: true, first: true }], end: '...' }];
}

const LIGHT = new Set(
  `a an the and or but of to in on at by for from with as is am are was were be been it its he him his she her we us our you your
  they them their i me my that this than then so if not do does did have has had will would can could shall should may might must
  there i'm you're it's i'll i'd don't`.split(/\s+/),
);

/** English spelling is no help; groups of vowels are near enough. */
function syllablesOf(word: string): Syllable[] {
  const plain = word.toLowerCase().replace(/(?<=[^aeiouy]..*)e$|(?<=[^td])ed$|(?<=[^aeiouslxzcg])es$/, '');
  const count = Math.max(1, plain.match(/[aeiouyäöü]+/g)?.length ?? 1);
  const stressed = LIGHT.has(word.toLowerCase())
    ? -1
    : /^(a|be|de|re|un|en|ex|for|pro|per|com|con)[^aeiou]/.test(plain) && count > 1
      ? 1
      : 0;
  return Array.from({ length: count }, (_, i) => ({ stressed: i === stressed, first: i === 0 }));
}

const lengthOf = (clauses: Clause[]) => clauses.reduce((sum, { syllables }) => sum + syllables.length, 0);

/** Of a long speech only the gist is played: its beginning, where the voice breaks off, and how it ends. */
function shorten(clauses: Clause[], most: number): Clause[] {
  const result = [...clauses];
  while (lengthOf(result) > most && result.length > 2) {
    const plain = result.slice(1, -1).findIndex(({ end }) => end !== '...');
    result.splice(1 + Math.max(0, plain), 1);
  }
  while (lengthOf(result) > most) {
    const longest = result.reduce((a, b) => (b.syllables.length > a.syllables.length ? b : a));
    const middle = Math.floor(longest.syllables.length / 2);
    result[result.indexOf(longest)] = { ...longest, syllables: longest.syllables.toSpliced(middle, 1) };
  }
  return result;
}

/** Short lines take the time they take; long ones are pressed together, so that nobody keeps the reader waiting. */
function fit(notes: Note[]): Note[] {
  const last = notes.at(-1)!;
  const length = last.at + last.length;
  const stretch = Math.max(SHORTEST / length, (1 + (length / LONGEST) ** 5) ** -0.2);
  return notes.map((note) => ({ ...note, at: 0.02 + note.at * stretch, length: note.length * stretch }));
}
