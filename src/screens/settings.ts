/*
 * Lays out the settings screen: a choice of language and three volume sliders. The markup holds
 * only starting states; the stored choices are not known here.
 */
import { GameMode } from '../engine/utils/game_mode';
import { say } from './say';

/**
 * Each name is in its own language, so that a player can find his whatever the page shows. The
 * order here is the order on the screen.
 */
const languages = { de: 'Deutsch', en: 'English', it: 'Italiano', pt: 'Português', ru: 'Русский' };

export const settings = /* html */ `
  <div id="settings-screen" class="menu-screens hidden" data-mode="${GameMode.SETTINGS}">
    <h2>${say('Settings', 'Einstellungen', 'Настройки', 'Configurações', 'Impostazioni')}</h2>
    <div id="settings-contents" class="language-specific">
      <div class="setting">
        <span class="setting-name">${say('Language', 'Sprache', 'Язык', 'Língua', 'Lingua')}</span>
        <form id="language-select">${Object.entries(languages).map(language).join('')}</form>
      </div>
      ${volume('music', say('Music Volume', 'Musik Lautstärke', 'Громкость музыки', 'Volume de Música', 'Volume Musica'))}
      ${volume('voice', say('Voice Volume', 'Stimmen Lautstärke', 'Громкость голосов', 'Volume de Voz', 'Volume Voci'))}
      ${volume('effect', say('Effects Volume', 'Effekt Lautstärke', 'Громкость звуковых эффектов', 'Volume de Efeitos', 'Volume Effetti'))}
    </div>
    <div class="close-x">×</div>
  </div>`;

function language([value, name]: [string, string]) {
  // The radio buttons share one name, so a single one can be checked; English is the one at the
  // start.
  const checked = value === 'en' ? 'checked' : '';
  return `<label><input type="radio" name="language" value="${value}" ${checked} /><span>${name}</span></label>`;
}

/**
 * The channel forms both ids: "music" gives music-volume-input and music-volume-label. The slider
 * has 21 positions, from 0 to 100 in steps of 5, and stands at 50 until a value is set; its label
 * starts empty.
 */
function volume(channel: string, name: string) {
  return /* html */ `
    <div class="setting">
      <span class="setting-name">${name}</span>
      <input id="${channel}-volume-input" type="range" min="0" max="100" step="5" />
      <span id="${channel}-volume-label" class="setting-value"></span>
    </div>`;
}
