/*
 * Pairs a pose with a mood twice, for the fisher's calm and his smiling portrait.
 */
import { portrait } from '../../kit/figure/figure';
import { confiding, fisher, fisherMoods, sharing } from '../../kit/people/fisher';

export const fisher_st = portrait(fisher(confiding), fisherMoods.calm);
export const fisher_st_smile = portrait(fisher(sharing), fisherMoods.smile);
