import type { Module, NpcNode } from '../../data/module';
import { SpeakerName } from '../convo/speaker_name';
import { Language } from '../utils/language';
import { Modules } from '../utils/modules';
import { byId } from '../utils/utils';

interface Reference {
  refNum: number;
  /** An answer of the heroine's. */
  pc?: true;
}

/**
 * What was said since the game was started or loaded. It keeps numbers instead of texts, so that the log reads in the
 * language of the moment.
 */
export const ConvoLog = {
  MAX_NODES: 100,

  /** One row for each module played. */
  references: [] as { moduleIndex: number; nodes: Reference[] }[],

  addNewModule(moduleIndex: number) {
    ConvoLog.references.push({ moduleIndex, nodes: [] });
  },

  addNpcNode(refNum: number) {
    add({ refNum });
  },

  addPcNode(refNum: number) {
    add({ pc: true, refNum });
  },

  clear() {
    ConvoLog.references = [];
    byId('log').replaceChildren();
  },

  /** Opens at the newest line. */
  onDisplay() {
    byId('log').innerHTML = ConvoLog.references.flatMap(getAllModuleNodeStrings).join('');
    const pane = byId('log-pane');
    pane.scrollTop = pane.scrollHeight;
  },
};

function add(reference: Reference) {
  const { references, MAX_NODES } = ConvoLog;
  const count = references.reduce((sum, { nodes }) => sum + nodes.length, 0);
  if (count >= MAX_NODES) removeOldestNode();
  references.at(-1)?.nodes.push(reference);
}

function removeOldestNode() {
  while (!ConvoLog.references[0]!.nodes.length) ConvoLog.references.shift();
  ConvoLog.references[0]!.nodes.shift();
}

/** A language may word an answer less, so a number can lead nowhere. */
function getAllModuleNodeStrings({ moduleIndex, nodes }: (typeof ConvoLog.references)[number]): string[] {
  const module = Modules.getModuleByIndex(moduleIndex);
  const lines = nodes.map(({ pc, refNum }) => (pc ? formatPcLine(module, refNum) : formatNpcLine(module, refNum)));
  return lines.map((line) => line && `<div class="log-node">${line}</div>`);
}

function formatPcLine(module: Module | undefined, num: number): string {
  const node = module?.getPcNode(num);
  return node ? `<span class="sn sn-bright">${Language.text('LOG1')}</span>${node.text}` : '';
}

function formatNpcLine(module: Module | undefined, num: number): string {
  const node = module?.getNpcNode(num);
  return node && isNpcNodeDisplayable(node)
    ? SpeakerName.getSpeakerNameForLog(node) + node.text.slice(0, -1).join(' ')
    : '';
}

function isNpcNodeDisplayable({ text, speaker }: NpcNode): boolean {
  const lines = text.slice(0, -1) as string[];
  return lines.length > 1 || (lines.length === 1 && (speaker !== undefined || lines[0]!.trim() !== ''));
}
