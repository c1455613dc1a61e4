/*
 * Turns the achievement records into a grid of slots, one for each record and in the records'
 * order. The markup is built once, when the module loads, and starts hidden.
 */
import { achievements as records } from '../data/achievements';
import { GameMode } from '../engine/utils/game_mode';
import { say } from './say';

/**
 * The record's key becomes the element's id, so it has to be unique in the whole page. Each slot
 * holds both pictures, locked and unlocked.
 */
const slots = Object.entries(records).map(
  ([id, { picture, name, description }]) => /* html */ `
    <div id="${id}" class="achievement-slot">
      <div>
        <img class="locked-picture" src="resources/images/achiev/${picture}-g.jpg" alt="" loading="lazy" />
        <img class="unlocked-picture" src="resources/images/achiev/${picture}.jpg" alt="" loading="lazy" />
      </div>
      <div class="achievement-texts">
        <h3>${say(...name)}</h3>
        <p>${say(...description)}</p>
      </div>
      <div class="padlock"></div>
    </div>`,
);

/** Opened as an in-game tab and from the main menu. */
export const achievements = /* html */ `
  <div id="achiev-screen" class="menu-screens hidden" data-mode="${GameMode.ACHIEVEMENTS_INGAME}">
    <h2>${say('Achievements', 'Erfolge', 'Достижения', 'Conquistas', 'Realizzazioni')}</h2>
    <div id="achievements-grid">${slots.join('')}</div>
  </div>`;
