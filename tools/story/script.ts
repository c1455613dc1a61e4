/*
 * Prints a module as readable text in one language. readingOrder first lays the lines that can be
 * reached from n0 in a row; sceneOf then writes each with its answers, conditions and actions, and
 * needs the number that follows in the row to know whether an arrow can be dropped. Words come
 * from the telling, roads and actions from the story, and places such as n12 or a3 join the two.
 */
import type { Action, Line, Story, Test } from '../../src/chapters/words';
import { wordsOf, type Language, type Telling, type Words } from './tellings';

/** A module as a script to read. An arrow tells where a road goes on, unless it is simply the next line. */
export function scriptOf(telling: Telling, language: Language): string {
  const words = new Map(wordsOf(telling, language).map((each) => [each.place, each]));
  if (words.size === 0) return '';
  const order = readingOrder(telling.story);
  return order.map((num, i) => sceneOf(num, order[i + 1], telling.story, words)).join('\n');
}

/** A line with its answers and roads. */
function sceneOf(num: number, next: number | undefined, { npc, pc }: Story, words: Map<string, Words>): string {
  const { speaker, lines } = words.get(`n${num}`)!;
  const { npcLinks, pcLinks = [], actions } = npc[num]!;
  // Both ways of ending look alike here: null from an answer, and a link to a line that doesn't
  // exist.
  const target = (to: number | null) => (to !== null && npc[to] ? `n${to}` : 'the end');
  const links = linksOf(npcLinks);
  // Only a single link to the line printed next goes without an arrow. Otherwise the arrows are
  // printed, and an empty line sets the scene off from the next.
  const goesOn = links.length === 1 && links[0]![0] === next;

  const answers = pcLinks.flatMap((answer) => {
    const said = words.get(`a${answer}`);
    const { npcLink, conditions, actions: deeds } = pc[answer]!;
    return said ? [`  a${answer}  ${plain(said.lines)}  -> ${target(npcLink)}${when(conditions)}${did(deeds)}`] : [];
  });
  return [
    `n${num}  ${speaker ? `${speaker.toUpperCase()}: ` : ''}${plain(lines) || '(no words)'}${did(actions)}`,
    ...answers,
    ...(goesOn ? [] : links.map(([to, ...tests]) => `  -> ${target(to)}${when(tests)}`)),
    ...(goesOn ? [] : ['']),
  ].join('\n');
}

/** Line numbers such that a scene's side roads stand before the line where they meet again. */
function readingOrder({ npc, pc }: Story): number[] {
  // Each line is put in front once everything it leads to has been placed. If n0 leads to n1 and
  // n2, and both lead to n3, then n3 is placed first, then n2, n1 and n0, which reads 0, 1, 2, 3.
  const order: number[] = [];
  const seen = new Set<number>();
  const visit = (num: number) => {
    if (seen.has(num) || !npc[num]) return;
    // Marked before its links are followed, so that a road leading back to this line ends here
    // instead of running forever.
    seen.add(num);
    const { npcLinks, pcLinks = [] } = npc[num];
    // An answer that ends the module counts as -1, which no line has, so the visit returns at
    // once.
    const next = [...pcLinks.map((answer) => pc[answer]!.npcLink ?? -1), ...linksOf(npcLinks).map(([to]) => to)];
    // Later visits land further in front, so the links are taken backwards for the first of them
    // to be read first.
    for (const to of next.toReversed()) visit(to);
    order.unshift(num);
  };
  visit(0);
  return order;
}

/**
 * Gives both ways of writing a link one shape: a bare 5 becomes a list holding only 5, with no
 * conditions.
 */
const linksOf = (npcLinks: Line['npcLinks'] = []) =>
  npcLinks.map((link): [to: number, ...when: Test[]] => (typeof link === 'number' ? [link] : link));

/**
 * Emphasis is dropped, and strong text is put between asterisks.
 */
const plain = (lines: string[]) => lines.join(' ').replace(/<\/?em>/g, '').replace(/<\/?strong>/g, '*'); // prettier-ignore

const when = (tests: Test[] = []) => (tests.length > 0 ? `  if ${tests.join(' and ')}` : '');

const did = (actions: Action[] = []) => (actions.length > 0 ? `  {${actions.map(nameOf).join('; ')}}` : '');

function nameOf(action: Action): string {
  if (typeof action === 'string') return action;
  if (action.actionType === 'J') return `journal: ${action.entry.heading.en} ${action.nodes.join(', ')}`;
  if (action.actionType === 'M') return `${action.modelVar.ID} ${action.modelAction}`;
  // For the remaining kinds, whatever texts the action holds are shown, its type included. They
  // come from the story, so an anagram appears with its English letters in each language's script.
  const values = Object.values(action).filter((value) => typeof value === 'string');
  return values.join(' ');
}
