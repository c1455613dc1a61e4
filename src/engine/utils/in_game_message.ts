import { byId, nextTick } from './utils';

/** A notice at the top of the frame that stacks with others and fades by itself. */
export class InGameMessage {
  static readonly LIFETIME = 6000;
  static readonly INTERVAL_TIME = 100;
  static readonly FADEOUT_TIME = 1000;
  static readonly COLLAPSE_TIME = 400;
  static paused = false;

  timeElapsed = 0;
  readonly p = document.createElement('p');
  readonly interval: ReturnType<typeof setInterval>;

  private constructor(readonly text: string) {
    this.p.innerHTML = text;
    byId('in-game-message').append(this.p);
    this.interval = setInterval(() => this.tick(), InGameMessage.INTERVAL_TIME);
  }

  static display(text: string) {
    return new InGameMessage(text);
  }

  /** An in-game tab covers the game: notices vanish and their clocks stand still. */
  static pause() {
    InGameMessage.paused = true;
    byId('in-game-message').classList.add('hidden');
  }

  static resume() {
    InGameMessage.paused = false;
    byId('in-game-message').classList.remove('hidden');
  }

  static clearAllInstantly() {
    byId('in-game-message').replaceChildren();
  }

  private tick() {
    if (!this.p.isConnected) return clearInterval(this.interval);
    if (InGameMessage.paused) return;
    this.timeElapsed += InGameMessage.INTERVAL_TIME;
    if (this.timeElapsed < InGameMessage.LIFETIME) return;
    clearInterval(this.interval);
    this.fadeOut();
  }

  /** Fades first, then lets the notices below slide up. */
  private fadeOut() {
    this.p.classList.add('leaving');
    setTimeout(() => {
      this.p.style.height = `${this.p.offsetHeight}px`;
      nextTick(() => this.p.classList.add('collapsed'));
      setTimeout(() => this.p.remove(), InGameMessage.COLLAPSE_TIME);
    }, InGameMessage.FADEOUT_TIME);
  }
}
