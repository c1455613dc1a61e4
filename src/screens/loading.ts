/*
 * Lays out the loading screen, hidden at first, with its progress text starting at 0%.
 */
import { say } from './say';

export const loading = /* html */ `
  <div id="loading-screen" class="language-specific hidden">
    <div>${say('Loading...', 'Lädt...', 'Загрузка...', 'A carregar...', 'Caricamento...')}</div>
    <div id="loading-progress-bar">0%</div>
    <div class="close-x">×</div>
  </div>`;
