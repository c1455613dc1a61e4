import { ritualChamber, trap } from '../../kit/lair';
import { trappedBoy } from '../../kit/people/raze_trapped';
import { backdrop } from '../../kit/scene';
import { put } from '../../kit/sheet';

// He has left a door open, for once.

export const trap_door = backdrop({
  dark: '#6c5078',
  stage: [put({ x: 260, y: -190, scale: 1.34 }, ritualChamber(true, put({ x: 1120, y: 780 }, trap(trappedBoy))))],
});
