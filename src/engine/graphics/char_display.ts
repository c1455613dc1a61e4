import { CharModel } from '../../data/char_model';
import type { ModelRecord } from '../../data/records';
import { Debug } from '../utils/debug';
import { ResourceFinder } from '../utils/resource_finder';
import { StyleDurations } from '../utils/style_durations';
import { allOfClass, byId } from '../utils/utils';
import { CharDisplayStatic } from './char_display_static';
import { CharSlot } from './char_slot';
import { StageLight } from './stage_light';

/** Who is to stand where. No model clears the side; the side "ALL" clears every one. */
type CharModelCommand = readonly [model: ModelRecord | null | undefined, side: string];

/** The portraits on the stage. */
export const CharDisplay = {
  slots: [] as CharSlot[],

  // Read from the styles.
  FADE_OUT_TIME: 0,
  MOVE_TIME: 0,
  /** A portrait that comes in is seen from halfway on. */
  TIME_TO_ENTRANCE: 0,

  init() {
    CharDisplay.FADE_OUT_TIME = StyleDurations.getAnimationDurationMs('.char-model.fading-out');
    CharDisplay.MOVE_TIME = StyleDurations.getTransformTransitionDurationMs('.char-model');
    CharDisplay.TIME_TO_ENTRANCE = CharDisplay.MOVE_TIME / 2;
    CharDisplay.slots = allOfClass('char-model', byId('char-model-space')).map((element) => new CharSlot(element));
  },

  /** Tells whether any portrait came, left or moved. */
  update(commands: readonly CharModelCommand[] = []): boolean {
    return commands.map(apply).includes(true);
  },

  clearAll(): boolean {
    if (!CharDisplay.slots.length) CharDisplay.init();
    for (const slot of CharDisplay.slots) slot.forgetNext();
    return CharDisplay.slots.map((slot) => slot.clear()).includes(true);
  },

  /** Another place is in sight: whoever stands there takes on its light. */
  standIn(place: string) {
    const light = () => {
      for (const { model } of CharDisplay.slots) if (model) CharDisplayStatic.applyChangeToModel(model);
    };
    StageLight.place = place;
    light();
    StageLight.learn().then(
      (isNew) => isNew && light(),
      () => {}, // there is no network
    );
  },

  /** The slot in which a portrait stands, or is about to. One that is leaving no longer counts. */
  findSlot: (model: ModelRecord): CharSlot | undefined =>
    CharDisplay.slots.find((slot) => slot.model === model && !slot.fadingOut),

  getSavegameData: (): [side: string, ID: string][] =>
    CharDisplay.slots.flatMap(({ model, side }) => (model && side ? [[side, model.ID] as const] : [])),

  /** The portraits come in once those from before the loading have left. */
  setLoadgameData(saved: [side: string, ID: string][]) {
    const commands = saved.flatMap(([side, ID]): CharModelCommand[] => {
      const model = ResourceFinder.getResourceByID<ModelRecord>(CharModel, ID);
      return model ? [[model, side]] : [];
    });
    setTimeout(() => CharDisplay.update(commands), CharDisplay.FADE_OUT_TIME);
  },
};

function apply([model, side]: CharModelCommand): boolean {
  if (side === 'ALL') return CharDisplay.clearAll();
  if (!model) return findSide(side)?.clear() ?? false;
  const slot = CharDisplay.findSlot(model);
  if (slot?.side === side) return false;
  findSide(side)?.clear();
  return slot ? slot.moveTo(side) : enter(model, side);
}

function enter(model: ModelRecord, side: string): boolean {
  const slot = getFreeSlot();
  slot?.setModel(model, side);
  return slot !== undefined;
}

function findSide(side: string): CharSlot | undefined {
  return CharDisplay.slots.find((slot) => slot.side === side);
}

function getFreeSlot(): CharSlot | undefined {
  const free = CharDisplay.slots.filter((slot) => !slot.bTaken);
  const slot = free.find(({ fadingOut }) => !fadingOut) ?? free.at(-1);
  if (!slot) Debug.errorMsg("Can't get a free char model slot.");
  return slot;
}
