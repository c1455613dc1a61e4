/*
 * Collects the Russian wording of chapter c1 into one record, keyed by file path.
 */
import type { Wording } from '../registration';

/**
 * The pattern has to stay a string literal, because Vite expands it at build time and can't follow
 * a variable.
 */
export const scenes = import.meta.glob<Wording>('../c1/*.ru.ts', { eager: true, import: 'default' });
