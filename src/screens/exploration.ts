/*
 * Turns the table of exploration maps into HTML at module load. Each map becomes a wrapper whose
 * id is the map's name, and each of its objects a spot inside that wrapper, placed in percent so
 * that it keeps its place at any size.
 */
import { explorationMaps } from '../data/exploration_maps';
import { say } from './say';

const tip = say(
  '[Tap on an object to inspect it, or tap here to continue.]',
  '[Klick auf ein Objekt um es zu untersuchen, oder klicke hier, um fortzufahren.]',
  '[Щёлкните по объекту, чтобы исследовать его, или щёлкните сюда, чтобы продолжить.]',
  '[Clique num objecto para o examinar, ou clique aqui para continuar.]',
  '[Clicca su un oggetto per ispezionarlo, o clicca qui per continuare.]',
);

/** The tip comes before the hot spots, so that one that lies over it takes the tap. */
export const exploration = /* html */ `
  <div id="exploration-tip">${tip}</div>
  <div id="exploration-container">${Object.entries(explorationMaps).map(map).join('')}</div>`;

function map([name, objects]: [string, Record<string, number[]>]) {
  return `<div id="${name}" class="exploration-wrapper">${Object.entries(objects).map(object).join('')}</div>`;
}

/**
 * The pair [40, 25] becomes "left: 40%; top: 25%". The key goes into data-var, the only thing that
 * tells one spot from another.
 */
function object([variable, [left, top]]: [string, number[]]) {
  return `<div class="exploration-object" data-var="${variable}" style="left: ${left}%; top: ${top}%"></div>`;
}
