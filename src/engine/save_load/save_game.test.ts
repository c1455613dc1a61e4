/*
 * Saves, deletes and continues games with files in FileStore, while playAt puts the game at a
 * module and line by hand. Writing and reading end after the call that began them has returned, so
 * the tests poll for the number of entries, a notice or the record read ahead before they go on.
 * SaveGame keeps its state from test to test; therefore the files are removed after each one, and
 * the list is read again before the next.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { FileStore } from '../../platform/file_store';
import { SystemAlert } from '../../platform/system_alert';
import { buildPage } from '../../screens/page';
import { NpcDisplay } from '../convo/npc_display';
import { CharModelChanges } from '../graphics/char_model_changes';
import { CharModel } from '../../data/char_model';
import { MainMenu } from '../menu/main_menu';
import { GameMode } from '../utils/game_mode';
import { Modal } from '../utils/modal';
import { Modules } from '../utils/modules';
import { byId } from '../utils/utils';
import { LoadPane } from './load_pane';
import { SaveGame } from './save_game';
import { SaveObject } from './save_object';

/**
 * The leading digits are the time of the run, so they are cut off and the suffix is left to
 * compare.
 */
const names = async () => (await FileStore.list('Documents/')).map(({ name }) => name.replace(/^\d+/, ''));
const notices = () => [...byId('in-game-message').children].map((notice) => notice.textContent);
const saved = (count: number) => expect.poll(() => SaveGame.fileEntries.length).toBe(count);
const playAt = (module: number, node: number) => {
  Modules.currentIndex = module;
  NpcDisplay.currentNodeIndex = node;
  GameMode.setConvo();
};
const smileAt = (module: number, node: number) => {
  playAt(module, node);
  CharModelChanges.changeModelParams(CharModel.MOTHER, 'smile');
};

beforeAll(() => {
  Modules.names = Array.from({ length: 86 }, (_, i) => `m${i}`);
  // The index is the chapter's number: chapters 2 to 5 begin at modules 14, 23, 38 and 58. Module
  // 85 begins chapter 6, which gets no suffix.
  Modules.startingIndex = [0, 0, 14, 23, 38, 58, 85];
});

beforeEach(async () => {
  buildPage();
  MainMenu.hidden = true;
  // The folder is empty by now, so this also sets lastSaveObj to null, and an autosave has no
  // newest save to be compared with.
  await SaveGame.readAllFileEntries();
  SaveGame.lastLoadedObj = null;
  // The time since the last load becomes infinite, which is beyond SETTLING_TIME.
  SaveGame.timeLoaded = -Infinity;
});

afterEach(async () => {
  vi.restoreAllMocks();
  CharModelChanges.clear();
  for (const entry of await FileStore.list('Documents/')) await FileStore.remove(entry);
});

test.each([
  [14, 0, '_c2'],
  [23, 0, '_c3'],
  [58, 0, '_c5'],
  [14, 1, ''],
  [0, 0, ''],
  [15, 0, ''],
  [85, 0, ''],
])('a save in module %i at line %i is named with "%s"', async (module, node, suffix) => {
  playAt(module, node);
  SaveGame.autosave();
  await saved(1);
  expect(await names()).toEqual([`${suffix}.json`]);
  expect(SaveGame.getChapterStartSave(3) !== undefined).toBe(suffix === '_c3');
});

test.each([
  ['skips', 'where the newest save was made', () => playAt(1, 5)],
  ['skips', 'where the save was made that was loaded last', () => playAt(1, 3)],
  [
    'skips',
    'while figures and music of a loaded save are coming back',
    () => (SaveGame.timeLoaded = performance.now()),
  ],
  ['skips', 'in the main menu', GameMode.setMainMenu],
  ['skips', 'while a module loads', GameMode.setLoading],
  ['skips', 'while a dialog is open over the menu', () => (GameMode.setMainMenu(), Modal.alert('Quit?'))],
  ['makes', 'anywhere else', () => playAt(1, 4)],
  ['makes', 'while a dialog is open over the game', () => Modal.alert('Quit?')],
  ['makes', 'when only an expression has changed', () => smileAt(1, 5)],
])('the game %s an automatic save %s', async (does, _, comeTo) => {
  playAt(1, 3);
  SaveGame.lastLoadedObj = SaveObject.getSavegameObject();
  playAt(1, 5);
  SaveGame.manualSave();
  await saved(1);
  playAt(1, 4);
  comeTo();
  const write = vi.spyOn(FileStore, 'create');
  SaveGame.autosave();
  // A save that is not made gives nothing to poll for, so the test allows a fixed time in which a
  // write would have begun.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(write).toHaveBeenCalledTimes(does === 'makes' ? 1 : 0);
});

test('of two saves made in the same millisecond, as when the screen goes off over two windows, both are kept', async () => {
  vi.spyOn(Date, 'now').mockReturnValue(1_000_000_000_000);
  playAt(14, 0);
  SaveGame.manualSave();
  smileAt(14, 0);
  // The first save is not on the list yet, so getTimestamp gives the same time again. The number
  // goes up by one when the file is written.
  SaveGame.manualSave();
  await saved(2);
  const files = await FileStore.list('Documents/');
  expect(files.map(({ name }) => name)).toEqual(['1000000000000_c2.json', '1000000000001_c2.json']);
  expect(files).toEqual(SaveGame.fileEntries);
});

