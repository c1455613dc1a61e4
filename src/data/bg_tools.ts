import type { BgRecord } from './records';

/** What the catalogues derive records with. */
export const BgTools = {
  /** Lies over a grey version of a scene while the voice in the amulet speaks. */
  AMU_OVERLAY_PATH: 'chapters/c2/bg/amu_overlay.png',

  /** The same record under an ID of its own, and with these fields changed. */
  clone: <R extends { ID: string }>(record: R, ID: string, changes: Partial<R> = {}): R => ({
    ...record,
    ...changes,
    ID,
  }),

  /** A base image for each language beside English, whose short name takes the place of the asterisk. */
  inEveryTongue(path: string): BgRecord['translated'] {
    const inTongue = (tongue: string) => path.replace('*', tongue);
    return { baseLayer: { de: inTongue('de'), ru: inTongue('ru'), pt: inTongue('pt'), it: inTongue('it') } };
  },
};
