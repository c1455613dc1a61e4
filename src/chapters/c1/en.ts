export { c1_010 } from './c1_010';
export { c1_020 } from './c1_020';
export { c1_030 } from './c1_030';
export { c1_080 } from './c1_080';
export { c1_100 } from './c1_100';
export { c1_tbc } from './c1_tbc';
