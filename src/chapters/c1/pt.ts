export { default as c1_010 } from './c1_010.pt';
export { default as c1_020 } from './c1_020.pt';
export { default as c1_030 } from './c1_030.pt';
export { default as c1_040 } from './c1_040.pt';
export { default as c1_050 } from './c1_050.pt';
export { default as c1_060 } from './c1_060.pt';
export { default as c1_070 } from './c1_070.pt';
export { default as c1_080 } from './c1_080.pt';
export { default as c1_090 } from './c1_090.pt';
export { default as c1_100 } from './c1_100.pt';
export { default as c1_110 } from './c1_110.pt';
export { default as c1_120 } from './c1_120.pt';
export { default as c1_130 } from './c1_130.pt';
export { default as c1_140 } from './c1_140.pt';
/**
 * Node 0 of the English c1_tbc has no text and there are no pc nodes, so Portuguese has nothing to
 * add. Should that node ever gain words, these empty maps would no longer cover it.
 */
export const c1_tbc = { npc: {}, pc: {} }; // a picture without words
