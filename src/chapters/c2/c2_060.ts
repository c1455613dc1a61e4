import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { JournalEntry } from '../../data/journal_entry';
import { Music } from '../../data/music';
import { express, reveal } from '../vocab';
import { conversation } from '../words';

/** Into the forest. */
export const c2_060 = conversation({
  npc: {
    // North
    0: { voice: 'effect/birds.ogg', text: ['...'], bckImage: Bg.FOREST_START, charImage: [[CharModel.NONE, 'ALL']],
      music: Music.EVENING_HARP, npcLinks: [1] },
    1: { text: ['We went round by the north. I had been beheaded for killing a witch, and now I was being sent to kill one.'],
      npcLinks: [5] },
    5: {
      text: ['There was nothing to hide behind but bushes. Brash was pleased. A worg doesn\'t fit behind a bush.'],
      npcLinks: [4] },
    4: { text: ["Tunes wasn't pleased. He aimed at every bush we passed."], npcLinks: [[2, 'G PoisonedMark > 0'], 3] },
    2: {
      text: ['Jasper tried to watch the trees with wet eyes. The other two walked as if nobody had died. So did I.'],
      npcLinks: [7] },
    7: { text: ['Brash said he knew the way. Jasper was silent. Tunes said there was a lookout tower, farther north.'],
      npcLinks: [6] },
    6: { voice: 'effect/bushes_2.ogg',
      text: ['Nobody felt like talking, so I heard it when twigs snapped behind us, twice. "Badger," said Brash, and walked on.'],
      npcLinks: [12] },
    12: { text: ['...'], npcLinks: [11] },

    // Tunes asks
    11: { text: ['Tunes turned round to me. He looked as if he had last slept in spring.'],
      charImage: [[CharModel.TUNES, 'CF']], npcLinks: [10] },
    10: { speaker: 'Tunes', voice: 'voice/tunes_060_01.ogg', text: ['The demon girl is upset.'], npcLinks: [9] },
    9: { speaker: 'Tunes', voice: 'voice/tunes_060_02.ogg', text: ['What is gnawing at her dark soul?'],
      actions: [express(CharModel.TUNES, 'frown')], pcLinks: [0, 1, 2, 3, 4] },
    14: { speaker: 'Sir Brash', text: ['Keep your demons to yourself, you loon! She\'s frightened enough of the trees.'],
      charImage: [[CharModel.BRASH, 'R'], [CharModel.TUNES, 'LF']], actions: [express(CharModel.BRASH, 'frown')],
      npcLinks: [20] },
    20: { speaker: 'Tunes', text: ['The knight of darkness stands up for the demon girl. Tunes asks himself why.'],
      npcLinks: [19] },
    19: { speaker: 'Sir Brash', text: ["Are you blind, arsehole? I'm in <strong>white</strong>!"], npcLinks: [18] },
    18: { text: ['Tunes walked on, well away from us. Demon girl. Did he know, or did he talk to everybody like that?'], npcLinks: [17] },
    17: { text: ['...'], charImage: [[CharModel.NONE, 'ALL']], npcLinks: [16] },

    // Jasper asks
    16: { text: ['After a while Jasper dropped back and walked beside me.'], charImage: [[CharModel.JASPER, 'CF']],
      actions: [express(CharModel.JASPER, 'frown')], npcLinks: [23] },
    23: { speaker: 'Jasper', voice: 'voice/jasper_060_01.ogg',
      text: ["I've been wanting to ask you something since the summer, only there was never... well, you weren't there, were you."],
      npcLinks: [[21, 'G PoisonedMark > 0'], 22] },
    21: { speaker: 'Jasper',
      text: ['First Orchid, and they said it was you, and now Mark, and he only coughed, he coughed and went on eating, and then...'],
      actions: [express(CharModel.JASPER, 'grieve')], npcLinks: [27] },
    27: { speaker: 'Jasper',
      text: ["It wasn't one of ours, I know them all, and they loved him, so that only leaves... I mean, I'm not saying anything, sir."],
      actions: [express(CharModel.JASPER, 'frown')],
      npcLinks: [[24, 'G rude >= 3'], [24, 'G JasperRude >= 2'], [25, 'G nice >= 3'], 26] },
    24: { speaker: 'Jasper', text: ["You're not always very kind, if I may say so, not that I mind, only it's a long way from there to killing somebody."],
      npcLinks: [28] },
    28: { speaker: 'Jasper', voice: 'voice/jasper_060_02.ogg', text: ["So I thought I'd just ask you, and you needn't answer, but what really happened, the night Orchid died?"],
      npcLinks: [29] },
    29: { speaker: 'Sir Brash', voice: 'voice/brash_060_01.ogg',
      text: ['Look at her. She must have hugged the witch to death.'],
      charImage: [[CharModel.JASPER, 'LF'], [CharModel.BRASH, 'R']], actions: [express(CharModel.BRASH, 'grin')],
      pcLinks: [5, 6, 7] },

    // A hug, perhaps
    30: { speaker: 'Sir Brash', voice: 'voice/brash_060_02.ogg',
      text: ["So it wasn't you. Is that what you're saying?"], npcLinks: [31] },
    31: { speaker: 'Jasper', text: ['I believe her, sir!'], pcLinks: [8, 9, 10, 11, 12] },
    42: { speaker: 'Sir Brash',
      text: ['Witches get killed, even the useful ones. Lord Mace had his own executed, and she\'d served him well.'],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [45] },
    45: { speaker: 'Jasper', text: ["You do hear things about her, sir. They're not very nice."], npcLinks: [44] },
    44: { speaker: 'Sir Brash',
      text: ['You know nothing, boy. Old Alonda was sly. That\'s all. Next to Rivera she was a lamb.'], npcLinks: [43] },
    43: { speaker: 'Sir Brash', voice: 'voice/brash_060_04.ogg',
      text: ["They're vermin, most of them. I'd sooner see them all dead than sort through them."],
      actions: [reveal(JournalEntry.ALONDA, 1)], pcLinks: [17, 18, 19, 20] },

    // She was executed
    47: { speaker: 'Jasper', voice: 'voice/jasper_060_03.ogg', text: ['They executed you? Really... executed?'],
      npcLinks: [48] },
    48: { speaker: 'Sir Brash', text: ['Can\'t you hold your tongue, girl? And you, lad, never heard that. That\'s an order.'], npcLinks: [46] },
    46: { speaker: 'Jasper', text: ['...'], pcLinks: [21, 22, 23] },
    53: { speaker: 'Jasper',
      text: ['I wasn\'t there. People talked, and I thought they\'d made it up. Did... did it hurt?'],
      npcLinks: [54] },
    54: { speaker: 'Sir Brash', text: ["Nobody was to know. She has a gift. That's why she's with us."],
      actions: [express(CharModel.TUNES, 'smile')], npcLinks: [52] },
    52: { speaker: 'Tunes', text: ['Tunes knew it all along.'],
      charImage: [[CharModel.JASPER, 'CF'], [CharModel.TUNES, 'LF']], npcLinks: [51] },
    51: { speaker: 'Jasper', text: ["You did. You told me, and I laughed at you. I'm sorry."], npcLinks: [50] },
    50: { speaker: 'Tunes', text: ['It is nothing. Look out for the beasts now. The ones outside.'],
      actions: [express(CharModel.TUNES, 'frown')], npcLinks: [49] },

    // Alone with Sir Brash
    49: { speaker: 'Sir Brash', text: ["You do that. Go ahead, you and that madman, and see what's there."],
      npcLinks: [66] },
    66: { speaker: 'Jasper', text: ['Yes, sir.'], npcLinks: [65] },
    65: { speaker: 'Tunes', text: ['...'], npcLinks: [64] },
    64: { text: ["They went on ahead. If Scarcewall killed witches, why did Rivera's worgs come for Feline?"],
      charImage: [[CharModel.NONE, 'LF'], [CharModel.NONE, 'CF']], npcLinks: [63] },
    63: { text: ['Brash turned to me. He had to look down a long way.'], charImage: [[CharModel.BRASH, 'CF']],
      npcLinks: [62] },
    62: { speaker: 'Sir Brash', voice: 'voice/brash_060_05.ogg',
      text: ['They told me the lads up here hardly knew you. And the first one I take along is an old friend.'],
      npcLinks: [61] },
    61: { speaker: 'Sir Brash',
      text: ['No wonder. In a hole like Feline everybody knows everybody.'],
      pcLinks: [24, 25, 26, 27] },
    67: { speaker: 'Sir Brash', text: ['They come for the blood. Nobody remembers the face.'],
      npcLinks: [[68, 'G PoisonedMark > 0'], 69] },
    68: { speaker: 'Sir Brash', text: ['Your Target dropped you when things got hot, the rat. And you paid him back. In soup.'],
      actions: [express(CharModel.BRASH, 'grin')], npcLinks: [73] },
    73: { speaker: 'Sir Brash',
      text: ['It was stupid of you to take up with a coward like that. But I like revenge, and you had a right to it.'],
      pcLinks: [28, 29, 30, 31] },
    74: { speaker: 'Sir Brash', text: ['I stick up for you, and you argue. Hold your tongue.'], npcLinks: [69] },
    75: { speaker: 'Sir Brash', text: ["I was in a hurry, that's all."], actions: [express(CharModel.BRASH, 'frown')],
      npcLinks: [69] },
    76: { speaker: 'Sir Brash', text: ["It makes no odds. That one wouldn't have seen the spring."], npcLinks: [69] },
    77: { speaker: 'Sir Brash', text: ['Careful.'], npcLinks: [69] },
    70: { speaker: 'Sir Brash', text: ["So he's next? I'd like to see how you get rid of that one."],
      actions: [express(CharModel.BRASH, 'grin')], npcLinks: [68] },
    71: { speaker: 'Sir Brash', text: ['Then he fancies his chances with you.'], npcLinks: [69] },
    72: { speaker: 'Sir Brash', text: ['What? Ha! Well, why not?'], actions: [express(CharModel.BRASH, 'grin')],
      npcLinks: [[68, 'G PoisonedMark > 0'], 69] },
    56: { speaker: 'Jasper',
      text: ['Orchid never hurt anybody! She healed people, sir! Even people from Scarcewall came to her shop!'],
      npcLinks: [60] },
    60: { speaker: 'Sir Brash', text: ["I've never needed a healer."], npcLinks: [59] },
    59: { speaker: 'Jasper', text: ['But... your face, sir.'], npcLinks: [58] },
    58: { speaker: 'Sir Brash', text: ['What about my face?'], npcLinks: [57] },
    57: { speaker: 'Jasper', text: ["Nothing, sir. I'd better keep an eye on the path, I think."], npcLinks: [49] },

    // Who needs a healer?
    55: { speaker: 'Jasper', text: ['But...!'], npcLinks: [56] },

    // Witches
    40: { speaker: 'Sir Brash',
      text: ['Somebody had to pay. Without a culprit, the mob comes for its lord. So he gave them you.'],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [41] },
    41: { speaker: 'Sir Brash', text: ["If it wasn't you, then that's your bad luck."], npcLinks: [39] },
    39: { text: ['He shrugged. It was still more of a trial than Feline had given me.'], actions: [express(CharModel.BRASH, 'frown')], npcLinks: [42] },
    32: { speaker: 'Sir Brash', voice: 'voice/brash_060_03.ogg', text: ['Why not? Come here.'],
      charImage: [[CharModel.BRASH, 'CF'], [CharModel.NONE, 'LF']], npcLinks: [33] },
    33: { text: ['He opened his arms, and his face stayed as it was. It was like being invited in by a guard dog.'],
      pcLinks: [13, 14, 15, 16] },
    37: { text: ['It hurt. Either nobody had ever hugged him, or that was the idea.'],
      charImage: [[CharModel.BRASH, 'XFD']], npcLinks: [38] },
    38: { speaker: 'Sir Brash', text: ['You make a lousy assassin.'], npcLinks: [36] },
    36: { text: ["He didn't let go. One of his hands was at my waist, and the other was in my hair."], npcLinks: [35] },
    35: { speaker: 'Jasper', text: ["Sir, I'm sure she didn't kill Orchid!"],
      charImage: [[CharModel.JASPER, 'LF'], [CharModel.BRASH, 'R']], pcLinks: [8, 9, 10, 11, 12] },
    34: { speaker: 'Sir Brash', text: ['Tonight, then.'], npcLinks: [35] },
    25: { speaker: 'Jasper', text: ["You were always the kindest girl in Feline, well, you were to me, and how they could think it I really don't know."],
      npcLinks: [28] },
    26: { speaker: 'Jasper', text: ['I never quite knew whether you liked me, not that you had to, but you did like Orchid, one only had to see you with her.'],
      npcLinks: [28] },
    22: { speaker: 'Jasper',
      text: ["They said you'd killed Orchid, and I was up here when I heard, and I thought, no, they mean somebody else, they must."],
      npcLinks: [[24, 'G rude >= 3'], [24, 'G JasperRude >= 2'], [25, 'G nice >= 3'], 26] },
    13: { speaker: 'Tunes', text: ['Are they friends of hers?'], npcLinks: [14] },
    15: { speaker: 'Tunes', text: ['Perhaps another demon?'], npcLinks: [14] },
    3: { text: ["Brash said he knew the way. He didn't say how."], npcLinks: [8] },
    8: { text: ['Jasper and Tunes knew it as far as an old lookout tower. After that they knew only stories.'],
      npcLinks: [6] },
  },

  pc: {
    // Tunes asks
    0: { text: 'You. I have to walk with you all day.', npcLink: 14 },

    // North
    1: { text: 'I think there are beasts following us.', npcLink: 13 },

    // Tunes asks
    2: { text: "I think somebody's hiding back there.", npcLink: 15 },
    3: { text: "Oh, it's nothing.", npcLink: 14 },

    // North
    4: { text: 'At my <em>dark soul</em>?', npcLink: 14 },
    5: { text: "She was well when I left her. That's all I can say.", npcLink: 30 },
    6: { text: 'Nobody killed her. But who\'d believe me?', npcLink: 30 },
    7: { text: "You've caught me. Do you want one too? Mind my ribs.", npcLink: 32 },

    // A hug, perhaps
    8: { text: "She was good to everybody. I'd never have hurt her.", actions: ['G nice ++'], npcLink: 42 },

    // Tunes asks
    9: { text: 'Why would I have done it?', npcLink: 40 },
    10: { text: 'Thank you, Jasper. That makes two of you, with my mother.', npcLink: 42 },

    // North
    11: { text: "I'm a crazed killer. I don't need a reason.", actions: ['G nice --'], npcLink: 40 },
    12: { text: "Please, let's drop it. First she died, then they came for me.", actions: ['G nice ++'], npcLink: 39 },

    // Witches
    13: { text: '<em>[Hug him all the same.]</em>', actions: ['G BraObedi += 2'], npcLink: 37 },
    14: { text: "Not afraid to die? That's your mistake. <em>[Hug him.]</em>",
      actions: ['G BraObedi += 2'], npcLink: 37 },
    15: { text: 'No. I still remember the last one.', npcLink: 34 },

    // Tunes asks
    16: { text: "Shouldn't we keep our eyes open here?", npcLink: 34 },
    17: { text: 'How can you say that? They put me on the block for <strong>one</strong> dead witch!', actions: ['G rude ++'],
      npcLink: 47 },
    18: { text: "Orchid wasn't vermin.", actions: ['G good ++'], npcLink: 56 },
    19: { text: 'Are witches really like that?', npcLink: 55 },
    20: { text: '<em>[Say nothing.]</em>', npcLink: 55 },

    // She was executed
    21: { text: "Why, weren't you there? Everybody else was.", actions: ['G rude ++'], npcLink: 53 },
    22: { text: 'I thought you knew.', npcLink: 53 },

    // Jasper asks
    23: { text: 'I survived it, as you see. And <strong>he</strong> wants more of it.', actions: ['G good ++'],
      npcLink: 56 },

    // Alone with Sir Brash
    24: { text: 'Everybody in Feline knows me. They all came to my execution.', npcLink: 67 },
    25: { text: 'He was Mark\'s best friend.', conditions: ['G PoisonedMark > 0'], npcLink: 70 },
    26: { text: "He's a friend of the man I was engaged to.", conditions: ['G PoisonedMark == 0'], npcLink: 71 },

    // Jasper asks
    27: { text: "Then I'd rather live in Scarcewall. With you.", actions: ['G BraFlirt ++', 'G nice ++'], npcLink: 72 },
    28: { text: "He didn't deserve that.", actions: ['G nice ++'], npcLink: 74 },
    29: { text: 'Thank you for covering for me.', actions: ['G BraObedi ++', 'G nice ++'], npcLink: 75 },

    // Alone with Sir Brash
    30: { text: "I don't know why I did it.", npcLink: 76 },

    // A hug, perhaps
    31: { text: 'Be quiet.', actions: ['G BraObedi --', 'G nice --'], npcLink: 77 },
  },
});
