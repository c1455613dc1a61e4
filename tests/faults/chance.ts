import { randomNumbers } from '../../src/engine/testing/random_numbers';

const seed = Number(process.env.KESTRUNE_SEED ?? (Date.now() % 1_000_000) + 1);

/** Falls another way in each run. What a failed test prints first brings the same chances again. */
export const chance = randomNumbers(seed);

console.log(`KESTRUNE_SEED=${seed}`);
