/*
 * Keeps a flag and the `grayscale` class on the graphics frame in step by changing both in one
 * helper, which actions and loading share. Effect names other than the two handled change nothing.
 */
import { byId } from '../utils/utils';

/** Drains the picture of its colours, until something clears the effect. */
export const EffectAction = {
  grayscaleActive: false,

  do({ effectName }: { effectName: string }) {
    if (effectName === 'gray') setGrayscale(true);
    else if (effectName === 'clear') EffectAction.removeAll();
  },

  removeAll() {
    setGrayscale(false);
  },

  getSavegameData: (): string => (EffectAction.grayscaleActive ? 'gray' : ''),

  // Anything but `gray` switches the effect off, a missing value included.
  setLoadgameData(data: unknown) {
    setGrayscale(data === 'gray');
  },
};

function setGrayscale(isOn: boolean) {
  EffectAction.grayscaleActive = isOn;
  byId('game-graphics-frame').classList.toggle('grayscale', isOn);
}
