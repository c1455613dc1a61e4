import { basename } from 'node:path';
import type { Note } from '../instruments/instrument';
import type { Order } from '../../order';
import { fadeOut, mix, seconds } from '../sound/filters';
import { finish } from '../sound/finish';
import { reverberate, rooms } from '../sound/room';
import { type Figure, figures, stranger } from './figures';
import { inTune, speak } from './speech';

/** Time to draw breath, or to raise the bow, before the first note is due. */
const BREATH = 0.05;
/** Seconds that the room may go on after the last note: the next line is being read by then. A curt word gets less. */
const ECHO = { parlour: 0.35, hall: 0.8 };

/** Plays an English line on the instrument of the figure who says it. */
export default function voice(text: string, { out }: Order): Promise<Uint8Array> {
  const file = basename(out, '.ogg');
  const speakers = file.split('_').filter((name) => name in figures);
  const sound = new Float32Array(seconds(5));
  let end = 0;
  for (const [i, name] of (speakers.length ? speakers : ['']).entries()) {
    const figure = figures[name] ?? stranger;
    const notes = notesOf(file, text, figure, i * 0.13);
    figure.plays.play(notes, sound);
    end = Math.max(end, ...notes.map(({ at, length }) => at + length));
  }
  const place = file.includes('memory') ? 'hall' : 'parlour';
  const echo = ECHO[place] * Math.min(1, 0.35 + end / 2);
  const line = sound.subarray(0, seconds(end + echo));
  const [room] = reverberate([line], rooms[place]);
  mix(line, room, 0, place === 'hall' ? 1.3 : 0.5);
  return finish([fadeOut(line, echo)], 'voice');
}

function notesOf(file: string, text: string, figure: Figure, late: number): Note[] {
  const notes = file.startsWith('cry')
    ? sob(figure)
    : /laugh/.test(file)
      ? laugh(file, figure)
      : speak(file, text, figure);
  return notes.map((note) => ({ ...note, at: note.at + late + BREATH }));
}

/** Short breaths that tumble down, gather themselves, and tumble again. */
function laugh(file: string, { range: [low, high] }: Figure): Note[] {
  const again = Number(/\d+$/.exec(file)?.[0] ?? 1) % 2;
  const heights = again ? [0.75, 0.8, 0.65, 0.5, 0.4, 0.7, 0.5, 0.3] : [0.5, 0.7, 0.9, 0.7, 0.55, 0.4, 0.25];
  let at = 0.02;
  return heights.map((height, i) => {
    const note = { at, length: 0.085, pitch: inTune(low + height * (high - low)), loud: 0.85 - i * 0.06 };
    at += i === 4 ? 0.3 : 0.15 + i * 0.008;
    return note;
  });
}

/** Breath caught three times, then let go in one long fall. */
function sob({ range: [low, high] }: Figure): Note[] {
  const top = inTune(high - 4);
  const next = inTune(top + 3);
  return [
    { at: 0.02, length: 0.12, pitch: inTune(top - 5), loud: 0.3 },
    { at: 0.18, length: 0.12, pitch: inTune(top - 2), loud: 0.36 },
    { at: 0.36, length: 0.13, pitch: top, loud: 0.45 },
    { at: 0.56, length: 0.3, pitch: next, loud: 0.55, leads: true },
    { at: 0.86, length: 0.56, pitch: next, from: next, to: inTune(low + 6), loud: 0.4 },
  ];
}
