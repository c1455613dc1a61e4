/*
 * Lists the music tracks of the chapter as records that pair a short ID with the path of an ogg
 * file. The IDs differ from one another within this list; nothing here loads or plays a sound.
 */
import type { MusicRecord } from '../../data/records';

/**
 * Null and not a record, so code that takes it must check before it reads filePath.
 */
export const NONE = null;
export const THUNDERBIRD: MusicRecord = { ID: 'TB', filePath: 'chapters/c1/ogg/music/thunderbird.ogg' };
export const SING_PERV: MusicRecord = { ID: 'SP', filePath: 'chapters/c1/ogg/music/a_singular_perversion.ogg' };
export const DARK_TIMES: MusicRecord = { ID: 'DT', filePath: 'chapters/c1/ogg/music/dark_times.ogg' };
export const ARCADIA: MusicRecord = { ID: 'A', filePath: 'chapters/c1/ogg/music/arcadia.ogg' };
export const FROST_WALTZ: MusicRecord = { ID: 'FW', filePath: 'chapters/c1/ogg/music/frost_waltz.ogg' };
export const EARTH: MusicRecord = { ID: 'E', filePath: 'chapters/c1/ogg/music/earth_prelude.ogg' };
export const SOARING: MusicRecord = { ID: 'S', filePath: 'chapters/c1/ogg/music/soaring.ogg' };
export const CRISIS: MusicRecord = { ID: 'C', filePath: 'chapters/c1/ogg/music/crisis.ogg' };
export const UNDEAD: MusicRecord = { ID: 'U', filePath: 'chapters/c1/ogg/music/halls_of_the_undead.ogg' };
export const LASTING_HOPE: MusicRecord = { ID: 'LH', filePath: 'chapters/c1/ogg/music/lasting_hope.ogg' };
