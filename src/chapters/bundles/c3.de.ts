/*
 * Collects the German wording of chapter c3 into one record, keyed by file path.
 */
import type { Wording } from '../registration';

/**
 * Because only 'default' is imported, a matching file must put its wording in the default export;
 * named exports don't arrive here.
 */
export const scenes = import.meta.glob<Wording>('../c3/*.de.ts', { eager: true, import: 'default' });
