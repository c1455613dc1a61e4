import { Analytics } from '../../platform/analytics';
import { type FileEntry, FileStore } from '../../platform/file_store';
import { SystemAlert } from '../../platform/system_alert';
import { ModuleLoading } from '../loader/module_loading';
import { MainMenu } from '../menu/main_menu';
import { GameTabs } from '../tabs/game_tabs';
import { Files } from '../utils/files';
import { GameMode } from '../utils/game_mode';
import { InGameMessage } from '../utils/in_game_message';
import { Language } from '../utils/language';
import { Modal } from '../utils/modal';
import { Modules } from '../utils/modules';
import { SaveObject, type SaveRecord } from './save_object';

/** Whose record `lastSaveObj` is, or will be. */
let nameOfLastSave: string | undefined;
/** The names of files that hold no save. They stay in the list, where the player can delete them. */
const damaged = new Set<string>();

/** The player's saves, a file each. Their names alone tell their order and where a chapter can be started from. */
export const SaveGame = {
  DIR_NAME: 'Documents/',
  /** Loaded music and portraits come back within this time. A save made before would lack them. */
  SETTLING_TIME: 500,

  /** From the oldest to the newest. */
  fileEntries: [] as FileEntry[],
  /** What the newest file that holds a save holds, read ahead. */
  lastSaveObj: null as SaveRecord | null,
  lastLoadedObj: null as SaveRecord | null,
  /** Counted from the start of the page; no change of the clock touches it. */
  timeLoaded: -Infinity,

  async readAllFileEntries(successCallback?: () => void) {
    try {
      await FileStore.resolve();
    } catch {
      return; // the first save will tell
    }
    try {
      SaveGame.fileEntries = await FileStore.list(SaveGame.DIR_NAME);
    } catch (error) {
      SystemAlert.show(`Failed readEntries for ${SaveGame.DIR_NAME}: ${(error as DOMException).code}`);
      return;
    }
    readLastSave();
    successCallback?.();
  },

  manualSave() {
    GameTabs.closeAll();
    saveCurrentGame(() => InGameMessage.display(Language.text('SAVE7')));
    Analytics.logEvent('manual_save', { num_savefiles: SaveGame.fileEntries.length });
  },

  autosave() {
    // Whoever is asked something over his game may leave without an answer.
    const mode = GameMode.isPopupWindow() ? Modal.gameModePrevious : GameMode.current;
    if (!GameMode.isGameInProgress(mode) || isPointlessToAutosave()) return;
    saveCurrentGame(() => InGameMessage.display(`${Language.text('AUTOSAVE_NAME')}: ${Language.text('SAVE7')}`));
  },

  deleteSave(saveIndex: number, successCallback?: () => void) {
    const entry = SaveGame.fileEntries[saveIndex]!;
    void Files.deleteFile(entry, () => {
      SaveGame.fileEntries = SaveGame.fileEntries.filter(({ name }) => name !== entry.name);
      readLastSave();
      InGameMessage.display(Language.text('SAVE_DELETED'));
      successCallback?.();
    });
  },

  anySaveExists: (): boolean => SaveGame.fileEntries.length > 0,

  loadFromEntry(entry: FileEntry) {
    if (entry === lastSave() && SaveGame.lastSaveObj) return SaveGame.loadFromObject(SaveGame.lastSaveObj);
    void Files.readFileFromEntry(entry, false, (text) => {
      if (text !== null) SaveGame.loadFromObject(parse(text, 'Failed reading save: '));
    });
  },

  loadFromObject(record: SaveRecord | null) {
    if (!record) return;
    SaveGame.hideMenus();
    ModuleLoading.unloadAllModules();
    SaveGame.lastLoadedObj = structuredClone(record);
    SaveGame.timeLoaded = performance.now();
    try {
      SaveObject.setLoadgameData(structuredClone(record));
    } catch (error) {
      SystemAlert.show(`Failed reading save: ${String(error)}`);
      MainMenu.show();
    }
  },

  hideMenus() {
    GameTabs.closeAll();
    if (!MainMenu.hidden) MainMenu.hide();
  },

  loadContinueSave() {
    if (!SaveGame.anySaveExists()) SystemAlert.show('No saves.');
    else if (SaveGame.lastSaveObj) SaveGame.loadFromObject(SaveGame.lastSaveObj);
    else {
      SystemAlert.show('Error: Last save not pre-loaded.');
      void SaveGame.readAllFileEntries(); // so that the next press finds it
    }
  },

  /** Tells whether there is a save to start the chapter from. */
  loadChapterStartSave(chapNum: number): boolean {
    const entry = SaveGame.getChapterStartSave(chapNum);
    if (entry) SaveGame.loadFromEntry(entry);
    return entry !== undefined;
  },

  /** The newest save made where the chapter begins. */
  getChapterStartSave: (chapNum: number): FileEntry | undefined =>
    SaveGame.fileEntries.findLast(({ name }) => name.endsWith(`_c${chapNum}.json`)),

  clearLastLoadedData() {
    SaveGame.lastLoadedObj = null;
  },
};

