/** The chapter's modules in the order of play, for whoever writes them; `chapters.ts` takes the list in then. */
export const modules = [
  'c4_010', 'c4_015', 'c4_017', 'c4_020', 'c4_030', 'c4_040', 'c4_045', 'c4_050', 'c4_060', 'c4_063',
  'c4_065', 'c4_067', 'c4_070', 'c4_080', 'c4_090', 'c4_100', 'c4_105', 'c4_110', 'c4_120', 'c4_130',
  'c4_tbc',
];
