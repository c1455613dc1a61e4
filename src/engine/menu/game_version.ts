import { byId } from '../utils/utils';

/** The version that the main menu shows. */
export const GameVersion = {
  /** Major x 10000 + minor x 100 + patch. */
  CURRENT: 10100,

  init() {
    byId('version-number').textContent = GameVersion.getLabel(GameVersion.CURRENT);
  },

  getLabel(version: number): string {
    const twoDigits = (part: number) => String(Math.floor(part) % 100).padStart(2, '0');
    return `v${Math.floor(version / 10000)}.${twoDigits(version / 100)}.${twoDigits(version)}`;
  },
};
