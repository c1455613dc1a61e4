import type { Tongue } from '../../data/records';

/** A line on the door of the ritual chamber: as it floats there, and as it opens the door. */
type Riddle = [scrambled: string, solution: string];

/** Both lines of it in each language. The pictures of the door show them. */
export const passphrase: Record<'en' | Tongue, readonly [Riddle, Riddle]> = {
  en: [
    ['cousin eye pour or', 'your precious one'],
    ['his timber gin', 'bright is mine'],
  ],
  de: [
    ['des kartei oben', 'deine kostbare'],
    ['herr gibt im tor geh', 'bright gehoert mir'],
  ],
  ru: [
    ['цветная гора яд он', 'твоя драгоценная'],
    ['бой терять рампе', 'брайт теперь моя'],
  ],
  pt: [
    ['queda rua tia', 'a tua querida'],
    ['é brigam h tin h', 'bright é minha'],
  ],
  it: [
    ['spazi alt aureo', 'la tua preziosa'],
    ['laghi tè ombrosi', 'bright è solo mia'],
  ],
};
