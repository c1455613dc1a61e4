import type { Recipe } from '../../order';
import { fadeOut, filter, gainOf, mix, seconds } from '../sound/filters';
import { finish } from '../sound/finish';
import { reverberate, rooms, type Stereo } from '../sound/room';
import { band } from './band';
import { perform } from './performance';
import type { Score } from './score';

/** Has the band play a piece, and returns the recipe that records it. */
export const play = (score: Score): Recipe => {
  return () => finish(record(score), 'music');
};

export function record(score: Score): Stereo {
  const { parts, length } = perform(score);
  const total = seconds(length + 6);
  const direct: Stereo = [new Float32Array(total), new Float32Array(total)];
  const toRoom: Stereo = [new Float32Array(total), new Float32Array(total)];
  const seats = [...parts.keys()].map((name) => band[name].seat);
  const middle = (Math.min(...seats) + Math.max(...seats)) / 2;
  for (const [name, notes] of parts) {
    const player = band[name];
    const part = new Float32Array(total);
    player.instrument.play(notes, part);
    const gain = gainOf(player.gain);
    const angle = ((player.seat - middle + 1) * Math.PI) / 4;
    mix(direct[0], part, 0, gain * Math.cos(angle) * Math.SQRT2);
    mix(direct[1], part, 0, gain * Math.sin(angle) * Math.SQRT2);
    // The walls answer first where one sits, and later to whoever sits far back.
    const late = seconds(0.01 * player.far);
    mix(toRoom[0], part, late, gain * player.far * Math.cos(angle));
    mix(toRoom[1], part, late, gain * player.far * Math.sin(angle));
  }
  toRoom.forEach((sound, side) => {
    const answer = reverberate(sound, rooms[score.room]);
    mix(direct[side]!, answer[0], 0, 1.2);
    mix(direct[1 - side]!, answer[1], 0, 0.75);
  });
  for (const side of direct) filter(filter(side, 'shelfHigh', 3200, 0.6, 4), 'shelfHigh', 7500, 0.7, 3.5);
  return ride(direct).map((side) => intoItself(side, seconds(length))) as Stereo;
}

/**
 * It stops where the next bar would begin, for there it begins again. What still rings then is damped, and goes on so softly that
 * nobody wonders at it who hears the piece begin for the first time.
 */
function intoItself(sound: Float32Array, length: number) {
  const round = sound.slice(0, length);
  mix(round, sound.subarray(length), 0, 0.2);
  const soft = seconds(0.03);
  for (let i = 0; i < soft; i++) round[i]! *= 0.5 - 0.5 * Math.cos((Math.PI * i) / soft);
  return fadeOut(round, 0.03);
}

/** A hand on the fader: soft passages come a little forward, loud ones a little back, slowly enough to keep their shape. */
function ride(sound: Stereo): Stereo {
  const step = seconds(0.1);
  const levels = Array.from({ length: Math.ceil(sound[0].length / step) }, (_, i) => {
    let sum = 1e-7 * step;
    for (const side of sound) for (const x of side.subarray(i * step, (i + 1) * step)) sum += x * x;
    return sum / step;
  });
  const around = levels.map((_, i) => {
    const near = levels.slice(Math.max(0, i - 25), i + 25);
    return near.reduce((a, b) => a + b) / near.length;
  });
  const typical = around.toSorted((a, b) => a - b)[Math.floor(around.length * 0.6)]!;
  const gains = around.map((level) => (typical / Math.max(level, typical / 100)) ** 0.18);
  return sound.map((side) =>
    side.map((x, i) => {
      const place = i / step;
      const index = Math.min(Math.floor(place), gains.length - 2);
      return x * (gains[index]! + (gains[index + 1]! - gains[index]!) * Math.min(1, place - index));
    }),
  ) as Stereo;
}
