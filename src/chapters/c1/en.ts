export { c1_010 } from './c1_010';
export { c1_020 } from './c1_020';
export { c1_030 } from './c1_030';
export { c1_tbc } from './c1_tbc';
