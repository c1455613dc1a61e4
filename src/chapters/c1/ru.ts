export { default as c1_010 } from './c1_010.ru';
export { default as c1_020 } from './c1_020.ru';
export { default as c1_030 } from './c1_030.ru';
export { default as c1_040 } from './c1_040.ru';
export { default as c1_050 } from './c1_050.ru';
export { default as c1_060 } from './c1_060.ru';
/**
 * Both maps are present though empty, so a lookup by number gives undefined instead of throwing on
 * a missing map.
 */
export const c1_tbc = { npc: {}, pc: {} }; // a picture without words
