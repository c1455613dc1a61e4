import { JournalEntry } from '../../src/data/journal_entry';
import { inTranslation, intended } from './exceptions';
import { graphFaults } from './graph';
import { letterFaults } from './letters';
import { roadFaults } from './roads';
import { languages, wordsOf, type Language, type Telling, type Words } from './tellings';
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
  const words = inLanguages.flatMap((language) => languageFaults(telling, language));
  return [...graph, ...roads, ...words].map((says) => `${telling.name} ${says}`);
}

function languageFaults(telling: Telling, language: Language): string[] {
  const said = wordsOf(telling, language);
  if (said.length === 0) return [`${language}: ${NOT_TOLD}`];
  const english = new Map(wordsOf(telling, 'en').map(({ place, lines }) => [place, lines.join(' ')]));
  const isCopied = ({ place, lines }: Words) =>
    language !== 'en' && lines.join(' ') === english.get(place) && lines.join(' ').split(' ').length > 2;

  const faults = said.flatMap((each) => {
    const says = [...wordFaults(each, language), ...(isCopied(each) ? ['is the English text'] : [])];
    return says.map((fault) => `${each.place} ${language}: ${fault}`);
  });
  return [...faults, ...letterFaults(telling, language)];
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
