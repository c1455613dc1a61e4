/*
 * Holds the one current mode and answers questions about it for the rest of the engine. Groups of
 * modes are ranges of numbers, so the number given to a new mode decides how it is treated: 20 to
 * 39 are tabs, and 20 to 23 of these are in-game tabs. Most questions take another mode in place
 * of the current one.
 */
import { looselyEqual } from './lists';

type Mode = number | string;

/** What the player is doing, as one number. Screen elements carry it as text, so every test compares loosely. */
export const GameMode = {
  MAINMENU: 1,
  LOADING: 2,
  CONVO: 10,
  ANAGRAM: 11,
  EXPLORATION: 12,
  PORTAL: 13,
  JOURNAL: 20,
  ALIGNMENT: 21,
  LOG: 22,
  ACHIEVEMENTS_INGAME: 23,
  OPTIONS: 30,
  LOAD: 32,
  SETTINGS: 33,
  CREDITS: 34,
  MODAL: 40,
  ACHIEVEMENTS_MAINMENU: 50,

  current: 1 as Mode,

  /** Filled by main.ts: the mode that an open screen returns to; undefined before the first screen. */
  behindOpenScreen: (): Mode | undefined => undefined,

  // Just stores the mode; showing, hiding and closing screens is left to the caller.
  set(mode: Mode) {
    GameMode.current = mode;
  },
  setMainMenu: (): void => GameMode.set(GameMode.MAINMENU),
  setLoading: (): void => GameMode.set(GameMode.LOADING),
  setConvo: (): void => GameMode.set(GameMode.CONVO),
  setAnagram: (): void => GameMode.set(GameMode.ANAGRAM),
  setExploration: (): void => GameMode.set(GameMode.EXPLORATION),
  setPortal: (): void => GameMode.set(GameMode.PORTAL),
  setPopupWindow: (): void => GameMode.set(GameMode.MODAL),

  is: (mode: Mode): boolean => looselyEqual(GameMode.current, mode),
  isPlaying: (mode?: Mode): boolean => isBetween(mode ?? GameMode.current, 10, 13),
  isTab: (mode?: Mode): boolean => isBetween(mode ?? GameMode.current, 20, 39),
  isInGameTab: (mode?: Mode): boolean => isBetween(mode ?? GameMode.current, 20, 23),
  isMainMenu: (mode?: Mode): boolean => looselyEqual(mode ?? GameMode.current, GameMode.MAINMENU),
  isPopupWindow: (mode?: Mode): boolean => looselyEqual(mode ?? GameMode.current, GameMode.MODAL),
  isConvo: (mode?: Mode): boolean => looselyEqual(mode ?? GameMode.current, GameMode.CONVO),
  isPortal: (mode?: Mode): boolean => looselyEqual(mode ?? GameMode.current, GameMode.PORTAL),
  isLoading: (): boolean => GameMode.is(GameMode.LOADING),
  needsDraggableLetters: (): boolean => GameMode.is(GameMode.ANAGRAM) || GameMode.is(GameMode.PORTAL),
  /** The screens that the back key closes. */
  canCallCloseAllTabs: (): boolean => GameMode.isTab() || GameMode.is(GameMode.ACHIEVEMENTS_MAINMENU),

  // The screens from 24 to 39 can also open from the main menu, so what lies behind them decides:
  // settings (33) over a conversation (10) give true, over the main menu (1) false. A popup (40)
  // gives false.
  isGameInProgress(mode?: Mode): boolean {
    if (GameMode.isPlaying(mode) || GameMode.isInGameTab(mode)) return true;
    const behind = GameMode.behindOpenScreen();
    return GameMode.isTab(mode) && behind !== undefined && GameMode.isPlaying(behind);
  },
};

/**
 * Both ends belong to the range. Text such as "21" is turned into a number first; text that is no
 * number becomes NaN and lies in no range.
 */
function isBetween(mode: Mode, first: number, last: number): boolean {
  return Number(mode) >= first && Number(mode) <= last;
}
