/*
 * Declares one music record: its ID and its ogg file's path.
 */
import type { MusicRecord } from '../../data/records';

export const FOR_THE_FALLEN: MusicRecord = { ID: 'FTF', filePath: 'chapters/c5/ogg/music/for_the_fallen.ogg' };
