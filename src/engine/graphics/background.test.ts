/*
 * Checks how one scene takes the place of another: how long the words wait, which pictures are
 * visible on the way, and what happens with late pictures, translated ones and loaded saves. Each
 * test starts on a newly built page, sets scenes through Background and moves time on by hand.
 * What is visible is read back from computed styles as short texts such as 'new 1, old 0.2', which
 * the tests compare.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Bg } from '../../data/bg';
import type { BgRecord } from '../../data/records';
import { type BgTranRecord, BgTranData as Tran } from '../../data/transitions';
import { buildPage } from '../../screens/page';
import { StyleSettings } from '../layout/style_settings';
import { Clock } from '../testing/clock';
import { Language } from '../utils/language';
import { byId } from '../utils/utils';
import { Background } from './background';
import { BgTransition } from './bg_transition';

/**
 * The spreads leave a key out altogether when its argument is missing, instead of setting it to
 * undefined.
 */
const record = (baseLayer: string, transition?: BgTranRecord, topLayer?: string): BgRecord => ({
  ID: baseLayer,
  baseLayer,
  ...(transition && { transition }),
  ...(topLayer && { topLayer }),
});

beforeEach(() => {
  buildPage();
  StyleSettings.resizeAll();
  BgTransition.init();
  // The current scene is kept outside the page, so a new page alone wouldn't make the stage forget
  // the last test's scene.
  Background.currentBg = null;
  Language.CURRENT = Language.EN;
  Clock.start();
});

afterEach(() => {
  Clock.stop();
  vi.restoreAllMocks();
});

// How long the text waits, and what is seen of the two pictures halfway.
test.each(
  Object.entries<[wait: number, sight: string]>({
    INSTANT: [500, 'new 0.8'],
    FADE: [1000, 'new 1, old 0.2'],
    FADE_FROM_BLACK: [1000, 'new 0.8'],
    FADE_FROM_BLACK_DELAYED: [1000, ''],
    FADE_TOP_DELAYED: [1150, 'new 1, old 1'],
    SWIRL: [1000, 'new 0.8, old 1'],
    ZOOM_TRAVELING: [2000, 'new 1, old 0.2'],
    ZOOM_DIZZY: [2000, 'new 0.5'],
    SLIDE_RIGHT: [2000, 'new 0.8, old 0.5'],
    FLASH: [300, 'rgb(255, 255, 255) 1'],
    FLASH_RED: [300, 'rgb(204, 0, 0) 0.7'],
    WORGS_JUMP: [1250, 'new 1'],
    SLOW_FADE: [2200, 'new 1, old 0.6'],
  }),
)('a scene that comes by %s lets the words wait, and is seen halfway: %j', (name, [wait, sight]) => {
  const next = record('new.png', Tran[name as keyof typeof Tran]);
  Background.set(record('old.png'));
  // Lets the old picture settle first, so that the next change starts from it at full strength.
  Clock.pass(3000);

  expect(Background.set(next)).toBe(true);
  expect(Background.getTransitionDuration(next)).toBe(wait);
  // Samples 100 ms past the middle of the wait: for FADE, with a wait of 1000, that is 600 ms
  // after the change.
  Clock.pass(100 + wait / 2);
  expect(inSight('bg-img-layer-back')).toBe(sight);
  // The comparison is turned round on purpose: each property that moves must be one of these two,
  // but not both need to occur.
  expect(['opacity', 'transform'], 'else a phone stutters').toEqual(expect.arrayContaining(movingProperties()));
  Clock.pass(3200);
  expect(inSight('bg-img-layer-back')).toBe('new 1');
});

test('what stands before the figures comes and goes while the same scene stands behind them', () => {
  const cell = record('cell.png');
  Background.set(cell);
  Clock.pass(3000);

  Background.set(record('cell.png', Tran.WORGS_JUMP, 'worgs.png'));
  Clock.pass(200);
  expect(inSight('bg-img-layer-back')).toBe('cell 1');
  expect(inSight('bg-img-layer-front')).toContain('worgs 1');
  expect(byId('bg-img-layer-front').getBoundingClientRect().width).toBeLessThan(StyleSettings.frameW / 2);

  Clock.pass(3000);
  // The ID and the base layer are the same as before, yet this counts as a change, because the top
  // layer goes.
  expect(Background.set(cell)).toBe(true);
  Clock.pass(3000);
  expect(inSight('bg-img-layer-front')).toBe('blank 1');
});

test('in a swirl, what stood before the old picture hides what it hid until the new one is seen', () => {
  Background.set(record('cross.png', Tran.FADE, 'arms.png'));
  Clock.pass(3000);
  Background.set(record('bed.png', Tran.SWIRL));
  // At 300 ms the new picture isn't due yet, so the arms must still be at full strength; at 600 ms
  // it shows and they must be gone.
  Clock.pass(300);
  expect(inSight('bg-img-layer-front')).toContain('arms 1');
  Clock.pass(300);
  expect(inSight('bg-img-layer-back')).toContain('bed 0.8');
  expect(inSight('bg-img-layer-front')).not.toContain('arms');
});

