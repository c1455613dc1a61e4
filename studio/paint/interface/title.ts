/*
 * Puts the kit's title mark on a wide cutout.
 */
import { cutout } from '../kit/cutout';
import { title } from '../kit/mark';

export const qz_logo = cutout(title, { size: { width: 1800, height: 540 }, kept: 0.5 });
