import { Analytics } from '../../platform/analytics';
import { languageCodes } from '../../data/languages';
import { Tra } from '../../data/tra';
import { Modules } from './modules';
import { byId } from './utils';

const styleClasses = ['english', 'german', 'russian', 'portuguese', 'italian'] as const;

/** The current language and the texts that follow it. */
export const Language = {
  EN: 0,
  DE: 1,
  RU: 2,
  PT: 3,
  IT: 4,
  DEFAULT: 0,
  CURRENT: 0,
  /** The last one asked for; its story may still be on its way. */
  wanted: 0,

  /** Filled by main.ts: the player has chosen a language. */
  choose: (_code: number): void => {},
  /** Filled by main.ts: brings what is on screen over to the language that has just been set. */
  refreshScene: (): void => {},

  /** Lets the player choose; once, when the page is ready. */
  init() {
    byId('language-select').addEventListener('change', () =>
      Language.choose(Language.getLanguageFromString(selector().value)),
    );
  },

  /**
   * Switches the whole game in one step, once the story is there in that language. Where it cannot be had, the old
   * language stays; of two quick choices the later one counts.
   */
  async set(lang: number) {
    const code = languageCodes[lang] ? lang : Language.EN;
    Language.wanted = code;
    selector().value = languageCodes[code]!;
    try {
      await Modules.loadLanguage(code);
    } catch (error) {
      console.warn('The story could not be fetched in that language.', error);
      if (Language.wanted !== code) return;
      Language.wanted = Language.CURRENT;
      selector().value = languageCodes[Language.CURRENT]!;
      return;
    }
    if (Language.wanted === code) switchTo(code);
  },

  getLanguageFromString(string: string): number {
    return Math.max(0, languageCodes.indexOf(string as 'en'));
  },

  getSelectorString(code: number): (typeof languageCodes)[number] {
    return languageCodes[code] ?? 'en';
  },

  /** An interface text in the current language. */
  text(key: keyof typeof Tra): string {
    return Tra[key][Language.CURRENT as 0];
  },

  /** Shows the page's texts of the current language and lets the styles know which it is. */
  updateCss() {
    document.documentElement.lang = Language.getSelectorString(Language.CURRENT); // picks one of each five texts
    for (const element of document.querySelectorAll('.language-specific')) {
      element.classList.remove(...styleClasses);
      if (Language.CURRENT !== Language.EN) element.classList.add(styleClasses[Language.CURRENT]!);
    }
  },
};

function selector(): RadioNodeList {
  return byId<HTMLFormElement>('language-select').elements.namedItem('language') as RadioNodeList;
}

function switchTo(code: number) {
  Language.CURRENT = code;
  Modules.setLanguage(code);
  Language.updateCss();
  Language.refreshScene();
  Analytics.logEvent('set_language', { language: code });
}
