export { default as c1_010 } from './c1_010.ru';
export { default as c1_020 } from './c1_020.ru';
export { default as c1_030 } from './c1_030.ru';
export const c1_tbc = { npc: {}, pc: {} }; // a picture without words
