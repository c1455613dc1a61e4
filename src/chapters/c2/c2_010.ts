import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { JournalEntry } from '../../data/journal_entry';
import { Music } from '../../data/music';
import { express, reveal } from '../vocab';
import { conversation } from '../words';

/** Out of the prison, and what Rose wants to see. */
export const c2_010 = conversation({
  npc: {
    // The title card
    0: { text: [], bckImage: Bg.CHAPTER_2, charImage: [[CharModel.NONE, 'ALL']], music: Music.NONE,
      npcLinks: [[1, 'G HasPoison > 0'], 2] },
    1: { text: ['...'], bckImage: Bg.FELPRIS_DAYLIGHT, music: Music.DARK_TIMES,
      actions: [reveal(JournalEntry.POISON, 0)], npcLinks: [3] },

    // Daylight
    3: { text: ['Outside the gate the daylight hit me in the face. I walked into it with my eyes shut.'],
      actions: [express(CharModel.ROSE, 'normal')], npcLinks: [5] },
    5: { text: ['When I could see again, there were trees, and no wall behind them. I caught myself looking for one.'],
      npcLinks: [4] },
    4: { speaker: 'Rose Jayden', voice: 'voice/rose_010_01.ogg',
      text: ['Don\'t you just love these forests of yours? All that air, and nobody\'s breathed it yet!'],
      charImage: [[CharModel.ROSE, 'R']], pcLinks: [0, 1, 2] },

    // The knife
    6: { voice: 'effect/stab.ogg', text: ['Rose smiled at me, took hold of my wrist, and drove her knife into my arm.'],
      bckImage: Bg.ROSE_STAB, charImage: [[CharModel.NONE, 'R'], [CharModel.ROSE_STABBY, 'XF']], pcLinks: [3, 4, 5] },
    10: { text: ['It had gone in as far as the bone. When she pulled it out, the blood came after it.'], npcLinks: [11] },
    11: { text: ['I pressed my other hand over the hole, and felt my heart beat in it.'], npcLinks: [9] },
    9: { speaker: 'Rose Jayden', text: ['Sorry!'], bckImage: Bg.FELPRIS_DAYLIGHT,
      charImage: [[CharModel.ROSE_STABBY, 'CF']], npcLinks: [8] },
    8: {
      text: ['She was still smiling. She wiped the blade on a leaf and put it back in the sheath between her shoulders.'],
      actions: [express(CharModel.ROSE_STABBY, 'normal')], npcLinks: [7] },
    7: { speaker: 'Rose Jayden', voice: 'voice/rose_010_02.ogg',
      text: ['I had to see it, dear. They told me how fast you heal, and I never believe a thing until I\'ve looked.'],
      pcLinks: [6, 7, 8, 9] },

    // It closes
    12: { speaker: 'Rose Jayden',
      text: ['But I can\'t, dear. I could try all morning. That\'s what\'s so lovely about you.'], npcLinks: [13] },
    13: { speaker: 'Rose Jayden', text: ['Show me! Quick, before we miss it!'], music: Music.DARK_TIMES,
      npcLinks: [22] },
    22: { text: ['She took my fingers off the wound, one after the other.'], npcLinks: [21] },
    21: { speaker: 'Rose Jayden', text: ['Oh, look at it go! Look at that! And not even a bandage!'], npcLinks: [20] },
    20: {
      text: ['It had stopped bleeding. Where the hole had been there was a pink line, and while I looked, it faded.'],
      pcLinks: [10, 11, 12] },

    // A present
    23: { speaker: 'Rose Jayden',
      text: ['Oh, nothing\'s next! I only had to be sure it was you. They might have given me any redhead!'],
      npcLinks: [24] },
    24: { speaker: 'Rose Jayden', voice: 'voice/rose_010_03.ogg',
      text: ["Here, take the knife. It's for the road. You two know each other now."],
      actions: [express(CharModel.ROSE_STABBY, 'noKnife')], pcLinks: [13, 14, 15, 16] },
    28: { speaker: 'Rose Jayden',
      text: ['Into your belt with it! There are beasts where we\'re going, and you can\'t just stand there and heal at them!'],
      npcLinks: [29] },

    // Why they need her
    29: { speaker: 'Rose Jayden',
      text: ['Now we really must go, dear. People are dying in that camp every day, and here we are, chatting.'],
      pcLinks: [17, 18, 19, 20] },
    32: { speaker: 'Rose Jayden',
      text: ["Oh, not you as well! It's all anybody talks about! The wounded, the rations, the wounded!"],
      npcLinks: [33] },
    33: { speaker: 'Rose Jayden',
      text: ["And all over wolves, dear, when I've had wars with people in them, and music, and such nice suppers afterwards!"],
      npcLinks: [31] },

    // The Council
    31: { speaker: 'Rose Jayden', voice: 'voice/rose_010_04.ogg',
      text: ['And you\'ll meet two friends of mine, from the Scarcewall Council. Knights! Aren\'t you looking forward to it?'],
      pcLinks: [21, 22, 23, 24] },
    36: { speaker: 'Rose Jayden',
      text: ['The people Lord Mace trusts! There are so few of us that we all fit round one table!'], npcLinks: [37] },
    37: { speaker: 'Rose Jayden',
      text: ["And we always stand up for each other. So do show them some respect. They notice if you don't."],
      pcLinks: [22, 23, 25] },

    // Gossip
    39: { speaker: 'Rose Jayden',
      text: ['And you know the commander already. It\'s Mark! The whole camp says you were engaged. Is it true?'],
      pcLinks: [26, 27, 28, 29] },
    41: { speaker: 'Rose Jayden',
      text: ['Only to the recruits, poor man. He has so many funerals, and it takes his mind off them.'],
      npcLinks: [42] },
    42: { speaker: 'Rose Jayden', text: ['I\'ve met him, you know. He has a very nice horse.'], npcLinks: [46] },
    46: { speaker: 'Rose Jayden', voice: 'voice/rose_010_05.ogg',
      text: ["But listen to me gossip, and they're having a war down there, and you haven't even seen the tents, so come along, dear!"],
      npcLinks: [45] },
    45: { text: ['...'], charImage: [[CharModel.NONE, 'ALL']], npcLinks: [44] },
    43: { speaker: 'Rose Jayden',
      text: ["Never say that in front of the Council! Half of them married for money, and they can't bear to hear it!"],
      npcLinks: [42] },
    40: { speaker: 'Rose Jayden',
      text: ['Sir Jarlan and Sir Brash! You\'ll hear them long before you see them!'],
      npcLinks: [39] },
    38: { speaker: 'Rose Jayden', text: ["Oh, you sweet thing! I do hope I'm there to see it!"], npcLinks: [39] },
    34: { speaker: 'Rose Jayden',
      text: ['The worgs bite you, and up you get again. My lord thought of it at breakfast, and he was pleased all day.'],
      npcLinks: [31] },
    35: { speaker: 'Rose Jayden', text: ['Now, now! Some of them are really quite nice! One or two!'], npcLinks: [31] },
    30: { speaker: 'Rose Jayden',
      text: ["<strong>You</strong> ought to be afraid of me! I won the Knights' Cup two years running, and I wasn't even a knight!"],
      npcLinks: [29] },
    25: { speaker: 'Rose Jayden', text: ["I wouldn't dream of it! Think of the shirt!"], npcLinks: [26] },
    26: { speaker: 'Rose Jayden',
      text: ['I only had to be sure it was you. They might have given me any girl with red hair.'], npcLinks: [24] },
    27: { speaker: 'Rose Jayden',
      text: ['You aren\'t! It does it by itself. There are others like you, but they never let me get this close.'],
      npcLinks: [26] },
    14: { speaker: 'Rose Jayden', text: ['How it closes, dear! They say a hole like that is no worse than a splinter to you.'],
      npcLinks: [13] },
    15: { speaker: 'Rose Jayden', text: ["But I am! I'd never do it to anybody who minded it for long!"],
      npcLinks: [13] },
    18: {
      text: ['I hit out at her, again and again, and each time her arm was there first.'],
      npcLinks: [19] },
    19: {
      text: ['All that while the knife stayed on her back. She fought me with one hand and held her cloak up with the other.'],
      npcLinks: [17] },
    17: { speaker: 'Rose Jayden',
      text: ['Now stop that. You\'ll only open it up, and then we\'ll have to wait all over again.'], npcLinks: [16] },
    16: { text: ['I gave up, and held my arm against my chest.'], npcLinks: [13] },
    2: { text: ['...'], bckImage: Bg.FELPRIS_DAYLIGHT, music: Music.DARK_TIMES, npcLinks: [3] },
  },

  pc: {
    // Daylight
    0: { text: 'They\'re lovely. Haven\'t you any at home?', npcLink: 6 },
    1: { text: 'Why? Have you burnt yours down?', actions: ['L BurnYours = 1', 'G rude ++'], npcLink: 6 },
    2: { text: '<em>[Take a deep breath.]</em>', npcLink: 6 },

    // The title card
    3: { text: 'Aaah!', npcLink: 10 },

    // Daylight
    4: { text: 'Damn you! Are you mad?', actions: ['G nice --'], npcLink: 10 },
    5: { text: 'I only asked about your forests!', conditions: ['L BurnYours == 1'], npcLink: 10 },

    // The knife
    6: { text: 'You tried to kill me!', npcLink: 12 },
    7: { text: "See what? What's there to see?", npcLink: 14 },
    8: { text: 'And I thought you were nice.', npcLink: 15 },
    9: { text: '<em>[Go for her with my bare hands.]</em>', actions: ['G nice --', 'G fighter ++'], npcLink: 18 },

    // It closes
    10: { text: "First my head, now my arm. What's next?", npcLink: 23 },

    // The knife
    11: { text: "Don't ever do that again.", npcLink: 25 },

    // It closes
    12: { text: 'But... how am I doing that?', npcLink: 27 },
    13: { text: "I'd rather not touch it.", npcLink: 28 },

    // A present
    14: { text: "Yes. We've met.", npcLink: 29 },
    15: { text: 'Thanks. I suppose.', actions: ['G nice ++'], npcLink: 29 },
    16: { text: "Aren't you afraid I'll use it on you?", npcLink: 30 },

    // Why they need her
    17: { text: "They're dying, and that's how you talk about it?", npcLink: 32 },
    18: { text: 'And how am I supposed to stop that?', npcLink: 34 },
    19: { text: 'You meant it, then? About the worgs and me?', npcLink: 34 },

    // It closes
    20: { text: 'I could help them die faster.', actions: ['G evil ++'], npcLink: 35 },
    21: { text: "What's the Scarcewall Council?", npcLink: 36 },
    22: { text: 'I\'ll be glad of anybody. For months there was only the jailer.', npcLink: 39 },

    // The Council
    23: { text: 'Which friends are those?', npcLink: 40 },

    // A present
    24: { text: 'No. One friend of yours is enough.', actions: ['G nice --'], npcLink: 39 },

    // The Council
    25: { text: "I'll treat them any way I please.", actions: ['G nice --'], npcLink: 38 },

    // Gossip
    26: { text: 'Mark commands that camp? And he brags about me?', npcLink: 41 },
    27: { text: "He had prospects. That's why I said yes.", npcLink: 43 },
    28: { text: "No. It isn't true.", npcLink: 42 },

    // A present
    29: { text: '...', npcLink: 42 },
  },
});
