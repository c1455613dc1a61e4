/*
 * Gathers the c3 scenes themselves, structure and English text together, as whole modules keyed by
 * file path.
 */
import type { Story } from '../words';

/**
 * Each ? stands for exactly one character, so c3_010.ts would match while c3_010.de.ts would not,
 * which keeps the translations out. There is no import option here: scenes are named exports, as
 * c1_010 is in its own file, so each value is a record from export name to story.
 */
export const scenes = import.meta.glob<Record<string, Story>>('../c3/c?_???.ts', { eager: true });
