/*
 * Declares the chapter's music as plain records, each pairing a short ID with the path of an ogg
 * file; the IDs all differ, so no two tracks share one.
 */
import type { MusicRecord } from '../../data/records';

export const ICE_DEMON: MusicRecord = { ID: 'ID', filePath: 'chapters/c4/ogg/music/ice_demon.ogg' };
export const INNER_SANCTUM: MusicRecord = { ID: 'IS', filePath: 'chapters/c4/ogg/music/inner_sanctum.ogg' };
export const TRIO: MusicRecord = { ID: 'T', filePath: 'chapters/c4/ogg/music/trio_for_piano_cello_and_clarinet.ogg' };
export const BLUE_FEATHER: MusicRecord = { ID: 'BF', filePath: 'chapters/c4/ogg/music/blue_feather.ogg' };
export const AIR_PRELUDE: MusicRecord = { ID: 'AP', filePath: 'chapters/c4/ogg/music/air_prelude.ogg' };
