import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { JournalEntry } from '../../data/journal_entry';
import { express, reveal } from '../vocab';
import { conversation } from '../words';

/** Two men warn her, each of the other. */
export const c3_025 = conversation({
  npc: {
    // Fisher's notebook question
    0: { text: ['...'], bckImage: Bg.FOREST_REST_DAY_NOTRAN, npcLinks: [1] },
    1: { text: ["The others hadn't stirred. Brash's black eye was open, but it always was."],
      bckImage: Bg.FOREST_REST_DAY_NOTRAN, charImage: [[CharModel.FISHER, 'CF']], npcLinks: [4] },
    4: {
      text: ['It could do no harm to hear the old man out. I got up and followed him as far as the rocks.'],
      actions: [express(CharModel.FISHER, 'smile')], npcLinks: [[2, 'G HasPortalSymbols > 0'], 3] },
    2: { speaker: 'Fisher', text: ['That little book of yours. Do you write your dreams in it?'],
      pcLinks: [0, 1, 2, 3] },
    6: { speaker: 'Fisher', text: ['My wife used to believe that dreams mean something.'], pcLinks: [4, 5, 6, 7] },
    10: { speaker: 'Fisher', text: ['She dreamt of the sea for thirty years. We never got there.'], npcLinks: [11] },
    11: { speaker: 'Fisher', text: ['But she got up every morning all the same. So do you, after everything they did to you.'],
      npcLinks: [3] },
    3: { speaker: 'Fisher', text: ['Have half my apple. It\'s like you, child: sound to the core, whatever they say.'],
      npcLinks: [13] },

    // That man
    13: { speaker: 'Fisher',
      text: ["And now quickly, while he sleeps. I'm afraid you won't last long with <strong>that man</strong>."],
      actions: [express(CharModel.FISHER, 'frown')], pcLinks: [8, 9, 10] },
    14: { speaker: 'Fisher', text: ['Why, the knight. The one from Scarcewall.'], npcLinks: [15] },
    15: { speaker: 'Fisher',
      text: ['Before you came, I heard him talking to Sir Jarlan. "Use her up," he said. The rest was no better.'],
      npcLinks: [18] },
    18: { speaker: 'Fisher', text: ["He had names for you. I've been among soldiers for forty years, and even I got up and left the fire."],
      npcLinks: [17] },
    17: { speaker: 'Fisher', text: ['But the two of you had never met, had you?'], pcLinks: [11, 12, 13, 14] },
    19: { speaker: 'Fisher', text: ["I can't think what you did to earn that."],
      npcLinks: [[20, 'G good >= 5'], [21, 'G evil >= 5'], 22] },
    20: { speaker: 'Fisher',
      text: ["He said what a pity it was that you're such a nice girl, seeing what he means to do with you."],
      npcLinks: [27] },
    27: { speaker: 'Fisher', text: ["He can't abide women, not any of them."],
      npcLinks: [29] },
    29: { speaker: 'Fisher', text: ['No watch, he said last night. I didn\'t like the sound of it, so I stayed awake.'], npcLinks: [28] },
    28: { speaker: 'Fisher', voice: 'voice/fisher_025_02.ogg',
      text: ['And then he stopped snoring. He lay there in the dark, and that eye never once left you.'],
      pcLinks: [15, 16, 17, 18, 19, 20] },
    30: { speaker: 'Fisher', text: ["Not so loud. One more day of him, and you'll see what he is. Be careful, that's all I ask."],
      npcLinks: [31] },
    31: { speaker: 'Fisher', voice: 'voice/fisher_025_03.ogg',
      text: ['I\'ve watched him look at you. I\'ve seen men look at a calf like that, in autumn.'], npcLinks: [33] },

    // What he sees in Brash's eyes
    33: { speaker: 'Fisher', text: ["And it isn't love."], pcLinks: [21, 22, 23, 24, 25] },
    37: { speaker: 'Fisher', text: ['I\'ve shared a fire with all sorts for forty years, and I never saw the like.'], npcLinks: [40] },
    40: { speaker: 'Fisher', text: ["It's as if he liked what he saw, and hated you for it."],
      pcLinks: [26, 27, 28, 29] },
    41: { speaker: 'Fisher', text: ["I had a dog once that loved the hens, child. We didn't have hens for long."],
      npcLinks: [42] },
    42: { speaker: 'Fisher', text: ["They're all like that, those knights. Hush. Did he move?"],
      bckImage: Bg.FOREST_REST_DAY_NOTRAN,
      charImage: [[CharModel.NONE, 'CB'], [CharModel.FISHER, 'CF']], npcLinks: [43] },
    43: { speaker: 'Fisher',
      text: ['Women have gone to Lord Mace and said that Sir Brash forced them. He sent them home.'],
      pcLinks: [30, 31, 32, 33] },
    44: { speaker: 'Fisher', text: ['Without the knights the worgs would have had us all.'], npcLinks: [45] },
    45: { speaker: 'Fisher', text: ["The man's mad. And he let nobody pack. A soldier packs for the way home."],
      actions: [express(CharModel.BRASH, 'scowl')], npcLinks: [65] },

    // Brash
    65: { speaker: 'Fisher', voice: 'voice/fisher_025_04.ogg', text: ['Run. Run, while you can.'], npcLinks: [64] },
    64: { speaker: 'Fisher', voice: 'voice/fisher_025_05.ogg', text: ["Don't wait until he... Sir Brash! You're up already."],
      charImage: [[CharModel.BRASH, 'L'], [CharModel.FISHER, 'R']], npcLinks: [63] },
    63: { speaker: 'Sir Brash', voice: 'voice/brash_025_01.ogg', text: ["Don't mind me, old man. I'm asleep."],
      npcLinks: [62] },
    62: { speaker: 'Fisher', text: ["It isn't what you think, sir."], npcLinks: [61] },
    61: { speaker: 'Sir Brash', text: ['So I think wrong. Are you calling me stupid?'],
      actions: [express(CharModel.BRASH, 'fistUp')],
      npcLinks: [60] },
    60: { speaker: 'Fisher',
      text: ["No, sir! I only told her to run a bit more. She'll never keep up with the soldiers otherwise."],
      npcLinks: [59] },
    59: { text: ['The knight let out a long breath.'],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'handsNormal')], npcLinks: [58] },
    58: { speaker: 'Sir Brash', text: ["Off with you. I've got a few things to explain to the girl."], npcLinks: [57] },
    57: { text: ['Fisher bowed his head and went.'], charImage: [[CharModel.NONE, 'R']], npcLinks: [56] },
    56: { text: ['Brash took the apple out of my hand and ate it, core and all. Then he put one finger under my chin, and lifted it.'],
      charImage: [[CharModel.BRASH, 'CF']], actions: [express(CharModel.BRASH, 'fistUp')],
      npcLinks: [[52, 'L BraDoesntLike == 1'], [53, 'G BraGutPig == 1'], [54, 'L BraInnocent == 1'], 55] },
    52: { speaker: 'Sir Brash', text: ["So I don't like you that much. I'm shocked. Enough for what?"],
      npcLinks: [66] },

    // Kitten
    66: { speaker: 'Sir Brash', voice: 'voice/brash_025_02.ogg', text: ['Were you going to run away from me, kitten?'],
      pcLinks: [42, 43, 44, 45, 46] },
    73: { speaker: 'Sir Brash', voice: 'voice/brash_025_03.ogg',
      text: ['Your Mr. Fisher will talk himself into his grave. Nobody tells stories like that about a knight of Scarcewall.'],
      actions: [express(CharModel.BRASH, 'grin'), express(CharModel.BRASH, 'handsNormal')],
      pcLinks: [47, 48, 49, 50, 51] },
    75: { speaker: 'Sir Brash', text: ["You weren't there. Nor was he."], npcLinks: [76] },
    76: { speaker: 'Sir Brash',
      text: ['<strong>Me</strong>, forcing women! He made that up, so he could get close to you.'],
      actions: [express(CharModel.BRASH, 'grin')], npcLinks: [83] },

    // The eye
    83: { speaker: 'Sir Brash', text: ["And the eye? Did he tell you that the eye's to blame for the bad harvest?"],
      pcLinks: [52, 53, 54, 55] },
    84: { speaker: 'Sir Brash', text: ["And I'm not fond of him, the old wreck."],
      npcLinks: [[85, 'G good >= 2'], 86] },
    85: { speaker: 'Sir Brash',
      text: ["You trust him because he's old. You think he's a nice old grandad who frets about you."],
      npcLinks: [89] },

    // What the old man wants
    89: { speaker: 'Sir Brash', voice: 'voice/brash_025_04.ogg',
      text: ['All the old man wants is to get into your bed.'], pcLinks: [56, 57, 58, 59, 60] },
    91: { speaker: 'Sir Brash',
      text: ['They\'re all men here. Keep away from them at night, or you\'ll wake up under one.'],
      pcLinks: [61, 62, 63, 64, 65] },
    93: { speaker: 'Sir Brash', text: ['I told that old man to stay at home. He hid in a bush and came after you. Ask yourself what for.'],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [94] },
    94: { speaker: 'Sir Brash', text: ["Believe it or don't. I want you in one piece until we get there."],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [104] },

    // A hairbrush
    104: { text: ["He stamped off, but not so far that he couldn't see me. One of them had given me an apple, and the other had eaten it."],
      charImage: [[CharModel.NONE, 'ALL']], actions: [reveal(JournalEntry.BRA_FISH, 0)], npcLinks: [103] },
    103: { text: ['Jasper was up by now. He and Brash stood looking at the path, as if it might have moved in the night.'],
      npcLinks: [102] },
    102: { text: ["When I came back to my things, a hairbrush was lying among them. It wasn't mine."],
      npcLinks: [101] },
    101: { text: ["It hadn't been there when I woke. I had been away for no longer than it takes to be warned twice."],
      bckImage: Bg.FOREST_REST_BRUSH,
      npcLinks: [100] },
    100: { text: ["It was gold, and there was no name on it. Somebody had looked at my hair, and hadn't laughed."],
      pcLinks: [66, 67, 68] },
    105: { text: ['For once my hair did as it was told. The sun was on my face, and nobody wanted anything from me.'],
      npcLinks: [106] },
    106: { text: ['...'], bckImage: Bg.FOREST_REST_DAY_NOTRAN, npcLinks: [109] },

    // Tunes
    109: { text: ['Then the bushes beside me opened, and Tunes crept out.'], charImage: [[CharModel.TUNES, 'L']],
      actions: [express(CharModel.TUNES, 'smile')], npcLinks: [108] },
    108: { speaker: 'Tunes', voice: 'voice/tunes_025_01.ogg', text: ['Tunes is looking at the armour.'],
      npcLinks: [107] },
    107: { speaker: 'Tunes', text: ['It is better than his.'], pcLinks: [69, 70, 71, 72] },
    110: { speaker: 'Tunes', text: ['And that jewel, round her neck. It breathes. Tunes has watched it.'], npcLinks: [116] },
    116: { speaker: 'Tunes',
      text: ['And where does a demon girl get such armour? Tunes worked a year for his. He is no good at stealing.'],
      pcLinks: [73, 74, 75] },
    120: { speaker: 'Tunes', text: ['Scarcewall. The finest goods, and the people are like snakes.'], npcLinks: [117] },
    117: { speaker: 'Tunes', text: ['Wait. Snakes! There is one on her buckle. Tunes has seen that buckle before.'], npcLinks: [121] },
    121: { speaker: 'Tunes', text: ["The demon girl is wearing the armour of the Serpents' Guild."],
      actions: ['G SnakeArmor = 1', reveal(JournalEntry.SNAKES, 0)], pcLinks: [76, 77, 78, 79] },
    125: { speaker: 'Tunes', text: ['Is it bad to kill people for money? Tunes would not know.'], npcLinks: [126] },
    126: { speaker: 'Tunes', text: ['Perhaps it is not.'], npcLinks: [122] },
    122: { speaker: 'Tunes', text: ['Please do not kill Tunes.'], actions: [express(CharModel.TUNES, 'frown')],
      npcLinks: [128] },
    128: { text: ['There was a snake on my buckle, and it was smiling, like Rose. Brash waved me over. Jasper and Fisher were with him.'],
      npcLinks: [130] },
    130: { text: ['...'], charImage: [[CharModel.NONE, 'ALL']], npcLinks: [129] },
    127: { speaker: 'Tunes',
      text: ['Quite sure. They kill for money. But who is the murderess: the demon girl, or the one who dressed her?'],
      npcLinks: [122] },
    123: { speaker: 'Tunes', text: ['They kill for money. Who says that they do not smile? Is the demon girl one of them?'],
      npcLinks: [124] },
    124: { speaker: 'Tunes', text: ['Or did she take it off a <strong>dead</strong> one?'], npcLinks: [122] },
    118: { speaker: 'Tunes', text: ['Tunes does not know the name. Demons are called something else.'],
      npcLinks: [119] },
    119: { speaker: 'Tunes', text: ['And who gives, and then bites? A snake.'], npcLinks: [117] },
    114: { speaker: 'Tunes',
      text: ["Is it a demon's head, or a human one? The heart is black, at any rate. Black as pitch."],
      npcLinks: [110] },
    115: { speaker: 'Tunes', text: ['Tunes has not turned into a woman yet.'], npcLinks: [110] },
    112: { speaker: 'Tunes', text: ['Tunes needs no brush. His hair never tangles, and it is as dark as the demon girl\'s heart.'],
      npcLinks: [113] },
    113: { speaker: 'Tunes',
      text: ['With such stones it must belong to the knight. Unless the demon girl stole it. Then it is hers.'],
      npcLinks: [111] },
    111: { speaker: 'Tunes', text: ['She owns so many fine things.'], npcLinks: [110] },
    97: { speaker: 'Sir Brash', text: ['You are.'], npcLinks: [98] },
    98: { speaker: 'Sir Brash', text: ['As long as I can see you.'], npcLinks: [93] },
    95: { speaker: 'Sir Brash', text: ["You don't say that to a man out here, not to any of us."], npcLinks: [96] },
    96: { speaker: 'Sir Brash', text: ['I mean it. The old fool might take you up on it.'],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [94] },
    99: { speaker: 'Sir Brash', text: ["It's the truth. You don't have to like it."], npcLinks: [93] },
    90: { speaker: 'Sir Brash', text: ['Every man I ever hanged was harmless. I had it from their mothers.'], npcLinks: [91] },
    92: { speaker: 'Sir Brash', text: ['And if I did? What would you do?'], npcLinks: [91] },
    86: { speaker: 'Sir Brash',
      text: ["You can't be so stupid as to think it's your soul he's worried about."], npcLinks: [89] },
    87: { speaker: 'Sir Brash', text: ['It looks like that because I nearly lost it.'],
      npcLinks: [[85, 'G good >= 2'], 86] },
    88: { speaker: 'Sir Brash', text: ['No. He just wets himself whenever I look at him with it.'],
      npcLinks: [[85, 'G good >= 2'], 86] },
    77: { speaker: 'Sir Brash', text: ["Then keep quiet, or you'll go the same way."], npcLinks: [76] },
    79: { speaker: 'Sir Brash', text: ["You stick up for him! You've no idea how stupid that is."], npcLinks: [76] },
    81: { speaker: 'Sir Brash', text: ['On my side.'], npcLinks: [82] },
    82: { speaker: 'Sir Brash', text: ["All right. I'll take that."], npcLinks: [80] },
    80: { speaker: 'Sir Brash',
      text: ['Men only have to see you, and they want to <em>protect</em> you. And then they need a monster to protect you from.'],
      npcLinks: [76] },
    78: { speaker: 'Sir Brash',
      text: ["I can't. I've got orders to stay with you. He hasn't. So what's he doing here?"],
      npcLinks: [76] },
    74: { speaker: 'Sir Brash',
      text: ["Good girl. Then you don't need that old man whispering to you behind the rocks."],
      npcLinks: [73] },
    72: { speaker: 'Sir Brash', text: ["So he's told you that one. And you believe the old fool."], npcLinks: [73] },
    53: { speaker: 'Sir Brash', text: ['Well? You were going to gut me like a pig.'],
      pcLinks: [34, 35, 36, 37] },
    67: { speaker: 'Sir Brash', text: ["The old man was right about one thing: you'd be better off running."],
      npcLinks: [66] },
    54: { speaker: 'Sir Brash', text: ['So you think I was innocent. That warms my heart.'],
      actions: [express(CharModel.BRASH, 'grin')], pcLinks: [38, 39, 40, 41] },
    68: { speaker: 'Sir Brash', text: ['Good. So there are two of us here with a brain.'], npcLinks: [66] },
    69: { speaker: 'Sir Brash', text: ['Of course I was.'], npcLinks: [66] },
    70: { speaker: 'Sir Brash', text: ['Next time, leave out the perhaps.'], npcLinks: [71] },
    71: { speaker: 'Sir Brash', text: ['Now, then.'], npcLinks: [66] },
    55: { speaker: 'Sir Brash',
      text: ["So you'd sooner do without Scarcewall's help. Lucky for your town that you don't run it."],
      npcLinks: [66] },
    46: { speaker: 'Fisher', text: ["Don't even think of it! Why do you suppose he's still alive?"],
      npcLinks: [47] },
    47: { speaker: 'Fisher', text: ['Kill one of their knights, and the other six come looking for you.'], npcLinks: [45] },
    49: { speaker: 'Fisher', text: ['...'], npcLinks: [50] },
    50: { text: ['He looked at me in surprise, and shook his head.'], npcLinks: [48] },
    48: { speaker: 'Fisher', text: ["You'd give a wolf a fair hearing, and out here that's dangerous."],
      npcLinks: [45] },
    51: { speaker: 'Fisher', text: ['That has never stopped a man yet.'], npcLinks: [45] },
    36: { speaker: 'Fisher', text: ['Because he only has to see you, and his whole face goes dark.'], npcLinks: [37] },
    34: { speaker: 'Fisher', text: ["I don't know. If he does, you're in danger."], npcLinks: [35] },
    35: { speaker: 'Fisher', text: ['In the night you turned over once, fast asleep, and he swore at you for it.'],
      npcLinks: [37] },
    38: { speaker: 'Fisher', text: ['By daylight, maybe. Last night it was something else.'], npcLinks: [35] },
    39: { speaker: 'Fisher', text: ["Then I've done it for you, and I didn't like it."], npcLinks: [35] },
    32: { speaker: 'Fisher', text: ['So am I, for you.'], npcLinks: [31] },
    21: { speaker: 'Fisher',
      text: ["He said you only <strong>think</strong> you're wicked. And that he could do as he liked with you."],
      npcLinks: [27] },
    22: { speaker: 'Fisher',
      text: ["He said you'd be after his money. Then he said what you'd get instead, and laughed."],
      npcLinks: [27] },
    23: { speaker: 'Fisher', text: ["So why would a man curse a girl he's never seen? I've turned it over and over."],
      npcLinks: [[20, 'G good >= 5'], [21, 'G evil >= 5'], 22] },
    24: { speaker: 'Fisher', text: ["I'd rather not repeat them. He said that you... that you go with men."],
      npcLinks: [25] },
    25: { speaker: 'Fisher', text: ["I know that it's a lie, every word."],
      npcLinks: [[20, 'G good >= 5'], [21, 'G evil >= 5'], 22] },
    26: { speaker: 'Fisher', text: ['He did, child. That, and more like it.'],
      npcLinks: [[20, 'G good >= 5'], [21, 'G evil >= 5'], 22] },
    16: { speaker: 'Fisher', text: ['Against a knight? Not much. I can only tell you what I know.'], npcLinks: [15] },
    9: { speaker: 'Fisher', text: ["That's what I used to tell her."], npcLinks: [10] },
    7: { speaker: 'Fisher', text: ["She... Well. She's dead now."], actions: [express(CharModel.FISHER, 'frown')],
      npcLinks: [8] },
    8: { speaker: 'Fisher',
      text: ["You had a bad night, and you didn't wake anybody. I've known soldiers who couldn't manage that."],
      npcLinks: [3] },
    5: { speaker: 'Fisher', text: ["Flowers! That's better. They're still there in the morning."], npcLinks: [6] },
    12: { speaker: 'Fisher', text: ["Forgive me. I'd no business to ask."], npcLinks: [3] },
  },

  pc: {
    // Fisher's notebook question
    0: { text: 'Yes. My dreams, and other things.', actions: ['G nice ++'], npcLink: 6 },
    1: { text: 'Yes. Before they get away.', actions: ['G nice ++'], npcLink: 6 },
    2: { text: 'No. I draw flowers.', npcLink: 5 },
    3: { text: "That's private.", actions: ['G nice --'], npcLink: 12 },
    4: { text: "I've always believed that.", npcLink: 10 },
    5: { text: "I don't know. Is there any truth in them?", npcLink: 10 },
    6: { text: "Mostly they don't mean a thing.", npcLink: 9 },
    7: { text: 'Well, a peasant woman has to believe in something.', actions: ['G evil ++'], npcLink: 7 },

    // That man
    8: { text: 'Which man?', npcLink: 14 },
    9: { text: 'Why do you say that?', npcLink: 15 },
    10: { text: "And what's an old man going to do about it?", actions: ['G nice --'], npcLink: 16 },

    // Fisher's notebook question
    11: { text: 'We had. Once, in passing.', npcLink: 19 },

    // That man
    12: { text: 'No. Never.', npcLink: 23 },

    // Fisher's notebook question
    13: { text: 'What names?', npcLink: 24 },

    // That man
    14: { text: 'Did he call me a slut?', npcLink: 26 },
    15: { text: 'No! Really?', npcLink: 30 },
    16: { text: 'That eye\'s the least of what\'s wrong with him.', actions: ['G rude ++'], npcLink: 30 },
    17: { text: 'What do you mean?', npcLink: 30 },
    18: { text: 'It\'s only an eye. I think he\'s kind, deep down.', actions: ['G BraObedi ++', 'G good ++'],
      npcLink: 30 },
    19: { text: "I'm so frightened, Mr. Fisher.", actions: ['G nice ++'], npcLink: 32 },
    20: { text: 'There are worse things in the world than Sir Brash.', npcLink: 30 },

    // What he sees in Brash's eyes
    21: { text: 'I could have told you that.', npcLink: 37 },
    22: { text: 'No? Why not?', npcLink: 36 },
    23: { text: 'You mean he wants me?', npcLink: 34 },
    24: { text: "He's only wondering what use I am.", actions: ['G nice ++'], npcLink: 38 },
    25: { text: 'I try not to look at him.', npcLink: 39 },
    26: { text: 'Hated me for it? Why?', npcLink: 41 },

    // That man
    27: { text: "He hates everything he sees. It isn't just me.", npcLink: 42 },
    28: { text: "I don't care what he feels.", conditions: ['G evil >= 3'], npcLink: 42 },
    29: { text: "I don't care what he feels.", conditions: ['G evil < 3'], actions: ['G rude ++'], npcLink: 42 },

    // What he sees in Brash's eyes
    30: { text: "Gods! If only we'd gone after the witch without him!", npcLink: 44 },

    // That man
    31: { text: "Let him try. I'll gut him like a pig.", actions: ['G BraGutPig = 1', 'G BraObedi --', 'G rude ++'],
      npcLink: 46 },

    // What he sees in Brash's eyes
    32: { text: 'Perhaps he was innocent.', actions: ['L BraInnocent = 1', 'G BraObedi ++', 'G good ++'], npcLink: 49 },

    // That man
    33: { text: "He doesn't like me <strong>that</strong> much. You said he hates me.",
      actions: ['L BraDoesntLike = 1'],
      npcLink: 51 },

    // Tunes
    34: { text: '...', npcLink: 67 },
    35: { text: 'No! I can\'t even kill a chicken.', npcLink: 67 },
    36: { text: 'Only if you try anything.', actions: ['G rude ++'], npcLink: 67 },
    37: { text: 'Yes, you pig!', actions: ['G rude += 2'], npcLink: 67 },
    38: { text: "I'm sure you were, sir.", actions: ['G BraObedi ++', 'G nice ++'], npcLink: 68 },
    39: { text: "Weren't you?", npcLink: 69 },

    // What he sees in Brash's eyes
    40: { text: 'I said <strong>perhaps</strong>.', npcLink: 70 },

    // Tunes
    41: { text: '...', npcLink: 66 },

    // What he sees in Brash's eyes
    42: { text: 'Mr. Fisher doesn\'t call me kitten, you pig.', actions: ['G BraObedi --', 'G rude ++'], npcLink: 73 },
    43: { text: 'No, sir! Where would I go?', actions: ['G BraObedi ++', 'G rude --'], npcLink: 74 },

    // Kitten
    44: { text: "From you, sir? I can't even keep up with you.", npcLink: 74 },

    // What he sees in Brash's eyes
    45: { text: 'That depends. Are you going to force me?', npcLink: 72 },

    // Kitten
    46: { text: '...', npcLink: 73 },
    47: { text: 'Every word of it is true.', actions: ['G rude ++', 'G BraObedi --'], npcLink: 75 },
    48: { text: "You're right. Never provoke a dangerous madman.", actions: ['G BraObedi --'], npcLink: 77 },
    49: { text: "He doesn't know what he's saying! Please forgive him, sir.", actions: ['G good ++', 'G nice ++'],
      npcLink: 79 },
    50: { text: "Who cares what he says? I'm on your side.", actions: ['G BraObedi ++'], npcLink: 81 },
    51: { text: 'Leave me alone, both of you.', npcLink: 78 },

    // The eye
    52: { text: "He isn't fond of it.", npcLink: 84 },
    53: { text: 'It does look evil.', conditions: ['G good >= 0'], actions: ['G rude ++'], npcLink: 87 },
    54: { text: 'It does look evil.', conditions: ['G good < 0'], npcLink: 87 },
    55: { text: 'He never mentioned the harvest.', npcLink: 88 },

    // Brash
    56: { text: 'What bed? I\'ve got an onion sack.', npcLink: 91 },
    57: { text: 'But he calls me child!', npcLink: 91 },
    58: { text: 'Mr. Fisher is a decent man.', actions: ['G good ++'], npcLink: 90 },
    59: { text: "He's an old man!", npcLink: 90 },
    60: { text: "That's what <strong>you</strong> want.", npcLink: 92 },
    61: { text: "You're the one I'll keep away from.", npcLink: 93 },
    62: { text: "But with you I'm safe?", actions: ['G BraObedi ++', 'G nice ++'], npcLink: 97 },
    63: { text: "I'd lie down next to you all the same.", actions: ['G BraFlirt ++', 'G BraObedi ++'], npcLink: 95 },
    64: { text: "You're disgusting.", actions: ['G rude ++', 'G BraObedi --'], npcLink: 99 },

    // What he sees in Brash's eyes
    65: { text: '...', npcLink: 93 },

    // Brash
    66: { text: '<em>[Use the brush, and put it back. It isn\'t mine.]</em>', npcLink: 105 },

    // A hairbrush
    67: { text: '<em>[Use the brush, and hide it in my bag.]</em>', actions: ['G HasBrush = 1'], npcLink: 105 },
    68: { text: '<em>[Leave it on the ground.]</em>', npcLink: 106 },

    // Tunes
    69: { text: 'So?', npcLink: 110 },
    70: { text: 'So is my head.', actions: ['G nice --'], npcLink: 114 },
    71: { text: "I'd swap with you. But it's cut for a woman.", actions: ['G nice ++'], npcLink: 115 },
    72: { text: 'Have you lost a brush? Gold, with stones in it?', conditions: ['G HasBrush == 1'], npcLink: 112 },
    73: { text: 'A woman from Scarcewall gave me the armour.', npcLink: 120 },
    74: { text: "The armour's from Rose Jayden. She stabbed me the same day.", npcLink: 118 },
    75: { text: '<em>[Walk away from this madman.]</em>', npcLink: 128 },

    // Kitten
    76: { text: 'Is that bad?', npcLink: 125 },

    // Tunes
    77: { text: 'Are you sure?', npcLink: 127 },
    78: { text: 'But she was an envoy! She smiled all the time!', npcLink: 123 },
    79: { text: '<em>[Shrug.]</em>', npcLink: 128 },
  },
});
