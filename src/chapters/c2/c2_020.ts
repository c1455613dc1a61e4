import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { JournalEntry } from '../../data/journal_entry';
import { Music } from '../../data/music';
import { explore, express, reveal } from '../vocab';
import { conversation } from '../words';

/** The army camp: old friends, and a plan. */
export const c2_020 = conversation({
  npc: {
    // A battle
    0: { voice: 'effect/battle.ogg',
      text: ['Somewhere beyond the tents people were screaming, and animals too. So that was what a battle sounded like.'],
      bckImage: Bg.CAMP_DUMMIES, charImage: [[CharModel.NONE, 'ALL']],
      actions: [express(CharModel.JASPER, 'drawSword'), express(CharModel.MARK, 'frown'),
        express(CharModel.MARK, 'dressUp')], npcLinks: [1] },
    1: {
      text: ['Rose went back among the trees, but not far. Her cloak was white, and I could see her standing there, watching me.'],
      charImage: [[CharModel.NONE, 'ALL']], npcLinks: [2] },

    // Looking around
    2: { text: [], actions: [explore('camp')],
      npcLinks: [[3, 'L exploreTents == 1'], [4, 'L exploreGround == 1'], [5, 'L exploreDummies == 1'], [6, 'L exploreSpikes == 1'], [7, 'L exploreCampfire == 1'], 8] },
    3: { text: ['A dozen tents stood about, patched all over and wet through.'], npcLinks: [10] },
    10: { text: ['At two men to a tent, that made about two dozen soldiers.'], npcLinks: [9] },
    9: { text: ['Every flap was open. On one blanket lay a letter that stopped in the middle of a word.'],
      actions: ['L exploreTents = 2'],
      npcLinks: [[8, 'L exploreTents > 0', 'L exploreGround > 0', 'L exploreDummies > 0', 'L exploreSpikes > 0', 'L exploreCampfire > 0'], 2] },

    // What now?
    8: { voice: 'effect/battle.ogg', text: ['The screaming came from the north side, and it went on.'],
      pcLinks: [0, 1, 2] },

    // Jasper
    11: {
      text: ['I crouched behind a barrel and listened. Then somebody came limping between the tents, and I knew him.'],
      music: Music.LONE_HARVEST, npcLinks: [12] },
    12: { text: ['It was Jasper, Mark\'s best friend. They had sent him up here before Orchid\'s death, so he had missed mine.'],
      charImage: [[CharModel.JASPER, 'CB']], npcLinks: [19] },
    19: { speaker: 'Jasper', voice: 'voice/jasper_020_01.ogg',
      text: ['Bright! So they did pardon you! I\'m not running away, I\'m only going for some salve.'], charImage: [[CharModel.JASPER, 'CF']],
      npcLinks: [18] },
    18: { text: ['One of his trouser legs was torn. He had tied his scarf round it, and the blood was coming through.'],
      charImage: [[CharModel.JASPER, 'CF']], npcLinks: [21] },

    // A remark in her head
    21: { speaker: 'Raze', text: ['Look at him. He has lost to a dog, and now he wants to tell you about it.'],
      pcLinks: [3, 4, 5, 6, 7] },

    // His leg
    23: { text: ['That was a wound for Orchid. She would have had him sitting down by now.'],
      pcLinks: [8, 9, 10, 11, 12] },

    // How it stands
    30: { speaker: 'Jasper', voice: 'voice/jasper_020_02.ogg',
      text: ["We're winning. Only please keep away from the barricade. And see Mark when it's over, he's expecting you."],
      pcLinks: [16, 17, 18, 19, 20] },
    42: { speaker: 'Jasper', text: ["There's something you ought to know before you see Mark."], npcLinks: [38] },

    // Flora and Mark
    38: { speaker: 'Jasper', text: ['He\'s engaged again. It happened while you were in... while you were away. To Flora.'],
      pcLinks: [24, 25, 26, 27, 28] },
    43: { speaker: 'Jasper', text: ['People look up to her, I think. Her father was somebody. Mark likes that.'],
      npcLinks: [44] },
    44: { text: ['He looked at me, and then at the nearest tent, as if it had called him.'], npcLinks: [48] },
    48: { speaker: 'Jasper', text: ["Well... I'd better go."], npcLinks: [47] },
    47: { text: ['...'], charImage: [[CharModel.NONE, 'ALL']], npcLinks: [56] },

    // Fisher
    56: { text: ['Flora. And I had introduced them myself. I walked on, straight into an old man who was pulling on his boots.'],
      bckImage: Bg.CAMP_TENTS, npcLinks: [55] },
    55: { text: ['He was lean and grey, and his bow was taller than he was. He kept his head turned to the noise.'],
      charImage: [[CharModel.FISHER, 'R']], npcLinks: [54] },
    54: { speaker: 'Archer', voice: 'voice/fisher_020_01.ogg',
      text: ["They never woke me! There's a battle on, and they let the old dog sleep!"], npcLinks: [53] },
    53: {
      text: ['He saw that I had no bow, and fetched me his spare one. I held it the way I had seen Flora hold hers.'],
      npcLinks: [52] },
    52: { text: ['Then it went quiet on the north side, and somebody cheered. The beasts were dead.'], npcLinks: [51] },
    51: { speaker: 'Archer', voice: 'voice/fisher_020_02.ogg',
      text: ["Well, that's that, and they did it without us. They call me Fisher, child."], npcLinks: [50] },
    50: { speaker: 'Fisher', text: ["You'll be the one they're sending on that secret errand?"],
      pcLinks: [29, 30, 31, 32, 33] },
    57: { speaker: 'Fisher',
      text: ["So it's you. I don't like it, child. But most things turn out better than you fear."], npcLinks: [58] },
    58: { speaker: 'Fisher', text: ['If anybody in this camp gives you trouble, you come and find me.'],
      pcLinks: [39, 40, 41, 42] },
    67: { speaker: 'Fisher', voice: 'voice/fisher_020_03.ogg',
      text: ['It\'s only sums, child: two girls, two dozen men. I can count, and so can they.'], npcLinks: [68] },
    68: { speaker: 'Fisher',
      text: ['Some of the lads here are proper goats. You wish them good day, and you keep walking.'], npcLinks: [66] },

    // Goats
    66: { speaker: 'Raze', text: ['What is a goat?'], pcLinks: [43, 44, 45] },
    71: { voice: 'voice/raze_laugh_1.ogg', text: ['Inside my head somebody laughed until my ears rang.'],
      npcLinks: [72] },
    72: { speaker: 'Raze', text: ['Thank you! I shall never look at a soldier in the same way again.'],
      npcLinks: [70] },
    70: { text: ['...'], npcLinks: [69] },
    69: { text: ['I said goodbye to Fisher, and went to where the noise had been.'],
      npcLinks: [[77, 'G fighter > 0'], 78] },

    // The barricade
    77: { text: ['Now I had a bow, and nothing left to shoot at.'], bckImage: Bg.CAMP_BARRICADE,
      charImage: [[CharModel.NONE, 'ALL']], npcLinks: [79] },
    79: {
      text: ['The barricade was carts and doors. In front of it lay worgs as big as ponies, and behind it men under blankets.'],
      npcLinks: [86] },
    86: {
      text: ['East of it two guards stood in a gap in the rocks. Everything behind them belonged to the worgs.'],
      npcLinks: [85] },
    85: { text: ['A boy was dragging arrows through the blood, two boxes at a time. It was Pebble. He looked at my neck, then away.'], npcLinks: [84] },
    84: { text: ['And in the middle stood Mark, in armour, telling everybody where to put things.'], npcLinks: [83] },
    83: { text: ['Then he saw me.'], actions: [express(CharModel.MARK, 'frown')], npcLinks: [82] },

    // Mark
    82: { text: ["His armour was polished. He hadn't shaved, and he had got thin."],
      charImage: [[CharModel.MARK, 'CB']], npcLinks: [[80, 'G MarkKnight > 0'], 81] },
    80: { speaker: 'Mark', voice: 'voice/mark_020_01.ogg',
      text: ['Bright! What I said in prison... People were listening. None of my men were in the square. They think you were pardoned.'], npcLinks: [88] },
    88: { speaker: 'Mark', text: ["I'm Feline's only knight, did you know? I owe that to you. To you and Orchid."],
      npcLinks: [87] },
    87: { speaker: 'Mark', text: ['And then you killed her. That\'s the verdict. I\'ve had to learn to believe it.'],
      pcLinks: [46, 47, 48, 49, 50] },

    // At the front
    90: { text: ['He looked me up and down, the way you look at a fence that will have to hold.'], npcLinks: [94] },
    94: { speaker: 'Mark', text: ['I\'m not happy to have you at the front. Where you go, Bright, there are corpses.'],
      pcLinks: [55, 56, 57, 58] },

    // How Orchid died
    96: { speaker: 'Mark', text: ["I've read the verdict, Bright. Well, go on."], pcLinks: [59, 60, 61, 62] },
    101: { speaker: 'Mark', voice: 'voice/mark_020_03.ogg',
      text: ["A demon! Do you know how many people I've arrested who say it was a demon?"], npcLinks: [102] },
    102: { speaker: 'Mark', text: ['And not a word of that to my men, please. They have to sleep here.'],
      npcLinks: [100] },
    100: { speaker: 'Raze', text: ['You told him the truth? To his face? No wonder you get beheaded.'], npcLinks: [99] },
    99: { speaker: 'Mark', text: ["It's <strong>settled</strong>, Bright. It was you. Everybody has got used to it."],
      pcLinks: [63, 64, 65, 58] },
    103: { speaker: 'Mark', text: ['I wouldn\'t count on it. Lord Second has already told us how it ends.'], pcLinks: [66, 58] },
    109: { speaker: 'Raze', voice: 'voice/raze_020_01.ogg',
      text: ['You tell <strong>him</strong>? Of all the men in two worlds, you go and tell <strong>that</strong>?'],
      npcLinks: [110] },
    110: { speaker: 'Mark',
      text: ["It's a fine piece. Is it one of Orchid's? But a demon in a necklace! Don't be silly, Bright."],
      npcLinks: [108] },
    108: { speaker: 'Raze', text: ['Silly! He has said it! I take back half of what I think of him.'],
      npcLinks: [107] },
    107: { speaker: 'Raze', text: ["You can't even walk away from me, you know. I can insult you wherever you go."],
      npcLinks: [106] },
    106: { speaker: 'Raze',
      text: ['And I\'m holding back, because I care for you. Imagine if I didn\'t.'],
      npcLinks: [105] },
    105: { speaker: 'Mark', text: ['Enough of that. Tonight I have to write to the mothers again, Bright. I never know how to begin.'], npcLinks: [98] },

    // Rivera
    98: { speaker: 'Mark', text: ['If you want people to think better of you, help us end this war.'],
      pcLinks: [67, 68] },
    112: { speaker: 'Mark', text: ["It isn't just the beasts. There's somebody behind them."], npcLinks: [116] },
    116: { speaker: 'Mark', text: ['Didn\'t the envoy say? A witch. Rivera, she\'s called, and every worg in that forest obeys her.'],
      npcLinks: [115] },
    115: { speaker: 'Mark', voice: 'voice/mark_020_04.ogg', text: ['She used to live in Scarcewall, with the old witch, Alonda. When Alonda died, she moved to a ruin in the forest.'], npcLinks: [114] },
    114: { speaker: 'Mark',
      text: ['Did Orchid ever mention a Rivera?'],
      npcLinks: [113] },
    113: {
      text: ['Alonda! Our mothers used her name to get us to bed. And Ari, the girl in the hood, had served some witch or other.'],
      pcLinks: [69, 70, 71] },
    117: { speaker: 'Mark', text: ['They say she never got over Alonda\'s death. That\'s why she hides out there.'],
      npcLinks: [118] },
    118: { speaker: 'Mark', text: ['Nobody here has ever met her. Those who did aren\'t here any more.'], npcLinks: [121] },
    121: { speaker: 'Mark', text: ["Now she's after Feline, and we don't even know why."], npcLinks: [120] },
    120: { speaker: 'Mark',
      text: ["Her worgs come every night, and now by day as well. We can't keep it up. The witch has to die."],
      actions: [reveal(JournalEntry.ALONDA, 0), reveal(JournalEntry.RIVERA, 0)], npcLinks: [119] },
    119: { speaker: 'Mark', text: ["And that's what we need you for."], pcLinks: [72, 73, 74] },

    // The plan
    124: { speaker: 'Mark', text: ["You'll only be the reserve. If all goes well, you won't have to do a thing."],
      npcLinks: [125] },
    125: { speaker: 'Mark', text: ["Two of my best men go ahead, and there's a knight going with you."],
      npcLinks: [123] },
    123: { speaker: 'Mark', text: ['If they fall, and if she kills you too, you\'ll get up again behind her back. Keep that to yourself.'],
      npcLinks: [122] },

    // Which knight?
    122: { speaker: 'Raze', text: ['<em>If she kills you!</em> What a plan! It hardly works at all unless you die.'],
      pcLinks: [75, 76, 77] },
    126: { text: ['Mark nodded, and seemed glad to be done. But he had said the part about the knight very quickly.'], pcLinks: [78, 79, 80, 81, 82, 83] },
    127: { speaker: 'Mark', text: ["Very funny. He isn't one of ours."], npcLinks: [128] },
    128: { speaker: 'Mark', text: ["He's a knight of Scarcewall."], pcLinks: [84, 85, 86, 87] },
    132: { speaker: 'Mark',
      text: ["Scarcewall's knights are disciplined, whatever people say. If they've got orders, they keep to them."],
      npcLinks: [133] },
    133: { speaker: 'Mark', text: ['And Lord Mace values this alliance. His knights will behave.'],
      pcLinks: [88, 89, 90, 91] },

    // Sir Brash
    137: { speaker: 'Mark', text: ["You'd better go and meet him now. Sir Brash, he's called."], npcLinks: [138] },
    138: { speaker: 'Mark', text: ["You can't miss him. Very tall, blond, white cloak. His face is all scars."],
      npcLinks: [136] },
    136: { speaker: 'Mark', text: ['And send him to me. I want a word with him before you leave.'], npcLinks: [135] },
    135: { speaker: 'Mark', text: ["There's a Sir Jarlan about as well. Where you find one, you'll find the other."],
      npcLinks: [134] },
    134: { text: ['He looked round for them, at the carts, at the rocks, at the tents. Then he gave it up.'],
      pcLinks: [92, 93] },

    // Mark is afraid for her
    139: { speaker: 'Mark', text: ["Bright... I know you can't die. I'm still afraid for you."],
      pcLinks: [94, 95, 96, 97] },
    140: { speaker: 'Mark',
      text: ['I\'ve no right to be, I know. But I used to walk you home the long way round. Do you remember?'],
      pcLinks: [98, 99, 95, 97] },
    141: { speaker: 'Mark',
      text: ['I\'d tell you to run, Bright, and I\'d look the other way. But behind these carts there\'s all of Feline.'],
      pcLinks: [100, 101, 102] },

    // Looking for a knight
    143: { text: ['He opened his mouth, and then they called him to count the dead. I didn\'t wait. I went to look for the knight.'],
      charImage: [[CharModel.NONE, 'ALL']], npcLinks: [[144, 'G MarkKnight > 0'], 145] },
    144: {
      text: ['Sir Brash would lead us, I supposed. Mark had told me how to find him, and nothing that made me want to.'],
      npcLinks: [146] },
    146: { text: ['I had never had to look for a knight before. In my day Feline had made do without.'],
      pcLinks: [105, 106, 107] },
    148: {
      text: ['At the barricade they were pulling the arrows out of the worgs and wiping them. They needed every one for tonight.'],
      bckImage: Bg.CAMP_BARRICADE, charImage: [[CharModel.NONE, 'ALL']], npcLinks: [149] },
    149: {
      text: ['Everybody here wore green and bronze, as far as you could tell under the mud.'],
      npcLinks: [147] },
    147: { text: ['Still no white cloak.'], charImage: [[CharModel.NONE, 'ALL']], pcLinks: [110, 111, 112, 113, 114] },
    151: { text: ['The recruits had gone straight back to hitting the straw men. One of them had a saucepan for a helmet.'],
      bckImage: Bg.CAMP_DUMMIES, charImage: [[CharModel.NONE, 'ALL']], npcLinks: [152] },
    152: { text: ['Scarcewall always had seven knights, and they were said to be the best in the South.'],
      npcLinks: [150] },
    150: {
      text: ['Two of the seven were supposed to be in this camp. Nobody had shown these boys how to hold a stick.'],
      npcLinks: [147] },
    153: { text: ['The men who had been fighting stood round the pot, holding out their bowls.'],
      bckImage: Bg.CAMP_TENTS, npcLinks: [154] },
    154: {
      text: ['Fisher was there too. He had given his piece of meat to the man beside him, who had only one hand to eat with.'],
      charImage: [[CharModel.FISHER, 'CB']], pcLinks: [108, 109] },
    156: { text: ['Fisher put down his bowl and went over the whole camp with his eyes, tent by tent.'],
      npcLinks: [157] },
    157: { speaker: 'Fisher', text: ['No. And I can tell a rook from a crow at two hundred paces.'], npcLinks: [155] },
    155: { speaker: 'Fisher',
      text: ["It's the white cloaks you want to look out for, child. And when you see one, go round it."],
      npcLinks: [147] },

    // Mark again
    158: { speaker: 'Mark', voice: 'voice/mark_020_05.ogg', text: ['Is something the matter, Bright?'],
      bckImage: Bg.CAMP_BARRICADE, charImage: [[CharModel.MARK, 'CB']], pcLinks: [115, 116, 117, 118] },
    159: { text: ['Mark turned away and began to count his soldiers.'], npcLinks: [147] },
    160: { speaker: 'Mark',
      text: ["He was here with Jarlan, before it started. I didn't see either of them in the fight."],
      npcLinks: [161] },
    161: { text: ['He said it quietly, so that his men wouldn\'t hear.'], npcLinks: [147] },
    162: { speaker: 'Mark', text: ['No. I can\'t even find her. She was at the barricade this morning.'], npcLinks: [147] },
    163: { text: ['Mark shook his head.'], npcLinks: [164] },
    164: { speaker: 'Mark', text: ["Enjoy it with Sir Brash. I'm sorry, Bright."], npcLinks: [147] },
    145: { text: ['Sir Brash would lead us, I supposed. Nobody had said who would bring us back.'], npcLinks: [146] },
    142: { speaker: 'Mark', text: ['Gods, Bright. You sound like a demon. You used to be joking when you talked like that.'],
      pcLinks: [103, 104, 102] },
    131: { speaker: 'Mark',
      text: ["I wouldn't like to have one of them behind me in the dark. But no. No, it'll be all right."],
      npcLinks: [132] },
    129: { speaker: 'Mark', text: ['Yes, laugh. He isn\'t even one of ours.'], npcLinks: [128] },
    130: { speaker: 'Mark', text: ['One of the two from Scarcewall. Their lord insisted.'], pcLinks: [84, 85, 86, 87] },
    111: { speaker: 'Mark', text: ['Yes, you. Sending for you wasn\'t my idea. I was against it.'], npcLinks: [112] },
    104: { speaker: 'Mark', text: ["I did. You've no idea how hard it was for me to get used to it."],
      pcLinks: [66, 58] },
    97: { speaker: 'Mark', text: ['As you like. You were never any good at lying.'], npcLinks: [98] },
    95: { speaker: 'Mark', text: ['Orchid, for one. And everybody who needed her syrup.'], pcLinks: [55, 57, 58] },
    89: { speaker: 'Mark', text: ["Seven. Always seven. That's how they keep order over there. Over here it's me."],
      npcLinks: [90] },
    81: { speaker: 'Mark', voice: 'voice/mark_020_02.ogg', text: ['So they let you out. None of my men were in the square. They think you were pardoned. Up here I may know you again.'], npcLinks: [92] },
    92: { speaker: 'Mark',
      text: ["Look at this! I'm commanding an outpost, and I haven't even got a rank. I have you to thank for that."],
      npcLinks: [91] },
    91: { speaker: 'Mark',
      text: ['One word to Orchid, that was all I asked! Without it I\'m a nobody. And nobody else wanted this post.'],
      actions: [express(CharModel.MARK, 'frown')], pcLinks: [51, 52, 53] },
    93: { speaker: 'Mark',
      text: ['Never mind the letter. Orchid fed you all, Bright! Some nights I\'m sure it wasn\'t you. Other nights I\'m not.'],
      pcLinks: [46, 54] },
    78: { text: ['It was quiet. That was the part of the battle I had been waiting for.'], bckImage: Bg.CAMP_BARRICADE,
      charImage: [[CharModel.NONE, 'ALL']], npcLinks: [79] },
    73: { speaker: 'Raze',
      text: ['One question! I ask one civil question, and she hisses at me like a goose. I do know geese.'],
      npcLinks: [74] },
    74: { text: ['...'], npcLinks: [69] },
    75: { speaker: 'Raze', text: ['I shall find out what that is. And then you will pay for it.'], npcLinks: [76] },
    76: { text: ['...'], npcLinks: [69] },
    59: { speaker: 'Fisher', text: ['If you say so, child. If you say so.'], npcLinks: [60] },
    60: { speaker: 'Fisher',
      text: ["It's a young girl they're sending, people say. I've been fretting over her all week."], npcLinks: [58] },
    61: { speaker: 'Fisher', text: ["No, no. Don't you mind me."], pcLinks: [34, 35] },
    62: { speaker: 'Fisher', text: ["And there's your thanks, at my age."], npcLinks: [63] },
    63: { text: ['I left him to his other boot, and went to where the noise had been.'], npcLinks: [[77, 'G fighter > 0'], 78] },
    64: { speaker: 'Fisher', text: ["I know, child. It's only that I fret."], npcLinks: [65] },
    65: { speaker: 'Fisher', text: ['A girl like you should be out picking berries. And they put you in a war.'],
      pcLinks: [36, 37, 38] },
    45: { speaker: 'Jasper', text: ["No. She didn't wait very long."], npcLinks: [44] },
    46: { speaker: 'Jasper', text: ["It's nothing. I mean, it isn't nothing. Goodbye, Bright."], npcLinks: [47] },
    49: { text: ['He went red, and looked at his leg, and limped away.'], npcLinks: [47] },
    34: { speaker: 'Jasper',
      text: ['There were enough this morning. One of the scouts is dead. Three are hurt. Well, four.'],
      npcLinks: [35] },
    35: { text: ['He looked over one shoulder, then over the other, and lowered his voice.'], npcLinks: [33] },
    33: { speaker: 'Jasper',
      text: ["And there are two men from Scarcewall. They're reckless. But in a fight you're glad they're on your side."],
      pcLinks: [21, 16, 18, 19] },
    36: { text: ['Jasper straightened his collar. Then he straightened it again.'], pcLinks: [18, 22, 23] },
    37: { speaker: 'Jasper', text: ['He was fine when I last saw him. He was shouting.'], pcLinks: [16, 17, 19] },
    41: { speaker: 'Raze', text: ['A traitor? I like him already.'], npcLinks: [42] },
    39: { speaker: 'Jasper', text: ['No. No, of course not. As my lady wishes.'], npcLinks: [40] },
    40: { speaker: 'Jasper', text: ["Only there's something I'd like to tell you first. It's about Mark."],
      npcLinks: [38] },
    27: { speaker: 'Jasper', text: ["You're thinking of somebody else. I'm Jasper. I carried your basket once."],
      npcLinks: [28] },
    28: { speaker: 'Jasper', text: ['Oh. You did mean me.'], pcLinks: [13, 14, 15] },
    31: { speaker: 'Raze', text: ['You? Against those? What would you do, scold them?'], npcLinks: [32] },
    32: { speaker: 'Jasper', text: ["That's very good of you! But I think they can manage. Really."], npcLinks: [30] },
    29: { speaker: 'Jasper', text: ['That way? But the worgs are there! You don\'t want to fight <strong>worgs</strong>?'],
      npcLinks: [30] },
    22: { speaker: 'Raze', text: ['Ten of me, beaten by one dog? I must see this dog.'], npcLinks: [23] },
    25: { speaker: 'Raze', text: ["Then see to it. You have a knife, and he can't run."], npcLinks: [26] },
    26: { text: ['My hand was on the knife already. I took it off again.'], npcLinks: [24] },
    24: { text: ['Jasper was waiting for me to say something, with one hand on his leg.'], npcLinks: [23] },
    14: { text: ['I found a spear without a point, and some swords that the rain had found first.'], npcLinks: [15] },
    15: { text: ["Rose's knife was better than all of them. But I wanted something longer between me and that noise."],
      npcLinks: [13] },
    13: { text: ['I was still looking when somebody came limping between the tents. I knew him.'],
      music: Music.LONE_HARVEST, npcLinks: [12] },
    16: { text: ['I ran. By the fire somebody came limping towards me, and I knew him.'],
      music: Music.LONE_HARVEST, npcLinks: [17] },
    17: { speaker: 'Jasper', voice: 'voice/jasper_020_01.ogg',
      text: ['Bright! So they did pardon you! I\'m not running away, I\'m only going for some salve.'], charImage: [[CharModel.JASPER, 'CB']],
      npcLinks: [20] },
    20: { text: ['It was Jasper, Mark\'s best friend. They had sent him up here before Orchid\'s death, so he had missed mine.'],
      npcLinks: [18] },
    4: { text: ['Spoons, boots and wooden swords lay wherever somebody had dropped them when the alarm came.'],
      actions: ['L exploreGround = 2'],
      npcLinks: [[8, 'L exploreTents > 0', 'L exploreGround > 0', 'L exploreDummies > 0', 'L exploreSpikes > 0', 'L exploreCampfire > 0'], 2] },
    5: {
      text: ['By the entrance stood straw men for the recruits to hit. Somebody had drawn faces on them, all of them worried.'],
      actions: ['L exploreDummies = 2'],
      npcLinks: [[8, 'L exploreTents > 0', 'L exploreGround > 0', 'L exploreDummies > 0', 'L exploreSpikes > 0', 'L exploreCampfire > 0'], 2] },
    6: { text: ['This side of the camp had a cliff to guard it, some rocks, and a row of stakes with the bark still on.'],
      actions: ['L exploreSpikes = 2'],
      npcLinks: [[8, 'L exploreTents > 0', 'L exploreGround > 0', 'L exploreDummies > 0', 'L exploreSpikes > 0', 'L exploreCampfire > 0'], 2] },
    7: {
      text: ['A pot hung over the fire with the spoon standing in it. Whoever had been stirring had run off to fight.'],
      actions: ['L exploreCampfire = 2'],
      npcLinks: [[8, 'L exploreTents > 0', 'L exploreGround > 0', 'L exploreDummies > 0', 'L exploreSpikes > 0', 'L exploreCampfire > 0'], 2] },
  },

  pc: {
    // What now?
    0: { text: "<em>[Stay here until it's over.]</em>", actions: ['G fighter --', 'G rude --'], npcLink: 11 },

    // A battle
    1: { text: '<em>[Look for a weapon.]</em>', actions: ['L LookForWeap = 1'], npcLink: 14 },
    2: { text: '<em>[Run and help them.]</em>', actions: ['L RunToFight = 1', 'G fighter ++', 'G rude ++'],
      npcLink: 16 },

    // A remark in her head
    3: { text: 'Be quiet, you.', conditions: ['G RazDisrespect >= 1'], actions: ['G RazDisrespect ++'], npcLink: 23 },
    4: { text: 'Be quiet, you.', conditions: ['G RazDisrespect < 1'], npcLink: 23 },
    5: { text: "He's worth ten of you.", actions: ['G good ++'], npcLink: 22 },
    6: { text: 'He\'s Mark\'s friend, not mine. Let him bleed.', actions: ['G evil ++'], npcLink: 25 },
    7: { text: '...', npcLink: 23 },

    // His leg
    8: { text: "Don't let me keep you. Go and get your salve.", actions: ['G nice ++'], npcLink: 30 },

    // Looking around
    9: { text: "Do I know you? Ah. The traitor's lapdog.", actions: ['G nice --'], npcLink: 27 },
    10: { text: 'I ought to be fighting as well.', conditions: ['L LookForWeap == 1'], npcLink: 31 },

    // His leg
    11: { text: 'I ought to be fighting as well.', conditions: ['L RunToFight == 1'], npcLink: 31 },

    // Jasper
    12: { text: 'Out of my way. You\'re dripping.', actions: ['G rude ++', 'G evil ++', 'G JasperRude += 2'], npcLink: 29 },

    // Mark again
    13: { text: 'Genius.', actions: ['G nice --', 'G JasperRude ++'], npcLink: 30 },
    14: { text: 'Yes, I did.', npcLink: 30 },
    15: { text: 'Forget it.', npcLink: 30 },

    // How it stands
    16: { text: '<em>[Nod.]</em>', actions: ['G nice ++'], npcLink: 42 },
    17: { text: 'Are there enough of you?', conditions: ['L enoughMen == 0'], actions: ['L enoughMen = 1'],
      npcLink: 34 },

    // Jasper
    18: { text: 'Is Mark all right?', conditions: ['L isMarkOk == 0'], actions: ['L isMarkOk = 1', 'G nice ++'],
      npcLink: 37 },
    19: { text: 'I can\'t wait to see the traitor.', npcLink: 41 },

    // How it stands
    20: { text: "Don't you tell me what to do.", actions: ['G nice --'], npcLink: 39 },

    // Jasper
    21: { text: 'What do you mean, reckless?', npcLink: 36 },

    // Mark again
    22: { text: 'You keep fine company. Those two, and a traitor.', npcLink: 41 },
    23: { text: 'Never mind, then.', npcLink: 42 },

    // Flora and Mark
    24: { text: 'Flora? Why her?', npcLink: 43 },
    25: { text: "That cow! She couldn't wait, could she?", actions: ['G nice --'], npcLink: 45 },
    26: { text: 'Thank you for telling me, Jasper.', actions: ['G nice ++'], npcLink: 46 },
    27: { text: 'Good for them.', npcLink: 44 },
    28: { text: 'Is that all? Then go and bleed somewhere else.', actions: ['G nice --', 'G JasperRude ++'],
      npcLink: 49 },

    // Fisher
    29: { text: 'Yes. Nobody has told me what it is.', actions: ['G nice ++'], npcLink: 57 },
    30: { text: 'I\'m afraid so.', actions: ['G nice ++'], npcLink: 57 },
    31: { text: "No. That's not me.", actions: ['G nice ++'], npcLink: 59 },
    32: { text: 'Mind your own business.', actions: ['G nice --'], npcLink: 61 },
    33: { text: '<em>[Ignore him.]</em>', actions: ['G nice --'], npcLink: 62 },

    // Mark again
    34: { text: '<em>[Walk on.]</em>', npcLink: 62 },
    35: { text: "I'm sorry. It's been such a day, and I...", actions: ['G nice ++'], npcLink: 64 },
    36: { text: '<em>[Nod.]</em>', npcLink: 58 },
    37: { text: '<em>[Fidget with the bow.]</em>', npcLink: 58 },

    // How it stands
    38: { text: "Yes. I'm only a simple girl.", npcLink: 58 },

    // Fisher
    39: { text: 'Thank you, Mr. Fisher.', actions: ['G nice ++'], npcLink: 67 },
    40: { text: 'And if I\'m the trouble?', npcLink: 67 },
    41: { text: "I don't need anybody to protect me.", npcLink: 67 },
    42: { text: 'What sort of trouble?', npcLink: 67 },

    // Goats
    43: { text: 'It has horns and a beard, and it eats shirts.', npcLink: 71 },

    // Flora and Mark
    44: { text: 'Not now!', actions: ['G RazDisrespect ++'], npcLink: 73 },

    // Goats
    45: { text: "You're one.", actions: ['G RazDisrespect ++'], npcLink: 75 },

    // Mark
    46: { text: 'I never did her any harm.', npcLink: 90 },

    // Flora and Mark
    47: { text: 'One knight? For the whole of Feline?', npcLink: 90 },
    48: { text: 'Let\'s not quarrel. How many knights has Scarcewall got?', npcLink: 89 },

    // Mark
    49: { text: "You're welcome, Sir Mark.", actions: ['G nice ++'], npcLink: 90 },

    // Fisher
    50: { text: 'Careful. People will see you talking to a murderess.', actions: ['G nice --'], npcLink: 90 },
    51: { text: 'You wanted to be important. It comes with work.', npcLink: 93 },
    52: { text: 'I did ask her, Mark. She said no.', actions: ['G nice ++'], npcLink: 93 },
    53: { text: 'Then live with it. I didn\'t get to.', actions: ['G nice --'], npcLink: 93 },
    54: { text: '...', npcLink: 90 },
    55: { text: 'I can tell you how Orchid really died.', npcLink: 96 },

    // Flora and Mark
    56: { text: 'Corpses?', npcLink: 95 },

    // At the front
    57: { text: 'What do you want from me, Mark?', actions: ['G nice --'], npcLink: 98 },

    // Fisher
    58: { text: '...', npcLink: 98 },

    // How Orchid died
    59: { text: 'She was with child. It was a demonspawn.', actions: ['G good ++'], npcLink: 101 },
    60: { text: 'She was carrying a demon, and it killed her.', actions: ['G good ++'], npcLink: 101 },
    61: { text: 'She worshipped demons, and one killed her.', actions: ['G good ++'], npcLink: 101 },
    62: { text: 'Oh, forget it.', npcLink: 97 },
    63: { text: 'No! Lord Second has promised me a trial.', npcLink: 103 },
    64: { text: 'You used to believe me.', npcLink: 104 },
    65: { text: 'I swear it! He talks to me, through this amulet!', actions: ['G good ++'], npcLink: 109 },

    // Fisher
    66: { text: 'Please believe me! He talks to me, through this!', actions: ['G good ++'], npcLink: 109 },

    // Rivera
    67: { text: 'How?', npcLink: 112 },

    // Fisher
    68: { text: 'Help from me? You lot cut my head off.', npcLink: 111 },

    // Goats
    69: { text: "I've heard of her teacher.", npcLink: 117 },
    70: { text: "No. I've never heard of any Rivera.", npcLink: 118 },

    // Rivera
    71: { text: '<em>[Shrug.]</em>', npcLink: 118 },

    // Goats
    72: { text: "I'm not an assassin.", npcLink: 124 },

    // Rivera
    73: { text: 'And for that you need a starved prisoner?', actions: ['G nice --'], npcLink: 124 },
    74: { text: "Then I'll help you.", actions: ['G nice ++'], npcLink: 124 },

    // Which knight?
    75: { text: 'I hate this plan already.', npcLink: 126 },
    76: { text: "If it keeps those beasts away from Feline, I'll go.", actions: ['G good ++'], npcLink: 126 },
    77: { text: "So all I have to do is die. I've had practice.", actions: ['G evil ++'], npcLink: 126 },
    78: { text: 'Which knight? Does our lord knight just anybody now?', conditions: ['G MarkKnight > 0', 'G good > 0'],
      actions: ['G rude ++'], npcLink: 127 },

    // The barricade
    79: { text: 'Which knight? Does our lord knight just anybody now?', conditions: ['G MarkKnight > 0', 'G good <= 0'],
      actions: ['G evil ++'], npcLink: 127 },

    // Which knight?
    80: { text: 'Which knight? Did somebody else get your title?', conditions: ['G MarkKnight == 0', 'G good > 0'],
      actions: ['G rude ++'], npcLink: 129 },
    81: { text: 'Which knight? Did somebody else get your title?', conditions: ['G MarkKnight == 0', 'G good <= 0'],
      actions: ['G evil ++'], npcLink: 129 },

    // The barricade
    82: { text: 'Is it one of Rose\'s friends?', npcLink: 130 },
    83: { text: 'You swallowed a word there, Mark. Was it "knight"?', npcLink: 137 },
    84: { text: 'Oh no. They break people for a living!', npcLink: 132 },
    85: { text: 'I hope your men will protect me from him.', npcLink: 132 },
    86: { text: 'Is he kind?', npcLink: 132 },

    // Mark
    87: { text: 'And you trust him?', npcLink: 131 },
    88: { text: "I hope you're right.", npcLink: 137 },

    // Which knight?
    89: { text: "Then I'll do my best to survive your ally.", actions: ['G nice --'], npcLink: 137 },
    90: { text: 'Fine. But tell <em>him</em> that.', npcLink: 137 },
    91: { text: '<em>[Nod.]</em>', npcLink: 137 },

    // Sir Brash
    92: { text: 'I\'ll follow the shouting.', npcLink: 139 },
    93: { text: '<em>[Nod.]</em>', npcLink: 139 },

    // At the front
    94: { text: 'Since when?', npcLink: 140 },

    // Mark is afraid for her
    95: { text: 'Yes, Mark.', npcLink: 141 },
    96: { text: 'That makes one of us.', npcLink: 141 },
    97: { text: 'I wish it had been <strong>your</strong> neck.', actions: ['G evil ++'], npcLink: 142 },

    // How Orchid died
    98: { text: 'Stop it. Not now.', npcLink: 141 },
    99: { text: 'You have a fiancée, Mark.', npcLink: 141 },
    100: { text: "I'll come back, Mark. I always do.", actions: ['G nice ++'], npcLink: 143 },

    // Mark is afraid for her
    101: { text: 'Then let me get it over with.', npcLink: 143 },

    // How Orchid died
    102: { text: 'I love you too, you know.', actions: ['G nice ++'], npcLink: 143 },

    // Mark again
    103: { text: 'Grrr!', npcLink: 143 },
    104: { text: 'A curse on you, then.', actions: ['G nice --'], npcLink: 143 },

    // How Orchid died
    105: { text: '<em>[Try the barricade. A knight should be in front.]</em>', actions: ['L lfb_barri = 1', 'L lfb_all ++'], npcLink: 148 },
    106: { text: '<em>[Try the straw men. He may like an audience.]</em>', actions: ['L lfb_dummi = 1', 'L lfb_all ++'],
      npcLink: 151 },
    107: { text: '<em>[Try the cooking pot. Even knights get hungry.]</em>', actions: ['L lfb_pot = 1', 'L lfb_all ++'], npcLink: 153 },
    108: { text: 'Have you seen Sir Brash?', npcLink: 156 },

    // Looking for a knight
    109: { text: '<em>[Move on.]</em>', npcLink: 147 },

    // How Orchid died
    110: { text: '<em>[Try the barricade. A knight should be in front.]</em>', conditions: ['L lfb_barri == 0'],
      actions: ['L lfb_barri = 1', 'L lfb_all ++'], npcLink: 148 },

    // Looking for a knight
    111: { text: '<em>[Try the straw men. He may like an audience.]</em>', conditions: ['L lfb_dummi == 0'],
      actions: ['L lfb_dummi = 1', 'L lfb_all ++'], npcLink: 151 },
    112: { text: '<em>[Try the cooking pot. Even knights get hungry.]</em>', conditions: ['L lfb_pot == 0'],
      actions: ['L lfb_pot = 1', 'L lfb_all ++'], npcLink: 153 },

    // Rivera
    113: { text: '<em>[Try the forest, where no sane person goes.]</em>', conditions: ['L lfb_all >= 2'], npcLink: null },
    114: { text: '<em>[Go back and talk to Mark.]</em>', npcLink: 158 },
    115: { text: "You're an idiot, Mark.", conditions: ['L MarkIdiot == 0'], actions: ['G nice --', 'L MarkIdiot ++'],
      npcLink: 159 },
    116: { text: 'Where is this Sir Brash?', npcLink: 160 },

    // Mark again
    117: { text: 'Yes. It\'s called Flora. Can you help me with that?', npcLink: 162 },

    // Rivera
    118: { text: "No. I'm only enjoying the fresh air.", npcLink: 163 },
  },
});
