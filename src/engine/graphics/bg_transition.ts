/*
 * Hands the pictures of a background to two layers, which swap them on the page. Both get the same
 * transition, but each its own path in the current language. `init` has to run first: until then
 * the layers are undefined and `do` changes nothing on the page. `getDuration` starts nothing and
 * reads from the styles how long a transition lasts.
 */
import type { BgRecord } from '../../data/records';
import { type BgTranRecord, BgTranData } from '../../data/transitions';
import { Language } from '../utils/language';
import { StyleDurations } from '../utils/style_durations';
import { byId } from '../utils/utils';
import { BgTransitionLayer } from './bg_transition_layer';
import { CharDisplay } from './char_display';

/** Turns a background record into pictures, one behind the portraits and one in front of them. */
export const BgTransition = {
  baseLayer: undefined as BgTransitionLayer | undefined,
  topLayer: undefined as BgTransitionLayer | undefined,

  init() {
    const firstClone = document.querySelector<HTMLElement>('.bg-tran-clone')!;
    // The back layer alone reports what it shows, so the light on the portraits follows the place
    // and not the picture in front.
    BgTransition.baseLayer = new BgTransitionLayer(byId('bg-img-layer-back'), firstClone, CharDisplay.standIn);
    BgTransition.topLayer = new BgTransitionLayer(byId('bg-img-layer-front'), byId('bg-img-layer-front-clone'));
  },

  do(bg: BgRecord | null | undefined, instant = false) {
    if (!bg) return;
    const transition = instant ? BgTranData.INSTANT : bg.transition;
    BgTransition.baseLayer?.doTransition(transition, getImagePath(bg, 'baseLayer'));
    BgTransition.topLayer?.doTransition(transition, getImagePath(bg, 'topLayer'));
  },

  /** How long the text waits, in ms. */
  getDuration(transition: BgTranRecord = BgTranData.INSTANT): number {
    const { oldBgClass, newBgClass, durationInfoOverride } = transition;
    // The longer animation counts: 400 and 700 ms give 700. An override wins even if it is 0.
    return durationInfoOverride ?? Math.max(getLength(oldBgClass), getLength(newBgClass));
  },
};

function getLength(className?: string): number {
  return className ? StyleDurations.getAnimationDurationMs(`.${className}`) : 0;
}

function getImagePath(bg: BgRecord, layer: 'baseLayer' | 'topLayer'): string | undefined {
  const language = Language.getSelectorString(Language.CURRENT);
  const translated = bg.translated?.[layer];
  // Undefined makes the layer fall back on the picture of `Bg.NONE`, so the one before doesn't
  // stay.
  return language === 'en' || !translated ? bg[layer] : translated[language];
}
