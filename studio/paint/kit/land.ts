import { cut } from './cut';
import { Dice } from './dice';

/** Ground with a rolling upper edge around `y`, down to `low`, which lies below the picture. */
export function ground(seed: number, y: number, roll: number, from = -60, to = 1980, low = 1200): string {
  const dice = new Dice(seed);
  const edge: string[] = [];
  for (let x = from; x < to; x += dice.roll(120, 330))
    edge.push(`${x},${y + dice.roll(-roll, roll)}${dice.roll() < 0.25 ? '!' : ''}`);
  return cut(`${edge.join(' ')} ${to},${y}! ${to},${low}! ${from},${low}!`, 1);
}
