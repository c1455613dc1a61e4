/*
 * Turns a change to one of four named sides into a move on one of two stored axes, good and nice,
 * each kept between -10 and 10. The negative sides have no storage of their own: they are read and
 * written as the mirror image of the positive ones. A shift reads the axis from the named side,
 * applies and clamps the change there, stores it in GameVars, then checks for a corner achievement
 * and shows a message.
 */
import type { AchievementId } from '../../data/achievements';
import { changed, sideNamed } from '../../data/variables';
import { InGameMessage } from '../utils/in_game_message';
import { Language } from '../utils/language';
import { GameVars } from './game_vars';

const { ALIGNMENT_AXIS_GOOD, ALIGNMENT_AXIS_NICE, MAX_ALIGNMENT } = GameVars;

/** Moves the heroine between good and evil, tactful and defiant, when a change names one of the four sides. */
export const AlignmentShift = {
  MAX_ALIGNMENT,

  /** Filled by main.ts: unlocks an achievement. */
  activateAchievement: (_id: AchievementId): void => {},

  isAlignmentName: (varName: string): boolean => sideNamed(varName) !== undefined,

  getAlignmentFromVarName(varName: string) {
    const side = sideNamed(varName);
    if (!side) return null;
    const axis = side.axis === 'good' ? ALIGNMENT_AXIS_GOOD : ALIGNMENT_AXIS_NICE;
    const bInverse = side.sign < 0;
    const stored = axis === ALIGNMENT_AXIS_GOOD ? GameVars.alignmentGood : GameVars.alignmentNice;
    // Subtracting from 0 instead of negating keeps a stored 0 from becoming -0.
    return { axis, value: bInverse ? 0 - stored : stored, bInverse };
  },

  // With good at -8, `evil += 3` reads 8, wants 11, is clamped to 10 and stores -10. The name must
  // be one of the four sides, since the lookup result is used without a null check.
  shift(varName: string, op: string, value?: number) {
    const { axis, value: before, bInverse } = AlignmentShift.getAlignmentFromVarName(varName)!;
    const wanted = changed(before, op, value);
    const after = Math.max(-MAX_ALIGNMENT, Math.min(MAX_ALIGNMENT, wanted));
    // At the limit nothing moves, so neither message nor achievement comes a second time.
    if (after === before) return;
    GameVars.setAlignment(bInverse ? 0 - after : after, axis);
    rewardCorner();
    announce(axis, bInverse ? before - after : after - before);
  },
};

function rewardCorner() {
  const sideOf = (axis: number, positive: string, negative: string) => {
    if (GameVars.isAlignmentMaxed(axis)) return positive;
    return GameVars.isAlignmentMaxed(axis, true) ? negative : '';
  };
  const lawful = sideOf(ALIGNMENT_AXIS_NICE, 'L', 'C');
  const good = sideOf(ALIGNMENT_AXIS_GOOD, 'G', 'E');
  if (lawful && good) AlignmentShift.activateAchievement(`ACH_${lawful}${good}` as AchievementId);
}

/** Names the side that grew. */
function announce(axis: number, step: number) {
  const sides =
    axis === ALIGNMENT_AXIS_GOOD
      ? (['ALIGN_GOOD', 'ALIGN_EVIL'] as const)
      : (['ALIGN_TACTFUL', 'ALIGN_DEFIANT'] as const);
  const side = Language.text(sides[step > 0 ? 0 : 1]);
  InGameMessage.display(`${Language.text('ALIGN_SHIFTED')}${side} +${Math.abs(step)}.`);
}
