import { Audio } from '../audio/audio';
import { EffectAction } from '../convo/effect_action';
import { GameVars } from '../convo/game_vars';
import { NpcDisplay } from '../convo/npc_display';
import { Background } from '../graphics/background';
import { CharDisplay } from '../graphics/char_display';
import { CharModelChanges } from '../graphics/char_model_changes';
import { Journal } from '../journal/journal';
import { Chapter } from '../loader/chapter';
import { ModuleLoading } from '../loader/module_loading';
import { InGameMessage } from '../utils/in_game_message';
import { Modules } from '../utils/modules';

export type SaveRecord = ReturnType<typeof getSavegameObject>;

/** Stands in for what a save need not hold. */
const nothingKept = { node: 0, vars: null, bg: null, music: null, char: [], cmc: [], ve: '', journal: [] };

/** One save: where play stood, and what each owner needs to put its part back. */
export const SaveObject = {
  getSavegameObject,

  /** Starts the saved module at the saved line; the owners' parts are back before that line is shown. */
  setLoadgameData(record: SaveRecord) {
    InGameMessage.clearAllInstantly();
    Chapter.setFromModuleIndex(record.module);
    ModuleLoading.startModule(record.module, record.node, false);
    GameVars.setLoadgameData(record.vars);
    Background.setLoadgameData(record.bg);
    Audio.setLoadgameData(record.music);
    CharDisplay.setLoadgameData(record.char);
    CharModelChanges.setLoadgameData(record.cmc);
    EffectAction.setLoadgameData(record.ve);
    Journal.setLoadgameData(record.journal);
  },

  /** Reads a save file. What cannot be played throws, so that nothing is left half loaded. */
  parse(text: string | null): SaveRecord {
    if (text === null) throw new Error('The file could not be read.');
    const record = { ...nothingKept, ...JSON.parse(text) };
    if (!isWhole(record)) throw new Error('The file holds no save.');
    if (!Modules.exists(record.module)) throw new Error(`There is no module ${record.module}.`);
    return record;
  },
};

/** Whether each owner can take its part back. What the parts name may have gone from the game since; the owners tell. */
function isWhole({ module, node, vars, bg, music, char, cmc, journal }: SaveRecord): boolean {
  return (
    [module, node].every(Number.isInteger) &&
    (vars === null || GameVars.isWhole(vars)) &&
    [bg, music].every(isID) &&
    isListOf(char, ([side, ID]) => /^[A-Z]+$/.test(side) && isID(ID)) &&
    isListOf(cmc, ([ID, names]) => isID(ID) && isListOf(names, isID)) &&
    isListOf(journal, ([ID, nodes]) => isID(ID) && isListOf(nodes, Number.isInteger))
  );
}

const isID = (value: unknown) => value === null || ['string', 'number'].includes(typeof value);

function isListOf<T>(list: T[], isRight: (item: T) => boolean): boolean {
  return Array.isArray(list) && list.every((item) => item !== null && isRight(item));
}

function getSavegameObject() {
  return {
    module: Modules.currentIndex,
    node: NpcDisplay.currentNodeIndex,
    vars: GameVars.getSavegameData(),
    bg: Background.getSavegameData(),
    music: Audio.getSavegameData(),
    char: CharDisplay.getSavegameData(),
    cmc: CharModelChanges.getSavegameData(),
    ve: EffectAction.getSavegameData(),
    journal: Journal.getSavegameData(),
  };
}
