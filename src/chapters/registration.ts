/*
 * Turns a story in its short written form into a `Module` with full records, in the language of
 * the story or in another. `register` first gathers the resources, then works out which answers
 * the wording leaves out, and only then builds the lines and answers, because both need the new
 * answer numbers. `npcNode` and `pcNode` merge each record with its translation and hand links,
 * conditions and actions to small converters that split the strings. The story itself is never
 * changed, but parts that need no conversion are shared with it rather than copied.
 */
import { labels } from '../data/labels';
import {
  Module,
  type ConvoAction,
  type ConvoCondition,
  type NodeLink,
  type NpcNode,
  type PcNode,
} from '../data/module';
import type { Tongue } from '../data/records';
import { NONE as BLACK } from './c1/backgrounds';
import type { Action, Answer, Line, Story, Test } from './words';

type Letters = [scrambled: string, solution: string];
/**
 * Every part is optional here, and a part that is missing falls back to the story. `Translation`
 * in the words module is the strict form, which demands the parts that a given story owes.
 */
type Words = { text?: string[]; speaker?: string; anagram?: Letters };
/** Any module's translation. */
export type Wording = { npc: Record<number, string[] | Words>; pc: Record<number, string | null> };

/** Makes the full records of a module out of the short form in which it is written. */
export function register(story: Story, tongue?: Tongue, wording: Wording = { npc: {}, pc: {} }): Module {
  // Taken from the story alone, so a module loads the same resources in every language, even those
  // that only a left-out answer names.
  const { backgrounds, figures, sounds } = resourcesOf(story);
  const module = new Module(backgrounds, figures, sounds);
  // Only null leaves an answer out. An answer without any wording gives undefined here and is kept
  // with the text of the story.
  const isLeftOut = (answer: number) => wording.pc[answer] === null;
  const leftOut = numbered(wording.pc).flatMap(([answer]) => (isLeftOut(answer) ? answer : []));
  // Closes the gaps by taking off one for each left-out number below. With 1 and 3 left out, 2
  // becomes 1 and 4 becomes 2. It is meant for answers that stay: a left-out 1 would also give 1,
  // the new number of answer 2.
  const numberOf = (answer: number) => answer - leftOut.filter((earlier) => earlier < answer).length;

  for (const [num, line] of numbered(story.npc)) {
    // Filter before renumbering: `isLeftOut` goes by the story's numbers, and a left-out answer
    // would otherwise point to its successor.
    const pcLinks = line.pcLinks?.filter((answer) => !isLeftOut(answer)).map(numberOf);
    // Only answers are renumbered. Lines keep their numbers, so `npcLinks` and the `npcLink` of an
    // answer need no correction.
    module.npc[num] = { ...npcNode(line, tongue, wording.npc[num]), ...(pcLinks && { pcLinks }) };
  }
  for (const [num, answer] of numbered(story.pc)) {
    if (!isLeftOut(num)) module.pc[numberOf(num)] = pcNode(answer, wording.pc[num]);
  }
  return module;
}

/** What a module shows and plays, each once: all that its lines name, and what its own lists add. */
export function resourcesOf({ npc, pc, bckList = [], charList = [], audioList = [] }: Story) {
  const lines = Object.values(npc);
  // Answers are searched as well as lines, since either can change a figure's expression. Changes
  // of variables are strings and are passed over before `actionType` is read.
  const changed = [...lines, ...Object.values(pc)].flatMap(({ actions = [] }) =>
    actions.flatMap((action) => (typeof action === 'object' && action.actionType === 'M' ? action.modelVar : [])),
  );
  const shown = lines.flatMap(({ charImage = [] }) => charImage.map(([model]) => model));
  // A misspelt record is undefined. It stays in, so that the data checker finds it.
  const named = <K extends keyof Line>(key: K) => lines.flatMap((line) => (key in line ? [line[key]!] : []));
  // Black is dropped from the backgrounds and null from the figures, but a null among the sounds
  // stays. The filters compare with exactly these values, so an undefined record passes through
  // them.
  return {
    backgrounds: unique([...named('bckImage'), ...bckList]).filter((background) => background !== BLACK),
    figures: unique([...shown, ...changed, ...charList]).filter((figure) => figure !== null),
    sounds: unique([...named('voice'), ...named('music'), ...audioList]),
  };
}

