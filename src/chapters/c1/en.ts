export { c1_010 } from './c1_010';
export { c1_tbc } from './c1_tbc';
