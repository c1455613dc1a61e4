import { hertz, mix, RATE, seconds } from '../sound/filters';
import { either, randomFrom } from '../sound/random';
import type { Instrument } from './instrument';

/** One way in which metal or wood swings: its pitch against the lowest, its strength, and how long it rings. */
type Partial = [ratio: number, gain: number, ring: number];

/** A tone that dies away; the cheapest way to draw a sine. */
export function ringing(frequency: number, gain: number, ring: number, length: number, phase = 0): Float32Array {
  const result = new Float32Array(seconds(Math.min(length, ring * 1.15)));
  const w = (2 * Math.PI * frequency) / RATE;
  const decay = Math.exp(-6.91 / (ring * RATE));
  const turn = 2 * Math.cos(w) * decay;
  let [a, b] = [Math.sin(phase - w) * gain, Math.sin(phase - 2 * w) * gain];
  for (let i = 0; i < result.length; i++) {
    const value = turn * a - decay * decay * b;
    b = a;
    a = value;
    result[i] = value;
  }
  return result;
}

/** `felt`: samples that the hammer stays on what it strikes. */
function struck(range: [number, number], partials: Partial[], knock: number, felt: number): Instrument {
  return {
    range,
    play(notes, into) {
      const random = randomFrom(`struck ${partials.length} ${notes.length}`);
      for (const note of notes) {
        const frequency = hertz(note.pitch + either(random) * 0.02);
        const shorter = 2 ** ((72 - note.pitch) / 16);
        const at = seconds(note.at);
        for (const [ratio, gain, ring] of partials) {
          if (frequency * ratio > 16000) continue;
          const hard = gain * note.loud ** (1 + 0.35 * Math.log2(Math.max(1, ratio)));
          const tone = ringing(frequency * ratio, hard, ring * shorter, 12);
          for (let i = 0; i < felt; i++) tone[i]! *= Math.sin((Math.PI / 2) * (i / felt)) ** 2;
          mix(into, tone, at);
        }
        for (let i = 0; i < 200; i++)
          into[at + i]! += either(random) * knock * note.loud * Math.min(1, i / 40) * (1 - i / 200) ** 3;
      }
    },
  };
}

/** Small steel plates over wood, struck with felt. */
export const celesta = struck(
  [60, 105],
  [
    [1, 0.7, 2.2],
    [2.003, 0.06, 0.9],
    [4.02, 0.17, 0.6],
    [6.9, 0.04, 0.2],
  ],
  0.02,
  80,
);

/** Hand bells: a hum, the note, a minor third and a fifth above its octave. */
export const bells = struck(
  [48, 96],
  [
    [0.5, 0.14, 5],
    [1, 0.55, 4],
    [1.003, 0.25, 3.2],
    [2, 0.3, 2.4],
    [2.4, 0.14, 1.7],
    [3.01, 0.12, 1.2],
    [4.1, 0.09, 0.8],
    [5.4, 0.05, 0.4],
  ],
  0.015,
  60,
);

/** Bars of dry wood. */
export const wood = struck(
  [48, 96],
  [
    [1, 0.8, 0.28],
    [2.7, 0.15, 0.1],
    [3.98, 0.3, 0.09],
    [9.2, 0.12, 0.04],
  ],
  0.12,
  15,
);

/** A drum whose skin is squeezed while it sounds, so that it speaks. */
export const talkingDrum: Instrument = {
  range: [36, 72],
  play(notes, into) {
    const random = randomFrom(`talking drum ${notes.length}`);
    for (const note of notes) {
      const at = seconds(note.at);
      const ring = Math.max(0.16, note.length * 1.5);
      const far = (note.to ?? note.pitch) - note.pitch;
      let phase = 0;
      for (let i = 0; i < ring * RATE; i++) {
        const t = i / RATE;
        const bend =
          4 * Math.exp(-t / 0.05) +
          far * Math.min(1, t / note.length) +
          ((note.from ?? note.pitch) - note.pitch) * Math.exp(-t / 0.03);
        phase += (2 * Math.PI * hertz(note.pitch + bend)) / RATE;
        const fade = Math.exp((-5 * t) / ring) * Math.min(1, i / 60);
        into[at + i]! += note.loud * fade * (Math.sin(phase) + 0.3 * Math.exp(-t / 0.04) * Math.sin(phase * 2.14));
        if (i < 700) into[at + i]! += note.loud * 0.35 * either(random) * (1 - i / 700) ** 4;
      }
    }
  },
};

/** A steel tongue between the teeth: its note never changes, the mouth around it sings. */
export const jewsHarp: Instrument = {
  range: [72, 96],
  play(notes, into) {
    const tongue = hertz(45);
    for (const note of notes) {
      const sound = new Float32Array(seconds(note.length + 0.25));
      const mouth = hertz(note.pitch);
      for (let k = 1; k < 48; k++) {
        const shaped = 0.05 / k ** 0.3 + Math.exp(-(((k * tongue - mouth) / 130) ** 2));
        mix(sound, ringing(k * tongue, shaped * note.loud, 0.75 / (1 + k * 0.03), note.length + 0.25), 0);
      }
      for (let i = 0; i < sound.length; i++) sound[i]! *= Math.min(1, i / 60, (sound.length - i) / 2000);
      mix(into, sound, seconds(note.at));
    }
  },
};
