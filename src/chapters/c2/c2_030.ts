import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { Music } from '../../data/music';
import { express } from '../vocab';
import { conversation } from '../words';

/** Two knights, an archer and a fawn. */
export const c2_030 = conversation({
  npc: {
    // Alone into the forest
    0: {
      text: ['I knew it wasn\'t wise to go in there alone. The two guards looked at their boots and let me through.'],
      bckImage: Bg.CAMP_TREE, music: Music.DARK_FOG, npcLinks: [1] },
    1: { text: ['The undergrowth was thick. A whole pack of worgs could have lain in it.'],
      actions: [express(CharModel.FLORA, 'angry'), express(CharModel.JARLAN, 'loseBow')], npcLinks: [38] },
    38: { text: ['Then I saw two white cloaks by a tree. So those were the knights Lord Mace had sent to help us.'],
      npcLinks: [37] },
    37: { text: ['Between them stood Flora, with her back against the trunk. There wasn\'t an arrow missing from her quiver.'], npcLinks: [36] },
    36: { text: ['I went closer, until I could hear them. My feet wouldn\'t go any nearer than that.'], charImage: [[CharModel.FLORA, 'CF']], npcLinks: [35] },

    // The bow
    35: { speaker: 'Short Knight', voice: 'voice/jarlan_030_01.ogg',
      text: ['Go on, tell us! Who did ye pinch that bow off?'], charImage: [[CharModel.JARLAN, 'R']], npcLinks: [34] },
    34: { speaker: 'Tall Knight', voice: 'voice/brash_030_02.ogg',
      text: ['You know what we do with women who steal? In Scarcewall?'], charImage: [[CharModel.BRASH, 'L']],
      npcLinks: [33] },
    33: { speaker: 'Short Knight', voice: 'voice/jarlan_030_02.ogg',
      text: ["Ye can hear 'em down in the dungeons! All night long, when the wind's right!"], npcLinks: [32] },
    32: { speaker: 'Flora', voice: 'voice/flora_030_01.ogg', text: ["I didn't steal it. It's my father's."],
      npcLinks: [31] },
    31: { speaker: 'Short Knight', text: ["And what's a woman want with a weapon?"], npcLinks: [30] },
    30: { speaker: 'Tall Knight', text: ["Don't tell me you can use it."], npcLinks: [29] },
    29: { speaker: 'Flora',
      text: ['There\'s a <strong>war</strong> on! What do you think I do with it? Hang out the washing?'],
      npcLinks: [28] },
    28: { speaker: 'Flora', text: ["I'm a trained archer. I wouldn't be here if I weren't."], npcLinks: [27] },
    27: { speaker: 'Short Knight', text: ["Trained for what, eh? If I take it off ye, what'll ye do?"],
      npcLinks: [26] },
    26: { speaker: 'Flora', text: ['Keep away from me!'], npcLinks: [25] },
    25: { text: ['The short one twisted the bow out of her hands. She had never let anybody touch it, not even me.'],
      actions: [express(CharModel.FLORA, 'loseBow'), express(CharModel.JARLAN, 'getBow')], npcLinks: [24] },
    24: { speaker: 'Short Knight', text: ['Trained to let go, she is!'], npcLinks: [23] },
    23: { speaker: 'Tall Knight', text: ["He takes it, or the enemy takes it. What's the difference?"],
      npcLinks: [22] },
    22: { speaker: 'Tall Knight', text: ['Half of you will be dead by the first snow. You, with that thing? Sooner.'], npcLinks: [21] },
    21: { speaker: 'Flora', text: ["Give it back! Please! I've got the watch tonight! If I'm not there, they'll die!"],
      npcLinks: [20] },
    20: { voice: 'voice/brash_laugh_1.ogg',
      text: ['I knew the tall one\'s voice now. The last time I\'d heard it, there had been bars between us, and a muffin.'], npcLinks: [19] },
    19: { speaker: 'Tall Knight', text: ["And you're going to save them with <strong>this</strong>?"], npcLinks: [18] },
    18: { speaker: 'Short Knight', text: ["I like it. Nice dry wood. That'll burn lovely tonight."], npcLinks: [17] },
    17: { speaker: 'Flora', text: ["I'll report you! We're at war! You can't just disarm your own side!"],
      npcLinks: [16] },
    16: { speaker: 'Tall Knight', text: ["If there's a fire, we could roast something on it. What have they got here?"],
      npcLinks: [15] },
    15: { speaker: 'Short Knight', text: ['Eh?'], npcLinks: [14] },
    14: { speaker: 'Tall Knight', voice: 'voice/brash_030_03.ogg',
      text: ["I saw a fawn back there. White. Didn't even run away from me."], npcLinks: [13] },
    13: { speaker: 'Flora', voice: 'voice/flora_030_02.ogg', text: ['No! Not Snowflake!'], npcLinks: [12] },
    12: { speaker: 'Short Knight', voice: 'voice/jarlan_030_03.ogg', text: ["Har! It's got a <em>name</em>!"],
      npcLinks: [11] },
    11: { speaker: 'Tall Knight', voice: 'voice/brash_030_04.ogg',
      text: ["You hear that? The steak's called Snowflake."], npcLinks: [10] },
    10: { speaker: 'Tall Knight', text: ["You run along and report us to your sweetheart. I'll get lunch."],
      npcLinks: [9] },
    9: { speaker: 'Flora', text: ["Please. She's tame. She'd come if you called her. Please don't."], npcLinks: [8] },
    8: { speaker: 'Tall Knight', text: ['Good. That saves an arrow.'], npcLinks: [7] },

    // He turns round
    7: { text: ['He turned round to look for the fawn, and found me.'],
      charImage: [[CharModel.NONE, 'R'], [CharModel.NONE, 'L'], [CharModel.NONE, 'CF'], [CharModel.BRASH, 'CB']],
      npcLinks: [6] },
    6: {
      text: ["Mark had mentioned the scars. He hadn't mentioned the left eye. It was black from one corner to the other."],
      npcLinks: [5] },
    5: { speaker: 'Sir Brash', voice: 'voice/brash_030_05.ogg', text: ['Look at that. She can stand up.'],
      npcLinks: [4] },
    4: { speaker: 'Short Knight', voice: 'voice/jarlan_030_04.ogg',
      text: ['Another lass playin\' soldiers! They must grow on trees!'], charImage: [[CharModel.JARLAN, 'R']],
      npcLinks: [[2, 'G FloraWhore > 0'], 3] },
    2: { speaker: 'Flora',
      text: ['You? And I cried for you! Have you come to call me names again? Go on, then. I\'ve been called worse today.'],
      charImage: [[CharModel.FLORA, 'L']], npcLinks: [43] },

    // What Sir Brash makes of her
    43: { speaker: 'Short Knight', text: ['And who are ye, then? The rest o\' the army?'],
      npcLinks: [[39, 'G evil > 2', 'G rude > 4'], [40, 'G evil > 2'], [41, 'G rude > 3'], [41, 'G fighter > 0'], 42] },
    39: { speaker: 'Sir Brash', text: ["She's no soldier. She's my dangerous little criminal."], npcLinks: [46] },
    46: { speaker: 'Sir Brash', text: ['Got a mouth on her too, as long as there are bars in between.'], npcLinks: [45] },
    45: { speaker: 'Sir Brash', text: ["And stop looking daggers at me. I've had real ones."], pcLinks: [0, 5, 2] },

    // He answers back
    49: { speaker: 'Sir Brash', text: ["You don't correct me. Learn that first."], npcLinks: [50] },
    50: { speaker: 'Sir Brash', text: ["Jarlan, I've got things to talk over with the girl."],
      actions: [express(CharModel.BRASH, 'grin')], npcLinks: [63] },

    // War
    63: { speaker: 'Sir Brash', text: ["You'll have to kill the fawn by yourself. You've got a bow now."],
      npcLinks: [62] },
    62: { speaker: 'Flora', voice: 'voice/flora_030_03.ogg',
      text: ['If you touch Snowflake, the whole camp will come for you! And if Scarcewall wants a war over it, it can have one!'],
      charImage: [[CharModel.FLORA, 'L']], npcLinks: [61] },
    61: { voice: 'voice/brash_jarl_laugh_1.ogg', text: ['They laughed until the birds left the tree.'], npcLinks: [60] },
    60: { speaker: 'Sir Jarlan', voice: 'voice/jarlan_030_05.ogg', text: ['War! Over a fawn! And does the winner get the legs?'], npcLinks: [59] },
    59: { speaker: 'Sir Brash', voice: 'voice/brash_030_06.ogg',
      text: ['And you? Are <strong>you</strong> declaring war on Scarcewall too?'], npcLinks: [58] },
    58: { text: ['Flora must have gone mad. You didn\'t threaten Scarcewall with war. You hoped it was busy.'],
      npcLinks: [57] },
    57: {
      text: ['Scarcewall\'s army could hold the whole southern border of the kingdom. Feline had a hundred men, and fewer every week.'],
      npcLinks: [[55, 'G good < 0'], 56] },
    55: { text: ['Flora\'s hand went up to her shoulder, for the bow. It wasn\'t there.'], npcLinks: [64] },
    64: { speaker: 'Sir Brash', text: ['Well? Two of you, two of us. Shall we?'], npcLinks: [65] },
    65: { speaker: 'Sir Jarlan', text: ['Two Feline kittens against two knights o\' Scarcewall! I\'d pay to see that!'],
      pcLinks: [6, 7, 8] },
    71: { speaker: 'Sir Brash',
      text: ["Then you've got more sense than your friend. She's set on getting your whole town killed."],
      pcLinks: [9, 10, 11, 12] },

    // An apology
    72: { speaker: 'Flora',
      text: ["Apologise? <em>I'm sorry that you took my father's bow.</em> <em>I'm sorry that you want to eat my friend.</em>"],
      pcLinks: [15, 16, 17, 18] },
    76: { speaker: 'Sir Jarlan', text: ['On yer knees, then! And no hurry to get up again!'], npcLinks: [77] },
    77: { speaker: 'Sir Brash',
      text: ["Enough. The little beast can live, for the convict's sake. She's got hard days coming. I don't want her crying yet."],
      npcLinks: [75] },
    75: { speaker: 'Sir Jarlan', text: ['So ye like little fawns, do ye, convict?'], pcLinks: [19, 20, 21] },

    // Flora cooks
    89: { speaker: 'Sir Jarlan',
      text: ["Tell ye what. If that daft archer cooks for me, I'll forget I ever heard o' Snowflake."],
      npcLinks: [90] },
    90: { speaker: 'Sir Jarlan', text: ['And she\'ll get her bow back when she can take it off me.'], npcLinks: [88] },
    88: { speaker: 'Flora', text: ['...'], npcLinks: [87] },
    87: { speaker: 'Sir Brash', text: ["And if there's poison in it, you're dead before I am."], npcLinks: [86] },
    86: { speaker: 'Flora', text: ["All right. I'll cook."], actions: ['G FloraCooking = 1'], npcLinks: [85] },
    85: { speaker: 'Sir Jarlan',
      text: ["That's where a woman belongs! Ye want to taste what them lads make. I've stepped in better."],
      npcLinks: [84] },
    84: { text: ['Sir Jarlan stamped off towards the camp with her bow on his shoulder.'],
      charImage: [[CharModel.NONE, 'R']], npcLinks: [83] },
    83: { speaker: 'Flora', voice: 'voice/flora_030_04.ogg', text: ['Bright... Thank you.'],
      charImage: [[CharModel.BRASH, 'R']], actions: [express(CharModel.FLORA, 'noBowNice')], npcLinks: [82] },
    82: { speaker: 'Flora', text: ['To think that I have to put up with such...'], npcLinks: [81] },
    81: { text: ['She looked at Sir Brash, and forgot to shut her mouth.'], npcLinks: [80] },
    80: { speaker: 'Sir Brash', text: ['Go on. With such what?'], npcLinks: [79] },
    79: { speaker: 'Flora', text: ['With such... such very <em>tall</em> people.'], npcLinks: [78] },
    78: { speaker: 'Flora',
      text: ['So I\'ll cook for him, and I\'ll even say sorry. You were right, Bright. Snowflake\'s alive.'],
      pcLinks: [22, 23, 24] },
    94: { text: ['Flora nodded, and wiped her face with her sleeve.'], npcLinks: [95] },
    95: { speaker: 'Flora', text: ["You're kind, whatever you say. I can't understand how that happened, with Orchid."],
      npcLinks: [93] },
    93: { speaker: 'Flora', text: ["I'd better go. It looks as if I'm cooking today."], npcLinks: [92] },
    92: { text: ['...'], npcLinks: [91] },
    91: { speaker: 'Sir Brash', text: ["How kind she is. She's just saved her sweetheart's new girl."],
      charImage: [[CharModel.BRASH, 'CF'], [CharModel.NONE, 'R'], [CharModel.NONE, 'L'], [CharModel.NONE, 'CB']],
      npcLinks: [113] },
    113: { speaker: 'Sir Brash', text: ["That was my venison. And I'd brought you your dinner in prison."],
      actions: ['L ThatWasYouInPrison = 1'], pcLinks: [42, 43, 41] },

    // The muffin
    111: { speaker: 'Sir Brash', text: ['So. How was the muffin?'],
      charImage: [[CharModel.BRASH, 'CF'], [CharModel.NONE, 'R'], [CharModel.NONE, 'L'], [CharModel.NONE, 'CB']],
      pcLinks: [50, 51, 52, 53, 54] },
    124: { speaker: 'Sir Brash', text: ['See? You ate out of my hand. All girls like sweet things.'],
      pcLinks: [58, 59, 60, 61, 62] },
    125: { speaker: 'Sir Brash',
      text: ["Go on agreeing with me like that, and we'll have a wonderful time. Now, what was it..."],
      npcLinks: [126] },

    // What is he called?
    126: { speaker: 'Sir Brash', voice: 'voice/brash_030_09.ogg',
      text: ['I suppose your little cat soldier wants a word with me? What\'s he called? Ma... Mar... Target.'],
      pcLinks: [67, 68, 69, 70] },
    130: { speaker: 'Sir Brash', text: ["Sir! You wouldn't know a knight if you fell over one."], npcLinks: [131] },
    132: { speaker: 'Sir Brash', text: ['Mark, Target. I was close enough.'], npcLinks: [131] },
    127: { speaker: 'Sir Brash', text: ['They do, because I say so. Wait, there was something else.'], npcLinks: [126] },
    128: { speaker: 'Sir Brash',
      text: ["Who'd hate a pretty girl like you? That jailer must be blind. But there was something else."],
      npcLinks: [126] },
    129: { speaker: 'Sir Brash', text: ['There\'s gratitude. Next time I\'ll eat it myself.'],
      pcLinks: [63, 64, 65, 66] },
    123: { speaker: 'Sir Brash', text: ['Who else? In Scarcewall they all know me by my boots. They hear them, and change streets.'], pcLinks: [55, 56, 57] },
    122: { speaker: 'Sir Brash', text: ['Who else? In Scarcewall they hear my boots, and change streets.'], npcLinks: [111] },
    96: { text: ['Flora nodded, and looked at the place on her shoulder where the bow had been.'], npcLinks: [97] },
    97: { text: ['...'], charImage: [[CharModel.NONE, 'L']], npcLinks: [91] },
    73: { voice: 'voice/brash_jarl_laugh_2.ogg', text: ['They roared with laughter again.'], npcLinks: [74] },
    74: { speaker: 'Sir Jarlan', text: ['So! What are ye goin\' to do about the lassie\'s bow?'],
      pcLinks: [30, 31, 26, 27, 28, 32, 33] },

    // On the knights' side
    115: { text: ['Sir Jarlan went off with Flora\'s bow, to see about lunch. She ran after him. Once I\'d have run with her.'],
      charImage: [[CharModel.BRASH, 'CF'], [CharModel.NONE, 'R'], [CharModel.NONE, 'L'], [CharModel.NONE, 'CB']],
      npcLinks: [116] },
    116: { speaker: 'Sir Brash', voice: 'voice/brash_030_08.ogg', text: ["You're not as silly as I thought, pussycat."],
      npcLinks: [114] },
    114: { speaker: 'Sir Brash',
      text: ['Anybody with any sense is afraid of us. And why lose your head again, over your sweetheart\'s new girl?'],
      pcLinks: [46, 47, 48, 49] },
    119: { speaker: 'Sir Brash', text: ['True.'], npcLinks: [111] },
    120: { speaker: 'Sir Brash', text: ["That's the spirit."], npcLinks: [111] },
    117: { speaker: 'Sir Brash', text: ["It's my mission. You're only coming along. There's nothing to talk about."],
      npcLinks: [111] },
    118: { speaker: 'Sir Brash', text: ["I'll call you what I like, sugar."], npcLinks: [111] },
    99: { speaker: 'Sir Jarlan',
      text: ["Funny, this one! We've got none as mad as that at home. Somebody must've killed 'em all."],
      pcLinks: [26, 27, 28, 34] },

    // Led aside
    100: { text: ['The two guards were standing in their gap. They were looking very hard at the sky.'],
      npcLinks: [101] },
    101: { text: ['Sir Brash took me by the wrist and pulled me away from the other two.'],
      charImage: [[CharModel.BRASH, 'CF'], [CharModel.NONE, 'R'], [CharModel.NONE, 'L'], [CharModel.NONE, 'CB']],
      npcLinks: [103] },
    103: { speaker: 'Sir Brash', voice: 'voice/brash_030_07.ogg',
      text: ['Anybody with any sense starts by being afraid of us. It saves a lot of trouble.'], npcLinks: [105] },
    105: { text: ['Sir Jarlan went off with Flora\'s bow, to see about lunch. She ran after him. Once I\'d have run with her.'],
      npcLinks: [104] },
    104: { speaker: 'Sir Brash', text: ["Cheer up. When we've eaten the fawn, you and your friend can have the bones."],
      pcLinks: [35, 36, 37] },
    106: { speaker: 'Sir Brash', text: ['Yes, we are.'], npcLinks: [107] },

    // Who came to her cell
    107: { speaker: 'Sir Brash',
      text: ['Is that so? I rode all day to a prison once, just to bring you something to eat. I\'m owed that fawn.'],
      actions: ['L ThatWasYouInPrison = 1'], pcLinks: [44, 45, 41] },
    121: { text: ["He was picking his teeth. I don't think he had heard me."], npcLinks: [111] },
    108: { speaker: 'Sir Brash', text: ['Please yourself. The wolves can have them.'], npcLinks: [109] },
    109: { speaker: 'Sir Brash', text: ['I came to look at you in that prison, remember? I\'d heard they were starving you.'],
      pcLinks: [38, 39, 40, 41] },
    110: { speaker: 'Sir Brash', text: ["Maybe I had. They're none of your business."], npcLinks: [111] },
    112: { speaker: 'Sir Brash', text: ["Oh dear. Oh dear, oh dear. Now she's touched. Ha!"], npcLinks: [111] },
    102: {
      text: ['Brash caught my fist, carried me off under one arm, and put me down when I had finished kicking.'],
      charImage: [[CharModel.BRASH, 'CF'], [CharModel.NONE, 'R'], [CharModel.NONE, 'L'], [CharModel.NONE, 'CB']],
      npcLinks: [103] },

    // The bow again
    98: { speaker: 'Sir Jarlan', text: ["And if I don't?"], pcLinks: [25, 26, 27, 28, 29] },
    66: { speaker: 'Sir Brash', text: ['If we ride home, your people die. Is that what you both want?'],
      pcLinks: [9, 10, 11, 13, 14] },

    // Armour
    69: { speaker: 'Sir Brash', text: ["Ask your own lord for it. What you've got on isn't even yours."],
      npcLinks: [70] },
    70: { speaker: 'Sir Brash', text: ["He hasn't got one decent breastplate in his whole town."], npcLinks: [68] },
    68: { speaker: 'Sir Jarlan', text: ["Town? That's a <strong>village</strong>, that is."], npcLinks: [67] },
    67: { speaker: 'Sir Brash', text: ['Pretty women, though.'], npcLinks: [66] },
    56: { text: ['But Flora had gone white at the word steak. I had eaten one once, and never asked whose it was.'], npcLinks: [64] },
    52: { speaker: 'Sir Brash', text: ['You crawled out of a dungeon this morning, and <strong>I\'m</strong> the dirty one?'],
      actions: [express(CharModel.BRASH, 'scowl')], npcLinks: [53] },
    53: { speaker: 'Sir Jarlan', text: ["'Nother one askin' for it!"], npcLinks: [51] },
    51: { speaker: 'Sir Brash', text: ["We'll see to that mouth of hers. There's time."], npcLinks: [50] },
    54: { speaker: 'Sir Brash', text: ['I know, poppet.'], npcLinks: [50] },
    40: { speaker: 'Sir Brash', text: ["She's no soldier. She's the wicked little kitten they've lent me."],
      npcLinks: [47] },
    47: { speaker: 'Sir Brash', text: ['They say she killed that healer of theirs. Look at her. Go on, look.'],
      pcLinks: [0, 1, 2, 3, 4] },
    41: { speaker: 'Sir Brash',
      text: ['Soldier? That\'s my little kitten. Somebody\'s let her out of her basket.'], npcLinks: [45] },
    42: { speaker: 'Sir Brash', text: ["That's no soldier. That's my little kitten."], npcLinks: [48] },
    48: { speaker: 'Sir Brash', text: ['So soft. Nothing but fluff. You and I are going to have a fine time.'],
      pcLinks: [0, 1, 2, 3, 4] },
    3: { speaker: 'Flora', text: ['Bright? So it\'s true, you\'re alive. I cried for you. Keep out of this, please, or you\'ll be next.'],
      charImage: [[CharModel.FLORA, 'L']], npcLinks: [44] },
    44: { speaker: 'Short Knight',
      text: ['What are ye after, then? Pinchin\' weapons an\' all, and makin\' out ye can fight?'],
      npcLinks: [[39, 'G evil > 2', 'G rude > 4'], [40, 'G evil > 2'], [41, 'G rude > 3'], [41, 'G fighter > 0'], 42] },
  },

  pc: {
    // What Sir Brash makes of her
    0: { text: 'I <strong>am</strong> a soldier. And so is she.', actions: ['G BraObedi --'], npcLink: 49 },

    // Alone into the forest
    1: { text: 'You call yourself a knight? You need a wash.', actions: ['G BraObedi --', 'G nice --'], npcLink: 52 },

    // What Sir Brash makes of her
    2: { text: 'Sir, I was told to report to you.', actions: ['G BraObedi ++', 'G nice ++'], npcLink: 54 },

    // Armour
    3: { text: '<em>[Glare at him.]</em>', actions: ['G nice --'], npcLink: 50 },

    // He turns round
    4: { text: '<em>[Stand there and tremble.]</em>', actions: ['G nice ++'], npcLink: 50 },
    5: { text: 'You call yourself a knight, you filthy bastard?', actions: ['G BraObedi --', 'G nice --'],
      npcLink: 52 },
    6: { text: 'No, sir. Nobody here wants to fight you.', actions: ['G nice ++'], npcLink: 71 },

    // The bow
    7: { text: "Feline doesn't need any help from you.", actions: ['G nice --', 'L HarassUs ++'], npcLink: 66 },
    8: { text: "Give me armour like yours, and I'll take on both of you.", npcLink: 69 },
    9: { text: 'Flora, say sorry to the gentlemen.', actions: ['G nice ++'], npcLink: 72 },
    10: { text: 'Give her back that bow. At once.', actions: ['G evil --', 'G BraObedi --', 'G nice --'], npcLink: 98 },
    11: { text: "Do what you like with her silly fawn. She can't stop you.", conditions: ['L HarassUs == 0'],
      actions: ['G evil ++', 'G nice ++'], npcLink: 115 },
    12: { text: 'I\'m here to report to you. Flora can fight for her own fawn.', actions: ['G evil ++', 'G nice --'],
      npcLink: 115 },
    13: { text: 'I don\'t want anybody killed. Least of all over Flora.', actions: ['G evil ++'], npcLink: 115 },
    14: { text: 'Wait. I... Just wait.', npcLink: 74 },
    15: { text: 'No. For being rude to your superiors. Say it.', actions: ['G nice ++'], npcLink: 76 },
    16: { text: "For the gods' sake, beg for mercy while you can!", npcLink: 76 },
    17: { text: 'That little lump of meat is your <strong>friend</strong>?', actions: ['G evil ++', 'L meatLump = 1'],
      npcLink: 73 },
    18: { text: 'Drop it, Flora.', npcLink: 74 },
    19: { text: 'Yes.', actions: ['G good ++'], npcLink: 89 },
    20: { text: "I like everything that's small and furry.", actions: ['G good ++'], npcLink: 89 },
    21: { text: 'Not especially, only...', npcLink: 89 },
    22: { text: "Just don't make any trouble.", actions: ['G good ++', 'G nice ++'], npcLink: 94 },
    23: { text: 'I did it for Snowflake. Not for you.', actions: ['G good ++', 'G nice --'], npcLink: 94 },
    24: { text: "I saved you and your fawn. That doesn't make us friends.", actions: ['G nice --'], npcLink: 96 },
    25: { text: 'Then I\'ll take it. You\'ve got to sleep some time.', actions: ['G nice --'], npcLink: 99 },
    26: { text: '<em>[Shout for the guards.]</em> Help! Over here!', npcLink: 100 },
    27: { text: '<em>[Attack them.]</em> Let go of it!', actions: ['G BraObedi --', 'G fighter ++', 'G nice --'],
      npcLink: 102 },
    28: { text: '<em>[Start to cry.]</em> Please...', npcLink: 101 },
    29: { text: 'Please.', npcLink: 101 },
    30: { text: 'Keep it, then.', conditions: ['L meatLump == 1'], actions: ['G nice ++'], npcLink: 115 },
    31: { text: "One day you'll get what you deserve, you bully.", actions: ['G nice --'], npcLink: 99 },
    32: { text: 'Would you please give it back to her?', actions: ['G nice ++'], npcLink: 101 },
    33: { text: 'Keep it, then.', conditions: ['L meatLump < 1'], npcLink: 115 },
    34: { text: 'Just give it back to her. Please.', npcLink: 101 },

    // Alone into the forest
    35: { text: "You're not going to eat her!", npcLink: 106 },
    36: { text: "You're monsters, both of you.", npcLink: 107 },
    37: { text: "Don't put yourself out.", npcLink: 108 },
    38: { text: 'They were.', npcLink: 111 },

    // Who came to her cell
    39: { text: "I'm sure you had other reasons too.", npcLink: 110 },
    40: { text: 'You came all that way just to feed me?', actions: ['G BraObedi ++'], npcLink: 112 },

    // Flora cooks
    41: { text: 'So it was you. I knew that voice.', npcLink: 122 },
    42: { text: 'Flora could cook for you too. Not venison.', npcLink: 111 },

    // He turns round
    43: { text: "I'm sorry, sir.", actions: ['G BraObedi ++', 'G nice ++'], npcLink: 111 },

    // Who came to her cell
    44: { text: "You needn't kill poor Snowflake for that.", actions: ['G good ++'], npcLink: 121 },

    // What Sir Brash makes of her
    45: { text: "Well... there's something in that.", npcLink: 111 },
    46: { text: 'Exactly. Or over some stupid animal.', actions: ['G evil ++'], npcLink: 119 },

    // On the knights' side
    47: { text: 'I hate them both.', actions: ['G evil ++'], npcLink: 120 },
    48: { text: "Sir, I've come to talk about our mission.", npcLink: 117 },
    49: { text: "Don't call me <em>pussycat</em>.", actions: ['G rude ++', 'G BraObedi --'], npcLink: 118 },

    // He answers back
    50: { text: 'It was delicious.', npcLink: 124 },

    // The muffin
    51: { text: 'It was disgusting.', npcLink: 129 },
    52: { text: "You didn't think I'd eat it, did you?", npcLink: 129 },
    53: { text: 'What muffin? Oh... <em>that</em> muffin.', npcLink: 129 },
    54: { text: 'So I was right. It <strong>was</strong> your muffin.', conditions: ['L ThatWasYouInPrison == 0'], npcLink: 123 },

    // What is he called?
    55: { text: 'Well... it was delicious.', npcLink: 124 },
    56: { text: 'Your muffin was disgusting.', npcLink: 129 },

    // War
    57: { text: "You didn't think I'd eat anything from you?", npcLink: 129 },
    58: { text: 'Yes.', actions: ['G BraObedi ++'], npcLink: 125 },
    59: { text: 'Do they?', npcLink: 127 },
    60: { text: "I just liked it that somebody didn't hate me.", actions: ['G BraObedi ++', 'G nice ++'],
      npcLink: 128 },
    61: { text: 'Out of your hand? I never would have.', npcLink: 129 },
    62: { text: 'You make my skin crawl.', actions: ['L BraCreepyMuffin = 1', 'G BraObedi --', 'G nice --'],
      npcLink: 129 },

    // He answers back
    63: { text: "I'm sorry, sir.", actions: ['G BraObedi ++', 'G nice ++'], npcLink: 126 },

    // War
    64: { text: 'You make my skin crawl.', conditions: ['L BraCreepyMuffin == 0'],
      actions: ['G BraObedi --', 'G nice --'], npcLink: 126 },
    65: { text: 'The muffin was better company.', actions: ['G BraObedi -= 2', 'G nice --'], npcLink: 126 },

    // What is he called?
    66: { text: '...', npcLink: 126 },
    67: { text: "Mark. To you he's <em>Sir</em> Mark.", conditions: ['G MarkKnight > 0'], npcLink: 130 },
    68: { text: "Mark... It's Mark...", npcLink: 132 },
    69: { text: 'Target. That suits him.', actions: ['G evil ++'], npcLink: null },
    70: { text: '...', npcLink: null },
  },
});
