import { portrait } from '../../kit/figure/figure';
import { raze, razeLooks } from '../../kit/people/raze';

export const raze_st = portrait(raze(razeLooks.normal), {});
export const raze_st_frown = portrait(raze(razeLooks.frown), {});
export const raze_st_smile = portrait(raze(razeLooks.smile), {});
export const raze_st_naughty = portrait(raze(razeLooks.naughty), {});
export const raze_st_evil = portrait(raze(razeLooks.evil, { hell: true }), {});
export const raze_st_hand = portrait(raze(razeLooks.intent, { hand: true }), {});
