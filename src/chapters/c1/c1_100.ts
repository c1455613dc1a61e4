import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { Music } from '../../data/music';
import { conversation } from '../words';

/** The scaffold. */
export const c1_100 = conversation({
  npc: {
    // The square
    0: { text: ['I had never dared to watch an execution close up.'],
      bckImage: Bg.GUIL_FAR, music: Music.CRISIS, npcLinks: [1] },
    1: { text: ['Now the guards led me along the fence, and behind it the crowd drew back from me.'], npcLinks: [6] },
    6: {
      text: ['For days in the town prison I had wanted to tell Orchid that she was dead. Come to me first, she had said.'],
      npcLinks: [5] },
    5: { text: ['I had asked every man who brought me water where her child was. There had never been a child, they said.'],
      npcLinks: [4] },
    4: { text: ['Half the town was there, screaming. I knew their coughs. I knew which bottle each of them needed.'],
      npcLinks: [3] },
    3: { speaker: 'Mob', voice: 'effect/mob.ogg', text: ['Justice! Justice for Orchid!'], npcLinks: [2] },
    2: { speaker: 'Mob', text: ['She murdered our sick!'], pcLinks: [0, 1] },

    // The dead
    10: { speaker: 'Mob', text: ['My son! There was nobody left to give him his drops!'], npcLinks: [11] },
    11: { speaker: 'Mob', text: ['My brother! He died at the door of the shop, waiting!'], npcLinks: [9] },
    9: { speaker: 'Mob', text: ['My little girl! Her name was Orchid!'], npcLinks: [[7, 'L defendSelf == 1'], 8] },
    7: { speaker: 'Bright', text: ['I\'m innocent! You know me! I brewed your syrup! I still can!'], npcLinks: [8] },
    8: { speaker: 'Mob', text: ['Burn her! Burn her as she burnt our Orchid!'], npcLinks: [14] },
    14: { speaker: 'Mob', text: ['Justice!'], npcLinks: [[12, 'L defendSelf == 1'], 13] },
    12: { speaker: 'Bright', text: ["Justice? You haven't asked me one question!"], npcLinks: [13] },

    // The ramp
    13: {
      text: ['My dress still stained whoever touched it, so nobody had searched it. I shut my hand round Orchid\'s key, and walked.'], npcLinks: [17] },
    17: {
      text: ['The guards had locked my parents in. Father had broken his hand on the door. At least the two of them wouldn\'t see.'],
      npcLinks: [16] },
    16: { text: ['I knew every face along the fence. I looked for Mark\'s and Flora\'s, and found neither.'], npcLinks: [15] },
    15: { speaker: 'Guard', voice: 'voice/guarda_100_01.ogg', text: ['Up the ramp.'],
      charImage: [[CharModel.ARREST_GUARD, 'R']], pcLinks: [2, 3] },
    18: { speaker: 'Guard', text: ['Mark? You\'ll have Lord Second himself! He\'s come out specially.'], npcLinks: [19] },
    19: { speaker: 'Guard', text: ['Go on. Up.'], npcLinks: [29] },

    // The old man
    29: { text: ['The men waiting on the platform looked past me.'],
      bckImage: Bg.GUIL_NEAR, charImage: [[CharModel.NONE, 'ALL']], npcLinks: [28] },
    28: { text: ['Among all their boots stood a single wooden leg.'], npcLinks: [27] },
    27: { text: ['I knew whose it was. He had asked the Four to keep me in one piece.'],
      charImage: [[CharModel.ARISTO, 'L']], npcLinks: [26] },
    26: { speaker: 'Guard', voice: 'voice/guarda_100_02.ogg', text: ['You! How did you get up here?'],
      charImage: [[CharModel.ARREST_GUARD, 'R']], npcLinks: [25] },
    25: { speaker: 'Old Cultist', voice: 'voice/oldcult_100_01.ogg', text: ['Gently, sir. I only want to bless her.'],
      npcLinks: [24] },
    24: { speaker: 'Guard', text: ["Lord Second hasn't allowed any priests."], npcLinks: [23] },
    23: { text: ['They went on about it for a while. I looked at his wooden leg, so as not to look up.'], npcLinks: [22] },
    22: { speaker: 'Guard',
      text: ['One blessing, old man, and no cult prayers! Then it\'s back behind the fence, or you\'re next.'], npcLinks: [21] },
    21: { text: ['...'],
      charImage: [[CharModel.ARISTO, 'CF'], [CharModel.NONE, 'R'], [CharModel.NONE, 'L']], npcLinks: [20] },
    20: { speaker: 'Old Cultist', voice: 'voice/oldcult_100_02.ogg', text: ['Quickly, child. Are you innocent?'],
      pcLinks: [4, 5, 6] },
    32: { text: ['He nodded, as if he had only wanted to be sure. He pressed my hand, and his was shaking.'],
      npcLinks: [33] },
    33: { speaker: 'Old Cultist', voice: 'voice/oldcult_100_03.ogg',
      text: ['The Four forget nothing, child. There will be a reckoning.'], npcLinks: [31] },
    31: { speaker: 'Old Cultist', voice: 'voice/oldcult_100_04.ogg',
      text: ['And on that day, all who were wronged will get up again.'], npcLinks: [30] },
    30: { speaker: 'Old Cultist', voice: 'voice/oldcult_100_05.ogg', text: ["It won't be today. I did ask."],
      pcLinks: [7, 8, 9] },

    // The sentence
    37: { speaker: 'Guard', voice: 'voice/guarda_100_03.ogg', text: ["That's enough. Girl! Over here."],
      charImage: [[CharModel.NONE, 'CF'], [CharModel.ARISTO, 'L'], [CharModel.ARREST_GUARD, 'R']], npcLinks: [38] },
    38: { text: ['The guard pushed me at a huge man in a mask, and wiped his hand on his trousers.'], npcLinks: [36] },
    36: { text: ['High above me hung the blade. I could smell the oil.'],
      bckImage: Bg.GUIL_CLOSEUP, charImage: [[CharModel.NONE, 'ALL']], npcLinks: [35] },
    35: { text: ['Lord Second stood below among his soldiers. One of them was Mark, and Mark was looking at his own boots.'],
      npcLinks: [34] },
    34: { speaker: 'Lord Second', voice: 'voice/lordsecond_100_01.ogg',
      text: ['For the murder of Orchid, healer of Feline, I sentence you to death by beheading.'], pcLinks: [10, 11] },
    40: { text: ['The square went so quiet that I heard a single child cough. Mark\'s boots didn\'t move.'], npcLinks: [41] },
    41: { text: ['The giant put his hand on my neck and pressed me down. His hand was warm.'],
      npcLinks: [39] },
    39: { text: ['I closed my eyes. On the ramp I heard the old man being led away. One step, one knock.'],
      music: Music.NONE, npcLinks: [44] },
    44: { text: ['...'], bckImage: Bg.NONE, npcLinks: [43] },
    43: { text: ['...'], voice: 'effect/guillo.ogg', npcLinks: [42] },
  },

  pc: {
    // Behind the fence
    0: { text: "I haven't killed anybody!", actions: ['L defendSelf = 1'], npcLink: 10 },
    1: { text: '<em>[Walk on.]</em>', npcLink: 10 },

    // Up the ramp
    2: { text: "Let me speak to Mark. He's in the guard.", npcLink: 18 },
    3: { text: '<em>[Keep quiet. What could Mark do?]</em>', npcLink: 19 },

    // Are you innocent?
    4: { text: 'Yes.', npcLink: 32 },
    5: { text: "Yes! You're the first who has asked!", npcLink: 32 },
    6: { text: '<em>[Nod, and cry.]</em>', npcLink: 32 },

    // Not today
    7: { text: '<em>[Nod.]</em>', npcLink: 37 },
    8: { text: 'Thank you for asking.', npcLink: 37 },
    9: { text: "That doesn't help me much, does it?", npcLink: 37 },

    // The sentence
    10: { text: 'Mark! Look up! Tell them!', npcLink: 40 },
    11: { text: '<em>[Sink to my knees.]</em>', npcLink: 39 },
  },
});
