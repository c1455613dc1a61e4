/*
 * Runs UserPrefs against a built page and a stored file, from loading through the controls to
 * writing. Each test begins without a file and with listeners attached anew to a new page. Loading
 * and writing finish after the call has returned, so their results are polled for rather than read
 * at once.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { FileStore } from '../../platform/file_store';
import { buildPage } from '../../screens/page';
import { Audio } from '../audio/audio';
import { Language } from '../utils/language';
import { byId } from '../utils/utils';
import { UserPrefs } from './user_prefs';

const path = { name: 'user_prefs.json', fullPath: '/files/user_prefs.json' };
const inForce = () => [UserPrefs.musicVolume, UserPrefs.voiceVolume, UserPrefs.effectVolume, Language.CURRENT];
const defaults = '{"musicVolume":50,"voiceVolume":75,"effectVolume":75,"language":0}';
const russian = '{"musicVolume":5,"voiceVolume":0,"effectVolume":100,"language":2}';
/**
 * A value set from code fires no event, so the input event is sent by hand. No change event
 * follows, which means that moving a slider here saves nothing by itself.
 */
const move = (channel: string, volume: number) => {
  const slider = byId<HTMLInputElement>(`${channel}-volume-input`);
  slider.value = String(volume);
  slider.dispatchEvent(new Event('input'));
};

beforeEach(async () => {
  await FileStore.remove(path);
  buildPage();
  // These fields outlast a test. A text left in lastSavedAsString could equal the next one to be
  // saved, and save would then return without writing.
  UserPrefs.bSet = false;
  UserPrefs.lastSavedAsString = '';
  UserPrefs.init();
});

afterEach(() => void vi.restoreAllMocks());

// The last column is the file's text after loading. Refused content gives way to the defaults, but
// four finite numbers count as preferences: 900 is in force as 100 and -1 as 0, while the file
// keeps what it held.
test.each([
  ['nothing, as on the first start', undefined, [50, 75, 75, 0], defaults],
  ['an empty file', '', [50, 75, 75, 0], defaults],
  ['damaged text', '{"musicVolume":5,', [50, 75, 75, 0], defaults],
  ['null', 'null', [50, 75, 75, 0], defaults],
  ['all but one value', '{"musicVolume":5,"voiceVolume":0,"language":2}', [50, 75, 75, 0], defaults],
  ['all values', russian, [5, 0, 100, 2], russian],
  [
    'values that no control can give',
    '{"musicVolume":900,"voiceVolume":-1,"effectVolume":5,"language":9}',
    [100, 0, 5, 0],
    '{"musicVolume":900,"voiceVolume":-1,"effectVolume":5,"language":9}',
  ],
])('the game starts from %s', async (_, text, expected, kept) => {
  if (text !== undefined) await FileStore.write('files/', path.name, text);
  UserPrefs.load();
  await expect.poll(() => UserPrefs.bSet).toBe(true);
  await expect.poll(inForce).toEqual(expected);
  await expect.poll(() => FileStore.read(path)).toBe(kept);
  expect(byId('music-volume-label').textContent).toBe(`${expected[0]}%`);
  expect(byId<HTMLInputElement>('effect-volume-input').value).toBe(String(expected[2]));
});

test('of preferences that cannot be read just now, only what the player changes is overwritten', async () => {
  await FileStore.write('files/', path.name, russian);
  // Only the first read fails; later ones reach the file again.
  vi.spyOn(FileStore, 'read').mockRejectedValueOnce(new DOMException('', 'UnknownError'));
  UserPrefs.load();
  // The defaults count as saved although the file keeps its own values: nothing differs from what
  // was loaded, so the revision lays no change over the record it finds.
  await expect.poll(() => UserPrefs.lastSavedAsString).toBe(defaults);
  expect(await FileStore.read(path)).toBe(russian);
  move('music', 40);
  UserPrefs.save();
  // Only the first 5 is replaced, the music volume. The voice volume in force is 75, yet the
  // file's 0 stays, because the player did not touch it.
  await expect.poll(() => FileStore.read(path)).toBe(russian.replace('5', '40'));
});

test('whoever leaves the game while the settings are open finds them changed', async () => {
  await FileStore.write('files/', path.name, russian);
  UserPrefs.load();
  await expect.poll(() => UserPrefs.bSet).toBe(true);
  Language.init();
  Language.choose = UserPrefs.setLanguage;
  move('music', 40);
  document.querySelector<HTMLElement>('#language-select [value="it"]')!.click();
  await expect.poll(() => FileStore.read(path)).toBe(russian.replace('5', '40').replace('2}', '4}'));
});

test('a slider is heard at once and kept when the settings close, in one write', async () => {
  const volume = vi.spyOn(Audio, 'adjustVoiceVolume');
  const write = vi.spyOn(FileStore, 'revise');
  UserPrefs.set(UserPrefs.DEFAULT);
  move('voice', 40);
  expect(volume).toHaveBeenLastCalledWith(40);
  expect(byId('voice-volume-label').textContent).toBe('40%');
  expect(write).not.toHaveBeenCalled();

  UserPrefs.save();
  // The text is noted only once the write is done. A second save before that would not see that it
  // has nothing new, and would write again.
  await expect.poll(() => UserPrefs.lastSavedAsString).toContain('"voiceVolume":40');
  UserPrefs.save();
  expect(write).toHaveBeenCalledOnce();
});
