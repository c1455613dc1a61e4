import { embers } from '../../kit/blaze';
import { lakeOfFire, spineBridge } from '../../kit/lair';
import { lamp } from '../../kit/light';
import { rush } from '../../kit/rush';
import { backdrop } from '../../kit/scene';

// It is the only way, it has ribs, and it breathes.

export const raze_inferno_bridge = backdrop({
  dark: '#7c5068',
  stage: [lakeOfFire(330), spineBridge(), embers(3, 960, 900, 1700, 860, 110), lamp(960, 340, 900, '#ffe0b0', 0.8)],
});

export const raze_inferno_bridge_b = rush(raze_inferno_bridge, [960, 318], 110, undefined, 0.26);
