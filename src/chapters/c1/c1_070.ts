import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { Music } from '../../data/music';
import { conversation } from '../words';

/** The amulet. */
export const c1_070 = conversation({
  npc: {
    // A key left in a door
    0: { text: ['...'], charImage: [[CharModel.NONE, 'ALL']], npcLinks: [1] },
    1: { text: ['...'], bckImage: Bg.NONE, npcLinks: [6] },
    6: {
      text: ['The day I hung the bell up again, Orchid shut herself in her bedroom and ate nothing.'],
      bckImage: Bg.ORC_INT_SHOP_FB, music: Music.ARCADIA, npcLinks: [5] },
    5: { text: ['Behind the door a tiny hammer tapped, and she hummed a lullaby to it. I didn\'t know the words then.'],
      npcLinks: [4] },
    4: { text: ['Towards evening she came out, wound her apron strings twice round her, tied a bow, and went to cook.'],
      npcLinks: [3] },
    3: { text: ['Her stove could have held a calf, and it took her an hour just to heat it.'], npcLinks: [2] },
    2: {
      text: ["The key to her bedroom was still in the door. It was the only one she hadn't given me."],
      pcLinks: [0, 1] },

    // Asked
    8: { text: ["I found her in the dining room, setting out candles under the portrait. She didn't seem surprised."],
      bckImage: Bg.ORC_INT_PAINTING, charImage: [[CharModel.ORCHID, 'CB']], npcLinks: [9] },
    9: { speaker: 'Orchid', voice: 'voice/orchid_070_01.ogg',
      text: ['I heard you outside my door today, Bright. You were being so quiet, for my sake.'], npcLinks: [7] },
    7: { speaker: 'Orchid', text: ['It is finished now. Would you like to see it?'], pcLinks: [2, 3, 4] },
    10: { speaker: 'Orchid', text: ['Nothing would stay down this morning. It passes, they say. Come.'], npcLinks: [11] },

    // The box
    11: { text: ['...'], bckImage: Bg.ORC_INT_BEDR, charImage: [[CharModel.NONE, 'ALL']], npcLinks: [16] },
    16: { text: ['A small box stood open by the bed, lined with blue silk.'], npcLinks: [15] },
    15: { text: ['In it lay a jewel. Its light rose and sank, as slowly as breath.'], npcLinks: [14] },
    14: { text: ['I bent closer, and found that I was breathing in time with it.'],
      npcLinks: [[12, 'L SneakBedroom > 0'], 13] },
    12: { speaker: 'Orchid', voice: 'voice/orchid_070_02.ogg', text: ['You might have asked me, my dear.'],
      charImage: [[CharModel.ORCHID, 'L']], pcLinks: [5, 6, 7] },
    17: { speaker: 'Orchid', text: ['There is no dust in here. And you have brought no cloth.'], npcLinks: [18] },
    18: { speaker: 'Orchid', text: ['Never mind. I did leave the key in the door.'],
      npcLinks: [19] },
    19: { speaker: 'Orchid', text: ['I was going to show it to you tonight anyway. You are early, that is all.'],
      npcLinks: [13] },

    // What it is for
    13: { speaker: 'Orchid', voice: 'voice/orchid_070_03.ogg', text: ['Pretty, is it not? It is a love charm.'],
      charImage: [[CharModel.ORCHID, 'L']], npcLinks: [20] },
    20: { speaker: 'Orchid',
      text: ['It binds two hearts for life, whether they like it or not. What do you say to that?'], pcLinks: [8, 9, 10] },
    24: { text: ['Orchid looked at me for a long time. Then she laughed until she had to hold her belly.'], npcLinks: [25] },
    25: { speaker: 'Orchid', text: ['There are no love charms. I only wanted to hear what you would say.'],
      npcLinks: [23] },
    23: { speaker: 'Orchid', voice: 'voice/orchid_070_04.ogg',
      text: ['It is an amulet, nothing more. Suppose that something happened to me. Things do happen to witches.'], npcLinks: [22] },
    22: { speaker: 'Orchid', voice: 'voice/orchid_070_05.ogg',
      text: ['With this round your neck, you could still be reached, wherever you were.'], npcLinks: [21] },
    21: { speaker: 'Orchid', text: ['I should like you to have it.'], pcLinks: [11, 12, 13, 14, 15] },
    26: { speaker: 'Orchid', text: ['You would be spoken to. You would never be all alone again.'],
      pcLinks: [16, 17, 13, 14, 15] },
    31: { speaker: 'Orchid',
      text: ['You need not know that yet. You need only wear it.'], pcLinks: [17, 13, 14, 15] },
    27: { speaker: 'Orchid', text: ['I measured your neck while you were asleep.'], pcLinks: [18, 17, 14, 15] },
    28: { speaker: 'Orchid', text: ['If I had put a spell on you, you would not be angry with me now.'],
      npcLinks: [29] },
    30: { speaker: 'Orchid', text: ['No. Nobody can be made to love. I of all people should know.'], npcLinks: [29] },
    29: { text: ['The jewel shone at me, warm and friendly, like a light over a marsh.'], npcLinks: [33] },
    32: { text: ['All my life I had worn what others had finished with. So this was what new looked like.'],
      npcLinks: [33] },

    // It gets up
    33: { text: ['Then the jewel got up.'], bckImage: Bg.ORC_INT_BEDR_NOAMU_B, charImage: [[CharModel.AMULET, 'CT']],
      npcLinks: [37] },
    37: { text: ['It came towards me without hurrying, trailing its chain, and put itself round my neck. I forgot to step back.'],
      bckImage: Bg.ORC_INT_BEDR_NOAMU_B2, npcLinks: [36] },
    36: { text: ['It was warm. I waited for something to happen. So did Orchid.'],
      bckImage: Bg.ORC_INT_BEDR_NOAMU, charImage: [[CharModel.NONE, 'CT']],
      npcLinks: [[34, 'G OrchidAffection < 1'], 35] },
    34: { text: ['I looked at her. I was exactly as fond of her as before.'], npcLinks: [38] },
    35: { text: ['I couldn\'t take my eyes off her. But that was no charm. It had begun when I woke up on her basement floor.'], npcLinks: [38] },

    // An invitation
    38: { speaker: 'Orchid', text: ['Have dinner with me tonight. There is something important I must tell you.'],
      pcLinks: [19, 20, 21, 22, 23] },
    39: { speaker: 'Orchid',
      text: ['No. Tonight you are my guest, and you will eat at my own table.'], pcLinks: [24, 25, 26, 22, 23] },
    40: { speaker: 'Orchid', text: ['You have carried enough plates for me. This one I shall carry for you.'], npcLinks: [41] },
    41: { speaker: 'Orchid', text: ['There is nobody I would rather tell, my dear. I need somebody who will hear me out, to the very end.'], npcLinks: [42] },
    43: { speaker: 'Orchid', text: ['No, my dear. If it were, you would have invited <strong>me</strong>.'], npcLinks: [44] },
    44: { speaker: 'Orchid', text: ['I only want you to listen, even when you would rather not.'], npcLinks: [42] },
    45: { speaker: 'Orchid', text: ['Of course. You may always say no to me.'], npcLinks: [46] },
    46: { speaker: 'Orchid', text: ['Only hear me out first. I could not say it twice.'], npcLinks: [42] },
    42: { text: ['...'], charImage: [[CharModel.NONE, 'ALL']], npcLinks: [[47, 'G OrchidAffection < 1'], 48] },
    47: { text: ['I went. You don\'t refuse the woman who feeds your parents.'], npcLinks: [49] },
    48: { text: ['I was ready an hour early. I had been called to dinner before, but never invited.'], npcLinks: [49] },
  },

  pc: {
    // The key in the door
    0: { text: '<em>[Risk it. Slip into the bedroom.]</em>', actions: ['L SneakBedroom ++', 'G nice --'], npcLink: 11 },
    1: { text: '<em>[Go and ask her about the hammering.]</em>', actions: ['G nice ++'], npcLink: 8 },

    // Would she like to see it?
    2: { text: "But you've had nothing to eat all day.", npcLink: 10 },
    3: { text: "I'd love to!", npcLink: 11 },
    4: { text: '...', npcLink: 11 },

    // Caught
    5: { text: 'I\'m sorry. I wanted to know what you do in here.', npcLink: 18 },
    6: { text: 'I was dusting!', npcLink: 17 },
    7: { text: '<em>[Jump, and spin round.]</em>', npcLink: 18 },

    // A love charm
    8: { text: 'Useful! How do you get it round his neck?', actions: ['G evil ++'], npcLink: 24 },
    9: { text: "That's wrong. People should choose.", actions: ['G evil --'], npcLink: 24 },
    10: { text: 'Love? What would anybody want that for?', npcLink: 24 },

    // She may have it
    11: { text: 'So we could talk to each other?', npcLink: 26 },
    12: { text: 'You made it for me?', npcLink: 27 },
    13: { text: 'I\'ll never take it off.', actions: ['G nice ++'], npcLink: 32 },
    14: { text: "You're trying to put a spell on me!", actions: ['G nice --'], npcLink: 28 },
    15: { text: 'It won\'t make me any fonder of you.', npcLink: 30 },
    16: { text: 'Spoken to? By whom?', npcLink: 31 },
    17: { text: "Then... thank you. I'll wear it.", npcLink: 32 },
    18: { text: 'Then it would be a pity to waste it.', actions: ['G nice ++'], npcLink: 32 },

    // Dinner
    19: { text: 'Shall I lay the table for you?', npcLink: 39 },
    20: { text: 'So it <strong>is</strong> a love charm!', npcLink: 43 },
    21: { text: "Important? You're frightening me.", npcLink: 41 },
    22: { text: 'Where there\'s food, I listen.', npcLink: 41 },
    23: { text: 'Am I allowed to say no?', actions: ['G OrchidAffection --'], npcLink: 45 },
    24: { text: 'Then let me at least get the plates.', npcLink: 40 },
    25: { text: 'Just the two of us? It <strong>is</strong> a love charm!', npcLink: 43 },
    26: { text: 'What have I done to deserve that?', npcLink: 41 },
  },
});
