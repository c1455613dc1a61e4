/*
 * Builds the markup of the main menu as one string when the module is loaded. Labels arrive with
 * all five languages inside; button and chapter wrap them in elements, and runs writes the name of
 * a menu operation on what can be pressed, so that no handler is attached here. Chapter pictures
 * carry a chapter number instead of an operation. The links of the makers decide which of the
 * outside buttons exist.
 */
import { makers } from '../data/makers';
import type { MenuOperation } from '../engine/menu/main_menu';
import { say } from './say';

/**
 * Used on the main button and again on every chapter picture, so it has to stand before the
 * template.
 */
const play = say('Play', 'Spielen', 'Играть', 'Jogar', 'Gioca');
/**
 * The same string goes into two button sets, so it must not carry an id. Calling button this early
 * works because function declarations are hoisted.
 */
const back = button('back', say('Back', 'Zurück', 'Вернуться', 'Voltar', 'Indietro'), 'arrow-back');
/**
 * In the template, a link that is an empty string leaves nothing behind, because && then yields
 * the string itself. An undefined one would be printed as the word "undefined".
 */
const { links } = makers;

/** The main menu with its three button sets, of which the button area shows a copy, and the chapter screen. */
export const mainMenu = /* html */ `
  <div id="main-menu-screen" class="hidden">
    <div id="main-menu-figure" class="narrow-frame">
      <div class="char-model"></div>
      <div id="main-menu-easter-egg"></div>
    </div>
    <div id="version-number"></div>
    <div id="qz-logo"></div>
    <div id="main-menu-buttons"></div>
    <div id="mm-main" class="button-set">
      ${button('playButtonClick', play)}
      ${button('chapters', say('Chapters', 'Kapitel', 'Главы', 'Capítulos', 'Capitoli'))}
      ${button('settings', say('Settings', 'Einstellungen', 'Настройки', 'Configurações', 'Impostazioni'))}
      ${button('extras', say('Extras', 'Extras', 'Дополнительно', 'Extras', 'Extra'))}
      ${links.website && button('website', 'Website')}
    </div>
    <div id="mm-play" class="button-set">
      ${button('loadContinueSave', say('Continue', 'Fortfahren', 'Продолжить', 'Continuar', 'Continua'))}
      ${button('loadGame', say('Load', 'Laden', 'Загрузить', 'Carregar', 'Carica'))}
      ${button('chapters', say('New Chapter', 'Neues Kapitel', 'Новая глава', 'Capítulo Novo', 'Nuovo Capitolo'))}
      ${back}
    </div>
    <div id="mm-extras" class="button-set">
      ${button('achievements', say('Achievements', 'Erfolge', 'Достижения', 'Conquistas', 'Realizzazioni'))}
      ${button('credits', say('Credits', 'Credits', 'Титры', 'Créditos', 'Credits'))}
      ${back}
      ${links.moreGames && `<div id="more-from-tamsel" ${runs('moreFromTamsel')}><b>More from Tamsel</b><i></i></div>`}
    </div>
    <div id="social-links">
      ${links.storePage && `<div id="rate-button" ${runs('clickRate')}></div>`}
      ${links.microblog && `<div id="tw-button" ${runs('clickTwitter')}></div>`}
      ${links.socialNetwork && `<div id="fb-button" ${runs('clickFacebook')}></div>`}
      ${links.chat && `<div id="discord-button" ${runs('clickDiscord')}></div>`}
      ${links.patrons && `<div id="patreon-button" ${runs('clickPatreon')}></div>`}
    </div>
    <div id="chapter-selection" class="hidden">
      ${chapter(1, say('Chapter 1: Descension', 'Kapitel 1: Abstieg', 'Глава 1: Падение', 'Capítulo 1: Descensão', 'Capitolo 1: Discesa'))}
      ${chapter(2, say('Chapter 2: Reverie', 'Kapitel 2: Träumerei', 'Глава 2: Осмысление', 'Capítulo 2: Reverie', 'Capitolo 2: Reverie'))}
      ${chapter(3, say('Chapter 3: Deception', 'Kapitel 3: Täuschung', 'Глава 3: Обман', 'Capítulo 3: Decepção', 'Capitolo 3: Inganno'))}
      ${chapter(4, say('Chapter 4: Inferno', 'Kapitel 4: Inferno', 'Глава 4: Преисподняя', 'Capítulo 4: Inferno', 'Capitolo 4: Inferno'))}
      ${chapter(5, say('Chapter 5: Devotion', 'Kapitel 5: Ergebenheit', 'Глава 5: Верность', 'Capítulo 5: Devoção', 'Capitolo 5: Devozione'))}
      <div class="close-x" ${runs('goBackFromChapters')}>×</div>
    </div>
    <div id="loaded-ahead"></div>
  </div>`;

/**
 * The type of the operation lets the compiler catch a misspelt name, which in plain markup would
 * go unnoticed.
 */
function button(operation: MenuOperation, label: string, classes = '') {
  // The label goes in as HTML, since the texts from say are spans; a plain text such as "Website"
  // works too, but reads the same in every language.
  return `<div class="button ${classes}" ${runs(operation)}>${label}</div>`;
}

/** Makes a press on the element run that operation of the main menu. */
function runs(operation: MenuOperation) {
  return `data-press="${operation}"`;
}

/**
 * The number gives the slot its id, the picture its data-chapter and the image its file: 2 leads
 * to c2-slot and chapters-c2.png. The name holds all five languages, so replaceAll breaks the line
 * after the colon in each of them; the span tags contain no colon and stay whole.
 */
function chapter(number: number, name: string) {
  return /* html */ `
    <div id="c${number}-slot" class="chapter-slot">
      <h3>${name.replaceAll(': ', ': <br />')}</h3>
      <div class="chapter-picture" data-chapter="${number}" style="background-image: url(resources/images/chapters-c${number}.png)">
        <div class="chapter-play">${play}</div>
      </div>
    </div>`;
}
