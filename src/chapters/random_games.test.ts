import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { intended, outOfReach } from '../../tools/story/exceptions';
import type { Module } from '../data/module';
import { changed, sideNamed } from '../data/variables';
import { ConvoConditions } from '../engine/convo/convo_conditions';
import { GameVars } from '../engine/convo/game_vars';
import { JournalEntries } from '../engine/journal/journal_entries';
import { ModuleFlow } from '../engine/loader/module_flow';
import { Anagram } from '../engine/minigames/anagram';
import { Exploration } from '../engine/minigames/exploration';
import { Actor } from '../engine/testing/actor';
import { Clock } from '../engine/testing/clock';
import { randomNumbers } from '../engine/testing/random_numbers';
import { type Choose, type Play, Rehearsal } from '../engine/testing/rehearsal';
import { Stage } from '../engine/testing/stage';
import { Debug } from '../engine/utils/debug';
import { InGameMessage } from '../engine/utils/in_game_message';
import { Language } from '../engine/utils/language';
import { Modules } from '../engine/utils/modules';

// Thousands of games are rehearsed in each language until everything has come up that the story holds. What brought
// something new is then played on the stage, in other languages only where they differ from English by more than words.

/** Rare answers come up in one game of some thousands. So many without one tell that no game gets there. */
const MOST_GAMES = 60_000;
const languages = Object.entries({
  English: Language.EN,
  German: Language.DE,
  Russian: Language.RU,
  Portuguese: Language.PT,
  Italian: Language.IT,
});
const unreachable = [...Object.keys(intended), ...Object.keys(outOfReach)].flatMap(
  (fault) => /^\S+ [na]\d+(?=$|: no way of playing)/.exec(fault) ?? [],
);

beforeAll(async () => {
  await JournalEntries.fetch();
  Stage.open();
  Actor.prepare();
  Anagram.init();
  Exploration.init();
  Modules.appendChapters();
  for (const [, language] of languages) {
    Modules.setLanguage(language);
    for (let i = 0; Modules.exists(i); i++) {
      await Modules.load(i, language);
      Modules.getModuleByIndex(i)!.charList = []; // nobody waits for pictures here
    }
  }
  Clock.start();
});

afterAll(Clock.stop);

test.each(languages)(
  'in %s every line is read and every answer given in some game, all games come to an end, and a save made anywhere leads back to the same place',
  async (_, language) => {
    const fault = vi.spyOn(Debug, 'errorMsg').mockReturnValue();
    const ending = vi.spyOn(ModuleFlow, 'endWell').mockReturnValue();
    Language.CURRENT = language;
    Modules.setLanguage(language);
    const random = randomNumbers(5);
    const unheard = wordsOfBook();
    for (const play of rehearse(random)) {
      if (!hear(play, unheard) || isPlayedAsInEnglish(play.module)) continue;
      await vi.advanceTimersByTimeAsync(0); // lets the files be written
      Actor.perform(play, () => random() < 0.02);
      expect(fault.mock.calls, Modules.names[play.module]).toEqual([]);
    }
    const left = unheard.flatMap((words, i) => [...words].map((word) => `${Modules.names[i]} ${word}`));
    expect(left.toSorted(), 'what no game comes to').toEqual(unreachable.toSorted());
    if (language === Language.EN) expect(ending).toHaveBeenCalled();
  },
  600_000,
);

/** Whether a translation has the links, conditions, actions and riddles of the English module. */
function isPlayedAsInEnglish(module: number): boolean {
  const [own, english] = [Modules.getModuleByIndex(module)!, Modules.english[Modules.names[module]!]!];
  return own !== english && withoutWords(own) === withoutWords(english);
}

const withoutWords = (module: Module) =>
  JSON.stringify(module, (key, value) => (['text', 'speaker'].includes(key) ? undefined : value));

/** The numbers of all lines and answers, module by module. */
function wordsOfBook(): Set<string>[] {
  return Modules.names.map((name) => {
    const { npc, pc } = Modules.getModuleByName(name)!;
    return new Set([...Object.keys(npc).map((num) => `n${num}`), ...Object.keys(pc).map((num) => `a${num}`)]);
  });
}

/** Tells whether the play brings something new. */
function hear({ module, words }: Play, unheard: Set<string>[]): boolean {
  const news = words.filter((word) => unheard[module]!.has(word));
  for (const word of news) unheard[module]!.delete(word);
  return news.length > 0;
}

/** One whole game, and from others what they alone came to. The rarest comes first, since it brings much else with it. */
function rehearse(random: () => number): Play[] {
  const notices = vi.spyOn(InGameMessage, 'display').mockReturnValue(undefined as never);
  const unheard = wordsOfBook();
  const taken = new Map<string, number>();
  const firstGame = rehearseGame(random, taken);
  const others: Play[] = [];
  for (let game = 1; game < MOST_GAMES; game++) {
    if (unheard.reduce((sum, { size }) => sum + size, 0) <= unreachable.length) break;
    others.unshift(...rehearseGame(random, taken).filter((play) => hear(play, unheard)));
  }
  notices.mockRestore();
  return [...firstGame, ...others];
}

function rehearseGame(random: () => number, taken: Map<string, number>): Play[] {
  const plays: Play[] = [];
  const tastes = inventTastes(random);
  GameVars.clear();
  for (let i = 0; Modules.exists(i) && !ConvoConditions.checkVar('GAME_OVER', 'G', '>', 0); i++) {
    plays.push(Rehearsal.playModule(i, choosing(i, random, taken, tastes)));
  }
  return plays;
}

type Tastes = (varName: string) => number;

/** Somebody who likes to see some variables grow and others shrink: each gets 1, 0 or -1. */
function inventTastes(random: () => number): Tastes {
  const tastes = new Map<string, number>();
  return (varName) => {
    if (!tastes.has(varName)) tastes.set(varName, Math.floor(random() * 3) - 1);
    return tastes.get(varName)!;
  };
}

/** Mostly goes by taste; otherwise, or where tastes don't tell, by what was taken least often, or by chance. */
function choosing(module: number, random: () => number, taken: Map<string, number>, tastes: Tastes): Choose {
  return (options, line) => {
    const [hasTaste, isCurious] = [random() < 0.7, random() < 0.5];
    const nameOf = (option: string) => `${module} ${line} ${option}`;
    const weights = options.map(
      (option) =>
        (hasTaste ? 1000 * appeal(module, option, tastes) : 0) -
        (isCurious ? (taken.get(nameOf(option)) ?? 0) : 0) +
        random() * 3,
    );
    const option = options[weights.indexOf(Math.max(...weights))]!;
    taken.set(nameOf(option), (taken.get(nameOf(option)) ?? 0) + 1);
    return option;
  };
}

function appeal(module: number, option: string, tastes: Tastes): number {
  const answer = Modules.getModuleByIndex(module)!.pc[Number(option.slice(1))];
  const changes = (answer?.actions ?? []).map((action) => {
    if (!('varName' in action)) return 0;
    const { axis, sign } = sideNamed(action.varName) ?? { axis: action.varName, sign: 1 };
    return sign * changed(0, action.op, action.value) * tastes(axis);
  });
  return changes.reduce((sum, change) => sum + change, 0);
}
