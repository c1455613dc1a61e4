import { GameMode } from '../utils/game_mode';
import { ConvoDisplay } from './convo_display';

/** Hears every press in the window and lets through those that may lead the conversation on. */
export const MouseEvents = {
  MIN_TIME_BETWEEN_CONVO_ACTIONS: 400,
  lastConvoAction: -Infinity,

  init() {
    window.addEventListener('pointerdown', onPress);
    // Nothing that is dropped from outside may take the page's place.
    for (const type of ['dragover', 'drop']) window.addEventListener(type, cancel);
  },
};

function onPress({ button, target }: PointerEvent) {
  if (button !== 0 || !GameMode.isConvo() || (target as Element).closest?.('.tab-link')) return;
  const now = performance.now();
  if (now - MouseEvents.lastConvoAction < MouseEvents.MIN_TIME_BETWEEN_CONVO_ACTIONS) return;
  MouseEvents.lastConvoAction = now;
  ConvoDisplay.advanceConvo();
}

function cancel(event: Event) {
  event.preventDefault();
  event.stopPropagation();
}
