import { rush } from '../../kit/rush';
import { backdrop } from '../../kit/scene';
import { put } from '../../kit/sheet';
import { tombCeiling, tombRoom } from '../../kit/tomb';

const dark = '#50646c';

export const ruin_room = backdrop({ dark, stage: tombRoom() });

/** Somebody is thrown about, and the room with him. */
export const ruin_room_blur = rush(
  backdrop({ dark, stage: put({ x: 960, y: 420, turn: -9, scale: 1.3 }, put({ x: -960, y: -420 }, tombRoom())) }),
  [1180, 330],
  90,
  undefined,
  0.2,
);

export const ruin_ceiling = backdrop({ dark, stage: tombCeiling() });
