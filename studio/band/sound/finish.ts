import { OggVorbisDecoder } from '@wasm-audio-decoders/ogg-vorbis';
import { createOggEncoder } from 'wasm-media-encoders';
import { filter, gainOf, RATE, seconds } from './filters';
import { loudness, truePeak } from './measure';

/** What every sound of a kind keeps to. Loudness in LUFS, quality as Ogg Vorbis counts it. */
const KINDS = {
  music: { loudness: -23, quality: 2.5 },
  voice: { loudness: -18, quality: 0 },
  effect: { loudness: -18, quality: 2 },
  interface: { loudness: -22, quality: 2 },
};
export type Kind = keyof typeof KINDS;
type Channels = Float32Array[];

const PEAK = -1;

/** Brings a sound to the loudness of its kind, lets it begin and end in silence, and packs it as Ogg Vorbis. */
export async function finish(sound: Channels, kind: Kind): Promise<Uint8Array> {
  // Music begins again where it ends, so each of its moments counts.
  const trimmed = kind === 'music' ? sound : trim(sound);
  let faults: string[] = [];
  // Packing moves the peaks a little, and smears what follows over a silent start: a sound that fails by it gets more room, and is
  // packed more finely.
  for (const [attempt, headroom] of [1.2, 2.4, 4].entries()) {
    const packed = await pack(level(trimmed, kind, headroom), KINDS[kind].quality + 1.5 * attempt);
    faults = faultsOf(await unpack(packed), kind);
    if (!faults.length) return packed;
  }
  throw new Error(faults.join(' '));
}

/** A file in which nothing sounds. */
export const silence = (time: number) => pack([new Float32Array(seconds(time))], 0);

/** What is wrong with a finished sound, in words. */
export function faultsOf(sound: Channels, kind: Kind): string[] {
  const faults: string[] = [];
  const { value, leeway } = heard(sound, kind);
  const target = KINDS[kind].loudness;
  const peak = truePeak(sound);
  // A short knock is all peak: where the limit holds it down, it may stay soft.
  const heldDown = value < target && leeway > 1 && peak > PEAK - 1.5;
  if (Math.abs(value - target) > leeway && !heldDown)
    faults.push(`It is at ${value.toFixed(1)} LUFS, ${kind} belongs at ${target}.`);
  if (peak > PEAK) faults.push(`Its peaks reach ${peak.toFixed(2)} dB, the limit is ${PEAK}.`);
  const [start, end] = edges(sound);
  if (start > -50) faults.push(`It begins with a click (${start.toFixed(0)} dB).`);
  if (end > -50) faults.push(`It ends with a click (${end.toFixed(0)} dB).`);
  return faults;
}

/** The loudness that counts: of a whole piece of music, and of the loudest moment of everything else. */
export function heard(sound: Channels, kind: Kind) {
  const { whole, loudest } = loudness(sound);
  return kind === 'music' ? { value: whole, leeway: 1 } : { value: loudest, leeway: 3 };
}

/** How loud the first and the last two milliseconds are, in decibels. */
export const edges = (sound: Channels) =>
  [highest(sound, 0, seconds(0.002)), highest(sound, -seconds(0.002))].map((x) => 20 * Math.log10(x + 1e-9)) as [
    number,
    number,
  ];

function highest(sound: Channels, from: number, to?: number): number {
  let result = 0;
  for (const channel of sound) for (const x of channel.subarray(from, to)) result = Math.max(result, Math.abs(x));
  return result;
}

/** Cuts what nobody hears at both ends, and softens the cuts. */
function trim(sound: Channels): Channels {
  const floor = highest(sound, 0) * gainOf(-58);
  const loud = (i: number) => sound.some((channel) => Math.abs(channel[i]!) > floor);
  let start = 0;
  let end = sound[0]!.length - 1;
  while (start < end && !loud(start)) start++;
  while (end > start && !loud(end)) end--;
  const [lead, fade] = [seconds(0.02), seconds(Math.min(0.25, (end - start) / RATE / 4))];
  const length = lead + end + 1 - start;
  return sound.map((channel) => {
    const result = new Float32Array(length + lead);
    for (let i = 0; i < length; i++) {
      const ease = Math.min(1, i / lead, (length - i) / fade);
      result[i] = (channel[start + i - lead] ?? 0) * ease * ease * (3 - 2 * ease);
    }
    return result;
  });
}

function level(sound: Channels, kind: Kind, headroom: number): Channels {
  const clean = sound.map((channel) => filter(channel.slice(), 'high', kind === 'music' ? 32 : 45));
  let gain = 1;
  let result = clean;
  for (let attempt = 0; attempt < 4; attempt++) {
    const missing = KINDS[kind].loudness - heard(result, kind).value;
    if (Math.abs(missing) < 0.05) break;
    gain *= gainOf(missing);
    result = limit(
      clean.map((channel) => channel.map((x) => x * gain)),
      gainOf(PEAK - headroom),
    );
  }
  return result;
}

/** Turns the sound down around peaks that would pass the limit, in place, early and softly enough not to be noticed. */
function limit(sound: Channels, ceiling: number): Channels {
  const length = sound[0]!.length;
  const reach = seconds(0.004);
  const needed = new Float32Array(length).fill(1);
  for (const channel of sound)
    for (let i = 0; i < length; i++) needed[i] = Math.min(needed[i]!, ceiling / (Math.abs(channel[i]!) + 1e-9));
  if (needed.every((gain) => gain === 1)) return sound;

  const held = needed.slice();
  for (let i = 0; i < length; i++)
    if (needed[i]! < 1)
      for (let j = Math.max(0, i - reach); j < Math.min(length, i + reach); j++)
        held[j] = Math.min(held[j]!, needed[i]!);
  const release = Math.exp(-1 / seconds(0.06));
  for (let i = 1; i < held.length; i++) held[i] = Math.min(held[i]!, 1 - (1 - held[i - 1]!) * release);
  let sum = reach;
  for (let i = 0; i < length; i++) {
    sum += held[i]! - (i < reach ? 1 : held[i - reach]!);
    const gain = Math.fround(sum / reach);
    for (const channel of sound) channel[i]! *= gain;
  }
  return sound;
}

const encoder = createOggEncoder();
const decoder = new OggVorbisDecoder();

async function pack(sound: Channels, vbrQuality: number): Promise<Uint8Array> {
  const ogg = await encoder;
  ogg.configure({ channels: sound.length as 1 | 2, sampleRate: RATE, vbrQuality, oggSerialNo: 1 });
  const pieces: Uint8Array[] = [];
  const step = RATE * 5;
  for (let i = 0; i < sound[0]!.length; i += step)
    pieces.push(ogg.encode(sound.map((channel) => channel.subarray(i, i + step))).slice());
  pieces.push(ogg.finalize().slice());
  return Buffer.concat(pieces);
}

export async function unpack(packed: Uint8Array): Promise<Channels> {
  await decoder.ready;
  await decoder.reset();
  return (await decoder.decodeFile(packed)).channelData;
}
