/*
 * Builds the page for a test, registers the given stories as its modules, and then acts and looks
 * through the DOM as a player would. `open` must come before `play`, and `play` before taps and
 * readings of the story. Taps go by coordinates, so whatever lies on top receives them.
 */
import { register } from '../../chapters/registration';
import type { Story } from '../../chapters/words';
import { buildPage } from '../../screens/page';
import { ConvoDisplay } from '../convo/convo_display';
import { MouseEvents } from '../convo/mouse_events';
import { NpcDisplay } from '../convo/npc_display';
import { PcDisplay } from '../convo/pc_display';
import { SpeakerName } from '../convo/speaker_name';
import { BgTransition } from '../graphics/bg_transition';
import { CharDisplay } from '../graphics/char_display';
import { StyleSettings } from '../layout/style_settings';
import { ModuleFlow } from '../loader/module_flow';
import { ModuleLoading } from '../loader/module_loading';
import { GameMode } from '../utils/game_mode';
import { Modal } from '../utils/modal';
import { Modules } from '../utils/modules';
import { allOfClass, byId } from '../utils/utils';
import { Clock } from './clock';

/** The real page with modules of one's own, and what a player can do and see there. Needs the clock of the tests. */
export const Stage = {
  // The page is built first because the later steps work on its elements. Mode and speaker are set
  // back because they live in shared objects that outlast a test.
  open(...stories: Story[]) {
    buildPage();
    ConvoDisplay.stop();
    GameMode.setMainMenu();
    SpeakerName.set(undefined);
    BgTransition.init();
    CharDisplay.init();
    Modal.init();
    NpcDisplay.init();
    PcDisplay.prepare();
    StyleSettings.init();
    MouseEvents.init();
    // The menu would otherwise lie over the scene and catch the taps.
    for (const id of ['main-menu-screen', 'main-menu-dim']) byId(id).classList.add('hidden');
    Modules.startNext = ModuleFlow.startNext;
    Modules.names = stories.map((_, i) => `module ${i}`);
    // The names are made from the position, so the index given to `play` finds its story: the
    // second one is "module 1".
    for (const [i, story] of stories.entries()) Modules.english[`module ${i}`] = register(story);
  },

  /** Starts a module and waits until its first line can be read. */
  play(moduleIndex = 0, nodeNum = 0) {
    ModuleLoading.startModule(moduleIndex, nodeNum, false);
    Clock.pass(5000);
  },

  /** A finger anywhere on the picture. */
  tap(x = 20, y = 20) {
    // No element is found for a point outside the window; the body then gets the tap.
    const target = document.elementFromPoint(x, y) ?? document.body;
    const press = { bubbles: true, cancelable: true, clientX: x, clientY: y };
    for (const type of ['pointerdown', 'pointerup']) target.dispatchEvent(new PointerEvent(type, press));
    target.dispatchEvent(new MouseEvent('click', press));
  },

  // The text must match a visible answer exactly, or this throws. An answer at x 100 with a width
  // of 200 is tapped at 200.
  tapAnswer(text: string) {
    const { x, y, width, height } = Stage.slots()
      .find((slot) => slot.textContent === text)!
      .getBoundingClientRect();
    Stage.tap(x + width / 2, y + height / 2);
  },

  /** What can be read; empty while it is faded out. */
  line(): string {
    const isHidden = byId('convo-space').classList.contains('hidden');
    return isHidden ? '' : byId('npc-line-content').textContent!.trim();
  },

  answers: (): string[] =>
    byId('pc-responses-space').classList.contains('hidden') ? [] : Stage.slots().map((slot) => slot.textContent!),

  // Looks at each slot's own class, not at the space around them; `answers` tests that as well.
  slots: (): HTMLElement[] => allOfClass('pc-response').filter((slot) => !slot.classList.contains('hidden')),
};
