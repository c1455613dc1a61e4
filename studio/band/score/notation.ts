/** A written note; times are in eighths from the start of its line. */
export interface WrittenNote {
  start: number;
  length: number;
  pitch: number;
  /** Cut short, as a dot over the note asks. */
  short?: boolean;
  /** Sounded quickly before the note that follows. */
  grace?: boolean;
  /** A new breath or bow begins here. */
  fresh?: boolean;
}

const STEPS: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };
const TOKEN = /([.]?)(\^|_|=)?([A-Ga-g])([,']*)(\d*)(\/?)(\d*)(-?)|([z;{}[\]|])(\d*)(\/?)(\d*)|(\s+)/y;

/**
 * Reads notes as folk musicians write them: C is middle C, c the octave above, "," and "'" shift by an octave, a number
 * lengthens (c3 is three eighths, c/ half of one), ^ and _ raise and lower, z rests, - ties, [CE] sound together,
 * {B} is a grace note, .c is short, ; takes a breath. Bar lines are checked: each bar must hold `bar` eighths.
 */
export function readNotes(text: string, bar: number): { notes: WrittenNote[]; length: number } {
  const notes: WrittenNote[] = [];
  let [now, barStart, grace, fresh] = [0, 0, false, true];
  let chord: { note: WrittenNote; length: number }[] | undefined;
  let tied: number[] = [];
  const fail = (why: string): never => {
    throw new Error(`${why} in bar ${Math.round(barStart / bar) + 1} of "${text.trim().slice(0, 40)}..."`);
  };

  TOKEN.lastIndex = 0;
  while (TOKEN.lastIndex < text.length) {
    const at = TOKEN.lastIndex;
    const token = TOKEN.exec(text) ?? fail(`Cannot read "${text.slice(at, at + 6)}"`);
    const [, dot, accidental, letter, octaves, times, slash, part, tie, sign, restTimes, restSlash, restPart] = token;
    if (letter) {
      const shift = { '^': 1, _: -1, '=': 0 }[accidental ?? '='] ?? 0;
      const up = (letter > 'Z' ? 12 : 0) + [...octaves!].reduce((sum, mark) => sum + (mark === "'" ? 12 : -12), 0);
      const pitch = 60 + STEPS[letter.toUpperCase()]! + shift + up;
      const length = grace ? 0 : duration(times, slash, part);
      const open = tied.includes(pitch) ? notes.findLast((note) => note.pitch === pitch) : undefined;
      if (open) open.length += length;
      else notes.push({ start: now, length, pitch, short: dot === '.', grace, fresh });
      const note = open ?? notes.at(-1)!;
      tied = tied.filter((p) => p !== pitch);
      if (tie) tied.push(pitch);
      if (chord) chord.push({ note, length });
      else now += length;
      if (!grace) fresh = false;
    } else if (sign === 'z') {
      now += duration(restTimes, restSlash, restPart);
      fresh = true;
    } else if (sign === ';') fresh = true;
    else if (sign === '{') grace = true;
    else if (sign === '}') grace = false;
    else if (sign === '[') chord = [];
    else if (sign === ']') {
      const length = duration(restTimes, restSlash, restPart);
      // A note that was tied over has its first part already.
      for (const own of chord ?? fail('A chord ends that never began')) own.note.length += own.length * (length - 1);
      now += length;
      chord = undefined;
    } else if (sign === '|') {
      if (Math.abs(now - barStart - bar) > 1e-6) fail(`${now - barStart} eighths instead of ${bar}`);
      barStart = now;
    }
  }
  if (now > barStart && Math.abs(now - barStart - bar) > 1e-6) fail(`${now - barStart} eighths instead of ${bar}`);
  return { notes, length: now };
}

/** The same notes an octave lower. */
export const lower = (notes: string) => notes.replace(/[A-Ga-g]/g, '$&,');

/** The same notes an octave higher. */
export const higher = (notes: string) => notes.replace(/[A-Ga-g]/g, "$&'");

/** Some bars of a line of notes, chords or strokes, counted from 0. */
export const bars = (line: string, from: number, to?: number) => line.split(' | ').slice(from, to).join(' | ');

/** Strokes of the drum on its rim as well, for a phone plays little of the skin. */
export const onTheRimToo = (strokes: string) => `${strokes} & ${strokes.replace(/[DT]/g, 'k')}`;

const duration = (times = '', slash = '', part = '') => (Number(times) || 1) / (slash ? Number(part) || 2 : 1);

export interface Chord {
  start: number;
  length: number;
  name: string;
  /** Notes of the octave, 0 to 11, from the root up; and the one in the bass. */
  tones: number[];
  bass: number;
}

const QUALITIES: Record<string, number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  7: [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  6: [0, 4, 7, 9],
  m6: [0, 3, 7, 9],
  dim: [0, 3, 6],
  dim7: [0, 3, 6, 9],
  m7b5: [0, 3, 6, 10],
  aug: [0, 4, 8],
  sus4: [0, 5, 7],
  '7sus4': [0, 5, 7, 10],
  sus2: [0, 2, 7],
  add9: [0, 4, 7, 2],
  madd9: [0, 3, 7, 2],
  5: [0, 7],
};

/** Reads chords, bar by bar: "C | Am F | G7/B . E"; the chords of a bar share it evenly, a dot prolongs. */
export function readChords(text: string, bar: number): Chord[] {
  const chords: Chord[] = [];
  text.split('|').forEach((names, index) => {
    const parts = names.trim().split(/\s+/);
    parts.forEach((name, i) => {
      const length = bar / parts.length;
      if (name === '.') chords.at(-1)!.length += length;
      else chords.push({ start: index * bar + i * length, length, name, ...spell(name) });
    });
  });
  return chords;
}

function spell(name: string): { tones: number[]; bass: number } {
  const [, letter, accidental, quality, bass] = /^([A-G])([#b]?)([^/]*)(?:\/([A-G][#b]?))?$/.exec(name) ?? [];
  const steps = QUALITIES[quality!];
  if (!letter || !steps) throw new Error(`No chord is called "${name}".`);
  const root = pitchClass(letter + accidental!);
  return { tones: steps.map((step) => (root + step) % 12), bass: bass ? pitchClass(bass) : root };
}

export const pitchClass = (name: string) => (STEPS[name[0]!]! + (name[1] === '#' ? 1 : name[1] === 'b' ? 11 : 0)) % 12;
