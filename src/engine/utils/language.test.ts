import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { register } from '../../chapters/registration';
import { conversation } from '../../chapters/words';
import { anagram } from '../../chapters/vocab';
import { ConvoDisplay } from '../convo/convo_display';
import { ModuleLoading } from '../loader/module_loading';
import { Anagram } from '../minigames/anagram';
import { Clock } from '../testing/clock';
import { first } from '../testing/sample';
import { Stage } from '../testing/stage';
import { GameMode } from './game_mode';
import { InGameMessage } from './in_game_message';
import { Language } from './language';
import { Modules } from './modules';
import { byId } from './utils';

const chosen = () => document.querySelector<HTMLInputElement>('#language-select :checked')!.value;

beforeEach(() => {
  Clock.start();
  Stage.open(first);
  Language.init();
  Language.refreshScene = ConvoDisplay.refreshLanguage;
  // The null takes "Leave." out of the German version, so "Fragen." is the one answer left there;
  // answer 1 fails its condition in either language.
  Modules.german['module 0'] = register(first, 'de', {
    npc: { 3: ['Zeile 3'] },
    pc: { 0: 'Fragen.', 1: 'Nie.', 2: null },
  });
  // Starts right at the line with answers; the tap calls them up and the second that follows lets
  // them appear.
  Stage.play(0, 3);
  Stage.tap();
  Clock.pass(1000);
});

afterEach(async () => {
  // The mocks go first, so that the return to English does not wait for a mocked `loadLanguage`.
  // The clock stops last, after the language has settled.
  vi.restoreAllMocks();
  await Language.set(Language.EN);
  Clock.stop();
});

test('line, label, answers and page change their language in one step, and a surplus answer goes', async () => {
  InGameMessage.display('A notice');
  await Language.set(Language.DE);
  Clock.pass(1);
  expect([byId('speaker-name').textContent, Stage.line(), Stage.answers()]).toEqual(['Mutter', 'Zeile 3', ['Fragen.']]);
  expect([byId('in-game-message').childElementCount, byId('frame').className, chosen()]).toEqual([
    0,
    'language-specific german',
    'de',
  ]);
  expect(document.documentElement.lang, 'what a screen reader speaks').toBe('de');
  const [en, de] = ['en', 'de'].map((code) => getComputedStyle(document.querySelector(`.lang-${code}`)!).display);
  expect([en, de]).toEqual(['none', 'inline']);
});

test('the next answers do not come unasked when the language changes before their line is there', async () => {
  Stage.open({ ...first, pc: { ...first.pc, 0: { text: 'Ask again.', npcLink: 3 } } });
  Stage.play(0, 3);
  Stage.tap();
  Clock.pass(1000);
  Stage.tapAnswer('Ask again.');
  // The change falls into the time between the answer and the next line.
  Clock.pass(200);
  await Language.set(Language.DE);
  Clock.pass(1500);
  expect([Stage.line(), Stage.answers()]).toEqual(['Zeile 3', []]);
});

test('the scene of a game that was left for the menu does not come back with another language', async () => {
  Stage.play(0, 0);
  const picture = () => byId('bg-img-layer-back').style.backgroundImage;
  expect(picture()).toContain('home_poor');
  ModuleLoading.unloadAllModules();
  await Language.set(Language.DE);
  Clock.pass(1000);
  expect(picture()).toContain('blank');
});

test('nothing changes until the story is there; of two quick choices the later counts', async () => {
  // Collects the resolvers of the three loads, so the test decides when each story arrives.
  const arrive: (() => void)[] = [];
  vi.spyOn(Modules, 'loadLanguage').mockImplementation(() => new Promise((resolve) => arrive.push(resolve)));
  const choices = [Language.set(Language.DE), Language.set(Language.RU), Language.set(Language.DE)];
  expect([Language.CURRENT, Stage.line()]).toEqual([Language.EN, 'Line 3']);
  // Russian arrives first, then the first German request, then the last. This needs each `set` to
  // have asked for its story at once.
  for (const step of [1, 0, 2]) arrive[step]!();
  await Promise.all(choices);
  expect([Language.CURRENT, Stage.line(), chosen()]).toEqual([Language.DE, 'Zeile 3', 'de']);
});

test('a language whose story cannot be had leaves the old one; an unknown one means English', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  // Just the first load fails. The second request for German succeeds, so the unknown 9 has a
  // language to change back from.
  vi.spyOn(Modules, 'loadLanguage').mockRejectedValueOnce(new Error('offline'));
  await Language.set(Language.DE);
  expect([Language.CURRENT, Language.wanted, chosen()]).toEqual([Language.EN, Language.EN, 'en']);
  await Language.set(Language.DE);
  await Language.set(9);
  expect([Language.CURRENT, chosen(), Language.text('DEFAULT_OK')]).toEqual([Language.EN, 'en', 'OK']);
});

test('an anagram starts anew with the letters of the new language, once the settings are closed', async () => {
  const story = conversation({
    ...first,
    npc: { 0: { text: [], actions: [anagram('olleh', 'hello')], npcLinks: [0] } },
    pc: {},
  });
  Stage.open(story);
  Modules.german['module 0'] = register(story, 'de', { npc: { 0: { anagram: ['ollah', 'hallo'] } }, pc: {} });
  Stage.play();
  // Watched only from here on, so the start that came with `play` is not counted.
  const start = vi.spyOn(Anagram, 'start');
  // Stands in for opening the settings over the anagram, without the screen itself.
  GameMode.set(GameMode.SETTINGS);
  GameMode.behindOpenScreen = () => GameMode.ANAGRAM;
  // Two changes while the settings are open must lead to a single start, with the letters of the
  // later one.
  await Language.set(Language.RU);
  await Language.set(Language.DE);
  Clock.pass(1000);
  expect([start.mock.calls.length, GameMode.current]).toEqual([0, GameMode.SETTINGS]);
  GameMode.set(GameMode.ANAGRAM);
  Clock.pass(100);
  expect(start.mock.calls).toEqual([['ollah', 'hallo', null, true]]);
});
