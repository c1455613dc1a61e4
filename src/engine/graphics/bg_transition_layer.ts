import { Bg } from '../../data/bg';
import { type BgTranRecord, BgTranData } from '../../data/transitions';
import { Pictures } from '../utils/pictures';

/** So that an animation can start again whose class was just taken off. */
const PAUSE = 50;
/** So that the new picture doesn't flash up before its animation starts. */
const TIME_HIDDEN = 100;

/** One layer of the background: while the picture changes, its clone shows the one that leaves. */
export class BgTransitionLayer {
  /** The picture last asked for; it may still be on its way. */
  private path = '';

  constructor(
    readonly base: HTMLElement,
    readonly clone: HTMLElement,
    readonly onShow?: (path: string) => void,
  ) {}

  doTransition(transition: BgTranRecord = BgTranData.DEFAULT, path: string = Bg.NONE.baseLayer) {
    const transitions: BgTranRecord[] = Object.values(BgTranData);
    this.clone.classList.remove(...transitions.flatMap(({ oldBgClass }) => oldBgClass ?? []));
    this.base.classList.remove(...transitions.flatMap(({ newBgClass }) => newBgClass ?? []));
    setTimeout(() => this.change(transition, path), PAUSE);
  }

  /** The old picture stays until the new one is whole. */
  private change(transition: BgTranRecord, path: string) {
    if (path === this.path) return;
    this.path = path;
    Pictures.whenWhole(
      path,
      () => this.show(transition, path),
      () => path === this.path,
    );
  }

  private show({ oldBgClass, newBgClass }: BgTranRecord, path: string) {
    this.clone.style.backgroundImage = this.base.style.backgroundImage;
    this.base.classList.add('hidden');
    this.base.style.backgroundImage = `url("${path}")`;
    if (oldBgClass) this.clone.classList.add(oldBgClass);
    this.onShow?.(path);
    setTimeout(() => {
      if (newBgClass) this.base.classList.add(newBgClass);
      this.base.classList.remove('hidden');
    }, TIME_HIDDEN);
  }
}
