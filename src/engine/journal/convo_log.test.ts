/*
 * Fills the log with numbers of lines and answers and reads back the text on the page. The same
 * module exists in English and German, which shows that the words are looked up at display and not
 * when they are added.
 */
import { beforeEach, expect, test } from 'vitest';
import { Module, type NpcNode } from '../../data/module';
import { buildPage } from '../../screens/page';
import { Language } from '../utils/language';
import { Modules } from '../utils/modules';
import { byId } from '../utils/utils';
import { ConvoLog } from './convo_log';

/**
 * The last entry of `text` isn't a spoken line, and the log cuts it off; the 0 fills that place.
 */
const node = (speaker: string | undefined, ...lines: string[]): NpcNode => ({ speaker, text: [...lines, 0] });
const module = (tongue: string) =>
  Object.assign(new Module(), {
    npc: {
      1: node('Ari', `Come ${tongue}.`, 'Sit.'),
      2: node(undefined),
      3: node(undefined, ' '),
      4: node('Ari', ' '),
    },
    pc: { 0: { text: `<em>Yes</em> ${tongue}`, npcLink: 2 } },
  });

const read = () => {
  ConvoLog.onDisplay();
  return [...byId('log').children].map((line) => line.textContent.replaceAll('\u00a0', ' '));
};

beforeEach(() => {
  buildPage();
  Modules.names = ['talk'];
  Modules.english.talk = module('en');
  Modules.german.talk = module('de');
  ConvoLog.clear();
  // Without a module to belong to, added lines would be dropped.
  ConvoLog.addNewModule(0);
});

test('the log tells who said what, in the language of the moment, and leaves silence out', () => {
  ConvoLog.addNpcNode(1);
  ConvoLog.addPcNode(0);
  for (const silent of [2, 3, 4]) ConvoLog.addNpcNode(silent);
  expect(read()).toEqual(['Ari: Come en. Sit.', 'Bright: Yes en', 'Ari:  ']);
  Modules.setLanguage(Language.DE);
  expect(read()).toEqual(['Ari: Come de. Sit.', 'Bright: Yes de', 'Ari:  ']);
  // Set back, since the next test expects English.
  Modules.setLanguage(Language.EN);
});

test('it forgets the oldest of more than a hundred lines, over several scenes, and opens at the newest', () => {
  ConvoLog.addPcNode(0);
  for (let i = 0; i < 50; i++) ConvoLog.addNpcNode(1);
  ConvoLog.addNewModule(0);
  for (let i = 0; i < 50; i++) ConvoLog.addNpcNode(1);
  const lines = read();
  // 1 + 50 + 50 = 101, so the answer, being the oldest, has gone.
  expect([lines.length, lines[0]]).toEqual([100, 'Ari: Come en. Sit.']);
  const pane = byId('log-pane');
  // A precision of -1 allows a difference of less than 5 px.
  expect(pane.scrollTop + pane.clientHeight).toBeCloseTo(pane.scrollHeight, -1);
});
