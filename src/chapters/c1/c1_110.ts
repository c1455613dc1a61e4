import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { Music } from '../../data/music';
import { achieve, anagram } from '../vocab';
import { conversation } from '../words';

/** The nightmare after the blade, and the child who speaks in pieces. */
export const c1_110 = conversation({
  npc: {
    // Under the blade
    0: { text: ['I had heard the blade come down, and I was still listening.'],
      bckImage: Bg.NONE, charImage: [[CharModel.NONE, 'ALL']], music: Music.UNDEAD, npcLinks: [1] },
    1: { text: ['I was lying under it, looking up. It had been clean before.'],
      bckImage: Bg.DREAM_C1_GUILLO, voice: 'effect/fire.ogg', npcLinks: [17] },
    17: { text: ['I wondered who was hurt. There was nobody there but me.'], npcLinks: [16] },
    16: { text: ['I wanted to put a hand to my neck. I had neither.'], npcLinks: [15] },
    15: { text: ['I turned away all the same, and it was as easy as turning in water.'], npcLinks: [14] },

    // The town
    14: { text: ['...'], bckImage: Bg.DREAM_C1_FIRE, npcLinks: [13] },
    13: { text: ['Then I was high up, and below me Feline was on fire. I knew every street of it.'], npcLinks: [12] },
    12: { text: ['People were running through the streets, all one way, and then they all came running back.'],
      bckImage: Bg.DREAM_C1_PEOPLE, npcLinks: [11] },
    11: { text: ['They ran into the lane behind the tannery. It was a dead end. I shouted.'], npcLinks: [10] },
    10: { text: ['Nobody heard me. I went on shouting until the last of them was in.'], npcLinks: [9] },
    9: { text: ['Then a woman ran towards me, holding a broken cup together with both hands.'], npcLinks: [8] },
    8: { text: ["She ran straight through me. She didn't drop a piece."], npcLinks: [7] },
    7: { text: ['Then the demons came. They were walking.'], bckImage: Bg.DREAM_C1_DEMONS, npcLinks: [6] },
    6: { text: ['They looked under the carts, and one of them called down into the well.'], npcLinks: [5] },
    5: { text: ['One of them stopped and sniffed where I was, and went on searching.'], npcLinks: [4] },
    4: { text: ['...'], npcLinks: [3] },
    3: { text: ['I couldn\'t help anybody, and I had no eyes to close.'], npcLinks: [2] },
    2: { text: ['There were dead trees outside the town, and I went in among them. I knew what I was looking for.'],
      bckImage: Bg.DREAM_C1_TREES, pcLinks: [0, 1] },

    // A face in the fire, for one who looks for help
    18: { text: ['Deep in the wood something was burning. Where there was a fire, there might be people.'],
      npcLinks: [19] },
    19: { text: ['There was a face in the fire, and its eyes were brighter than the flames.'],
      bckImage: Bg.DREAM_C1_RAZE, voice: 'effect/fire.ogg', pcLinks: [2, 3, 4] },
    21: { text: ['The eyes went past me. They were searching the trees.'], npcLinks: [22] },
    22: { text: ['The fire began to sink. Under those horns somebody was crying, and it sounded like a child.'], npcLinks: [20] },

    // The same face, for one who looks for an end
    24: { text: ['Deep in the wood something was burning. A fire like that ought to wake anybody.'], npcLinks: [25] },
    25: { text: ["In the fire was a child's face, with horns."],
      bckImage: Bg.DREAM_C1_RAZEY, voice: 'effect/fire.ogg', npcLinks: [23] },
    23: { text: ['I went right up to the flames and felt nothing.'], npcLinks: [20] },

    // The child speaks
    20: { text: ['...'],
      bckImage: Bg.DREAM_C1_TREES, charImage: [[CharModel.RAZEY, 'CF']], npcLinks: [31] },
    31: { text: ['He kept flinching, now on one side, now on the other. I couldn\'t see what was doing it.'], npcLinks: [30] },
    30: { text: ['He saw me, and screamed two words. They sounded like one word, broken and put together wrong.'],
      npcLinks: [29] },
    29: { speaker: 'Demon Child', voice: 'effect/ana_1.ogg', text: ['<em>Knee rust!</em>'], npcLinks: [28] },
    28: { text: [], actions: [anagram('knee rust', 'kestrune')], npcLinks: [[26, 'L AnagramSolved > 0'], 27] },
    26: { speaker: 'Demon Child', text: ['You can hear me. Please. It does not open from inside.'], actions: ['G C1AnagramsSolved ++'],
      npcLinks: [35] },
    27: { text: ['...'], pcLinks: [5, 6] },
    36: { speaker: 'Demon Child', text: ['You can hear me. Please. It does not open from inside.'], npcLinks: [35] },
    33: { text: ['He went on talking. With every word there was less of him.'], npcLinks: [34] },
    34: { text: ['...'], charImage: [[CharModel.NONE, 'ALL']], npcLinks: [32] },

    35: { speaker: 'Demon Child', voice: 'effect/ana_2.ogg', text: ['<em>...in dim prose...</em>'], npcLinks: [39] },
    39: { text: [], actions: [anagram('in dim prose', 'imprisoned')], npcLinks: [[37, 'L AnagramSolved > 0'], 38] },
    37: { speaker: 'Demon Child', voice: 'effect/ana_3.ogg', text: ['<em>...trod true...</em>'],
      actions: ['G C1AnagramsSolved ++'], npcLinks: [40] },
    38: { text: ['...'], pcLinks: [7, 8] },
    41: { speaker: 'Demon Child', voice: 'effect/ana_3.ogg', text: ['<em>...trod true...</em>'], npcLinks: [40] },
    40: { text: [], actions: [anagram('trod true', 'tortured')], npcLinks: [[42, 'L AnagramSolved > 0'], 43] },
    42: { text: ['Something pulled him backwards, very fast, and the trees closed behind him.'],
      charImage: [[CharModel.NONE, 'ALL']], actions: ['G C1AnagramsSolved ++'], npcLinks: [32] },
    43: { text: ['Something pulled him backwards, very fast, and the trees closed behind him.'],
      charImage: [[CharModel.NONE, 'ALL']], npcLinks: [32] },

    // The town again
    32: {
      text: ['Then he screamed from the town. I left the trees and went back for him. The demons had reached our street.'],
      bckImage: Bg.DREAM_C1_DEMONS, npcLinks: [52] },
    52: { text: ['I looked where children always hide: under the stairs, behind the barrels.'], npcLinks: [51] },
    51: { text: ["I found some. They were holding each other's mouths shut."], npcLinks: [50] },
    50: { text: ['None of them had horns. Above them the roof had caught fire, and there he was, in the flames.'],
      bckImage: Bg.DREAM_C1_FIRE, npcLinks: [49] },
    49: { text: ['...'], npcLinks: [48] },
    48: { speaker: 'Demon Child', text: ['It hurts. It does not stop. It hurts.'],
      charImage: [[CharModel.RAZEY, 'CF']], npcLinks: [47] },
    47: { speaker: 'Demon Child', voice: 'effect/ana_4.ogg', text: ['<em>...unable bear...</em>'], npcLinks: [46] },
    46: { text: [], actions: [anagram('unable bear', 'unbearable')], npcLinks: [[44, 'L AnagramSolved > 0'], 45] },
    44: { speaker: 'Demon Child', voice: 'effect/ana_2.ogg', text: ['<em>...other dream...</em>'],
      actions: ['G C1AnagramsSolved ++'], npcLinks: [53] },
    45: { speaker: 'Demon Child', voice: 'effect/ana_2.ogg', text: ['<em>...other dream...</em>'], npcLinks: [53] },
    53: { text: [], actions: [anagram('other dream', 'dear mother')], npcLinks: [[54, 'L AnagramSolved > 0'], 55] },
    54: { text: ['He held out his hand to me. I had none to give him. Then he was gone.'],
      charImage: [[CharModel.NONE, 'ALL']], actions: ['G C1AnagramsSolved ++'],
      npcLinks: [[56, 'G C1AnagramsSolved >= 5'], 57] },
    55: { text: ['He held out his hand to me. I had none to give him. Then he was gone.'],
      charImage: [[CharModel.NONE, 'ALL']], npcLinks: [57] },
    56: { text: ['...'], bckImage: Bg.DREAM_C1_FIRE, actions: [achieve('ACH_DS1')], npcLinks: [58] },
    57: { text: ['...'], bckImage: Bg.DREAM_C1_FIRE, npcLinks: [58] },

    // Among the trees
    58: { text: ['The roof came down on all of them. Then I was outside the town again, among the dead trees, and heard him.'],
      bckImage: Bg.DREAM_C1_TREES, npcLinks: [67] },
    67: { text: ['When I found him, he was still screaming, but he had run out of words.'],
      charImage: [[CharModel.RAZEY, 'CB']], npcLinks: [66] },
    66: { text: ['Someone was lying beside him, in a blue dress.'], npcLinks: [65] },
    65: { text: ['Her hands were blue too, with the dye that had never quite come off.'], npcLinks: [64] },
    64: { text: ['So that was where I had been all this time.'], npcLinks: [63] },
    63: { text: ['He was holding on to one of my hands.'], npcLinks: [62] },
    62: { text: ['...'], bckImage: Bg.NONE, charImage: [[CharModel.NONE, 'ALL']], npcLinks: [61] },
    61: { text: ['It grew dark, and I could feel his fingers.'], music: Music.NONE, npcLinks: [60] },
    60: { text: ['...'], npcLinks: [59] },
  },

  pc: {
    // What is she looking for?
    0: { text: '<em>[Help. Somebody must be able to see me.]</em>', actions: ['G nice ++'], npcLink: 18 },
    1: { text: '<em>[An end to this. Any end.]</em>', actions: ['G nice --'], npcLink: 24 },

    // The face
    2: { text: 'Can you see me?', npcLink: 21 },
    3: { text: 'Help me!', npcLink: 21 },
    4: { text: '...', npcLink: 21 },

    // Broken words
    5: { text: 'Get away from me, demon!', actions: ['G rude ++'], npcLink: 33 },
    6: { text: 'I don\'t understand. Please say it again.', npcLink: 36 },
    7: { text: 'Say it slowly. I\'m listening.', npcLink: 41 },
    8: { text: "I'm sorry. I can't make it out.", actions: ['G nice ++'], npcLink: 41 },
  },
});
