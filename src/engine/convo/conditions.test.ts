/*
 * Checks how variables and alignment are changed, compared, saved and loaded, with changes and
 * conditions written as short strings. Each test starts from a fresh page and cleared variables,
 * because messages and the grey effect are read back from page elements while GameVars is shared
 * by all the code under test. The later tests run whole batches through ConvoActions, since it is
 * the batch, not the single change, that decides when a snapshot is taken.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { VarChange } from '../../data/module';
import { buildPage } from '../../screens/page';
import { allOfClass, byId } from '../utils/utils';
import { AlignmentShift } from './alignment_shift';
import { ConvoActions } from './convo_actions';
import { ConvoConditions } from './convo_conditions';
import { GameVars } from './game_vars';
import { VariableAction } from './variable_action';

beforeEach(() => {
  buildPage();
  GameVars.clear();
});

/**
 * Splits text such as `L b -= 3` at its spaces. `++` and `--` have no fourth word, and then the
 * `value` key is left out altogether; the text `0` is a non-empty string and would be kept.
 */
const change = (text: string): VarChange => {
  const [actionType, varName, op, value] = text.split(' ') as ['G' | 'L', string, string, string?];
  return { actionType, varName, op, ...(value && { value: Number(value) }) };
};

test.each([
  // A variable that was never set reads 0.
  ['G new == 0', true],
  ['G new > 0', false],
  ['G new < 1', true],
  ['G new != 0', false],
  // The same name lives once in the game and once in the module.
  ['G both == 1', true],
  ['L both == 2', true],
  ['G Both == 1', false],
  // The four sides of the alignment, whatever the scope.
  ['L good == -5', true],
  ['G evil >= 5', true],
  ['L rude > 3', true],
  ['G nice <= -4', true],
  ['G both ~ 1', false],
])('the condition "%s" is %s', (text, holds) => {
  VariableAction.setVar('both', 'G', 1);
  VariableAction.setVar('both', 'L', 2);
  // Good at -5 makes evil read 5, and nice at -4 makes rude read 4, so each negative side is
  // compared on its own positive scale.
  GameVars.alignmentGood = -5;
  GameVars.alignmentNice = -4;
  const [varType, varName, op, value] = text.split(' ') as ['G' | 'L', string, string, string];
  expect(ConvoConditions.checkVar(varName, varType, op, value)).toBe(holds);
  const condition = { varType, varName, op, value: Number(value) };
  // The first condition holds in every row, so the outcome of the list rests on the second. The
  // value goes in as text above and as a number here, and both must give the same answer.
  expect(ConvoConditions.met([{ varType: 'G', varName: 'new', op: '==', value: 0 }, condition])).toBe(holds);
});

test.each([
  { good: 0, nice: 0, change: 'G evil ++', now: [-1, 0], says: 'Evil +1' },
  { good: 0, nice: 9, change: 'L rude += 2', now: [0, 7], says: 'Defiant +2' },
  { good: 4, nice: 0, change: 'G good = 10', now: [10, 0], says: 'Good +6' },
  { good: 10, nice: 10, change: 'G good ++', now: [10, 10], says: undefined },
  { good: -8, nice: 10, change: 'G evil += 3', now: [-10, 10], says: 'Evil +2', earns: 'ACH_LE' },
  { good: 10, nice: 9, change: 'G nice ++', now: [10, 10], says: 'Tactful +1', earns: 'ACH_LG' },
  { good: 10, nice: -9, change: 'G rude ++', now: [10, -10], says: 'Defiant +1', earns: 'ACH_CG' },
  { good: -10, nice: -9, change: 'G nice --', now: [-10, -10], says: 'Defiant +1', earns: 'ACH_CE' },
])('"$change" at good $good and tactful $nice says "$says"', ({ good, nice, change: text, now, says, earns }) => {
  // The corner check calls the function through the AlignmentShift object, which is why a spy on
  // that object sees it.
  const earned = vi.spyOn(AlignmentShift, 'activateAchievement').mockReturnValue();
  Object.assign(GameVars, { alignmentGood: good, alignmentNice: nice });
  VariableAction.do(change(text));
  expect([GameVars.alignmentGood, GameVars.alignmentNice]).toEqual(now);
  expect(byId('in-game-message').textContent).toBe(says ? `Alignment shifted: ${says}.` : '');
  expect(earned.mock.calls).toEqual(earns ? [[earns]] : []);
  earned.mockRestore();
});

test('the chart names the side that the heroine leans to', () => {
  // The share is (|value| + 10) / 20: 0 gives 50%, -3 gives 13/20 or 65% for the negative side,
  // and 10 gives 100%. A value of 0 counts as the positive side.
  expect(ConvoConditions.getAlignmentAsString()).toBe('50% Tactful<br>50% Good');
  Object.assign(GameVars, { alignmentGood: 10, alignmentNice: -3 });
  expect(ConvoConditions.getAlignmentAsString()).toBe('65% Defiant<br>100% Good');
});

test('a save keeps the state from before the last batch of actions, and a damaged one is ignored', () => {
  // No batch has run since the last snapshot, so this one takes none and the save still holds the
  // cleared state.
  ConvoActions.doAll([change('G a ++'), change('L b -= 3')]);
  expect(GameVars.getSavegameData()).toEqual({ g: [], l: [], good: 0, nice: 0 });
  // This batch first takes a snapshot with a at 1 and b at -3, and only then raises a to 5 and
  // lowers good to -1.
  ConvoActions.doAll([change('G a += 4'), change('G evil ++')]);
  const saved = GameVars.getSavegameData();
  expect(saved).toEqual({ g: [['a', 1]], l: [['b', -3]], good: 0, nice: 0 });
  // Each of these fails the check for a whole set of variables before anything is assigned, so a
  // is still 5 afterwards.
  for (const damaged of [null, 5, {}, { ...saved, g: 1 }, { ...saved, l: [['b']] }, { ...saved, good: 'x' }]) {
    GameVars.setLoadgameData(damaged);
  }
  expect(GameVars.globals).toEqual([{ name: 'a', value: 5 }]);
  GameVars.setLoadgameData(saved);
  expect(GameVars.globals).toEqual([{ name: 'a', value: 1 }]);
  expect([GameVars.alignmentGood, GameVars.getSavegameData()]).toEqual([0, saved]);
});

test('grey lasts until it is cleared, and what is unknown is passed over', () => {
  // An action type that matches no case does nothing and does not stop the batch, so the variable
  // after it is still set.
  ConvoActions.doAll([
    { actionType: 'V', effectName: 'gray' },
    { actionType: '?' } as unknown as VarChange,
    change('G after ++'),
  ]);
  expect(allOfClass('grayscale')).toEqual([byId('game-graphics-frame')]);
  expect(ConvoConditions.checkVar('after', 'G', '==', 1)).toBe(true);
  ConvoActions.doAll([{ actionType: 'V', effectName: 'clear' }]);
  expect(allOfClass('grayscale')).toEqual([]);
});
