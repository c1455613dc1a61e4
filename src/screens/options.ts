import { GameMode } from '../engine/utils/game_mode';
import { say } from './say';

/** The in-game options. */
export const options = /* html */ `
  <div id="options-screen" class="menu-screens hidden" data-mode="${GameMode.OPTIONS}">
    <div id="options-pane">
      <div id="save-link" class="button">
        ${say('Save Game', 'Spiel speichern', 'Сохранить игру', 'Guardar Jogo', 'Salva Partita')}
      </div>
      <div id="load-link" class="button tab-link" data-mode="${GameMode.LOAD}">
        ${say('Load Game', 'Spiel laden', 'Загрузить игру', 'Carregar Jogo', 'Carica Partita')}
      </div>
      <div id="settings-link" class="button tab-link" data-mode="${GameMode.SETTINGS}">
        ${say('Settings', 'Einstellungen', 'Настройки', 'Configurações', 'Impostazioni')}
      </div>
      <div id="quit-link" class="button">
        ${say('Main Menu', 'Hauptmenü', 'Главное меню', 'Menu Principal', 'Menu Principale')}
      </div>
    </div>
  </div>`;
