import type { Recipe } from '../../order';
import { gainOf, mix, seconds } from '../sound/filters';
import { finish } from '../sound/finish';
import { reverberate, rooms, type Stereo } from '../sound/room';
import { band } from './band';
import { perform } from './performance';
import type { Score } from './score';

/** Has the band play a piece, and returns the recipe that records it. */
export const play = (score: Score): Recipe => {
  return () => finish(record(score), 'music');
};

export function record(score: Score): Stereo {
  const { parts, length } = perform(score);
  const total = seconds(length + 6);
  const direct: Stereo = [new Float32Array(total), new Float32Array(total)];
  const toRoom = new Float32Array(total);
  for (const [name, notes] of parts) {
    const player = band[name];
    const part = new Float32Array(total);
    player.instrument.play(notes, part);
    const gain = gainOf(player.gain);
    const angle = ((player.seat + 1) * Math.PI) / 4;
    mix(direct[0], part, 0, gain * Math.cos(angle) * Math.SQRT2);
    mix(direct[1], part, 0, gain * Math.sin(angle) * Math.SQRT2);
    mix(toRoom, part, 0, gain * player.far);
  }
  const answer = reverberate(toRoom, rooms[score.room]);
  mix(direct[0], answer[0], 0);
  mix(direct[1], answer[1], 0);
  return direct;
}
