/** Speakers as English lines name them, and their names in the other languages. */
export const labels = {
  Mother: { de: 'Mutter', ru: 'Мать', pt: 'Mãe', it: 'Madre' },
  Mark: { de: 'Mark', ru: 'Марк', pt: 'Mark', it: 'Mark' },
};
