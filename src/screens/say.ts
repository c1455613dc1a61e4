/** A text of the page in its five languages; the styles show the current one. */
export function say(en: string, de: string, ru: string, pt: string, it: string): string {
  const texts = { en, de, ru, pt, it };
  return Object.entries(texts)
    .map(([language, text]) => `<span class="lang-${language}">${text}</span>`)
    .join('');
}
