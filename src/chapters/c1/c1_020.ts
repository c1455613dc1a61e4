import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { JournalEntry } from '../../data/journal_entry';
import { Music } from '../../data/music';
import { express, reveal } from '../vocab';
import { conversation } from '../words';

/** The street: Mark on patrol. */
export const c1_020 = conversation({
  npc: {
    0: { text: ['...'], bckImage: Bg.FEL_STREET, charImage: [[CharModel.NONE, 'ALL']], music: Music.DARK_TIMES,
      npcLinks: [1] },
    1: { text: ["In the nobles' district they swept the streets and polished the guards. One of the guards was Mark."],
      npcLinks: [3] },
    3: { text: ['He came from the slums as well, from one of the few houses with curtains.'],
      charImage: [[CharModel.MARK, 'CF']], npcLinks: [2] },
    2: { text: ['We had been engaged for over a year. At first he used to walk me home, the long way round.'],
      pcLinks: [0, 1, 2] },
    4: { text: ['He was hoping for a promotion now. He looked up and down the street before he smiled at me.'],
      npcLinks: [5] },

    // A fine dress
    5: { speaker: 'Mark', voice: 'voice/mark_020_01.ogg',
      text: ["Bright! In the nobles' district! Did they let you in, or shall I look the other way?"],
      pcLinks: [3, 4, 5, 6] },
    6: { speaker: 'Mark', text: ["But I do visit! My mother, every month. And you, when it's on the way."], npcLinks: [7] },
    7: { speaker: 'Mark', text: ['Look at you, though. Is that a new dress? You look almost noble.'], npcLinks: [10] },
    8: { speaker: 'Mark', text: ['Did I do something? Well, you can tell me on my day off.'], npcLinks: [9] },
    9: { speaker: 'Mark', text: ['And look at you! Is that a new dress? You look almost noble.'], npcLinks: [10] },
    10: { speaker: 'Mark', text: ['Has somebody asked you to a party? Which house? Who else is going?'],
      pcLinks: [7, 8, 9] },
    11: { speaker: 'Mark', text: ["I would! If I were a noble, you'd be near the top of the list."], pcLinks: [10, 11, 12] },
    12: { speaker: 'Mark', text: ["That's the plan, my love. That's exactly the plan."], npcLinks: [13] },
    14: { speaker: 'Mark', text: ["You know I would! I'd seat you next to somebody important."], npcLinks: [13] },
    13: { speaker: 'Mark', text: ["So where are you going? If it isn't a secret."], npcLinks: [15] },
    15: { text: ["It was no use hiding it. If I got the job, Feline would know by supper. If I didn't, sooner."],
      pcLinks: [13, 14] },
    16: { speaker: 'Mark', text: ['Ah, that job! I\'ve read all about it.'], npcLinks: [17] },
    18: { speaker: 'Mark', text: ['Not if it\'s about the job. So she still hasn\'t found anybody?'], npcLinks: [17] },
    17: { speaker: 'Mark', text: ['There\'s a notice up outside her house. I pass it twice a day. So far she\'s sent everybody home.'], npcLinks: [24] },
    24: { speaker: 'Mark', voice: 'voice/mark_020_02.ogg',
      text: ['I\'ve been meaning to tell you. It must have slipped my mind.'], npcLinks: [23] },

    // Flora
    23: { text: ['Then Flora came running. She was an archer, and carried her father\'s old bow on her back.'], npcLinks: [22] },
    22: { text: ['She threw her arms round Mark in the middle of the street.'], charImage: [[CharModel.FLORA, 'R']],
      npcLinks: [21] },
    21: { text: ['I had known her first. I had introduced them myself, and been so proud of them both.'], npcLinks: [20] },
    20: { text: ['The hug went on until she saw me over his shoulder.'], npcLinks: [19] },
    19: { speaker: 'Flora', voice: 'voice/flora_020_01.ogg', text: ["Bright. Hello. I... didn't see you."],
      actions: [express(CharModel.FLORA, 'frown')], pcLinks: [15, 16, 17, 18] },
    25: { speaker: 'Flora', text: ["Fine. I'm... fine. Thank you."], actions: [express(CharModel.FLORA, 'sad')],
      npcLinks: [26] },
    27: { speaker: 'Flora', text: ['...'], npcLinks: [26] },
    26: { speaker: 'Flora', voice: 'voice/flora_020_02.ogg', text: ['I have to... the other archers are waiting. I have to go.'],
      actions: [express(CharModel.FLORA, 'sad')], npcLinks: [29] },
    29: { text: ['...'], charImage: [[CharModel.NONE, 'R']], npcLinks: [28] },
    28: { speaker: 'Mark',
      text: ['And off she runs! No great loss. Have you ever seen such a gloomy face?'],
      charImage: [[CharModel.MARK, 'L']], pcLinks: [19, 20, 21, 22, 23] },
    30: { speaker: 'Mark', text: ["She meant no harm. And don't get hysterical, people are looking."],
      actions: [express(CharModel.MARK, 'frown')], pcLinks: [24, 25, 26] },
    31: { speaker: 'Mark', text: ['Calm down, will you? She\'s ugly anyway. There, does that help?'],
      actions: [express(CharModel.MARK, 'smile')], pcLinks: [27, 28, 29, 23] },
    32: { speaker: 'Mark', text: ['A guard doesn\'t duck, Bright! How would that look?'], npcLinks: [33] },
    34: { speaker: 'Mark', text: ['I\'m only being honest. Somebody has to.'], npcLinks: [33] },

    // Great plans
    33: { speaker: 'Mark',
      text: ['Forget Flora. Picture the two of us! Sir Mark, Feline\'s first knight, and you, assistant to the great Orchid!'],
      actions: [express(CharModel.MARK, 'smile')], pcLinks: [30, 31, 32, 33] },
    36: { speaker: 'Mark',
      text: ['A knight is safe, Bright. It\'s out here on patrol that a man risks his neck. Look!'], npcLinks: [37] },
    37: { text: ['I looked. Across the street somebody was watering roses.'], npcLinks: [35] },
    35: { speaker: 'Mark',
      text: ['A knight hardly ever fights. He tells others to. Besides, there are no wars in the South.'],
      pcLinks: [34, 35, 36, 37] },
    38: { speaker: 'Mark', text: ['They look after their knights. That\'s how it works, trust me.'], npcLinks: [39] },
    40: { speaker: 'Mark',
      text: ['There hasn\'t been a war for years. And an invader would have to get past the city of Scarcewall first.'], npcLinks: [39] },
    41: { speaker: 'Mark', text: ["Most of the guards haven't noticed. <strong>I</strong> have."], npcLinks: [42] },
    42: { speaker: 'Mark', text: ['Well, a few others have too. But have you seen them on a horse?'], npcLinks: [39] },
    43: { speaker: 'Mark', text: ["And where would she go? She isn't dead, you know."], pcLinks: [38, 39] },
    44: { speaker: 'Mark', text: ["Don't you dare think that in her house! She's a witch. She'd notice."], npcLinks: [45] },
    45: { speaker: 'Mark', text: ['Well, even assistant is a big step up. For you, I mean.'], npcLinks: [39] },
    46: { speaker: 'Mark', text: ['What\'s the matter with you today? I offer you a knight, and you pull a face!'], npcLinks: [39] },
    47: { speaker: 'Mark', text: ["We'd be quite a pair. People would have to step aside."], npcLinks: [39] },

    // Goodbye
    39: { speaker: 'Mark', voice: 'voice/mark_020_03.ogg',
      text: ['Now off to Orchid\'s, and good luck! If it were a beauty contest, you\'d be sure to win.'], pcLinks: [40, 41, 42] },
    48: { speaker: 'Mark', text: ['It was a compliment! When I said it to my captain\'s wife, she asked to hear it again.'], npcLinks: [49] },
    49: { speaker: 'Mark',
      text: ['I must run! Worgs have been at the sheep again, and Lord Second is counting his soldiers. All one hundred of us!'],
      pcLinks: [43, 44, 45, 46] },
    51: { text: ['Mark stopped smiling.'], actions: [express(CharModel.MARK, 'frown')], npcLinks: [52] },
    52: { text: ['He waved me on, as he did with carts, and ran to be one of the hundred.'], charImage: [[CharModel.NONE, 'ALL']],
      actions: [express(CharModel.MARK, 'smile')], npcLinks: [50] },
    50: { text: ['...'], bckImage: Bg.NONE, charImage: [[CharModel.NONE, 'ALL']], npcLinks: [53] },
  },

  pc: {
    // Engaged
    0: { text: '<em>[I miss how it was before the uniform.]</em>', npcLink: 4 },
    1: { text: '<em>[Some days I wonder why I said yes.]</em>', npcLink: 4 },
    2: { text: '<em>[I said yes to get away from home.]</em>', actions: ['G evil ++'], npcLink: 4 },

    // Did they let her in?
    3: { text: 'We never see you down our lane any more.', npcLink: 6 },
    4: { text: 'Mark! I was hoping it was you.', actions: ['G nice ++'], npcLink: 9 },
    5: { text: 'Oh. Hello, Mark.', npcLink: 9 },
    6: { text: 'Mark. As if today weren\'t hard enough.', actions: ['G nice --'], npcLink: 8 },

    // A party?
    7: { text: 'No. Who would invite me?', npcLink: 11 },
    8: { text: 'No. I\'m only taking my dress for a walk.', npcLink: 13 },
    9: { text: "No. I'm going to Orchid's, about the job.", npcLink: 16 },

    // He would invite her
    10: { text: 'Liar.', npcLink: 14 },
    11: { text: 'Oh, Mark...', npcLink: 13 },
    12: { text: "One day we'll send the invitations.", actions: ['G nice ++'], npcLink: 12 },

    // Where is she going?
    13: { text: "To Orchid's. She needs an assistant.", npcLink: 16 },
    14: { text: "Orchid's. Do I need a pass?", actions: ['G nice --'], npcLink: 18 },

    // Flora sees her at last
    15: { text: 'Hello, Flora! How are you?', actions: ['G nice ++'], npcLink: 25 },
    16: { text: "Don't I get one of those?", npcLink: 26 },
    17: { text: 'Hello, whore. That one\'s mine.', actions: ['G FloraWhore = 1', 'G nice -= 2'], npcLink: 27 },
    18: { text: '<em>[Look straight through her.]</em>', actions: ['G nice --'], npcLink: 26 },

    // That face
    19: { text: 'She looked happy enough round your neck.', actions: ['G nice --'], npcLink: 30 },
    20: { text: 'She\'s <strong>my</strong> friend. Why do you get the hug?', npcLink: 30 },
    21: { text: 'Don\'t be nasty. She\'s our friend.', actions: ['G good ++'], npcLink: 34 },
    22: { text: 'Ha! She could hire it out for funerals.', actions: ['G evil ++', 'G nice ++'], npcLink: 33 },
    23: { text: '...', npcLink: 33 },

    // Hysterical
    24: { text: "I have eyes, Mark. Don't treat me like a fool.", npcLink: 31 },
    25: { text: 'Hysterical? I haven\'t even begun.', npcLink: 31 },
    26: { text: 'If you say so.', npcLink: 33 },

    // Ugly
    27: { text: 'It does, actually. She is ugly.', actions: ['G evil ++'], npcLink: 33 },
    28: { text: "She isn't ugly.", npcLink: 33 },
    29: { text: 'Next time somebody jumps at you, duck.', actions: ['G nice --'], npcLink: 32 },

    // The knight and the assistant
    30: { text: "I'd worry. Knights tend to lose their heads.", npcLink: 36 },
    31: { text: 'Why assist her? I want to take her place.', actions: ['G evil ++', 'G C1ReplaceOrchid = 1'], npcLink: 43 },
    32: { text: 'Oh, yes! We\'d eat off plates that match.', actions: ['G nice ++'], npcLink: 47 },
    33: { text: 'I can see the knight. I can\'t see myself beside him.', actions: ['G NotThrilledMarkKnight = 1', 'G nice --'], npcLink: 46 },

    // No wars in the South
    34: { text: 'I don\'t like it. You\'d really be safe?', actions: ['G NotThrilledMarkKnight = 1'], npcLink: 38 },
    35: { text: 'There are no wars <strong>right now</strong>.', actions: ['G NotThrilledMarkKnight = 1'], npcLink: 40 },
    36: { text: 'And the others do the bleeding?', actions: ['G NotThrilledMarkKnight = 1'], npcLink: 38 },
    37: { text: 'All the honour, and none of the blood? Clever!', actions: ['G evil ++', 'G nice ++'], npcLink: 41 },

    // Orchid is alive
    38: { text: 'Not yet.', actions: ['G evil ++'], npcLink: 44 },
    39: { text: "I'm only dreaming.", npcLink: 45 },

    // A beauty contest
    40: { text: 'Thank you, Mark.', actions: ['G nice ++'], npcLink: 49 },
    41: { text: 'It isn\'t one. So I\'m sure to lose?', actions: ['G nice --'], npcLink: 48 },
    42: { text: '...', npcLink: 49 },

    // A hundred soldiers
    43: { text: 'Good luck. Stand where he can see you.',
      actions: ['G nice ++', reveal(JournalEntry.L_SECOND, 0)], npcLink: 50 },
    44: { text: 'Will you walk me home afterwards?', actions: [reveal(JournalEntry.L_SECOND, 0)], npcLink: 50 },
    45: { text: "Hurry, his arse won't kiss itself.",
      actions: ['G nice -= 2', reveal(JournalEntry.L_SECOND, 0)], npcLink: 51 },
    46: { text: 'A hundred soldiers? We have more cats.',
      actions: ['G nice --', reveal(JournalEntry.L_SECOND, 0)], npcLink: 51 },
  },
});
