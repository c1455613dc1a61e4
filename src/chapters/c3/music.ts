/*
 * Pairs two of the chapter's music tracks with their IDs and ogg paths.
 */
import type { MusicRecord } from '../../data/records';

export const INTERLOPER: MusicRecord = { ID: 'I', filePath: 'chapters/c3/ogg/music/interloper.ogg' };
export const SMOKING_GUN: MusicRecord = { ID: 'SG', filePath: 'chapters/c3/ogg/music/smoking_gun.ogg' };
