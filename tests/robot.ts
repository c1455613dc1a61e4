/**
 * A script that plays on for ever in the page before whose own scripts it is put: it takes whatever comes, taps as soon as
 * the game may take it, and looks into a tab now and then. Time passes faster there by the given factor.
 */
export const robot = (speed: number) => `{
  const __name = (step) => step; // what runs the tests names functions with it
  (${playAlone})(${speed});
}`;

function playAlone(speed: number) {
  const { setTimeout, setInterval, performance, Date } = window;
  const [clock, date] = [performance.now.bind(performance), Date.now];
  const start = date();
  const hurry =
    (timer: (step: () => void, ms: number) => unknown) =>
    (step: () => void, ms = 0) =>
      timer(step, ms / speed);
  Object.assign(window, { setTimeout: hurry(setTimeout), setInterval: hurry(setInterval) });
  performance.now = () => clock() * speed;
  Date.now = () => start + (date() - start) * speed;

  const wishes = [
    '.modal-dialog .ok',
    '#credits-screen .close-x',
    '#tabs-return-link',
    '.chapter-picture',
    '#main-menu-buttons [data-press="chapters"]',
    '#main-menu-buttons [data-press="playButtonClick"]',
    '#anagram-giveup-button',
    '.exploration-object',
    '.pc-response',
    '#frame',
  ];
  const canBeTapped = (element: Element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  };
  const find = (selector: string) => [...document.querySelectorAll<HTMLElement>(selector)].filter(canBeTapped);
  const tap = () => {
    const isCurious = Math.random() < 0.02;
    const choice = (isCurious ? ['.tab-link'] : wishes).map(find).find((elements) => elements.length) ?? [];
    const element = choice[Math.floor(Math.random() * choice.length)];
    element?.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }));
    element?.click();
  };
  setInterval(tap, 200 / speed);
}
