import type { ConvoAction, Module, NodeLink } from '../../data/module';
import { ConvoConditions } from '../convo/convo_conditions';
import { GameVars, type SavedVars } from '../convo/game_vars';
import { VariableAction } from '../convo/variable_action';
import { Modules } from '../utils/modules';
import { allOfClass, byId } from '../utils/utils';

/** One way through a module. */
export interface Play {
  module: number;
  /** What was picked wherever there was a choice. */
  choices: string[];
  /** The lines and answers on the way, such as "n12" and "a3". */
  words: string[];
  /** The variables with which it begins, and those that it leaves to the next module. */
  before: SavedVars;
  after: SavedVars;
}

/** Picks one of several options at a line. */
export type Choose = (options: string[], line: string) => string;

const MOST_WORDS = 3000;
/** What can be looked at on each map. */
const maps = new Map<string, string[]>();

/**
 * Plays modules without a stage, a thousand times faster: all that counts is where lines lead and what the story remembers.
 * An option is an answer's number such as "a3", what is looked at, or how a riddle ends.
 */
export const Rehearsal = {
  SOLVE: 'solve',
  GIVE_UP: 'give up',
  LOOK_AT_NOTHING: 'look at nothing',

  /** Begins with the variables as they stand, and leaves them as they are in the end. */
  playModule(index: number, choose: Choose): Play {
    const module = Modules.getModuleByIndex(index)!;
    const before = startAfresh();
    const choices: string[] = [];
    const words: string[] = [];
    const pick = (options: string[]) => {
      if (options.length < 2) return options[0]!;
      const option = choose(options, words.at(-1)!);
      choices.push(option);
      return option;
    };
    for (let num: number | null = 0; num !== null; num = readLine(module, num, words, pick)) {
      if (words.length > MOST_WORDS) throw new Error(`${Modules.names[index]} goes on for ever around n${num}.`);
    }
    return { module: index, choices, words, before, after: startAfresh() };
  },
};

/** What a module remembers for itself ends with it. */
function startAfresh(): SavedVars {
  GameVars.locals = [];
  GameVars.saveState();
  return GameVars.saved;
}

type Pick = (options: string[]) => string;

/** Gives the line that follows, or null where the module ends. */
function readLine(module: Module, num: number, words: string[], pick: Pick): number | null {
  words.push(`n${num}`);
  const { actions = [], npcLinks = [], pcLinks } = module.npc[num]!;
  for (const action of actions) run(action, pick);
  if (!pcLinks) return follow(module, npcLinks);
  const offered = pcLinks.filter((answer) => ConvoConditions.met(module.pc[answer]!.conditions));
  if (offered.length === 0) throw new Error(`n${num} leaves the player without any answer.`);
  const answer = pick(offered.map((each) => `a${each}`));
  words.push(answer);
  const { actions: deeds = [], npcLink } = module.pc[Number(answer.slice(1))]!;
  for (const action of deeds) run(action, pick);
  return npcLink || null;
}

function follow(module: Module, links: NodeLink[]): number | null {
  const link = links.find(({ numRef, conditions }) => !module.npc[numRef] || ConvoConditions.met(conditions));
  if (!link) throw new Error(`No link to ${links.map(({ numRef }) => `n${numRef}`).join(', ')} is open.`);
  return module.npc[link.numRef] ? link.numRef : null;
}

function run(action: ConvoAction, pick: Pick) {
  switch (action.actionType) {
    case 'G':
    case 'L':
      return VariableAction.do(action);
    case 'A': {
      const outcome = pick(action.skippable ? [Rehearsal.SOLVE, Rehearsal.GIVE_UP] : [Rehearsal.SOLVE]);
      return VariableAction.setVar('AnagramSolved', 'L', outcome === Rehearsal.SOLVE ? 1 : 0);
    }
    case 'PortalGame':
      return VariableAction.setVar('PortalSolved', 'L', 1);
    case 'E': {
      const thing = pick(thingsOn(action.mapName));
      if (thing !== Rehearsal.LOOK_AT_NOTHING) VariableAction.setVar(thing, 'L', 1);
    }
  }
}

function thingsOn(mapName: string): string[] {
  if (!maps.has(mapName)) {
    const things = allOfClass('exploration-object', byId(mapName)).map(({ dataset }) => dataset.var!);
    maps.set(mapName, [...things, Rehearsal.LOOK_AT_NOTHING]);
  }
  return maps.get(mapName)!;
}
