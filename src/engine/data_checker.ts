/*
 * Loads the modules in five languages and reports faults in the data: IDs, undefined list members,
 * anagrams whose letters differ, and missing translations. The run does its loading first, because
 * the checks read the loaded modules without waiting. Each check can also be called by itself on
 * data that is already there, and reports through the console or Debug.errorMsg.
 */
import { Bg } from '../data/bg';
import { CharModel } from '../data/char_model';
import { idFaults } from '../data/id_faults';
import type { Module } from '../data/module';
import { Music } from '../data/music';
import type { EntryRecord } from '../data/records';
import { Tra } from '../data/tra';
import { BgTranData } from '../data/transitions';
import { BgTransition } from './graphics/bg_transition';
import { Debug } from './utils/debug';
import { Language } from './utils/language';
import { Modules } from './utils/modules';

/**
 * These are property names of Modules, one for each language, and serve as keys to its loaded
 * modules.
 */
const registries = ['english', 'german', 'russian', 'portuguese', 'italian'] as const;
const lists = ['bckList', 'charList', 'audioList'] as const;

/** Looks through the whole content, in `npm run dev`, for faults that would otherwise show only in play. */
export const DataChecker = {
  bAvailable: import.meta.env.DEV,
  VALID_LANGUAGES: [Language.EN, Language.DE, Language.RU, Language.PT, Language.IT],

  async run() {
    if (!DataChecker.bAvailable) return;
    // Starts one load for each pair of module and language, all at once: 10 modules make 50 loads.
    const everywhere = Modules.names.flatMap((_, index) =>
      DataChecker.VALID_LANGUAGES.map((languageCode) => Modules.load(index, languageCode)),
    );
    // If one load fails, the run is rejected here and none of the checks takes place.
    await Promise.all(everywhere);
    DataChecker.checkUniqueIDs(Bg, 'Bg.');
    DataChecker.checkUniqueIDs(CharModel, 'CharModel.');
    DataChecker.checkUniqueIDs(Music, 'Music.');
    DataChecker.checkAllResourcesDefined();
    DataChecker.checkAnagramsMatch();
    // Imported on demand, so this module doesn't pull in the journal's texts where the checker is
    // switched off.
    DataChecker.checkJournalAllLanguages((await import('../data/journal_entry')).JournalEntry);
    DataChecker.checkTraStringsAllLanguages(Tra);
  },

  checkUniqueIDs(family: Record<string, { ID?: string | number } | null>, label: string) {
    for (const fault of idFaults(family, label)) Debug.errorMsg(fault);
  },

  checkAllResourcesDefined() {
    for (const name of Modules.names) DataChecker.checkResourcesDefinedForModule(name);
  },

  checkResourcesDefinedForModule(name: string) {
    const module = Modules.getModuleByName(name);
    // A name without a module is reported and left, since reading its lists below would throw.
    if (!module) {
      console.error(`DataChecker ERROR: Cannot check resources for module ${name} - module not defined!`);
      return;
    }
    for (const list of lists) DataChecker.checkAllListMembersDefined(module[list], name, list);
  },

  checkAllListMembersDefined(list: unknown[], moduleName: string, listName: string) {
    for (const [i, member] of list.entries()) {
      // Only undefined is a fault here; null passes. The message counts from 1, so the member at
      // index 1 is called #2.
      if (member !== undefined) continue;
      console.error(`DataChecker ERROR in module ${moduleName}, in *${listName}* - object #${i + 1} is not defined!`);
    }
  },

  checkAnagramsMatch() {
    for (const registry of registries) DataChecker.checkAnagramsMatchForLanguage(registry);
  },

  checkAnagramsMatchForLanguage(registry: (typeof registries)[number]) {
    for (const { scrambled, solution } of Modules.names.flatMap((name) => anagramsOf(Modules[registry][name]))) {
      // Two texts match when their sorted letters are equal, so the order of the letters is free
      // but their number and case are not: 'aB' gives 'Ba' and 'ab' stays 'ab'.
      const letters = [scrambled, solution].map(sortLetters);
      if (letters[0] === letters[1]) continue;
      console.error(`\nLetters don't match! Anagram:\n${scrambled} -> ${solution}\n${letters.join(', ')}`);
    }
  },

  // An empty text counts as missing, just like an absent one. Entries are numbered from 0, so a
  // gap in the second node is reported as entry 1. The gaps of all entries are gathered into a
  // single message.
  checkJournalAllLanguages(entries: Record<string, EntryRecord>) {
    const missing = Object.entries(entries).flatMap(([name, { heading, nodes }]) =>
      DataChecker.VALID_LANGUAGES.map(Language.getSelectorString).flatMap((language) => [
        ...(heading[language] ? [] : [`${name} heading missing (${language}).`]),
        ...nodes.flatMap(({ text }, i) => (text[language] ? [] : [`${name} entry ${i} missing text (${language}).`])),
      ]),
    );
    if (missing.length > 0) console.error('DataChecker ERROR: Journal translation(s) missing:', missing);
  },

  // The language code is the index into each list, so the strings must stand in the order of the
  // codes. An absent string and an empty one are reported in different words.
  checkTraStringsAllLanguages(texts: Record<string, readonly string[]>) {
    const missing = Object.entries(texts).flatMap(([key, inLanguages]) =>
      DataChecker.VALID_LANGUAGES.flatMap((code) => {
        if (inLanguages[code] === undefined) return [`Tra object ${key} doesn't have language ${code} defined.`];
        return inLanguages[code] === '' ? [`Empty string in Tra object ${key} for language ${code}.`] : [];
      }),
    );
    if (missing.length > 0) console.error('DataChecker ERROR: Strings of interface texts are missing:', missing);
  },

  /** For the developer console: how many portraits each module loads. */
  checkModuleCharLists() {
    console.log('Debug char lists per module:');
    for (const [name, module] of Object.entries(Modules.english)) {
      // An undefined member doesn't stop the listing: it still counts towards the total and leaves
      // an empty place among the IDs.
      const IDs = module!.charList.map((model) => model?.ID);
      console.log(`${IDs.length} (${IDs.join(', ')})  [module: ${name}]`);
    }
  },

  /** For the developer console: how long the text waits for each transition. */
  checkBgTranDurations() {
    for (const [name, transition] of Object.entries(BgTranData))
      console.log(name, BgTransition.getDuration(transition));
  },
};

/**
 * Gives an empty list for an absent module, and passes over empty nodes and nodes without actions.
 * The test inside flatMap also narrows the type, so callers can read the anagram's own fields.
 */
function anagramsOf(module?: Module) {
  const actions = Object.values(module?.npc ?? {}).flatMap((node) => node?.actions ?? []);
  return actions.flatMap((action) => (action.actionType === 'A' ? [action] : []));
}

/**
 * Spaces sort ahead of letters, so the trim removes them wherever they stood: 'ba C' and 'a bC'
 * both become 'Cab'.
 */
const sortLetters = (text: string) => [...text].toSorted().join('').trim();
