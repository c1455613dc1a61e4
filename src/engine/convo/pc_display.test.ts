/*
 * Lays out the questions with the most answer text at three screen sizes and checks that each
 * answer can be scrolled into full view. Before the tests, questions are gathered from all modules
 * in five languages into one shared list. Each of them is then put on the page through NpcDisplay
 * and PcDisplay, measured by its rectangles, and scrolled by taps until the box no longer says
 * that more lies below.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import type { Module, NpcNode } from '../../data/module';
import { Clock } from '../testing/clock';
import { first } from '../testing/sample';
import { Stage } from '../testing/stage';
import { Language } from '../utils/language';
import { Modules } from '../utils/modules';
import { byId } from '../utils/utils';
import { ConvoConditions } from './convo_conditions';
import { NpcDisplay } from './npc_display';
import { PcDisplay } from './pc_display';

interface Question {
  language: number;
  module: Module;
  num: number;
  answers: string[];
}

const EACH_LANGUAGE = 4;
const longest: Question[] = [];

beforeAll(async () => {
  Modules.appendChapters();
  for (const language of [Language.EN, Language.DE, Language.RU, Language.PT, Language.IT]) {
    for (const i of Modules.names.keys()) await Modules.load(i, language);
    Modules.setLanguage(language);
    const questions = Modules.names.flatMap((name) => questionsOf(Modules.getModuleByName(name)!, language));
    // Cut per language, so that one with long words can't crowd out the others: at most 5 x 4 = 20
    // questions are tested.
    longest.push(...questions.toSorted((a, b) => lengthOf(b) - lengthOf(a)).slice(0, EACH_LANGUAGE));
  }
});

beforeEach(() => {
  Clock.start();
  // With each condition met, no linked answer is filtered out, which gives the fullest list a
  // question can have.
  vi.spyOn(ConvoConditions, 'met').mockReturnValue(true);
});

afterEach(() => {
  Clock.stop();
  vi.restoreAllMocks();
});

test.for([
  [667, 375],
  [844, 390],
  [1024, 768],
] as const)(
  'on a screen of %i x %i the longest lists of answers show each of them whole, sooner or later, and none in part',
  async ([width, height]) => {
    await page.viewport(width, height);
    Stage.open(first);
    for (const question of longest) {
      ask(question);
      const seen = new Set(wholeAnswers());
      // The line sinks by just what the extra answer needs, so the box should end where the last
      // shown answer ends, give or take rounding.
      expect(gapBelowAnswers(), 'the line sinks only to show one more').toBeLessThan(3);
      while (byId('pc-responses-space').classList.contains('more-below')) {
        await tapArrow();
        for (const answer of wholeAnswers()) seen.add(answer);
      }
      // Answers are compared by their text, so two with the same words count as one.
      expect(seen).toEqual(new Set(Stage.answers()));
    }
  },
);

function questionsOf(module: Module, language: number): Question[] {
  // A node without answers gets an empty list, hence length 0, and sorts to the end.
  return Object.entries(module.npc as Record<string, NpcNode>).map(([num, { pcLinks = [] }]) => {
    const answers = pcLinks.map((link) => module.getPcNode(link)!.text);
    return { language, module, num: Number(num), answers };
  });
}

const lengthOf = ({ answers }: Question) => answers.join('').length;

function ask({ language, module, num }: Question) {
  Language.CURRENT = language;
  Language.updateCss();
  // Both displays need the same module: one supplies the line and the answer numbers, the other
  // looks those numbers up.
  PcDisplay.module = NpcDisplay.module = module;
  NpcDisplay.currentNodeIndex = num;
  NpcDisplay.refreshLanguage();
  byId('convo-space').classList.remove('hidden');
  PcDisplay.displayResponses(NpcDisplay.getPcResponseRefs());
  Clock.pass(2000);
}

/** None may reach over the edge of the box, nor the box over the line. */
function wholeAnswers(): string[] {
  Clock.pass(1000);
  const box = byId('pc-responses-space').getBoundingClientRect();
  // With a speaker, the name label is the upper edge that the box must not cross; without one, it
  // is the line itself.
  const line = byId(NpcDisplay.currentNode!.speaker ? 'speaker-name' : 'npc-line-space').getBoundingClientRect();
  expect(box.bottom).toBeLessThanOrEqual(line.top + 1);
  const shown = Stage.slots().filter((slot) => Number(getComputedStyle(slot).opacity) > 0);
  for (const { top, bottom } of shown.map((slot) => slot.getBoundingClientRect())) {
    expect(top).toBeGreaterThan(box.top - 2);
    expect(bottom).toBeLessThan(box.bottom + 2);
  }
  return shown.map((slot) => slot.textContent!);
}

/** Zero where the line has stayed in its place. */
function gapBelowAnswers(): number {
  // A padding of 0 means that nothing was sunk, so whatever space is left under the answers is no
  // fault.
  if (Number.parseFloat(byId('convo-npc-area').style.paddingTop) === 0) return 0;
  const shown = Stage.slots().filter((slot) => Number(getComputedStyle(slot).opacity) > 0);
  return byId('pc-responses-space').getBoundingClientRect().bottom - shown.at(-1)!.getBoundingClientRect().bottom;
}

async function tapArrow() {
  const space = byId('pc-responses-space');
  // The listener is in place before the tap, or a scroll that ends at once could be missed and the
  // wait would hang.
  const end = new Promise((resolve) => space.addEventListener('scrollend', resolve, { once: true }));
  // The click lands on the list, outside any answer, and bubbles up to the box, where it scrolls
  // instead of picking.
  byId('pc-responses-list').click();
  await end;
}
