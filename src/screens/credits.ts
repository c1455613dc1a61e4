/*
 * Builds the credits screen from the makers' data, once, when the module loads. A list of works
 * names who did which part; from it comes the set of people, and each person gets a section with
 * their share of every work. Sections for links, music, icons and thanks follow, and all are
 * joined into one string. The constants build on each other, so their order matters, while the
 * functions at the end can be called from anywhere.
 */
import { makers } from '../data/makers';
import { GameMode } from '../engine/utils/game_mode';
import { say } from './say';

const { links, names } = makers;
/**
 * This and the next serve twice, as the name of a work and as the heading of the section with its
 * licence.
 */
const music = say('Music', 'Musik', 'Музыка', 'Música', 'Music');
const icons = say('UI Icons', 'UI Icons', 'Пиктограммы пользовательского интерфейса', 'Ícones de UI', 'UI Icons');

const tracks = [
  'A Singular Perversion',
  'Air Prelude',
  'Ambush',
  'Arcadia',
  'Blue Feather',
  'Crisis',
  'Dark Fog',
  'Dark Times',
  'Earth Prelude',
  'Evening Fall (Harp)',
  'For the Fallen',
  'Frost Waltz',
  'Halls of the Undead',
  'Ice Demon',
  'Inner Sanctum',
  'Lasting Hope',
  'Lone Harvest',
  'Soaring',
  'Thunderbird',
  'Trio for Piano, Cello, and Clarinet',
  'Vanishing',
];

const iconNames = say(
  'book, scales, scroll, gears, magnifying glass, holy grail, padlock, arrow.',
  'Buch, Waage, Schriftrolle, Zahnräder, Lupe, heiliger Gral, Vorhängeschloss, Pfeil.',
  'книга, весы, свиток, шестерни, лупа, святой Грааль, замок, стрелка.',
  'livro, balança, pergaminho, engrenagens, lupa, santo graal, cadeado, seta.',
  'libro, bilancia, pergamena, ingranaggi, lente, santo graal, lucchetto, freccia.',
);

const licence = /* html */ `
  <p class="small">${say(
    'Licensed under Creative Commons: By Attribution 4.0',
    'Lizenziert unter Creative Commons: By Attribution 4.0',
    'Licensed under Creative Commons: By Attribution 4.0',
    'Registado por Creative Commons: By Attribution 4.0',
    'Licensed under Creative Commons: By Attribution 4.0',
  )}<br />https://creativecommons.org/licenses/by/4.0/</p>`;

interface Work {
  name: string;
  /**
   * A part may have an empty name only where it is the sole part of its work, because then
   * `shareOf` prints the work's name alone.
   */
  parts: [name: string, people: string[]][];
}

/**
 * The order here decides both the order of the people on the screen and the order of the lines
 * under each name.
 */
const work: Work[] = [
  {
    name: say(
      'Story, Script & Programming',
      'Skript & Programmierung',
      'Сценарий и программирование',
      'Texto e Programação',
      'Story, Script & Programming',
    ),
    parts: [['', names.story]],
  },
  {
    name: say('Art', 'Zeichnungen', 'Рисовка', 'Arte', 'Art'),
    parts: [
      [
        say('Character Art', 'Charaktergestaltung', 'Художник персонажей', 'Personagens', 'Character Art'),
        names.characterArt,
      ],
      [
        say('Background Art', 'Hintergrundgestaltung', 'Художник фонов', 'Fundos', 'Background Art'),
        names.backgroundArt,
      ],
    ],
  },
  {
    name: say('Voice Acting', 'Synchronsprecher', 'Озвучивание', 'Vozes', 'Voice Acting'),
    parts: [
      [say('Raze', 'Raze', 'Рейз', 'Raze', 'Raze'), names.voices.raze],
      [say('Sir Brash', 'Sir Brash', 'Сэр Браш', 'Sir Brash', 'Sir Brash'), names.voices.brash],
      [say('Ari', 'Ari', 'Ари', 'Ari', 'Ari'), names.voices.ari],
      [say('Orchid', 'Orchid', 'Орхидея', 'Orchid', 'Orchid'), names.voices.orchid],
      [say('Fisher', 'Fisher', 'Илька', 'Fisher', 'Fisher'), names.voices.fisher],
      [say('Jasper', 'Jasper', 'Яспис', 'Jasper', 'Jasper'), names.voices.jasper],
      [say('Rivera', 'Rivera', 'Ривера', 'Rivera', 'Rivera'), names.voices.rivera],
      [say('Tunes', 'Tunes', 'Лад', 'Tunes', 'Tunes'), names.voices.tunes],
      [
        say('Mark, Guard A', 'Mark, Wache A', 'Марк, Стражник A', 'Mark, Guarda A', 'Mark, Guardia A'),
        names.voices.markGuardA,
      ],
      [say("S'yke, Rynn", "S'yke, Rynn", 'С’ик, Рин', "S'yke, Rynn", "S'yke, Rynn"), names.voices.sykeRynn],
      [say('Rose', 'Rose', 'Роза', 'Rose', 'Rose'), names.voices.rose],
      [say('Mother', 'Mutter', 'Мать', 'Mãe', 'Madre'), names.voices.mother],
      [say('Sir Jarlan', 'Sir Jarlan', 'Сэр Чанлан', 'Sir Jarlan', 'Sir Jarlan'), names.voices.jarlan],
      [say('Chance', 'Chance', 'Шанс', 'Chance', 'Chance'), names.voices.chance],
      [
        say('Old Cultist', 'Alter Kultist', 'Старый Культист', 'Velho Cultista', 'Vecchio Cultista'),
        names.voices.oldCultist,
      ],
      [say('Young Raze', 'Junger Raze', 'Юный Рейз', 'Jovem Raze', 'Giovane Raze'), names.voices.youngRaze],
      [say('Flora', 'Flora', 'Флора', 'Flora', 'Flora'), names.voices.flora],
      [say('Guard B', 'Wache B', 'Стражник B', 'Guarda B', 'Guardia B'), names.voices.guardB],
      [say('Lord Second', 'Lord Second', 'Лорд Сэконд', 'Lorde Segundo', 'Lord Secondo'), names.voices.lordSecond],
      [say('Pebble', 'Pebble', 'Гравик', 'Pebble', 'Pebble'), names.voices.pebble],
    ],
  },
  {
    name: say('Translation', 'Übersetzung', 'Перевод', 'Tradução', 'Traduzione'),
    parts: [
      ['Deutsch', names.german.translation],
      ['Русский', names.russian.translation],
      ['Português Europeu', names.portuguese.translation],
      ['Italiano', names.italian.translation],
    ],
  },
  {
    name: say('Proofreading', 'Korrekturlesen', 'Корректура', 'Revisão', 'Correzione'),
    parts: [['Deutsch', names.german.proofreading]],
  },
  { name: music, parts: [['', names.composer]] },
  { name: icons, parts: [['', names.icons]] },
];

