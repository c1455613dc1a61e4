/*
 * Plays the letter game in a real browser, with touches and mouse events sent at the level of the
 * device. The tests open a game, drag letters by their screen positions, and judge the result by
 * where the letters are seen, by the variables left for the story and by whether the conversation
 * goes on. Page, mode and variables are set up anew before each test, while the spy on the
 * conversation serves them all and is only cleared. Each drag has to be awaited, since its phases
 * are separate messages to the browser.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { cdp, page } from 'vitest/browser';
import { buildPage } from '../../screens/page';
import { ConvoDisplay } from '../convo/convo_display';
import { GameVars } from '../convo/game_vars';
import { StyleSettings } from '../layout/style_settings';
import { GameMode } from '../utils/game_mode';
import { Modal } from '../utils/modal';
import { allOfClass, byId } from '../utils/utils';
import { Anagram } from './anagram';

type Point = { x: number; y: number };

/** Real presses, moves and releases, as the browser gets them from the device. */
const hands = {
  async finger(phase: 'Start' | 'Move' | 'End', { x, y }: Point) {
    // The protocol wants an empty list of touch points when a touch ends.
    await send('Input.dispatchTouchEvent', { type: `touch${phase}`, touchPoints: phase === 'End' ? [] : [{ x, y }] });
  },
  async mouse(phase: 'Start' | 'Move' | 'End', { x, y }: Point) {
    const type = { Start: 'mousePressed', Move: 'mouseMoved', End: 'mouseReleased' }[phase];
    await send('Input.dispatchMouseEvent', { type, x, y, button: 'left', buttons: 1, clickCount: 1 });
  },
};

const send = (method: string, params: object) =>
  (cdp() as unknown as { send(method: string, params: object): Promise<void> }).send(method, params);

/** The middle of an element, as the window around the test's frame sees it. */
function middle(element: Element): Point {
  // The tests run inside a frame, but input is aimed at the window around it, so the frame's
  // offset is added. With the frame at x 100, a cell at x 20 that is 40 wide has its middle at
  // 140.
  const frame = window.frameElement!.getBoundingClientRect();
  const { x, y, width, height } = element.getBoundingClientRect();
  return { x: frame.x + x + width / 2, y: frame.y + y + height / 2 };
}

async function drag(letter: Element, to: Point, hand = hands.finger) {
  const from = middle(letter);
  await hand('Start', from);
  await hand('Move', { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 });
  await hand('Move', to);
  await hand('End', to);
  // Brings running glides to their end at once, so that a reading taken next finds the letters at
  // rest.
  for (const { element } of Anagram.letters) for (const glide of element.getAnimations()) glide.finish();
}

/**
 * Takes the first match that is still at home, so asking for 'e' twice gives two different letters
 * when the first has been placed meanwhile. It throws if none is left.
 */
const letter = (character: string) =>
  Anagram.letters.find((candidate) => candidate.character === character && candidate.place === undefined)!.element;
/**
 * The index counts spaces and punctuation too, just as a letter's place does.
 */
const slot = (i: number) => allOfClass('anagram-solution')[0]!.children[i]!;

const placed = (i: number) => Anagram.letters.find(({ place }) => place === i)!.element;

async function put(character: string, i: number, hand = hands.finger) {
  await drag(letter(character), middle(slot(i)), hand);
}

/** What the solution row reads, going by where the letters are seen. */
function reading(): string {
  // Compares positions on the screen rather than the stored places, so a letter moved by a wrong
  // distance shows up as a gap. Two letters on one cell would read as 'a+b'. Fixed characters read
  // as '_', because they are not among the game's letters.
  return [...allOfClass('anagram-solution')[0]!.children]
    .map((place) => {
      const { x, y } = middle(place);
      const here = Anagram.letters.filter(({ element }) => {
        const seen = middle(element);
        return Math.abs(seen.x - x) < 0.1 && Math.abs(seen.y - y) < 1;
      });
      return here.map(({ character }) => character).join('+') || '_';
    })
    .join('');
}

const advanceConvo = vi.spyOn(ConvoDisplay, 'advanceConvo').mockReturnValue();
/**
 * Gives undefined for a variable that was never set, which differs from 0 for a game not solved.
 */
const solved = (name: string) => GameVars.locals.find((variable) => variable.name === name)?.value;

beforeEach(async () => {
  await page.viewport(844, 390);
  buildPage();
  Modal.init();
  Anagram.init();
  StyleSettings.init();
  byId('main-menu-dim').remove();
  GameVars.locals = [];
  GameMode.setConvo();
  advanceConvo.mockClear();
});

// The next test changes the viewport before it builds its page, and this handler must not answer
// that with the old page.
afterEach(() => window.removeEventListener('resize', StyleSettings.resizeAll));

async function start(...game: Parameters<typeof Anagram.start>) {
  Anagram.start(...game);
  // The game is unhidden a tick after it is opened, and its letters cannot be grabbed before.
  await expect.poll(() => byId('anagram-main').className).not.toContain('hidden');
}

