/** The chapter's modules in the order of play, for whoever writes them; `chapters.ts` takes the list in then. */
export const modules = [
  'c5_010', 'c5_011', 'c5_015', 'c5_016', 'c5_017', 'c5_020', 'c5_030', 'c5_040', 'c5_041', 'c5_050',
  'c5_055', 'c5_060', 'c5_070', 'c5_071', 'c5_075', 'c5_080', 'c5_085', 'c5_086', 'c5_087', 'c5_090',
  'c5_095', 'c5_100', 'c5_105', 'c5_106', 'c5_110', 'c5_111', 'c5_115', 'c5_120',
];
