/*
 * Checks the anagrams of one language: that the letters make the solution, that they aren't in
 * order already, and that each letter of the solution has a drawing. anagramsOf fetches the pairs
 * from the story or its translation, and letterFaults judges them.
 */
import { letterSheets } from '../../src/data/letter_sheets';
import type { Language, Telling } from './tellings';
import { actionsOf } from './variables';

/** What is wrong with the letters that the player puts in order, in one language. */
export function letterFaults(telling: Telling, language: Language): string[] {
  return anagramsOf(telling, language).flatMap(([place, scrambled, solution]) => {
    const drawn = letterSheets[language === 'ru' ? 'russian' : 'latin'];
    // The sheets are asked for small letters; spaces and the four punctuation marks need no
    // drawing.
    const unknown = [...solution.toLowerCase()].filter((letter) => !/[ !?,.]/.test(letter) && !(letter in drawn));
    return [
      ...(sorted(scrambled) === sorted(solution)
        ? []
        : [`${place} ${language}: "${scrambled}" does not make "${solution}"`]),
      ...(scrambled === solution ? [`${place} ${language}: "${solution}" is solved from the start`] : []),
      ...(unknown.length > 0
        ? [`${place} ${language}: "${unknown.join('')}" has not been drawn for demon speech`]
        : []),
    ];
  });
}

function anagramsOf({ story, wordings }: Telling, language: Language): [place: string, ...letters: [string, string]][] {
  return actionsOf(story).flatMap(([place, action]) => {
    if (typeof action === 'string' || action.actionType !== 'A') return [];
    if (language === 'en') return [[place, action.scrambled, action.solution]];
    // English letters stand in the action itself, those of other languages in the translated line
    // of the same number: n12 is looked up as 12. A line without an anagram gives nothing to
    // check.
    const words = wordings[language]?.npc[Number(place.slice(1))];
    return words && 'anagram' in words ? [[place, ...words.anagram!]] : [];
  });
}

/**
 * Two texts with the same letters become equal: "tac" and "cat" both give "act". Spaces don't
 * count, but capitals do.
 */
const sorted = (text: string) => [...text.replaceAll(' ', '')].toSorted().join('');
