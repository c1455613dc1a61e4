import { GameMode } from '../utils/game_mode';

const POLL_TIME = 50;
const timers = new Set<ReturnType<typeof setTimeout>>();

/**
 * What the conversation has still to do. A step that falls due while a dialog or a screen covers the conversation waits
 * until it shows again, since it may start a minigame; none outlives the conversation.
 */
export const Steps = {
  after(ms: number, step: () => void, isDue = () => GameMode.isConvo()) {
    const timer = setTimeout(() => {
      timers.delete(timer);
      if (isDue()) step();
      else Steps.after(POLL_TIME, step, isDue);
    }, ms);
    timers.add(timer);
  },

  clear() {
    timers.forEach(clearTimeout);
    timers.clear();
  },
};