const newest = () => SaveGame.fileEntries.at(-1);
const lastSave = () => SaveGame.fileEntries.findLast(({ name }) => !damaged.has(name));

/** A save never changes, so its file is read again only after a read that failed. */
function readLastSave() {
  const entry = lastSave();
  if (entry && entry.name === nameOfLastSave) return;
  nameOfLastSave = entry?.name;
  SaveGame.lastSaveObj = null;
  if (!entry) return;
  void Files.readFileFromEntry(entry, false, (text) => {
    if (entry.name !== nameOfLastSave) return;
    if (text === null) {
      nameOfLastSave = undefined;
      return;
    }
    SaveGame.lastSaveObj = parse(text, 'Failed reading last save: ');
    if (SaveGame.lastSaveObj) return;
    damaged.add(entry.name);
    readLastSave();
  });
}

function parse(text: string, complaint: string): SaveRecord | null {
  try {
    return SaveObject.parse(text);
  } catch (error) {
    SystemAlert.show(complaint + String(error));
    return null;
  }
}

function saveCurrentGame(successCallback: () => void) {
  const record = structuredClone(SaveObject.getSavegameObject());
  const fileName = `${getTimestamp()}${getExportsaveSuffix(record)}.json`;
  void Files.writeToNewFile(SaveGame.DIR_NAME, fileName, record, (entry) => {
    const others = SaveGame.fileEntries.filter(({ name }) => name !== entry.name); // a listing may have been quicker
    SaveGame.fileEntries = [...others, entry];
    nameOfLastSave = entry.name;
    SaveGame.lastSaveObj = record;
    successCallback();
  });
}

/** The time, after a number of its own where the newest save is of a clock that was ahead: a later save is a later name. */
function getTimestamp(): string {
  const now = String(Date.now());
  const name = newest()?.name ?? '';
  return now > name ? now : `${Number.parseInt(name, 10) + 1}_${now}`;
}

/** Marks a save from which a later chapter can be started again. */
function getExportsaveSuffix({ module, node }: SaveRecord): string {
  const chapter = node === 0 && [2, 3, 4, 5].find((number) => Modules.startingIndex[number] === module);
  return chapter ? `_c${chapter}` : '';
}

function isPointlessToAutosave(): boolean {
  if (performance.now() - SaveGame.timeLoaded < SaveGame.SETTLING_TIME) return true;
  if (!SaveGame.lastSaveObj) return false;
  const record = SaveObject.getSavegameObject();
  return objectsMatch(record, SaveGame.lastLoadedObj) || objectsMatch(record, SaveGame.lastSaveObj);
}

/** Equal in every value, whatever the order of their keys. */
function objectsMatch(a: unknown, b: unknown): boolean {
  if (a === b) return true;
  if (typeof a !== 'object' || typeof b !== 'object' || !a || !b) return false;
  const keys = Object.keys(a);
  return (
    keys.length === Object.keys(b).length &&
    keys.every((key) => key in b && objectsMatch(a[key as keyof typeof a], b[key as keyof typeof b]))
  );
}
