/*
 * Tests how achievements are unlocked, how their screen presents them and how GameData keeps them
 * between starts. Each test begins without a file, with a new page and with empty lists, because
 * GameData and the flag for the two endings would otherwise carry over. The file is written after
 * the calls return, so it is polled, whereas notices and lists in memory can be read at once.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { AchievementId } from '../../data/achievements';
import { FileStore } from '../../platform/file_store';
import { buildPage } from '../../screens/page';
import { GameVars } from '../convo/game_vars';
import { StyleSettings } from '../layout/style_settings';
import { GameData } from '../save_load/game_data';
import { Language } from '../utils/language';
import { byId, Utils } from '../utils/utils';
import { Achievements } from './achievements';

const path = { name: 'game_data.json', fullPath: '/files/game_data.json' };
const notices = () => [...byId('in-game-message').children].map((notice) => notice.textContent);

beforeEach(async () => {
  await FileStore.remove(path);
  buildPage();
  GameData.data = { achievements: [], endings: [] };
  Achievements.bTwoEndingsAchScheduled = false;
});

test('an achievement is announced once, in the language of the moment, and kept', async () => {
  Language.CURRENT = Language.DE;
  for (const id of ['ACH_C1', 'ACH_DS1', 'ACH_C1'] as AchievementId[]) Achievements.activate(id);
  // The language changes before the notices are read: their text was settled when they were
  // displayed. The second ACH_C1 leaves no trace, neither a notice nor an entry in the file.
  Language.CURRENT = Language.EN;
  expect(notices()).toEqual(['Erfolg errungen: Abstieg', 'Erfolg errungen: Dämonensprache 1']);
  await expect.poll(() => FileStore.read(path)).toBe('{"achievements":["ACH_C1","ACH_DS1"],"endings":[]}');
  Achievements.onDisplay();
  expect([...document.querySelectorAll('.unlocked')].map(({ id }) => id)).toEqual(['ACH_C1', 'ACH_DS1']);
});

test('the screen opens on a new achievement', async () => {
  // Scrolling can only be measured on a screen that is laid out, so it is sized and shown first.
  // The unlocking then makes the link glow, and without that glow onDisplay would not scroll.
  StyleSettings.resizeAll();
  byId('achiev-screen').classList.remove('hidden');
  Achievements.activate('ACH_RENDEZVOUS');
  Achievements.onDisplay();
  await expect.poll(() => Utils.isScrolledIntoView(byId('ACH_RENDEZVOUS'), byId('achievements-grid'))).toBe(true);
});

// In the row 5, -4, -10, the 5 registers the good ending, -4 is too weak to count, and -10 adds
// the evil one and unlocks. In the last row the third story changes nothing, since the achievement
// is already there.
test.each([
  [[5], ['good'], false],
  [[-5], ['evil'], false],
  [[4, -4], [], false],
  [[10, 5], ['good'], false],
  [[5, -4, -10], ['good', 'evil'], true],
  [[-5, 5], ['evil', 'good'], true],
  [[-5, 5, -5], ['evil', 'good'], true],
])('stories that end at %j on the way from evil to good reach the endings %j', (ends, endings, isUnlocked) => {
  for (const alignment of ends) {
    GameVars.alignmentGood = alignment;
    Achievements.activate('ACH_ALT_UNIVERSE');
  }
  expect(GameData.data.endings).toEqual(endings);
  expect(notices()).toEqual(isUnlocked ? ['Achievement unlocked: Alternate Universe'] : []);
});

// Memory and file must end up alike. Without a list of achievements the whole content is dropped,
// even a good ending, but missing endings are tolerated and an unknown key is carried along.
test.each([
  ['the first start', undefined, { achievements: [], endings: [] }],
  ['damaged text', '{"achiev', { achievements: [], endings: [] }],
  ['a file without its list', '{"endings":["good"]}', { achievements: [], endings: [] }],
  [
    'an older file, and more than the game knows',
    '{"achievements":["ACH_C1"],"x":1}',
    { achievements: ['ACH_C1'], x: 1 },
  ],
])('%s leaves the achievements as they should be', async (_, text, expected) => {
  if (text) await FileStore.write('files/', path.name, text);
  GameData.load();
  await expect.poll(() => GameData.data).toEqual(expected);
  await expect.poll(async () => JSON.parse(await FileStore.read(path))).toEqual(expected);
});

test('endings that are no list count as none, and the achievements beside them stay', async () => {
  await FileStore.write('files/', path.name, '{"achievements":["ACH_C1"],"endings":{}}');
  GameData.load();
  await expect.poll(() => GameData.data.achievements).toEqual(['ACH_C1']);
  // Adding an ending shows that a usable list has taken the place of the object, and that writing
  // it leaves the achievement alone.
  GameData.addEnding('good');
  await expect.poll(() => FileStore.read(path)).toBe('{"achievements":["ACH_C1"],"endings":["good"]}');
});

test('achievements and endings that could not be read at the start are not lost, and count as soon as they can', async () => {
  const kept = { achievements: ['ACH_C1'], endings: ['good'] };
  await FileStore.write('files/', path.name, JSON.stringify(kept));
  // The first read is refused and the next succeeds. If the empty lists held meanwhile were
  // written as they are, both the achievement and the ending would be gone.
  vi.spyOn(FileStore, 'read').mockRejectedValueOnce(new DOMException('', 'UnknownError'));
  GameData.load();
  await expect.poll(() => GameData.data).toEqual(kept);
  expect(await FileStore.read(path)).toBe(JSON.stringify(kept));
});
