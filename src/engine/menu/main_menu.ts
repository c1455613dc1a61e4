import { chapters } from '../../chapters/chapters';
import { makers } from '../../data/makers';
import { menuScene } from '../../data/menu_scene';
import { Analytics } from '../../platform/analytics';
import { BackKey } from '../../platform/back_key';
import { Audio } from '../audio/audio';
import { CharDisplayStatic } from '../graphics/char_display_static';
import { Chapter } from '../loader/chapter';
import { ModuleLoading } from '../loader/module_loading';
import { SaveGame } from '../save_load/save_game';
import { Achievements } from '../tabs/achievements';
import { GameTabs } from '../tabs/game_tabs';
import { GameMode } from '../utils/game_mode';
import { InGameMessage } from '../utils/in_game_message';
import { Pictures } from '../utils/pictures';
import { allOfClass, byId, Utils } from '../utils/utils';
import { RateApp } from './rate_app';

const { links } = makers;

/** Counts down to the moment when the button area, faded out, gets its new buttons. */
let swap: ReturnType<typeof setTimeout> | undefined;
/** Counts down to the request for a review. */
let request: ReturnType<typeof setTimeout> | undefined;

/** The screen that the game opens on and returns to, with its button sets and the chapter screen. */
export const MainMenu = {
  BUTTON_FADEOUT_DELAY: 250,

  SECTION_MAIN: 1,
  SECTION_PLAY: 2,
  SECTION_CHAPTERS: 3,
  SECTION_EXTRAS: 4,

  currentSection: 1,
  /** A game runs in the menu's place. */
  hidden: false,

  init() {
    for (const slot of allOfClass('chapter-slot').slice(chapters.length)) slot.remove();
    byId('main-menu-screen').addEventListener('click', press);
    byId('main-menu-easter-egg').addEventListener('click', touchFigure);
    byId('loading-screen').querySelector('.close-x')!.addEventListener('click', MainMenu.leaveLoadingScreen);
    for (const button of allOfClass('button')) {
      button.addEventListener('click', Utils.stopEventsIfNotFullyVisible, { capture: true });
    }
    Pictures.hold([byId('main-menu-screen'), byId('qz-logo')]);
    MainMenu.show();
  },

  /** Ends whatever was played and lifts the curtain on the menu. */
  show() {
    setStage();
    setTimeout(removeDim, 50);
    requestReview(RateApp.promptFromMainMenu, 1500);
  },

  hide() {
    MainMenu.hidden = true;
    byId('main-menu-screen').classList.add('hidden');
    hideGame(false);
    Audio.stopAll();
  },

  playMusic() {
    Audio.playMusic(menuScene.music);
  },

  /** The story is over: the game darkens, and the credits open over the menu. */
  showCreditsFromEndgame() {
    byId('main-menu-dim').classList.remove('hidden');
    setTimeout(() => {
      setStage();
      GameMode.setLoading(); // no back key leaves the game before its credits
    }, 1000);
    setTimeout(() => {
      GameMode.setMainMenu();
      MainMenu.credits();
      removeDim();
    }, 3000);
  },

  playButtonClick() {
    if (!SaveGame.anySaveExists()) return MainMenu.chapters();
    MainMenu.currentSection = MainMenu.SECTION_PLAY;
    showButtonSet('mm-play');
    logButton('play');
  },

  chapters() {
    MainMenu.currentSection = MainMenu.SECTION_CHAPTERS;
    InGameMessage.clearAllInstantly();
    Pictures.hold([byId('chapter-selection'), ...allOfClass('chapter-picture')]);
    byId('chapter-selection').classList.remove('hidden');
    MainMenu.playMusic();
    logButton('chapters');
  },

  goBackFromChapters() {
    byId('chapter-selection').classList.add('hidden');
    MainMenu.show();
  },

  clickChapter(chapter: number) {
    Chapter.startFromMenu(chapter);
    Analytics.logEvent('chapter_click_start', { chapter });
  },

  extras() {
    MainMenu.currentSection = MainMenu.SECTION_EXTRAS;
    showButtonSet('mm-extras');
    requestReview(RateApp.promptFromExtras, 1000);
    logButton('extras');
  },

  back() {
    MainMenu.currentSection = MainMenu.SECTION_MAIN;
    showButtonSet('mm-main');
  },

  loadContinueSave() {
    SaveGame.loadContinueSave();
    logButton('continue');
  },

  loadGame() {
    GameTabs.displayTabForGameMode(GameMode.LOAD);
    logButton('load');
  },

  settings: () => GameTabs.displayTabForGameMode(GameMode.SETTINGS),
  credits: () => GameTabs.displayTabForGameMode(GameMode.CREDITS),
  achievements: () => Achievements.displayFromMainMenu(),

  website: () => Utils.openLink(links.website),
  moreFromTamsel: () => Utils.openLink(links.moreGames),
  clickRate: () => RateApp.clickRateLink(),
  clickTwitter: () => Utils.openLink(links.microblog),
  clickFacebook: () => Utils.openLink(links.socialNetwork),
  clickDiscord: () => Utils.openLink(links.chat),
  clickPatreon: () => Utils.openLink(links.patrons),

  onBackButton() {
    if (MainMenu.currentSection === MainMenu.SECTION_MAIN) MainMenu.quitOrMinimizeGame();
    else if (MainMenu.currentSection === MainMenu.SECTION_CHAPTERS) MainMenu.goBackFromChapters();
    else MainMenu.back();
  },

  /** Without a network, what is loaded may never arrive. */
  leaveLoadingScreen() {
    if (ModuleLoading.isWaiting()) MainMenu.show();
  },

  quitOrMinimizeGame() {
    BackKey.leaveGame();
  },
};

