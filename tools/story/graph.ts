/*
 * Checks a module's graph without playing it: whether its links and answers lead somewhere, and
 * whether the lists, effects, variables and notes it names exist or are set. linkFaults needs only
 * the module itself, while recordFaults also takes all the stories, since a variable may be set in
 * another one. Both return texts that begin with the place where there is one, such as n12 or a3,
 * and the caller puts the module's name in front.
 */
import { basename } from 'node:path';
import { numbered, resourcesOf } from '../../src/chapters/registration';
import type { Story } from '../../src/chapters/words';
import { JournalEntry } from '../../src/data/journal_entry';
import { effects } from '../../studio/band/orders';
import { actionsOf, isAxis, readTest, setBy, testsOf } from './variables';

/** What is wrong with the links and answers of a module. */
export function linkFaults({ npc, pc }: Story): string[] {
  const faults: string[] = [];
  // A link to a line that doesn't exist is how a module ends. Being a set, this counts several
  // links to the same missing number as one exit.
  const exits = new Set<number>();
  for (const [num, { npcLinks = [], pcLinks = [] }] of numbered(npc)) {
    const say = (says: string) => faults.push(`n${num}: ${says}`);
    for (const answer of pcLinks) if (!pc[answer]) say(`offers a${answer}, which does not exist`);
    if (pcLinks.length > 12) say('offers more than twelve answers');
    if (pcLinks.length + npcLinks.length === 0) say('leads nowhere');

    // Links are tried in order, and the first whose conditions hold is taken. So each but the last
    // needs a condition, and the last must have none, as it catches whatever is left.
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
    // This has to come before the test for existence: play begins at n0, so a 0 meant as an ending
    // would otherwise pass as a link back to the start.
    if (npcLink === 0) faults.push(`a${num}: leads to n0, which ends the module; write null for that`);
    else if (npcLink !== null && !npc[npcLink]) faults.push(`a${num}: leads to n${npcLink}, which does not exist`);
  }
  if (exits.size > 1) faults.push(`has several exits, links to lines that do not exist: ${[...exits].join(', ')}`);
  return faults;
}

/** What is wrong with the lists, effects, variables and journal notes that a module names. */
export function recordFaults(story: Story, everyStory: Story[]): string[] {
  return [...listFaults(story), ...effectFaults(story), ...variableFaults(story, everyStory), ...noteFaults(story)];
}

function listFaults({ npc, pc, ...lists }: Story): string[] {
  // Only the lines and answers are handed over, without the module's own lists. Otherwise each
  // list would be found to repeat itself.
  const { backgrounds, figures, sounds } = resourcesOf({ npc, pc });
  const told = new Set<unknown>([...backgrounds, ...figures, ...sounds]);
  return Object.entries(lists).flatMap(([name, list]) =>
    list.some((record) => told.has(record)) ? `${name} names what the lines tell; only the rest belongs there` : [],
  );
}

/** Where an effect is missing, the game would be silent and say nothing. */
function effectFaults(story: Story): string[] {
  // The folder and the ending are stripped before the lookup, so effect/door.ogg is sought as
  // door. Sounds outside effect/ are not judged here.
  return resourcesOf(story).sounds.flatMap((sound) => {
    if (typeof sound !== 'string' || !sound.startsWith('effect/') || effects.has(basename(sound, '.ogg'))) return [];
    return `names ${sound}, which nobody in studio/band/effects plays`;
  });
}

function variableFaults(story: Story, everyStory: Story[]): string[] {
  // Collects the names of all variables that the actions of these stories set.
  const setIn = (stories: Story[]) => new Set(stories.flatMap(actionsOf).flatMap(([, action]) => setBy(action)));
  const here = setIn([story]);
  const anywhere = setIn(everyStory);
  // A variable whose name begins with L has to be set in this very module; for others any module
  // will do, even a later one. An axis is never reported.
  const faults = testsOf(story).flatMap(([place, test]) => {
    const { variable } = readTest(test);
    if (isAxis(variable) || (variable.startsWith('L') ? here : anywhere).has(variable)) return [];
    return `${place}: tests "${variable}", which ${variable.startsWith('L') ? 'this module never' : 'no module'} sets`;
  });
  // A place that tests the same variable twice would otherwise be reported twice.
  return [...new Set(faults)];
}

function noteFaults(story: Story): string[] {
  return actionsOf(story).flatMap(([place, action]) => {
    if (typeof action === 'string' || action.actionType !== 'J') return [];
    // The action holds the entry itself, so its name for the message is found by identity among
    // the members.
    const entry = Object.entries(JournalEntry).find(([, member]) => member === action.entry)?.[0];
    const missing = action.nodes.filter((note) => !action.entry.nodes[note]);
    return missing.map((note) => `${place}: reveals note ${note} of JournalEntry.${entry}, which is not written`);
  });
}
