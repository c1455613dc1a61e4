/*
 * Keeps the speaker names of the story in all languages and derives from them a flat list that
 * leads from a shown name to its colour class. The English name is the key of a label, and the
 * other languages stand in its value. The list takes the class out of each label first, so that
 * only names remain to be gathered, and a Set merges spellings that languages share. Bright thus
 * gives two entries, "Bright" and "Брайт", both with sn-bright, while "Crying Woman" gives five. A
 * label without a class, such as Mob, adds nothing to the list.
 */
import type { Tongue } from './records';

/**
 * English is missing here because it is the key in labels. The Record makes each tongue
 * compulsory: a label that lacks one, or a new member of Tongue that the labels don't have yet,
 * stops the type check at `satisfies`. The class is checked for its prefix alone, so a misspelt
 * sn-orchd would compile; the test of the catalogues finds it by looking for the rule in the style
 * sheet. Labels may share a class, as Orchid, "Crying Woman" and "Orchid's Letter" do, but two
 * coloured labels may not share a name in any language, or the same test fails.
 */
type Speaker = Record<Tongue, string> & {
  /** Colours his name in every language; src/screens/convo.css says how. Without one he has the colour of passers-by. */
  cssClass?: `sn-${string}`;
};

/** Speakers as English lines name them, and their names in the other languages. */
// prettier-ignore
export const labels = {
  Bright: { de: 'Bright', ru: 'Брайт', pt: 'Bright', it: 'Bright', cssClass: 'sn-bright' },
  'Crying Woman': { de: 'Weinende Frau', ru: 'Плачущая женщина', pt: 'Mulher a Chorar', it: 'Donna in Lacrime', cssClass: 'sn-orchid' },
  "Orchid's Letter": { de: 'Orchids Brief', ru: 'Письмо Орхидеи', pt: 'Carta de Orchid', it: 'Lettera di Orchid', cssClass: 'sn-orchid' },
  Orchid: { de: 'Orchid', ru: 'Орхидея', pt: 'Orchid', it: 'Orchid', cssClass: 'sn-orchid' },
  Mother: { de: 'Mutter', ru: 'Мать', pt: 'Mãe', it: 'Madre', cssClass: 'sn-mom' },
  Mark: { de: 'Mark', ru: 'Марк', pt: 'Mark', it: 'Mark', cssClass: 'sn-mark' },
  Flora: { de: 'Flora', ru: 'Флора', pt: 'Flora', it: 'Flora', cssClass: 'sn-flora' },
  Sign: { de: 'Schild', ru: 'Вывеска', pt: 'Placa', it: 'Cartello', cssClass: 'sn-sign' },
  'Tall Woman': { de: 'Große Frau', ru: 'Высокая дама', pt: 'Mulher Alta', it: 'Donna Alta', cssClass: 'sn-chance' },
  Chance: { de: 'Chance', ru: 'Шанс', pt: 'Chance', it: 'Chance', cssClass: 'sn-chance' },
  Boy: { de: 'Junge', ru: 'Мальчик', pt: 'Rapaz', it: 'Ragazzino', cssClass: 'sn-pebble' },
  Pebble: { de: 'Pebble', ru: 'Гравик', pt: 'Pebble', it: 'Pebble', cssClass: 'sn-pebble' },
  'Rich Girl': { de: 'Reiches Mädchen', ru: 'Богатая девушка', pt: 'Rapariga Rica', it: 'Ragazza Benestante', cssClass: 'sn-ari' },
  Ari: { de: 'Ari', ru: 'Ари', pt: 'Ari', it: 'Ari', cssClass: 'sn-ari' },
  'On The Demonspawn': { de: 'Über den Demonspawn', ru: 'О демонических порождениях', pt: 'Sobre Os Demonspawn', it: 'Sul Demonspawn', cssClass: 'sn-book-dspawn' },
  'Patched Old Man': { de: 'Alter Mann mit Holzbein', ru: 'Хромоногий старик', pt: 'Velhote', it: 'Vecchio Rattrappito', cssClass: 'sn-aristo' },
  'Old Cultist': { de: 'Alter Kultist', ru: 'Старый культист', pt: 'Velho Cultista', it: 'Vecchio Cultista', cssClass: 'sn-aristo' },
  'Lord Second': { de: 'Lord Second', ru: 'Лорд Сэконд', pt: 'Lorde Segundo', it: 'Lord Secondo', cssClass: 'sn-second' },
  "Lord Second's Letter": { de: 'Lord Seconds Brief', ru: 'Письмо лорда Сэконда', pt: 'Carta de Lorde Segundo', it: 'Lettera di Lord Secondo', cssClass: 'sn-second' },
  Guard: { de: 'Wache', ru: 'Стражник', pt: 'Guarda', it: 'Guardia', cssClass: 'sn-guard' },
  'Demon Child': { de: 'Dämonenkind', ru: 'Демонёнок', pt: 'Criança Demoníaca', it: 'Bambino Demoniaco', cssClass: 'sn-raze' },
  '???': { de: '???', ru: '???', pt: '???', it: '???', cssClass: 'sn-raze' },
  Amulet: { de: 'Amulett', ru: 'Амулет', pt: 'Amuleto', it: 'Amuleto', cssClass: 'sn-raze' },
  Raze: { de: 'Raze', ru: 'Рейз', pt: 'Raze', it: 'Raze', cssClass: 'sn-raze' },
  Demonspawn: { de: 'Demonspawn', ru: 'Демоническое порождение', pt: 'Demonspawn', it: 'Demonspawn', cssClass: 'sn-raze' },
  'Prison Guard': { de: 'Gefängniswärter', ru: 'Тюремщик', pt: 'Guarda Prisional', it: 'Carceriere', cssClass: 'sn-bold' },
  Stranger: { de: 'Fremder', ru: 'Незнакомец', pt: 'Desconhecido', it: 'Straniero', cssClass: 'sn-brash' },
  'Tall Knight': { de: 'Großer Ritter', ru: 'Высокий рыцарь', pt: 'Cavaleiro Alto', it: 'Cavaliere Alto', cssClass: 'sn-brash' },
  'Sir Brash': { de: 'Sir Brash', ru: 'Сэр Браш', pt: 'Sir Brash', it: 'Sir Brash', cssClass: 'sn-brash' },
  Agent: { de: 'Agentin', ru: 'Женщина', pt: 'Agente', it: 'Agente', cssClass: 'sn-rose' },
  'Rose Jayden': { de: 'Rose Jayden', ru: 'Роза Джейден', pt: 'Rose Jayden', it: 'Rose Jayden', cssClass: 'sn-rose' },
  Archer: { de: 'Bogenschütze', ru: 'Лучник', pt: 'Arqueiro', it: 'Arciere', cssClass: 'sn-fisher' },
  Fisher: { de: 'Fisher', ru: 'Илька', pt: 'Fisher', it: 'Fisher', cssClass: 'sn-fisher' },
  Jasper: { de: 'Jasper', ru: 'Яспис', pt: 'Jasper', it: 'Jasper', cssClass: 'sn-jasper' },
  'Short Knight': { de: 'Kleiner Ritter', ru: 'Низкий рыцарь', pt: 'Cavaleiro Baixo', it: 'Cavaliere Basso', cssClass: 'sn-jarlan' },
  'Sir Jarlan': { de: 'Sir Jarlan', ru: 'Сэр Чанлан', pt: 'Sir Jarlan', it: 'Sir Jarlan', cssClass: 'sn-jarlan' },
  Tunes: { de: 'Tunes', ru: 'Лад', pt: 'Tunes', it: 'Tunes', cssClass: 'sn-tunes' },
  Witch: { de: 'Hexe', ru: 'Ведьма', pt: 'Bruxa', it: 'Strega', cssClass: 'sn-rivera' },
  Rivera: { de: 'Rivera', ru: 'Ривера', pt: 'Rivera', it: 'Rivera', cssClass: 'sn-rivera' },
  "Rivera's Journal": { de: 'Riveras Forschungsbuch', ru: 'Журнал Риверы', pt: 'Diário de Rivera', it: 'Diario di Rivera', cssClass: 'sn-rivera' },
  Apparition: { de: 'Erscheinung', ru: 'Призрак', pt: 'Aparição', it: 'Apparizione', cssClass: 'sn-apparition' },
  Rynn: { de: 'Rynn', ru: 'Рин', pt: 'Rynn', it: 'Rynn', cssClass: 'sn-rynn' },
  "S'yke": { de: "S'yke", ru: 'С’ик', pt: "S'yke", it: "S'yke", cssClass: 'sn-syke' },

  // People met only in passing.
  Mob: { de: 'Menge', ru: 'Толпа', pt: 'Multidão', it: 'Folla' },
  Soldier: { de: 'Soldat', ru: 'Солдат', pt: 'Soldado', it: 'Soldato' },
  Voice: { de: 'Stimme', ru: 'Голос', pt: 'Voz', it: 'Voce' },
  Man: { de: 'Mann', ru: 'Мужчина', pt: 'Homem', it: 'Uomo' },
  Woman: { de: 'Frau', ru: 'Женщина', pt: 'Mulher', it: 'Donna' },
} satisfies Record<string, Speaker>;

/** Every label that has a colour, written exactly as it is shown. */
export const NAMES_AND_CLASSES = Object.entries<Speaker>(labels).flatMap(([english, { cssClass, ...names }]) =>
  cssClass ? [...new Set([english, ...Object.values(names)])].map((name) => ({ name, cssClass })) : [],
);
