import { numbered } from '../../src/chapters/registration';
import type { Action, Story, Test } from '../../src/chapters/words';
import { actionsOf, isAxis, readChange, readTest, setBy, testsOf } from './variables';

// Finds out where play can get to. For every line it gathers what each tested variable may hold there, over all roads
// that lead to it; a condition lets through the values for which it holds.

type State = Record<string, number[]>;

const alignment = Array.from({ length: 21 }, (_, i) => i - 10);
const LIMIT = 30;

/** What a change makes of these values. A counter stands still at the limit, so that the search ends. */
const step = (values: number[], next: (value: number) => number) =>
  unique(values.map((value) => Math.max(-LIMIT, Math.min(LIMIT, next(value)))));
const unique = (values: number[]) => [...new Set(values)];

/** What is wrong with the roads through a module: lines and answers that none of them reaches, and dead ends. */
export function roadFaults(story: Story, earlier: Story[]): string[] {
  const { lines, answers, stuck } = walk(story, startOf(story, earlier));
  return [
    ...numbered(story.npc).flatMap(([num]) => (lines.has(num) ? [] : `n${num}: no way of playing leads here`)),
    ...numbered(story.pc).flatMap(([num]) => (answers.has(num) ? [] : `a${num}: no way of playing offers this answer`)),
    ...[...stuck].map((num) => `n${num}: its conditions may leave the player without any answer`),
  ];
}

function walk(story: Story, start: State) {
  const lines = new Map<number, State>();
  const answers = new Set<number>();
  const stuck = new Set<number>();
  const ahead: number[] = [];

  const arrive = (num: number, state: State) => {
    const before = lines.get(num);
    const now = before ? union(before, state) : state;
    if (before && Object.keys(now).every((variable) => now[variable]!.length === before[variable]!.length)) return;
    lines.set(num, now);
    ahead.push(num);
  };

  const follow = (links: (number | [to: number, ...when: Test[]])[], state: State) => {
    let here = [state];
    for (const link of links) {
      const [to, ...when] = typeof link === 'number' ? [link] : link;
      if (!story.npc[to]) return;
      const parts = here.map((each) => divide(each, when));
      for (const { met } of parts) if (met) arrive(to, met);
      here = parts.flatMap(({ unmet }) => unmet);
    }
  };

  const offer = (num: number, pcLinks: number[], state: State) => {
    let unanswered = [state];
    for (const answer of pcLinks) {
      const { conditions = [], npcLink, actions = [] } = story.pc[answer]!;
      const { met } = divide(state, conditions);
      unanswered = unanswered.flatMap((each) => divide(each, conditions).unmet);
      if (!met) continue;
      answers.add(answer);
      if (npcLink) arrive(npcLink, actions.reduce(after, met));
    }
    if (unanswered.length > 0) stuck.add(num);
  };

  arrive(0, start);
  while (ahead.length > 0) {
    const num = ahead.pop()!;
    const { npcLinks, pcLinks, actions = [] } = story.npc[num]!;
    const state = actions.reduce(after, lines.get(num)!);
    if (pcLinks) offer(num, pcLinks, state);
    else follow(npcLinks, state);
  }
  return { lines, answers, stuck };
}

const union = (a: State, b: State): State =>
  Object.fromEntries(Object.keys(a).map((variable) => [variable, unique([...a[variable]!, ...b[variable]!])]));

/** The part of a state for which all tests hold, and the parts for which one of them fails. */
function divide(state: State, tests: Test[]): { met?: State; unmet: State[] } {
  let met = state;
  const unmet: State[] = [];
  for (const { variable, allows } of tests.map(readTest)) {
    const values = met[variable]!;
    const allowed = values.filter(allows);
    if (allowed.length < values.length) {
      unmet.push({ ...met, [variable]: values.filter((value) => !allows(value)) });
    }
    if (allowed.length === 0) return { unmet };
    met = { ...met, [variable]: allowed };
  }
  return { met, unmet };
}

/** What variables may hold after an action. A riddle begins unsolved; other minigames set theirs to 1, or leave them. */
function after(state: State, action: Action): State {
  const touched = setBy(action).filter((variable) => variable in state);
  const change = (variable: string): number[] => {
    if (isAxis(variable)) return alignment;
    if (typeof action === 'string') return step(state[variable]!, readChange(action).next);
    return action.actionType === 'A' ? [0, 1] : unique([...state[variable]!, 1]);
  };
  return { ...state, ...Object.fromEntries(touched.map((variable) => [variable, change(variable)])) };
}

/** What the tested variables may hold when the module begins. */
function startOf(story: Story, earlier: Story[]): State {
  const tests = testsOf(story).map(([, test]) => readTest(test));
  const setHere = new Set(actionsOf(story).flatMap(([, action]) => setBy(action)));
  const changes = earlier
    .flatMap(actionsOf)
    .flatMap(([, action]) => (typeof action === 'string' ? [readChange(action)] : []));

  const valuesOf = (variable: string): number[] => {
    if (isAxis(variable)) return alignment;
    if (variable.startsWith('L')) return [0];
    const steps = changes.filter((change) => change.variable === variable).map(({ next }) => next);
    if (steps.length > 0 || setHere.has(variable)) return everyValue(steps);
    const awaited = tests.filter((test) => test.variable === variable).map(({ allows }) => nearest(allows));
    return unique([0, ...awaited]);
  };
  return Object.fromEntries(tests.map(({ variable }) => [variable, valuesOf(variable)]));
}

/** All that a variable may come to hold, from 0 on, by any of these steps in any order. */
function everyValue(steps: ((value: number) => number)[]): number[] {
  const values = [0];
  for (const value of values) {
    values.push(...unique(steps.flatMap((next) => step([value], next))).filter((each) => !values.includes(each)));
  }
  return values;
}

/** The value next to 0 that a condition allows: what a module that is still to come will have to set. */
const nearest = (allows: (value: number) => boolean): number =>
  [...alignment].toSorted((a, b) => Math.abs(a) - Math.abs(b)).find(allows) ?? 0;
