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
      text: ["The war sounded like pigs being killed, and it smelled of stew. I hadn't eaten since the day before."],
      bckImage: Bg.CAMP_DUMMIES, charImage: [[CharModel.NONE, 'ALL']],
      actions: [express(CharModel.JASPER, 'drawSword'), express(CharModel.MARK, 'frown'),
        express(CharModel.MARK, 'dressUp')], npcLinks: [1] },
    1: {
      text: ['Rose had gone back among the trees, but not far. I could see her white cloak. She was watching to see if I ran.'],
      charImage: [[CharModel.NONE, 'ALL']], npcLinks: [2] },

    // Looking around
    2: { text: [], actions: [explore('camp')],
      npcLinks: [[3, 'L exploreTents == 1'], [4, 'L exploreGround == 1'], [5, 'L exploreDummies == 1'], [6, 'L exploreSpikes == 1'], [7, 'L exploreCampfire == 1'], 8] },
    3: { text: ['The tents stood in rows, with the blankets thrown back. They had been slept in.'],
      npcLinks: [10] },
    10: { text: ['There was room in them for two dozen men.'], npcLinks: [9] },
    9: { text: ['On one blanket lay a letter. It stopped in the middle of a word.'],
      actions: ['L exploreTents = 2'],
      npcLinks: [[8, 'L exploreTents > 0', 'L exploreGround > 0', 'L exploreDummies > 0', 'L exploreSpikes > 0', 'L exploreCampfire > 0'], 2] },

    // What now?
    8: { voice: 'effect/battle.ogg', text: ['By the fire stood a bowl for every man, with his name scratched in it. None said Bright. The screaming went on.'],
      pcLinks: [0, 1, 2] },

    // Jasper
    11: {
      text: ['So I waited by the pot and listened to the screaming. Then somebody came limping between the tents, and I knew him.'],
      music: Music.LONE_HARVEST, npcLinks: [12] },
    12: { text: ['It was Jasper, Mark\'s best friend. They had sent him up here before Orchid\'s death, so he had missed mine.'],
      charImage: [[CharModel.JASPER, 'CB']], npcLinks: [19] },
    19: { speaker: 'Jasper', voice: 'voice/jasper_020_01.ogg',
      text: ["Bright! They've pardoned you! Your mother must be so... I'm not running away, by the way. I'm fetching salve."],
      charImage: [[CharModel.JASPER, 'CF']],
      npcLinks: [18] },
    18: { text: ['About my mother I had nothing to say, so I looked at his leg. He had tied his scarf round it, and it was dripping.'],
      charImage: [[CharModel.JASPER, 'CF']], npcLinks: [21] },

    // A remark in her head
    21: { speaker: 'Raze', text: ['Is that one of the heroes? He has a hole in his leg, and he is apologising for it!'],
      pcLinks: [3, 4, 5, 6, 7] },

    // His leg
    23: { text: ["Orchid would have had him sitting down by now, with his boot off. I even knew which jar she'd have reached for."],
      pcLinks: [8, 9, 10, 11, 12] },

    // How it stands
    30: { speaker: 'Jasper', voice: 'voice/jasper_020_02.ogg',
      text: ["We're winning, I think, only keep away from the barricade until it's quiet, and then see Mark, he's expecting you."],
      pcLinks: [16, 17, 18, 19, 20] },
    42: { speaker: 'Jasper', text: ["Wait, Bright. There's something you ought to know before you see him."],
      npcLinks: [38] },

    // Flora and Mark
    38: { speaker: 'Jasper', text: ["He's engaged again, it was while you were in... while you were away, and it's Flora."],
      pcLinks: [24, 25, 26, 27, 28] },
    43: { speaker: 'Jasper', text: ["Her father was somebody, in the guard. Mark does mind about that. And she's nice."],
      npcLinks: [44] },
    44: { text: ['He stayed a moment longer, in case I needed somebody. The blood was running into his boot.'],
      npcLinks: [48] },
    48: { speaker: 'Jasper', text: ["Well, I'd better... You've grown thin, Bright, you're all eyes."],
      npcLinks: [47] },
    47: { text: ['...'], charImage: [[CharModel.NONE, 'ALL']], npcLinks: [56] },

    // Fisher
    56: { text: ['I had introduced them myself. Then I thought of something. They all came from Feline. One might take my letter home.'],
      bckImage: Bg.CAMP_TENTS, npcLinks: [55] },
    55: { text: ['The first I met was an old man with one boot on. He was lean and grey, and his bow was taller than he was.'],
      charImage: [[CharModel.FISHER, 'R']], npcLinks: [54] },
    54: { speaker: 'Archer', voice: 'voice/fisher_020_01.ogg',
      text: ["They never woke me! Forty years I've stood where I was put, and today they let the old dog sleep!"],
      npcLinks: [53] },
    53: {
      text: ['He saw that I had no bow, and fetched me his spare one. I held it the way I had seen Flora hold hers.'],
      npcLinks: [52] },
    52: { text: ['Then the screaming stopped. Somebody cheered, and somebody else went on calling a name.'],
      npcLinks: [51] },
    51: { speaker: 'Archer', voice: 'voice/fisher_020_02.ogg',
      text: ['There, that was the last of them, and they did it without us. They call me Fisher, child.'],
      npcLinks: [50] },
    50: { speaker: 'Fisher', text: ["And you'll be the girl for that secret errand? They've talked of nothing else for days."],
      pcLinks: [29, 30, 31, 32, 33] },
    57: { speaker: 'Fisher',
      text: ["Nor has anybody told me. I don't like it, but most things look smaller when you're standing next to them."],
      npcLinks: [58] },
    58: { speaker: 'Fisher', text: ['If anybody in this camp gives you trouble, you come and find me.'],
      pcLinks: [39, 40, 41, 42] },
    67: { speaker: 'Fisher', voice: 'voice/fisher_020_03.ogg',
      text: ['They may all be dead tomorrow, child, and some of the lads forget their manners over it.'],
      npcLinks: [68] },
    68: { speaker: 'Fisher',
      text: ['Most of them are good lads. But a few are proper goats. You wish them good day, and you keep walking.'],
      npcLinks: [66] },

    // Goats
    66: { speaker: 'Raze', text: ['What is a goat?'], pcLinks: [43, 44, 45] },
    71: { voice: 'voice/raze_laugh_1.ogg', text: ['Inside my head somebody laughed until my ears rang.'],
      npcLinks: [72] },
    72: { speaker: 'Raze', text: ['Thank you! I shall never look at a soldier in the same way again.'],
      npcLinks: [70] },
    70: { text: ['...'], npcLinks: [69] },
    69: { text: ['I said goodbye to Fisher, and went to where the noise had been. Mark would know who took letters to Feline.'],
      npcLinks: [[77, 'G fighter > 0'], 78] },

    // The barricade
    77: { text: ['Now I had a bow, and nothing left to shoot at.'], bckImage: Bg.CAMP_BARRICADE,
      charImage: [[CharModel.NONE, 'ALL']], npcLinks: [79] },
    79: {
      text: ['The barricade was carts and front doors. One still had its knocker. Before it lay worgs as big as ponies.'],
      npcLinks: [86] },
    86: {
      text: ['To the east two guards stood in a gap between the rocks. Behind them the forest began, and that belonged to the worgs.'],
      npcLinks: [85] },
    85: { text: ['A boy was dragging arrows through the blood, two boxes at a time. It was Pebble. He looked at my neck, then away.'], npcLinks: [84] },
    84: { text: ['And in the middle of it all stood Mark, telling men twice his age what to carry where. They carried it.'],
      npcLinks: [83] },
    83: { text: ['Then he saw me. This time there was no wall for him to talk to.'],
      actions: [express(CharModel.MARK, 'frown')], npcLinks: [82] },

    // Mark
    82: { text: ["His armour was polished. He hadn't shaved, and he had got thin."],
      charImage: [[CharModel.MARK, 'CB']], npcLinks: [[80, 'G MarkKnight > 0'], 81] },
    80: { speaker: 'Mark', voice: 'voice/mark_020_01.ogg',
      text: ['Bright! In that prison people were listening. My men think you were pardoned. Whoever saw it has orders to think so too.'],
      npcLinks: [88] },
    88: { speaker: 'Mark', text: ["I'm a knight now, the only one in Feline, and I owe that to you and Orchid."],
      npcLinks: [87] },
    87: { speaker: 'Mark', text: ["And then she was dead. I've read that verdict so often, and every time I hope it'll end differently."],
      pcLinks: [46, 47, 48, 49, 50] },

    // At the front
    90: { text: ['He looked at the armour, and at the bow, and longest at my collar.'], npcLinks: [94] },
    94: { speaker: 'Mark', text: ["I don't want you at the front, Bright. People die around you, and I'm the one who writes to their mothers."],
      pcLinks: [55, 56, 57, 58] },

    // How Orchid died
    96: { speaker: 'Mark', text: ['How would you know that? What have you found out?'], pcLinks: [59, 60, 61, 62] },
    101: { speaker: 'Mark', voice: 'voice/mark_020_03.ogg',
      text: ["Orchid? I took her flowers, Bright. I'd have seen it. Couldn't you think of a better excuse, in all that time?"],
      npcLinks: [102] },
    102: { speaker: 'Mark', text: ["And not a word of that to my men. They've got little enough left to believe in, and half of it is her."],
      npcLinks: [100] },
    100: { speaker: 'Raze', text: ['He took her flowers! And <strong>that</strong> is whom you tell? For a girl called Bright you do choose dim company.'],
      npcLinks: [99] },
    99: { speaker: 'Mark', text: ["They found you guilty. It's settled, and I <strong>can't</strong> go through it all again."],
      pcLinks: [63, 64, 65, 58] },
    103: { speaker: 'Mark', text: ["He's promised me thirty men, too. Since midsummer."], pcLinks: [66, 58] },
    109: { speaker: 'Raze', voice: 'voice/raze_020_01.ogg',
      text: ["You tell <strong>him</strong>? That coat stand? I wouldn't tell that man what day it was!"],
      npcLinks: [110] },
    110: { speaker: 'Mark',
      text: ["It's a beautiful piece. I dare say Orchid made it. But it's a necklace, Bright, and you're being silly."],
      npcLinks: [108] },
    108: { speaker: 'Raze', text: ['Silly! He called you silly! I take back the coat stand, the man can see!'],
      npcLinks: [107] },
    107: { speaker: 'Raze', text: ["And it's no use making that face. You can't leave the room, I come with you."],
      npcLinks: [106] },
    106: { speaker: 'Raze',
      text: ["There is much more I could say, and I don't, because I <strong>care</strong> for you. You might try it one day."],
      npcLinks: [105] },
    105: { speaker: 'Mark', text: ['Enough of that. Tonight I have to write to the mothers again, Bright, and I never know how to begin.'], npcLinks: [98] },

    // Rivera
    98: { speaker: 'Mark', text: ['We need your help to end this war. It might make people think better of you.'],
      pcLinks: [67, 68] },
    112: { speaker: 'Mark', text: ["Worgs don't take turns, Bright. These do. One lot keeps us awake, and the next lot comes at dawn. Somebody sends them."],
      npcLinks: [116] },
    116: { speaker: 'Mark', text: ["It's a witch, Rivera. Every worg in that forest gets up when she tells it to."],
      npcLinks: [115] },
    115: { speaker: 'Mark', voice: 'voice/mark_020_04.ogg', text: ['Did Orchid ever mention a Rivera?'],
      npcLinks: [114] },
    114: { speaker: 'Mark',
      text: ['She was taught by old Alonda, in Scarcewall. When Alonda died she went to live in a ruin in the forest.'],
      npcLinks: [113] },
    113: {
      text: ['Alonda! Our mothers used that name to get us to bed. Of a Rivera I had never heard.'],
      pcLinks: [69, 70, 71] },
    117: { speaker: 'Mark', text: ["Then you know why she went. They say that since the old woman died she hasn't had a kind word for anybody."],
      npcLinks: [118] },
    118: { speaker: 'Mark', text: ['I sent a man to ask her what she wanted, and she sent back his horse.'],
      npcLinks: [121] },
    121: { speaker: 'Mark', text: ["It's Feline she wants, house by house. I lie awake and think, what for? What have we got?"],
      npcLinks: [120] },
    120: { speaker: 'Mark',
      text: ["They come every night, and now by day as well, and we can't hold out till the snow, so the witch has to die."],
      actions: [reveal(JournalEntry.ALONDA, 0), reveal(JournalEntry.RIVERA, 0)], npcLinks: [119] },
    119: { speaker: 'Mark', text: ["And that's what we need you for."], pcLinks: [72, 73, 74] },

    // The plan
    124: { speaker: 'Mark', text: ["You'd only be the reserve. If all goes well, you won't have to do a thing."],
      npcLinks: [125] },
    125: { speaker: 'Mark', text: ["Two of my best men go in front, and there's a knight, and I'll see that you get a blanket."],
      npcLinks: [123] },
    123: { speaker: 'Mark', text: ["But if she kills them, and you too, then you'll get up again behind her back. It's the one thing she can't expect."],
      npcLinks: [122] },

    // Which knight?
    122: { speaker: 'Raze', text: ["<em>And you too!</em> He says it like a man ordering bread! The whole plan only works if you're dead by supper!"],
      pcLinks: [75, 76, 77] },
    126: { text: ['Mark had turned red. And he had hidden that knight between the best men and the blanket.'],
      pcLinks: [78, 79, 80, 81, 82, 83] },
    127: { speaker: 'Mark', text: ["Very funny. I'm still the only one we have."], npcLinks: [128] },
    128: { speaker: 'Mark', text: ["He's from Scarcewall."], pcLinks: [84, 85, 86, 87] },
    132: { speaker: 'Mark',
      text: ['He keeps to his orders. They all do, over there, whatever else you hear about them.'],
      npcLinks: [133] },
    133: { speaker: 'Mark', text: ["And his lord needs this alliance, so he'll behave himself, Bright, he'll have to."],
      pcLinks: [88, 89, 90, 91] },

    // Sir Brash
    137: { speaker: 'Mark', text: ["You'd better go and report to him now, he's called Sir Brash."], npcLinks: [138] },
    138: { speaker: 'Mark', text: ["You can't miss him. He's blond, a head taller than anybody else, in a white cloak, and his face is all scars."],
      npcLinks: [136] },
    136: { speaker: 'Mark', text: ["And send him to me before you leave. There's something I want to say to him."],
      npcLinks: [135] },
    135: { speaker: 'Mark', text: ["There's a short one as well, Sir Jarlan. Where you find the one, you'll find the other."],
      npcLinks: [134] },
    134: { text: ['There was a button missing at his collar. I used to sew those on.'],
      pcLinks: [92, 93] },

    // Mark is afraid for her
    139: { speaker: 'Mark', text: ["Bright... I know that you can't die. I'm afraid for you all the same."],
      pcLinks: [94, 95, 96, 97] },
    140: { speaker: 'Mark',
      text: ['Since I used to walk you home. We quarrelled all the way, and I still took the long way round.'],
      pcLinks: [98, 99, 95, 97] },
    141: { speaker: 'Mark',
      text: ["I'd tell you to run, and I'd look the other way. But behind these doors is Feline, and your mother."],
      pcLinks: [100, 101, 102] },

    // Looking for a knight
    143: { text: ['They called him away. His letters to the mothers lay on a cart. I held mine over them, and saw Rose, watching.'],
      charImage: [[CharModel.NONE, 'ALL']], npcLinks: [[144, 'G MarkKnight > 0'], 145] },
    144: {
      text: ['So Sir Brash would lead us. He was a knight, like Mark. But nobody lowered his voice when he said "Mark".'],
      npcLinks: [146] },
    146: { text: ['I had met one man from Scarcewall, in the dark, with a muffin. I was hungry enough to take that for a good sign.'],
      pcLinks: [105, 106, 107] },
    148: {
      text: ['They were pulling the arrows out of the worgs and wiping them on the grass.'],
      bckImage: Bg.CAMP_BARRICADE, charImage: [[CharModel.NONE, 'ALL']], npcLinks: [149] },
    149: {
      text: ['All of them wore green and bronze. One pointed into the forest, with the arrow that he was wiping.'],
      npcLinks: [147] },
    147: { text: ['Where else?'], charImage: [[CharModel.NONE, 'ALL']], pcLinks: [110, 111, 112, 113, 114] },
    151: { text: ['The recruits had gone straight back to hitting the straw men. One of them wore a saucepan, and it had a dent in it.'],
      bckImage: Bg.CAMP_DUMMIES, charImage: [[CharModel.NONE, 'ALL']], npcLinks: [152] },
    152: { text: ["Scarcewall's seven knights were the best in the South, people said. They could have shown these boys so much."],
      npcLinks: [150] },
    150: {
      text: ['They had been here. One straw man was cut through at a stroke, and the boot prints went on to the gap in the rocks.'],
      npcLinks: [147] },
    153: { text: ['The men stood round the pot and held out their bowls. One bowl lay upside down in the grass, and they stepped round it.'],
      bckImage: Bg.CAMP_TENTS, npcLinks: [154] },
    154: {
      text: ['Fisher saw me looking. He held out his own bowl, with two spoonfuls left in it.'],
      charImage: [[CharModel.FISHER, 'CB']], pcLinks: [108, 109] },
    156: { text: ['He shaded his eyes and went through the whole camp with them, tent by tent.'],
      npcLinks: [157] },
    157: { speaker: 'Fisher', text: ["I can count the feathers on a crow from here, child, but him I can't see."],
      npcLinks: [155] },
    155: { speaker: 'Fisher',
      text: ["Then he'll be out past the gap. If you see a white cloak there, child, I'd go round it."],
      npcLinks: [147] },

    // Mark again
    158: { speaker: 'Mark', voice: 'voice/mark_020_05.ogg', text: ['You again? Is something troubling you?'],
      bckImage: Bg.CAMP_BARRICADE, charImage: [[CharModel.MARK, 'CB']], pcLinks: [115, 116, 117, 118] },
    159: { text: ['He turned his back on me and shouted for a shovel.'], npcLinks: [147] },
    160: { speaker: 'Mark',
      text: ['He was here before the fight, with that Jarlan. Once it had begun, I saw neither of them.'],
      npcLinks: [161] },
    161: { text: ['He looked along the rocks, as far as the gap, and it seemed to worry him.'], npcLinks: [147] },
    162: { speaker: 'Mark', text: ['No. I can\'t even find her. She was at the barricade this morning.'], npcLinks: [147] },
    163: { text: ['He shook his head.'], npcLinks: [164] },
    164: { speaker: 'Mark', text: ["You can't, Bright. I wish it were different. You have to report to that knight."],
      npcLinks: [147] },
    145: { text: ['So Sir Brash would lead us, and there was nobody here with the rank to tell him how.'],
      npcLinks: [146] },
    142: { speaker: 'Mark', text: ['Gods, Bright. You used to be joking when you talked like that.'],
      pcLinks: [103, 104, 102] },
    131: { speaker: 'Mark',
      text: ["I wouldn't want him behind me on the stairs, but I've no right to say that, he's our ally."],
      npcLinks: [132] },
    129: { speaker: 'Mark', text: ['Nobody got it. This one brought his own.'], npcLinks: [128] },
    130: { speaker: 'Mark', text: ["He's one of Scarcewall's, they've sent us two."], pcLinks: [84, 85, 86, 87] },
    111: { speaker: 'Mark', text: ["I know what we did. If there were anybody else, I'd be asking him."],
      npcLinks: [112] },
    104: { speaker: 'Mark', text: ['I did. I went on with it for as long as I could, and it nearly finished me.'],
      pcLinks: [66, 58] },
    97: { speaker: 'Mark', text: ["As you like. You never could lie to me, so perhaps it's better if you don't try."],
      npcLinks: [98] },
    95: { speaker: 'Mark', text: ["I meant Orchid. It was a cheap thing to say, I haven't slept."],
      pcLinks: [55, 57, 58] },
    89: { speaker: 'Mark', text: ["Seven. It's always seven. Over there people step off the pavement for them. Here they come and ask me for socks."],
      npcLinks: [90] },
    81: { speaker: 'Mark', voice: 'voice/mark_020_02.ogg', text: ['Up here I may know you again. My men think you were pardoned. Whoever saw it has orders to think so too.'],
      npcLinks: [92] },
    92: { speaker: 'Mark',
      text: ["I'm in command, and I'm still a recruit, Bright. I give orders to men who taught me to march."],
      npcLinks: [91] },
    91: { speaker: 'Mark',
      text: ['One word from Orchid would have done it, and you lived in her house! So our lord gave me the work, and kept the rank.'],
      actions: [express(CharModel.MARK, 'frown')], pcLinks: [51, 52, 53] },
    93: { speaker: 'Mark',
      text: ["Orchid wasn't fair to everybody. But she fed your family, Bright! And that's how you thanked her."],
      pcLinks: [46, 54] },
    78: { text: ['It was safe now. You could tell, because people had begun to sit down.'], bckImage: Bg.CAMP_BARRICADE,
      charImage: [[CharModel.NONE, 'ALL']], npcLinks: [79] },
    73: { speaker: 'Raze',
      text: ['One question! I ask one civil question, and she hisses at me like a goose. I do know geese.'],
      npcLinks: [74] },
    74: { text: ['...'], npcLinks: [69] },
    75: { speaker: 'Raze', text: ['I shall find out what that is. And then you will pay for it.'], npcLinks: [76] },
    76: { text: ['...'], npcLinks: [69] },
    59: { speaker: 'Fisher', text: ["Then I'm glad. I'd not slept well, thinking of some young thing out there in the dark."],
      npcLinks: [60] },
    60: { speaker: 'Fisher',
      text: ["Though I can't say I'm easy about you being here at all."], npcLinks: [58] },
    61: { speaker: 'Fisher', text: ["You're right. It's a bad habit, asking."],
      pcLinks: [34, 35] },
    62: { speaker: 'Fisher', text: ["Well, well. You fetch the girl a bow, and she hasn't a word to spare for it."],
      npcLinks: [63] },
    63: { text: ['I left him there with his other boot, and went to find Mark. He would know who took letters to Feline.'],
      npcLinks: [[77, 'G fighter > 0'], 78] },
    64: { speaker: 'Fisher', text: ["It comes back. I've a girl of my own who snaps when she's frightened, and I never minded."],
      npcLinks: [65] },
    65: { speaker: 'Fisher', text: ['You ought to be at home, shelling peas with your mother, and they go and hand you a war.'],
      pcLinks: [36, 37, 38] },
    45: { speaker: 'Jasper', text: ["No, not very long. They were both crying, you see, all the time, and I think that's how it came about."],
      npcLinks: [44] },
    46: { speaker: 'Jasper', text: ["I'd want to be told. Not that anybody would ever... Well. Goodbye. And eat something, Bright."],
      npcLinks: [47] },
    49: { text: ['He nodded, as if that was fair, and limped off to his tent.'], npcLinks: [47] },
    34: { speaker: 'Jasper',
      text: ['This morning there were, only one of the scouts is dead, and three are hurt, well, four, if you count me.'],
      npcLinks: [35] },
    35: { text: ['He lowered his voice, although there was only me to hear it.'], npcLinks: [33] },
    33: { speaker: 'Jasper',
      text: ["And we've got two men from Scarcewall, and they're rather... I mean, in a fight one's glad of them, mostly."],
      pcLinks: [21, 16, 18, 19] },
    36: { text: ['He opened his mouth, and then he scratched his neck instead.'], pcLinks: [18, 22, 23] },
    37: { speaker: 'Jasper', text: ['He was when I left! He was shouting at somebody to close the gap, and somebody did.'],
      pcLinks: [16, 17, 19] },
    41: { speaker: 'Raze', text: ['A traitor! And he has friends, and a tent, and soup! I have been doing it all wrong.'],
      npcLinks: [42] },
    39: { speaker: 'Jasper', text: ['No! No, of course not! My lady must go wherever my lady... well, wherever she likes.'],
      npcLinks: [40] },
    40: { speaker: 'Jasper', text: ["Only there's something about Mark, and I'd rather you had it from me."],
      npcLinks: [38] },
    27: { speaker: 'Jasper', text: ["No, that's... I'm Jasper! I used to stand Mark's watch for him, when he walked you... Oh."],
      npcLinks: [28] },
    28: { speaker: 'Jasper', text: ['Oh. You did mean me.'], pcLinks: [13, 14, 15] },
    31: { speaker: 'Raze', text: ['You? Against those? What would you do, scold them?'], npcLinks: [32] },
    32: { speaker: 'Jasper', text: ["That's good of you, but you look as if... I mean, you've only just got here, so do let us do it."],
      npcLinks: [30] },
    29: { speaker: 'Jasper', text: ["Sorry! But you're not going over there, are you? They aren't all dead yet. The worgs, I mean. Well, both."],
      npcLinks: [30] },
    22: { speaker: 'Raze', text: ['Ten of me would have won by now, and nobody would be limping.'], npcLinks: [23] },
    25: { speaker: 'Raze', text: ['Then see to it yourself! You have a knife, he has one leg, and everybody else is busy!'],
      npcLinks: [26] },
    26: { text: ["Somebody always comes round the corner. And I knew whom they'd ask first."], npcLinks: [24] },
    24: { text: ['Jasper was still standing there, holding his leg together, waiting for me to say hello.'],
      npcLinks: [23] },
    14: { text: ["I found a spear without a point, and a sword that wouldn't have cut the stew."], npcLinks: [15] },
    15: { text: ["Rose's knife was better than either. But for that I'd have to get so close."],
      npcLinks: [13] },
    13: { text: ['I was still trying the spear when somebody came limping between the tents, and I knew him.'],
      music: Music.LONE_HARVEST, npcLinks: [12] },
    16: { text: ['I ran. Behind the last tent somebody came limping towards me, and I knew him.'],
      music: Music.LONE_HARVEST, npcLinks: [17] },
    17: { speaker: 'Jasper', voice: 'voice/jasper_020_01.ogg',
      text: ["Bright! They've pardoned you! Your mother must be so... I'm not running away, by the way. I'm fetching salve."],
      charImage: [[CharModel.JASPER, 'CB']],
      npcLinks: [20] },
    20: { text: ['It was Jasper, Mark\'s best friend. They had sent him up here before Orchid\'s death, so he had missed mine.'],
      npcLinks: [18] },
    4: { text: ['All over the ground lay spoons, dice, single boots, and swords made of wood.'],
      actions: ['L exploreGround = 2'],
      npcLinks: [[8, 'L exploreTents > 0', 'L exploreGround > 0', 'L exploreDummies > 0', 'L exploreSpikes > 0', 'L exploreCampfire > 0'], 2] },
    5: {
      text: ['By the entrance stood straw men for the recruits to hit. Somebody had drawn faces on them, all of them worried.'],
      actions: ['L exploreDummies = 2'],
      npcLinks: [[8, 'L exploreTents > 0', 'L exploreGround > 0', 'L exploreDummies > 0', 'L exploreSpikes > 0', 'L exploreCampfire > 0'], 2] },
    6: { text: ['On this side the camp had a cliff to guard it, and rocks, and a row of stakes with the bark still on.'],
      actions: ['L exploreSpikes = 2'],
      npcLinks: [[8, 'L exploreTents > 0', 'L exploreGround > 0', 'L exploreDummies > 0', 'L exploreSpikes > 0', 'L exploreCampfire > 0'], 2] },
    7: {
      text: ['Somebody had been called away in the middle of stirring, and it would burn, so I scraped the bottom.'],
      actions: ['L exploreCampfire = 2'],
      npcLinks: [[8, 'L exploreTents > 0', 'L exploreGround > 0', 'L exploreDummies > 0', 'L exploreSpikes > 0', 'L exploreCampfire > 0'], 2] },
  },

  pc: {
    // What now?
    0: { text: "<em>[Wait here until it's over.]</em>", actions: ['G fighter --', 'G rude --'], npcLink: 11 },

    // A battle
    1: { text: '<em>[Look for a weapon.]</em>', actions: ['L LookForWeap = 1'], npcLink: 14 },
    2: { text: '<em>[Run and help them.]</em>', actions: ['L RunToFight = 1', 'G fighter ++', 'G rude ++'],
      npcLink: 16 },

    // A remark in her head
    3: { text: 'Be quiet, you.', conditions: ['G RazDisrespect >= 1'], actions: ['G RazDisrespect ++'], npcLink: 23 },
    4: { text: 'Be quiet, you.', conditions: ['G RazDisrespect < 1'], npcLink: 23 },
    5: { text: "He's worth ten of you.", actions: ['G good ++'], npcLink: 22 },
    6: { text: "I wish they'd bitten him in the neck.", actions: ['G evil ++'], npcLink: 25 },
    7: { text: '...', npcLink: 23 },

    // His leg
    8: { text: 'Go and get your salve. And sit down while you rub it in.', actions: ['G nice ++'], npcLink: 30 },

    // Looking around
    9: { text: "Do I know you? Ah. The traitor's lapdog.", actions: ['G nice --'], npcLink: 27 },
    10: { text: 'I ought to be fighting as well.', conditions: ['L LookForWeap == 1'], npcLink: 31 },

    // His leg
    11: { text: 'I ought to be fighting as well.', conditions: ['L RunToFight == 1'], npcLink: 31 },

    // Jasper
    12: { text: 'Out of my way. You\'re dripping.', actions: ['G rude ++', 'G evil ++', 'G JasperRude += 2'], npcLink: 29 },

    // Mark again
    13: { text: 'Clever.', actions: ['G nice --', 'G JasperRude ++'], npcLink: 30 },
    14: { text: 'Yes. I did.', npcLink: 30 },
    15: { text: 'Forget it. Go and see to that leg.', npcLink: 30 },

    // How it stands
    16: { text: '<em>[Nod.]</em>', actions: ['G nice ++'], npcLink: 42 },
    17: { text: 'Are there enough of you?', conditions: ['L enoughMen == 0'], actions: ['L enoughMen = 1'],
      npcLink: 34 },

    // Jasper
    18: { text: 'Is Mark all right?', conditions: ['L isMarkOk == 0'], actions: ['L isMarkOk = 1', 'G nice ++'],
      npcLink: 37 },
    19: { text: "Good. I've a few things to say to that traitor.", npcLink: 41 },

    // How it stands
    20: { text: "Don't you tell me what to do.", actions: ['G nice --'], npcLink: 39 },

    // Jasper
    21: { text: "They're rather what?", npcLink: 36 },

    // Mark again
    22: { text: "Then I'll ask Mark, the traitor.", npcLink: 41 },
    23: { text: "All right. Don't tell me.", npcLink: 42 },

    // Flora and Mark
    24: { text: 'Flora? Why her?', npcLink: 43 },
    25: { text: "That cow! She couldn't wait, could she?", actions: ['G nice --'], npcLink: 45 },
    26: { text: 'Thank you for telling me, Jasper.', actions: ['G nice ++'], npcLink: 46 },
    27: { text: 'Good for them.', npcLink: 44 },
    28: { text: 'Is that all? Then go and bleed somewhere else.', actions: ['G nice --', 'G JasperRude ++'],
      npcLink: 49 },

    // Fisher
    29: { text: "Yes... I think so. Nobody's told me what it is.", actions: ['G nice ++'], npcLink: 57 },
    30: { text: "I'm not sure myself.", actions: ['G nice ++'], npcLink: 57 },
    31: { text: "No. That's not me.", actions: ['G nice ++'], npcLink: 59 },
    32: { text: 'Mind your own business.', actions: ['G nice --'], npcLink: 61 },
    33: { text: '<em>[Ignore him.]</em>', actions: ['G nice --'], npcLink: 62 },

    // Mark again
    34: { text: '<em>[Move on.]</em>', npcLink: 62 },
    35: { text: "I'm sorry. I've forgotten how to talk to people.", actions: ['G nice ++'], npcLink: 64 },
    36: { text: '<em>[Nod.]</em>', npcLink: 58 },
    37: { text: '<em>[Fidget with the bowstring.]</em>', npcLink: 58 },

    // How it stands
    38: { text: "Yes. I'm only a simple girl.", npcLink: 58 },

    // Fisher
    39: { text: 'Thank you, Mr. Fisher.', actions: ['G nice ++'], npcLink: 67 },
    40: { text: "I'll remember that.", npcLink: 67 },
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
    48: { text: 'How many knights has Scarcewall got?', npcLink: 89 },

    // Mark
    49: { text: "You're welcome, Sir Mark.", actions: ['G nice ++'], npcLink: 90 },

    // Fisher
    50: { text: 'Careful. Your men can see you talking to a murderess.', actions: ['G nice --'], npcLink: 90 },
    51: { text: 'You wanted to be important. It comes with work.', npcLink: 93 },
    52: { text: '<em>[Lie.]</em> I did ask her, Mark. She said no.', actions: ['G nice ++'], npcLink: 93 },
    53: { text: "Then live with it, you whiner. I didn't get to.", actions: ['G nice --'], npcLink: 93 },
    54: { text: '...', npcLink: 90 },
    55: { text: 'I can tell you how Orchid really died.', npcLink: 96 },

    // Flora and Mark
    56: { text: 'Around me? Who?', npcLink: 95 },

    // At the front
    57: { text: 'What do you want from me, Mark?', actions: ['G nice --'], npcLink: 98 },

    // Fisher
    58: { text: '...', npcLink: 98 },

    // How Orchid died
    59: { text: 'She was with child. It was a demonspawn.', actions: ['G good ++'], npcLink: 101 },
    60: { text: "She was carrying a demon's child. It killed her.", actions: ['G good ++'], npcLink: 101 },
    61: { text: 'She worshipped demons, and one of them killed her.', actions: ['G good ++'], npcLink: 101 },
    62: { text: 'Nothing. Forget it.', npcLink: 97 },
    63: { text: "It isn't settled. Lord Second has promised me a trial.", npcLink: 103 },
    64: { text: 'You used to believe me.', npcLink: 104 },
    65: { text: "It's true! He talks to me, through this amulet!", actions: ['G good ++'], npcLink: 109 },

    // Fisher
    66: { text: 'Please believe me! He talks to me, through this!', actions: ['G good ++'], npcLink: 109 },

    // Rivera
    67: { text: 'How could I help?', npcLink: 112 },

    // Fisher
    68: { text: 'Help? After what you all did to me?', npcLink: 111 },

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
    77: { text: "And they really think I'll do as I'm told!", actions: ['G evil ++'], npcLink: 126 },
    78: { text: 'Which knight? Does our lord knight just anybody now?', conditions: ['G MarkKnight > 0', 'G good > 0'],
      actions: ['G rude ++'], npcLink: 127 },

    // The barricade
    79: { text: 'Which knight? Does our lord knight just anybody now?', conditions: ['G MarkKnight > 0', 'G good <= 0'],
      actions: ['G evil ++'], npcLink: 127 },

    // Which knight?
    80: { text: 'A knight? So somebody else got your title?', conditions: ['G MarkKnight == 0', 'G good > 0'],
      actions: ['G rude ++'], npcLink: 129 },
    81: { text: 'A knight? So somebody else got your title?', conditions: ['G MarkKnight == 0', 'G good <= 0'],
      actions: ['G evil ++'], npcLink: 129 },

    // The barricade
    82: { text: 'Is it one of Rose\'s friends?', npcLink: 130 },
    83: { text: 'A knight? That worries me, Mark.', npcLink: 137 },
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
    92: { text: "Tall, blond, scarred. I hope there's only one.", npcLink: 139 },
    93: { text: '<em>[Nod.]</em>', npcLink: 139 },

    // At the front
    94: { text: 'Since when?', npcLink: 140 },

    // Mark is afraid for her
    95: { text: 'Yes, Mark.', npcLink: 141 },
    96: { text: 'That makes one of us.', npcLink: 141 },
    97: { text: 'I wish it had been <strong>you</strong>.', actions: ['G evil ++'], npcLink: 142 },

    // How Orchid died
    98: { text: "Don't, Mark. Please.", npcLink: 141 },
    99: { text: 'You have a fiancée, Mark.', npcLink: 141 },
    100: { text: "I'll come back, Mark. I always do.", actions: ['G nice ++'], npcLink: 143 },

    // Mark is afraid for her
    101: { text: 'Then let me go now.', npcLink: 143 },

    // How Orchid died
    102: { text: 'I love you too, you know.', actions: ['G nice ++'], npcLink: 143 },

    // Mark again
    103: { text: 'Grrr!', npcLink: 143 },
    104: { text: 'Go to hell, Mark.', actions: ['G nice --'], npcLink: 143 },

    // How Orchid died
    105: { text: '<em>[Look at the barricade. A knight should be in front.]</em>',
      actions: ['L lfb_barri = 1', 'L lfb_all ++'], npcLink: 148 },
    106: { text: '<em>[Look by the straw men. He may be showing off.]</em>',
      actions: ['L lfb_dummi = 1', 'L lfb_all ++'],
      npcLink: 151 },
    107: { text: "<em>[Look by the cooking pot. I'm going there anyway.]</em>",
      actions: ['L lfb_pot = 1', 'L lfb_all ++'], npcLink: 153 },
    108: { text: 'Have you seen Sir Brash?', npcLink: 156 },

    // Looking for a knight
    109: { text: '<em>[Give back the bowl, and move on.]</em>', npcLink: 147 },

    // How Orchid died
    110: { text: '<em>[Look at the barricade. A knight should be in front.]</em>', conditions: ['L lfb_barri == 0'],
      actions: ['L lfb_barri = 1', 'L lfb_all ++'], npcLink: 148 },

    // Looking for a knight
    111: { text: '<em>[Look by the straw men. He may be showing off.]</em>', conditions: ['L lfb_dummi == 0'],
      actions: ['L lfb_dummi = 1', 'L lfb_all ++'], npcLink: 151 },
    112: { text: "<em>[Look by the cooking pot. I'm going there anyway.]</em>", conditions: ['L lfb_pot == 0'],
      actions: ['L lfb_pot = 1', 'L lfb_all ++'], npcLink: 153 },

    // Rivera
    113: { text: '<em>[Look in the forest, where no sane person goes.]</em>',
      conditions: ['L lfb_all >= 2'], npcLink: null },
    114: { text: '<em>[Go back and talk to Mark.]</em>', npcLink: 158 },
    115: { text: "You're an idiot, Mark.", conditions: ['L MarkIdiot == 0'], actions: ['G nice --', 'L MarkIdiot ++'],
      npcLink: 159 },
    116: { text: "I can't find your Sir Brash.", npcLink: 160 },

    // Mark again
    117: { text: 'Yes. It\'s called Flora. Can you help me with that?', npcLink: 162 },

    // Rivera
    118: { text: 'No. For the first time in months I can go where I like.', npcLink: 163 },
  },
});
