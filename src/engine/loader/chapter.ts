import { SystemAlert } from '../../platform/system_alert';
import { Audio } from '../audio/audio';
import { Modules } from '../utils/modules';
import { byId } from '../utils/utils';
import { ModuleLoading } from './module_loading';

/** The chapter that is being played. */
export const Chapter = {
  /** Undefined until a chapter was started or a save loaded. */
  current: undefined as number | undefined,

  /** Filled by main.ts: the main menu gives way to the game. */
  hideMenu: (): void => {},
  /** Filled by main.ts: goes on from the save made when play reached the chapter; false where there is none. */
  loadStartSave: (_chapter: number): boolean => false,

  startFromMenu(chapter: number) {
    byId('chapter-selection').classList.add('hidden');
    if (chapter > 1 && Chapter.loadStartSave(chapter)) return;
    setTo(chapter);
    Chapter.hideMenu();
    ModuleLoading.startModule(Modules.startingIndex[chapter]!, 0, false);
  },

  inc() {
    setTo(Chapter.current! + 1);
  },

  getCurrent: (): number | undefined => Chapter.current,

  setFromModuleIndex(moduleIndex: number) {
    setTo(Chapter.getChapNumFromModuleIndex(moduleIndex));
  },

  getChapNumFromModuleIndex(moduleIndex: number): number {
    const chapter = Modules.chapterOf(moduleIndex);
    if (!chapter) SystemAlert.show(`Can't get chapter num from module index ${moduleIndex}`);
    return chapter ?? 1;
  },
};

function setTo(chapter: number) {
  Chapter.current = chapter;
  Audio.setVoicePath(`chapters/c${chapter}/`);
}
