import { Links } from '../../platform/links';

/** How much of its opacity an element must have to take a press. */
const VISIBLE_ENOUGH = 0.92;

/** The element with this id; the page is built before anything asks for it. */
export function byId<T extends HTMLElement = HTMLElement>(id: string): T {
  const element = document.getElementById(id);
  if (!element) throw new Error(`The page has no element "${id}".`);
  return element as T;
}

export function allOfClass(className: string, within: ParentNode = document): HTMLElement[] {
  return [...within.querySelectorAll<HTMLElement>(`.${className}`)];
}

/** One timer tick later, so that an element that was just filled or prepared runs its transition. */
export function nextTick(step: () => void) {
  setTimeout(step, 1);
}

export const Utils = {
  /** Opens the address in the system's browser, outside the game. */
  openLink(url: string) {
    Links.open(url);
  },

  insertFirstChild(parent: Node, newChild: Node) {
    parent.insertBefore(newChild, parent.firstChild);
  },

  removeClassesStartingWith(element: Element, prefix: string) {
    element.classList.remove(...[...element.classList].filter((name) => name.startsWith(prefix)));
  },

  /** The press guard: a press on an element that cannot be seen well goes no further. */
  stopEventsIfNotFullyVisible(event: Event) {
    if (Utils.isElementFullyVisible(event.currentTarget as Element)) return;
    event.stopImmediatePropagation();
    event.preventDefault();
  },

  isElementFullyVisible(el: Element): boolean {
    for (let element: Element | null = el; element && element !== document.body; element = element.parentElement) {
      const { opacity, visibility, display } = getComputedStyle(element);
      if (Number(opacity) < VISIBLE_ENOUGH || visibility === 'hidden' || display === 'none') return false;
    }
    return true;
  },

  /** Whether the element lies wholly inside the visible part of the pane, give or take two pixels. */
  isScrolledIntoView(element: Element, scrollPane: Element): boolean {
    const { top, bottom } = element.getBoundingClientRect();
    const paneTop = scrollPane.getBoundingClientRect().top + scrollPane.clientTop;
    return top - paneTop + 2 > 0 && scrollPane.clientHeight > bottom - paneTop - 2;
  },

  /** Maps x from the interval a..b onto c..d, also beyond its ends; a point gives the middle. */
  mirrorInterval(a: number, b: number, x: number, c: number, d: number): number {
    if (b - a < 0.0001) return (c + d) / 2;
    return ((x - a) * (d - c)) / (b - a) + c;
  },

  timeElapsedFrom: (start: number) => Date.now() - start,

  randomFloat: (min: number, max: number) => min + Math.random() * (max - min),
};
