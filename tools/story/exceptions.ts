/** Modules whose translations are still being written. Where one is missing, play shows the English. */
export const inTranslation: string[] = [];

/** What the story means to do although the checks complain: each fault as they print it, and the reason. */
export const intended: Record<string, string> = {
  'c1_040 n28: no way of playing leads here': 'every road shows the recipe first; the line keeps its number',
  'c3_045 n13: no way of playing leads here': 'the questions before it leave none over; the line keeps its number',
  'c3_045 a49 de: is left out': 'the German answers beside it say the same',
  'c2_050 n103 de: is 130 characters long; 120 fit': 'it fills its box, and returns word for word in chapters 4 and 5',
  'c5_041 n33: its last link has a condition, so it may lead nowhere': 'the portal game ends only when it is solved',
};

/** Lines and answers, such as "c1_040 n28", that only whole games show to be out of reach, and the reason. */
export const outOfReach: Record<string, string> = {
  'c3_070 n27': 'whoever told Sir Brash of the poison has poured it out by then',
  'c3_070 n31': 'follows n27',
  'c3_070 n34': 'follows a24',
  'c3_070 n35': 'follows n34',
  'c3_070 a24': 'follows n31',
  'c5_075 n49': 'she wraps the amulet or Ari dies, never both; the line keeps its number',
};
