/** The scenes in the order in which players have them. Saves count them, so new ones come only after the last. */
export const published = Object.entries({
  c1: '010 020 030 040 050 060 070 080 090 100 110 120 130 140',
  c2: '010 015 020 030 040 050 060 070 080',
  c3: '010 020 025 030 040 045 047 050 055 060 070 075 080 085 090',
  c4: '010 015 017 020 030 040 045 050 060 063 065 067 070 080 090 100 105 110 120 130',
  c5: '010 011 015 016 017 020 030 040 041 050 055 060 070 071 075 080 085 086 087 090 095 100 105 106 110 111 115 120',
}).flatMap(([chapter, scenes]) => scenes.split(' ').map((scene) => `${chapter}_${scene}`));
