/*
 * Gives four music tracks fixed records, each pairing a short ID with its ogg path, so that code
 * can name a track by constant.
 */
import type { MusicRecord } from '../../data/records';

export const LONE_HARVEST: MusicRecord = { ID: 'LHA', filePath: 'chapters/c2/ogg/music/lone_harvest.ogg' };
export const DARK_FOG: MusicRecord = { ID: 'DF', filePath: 'chapters/c2/ogg/music/dark_fog.ogg' };
export const EVENING_HARP: MusicRecord = { ID: 'EH', filePath: 'chapters/c2/ogg/music/evening_fall_harp.ogg' };
export const VANISHING: MusicRecord = { ID: 'V', filePath: 'chapters/c2/ogg/music/vanishing.ogg' };
