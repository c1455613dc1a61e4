import type { EntryRecord } from '../../data/records';
import { Audio } from '../audio/audio';
import { Debug } from '../utils/debug';
import { InGameMessage } from '../utils/in_game_message';
import { Language } from '../utils/language';
import { Lists, looselyEqual } from '../utils/lists';
import { Utils, allOfClass, byId } from '../utils/utils';
import { JournalEntries } from './journal_entries';

interface Item {
  entry: EntryRecord;
  /** Indices of the notes revealed so far, in the order in which they are shown. */
  nodes: number[];
  bRead: boolean;
  /** The entry's line in the list of headings. */
  link?: HTMLElement;
}

export type SavedEntry = [ID: number, nodes: number[], bRead: boolean];

/** The heroine's notebook: entries that the story reveals note by note. */
export const Journal = {
  MIN_TIME_BETWEEN_SOUNDS: 600,
  SOUND_PATH: 'resources/sound/journal.ogg',

  /** Sorted by heading from last to first; the player sees them the other way round. */
  entries: [] as Item[],
  /** What a save holds, until the entries themselves are there. */
  unopened: null as SavedEntry[] | null,
  timeLastSound: 0,

  /** Reveals notes of an entry and tells the player, unless they are all there already. */
  setEntry(entry: EntryRecord | undefined, nodes: number[]) {
    if (!entry) {
      Debug.errorMsg('<p>The requested journal entry does not exist. Please report this error.</p>');
      return;
    }
    const known = nodes.filter((node) => entry.nodes[node]);
    if (known.length < nodes.length) {
      Debug.errorMsg(`<p>The journal entry "${entry.heading.en}" lacks a note. Please report this error.</p>`);
    }
    const item = Journal.entries.find((other) => looselyEqual(other.entry.ID, entry.ID));
    if (Journal.unopened) noteUnopened(Journal.unopened, entry, known);
    else if (item) updateEntry(item, known);
    else if (known.length) createNewEntry(entry, known);
    if (unreadEntriesExist()) byId('journal-link').classList.add('glowing');
  },

  /** Follows a change of language: the headings change, their order doesn't. */
  setLanguage() {
    recreateLinks();
  },

  /** Opens where there is something new, which may stand far down among forty headings. */
  onDisplay() {
    const link = document.querySelector<HTMLElement>('#journal-links .new-entry');
    const page = byId('journal-page-L');
    if (link) page.scrollTop = link.offsetTop - page.clientHeight / 3;
  },

  onHide() {
    byId('journal-page-R').replaceChildren();
    for (const { link } of Journal.entries) link?.classList.remove('journal-entry-active');
  },

  clear() {
    Journal.entries = [];
    Journal.unopened = null;
    recreateLinks();
  },

  getSavegameData(): SavedEntry[] {
    return Journal.unopened ?? Journal.entries.map(({ entry, nodes, bRead }) => [entry.ID, [...nodes], bRead]);
  },

  setLoadgameData(saved: SavedEntry[]) {
    Journal.unopened = saved;
    if (JournalEntries.areThere()) open();
    else void JournalEntries.fetch().then(open);
  },
};

function open() {
  if (!Journal.unopened) return; // another game has begun
  Journal.entries = Journal.unopened.flatMap(([ID, nodes, bRead]) => {
    const entry = JournalEntries.getEntryByID(ID);
    return entry ? { entry, nodes: [...nodes], bRead } : [];
  });
  Journal.unopened = null;
  sortEntries();
  recreateLinks();
}

/** The story can be quicker than the entries of a loaded game. */
function noteUnopened(saved: SavedEntry[], entry: EntryRecord, nodes: number[]) {
  const place = saved.findIndex(([ID]) => looselyEqual(ID, entry.ID));
  const shown = saved[place]?.[1] ?? [];
  const newNodes = JournalEntries.getNewNodeSet(entry, shown, nodes);
  if (Lists.containsArray(shown, newNodes)) return;
  saved.splice(place < 0 ? saved.length : place, 1, [entry.ID, newNodes, false]);
  announce(entry);
}

const getHeadingText = (entry: EntryRecord) => entry.heading[Language.getSelectorString(Language.CURRENT)];
const unreadEntriesExist = () => Journal.entries.some((item) => !item.bRead);

function updateEntry(item: Item, nodes: number[]) {
  const newNodes = JournalEntries.getNewNodeSet(item.entry, item.nodes, nodes);
  if (Lists.containsArray(item.nodes, newNodes)) return;
  item.nodes = newNodes;
  item.bRead = false;
  item.link?.classList.add('new-entry');
  announce(item.entry);
}

function createNewEntry(entry: EntryRecord, nodes: number[]) {
  Journal.entries.push({ entry, nodes: [...nodes], bRead: false });
  sortEntries();
  recreateLinks();
  announce(entry);
}

function announce(entry: EntryRecord) {
  sound();
  InGameMessage.display(`${Language.text('JOURNAL1')}${getHeadingText(entry)}.`);
}

/** Several notes that come at once turn one page. */
function sound() {
  if (Utils.timeElapsedFrom(Journal.timeLastSound) < Journal.MIN_TIME_BETWEEN_SOUNDS) return;
  Journal.timeLastSound = Date.now();
  Audio.playUISound(Journal.SOUND_PATH);
}

function sortEntries() {
  const key = (item: Item) => getHeadingText(item.entry).toLowerCase();
  Journal.entries.sort((a, b) => Number(key(a) < key(b)) - Number(key(a) > key(b)));
}

function recreateLinks() {
  const list = byId('journal-links');
  list.replaceChildren();
  for (const item of Journal.entries) {
    item.link = createLink(item);
    Utils.insertFirstChild(list, item.link);
  }
  byId('journal-link').classList.toggle('glowing', unreadEntriesExist());
}

function createLink(item: Item) {
  const link = document.createElement('li');
  link.textContent = getHeadingText(item.entry);
  link.classList.toggle('new-entry', !item.bRead);
  link.addEventListener('click', () => onLinkClick(item));
  return link;
}

function onLinkClick(item: Item) {
  item.bRead = true;
  const page = byId('journal-page-R');
  page.innerHTML = JournalEntries.getText(item.entry, item.nodes);
  page.scrollTop = 0;
  for (const link of allOfClass('journal-entry-active')) link.classList.remove('journal-entry-active');
  item.link!.classList.add('journal-entry-active');
  item.link!.classList.remove('new-entry');
  if (!unreadEntriesExist()) byId('journal-link').classList.remove('glowing');
}