/**
 * A `Set` keeps the order of first appearance, so what the lines name comes before what the
 * story's own lists add.
 */
const unique = <T>(list: T[]) => [...new Set(list)];

/** The rows of a module with their numbers. */
export const numbered = <T>(records: Record<number, T>) =>
  Object.entries(records).map(([num, record]): [number, T] => [Number(num), record]);

function npcNode(line: Line, tongue?: Tongue, translation: string[] | Words = {}): NpcNode {
  // `pcLinks` is taken out here and not returned, because `register` adds it with the new numbers.
  // `speaker`, `npcLinks` and `actions` are taken out too, so that their short forms cannot slip
  // through with `shown`.
  const { speaker, npcLinks, pcLinks: _, actions, ...shown } = line;
  const words = Array.isArray(translation) ? { text: translation } : translation;
  // The order is the translation's own name, then the label of the table in that language, then
  // the key as written. Without a speaker the result is undefined and the record gets no `speaker`
  // key.
  const label = words.speaker ?? (speaker && tongue ? labels[speaker][tongue] : speaker);
  // `text` must come after `shown`, or the unjoined list of the story would win. A translated list
  // replaces the whole list of the line. All anagrams of one line get the same letters.
  return {
    ...shown,
    text: [...(words.text ?? line.text).map(joinParts), 0],
    ...(label && { speaker: label }),
    ...(npcLinks && { npcLinks: npcLinks.map(link) }),
    ...(actions && { actions: actions.map((action) => fullAction(action, words.anagram)) }),
  };
}

function pcNode({ conditions, actions, ...answer }: Answer, translation?: string | null): PcNode {
  // `fullAction` is wrapped in an arrow because `map` also passes the index, which would arrive as
  // `letters`. An answer's translation is just a text, so an anagram among its actions keeps the
  // letters of the story.
  return {
    ...answer,
    text: joinParts(translation ?? answer.text),
    ...(conditions && { conditions: conditions.map(condition) }),
    ...(actions && { actions: actions.map((action) => fullAction(action)) }),
  };
}

/** Joined, so that no row of Russian ends inside a word like "что-то", or with a word of one letter. */
const joinParts = (text: string) =>
  text.replaceAll(/-(?=[а-яё])/gi, '-\u2060').replaceAll(/(?<![а-яё])([а-яё]) /gi, '$1\u00a0');

function link(to: number | [to: number, ...when: Test[]]): NodeLink {
  if (typeof to === 'number') return { numRef: to };
  const [numRef, ...when] = to;
  return { numRef, conditions: when.map(condition) };
}

function condition(test: Test): ConvoCondition {
  // The string must have exactly four parts with single spaces between them. "G evil >= -3" gives
  // "G", "evil", ">=" and "-3"; a space inside the name would push the operator and the value out
  // of place.
  const [varType, varName, op, value] = test.split(' ') as ['G' | 'L', string, string, string];
  return { varType, varName, op, value: Number(value) };
}

function fullAction(action: Action, letters?: Letters): ConvoAction {
  if (typeof action === 'string') {
    const [actionType, varName, op, value] = action.split(' ') as ['G' | 'L', string, string, string?];
    // The check is made on the string, and "0" is truthy as a string, so "G evil = 0" keeps its
    // value 0. Only a change such as "++", which has no fourth part, goes without `value`.
    return { actionType, varName, op, ...(value && { value: Number(value) }) };
  }
  // An action that needs no new letters is returned as the very object in the story. Modules
  // registered from one story therefore share it, and changing it in one would change it in the
  // others.
  if (action.actionType !== 'A' || !letters) return action;
  // Copied rather than changed in place, so that the story keeps its own letters for the next
  // language. `skin` and `skippable` carry over, since a translation replaces only the two
  // strings.
  return { ...action, scrambled: letters[0], solution: letters[1] };
}
