/*
 * Draws a portrait's current picture, with the light of the stage on it, into the box that carries
 * it. A slot calls `setModel` when the portrait appears; later changes of expression or light go
 * through `applyChangeToModel`, which loads the picture before it fades over.
 */
import type { ModelRecord } from '../../data/records';
import { Pictures } from '../utils/pictures';
import { CharDisplay } from './char_display';
import { CharModelChanges } from './char_model_changes';
import { StageLight } from './stage_light';

/** Draws portraits into their boxes. */
export const CharDisplayStatic = {
  setModel(model: ModelRecord, element: HTMLElement) {
    element.style.left = `${50 * (model.xOffset ?? 0)}%`;
    element.replaceChildren(draw(model));
    element.classList.remove('fading-out');
    element.classList.add('fading-in');
  },

  applyChangeToModel(model: ModelRecord) {
    // Kept to compare: if the expression changes during loading, this picture is no longer wanted.
    const path = CharModelChanges.getStaticImage(model);
    Pictures.whenWhole(
      path,
      () => crossfade(model),
      () => path === CharModelChanges.getStaticImage(model),
    );
  },
};

/**
 * The old picture gives way to the new one inside their box, so that both move together. What changes meanwhile waits
 * until they are done.
 */
function crossfade(model: ModelRecord) {
  const box = CharDisplay.findSlot(model)?.element;
  const before = box?.firstElementChild as HTMLElement | null | undefined;
  // A second child means that a fade is still running; its end calls `applyChangeToModel` again
  // and catches up.
  if (!box || !before || box.childElementCount > 1) return;
  const now = draw(model);
  // The style holds the light too, so a new light alone starts a fade. Equality ends the repeated
  // calls.
  if (before.style.cssText === now.style.cssText) return;
  now.classList.add('fading-in');
  before.classList.add('fading-out');
  box.prepend(now);
  setTimeout(() => {
    before.remove();
    now.classList.remove('fading-in');
    CharDisplayStatic.applyChangeToModel(model);
  }, CharDisplay.FADE_OUT_TIME);
}

function draw(model: ModelRecord): HTMLElement {
  const { scale = 1, xOffset = 0 } = model;
  const picture = document.createElement('div');
  picture.className = 'char-picture';
  picture.innerHTML = '<div class="char-air"></div>';
  const path = CharModelChanges.getStaticImage(model);
  picture.style.backgroundImage = `url("${path}")`;
  // A scale of 0.8 gives 20% above, 10% at the sides and 0 below, so the feet stay on the ground.
  picture.style.inset = `${100 - 100 * scale}% ${50 - 50 * scale}% 0`;
  StageLight.fallOn(picture, path, 50 - 50 * xOffset);
  return picture;
}
