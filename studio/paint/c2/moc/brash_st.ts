import { portrait } from '../../kit/figure/figure';
import { brash, looks } from '../../kit/people/brash';

// He mostly stands on the left, but a head with such an eye can't be turned over.
const shown = (look: (typeof looks)[keyof typeof looks]) => portrait(brash(look), { ...look.mood, gaze: [0.45, 0] });
export const brash_st = shown(looks.grin);
export const brash_st_frown = shown(looks.frown);
export const brash_st_scowl = shown(looks.scowl);
export const brash_st_smile = shown(looks.smile);
