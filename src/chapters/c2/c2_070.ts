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
      text: ['What are you staring at my face for? Got a question?'], bckImage: Bg.FOREST_START,
      charImage: [[CharModel.BRASH, 'CF']], pcLinks: [0, 1, 2, 3] },

    // Ask away
    7: { speaker: 'Sir Brash', text: ['Ask away, kitten.'], pcLinks: [4, 5, 6, 7, 8] },
    38: { speaker: 'Sir Brash', voice: 'voice/brash_070_04.ogg',
      text: ["Because he was a coward, and couldn't stop me. You know that best. Why ask?"],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [39] },
    39: { speaker: 'Sir Brash', text: ['I was <strong>hoping</strong> for a fight. He knew better.'],
      actions: [express(CharModel.BRASH, 'grin')], npcLinks: [37] },
    37: { speaker: 'Sir Brash', text: ["Well, you've seen to him now. Poison! That's how women do it. But it's done."],
      pcLinks: [39, 40, 38] },
    41: { speaker: 'Sir Brash', text: ['He was asking for it, the little squirt.'], npcLinks: [42] },

    // Her protectors
    42: { text: ['He looked at my side, where he had taken hold of me in the camp.'],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [49] },
    49: { speaker: 'Sir Brash', text: ["There's nothing to you. That muffin didn't go far."],
      npcLinks: [[47, 'G PoisonedMark > 0'], 48] },
    47: { speaker: 'Sir Brash', text: ['Fine protectors you had. That dead man of yours, and that lord.'],
      pcLinks: [54, 49, 50, 55, 52] },
    52: { speaker: 'Sir Brash', text: ['His soldiers are cowards who talk about honour. So they sent the girl.'],
      actions: [express(CharModel.BRASH, 'grin')], pcLinks: [60, 63, 64] },
    60: { speaker: 'Sir Brash', text: ["Silly of them, wasn't it? I suppose he thought that you'd come in useful."],
      npcLinks: [61] },
    61: { speaker: 'Sir Brash', text: ["Cowards, the whole town. And that's the end of it."],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    10: { speaker: 'Sir Brash', text: ['Then come on. After the others.'],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'handsNormal')], npcLinks: [3] },
    11: { speaker: 'Sir Brash', text: ['Anything else?'],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'handsNormal')],
      pcLinks: [4, 5, 6, 7, 10, 11] },

    // Why he did it
    35: { speaker: 'Sir Brash', voice: 'voice/brash_070_03.ogg', text: ["Because he's a coward, and couldn't stop me."],
      actions: [express(CharModel.BRASH, 'grin')], npcLinks: [36] },
    36: { speaker: 'Sir Brash', text: ['I was <strong>hoping</strong> for a fight. He knew better.'],
      pcLinks: [35, 36, 37, 38] },
    40: { speaker: 'Sir Brash', text: ['I felt like it, damn it. Why, did it upset you?'], pcLinks: [41, 42, 43, 44] },
    46: { speaker: 'Sir Brash', text: ['I look where I like. You can try and stop me.'],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [42] },
    43: { speaker: 'Sir Brash',
      text: ["Let him keep it. He's everybody's lapdog, for as long as he lives. That'll do."], npcLinks: [42] },
    45: { speaker: 'Sir Brash', text: ["If you were mine, you'd be in the kitchen. What's there to be safe from?"],
      pcLinks: [45, 46, 47] },

    // The eye
    12: { text: ['He looked down at me, and only now was I sure. The black eye could see me too.'], npcLinks: [13] },
    13: { speaker: 'Sir Brash', voice: 'voice/brash_070_02.ogg', text: ['An axe.'],
      actions: [express(CharModel.BRASH, 'frown')], pcLinks: [12, 13, 14] },
    14: { speaker: 'Sir Brash', text: ["You don't want to know that. No. I mean it."],
      actions: [express(CharModel.BRASH, 'grin')], pcLinks: [15, 16, 17, 18] },
    15: { speaker: 'Sir Brash', text: ['You\'ll look at me differently.'], pcLinks: [19, 20, 21] },
    18: { speaker: 'Sir Brash', text: ['It was a long time ago. I wasn\'t a knight yet.'], pcLinks: [22, 23] },
    19: { speaker: 'Sir Brash', text: ['So I\'m told. I only look out of it.'], npcLinks: [20] },
    20: { speaker: 'Sir Brash',
      text: ['It was a woodcutter. I\'d done something to him, and he\'d come a long way to pay me back.'], npcLinks: [21] },
    21: { speaker: 'Sir Brash',
      text: ["I'd fallen asleep against a tree. I woke up with his axe in my face. It's no way to wake up."],
      pcLinks: [24, 25, 26, 27] },
    22: { speaker: 'Sir Brash',
      text: ['There was some girl living there. His daughter, as far as I know. Nothing special.'], npcLinks: [23] },
    23: { speaker: 'Sir Brash', text: ["She wasn't worth an axe in the face, I can tell you that. Ha."],
      actions: ['L woodcutter_daughter = 1'], pcLinks: [28, 29, 25, 26, 27] },
    27: { speaker: 'Sir Brash', text: ["I told you you wouldn't like it."], npcLinks: [26] },
    26: { speaker: 'Sir Brash', text: ['At least he paid for my face. With his life.'], pcLinks: [30, 31, 32, 33, 34] },
    29: { speaker: 'Sir Brash', text: ["He was. What's that got to do with it?"],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    30: { speaker: 'Sir Brash', text: ['Nothing gets past you, does it, pussycat?'],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    31: { speaker: 'Sir Brash', text: ["Yes. He was used to trees. They don't get up."], npcLinks: [32] },
    32: { speaker: 'Sir Brash',
      text: ['In a real fight you learn to go on hitting, as hard as you can. If you don\'t, you never learn anything else.'],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    33: { speaker: 'Sir Brash',
      text: ["Gods, no! What do you think I am? He was used to trees, that's all. They don't get up."],
      npcLinks: [32] },
    34: { speaker: 'Sir Brash', text: ['You mean rich.'], actions: [express(CharModel.BRASH, 'frown')],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    28: { speaker: 'Sir Brash', text: ['So did he. He spoilt my face. He had to die for that.'],
      pcLinks: [30, 31, 32, 33, 34] },
    24: { speaker: 'Sir Brash',
      text: ['How should I know what he was? He wanted to spoil my face and die for it. He managed both.'],
      pcLinks: [30, 31, 32, 33, 34] },
    25: { speaker: 'Sir Brash', text: ['Save your pity. He\'s the one who died of it.'], pcLinks: [30, 31, 32, 33, 34] },
    16: { speaker: 'Sir Brash', text: ["Good. There are things you're better off without."],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    17: { speaker: 'Sir Brash',
      text: ["What warrior? What demon? It was some poor devil with an axe. You won't like it."],
      pcLinks: [19, 20, 21] },

    // The witch's lair
    63: { speaker: 'Sir Brash', voice: 'voice/brash_070_05.ogg', text: ["You'll hear when we get there."],
      actions: [express(CharModel.BRASH, 'frown')], pcLinks: [65, 66, 67, 68] },
    65: { speaker: 'Sir Brash', text: ["I didn't ask for you. I've crossed this cursed forest before, and by myself."],
      npcLinks: [66] },
    66: { speaker: 'Sir Brash',
      text: ['As for the witch: if she can kill <strong>me</strong>, she can kill <strong>you</strong> in the middle of a yawn.'],
      npcLinks: [64] },
    64: { speaker: 'Sir Brash', text: ["But they say you've got to go, so you're going. Too bad, poppet."],
      pcLinks: [69, 70, 71, 72] },
    67: { speaker: 'Sir Brash', text: ['How should I know? Your lord, for one. And a few more of you cats.'],
      actions: [express(CharModel.BRASH, 'frown')], pcLinks: [73, 74, 70, 71, 72] },
    71: { speaker: 'Sir Brash', text: ["Damn it, of course I know! It just won't do you any good!"],
      actions: [express(CharModel.BRASH, 'scowl'), express(CharModel.BRASH, 'fistUp')], pcLinks: [70, 71, 72] },
    68: { speaker: 'Sir Brash',
      text: ['If we both get out of there alive, you can tie me to a bed and feed me grapes.'],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'handsNormal')],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    69: { speaker: 'Sir Brash', text: ['You\'re not here to be cheerful. You\'re here to keep up.'],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'fistUp')],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    70: { speaker: 'Sir Brash',
      text: ["And look for your arse in every ditch from here to Ravage? You're not worth the trouble."],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'handsNormal')],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    72: { speaker: 'Sir Brash', text: ['Yes.'], pcLinks: [70, 71, 72] },
    53: { text: ['He glowered at me.'], actions: [express(CharModel.BRASH, 'frown')], npcLinks: [54] },
    54: { speaker: 'Sir Brash', text: ['All right. Maybe not.'],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    56: { text: ['When I said honest, he looked as if something had stung him.'],
      actions: [express(CharModel.BRASH, 'frown')], npcLinks: [57] },
    57: { speaker: 'Sir Brash', text: ['Me? Who told you that?'], npcLinks: [55] },
    55: { speaker: 'Sir Brash', text: ['Well, next to <strong>them</strong>, maybe...'],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    58: { speaker: 'Sir Brash',
      text: ["He sends you to the scaffold, and you put in a good word for him! He'd cry if he heard that."],
      npcLinks: [59] },
    59: { speaker: 'Sir Brash', text: ["Your lord does what's good for your lord. Everybody's like that."],
      npcLinks: [[10, 'L bra_mark_scene > 0', 'L bra_eye_tlk > 0', 'L bra_witch_lair > 0'], 11] },
    62: { speaker: 'Sir Brash', text: ["There. You're learning."], npcLinks: [61] },
    48: { speaker: 'Sir Brash', text: ["Fine protectors you've got. Your sweetheart, and that lord."],
      pcLinks: [48, 49, 50, 51, 52, 53] },
    51: { speaker: 'Sir Brash',
      text: ['Your sweetheart and his lads are cowards who talk about honour. And your lord was tired of feeding you.'],
      actions: [express(CharModel.BRASH, 'grin')], pcLinks: [60, 61, 62, 53] },
    50: { speaker: 'Sir Brash', text: ["I'll bet it is. You were in prison, and he had a cold bed."],
      actions: [express(CharModel.BRASH, 'smile')], pcLinks: [56, 57, 58, 59] },
    44: { speaker: 'Sir Brash',
      text: ['You missed something, kitten. When it got to him, his eyes came out like boiled eggs.'], npcLinks: [42] },
    9: { speaker: 'Sir Brash', text: ['Cat got your tongue?'],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'handsNormal')], npcLinks: [10] },
    8: { speaker: 'Sir Brash',
      text: ["Not in that tone. I'm a knight of Scarcewall. People talk to me like that <em>once</em>."],
      pcLinks: [4, 5, 6, 7, 9] },
    2: { speaker: 'Sir Brash', text: ['Yes. Before those two heroes shoot each other. After them.'],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'handsNormal')], npcLinks: [3] },
    5: { speaker: 'Sir Brash', text: ["You're telling a knight of Scarcewall what to do?"],
      actions: [express(CharModel.BRASH, 'scowl')], npcLinks: [6] },
    6: { speaker: 'Sir Brash', text: ['Others have lost teeth for that. You look as if you need yours. When did they last feed you?'],
      npcLinks: [4] },
    4: { speaker: 'Sir Brash', text: ["Go on, after them. And I'm not leaving you alone."],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.BRASH, 'handsNormal')], npcLinks: [3] },
  },

  pc: {
    // A look
    0: { text: 'Yes, sir. May I ask you a few things?', actions: ['G BraObedi ++', 'G nice ++'], npcLink: 7 },
    1: { text: "I don't understand <em>any</em> of this!", actions: ['G BraObedi --', 'G nice --'], npcLink: 8 },
    2: { text: 'No, sir. Shall we go on?', actions: ['G BraObedi ++', 'G nice ++'], npcLink: 2 },
    3: { text: 'Just leave me alone.', actions: ['G BraObedi --', 'G nice --'], npcLink: 5 },

    // Ask away
    4: { text: 'Why did you do that to me, in front of Mark?',
      conditions: ['L bra_mark_scene == 0', 'G PoisonedMark > 0'], actions: ['L bra_mark_scene = 1'], npcLink: 38 },
    5: { text: 'Why did you do that to me, in front of Mark?',
      conditions: ['L bra_mark_scene == 0', 'G PoisonedMark == 0'], actions: ['L bra_mark_scene = 1'], npcLink: 35 },
    6: { text: 'What happened to your eye?', conditions: ['L bra_eye_tlk == 0'], actions: ['L bra_eye_tlk = 1'],
      npcLink: 12 },
    7: { text: 'What am I to do when we get to the witch?', conditions: ['L bra_witch_lair == 0'],
      actions: ['L bra_witch_lair = 1'], npcLink: 63 },
    8: { text: "<em>[Say nothing. I don't dare to.]</em>", npcLink: 9 },

    // The witch's lair
    9: { text: "<em>[Say nothing. I don't dare to.]</em>", npcLink: 10 },

    // Her protectors
    10: { text: 'No, thank you, sir.', npcLink: 10 },
    11: { text: "No. You wouldn't answer it anyway.", npcLink: 10 },

    // The eye
    12: { text: 'Whose?', npcLink: 14 },
    13: { text: 'How did that happen?', npcLink: 14 },
    14: { text: 'Why?', npcLink: 14 },
    15: { text: 'But I do.', npcLink: 15 },
    16: { text: "Why wouldn't I?", npcLink: 15 },
    17: { text: 'Was it a great warrior? Or a demon?', npcLink: 17 },
    18: { text: "Then I'll take your word for it.", npcLink: 16 },
    19: { text: 'Tell me!', npcLink: 18 },
    20: { text: "I'm sure I will.", npcLink: 18 },
    21: { text: "Then don't tell me.", npcLink: 16 },
    22: { text: "And it's still black?", npcLink: 19 },
    23: { text: '<em>[Listen.]</em>', npcLink: 20 },
    24: { text: 'What had you done to him?', npcLink: 22 },
    25: { text: "And he wasn't even strong enough to finish you?", npcLink: 24 },
    26: { text: 'You poor man.', npcLink: 25 },
    27: { text: '<em>[Stare at him.]</em>', npcLink: 26 },
    28: { text: 'You scum.', npcLink: 27 },
    29: { text: 'Then you deserved it.', npcLink: 28 },
    30: { text: 'The man was right to do it.', conditions: ['L woodcutter_daughter > 0'], npcLink: 29 },
    31: { text: 'I thought as much.', npcLink: 30 },
    32: { text: 'You killed him? With your head split open?', npcLink: 31 },
    33: { text: "Was the axe still in it? That scar's so deep.", npcLink: 33 },
    34: { text: "You're still a handsome man.", actions: ['G BraFlirt ++'], npcLink: 34 },

    // Why he did it
    35: { text: 'And for that you made a laughing stock of him?', npcLink: 40 },
    36: { text: 'I thought it was funny.', npcLink: 41 },

    // Ask away
    37: { text: "I'd have liked to see you cut his head off.", actions: ['G evil ++'], npcLink: 43 },
    38: { text: "If I'd been yours, I'd have been safe? Did you mean that?", npcLink: 45 },
    39: { text: 'I thought it was funny.', npcLink: 41 },
    40: { text: "I'd have liked to see you cut his head off.", actions: ['G evil ++'], npcLink: 44 },

    // Why he did it
    41: { text: 'It did. I\'m not a thing you do to Mark.', npcLink: 42 },

    // Ask away
    42: { text: 'My ribs were black for a whole minute.', npcLink: 42 },

    // Why he did it
    43: { text: "That's between Mark and me.", npcLink: 46 },
    44: { text: 'No. Mark had it coming.', npcLink: 41 },
    45: { text: "I'm sorry I asked.", npcLink: 42 },
    46: { text: 'As if anybody were safe in a kitchen.', npcLink: 42 },
    47: { text: 'You pig.', npcLink: 42 },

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
    58: { text: 'He had his future to think of. I was bad for it.', npcLink: 61 },
    59: { text: 'He could have stood up for me. He stood up for his lord.', actions: ['G nice --'], npcLink: 61 },

    // Her protectors
    60: { text: "They'd condemned me. They didn't have to feed me at all.", npcLink: 60 },
    61: { text: 'I hate them all.', actions: ['G evil ++'], npcLink: 61 },

    // The witch's lair
    62: { text: "There's something in that.", actions: ['G BraObedi ++'], npcLink: 61 },

    // Her protectors
    63: { text: 'I hate them all.', actions: ['G evil ++'], npcLink: 61 },
    64: { text: "There's something in that.", actions: ['G BraObedi ++'], npcLink: 61 },

    // The witch's lair
    65: { text: 'Tell me on the way.', npcLink: 65 },
    66: { text: 'Why not now?', npcLink: 65 },
    67: { text: 'You\'ve no idea yourself, have you?', npcLink: 65 },
    68: { text: 'All right.', npcLink: 65 },
    69: { text: "Who says that I've got to go?", npcLink: 67 },
    70: { text: 'We\'ll get out of there, sir. I always do.', npcLink: 68 },
    71: { text: "And <em>that's</em> supposed to cheer me up?", npcLink: 69 },
    72: { text: "If I'm no use to you, let me run away.", npcLink: 70 },
    73: { text: "You don't know?", npcLink: 71 },
    74: { text: 'And a few people in Scarcewall, I suppose.', npcLink: 72 },
  },
});
