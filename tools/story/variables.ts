import { numbered } from '../../src/chapters/registration';
import type { Action, Change, Story, Test } from '../../src/chapters/words';
import { explorationMaps } from '../../src/data/exploration_maps';
import { changed, holds, sideNamed } from '../../src/data/variables';

// What modules do with variables. One is called as its module writes it ("G HasPoison", "L exploreBeds"), but the two
// axes of the alignment are "good" and "nice", under whichever of their four names.

export const isAxis = (variable: string) => sideNamed(variable) !== undefined;

/** What a variable is called here, and -1 if the story names the other side of its axis. */
function read(scope: string, name: string): [variable: string, sign: 1 | -1] {
  const side = sideNamed(name);
  return side ? [side.axis, side.sign] : [`${scope} ${name}`, 1];
}

export function readTest(test: Test): { variable: string; allows: (value: number) => boolean } {
  const [scope, name, op, number] = test.split(' ') as [string, string, string, string];
  const [variable, sign] = read(scope, name);
  return { variable, allows: (value) => holds(sign * value, op, Number(number)) };
}

export function readChange(change: Change): { variable: string; next: (value: number) => number } {
  const [scope, name, op, number] = change.split(' ') as [string, string, string, string?];
  const [variable, sign] = read(scope, name);
  return { variable, next: (value) => sign * changed(sign * value, op, Number(number ?? 0)) };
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
