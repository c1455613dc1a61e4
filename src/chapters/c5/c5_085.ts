import { conversation } from '../words';

/** Somebody made a mistake that night, and it wasn't Orchid. */
export const c5_085 = conversation({
  npc: {
    0: { speaker: 'Raze',
      text: ['Orchid knew what she was carrying. She had read every word that was ever written about it.'],
      npcLinks: [1] },
    1: { speaker: 'Raze',
      text: ['She must have known the <strong>hour</strong>. And just before it she sends you home, and then they come for you.'],
      npcLinks: [2] },
    2: { speaker: 'Raze',
      text: ["You were to bring up her son, and they put you on a scaffold. Speak up, Bright, he's loud. Was that a plan?"],
      pcLinks: [0, 1, 2, 3, 4] },
    3: { speaker: 'Raze', text: ['<em>She</em> could. She had it written down, and underlined.'], npcLinks: [4] },
    4: { speaker: 'Raze', text: ['She made no mistake. I did.'], pcLinks: [5, 6, 7, 8] },
    9: { speaker: 'Raze', text: ['No.'], npcLinks: [10] },
    5: { speaker: 'Raze', text: ["No. It wasn't. But she made no mistake. I did."], pcLinks: [5, 6, 7, 8] },
    6: { speaker: 'Raze', text: ['There was no accident that night. There was one mistake, and it was mine.'],
      pcLinks: [9, 6, 7, 8] },
    7: { speaker: 'Raze', text: ['Yes. <strong>I</strong> happened.'], npcLinks: [8] },
    8: { speaker: 'Raze', text: ['The mistake was mine. It was never hers.'], pcLinks: [9, 6, 7, 8] },
  },

  pc: {
    0: { text: 'Nobody can work out the exact moment.', npcLink: 3 },
    1: { text: "If you put it like that... no. It wasn't.", npcLink: 5 },
    2: { text: 'It was an accident!', npcLink: 6 },
    3: { text: 'What are you getting at?', npcLink: 4 },
    4: { text: "Something else happened. Didn't it?", npcLink: 7 },
    5: { text: '<em>You</em> did?', npcLink: null },
    6: { text: 'What do you mean?', npcLink: null },
    7: { text: 'But you were only a baby then.', npcLink: 9 },
    8: { text: '...', npcLink: null },
    9: { text: 'Yours?', npcLink: null },
  },
});
