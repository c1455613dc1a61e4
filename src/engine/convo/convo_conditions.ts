import type { ConvoCondition } from '../../data/module';
import { holds } from '../../data/variables';
import { Language } from '../utils/language';
import { AlignmentShift } from './alignment_shift';
import { GameVars } from './game_vars';

/** Tells whether a link may be followed or an answer offered. */
export const ConvoConditions = {
  met: (conds?: ConvoCondition[] | null): boolean =>
    conds?.every(({ varName, varType, op, value }) => ConvoConditions.checkVar(varName, varType, op, value)) ?? true,

  checkVar(varName: string, scope: string, op: string, value: number | string): boolean {
    return holds(valueOf(varName, scope), op, Number(value));
  },

  /** The label of the alignment chart: for each axis the side that the heroine leans to. */
  getAlignmentAsString(): string {
    const lean = (value: number, positive: string, negative: string) => {
      const share = (Math.abs(value) + AlignmentShift.MAX_ALIGNMENT) / (2 * AlignmentShift.MAX_ALIGNMENT);
      return `${Math.round(share * 100)}% ${value >= 0 ? positive : negative}`;
    };
    return [
      lean(GameVars.alignmentNice, Language.text('ALIGN_TACTFUL'), Language.text('ALIGN_DEFIANT')),
      lean(GameVars.alignmentGood, Language.text('ALIGN_GOOD'), Language.text('ALIGN_EVIL')),
    ].join('<br>');
  },
};

/** A variable that was never set reads 0. */
function valueOf(varName: string, scope: string): number {
  const alignment = AlignmentShift.getAlignmentFromVarName(varName);
  if (alignment) return alignment.value;
  return GameVars.getGlobalsOrLocals(scope).find(({ name }) => name === varName)?.value ?? 0;
}