test('a save that does not fit on the disk is not called saved, and the newest one is still there to go on with', async () => {
  const alert = vi.spyOn(SystemAlert, 'show').mockReturnValue();
  playAt(1, 5);
  SaveGame.manualSave();
  await expect.poll(notices).toEqual(['Game saved.']);
  playAt(1, 6);
  vi.spyOn(FileStore, 'create').mockRejectedValue(new DOMException('', 'QuotaExceededError'));
  SaveGame.manualSave();
  await expect
    .poll(() => alert.mock.calls.join())
    .toMatch(/^File writing error \(\d+\.json\): Storage quota exceeded$/);
  expect([notices(), SaveGame.fileEntries.length, SaveGame.lastSaveObj?.node]).toEqual([['Game saved.'], 1, 5]);
});

test('when the newest saves are damaged the game says so once, and goes on from the newest that can be read', async () => {
  const alert = vi.spyOn(SystemAlert, 'show').mockReturnValue();
  const load = vi.spyOn(SaveGame, 'loadFromObject').mockReturnValue();
  const texts = ['{"module":1,"node":5}', '{"module":999}', '{"module":1,"no'];
  // The names are 100, 101 and 102, so the whole record is the oldest. Reading ahead starts at
  // 102, marks it and then 101 as damaged, and ends at 100.
  for (const [i, text] of texts.entries()) await FileStore.write('Documents/', `10${i}.json`, text);
  await SaveGame.readAllFileEntries();
  await expect.poll(() => SaveGame.lastSaveObj?.node).toBe(5);
  // A second listing must not complain again: the damaged names are remembered, and the record of
  // 100.json is already there.
  await SaveGame.readAllFileEntries();
  SaveGame.loadContinueSave();
  expect(load).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ module: 1, node: 5 }));
  expect(alert.mock.calls.flat()).toEqual([
    expect.stringContaining('Failed reading last save: SyntaxError'),
    'Failed reading last save: Error: There is no module 999.',
  ]);
  // A damaged entry is not the last save for lastSave, so its file is read anew and the complaint
  // comes again, this time for the player's own choice.
  SaveGame.loadFromEntry(SaveGame.fileEntries[2]!);
  await expect.poll(() => alert.mock.lastCall?.[0]).toContain('Failed reading save: ');
  SaveGame.deleteSave(2);
  await expect.poll(notices).toEqual(['Save deleted.']);
  expect(SaveGame.lastSaveObj?.node).toBe(5);
});

test('when the newest save cannot be read just now, the game says so and can be gone on with at the next press', async () => {
  const alert = vi.spyOn(SystemAlert, 'show').mockReturnValue();
  const load = vi.spyOn(SaveGame, 'loadFromObject').mockReturnValue();
  await FileStore.write('Documents/', '1.json', JSON.stringify({ module: 1, node: 5 }));
  // Only the first read fails. A failed read does not mark the file as damaged but forgets its
  // name, so the listing that the first press sets off reads it again.
  vi.spyOn(FileStore, 'read').mockRejectedValueOnce(new DOMException('', 'UnknownError'));
  await SaveGame.readAllFileEntries();
  await expect.poll(() => alert.mock.calls.join()).toBe('Failed file read: 0');
  SaveGame.loadContinueSave();
  expect(alert).toHaveBeenLastCalledWith('Error: Last save not pre-loaded.');
  await expect.poll(() => SaveGame.lastSaveObj?.node).toBe(5);
  SaveGame.loadContinueSave();
  expect(load).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ module: 1, node: 5 }));
});

test('what is saved after a save of a clock that was ahead comes after it, under its own date', async () => {
  const now = vi.spyOn(Date, 'now');
  const hour = 3_600_000;
  // The first save is named by its time, 1032400000000. The clock then reads 1018000000000, which
  // is less, so the second name starts with 1032400000001, followed by an underscore and the true
  // time. The next two start with ...002 and ...003. The order of names is the order of saving,
  // while getDate reads the last number.
  for (const [i, time] of [9000 * hour, 5000 * hour, 5001 * hour, 4000 * hour].entries()) {
    now.mockReturnValue(1_000_000_000_000 + time);
    playAt(14, i);
    SaveGame.manualSave();
    await saved(i + 1);
  }
  const { fileEntries } = SaveGame;
  await SaveGame.readAllFileEntries();
  expect(SaveGame.fileEntries).toEqual(fileEntries);
  const hours = fileEntries.map(({ name }) => new Date(LoadPane.getDate(name)).getTime() / hour);
  expect(hours.map((time) => time - hours[0]!)).toEqual([0, -4000, -3999, -5000]);
  expect(SaveGame.getChapterStartSave(2)).toBe(SaveGame.fileEntries[0]);
});
