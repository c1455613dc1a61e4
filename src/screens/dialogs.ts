/*
 * Provides two modal boxes, both hidden at first: one that only informs and one that can also be
 * cancelled. Message and OK button are empty, while Cancel has its text already.
 */
import { say } from './say';

export const dialogs = /* html */ `
  <div id="modal-alert" class="modal-dialog hidden">
    <div class="modal-box">
      <div class="close-x">×</div>
      <div class="message"></div>
      <div class="button ok"></div>
    </div>
  </div>
  <div id="modal-confirm" class="modal-dialog hidden">
    <div class="modal-box">
      <div class="close-x">×</div>
      <div class="message"></div>
      <div class="button ok"></div>
      <div class="button cancel close">${say('Cancel', 'Abbrechen', 'Отменить', 'Cancelar', 'Annulla')}</div>
    </div>
  </div>`;