describe.each(Object.entries(hands))('with a %s', (_, hand) => {
  test('letters are put into place, change places, go home, and make sense in the end', async () => {
    await start('er bed!', 'beder', null, true);
    await put('b', 1, hand);
    await put('d', 2, hand);
    expect(reading()).toBe('_bd__');
    // This 'e' comes from the start row and has no place to give in exchange, so 'b' loses its
    // own.
    await put('e', 1, hand);
    expect(reading(), 'b goes home').toBe('_ed__');
    await drag(placed(1), middle(slot(2)), hand);
    expect(reading(), 'they change places').toBe('_de__');
    await drag(placed(1), { x: 5, y: 300 }, hand);
    expect(reading(), 'let go anywhere else, it glides back').toBe('_de__');

    // The row still reads '_de__', so the next 'e' sends 'd' home, and 'd' in turn sends home the
    // 'e' in slot 2.
    await put('b', 0, hand);
    await put('e', 1, hand);
    await put('d', 2, hand);
    await put('e', 3, hand);
    expect(solved('AnagramSolved')).toBe(0);
    await put('r', 4, hand);
    // The variable is set with the last drop, whereas the conversation goes on only after the
    // pause for success, hence the polling below.
    expect(solved('AnagramSolved')).toBe(1);
    await expect.poll(() => advanceConvo).toHaveBeenCalledOnce();
    expect(GameMode.isConvo()).toBe(true);
    await expect.poll(() => byId('anagram-main').className).toContain('hidden');
  });
});

// The catch reaches about half a cell in either direction: 0.45 is inside, 0.55 outside.
test.each([
  [0.45, 0.1, 'ab'],
  [0.1, 0.45, 'ab'],
  [0.55, 0.1, 'a_'],
  [0.1, 0.55, 'a_'],
])('a letter let go %f of a cell beside and %f above its slot', async (beside, above, result) => {
  await start('abc', 'abc', null, true);
  await put('a', 0);
  const { x, y } = middle(slot(1));
  const { offsetWidth, offsetHeight } = slot(1) as HTMLElement;
  await drag(letter('b'), { x: x + beside * offsetWidth, y: y - above * offsetHeight });
  // Only the first two slots count here, since the letter was let go on the side of the third.
  expect(reading().slice(0, 2)).toBe(result);
});

test('a turned phone leaves every placed letter on its slot, and long rows on one line', async () => {
  await start('twenty letters in a row', 'letters, in a row twenty', Anagram.SKIN_BLUE, true);
  await put('l', 0);
  await put('w', 15);
  await put('y', 23);
  const before = reading();
  // Makes sure that the letters really are on their slots, or the comparisons below could agree on
  // an empty row.
  expect(before).toMatch(/^l.*w.*y$/);
  for (const [width, height] of [
    [390, 844],
    [1280, 720],
    [600, 450],
  ] as const) {
    await page.viewport(width, height);
    // Waits until the layout has taken in the new size, as positions read earlier would be the old
    // ones.
    await expect.poll(() => StyleSettings.frameW).toBe(width);
    expect(reading()).toBe(before);
    for (const row of allOfClass('anagram-start')) expect(row.scrollWidth).toBeLessThanOrEqual(width);
  }
});

test('a reset sends every letter home', async () => {
  await start('ab', 'ba', null, true);
  await put('a', 1);
  byId('anagram-reset-button').click();
  await expect.poll(() => reading()).toBe('__');
  // The rebuilt letters take no presses until the row has come back, so the next drag has to wait
  // for that.
  await expect.poll(() => getComputedStyle(allOfClass('anagram-start')[0]!).pointerEvents).toBe('auto');
  await put('b', 0);
  expect(reading()).toBe('b_');
});

test('giving up asks first; then the conversation goes on without the meaning', async () => {
  await start('ab', 'ba', null, true);
  const dialog = byId('modal-confirm');
  byId('anagram-giveup-button').click();
  dialog.querySelector<HTMLElement>('.cancel')!.click();
  expect(GameMode.is(GameMode.ANAGRAM)).toBe(true);
  byId('anagram-giveup-button').click();
  dialog.querySelector<HTMLElement>('.ok')!.click();
  // Confirming ends the game in the same call, so nothing is polled here. The 0 is the one written
  // at the start.
  expect([GameMode.isConvo(), solved('AnagramSolved'), advanceConvo.mock.calls.length]).toEqual([true, 0, 1]);
});

test('the portal opens with five of its symbols, once no screen covers the game', async () => {
  Anagram.startPortalGame();
  await expect.poll(() => byId('anagram-main').className).not.toContain('hidden');
  const [signs, stones, notice] = ['frame', 'anagram-letters-wrapper', 'in-game-message'].map((id) =>
    byId(id).getBoundingClientRect(),
  );
  expect(stones!.top).toBeGreaterThan(signs!.height * 0.17); // so far down reach the signs in the picture
  expect(notice!.top).toBeGreaterThan(stones!.bottom);
  for (const [i, symbol] of [...'35678'].entries()) await put(symbol, i);
  // The portal reports through its own variable and leaves the other one unset.
  expect([solved('PortalSolved'), solved('AnagramSolved')]).toEqual([1, undefined]);
  // Leaves the game's mode during the pause for success. After 800 ms the 500 ms are long over,
  // yet the conversation must wait until the mode is back.
  GameMode.set(GameMode.OPTIONS);
  await new Promise((resolve) => setTimeout(resolve, 800));
  expect(advanceConvo).not.toHaveBeenCalled();
  GameMode.setPortal();
  await expect.poll(() => advanceConvo).toHaveBeenCalledOnce();
});
