import { carrying } from '../instruments/carrying';
import { drum } from '../instruments/drum';
import type { Instrument } from '../instruments/instrument';
import { alto, tenor } from '../instruments/singers';
import { cello, fiddle, viola } from '../instruments/strings_bowed';
import { bass, harp, lute, mandolin } from '../instruments/strings_plucked';
import { bells, celesta } from '../instruments/struck';
import { bassoon, clarinet, flute, glasses, harmonium, mutedHorn, oboe, recorder, trumpet } from '../instruments/winds';

interface Player {
  instrument: Instrument;
  /** Decibels that bring it in line with the others. */
  gain: number;
  /** Where it sits, from -1 on the left to 1 on the right, and how much of it the room hears. */
  seat: number;
  far: number;
  /** Its part is written higher than it sounds, in octaves. */
  written?: number;
  /** The lowest note of its accompanying chords. */
  floor: number;
  /** Notes that belong to the harmony ring on until it changes. */
  rings?: boolean;
}

/** Somebody plucks along an octave or two higher, or a phone would play no bass at all. */
const carryingBass = carrying(bass, {
  above: [
    [12, 0.7],
    [24, 0.3],
  ],
  low: -8,
});

/** The band in the pit. */
const seats = {
  harp: { instrument: harp, gain: 0, seat: -0.6, far: 1, floor: 55, rings: true },
  celesta: { instrument: celesta, gain: -4, seat: -0.45, far: 1.1, floor: 72, rings: true },
  alto: { instrument: alto, gain: -13.5, seat: -0.3, far: 1.5, floor: 60 },
  clarinet: { instrument: clarinet, gain: -12.5, seat: -0.15, far: 0.9, floor: 60 },
  flute: { instrument: flute, gain: -13, seat: -0.35, far: 1, floor: 60 },
  recorder: { instrument: recorder, gain: -13.5, seat: -0.2, far: 1, floor: 67 },
  oboe: { instrument: oboe, gain: -14, seat: 0.15, far: 0.9, floor: 60 },
  fiddle: { instrument: fiddle, gain: -11, seat: -0.25, far: 0.8, floor: 62 },
  viola: { instrument: viola, gain: -10.5, seat: 0.2, far: 0.9, floor: 55 },
  horn: { instrument: mutedHorn, gain: -13.5, seat: -0.4, far: 1.3, floor: 50 },
  trumpet: { instrument: trumpet, gain: -14.5, seat: -0.45, far: 1.3, floor: 60 },
  bassoon: { instrument: bassoon, gain: -12.5, seat: 0.3, far: 0.9, floor: 48, written: 1 },
  bass: { instrument: carryingBass, gain: 2, seat: 0, far: 0.5, floor: 48, written: 1 },
  drum: { instrument: drum, gain: -1.5, seat: 0.08, far: 0.8, floor: 0 },
  lute: { instrument: lute, gain: -1, seat: 0.25, far: 0.7, floor: 52, rings: true },
  tenor: { instrument: tenor, gain: -13.5, seat: 0.35, far: 1.5, floor: 52 },
  mandolin: { instrument: mandolin, gain: -3, seat: 0.45, far: 0.8, floor: 62 },
  cello: { instrument: cello, gain: -10.5, seat: 0.4, far: 0.9, floor: 48, written: 1 },
  harmonium: { instrument: harmonium, gain: -19, seat: 0.6, far: 0.9, floor: 53 },
  glasses: { instrument: glasses, gain: -15, seat: -0.5, far: 1.3, floor: 67 },
  bells: { instrument: bells, gain: -8, seat: -0.7, far: 1.2, floor: 67, rings: true },
} satisfies Record<string, Player>;
export type PlayerName = keyof typeof seats;
export const band: Record<PlayerName, Player> = seats;
