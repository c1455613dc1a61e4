import { portrait } from '../../kit/figure/figure';
import { fisher, fisherMoods } from '../../kit/people/fisher';

export const fisher_st = portrait(fisher(), fisherMoods.calm);
export const fisher_st_smile = portrait(fisher(), fisherMoods.smile);
