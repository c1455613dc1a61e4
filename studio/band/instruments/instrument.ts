/** A note as a player plays it, in seconds. */
export interface Note {
  at: number;
  /** Until the finger, bow or breath lets go; strings and bells ring on. */
  length: number;
  /** 60 is middle C; fractions are between the keys. */
  pitch: number;
  /** 0 whispered to 1 as loud as it goes; loud notes are brighter too. */
  loud: number;
  /** The pitch that this note is slurred from: no new breath, bow or tongue. */
  from?: number;
  /** The pitch that it bends to before it ends, as a speaking voice does. */
  to?: number;
  /** The next note is slurred to this one. */
  leads?: boolean;
}

export interface Instrument {
  /** Lowest and highest note. */
  range: [number, number];
  /** It can lead one note into the next without a new stroke. */
  slurs?: boolean;
  /** Plays the notes into a recording that is long enough. */
  play(notes: Note[], into: Float32Array): void;
}
