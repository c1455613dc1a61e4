/*
 * Applies one change to a story variable, passing alignment names to AlignmentShift and the others
 * to the list that GameVars gives for the scope.
 */
import type { VarChange } from '../../data/module';
import { changed } from '../../data/variables';
import { AlignmentShift } from './alignment_shift';
import { GameVars } from './game_vars';

/** Changes story variables. One comes into being, at 0, with its first change. */
export const VariableAction = {
  do({ actionType, varName, op, value }: VarChange) {
    if (AlignmentShift.isAlignmentName(varName)) AlignmentShift.shift(varName, op, value);
    else change(varName, actionType, op, value);
  },

  setVar(varName: string, scope: string, value: number) {
    change(varName, scope, '=', value);
  },

  calcNewVarValue: changed,
};

function change(varName: string, scope: string, op: string, value?: number) {
  const list = GameVars.getGlobalsOrLocals(scope);
  let variable = list.find(({ name }) => name === varName);
  // The pushed object is the very one changed below, so the new value reaches the list without a
  // second lookup.
  if (!variable) list.push((variable = { name: varName, value: 0 }));
  variable.value = changed(variable.value, op, value);
}
