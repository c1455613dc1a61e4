import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { Music } from '../../data/music';
import { achieve, anagram, express } from '../vocab';
import { conversation } from '../words';

/** The cage dream message. */
export const c4_063 = conversation({
  npc: {
    0: { text: ['...'], bckImage: Bg.DREAM_CAGE, charImage: [[CharModel.RAZEY, 'CB']], music: Music.INNER_SANCTUM,
      pcLinks: [0, 1, 2] },
    3: { speaker: 'Raze', voice: 'effect/ana.ogg', text: ['<em>Tether or awe...</em>'], npcLinks: [4] },
    4: { text: [], actions: [anagram('tether or awe', 'there are two')], npcLinks: [[1, 'L AnagramSolved > 0'], 2] },
    1: { text: ['<em>There are two.</em> The boy had hidden it in his words. He meant himself and me, I supposed.'],
      actions: ['G C4AnagramsSolved ++', achieve('ACH_DS4')], npcLinks: [5] },
    5: { speaker: 'Raze', text: ["They've caught you again, like me. Now you can't hold my hand."], npcLinks: [13] },
    13: { speaker: 'Raze', text: ['We have to fight! Both of us! Then we can get out!'], npcLinks: [12] },
    12: { text: ['...'], charImage: [[CharModel.NONE, 'ALL']], npcLinks: [11] },
    11: { text: ['...'], bckImage: Bg.DREAM_C1_FIRE, music: Music.NONE, actions: [express(CharModel.RAZE, 'smile')],
      npcLinks: [10] },
    10: { speaker: 'Orchid', voice: 'voice/orchid_063_01.ogg',
      text: ['You are all alone, face to face with a demonspawn. What do you do?'],
      charImage: [[CharModel.ORCHID_HORROR, 'CF']], npcLinks: [9] },
    9: { speaker: 'Raze', voice: 'voice/raze_063_01.ogg',
      text: ["She'd think of something, I'm sure, if she weren't hanging from a cross."],
      charImage: [[CharModel.RAZE, 'CF']], npcLinks: [8] },
    8: { text: ["That was no child's voice. A cross? What cross?"], npcLinks: [7] },
    7: { text: ['I tried to hold out my hand, and the rope held it back. He was right.'], npcLinks: [6] },
    2: { text: ["Perhaps the boy's words meant nothing else. Perhaps he was only frightened."], npcLinks: [5] },
  },

  pc: {
    0: { text: "Raze? You're a child again!", npcLink: 3 },
    1: { text: 'Where are you?', npcLink: 3 },
    2: { text: 'Oh no. Not again.', npcLink: 3 },
  },
});
