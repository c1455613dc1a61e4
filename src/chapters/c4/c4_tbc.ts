import { Bg } from '../../data/bg';
import { conversation } from '../words';

/** Shows the next chapter's card until that chapter is told. */
export const c4_tbc = conversation({
  npc: {
    0: { text: [], bckImage: Bg.CHAPTER_5, npcLinks: [1] },
  },

  pc: {

  },
});
