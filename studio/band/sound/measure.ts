import { RATE, seconds } from './filters';

/** Samples in a tenth of a second. */
const STEP = seconds(0.1);

/** Loudness in LUFS of the whole (ITU-R BS.1770, gated) and of its loudest 400 ms. */
export function loudness(channels: Float32Array[]): { whole: number; loudest: number } {
  const power = channels.map(weighted);
  const blocks: number[] = [];
  for (let i = 0; i === 0 || (i + 4) * STEP <= channels[0]!.length; i++) {
    let sum = 0;
    for (const sums of power) sum += (sums[i + 4] ?? sums.at(-1)!) - sums[i]!;
    blocks.push(sum / (4 * STEP));
  }
  const audible = blocks.filter((mean) => lufs(mean) > -70);
  const gate = lufs(average(audible)) - 10;
  return { whole: lufs(average(audible.filter((mean) => lufs(mean) > gate))), loudest: lufs(Math.max(...blocks)) };
}

const lufs = (mean: number) => -0.691 + 10 * Math.log10(mean + 1e-12);
const average = (values: number[]) => (values.length ? values.reduce((a, b) => a + b) / values.length : 0);

/**
 * The sum of the squares up to each tenth of a second, and up to the end, weighted as ears weigh them: less bass, more of
 * what a head reflects.
 */
function weighted(sound: Float32Array): number[] {
  const shelf = Math.tan((Math.PI * 1681.974450955533) / RATE);
  const shelfQ = 0.7071752369554196;
  const high = 10 ** (3.999843853973347 / 20);
  const band = high ** 0.4996667741545416;
  const cut = Math.tan((Math.PI * 38.13547087602444) / RATE);
  const cutQ = 0.5003270373238773;
  const s0 = 1 + shelf / shelfQ + shelf * shelf;
  const c0 = 1 + cut / cutQ + cut * cut;
  const [b0, b1, b2] = [
    (high + (band * shelf) / shelfQ + shelf * shelf) / s0,
    (2 * (shelf * shelf - high)) / s0,
    (high - (band * shelf) / shelfQ + shelf * shelf) / s0,
  ];
  const [a1, a2] = [(2 * (shelf * shelf - 1)) / s0, (1 - shelf / shelfQ + shelf * shelf) / s0];
  const [d1, d2] = [(2 * (cut * cut - 1)) / c0, (1 - cut / cutQ + cut * cut) / c0];

  const sums: number[] = [];
  let [p, q, r, t, sum] = [0, 0, 0, 0, 0];
  for (let i = 0; i < sound.length; i++) {
    if (i % STEP === 0) sums.push(sum);
    const x = sound[i]!;
    const y = b0 * x + p;
    p = b1 * x - a1 * y + q;
    q = b2 * x - a2 * y;
    const z = y + r;
    r = -2 * y - d1 * z + t;
    t = y - d2 * z;
    sum += z * z;
  }
  return [...sums, sum];
}

const TAPS = 8;
/** For each quarter step between two samples, how much each neighbour counts. */
const between = [0.25, 0.5, 0.75].map((shift) =>
  Array.from({ length: TAPS * 2 }, (_, i) => {
    const x = i - TAPS + 1 - shift;
    return (Math.sin(Math.PI * x) / (Math.PI * x)) * Math.cos((Math.PI * x) / (TAPS * 2)) ** 2;
  }),
);

/** The highest point in decibels of the curve that a loudspeaker draws through the samples. */
export function truePeak(channels: Float32Array[]): number {
  let highest = 1e-9;
  for (const sound of channels) for (const x of sound) if (Math.abs(x) > highest) highest = Math.abs(x);
  const worthLook = highest * 0.7;
  for (const sound of channels) {
    for (let i = TAPS; i < sound.length - TAPS; i++) {
      if (Math.abs(sound[i]!) < worthLook && Math.abs(sound[i + 1]!) < worthLook) continue;
      for (const taps of between) {
        let sum = 0;
        for (let k = 0; k < taps.length; k++) sum += taps[k]! * sound[i - TAPS + 1 + k]!;
        if (Math.abs(sum) > highest) highest = Math.abs(sum);
      }
    }
  }
  return 20 * Math.log10(highest);
}
