/*
 * Writes save files through FileStore, opens the load screen on them and reads its slots and page
 * strip back as text. The slots fill only after their files have been read, so the tests poll
 * until the expected text is there. What a test wrote is removed after it, since the next one's
 * pages are counted from the files listed.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { Bg } from '../../data/bg';
import { FileStore } from '../../platform/file_store';
import { SystemAlert } from '../../platform/system_alert';
import { buildPage } from '../../screens/page';
import { Modal } from '../utils/modal';
import { Modules } from '../utils/modules';
import { allOfClass, byId } from '../utils/utils';
import { LoadPane } from './load_pane';
import { SaveGame } from './save_game';

const record = { module: 0, node: 3, vars: null, bg: null, music: null, char: [], cmc: [], ve: '', journal: [] };
/**
 * Months count from 0, so 3 is April. The time is local, as it is in LoadPane.getDate, so the
 * slots read 14:00 and on in whatever time zone the test runs.
 */
const time = (minute: number) => new Date(2022, 3, 27, 14, minute).getTime();
const save = (name: string, content: object | string = record) =>
  FileStore.write('Documents/', `${name}.json`, typeof content === 'string' ? content : JSON.stringify(content));

/**
 * An empty slot gives an empty string, and a damaged save its date alone.
 */
const texts = () =>
  allOfClass('load-slot').map((slot) =>
    [...slot.querySelectorAll('b, .save-date')].map((el) => el.textContent).join(' '),
  );
const strip = () => [...byId('load-page-links').children].map((link) => link.textContent).join(' ');
const press = (element: Element) => element.dispatchEvent(new Event('click', { bubbles: true }));

async function prepare(saves: Promise<unknown>[]) {
  buildPage();
  Modal.init();
  // The page number outlives the page that was built; undefined makes the screen open at the last
  // one again.
  LoadPane.currentPage = undefined;
  await Promise.all(saves);
  LoadPane.onDisplay();
}

beforeAll(Modules.appendChapters);
afterEach(async () => {
  vi.restoreAllMocks();
  for (const entry of await FileStore.list('Documents/')) await FileStore.remove(entry);
});

// Two neighbours are shown on either side. On page 4 they begin at 2, so the 1 follows without
// dots; on page 5 they begin at 3, and dots stand for page 2. With no saves, page and last page
// are both 0 and no number passes the filter.
test.each([
  [1, 1, '[1]'],
  [1, 2, '[1] 2'],
  [3, 6, '1 2 [3] 4 5 6'],
  [1, 55, '[1] 2 3 ... 55'],
  [3, 55, '1 2 [3] 4 5 ... 55'],
  [4, 55, '1 2 3 [4] 5 6 ... 55'],
  [5, 55, '1 ... 3 4 [5] 6 7 ... 55'],
  [23, 55, '1 ... 21 22 [23] 24 25 ... 55'],
  [52, 55, '1 ... 50 51 [52] 53 54 55'],
  [55, 55, '1 ... 53 54 [55]'],
  [0, 0, ''],
])('on page %i of %i the strip reads "%s"', (page, lastPage, expected) => {
  expect(LoadPane.getLinks(page, lastPage).join(' ')).toBe(expected);
});

test('the screen opens at the newest saves, leads to older ones, and closes up where one is deleted', async () => {
  // Six saves at four a page make two pages, and the second holds the last two. The suffix on one
  // name must not disturb its date.
  await prepare([0, 1, 2, 3, 4, 5].map((i) => save(`${time(i)}${i === 2 ? '_c2' : ''}`)));
  const date = (minute: number) => `Chapter 1 2022-04-27 14:0${minute}`;
  await expect.poll(texts).toEqual([date(4), date(5), '', '']);
  expect(strip()).toBe('1 [2]');

  press(byId('load-page-links').firstElementChild!);
  await expect.poll(texts).toEqual([0, 1, 2, 3].map(date));
  expect(strip()).toBe('[1] 2');

  press(allOfClass('load-slot')[1]!.querySelector('.close-x')!);
  expect(byId('modal-confirm').textContent).toContain('the save "Chapter 1 (2022-04-27 14:01)" ?');
  press(byId('modal-confirm').querySelector('.ok')!);
  await expect.poll(texts).toEqual([0, 2, 3, 4].map(date));
  expect(await FileStore.list('Documents/')).toHaveLength(5);
});

test('the save goes that the dialog names, also when another one vanishes from the list meanwhile', async () => {
  await prepare([0, 1, 2].map((i) => save(`${time(i)}`)));
  const dates = [0, 1, 2].map((minute) => `Chapter 1 2022-04-27 14:0${minute}`);
  await expect.poll(texts).toEqual([...dates, '']);
  const askToDelete = (slot: number) => press(allOfClass('load-slot')[slot]!.querySelector('.close-x')!);
  const confirm = () => press(byId('modal-confirm').querySelector('.ok')!);
  askToDelete(0);
  confirm();
  // This dialog is for the save of 14:01, which moves from index 1 to index 0 when the first
  // deletion is done. Deleting by the old index would take the save of 14:02 instead.
  askToDelete(1);
  await expect.poll(texts).toEqual([...dates.slice(1), '', '']);
  confirm();
  await expect.poll(texts).toEqual([dates[2], '', '', '']);
});

test('a damaged save says so, keeps its date, and can be deleted; the others are there', async () => {
  const alert = vi.spyOn(SystemAlert, 'show').mockReturnValue();
  const contents = [
    '{"module":0,"no',
    { module: 999, node: 0 },
    { module: 0, node: 1 },
    { ...record, bg: Bg.HOME_POOR.ID },
  ];
  await prepare(contents.map((content, i) => save(`${time(i)}`, content)));
  const dates = ['2022-04-27 14:00', '2022-04-27 14:01', 'Chapter 1 2022-04-27 14:02', 'Chapter 1 2022-04-27 14:03'];
  await expect.poll(texts).toEqual(dates);
  expect(alert.mock.calls.map(([text]) => text.slice(0, 21))).toEqual([
    'Failed reading save: ',
    'Failed reading save: ',
  ]);
  // The damaged saves have neither picture nor button. The third names no background and has just
  // its button; the last has a picture as well.
  expect(allOfClass('load-slot').map((slot) => slot.querySelectorAll('img, .button').length)).toEqual([0, 0, 1, 2]);

  SaveGame.deleteSave(0, LoadPane.refreshSlots);
  await expect.poll(texts).toEqual([...dates.slice(1), '']);
});
