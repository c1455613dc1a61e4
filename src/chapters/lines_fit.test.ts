/*
 * Measures in a browser whether the words of the modules fit their boxes, for three screen sizes
 * and five languages. The modules are loaded once beforehand. For each size the page is built
 * anew, and language by language the words become elements, are measured and are removed. Overlong
 * ones are gathered, so that a failure names them all.
 */
import { beforeAll, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import type { NpcNode, PcNode } from '../data/module';
import { StyleSettings } from '../engine/layout/style_settings';
import { Language } from '../engine/utils/language';
import { Modules } from '../engine/utils/modules';
import { allOfClass, byId } from '../engine/utils/utils';
import { buildPage } from '../screens/page';

const frames = { 'the smallest phone': [640, 360], 'a 4:3 tablet': [1024, 768], 'a 21:9 phone': [840, 360] } as const;
const languages = [Language.EN, Language.DE, Language.RU, Language.PT, Language.IT];

beforeAll(async () => {
  Modules.appendChapters();
  const lastModule = Modules.names.length - 1;
  for (const language of languages) {
    for (let i = 0; i <= lastModule; i++) await Modules.load(i, language);
  }
});

test.for(Object.entries(frames))(
  'on %s every line fits its box, and every answer can be read whole',
  { timeout: 90_000 },
  async ([, size]) => {
    await page.viewport(size[0], size[1]);
    buildPage();
    StyleSettings.resizeAll();
    const tooLong: string[] = [];
    for (const language of languages) {
      Language.CURRENT = language;
      Modules.setLanguage(language);
      Language.updateCss();
      const words = lay(Modules.names.flatMap(wordsOf));
      // Laying out the words can set fonts loading; heights read too early would be those of a
      // fallback font.
      await document.fonts.ready;
      for (const { name, element, room } of words) {
        // Up to one pixel over is tolerated: 100.8 in a room of 100 passes, while 102 is reported
        // as 2 pixels.
        const excess = element.getBoundingClientRect().height - room;
        if (excess > 1)
          tooLong.push(`${Language.getSelectorString(language)} ${name}, by ${Math.round(excess)} pixels`);
      }
      for (const { element } of words) element.remove();
    }
    expect(tooLong).toEqual([]);
  },
);

interface Words {
  name: string;
  markup: string;
  isAnswer: boolean;
  hasSpeaker: boolean;
}

function wordsOf(moduleName: string): Words[] {
  const { npc, pc } = Modules.getModuleByName(moduleName)!;
  // The last item of `text` stays out of the measured markup.
  const lines = Object.entries(npc as Record<string, NpcNode>).map(([num, { text, speaker }]) => ({
    name: `${moduleName} n${num}`,
    markup: text.slice(0, -1).join(' '),
    isAnswer: false,
    hasSpeaker: speaker !== undefined,
  }));
  const answers = Object.entries(pc as Record<string, PcNode>).map(([num, { text }]) => ({
    name: `${moduleName} a${num}`,
    markup: text,
    isAnswer: true,
    hasSpeaker: true, // the least room that an answer can have
  }));
  return [...lines, ...answers];
}

/** Puts all words where the game shows them, so that the browser lays them out in one go. */
function lay(words: Words[]) {
  const label = byId('speaker-name').offsetHeight;
  const roomForLines = byId('convo-npc-area').clientHeight;
  // Answers get what the lines leave of 93 percent of the frame: 360 pixels with 200 for lines
  // give 334.8 - 200 = 134.8.
  const roomForAnswers = byId('frame').offsetHeight * 0.93 - roomForLines;
  return words.map(({ name, markup, isAnswer, hasSpeaker }) => {
    const model = isAnswer ? allOfClass('pc-response')[0]! : byId('npc-line-content');
    // A shallow copy keeps the model's classes and other attributes, so that the same styles
    // apply, but none of its content.
    const element = model.cloneNode() as HTMLElement;
    element.classList.remove('hidden');
    element.innerHTML = markup;
    model.after(element);
    return { name, element, room: isAnswer ? roomForAnswers : roomForLines - (hasSpeaker ? label : 0) };
  });
}
