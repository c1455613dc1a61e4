/*
 * Plays single modules of chapter 3 along a given list of answers, then checks the game variable
 * that they should leave behind. Variables are cleared before each play, so no case inherits from
 * another.
 */
import { beforeAll, expect, test } from 'vitest';
import { ConvoConditions } from '../engine/convo/convo_conditions';
import { GameVars } from '../engine/convo/game_vars';
import { Exploration } from '../engine/minigames/exploration';
import { Rehearsal } from '../engine/testing/rehearsal';
import { Stage } from '../engine/testing/stage';
import { Language } from '../engine/utils/language';
import { Modules } from '../engine/utils/modules';

beforeAll(() => {
  Stage.open();
  Exploration.init();
  Modules.appendChapters();
  Modules.setLanguage(Language.EN);
});

test.each([
  ['an earring that she keeps is hers', 'c3_050', ['exploreHay', 'a0', 'a3'], 'HasEarring', 1],
  [
    'an earring that she throws away later is gone',
    'c3_050',
    ['exploreHay', 'a1', 'exploreHay', 'a2'],
    'HasEarring',
    0,
  ],
  ['a kiss that she allows counts as one', 'c3_070', ['a68', 'a71', 'a74'], 'BraKissHay', 1],
  ['a kiss that she fights off does not', 'c3_070', ['a68', 'a71', 'a75'], 'BraKissHay', 0],
])('%s', async (_, name, wishes, varName, value) => {
  const index = Modules.names.indexOf(name);
  await Modules.load(index, Language.EN);
  GameVars.clear();
  const [left, taken] = [[...wishes], new Set<string>()];
  Rehearsal.playModule(index, (options) => {
    const free = options.filter((option) => !taken.has(option) && !wishes.includes(option));
    // The next wish is taken once it is offered, even a second time, as with `exploreHay`. Until
    // then options neither taken nor wished for go first, which saves later wishes for their turn.
    const option = options.includes(left[0]!) ? left.shift()! : (free[0] ?? options[0]!);
    taken.add(option);
    return option;
  });
  // Without this, a case expecting 0 could pass although its path was never walked.
  expect(left, 'what was never offered').toEqual([]);
  expect(ConvoConditions.checkVar(varName, 'G', '==', value)).toBe(true);
});
