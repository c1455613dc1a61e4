import { Reviews } from '../../platform/reviews';
import { SaveGame } from '../save_load/save_game';
import { GameMode } from '../utils/game_mode';
import { MainMenu } from './main_menu';

/** Asks for a review now and then: players who have played a while and whose story has not just ended badly. */
export const RateApp = {
  MIN_NODES_SEEN: 200,
  MIN_SAVES: 5,
  MAX_ATTEMPTS: 2,

  npcNodesSeen: 0,
  bBadEnding: false,
  timesAttempted: 0,

  promptFromMainMenu() {
    if (canAsk(MainMenu.SECTION_MAIN) && RateApp.npcNodesSeen >= RateApp.MIN_NODES_SEEN) promptIfSupported();
  },

  promptFromExtras() {
    if (canAsk(MainMenu.SECTION_EXTRAS) && SaveGame.fileEntries.length >= RateApp.MIN_SAVES) promptIfSupported();
  },

  clickRateLink() {
    Reviews.openRatingPage();
  },
};

/** The player may have moved on meanwhile. */
function canAsk(section: number): boolean {
  if (RateApp.bBadEnding || RateApp.timesAttempted >= RateApp.MAX_ATTEMPTS) return false;
  return GameMode.isMainMenu() && MainMenu.currentSection === section;
}

function promptIfSupported() {
  if (!Reviews.isSupported()) return;
  Reviews.request(MainMenu.playMusic, MainMenu.playMusic);
  RateApp.timesAttempted++;
}
