import { Tra } from '../../data/tra';

const selectorStrings = ['en', 'de', 'ru', 'pt', 'it'] as const;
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

  getLanguageFromString(string: string): number {
    return Math.max(0, selectorStrings.indexOf(string as 'en'));
  },

  getSelectorString(code: number): (typeof selectorStrings)[number] {
    return selectorStrings[code] ?? 'en';
  },

  /** An interface text in the current language. */
  text(key: keyof typeof Tra): string {
    return Tra[key][Language.CURRENT as 0] ?? Tra[key][Language.EN];
  },

  /** Shows the page's texts of the current language and lets the styles know which it is. */
  updateCss() {
    const code = styleClasses[Language.CURRENT] ? Language.CURRENT : Language.EN;
    document.body.dataset.language = Language.getSelectorString(code); // picks the visible one of each five texts
    for (const element of document.querySelectorAll('.language-specific')) {
      element.classList.remove(...styleClasses);
      if (code !== Language.EN) element.classList.add(styleClasses[code]!);
    }
  },
};
