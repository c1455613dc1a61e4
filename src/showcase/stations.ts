/*
 * Lists the scenes for the showcase, most of them generated from the game's own tables, so that a
 * new transition or expression gets its station by itself. Nothing happens when the list is built:
 * the functions wait until the showcase calls before and, some time later, play. Each station
 * counts on an emptied stage and therefore sets up its own background and figures.
 */
import { Bg } from '../data/bg';
import { CharModel } from '../data/char_model';
import { explorationMaps } from '../data/exploration_maps';
import type { BgRecord, ModelRecord, Side } from '../data/records';
import { BgTranData } from '../data/transitions';
import { Background } from '../engine/graphics/background';
import { CharDisplay } from '../engine/graphics/char_display';
import { CharModelChanges } from '../engine/graphics/char_model_changes';
import { Anagram } from '../engine/minigames/anagram';
import { Exploration } from '../engine/minigames/exploration';

/** One thing to look at: what stands there first, and what then happens to it. */
interface Station {
  name: string;
  /**
   * Runs well ahead of play, so that its own changes are over when the real one starts.
   */
  before?: () => void;
  play: () => void;
}

const { ORCHID, MOTHER, MARK, CHANCE } = CharModel;
const FRONT = 'chapters/c1/bg/felpris_cell_bars.png';
/**
 * The order matters for the moves, which go from each side to the next.
 */
const sides: Side[] = ['L', 'LF', 'R', 'CB', 'CF', 'CT', 'FL', 'XF', 'XFD'];

const everything: Station = {
  name: 'A change of scene, figures and faces',
  // The array makes one expression of several calls, run in order, and void drops their results.
  before: () =>
    void [
      Background.set(Bg.ORC_EXT),
      CharDisplay.update([
        [ORCHID, 'L'],
        [MARK, 'R'],
      ]),
    ],
  // Three things at once: a face changes, the background changes, and the figures are regrouped,
  // with MOTHER on the side where ORCHID stood and MARK going from R to CF.
  play: () =>
    void [
      CharModelChanges.changeModelParams(MARK, 'frown'),
      Background.set(Bg.HOME_POOR_DOOR_FADE),
      CharDisplay.update([
        [MOTHER, 'L'],
        [MARK, 'CF'],
      ]),
    ],
};

const transitions = Object.entries(BgTranData).map(([name, transition]): Station => ({
  name: `Transition ${name}`,
  before: () => void [Background.set(Bg.ORC_INT_SHOP), CharDisplay.update([[ORCHID, 'L']])],
  // The spread makes a copy, so the record in Bg stays as it is. Each copy takes the name of its
  // transition as ID and gets a front layer, so that the transition has to deal with both layers.
  play: () => void Background.set({ ...Bg.HOME_POOR, ID: name, topLayer: FRONT, transition }),
}));

const entrances = sides.map((side): Station => ({
  name: `Enter at ${side}`,
  before: () => void Background.set(Bg.FELPRIS_CELL),
  play: () => void CharDisplay.update([[CHANCE, side]]),
}));

/**
 * For the first side, at(-1) gives the last one, so the moves form a ring: XFD to L, L to LF, and
 * so on, nine in all.
 */
const moves = sides.map((side, i): Station => ({
  name: `Move from ${sides.at(i - 1)} to ${side}, where another stands`,
  before: () =>
    void [
      Background.set(Bg.ORC_EXT),
      CharDisplay.update([
        [MARK, sides.at(i - 1)!],
        [MOTHER, side],
      ]),
    ],
  // The new list names only MARK, on the very side that MOTHER holds.
  play: () => void CharDisplay.update([[MARK, side]]),
}));

/**
 * Every key of a model counts as a change, except the four that are filtered out. A new key that
 * describes something else must be added to that filter, or it becomes a station. An entry without
 * a model yields none.
 */
const expressions = Object.entries(CharModel).flatMap(([name, model]) =>
  Object.keys(model ?? {})
    .filter((key) => !['ID', 'staticImage', 'xOffset', 'scale'].includes(key))
    .map((change): Station => ({
      name: `${name}: ${change}`,
      before: () => void [Background.set(Bg.ORC_INT_SHOP), CharDisplay.update([[model, 'CF']])],
      // The cast holds because a missing model has no keys and never gets this far.
      play: () => CharModelChanges.changeModelParams(model as ModelRecord, change),
    })),
);

/**
 * Pairs each exploration map with the background its spots belong to. The stations follow the
 * order here, not that of the maps.
 */
const places: Record<keyof typeof explorationMaps, BgRecord> = {
  'brights-home': Bg.HOME_POOR,
  'orchids-garden': Bg.ORC_EXT,
  'basement-pots': Bg.ORC_BAS_POTS,
  felpris: Bg.FELPRIS_BATH,
  camp: Bg.CAMP_TENTS,
  cage: Bg.DREAM_CAGE,
  tower: Bg.TOWER,
  'riv-inferno': Bg.RIV_INFERNO,
  'inferno-horns': Bg.RAZE_INFERNO_HORNS,
};

const maps = Object.entries(places).map(([name, bg]): Station => ({
  name: `Explore ${name}`,
  before: () => void Background.set(bg),
  // The key is both the label in the list and the name of the map to start.
  play: () => Exploration.start(name),
}));

const anagrams: Station[] = [
  {
    name: 'Anagram, blue',
    before: () => void Background.set(Bg.ORC_BAS_BAR),
    // Both texts consist of the same eight letters, the space aside. This one passes a skin, where
    // the next two pass null.
    play: () => Anagram.start('UNSER TEK', 'KESTRUNE', Anagram.SKIN_BLUE, true),
  },
  {
    name: 'Anagram, red, with letters that no sheet has',
    before: () => void Background.set(Bg.DREAM_C1_FIRE),
    play: () => Anagram.start('düster, ich fand übel', 'fürchte dich, du salbe', null, true),
  },
  {
    name: 'Anagram, Russian',
    before: () => void Background.set(Bg.DREAM_C1_FIRE),
    play: () => Anagram.start('каприз юных щеголей', 'фыр-жук не цель', null, false),
  },
  {
    name: 'Portal game',
    before: () => void Background.set(Bg.PORTAL_GAME),
    play: () => Anagram.startPortalGame(),
  },
];

/**
 * The place in this list is the number in the address: 0 is the change of scene, 1 the first
 * transition. Inserting a station shifts the numbers of those after it.
 */
export const stations: Station[] = [
  everything,
  ...transitions,
  ...entrances,
  ...moves,
  ...expressions,
  ...maps,
  ...anagrams,
];
