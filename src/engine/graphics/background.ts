import { Bg } from '../../data/bg';
import type { BgRecord } from '../../data/records';
import { ResourceFinder } from '../utils/resource_finder';
import { byId } from '../utils/utils';
import { BgTransition } from './bg_transition';

/** The picture behind the story: remembers which one is shown. */
export const Background = {
  currentBg: null as BgRecord | null,

  /** Tells whether the background changed. An absent record leaves it as it is. */
  set(bg: BgRecord | null | undefined, instant = false): boolean {
    if (bg === undefined || bg === Background.currentBg) return false;
    Background.currentBg = bg;
    BgTransition.do(bg, instant);
    byId('convo-text-bg').classList.toggle('bare', bg?.bare ?? false);
    return true;
  },

  clear() {
    Background.set(Bg.NONE, true);
  },

  getTransitionDuration: (bg: BgRecord): number => BgTransition.getDuration(bg.transition),

  getSavegameData: (): string | null => Background.currentBg?.ID ?? null,

  setLoadgameData(ID: string | null) {
    Background.set(ResourceFinder.getResourceByID<BgRecord>(Bg, ID), true);
  },
};
