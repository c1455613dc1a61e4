import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { JournalEntry } from '../../data/journal_entry';
import { Music } from '../../data/music';
import { achieve, express, reveal } from '../vocab';
import { conversation } from '../words';

/** The dinner and the promise. */
export const c1_080 = conversation({
  npc: {
    // One guest
    0: { text: ['...'], bckImage: Bg.NONE, npcLinks: [1] },
    1: { text: ['There were a dozen candles, one guest, and the woman in the portrait.'],
      bckImage: Bg.ORC_INT_TABLE, charImage: [[CharModel.ORCHID_DINNER, 'CF']], npcLinks: [4] },
    4: { text: ['Beside my plate lay as many forks as we had at home.'], npcLinks: [3] },
    3: { speaker: 'Orchid', voice: 'voice/orchid_080_01.ogg',
      text: ['Steak in honey. It is what Ari came to steal. It took me years to get, and there is only enough for one.'], npcLinks: [2] },
    2: { text: ["She folded her hands and watched me, and I saw that she hadn't set a plate for herself."], pcLinks: [0, 1, 2, 3] },

    // The steak
    6: { speaker: 'Orchid',
      text: ['It is all for you. The recipe is foreign, and quite forbidden. Only the honey is from here.'],
      actions: ['L YesSteak = 1'], npcLinks: [7] },
    7: { speaker: 'Orchid', text: ['I have news for you as well. But eat first. To the last bite, please.'], npcLinks: [5] },
    8: { speaker: 'Orchid', voice: 'voice/orchid_080_02.ogg',
      text: ['Please eat it. I am with child, and I have stood at that stove all evening.'], pcLinks: [4, 5, 6, 7] },
    9: { speaker: 'Orchid', text: ['Eat first. Then you may ask me anything.'], npcLinks: [5] },
    5: { text: ['It tasted of honey, then of wormwood, like the antidote for bad meat. Orchid laughed at the face I made. I left nothing.'],
      npcLinks: [[10, 'L YesSteak > 0'], 11] },
    10: { speaker: 'Orchid', voice: 'voice/orchid_080_03.ogg', text: ['Good, that was the last of it. I am going to have a child, Bright.'],
      pcLinks: [8, 9, 10, 11] },
    13: { text: ['Her lips answered. But the candles had begun to lean, and the words no longer reached me.'],
      music: Music.NONE, npcLinks: [12] },
    11: { text: ['I had a question ready. But the candles had begun to lean.'],
      music: Music.NONE, npcLinks: [12] },

    // In the dark
    12: { text: ['The last thing I saw was the plate. It was coming closer.'],
      bckImage: Bg.NONE, charImage: [[CharModel.NONE, 'ALL']], npcLinks: [14] },
    14: { speaker: 'Orchid', text: ['Hush. Leave your head where it is. Can you hear me?'],
      charImage: [[CharModel.ORCHID, 'CF']], music: Music.FROST_WALTZ, pcLinks: [12] },
    17: { speaker: 'Orchid', text: ['No, my dear. Quite the opposite.'], npcLinks: [18] },
    18: { text: ['She began to stroke my hair, the way she stroked the cat.'],
      actions: [express(CharModel.ORCHID, 'handOut')], npcLinks: [16] },
    16: { speaker: 'Orchid', voice: 'voice/orchid_080_04.ogg',
      text: ['I love my son, Bright. I loved him before there was anything of him to love.'], npcLinks: [15] },
    15: { speaker: 'Orchid', voice: 'voice/orchid_080_05.ogg',
      text: ['He will need somebody who stays. So I am giving you to each other.'], pcLinks: [13, 14] },
    19: { speaker: 'Orchid', text: ['Hush. Love him, and keep him safe. And teach him. He will have so many questions.'],
      npcLinks: [20] },
    20: { speaker: 'Orchid', voice: 'voice/orchid_080_06.ogg',
      text: ['Promise me that, and I shall never ask you for anything again.'], pcLinks: [15, 16] },
    21: { speaker: 'Orchid', text: ['Thank you. Now I am not afraid of anything.'],
      bckImage: Bg.ORC_INT_TABLE, actions: [express(CharModel.ORCHID, 'handNormal')], npcLinks: [22] },
    23: { speaker: 'Orchid', text: ['You <strong>will</strong>, my dear. You have the heart for it.'],
      bckImage: Bg.ORC_INT_TABLE, actions: [express(CharModel.ORCHID, 'handNormal')], npcLinks: [22] },
    22: { speaker: 'Orchid', voice: 'voice/orchid_080_07.ogg', text: ['His name will be Raze.'],
      pcLinks: [17, 18, 19, 20] },

    // The apron
    24: { speaker: 'Orchid', text: ['Good. I should like people to leave him in peace.'], npcLinks: [25] },
    29: { speaker: 'Orchid', text: ["It runs in his father's family."], npcLinks: [25] },
    25: { text: ['She laid both hands on her belly. I looked there too, and then I was wide awake.'], npcLinks: [28] },
    28: { text: ['She had taken off her gown. Before supper her apron strings had gone round her twice. Now they didn\'t go round once.'],
      npcLinks: [27] },
    27: { speaker: 'Orchid', text: ['I am sorry about the steak. It will not happen again.'], npcLinks: [26] },
    26: { speaker: 'Orchid',
      text: ['Take the night off and go to your parents. Tomorrow you will feel like a new person.'],
      pcLinks: [21, 22, 23] },

    31: { text: ['I lifted my head. She had laid both hands on her belly, and was slow to answer.'], npcLinks: [32] },
    32: { text: ['She had taken off her gown. Before supper her apron strings had gone round her twice. Now they didn\'t go round once.'],
      npcLinks: [30] },
    30: { speaker: 'Orchid', text: ['I would never do you harm. I gave you the best thing I had.'], pcLinks: [24, 25, 26] },
    33: { speaker: 'Orchid', text: ['One day you will thank me for it. Sleep at your parents\' house tonight, and come back tomorrow.'], npcLinks: [34] },
    34: { speaker: 'Orchid', text: ['In the morning you will feel like a new person.'], pcLinks: [27, 22, 23] },
    35: { speaker: 'Orchid', text: ['You are upset. Go and sleep at your parents\' house tonight.'], npcLinks: [36] },
    36: { speaker: 'Orchid', text: ['In the morning you will feel like a new person.'], pcLinks: [28, 22, 27, 23] },

    37: { speaker: 'Orchid', text: ['Good night, my dear. I shall leave a light burning for you.'], npcLinks: [38] },
    39: { speaker: 'Orchid', text: ['Of course you are not. I shall leave a light burning for you.'], npcLinks: [38] },

    // The cat
    38: { text: ['In the shop Mr. Edgardo stood on the counter with every hair on end, and hissed.'],
      bckImage: Bg.ORC_INT_SHOP_SCARED, charImage: [[CharModel.NONE, 'ALL']], voice: 'effect/edgardo.ogg',
      pcLinks: [29, 30, 31] },
    40: { text: ['He was shaking, down to the tip of his tail.'], pcLinks: [32, 33] },
    43: { text: ["He let me pass. It wasn't me he was hissing at. It was the dining room."],
      npcLinks: [44] },
    44: { text: ["I didn't stay to ask why. I felt sick, and I wanted to go home."], npcLinks: [42] },
    42: { text: ['...'], bckImage: Bg.NONE, npcLinks: [41] },

    49: { text: ['He let me lift him. His heart was racing, and he never took his eyes off the dining room door.'],
      bckImage: Bg.ORC_INT_SHOP_EDGARDO, charImage: [[CharModel.EDGARDO, 'CF']], npcLinks: [50] },
    50: { text: ['There were ridges under his fur.'], npcLinks: [48] },
    48: { text: ["They were scars, long and hard. I had combed him a week ago, and there hadn't been one."],
      actions: ['G EdgardoScars = 1'], npcLinks: [47] },
    47: { text: ['Then he fought his way out of my arms and went to sit in front of that door.'],
      actions: [achieve('ACH_EDGARDO1')], npcLinks: [46] },
    46: { text: ["I didn't stay to ask why. I felt sick, and I wanted to go home."],
      bckImage: Bg.ORC_INT_SHOP_SCARED, charImage: [[CharModel.NONE, 'ALL']], npcLinks: [45] },
    45: { text: ['...'], bckImage: Bg.NONE, npcLinks: [41] },
  },

  pc: {
    // Steak in honey
    0: { text: 'Steak! All of it for me?', npcLink: 6 },
    1: { text: 'All that trouble, and nothing for you? Thank you.', npcLink: 6 },
    2: { text: 'She broke in for meat? I\'d rather not, then.', npcLink: 8 },
    3: { text: '<em>[Prod the meat and pull a face.]</em>', actions: ['G nice --'], npcLink: 8 },

    // With child
    4: { text: 'But you\'re as thin as I am! Since when?', npcLink: 9 },
    5: { text: "With child? Who's the father?", npcLink: 9 },
    6: { text: 'Congratulations! Then I\'d better eat up.', npcLink: 5 },
    7: { text: 'For the two of you, then.', npcLink: 5 },
    8: { text: 'A child? You? Since when?', npcLink: 13 },
    9: { text: 'Congratulations! We\'ll need a cradle!', npcLink: 13 },
    10: { text: "Who's the father?", npcLink: 13 },
    11: { text: 'Oh no. What will people say?', npcLink: 13 },

    // In the dark
    12: { text: 'Am I... dying?', npcLink: 17 },
    13: { text: 'Nobody gives... me away.', npcLink: 19 },
    14: { text: 'Mm. All right. Give him here.', npcLink: 19 },
    15: { text: 'I promise.',
      actions: ['G PromisedOrchid = 1', reveal(JournalEntry.PROMISE, 0), 'G nice ++'], npcLink: 21 },
    16: { text: "No. I won't promise that.", actions: ['G nice --'], npcLink: 23 },

    // Raze
    17: { text: "Raze? That's what armies do to towns.", npcLink: 24 },
    18: { text: 'Raze. I like it.', npcLink: 25 },
    19: { text: "How do you know it's a boy?", npcLink: 29 },
    20: { text: 'What was in that meat? You poisoned me!', actions: ['G nice --'], npcLink: 31 },

    // Good night
    21: { text: 'Thank you. It was only the honey, I\'m sure.', actions: ['G nice ++'], npcLink: 37 },
    22: { text: 'Your belly... I think I need some air.', npcLink: 37 },
    23: { text: '<em>[Nod. I\'m never coming back to this house.]</em>', actions: ['G MadAtOrchidDinner = 1'],
      npcLink: 37 },
    24: { text: 'I believe you. But I\'m frightened.', npcLink: 33 },
    25: { text: 'The best thing you had nearly killed me!', npcLink: 33 },
    26: { text: "I'm leaving. Find another assistant.", actions: ['G MadAtOrchidDinner = 1'], npcLink: 35 },
    27: { text: 'All right. Until tomorrow, then.', npcLink: 37 },
    28: { text: "I'm not coming back.", actions: ['G MadAtOrchidDinner = 2'], npcLink: 39 },

    // Mr. Edgardo
    29: { text: "<em>[Easy, old man. It's only me.]</em>", npcLink: 40 },
    30: { text: '<em>[What have I done to you?]</em>', npcLink: 40 },
    31: { text: '<em>[Ignore him and hurry out.]</em>', npcLink: 43 },
    32: { text: '<em>[Pick him up and soothe him.]</em>', npcLink: 49 },
    33: { text: '<em>[Leave him and hurry out.]</em>', npcLink: 43 },
  },
});
