const STEP = 20;
/** Between the end of one sound and the start of the next. */
const PAUSE = 200;

/** The player of one channel. Every change fades, except where its time is 0. */
export class MyAudio {
  currentTrack: string | null = null;
  /** The volume of whatever plays here, 0 to 1. */
  volume = 1;
  fadingOut = false;

  /** The game is in the background: whatever is to start waits until it comes back. */
  private asleep = false;
  private fading?: ReturnType<typeof setInterval>;
  private change?: ReturnType<typeof setTimeout>;

  constructor(readonly element: HTMLAudioElement) {
    element.addEventListener('error', () => this.goOn());
  }

  setVolume(volume: number) {
    this.volume = volume;
    if (!this.fadingOut) this.element.volume = volume;
  }

  isPlaying(): boolean {
    const { paused, ended, readyState } = this.element;
    return (
      this.fadingOut ||
      (this.currentTrack !== null && !paused && !ended && readyState > HTMLMediaElement.HAVE_CURRENT_DATA)
    );
  }

  setAndPlay(path: string, changeTime: number) {
    clearTimeout(this.change);
    if (!this.isPlaying()) return this.start(path);
    this.fadeOut(changeTime);
    this.change = setTimeout(() => this.start(path), changeTime + PAUSE);
  }

  fadeOutStop(time: number) {
    clearTimeout(this.change);
    if (this.currentTrack === null) return;
    this.currentTrack = null;
    this.fadeOut(time, () => this.element.pause());
  }

  fadeOutPause(time: number) {
    this.asleep = true;
    if (!this.element.paused) this.fadeOut(time, () => this.element.pause());
  }

  /** Goes on after a pause, unless the sound had come to its end. */
  fadeInPlay(time: number) {
    this.asleep = false;
    if (this.currentTrack === null || this.element.ended) return;
    this.play();
    this.fade(this.volume, time);
  }

  private start(path: string) {
    this.endFade();
    this.currentTrack = path;
    this.element.src = path;
    this.element.volume = this.volume;
    if (!this.asleep) this.play();
  }

  /**
   * The line broke, or the rest of the file now comes from the device. A browser joins no parts from two sources, so the
   * address is a new one. What never played cannot be had at all.
   */
  private goOn() {
    const { currentTime, played } = this.element;
    if (this.currentTrack === null || !played.length) return;
    this.element.src = `${this.currentTrack}?${Date.now()}`;
    this.element.currentTime = currentTime;
    if (!this.asleep) this.play();
  }

  /** A browser refuses every sound before the first press; what should play by then starts when that is released. */
  private play() {
    this.element.play().catch(({ name }: DOMException) => {
      if (name !== 'NotAllowedError') return;
      const tryAgain = () => this.currentTrack !== null && !this.asleep && this.play();
      window.addEventListener('pointerup', tryAgain, { capture: true, once: true });
    });
  }

  private fadeOut(time: number, then?: () => void) {
    this.fade(0, time, then);
    this.fadingOut = true;
  }

  private fade(to: number, time: number, then?: () => void) {
    this.endFade();
    const from = this.element.volume;
    const start = Date.now();
    this.fading = setInterval(() => {
      const progress = Math.min(1, (Date.now() - start) / time);
      this.element.volume = from + (to - from) * ease(progress);
      if (progress < 1) return;
      this.endFade();
      then?.();
    }, STEP);
  }

  private endFade() {
    clearInterval(this.fading);
    this.fadingOut = false;
  }
}

const ease = (x: number) => x * x * (3 - 2 * x);