type Menu = typeof MainMenu;
/** What an element of the menu can run when it is pressed. */
export type MenuOperation = { [Name in keyof Menu]: Menu[Name] extends () => void ? Name : never }[keyof Menu];

/** Runs the operation that the pressed element names, as soon as it can be seen well. */
function press({ target }: Event) {
  const element = (target as Element).closest<HTMLElement>('[data-press], [data-chapter]');
  if (!element || !Utils.isElementFullyVisible(element)) return;
  const { press: operation, chapter } = element.dataset;
  if (chapter) MainMenu.clickChapter(Number(chapter));
  else MainMenu[operation as MenuOperation]();
}

function touchFigure() {
  Achievements.activate('ACH_MAINMENU');
  Audio.playUISound('resources/sound/dspawn_egg.ogg');
}

/** The menu as it stands when the curtain rises. */
function setStage() {
  MainMenu.currentSection = MainMenu.SECTION_MAIN;
  clearTimeout(swap);
  fillButtons('mm-main');
  byId('main-menu-dim').classList.remove('hidden');
  hideGame(true);
  ModuleLoading.unloadAllModules();
  GameMode.setMainMenu();
  SaveGame.clearLastLoadedData();
  Pictures.whenWhole(menuScene.figure.staticImage, showFigure);
}

function removeDim() {
  MainMenu.hidden = false;
  byId('main-menu-screen').classList.remove('hidden');
  byId('main-menu-dim').classList.add('hidden');
  MainMenu.playMusic();
}

function showFigure() {
  CharDisplayStatic.setModel(menuScene.figure, byId('main-menu-figure').querySelector('.char-model')!);
}

/** The conversation shows itself again with its first line. */
function hideGame(bHidden: boolean) {
  for (const id of ['tab-links-wrapper', 'convo-text-bg']) byId(id).classList.toggle('hidden', bHidden);
  byId('convo-space').classList.add('hidden');
}

/** Who goes to and fro in the menu is asked once. */
function requestReview(prompt: () => void, wait: number) {
  clearTimeout(request);
  request = setTimeout(prompt, wait);
}

function showButtonSet(id: string) {
  byId('main-menu-buttons').classList.add('leaving');
  clearTimeout(swap);
  swap = setTimeout(() => fillButtons(id), MainMenu.BUTTON_FADEOUT_DELAY);
}

function fillButtons(id: string) {
  const area = byId('main-menu-buttons');
  area.innerHTML = byId(id).innerHTML;
  area.classList.remove('leaving');
}

function logButton(name: string) {
  Analytics.logEvent('main_menu_button', { name });
}
