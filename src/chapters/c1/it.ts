export { default as c1_010 } from './c1_010.it';
export { default as c1_020 } from './c1_020.it';
export { default as c1_030 } from './c1_030.it';
export { default as c1_040 } from './c1_040.it';
export const c1_tbc = { npc: {}, pc: {} }; // a picture without words
