export { default as c1_010 } from './c1_010.it';
export { default as c1_020 } from './c1_020.it';
export { default as c1_030 } from './c1_030.it';
export { default as c1_040 } from './c1_040.it';
export { default as c1_050 } from './c1_050.it';
export { default as c1_060 } from './c1_060.it';
export { default as c1_070 } from './c1_070.it';
export { default as c1_080 } from './c1_080.it';
export { default as c1_090 } from './c1_090.it';
export { default as c1_100 } from './c1_100.it';
export { default as c1_110 } from './c1_110.it';
export { default as c1_120 } from './c1_120.it';
export { default as c1_130 } from './c1_130.it';
export { default as c1_140 } from './c1_140.it';
/**
 * The English c1_tbc has one npc node whose text list is empty, and no pc nodes, so there is
 * nothing to put into Italian. The empty maps still give the last name in `modules` an export
 * here.
 */
export const c1_tbc = { npc: {}, pc: {} }; // a picture without words
