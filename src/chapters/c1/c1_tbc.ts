/*
 * One wordless node that shows the Chapter 2 background image.
 */
import { Bg } from '../../data/bg';
import { conversation } from '../words';

export const c1_tbc = conversation({
  npc: {
    0: { text: [], bckImage: Bg.CHAPTER_2, npcLinks: [1] },
  },
  pc: {},
});
