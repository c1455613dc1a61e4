import { ritualChamber } from '../../kit/lair';
import { trappedBoy } from '../../kit/people/raze_trapped';
import { backdrop } from '../../kit/scene';
import { put } from '../../kit/sheet';

// He has left a door open, for once.

export const trap_door = backdrop({
  dark: '#6c5078',
  stage: [put({ x: -16, y: -90, scale: 1.08 }, ritualChamber(true, trappedBoy))],
});
