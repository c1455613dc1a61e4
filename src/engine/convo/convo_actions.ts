/*
 * Hands each action, by its type, to the part of the engine that carries it out, and decides when
 * GameVars takes the snapshot that a save uses. A line's actions come in two goes: expressions
 * while its scene is set, the others once its text is written. An answer or a test may run a whole
 * list at once.
 */
import type { ConvoAction } from '../../data/module';
import { CharModelChanges } from '../graphics/char_model_changes';
import { Journal } from '../journal/journal';
import { Anagram } from '../minigames/anagram';
import { Exploration } from '../minigames/exploration';
import { AlignmentShift } from './alignment_shift';
import { EffectAction } from './effect_action';
import { GameVars } from './game_vars';
import { VariableAction } from './variable_action';

type Actions = ConvoAction[] | undefined;

/** Makes happen what lines and answers bring with them. */
export const ConvoActions = {
  doAll(actions: Actions) {
    doBatch(actions);
  },

  /** Expressions change before a line's portraits are set, so that whoever enters already shows the new one. */
  doAll_charModelChanges(actions: Actions) {
    actions?.filter(isExpression).forEach(run);
  },

  doAll_notCharModelChanges(actions: Actions) {
    doBatch(actions?.filter((action) => !isExpression(action)));
  },

  /** After a change of language the letters are others. */
  restartMinigame(actions: Actions) {
    // Runs outside a batch, so restarting a game neither takes a snapshot nor marks the state as
    // changed.
    actions?.filter(({ actionType }) => actionType === 'A' || actionType === 'PortalGame').forEach(run);
  },
};

const isExpression = ({ actionType }: ConvoAction) => actionType === 'M';

/**
 * The snapshot comes before the new actions and holds what earlier batches left behind. It is
 * taken even when there are no actions, so the results of the previous batch are not missing from
 * the next save.
 */
function doBatch(actions: Actions) {
  if (GameVars.bStateChanged) GameVars.saveState();
  GameVars.bStateChanged = false;
  if (!actions) return;
  actions.forEach(run);
  GameVars.bStateChanged = true;
}

function run(action: ConvoAction) {
  switch (action.actionType) {
    case 'G':
    case 'L':
      return VariableAction.do(action);
    case 'J':
      return Journal.setEntry(action.entry, action.nodes);
    case 'A':
      return Anagram.start(action.scrambled, action.solution, action.skin, action.skippable);
    case 'PortalGame':
      return Anagram.startPortalGame();
    case 'E':
      return Exploration.start(action.mapName);
    case 'M':
      return CharModelChanges.changeModelParams(action.modelVar, action.modelAction);
    case 'V':
      return EffectAction.do(action);
    case 'S':
      return AlignmentShift.activateAchievement(action.achievementName);
  }
}
