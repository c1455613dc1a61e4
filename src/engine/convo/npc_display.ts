/*
 * Takes a line from being called up to being readable, in timed stages. displayNode hides the old
 * text and takes a snapshot of the variables, setScene then changes answers, expressions, picture
 * and portraits, and showContent writes the text, starts the sounds and runs the remaining
 * actions. The stages are linked by Steps and read currentNode, so that has to be set before the
 * first is scheduled. Two timestamps tell ConvoDisplay when a press may lead on.
 */
import type { Module, NpcNode } from '../../data/module';
import { Audio } from '../audio/audio';
import { Background } from '../graphics/background';
import { CharDisplay } from '../graphics/char_display';
import { ConvoLog } from '../journal/convo_log';
import { Debug } from '../utils/debug';
import { Modules } from '../utils/modules';
import { StyleDurations } from '../utils/style_durations';
import { byId } from '../utils/utils';
import { ConvoActions } from './convo_actions';
import { ConvoConditions } from './convo_conditions';
import { ConvoSkipper } from './convo_skipper';
import { GameVars } from './game_vars';
import { PcDisplay } from './pc_display';
import { SpeakerName } from './speaker_name';
import { Steps } from './steps';

/** Shows a module's lines one after the other, each with its scene, sounds and actions. */
export const NpcDisplay = {
  module: undefined as Module | undefined,
  currentNode: undefined as NpcNode | undefined,
  currentNodeIndex: 0,

  /** No press leads on sooner than this after a line was called up. */
  SAFETY_TIME: 300,
  // Both are read from the styles.
  CONTENT_FADE_TIME: 0,
  FADE_TIME_PC_SELECTED: 0,

  timeNodeDisplayed: -Infinity,
  /** Infinity from the moment a line is called up until it begins to fade in. */
  timeContentShown: -Infinity,

  /** Filled by main.ts: a line has been shown. */
  countNode: (): void => {},

  init() {
    NpcDisplay.CONTENT_FADE_TIME = StyleDurations.getOpacityTransitionDurationMs('#convo-npc-area');
    NpcDisplay.FADE_TIME_PC_SELECTED = StyleDurations.getOpacityTransitionDurationMs('.pc-response.selected');
  },

  // When the line does not exist, the current one stays as it is, but the time of the call is
  // still noted and holds off the next press.
  displayNode(nodeNum: number) {
    NpcDisplay.updateTimeNodeDisplayed();
    const node = findNode(nodeNum);
    if (!node) return;
    NpcDisplay.currentNode = node;
    NpcDisplay.currentNodeIndex = nodeNum;
    // Taken before any of the line's actions run, so a save made during the fade already fits the
    // new line.
    GameVars.saveState();
    // The wait matches what is leaving the screen: the picked answer if there were answers,
    // otherwise the old text.
    const wait = PcDisplay.responsesAvailable ? NpcDisplay.FADE_TIME_PC_SELECTED : NpcDisplay.CONTENT_FADE_TIME;
    byId('convo-space').classList.add('hidden');
    PcDisplay.fadeOut();
    NpcDisplay.timeContentShown = Infinity;
    Steps.after(wait, setScene);
    ConvoLog.addNpcNode(nodeNum);
    NpcDisplay.countNode();
    ConvoSkipper.processNode(nodeNum);
  },

  /** Follows the first link that is open. One that names no line ends the module, whatever its conditions. */
  displayNextNode() {
    for (const { numRef, conditions } of NpcDisplay.currentNode?.npcLinks ?? []) {
      // Checked before the conditions, so links listed after an exit are not reached.
      if (!NpcDisplay.module?.getNpcNode(numRef)) return Modules.startNext();
      if (ConvoConditions.met(conditions)) return NpcDisplay.displayNode(numRef);
    }
  },

  getPcResponseRefs: (): number[] => NpcDisplay.currentNode?.pcLinks ?? [],

  // While the shown time is Infinity the difference is -Infinity, so this holds through the whole
  // change of scene. With a fade of 400 ms and a line shown at 1000, it holds until 1400.
  isFading: (): boolean => performance.now() - NpcDisplay.timeContentShown < NpcDisplay.CONTENT_FADE_TIME,
  isTooSoonForNextNode: (): boolean => performance.now() - NpcDisplay.timeNodeDisplayed <= NpcDisplay.SAFETY_TIME,

  updateTimeNodeDisplayed() {
    NpcDisplay.timeNodeDisplayed = performance.now();
  },

  // Looks the line up again in the module set by then and rewrites only speaker and text; actions,
  // sounds and timestamps are left alone.
  refreshLanguage() {
    if (!NpcDisplay.module) return;
    const node = findNode(NpcDisplay.currentNodeIndex);
    if (!node) return;
    NpcDisplay.currentNode = node;
    writeLine();
  },
};

/**
 * Reports a missing line and returns undefined, on which callers must leave the display unchanged.
 */
function findNode(nodeNum: number): NpcNode | undefined {
  const node = NpcDisplay.module?.getNpcNode(nodeNum);
  if (!node) {
    console.error(`Module ${Modules.names[Modules.currentIndex]} has no line ${nodeNum}.`);
    Debug.errorMsg(`NPC node ${nodeNum} could not be read.`);
  }
  return node;
}

function setScene() {
  const { pcLinks, actions, bckImage, charImage } = NpcDisplay.currentNode!;
  PcDisplay.init(pcLinks);
  ConvoActions.doAll_charModelChanges(actions);
  const bgWait = Background.set(bckImage) ? Background.getTransitionDuration(bckImage!) : 0;
  byId('in-game-message').classList.toggle('below-words', Background.currentBg?.translated !== undefined);
  const charWait = CharDisplay.update(charImage) ? CharDisplay.MOVE_TIME : 0;
  // Picture and portraits move at the same time, so the longer of the two decides; if neither
  // changed, the wait is 0.
  Steps.after(Math.max(bgWait, charWait), showContent);
}

function showContent() {
  const { music, voice, actions } = NpcDisplay.currentNode!;
  writeLine();
  Audio.playMusic(music);
  Audio.playVoice(voice);
  ConvoActions.doAll_notCharModelChanges(actions);
  byId('convo-space').classList.remove('hidden');
  // From here the fade-in is timed, and presses are held off until it has passed.
  NpcDisplay.timeContentShown = performance.now();
}

function writeLine() {
  const { speaker, text } = NpcDisplay.currentNode!;
  SpeakerName.set(speaker);
  byId('npc-line-content').innerHTML = text
    .slice(0, -1)
    .map((line) => `${line} `)
    .join('');
}
