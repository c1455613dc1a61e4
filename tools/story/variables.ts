import { numbered } from '../../src/chapters/registration';
import type { Action, Change, Story, Test } from '../../src/chapters/words';
import { explorationMaps } from '../../src/data/exploration_maps';

// What modules do with variables. One is called as its module writes it ("G HasPoison", "L exploreBeds"), but the two
// axes of the alignment are "good" and "nice", under whichever of their four names.

const axes: Record<string, [axis: string, sign: 1 | -1]> = {
  good: ['good', 1],
  evil: ['good', -1],
  nice: ['nice', 1],
  rude: ['nice', -1],
};

const comparisons: Record<string, (a: number, b: number) => boolean> = {
  '<': (a, b) => a < b,
  '<=': (a, b) => a <= b,
  '==': (a, b) => a === b,
  '>': (a, b) => a > b,
  '>=': (a, b) => a >= b,
  '!=': (a, b) => a !== b,
};

export const isAxis = (variable: string) => variable in axes;

export function readTest(test: Test): { variable: string; allows: (value: number) => boolean } {
  const [scope, name, op, number] = test.split(' ') as [string, string, string, string];
  const [variable, sign] = axes[name] ?? [`${scope} ${name}`, 1];
  return { variable, allows: (value) => comparisons[op]!(sign * value, Number(number)) };
}

export function readChange(change: Change): { variable: string; next: (value: number) => number } {
  const [scope, name, op, number] = change.split(' ') as [string, string, string, string?];
  const step = Number(number ?? 1);
  const next = (value: number) => (op === '=' ? step : op.startsWith('+') ? value + step : value - step);
  return { variable: axes[name]?.[0] ?? `${scope} ${name}`, next };
}

/** Every condition of a module, with the place where it stands. */
export function testsOf({ npc, pc }: Story): [place: string, test: Test][] {
  const ofLines = numbered(npc).flatMap(([num, { npcLinks = [] }]) =>
    npcLinks.flatMap((link) => {
      const [, ...when] = typeof link === 'number' ? [link] : link;
      return when.map((test): [string, Test] => [`n${num}`, test]);
    }),
  );
  const ofAnswers = numbered(pc).flatMap(([num, { conditions = [] }]) =>
    conditions.map((test): [string, Test] => [`a${num}`, test]),
  );
  return [...ofLines, ...ofAnswers];
}

export function actionsOf({ npc, pc }: Story): [place: string, action: Action][] {
  const nodes: [place: string, node: { actions?: Action[] }][] = [
    ...numbered(npc).map(([num, line]): [string, typeof line] => [`n${num}`, line]),
    ...numbered(pc).map(([num, answer]): [string, typeof answer] => [`a${num}`, answer]),
  ];
  return nodes.flatMap(([place, { actions = [] }]) => actions.map((action): [string, Action] => [place, action]));
}

/** The variables that an action may set. */
export function setBy(action: Action): string[] {
  if (typeof action === 'string') return [readChange(action).variable];
  if (action.actionType === 'A') return ['L AnagramSolved'];
  if (action.actionType === 'PortalGame') return ['L PortalSolved'];
  if (action.actionType !== 'E') return [];
  return Object.keys(explorationMaps[action.mapName as keyof typeof explorationMaps]).map((spot) => `L ${spot}`);
}
