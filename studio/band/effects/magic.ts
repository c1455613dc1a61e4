import type { Note } from '../instruments/instrument';
import { harp } from '../instruments/strings_plucked';
import { bells, celesta } from '../instruments/struck';
import { glasses, recorder } from '../instruments/winds';
import { fadeOut, filter, mix, RATE, seconds } from '../sound/filters';
import { silence } from '../sound/finish';
import { rooms } from '../sound/room';
import { speak } from '../voices/speech';
import { bubble, burst, effect, hump, iron, type Scene, sweep } from './words';

// Spells, in the keys of the music: E, A, B and D rub against each other and never settle.

const sing = ({ sound }: Scene, pitches: number[], at: number, length: number, loud: number) =>
  glasses.play(
    pitches.map((pitch, i): Note => ({ at: at + i * 0.04, length, pitch, loud })),
    sound,
  );

/** A field of light that hums in a doorway. */
export const magic_barrier = effect(
  1.7,
  (scene) => {
    sing(scene, [64, 69, 71, 76], 0.05, 1, 0.5);
    const hum = new Float32Array(scene.sound.length);
    for (let i = 0; i < hum.length; i++) {
      const t = i / RATE;
      const beat = 0.7 + 0.3 * Math.sin(2 * Math.PI * 6.5 * t);
      const wave = ((t * 164.8) % 1) + ((t * 166.2) % 1) - 1;
      hum[i] = wave * beat * hump(0.3)(i / hum.length);
    }
    scene.put(filter(filter(hum, 'low', 1800), 'band', 660, 0.5), 0, 1.1);
    for (let at = 0.2; at < 1.2; at += scene.between(0.05, 0.3))
      scene.put(burst(scene.random, scene.between(4000, 8000), 0.004), at, 0.5);
  },
  rooms.cellar,
);

/** The light opens like a chord, and closes behind one; what is left of it is the amulet, which falls three notes. */
export const magic_transition = effect(
  2.3,
  (scene) => {
    const rise = [57, 62, 64, 69, 71, 74, 76, 81, 83, 88];
    harp.play(
      rise.map((pitch, i): Note => ({ at: 0.05 + i * 0.065, length: 1.6, pitch, loud: 0.35 + i * 0.04 })),
      scene.sound,
    );
    sing(scene, [69, 76, 83], 0.35, 0.9, 0.55);
    scene.put(
      sweep(scene.random, 1.5, (x) => 500 + 5500 * x, hump(0.55), 2.5),
      0,
      0.6,
    );
    celesta.play(
      [88, 86, 84].map((pitch, i): Note => ({ at: 1.2 + i * 0.2, length: 0.8, pitch, loud: 0.5 })),
      scene.sound,
    );
  },
  rooms.hall,
  0.8,
);

/** A bubbling pot, with small bells. */
export const magic_cauldron = effect(
  1.8,
  (scene) => {
    for (let at = 0.03; at < 1.4; at += scene.between(0.03, 0.14)) scene.put(bubble(scene), at, scene.between(0.3, 1));
    scene.put(
      sweep(
        scene.random,
        1.6,
        () => 420,
        (x) => 0.25 * hump(0.5)(x),
        1,
      ),
      0,
    );
    bells.play(
      [81, 88, 86].map((pitch, i): Note => ({ at: 0.8 + i * 0.16, length: 0.8, pitch, loud: 0.3 })),
      scene.sound,
    );
  },
  rooms.cellar,
);

/** The cage of the dreams bursts: first its bars, then glass in the key of the spells. */
export const explosion = effect(
  2.1,
  (scene) => {
    const { put, random, between } = scene;
    for (let i = 0; i < 6; i++)
      put(iron(random, [880, 1319, 659, 988, 587, 440][i]!, 0.7), 0.02 + i * 0.03, 1.5 - i * 0.1);
    put(burst(random, 130, 0.1, { width: 1.5 }), 0.1, 5);
    put(burst(random, 480, 0.09, { width: 1.5 }), 0.1, 5);
    put(
      sweep(
        random,
        0.9,
        (x) => 300 + 2600 * (1 - x) ** 3,
        (x) => (1 - x) ** 2 * Math.min(1, 20 * x),
        1,
      ),
      0.1,
      0.9,
    );
    const shards = [88, 93, 95, 86, 100, 83, 88, 81, 76, 74, 69];
    celesta.play(
      shards.map((pitch, i): Note => ({
        at: 0.2 + i * 0.09 + between(0, 0.05),
        length: 0.5,
        pitch,
        loud: 0.9 - i * 0.07,
      })),
      scene.sound,
    );
  },
  rooms.hall,
  0.7,
);

/** All bells of the house at once, out of tune, over a howl. */
export const alarm = effect(
  1.8,
  ({ sound, put, random, between }) => {
    const strokes = Array.from({ length: 8 }, (_, i): Note => ({
      at: 0.03 + i * 0.125 + between(0, 0.01),
      length: 1,
      pitch: i % 2 ? 77 : 76,
      loud: 0.8,
    }));
    const rung = new Float32Array(seconds(1.5));
    bells.play([...strokes, ...strokes.map((note) => ({ ...note, pitch: note.pitch - 12 }))], rung);
    // The bells stop before the recording ends, so that the hall can ring out.
    mix(sound, fadeOut(rung, 0.55), 0);
    for (const voice of [1, 1.49])
      put(
        sweep(random, 1.5, (x) => voice * (420 + 330 * hump(0.4)(x)), hump(0.45), 16),
        0,
        3.5,
      );
  },
  rooms.hall,
);

/**
 * The child's speech: his recorder says the words, and the words are taken apart and put together wrong. So many notes at the
 * beginning stay `whole`; without them it would seem that the file is broken, and not the speech.
 */
const scrambled = (words: string, order: number[], whole = 0) =>
  effect(
    1.9,
    ({ sound }) => {
      const spoken = new Float32Array(seconds(3));
      const notes = speak(words, words, { range: [69, 86], pace: 4.4, clipped: 0.2, lively: 1.4, talks: 2 });
      recorder.play(notes, spoken);
      const start = whole && seconds(notes[whole]!.at);
      const piece = Math.floor((seconds(notes.at(-1)!.at + notes.at(-1)!.length) - start) / order.length);
      mix(sound, eased(spoken.slice(0, start)), 0);
      order.forEach((from, to) => {
        const cut = spoken.slice(start + Math.abs(from) * piece, start + (Math.abs(from) + 1) * piece);
        if (from < 0) cut.reverse();
        mix(sound, eased(cut), start + to * piece);
      });
    },
    rooms.hall,
    0.45,
  );

/** Without a click at either end. */
function eased(cut: Float32Array): Float32Array {
  const edge = seconds(0.006);
  return cut.map((x, i) => x * Math.min(1, i / edge, (cut.length - 1 - i) / edge));
}

export const ana_1 = scrambled('Kestrune, kestrune!', [2, -1, 0], 2);
export const ana_2 = scrambled('Imprisoned. Mother...', [-2, 4, 1, -3, 0, 5]);
export const ana_3 = scrambled('Tortured!', [2, -3, 0, -1]);
export const ana_4 = scrambled('It is unbearable.', [4, -2, 5, 0, -3, 1, -6]);
export const ana = scrambled('Tether, or awe. There are two.', [3, -1, 4, 0, -5, 2]);

/** Silence, which a line plays to end the voice before it. */
export const sil = () => silence(0.5);
