import { makers } from '../data/makers';
import { GameMode } from '../engine/utils/game_mode';
import { say } from './say';

const { links, names } = makers;
const translation = say('Translation', 'Übersetzung', 'Перевод', 'Tradução', 'Traduzione');
const proofreading = say('Proofreading', 'Korrekturlesen', 'Корректура', 'Revisão', 'Correzione');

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

const icons = say(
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

const sections = [
  section(
    say(
      'Story, Script & Programming',
      'Skript & Programmierung',
      'Сценарий и программирование',
      'Texto e Programação',
      'Story, Script & Programming',
    ),
    lines(names.story),
    '<div id="tamsel-logo"></div>',
    makersLinks(),
  ),
  section(
    say('Art', 'Zeichnungen', 'Рисовка', 'Arte', 'Art'),
    role(
      say('Character Art', 'Charaktergestaltung', 'Художник персонажей', 'Personagens', 'Character Art'),
      names.characterArt,
    ),
    role(
      say('Background Art', 'Hintergrundgestaltung', 'Художник фонов', 'Fundos', 'Background Art'),
      names.backgroundArt,
    ),
  ),
  section(
    say('Voice Acting', 'Synchronsprecher', 'Озвучивание', 'Vozes', 'Voice Acting'),
    role(say('Raze', 'Raze', 'Рейз', 'Raze', 'Raze'), names.voices.raze),
    role(say('Sir Brash', 'Sir Brash', 'Сэр Браш', 'Sir Brash', 'Sir Brash'), names.voices.brash),
    role(say('Ari', 'Ari', 'Ари', 'Ari', 'Ari'), names.voices.ari),
    role(say('Orchid', 'Orchid', 'Орхидея', 'Orchid', 'Orchid'), names.voices.orchid),
    role(say('Fisher', 'Fisher', 'Илька', 'Fisher', 'Fisher'), names.voices.fisher),
    role(say('Jasper', 'Jasper', 'Яспис', 'Jasper', 'Jasper'), names.voices.jasper),
    role(say('Rivera', 'Rivera', 'Ривера', 'Rivera', 'Rivera'), names.voices.rivera),
    role(say('Tunes', 'Tunes', 'Лад', 'Tunes', 'Tunes'), names.voices.tunes),
    role(
      say('Mark, Guard A', 'Mark, Wache A', 'Марк, Стражник A', 'Mark, Guarda A', 'Mark, Guardia A'),
      names.voices.markGuardA,
    ),
    role(say("S'yke, Rynn", "S'yke, Rynn", 'С’ик, Рин', "S'yke, Rynn", "S'yke, Rynn"), names.voices.sykeRynn),
    role(say('Rose', 'Rose', 'Роза', 'Rose', 'Rose'), names.voices.rose),
    role(say('Mother', 'Mutter', 'Мать', 'Mãe', 'Madre'), names.voices.mother),
    role(say('Sir Jarlan', 'Sir Jarlan', 'Сэр Чанлан', 'Sir Jarlan', 'Sir Jarlan'), names.voices.jarlan),
    role(say('Chance', 'Chance', 'Шанс', 'Chance', 'Chance'), names.voices.chance),
    role(
      say('Old Cultist', 'Alter Kultist', 'Старый Культист', 'Velho Cultista', 'Vecchio Cultista'),
      names.voices.oldCultist,
    ),
    role(say('Young Raze', 'Junger Raze', 'Юный Рейз', 'Jovem Raze', 'Giovane Raze'), names.voices.youngRaze),
    role(say('Flora', 'Flora', 'Флора', 'Flora', 'Flora'), names.voices.flora),
    role(say('Guard B', 'Wache B', 'Стражник B', 'Guarda B', 'Guardia B'), names.voices.guardB),
    role(say('Lord Second', 'Lord Second', 'Лорд Сэконд', 'Lorde Segundo', 'Lord Secondo'), names.voices.lordSecond),
    role(say('Pebble', 'Pebble', 'Гравик', 'Pebble', 'Pebble'), names.voices.pebble),
  ),
  section('Deutsch', role(translation, names.german.translation), role(proofreading, names.german.proofreading)),
  section('Русский', role(translation, names.russian.translation)),
  section('Português Europeu', role(translation, names.portuguese.translation)),
  section('Italiano', role(translation, names.italian.translation)),
  section(
    say('Music', 'Musik', 'Музыка', 'Música', 'Music'),
    `<p>${say('Music by', 'Musik von', 'Музыка:', 'Música de', 'Musica di')} ${link('composer', names.composer.join(', '))}:</p>`,
    `<p class="small">${tracks.map((title) => `"${title}"`).join(', ')}</p>`,
    licence,
  ),
  section(
    say('UI Icons', 'UI Icons', 'Пиктограммы пользовательского интерфейса', 'Ícones de UI', 'UI Icons'),
    `<p>${say('Icons from', 'Icons von', 'Пиктограммы:', 'Ícones de', 'Icone di')} ${link('iconWebsite', names.icons.join(', '))}:</p>`,
    `<p class="small">${icons}</p>`,
    licence,
  ),
  section(
    say('Special Thanks', 'Besonderen Dank An', 'Особая благодарность', 'Agradecimentos Especiais', 'Special Thanks'),
    lines(names.thanks),
  ),
];

export const credits = /* html */ `
  <div id="credits-screen" class="menu-screens language-specific hidden" data-mode="${GameMode.CREDITS}">
    <h2>${say('Credits', 'Credits', 'Титры', 'Créditos', 'Credits')}</h2>
    <div id="credits-pane">${sections.join('')}</div>
    <div class="close-x">×</div>
  </div>`;

function section(heading: string, ...parts: string[]) {
  return `<section><h3>${heading}</h3>${parts.join('')}</section>`;
}

function lines(people: string[]) {
  return people.map((person) => `<p>${person}</p>`).join('');
}

function role(name: string, people: string[]) {
  return `<div class="role"><span>${name}</span><span>${people.join('<br />')}</span></div>`;
}

/** A link, or only its text where the makers gave no address. */
function link(to: keyof typeof links, text: string) {
  return links[to] ? `<a href="${links[to]}" target="_blank" rel="noopener">${text}</a>` : text;
}

function makersLinks() {
  const all = {
    patrons: 'Patreon',
    microblog: 'Twitter',
    socialNetwork: 'Facebook',
    chat: 'Discord',
    mailingList: 'Mailing List',
  };
  const known = (Object.keys(all) as (keyof typeof all)[]).filter((to) => links[to]);
  return known.length ? `<p>${known.map((to) => link(to, all[to])).join(' ● ')}</p>` : '';
}
