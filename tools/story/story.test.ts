/*
 * Proves the checks in check.ts and wording.ts, first on the real story, which has to be
 * faultless, then on small made-up modules. `sound` is a module without faults; `change` gives
 * copies of it with one thing altered, so that a fault reported can only come from that change.
 * Faults are plain sentences in lists, and most tests compare the whole list, so a surplus fault
 * fails a test as surely as a missing one. Rewording a message in the checks means rewording it
 * here.
 */
import { expect, test } from 'vitest';
import type { Wording } from '../../src/chapters/registration';
import { anagram, explore, reveal } from '../../src/chapters/vocab';
import type { Story } from '../../src/chapters/words';
import { Bg } from '../../src/data/bg';
import { CharModel } from '../../src/data/char_model';
import { JournalEntry } from '../../src/data/journal_entry';
import { Music } from '../../src/data/music';
import { moduleFaults, orderFaults, storyFaults } from './check';
import { everyTelling, type Language } from './tellings';
import { wordFaults } from './wording';

const wholeStory = await everyTelling(); // out here, since reading the files takes far longer than checking them

test('nothing is wrong with the story, in any language', () => {
  expect(storyFaults(wholeStory)).toEqual([]);
});

/**
 * n0 leads to n2 if "rude" is above 1, else to n1, where the player answers. a0 raises `said` and
 * is offered only while that is 0, so it can be chosen once; a1 has no condition and keeps n1 from
 * running out of answers. n2 has no words, only an exploration, then leads to n1 or to 9. No line
 * is numbered 9, which makes it the exit of the module.
 */
const sound: Story = {
  npc: {
    0: { text: ['One.'], bckImage: Bg.HOME_POOR, voice: 'voice/a.ogg', npcLinks: [[2, 'G rude > 1'], 1] },
    1: { text: ['Two.'], charImage: [[CharModel.MOTHER, 'L']], pcLinks: [0, 1] },
    2: { text: [], actions: [explore('brights-home')], npcLinks: [[1, 'L exploreBeds == 1'], 9] },
  },
  pc: {
    0: { text: 'Yes.', npcLink: 2, actions: ['L said ++'], conditions: ['L said == 0'] },
    1: { text: 'No.', npcLink: null },
  },
};
/**
 * Reaching n1 takes a solved riddle, so `AnagramSolved` is 1 on arrival, yet the way from n1 to n2
 * wants 0. The check has to let the second riddle set the variable anew; if it kept the 1, it
 * would report that no way of playing leads to n2.
 */
const twoRiddles: Story = {
  npc: {
    0: { text: [], actions: [anagram('ba', 'ab')], npcLinks: [[1, 'L AnagramSolved == 1'], 9] },
    1: { text: [], actions: [anagram('dc', 'cd')], npcLinks: [[2, 'L AnagramSolved == 0'], 9] },
    2: { text: ['Lost.'], npcLinks: [9] },
  },
  pc: {},
};
/** The sound module with some fields of its lines and answers changed. */
function change(npc: Record<number, object>, pc: Record<number, object> = {}): Story {
  // Fields are replaced whole, so a new `npcLinks` has to list every link that the line should
  // keep. A number that the module lacks, such as 3, becomes a new node made of the given fields
  // alone. Spreading makes new objects, so `sound` stays as it is for the next case.
  const merge = <T>(nodes: Record<number, T>, changes: Record<number, object>) => ({
    ...nodes,
    ...Object.fromEntries(
      Object.entries(changes).map(([num, fields]) => [num, { ...nodes[Number(num)], ...fields } as T]),
    ),
  });
  return { ...sound, npc: merge(sound.npc, npc), pc: merge(sound.pc, pc) };
}

