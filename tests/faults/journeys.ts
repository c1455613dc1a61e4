import { menuButton, type Player } from '../player';

/** What a finger does; where it stays on the glass, it gives what lifts it. */
type Step = (player: Player) => Promise<void | (() => Promise<unknown>)>;

export interface Journey {
  /** Where it begins. */
  save: object;
  /** What the player does, by what comes of it. Each step begins when the last one's scene stands. */
  steps: Record<string, Step>;
}

const tap =
  (selector: string): Step =>
  (player) =>
    player.taps(selector);
const tapScene: Step = ({ page }) => page.touchscreen.tap(60, 100);
const pickUpLetter: Step = async ({ page, devtools }) => {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints });
  const { x, y } = (await page.locator('.anagram-start .anagram-letter').first().boundingBox())!;
  await touch('touchStart', { x: x + 10, y: y + 10 });
  await touch('touchMove', { x: x + 40, y: y + 60 });
  return () => touch('touchEnd');
};

/** Two ways through the story, on which everything happens that can happen between two lines. */
export const journeys: Journey[] = [
  {
    save: { module: 1, node: 50, bg: 'd', music: 'DT' },
    steps: {
      'the menu offers to go on': tap(menuButton('playButtonClick')),
      'a module starts': tap(menuButton('loadContinueSave')),
      'the next module starts': tapScene,
      'things can be looked at': tapScene,
      'one is looked at': tap('#orchids-garden [data-var="exploreTrees"]'),
      'the log opens': tap('#log-link'),
      'the log closes': tap('#tabs-return-link'),
    },
  },
  {
    save: { module: 10, node: 29, bg: '3', music: 'U', char: [['CF', 'Y']] },
    steps: {
      'the menu offers to go on': tap(menuButton('playButtonClick')),
      'a module starts': tap(menuButton('loadContinueSave')),
      'letters are in disorder': tapScene,
      'one is picked up and let go': pickUpLetter,
      'giving up has to be confirmed': tap('#anagram-giveup-button'),
      'the demon waits': tap('#modal-confirm .ok'),
      'there are answers': tapScene,
      'one is given': tap('.pc-response'),
    },
  },
];
