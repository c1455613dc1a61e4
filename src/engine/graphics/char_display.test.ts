/*
 * Plays the portraits on a page built anew for each test, with a clock that the tests move on
 * themselves. `stage` reads positions and opacity as the browser computes them, so the checks
 * depend on the real styles as well as on the code. `show` sends commands and lets 2 s pass,
 * enough for a portrait to leave or to arrive; tests that look at the middle of a movement call
 * `CharDisplay.update` and pass the time in smaller steps.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { CharModel } from '../../data/char_model';
import { buildPage } from '../../screens/page';
import { StyleSettings } from '../layout/style_settings';
import { Clock } from '../testing/clock';
import { Debug } from '../utils/debug';
import { byId } from '../utils/utils';
import { CharDisplay } from './char_display';
import { CharModelChanges } from './char_model_changes';

const { MOTHER, MARK, FLORA, PEBBLE, CHANCE, ORCHID } = CharModel;
/**
 * Silenced for the whole file; the calls are cleared before each test, so that they can be
 * counted.
 */
const errorMsg = vi.spyOn(Debug, 'errorMsg').mockReturnValue();

beforeEach(() => {
  buildPage();
  StyleSettings.resizeAll();
  // Has to follow `buildPage`, since it collects the boxes of the page that is there at the
  // moment.
  CharDisplay.init();
  CharModelChanges.clear();
  errorMsg.mockClear();
  Clock.start();
});

afterEach(Clock.stop);

/** Who can be seen, from back to front, and where: across the middle box, 0 left and 100 right. */
function stage(): string {
  const space = byId('char-model-space').getBoundingClientRect();
  return [...document.querySelectorAll<HTMLElement>('#char-model-space .char-picture')]
    .map((picture) => {
      const box = picture.parentElement!;
      const { left, width } = box.getBoundingClientRect();
      // The computed opacity of the picture leaves out that of its box, so the two are multiplied:
      // 0.5 in a box of 0.5 is seen at 0.25.
      const strength = Number(getComputedStyle(box).opacity) * Number(getComputedStyle(picture).opacity);
      // `mother_st_smile.png` becomes `mother_smile`.
      const name = /(\w+)\.png/.exec(picture.style.backgroundImage)![1]!.replace('_st', '');
      // Measured at the centre of the box: with a space from 100 px and 800 px wide, a box from
      // 200 px and 200 px wide gives (300 - 100) / 800, so 25.
      const place = Math.round(((left + width / 2 - space.left) / space.width) * 100);
      return { depth: Number(getComputedStyle(box).zIndex), sight: strength > 0.01 ? `${name} ${place}` : '' };
    })
    .filter(({ sight }) => sight)
    .toSorted((a, b) => a.depth - b.depth)
    .map(({ sight }) => sight)
    .join(', ');
}

function show(...commands: Parameters<typeof CharDisplay.update>[0] & unknown[]) {
  const changed = CharDisplay.update(commands);
  Clock.pass(2000);
  return changed;
}

describe('a portrait', () => {
  // The slot pauses for 50 ms and moves unseen for half the move time, then glides to its side.
  // With a move of 1.2 s that is 50 + 600 = 650 ms until it is seen and 650 + 1200 = 1850 ms until
  // it stands.
  test('comes in from the side, is seen after 0.65 s and stands after 1.85 s', () => {
    expect(CharDisplay.update([[ORCHID, 'L']])).toBe(true);
    Clock.pass(600);
    expect(stage()).toBe('');
    Clock.pass(200);
    expect(stage()).toMatch(/^orchid [12]\d$/);
    Clock.pass(1050);
    expect(stage()).toBe('orchid 25');
    expect(show([ORCHID, 'L']), 'nothing to wait for').toBe(false);
  });

  test('glides to the place of another, who leaves', () => {
    show([ORCHID, 'L'], [MOTHER, 'R']);
    expect(stage()).toBe('orchid 25, mother 75');
    CharDisplay.update([[ORCHID, 'R']]);
    Clock.pass(200);
    expect(stage()).toMatch(/orchid 3\d, mother 75|mother 75, orchid 3\d/);
    Clock.pass(1000);
    expect(stage()).toBe('orchid 75');
  });

  test('leaves when its side is cleared; an empty side has nobody to wait for', () => {
    show([ORCHID, 'L'], [MOTHER, 'R']);
    expect(show([null, 'L'])).toBe(true);
    expect(stage()).toBe('mother 75');
    expect(show([null, 'L'])).toBe(false);
    expect(show([null, 'ALL'])).toBe(true);
    expect(stage()).toBe('');
  });

  test('that has just been called up does not come in when the stage is cleared', () => {
    // 0 and 40 ms fall into the pause before the entrance, 300 ms into the unseen way, and 700 ms
    // just after the portrait appears.
    for (const ms of [0, 40, 300, 700]) {
      CharDisplay.update([[ORCHID, 'L']]);
      Clock.pass(ms);
      CharDisplay.clearAll();
      Clock.pass(2000);
      expect(stage(), `cleared after ${ms} ms`).toBe('');
    }
  });
});

