/** Modules whose translations are still being written. Where one is missing, play shows the English. */
export const inTranslation: string[] = ['c2_010', 'c2_015', 'c2_020', 'c2_030', 'c2_040', 'c2_050', 'c2_060', 'c2_070', 'c2_080'];

/** What the story means to do although the checks complain: each fault as they print it, and the reason. */
export const intended: Record<string, string> = {
  'c1_040 n28: no way of playing leads here': 'every road shows the recipe first; the line keeps its number',
};

/** Lines and answers, such as "c1_040 n28", that only whole games show to be out of reach, and the reason. */
export const outOfReach: Record<string, string> = {};