test('a scene stays until the next one is whole, and one that comes too late is not shown any more', () => {
  Background.set(record('old.png'));
  Clock.pass(3000);
  const onTheirWay = new Map<string, HTMLImageElement>();
  // Makes each picture look unfinished, so the scene has to wait for its load event.
  vi.spyOn(HTMLImageElement.prototype, 'complete', 'get').mockReturnValue(false);
  // Keeps the image under its path and loads nothing. It is a plain function because an arrow
  // function would not receive the image as 'this'.
  vi.spyOn(HTMLImageElement.prototype, 'src', 'set').mockImplementation(function (this: HTMLImageElement, path) {
    onTheirWay.set(path, this);
  });
  const arrives = (path: string) => {
    onTheirWay.get(path)!.dispatchEvent(new Event('load'));
    Clock.pass(3000);
    return inSight('bg-img-layer-back');
  };

  Background.set(record('late.png'));
  Clock.pass(3000);
  Background.set(record('new.png', Tran.FADE_FROM_BLACK));
  Clock.pass(3000);
  expect(inSight('bg-img-layer-back')).toBe('old 1');
  // The order matters: the late picture arrives first, when another scene has already been asked
  // for, and must leave the old one standing.
  expect([arrives('late.png'), arrives('new.png')]).toEqual(['old 1', 'new 1']);
});

test('a picture with words is shown in the current language', () => {
  // Only the base layer has a German picture, so the front one must stay the same in both
  // languages.
  const card = { ...record('card_en.png', Tran.FADE, 'front.png'), translated: { baseLayer: { de: 'card_de.png' } } };
  Background.set(card);
  Clock.pass(2000);
  expect(inSight('bg-img-layer-back')).toBe('card_en 1');

  Language.CURRENT = Language.DE;
  BgTransition.do(card, true);
  Clock.pass(1000);
  expect(inSight('bg-img-layer-back')).toBe('card_de 1');
  expect(inSight('bg-img-layer-front')).toBe('front 1');
});

test("a loaded save shows its scene, though the stage was cleared just before; no scene leaves the stage's black", () => {
  Background.set(Bg.HOME_POOR);
  // Taken right after the change, before any time passes: the save must already name the new
  // scene.
  const saved = Background.getSavegameData();
  Clock.pass(3000);

  Background.clear();
  // No time passes between clearing and loading, so what the clearing set going must not wipe out
  // the loaded scene.
  Background.setLoadgameData(saved);
  Clock.pass(1000);
  expect(inSight('bg-img-layer-back')).toBe('home_poor 1');
  expect(Background.set(Bg.HOME_POOR), 'its own line finds it in place').toBe(false);

  Background.clear();
  Background.setLoadgameData(null);
  Clock.pass(1000);
  expect(inSight('bg-img-layer-back')).toBe('blank 1');
  expect(Background.getSavegameData()).toBeNull();
});

function movingProperties(): string[] {
  const keyframes = document.getAnimations().flatMap(({ effect }) => (effect as KeyframeEffect).getKeyframes());
  // Keyframes carry these entries of their own beside the animated properties, so they are taken
  // out.
  const ownKeys = ['offset', 'computedOffset', 'easing', 'composite'];
  return keyframes.flatMap((keyframe) => Object.keys(keyframe).filter((key) => !ownKeys.includes(key)));
}

/** The pictures of a layer that can be seen, the lower one first, and how opaque they are. */
function inSight(layerId: string): string {
  const base = byId(layerId);
  return [base, base.nextElementSibling!]
    .map((element) => {
      const { backgroundImage, backgroundColor, opacity, visibility } = getComputedStyle(element);
      // Takes the bare file name, so a path ending in 'old.png' gives 'old'. Without a picture the
      // colour stands in, which is how a flash is recognised.
      const picture = /(\w+)\.\w+"/.exec(backgroundImage)?.[1] ?? backgroundColor;
      // Rounded to one decimal, so 0.84 reads as 0.8 and small shifts in timing don't matter. A
      // result of 0 is dropped from the list below.
      const strength = visibility === 'hidden' ? 0 : Math.round(Number(opacity) * 10) / 10;
      return strength && `${picture} ${strength}`;
    })
    .filter(Boolean)
    .join(', ');
}

test('no empty sheet lies over the last pictures of the book', () => {
  // The sheet is a pseudo-element, which can't be fetched as an element, so its computed style is
  // asked for through its owner.
  const sheet = () => getComputedStyle(byId('convo-text-bg'), '::before').opacity;
  Background.set(Bg.ENDING_TRAVEL_ALONE);
  Clock.pass(3000);
  expect(sheet()).toBe('1');
  Background.set(Bg.ENDING_TRAVEL_ALONE_2);
  Clock.pass(3000);
  expect(sheet()).toBe('0');
});
