/*
 * Offers two small conversations whose counters show which way was taken. In `first`, leaving at
 * once counts three lines and one answer; asking first goes 0, 1, 3, 1, 2 and counts five lines,
 * one answer and one "evil". Link 99 names no line and so ends the module.
 */
import { Bg } from '../../data/bg';
import { conversation } from '../../chapters/words';

// Two short modules with a bit of everything. Each line counts itself in "lines" and each answer in "answers".

export const first = conversation({
  npc: {
    0: { text: ['Line 0'], bckImage: Bg.HOME_POOR, actions: ['G lines ++'], npcLinks: [1] },
    1: { speaker: 'Mother', text: ['Line 1'], actions: ['G lines ++'], npcLinks: [[2, 'L asked > 0'], 3] },
    2: { text: ['Line 2'], actions: ['G lines ++', 'G evil ++'], npcLinks: [99] },
    3: { speaker: 'Mother', text: ['Line 3'], actions: ['G lines ++'], pcLinks: [0, 1, 2] },
  },
  pc: {
    0: { text: 'Ask.', actions: ['G answers ++', 'L asked = 1'], npcLink: 1 },
    1: { text: 'Never offered.', conditions: ['G lines < 0'], npcLink: null },
    2: { text: 'Leave.', actions: ['G answers ++'], npcLink: null },
  },
});

export const second = conversation({
  npc: {
    0: { text: ['Line 10'], bckImage: Bg.HOME_POOR, actions: ['G lines ++'], pcLinks: [0, 1] },
    1: { text: ['Line 11'], actions: ['G lines ++'], npcLinks: [0] },
  },
  pc: {
    0: { text: 'Stay.', actions: ['G answers ++', 'G good ++'], npcLink: 1 },
    1: { text: 'Go.', actions: ['G answers ++'], npcLink: null },
  },
});
