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
      text: ["It wasn't wise to go in there alone. The two guards in the gap thought so too, and let me through."],
      bckImage: Bg.CAMP_TREE, music: Music.DARK_FOG, npcLinks: [1] },
    1: { text: ['The undergrowth was thick. A whole pack of worgs could have lain in it.'],
      actions: [express(CharModel.FLORA, 'angry'), express(CharModel.JARLAN, 'loseBow')], npcLinks: [38] },
    38: { text: ['Then I saw two white cloaks by a tree. So those were the knights Lord Mace had sent to help us.'],
      npcLinks: [37] },
    37: { text: ["Between them was Flora, who should have been at the barricade. They weren't helping her."],
      npcLinks: [36] },
    36: { text: ["I laid an arrow on Fisher's bow and went closer, until I could hear them."],
      charImage: [[CharModel.FLORA, 'CF']], npcLinks: [35] },

    // The bow
    35: { speaker: 'Short Knight', voice: 'voice/jarlan_030_01.ogg',
      text: ["Come on, tell us! Who'd you pinch that bow off?"], charImage: [[CharModel.JARLAN, 'R']], npcLinks: [34] },
    34: { speaker: 'Tall Knight', voice: 'voice/brash_030_02.ogg',
      text: ['Know what we do with women who steal?'], charImage: [[CharModel.BRASH, 'L']],
      npcLinks: [33] },
    33: { speaker: 'Short Knight', voice: 'voice/jarlan_030_02.ogg',
      text: ['You can hear them in the dungeons! All night!'], npcLinks: [32] },
    32: { speaker: 'Flora', voice: 'voice/flora_030_01.ogg', text: ["I didn't steal it. It's my father's."],
      npcLinks: [31] },
    31: { speaker: 'Short Knight', text: ["And what's a woman want with a weapon?"], npcLinks: [30] },
    30: { speaker: 'Tall Knight', text: ["Don't tell me you can use it."], npcLinks: [29] },
    29: { speaker: 'Flora',
      text: ['There\'s a <strong>war</strong> on! I\'m on the watch list! It says... it says "with bow"!'],
      npcLinks: [28] },
    28: { speaker: 'Flora', text: ["I'm a trained archer! I've stood on that barricade every night for a month!"],
      npcLinks: [27] },
    27: { speaker: 'Short Knight', text: ["And if I take it off you, what'll you do?"],
      npcLinks: [26] },
    26: { speaker: 'Flora', text: ['Keep away from me!'], npcLinks: [25] },
    25: { text: ['The short one twisted the bow out of her hands. Mine was drawn by then. It pointed at the ground.'],
      actions: [express(CharModel.FLORA, 'loseBow'), express(CharModel.JARLAN, 'getBow')], npcLinks: [24] },
    24: { speaker: 'Short Knight', text: ['Trained to let go, she is!'], npcLinks: [23] },
    23: { speaker: 'Tall Knight', text: ["A worg would've had it quicker. And the arm."],
      npcLinks: [22] },
    22: { speaker: 'Tall Knight', text: ['Half this camp will be dead by the first snow.'], npcLinks: [21] },
    21: { speaker: 'Flora', text: ["Please! I've got the watch tonight, and if I'm not there, they'll come over the carts, and... Please!"],
      npcLinks: [20] },
    20: { voice: 'voice/brash_laugh_1.ogg',
      text: ['The tall one laughed, and I knew that laugh. I had heard it in the dark once, and been glad of it.'],
      npcLinks: [19] },
    19: { speaker: 'Tall Knight', text: ["And you'd have stopped them? With <strong>this</strong>?"], npcLinks: [18] },
    18: { speaker: 'Short Knight', text: ["Nice dry wood. That'll burn lovely tonight."], npcLinks: [17] },
    17: { speaker: 'Flora', text: ["I'll report you! You can't disarm an ally! There are... there are rules!"],
      npcLinks: [16] },
    16: { speaker: 'Tall Knight', text: ["A fire's not a bad idea. I'm hungry."],
      npcLinks: [15] },
    15: { speaker: 'Short Knight', text: ['Eh?'], npcLinks: [14] },
    14: { speaker: 'Tall Knight', voice: 'voice/brash_030_03.ogg',
      text: ["There's a white fawn back there. Sniffed my glove."], npcLinks: [13] },
    13: { speaker: 'Flora', voice: 'voice/flora_030_02.ogg', text: ['No! Not Snowflake!'], npcLinks: [12] },
    12: { speaker: 'Short Knight', voice: 'voice/jarlan_030_03.ogg', text: ["It's got a <em>name</em>!"],
      npcLinks: [11] },
    11: { speaker: 'Tall Knight', voice: 'voice/brash_030_04.ogg',
      text: ["Then that's what we're having. Snowflake."], npcLinks: [10] },
    10: { speaker: 'Tall Knight', text: ["Run along and report us. I'll see to lunch."],
      npcLinks: [9] },
    9: { speaker: 'Flora', text: ["Please. I brought her up on a bottle. She'd come to you if you called her, so please don't."],
      npcLinks: [8] },
    8: { speaker: 'Tall Knight', text: ['Good. That saves an arrow.'], npcLinks: [7] },

    // He turns round
    7: { text: ['My stomach growled at the thought, and I was ashamed of it. He turned round, and found me with an arrow on the string.'],
      charImage: [[CharModel.NONE, 'R'], [CharModel.NONE, 'L'], [CharModel.NONE, 'CF'], [CharModel.BRASH, 'CB']],
      npcLinks: [6] },
    6: {
      text: ["Mark had mentioned the scars. He hadn't mentioned the left eye. It was black from one corner to the other."],
      npcLinks: [5] },
    5: { speaker: 'Sir Brash', voice: 'voice/brash_030_05.ogg', text: ['Look at that. She can stand up.'],
      npcLinks: [4] },
    4: { speaker: 'Short Knight', voice: 'voice/jarlan_030_04.ogg',
      text: ['Another lass playing soldiers! They must grow on trees!'], charImage: [[CharModel.JARLAN, 'R']],
      npcLinks: [[2, 'G FloraWhore > 0'], 3] },
    2: { speaker: 'Flora',
      text: ["So it's true, they pardoned you. I cried for you! Have you come to call me names? I've been called worse today, by them."],
      charImage: [[CharModel.FLORA, 'L']], npcLinks: [43] },

    // What Sir Brash makes of her
    43: { speaker: 'Short Knight', text: ['And who are you, then? The rest of the army?'],
      npcLinks: [[39, 'G evil > 2', 'G rude > 4'], [40, 'G evil > 2'], [41, 'G rude > 3'], [41, 'G fighter > 0'], 42] },
    39: { speaker: 'Sir Brash', text: ["She's no soldier. She's my dangerous little criminal."], npcLinks: [46] },
    46: { speaker: 'Sir Brash', text: ["She's got a mouth on her, and nothing else. I've seen her bowl."],
      npcLinks: [45] },
    45: { speaker: 'Sir Brash', text: ["And stop looking daggers at me. I've had real ones."], pcLinks: [0, 5, 2] },

    // He answers back
    49: { speaker: 'Sir Brash', text: ["You're what I say you are. Learn that first."], npcLinks: [50] },
    50: { speaker: 'Sir Brash', text: ["Jarlan, I've got things to talk over with the girl."],
      actions: [express(CharModel.BRASH, 'grin')], npcLinks: [63] },

    // War
    63: { speaker: 'Sir Brash', text: ["You'll have to kill the fawn by yourself. You've got a bow now."],
      npcLinks: [62] },
    62: { speaker: 'Flora', voice: 'voice/flora_030_03.ogg',
      text: ["Touch her, and the whole camp will rise! They'll hang you both! And then it's war, and I don't care!"],
      charImage: [[CharModel.FLORA, 'L']], npcLinks: [61] },
    61: { voice: 'voice/brash_jarl_laugh_1.ogg', text: ['They laughed. Behind them something small and white lifted its head out of the ferns, to see who was so happy.'],
      npcLinks: [60] },
    60: { speaker: 'Sir Jarlan', voice: 'voice/jarlan_030_05.ogg', text: ['War! Over a fawn! And does the winner get the legs?'],
      npcLinks: [59] },
    59: { speaker: 'Sir Brash', voice: 'voice/brash_030_06.ogg',
      text: ['And you? Are <strong>you</strong> declaring war on Scarcewall too?'], npcLinks: [58] },
    58: { text: ['Flora must have gone mad. You didn\'t threaten Scarcewall with war. You hoped it was busy.'],
      npcLinks: [57] },
    57: {
      text: ['They had an army for the whole southern border of the kingdom. We had Mark, and Pebble with his two boxes.'],
      npcLinks: [[55, 'G good < 0'], 56] },
    55: { text: ['It was a fawn and a piece of wood, and for that we were all going to die.'], npcLinks: [64] },
    64: { speaker: 'Sir Brash', text: ['Well? Do you two want to fight us, or can I have my lunch?'], npcLinks: [65] },
    65: { speaker: 'Sir Jarlan', text: ["Two kittens from Feline against two knights! I'd pay to see that, and I never pay!"],
      pcLinks: [6, 7, 8] },
    71: { speaker: 'Sir Brash',
      text: ["Then you've got more sense than your friend. She's set on getting your whole town killed."],
      pcLinks: [9, 10, 11, 12] },

    // An apology
    72: { speaker: 'Flora',
      text: ["Sorry? <em>I'm sorry, sirs, that you took my father's bow and want to shoot my friend with it?</em> Is that what I'm to say?"],
      pcLinks: [15, 16, 17, 18] },
    76: { speaker: 'Sir Jarlan', text: ['And on her knees! And then she can polish my boots with her hair!'],
      npcLinks: [77] },
    77: { speaker: 'Sir Brash',
      text: ["Leave it, Jarlan. The thing can live. The girl's got a bad road ahead, and I don't want her crying before we're on it."],
      npcLinks: [75] },
    75: { speaker: 'Sir Jarlan', text: ['What, the convict? Fond of little fawns, are you?'], pcLinks: [19, 20, 21] },

    // Flora cooks
    89: { speaker: 'Sir Jarlan',
      text: ["Well, I'm fond of my dinner! Let the archer cook it, and I never heard of any Snowflake."],
      npcLinks: [90] },
    90: { speaker: 'Sir Jarlan', text: ["But the bow's mine. If she wants it back, she can come and take it off me."],
      npcLinks: [88] },
    88: { speaker: 'Flora', text: ['...'], npcLinks: [87] },
    87: { speaker: 'Sir Brash', text: ["And if you put anything in it, girl, you're dead."], npcLinks: [86] },
    86: { speaker: 'Flora', text: ["I'll... Yes. I'll cook for you."],
      actions: ['G FloraCooking = 1'], npcLinks: [85] },
    85: { speaker: 'Sir Jarlan',
      text: ["There! That's where a woman belongs! What those lads cook, I wouldn't wash my horse in it!"],
      npcLinks: [84] },
    84: { text: ['He put the bow over his shoulder and stamped off towards the camp, and the fawn looked after him.'],
      charImage: [[CharModel.NONE, 'R']], npcLinks: [83] },
    83: { speaker: 'Flora', voice: 'voice/flora_030_04.ogg', text: ['Bright... Thank you.'],
      charImage: [[CharModel.BRASH, 'R']], actions: [express(CharModel.FLORA, 'noBowNice')], npcLinks: [82] },
    82: { speaker: 'Flora', text: ["It's only that with people like..."], npcLinks: [81] },
    81: { text: ['She looked at Sir Brash, and lost the rest of it.'], npcLinks: [80] },
    80: { speaker: 'Sir Brash', text: ['Go on. Like what?'], npcLinks: [79] },
    79: { speaker: 'Flora', text: ['Like... like knights, sir. One has to know how to put things.'], npcLinks: [78] },
    78: { speaker: 'Flora',
      text: ["I'm to say sorry to the man who's got my father's bow, and then I'm to feed him. But you were right, she's alive."],
      pcLinks: [22, 23, 24] },
    94: { text: ['Flora nodded. The fawn had come back to her, and pushed its head under her hand.'], npcLinks: [95] },
    95: { speaker: 'Flora', text: ["I never could believe it, about Orchid. Somebody who'd stand up for a fawn..."],
      npcLinks: [93] },
    93: { speaker: 'Flora', text: ["I'd better go back, it seems I'm cooking."], npcLinks: [92] },
    92: { text: ['...'], npcLinks: [91] },
    91: { speaker: 'Sir Brash', text: ["So you've saved your sweetheart's new girl. You've got a good heart. It won't do you any good."],
      charImage: [[CharModel.BRASH, 'CF'], [CharModel.NONE, 'R'], [CharModel.NONE, 'L'], [CharModel.NONE, 'CB']],
      npcLinks: [113] },
    113: { speaker: 'Sir Brash', text: ["And I've lost my lunch. I rode all day once to bring you yours, and that's the thanks I get."],
      actions: ['L ThatWasYouInPrison = 1'], pcLinks: [42, 43, 41] },

    // The muffin
    111: { speaker: 'Sir Brash', text: ['So. How was the muffin?'],
      charImage: [[CharModel.BRASH, 'CF'], [CharModel.NONE, 'R'], [CharModel.NONE, 'L'], [CharModel.NONE, 'CB']],
      pcLinks: [50, 51, 52, 53, 54] },
    124: { speaker: 'Sir Brash', text: ['See? You ate out of my hand. All girls like sweet things.'],
      pcLinks: [58, 59, 60, 61, 62] },
    125: { speaker: 'Sir Brash',
      text: ["Keep saying yes, and we'll get on. Now, something else."],
      npcLinks: [126] },

    // What is he called?
    126: { speaker: 'Sir Brash', voice: 'voice/brash_030_09.ogg',
      text: ['I suppose your little cat soldier wants a word with me? What\'s he called? Ma... Mar... Target.'],
      pcLinks: [67, 68, 69, 70] },
    130: { speaker: 'Sir Brash', text: ["Sir! You wouldn't know a knight if you fell over one."], npcLinks: [131] },
    132: { speaker: 'Sir Brash', text: ['I was close enough.'], npcLinks: [131] },
    127: { speaker: 'Sir Brash', text: ['If I say so. Now, something else.'], npcLinks: [126] },
    128: { speaker: 'Sir Brash',
      text: ['Hate you? With that face? Your jailer must be blind. Now, something else.'],
      npcLinks: [126] },
    129: { speaker: 'Sir Brash', text: ["All day in my saddlebag, and I never took a bite. There's gratitude."],
      pcLinks: [63, 64, 65, 66] },
    123: { speaker: 'Sir Brash', text: ["Who else? In Scarcewall nobody'd need to ask. They know me by my boots."],
      pcLinks: [55, 56, 57] },
    122: { speaker: 'Sir Brash', text: ["Who else? In Scarcewall nobody'd need to ask. They know me by my boots."],
      npcLinks: [111] },
    96: { text: ['Flora nodded, and went, and called the fawn, and it came at once.'], npcLinks: [97] },
    97: { text: ['...'], charImage: [[CharModel.NONE, 'L']], npcLinks: [91] },
    73: { voice: 'voice/brash_jarl_laugh_2.ogg', text: ['The knights laughed again. Flora looked at me as if I had taken the bow.'],
      npcLinks: [74] },
    74: { speaker: 'Sir Jarlan', text: ["And the lass's bow? What are you going to do about that?"],
      pcLinks: [30, 31, 26, 27, 28, 32, 33] },

    // On the knights' side
    115: { text: ['Jarlan went off with the bow. Flora ran after him, and the fawn ran after Flora.'],
      charImage: [[CharModel.BRASH, 'CF'], [CharModel.NONE, 'R'], [CharModel.NONE, 'L'], [CharModel.NONE, 'CB']],
      npcLinks: [116] },
    116: { speaker: 'Sir Brash', voice: 'voice/brash_030_08.ogg', text: ["You're not as silly as I thought, pussycat."],
      npcLinks: [114] },
    114: { speaker: 'Sir Brash',
      text: ["Anybody with any sense is afraid of us. Why get hurt for your sweetheart's new girl?"],
      pcLinks: [46, 47, 48, 49] },
    119: { speaker: 'Sir Brash', text: ['True.'], npcLinks: [111] },
    120: { speaker: 'Sir Brash', text: ["Good. It'll keep you warm."], npcLinks: [111] },
    117: { speaker: 'Sir Brash', text: ["It's my mission. You're coming along. There, now we've talked about it."],
      npcLinks: [111] },
    118: { speaker: 'Sir Brash', text: ["I'll call you what I like, puss."], npcLinks: [111] },
    99: { speaker: 'Sir Jarlan',
      text: ["Hear that? We've none as mad as her at home! They never last!"],
      pcLinks: [26, 27, 28, 34] },

    // Led aside
    100: { text: ['The two guards were standing in their gap. They were looking very hard at the sky.'],
      npcLinks: [101] },
    101: { text: ['Jarlan only held the bow higher. Then Brash took me by the wrist and pulled me away from them.'],
      charImage: [[CharModel.BRASH, 'CF'], [CharModel.NONE, 'R'], [CharModel.NONE, 'L'], [CharModel.NONE, 'CB']],
      npcLinks: [103] },
    103: { speaker: 'Sir Brash', voice: 'voice/brash_030_07.ogg',
      text: ['Anybody with any sense is afraid of us. What did you think would happen, you silly girl?'],
      npcLinks: [105] },
    105: { text: ['Jarlan went off with the bow. Flora ran after him, and the fawn ran after Flora.'],
      npcLinks: [104] },
    104: { speaker: 'Sir Brash', text: ["Cheer up. When we've eaten the fawn, you and your friend can have the bones."],
      pcLinks: [35, 36, 37] },
    106: { speaker: 'Sir Brash', text: ['Yes, we are.'], npcLinks: [107] },

    // Who came to her cell
    107: { speaker: 'Sir Brash',
      text: ["I rode all day to a prison once, just to bring you something to eat. I'm owed that fawn."],
      actions: ['L ThatWasYouInPrison = 1'], pcLinks: [44, 45, 41] },
    121: { text: ["He didn't answer. He was looking at how my belt went twice round me."], npcLinks: [111] },
    108: { speaker: 'Sir Brash', text: ['I heard your stomach from over there.'], npcLinks: [109] },
    109: { speaker: 'Sir Brash', text: ["That's why I went to see you in that prison. I thought, they'll be starving her. And they were."],
      pcLinks: [38, 39, 40, 41] },
    110: { speaker: 'Sir Brash', text: ["I did. And they're none of your business."], npcLinks: [111] },
    112: { speaker: 'Sir Brash', text: ["Oh, don't look at me like that, girl. You'll have me in tears."],
      npcLinks: [111] },
    102: {
      text: ['Brash caught my fist and my bow, carried me off under one arm, and put me down when I had finished kicking.'],
      charImage: [[CharModel.BRASH, 'CF'], [CharModel.NONE, 'R'], [CharModel.NONE, 'L'], [CharModel.NONE, 'CB']],
      npcLinks: [103] },

    // The bow again
    98: { speaker: 'Sir Jarlan', text: ["And if I don't?"], pcLinks: [25, 26, 27, 28, 29] },
    66: { speaker: 'Sir Brash', text: ['If we ride home, your people die. Is that what you both want?'],
      pcLinks: [9, 10, 11, 13, 14] },

    // Armour
    69: { speaker: 'Sir Brash', text: ["Ask your own lord for it. What you've got on isn't even yours."],
      npcLinks: [70] },
    70: { speaker: 'Sir Brash', text: ["But he hasn't got any. You could turn that whole town upside down, and all that'd fall out is spoons."],
      npcLinks: [68] },
    68: { speaker: 'Sir Jarlan', text: ["Town? It's a <strong>village</strong>! My uncle's got more pigs!"],
      npcLinks: [67] },
    67: { speaker: 'Sir Brash', text: ['Pretty girls, though.'], npcLinks: [66] },
    56: { text: ["But I knew why she had said it. I'd have said it for Mr. Edgardo."], npcLinks: [64] },
    52: { speaker: 'Sir Brash', text: ["I wash. You've been living next to a bucket."],
      actions: [express(CharModel.BRASH, 'scowl')], npcLinks: [53] },
    53: { speaker: 'Sir Jarlan', text: ["Here's another that's asking for it!"], npcLinks: [51] },
    51: { speaker: 'Sir Brash', text: ["Let her. It's a long road, and I'll be hearing that mouth all the way."],
      npcLinks: [50] },
    54: { speaker: 'Sir Brash', text: ['I know you were, pet. You took your time.'], npcLinks: [50] },
    40: { speaker: 'Sir Brash', text: ["She's no soldier. She's the wicked little kitten they've lent me."],
      npcLinks: [47] },
    47: { speaker: 'Sir Brash', text: ["They say she killed a witch. Look at her. She couldn't kill a chicken."],
      pcLinks: [0, 1, 2, 3, 4] },
    41: { speaker: 'Sir Brash',
      text: ["She'd <strong>like</strong> to be a soldier. She's my kitten."], npcLinks: [45] },
    42: { speaker: 'Sir Brash', text: ["She's no soldier. She's my kitten."], npcLinks: [48] },
    48: { speaker: 'Sir Brash', text: ["All fluff, and no meat under it. We'll have a fine time together, the two of us."],
      pcLinks: [0, 1, 2, 3, 4] },
    3: { speaker: 'Flora', text: ["So it's true, they pardoned you. I cried for you, Bright. Please keep out of this, or you'll be next."],
      charImage: [[CharModel.FLORA, 'L']], npcLinks: [44] },
    44: { speaker: 'Short Knight',
      text: ["And what's this one after? Pinching weapons too, and making out she can fight?"],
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
    12: { text: "I've come to report to you. What do I care about that cow?", actions: ['G evil ++', 'G nice --'],
      npcLink: 115 },
    13: { text: 'I don\'t want anybody killed. Least of all over Flora.', actions: ['G evil ++'], npcLink: 115 },
    14: { text: 'Wait. I... Just wait.', npcLink: 74 },
    15: { text: 'Yes. You were rude to two knights. Say it.', actions: ['G nice ++'], npcLink: 76 },
    16: { text: "For the gods' sake, beg for mercy while you can!", npcLink: 76 },
    17: { text: 'That little lump of meat is your <strong>friend</strong>?', actions: ['G evil ++', 'L meatLump = 1'],
      npcLink: 73 },
    18: { text: 'Drop it, Flora.', npcLink: 74 },
    19: { text: 'Yes.', actions: ['G good ++'], npcLink: 89 },
    20: { text: "I like everything that's small and furry.", actions: ['G good ++'], npcLink: 89 },
    21: { text: 'Not especially, only...', npcLink: 89 },
    22: { text: "Just don't make any trouble.", actions: ['G good ++', 'G nice ++'], npcLink: 94 },
    23: { text: 'I did it for Snowflake. Not for you.', actions: ['G good ++', 'G nice --'], npcLink: 94 },
    24: { text: "Yes, I saved you both. That doesn't make us friends.", actions: ['G nice --'], npcLink: 96 },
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
    38: { text: 'I see.', npcLink: 111 },

    // Who came to her cell
    39: { text: "I'm sure you had other reasons too.", npcLink: 110 },
    40: { text: 'You came all that way just to feed me?', actions: ['G BraObedi ++'], npcLink: 112 },

    // Flora cooks
    41: { text: 'So it was you. I knew that voice.', npcLink: 122 },
    42: { text: 'Flora could cook for you too. Not venison.', npcLink: 111 },

    // He turns round
    43: { text: "I'm sorry, sir.", actions: ['G BraObedi ++', 'G nice ++'], npcLink: 111 },

    // Who came to her cell
    44: { text: "But you needn't kill Snowflake for that!", actions: ['G good ++'], npcLink: 121 },

    // What Sir Brash makes of her
    45: { text: "Well... there's something in that.", npcLink: 111 },
    46: { text: 'Exactly. Or over some stupid animal.', actions: ['G evil ++'], npcLink: 119 },

    // On the knights' side
    47: { text: 'I hate them both.', actions: ['G evil ++'], npcLink: 120 },
    48: { text: "Sir, I've come to talk about our mission.", npcLink: 117 },
    49: { text: "Don't call me <em>pussycat</em>.", actions: ['G rude ++', 'G BraObedi --'], npcLink: 118 },

    // He answers back
    50: { text: 'Good. I made it last a whole day.', npcLink: 124 },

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
    65: { text: 'It made me sick. So do you.', actions: ['G BraObedi -= 2', 'G nice --'], npcLink: 126 },

    // What is he called?
    66: { text: '...', npcLink: 126 },
    67: { text: "Mark. To you he's <em>Sir</em> Mark.", conditions: ['G MarkKnight > 0'], npcLink: 130 },
    68: { text: "Mark... It's Mark...", npcLink: 132 },
    69: { text: 'Target. That suits him.', actions: ['G evil ++'], npcLink: null },
    70: { text: '...', npcLink: null },
  },
});
