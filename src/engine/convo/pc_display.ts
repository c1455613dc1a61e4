import type { Module, PcNode } from '../../data/module';
import { ConvoLog } from '../journal/convo_log';
import { Debug } from '../utils/debug';
import { GameMode } from '../utils/game_mode';
import { InGameMessage } from '../utils/in_game_message';
import { Modules } from '../utils/modules';
import { allOfClass, byId, nextTick, Utils } from '../utils/utils';
import { ConvoActions } from './convo_actions';
import { ConvoConditions } from './convo_conditions';
import { NpcDisplay } from './npc_display';
import { Steps } from './steps';

/** Offers the heroine's answers and acts on the one that is picked. */
export const PcDisplay = {
  module: undefined as Module | undefined,
  /** The answers are on screen. */
  started: false,
  /** The line on screen has answers. */
  responsesAvailable: false,
  /** One has been picked and is about to be acted on. */
  bAlreadyClicked: false,

  /** An answer reacts only while the answers are more opaque than this. */
  OPACITY_CLICKABLE: 0.85,
  CLICK_TIME: 100,
  SINK_TIME: 300,

  /** Once, when the page is ready. */
  prepare() {
    byId('pc-responses-space').addEventListener('scroll', hintAtMore);
    byId('pc-responses-space').addEventListener('click', showMore);
  },

  /** Makes ready for a new line. */
  init(pcLinks?: number[]) {
    PcDisplay.started = false;
    PcDisplay.bAlreadyClicked = false;
    PcDisplay.responsesAvailable = pcLinks !== undefined;
    sinkLine(0);
  },

  fadeOut() {
    PcDisplay.started = false;
    if (!PcDisplay.responsesAvailable) return;
    for (const slot of allOfClass('pc-response')) {
      slot.classList.add('hidden');
      slot.classList.remove('selected');
    }
    byId('pc-responses-space').classList.add('hidden');
  },

  displayResponses(pcLinks: number[]) {
    PcDisplay.started = true;
    InGameMessage.clearAllInstantly();
    const answers = offered(pcLinks);
    for (const [i, slot] of allOfClass('pc-response').entries()) {
      if (answers[i]) fill(slot, ...answers[i]);
      else slot.classList.add('hidden');
    }
    byId('pc-responses-space').scrollTop = 0;
    nextTick(() => {
      PcDisplay.setPcCss();
      glideDown(byId('convo-npc-area'));
      byId('pc-responses-space').classList.remove('hidden');
    });
  },

  /** Fits the answers into what the line leaves of the frame. The line sinks where that lets one more be seen. */
  setPcCss() {
    sinkLine(0);
    const room = roomForAnswers();
    const unused = byId('npc-line-space').offsetHeight - byId('npc-line-content').offsetHeight;
    if (PcDisplay.started) sinkLine(Math.max(0, heightOfAnswersIn(room + unused) - room));
    const maxHeight = Math.round(roomForAnswers());
    Object.assign(byId('pc-responses-space').style, {
      maxHeight: `${maxHeight}px`,
      top: `${Math.round(maxHeight / 2)}px`,
    });
    hintAtMore();
  },

  refreshLanguage() {
    if (PcDisplay.started) PcDisplay.displayResponses(NpcDisplay.getPcResponseRefs());
  },
};

/** The answers whose conditions hold, with their numbers. */
function offered(pcLinks: number[]): [number, PcNode][] {
  return pcLinks.flatMap((nodeNum): [number, PcNode][] => {
    const node = PcDisplay.module?.getPcNode(nodeNum);
    if (!node) Debug.errorMsg(`PC node ${nodeNum} is referenced, but it doesn't exist.`);
    return node && ConvoConditions.met(node.conditions) ? [[nodeNum, node]] : [];
  });
}

function roomForAnswers(): number {
  const label = NpcDisplay.currentNode?.speaker ? byId('speaker-name').offsetHeight : 0;
  return byId('frame').offsetHeight * 0.93 - byId('npc-line-space').offsetHeight - label;
}

/** How much of the height the answers take that fit into it whole. */
function heightOfAnswersIn(room: number): number {
  const ends = allOfClass('pc-response').map(({ offsetTop, offsetHeight }) => offsetTop + offsetHeight);
  return Math.max(0, ...ends.filter((end) => end <= room));
}

function sinkLine(pixels: number) {
  byId('convo-npc-area').style.paddingTop = `${Math.ceil(pixels)}px`;
}

/** The line doesn't jump to where it has sunk to. */
function glideDown(area: HTMLElement) {
  const from = `0 -${area.style.paddingTop}`;
  area.animate({ translate: [from, '0'] }, { duration: PcDisplay.SINK_TIME, easing: 'ease-out' });
}

/** Tells that there are answers below the ones that fit, and shows none in part: half of one may read like a whole one. */
function hintAtMore() {
  const space = byId('pc-responses-space');
  const { scrollHeight, scrollTop, clientHeight } = space;
  space.classList.toggle('more-below', scrollHeight - scrollTop - clientHeight > 2);
  for (const slot of allOfClass('pc-response')) {
    slot.classList.toggle('cut', !Utils.isScrolledIntoView(slot, space));
  }
}

/** A tap on the arrow, or anywhere beside the answers. */
function showMore({ target }: Event) {
  const space = byId('pc-responses-space');
  const isAnswer = (target as Element).closest('.pc-response');
  if (isAnswer) return;
  const end = space.getBoundingClientRect().bottom;
  const next = allOfClass('pc-response').find((slot) => slot.getBoundingClientRect().bottom > end + 2);
  next?.scrollIntoView({ block: 'start', behavior: 'smooth' });
}

function fill(slot: HTMLElement, nodeNum: number, node: PcNode) {
  slot.innerHTML = node.text;
  slot.dataset.pcNode = String(nodeNum);
  slot.onclick = () => pick(slot, node);
  nextTick(() => slot.classList.remove('hidden'));
}

function pick(slot: HTMLElement, node: PcNode) {
  const space = byId('pc-responses-space');
  const { visibility, opacity } = getComputedStyle(space);
  if (!GameMode.isConvo() || visibility === 'hidden' || Number(opacity) <= PcDisplay.OPACITY_CLICKABLE) return;
  if (!Utils.isScrolledIntoView(slot, space)) return slot.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
  if (PcDisplay.bAlreadyClicked) return;
  PcDisplay.bAlreadyClicked = true;
  slot.classList.add('selected');
  Steps.after(PcDisplay.CLICK_TIME, () => {
    PcDisplay.bAlreadyClicked = false;
    slot.classList.remove('selected');
    ConvoActions.doAll(node.actions);
    ConvoLog.addPcNode(Number(slot.dataset.pcNode));
    if (node.npcLink) NpcDisplay.displayNode(node.npcLink);
    else Modules.startNext();
  });
}
