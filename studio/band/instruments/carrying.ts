import { filter, mix } from '../sound/filters';
import type { Instrument, Note } from './instrument';

interface Carrying {
  /** Semitones above the note, and how loud the same player sounds there too. */
  above: [semitones: number, gain: number][];
  /** Decibels that are taken from what a phone can't play anyway. */
  low: number;
}

/** A low instrument whose voice a phone can carry: its loudspeaker plays next to nothing below 350 hertz. */
export const carrying = (instrument: Instrument, { above, low }: Carrying): Instrument => ({
  ...instrument,
  play(notes, into) {
    const [sound, layer] = [new Float32Array(into.length), new Float32Array(into.length)];
    for (const [semitones, gain] of [[0, 1] as const, ...above]) {
      instrument.play(
        notes.map((note) => raised(note, semitones)),
        layer.fill(0),
      );
      mix(sound, layer, 0, gain);
    }
    mix(into, filter(sound, 'shelfLow', 350, 0.7, low), 0);
  },
});

const raised = (note: Note, by: number): Note => ({
  ...note,
  pitch: note.pitch + by,
  ...(note.from !== undefined && { from: note.from + by }),
  ...(note.to !== undefined && { to: note.to + by }),
});
