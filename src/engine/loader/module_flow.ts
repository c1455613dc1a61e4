import { ConvoConditions } from '../convo/convo_conditions';
import { GameVars } from '../convo/game_vars';
import { NpcDisplay } from '../convo/npc_display';
import { GameMode } from '../utils/game_mode';
import { Modules } from '../utils/modules';
import { Chapter } from './chapter';
import { ModuleLoading } from './module_loading';

const LAST_CHAPTER = 5;

/** Leads from module to module, from chapter to chapter, and to one of the endings. */
export const ModuleFlow = {
  INTERVAL_TO_CHECK: 50,

  /** Filled by main.ts: saves the game where that makes sense. */
  autosave: (): void => {},
  /** Filled by main.ts: the heroine's story has ended badly. */
  endBadly: (): void => {},
  /** Filled by main.ts: the story has come to its end. */
  endWell: (): void => {},

  /** The running module has ended. */
  startNext() {
    const isOver = ConvoConditions.checkVar('GAME_OVER', 'G', '>', 0);
    const next = Modules.currentIndex + 1;
    // The player may leave the loading screen, and lose nothing by it.
    if (!isOver && Modules.exists(next) && !ModuleLoading.preloader?.finished) saveBeginningOf(next);
    // Whatever comes now, no press or back key may end the module once more.
    GameMode.setLoading();
    if (isOver) return ModuleFlow.endBadly();
    Modules.setCurrentIndex(next);
    if (!Modules.exists(next)) return ModuleFlow.endWell();
    ModuleLoading.startModule(next, 0, true);
    const chapter = Chapter.getCurrent()!;
    if (chapter < LAST_CHAPTER && next === Modules.startingIndex[chapter + 1]) whenPlaying(enterNextChapter, false);
    else if (Modules.modulesToAutosave.includes(Modules.names[next]!)) whenPlaying(ModuleFlow.autosave, true);
  },
};

/** Resuming at the last line would run its actions again. */
function saveBeginningOf(moduleIndex: number) {
  Modules.setCurrentIndex(moduleIndex);
  NpcDisplay.currentNodeIndex = 0;
  GameVars.locals = [];
  GameVars.saveState();
  ModuleFlow.autosave();
}

/** Saved first, so that this save is where the new chapter can be started from again. */
function enterNextChapter() {
  ModuleFlow.autosave();
  Chapter.inc();
}

function whenPlaying(step: () => void, bAtOnce: boolean) {
  if (bAtOnce && GameMode.isGameInProgress()) return step();
  const poll = setInterval(() => {
    if (GameMode.isMainMenu()) clearInterval(poll); // the player has left the loading screen
    if (!GameMode.isGameInProgress()) return;
    clearInterval(poll);
    step();
  }, ModuleFlow.INTERVAL_TO_CHECK);
}
