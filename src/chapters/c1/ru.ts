export const c1_tbc = { npc: {}, pc: {} }; // a picture without words
