/*
 * Runs short stories through `register` and compares the resulting records with what is expected.
 * One `story` serves all the tests, and each test registers it anew, once with a German wording
 * and once with a small Russian one. What the tests read back through `getNpcNode`, `getPcNode`,
 * `npc` and `pc` is the finished form: links and conditions as objects, answers renumbered, texts
 * joined and closed by a 0.
 */
import { expect, test } from 'vitest';
import { Bg } from '../data/bg';
import { CharModel } from '../data/char_model';
import { register } from './registration';
import { anagram, express } from './vocab';
import { conversation, type Translation } from './words';

const story = conversation({
  charList: [CharModel.MARK],
  npc: {
    0: { text: [], bckImage: Bg.HOME_POOR, npcLinks: [[2, 'L beds > 0', 'G evil >= -3'], 1] },
    1: {
      speaker: 'Mother',
      text: ['Eat.', 'Now.'],
      actions: ['G rude ++', 'L beds -= 2', express(CharModel.MOTHER, 'smile')],
      pcLinks: [3, 0, 2, 1],
    },
    2: { speaker: 'Mother', text: ['Read.'], actions: [anagram('ba', 'ab')], npcLinks: [9] },
  },
  pc: {
    0: { text: 'No.', npcLink: 2, conditions: ['G nice < 1'], actions: ['G evil = -1'] },
    1: { text: 'Yes.', npcLink: null },
    2: { text: 'Perhaps.', npcLink: 2 },
    3: { text: 'Later.', npcLink: 1 },
  },
});
const german: Translation<typeof story> = {
  npc: { 1: ['Iss.'], 2: { speaker: 'Mama', text: ['Lies.'], anagram: ['cd', 'dc'] } },
  pc: { 0: 'Nein.', 1: null, 2: 'Vielleicht.', 3: 'Später.' },
};

test('a module as it is written becomes the records that the engine plays', () => {
  const module = register(story);
  // An empty text still gets its closing 0. The bare link 1 becomes a record without a
  // `conditions` key, while the link to 2 keeps both conditions in the order written.
  expect(module.getNpcNode(0)).toEqual({
    text: [0],
    bckImage: Bg.HOME_POOR,
    npcLinks: [
      {
        numRef: 2,
        conditions: [
          { varType: 'L', varName: 'beds', op: '>', value: 0 },
          { varType: 'G', varName: 'evil', op: '>=', value: -3 },
        ],
      },
      { numRef: 1 },
    ],
  });
  // Registered without a language, the speaker keeps the key "Mother" itself as label. "G rude ++"
  // has no fourth part and so no `value`.
  expect(module.getNpcNode(1)).toEqual({
    text: ['Eat.', 'Now.', 0],
    speaker: 'Mother',
    pcLinks: [3, 0, 2, 1],
    actions: [
      { actionType: 'G', varName: 'rude', op: '++' },
      { actionType: 'L', varName: 'beds', op: '-=', value: 2 },
      { actionType: 'M', modelVar: CharModel.MOTHER, modelAction: 'smile' },
    ],
  });
  expect(module.getPcNode(0)).toEqual({
    text: 'No.',
    npcLink: 2,
    conditions: [{ varType: 'G', varName: 'nice', op: '<', value: 1 }],
    actions: [{ actionType: 'G', varName: 'evil', op: '=', value: -1 }],
  });
});

test('the game loads whoever the lines show or change, even when he came in earlier, and whom the scene lists', () => {
  const { bckList, charList } = register(story);
  expect([bckList, charList]).toEqual([[Bg.HOME_POOR], [CharModel.MOTHER, CharModel.MARK]]);
});

test('another language has its own words, names and letters, and leaves an answer out without a gap', () => {
  const module = register(story, 'de', german);
  // With answer 1 gone, 2 and 3 move down to 1 and 2, so the links 3, 0, 2, 1 turn into 2, 0, 1.
  // "Mutter" comes from the table of labels.
  expect(module.getNpcNode(1)).toMatchObject({ speaker: 'Mutter', text: ['Iss.', 0], pcLinks: [2, 0, 1] });
  expect(module.getNpcNode(2)).toMatchObject({ speaker: 'Mama', actions: [{ scrambled: 'cd', solution: 'dc' }] });
  // The answers move together with the links: the former 2 is now found at 1 and the former 3 at
  // 2, which leaves nothing at 3.
  expect([0, 1, 2, 3].map((num) => module.getPcNode(num)?.text)).toEqual([
    'Nein.',
    'Vielleicht.',
    'Später.',
    undefined,
  ]);
});

test('no row of Russian ends inside a word, or with a word of one letter', () => {
  const { npc, pc } = register(story, 'ru', { npc: { 1: ['Что-то <em>кто-то</em>'] }, pc: { 0: 'И в ней. Я' } });
  const texts = [npc[1]!.text[0], pc[0]!.text];
  // The joiner goes in after the hyphen and the tags stay untouched. "И" and "в" are tied to the
  // word that follows; the final "Я" has no space after it and stays as it is.
  expect(texts).toEqual(['Что-\u2060то <em>кто-\u2060то</em>', 'И\u00a0в\u00a0ней. Я']);
});
