import type { ModelRecord } from '../../data/records';
import { Pictures } from '../utils/pictures';
import { Utils } from '../utils/utils';
import { CharDisplay } from './char_display';
import { CharDisplayStatic } from './char_display_static';
import { CharModelChanges } from './char_model_changes';
import { CharSideClasses } from './char_side_classes';

const PAUSE = 50;

/** One of the boxes that carry the portraits. */
export class CharSlot {
  side: string | null = null;
  model: ModelRecord | null = null;
  fadingOut = false;

  /** Who comes in as soon as the portrait that is leaving has left. */
  private next: { model: ModelRecord; side: string } | null = null;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(readonly element: HTMLElement) {}

  get bTaken(): boolean {
    return this.next !== null || (this.model !== null && !this.fadingOut);
  }

  /** Comes in from the place behind its own, still unseen, and appears on the way. */
  setModel(model: ModelRecord, side: string) {
    if (this.fadingOut) {
      this.next = { model, side };
      return;
    }
    this.model = model;
    this.side = side;
    this.timer = setTimeout(() => {
      this.setPlace(CharSideClasses.getClassNameAppearingFrom(side));
      this.timer = setTimeout(() => this.appear(), CharDisplay.TIME_TO_ENTRANCE);
    }, PAUSE);
  }

  /** Glides to another side. Tells whether it had to. */
  moveTo(side: string): boolean {
    if (side === this.side) return false;
    this.side = side;
    this.setPlace(CharSideClasses.getClassNameFromSide(side));
    return true;
  }

  /** Tells whether there was anybody to send away. */
  clear(): boolean {
    if (!this.model || this.fadingOut) return this.fadingOut;
    clearTimeout(this.timer);
    this.fadingOut = true;
    this.element.classList.remove('fading-in');
    this.element.classList.add('fading-out');
    this.timer = setTimeout(() => this.empty(), CharDisplay.FADE_OUT_TIME);
    return true;
  }

  forgetNext() {
    this.next = null;
  }

  private appear() {
    const model = this.model!;
    this.setPlace(CharSideClasses.getClassNameFromSide(this.side!));
    Pictures.whenWhole(
      CharModelChanges.getStaticImage(model),
      () => CharDisplayStatic.setModel(model, this.element),
      () => this.model === model && !this.fadingOut,
    );
  }

  private setPlace(className: string) {
    Utils.removeClassesStartingWith(this.element, 'char-model-');
    this.element.classList.add(className);
  }

  private empty() {
    this.fadingOut = false;
    this.model = null;
    this.side = null;
    Utils.removeClassesStartingWith(this.element, 'char-model-');
    this.element.replaceChildren();
    if (this.next) this.setModel(this.next.model, this.next.side);
    this.next = null;
  }
}
