/*
 * Collects the Italian wording of chapter c1 into one record, keyed by file path.
 */
import type { Wording } from '../registration';

/**
 * Eager loading makes each value the wording itself, not a promise, so '../c1/c1_010.it.ts' maps
 * straight to that scene's default export.
 */
export const scenes = import.meta.glob<Wording>('../c1/*.it.ts', { eager: true, import: 'default' });
