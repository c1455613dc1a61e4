import { platform } from '../../kit/lair';
import { lamp } from '../../kit/light';
import { rush } from '../../kit/rush';
import { backdrop } from '../../kit/scene';

// Nothing but fire. He comes here to sit.

export const raze_inferno_platform = backdrop({
  dark: '#7c5068',
  stage: [platform, lamp(960, 480, 1100, '#ffe0b0', 0.9)],
});

export const raze_inferno_platform_b = rush(raze_inferno_platform, [960, 430], 130, undefined, 0.26);
