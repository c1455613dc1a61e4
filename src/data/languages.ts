/** The game's languages by their numbers, which saves and settings keep. */
export const languageCodes = ['en', 'de', 'ru', 'pt', 'it'] as const;
