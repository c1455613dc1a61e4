/*
 * Collects the Portuguese wording of chapter c4 into one record, keyed by file path.
 */
import type { Wording } from '../registration';

/**
 * The keys are paths relative to this folder, so moving this module or the chapter folder changes
 * them as well as the pattern.
 */
export const scenes = import.meta.glob<Wording>('../c4/*.pt.ts', { eager: true, import: 'default' });
