/** The chapter's modules in the order of play. Saves count them, so one that is out keeps its place for good. */
export const modules: string[] = [
  'c3_010',
  'c3_020',
  'c3_025',
  'c3_030',
  'c3_040',
  'c3_045',
  'c3_047',
  'c3_050',
  'c3_055',
  'c3_060',
  'c3_070',
  'c3_075',
  'c3_080',
  'c3_085',
  'c3_090',
  'c3_tbc',
];
