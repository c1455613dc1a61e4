import { say } from './say';

const reset = say('Reset', 'Zurücksetzen', 'Сбросить', 'Reiniciar', 'Reimposta');
const giveUp = say('Give Up', 'Aufgeben', 'Сдаться', 'Desistir', 'Arrenditi');

/** Demon speech to put in order: the row to fill, above the row of its letters. */
export const anagram = /* html */ `
  <div id="anagram-main" class="hidden">
    <div id="anagram-letters-wrapper">
      <div class="anagram-solution"></div>
      <div class="anagram-start"></div>
    </div>
    <div id="anagram-buttons">
      <div id="anagram-reset-button" class="button">${reset}</div>
      <div id="anagram-giveup-button" class="button hidden">${giveUp}</div>
    </div>
  </div>`;