// prettier-ignore
test.each<[string, Story, string[]]>([
  ['nothing in a sound module', sound, []],
  ['an answer that leads nowhere', change({}, { 0: { npcLink: 7 } }), [
    'a0: leads to n7, which does not exist',
  ]],
  ['a second exit, with an idle condition', change({ 0: { npcLinks: [[7, 'G rude > 1'], 1] } }), [
    'n0: its link to n7, which no line has, ends the module whatever its condition says',
    'has several exits, links to lines that do not exist: 7, 9',
  ]],
  ['a link that hides the next', change({ 2: { npcLinks: [1, 9] } }), [
    'n2: its link to n1 always holds, so those after it are never followed',
  ]],
  ['a line that nothing leads to', change({ 3: { text: ['Lost.'], npcLinks: [1] } }), [
    'n3: no way of playing leads here',
  ]],
  ['an answer that is always hidden', change({}, { 0: { conditions: ['L said == 2'] } }), [
    'a0: no way of playing offers this answer',
  ]],
  ['a choice without any answer', change({}, { 1: { conditions: ['G nice > 0'] } }), [
    'n1: its conditions may leave the player without any answer',
  ]],
  ['no fault in failing at a second riddle after the first was solved', twoRiddles, []],
  ['a misspelt variable', change({}, { 0: { conditions: ['L sayd == 0'] } }), [
    'a0: tests "L sayd", which this module never sets',
  ]],
  ['a list that repeats the lines', { ...sound, charList: [CharModel.MARK], audioList: ['voice/a.ogg', Music.ARCADIA] }, [
    'audioList names what the lines tell; only the rest belongs there',
  ]],
  ['an effect that nobody plays', change({ 0: { voice: 'effect/knocking.ogg' }, 1: { voice: 'effect/knoking.ogg' } }), [
    'names effect/knoking.ogg, which nobody in studio/band/effects plays',
  ]],
  ['a note that is not written', change({}, { 1: { actions: [reveal(JournalEntry.FELINE, 7)] } }), [
    'a1: reveals note 7 of JournalEntry.FELINE, which is not written',
  ]],
  ['letters that do not make the words', change({ 1: { actions: [anagram('hlo', 'halló')] } }), [
    'n1 en: "hlo" does not make "halló"',
    'n1 en: "ó" has not been drawn for demon speech',
  ]],
])('the story check finds %s', (_, story, faults) => {
  // The module is the whole story here, so no other one can set its variables, and only English is
  // asked for, so the empty `wordings` are no fault.
  const telling = { name: 'c9_010', story, wordings: {} };
  expect(moduleFaults(telling, [telling], ['en'])).toEqual(faults.map((says) => `c9_010 ${says}`));
});

// c1_020 has a file but no place, c2_020 a place but no file. Chapters 2 and 3 lack their closing
// card; the empty fourth chapter and the fifth are let off.
test('a scene that is never played or not written is noticed, and a chapter without its closing card', () => {
  const chapters = [['c1_010', 'c1_tbc'], ['c2_010', 'c2_020', 'c2_010'], ['c3_010'], [], ['c5_010']];
  expect(orderFaults(['c1_010', 'c1_020', 'c1_tbc', 'c2_010', 'c3_010', 'c5_010'], chapters)).toEqual([
    'c1_020 is never played: modules.ts lacks it',
    'c2_020 stands in modules.ts, but has no file',
    'c2_010 stands in modules.ts twice',
    'c2_tbc does not stand last in modules.ts: every chapter but the fifth ends with this card',
    'c3_tbc does not stand last in modules.ts: every chapter but the fifth ends with this card',
  ]);
});

// The third list is the order that saves rely on. c1_015 pushes c1_020 from index 1 to 2, which is
// the fault, while c2_0100 has four signs after its "_". The last chapter listed has no closing
// card in either call, and that is not reported.
test('a scene that would shift the saves after it is noticed, and one whose name no bundle takes', () => {
  const chapters = [['c1_010', 'c1_015', 'c1_020', 'c1_tbc'], ['c2_0100']];
  expect(orderFaults(chapters.flat(), chapters, ['c1_010', 'c1_020'])).toEqual([
    'c2_0100 is never fetched: its name has to end with three signs after the "_"',
    'c1_020 has lost its place in modules.ts: every save from there on would open another scene',
  ]);
  // A scene added at the end moves nothing: c1_010 is still at index 0.
  expect(orderFaults(['c1_010', 'c1_020'], [['c1_010', 'c1_020']], ['c1_010'])).toEqual([]);
});

test('a place, figure, tune or journal entry with the ID of another is noticed', () => {
  const families: Record<string, object | null>[] = [Bg, CharModel, Music, JournalEntry];
  // Each twin copies the last member of its family, ID included, under a key of its own.
  for (const family of families) family.TWIN = { ...Object.values(family).at(-1), nodes: [] };
  const faults = storyFaults(wholeStory);
  // These objects are shared with the whole program, so the twins go before the comparison, which
  // may throw and would otherwise leave them behind.
  for (const family of families) delete family.TWIN;
  // One fault for each family, in this order and with nothing else beside it, so this also fails
  // when the real story has a fault of its own.
  expect(faults).toEqual(
    ['Bg', 'CharModel', 'Music', 'JournalEntry'].map((name) =>
      expect.stringContaining(`${name}.TWIN has a non-unique 'ID' property`),
    ),
  );
});

