/** The chapter's modules in the order of play. Saves count them, so one that is out keeps its place for good. */
export const modules: string[] = [
  'c2_010',
  'c2_015',
  'c2_020',
  'c2_030',
  'c2_040',
  'c2_050',
  'c2_060',
  'c2_070',
  'c2_080',
  'c2_tbc',
];
