import { mkdtempSync, rmSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';
import { type BrowserContext, type CDPSession, chromium, type Page } from 'playwright';
import { findBrowser } from '../tools/browser.mjs';
import { serve } from '../tools/serve.mjs';

/** The button of the main menu that runs the operation, whatever it says in the player's language. */
export const menuButton = (operation: string) => `#main-menu-buttons [data-press="${operation}"]`;

/** A save from which line follows line for a while, and nothing else changes. */
export const inABook = { module: 4, node: 93 };

/** Somebody who plays the built game on a phone, by touch alone. What the game keeps there outlives its tab. */
export class Player {
  /** Alerts and errors, which a player should never see. */
  readonly alerts: string[] = [];
  page!: Page;
  /** For what no finger can do to a phone, such as filling its storage. */
  devtools!: CDPSession;
  private context!: BrowserContext;
  private browser!: CDPSession;
  private processes: number[] = [];
  /** What the browser knows the installed game by. */
  private icon?: string;
  private readonly phone = mkdtempSync(join(tmpdir(), 'kestrune-'));

  readonly address: string;

  private constructor(private readonly server: Awaited<ReturnType<typeof serve>>) {
    this.address = `http://localhost:${(server.address() as AddressInfo).port}/`;
  }

  /** The phone may hold saves from earlier, by the names of their files. */
  static async create(saves: Record<string, object> = {}, gameFolder?: string): Promise<Player> {
    const player = new Player(await serve(0, { folder: gameFolder }));
    await player.opensGame();
    const files = Object.entries(saves).map(([name, save]) => [`/Documents/${name}`, JSON.stringify(save)]);
    await player.findsFiles(Object.fromEntries(files));
    return player;
  }

  /** From its own icon, once it is installed. The browser looks up only now and then how much room there is. */
  async opensGame({ isFull = false } = {}) {
    this.context = await chromium.launchPersistentContext(this.phone, {
      executablePath: findBrowser(),
      ignoreDefaultArgs: insomnia,
      viewport: { width: 844, height: 390 },
      hasTouch: true,
      isMobile: true,
    });
    this.browser = await this.context.browser()!.newBrowserCDPSession();
    if (isFull) await this.hasRoomFor(1);
    if (this.icon) await this.startsGameIn(await this.opensWindow(this.icon));
    else await this.startsGameIn(this.context.pages()[0]!, this.address);
    const { processInfo } = await this.browser.send('SystemInfo.getProcessInfo');
    this.processes = processInfo.map(({ id }) => id);
  }

  /** How many bytes the phone gives the game; all that it needs unless said. */
  async hasRoomFor(quotaSize?: number) {
    const devtools = await this.context.newCDPSession(this.context.pages()[0]!);
    await devtools.send('Storage.overrideQuotaForOrigin', { origin: this.address, quotaSize });
  }

  private async opensWindow(manifestId: string): Promise<Page> {
    const window = this.context.waitForEvent('page');
    await this.browser.send('PWA.launch', { manifestId });
    return window;
  }

  /** Starts the game once more, in another tab, and gives the one that is hidden now. */
  async opensTab(): Promise<Page> {
    const hidden = this.page;
    await this.startsGameIn(await this.context.newPage(), this.address);
    return hidden;
  }

  /** Brings a tab to the front, and gives the one that is hidden now. */
  async turnsTo(tab: Page): Promise<Page> {
    const hidden = this.page;
    this.page = tab;
    await tab.bringToFront();
    return hidden;
  }

  private async startsGameIn(page: Page, address?: string) {
    this.page = page;
    this.devtools = await this.context.newCDPSession(page);
    await letBeHidden(page);
    page.on('pageerror', (error) => this.alerts.push(String(error)));
    page.on('dialog', (dialog) => {
      this.alerts.push(dialog.message());
      void dialog.accept();
    });
    if (address) await page.goto(address);
    await this.sees('#main-menu-buttons');
  }

  async closesGame() {
    await this.context.close();
  }

  /** The phone ends the browser at once, with all its processes, and asks nobody. */
  async losesBrowser() {
    const closed = this.context.waitForEvent('close');
    for (const id of this.processes) process.kill(id, 'SIGKILL');
    await closed;
  }

  /** What the game has put into a folder such as "/Documents/". */
  files(folder: string): Promise<string[]> {
    return this.page.evaluate(readFiles, folder);
  }

  /** Texts that alone lie in the game's folders at its next start, by their paths there. */
  async findsFiles(files: Record<string, string>) {
    await this.page.goto(`${this.address}resources/icons/icon-192.png`); // the game saves what is played as it is left
    await this.page.evaluate(keepFiles, files);
    await this.page.goto(this.address);
  }

  /** Waits until the whole game lies on the phone. */
  async hasFetchedGame() {
    await this.sees('#main-menu-buttons');
    while (!(await this.page.evaluate(holdsEveryChapter))) await this.page.waitForTimeout(200);
  }

  /** Waits until the phone holds the words of the story, and what every player needs. */
  async hasFetchedWords() {
    await this.page.waitForFunction(() => !!navigator.serviceWorker.controller);
  }

  pressesBack = () => this.page.evaluate(() => history.back());

  /** Accepts the browser's offer to put the game beside the phone's other apps. */
  async installs() {
    const { appId } = await this.devtools.send('Page.getAppId');
    const manifestId = appId!;
    await this.devtools.send('PWA.install', { manifestId });
    await this.browser.send('PWA.changeAppUserSettings', { manifestId, displayMode: 'standalone' });
    this.icon = manifestId;
  }

  /** Whether another version lies on the phone and waits for the next start. */
  hasNewVersion(): Promise<boolean> {
    return this.page.evaluate(async () => !!(await navigator.serviceWorker.getRegistration())?.waiting);
  }

  /** No network any more. */
  unplugs() {
    this.server.close();
    this.server.closeAllConnections();
  }

  async leaves() {
    await this.closesGame();
    this.unplugs();
    rmSync(this.phone, { recursive: true, force: true });
  }

  /** Taps what the selector finds once it has faded in, for what is faint takes no press. */
  async taps(selector: string) {
    const target = this.find(selector);
    await target.waitFor();
    await target.evaluate(async (element) => {
      for (let e: Element | null = element; e; e = e.parentElement) {
        const fades = e.getAnimations().filter(({ effect }) => effect?.getComputedTiming().endTime !== Infinity);
        await Promise.allSettled(fades.map(({ finished }) => finished));
      }
    });
    await target.tap();
  }

  /** Goes on with the newest save. */
  async continues() {
    await this.taps(menuButton('playButtonClick'));
    await this.taps(menuButton('loadContinueSave'));
    await this.sees('#convo-space:not(.hidden)');
  }

  async saves() {
    await this.taps('#options-link');
    await this.taps('#save-link');
  }

  /** Taps the scene until the next line stands there. */
  async readsOn() {
    const before = await this.line();
    while ((await this.line()) === before) {
      await this.page.touchscreen.tap(300, 100);
      await this.page.waitForTimeout(300);
    }
  }

  line = () => this.page.locator('#npc-line-content').innerHTML();

  async sees(selector: string) {
    await this.find(selector).waitFor();
  }

  /** All that the current line shows and sounds like. */
  scene() {
    return this.page.evaluate(() => {
      const find = (selector: string) => [...document.querySelectorAll<HTMLElement>(selector)];
      return {
        words: find('#speaker-name, #npc-line-content').map(({ innerHTML }) => innerHTML),
        pictures: find('.bg-layer:not(.bg-tran-clone)').map(({ style }) => style.backgroundImage),
        figures: find('#char-model-space .char-picture').map(({ style }) => style.backgroundImage),
        isGray: find('.grayscale').length > 0,
        // The query only tells that the track had to be taken up again.
        music: find('#music').map((element) =>
          (element as HTMLAudioElement).currentSrc.replace(location.href, '').replace(/\?.*/, ''),
        ),
        journal: find('#journal-links li').map(({ innerHTML }) => innerHTML),
      };
    });
  }

  /** The scene, what stands where on the screen, notices aside, and how loud the music is. */
  async everything() {
    const places = await this.page.evaluate(() =>
      [...document.querySelectorAll('#frame :not(#img-loader, #img-loader *, #in-game-message, #in-game-message *)')]
        .filter((element) => element.checkVisibility({ opacityProperty: true, visibilityProperty: true }))
        .map((element) => {
          const { x, y, width, height } = element.getBoundingClientRect();
          return `${element.id || element.classList[0]} ${[x, y, width, height].map(Math.round).join(' ')}`;
        }),
    );
    const volume = await this.page.evaluate(() => {
      const music = document.getElementById('music') as HTMLAudioElement;
      return music.paused ? 0 : music.volume;
    });
    return { ...(await this.scene()), places, volume };
  }

  /** What there is once nothing loads, moves or changes any more. */
  async everythingAtRest() {
    let seen = await this.everything();
    for (let checks = 0; checks < 6; checks++) {
      await this.page.waitForTimeout(100);
      const now = await this.everything();
      if (!isDeepStrictEqual(now, seen) || (await this.page.evaluate(isBusy))) checks = 0;
      seen = now;
    }
    return seen;
  }

  /** Turns to something else for so many milliseconds. */
  async looksAway(time: number) {
    const other = await this.context.newPage();
    await this.page.waitForFunction(() => document.hidden, undefined, { polling: 10 });
    await sleep(time);
    await other.close();
    await this.page.bringToFront();
  }

  private find = (selector: string) => this.page.locator(selector).filter({ visible: true }).first();
}

/** With these, Playwright keeps hidden pages as awake as the one in front. No phone does. */
const insomnia = [
  '--disable-background-timer-throttling',
  '--disable-backgrounding-occluded-windows',
  '--disable-renderer-backgrounding',
];

/** Playwright makes every page believe that it is in front. It has no option for that, and only its own session can end it. */
async function letBeHidden(page: Page) {
  // oxlint-disable-next-line no-explicit-any, no-underscore-dangle
  const session = (page as any)._connection.toImpl(page).delegate._mainFrameSession._client;
  await session.send('Emulation.setFocusEmulationEnabled', { enabled: false });
}

/** Runs in the page. */
async function holdsEveryChapter(): Promise<boolean> {
  const chapters = [...document.querySelectorAll('.chapter-slot')].map((_, i) => `whole-chapter-${i + 1}`);
  return (await Promise.all(chapters.map((seal) => caches.match(seal)))).every(Boolean);
}

/** Runs in the page. What moves for ever, such as the light of a torch, does not count. */
function isBusy(): boolean {
  const moving = document.getAnimations().filter(({ playState }) => playState === 'running');
  const isChanging = moving.some(({ effect }) => effect?.getComputedTiming().endTime !== Infinity);
  return isChanging || !!document.querySelector('#loading-screen:not(.hidden)');
}

/** Runs in the page, and leaves the files as the game would. */
function keepFiles(files: Record<string, string>) {
  localStorage.clear();
  return new Promise<void>((resolve) => {
    const opening = indexedDB.open('kestrune');
    opening.addEventListener('success', () => {
      const transaction = opening.result.transaction('files', 'readwrite');
      transaction.objectStore('files').clear();
      for (const [path, text] of Object.entries(files)) transaction.objectStore('files').put(text, path);
      transaction.addEventListener('complete', () => resolve());
    });
  });
}

/** Runs in the page. */
function readFiles(folder: string) {
  return new Promise<string[]>((resolve) => {
    const opening = indexedDB.open('kestrune');
    opening.addEventListener('success', () => {
      const files = opening.result.transaction('files').objectStore('files');
      const reading = files.getAll(IDBKeyRange.bound(folder, `${folder}\uffff`));
      reading.addEventListener('success', () => resolve(reading.result));
    });
  });
}
