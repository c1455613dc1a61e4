import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { JournalEntry } from '../../data/journal_entry';
import { Music } from '../../data/music';
import { effect, reveal } from '../vocab';
import { conversation } from '../words';

/** The forest road, and a voice that only Bright hears. */
export const c2_015 = conversation({
  npc: {
    // The Golden Forest
    0: { text: ["Before noon we crossed the King's Road. To the south it went home."],
      bckImage: Bg.FALLEN_TREE_GREEN, charImage: [[CharModel.NONE, 'ALL']], music: Music.EARTH, npcLinks: [1] },
    1: { text: ['Our own road was narrow, and so old that the trees on either side had met above it.'],
      npcLinks: [10] },
    10: {
      text: ['In Feline, Mother would be laying the table by now. For two, if she remembered.'],
      npcLinks: [9] },
    9: {
      text: ['I knew the edge of this forest. As children we used to look for ruins here, and when we found one, we ran.'],
      npcLinks: [8] },
    8: { text: ["A few woodcutters' houses stood between the trunks. One door was nailed up, from the outside."],
      npcLinks: [7] },
    7: { text: ['The Golden Forest was only just beginning to turn. I listened for birds, and heard Rose.'],
      npcLinks: [6] },

    // Somebody speaks
    6: { speaker: '???', voice: 'voice/raze_015_01.ogg',
      text: ['Air! Fresh, common air, and not one sign against demons carved into it!'], bckImage: Bg.FALLEN_TREE_AMU,
      music: Music.VANISHING, npcLinks: [5] },
    5: {
      text: ['My head swam. I spun round, and the leaves had gone grey. There was nobody behind us, only a fallen tree.'],
      npcLinks: [4] },
    4: { text: ['Rose had only seen me jump. She told me there were squirrels.'], npcLinks: [3] },
    3: { speaker: '???', voice: 'voice/raze_015_02.ogg',
      text: ['Good day. You may answer, you know. I believe it is the custom.'], npcLinks: [2] },
    2: { text: ["Rose went on about squirrels. She hadn't heard it. The voice was inside my head."],
      pcLinks: [0, 1, 2] },

    // Her other self
    11: { speaker: '???', voice: 'voice/raze_015_03.ogg', text: ['I have no idea. Perhaps I am you.'],
      pcLinks: [3, 4, 5, 6, 7] },
    12: { speaker: '???', text: ['You look horrified. Ought I to feel insulted?'], npcLinks: [13] },
    13: { speaker: '???', voice: 'voice/raze_015_05.ogg',
      text: ["You can't afford to be particular. Who else have you got? The woman who stabs you? The men who beheaded you?"],
      npcLinks: [[17, 'G evil >= 6'], [18, 'G evil >= 2'], [19, 'G good >= 5'], 20] },
    17: { speaker: '???', text: ['There is real wickedness in you. But no style! You just spill it on whoever is nearest.'],
      npcLinks: [21] },
    21: { speaker: '???',
      text: ["Wait. Something moved just now, under my ribs, on the left. It can't be compassion. No. It's gone."],
      npcLinks: [22] },

    // The amulet
    22: {
      text: ['Something was shining under my collar. It was the amulet. So that was how he had got in.'],
      charImage: [[CharModel.AMULET, 'CF']], npcLinks: [26] },
    26: {
      text: ["Rose had got to a cousin who kept a squirrel. I hadn't opened my mouth, and still the voice had heard me."],
      npcLinks: [25] },
    25: { speaker: 'Amulet', voice: 'voice/raze_015_06.ogg',
      text: ['At last she looks down! In that prison I talked and talked, and she never heard a word!'],
      npcLinks: [24] },
    24: { speaker: 'Amulet', voice: 'voice/raze_015_07.ogg',
      text: ['It was built to keep the likes of me from the likes of you. Only near the gate could I so much as warm your neck.'],
      pcLinks: [8, 9, 10] },
    27: { speaker: 'Amulet', text: ["You and me, and nobody else. Doesn't that sound nice?"], npcLinks: [28] },
    28: { speaker: 'Amulet', voice: 'voice/raze_015_08.ogg',
      text: ['You have only one friend in two worlds, and you are wearing him round your neck.'], npcLinks: [31] },
    31: { speaker: 'Amulet', voice: 'voice/raze_015_09.ogg',
      text: ['You are my only one, too. In Inferno nobody has friends, and in your world they\'d come for me with pitchforks.'],
      npcLinks: [30] },
    30: { speaker: 'Amulet', voice: 'voice/raze_015_10.ogg',
      text: ["They couldn't harm me with them. It would only hurt."], pcLinks: [11, 12, 13, 14] },

    // Two worlds
    32: { speaker: 'Amulet',
      text: ['Yours, with the squirrels in it. And right beside it Inferno, where the demons come from.'],
      npcLinks: [33] },
    33: { speaker: 'Amulet',
      text: ['Eighteen years next door to it, and she has never looked over the fence. And <em>that</em> is what I talk to.'],
      actions: [reveal(JournalEntry.INFERNO, 0)], pcLinks: [15, 16, 12, 13, 14] },
    34: { speaker: 'Amulet', text: ['I offer her a whole second world, and she quarrels with the number.'],
      pcLinks: [16, 12, 13, 14] },
    35: { speaker: 'Amulet', text: ['To myself. One gets into the habit. You must be patient with me.'],
      pcLinks: [12, 13, 14] },
    40: { speaker: 'Amulet', text: ['A fair question. I ought to introduce myself.'], npcLinks: [41] },

    // Letters
    41: { speaker: 'Amulet', voice: 'voice/raze_015_11.ogg',
      text: ['You see, I know you rather well. I have read about you. You are the girl who can carry three boxes.'],
      pcLinks: [17, 18, 19] },
    43: { speaker: 'Amulet', voice: 'voice/raze_015_12.ogg', text: ['It\'s all in letters. A whole boxful. I fetched them from the house where I was born.'],
      npcLinks: [44] },
    44: { speaker: 'Amulet',
      text: ["They are Orchid's. She wrote them before I was born, so that I should know what rain was."],
      npcLinks: [42] },
    42: { speaker: 'Amulet',
      text: ['And who you were. She left nothing out. I even know the colour of your underwear. Blue.'],
      pcLinks: [20, 21, 22] },
    50: { speaker: 'Amulet', voice: 'voice/raze_015_13.ogg',
      text: ['I made that up. I wanted to see your face.'], npcLinks: [51] },
    51: { speaker: 'Amulet', text: ["I don't own any myself. No. Forgive me. I am putting something off."],
      npcLinks: [49] },
    49: { speaker: 'Amulet', text: ['I have put it off for long enough.'], npcLinks: [48] },
    48: { speaker: 'Amulet', voice: 'voice/raze_015_14.ogg',
      text: ['You know my name. You heard it before I did. Think back.'], npcLinks: [47] },

    // Orchid's table
    47: { text: ['...'], bckImage: Bg.NONE, charImage: [[CharModel.NONE, 'ALL']], actions: [effect('gray')],
      npcLinks: [46] },
    46: { speaker: 'Orchid', voice: 'voice/orchid_015_01.ogg', text: ['His name will be Raze.'],
      bckImage: Bg.ORC_INT_TABLE_MEMORY, charImage: [[CharModel.ORCHID_DINNER, 'CB']], npcLinks: [45] },
    45: { text: ['...'], bckImage: Bg.FALLEN_TREE_AMU_NOTRAN,
      charImage: [[CharModel.NONE, 'CB'], [CharModel.AMULET, 'CF']], actions: [effect('clear')],
      pcLinks: [23, 24, 25] },

    // His name
    53: { speaker: 'Amulet',
      text: ["No, no. I'm a thief. I broke in and stole her letters, and her best amulet."], npcLinks: [54] },
    54: { speaker: 'Raze', text: ['Your face! Of course I am her son. Raze, at your service.'],
      npcLinks: [52] },

    // What he did
    52: { speaker: 'Raze', voice: 'voice/raze_015_15.ogg',
      text: ["Then you know who is saying this. I'm sorry, Bright. I practised it for years, and it still comes out wrong."],
      npcLinks: [64] },
    64: { speaker: 'Raze', voice: 'voice/raze_015_16.ogg', text: ['Your few months in prison were twenty years in Inferno. When they cut off your head, I was too small to help.'],
      npcLinks: [63] },
    63: { speaker: 'Raze', text: ['They condemned you for something that I did.'], npcLinks: [62] },
    62: { speaker: 'Raze',
      text: ['My kind is born by tearing the mother open. Then I cried, and it came out as fire.'],
      npcLinks: [61] },
    61: { speaker: 'Raze', text: ["You've stopped walking. Breathe, Bright. She knew what I would cost her, and she wanted me all the same."],
      actions: [reveal(JournalEntry.DSPAWN, 3, 4)], npcLinks: [60] },
    60: { speaker: 'Raze',
      text: ['I came too early. Her last letter ends: "Bright has gone home. Tomorrow I shall tell her the rest."'],
      npcLinks: [59] },
    59: { speaker: 'Raze',
      text: ['You were to bring me up. <em>Be good to Bright</em>, she wrote. I had only her letters to show me how.'],
      npcLinks: [58] },
    58: { speaker: 'Raze', text: ['She never meant them to blame you, she meant you to stay.'],
      actions: [reveal(JournalEntry.ORC_DEATH, 2, 3)], pcLinks: [28, 29, 30, 31] },

    // Questions about Orchid
    65: { speaker: 'Raze', text: ['What I said. I was born, and she died of it.'], npcLinks: [66] },
    66: { speaker: 'Raze', text: ['She gave her life for me. Before that she sewed me a cap, with holes for the horns. I try to be worth them both.'],
      pcLinks: [32, 33, 34, 35, 36] },
    69: { speaker: 'Raze', text: ['She had her reasons, and I was one of them.'], npcLinks: [70] },
    70: { speaker: 'Raze', text: ['The rest I shall read to you one day, letter by letter. But first there is something I must ask.'],
      npcLinks: [73] },

    // Forgiveness
    73: { speaker: 'Raze', voice: 'voice/raze_015_17.ogg',
      text: ['Can you forgive me? I cost you your home, your good name and your head. No. I don\'t suppose you can.'],
      pcLinks: [37, 38, 39, 40, 41, 42] },
    77: { speaker: 'Raze', text: ['None of her letters said what one answers to that. It was naive of you, Bright, and I thank you.'],
      npcLinks: [78] },
    78: { speaker: 'Raze', text: ['Be careful whom you show so much kindness to. There are people who would make use of it.'],
      npcLinks: [76] },
    76: { speaker: 'Raze',
      text: ['In return I will be your Infernal patron. It means that I do the worrying, and I find I like it.'],
      actions: [reveal(JournalEntry.PATRON, 0)], npcLinks: [84] },

    // The onion sack
    84: { text: ['...'], npcLinks: [88] },
    88: {
      text: ['He had gone quiet. He might be lying. But I had seen her apron strings. Twice round before supper, and then not once.'],
      bckImage: Bg.FALLEN_TREE, charImage: [[CharModel.NONE, 'ALL']], music: Music.EARTH, npcLinks: [87] },
    87: { text: ['Orchid had picked me because I stayed. On the one night that mattered she sent me home, and I ran all the way.'],
      npcLinks: [86] },
    86: { speaker: 'Rose Jayden', voice: 'voice/rose_015_01.ogg',
      text: ['...so there you lay, in two pieces, in an onion sack, it was all they had, and they carried it off, and it <em>moved</em>!'],
      charImage: [[CharModel.ROSE_STABBY, 'L']], npcLinks: [85] },
    85: { speaker: 'Rose Jayden',
      text: ["Imagine those two big men! Oh, I'd have given a month's pay to see their faces!"],
      pcLinks: [43, 44, 45, 46] },
    89: { speaker: 'Rose Jayden', text: ['But here you are, so it must be true!'], pcLinks: [46, 47, 48] },
    92: { speaker: 'Rose Jayden',
      text: ['Knowing things is my trade, dear. People don\'t always like it, but they do tell me.'], npcLinks: [93] },

    // Bandits
    93: { speaker: 'Rose Jayden',
      text: ["Now, your lord thinks we're bandits, dear, all of us, and when I come in they carry out the silver, ever so quietly!"],
      npcLinks: [94] },
    94: { speaker: 'Rose Jayden', text: ["Right past me, on trays, those silly men, and I always hold the door for them, because there's a step!"],
      pcLinks: [50, 51, 52, 53] },
    95: { speaker: 'Rose Jayden',
      text: ['We have! And they work, and whoever works best lives best! You should see what I live in!'],
      npcLinks: [96] },
    96: { speaker: 'Rose Jayden', text: ['And before I forget, dear, I\'ve got another order for you!'], npcLinks: [102] },

    // No letters
    102: { speaker: 'Rose Jayden', text: ['No letters. Not to anybody, as long as the mission lasts.'],
      npcLinks: [[100, 'G SkippedLordsLetter == 1'], 101] },
    100: { speaker: 'Rose Jayden',
      text: ["It's just as your lord says in his letter, right at the... Oh. You never read it."], npcLinks: [103] },
    103: { speaker: 'Rose Jayden',
      text: ['Well, never mind the letter. It\'s all terribly secret, that\'s what it comes to.'],
      pcLinks: [54, 55, 56, 57] },
    104: { speaker: 'Rose Jayden',
      text: ["Of course they know! That is, your lord promised to tell them. He's a man of honour, he says so himself!"],
      npcLinks: [105] },
    105: { speaker: 'Rose Jayden',
      text: ['But not a word from you until you\'re properly free, dear. That\'s your own people\'s rule, not ours.'],
      pcLinks: [58, 56, 57] },
    106: { speaker: 'Rose Jayden',
      text: ["The king's family ought to have had you. They collect people like you. And your lord hid you in a cellar!"],
      npcLinks: [107] },
    107: { speaker: 'Rose Jayden', text: ["So it's best if nobody notices you. Best for him, I mean, but for you too!"],
      pcLinks: [54, 56, 57] },

    // Uphill
    109: { text: ['...'], charImage: [[CharModel.NONE, 'ALL']], npcLinks: [114] },
    114: {
      text: ["My letter was one line on a stolen page: <em>Don't be frightened.</em> If Mother knew I was alive, she'd have come, with onions."],
      npcLinks: [113] },
    113: { text: ["While I was dead, a boy with horns had held my hand. He had been afraid of everything. This one wasn't."],
      npcLinks: [112] },
    112: { text: ['Then my head swam again, and the colours ran out of the leaves.'], bckImage: Bg.FALLEN_TREE_AMU,
      music: Music.VANISHING, npcLinks: [111] },
    111: { speaker: 'Raze', voice: 'voice/raze_015_18.ogg',
      text: ['Left, right, left, right. Off to the war, on legs like knitting needles!'],
      charImage: [[CharModel.AMULET, 'CF']], npcLinks: [110] },
    110: { speaker: 'Raze', voice: 'voice/raze_015_19.ogg',
      text: ['Tell me, do you see yourself as a soldier?'], pcLinks: [59, 60, 61, 62] },

    // A soldier?
    117: { speaker: 'Raze', text: ['What a relief. I could already see you with a neck like an ox, bawling at people.'],
      npcLinks: [118] },
    118: { speaker: 'Raze', text: ['The neck you have has been through enough.'], npcLinks: [122] },
    122: { speaker: 'Raze', voice: 'voice/raze_015_21.ogg', text: ['But I keep asking myself what they want with you.'],
      pcLinks: [66, 67, 68] },

    // What they want
    124: { speaker: 'Raze', text: ['So says Rose. Rose also said sorry.'], npcLinks: [125] },
    125: { speaker: 'Raze', voice: 'voice/raze_015_22.ogg',
      text: ['You always get up again, and nobody wastes that on wolves, so what are you really for?'], npcLinks: [130] },
    130: { speaker: 'Raze', voice: 'voice/raze_015_23.ogg',
      text: ['They might sacrifice you, every day, for ever. Or cut out your heart, and your gift with it.'],
      npcLinks: [129] },
    129: { speaker: 'Raze', text: ['...'], npcLinks: [128] },
    128: { speaker: 'Raze', voice: 'voice/raze_015_24.ogg',
      text: ['If anything troubles you, Bright, come to me. Come to me <strong>first</strong>.'], pcLinks: [69, 70, 71, 72] },
    133: { speaker: 'Raze', text: ["What would I gain by harming you? Your gift is no use to me, since I'm a demonspawn, and can't die anyway."], npcLinks: [138] },
    138: { speaker: 'Raze',
      text: ['Others have a use for it, so you need somebody on your side. And I have an offer to make.'],
      npcLinks: [137] },
    137: { speaker: 'Raze', text: ['An alliance. Looking after you is what I owe you. Anything more you would have to earn.'],
      npcLinks: [134] },
    134: { speaker: 'Raze', text: ['You are out of your cell now. Impress me. I shall be watching.'],
      pcLinks: [76, 77, 78, 79] },
    139: { speaker: 'Raze', text: ['I shall remember that. I have an excellent memory, Bright, and nothing else to do all day.'], npcLinks: [140] },

    // The camp
    140: { text: ['The colours came back, and with them smoke and screams. All the boot prints led into the camp, and none led out.'], bckImage: Bg.FALLEN_TREE,
      charImage: [[CharModel.NONE, 'ALL']], music: Music.EARTH, npcLinks: [145] },
    145: { text: ['...'], bckImage: Bg.CAMP_DUMMIES, npcLinks: [144] },
    144: { speaker: 'Rose Jayden', voice: 'voice/rose_015_02.ogg', text: ['Well, dear, this is where we part.'],
      charImage: [[CharModel.ROSE_STABBY, 'L']], npcLinks: [143] },
    143: { speaker: 'Rose Jayden',
      text: ['I was only to bring you this far. And you can hear that it\'s the right place.'],
      pcLinks: [80, 81, 82, 83] },
    149: { speaker: 'Rose Jayden', text: ['And I\'m glad I met you, dear. You were so good about the arm.'], npcLinks: [146] },
    146: { speaker: 'Rose Jayden', text: ['Have a lovely time! And eat something!'], npcLinks: [151] },
    147: { speaker: 'Rose Jayden', text: ['Oh! Do I have an admirer?'], npcLinks: [148] },
    148: { speaker: 'Rose Jayden',
      text: ["We might, you know! When you're back from your mission. Some people do come back."], npcLinks: [146] },
    150: { speaker: 'Rose Jayden', text: ['Ha ha! Oh, I shall miss that!'], npcLinks: [146] },
    141: { speaker: 'Raze', text: ['How kind of you to ask.'], npcLinks: [142] },
    142: { speaker: 'Raze', text: ["I don't expect much. Come back in one piece, and see that nobody sells you."],
      npcLinks: [140] },

    // An ally
    131: { speaker: 'Raze', text: ['Would a face help? I could be just as evil with one.'], pcLinks: [73, 74, 75] },
    132: { speaker: 'Raze', text: ['You shall see it one day. Not today, and not out of politeness.'], npcLinks: [133] },
    135: { speaker: 'Raze',
      text: ['There\'s a <strong>clever</strong> girl. I can\'t die either, so I need nothing of yours. I want you for an ally.'],
      npcLinks: [136] },
    136: { speaker: 'Raze',
      text: ['But an ally must be able to do something. So far I have only seen you get stabbed.'],
      npcLinks: [134] },
    126: { speaker: 'Raze', text: ['You are right to be frightened.'], npcLinks: [125] },
    127: { speaker: 'Raze',
      text: ['That was a quick death. There are slow ones, and people who would try them all on you, one after the other.'],
      npcLinks: [125] },
    119: { speaker: 'Raze', text: ["Wonderful! Soon you'll have a neck like an ox, and bawl at people!"],
      npcLinks: [120] },
    120: { speaker: 'Raze',
      text: ['Humans need bawling at. They are such weak, pathetic little... Ah, present company excepted.'],
      pcLinks: [63, 64, 65] },
    121: { speaker: 'Raze', text: ['How rude! They will adore you in the barracks.'], npcLinks: [122] },
    123: { speaker: 'Raze',
      text: ['Then let me decide for you: no. Soldiers grow necks like oxen, and then they start to bawl.'],
      npcLinks: [118] },
    115: { speaker: 'Raze', text: ['Shh. Everybody at that war is your enemy. I am only bad company.'],
      npcLinks: [116] },
    116: { speaker: 'Raze', voice: 'voice/raze_015_20.ogg', text: ['What do you think they want with you?'],
      pcLinks: [66, 67, 68] },
    108: { text: ['Rose shook her head at me, very slowly, and went on smiling.'],
      npcLinks: [109] },
    101: { speaker: 'Rose Jayden', text: ['Your lord wants the whole thing kept secret. You know how he is.'],
      pcLinks: [54, 55, 56, 57] },
    97: { speaker: 'Rose Jayden',
      text: ["Oh, he does! I've a room over his stables, and the horses are such good company, and it's miles from the silver!"],
      npcLinks: [96] },
    98: { speaker: 'Rose Jayden', text: ['Exactly!'], npcLinks: [96] },
    99: { speaker: 'Rose Jayden',
      text: ["Oh, but you must come! I have rooms in the Knights' Palace, and a bath with feet, and a man who only does the towels!"],
      npcLinks: [96] },
    90: { speaker: 'Rose Jayden',
      text: ['Well, they could hardly bury you. You were kicking! They must have been so frightened.'],
      pcLinks: [46, 47, 48] },
    91: { speaker: 'Rose Jayden', text: ['I would have! And then I\'d have untied the sack and had a look!'],
      pcLinks: [49, 47, 48] },
    81: { speaker: 'Raze', text: ['I understand. Only a fool would forgive that in one morning.'], npcLinks: [80] },
    80: { speaker: 'Raze',
      text: ["Then for the time being I will be your Infernal patron. It means that I do the worrying. You needn't thank me."],
      actions: [reveal(JournalEntry.PATRON, 0)], npcLinks: [84] },
    79: { speaker: 'Raze', text: ['Funny. I was going to ask you the same thing.'], npcLinks: [80] },
    82: { speaker: 'Raze', text: ['That is prudent of you. I give it until the first snow.'], npcLinks: [83] },
    83: { speaker: 'Raze',
      text: ['I will be your Infernal patron all the same. It means that I do the worrying. Nobody asked me either.'],
      actions: [reveal(JournalEntry.PATRON, 0)], npcLinks: [84] },
    71: { speaker: 'Raze',
      text: ['Yes. She knew that it would. She wrote that I wasn\'t to mind. I have read that letter more often than any other.'],
      npcLinks: [70] },
    72: { speaker: 'Raze', text: ['All of it. Only the night was the wrong one.'], npcLinks: [70] },
    74: { speaker: 'Raze',
      text: ['Nobody made her do it. She wrote that she was tired of laying the table for one.'],
      npcLinks: [73] },
    75: { speaker: 'Raze', text: ['Quite. She leaves the boy without a mother, so she gives him a girl to play with!'],
      npcLinks: [73] },
    67: { speaker: 'Raze',
      text: ["Because she would never have done such a thing? Then you didn't know her, for she died for me."],
      pcLinks: [32, 33, 34, 35, 36] },
    68: { speaker: 'Raze',
      text: ["I was. I've grown. She died so that I could."],
      pcLinks: [32, 33, 34, 35, 36] },
    55: { speaker: 'Raze', text: ['Say it again. It sounds like something that happens to a town at night.'],
      npcLinks: [52] },
    56: { speaker: 'Raze', text: ["Not a word? It's my voice. It has been known to do that."], npcLinks: [57] },
    57: { speaker: 'Raze', text: ['Or did Orchid never tell you about me?'], pcLinks: [26, 27] },
    36: { speaker: 'Amulet', text: ['Not exactly. There was a mother involved.'], npcLinks: [37] },
    37: { speaker: 'Amulet', text: ['But let us do this properly.'], npcLinks: [41] },
    38: { speaker: 'Amulet', text: ['Yes! She has understood something!'], npcLinks: [39] },
    39: { speaker: 'Amulet', text: ['So that is why they call you Bright. I had been wondering.'], npcLinks: [37] },
    29: { speaker: 'Amulet', text: ['Somebody! So anybody would do? The next one who comes along this road?'],
      npcLinks: [28] },
    18: { speaker: '???', text: ['A few rude words, and they cut off your head. Imagine what they\'d do if you were really wicked.'],
      npcLinks: [21] },
    19: { speaker: '???',
      text: ["I had meant to cure you of being so good. But I look at you now, and you don't deserve that."],
      npcLinks: [23] },
    23: { speaker: '???', text: ["Don't look so touched. That was not compassion."], npcLinks: [22] },
    20: { speaker: '???',
      text: ['I had meant to lead you into real wickedness. But look at you! You need a good meal first.'],
      npcLinks: [23] },
    15: { speaker: '???',
      text: ['Then I am your opposite, in everything. You are a woman. You are shy. You are wearing trousers.'],
      npcLinks: [13] },
    14: { speaker: '???', text: ['How like you. A visitor at last, and it has to be yourself.'], npcLinks: [13] },
    16: { speaker: '???', voice: 'voice/raze_015_04.ogg',
      text: ['Years without a living soul to talk to, and <em>this</em> is how she greets me!'], npcLinks: [13] },
  },

  pc: {
    // Somebody speaks
    0: { text: 'Who are you? <em>What</em> are you?', npcLink: 11 },

    // The Golden Forest
    1: { text: 'Get out! There\'s hardly room for me in here!', actions: ['G nice --'], npcLink: 16 },

    // Somebody speaks
    2: { text: "<em>[Don't answer. Whatever it is, don't answer.]</em>", npcLink: 16 },
    3: { text: 'Me?!', npcLink: 12 },
    4: { text: "With that voice? You're clearly a man.", actions: ['G RazFlirt ++'], npcLink: 15 },
    5: { text: "No. You're not me.", npcLink: 12 },

    // The Golden Forest
    6: { text: "Then it's nice of me to talk to me.", npcLink: 14 },
    7: { text: '...', npcLink: 12 },
    8: { text: 'The likes of you and me? Are we friends, then?', npcLink: 27 },
    9: { text: "I'm just glad somebody's talking to me.", npcLink: 29 },
    10: { text: '...', npcLink: 28 },

    // The amulet
    11: { text: 'Two worlds? Which two?', npcLink: 32 },
    12: { text: 'Who exactly are you?', npcLink: 40 },

    // Her other self
    13: { text: 'Are you a demon?', npcLink: 36 },

    // The amulet
    14: { text: 'Are you a demonspawn?', npcLink: 38 },

    // Two worlds
    15: { text: "I've heard of Inferno. But not of two worlds.", npcLink: 34 },
    16: { text: 'Who are you talking to?', npcLink: 35 },

    // Letters
    17: { text: 'Where did you read that?', npcLink: 43 },
    18: { text: "Read about me? I'm not in any book.", npcLink: 43 },
    19: { text: '...', npcLink: 43 },
    20: { text: 'She wrote <em>that</em>?', npcLink: 50 },

    // Her other self
    21: { text: 'If you say so...', npcLink: 50 },
    22: { text: 'How would Orchid know that?', npcLink: 50 },

    // Orchid's table
    23: { text: "You're Orchid's son?", npcLink: 53 },

    // The amulet
    24: { text: 'Raze.', npcLink: 55 },
    25: { text: '...', npcLink: 56 },
    26: { text: 'She did tell me.', npcLink: 52 },

    // An ally
    27: { text: "She did. You're Raze.", npcLink: 55 },

    // The amulet
    28: { text: 'What did you <em>do</em> to her?', npcLink: 65 },

    // What he did
    29: { text: 'Oh, Orchid. What did you do?', npcLink: 66 },

    // The amulet
    30: { text: "You can't be Orchid's son.", npcLink: 67 },
    31: { text: 'I asked everyone about a child. You\'re that child.', npcLink: 68 },

    // Questions about Orchid
    32: { text: 'But why would she want that?', npcLink: 69 },

    // Two worlds
    33: { text: 'Did it hurt her?', npcLink: 71 },

    // Questions about Orchid
    34: { text: 'Did she choose all this herself?', npcLink: 72 },
    35: { text: "Poor, brave Orchid. And your father's a pig.", actions: ['G good ++'], npcLink: 74 },
    36: { text: 'She was out of her mind, the old witch.', actions: ['G evil ++'], npcLink: 75 },

    // Forgiveness
    37: { text: 'I forgive you.', actions: ['G nice ++'], npcLink: 77 },
    38: { text: 'You were being born. Nobody does that on purpose.', npcLink: 77 },
    39: { text: 'Not yet. Ask me again.', npcLink: 81 },
    40: { text: 'That depends. What can you do for me?', actions: ['G nice ++'], npcLink: 79 },

    // Two worlds
    41: { text: 'Why should I forgive you?', npcLink: 81 },

    // Letters
    42: { text: 'Never. Not you, and not her.', actions: ['G nice --'], npcLink: 82 },

    // The onion sack
    43: { text: "I don't remember any of it.", npcLink: 89 },

    // Letters
    44: { text: 'And then they locked me up?', npcLink: 90 },

    // Orchid's table
    45: { text: 'Good. I hope they wet themselves.', actions: ['G evil ++'], npcLink: 91 },
    46: { text: 'Who told you all that?', npcLink: 92 },

    // Letters
    47: { text: '<em>[Nod.]</em>', npcLink: 93 },
    48: { text: '<em>[Look away.]</em>', npcLink: 93 },
    49: { text: "But you weren't even there. Who told you?", npcLink: 92 },

    // Bandits
    50: { text: "I'm sure you have one or two honest peasants.", actions: ['G nice --'], npcLink: 95 },

    // Letters
    51: { text: 'Bandits or not, I\'m sure he treats you well.', actions: ['G nice ++'], npcLink: 97 },

    // His name
    52: { text: 'He never has a good word for anybody but himself.', npcLink: 98 },

    // Bandits
    53: { text: "I can't say. I've never been to Scarcewall.", npcLink: 99 },

    // His name
    54: { text: "Do my parents know I'm alive?", conditions: ['L doMyParentsKnow == 0'],
      actions: ['L doMyParentsKnow = 1'], npcLink: 104 },

    // No letters
    55: { text: 'Kept secret from whom?', conditions: ['L butWhy == 0'], actions: ['L butWhy = 1'], npcLink: 106 },
    56: { text: 'All right. No letters.', actions: ['G nice ++'], npcLink: 109 },
    57: { text: "I'm writing to my mother all the same.", actions: ['G nice --'], npcLink: 108 },

    // What he did
    58: { text: "But why mustn't I tell anybody?", conditions: ['L butWhy == 0'], actions: ['L butWhy = 1'],
      npcLink: 106 },
    59: { text: 'No. I sell syrup.', npcLink: 117 },
    60: { text: 'Yes! Why not?', actions: ['G fighter ++'], npcLink: 119 },
    61: { text: "I'm not sure. Do I get a helmet?", npcLink: 123 },
    62: { text: 'Go away.', actions: ['G RazDisrespect ++'], npcLink: 115 },
    63: { text: 'Careful what you say.', npcLink: 122 },
    64: { text: 'Says the coward who hides and scares people.', actions: ['G RazDisrespect ++', 'G nice --'],
      npcLink: 121 },

    // An ally
    65: { text: '...', npcLink: 122 },

    // Questions about Orchid
    66: { text: "Rose says they need me because I can't die.", npcLink: 124 },

    // A soldier?
    67: { text: "I don't know. And that frightens me.", actions: ['G nice ++'], npcLink: 126 },
    68: { text: 'Whatever it is, I\'ve been beheaded. Nothing scares me.', npcLink: 127 },

    // What they want
    69: { text: "And who says you won't harm me?", npcLink: 133 },

    // Questions about Orchid
    70: { text: 'Trust you? You haven\'t even got a face.', actions: ['G nice --'], npcLink: 131 },

    // What they want
    71: { text: "I'm sorry. I don't trust anybody.", npcLink: 133 },
    72: { text: "Well... all right. I'll try.", actions: ['G nice ++'], npcLink: 135 },

    // Questions about Orchid
    73: { text: 'No.', npcLink: 133 },

    // An ally
    74: { text: "You'd be less of a coward, at least.", actions: ['G nice --', 'G RazDisrespect ++'], npcLink: 132 },
    75: { text: 'Yes. I could never trust you without one.', npcLink: 132 },

    // Forgiveness
    76: { text: "Go away. I don't care what impresses you.", actions: ['G RazDisrespect ++', 'G nice --'],
      npcLink: 139 },

    // What they want
    77: { text: 'What do you want me to do?', npcLink: 141 },

    // Forgiveness
    78: { text: 'And what would impress you?', npcLink: 141 },

    // What they want
    79: { text: '...', npcLink: 140 },

    // The camp
    80: { text: 'I\'m glad I met you. My arm isn\'t.', actions: ['G nice ++'], npcLink: 149 },
    81: { text: 'Will I ever see you again?', npcLink: 147 },
    82: { text: 'Good. Off you go, then.', actions: ['G nice --'], npcLink: 150 },
    83: { text: '...', npcLink: 146 },
  },
});
