import { Audio } from '../audio/audio';
import { ConvoDisplay } from '../convo/convo_display';
import { VariableAction } from '../convo/variable_action';
import { GameMode } from '../utils/game_mode';
import { InGameMessage } from '../utils/in_game_message';
import { Language } from '../utils/language';
import { allOfClass, byId, nextTick } from '../utils/utils';

/** What makes way for the hot spots: the words and their dark sheet, and most of the tab icons. */
const COVERS = ['convo-space', 'convo-text-bg', 'tab-links'];

/** Lets the player look around a place: a tap on a hot spot sets its variable, and the conversation tells of it. */
export const Exploration = {
  gameModePrevious: GameMode.CONVO as number | string,
  map: undefined as HTMLElement | undefined,
  /** Each place is announced once. */
  mapsStarted: [] as string[],

  init() {
    byId('exploration-tip').addEventListener('click', Exploration.stop);
    for (const object of allOfClass('exploration-object')) object.addEventListener('click', () => inspect(object));
  },

  start(mapName: string) {
    Exploration.gameModePrevious = GameMode.current;
    GameMode.setExploration();
    const isKnown = Exploration.mapsStarted.includes(mapName);
    if (!isKnown) announce(mapName);
    Exploration.map = byId(mapName);
    for (const id of COVERS) byId(id).classList.add('exploration');
    byId('exploration-tip').classList.toggle('known', isKnown);
    byId('exploration-tip').classList.add('visible');
    nextTick(() => byId('exploration-overlay').classList.add('visible'));
    Exploration.map.classList.add('visible');
  },

  stop() {
    hide();
    GameMode.set(Exploration.gameModePrevious);
    ConvoDisplay.advanceConvo();
  },

  unload() {
    Exploration.mapsStarted = [];
    hide();
  },
};

function announce(mapName: string) {
  InGameMessage.display(Language.text('EXPLO1'));
  Audio.playUISound('resources/sound/exploration.ogg');
  Exploration.mapsStarted.push(mapName);
}

function inspect(object: HTMLElement) {
  VariableAction.setVar(object.dataset.var!, 'L', 1);
  Exploration.stop();
}

function hide() {
  Exploration.map?.classList.remove('visible');
  for (const id of ['exploration-overlay', 'exploration-tip']) byId(id).classList.remove('visible');
  for (const id of COVERS) byId(id).classList.remove('exploration');
}
