import { Audio } from '../audio/audio';
import { ConvoDisplay } from '../convo/convo_display';
import { EffectAction } from '../convo/effect_action';
import { GameVars } from '../convo/game_vars';
import { Background } from '../graphics/background';
import { CharDisplay } from '../graphics/char_display';
import { CharModelChanges } from '../graphics/char_model_changes';
import { ConvoLog } from '../journal/convo_log';
import { Journal } from '../journal/journal';
import { Anagram } from '../minigames/anagram';
import { Exploration } from '../minigames/exploration';
import { GameMode } from '../utils/game_mode';
import { InGameMessage } from '../utils/in_game_message';
import { Modules } from '../utils/modules';
import { byId } from '../utils/utils';
import { ResourceLoader } from './resource_loader';

/** Starts modules: clears what the last one left, waits for the portraits, and has the next module's fetched ahead. */
export const ModuleLoading = {
  INTERVAL_TO_CHECK: 100,
  /** A clear that follows another sooner than this is the same one, asked for twice. */
  MIN_TIME_BTW_CLEARING_MODULE_DATA: 400,
  /** How long a module plays before the next one's images are fetched. */
  TIME_BEFORE_PRELOADING: 1000,

  timeCleared: -Infinity,
  /** Index of the module started last; null until there was one. */
  current: null as number | null,
  loader: null as ResourceLoader | null,
  preloader: null as ResourceLoader | null,

  /** A module that follows in a row takes over the preloader and keeps the scene; any other begins with a clean slate. */
  startModule(moduleIndex: number, nodeNum: number, bTryPreloader: boolean) {
    ModuleLoading.current = moduleIndex;
    GameMode.setLoading();
    ConvoDisplay.stop();
    clearModuleData(!bTryPreloader);
    Modules.setCurrentIndex(moduleIndex);
    if (bTryPreloader && ModuleLoading.preloader) takeOver(ModuleLoading.preloader, nodeNum);
    else loadFromZero(moduleIndex, nodeNum);
    if (Modules.exists(moduleIndex + 1)) preload(moduleIndex + 1);
  },

  unloadAllModules() {
    ConvoDisplay.stop();
    if (ModuleLoading.current === null) return;
    clearModuleData(true);
    ModuleLoading.loader?.unload();
    ModuleLoading.preloader?.unload();
    ModuleLoading.hideLoadingScreen();
    ResourceLoader.unloadAll();
  },

  /** The player sees the loading screen, for how long nobody knows. */
  isWaiting: (): boolean => GameMode.isLoading() && !byId('loading-screen').classList.contains('hidden'),

  /** Nothing has arrived yet. */
  showLoadingScreen() {
    ModuleLoading.setProgressBar(0, 1);
    byId('loading-screen').classList.remove('hidden');
  },

  hideLoadingScreen() {
    byId('loading-screen').classList.add('hidden');
  },

  setProgressBar(loaded: number, total: number) {
    byId('loading-progress-bar').textContent = `${Math.round((100 * loaded) / total)}%`;
  },
};

function clearModuleData(bFull: boolean) {
  const now = performance.now();
  if (now - ModuleLoading.timeCleared < ModuleLoading.MIN_TIME_BTW_CLEARING_MODULE_DATA) return;
  ModuleLoading.timeCleared = now;
  InGameMessage.clearAllInstantly();
  GameVars.locals = [];
  Anagram.clear();
  if (bFull) clearGame();
  ModuleLoading.loader?.unload();
}

function clearGame() {
  GameVars.clear();
  Background.clear();
  CharDisplay.clearAll();
  CharModelChanges.clear();
  Journal.clear();
  ConvoLog.clear();
  Audio.stopAll();
  Exploration.unload();
  EffectAction.removeAll();
}

function takeOver(preloader: ResourceLoader, nodeNum: number) {
  const { moduleIndex } = preloader;
  ModuleLoading.loader = preloader;
  preloader.isPreloader = false;
  if (preloader.finished) {
    ConvoDisplay.start(moduleIndex, nodeNum);
    ModuleLoading.hideLoadingScreen();
  } else {
    ModuleLoading.showLoadingScreen();
    ConvoDisplay.startWhenLoaded(preloader, ModuleLoading.INTERVAL_TO_CHECK, moduleIndex, nodeNum);
  }
}

function loadFromZero(moduleIndex: number, nodeNum: number) {
  const loader = new ResourceLoader(moduleIndex, false);
  ModuleLoading.loader = loader;
  loader.load();
  ConvoDisplay.startWhenLoaded(loader, ModuleLoading.INTERVAL_TO_CHECK, moduleIndex, nodeNum);
}

/** Waits until the running module has all its own images, and a little longer, so that it does not stutter. */
function preload(moduleIndex: number) {
  const preloader = new ResourceLoader(moduleIndex, true);
  const running = ModuleLoading.loader!;
  ModuleLoading.preloader = preloader;
  const poll = setInterval(() => {
    if (running.isUnloaded) clearInterval(poll);
    if (!running.finished) return;
    clearInterval(poll);
    setTimeout(() => preloader.load(), ModuleLoading.TIME_BEFORE_PRELOADING);
  }, ModuleLoading.INTERVAL_TO_CHECK);
}
