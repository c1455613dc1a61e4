/*
 * Plays small conversations on a controlled clock and checks what taps, answers and links lead to,
 * and after how many milliseconds. Most expectations come in pairs, one just before a step is due
 * and one just after, so a changed duration in the styles or the code shows up here. Progress is
 * read from the line on screen and from the global variables `lines` and `answers`, which the
 * sample's actions raise.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { conversation } from '../../chapters/words';
import { Bg } from '../../data/bg';
import { SystemAlert } from '../../platform/system_alert';
import { ModuleFlow } from '../loader/module_flow';
import { ModuleLoading } from '../loader/module_loading';
import { Clock } from '../testing/clock';
import { first, second } from '../testing/sample';
import { Stage } from '../testing/stage';
import { GameMode } from '../utils/game_mode';
import { InGameMessage } from '../utils/in_game_message';
import { Modal } from '../utils/modal';
import { byId, Utils } from '../utils/utils';
import { ConvoDisplay } from './convo_display';
import { GameVars } from './game_vars';
import { VariableAction } from './variable_action';

const valueOf = (name: string) => GameVars.globals.find((variable) => variable.name === name)?.value ?? 0;

beforeEach(() => {
  Clock.start();
  Stage.open(first, second);
});

afterEach(() => {
  // Time runs on before the clock stops and the spies are restored, so that steps still waiting
  // can finish under the conditions of their own test.
  Clock.pass(10_000);
  Clock.stop();
  vi.restoreAllMocks();
});

describe('a tap', () => {
  test('brings the next line after 400 ms, which can be left after 400 more', () => {
    Stage.play(0, 1);
    Stage.tap();
    expect(Stage.line()).toBe('');
    Clock.pass(399);
    expect(Stage.line()).toBe('');
    Clock.pass(2); // the step after the waits is a timer of its own
    expect(Stage.line()).toBe('Line 3');
    // The line has been fading in for less than 400 ms, so the display refuses this tap.
    Clock.pass(398);
    Stage.tap();
    expect(Stage.answers()).toEqual([]);
    // The refused tap still got through MouseEvents and restarted its 400 ms between presses. The
    // next one counts only after a full 400 ms, by which time the fade is over as well.
    Clock.pass(400);
    Stage.tap();
    Clock.pass(1);
    expect(Stage.answers()).toEqual(['Ask.', 'Leave.']);
  });

  test('waits for a new picture before it brings the line', () => {
    Stage.play(1, 1);
    Stage.tap();
    // The old line's 400 ms and the picture's 2000 ms follow one another, so the new line appears
    // just after 2400 ms.
    Clock.pass(400 + 1999);
    expect(Stage.line()).toBe('');
    Clock.pass(3);
    expect(Stage.line()).toBe('Line 10');
  });

  test('counts once within 400 ms, and one that came too early does not start them anew', () => {
    Stage.play(0, 1);
    const advance = vi.spyOn(ConvoDisplay, 'advanceConvo').mockReturnValue();
    // The taps fall at 0, 399, 400, 600 and 800 ms. Those at 0, 400 and 800 count, because the
    // wait is measured from the last tap that counted; the one at 399 does not push the next back.
    const heard = [0, 399, 1, 200, 200].map((pause) => {
      Clock.pass(pause);
      Stage.tap();
      return advance.mock.calls.length;
    });
    expect(heard).toEqual([1, 1, 2, 2, 3]);
  });

  // Each press is stopped by a different check in MouseEvents: where it landed, which button was
  // used, and whether the game is in conversation mode.
  test('on a tab icon, with another button or behind a dialog does nothing', () => {
    Stage.play(0, 1);
    byId('journal-link').dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }));
    byId('frame').dispatchEvent(new PointerEvent('pointerdown', { bubbles: true, button: 2 }));
    Modal.alert('Read me.');
    Clock.pass(300);
    Stage.tap();
    Clock.pass(1000);
    expect(Stage.line()).toBe('Line 1');
  });
});

describe('an answer', () => {
  beforeEach(() => {
    Stage.play(0, 3);
    Stage.tap();
  });

  test('cannot be picked before it is seen well', () => {
    Clock.pass(300);
    Stage.tapAnswer('Leave.');
    // A pick takes effect 100 ms after its tap, so 200 ms without a change means that the tap was
    // refused and not merely late.
    Clock.pass(200);
    expect(valueOf('answers')).toBe(0);
    Clock.pass(100);
    Stage.tapAnswer('Leave.');
    Clock.pass(100);
    expect(valueOf('answers')).toBe(1);
  });

  test('is acted on after 100 ms, alone, and brings its line after 500 more', () => {
    Clock.pass(1000);
    Stage.tapAnswer('Ask.');
    Clock.pass(50);
    Stage.tapAnswer('Leave.');
    Clock.pass(50);
    expect(valueOf('answers')).toBe(1);
    expect(Stage.answers()).toEqual([]);
    // The 500 ms start when the answer is acted on, not at the tap, so the line shows just after
    // 600 ms. A line that follows an answer waits for the fade of the picked answer instead of the
    // shorter fade of a line.
    Clock.pass(499);
    expect(Stage.line()).toBe('');
    Clock.pass(2);
    expect(Stage.line()).toBe('Line 1');
  });

  // One missing pixel is tolerated, three are not.
  test('must lie wholly within the box', () => {
    Clock.pass(1000);
    byId('pc-responses-space').style.maxHeight = `${Stage.slots()[0]!.offsetHeight - 3}px`;
    Stage.slots()[0]!.click();
    Clock.pass(200);
    expect(valueOf('answers')).toBe(0);
    byId('pc-responses-space').style.maxHeight = `${Stage.slots()[0]!.offsetHeight - 1}px`;
    Stage.slots()[0]!.click();
    Clock.pass(200);
    expect(valueOf('answers')).toBe(1);
  });

  test('that is cut off comes into view at a tap on it, or on the arrow beside it', async () => {
    Clock.pass(1000);
    const space = byId('pc-responses-space');
    const answers = Stage.slots();
    // With room for 1.8 times the first answer, the two cannot both be in view whole, so each tap
    // has to scroll from one to the other.
    space.style.maxHeight = `${answers[0]!.offsetHeight * 1.8}px`;
    for (const [target, inView] of [
      [answers[1], 'Leave.'],
      [answers[0], 'Ask.'],
      [byId('pc-responses-list'), 'Leave.'],
    ] as const) {
      // The listener is attached before the click, so the end of the scrolling cannot be missed.
      const end = new Promise((resolve) => space.addEventListener('scrollend', resolve, { once: true }));
      target!.click();
      await end;
      const whole = answers.filter((answer) => Utils.isScrolledIntoView(answer, space));
      expect(whole.map((answer) => answer.textContent)).toEqual([inView]);
    }
    Clock.pass(200);
    // A tap that scrolls an answer into view must not pick it too.
    expect(valueOf('answers')).toBe(0);
  });

  test('that is missing is reported and left out', () => {
    const alert = vi.spyOn(SystemAlert, 'show').mockReturnValue();
    const { pc, npc } = first;
    // Answer 0 is taken out while the line still refers to it; the other answer must be offered
    // all the same.
    Stage.open({ ...first, npc, pc: { 2: pc[2] } });
    Stage.play(0, 3);
    Stage.tap();
    Clock.pass(1);
    expect(Stage.answers()).toEqual(['Leave.']);
    expect(alert).toHaveBeenCalledWith("Error: PC node 0 is referenced, but it doesn't exist.");
  });
});

describe('links', () => {
  // A link is a bare line number, or a number followed by conditions that must all hold.
  const links = conversation({
    npc: {
      0: { text: ['Start'], npcLinks: [[1, 'L a > 0', 'G b == 2'], [2, 'L a > 0'], [99, 'G end == 1'], 3] },
      1: { text: ['Both'], npcLinks: [0] },
      2: { text: ['One'], npcLinks: [0] },
      3: { text: ['None'], npcLinks: [[0, 'L a > 0']] },
    },
    pc: {},
  });

  test.each([
    { l: {}, g: {}, leadsTo: 'the end of the module' }, // an exit is taken whatever its conditions
    { l: { a: 1 }, g: { b: 1 }, leadsTo: 'One' },
    { l: { a: 1 }, g: { b: 2 }, leadsTo: 'Both' },
  ])('are tried in order: $l $g leads to $leadsTo', ({ l, g, leadsTo }) => {
    const endWell = vi.spyOn(ModuleFlow, 'endWell').mockReturnValue();
    Stage.open(links);
    Stage.play();
    for (const [name, value] of Object.entries(l)) VariableAction.setVar(name, 'L', value);
    for (const [name, value] of Object.entries(g)) VariableAction.setVar(name, 'G', value);
    Stage.tap();
    Clock.pass(1000);
    expect(endWell.mock.calls.length ? 'the end of the module' : Stage.line()).toBe(leadsTo);
  });

  // The only link needs a above 0, so the search runs out of links without calling up a line.
  test('that are all closed leave the line where it is', () => {
    Stage.open(links);
    Stage.play(0, 3);
    Stage.tap();
    Clock.pass(1000);
    expect(Stage.line()).toBe('None');
  });
});

test('a line that is missing is reported, and the one before it stays', () => {
  const alert = vi.spyOn(SystemAlert, 'show').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  Stage.open({ ...first, pc: { ...first.pc, 2: { text: 'Leave.', npcLink: 50 } } });
  Stage.play(0, 3);
  Stage.tap();
  Clock.pass(1000);
  Stage.tapAnswer('Leave.');
  Clock.pass(1000);
  expect(alert).toHaveBeenCalledWith('Error: NPC node 50 could not be read.');
  expect(Stage.line()).toBe('Line 3');
});

// The snapshot is taken when the line is called up, before its actions raise `lines` from 1 to 2.
// A save therefore holds 1 both during the fade and after it, and replaying the line brings it to
// 2, not 3.
test("a game saved while a line fades in, and loaded, runs that line's actions once", () => {
  Stage.play(0, 0);
  Stage.tap();
  Clock.pass(200);
  const early = GameVars.getSavegameData();
  Clock.pass(1000);
  const late = GameVars.getSavegameData();
  expect(late).toEqual(early);
  expect(valueOf('lines')).toBe(2);
  ModuleLoading.startModule(0, 1, false);
  // The trip through JSON gives the load plain data that shares no objects with the running game.
  GameVars.setLoadgameData(JSON.parse(JSON.stringify(late)));
  expect(valueOf('lines')).toBe(1);
  Clock.pass(3000);
  expect(valueOf('lines')).toBe(2);
});

test('a line that falls due behind an open screen waits for it to close', () => {
  Stage.play(0, 1);
  Stage.tap();
  Clock.pass(100);
  // The mode changes during the line's 400 ms wait. Although that time runs out, neither text nor
  // actions may come until conversation mode is back.
  GameMode.set('20');
  Clock.pass(3000);
  expect(valueOf('lines')).toBe(1);
  GameMode.setConvo();
  Clock.pass(100);
  expect(valueOf('lines')).toBe(2);
  expect(Stage.line()).toBe('Line 3');
});

// The first picture has translated words, for which the scene puts the `below-words` class on the
// notice; the second picture takes it off again.
test('a notice leaves the words in a picture free, and comes down from the top again with the next picture', () => {
  const lines = {
    0: { text: ['Read.'], bckImage: Bg.RAZE_INFERNO_DOOR_ANA_SOLVED_2, npcLinks: [1] },
    1: { text: ['Look.'], bckImage: Bg.HOME_POOR, npcLinks: [0] },
  };
  Stage.open(conversation({ npc: lines, pc: {} }));
  Stage.play();
  InGameMessage.display('Deciphered!');
  const middle = byId('frame').offsetHeight * 0.45;
  expect(byId('in-game-message').getBoundingClientRect().top).toBeGreaterThan(middle);
  Stage.tap();
  Clock.pass(3000);
  expect(byId('in-game-message').getBoundingClientRect().top).toBe(0);
});
