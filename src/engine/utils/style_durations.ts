type Property = 'transition' | 'animation';

/**
 * Reads how long transitions and animations take from the style rules, which own these times. They are written in
 * seconds, in the `transition` or `animation` shorthand of an unnested rule.
 */
export const StyleDurations = {
  getOpacityTransitionDurationMs: (selector: string) => getDurationMs(selector, 'transition', 'opacity'),
  getTransformTransitionDurationMs: (selector: string) => getDurationMs(selector, 'transition', 'transform'),
  getAnimationDurationMs: (selector: string) => getDurationMs(selector, 'animation', ''),
};

function getDurationMs(selector: string, property: Property, keyword: string): number {
  const value = findValue(selector, property);
  if (!value?.includes(keyword)) {
    console.warn(`Rule '${property}' containing keyword '${keyword}' not found for selector '${selector}'.`);
    return 0;
  }
  const seconds = /\d+\.?\d*|\.\d+/.exec(value)?.[0];
  if (!seconds) console.warn(`Duration not found for rule '${property}', selector '${selector}'.`);
  return Math.round(Number(seconds ?? 0) * 1000);
}

function findValue(selector: string, property: Property): string | undefined {
  for (const sheet of document.styleSheets) {
    for (const rule of readableRules(sheet)) {
      if (!(rule instanceof CSSStyleRule)) continue;
      const value = rule.style.getPropertyValue(property);
      if (value && rule.selectorText.split(',').some((key) => key.trim() === selector)) return value;
    }
  }
}

function readableRules(sheet: CSSStyleSheet): Iterable<CSSRule> {
  try {
    return sheet.cssRules;
  } catch {
    return []; // a browser extension's sheet, for instance
  }
}
