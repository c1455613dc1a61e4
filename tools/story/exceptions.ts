/** Modules whose translations are still being written. Where one is missing, play shows the English. */
export const inTranslation = [
  'c1_050',
  'c1_060',
  'c1_070',
  'c1_080',
  'c1_090',
  'c1_100',
  'c1_110',
  'c1_120',
  'c1_130',
  'c1_140',
];

/** What the story means to do although the checks complain: each fault as they print it, and the reason. */
export const intended: Record<string, string> = {
  'c1_040 n28: no way of playing leads here': 'every road shows the recipe first; the line keeps its number',
};
