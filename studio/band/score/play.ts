import type { Recipe } from '../../order';
import { fadeOut, filter, filterOf, gainOf, mix, piecesOf, seconds } from '../sound/filters';
import { finish } from '../sound/finish';
import { reverberate, rooms, type Stereo } from '../sound/room';
import { band, type PlayerName } from './band';
import { type Lead, perform } from './performance';
import type { Score } from './score';

/** Has the band play a piece, and returns the recipe that records it. */
export const play = (score: Score): Recipe => {
  return () => finish(record(score), 'music');
};

export function record(score: Score): Stereo {
  const { parts, leads, length } = perform(score);
  const total = seconds(length + 6);
  const direct: Stereo = [new Float32Array(total), new Float32Array(total)];
  const toRoom: Stereo = [new Float32Array(total), new Float32Array(total)];
  const seats = [...parts.keys()].map((name) => band[name].seat);
  const middle = (Math.min(...seats) + Math.max(...seats)) / 2;
  const played = new Map<PlayerName, Float32Array>();
  for (const [name, notes] of parts) {
    const part = new Float32Array(total);
    band[name].instrument.play(notes, part);
    const gain = gainOf(band[name].gain);
    for (const [piece] of piecesOf(part)) for (let i = 0; i < piece.length; i++) piece[i]! *= gain;
    played.set(name, part);
  }
  stepBack(played, leads);
  for (const [name, part] of played) {
    const player = band[name];
    const angle = ((player.seat - middle + 1) * Math.PI) / 4;
    const sides = [Math.cos(angle), Math.sin(angle)];
    // The walls answer first where one sits, and later to whoever sits far back.
    const late = seconds(0.01 * player.far);
    for (const [piece, start] of piecesOf(part))
      sides.forEach((gain, side) => {
        mix(direct[side]!, piece, start, gain * Math.SQRT2);
        mix(toRoom[side]!, piece, start + late, gain * player.far);
      });
  }
  const answer = reverberate(toRoom, rooms[score.room], 0.625);
  direct.forEach((sound, side) => mix(sound, answer[side]!, 0, 1.2));
  for (const side of direct) filter(filter(side, 'shelfHigh', 3200, 0.6, 4), 'shelfHigh', 7500, 0.7, 3.5);
  return ride(direct).map((side) => intoItself(side, seconds(length))) as Stereo;
}

/** Tenths of a second, in which loudness is looked at. */
const STEP = seconds(0.1);
/** Decibels by which the tune stands out on a small speaker if nobody need step back, and how far the others go at most. */
const CLEAR = 5;
const FARTHEST = 4;

/**
 * Everybody hears who has the tune. Where a phone would bury it, those who pluck and strike step back for the phrase, and a
 * second singer half as far.
 */
export function stepBack(played: Map<PlayerName, Float32Array>, leads: Lead[]) {
  const small = new Map([...played].map(([name, part]) => [name, energyOf([part], phone())]));
  const steps = small.values().next().value!.length;
  const back = new Map([...played.keys()].map((name) => [name, new Float32Array(steps)]));
  for (const { player, from, until } of leads) {
    const tune = small.get(player)!;
    const phrase = Array.from({ length: Math.round((until - from) * 10) }, (_, i) => Math.round(from * 10) + i);
    const loudest = Math.max(...phrase.map((i) => tune[i]!));
    const sounding = phrase.filter((i) => tune[i]! > loudest / 100);
    const sum = (levels: Float32Array) => sounding.reduce((total, i) => total + levels[i]!, 0);
    const others = [...small].reduce((total, [name, levels]) => total + (name === player ? 0 : sum(levels)), 0);
    const lack = CLEAR - 10 * Math.log10(sum(tune) / others);
    // Not all the way, or every soloist would be equally bold.
    const decibels = -Math.min(FARTHEST, Math.max(0, lack) * 0.6);
    for (const [name, curve] of back)
      for (const i of phrase) curve[i] = name === player ? 0 : band[name].instrument.slurs ? decibels / 2 : decibels;
  }
  for (const [name, part] of played) follow(part, smooth(back.get(name)!, 5).map(gainOf));
}

/** What is left of a sound on a small speaker, piece by piece. */
function phone() {
  const [first, second] = [filterOf('high', 350), filterOf('high', 350)];
  const left = new Float32Array(STEP);
  return (piece: Float32Array) => second(first(piece, left.subarray(0, piece.length)));
}

/** How much sounds in each step. */
function energyOf(sides: Float32Array[], heard = (piece: Float32Array) => piece): Float32Array {
  const energy = new Float32Array(Math.ceil(sides[0]!.length / STEP)).fill(1e-7);
  for (const side of sides)
    for (const [piece, start] of piecesOf(side, STEP)) {
      let sum = 0;
      for (const x of heard(piece)) sum += x * x;
      energy[start / STEP]! += sum / STEP;
    }
  return energy;
}

/** Each value becomes the mean of those around it. */
const smooth = (values: Float32Array, reach: number) =>
  values.map((_, i) => {
    const near = values.subarray(Math.max(0, i - reach), i + reach);
    return near.reduce((a, b) => a + b) / near.length;
  });

/** Makes a sound louder and softer, step by step, in place. */
function follow(sound: Float32Array, gains: Float32Array) {
  for (const [piece, start] of piecesOf(sound, STEP)) {
    const from = gains[start / STEP]!;
    const rise = ((gains[start / STEP + 1] ?? from) - from) / STEP;
    for (let i = 0; i < piece.length; i++) piece[i]! *= from + rise * i;
  }
  return sound;
}

/**
 * It stops where the next bar would begin, for there it begins again. What still rings then is damped, and goes on so softly that
 * nobody wonders at it who hears the piece begin for the first time.
 */
function intoItself(sound: Float32Array, length: number) {
  const round = sound.subarray(0, length);
  mix(round, sound.subarray(length), 0, 0.2);
  const soft = seconds(0.03);
  for (let i = 0; i < soft; i++) round[i]! *= 0.5 - 0.5 * Math.cos((Math.PI * i) / soft);
  return fadeOut(round, 0.03);
}

/** A hand on the fader: soft passages come a little forward, loud ones a little back, slowly enough to keep their shape. */
function ride(sound: Stereo): Stereo {
  const around = smooth(energyOf(sound), 25);
  const typical = around.toSorted((a, b) => a - b)[Math.floor(around.length * 0.6)]!;
  const gains = around.map((level) => (typical / Math.max(level, typical / 100)) ** 0.09);
  return sound.map((side) => follow(side, gains)) as Stereo;
}
