/*
 * Gathers complaints about the story as lines of text and sets them against the lists of
 * exceptions. The path runs from storyFaults through moduleFaults, once for each telling, down to
 * the checks of links, roads, records, words and letters; scene order, ids and journal notes are
 * checked beside it. A fault's text is also its key: an intended fault is matched by its whole
 * text, a missing translation by how it begins and ends. Whoever rewords a message therefore has
 * to reword the exceptions too.
 */
import { orderOfPlay } from '../../src/chapters/chapters';
import { Bg } from '../../src/data/bg';
import { CharModel } from '../../src/data/char_model';
import { idFaults } from '../../src/data/id_faults';
import { JournalEntry } from '../../src/data/journal_entry';
import { Music } from '../../src/data/music';
import { inTranslation, intended } from './exceptions';
import { linkFaults, recordFaults } from './graph';
import { letterFaults } from './letters';
import { roadFaults } from './roads';
import { languages, wordsOf, type Language, type Telling, type Words } from './tellings';
import { published } from './published';
import { noteFaults, wordFaults } from './wording';

/** Everything that is wrong with the story, but for what `exceptions.ts` allows. */
export function storyFaults(everyTelling: Telling[]): string[] {
  const found = [
    ...orderFaults(
      everyTelling.map(({ name }) => name),
      orderOfPlay,
      published,
    ),
    ...everyTelling.flatMap((telling) => moduleFaults(telling, everyTelling)),
    ...Object.entries({ Bg, CharModel, Music, JournalEntry }).flatMap(([name, family]) => idFaults(family, `${name}.`)),
    ...journalFaults(),
  ];
  const meant = Object.keys(intended);
  // Journal faults don't name a module, so they are put up with as long as any module at all is in
  // translation. With an empty list none is awaited, and each missing text is reported.
  const awaited = found
    .filter((fault) => fault.endsWith(NOT_TOLD))
    .filter((fault) => inTranslation.some((name) => fault.startsWith(name) || fault.startsWith('JournalEntry')));
  // Exceptions are checked in both directions: one that matches no fault any more becomes a fault
  // itself, so the lists can't outlive their reasons.
  return [
    ...found.filter((fault) => !meant.includes(fault) && !awaited.includes(fault)),
    ...meant.filter((fault) => !found.includes(fault)).map((fault) => `no longer an exception: ${fault}`),
    ...inTranslation
      .filter((name) => !awaited.some((fault) => fault.startsWith(name)))
      .map((name) => `no longer in translation: ${name}`),
  ];
}

/** Where the scenes that are written, the chapters' lists of them and what players have already differ. */
export function orderFaults(written: string[], chapters: string[][], before: string[] = []): string[] {
  const played = chapters.flat();
  const counted = played.filter((name) => !name.endsWith('_tbc'));
  // The cards are left out on both sides, and each published scene has to keep its index. With a,
  // b published and a, x, b played, index 1 differs and b is named; a scene added after b changes
  // nothing.
  const shifted = before.findIndex((name, i) => name !== counted[i]);
  // The next chapter takes the card's place, and the chapters are counted by it.
  const unclosed = chapters.slice(0, -1).flatMap((modules, i) => {
    const card = `c${i + 1}_tbc`;
    // A chapter without scenes needs no card yet, and the last chapter is cut off above because it
    // ends without one.
    return modules.length > 0 && modules.at(-1) !== card ? card : [];
  });
  return [
    ...written.filter((name) => !played.includes(name)).map((name) => `${name} is never played: modules.ts lacks it`),
    ...played.filter((name) => !written.includes(name)).map((name) => `${name} stands in modules.ts, but has no file`),
    ...played.filter((name, i) => played.indexOf(name) < i).map((name) => `${name} stands in modules.ts twice`),
    ...unclosed.map(
      (card) => `${card} does not stand last in modules.ts: every chapter but the fifth ends with this card`,
    ),
    ...written
      .filter((name) => !/^c\d_...$/.test(name))
      .map((name) => `${name} is never fetched: its name has to end with three signs after the "_"`),
    ...(shifted < 0
      ? []
      : [`${before[shifted]} has lost its place in modules.ts: every save from there on would open another scene`]),
  ];
}

/**
 * storyFaults recognises missing translations by this ending, so nothing may follow it in a
 * message.
 */
const NOT_TOLD = 'is not told yet';

/** Everything that is wrong with a module, each fault with its line or answer and its language. */
export function moduleFaults(telling: Telling, everyTelling: Telling[], inLanguages: Language[] = languages): string[] {
  // Roads depend on what earlier modules may have set, so the tellings have to come in the order
  // of play, and the telling has to be the very object in that list for indexOf to find it.
  const stories = everyTelling.map(({ story }) => story);
  const links = linkFaults(telling.story);
  // The search for roads looks up answers without asking whether they exist, so it would throw on
  // a broken link. It waits until the links are in order.
  const roads = links.length > 0 ? [] : roadFaults(telling.story, stories.slice(0, everyTelling.indexOf(telling)));
  const records = recordFaults(telling.story, stories);
  const words = inLanguages.flatMap((language) => languageFaults(telling, language));
  return [...links, ...roads, ...records, ...words].map((says) => `${telling.name} ${says}`);
}

function languageFaults(telling: Telling, language: Language): string[] {
  const said = wordsOf(telling, language);
  const hasWords = wordsOf(telling, 'en').some(({ lines }) => lines.length > 0);
  // A language without any words gives this one fault instead of one for each place.
  if (hasWords && said.length === 0) return [`${language}: ${NOT_TOLD}`];
  const english = new Map(wordsOf(telling, 'en').map(({ place, lines }) => [place, lines.join(' ')]));
  // Texts of one or two words may be the same in both languages, as names often are; from three
  // words on, sameness counts as a copy.
  const isCopied = ({ place, lines }: Words) =>
    language !== 'en' && lines.join(' ') === english.get(place) && lines.join(' ').split(' ').length > 2;

  const places = new Set(said.map(({ place }) => place));
  const missing = [...english.keys()].filter((place) => said.length > 0 && !places.has(place));
  const faults = said.flatMap((each) => {
    const says = [...wordFaults(each, language), ...(isCopied(each) ? ['is the English text'] : [])];
    return says.map((fault) => `${each.place} ${language}: ${fault}`);
  });
  return [
    ...missing.map((place) => `${place} ${language}: is left out`),
    ...faults,
    ...letterFaults(telling, language),
  ];
}

function journalFaults(): string[] {
  return Object.entries(JournalEntry).flatMap(([name, { nodes }]) =>
    nodes.flatMap(({ text }, note) =>
      languages.flatMap((language) => {
        // An empty text counts as not told, just like a missing one.
        const faults = text[language] ? noteFaults(text[language], language) : [NOT_TOLD];
        return faults.map((says) => `JournalEntry.${name} note ${note} ${language}: ${says}`);
      }),
    ),
  );
}
