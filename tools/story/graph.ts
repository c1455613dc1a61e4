import { numbered } from '../../src/chapters/registration';
import type { Story } from '../../src/chapters/words';
import { Bg } from '../../src/data/bg';
import { CharModel } from '../../src/data/char_model';
import { JournalEntry } from '../../src/data/journal_entry';
import { Music } from '../../src/data/music';
import { actionsOf, isAxis, readTest, setBy, testsOf } from './variables';

/** What is wrong with the links and answers of a module. */
export function linkFaults({ npc, pc }: Story): string[] {
  const faults: string[] = [];
  const exits = new Set<number>();
  for (const [num, { npcLinks = [], pcLinks = [] }] of numbered(npc)) {
    const say = (says: string) => faults.push(`n${num}: ${says}`);
    for (const answer of pcLinks) if (!pc[answer]) say(`offers a${answer}, which does not exist`);
    if (pcLinks.length > 12) say('offers more than twelve answers');
    if (pcLinks.length + npcLinks.length === 0) say('leads nowhere');

    for (const [i, link] of npcLinks.entries()) {
      const [to, ...when] = typeof link === 'number' ? [link] : link;
      const isLast = i === npcLinks.length - 1;
      if (isLast && when.length > 0) say('its last link has a condition, so it may lead nowhere');
      if (!isLast && when.length === 0) say(`its link to n${to} always holds, so those after it are never followed`);
      if (npc[to]) continue;
      exits.add(to);
      if (when.length > 0) say(`its link to n${to}, which no line has, ends the module whatever its condition says`);
    }
  }
  for (const [num, { npcLink }] of numbered(pc)) {
    if (npcLink === 0) faults.push(`a${num}: leads to n0, which ends the module; write null for that`);
    else if (npcLink !== null && !npc[npcLink]) faults.push(`a${num}: leads to n${npcLink}, which does not exist`);
  }
  if (exits.size > 1) faults.push(`has several exits, links to lines that do not exist: ${[...exits].join(', ')}`);
  return faults;
}

/** What is wrong with the lists, variables and journal notes that a module names. */
export function recordFaults(story: Story, everyStory: Story[]): string[] {
  return [...listFaults(story), ...variableFaults(story, everyStory), ...noteFaults(story)];
}

type Listed = object | string | null | undefined;

function listFaults(story: Story): string[] {
  const lines = Object.values(story.npc);
  const shown = lines.flatMap(({ charImage = [] }) => charImage.map(([model]) => model));
  const changed = actionsOf(story).flatMap(([, action]) =>
    typeof action === 'object' && action.actionType === 'M' ? [action.modelVar] : [],
  );
  const seen = lines.map(({ bckImage }) => bckImage);
  const heard = lines.flatMap(({ voice, music }) => [voice, music]);
  return [
    ...compareLists('bckList', story.bckList, seen),
    ...compareLists('charList', story.charList, [...shown, ...changed]),
    ...compareLists('audioList', story.audioList, heard),
  ];
}

function compareLists(list: string, listed: Listed[], used: Listed[]): string[] {
  const isRecord = (record: Listed) => record && record !== Bg.NONE;
  const missing = new Set(used.filter((record) => isRecord(record) && !listed.includes(record)));
  const unused = listed.filter((record) => isRecord(record) && !used.includes(record));
  const repeated = listed.filter((record, i) => listed.indexOf(record) < i);
  return [
    ...[...missing].map((record) => `${list} lacks ${nameOf(record)}`),
    ...unused.map((record) => `${list} names ${nameOf(record)}, which no line uses`),
    ...repeated.map((record) => `${list} names ${nameOf(record)} twice`),
  ];
}

function nameOf(record: Listed): string {
  const families = { Bg, CharModel, Music };
  for (const [family, records] of Object.entries(families)) {
    const found = Object.entries(records).find(([, member]) => member === record);
    if (found) return `${family}.${found[0]}`;
  }
  return String(record);
}

function variableFaults(story: Story, everyStory: Story[]): string[] {
  const setIn = (stories: Story[]) => new Set(stories.flatMap(actionsOf).flatMap(([, action]) => setBy(action)));
  const here = setIn([story]);
  const anywhere = setIn(everyStory);
  const faults = testsOf(story).flatMap(([place, test]) => {
    const { variable } = readTest(test);
    if (isAxis(variable) || (variable.startsWith('L') ? here : anywhere).has(variable)) return [];
    return `${place}: tests "${variable}", which ${variable.startsWith('L') ? 'this module never' : 'no module'} sets`;
  });
  return [...new Set(faults)];
}

function noteFaults(story: Story): string[] {
  return actionsOf(story).flatMap(([place, action]) => {
    if (typeof action === 'string' || action.actionType !== 'J') return [];
    const entry = Object.entries(JournalEntry).find(([, member]) => member === action.entry)?.[0];
    const missing = action.nodes.filter((note) => !action.entry.nodes[note]);
    return missing.map((note) => `${place}: reveals note ${note} of JournalEntry.${entry}, which is not written`);
  });
}
