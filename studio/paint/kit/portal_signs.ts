import { portalWheels } from '../../../src/data/portal_wheels';
import { oval } from './cut';

/**
 * The eight signs on the wheels of a portal, as the game numbers them from 1: the moon, the trident, the hanged man, the
 * broken ring, the tentacle, the eye, the horn and the flame. Each is a path of bare strokes for `pen`, around 0 and some
 * 100 wide and high.
 */
export const wheelSigns: readonly string[] = [
  `M16-48A48 48 0 1 0 16 48A72 72 0 0 1 16-48Z${oval(34, 0, 7)}`,
  'M0 50V-50M-38-44V-24Q-38 6 0 6Q38 6 38-24V-44M-20 30H20',
  `M-50 50H-20M-36 50V-48H28M-36-22L-12-48M16-48V-32${oval(16, -21, 10)}M16-11V18M16-6L2 14M16-6L30 14M16 18L6 44M16 18L26 44`,
  'M22-38A44 44 0 1 0 22 38M40-34A46 46 0 0 1 40 34',
  `M-46 50C-44 14 10 14 14-12C16-28-2-30-4-18M-4 50C4 30 48 20 44-16C40-58-28-56-28-18C-28 4-2 2-4-18${oval(12, 43, 5)}${oval(36, 28, 5)}${oval(53, 6, 5)}${oval(51, -22, 5)}`,
  `M-50 6Q0-42 50 6Q0 48-50 6Z${oval(0, 5, 15)}M0-4V14M0-30V-50M-26-26L-36-44M26-26L36-44`,
  'M-52 12Q18 12 46-52Q64 44-20 52ZM-28 13Q-8 24 4 50',
  'M0 50C-46 44-40 4-18-10C-16 4-10 6-6 8C-14-22 4-36 8-52C12-28 40-8 32 22C29 40 16 49 0 50ZM2 50C-14 38-2 26 6 14C10 28 20 38 2 50',
];

/** Those that a child begs her to remember, in their order: they open the portal. */
export const portalSigns = [...portalWheels.right].map((number) => wheelSigns[Number(number) - 1]!);