test('a variable that an earlier module sets opens the road that it guards', () => {
  // n3 can be reached only through the first link of n0, which needs more than 2 coins.
  const guarded = change({ 0: { npcLinks: [[3, 'G coins > 2'], [2, 'G rude > 1'], 1] }, 3: { text: ['Rich.'], npcLinks: [1] } }); // prettier-ignore
  const faultsAfter = (...actions: string[]) => {
    // c0 stands before c1 and gets the actions on its answer a1; only the faults of c1 are asked
    // for, with c0 as what was played before.
    const tellings = [change({}, { 1: { actions } }), guarded].map((story, i) => ({
      name: `c${i}`,
      story,
      wordings: {},
    }));
    return moduleFaults(tellings[1]!, tellings, ['en']);
  };
  // Three outcomes: never set, the variable itself is the fault and n3 is not reported on top of
  // it. Set to 2, it exists, but 2 > 2 fails, so n3 is out of reach. Counted up, it is taken to
  // get past 2, although a single answer does the counting.
  expect(faultsAfter()).toEqual(['c1 n0: tests "G coins", which no module sets']);
  expect(faultsAfter('G coins = 2')).toEqual(['c1 n3: no way of playing leads here']);
  expect(faultsAfter('G coins ++')).toEqual([]);
});

test('a translation is checked line by line, and for answers that it leaves out', () => {
  // A line is worded as a bare list or as an object with its own speaker. n2 is missing without a
  // fault, having no words in the story either, whereas a1 has words and its null counts as left
  // out. Italian has no wording at all and gets one fault, not one for each line.
  const german: Wording = {
    npc: { 0: ['Eins'], 1: { speaker: 'Mama', text: ['Zwei.'] } },
    pc: { 0: 'Ja…', 1: null },
  };
  const telling = { name: 'c9_010', story: sound, wordings: { de: german } };
  expect(moduleFaults(telling, [telling], ['de', 'it'])).toEqual([
    'c9_010 a1 de: is left out',
    'c9_010 n0 de: ends without a full stop ("Eins")',
    'c9_010 n1 de: has a speaker that no label names ("Mama")',
    'c9_010 a0 de: a pause is three full stops ("…")',
    'c9_010 it: is not told yet',
  ]);
});

// A row without a third entry is correct and must give no fault; the others break exactly one
// rule. The long one has ten times 12 characters and 4 more, 124 in all, against the 120 that a
// line may have outside Russian.
test.each<[Language, string, string?]>([
  ['en', 'She said "no" and went— <strong>where?</strong>'],
  ['en', 'She said “no”.', 'quoted words stand in "..."'],
  ['en', 'I had 3 coins.', 'numbers are written in words ("3")'],
  ['en', 'The sign said <em>KEEP OUT</em>.'],
  ['en', 'KEEP out!', 'capitals are not for shouting; stress a word with <strong>, write a sign in <em> ("KEEP")'],
  ['en', '<em>[Nod.]</em>'],
  ['en', '<em>[Nod]</em>', 'a deed or thought is written <em>[...]</em>, its full stop inside'],
  ['en', '<em>Nod.', '<em> is never closed'],
  ['en', '<b>Nod.</b>', '<b> is not allowed'],
  ['en', `${'So it went. '.repeat(10)}Yes.`, 'is 124 characters long; 120 fit'],
  ['de', 'Er sagte „nein“ und –'],
  ['de', 'Er sagte "nein".', 'quoted words stand in „...“'],
  ['de', 'Warte—', 'a dash is written word – ("—")'],
  ['de', 'Wait for the end.', 'left in English ("the")'],
  ['ru', 'Ещё одна «ведьма» — и что?..'],
  ['ru', 'Еще одна.', 'Еще is written Ещё'],
  ['ru', 'Мaма.', 'a Latin letter ("Мaма")'],
  ['pt', 'Foi uma «acção» óptima.'],
  ['pt', 'Uma ação.', 'the spelling is that of before 1990 ("ação")'],
  ['it', "Perché no? Un po' di «pane»."],
  ['it', 'Perchè no?', 'a wrong accent ("Perchè")'],
])('the rules of %s know what is wrong with: %s', (language, text, says) => {
  expect(wordFaults({ place: 'n1', lines: [text] }, language)).toEqual(says ? [says] : []);
});
