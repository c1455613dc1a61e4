import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { Music } from '../../data/music';
import { anagram, explore } from '../vocab';
import { conversation } from '../words';

/** The cage in the dream, and a child in it. */
export const c3_010 = conversation({
  npc: {
    // The title card
    0: { text: [], bckImage: Bg.CHAPTER_3, charImage: [[CharModel.NONE, 'ALL']], music: Music.NONE, npcLinks: [1] },

    // The cage
    1: { text: ['The snoring had stopped. I opened my eyes, and it made no difference.'],
      bckImage: Bg.DREAM_CAGE, music: Music.UNDEAD,
      npcLinks: [4] },
    4: { text: ['Then the dark began to have shapes in it.'], npcLinks: [[2, 'G ForestRestTrustsHumans > 0'], 3] },
    2: { text: ['I had lain down close to somebody. That side of me was cold now.'], npcLinks: [6] },
    6: { text: ['There were skulls, and bones. And there were bars, on every side of me.'], npcLinks: [5] },
    5: { text: [], actions: [explore('cage')],
      npcLinks: [[8, 'L exploreFog == 1'], [9, 'L exploreBones == 1'], [10, 'L exploreSkulls == 1'], [11, 'L exploreChains == 1'], [12, 'L exploreCage == 1'], 13] },
    8: { text: ['Dark fog lay in the cage, and round it.'], npcLinks: [14] },
    14: { text: ['I held out my hand, and the fog hid it to the wrist. I pulled it back.'],
      actions: ['L exploreFog = 2'],
      npcLinks: [[13, 'L exploreFog > 0', 'L exploreBones > 0', 'L exploreSkulls > 0', 'L exploreChains > 0', 'L exploreCage > 0'], 5] },

    // Somebody speaks
    13: { speaker: 'Demon Child', voice: 'effect/ana_1.ogg', text: ['<em>Nuke rest...</em>'],
      charImage: [[CharModel.RAZEY, 'CB']], npcLinks: [18] },
    18: { text: [], actions: [anagram('nuke rest', 'kestrune')], npcLinks: [[16, 'L AnagramSolved > 0'], 17] },
    16: { speaker: 'Demon Child', text: ["Kestrune! You hear! You don't listen!"], actions: ['G C3AnagramsSolved ++'],
      npcLinks: [20] },
    20: { speaker: 'Demon Child', text: ["You can't help. It isn't your fault. You're alone. It's cold. I'm alone too."],
      npcLinks: [19] },
    19: { speaker: 'Demon Child', text: ['They watch us. Through the bars. Nobody comes.'], npcLinks: [24] },
    24: { text: ['I knew him. He had held my hand when I was dead. It was Raze.'], npcLinks: [23] },
    23: { text: ['A pain ran down my neck. Three lives, the weeping woman had said. Was his one of them?'],
      npcLinks: [22] },
    22: { text: ['The last time I had come without a body. I looked down. This time it had come with me.'],
      npcLinks: [21] },
    21: { text: ['He had grown a little, and his chains had been let out, like a hem.'],
      pcLinks: [0, 1, 2, 3] },

    // The child
    25: { speaker: 'Raze', text: ["It hurts. There isn't anything else."], npcLinks: [26] },
    26: { speaker: 'Raze', voice: 'effect/ana_2.ogg', text: ['<em>...top mistake...</em>'], npcLinks: [33] },
    33: { text: [], actions: [anagram('top mistake', 'make it stop')], npcLinks: [[31, 'L AnagramSolved > 0'], 32] },
    31: { speaker: 'Raze', text: ["Where's my mother? Why does it hurt so much? <strong>Why?</strong>"],
      actions: ['G C3AnagramsSolved ++'], pcLinks: [4, 5, 6, 7] },

    // The signs
    34: { speaker: 'Raze', text: ["I'm trying. I'm trying."], npcLinks: [35] },
    35: { speaker: 'Raze', voice: 'effect/magic_transition.ogg', text: ['Look. The signs. Do you see them?'],
      bckImage: Bg.DREAM_CAGE_SYMBOLS, npcLinks: [42] },
    42: {
      text: ['They hung in the dark and glowed: a hanged man, a tentacle, an eye, a horn, a flame. I had never learnt such letters.'],
      charImage: [[CharModel.NONE, 'ALL']], npcLinks: [41] },
    41: { speaker: 'Raze', text: ['Keep them! Or she died for nothing!'], npcLinks: [40] },
    40: { text: ['...'], npcLinks: [39] },
    36: { speaker: 'Raze', text: ['Remember what you see! All of it!'], npcLinks: [35] },
    37: { speaker: 'Raze', text: ['The shadow. It laughs.'], npcLinks: [35] },
    38: { speaker: 'Raze', text: ['Then why can I still hear her singing?'], npcLinks: [35] },
    32: { speaker: 'Raze', text: ["Where's my mother? Why does it hurt so much? <strong>Why?</strong>"],
      pcLinks: [4, 5, 6, 7] },
    28: { speaker: 'Raze', text: ['Those who like it. When I hurt, they eat.'], npcLinks: [26] },
    27: { speaker: 'Raze', text: ['Before. After. It hurts in both.'], npcLinks: [26] },
    29: { text: ['My fingers went through his arm. He was mist, thick and cold.'], npcLinks: [30] },
    30: { speaker: 'Raze', text: ["Where are you? I can't feel you. It only hurts."], npcLinks: [26] },
    17: { speaker: 'Demon Child', text: ["You're alone. It's cold. I'm alone too."], npcLinks: [19] },
    9: {
      text: ['The floor was covered with bones. Either there had been others before me, or I was meant to think so.'],
      actions: ['L exploreBones = 2'],
      npcLinks: [[13, 'L exploreFog > 0', 'L exploreBones > 0', 'L exploreSkulls > 0', 'L exploreChains > 0', 'L exploreCage > 0'], 5] },
    10: { text: ['Three skulls lay side by side, and they looked sorry for me.'],
      actions: ['L exploreSkulls = 2'],
      npcLinks: [[13, 'L exploreFog > 0', 'L exploreBones > 0', 'L exploreSkulls > 0', 'L exploreChains > 0', 'L exploreCage > 0'], 5] },
    11: { text: ["Chains hung from the ceiling, and chains grew out of the floor, as if the bars weren't enough."],
      npcLinks: [15] },
    15: { text: ['None of them held me. Even so, I could hardly lift my arm.'], actions: ['L exploreChains = 2'],
      npcLinks: [[13, 'L exploreFog > 0', 'L exploreBones > 0', 'L exploreSkulls > 0', 'L exploreChains > 0', 'L exploreCage > 0'], 5] },
    12: { text: ['I looked for a door and found more bars, so old that the rust had run down them and dried.'],
      actions: ['L exploreCage = 2'],
      npcLinks: [[13, 'L exploreFog > 0', 'L exploreBones > 0', 'L exploreSkulls > 0', 'L exploreChains > 0', 'L exploreCage > 0'], 5] },
    3: { text: ['None of the others was there to stare at me. For one breath I was glad of it.'], npcLinks: [7] },
    7: { text: ['Then I saw what I had instead: skulls, and bars.'], npcLinks: [5] },
  },

  pc: {
    // Somebody speaks
    0: { text: "Raze? What's happening?", npcLink: 25 },

    // The title card
    1: { text: "Who's watching us?", npcLink: 28 },

    // Somebody speaks
    2: { text: 'Is this the past?', npcLink: 27 },
    3: { text: '<em>[Try to touch him.]</em>', npcLink: 29 },

    // The cage
    4: { text: 'Shh. Try to be calm.', npcLink: 34 },
    5: { text: 'Tell me what to do.', npcLink: 36 },
    6: { text: 'Who is hurting you?', npcLink: 37 },

    // The child
    7: { text: "Your mother's dead.", npcLink: 38 },
  },
});
