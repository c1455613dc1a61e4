import { Analytics } from '../../platform/analytics';
import { BgTransition } from '../graphics/bg_transition';
import { ConvoLog } from '../journal/convo_log';
import { GameMode } from '../utils/game_mode';
import { Language } from '../utils/language';
import { Modules } from '../utils/modules';
import { ConvoActions } from './convo_actions';
import { NpcDisplay } from './npc_display';
import { PcDisplay } from './pc_display';
import { Steps } from './steps';

let waiting: ReturnType<typeof setInterval> | undefined;

/** Plays a module's conversation and decides what a press does: the next line, the answers, or nothing. */
export const ConvoDisplay = {
  /** Index of the module that is played; undefined while none is. */
  moduleIndex: undefined as number | undefined,

  start(moduleIndex: number, nodeNum: number) {
    GameMode.setConvo();
    ConvoDisplay.moduleIndex = moduleIndex;
    takeModule(moduleIndex);
    ConvoLog.addNewModule(moduleIndex);
    NpcDisplay.displayNode(nodeNum);
    // What a save names may have gone since; the module is then played from its start.
    if (!NpcDisplay.module?.getNpcNode(nodeNum)) NpcDisplay.displayNode(0);
    if (moduleIndex % 5 === 0) Analytics.logEvent(`start_module_${moduleIndex}`, { module_index: moduleIndex });
  },

  /** Looks now and then whether everything is there. A dialog that is open keeps the mode to return to, so it goes first. */
  startWhenLoaded(loader: { finished: boolean }, period: number, moduleIndex: number, nodeNum: number) {
    waiting = setInterval(() => {
      if (!loader.finished || GameMode.isPopupWindow()) return;
      clearInterval(waiting);
      ConvoDisplay.start(moduleIndex, nodeNum);
    }, period);
  },

  /** Another conversation takes its place, or the main menu. */
  stop() {
    clearInterval(waiting);
    Steps.clear();
    ConvoDisplay.moduleIndex = undefined;
  },

  advanceConvo() {
    if (NpcDisplay.isFading() || NpcDisplay.isTooSoonForNextNode()) return;
    if (!PcDisplay.responsesAvailable) NpcDisplay.displayNextNode();
    else if (!PcDisplay.started) PcDisplay.displayResponses(NpcDisplay.getPcResponseRefs());
  },

  /** Rewrites what is on screen in the language that has just been set. */
  refreshLanguage() {
    if (ConvoDisplay.moduleIndex === undefined) return;
    takeModule(ConvoDisplay.moduleIndex);
    NpcDisplay.refreshLanguage();
    PcDisplay.refreshLanguage();
    BgTransition.do(NpcDisplay.currentNode?.bckImage, true);
    const isShown = Number.isFinite(NpcDisplay.timeContentShown);
    if (isShown && GameMode.isGameInProgress()) restartMinigameIn(Language.CURRENT);
  },
};

/** Once the settings are closed, and only for the language that was chosen last. */
function restartMinigameIn(language: number) {
  const restart = () => {
    if (language === Language.CURRENT) ConvoActions.restartMinigame(NpcDisplay.currentNode?.actions);
  };
  Steps.after(0, restart, () => GameMode.isPlaying());
}

function takeModule(moduleIndex: number) {
  const module = Modules.getModuleByIndex(moduleIndex);
  NpcDisplay.module = module;
  PcDisplay.module = module;
}