/**
 * A set keeps the place of the first mention, so somebody who wrote the story and also lent a
 * voice appears once, among the story's people. Names are compared letter by letter: two spellings
 * would give two sections.
 */
const people = new Set(work.flatMap(({ parts }) => parts.flatMap(([, makersOfPart]) => makersOfPart)));

/**
 * Every person is held against every work; a work they had no part in adds an empty string, which
 * vanishes when the parts are joined. The same goes for the thanks when nobody is listed.
 */
const sections = [
  ...[...people].map((person) => section(person, ...work.map((each) => shareOf(person, each)))),
  '<div id="tamsel-logo"></div>',
  makersLinks(),
  section(link('composer', music), `<p class="small">${tracks.map((title) => `"${title}"`).join(', ')}</p>`, licence),
  section(link('iconWebsite', icons), `<p class="small">${iconNames}</p>`, licence),
  names.thanks.length
    ? section(
        say(
          'Special Thanks',
          'Besonderen Dank An',
          'Особая благодарность',
          'Agradecimentos Especiais',
          'Special Thanks',
        ),
        ...names.thanks.map((person) => `<p>${person}</p>`),
      )
    : '',
];

export const credits = /* html */ `
  <div id="credits-screen" class="menu-screens language-specific hidden" data-mode="${GameMode.CREDITS}">
    <h2>${say('Credits', 'Credits', 'Титры', 'Créditos', 'Credits')}</h2>
    <div id="credits-pane">${sections.join('')}</div>
    <div class="close-x">×</div>
  </div>`;

/**
 * The heading may itself be markup, such as a link. Nothing is escaped here, so texts with special
 * characters must arrive ready for HTML.
 */
function section(heading: string, ...parts: string[]) {
  return `<section><h3>${heading}</h3>${parts.join('')}</section>`;
}

/** What somebody did of it; where that is all of it, the parts go without saying. */
function shareOf(person: string, { name, parts }: Work) {
  // With both parts of "Art" a person gets just "Art"; with the first alone, "Art: Character Art".
  // A work with a single part therefore never shows that part's name, so a translator of one
  // language is shown with it, but a proofreader is not.
  const own = parts.filter(([, makersOfPart]) => makersOfPart.includes(person)).map(([part]) => part);
  // Without this, somebody with no part in the work would get its name followed by a colon and
  // nothing else.
  if (!own.length) return '';
  return `<p>${own.length === parts.length ? name : `${name}: ${own.join(', ')}`}</p>`;
}

/** A link, or only its text where the makers gave no address. */
function link(to: keyof typeof links, text: string) {
  // `noopener` keeps the opened page from reaching the game's window.
  return links[to] ? `<a href="${links[to]}" target="_blank" rel="noopener">${text}</a>` : text;
}

function makersLinks() {
  // The order of these entries is the order on the screen, and each key must also exist in
  // `links`.
  const all = {
    patrons: 'Patreon',
    microblog: 'Twitter',
    socialNetwork: 'Facebook',
    chat: 'Discord',
    mailingList: 'Mailing List',
  };
  // `Object.keys` gives plain strings, hence the cast. Entries without an address drop out here,
  // so that no bare label or stray separator is left; if none remains, the whole paragraph is
  // omitted.
  const known = (Object.keys(all) as (keyof typeof all)[]).filter((to) => links[to]);
  return known.length ? `<p>${known.map((to) => link(to, all[to])).join(' ● ')}</p>` : '';
}
