import { Analytics } from '../../platform/analytics';
import { ConvoLog } from '../journal/convo_log';
import { Journal } from '../journal/journal';
import { MainMenu } from '../menu/main_menu';
import { LoadPane } from '../save_load/load_pane';
import { SaveGame } from '../save_load/save_game';
import { UserPrefs } from '../save_load/user_prefs';
import { GameMode } from '../utils/game_mode';
import { InGameMessage } from '../utils/in_game_message';
import { Language } from '../utils/language';
import { looselyEqual } from '../utils/lists';
import { Modal } from '../utils/modal';
import { allOfClass, byId, nextTick } from '../utils/utils';
import { Achievements } from './achievements';
import { AlignmentPane } from './alignment_pane';

/** What a screen does when it opens and when it closes, by its mode. */
const screens: Record<number | string, { open?(): void; close?(): void }> = {
  [GameMode.JOURNAL]: { open: () => Journal.onDisplay(), close: () => Journal.onHide() },
  [GameMode.ALIGNMENT]: { open: () => AlignmentPane.onDisplay(), close: () => AlignmentPane.onHide() },
  [GameMode.LOG]: { open: () => ConvoLog.onDisplay() },
  [GameMode.ACHIEVEMENTS_INGAME]: { open: () => Achievements.onDisplay(), close: () => Achievements.onHide() },
  [GameMode.ACHIEVEMENTS_MAINMENU]: { open: () => Achievements.onDisplay(), close: () => Achievements.onHide() },
  [GameMode.OPTIONS]: { open: () => showReturnLink(true), close: () => showReturnLink(false) },
  [GameMode.LOAD]: { open: () => LoadPane.onDisplay(), close: leaveLoadScreen },
  [GameMode.SETTINGS]: { close: () => UserPrefs.save() },
  [GameMode.CREDITS]: { open: () => byId('credits-pane').scrollTo(0, 0) },
};

/** The screens that open over the game or over the main menu, one at a time, and lead back to where they were opened. */
export const GameTabs = {
  /** The mode to return to; undefined until the first screen opens. */
  gameModePrevious: undefined as number | string | undefined,
  /** False only while an in-game tab hides a conversation that was there to be seen. */
  bConvoPreviouslyHidden: true,

  init() {
    for (const link of allOfClass('tab-link')) link.addEventListener('click', displayTabOnLinkClick);
    for (const x of document.querySelectorAll('.menu-screens > .close-x'))
      x.addEventListener('click', GameTabs.closeAll);
    byId('tabs-return-link').addEventListener('click', GameTabs.closeAll);
    byId('save-link').addEventListener('click', SaveGame.manualSave);
    byId('quit-link').addEventListener('click', GameTabs.quitToMainMenu);
  },

  displayTabForGameMode(mode: number | string) {
    if (GameMode.is(mode)) return;
    if (GameMode.isMainMenu() || GameMode.isPlaying()) GameTabs.gameModePrevious = GameMode.current;
    else if (GameMode.isTab()) screens[GameMode.current]?.close?.();
    if (GameMode.isInGameTab(mode)) hideConvo();
    else restoreConvo();
    GameMode.set(mode);
    hideAllTabs();
    nextTick(() =>
      allTabs()
        .find((tab) => looselyEqual(tab.dataset.mode, mode))
        ?.classList.remove('hidden'),
    );
    screens[mode]?.open?.();
  },

  closeAll() {
    nextTick(hideAllTabs);
    if (!GameMode.canCallCloseAllTabs()) return;
    screens[GameMode.current]?.close?.();
    GameMode.set(GameTabs.gameModePrevious!);
    if (GameMode.isPlaying()) restoreConvo();
  },

  quitToMainMenu() {
    Modal.confirm(leaveForMainMenu, Language.text('MENU1'), Language.text('MENU3'));
  },
};

function displayTabOnLinkClick(event: Event) {
  if (GameMode.isLoading()) return; // there is nothing yet that the screen could lead back to
  const mode = (event.currentTarget as HTMLElement).dataset.mode!;
  GameTabs.displayTabForGameMode(mode);
  Analytics.logEvent('tab_click', { tab_mode: mode });
}

const allTabs = () => allOfClass('menu-screens');
const hideAllTabs = () => allTabs().forEach((tab) => tab.classList.add('hidden'));

function showReturnLink(bShown: boolean) {
  nextTick(() => byId('tabs-return-wrapper').classList.toggle('hidden', !bShown));
}

function hideConvo() {
  const { classList } = byId('convo-space');
  GameTabs.bConvoPreviouslyHidden = classList.contains('hidden');
  classList.add('hidden');
  InGameMessage.pause();
  showReturnLink(true);
}

function restoreConvo() {
  if (!GameTabs.bConvoPreviouslyHidden) byId('convo-space').classList.remove('hidden');
  GameTabs.bConvoPreviouslyHidden = true;
  InGameMessage.resume();
  showReturnLink(false);
}

/** The main menu offers to continue only while there is a save. */
function leaveLoadScreen() {
  if (GameMode.isMainMenu(GameTabs.gameModePrevious) && !SaveGame.anySaveExists()) MainMenu.back();
}

/** Asked for from the options screen, or with the back key while playing. */
function leaveForMainMenu() {
  if (!GameMode.isPlaying()) GameTabs.closeAll();
  SaveGame.autosave();
  MainMenu.show();
}
