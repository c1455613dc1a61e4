/*
 * Unlocks each achievement once and drives the screen that lists them. Unlocked ids live in
 * GameData, and their order there tells which is the newest. A glow on the tab's link carries the
 * news from an unlocking to the next display, which scrolls to the newest; leaving the screen puts
 * the glow out.
 */
import { achievements, type AchievementId } from '../../data/achievements';
import { Analytics } from '../../platform/analytics';
import { Audio } from '../audio/audio';
import { AlignmentShift } from '../convo/alignment_shift';
import { GameData } from '../save_load/game_data';
import { GameMode } from '../utils/game_mode';
import { InGameMessage } from '../utils/in_game_message';
import { Language } from '../utils/language';
import { byId, nextTick } from '../utils/utils';
import { GameTabs } from './game_tabs';

/** How far the heroine must lean to one side at the end for the ending to count. */
const ENDING_ALIGNMENT = 5;

/** The goals that players reach: how they are unlocked, and the screen that shows them. */
export const Achievements = {
  bTwoEndingsAchScheduled: false,

  activate(id: AchievementId) {
    if (isAchievementUnlocked(id)) return;
    // This id is asked for at a story's end and first goes through the check of both endings. The
    // flag lets the second call, made from that check, pass on to the unlocking; without it the
    // two functions would call each other endlessly.
    if (id === 'ACH_ALT_UNIVERSE' && !Achievements.bTwoEndingsAchScheduled) return startTwoEndingsAchievement();
    Analytics.logEvent(id, { name: id });
    unlockAchievement(id);
    Audio.playUISound('resources/sound/achievement.ogg');
  },

  displayFromMainMenu() {
    GameTabs.displayTabForGameMode(GameMode.ACHIEVEMENTS_MAINMENU);
    nextTick(() => {
      byId('achiev-screen').classList.remove('hidden');
      byId('tabs-return-wrapper').classList.remove('hidden');
    });
  },

  onDisplay() {
    nextTick(() => byId('tab-links').classList.add('hidden'));
    // An id without an element on the page is passed over.
    for (const id of GameData.data.achievements) document.getElementById(id)?.classList.add('unlocked');
    if (byId('achiev-link').classList.contains('glowing')) nextTick(showNewest);
  },

  onHide() {
    nextTick(() => {
      byId('tab-links').classList.remove('hidden');
      byId('achiev-link').classList.remove('glowing');
      byId('tabs-return-wrapper').classList.add('hidden');
    });
  },
};

function showNewest() {
  const newest = GameData.data.achievements.at(-1);
  if (newest) document.getElementById(newest)?.scrollIntoView({ block: 'center' });
}

const isAchievementUnlocked = (id: AchievementId) => GameData.data.achievements.includes(id);

function unlockAchievement(id: AchievementId) {
  // A name missing in the current language falls back to English.
  const name = achievements[id].name[Language.CURRENT] ?? achievements[id].name[Language.EN];
  InGameMessage.display(`${Language.text('ACHIEVEMENT_UNLOCKED')}: ${name}`);
  GameData.saveAchievement(id);
  byId('achiev-link').classList.add('glowing');
}

/** It takes a good and an evil ending, in two ways through the story. */
function startTwoEndingsAchievement() {
  const { value } = AlignmentShift.getAlignmentFromVarName('good')!;
  // The bounds count on both sides: 5 and -5 go on, 4 and -4 stop here. Zero never gets further,
  // so the sign alone decides which ending it is.
  if (Math.abs(value) < ENDING_ALIGNMENT) return;
  // The ending is kept before the other one is looked for, so that a later story can find it.
  // After 5 only "good" is there; a later -5 adds "evil" and finds "good".
  GameData.addEnding(value > 0 ? 'good' : 'evil');
  if (!GameData.isEndingRegistered(value > 0 ? 'evil' : 'good')) return;
  Achievements.bTwoEndingsAchScheduled = true;
  Achievements.activate('ACH_ALT_UNIVERSE');
}
