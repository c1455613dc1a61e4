import { ConvoConditions } from '../convo/convo_conditions';
import { GameVars } from '../convo/game_vars';
import { byId, Utils } from '../utils/utils';
import { AlEmitter } from './al_emitter';
import { AlParticle } from './al_particle';

let frame = 0;

/** The chart of the heroine's character: a cloud of light whose source stands where she does. */
export const AlignmentPane = {
  emitter: null as AlEmitter | null,

  init() {
    const ctx = byId<HTMLCanvasElement>('alignment-shift-canvas').getContext('2d')!;
    ctx.fillStyle = 'black';
    AlParticle.initImages();
    AlignmentPane.emitter = new AlEmitter(ctx, 50, 50);
  },

  onDisplay() {
    const { left, top } = AlignmentPane.calcPinPosition();
    AlignmentPane.emitter!.move(left, top);
    AlignmentPane.emitter!.restart();
    cancelAnimationFrame(frame);
    renderRecursive();
    byId('alignment-label').innerHTML = ConvoConditions.getAlignmentAsString();
  },

  onHide() {
    cancelAnimationFrame(frame);
  },

  /** Good stands to the right and tactful at the top of the surface, in percent, a little way in from its edges. */
  calcPinPosition(): { left: number; top: number } {
    const { alignmentGood, alignmentNice, MAX_ALIGNMENT } = GameVars;
    const place = (value: number) => Utils.mirrorInterval(-MAX_ALIGNMENT, MAX_ALIGNMENT, value, 15, 85);
    return { left: place(alignmentGood), top: place(-alignmentNice) };
  },
};

function renderRecursive() {
  const { canvas } = AlignmentPane.emitter!.ctx;
  AlignmentPane.emitter!.ctx.fillRect(0, 0, canvas.width, canvas.height);
  AlignmentPane.emitter!.render();
  frame = requestAnimationFrame(renderRecursive);
}
