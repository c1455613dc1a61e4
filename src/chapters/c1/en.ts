export { c1_tbc } from './c1_tbc';