describe('on a full stage', () => {
  beforeEach(() => void show([MOTHER, 'L'], [MARK, 'R'], [FLORA, 'CB'], [PEBBLE, 'CF']));

  test('one who takes the place of another waits for him to leave', () => {
    // With no empty box left, he is noted as the next one in the box that is being vacated, and
    // enters when it is empty.
    show([CHANCE, 'R']);
    expect(stage()).toMatch(/^flora \d+, mother 25, chance 7\d, pebble \d+$/);
  });

  test('two who take the places of others each find a box of their own', () => {
    // All four boxes are leaving when the newcomers ask. The first is noted in the last box, which
    // then counts as taken, so the second gets another one.
    show([null, 'ALL'], [CHANCE, 'R'], [ORCHID, 'CF']);
    expect(stage()).toBe('chance 73, orchid 50');
    expect(errorMsg).not.toHaveBeenCalled();
  });

  test('a fifth stays away, and the writer is told', () => {
    // Nobody stands at this side, so nobody is sent away to make room.
    expect(show([ORCHID, 'XF'])).toBe(false);
    expect(errorMsg).toHaveBeenCalledWith("Can't get a free char model slot.");
  });
});

describe('an expression', () => {
  // In the last row `loseBow` is already in the list and keeps its place, so `frown` remains the
  // newest.
  test.each([
    [MOTHER, ['smile'], 'mother_st_smile'],
    [MOTHER, ['smile', 'frown'], 'mother_st'],
    [MARK, ['dressUp', 'smile'], 'mark_st_armor'],
    [FLORA, ['frown', 'loseBow', 'angry'], 'flora_st_angry'],
    [FLORA, ['loseBow', 'frown', 'loseBow'], 'flora_st_frown'],
  ])('of $ID after %j is %s', (model, changes, picture) => {
    for (const change of changes) CharModelChanges.changeModelParams(model, change);
    expect(CharModelChanges.getStaticImage(model)).toBe(`chapters/c1/moc/${picture}.png`);
  });

  test('fades over the old one while the figure moves', () => {
    show([MOTHER, 'L']);
    CharModelChanges.changeModelParams(MOTHER, 'smile');
    CharDisplay.update([[MOTHER, 'R']]);
    Clock.pass(200);
    // Both pictures sit in one box, hence the same place; the new one is first in it, and sorting
    // by equal depth keeps that order.
    expect(stage()).toMatch(/^mother_smile (\d+), mother \1$/);
    Clock.pass(1000);
    expect(stage()).toBe('mother_smile 75');
  });

  test('that a portrait does not have is reported and skipped', () => {
    CharModelChanges.changeModelParams(PEBBLE, 'smile');
    CharModelChanges.changeModelParams(null, 'smile');
    expect(errorMsg.mock.calls).toEqual([
      ["There is no ''smile'' property in the char model ''P''"],
      [expect.stringMatching(/changeModelParams.*model is missing/)],
    ]);
    expect(CharModelChanges.getSavegameData()).toEqual([]);
  });
});

test('a loaded save brings back who stood on the stage, with their faces', () => {
  show([MOTHER, 'L'], [ORCHID, 'R']);
  CharModelChanges.changeModelParams(MOTHER, 'smile');
  CharModelChanges.changeModelParams(FLORA, 'angry');
  const [portraits, faces] = JSON.parse(
    JSON.stringify([CharDisplay.getSavegameData(), CharModelChanges.getSavegameData()]),
  );
  show([null, 'ALL'], [PEBBLE, 'CF']);

  CharDisplay.clearAll();
  CharModelChanges.clear();
  // `P` without names is dropped without a report. The unknown `gone` is looked up here and again
  // among the portraits, which makes the two errors below.
  CharModelChanges.setLoadgameData([...faces, ['P', []], ['gone', ['smile']]]);
  CharDisplay.setLoadgameData([...portraits, ['CF', 'gone']]);
  Clock.pass(3000);
  expect(stage()).toBe('mother_smile 25, orchid 75');
  expect(CharModelChanges.getSavegameData()).toEqual(faces);
  expect(errorMsg).toHaveBeenCalledTimes(2);
});
