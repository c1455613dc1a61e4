/** The chapter's modules in the order of play. Saves count them, so one that is out keeps its place for good. */
export const modules: string[] = [
  'c1_010',
  'c1_020',
  'c1_030',
  'c1_040',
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
  'c1_tbc',
];
