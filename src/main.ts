import { BackKey } from './platform/back_key';
import { FullScreen } from './platform/full_screen';
import { Lifecycle } from './platform/lifecycle';
import { Splash } from './platform/splash';
import { ConvoDisplay } from './engine/convo/convo_display';
import { ConvoSkipper } from './engine/convo/convo_skipper';
import { GameVars } from './engine/convo/game_vars';
import { MouseEvents } from './engine/convo/mouse_events';
import { NpcDisplay } from './engine/convo/npc_display';
import { DataChecker } from './engine/data_checker';
import { BgTransition } from './engine/graphics/bg_transition';
import { CharDisplay } from './engine/graphics/char_display';
import { Journal } from './engine/journal/journal';
import { StyleSettings } from './engine/layout/style_settings';
import { Chapter } from './engine/loader/chapter';
import { ModuleFlow } from './engine/loader/module_flow';
import { GameMode } from './engine/utils/game_mode';
import { Language } from './engine/utils/language';
import { Modal } from './engine/utils/modal';
import { Modules } from './engine/utils/modules';
import { byId } from './engine/utils/utils';
import { buildPage } from './screens/page';

const SPLASH_TIME = 500;

// What rooms need from above

Language.refreshScene = () => {
  ConvoDisplay.refreshLanguage();
  Journal.setLanguage();
};
Modules.startNext = ModuleFlow.startNext;
Chapter.hideMenu = () => byId('main-menu-screen').classList.add('hidden');

// The page is ready

Modules.appendChapters();
buildPage();
BgTransition.init();
CharDisplay.init();
Language.init();
GameVars.saveState();
Modal.init();
NpcDisplay.init();
StyleSettings.init();
MouseEvents.init();
void DataChecker.run();
Lifecycle.onDeviceReady(onDeviceReady);

// The device is ready

function onDeviceReady() {
  FullScreen.keep();
  QELM_addListeners();
  void ConvoSkipper.loadData();
  Chapter.startFromMenu(1);
  setTimeout(Splash.hide, SPLASH_TIME);
}

function QELM_addListeners() {
  BackKey.onPress(QELM_onBackButton);
  for (const type of ['touchstart', 'touchmove', 'touchend'] as const) {
    window.addEventListener(type, QELM_onTouch, { capture: true, passive: false });
  }
}

function QELM_onBackButton() {}

/** The letters of a minigame follow the finger as a pointer; the page must not scroll or press with it as well. */
function QELM_onTouch(event: TouchEvent) {
  const isLetter = (event.target as Element).classList.contains('anagram-letter');
  if (isLetter && GameMode.needsDraggableLetters()) event.preventDefault();
}
