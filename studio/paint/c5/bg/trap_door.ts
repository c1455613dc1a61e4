import { ritualChamber, trap } from '../../kit/lair';
import { trappedBoy } from '../../kit/people/raze_trapped';
import { backdrop } from '../../kit/scene';
import { put } from '../../kit/sheet';

// He has left a door open, for once.

export const trap_door = backdrop({
  dark: '#6c5078',
  stage: [
    put({ x: 90, y: -110, scale: 1.2 }, ritualChamber(true, put({ x: 1120, y: 800, scale: 1.1 }, trap(trappedBoy)))),
  ],
});
