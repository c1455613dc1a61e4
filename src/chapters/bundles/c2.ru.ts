/*
 * Collects the Russian wording of chapter c2 into one record, keyed by file path.
 */
import type { Wording } from '../registration';

/**
 * A new scene file is picked up by its name alone; one that lacks the .ru.ts ending is left out
 * without an error.
 */
export const scenes = import.meta.glob<Wording>('../c2/*.ru.ts', { eager: true, import: 'default' });
