import type { EntryRecord } from '../../data/records';
import { Language } from '../utils/language';
import { Lists } from '../utils/lists';
import { ResourceFinder } from '../utils/resource_finder';

const RETRY_TIME = 2000;

let catalogue: Record<string, EntryRecord> | undefined;

/** What can be asked of an entry's notes, which the story reveals by their index. */
export const JournalEntries = {
  areThere: () => catalogue !== undefined,

  /** The entries come with the story, since the main menu shows none of them. */
  async fetch() {
    try {
      ({ JournalEntry: catalogue } = await import('../../data/journal_entry'));
    } catch {
      await new Promise((resolve) => setTimeout(resolve, RETRY_TIME)); // so does the story
      await JournalEntries.fetch();
    }
  },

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

  getEntryByID: (ID: number) => ResourceFinder.getResourceByID<EntryRecord>(catalogue ?? {}, ID),
};

function replaceNode(nodes: number[], replaced: number, index: number) {
  const position = nodes.indexOf(replaced);
  if (position < 0) console.warn("Journal error! Attempting to replace a node that doesn't exist.");
  else nodes[position] = index;
}
