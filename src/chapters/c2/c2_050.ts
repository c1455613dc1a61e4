import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { JournalEntry } from '../../data/journal_entry';
import { Music } from '../../data/music';
import { achieve, anagram, express, reveal } from '../vocab';
import { conversation } from '../words';

/** Leaving the camp, with or without the poison. */
export const c2_050 = conversation({
  npc: {
    // No lessons
    0: { speaker: 'Sir Brash', voice: 'voice/brash_050_01.ogg',
      text: ['You were going to marry a soldier, and he never showed you which end of a sword to hold?'], bckImage: Bg.CAMP_TENTS,
      charImage: [[CharModel.BRASH, 'CB']],
      actions: [express(CharModel.JASPER, 'sheatheSword'), express(CharModel.JARLAN, 'loseBow'), express(CharModel.BRASH, 'grin')],
      npcLinks: [1] },
    1: { speaker: 'Sir Brash',
      text: ["Not that he'd know enough to teach anybody. They're cowards here, the whole camp."],
      pcLinks: [0, 1, 2, 3] },
    2: { speaker: 'Sir Brash', text: ['Then all you\'ve learnt from him is how to lose politely.'], actions: [express(CharModel.BRASH, 'frown')],
      npcLinks: [3] },
    3: { speaker: 'Sir Brash', text: ["A girl's got to look after herself. Help always comes late."],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'fistUp')], pcLinks: [4, 5, 6] },
    5: { speaker: 'Sir Brash',
      text: ['It\'s too late to teach you now. And for what they want of you, you needn\'t know how to fight.'],
      actions: [express(CharModel.BRASH, 'handsNormal')], pcLinks: [7, 8, 9, 10] },
    6: { speaker: 'Sir Brash', text: ["No. And if you go on asking, I'll put you in a sack and carry you there."],
      npcLinks: [7] },

    // A sack
    7: { speaker: 'Sir Jarlan', text: ['A sack! Let me tie the knot!'], charImage: [[CharModel.JARLAN, 'R']],
      npcLinks: [[14, 'G good >= 0', 'G nice >= 0'], 15] },
    14: { text: ['Sir Jarlan had somehow crept up on us.'], npcLinks: [16] },
    16: { speaker: 'Sir Brash', text: ["Do the others know we're leaving? Call them over. They needn't pack."],
      charImage: [[CharModel.BRASH, 'L']], actions: [express(CharModel.BRASH, 'frown')], npcLinks: [19] },
    19: { speaker: 'Sir Jarlan', text: ['What am I, your squire?'],
      npcLinks: [[17, 'G good > 0', 'G nice > 0'], 18] },
    17: { text: ['Then Sir Jarlan began to bawl at the nearest guard.'], npcLinks: [20] },
    20: { speaker: 'Sir Jarlan', text: ["Oi! You lazy lump! Get Sir Brash his soldiers, or I'll have you boiled!"],
      npcLinks: [[21, 'G good >= 3'], 22] },
    21: { text: ['The poor guard had just bitten into his bread. He ran off with it in his mouth.'], npcLinks: [23] },
    23: { text: ['That left me with two knights. I stood where neither of them could reach me.'], npcLinks: [27] },
    27: { text: ['Brash frowned at the ground, as if he were measuring it for somebody.'], npcLinks: [26] },
    26: { text: ['Jarlan grinned at us like a boy at a dogfight. One of us was supposed to begin.'], npcLinks: [25] },
    25: { text: ['...'], bckImage: Bg.CAMP_TENTS_AMU, charImage: [[CharModel.NONE, 'ALL']], music: Music.VANISHING,
      npcLinks: [24] },

    // Raze
    24: { speaker: 'Raze', voice: 'voice/raze_050_03.ogg', text: ['How nicely they all treat you.'],
      pcLinks: [11, 12, 13, 14] },
    31: { speaker: 'Raze',
      text: ['Let them think that you are on their side, for as long as it suits you. And then...'], npcLinks: [37] },
    37: { speaker: 'Raze', text: ['<em>Hill Elk Malt.</em>'], npcLinks: [36] },

    // A riddle
    36: { text: [], actions: [anagram('hill elk malt', 'kill them all')], npcLinks: [[34, 'L AnagramSolved > 0'], 35] },

    // Plans
    34: { speaker: 'Raze', text: ["You put the letters right! And how pale you've gone! My demon tongue isn't wasted on you, not one word of it!"],
      actions: ['G C2AnagramsSolved ++', achieve('ACH_DS2')], pcLinks: [15, 16, 17, 18, 19] },
    46: { speaker: 'Raze', text: ['As you wish. No more demon speech, then.'], pcLinks: [17, 18, 19] },
    53: { speaker: 'Raze', text: ['Good. I see so much more in you than they do.'], npcLinks: [48] },
    48: { speaker: 'Raze',
      text: ["They are looking at you. Go and entertain them, or don't. I shall be quiet. I can do that, you know."],
      npcLinks: [29] },

    // Two knights
    29: { text: ['Both knights were looking at me. Jarlan had sat down for it.'], bckImage: Bg.CAMP_TENTS,
      charImage: [[CharModel.BRASH, 'L'], [CharModel.JARLAN, 'R']], music: Music.LONE_HARVEST, pcLinks: [24, 25, 26] },

    // Sir Brash
    54: { speaker: 'Sir Brash', voice: 'voice/brash_050_02.ogg', text: ['Nice forest, that. From the outside.'],
      charImage: [[CharModel.NONE, 'R'], [CharModel.BRASH, 'CF']], actions: [express(CharModel.BRASH, 'frown')],
      pcLinks: [27, 28, 29, 30] },
    57: { speaker: 'Sir Brash', voice: 'voice/brash_050_03.ogg',
      text: ["And don't run. I'd have to break your legs."],
      pcLinks: [33, 34, 35, 36, 37] },
    59: { speaker: 'Sir Brash', voice: 'voice/brash_050_04.ogg',
      text: ['Listen. The lads who are coming with us missed your execution. They think you were pardoned. Not a word.'],
      npcLinks: [61] },
    61: { speaker: 'Sir Brash',
      text: ['Nice lads, I\'m told. If they knew what you are, they\'d tear you to pieces, and fight over the pieces.'],
      actions: [express(CharModel.BRASH, 'frown')], pcLinks: [38, 39, 40, 41, 42] },
    63: { text: ['Brash grunted, and from then on he looked straight through me.'], pcLinks: [43, 44, 45, 46] },
    64: { speaker: 'Sir Brash', text: ['I could.'], pcLinks: [47, 48, 49, 50, 51, 52] },
    66: { speaker: 'Sir Brash',
      text: ['I could show you <strong>something</strong>. In a real fight it wouldn\'t save you.'],
      npcLinks: [67] },
    67: { speaker: 'Sir Brash', text: ['Or did you want to be shown something else? My bed?'],
      actions: [express(CharModel.BRASH, 'grin')], pcLinks: [59, 60, 61, 62, 63] },
    70: { speaker: 'Sir Brash', text: ["There's no point, and I don't do it for fun. Off with you."],
      npcLinks: [[71, 'L leavecamp_jarl == 0'], 72] },

    // Sir Jarlan
    71: { text: ['I went and stood between two tents. It was no better there.'], charImage: [[CharModel.NONE, 'ALL']],
      actions: [express(CharModel.BRASH, 'frown')], pcLinks: [65, 66] },
    75: { speaker: 'Sir Jarlan', voice: 'voice/jarlan_050_01.ogg', text: ['What is it, duckie?'],
      charImage: [[CharModel.JARLAN, 'CF']], pcLinks: [67, 68, 69, 70, 71, 72] },
    76: { speaker: 'Sir Jarlan',
      text: ["Me? I've had twenty of them beasts since we come here! They breed like mice, and they're getting clever!"],
      npcLinks: [77] },
    77: { speaker: 'Sir Brash',
      text: ['The witch has got into their heads. We fought for a bit. Then he found a tree that wanted guarding.'],
      charImage: [[CharModel.BRASH, 'L']], actions: [express(CharModel.BRASH, 'grin')], pcLinks: [73, 74, 75] },
    78: { text: ['Jarlan snorted.'], pcLinks: [68, 69, 70, 71, 76, 77] },
    81: { speaker: 'Sir Jarlan', text: ['Friends? Nah. He knows where I sleep, and I know where he does.'],
      pcLinks: [67, 69, 70, 71, 76, 77] },
    84: { speaker: 'Sir Jarlan', text: ["Ask him! He's dying to talk to you, he is."], npcLinks: [85] },
    85: { text: ['Brash rolled his eye. The black one stayed where it was.'], charImage: [[CharModel.BRASH, 'L']],
      npcLinks: [83] },
    83: { speaker: 'Sir Brash',
      text: ["A knight? It's hot baths and feather beds. You can think of them while you're running from wolves."],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [82] },
    82: { speaker: 'Sir Brash', text: ["Now leave him be. You're not here to talk to Jarlan. You're not here to talk."],
      pcLinks: [78, 79, 80] },
    87: { speaker: 'Sir Jarlan', text: ['She answers back! A spoilt brat, Brash, just how you like them!'],
      npcLinks: [88] },
    88: { speaker: 'Sir Brash', text: ['Shut up.'], actions: [express(CharModel.BRASH, 'smile')], npcLinks: [86] },
    86: { speaker: 'Sir Jarlan', text: ["Dunno what else to tell you. Only he's slept bad since he saw you in that cell."],
      pcLinks: [67, 68, 70, 71, 76, 77] },
    89: { speaker: 'Sir Jarlan', text: ["It don't mean nothing. And you keep your guesses to yourself."],
      npcLinks: [90] },
    90: { speaker: 'Sir Brash',
      text: ['His mother wanted a northern name. Southern ones can be worse. Remember that girl called Handful?'],
      charImage: [[CharModel.BRASH, 'L']], actions: [express(CharModel.BRASH, 'grin')], npcLinks: [95] },
    95: { speaker: 'Sir Jarlan',
      text: ["Handful! That was her name, Handful! You should've seen him, lass! He goes up to her, right, and he—"],
      npcLinks: [94] },
    94: { speaker: 'Sir Brash', text: ["She's not one of the lads, Jarlan."], npcLinks: [93] },
    93: { speaker: 'Sir Jarlan', text: ["True enough. That's what comes of letting them talk."],
      pcLinks: [67, 68, 69, 76, 77] },

    // The soldiers
    72: { text: ['Two soldiers of Feline were coming towards us, and an old man some way behind.'],
      charImage: [[CharModel.NONE, 'ALL']], actions: [express(CharModel.BRASH, 'frown')], npcLinks: [112] },
    112: {
      text: ['The first was young, with black hair down to his waist. In the camp they called him Tunes, and kept out of his way.'],
      charImage: [[CharModel.TUNES, 'R']], npcLinks: [111] },
    111: { text: ['He whispered something to Brash, who went on glaring into the distance.'], npcLinks: [110] },
    110: {
      text: ["Then came Jasper, without a bandage, and without a limp. There must have been some of Orchid's salve left."],
      charImage: [[CharModel.JASPER, 'LF']], npcLinks: [109] },
    109: { text: ['The old man was Fisher. He hadn\'t been sent for.'], charImage: [[CharModel.FISHER, 'CF']],
      npcLinks: [108] },
    108: { text: ["He didn't go up to Brash. He came and stood beside me."], npcLinks: [107] },
    107: { speaker: 'Sir Brash', voice: 'voice/brash_050_05.ogg', text: ['So these are the soldiers.'],
      charImage: [[CharModel.NONE, 'R'], [CharModel.BRASH, 'R'], [CharModel.NONE, 'CF']], npcLinks: [106] },
    106: { speaker: 'Jasper', voice: 'voice/jasper_050_01.ogg',
      text: ['Sir Brash! May I say what an honour it will be to serve—'], npcLinks: [105] },
    105: { speaker: 'Sir Brash', voice: 'voice/brash_050_06.ogg', text: ['No.'],
      actions: [express(CharModel.BRASH, 'scowl'), express(CharModel.BRASH, 'fistUp')], npcLinks: [104] },
    104: { speaker: 'Sir Brash', text: ["I'll say this once."], npcLinks: [103] },
    103: { speaker: 'Sir Brash', voice: 'voice/brash_050_07.ogg',
      text: ['Go home. Or to Scarcewall, or Ravage, if you\'re afraid they\'ll catch you. I only need the girl.'],
      npcLinks: [102] },
    102: { speaker: 'Jasper', text: ['Run off to Ravage, sir? To the <em>cultists</em>? I\'m sorry. We have our orders, from Lord Second.'], npcLinks: [101] },
    101: { speaker: 'Sir Brash', text: ["You're not up to it. You'll die, and for nothing."],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [100] },
    100: { speaker: 'Jasper', text: ["Our lord didn't think so, sir."], npcLinks: [99] },
    99: { speaker: 'Sir Brash', voice: 'voice/brash_050_08.ogg', text: ['Your lord is a...'],
      actions: [express(CharModel.BRASH, 'scowl')], npcLinks: [98] },
    98: { speaker: 'Sir Brash', text: ['Oh, do what you want.'],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'handsNormal')], npcLinks: [97] },
    97: { speaker: 'Sir Brash',
      text: ['Die, for all I care. I hate waste, but you\'re not <strong>my</strong> men.'],
      npcLinks: [96] },
    96: { speaker: 'Sir Brash', text: ["Looks as if we won't be alone after all, kitten."],
      charImage: [[CharModel.NONE, 'LF'], [CharModel.BRASH, 'CF']], actions: [express(CharModel.BRASH, 'grin')],
      pcLinks: [81, 82, 83, 84] },
    114: { speaker: 'Sir Brash', text: ["Home? Home's a cell, for you. You're coming with me."], npcLinks: [115] },
    115: { speaker: 'Sir Brash', text: ["And you're worth more to me than all the soldiers in this camp."],
      charImage: [[CharModel.NONE, 'LF'], [CharModel.NONE, 'R']], npcLinks: [113] },

    // Fisher asks
    113: { speaker: 'Fisher', voice: 'voice/fisher_050_01.ogg',
      text: ['Begging your pardon, sir. Might I have a word?'],
      charImage: [[CharModel.FISHER, 'R'], [CharModel.BRASH, 'L']], npcLinks: [123] },
    123: { speaker: 'Sir Brash', voice: 'voice/brash_050_09.ogg', text: ['What do <strong>you</strong> want, grandad?'],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [122] },
    122: { speaker: 'Fisher', text: ["I'd like to come with you."], npcLinks: [121] },
    121: { speaker: 'Sir Brash', text: ['<strong>No.</strong>'], npcLinks: [120] },
    120: { speaker: 'Fisher',
      text: ["The camp will stand without me, sir. But if that witch isn't stopped, it won't stand long."],
      npcLinks: [119] },
    119: { speaker: 'Sir Brash', text: ["You? Against a witch? She'd cough, and you'd fall over."], npcLinks: [118] },
    118: { speaker: 'Sir Brash', text: ["You can shoot from behind a fence. Out there I'd have to carry you."],
      npcLinks: [117] },
    117: { speaker: 'Fisher', voice: 'voice/fisher_050_02.ogg',
      text: ["I can still walk all day. Please, sir. For the girl's sake."], npcLinks: [116] },
    116: { speaker: 'Sir Brash', voice: 'voice/brash_050_10.ogg', text: ["The girl's got <strong>me</strong>."],
      pcLinks: [85, 86, 87, 88, 89] },
    124: { speaker: 'Sir Brash',
      text: ['Nobody asked you. <strong>I</strong> decide who comes.'],
      actions: [express(CharModel.BRASH, 'scowl'), express(CharModel.BRASH, 'fistUp')], npcLinks: [125] },
    125: { speaker: 'Fisher', text: ["But you'll have so much to see to, sir. Who'll see to her?"], npcLinks: [128] },
    128: { speaker: 'Sir Brash', text: ["She doesn't need seeing to. She needs to keep walking."],
      actions: [express(CharModel.BRASH, 'scowl'), express(CharModel.BRASH, 'fistUp')], npcLinks: [127] },
    127: { speaker: 'Sir Brash', text: ["Go back to the camp, old man. If I see you out there, I'll kill you."],
      actions: [express(CharModel.BRASH, 'scowl'), express(CharModel.BRASH, 'handsNormal')], npcLinks: [132] },
    132: { speaker: 'Fisher', text: ['...'], npcLinks: [[130, 'G HasPoison > 0'], 131] },

    // One bowl left
    130: { text: ['Over by the fire a soldier scraped out the pot, and looked round for somebody who hadn\'t eaten.'], charImage: [[CharModel.NONE, 'ALL']],
      npcLinks: [[133, 'G MarkKnight > 0'], 134] },
    133: { speaker: 'Soldier', text: ["Sir Mark! Come and eat! There's one bowl left, and it's getting cold!"],
      npcLinks: [135] },
    135: { text: ['...'], bckImage: Bg.CAMP_TENTS_AMU, music: Music.VANISHING, npcLinks: [136] },
    136: { speaker: 'Raze', voice: 'voice/raze_050_01.ogg', text: ['One bowl. Your poison would do for that.'],
      pcLinks: [90, 91, 92] },
    137: { speaker: 'Raze', text: ['You keep feeling for that little bottle, like somebody with a loose tooth.'],
      npcLinks: [138] },
    138: { speaker: 'Raze', voice: 'voice/raze_050_02.ogg',
      text: ['Do it. They cut off your head, and he went and got engaged. Now he gets the last bowl too.'],
      pcLinks: [93, 94] },

    // Marching orders
    153: { text: ['...'], bckImage: Bg.CAMP_TENTS, music: Music.LONE_HARVEST,
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'handsNormal')], npcLinks: [159] },
    159: { speaker: 'Sir Brash', text: ['Right! Move! All of you!'],
      charImage: [[CharModel.BRASH, 'CB'], [CharModel.NONE, 'L'], [CharModel.NONE, 'R'], [CharModel.NONE, 'CF'], [CharModel.NONE, 'LF']],
      npcLinks: [158] },
    158: { speaker: 'Sir Brash', voice: 'voice/brash_050_12.ogg',
      text: ["And you've got a bow. Don't let go of it, like the other one."],
      actions: [express(CharModel.BRASH, 'grin')],
      npcLinks: [160] },
    160: { speaker: 'Sir Brash',
      text: ["Stay behind those who can fight. And if something comes at us, don't run about and scream."],
      pcLinks: [113, 114, 115] },
    164: { speaker: 'Jasper', voice: 'voice/jasper_050_02.ogg', text: ['Good luck, everybody!'],
      charImage: [[CharModel.JASPER, 'LF'], [CharModel.BRASH, 'R']], actions: [express(CharModel.BRASH, 'frown')],
      npcLinks: [165] },
    165: { speaker: 'Sir Brash', text: ['Idiot.'], npcLinks: [[162, 'G PoisonedMark > 0'], 163] },

    // They leave Mark
    162: { text: ['Behind us somebody began to scream.'], npcLinks: [171] },
    171: { speaker: 'Soldier', text: ['The commander! Help! He was only eating, and he\'s down!'],
      npcLinks: [[169, 'G MarkKnight > 0'], 170] },
    169: { speaker: 'Soldier', text: ["Sir Mark! Gods, his eyes! What's wrong with his eyes?"],
      npcLinks: [[172, 'G FloraCooking == 1'], 173] },
    172: { speaker: 'Jasper', voice: 'voice/jasper_050_03.ogg',
      text: ["Mark? Get up. Please get up. He's... Oh no. No."], actions: [express(CharModel.JASPER, 'grieve')],
      pcLinks: [119, 120] },
    174: { speaker: 'Tunes', voice: 'voice/tunes_050_01.ogg', text: ['Tunes has seen eyes like that. That was poison.'],
      charImage: [[CharModel.TUNES, 'LF']], actions: [reveal(JournalEntry.POISON, 1, 2), achieve('ACH_MURDERER')],
      npcLinks: [[175, 'G ToldBraPoisonMark > 0'], 176] },
    175: { speaker: 'Sir Brash', text: ['Shut it, you lunatic.'], npcLinks: [177] },
    177: { speaker: 'Sir Brash', voice: 'voice/brash_050_14.ogg',
      text: ["He was a weakling. One bowl of soup, and he's done for."], actions: [express(CharModel.BRASH, 'grin')],
      npcLinks: [184] },
    184: { speaker: 'Sir Brash',
      text: ["We're going. The others can see to him, and ask their questions when we've gone."],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [183] },
    183: { speaker: 'Sir Brash', text: ['Hey! Jackass! Are you coming?'], npcLinks: [182] },
    182: {
      text: ['He led me away by the arm. My free hand kept feeling for the little bottle. It weighed nothing now.'],
      charImage: [[CharModel.NONE, 'ALL']], npcLinks: [181] },
    181: { text: ["Jasper didn't move. Tunes took him by the sleeve and pulled him along."],
      bckImage: Bg.CAMP_BARRICADE, npcLinks: [180] },
    180: { text: ['...'], npcLinks: [166] },
    176: { speaker: 'Sir Brash', text: ["She went and peed in the pot. Who'd have thought it was that strong?"],
      actions: [express(CharModel.BRASH, 'grin')], npcLinks: [179] },
    179: { speaker: 'Tunes', text: ['In the <strong>soup</strong>? But Tunes had two bowls.'],
      actions: [express(CharModel.TUNES, 'frown')], npcLinks: [178] },
    178: { speaker: 'Sir Brash', voice: 'voice/brash_050_13.ogg', text: ["She didn't do anything."], npcLinks: [177] },
    173: { speaker: 'Jasper', voice: 'voice/jasper_050_03.ogg',
      text: ["Mark? Get up. Please get up. He's... Oh no. No."], actions: [express(CharModel.JASPER, 'grieve')],
      npcLinks: [174] },
    170: { speaker: 'Soldier', text: ["Mark! Gods, his eyes! What's wrong with his eyes?"],
      npcLinks: [[172, 'G FloraCooking == 1'], 173] },

    // They leave
    163: { text: ["Brash didn't let me walk behind. He took my arm with two fingers, as if it might break."],
      charImage: [[CharModel.NONE, 'ALL']],
      npcLinks: [168] },
    168: { text: ['He sent Jasper and Tunes in front, where he could see them.'], bckImage: Bg.CAMP_BARRICADE, npcLinks: [167] },
    167: { text: ['...'], npcLinks: [166] },
    161: { speaker: 'Sir Brash', text: ['Look at my face. That\'s what fighting does. And I <strong>won</strong>.'],
      actions: [express(CharModel.BRASH, 'frown')], pcLinks: [116, 117, 118] },

    // On the way to the pot
    141: { speaker: 'Sir Brash', voice: 'voice/brash_050_11.ogg', text: ["Where do you think you're going?"],
      bckImage: Bg.CAMP_TENTS, charImage: [[CharModel.BRASH, 'CF']], music: Music.LONE_HARVEST,
      actions: [express(CharModel.BRASH, 'frown')], pcLinks: [95, 96, 97] },
    143: { speaker: 'Sir Brash',
      text: ["There's nothing over there but the pot. You're not going to do it in <em>that</em>?"], npcLinks: [144] },
    144: { speaker: 'Sir Brash', text: ['Go on, then. It can only get better.'],
      actions: [express(CharModel.BRASH, 'grin')], npcLinks: [142] },
    142: { text: ['...'], charImage: [[CharModel.NONE, 'ALL']], pcLinks: [110, 104] },
    154: { speaker: 'Raze', voice: 'voice/raze_laugh_2.ogg',
      text: ['You did it! Ha! I had only wanted to hear what you would say!'], npcLinks: [155] },
    155: { speaker: 'Raze', text: ['One ought not to enjoy that so much.'], pcLinks: [111, 112] },
    156: { text: ['Mark came for his bowl. He nodded to me, as if I had kept it warm for him.'], npcLinks: [157] },
    157: { text: ['He ate a spoonful, and coughed. I could still have called out. Then he went on eating.'],
      actions: ['G HasPoison = 0', 'G PoisonedMark = 1'], npcLinks: [153] },
    151: { speaker: 'Raze', text: ['So close! We were <em>so</em>... Oh, never mind.'], bckImage: Bg.CAMP_TENTS_AMU,
      charImage: [[CharModel.NONE, 'ALL']], music: Music.VANISHING, pcLinks: [105, 106, 107] },
    152: { speaker: 'Raze', text: ["It means that some people can't even spoil a soup."], npcLinks: [153] },
    145: { speaker: 'Sir Brash', text: ['To hell with him. You stay here with me.'],
      actions: [express(CharModel.BRASH, 'scowl'), express(CharModel.BRASH, 'fistUp')], pcLinks: [98, 99, 100] },
    149: { speaker: 'Sir Brash', text: ["You're not going near him. You're staying where I can see you."],
      npcLinks: [150] },

    // Raze is disappointed, or not
    150: { speaker: 'Raze', text: ['So close! We were <em>so</em>... Oh, never mind.'], bckImage: Bg.CAMP_TENTS_AMU,
      charImage: [[CharModel.NONE, 'ALL']], music: Music.VANISHING, pcLinks: [105, 108, 109, 107] },
    146: { speaker: 'Sir Brash', text: ['Well, well. Go on, then.'],
      actions: ['G ToldBraPoisonMark = 1', express(CharModel.BRASH, 'smile'), express(CharModel.BRASH, 'handsNormal')],
      pcLinks: [101, 102, 103, 104] },
    148: { text: ['He stood aside and let me go, and turned to shout at somebody else.'],
      charImage: [[CharModel.NONE, 'ALL']], npcLinks: [142] },
    147: { speaker: 'Sir Brash', text: ['Get on with it. I\'d have used a sword, but he was your fiancé.'],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [142] },
    139: { speaker: 'Raze', text: ["Wouldn't he? Yes! Wouldn't he just!"], npcLinks: [138] },
    140: { speaker: 'Raze', text: ["You <strong>could</strong>. I'm quite sure that you could."], npcLinks: [138] },
    134: { speaker: 'Soldier', text: ["Mark! Come and eat! There's one bowl left, and it's getting cold!"],
      npcLinks: [135] },
    131: { speaker: 'Sir Brash', text: ['Right! Move! All of you!'],
      charImage: [[CharModel.BRASH, 'CB'], [CharModel.NONE, 'L'], [CharModel.NONE, 'R'], [CharModel.NONE, 'CF'], [CharModel.NONE, 'LF']],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'handsNormal')], npcLinks: [158] },
    126: { speaker: 'Sir Brash', text: ['Nobody asked you. Nobody asked me, either.'],
      actions: [express(CharModel.BRASH, 'scowl'), express(CharModel.BRASH, 'fistUp')], npcLinks: [125] },
    129: { speaker: 'Sir Brash', text: ["Hear that? She's got eyes in her head."],
      actions: [express(CharModel.BRASH, 'grin')], npcLinks: [127] },
    91: { speaker: 'Sir Jarlan', text: ["Any other day I'd have your lips off for that!"], npcLinks: [92] },
    92: { speaker: 'Sir Brash', text: ["Easy. She'll get what's coming to her."], charImage: [[CharModel.BRASH, 'L']],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [90] },
    79: { speaker: 'Sir Brash', text: ['So do I. Well? Have you finished cheating on me with my friend?'],
      actions: [express(CharModel.BRASH, 'grin')], npcLinks: [80] },
    80: { speaker: 'Sir Jarlan', text: ['Cheating on him! With me!'], pcLinks: [68, 69, 70, 71, 76, 77] },
    73: { speaker: 'Sir Brash', text: ["The flat of my hand, if you don't stop that. Off with you."],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [[71, 'L leavecamp_jarl == 0'], 72] },
    74: { speaker: 'Sir Brash', text: ["I'm there. You're standing in it."],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [[71, 'L leavecamp_jarl == 0'], 72] },
    68: { speaker: 'Sir Brash', text: ["I'm not here to be kind to you."], npcLinks: [67] },
    65: { speaker: 'Sir Brash', text: ['<strong>No.</strong> And don\'t make me say it twice.'], pcLinks: [53, 54, 55, 56, 57, 58] },
    69: { speaker: 'Sir Brash', text: ["Begging won't help you. I'm not here to please you."], npcLinks: [67] },
    62: { speaker: 'Sir Brash', text: ["Mind your own, or you'll get a thrashing."], npcLinks: [63] },
    58: { speaker: 'Sir Brash', text: ['I\'ll do what I like. Which of us is the convict?'],
      npcLinks: [59] },
    60: { speaker: 'Sir Brash', text: ['More\'s the pity. I don\'t care for having you round my neck.'], npcLinks: [59] },
    55: { speaker: 'Sir Brash', text: ['She <em>what</em>? Tell me she was joking.'], pcLinks: [31, 32, 28] },
    56: { speaker: 'Sir Brash',
      text: ['If it was only to see you heal, fine. If she\'s taken a liking to you, that\'s another matter.'],
      npcLinks: [57] },
    49: { speaker: 'Raze', text: ['You could aim higher than that.'], npcLinks: [50] },
    50: { speaker: 'Raze', text: ['They see a thing that heals. I see the girl who could carry three boxes.'], npcLinks: [48] },
    51: { speaker: 'Raze', text: ["You won't have to. This will not end the way they think."], npcLinks: [52] },
    52: { speaker: 'Raze', text: ['They see what you can survive. I should like to see what you can do.'], npcLinks: [48] },
    41: { speaker: 'Raze', text: ['Is that how you picture our first evening?'], npcLinks: [42] },
    42: { speaker: 'Raze', text: ['Then perhaps we ought to bring it forward.'], npcLinks: [40] },
    40: { speaker: 'Raze', text: ['But back to business. Kill them all, I said. And what do you say?'],
      pcLinks: [17, 18, 19] },
    35: { speaker: 'Raze', text: ['What a pity. My twisted demon tongue seems to be wasted on you.'],
      pcLinks: [20, 21, 22, 23] },
    47: { speaker: 'Raze', text: ['As you wish. No more demon speech, then.'], npcLinks: [39] },
    39: { speaker: 'Raze', text: ["<em>Kill them all.</em> That's what I said. And what do you say?"],
      pcLinks: [17, 18, 19] },
    44: { speaker: 'Raze', text: ['Is that how you picture our first evening?'], npcLinks: [45] },
    45: { speaker: 'Raze', text: ['Then perhaps we ought to bring it forward.'], npcLinks: [43] },
    43: { speaker: 'Raze', text: ['But I was saying: kill them all. And what do you say?'], pcLinks: [17, 18, 19] },
    38: { speaker: 'Raze', text: ['I am speaking of the delicate art of understanding a demon.'], npcLinks: [39] },
    30: { speaker: 'Raze', text: ['Lackeys. Somebody whistled in Scarcewall, and here they are.'], npcLinks: [31] },
    32: { speaker: 'Raze', text: ['You are above that sort of thing.'], npcLinks: [33] },
    33: { speaker: 'Raze', text: ['But you will have to be patient.'], npcLinks: [31] },
    28: { speaker: 'Raze', text: ['And I thought that you would be lonely without me. As you wish. I leave you to it.'],
      npcLinks: [29] },
    22: { text: ['The guard ran. I envied him.'], npcLinks: [23] },
    18: { text: ['Then he turned round and bawled at the nearest guard.'], npcLinks: [20] },
    15: { text: ['Jarlan had crept up on us. There wasn\'t much of him to hear. I saw no fawn, and no sign of Flora\'s bow.'],
      npcLinks: [16] },
    8: { speaker: 'Sir Brash', text: ['I could carry you there in a sack. It\'d be quicker.'], npcLinks: [7] },
    12: { speaker: 'Sir Brash',
      text: ["<strong>We</strong>? If anybody kills her, it's me. You're only coming because I was told to bring you."],
      npcLinks: [13] },
    13: { speaker: 'Sir Brash', text: ['Have you seen her dogs? You want to stand up to whoever holds the lead?'],
      actions: [express(CharModel.BRASH, 'fistUp')], npcLinks: [11] },
    11: { speaker: 'Sir Brash', text: ['So no more questions. Or I\'ll carry you there in a sack.'],
      actions: [express(CharModel.BRASH, 'handsNormal')], npcLinks: [7] },
    9: { speaker: 'Sir Brash', text: ["Dying's easy. I can help you with that."], npcLinks: [10] },
    10: { speaker: 'Sir Brash', text: ['And you\'d be easier to carry. All I\'d need is a sack.'], npcLinks: [7] },
    4: { speaker: 'Sir Brash', text: ['So I see. At least you don\'t go threatening whole cities, like that other one of his. But...'],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [3] },
  },

  pc: {
    // No lessons
    0: { text: 'I used to hold his coat while he trained.', npcLink: 2 },
    1: { text: 'He showed me a few tricks. I practised alone.', actions: ['G fighter ++'], npcLink: 2 },
    2: { text: "I'm a simple girl, sir. Why would he teach me?", actions: ['G nice ++', 'G fighter --'], npcLink: 4 },
    3: { text: '<em>[Say nothing.]</em>', npcLink: 3 },
    4: { text: 'Then teach me.', npcLink: 5 },
    5: { text: 'I can look after myself. I always have.', actions: ['G fighter ++', 'G nice --'], npcLink: 5 },
    6: { text: '...', npcLink: 5 },
    7: { text: 'Please. I want to be able to do something.', npcLink: 6 },
    8: { text: "I don't want to fight anyway.", actions: ['G fighter --'], npcLink: 8 },
    9: { text: 'How are we going to kill her, then?', npcLink: 12 },
    10: { text: "I'd rather die than take lessons from you.", actions: ['G BraObedi --', 'G nice --'], npcLink: 9 },

    // Raze
    11: { text: 'It was nicer in my cell.', npcLink: 31 },
    12: { text: 'They\'re knights. That was them being nice.', npcLink: 30 },
    13: { text: "I've always wanted to be carried in a sack.", npcLink: 32 },
    14: { text: 'Oh, good. You were all that was missing.', actions: ['G RazDisrespect ++', 'G rude ++'], npcLink: 28 },

    // Plans
    15: { text: "I hate this. Why can't you just say it?", npcLink: 46 },

    // A sack
    16: { text: 'Then come and say it to my face one day.', npcLink: 41 },

    // Plans
    17: { text: "I'm only waiting. They'll all pay for it.", actions: ['G evil ++'], npcLink: 53 },
    18: { text: "I'm <strong>not</strong> pretending. That witch must be stopped.", actions: ['G good ++'],
      npcLink: 49 },

    // A sack
    19: { text: 'I don\'t know how long I can put up with them.', npcLink: 51 },
    20: { text: "I hate this. Why can't you just say it?", npcLink: 47 },

    // Raze is disappointed, or not
    21: { text: 'Perhaps it\'s only wasted at this distance.', actions: ['G RazFlirt += 2'], npcLink: 44 },
    22: { text: 'What?', npcLink: 38 },

    // A sack
    23: { text: '...', npcLink: 39 },
    24: { text: '<em>[Talk to Sir Brash.]</em>', actions: ['L leavecamp_bra = 1'], npcLink: 54 },
    25: { text: '<em>[Talk to Sir Jarlan.]</em>', actions: ['L leavecamp_jarl = 1'], npcLink: 75 },
    26: { text: '<em>[Talk to neither, and wait for the soldiers.]</em>', npcLink: 72 },
    27: { text: "Yes. It's a lovely forest.", actions: ['G nice ++'], npcLink: 57 },

    // Sir Brash
    28: { text: 'Could we talk about something nicer?', npcLink: 57 },

    // Plans
    29: { text: '<em>[Shrug.]</em>', npcLink: 57 },

    // Sir Brash
    30: { text: "That's what your friend Rose said. Then she stabbed me.", npcLink: 55 },

    // Raze is disappointed, or not
    31: { text: 'I don\'t think so. She was smiling, though.', npcLink: 56 },
    32: { text: 'Can you stab somebody as a joke?', npcLink: 56 },

    // Sir Brash
    33: { text: "You won't have to, sir.", actions: ['G nice ++', 'G BraObedi ++'], npcLink: 59 },
    34: { text: "I understand, sir. You've got your orders.", npcLink: 59 },
    35: { text: 'Touch me again, and you\'ll lose the hand.', actions: ['G BraObedi --', 'G nice --'],
      npcLink: 58 },

    // Raze
    36: { text: 'Save your breath. I\'m coming anyway.', npcLink: 60 },
    37: { text: '<em>[Shiver.]</em>', actions: ['G BraObedi ++'], npcLink: 59 },

    // Sir Brash
    38: { text: "I won't say a word.", actions: ['G BraObedi ++', 'G nice ++'], npcLink: 63 },
    39: { text: "Please don't tell them either.", actions: ['G BraObedi ++', 'G nice ++'], npcLink: 63 },
    40: { text: '<em>[Look up at him, frightened.]</em>', npcLink: 63 },
    41: { text: '<em>[Nod.]</em>', npcLink: 63 },
    42: { text: 'Then you and Jarlan had better keep your mouths shut.', actions: ['G BraObedi --', 'G nice --'],
      npcLink: 62 },
    43: { text: 'Would you at least show me how to hold a knife?', actions: ['G nice ++'], npcLink: 64 },
    44: { text: 'So no training at all? Not even on the way?', npcLink: 65 },
    45: { text: '<em>[Ignore him too.]</em>', conditions: ['L leavecamp_jarl == 0'], npcLink: 71 },
    46: { text: '<em>[Ignore him too.]</em>', conditions: ['L leavecamp_jarl != 0'], npcLink: 72 },
    47: { text: 'And?', npcLink: 66 },

    // Plans
    48: { text: 'Would you be so kind?', npcLink: 68 },

    // Sir Brash
    49: { text: "I think I'll go and stand over there.", conditions: ['L leavecamp_jarl == 0'], npcLink: 71 },
    50: { text: "I think I'll go and stand over there.", conditions: ['L leavecamp_jarl != 0'], npcLink: 72 },
    51: { text: '<em>[Turn away, embarrassed.]</em>', conditions: ['L leavecamp_jarl == 0'], npcLink: 71 },
    52: { text: '<em>[Turn away, embarrassed.]</em>', conditions: ['L leavecamp_jarl != 0'], npcLink: 72 },

    // Raze is disappointed, or not
    53: { text: 'Why not?', npcLink: 66 },
    54: { text: 'Please!', npcLink: 69 },
    55: { text: "I think I'll go and stand over there.", conditions: ['L leavecamp_jarl == 0'], npcLink: 71 },
    56: { text: "I think I'll go and stand over there.", conditions: ['L leavecamp_jarl != 0'], npcLink: 72 },
    57: { text: '<em>[Turn away.]</em>', conditions: ['L leavecamp_jarl == 0'], npcLink: 71 },
    58: { text: '<em>[Turn away.]</em>', conditions: ['L leavecamp_jarl != 0'], npcLink: 72 },

    // Sir Brash
    59: { text: 'I only want to learn how to fight.', npcLink: 70 },
    60: { text: 'You can show me whatever you like.', actions: ['G BraFlirt ++'], npcLink: 73 },
    61: { text: 'Go to hell!', actions: ['G nice --', 'G BraObedi --'], npcLink: 74 },
    62: { text: '<em>[Stomp off.]</em>', conditions: ['L leavecamp_jarl == 0'], npcLink: 71 },
    63: { text: '<em>[Stomp off.]</em>', conditions: ['L leavecamp_jarl != 0'], npcLink: 72 },

    // Sir Jarlan
    65: { text: '<em>[Go and talk to Sir Jarlan.]</em>', conditions: ['L leavecamp_jarl == 0'],
      actions: ['L leavecamp_jarl = 1'], npcLink: 75 },
    66: { text: '<em>[Wait until the soldiers come.]</em>', npcLink: 72 },

    // Sir Brash
    67: { text: 'Where were you during the battle?', conditions: ['L jarl_tlk_a == 0'], actions: ['L jarl_tlk_a = 1'],
      npcLink: 76 },

    // Sir Jarlan
    68: { text: 'Are you and Sir Brash best friends?', conditions: ['L jarl_tlk_b == 0'], actions: ['L jarl_tlk_b = 1'],
      npcLink: 81 },
    69: { text: "What's it like to be a knight of Scarcewall?", conditions: ['L jarl_tlk_c == 0'],
      actions: ['L jarl_tlk_c = 1'], npcLink: 84 },
    70: { text: 'What does your name mean? I can\'t work it out.', conditions: ['L jarl_tlk_d == 0'],
      actions: ['L jarl_tlk_d = 1', 'G nice ++'], npcLink: 89 },
    71: { text: "Jarlan? Because you'd fit in a jar?", conditions: ['L jarl_tlk_d == 0'],
      actions: ['L jarl_tlk_d = 1', 'G nice --'], npcLink: 91 },
    72: { text: 'Oh, nothing. Excuse me.', npcLink: 72 },
    73: { text: "I'm sure the tree was in danger.", npcLink: 78 },
    74: { text: 'Heroes! My friends in Feline need guarding too. Do come!', actions: ['G evil ++'], npcLink: 78 },
    75: { text: "I hope they'll be ordinary wolves again.", npcLink: 79 },
    76: { text: '<em>[Wait for the soldiers.]</em>', npcLink: 72 },
    77: { text: '<em>[Go and talk to Sir Brash.]</em>', conditions: ['L leavecamp_bra == 0'],
      actions: ['L leavecamp_bra = 1'], npcLink: 54 },
    78: { text: 'No. I want to talk to Sir Jarlan.', npcLink: 87 },
    79: { text: "Then I'd like to talk to you instead.", conditions: ['L leavecamp_bra == 0'],
      actions: ['L leavecamp_bra = 1'], npcLink: 54 },
    80: { text: 'All right.', npcLink: 72 },

    // The soldiers
    81: { text: "Why don't you let <strong>me</strong> go home instead?", npcLink: 114 },

    // Sir Jarlan
    82: { text: 'Good. I was hoping for witnesses.', actions: ['G BraObedi --'], npcLink: 113 },
    83: { text: '<em>[Nod.]</em>', npcLink: 113 },

    // The soldiers
    84: { text: '<em>[Blush.]</em>', actions: ['G BraObedi ++'], npcLink: 113 },

    // Sir Jarlan
    85: { text: 'Let him come. There are so few of us.', actions: ['G BraObedi --', 'G nice ++'], npcLink: 124 },
    86: { text: "I don't want to go anywhere with <strong>you</strong>!", actions: ['G BraObedi --', 'G nice --'],
      npcLink: 126 },

    // Fisher asks
    87: { text: 'Sir Brash is right. Stay here, Mr. Fisher.', actions: ['G nice ++', 'G BraObedi ++'], npcLink: 127 },

    // Sir Jarlan
    88: { text: "I don't want that old wreck near me.", actions: ['G evil ++', 'G nice --'], npcLink: 129 },

    // Fisher asks
    89: { text: '<em>[Say nothing.]</em>', npcLink: 125 },

    // Sir Jarlan
    90: { text: 'You know about the poison?', npcLink: 137 },

    // One bowl left
    91: { text: "He'd deserve it.", npcLink: 139 },
    92: { text: 'No! I could never do that!', npcLink: 140 },

    // Sir Jarlan
    93: { text: '<em>[Put it out of my mind.]</em>', actions: ['G good ++'], npcLink: 153 },
    94: { text: "<em>[Go over to the pot while Mark isn't looking.]</em>", npcLink: 141 },
    95: { text: 'If it please you, sir, I have to pee.', npcLink: 143 },

    // The soldiers
    96: { text: 'May I say goodbye to Mark?', npcLink: 145 },
    97: { text: "I'm going to poison Mark's food.", npcLink: 146 },
    98: { text: 'Please!', npcLink: 149 },
    99: { text: 'I wanted to say it with poison.', npcLink: 146 },
    100: { text: 'All right.', npcLink: 151 },
    101: { text: 'What? I mean... thank you.', npcLink: 148 },
    102: { text: "You're letting me do it?", npcLink: 147 },
    103: { text: '<em>[Go and poison Mark, the liar.]</em>', npcLink: 148 },
    104: { text: '<em>[No. He has got so thin. Pour it out.]</em>', actions: ['G HasPoison = 0'], npcLink: 151 },
    105: { text: "What's that supposed to mean, you creep?", npcLink: 152 },
    106: { text: "I'm sorry. I couldn't do it.", actions: ['G nice ++'], npcLink: 153 },
    107: { text: "I don't take orders from you.", actions: ['G nice --'], npcLink: 153 },
    108: { text: 'It was Brash. He stopped me.', npcLink: 153 },
    109: { text: "I'm sorry. I don't want to hurt Mark.", actions: ['G nice ++'], npcLink: 153 },
    110: { text: '<em>[Pour the poison into the last of the soup.]</em>', actions: ['G evil += 3'], npcLink: 154 },
    111: { text: "You're disgusting.", npcLink: 156 },
    112: { text: '...', npcLink: 156 },
    113: { text: 'Yes, sir!', actions: ['G BraObedi ++', 'G nice ++'], npcLink: 164 },

    // Marching orders
    114: { text: '<em>[Nod.]</em>', npcLink: 164 },

    // The soldiers
    115: { text: "I'm not afraid of a fight.", npcLink: 161 },

    // Fisher asks
    116: { text: "There's something in that.", npcLink: 164 },
    117: { text: "I don't care about scars.", actions: ['G fighter ++', 'G nice --'], npcLink: 164 },
    118: { text: "Don't worry. I won't get any.", actions: ['G fighter ++'], npcLink: 164 },
    119: { text: "That'll have been Flora's cooking.", npcLink: 174 },
    120: { text: '...', npcLink: 174 },
  },
});
