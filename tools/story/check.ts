import { JournalEntry } from '../../src/data/journal_entry';
import { inTranslation, intended } from './exceptions';
import { graphFaults } from './graph';
import { letterFaults } from './letters';
import { roadFaults } from './roads';
import { languages, wordsOf, type Language, type Telling } from './tellings';
import { noteFaults, wordFaults } from './wording';

/** Everything that is wrong with the story, but for what `exceptions.ts` allows. */
export function storyFaults(everyTelling: Telling[]): string[] {
  const found = [...everyTelling.flatMap((telling) => moduleFaults(telling, everyTelling)), ...journalFaults()];
  const isAwaited = (fault: string) =>
    fault.endsWith(NOT_TOLD) &&
    inTranslation.some((name) => fault.startsWith(name) || fault.startsWith('JournalEntry'));
  const untold = found.filter((fault) => fault.endsWith(NOT_TOLD));
  return [
    ...found.filter((fault) => !(fault in intended) && !isAwaited(fault)),
    ...Object.keys(intended).flatMap((fault) => (found.includes(fault) ? [] : `no longer an exception: ${fault}`)),
    ...inTranslation.flatMap((name) =>
      untold.some((fault) => fault.startsWith(name)) ? [] : `no longer in translation: ${name}`,
    ),
  ];
}

const NOT_TOLD = 'is not told yet';

/** Everything that is wrong with a module, each fault with its line or answer and its language. */
export function moduleFaults(telling: Telling, everyTelling: Telling[], inLanguages: Language[] = languages): string[] {
  const stories = everyTelling.map(({ story }) => story);
  const graph = graphFaults(telling.story, stories);
  const roads = graph.length > 0 ? [] : roadFaults(telling.story, stories.slice(0, everyTelling.indexOf(telling)));
  const words = inLanguages.flatMap((language) => {
    const said = wordsOf(telling, language);
    if (said.length === 0) return [`${language}: ${NOT_TOLD}`];
    const faults = said.flatMap((each) =>
      wordFaults(each, language).map((says) => `${each.place} ${language}: ${says}`),
    );
    return [...faults, ...letterFaults(telling, language)];
  });
  return [...graph, ...roads, ...words].map((says) => `${telling.name} ${says}`);
}

function journalFaults(): string[] {
  return Object.entries(JournalEntry).flatMap(([name, { nodes }]) =>
    nodes.flatMap(({ text }, note) =>
      languages.flatMap((language) => {
        const faults = text[language] ? noteFaults(text[language], language) : [NOT_TOLD];
        return faults.map((says) => `JournalEntry.${name} note ${note} ${language}: ${says}`);
      }),
    ),
  );
}
