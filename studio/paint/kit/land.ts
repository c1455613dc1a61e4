import { cut } from './cut';
import { Dice } from './dice';

/** Ground with a rolling upper edge around `y`, down to the lower edge of the picture. */
export function ground(seed: number, y: number, roll: number, from = -60, to = 1980): string {
  const dice = new Dice(seed);
  const edge: string[] = [];
  for (let x = from; x < to; x += dice.roll(120, 330))
    edge.push(`${x},${y + dice.roll(-roll, roll)}${dice.roll() < 0.25 ? '!' : ''}`);
  return cut(`${edge.join(' ')} ${to},${y}! ${to},1200! ${from},1200!`, 1);
}
