import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { express } from '../vocab';
import { conversation } from '../words';

/** Three questions for Sir Brash. */
export const c2_070 = conversation({
  npc: {
    // A look
    0: { text: ['...'], actions: [express(CharModel.BRASH, 'frown')], npcLinks: [1] },
    1: { speaker: 'Sir Brash', voice: 'voice/brash_070_01.ogg',
      text: ["We stop until I've eaten. What are you staring at? Is it my face, or the bread?"], bckImage: Bg.FOREST_START,
      charImage: [[CharModel.BRASH, 'CF']], pcLinks: [0, 1, 2, 3] },

    // Ask away
    7: { speaker: 'Sir Brash', text: ['Ask, kitten. Here, you can chew while I talk.'], pcLinks: [4, 5, 6, 7, 8] },
    38: { speaker: 'Sir Brash', voice: 'voice/brash_070_04.ogg',
      text: ["You're asking me? You knew him best. He was a coward, and couldn't stop me."],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [39] },
    39: { speaker: 'Sir Brash', text: ["He had his hand on that sword. I was <strong>hoping</strong> he'd draw it. Now he never will."],
      actions: [express(CharModel.BRASH, 'grin')], npcLinks: [37] },
    37: { speaker: 'Sir Brash', text: ["You did it with soup. That's how women kill. It worked, I'll give you that. But I'll cut the bread myself."],
      pcLinks: [39, 40, 38] },
    41: { speaker: 'Sir Brash', text: ['He was asking for it, the little squirt.'], npcLinks: [42] },

    // Her protectors
    42: { text: ['He looked at my side, where he had taken hold of me in the camp.'],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [49] },
    49: { speaker: 'Sir Brash', text: ['You break easily. I ought to have known. Straight out of a cell. Here, have the cheese.'],
      npcLinks: [[47, 'G PoisonedMark > 0'], 48] },
    47: { speaker: 'Sir Brash', text: ['Fine protectors you had. That sweetheart, and your lord.'],
      pcLinks: [54, 49, 50, 55, 52] },
    52: { speaker: 'Sir Brash', text: ['Because those soldiers are cowards, and pray for you afterwards. And your lord was tired of feeding you.'],
      actions: [express(CharModel.BRASH, 'grin')], pcLinks: [60, 63, 64] },
    60: { speaker: 'Sir Brash', text: ['I thought that was stupid, too. But a lord who feeds a dead girl for months has thought of something to do with her.'],
      npcLinks: [61] },
    61: { speaker: 'Sir Brash', text: ["They're cowards, the whole town. That's all there is to it."],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    10: { speaker: 'Sir Brash', text: ['Come on. After the others. You can eat and walk.'],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'handsNormal')], npcLinks: [3] },
    11: { speaker: 'Sir Brash', text: ['What else?'],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'handsNormal')],
      pcLinks: [4, 5, 6, 7, 10, 11] },

    // Why he did it
    35: { speaker: 'Sir Brash', voice: 'voice/brash_070_03.ogg', text: ["Because he's a coward, and couldn't stop me."],
      actions: [express(CharModel.BRASH, 'grin')], npcLinks: [36] },
    36: { speaker: 'Sir Brash', text: ["He had his hand on that sword. I was <strong>hoping</strong> he'd draw it. He knew better."],
      pcLinks: [35, 36, 37, 38] },
    40: { speaker: 'Sir Brash', text: ['I felt like it, damn it. Did it upset you?'], pcLinks: [41, 42, 43, 44] },
    46: { speaker: 'Sir Brash', text: ['I see what I see. Stop me, if you can.'],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [42] },
    43: { speaker: 'Sir Brash',
      text: ["What for? He has to get up every morning and be everybody's lapdog. I couldn't do worse to him than that."],
      npcLinks: [42] },
    45: { speaker: 'Sir Brash', text: ["If you'd been mine, you'd have sat in a kitchen and peeled things. Nobody loses her head in a kitchen."],
      pcLinks: [45, 46, 47] },

    // The eye
    12: { text: ['He looked down at me, and only now was I sure that the black one saw me too.'], npcLinks: [13] },
    13: { speaker: 'Sir Brash', voice: 'voice/brash_070_02.ogg', text: ['An axe.'],
      actions: [express(CharModel.BRASH, 'frown')], pcLinks: [12, 13, 14] },
    14: { speaker: 'Sir Brash', text: ["You don't want to know. I mean it. You're eating."],
      actions: [express(CharModel.BRASH, 'grin')], pcLinks: [15, 16, 17, 18] },
    15: { speaker: 'Sir Brash', text: ["You won't like it."], pcLinks: [19, 20, 21] },
    18: { speaker: 'Sir Brash', text: ["It was a long time ago. I wasn't a knight then."], pcLinks: [22, 23] },
    19: { speaker: 'Sir Brash', text: ["Yes. I'd thought it would go away."], npcLinks: [20] },
    20: { speaker: 'Sir Brash',
      text: ["He was a woodcutter. I'd just done something to him, and he came to pay me back for it."],
      npcLinks: [21] },
    21: { speaker: 'Sir Brash',
      text: ['I was asleep, with my back against a tree. When I woke up there was an axe in my face.'],
      pcLinks: [24, 25, 26, 27] },
    22: { speaker: 'Sir Brash',
      text: ["There was some girl who lived there. His daughter, I suppose. I didn't ask."], npcLinks: [23] },
    23: { speaker: 'Sir Brash', text: ["She wasn't worth an axe in the face."],
      actions: ['L woodcutter_daughter = 1'], pcLinks: [28, 29, 25, 26, 27] },
    27: { speaker: 'Sir Brash', text: ["I told you that you wouldn't like it."], npcLinks: [26] },
    26: { speaker: 'Sir Brash', text: ["He paid for it. He didn't get home that night."],
      pcLinks: [30, 31, 32, 33, 34] },
    29: { speaker: 'Sir Brash', text: ["He was right. And he's dead. That's how it goes."],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    30: { speaker: 'Sir Brash', text: ["You're not stupid, kitten."],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    31: { speaker: 'Sir Brash', text: ['I did. He was used to trees. They stand still.'], npcLinks: [32] },
    32: { speaker: 'Sir Brash',
      text: ["He hit me once, and then he stopped to look. You never stop. You hit as hard as you can until it's over, or you're dead."],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    33: { speaker: 'Sir Brash',
      text: ['No. I pulled it out first. He was used to trees. They stand still.'],
      npcLinks: [32] },
    34: { speaker: 'Sir Brash', text: ['You mean rich.'], actions: [express(CharModel.BRASH, 'frown')],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    28: { speaker: 'Sir Brash', text: ["So I did. And so did he. He'd spoilt my face, and he had to die for it."],
      pcLinks: [30, 31, 32, 33, 34] },
    24: { speaker: 'Sir Brash',
      text: ["He wanted to spoil my face, and he died for it. That's all I know about him."],
      pcLinks: [30, 31, 32, 33, 34] },
    25: { speaker: 'Sir Brash', text: ["Yes. Well. He paid for it. He didn't get home that night."],
      pcLinks: [30, 31, 32, 33, 34] },
    16: { speaker: 'Sir Brash', text: ["Good. There are things you're better off without."],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    17: { speaker: 'Sir Brash',
      text: ["A monster! It was some poor devil with a wife and a cough. You won't like it."],
      pcLinks: [19, 20, 21] },

    // The witch's lair
    63: { speaker: 'Sir Brash', voice: 'voice/brash_070_05.ogg', text: ["You'll hear when we get there."],
      actions: [express(CharModel.BRASH, 'frown')], pcLinks: [65, 66, 67, 68] },
    65: { speaker: 'Sir Brash', text: ["I never asked for you. I've been through this damned forest alone, more than once."],
      npcLinks: [66] },
    66: { speaker: 'Sir Brash',
      text: ['Whatever can kill <strong>me</strong> will kill <strong>you</strong> first. And that witch will see to it.'],
      npcLinks: [64] },
    64: { speaker: 'Sir Brash', text: ["But you have to be there. They won't have it any other way. So that's your bad luck, sweetheart."],
      pcLinks: [69, 70, 71, 72] },
    67: { speaker: 'Sir Brash', text: ['How should I know? Your lord. A few other cats.'],
      actions: [express(CharModel.BRASH, 'frown')], pcLinks: [73, 74, 70, 71, 72] },
    71: { speaker: 'Sir Brash', text: ["Of course I know, damn it! It wouldn't help you, that's all!"],
      actions: [express(CharModel.BRASH, 'scowl'), express(CharModel.BRASH, 'fistUp')], pcLinks: [70, 71, 72] },
    68: { speaker: 'Sir Brash',
      text: ["If we both come out of there alive, kitten, I'll dance for you on a table."],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'handsNormal')],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    69: { speaker: 'Sir Brash', text: ["Don't whistle. Keep your eyes open, and keep out from under my feet."],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'fistUp')],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    70: { speaker: 'Sir Brash',
      text: ["And I'd have to go and catch you. Shit, no. You're not worth the run."],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'handsNormal')],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    72: { speaker: 'Sir Brash', text: ['Yes.'], pcLinks: [70, 71, 72] },
    53: { text: ['He scowled at me, and I stopped chewing.'],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [54] },
    54: { speaker: 'Sir Brash', text: ["No. I'm not."],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    56: { text: ['He put the knife down. I might as well have slapped him.'],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [57] },
    57: { speaker: 'Sir Brash', text: ['Honest? Who told you that?'], npcLinks: [55] },
    55: { speaker: 'Sir Brash', text: ['Next to <strong>them</strong>, maybe. Next to them I might even pass for honest...'],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    58: { speaker: 'Sir Brash',
      text: ['He sends you to the scaffold, and you put in a good word for him! He ought to hear that.'],
      npcLinks: [59] },
    59: { speaker: 'Sir Brash', text: ["Your lord does what's good for your lord. Everybody's like that. So am I."],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    62: { speaker: 'Sir Brash', text: ["There. She's learning."], npcLinks: [61] },
    48: { speaker: 'Sir Brash', text: ["Fine protectors you've got. Your sweetheart, and that lord of yours."],
      pcLinks: [48, 49, 50, 51, 52, 53] },
    51: { speaker: 'Sir Brash',
      text: ["Because your sweetheart's lot are cowards, and pray for you afterwards. And your lord was tired of feeding you."],
      actions: [express(CharModel.BRASH, 'grin')], pcLinks: [60, 61, 62, 53] },
    50: { speaker: 'Sir Brash', text: ["Is it? He found somebody else to keep him warm, while you were lying on your straw. That's all that happened."],
      actions: [express(CharModel.BRASH, 'smile')], pcLinks: [56, 57, 58, 59] },
    44: { speaker: 'Sir Brash',
      text: ["They say his eyes nearly came out of his head. I'd have stayed for that, if I'd known."],
      npcLinks: [42] },
    9: { speaker: 'Sir Brash', text: ["First she stares, and then she's got nothing to say."],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'handsNormal')], npcLinks: [10] },
    8: { speaker: 'Sir Brash',
      text: ["Not in that tone. I'm a knight of Scarcewall, and people talk to me like that once. Here, eat. And then ask me properly."],
      pcLinks: [4, 5, 6, 7, 9] },
    2: { speaker: 'Sir Brash', text: ['Good. Before those two heroes shoot each other. Here, finish the bread. I never can eat on this road.'],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'handsNormal')], npcLinks: [3] },
    5: { speaker: 'Sir Brash', text: ["You don't tell a knight of Scarcewall what to leave alone."],
      actions: [express(CharModel.BRASH, 'scowl')], npcLinks: [6] },
    6: { speaker: 'Sir Brash', text: ["I've knocked men's teeth out for less. Keep yours. You'll want them for the bread."],
      npcLinks: [4] },
    4: { speaker: 'Sir Brash', text: ["Now move. And I'm not leaving you alone. Take that bread with you. I never can eat on this road."],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'handsNormal')], npcLinks: [3] },
  },

  pc: {
    // A look
    0: { text: 'Both, sir. May I ask you a few things?', actions: ['G BraObedi ++', 'G nice ++'], npcLink: 7 },
    1: { text: "I don't understand <strong>any</strong> of this!",
      actions: ['G BraObedi --', 'G nice --'], npcLink: 8 },
    2: { text: 'Neither, sir. Shall we go on?', actions: ['G BraObedi ++', 'G nice ++'], npcLink: 2 },
    3: { text: 'Just leave me alone.', actions: ['G BraObedi --', 'G nice --'], npcLink: 5 },

    // Ask away
    4: { text: 'Why did you do that to me, in front of Mark?',
      conditions: ['L bra_mark_scene == 0', 'G PoisonedMark > 0'], actions: ['L bra_mark_scene = 1'], npcLink: 38 },
    5: { text: 'Why did you do that to me, in front of Mark?',
      conditions: ['L bra_mark_scene == 0', 'G PoisonedMark == 0'], actions: ['L bra_mark_scene = 1'], npcLink: 35 },
    6: { text: 'What happened to your eye?', conditions: ['L bra_eye_tlk == 0'], actions: ['L bra_eye_tlk = 1'],
      npcLink: 12 },
    7: { text: 'What do you need me for, when we get to the witch?', conditions: ['L bra_witch_lair == 0'],
      actions: ['L bra_witch_lair = 1'], npcLink: 63 },
    8: { text: "<em>[Say nothing. I don't dare to.]</em>", npcLink: 9 },

    // The witch's lair
    9: { text: "<em>[Say nothing. I don't dare to.]</em>", npcLink: 10 },

    // Her protectors
    10: { text: 'No, thank you, sir.', npcLink: 10 },
    11: { text: 'No.', npcLink: 10 },

    // The eye
    12: { text: 'Whose?', npcLink: 14 },
    13: { text: 'How did it happen?', npcLink: 14 },
    14: { text: 'Why?', npcLink: 14 },
    15: { text: 'I do want to know.', npcLink: 15 },
    16: { text: "Why wouldn't I?", npcLink: 15 },
    17: { text: 'Was it a great warrior? Or a monster?', npcLink: 17 },
    18: { text: "Then I'd rather not.", npcLink: 16 },
    19: { text: 'Tell me.', npcLink: 18 },
    20: { text: "I'm sure I will.", npcLink: 18 },
    21: { text: "Then don't tell me.", npcLink: 16 },
    22: { text: "And it's been black ever since?", npcLink: 19 },
    23: { text: '<em>[Go on listening.]</em>', npcLink: 20 },
    24: { text: 'What had you done to him?', npcLink: 22 },
    25: { text: "And he couldn't even finish you off? The weakling.", npcLink: 24 },
    26: { text: 'You poor man.', npcLink: 25 },
    27: { text: '<em>[Stare at him.]</em>', npcLink: 26 },
    28: { text: 'You scum.', npcLink: 27 },
    29: { text: 'Then you had it coming.', npcLink: 28 },
    30: { text: 'But he was right! It was his daughter!', conditions: ['L woodcutter_daughter > 0'], npcLink: 29 },
    31: { text: 'That sounds like you.', npcLink: 30 },
    32: { text: 'You killed him with your head split open?', npcLink: 31 },
    33: { text: "Did you fight with the axe still in there? The scar's so deep.", npcLink: 33 },
    34: { text: "You're still handsome.", actions: ['G BraFlirt ++'], npcLink: 34 },

    // Why he did it
    35: { text: 'And for that you made a fool of him?', npcLink: 40 },
    36: { text: 'I thought it was funny.', npcLink: 41 },

    // Ask away
    37: { text: "What a pity. I'd have liked to see his head come off.", actions: ['G evil ++'], npcLink: 43 },
    38: { text: "If I'd been yours, I'd have been safe? Did you mean that?", npcLink: 45 },
    39: { text: 'I thought it was funny, what you did to him.', npcLink: 41 },
    40: { text: "A pity you never fought. I'd have liked to see his head come off.",
      actions: ['G evil ++'], npcLink: 44 },

    // Why he did it
    41: { text: 'You cracked my rib to make Mark squirm.', npcLink: 42 },

    // Ask away
    42: { text: 'That hurt, you brute.', npcLink: 42 },

    // Why he did it
    43: { text: "What's between Mark and me is none of your business.", npcLink: 46 },
    44: { text: 'No. I thought it was funny.', npcLink: 41 },
    45: { text: "I'm sorry I asked.", npcLink: 42 },
    46: { text: 'Orchid died in hers.', npcLink: 42 },
    47: { text: "You're a pig, do you know that?", npcLink: 42 },

    // The witch's lair
    48: { text: 'Why did they send me, and not more soldiers?', npcLink: 51 },

    // Her protectors
    49: { text: "You're no better.", actions: ['G BraObedi --'], npcLink: 53 },
    50: { text: 'At least you\'re honest, sir.', npcLink: 56 },

    // The witch's lair
    51: { text: "They're doing their best for Feline.", npcLink: 58 },

    // Her protectors
    52: { text: "You're right.", npcLink: 62 },

    // The witch's lair
    53: { text: "He's not my sweetheart. It's over.", npcLink: 50 },

    // Her protectors
    54: { text: 'Why did they send me, and not more soldiers?', npcLink: 52 },
    55: { text: 'Lord Second is doing his best for Feline.', npcLink: 58 },

    // The witch's lair
    56: { text: "Mark isn't like that.", npcLink: 61 },
    57: { text: 'You know nothing about it.', npcLink: 61 },
    58: { text: "He was afraid. Anybody who'd known me was finished.", npcLink: 61 },
    59: { text: 'He gave me up to please his lord. He never said one word for me.',
      actions: ['G nice --'], npcLink: 61 },

    // Her protectors
    60: { text: "But he needn't have fed me at all. I was dead.", npcLink: 60 },
    61: { text: 'I hate them all.', actions: ['G evil ++'], npcLink: 61 },

    // The witch's lair
    62: { text: "There's something in that.", actions: ['G BraObedi ++'], npcLink: 61 },

    // Her protectors
    63: { text: 'I hate them all.', actions: ['G evil ++'], npcLink: 61 },
    64: { text: "There's something in that.", actions: ['G BraObedi ++'], npcLink: 61 },

    // The witch's lair
    65: { text: 'You could tell me on the way.', npcLink: 65 },
    66: { text: 'Why not now?', npcLink: 65 },
    67: { text: "You don't know yourself, do you?", npcLink: 65 },
    68: { text: 'All right.', npcLink: 65 },
    69: { text: 'Who says that I have to?', npcLink: 67 },
    70: { text: "Nobody's going to die, sir. Not for good, anyway.", npcLink: 68 },
    71: { text: "Even you think so? And I'm to walk on and whistle?", npcLink: 69 },
    72: { text: "If I'm no use, let me run away.", npcLink: 70 },
    73: { text: "You don't know?", npcLink: 71 },
    74: { text: 'And a few people in Scarcewall, I suppose.', npcLink: 72 },
  },
});
