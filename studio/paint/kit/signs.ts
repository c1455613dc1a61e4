import { cut, oval, poly, ribbon } from './cut';

/** An arc as points for `ribbon`, angles in degrees clockwise from the right. */
const arc = (x: number, y: number, r: number, from: number, to: number) =>
  Array.from({ length: 9 }, (_, i) => {
    const angle = ((from + ((to - from) * i) / 8) * Math.PI) / 180;
    return `${x + Math.cos(angle) * r},${y + Math.sin(angle) * r}`;
  }).join(' ');

/**
 * The signs of Inferno, each a path around 0 and some 90 high: the moon, the eye, the horns, the gallows,
 * the flame, the trident, the claw and the snake.
 */
export const signs: readonly string[] = [
  cut('14,-44! -22,-38 -40,0 -22,38 14,44! -8,26 -14,0 -8,-26') + oval(20, 0, 9),
  ribbon('-44,0 -22,-24 0,-31 22,-24 44,0', '2 11 13 11 2') +
    ribbon('-44,0 -22,24 0,31 22,24 44,0', '2 11 13 11 2') +
    oval(0, 0, 11) +
    ribbon('0,-34 0,-50', '10 3'),
  ribbon(arc(0, -34, 42, 5, 175), '2 14 19 14 2') + ribbon('0,4 0,48', '16 13 4') + ribbon('-24,28 24,28', '3 12 3'),
  ribbon('-30,46 -28,-42', '5 13 13') +
    ribbon('-34,-40 32,-42', '13 12 5') +
    ribbon('20,-40 20,-16', '8 6') +
    oval(20, -2, 13) +
    ribbon('-42,46 -8,46', '4 11 4'),
  cut('2,-50! 10,-24 34,-4 26,32 2,46 -26,34 -32,6! -18,14 -12,-2 -14,-24 2,-50!'),
  ribbon('0,48 0,-48', '12 12 3') + ribbon(arc(0, -30, 32, 0, 180), '2 11 13 11 2') + ribbon('-18,28 18,28', '3 11 3'),
  [-34, 0, 34].map((x) => ribbon(`0,20 ${x * 0.6},-8 ${x},-46`, '15 12 2')).join('') +
    ribbon('0,14 -4,34 8,48', '15 10 2'),
  ribbon('26,-36 4,-46 -22,-30 -4,-4 22,14 14,38 -14,44 -34,30', '3 12 14 14 14 13 10 2') +
    poly('22,-44 40,-38 26,-26'),
];
