import { Bg } from '../../data/bg';
import type { BgRecord } from '../../data/records';
import type { FileEntry } from '../../platform/file_store';
import { SystemAlert } from '../../platform/system_alert';
import { Chapter } from '../loader/chapter';
import { Files } from '../utils/files';
import { Language } from '../utils/language';
import { Modal } from '../utils/modal';
import { ResourceFinder } from '../utils/resource_finder';
import { allOfClass, byId, Utils } from '../utils/utils';
import { SaveGame } from './save_game';
import { SaveObject, type SaveRecord } from './save_object';

const SLOTS = 4;

/** Grows with every refresh, so that a save read for an earlier page does not fill a slot of this one. */
let refreshes = 0;

/** The load screen: four saves a page, the oldest first, each with the picture of its scene. */
export const LoadPane = {
  /** Counted from 1; undefined before the first opening, which shows the newest saves. */
  currentPage: undefined as number | undefined,

  onDisplay() {
    void SaveGame.readAllFileEntries(LoadPane.refreshSlots);
  },

  refreshSlots() {
    const lastPage = Math.ceil(SaveGame.fileEntries.length / SLOTS);
    const page = Math.min(LoadPane.currentPage || lastPage, lastPage);
    LoadPane.currentPage = page;
    refreshes++;
    displayLinks(page, lastPage);
    for (const [i, slot] of allOfClass('load-slot').entries()) {
      const entry = SaveGame.fileEntries[SLOTS * (page - 1) + i];
      slot.replaceChildren();
      if (entry) fillSlot(slot, entry);
    }
  },

  /** What the strip below the slots reads: pages, the current one in brackets, and "..." for what is left out. */
  getLinks(page: number, lastPage: number): string[] {
    const before = page > 4 ? ['1', '...'] : page > 3 ? ['1'] : [];
    const after = page < lastPage - 3 ? ['...', `${lastPage}`] : page < lastPage - 2 ? [`${lastPage}`] : [];
    const near = [page - 2, page - 1, page, page + 1, page + 2].filter((other) => other > 0 && other <= lastPage);
    return [...before, ...near.map((other) => (other === page ? `[${other}]` : `${other}`)), ...after];
  },

  /** The time of a save as its file's name tells it; nothing for a file that is none of the game's. */
  getDate(fileName: string): string {
    const date = new Date(Number(/(\d+)(_c\d)?\.json$/.exec(fileName)?.[1]));
    if (Number.isNaN(date.getTime())) return '';
    const [month, day, hours, minutes] = [date.getMonth() + 1, date.getDate(), date.getHours(), date.getMinutes()].map(
      (part) => String(part).padStart(2, '0'),
    );
    return `${date.getFullYear()}-${month}-${day} ${hours}:${minutes}`;
  },
};

function displayLinks(page: number, lastPage: number) {
  const links = LoadPane.getLinks(page, lastPage).map((text) => {
    const isLink = Number(text) > 0;
    const link = document.createElement(isLink ? 'a' : 'span');
    link.textContent = text;
    if (isLink) link.addEventListener('click', () => displayPage(Number(text)));
    return link;
  });
  byId('load-page-links').replaceChildren(...links);
}

function displayPage(page: number) {
  LoadPane.currentPage = page;
  LoadPane.refreshSlots();
}

/** Date and "x" are there at once and stay, so that a damaged save can be told and deleted. */
function fillSlot(slot: HTMLElement, entry: FileEntry) {
  const refresh = refreshes;
  slot.innerHTML = `<div class="save-date">${LoadPane.getDate(entry.name)}</div><div class="close-x">×</div>`;
  slot.querySelector('.close-x')!.addEventListener('click', () => askToDelete(slot, entry));
  void Files.readFileFromEntry(entry, false, (text) => {
    if (refresh !== refreshes) return;
    try {
      fillFromSaveObject(slot, SaveObject.parse(text));
    } catch (error) {
      SystemAlert.show(`Failed reading save: ${String(error)}`);
    }
  });
}

function fillFromSaveObject(slot: HTMLElement, record: SaveRecord) {
  const bg = ResourceFinder.getResourceByID<BgRecord>(Bg, record.bg);
  const layers = bg && bg !== Bg.NONE ? [bg.baseLayer, bg.topLayer] : [];
  const pictures = layers.map((path) => (path ? `<img src="${path}" alt="" />` : ''));
  slot.insertAdjacentHTML(
    'afterbegin',
    `${pictures.join('')}
    <b class="save-chapter">${Language.text('CHAPTER')}${Chapter.getChapNumFromModuleIndex(record.module)}</b>
    <div class="button">${Language.text('LOAD3')}</div>`,
  );
  const button = slot.querySelector('.button')!;
  button.addEventListener('click', Utils.stopEventsIfNotFullyVisible);
  button.addEventListener('click', () => SaveGame.loadFromObject(record));
}

function askToDelete(slot: HTMLElement, entry: FileEntry) {
  const chapter = slot.querySelector('.save-chapter')?.textContent ?? '';
  const date = slot.querySelector('.save-date')!.textContent;
  Modal.confirm(
    () => deleteSave(entry),
    `${Language.text('LOAD4')}<b>"${chapter} (${date})"</b> ?</p>`,
    Language.text('LOAD5'),
  );
}

/** Its place in the list may have changed while the dialog was open. */
function deleteSave({ name }: FileEntry) {
  const saveIndex = SaveGame.fileEntries.findIndex((entry) => entry.name === name);
  if (saveIndex < 0) LoadPane.refreshSlots();
  else SaveGame.deleteSave(saveIndex, LoadPane.refreshSlots);
}
