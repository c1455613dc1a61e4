import { STROKES } from '../instruments/drum';
import type { rooms } from '../sound/room';
import { band, type PlayerName } from './band';
import { type Chord, pitchClass, readChords, readNotes, type WrittenNote } from './notation';

/** A piece of music. Everything that makes it this piece stands in it; how it is played well stands in performance.ts. */
export interface Score {
  title: string;
  /** Where it is at home, e.g. "Am", "C", "Dm" (dorian), "Em" (phrygian). */
  key: string;
  /** Beats a minute; the beat is a quarter, or a dotted quarter where the bar has 6, 9 or 12 eighths. */
  tempo: number;
  /** "3/4" and the like. */
  meter: string;
  room: keyof typeof rooms;
  form: Section[];
  /** Eighths in one stroke of the bow, or in one breath: two bars if absent, less where it is to dance or to run. */
  bow?: number;
  /** How far each beat of the bar comes late, in parts of a beat: a waltz hurries to its second. */
  lilt?: number[];
}

export type Loud = 'pp' | 'p' | 'mp' | 'mf' | 'f' | 'ff';

/**
 * One part of the form: who plays what. A line is notes (see `readNotes`), or a pattern over the chords if it begins with
 * "~" (see `pattern`); "&" begins a second line for the same player's other hand.
 */
export interface Section extends Partial<Record<PlayerName, string>> {
  /** See `readChords`. */
  chords: string;
  /** How loud, or from where to where: "p mf". */
  loud: Loud | `${Loud} ${Loud}`;
  /** Against the tempo of the piece: 0.9 is a little slower. */
  pace?: number;
  /** The last two bars hold back. */
  slowing?: boolean;
  /** As in the piece, for this part alone. */
  bow?: number;
  /** Who has the tune, first of all players that play notes if absent; nobody has it if it is somebody who doesn't play here. */
  tune?: PlayerName;
}

export interface ScoreNote extends WrittenNote {
  player: PlayerName;
  section: number;
  role: 'tune' | 'line' | 'chords';
}

export const barLength = (meter: string) => {
  const [beats, unit] = meter.split('/').map(Number) as [number, number];
  return (beats * 8) / unit;
};
export const beatLength = (meter: string) => (/^(6|9|12)\/8$/.test(meter) ? 3 : 2);

/** All notes of a piece in eighths from its beginning, and its chords. */
export function writeOut(score: Score) {
  const bar = barLength(score.meter);
  const notes: ScoreNote[] = [];
  const chords: Chord[] = [];
  const sections: { start: number; length: number }[] = [];
  let start = 0;
  score.form.forEach((section, index) => {
    const harmony = readChords(section.chords, bar);
    const length = harmony.reduce((sum, chord) => sum + chord.length, 0);
    const players = (Object.keys(section) as PlayerName[]).filter((name) => name in band);
    const tune = section.tune ?? players.find((name) => isNotes(section[name]!) && name !== 'drum');
    for (const player of players) {
      section[player]!.split('&').forEach((voice, hand) => {
        const where = `${score.title}, part ${index + 1}, ${player}`;
        const role = !isNotes(voice) ? 'chords' : player === tune && !hand ? 'tune' : 'line';
        for (const note of lineOf(player, voice, harmony, bar, length, where))
          notes.push({ ...note, start: note.start + start, player, section: index, role });
      });
    }
    chords.push(...harmony.map((chord) => ({ ...chord, start: chord.start + start })));
    sections.push({ start, length });
    start += length;
  });
  return { notes, chords, sections, length: start };
}

const isNotes = (line: string) => !line.trimStart().startsWith('~');

function lineOf(player: PlayerName, text: string, chords: Chord[], bar: number, length: number, where: string) {
  if (player === 'drum') return strokes(text, bar, length);
  if (!isNotes(text)) return pattern(text.trim(), player, chords, bar, length);
  try {
    const line = readNotes(text, bar);
    if (line.length !== length) throw new Error(`${line.length / bar} bars instead of ${length / bar}.`);
    const down = 12 * (band[player].written ?? 0);
    return line.notes.map((note) => ({ ...note, pitch: note.pitch - down }));
  } catch (error) {
    throw new Error(`${where}: ${(error as Error).message}`, { cause: error });
  }
}

/** Strokes of the drum, the bars repeated as often as needed: "~ D . k T . k | D . . T . ." */
function strokes(text: string, bar: number, length: number): WrittenNote[] {
  return slots(text.replace('~', ''), bar, length).flatMap(({ token, start, length: slot }) =>
    token === '.' ? [] : [{ start, length: slot, pitch: STROKES[token as keyof typeof STROKES] }],
  );
}

/**
 * An accompaniment, e.g. "~ 0 2 3 4 3 2": the bar is shared evenly, 0 is the bass of the chord, 1 the lowest of its notes
 * above the player's floor, 2 the next; 234 sounds three at once, "." waits. A note after the "~" sets the floor: "~c".
 */
function pattern(text: string, player: PlayerName, chords: Chord[], bar: number, length: number): WrittenNote[] {
  const [, floorName, tokens] = /^~([A-Ga-g][,']*)?\s*(.*)$/s.exec(text)!;
  const floor = floorName ? readNotes(floorName, 1).notes[0]!.pitch : band[player].floor;
  const [lowest] = band[player].instrument.range;
  const { rings, instrument } = band[player];
  return slots(tokens!, bar, length).flatMap(({ token, start, length: slot }) => {
    if (token === '.') return [];
    if (!/^\d+$/.test(token)) throw new Error(`Cannot read "${token}" in "${text.slice(0, 40)}".`);
    const end = start + slot;
    const under = chords.filter((chord) => chord.start < end - 1e-6 && chord.start + chord.length > start + 1e-6);
    // What is held follows the harmony; what is plucked rings until it changes.
    return (instrument.slurs ? under : under.slice(0, 1)).flatMap((chord) => {
      const from = Math.max(start, chord.start);
      const until = chord.start + chord.length;
      const held = rings ? Math.max(slot, until - from) : instrument.slurs ? Math.min(end, until) - from : slot;
      return [...token].map((voice) => ({
        start: from,
        length: held,
        pitch: voice === '0' ? bassNote(chord, lowest, floor) : chordNote(chord, floor, Number(voice)),
      }));
    });
  });
}

function slots(text: string, bar: number, length: number) {
  const bars = text.split('|').map((part) => part.trim().split(/\s+/));
  return Array.from({ length: length / bar }, (_, index) => {
    const tokens = bars[index % bars.length]!;
    const slot = bar / tokens.length;
    return tokens.map((token, i) => ({ token, start: index * bar + i * slot, length: slot }));
  }).flat();
}

/** The chord's bass in the octave below the floor, or above the player's lowest note. */
function bassNote(chord: Chord, lowest: number, floor: number): number {
  let pitch = floor - 1 - ((((floor - 1 - chord.bass) % 12) + 12) % 12);
  while (pitch < lowest) pitch += 12;
  return pitch;
}

function chordNote(chord: Chord, floor: number, voice: number): number {
  for (let pitch = floor, count = 0; ; pitch++) if (chord.tones.includes(pitch % 12) && ++count === voice) return pitch;
}

export const homeNote = (score: Score) => pitchClass(score.key.replace('m', ''));
