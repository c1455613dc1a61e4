import { JournalEntry } from '../../data/journal_entry';
import type { EntryRecord } from '../../data/records';
import { Language } from '../utils/language';
import { Lists } from '../utils/lists';
import { ResourceFinder } from '../utils/resource_finder';

/** What can be asked of an entry's notes, which the story reveals by their index. */
export const JournalEntries = {
  getText(entry: EntryRecord, nodes: number[]): string {
    const language = Language.getSelectorString(Language.CURRENT);
    return nodes.map((node) => entry.nodes[node]?.text[language] ?? '').join('');
  },

  /** The notes shown once the requested ones are revealed, each in turn. */
  getNewNodeSet(entry: EntryRecord, shown: number[], requested: number[]): number[] {
    let nodes = [...shown];
    for (const index of requested) {
      if (Lists.contains(nodes, index)) continue;
      const { replaces, deletes = [] } = entry.nodes[index]!;
      if (replaces !== undefined) {
        replaceNode(nodes, replaces, index);
      } else {
        nodes = [...nodes.filter((_, position) => !deletes.includes(position)), index];
      }
    }
    return nodes;
  },

  getEntryByID: (ID: number) => ResourceFinder.getResourceByID<EntryRecord>(JournalEntry, ID),
};

function replaceNode(nodes: number[], replaced: number, index: number) {
  const position = nodes.indexOf(replaced);
  if (position < 0) console.warn("Journal error! Attempting to replace a node that doesn't exist.");
  else nodes[position] = index;
}
