import type { Module, NpcNode } from '../data/module';
import type { BgRecord, ModelRecord, MusicRecord } from '../data/records';
import { SystemAlert } from '../platform/system_alert';
import { EffectAction } from '../engine/convo/effect_action';
import { CharModelChanges } from '../engine/graphics/char_model_changes';
import { SaveGame } from '../engine/save_load/save_game';
import { SaveObject } from '../engine/save_load/save_object';
import { Language } from '../engine/utils/language';
import { Modules } from '../engine/utils/modules';

// An address that ends with #c3_050/68 opens line 68 of that scene, while the game is being written.

/** The main menu lifts its curtain first. */
const TIME_TO_MENU = 100;

setTimeout(open, TIME_TO_MENU);
window.addEventListener('hashchange', open);

async function open() {
  const [name, line] = location.hash.slice(1).split('/');
  if (!name) return;
  const module = Modules.names.indexOf(name);
  const node = Number(line ?? 0);
  await Modules.load(module, Language.CURRENT);
  if (!Modules.getModuleByIndex(module)?.npc[node]) return SystemAlert.show(`There is no line ${name}/${node}.`);
  SaveGame.loadFromObject(SaveObject.parse(JSON.stringify({ module, node, ...sceneAt(module, node) })));
}

/** What stands on the stage and plays if one comes there from the chapter's beginning. */
function sceneAt(moduleIndex: number, node: number) {
  let background: BgRecord | undefined;
  let track: MusicRecord | null | undefined;
  const figures = new Map<string, ModelRecord>();
  CharModelChanges.clear();
  EffectAction.removeAll();
  for (const { bckImage, music, charImage = [], actions = [] } of linesUntil(moduleIndex, node)) {
    if (bckImage) background = bckImage;
    if (music !== undefined) track = music;
    for (const [model, side] of charImage) place(figures, model, side);
    for (const action of actions) {
      if (action.actionType === 'M') CharModelChanges.changeModelParams(action.modelVar, action.modelAction);
      if (action.actionType === 'V') EffectAction.do(action);
    }
  }
  return {
    bg: background?.ID ?? null,
    music: track?.ID ?? null,
    char: [...figures].map(([side, { ID }]) => [side, ID]),
    cmc: CharModelChanges.getSavegameData(),
    ve: EffectAction.getSavegameData(),
  };
}

function place(figures: Map<string, ModelRecord>, model: ModelRecord | null, side: string) {
  if (side === 'ALL') return figures.clear();
  for (const [taken, figure] of figures) if (taken === side || figure === model) figures.delete(taken);
  if (model) figures.set(side, model);
}

function linesUntil(moduleIndex: number, node: number): NpcNode[] {
  const first = Modules.startingIndex[Modules.chapterOf(moduleIndex)!]!;
  const modules = Modules.names.slice(first, moduleIndex + 1).map((name) => Modules.getModuleByName(name)!);
  const last = modules.pop()!;
  return [
    ...modules.flatMap((module) => shortestRoad(module, (num) => !module.npc[num])),
    ...shortestRoad(last, (num) => num === node),
    last.npc[node]!, // also where no road leads
  ];
}

/** From the first line to the one that is looked for, whatever the conditions on the way. */
function shortestRoad(module: Module, isGoal: (num: number) => boolean): NpcNode[] {
  const roads = [[0]];
  const seen = new Set([0]);
  for (const road of roads) {
    const num = road.at(-1)!;
    if (isGoal(num)) return road.flatMap((each) => module.npc[each] ?? []);
    for (const next of linesAfter(module, num).filter((each) => !seen.has(each))) {
      seen.add(next);
      roads.push([...road, next]);
    }
  }
  return [];
}

/** A number that no line has ends the scene. */
function linesAfter({ npc, pc }: Module, num: number): number[] {
  const { npcLinks = [], pcLinks = [] } = npc[num] ?? {};
  return [...npcLinks.map(({ numRef }) => numRef), ...pcLinks.map((answer) => pc[answer]?.npcLink || -1)];
}
