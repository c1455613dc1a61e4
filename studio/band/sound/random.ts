/** Chance that falls the same way again: a number from 0 to 1, drawn from a seed. */
export type Random = () => number;

export function randomFrom(seed: string): Random {
  let state = 2166136261;
  for (const char of seed) state = Math.imul(state ^ char.codePointAt(0)!, 16777619);
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

/** Spreads a random number evenly over -1 to 1. */
export const either = (random: Random) => random() * 2 - 1;

/** A wandering value around 0: neighbours resemble each other, as in a hand or a breath. */
export function drift(random: Random, inertia: number): () => number {
  const gain = Math.sqrt((1 - inertia * inertia) * 3);
  let value = either(random);
  return () => (value = value * inertia + gain * either(random) * Math.sqrt(1 / 3));
}
