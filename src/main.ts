/*
 * Starts the game in three stages. First it fills the functions that other parts leave open, so
 * that they can call on menus, saves and the journal. Then it puts the order of play together,
 * builds the page and lets the parts set themselves up. Once the device is ready, it adds the
 * listeners, starts loading preferences and saves, and holds the main menu back until the
 * preferences are set.
 */
import { BackKey } from './platform/back_key';
import { FullScreen } from './platform/full_screen';
import { Installation } from './platform/installation';
import { Lifecycle } from './platform/lifecycle';
import { Reviews } from './platform/reviews';
import { Splash } from './platform/splash';
import { makers } from './data/makers';
import { Audio } from './engine/audio/audio';
import { AlignmentShift } from './engine/convo/alignment_shift';
import { ConvoDisplay } from './engine/convo/convo_display';
import { ConvoSkipper } from './engine/convo/convo_skipper';
import { GameVars } from './engine/convo/game_vars';
import { MouseEvents } from './engine/convo/mouse_events';
import { NpcDisplay } from './engine/convo/npc_display';
import { PcDisplay } from './engine/convo/pc_display';
import { DataChecker } from './engine/data_checker';
import { BgTransition } from './engine/graphics/bg_transition';
import { CharDisplay } from './engine/graphics/char_display';
import { Journal } from './engine/journal/journal';
import { StyleSettings } from './engine/layout/style_settings';
import { Chapter } from './engine/loader/chapter';
import { ModuleFlow } from './engine/loader/module_flow';
import { Anagram } from './engine/minigames/anagram';
import { Exploration } from './engine/minigames/exploration';
import { GameVersion } from './engine/menu/game_version';
import { MainMenu } from './engine/menu/main_menu';
import { RateApp } from './engine/menu/rate_app';
import { GameData } from './engine/save_load/game_data';
import { LoadPane } from './engine/save_load/load_pane';
import { SaveGame } from './engine/save_load/save_game';
import { UserPrefs } from './engine/save_load/user_prefs';
import { Achievements } from './engine/tabs/achievements';
import { AlignmentPane } from './engine/tabs/alignment_pane';
import { GameTabs } from './engine/tabs/game_tabs';
import { GameMode } from './engine/utils/game_mode';
import { Language } from './engine/utils/language';
import { Modal } from './engine/utils/modal';
import { Modules } from './engine/utils/modules';
import { buildPage } from './screens/page';

const SPLASH_TIME = 500;
const PREFS_POLL_TIME = 50;
/** The menu's own pictures and music come first. */
const TIME_BEFORE_INSTALLATION = 3000;

// What rooms need from above

GameMode.behindOpenScreen = () => GameTabs.gameModePrevious;
Language.choose = UserPrefs.setLanguage;
// Called after the language and its registry have been switched, so both calls already find the
// new texts.
Language.refreshScene = () => {
  ConvoDisplay.refreshLanguage();
  Journal.setLanguage();
};
Modules.startNext = ModuleFlow.startNext;
AlignmentShift.activateAchievement = Achievements.activate;
NpcDisplay.countNode = () => RateApp.npcNodesSeen++;
Chapter.hideMenu = MainMenu.hide;
Chapter.loadStartSave = SaveGame.loadChapterStartSave;
ModuleFlow.autosave = SaveGame.autosave;
ModuleFlow.endBadly = () => {
  RateApp.bBadEnding = true;
  MainMenu.show();
};
ModuleFlow.endWell = () => {
  RateApp.bBadEnding = false;
  MainMenu.showCreditsFromEndgame();
};

// The page is ready

Reviews.storePage = makers.links.storePage;
// A second call would append all names again while the starting indexes are counted from 0 anew,
// and the two would no longer match.
Modules.appendChapters();
// Must come before the init calls: Language.init, for one, looks up its form by id, and byId
// throws when the element is not there.
buildPage();
BgTransition.init();
CharDisplay.init();
Language.init();
GameVars.saveState();
Modal.init();
NpcDisplay.init();
PcDisplay.prepare();
GameVersion.init();
GameTabs.init();
AlignmentPane.init();
Anagram.init();
Exploration.init();
StyleSettings.init();
UserPrefs.init();
MouseEvents.init();
void DataChecker.run();
Lifecycle.onDeviceReady(onDeviceReady);

// The device is ready

function onDeviceReady() {
  FullScreen.keep();
  QELM_addListeners();
  Audio.init();
  UserPrefs.load();
  GameData.load();
  void SaveGame.readAllFileEntries();
  void ConvoSkipper.loadData();
  QELM_initMainMenuWhenUserPrefsLoaded();
  setTimeout(Splash.hide, SPLASH_TIME);
}

function QELM_initMainMenuWhenUserPrefsLoaded() {
  // Preferences that are set 120 ms after the start are noticed at the tick of 150 ms, and the
  // installation begins 3000 ms after that. The timer is cleared first, so the menu is set up only
  // once.
  const poll = setInterval(() => {
    if (!UserPrefs.bSet) return;
    clearInterval(poll);
    MainMenu.init();
    if (import.meta.env.DEV) void import('./showcase/address');
    // The function itself is handed over, not its result, so the chapter is read when it is
    // called.
    setTimeout(() => Installation.begin(Chapter.getCurrent), TIME_BEFORE_INSTALLATION);
  }, PREFS_POLL_TIME);
}

function QELM_addListeners() {
  BackKey.onPress(QELM_onBackButton);
  Lifecycle.onPause(QELM_onPause);
  Lifecycle.onResume(QELM_onResume);
  for (const type of ['touchstart', 'touchmove', 'touchend'] as const) {
    // Browsers may treat touch listeners on the window as passive and then ignore preventDefault,
    // hence the explicit false. Capturing lets this run before the handlers of the elements below.
    window.addEventListener(type, QELM_onTouch, { capture: true, passive: false });
  }
}

function QELM_onPause() {
  Audio.onBlur();
  SaveGame.autosave();
}

function QELM_onResume() {
  Audio.onFocus();
  // Another tab may have saved or deleted something.
  if (GameMode.is(GameMode.LOAD)) LoadPane.onDisplay();
  else void SaveGame.readAllFileEntries();
}

/** While a dialog is open, the key does nothing. */
function QELM_onBackButton() {
  // The first check that holds decides; a mode that none of the three claims ends up at
  // leaveLoadingScreen.
  if (GameMode.isMainMenu()) MainMenu.onBackButton();
  else if (GameMode.isPlaying()) GameTabs.quitToMainMenu();
  else if (GameMode.canCallCloseAllTabs()) GameTabs.closeAll();
  else MainMenu.leaveLoadingScreen();
}

/** The letters of a minigame follow the finger as a pointer; the page must not scroll or press with it as well. */
function QELM_onTouch(event: TouchEvent) {
  // A touch keeps the target it began on, so a letter still counts when the finger has moved off
  // it.
  const isLetter = (event.target as Element).classList.contains('anagram-letter');
  if (isLetter && GameMode.needsDraggableLetters()) event.preventDefault();
}
