/*
 * Defines a scene as a graph of numbered lines: npc entries show text and set picture, sound and
 * figures, and pc entries are the player's replies. Play runs from npc 0, an empty entry that only
 * sets a picture, through the dream to the house, where entry 12 lets the player explore until the
 * five spots are done. Then come Mother, the letter and the night before. Replies may change G
 * values such as good, evil and nice, but their branches soon rejoin, at 26, 40, 44 and 46.
 * Numbers are identities shared with the translations, so renumbering an entry breaks its wording
 * there.
 */
import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { JournalEntry } from '../../data/journal_entry';
import { Music } from '../../data/music';
import { effect, explore, express, reveal } from '../vocab';
import { conversation, type Test } from '../words';

/**
 * Conditions for leaving the house, spread into the link to 19 after each spot's last line; the
 * plain 12 behind it leads back to exploring. A spot's flag at 1 sends 12 to its line, and that
 * line raises it to 2, which still passes > 0 but no longer matches == 1, so the text isn't
 * repeated. With four flags at 2 and exploreTable at 1, 12 goes to 16, then 20 sets 2 and the
 * scene moves to 19. A new spot needs a test here, a link in 12 and a closing line that sets 2.
 */
const sawEverything: Test[] = [
  'L exploreBeds > 0', 'L exploreSupplies > 0', 'L exploreTable > 0', 'L exploreCoat > 0', 'L exploreRoof > 0',
];

/** Home and the letter. */
export const c1_010 = conversation({
  npc: {
    0: { text: [], bckImage: Bg.CHAPTER_1, npcLinks: [1] },

    // The dream
    1: { text: ['...'], bckImage: Bg.DREAM_C1_TREES, music: Music.UNDEAD, npcLinks: [11] },
    11: { speaker: 'Crying Woman', voice: 'voice/orchid_010_01.ogg',
      text: ['Three lives lay in my hands. Safe hands, everybody said.'], npcLinks: [10] },
    10: {
      text: ['I\'m eighteen, I live in a cell, and Mother thinks I\'m dead. In my first week here I dreamt of a woman weeping.'],
      npcLinks: [9] },
    9: { voice: 'voice/cry.ogg',
      text: ['She wept into her hands, close enough to touch, and when I reached out, she wept somewhere else.'], npcLinks: [8] },
    8: {
      text: ['One of those three lives was mine. She never said so. I knew it the way you know a step on the stairs.'],
      npcLinks: [7] },
    7: { text: ["I woke knowing the words of a lullaby. It wasn't one of Mother's."], npcLinks: [6] },
    6: { text: ['The dream kept coming back. I always asked her whose the other two lives were, and always woke too soon.'], npcLinks: [5] },
    5: { text: ['...'], bckImage: Bg.NONE, npcLinks: [4] },
    4: { text: ['My cell has room for two thoughts. One is the weeping woman. The other is the letter that brought me here.'],
      bckImage: Bg.FELPRIS_CELL, npcLinks: [3] },
    3: { text: ['...'], bckImage: Bg.NONE, voice: 'effect/sil.ogg', npcLinks: [2] },

    // Home
    2: {
      text: ['The letter came in early summer, to the slums of Feline. Father had lost his work, and we were hungry.'],
      bckImage: Bg.HOME_POOR, music: Music.THUNDERBIRD, npcLinks: [13] },
    13: { text: ['We still owned the house, two beds, and the good cup, which had been mended only once.'],
      npcLinks: [12] },
    12: { text: [], actions: [explore('brights-home')],
      npcLinks: [
        [14, 'L exploreBeds == 1'], [15, 'L exploreSupplies == 1'], [16, 'L exploreTable == 1'],
        [17, 'L exploreCoat == 1'], [18, 'L exploreRoof == 1'], 19,
      ] },
    14: { text: ['My parents had one bed, I had the other, and the sheets were more patch than sheet, but clean.'],
      actions: ['L exploreBeds = 2'], npcLinks: [[19, ...sawEverything], 12] },
    15: { text: ['In the first jar there was a little barley. The last was full to the brim, with salt.'],
      actions: ['L exploreSupplies = 2'], npcLinks: [[19, ...sawEverything], 12] },
    16: { text: ['Meals had become such an event that Mother brought out the good cup for them.'],
      npcLinks: [20] },
    20: { text: ['That morning there had been hot water in it. Father had drunk, said how good it was, and passed it on.'], actions: ['L exploreTable = 2'],
      npcLinks: [[19, ...sawEverything], 12] },
    17: { text: ['The coat that Father had worn to work for thirty years hung on its hook.'], npcLinks: [21] },
    21: { text: [
        'He was with his friends down the lane. They were poor too, but <strong>their</strong> kind of poor came with supper.',
      ], actions: ['L exploreCoat = 2'], npcLinks: [[19, ...sawEverything], 12] },
    18: { text: ['The roof leaked. When it rained, we pushed the beds together and slept in the dry corner, all three of us.'],
      actions: ['L exploreRoof = 2'], npcLinks: [[19, ...sawEverything], 12] },

    // Mother has a plan
    19: { text: ['Mother came in coughing and held on to the door until it was over.'],
      charImage: [[CharModel.MOTHER, 'L']], npcLinks: [24] },
    24: { speaker: 'Mother', voice: 'voice/mother_010_01.ogg',
      text: ['There\'s food for two more days. One, if somebody visits.'], npcLinks: [23] },
    23: { speaker: 'Mother', voice: 'voice/mother_010_02.ogg',
      text: ['So I\'m going out to clean. Three houses a day, four coppers a house, and I bring my own brush!'],
      npcLinks: [22] },
    22: { speaker: 'Mother', text: ["Scrubbing, at my age! But you'll eat, and that settles it."],
      bckImage: Bg.HOME_POOR, pcLinks: [0, 1, 2] },

    // The letter
    25: { text: ['She drew breath to have the last word, and it turned into the cough. Then somebody knocked.'],
      bckImage: Bg.HOME_POOR_DOOR, charImage: [[CharModel.NONE, 'ALL']], voice: 'effect/knocking.ogg', npcLinks: [26] },
    27: { text: ['She waited for me to say something. Then somebody knocked.'], bckImage: Bg.HOME_POOR_DOOR,
      charImage: [[CharModel.NONE, 'ALL']], voice: 'effect/knocking.ogg', npcLinks: [26] },
    26: {
      text: ['Mother went to the door, wiped her hands on her apron, and came back with a letter.'], npcLinks: [38] },
    38: { speaker: 'Mother',
      text: ['A boy brought this for you! He stood there with his hand out, and I had nothing to put in it!'],
      charImage: [[CharModel.MOTHER, 'CB']], npcLinks: [37] },
    37: {
      text: ['It was the first letter of my life, and the first time I had seen my name in ink.'],
      npcLinks: [36] },
    36: { text: ['The paper was thicker than the soles of my shoes.'], bckImage: Bg.HOME_POOR_DOOR_LETTER, npcLinks: [35] },
    35: { text: ['I began at the end, as Father did with bills. It said: Orchid.'],
      charImage: [[CharModel.NONE, 'ALL']], npcLinks: [34] },

    // Who Orchid was
    34: { text: ['...'], bckImage: Bg.NONE, actions: [effect('gray')], npcLinks: [33] },
    33: { text: ['Orchid was our healer, and a witch. People travelled for days to sit in her shop.'],
      bckImage: Bg.ORC_INT_SHOP_MEMORY, charImage: [[CharModel.ORCHID, 'CB']], npcLinks: [32] },
    32: { text: ['Half the South owed her its life. The other half named its daughters after her.'],
      actions: [reveal(JournalEntry.FELINE, 0)], npcLinks: [31] },
    31: {
      text: ['Her syrup cost a few coppers a bottle. But all of Feline coughed, so by now she lived among the nobles.'],
      npcLinks: [30] },
    30: { text: ['...'], bckImage: Bg.NONE, charImage: [[CharModel.NONE, 'ALL']], actions: [effect('clear')],
      npcLinks: [29] },

    // What she wrote
    29: { text: ['...'], bckImage: Bg.HOME_POOR_DOOR_LETTER, charImage: [[CharModel.MOTHER, 'CB']], npcLinks: [28] },
    28: { speaker: "Orchid's Letter", voice: 'voice/orchid_010_02.ogg',
      text: ['Dear Bright, I hear that you are looking for work. Perhaps work is looking for you.'],
      pcLinks: [3, 4, 5, 6] },
    39: { speaker: 'Mother', text: ['Orchid has listened to every heart in Feline, child. Did you think she\'d miss yours?'],
      npcLinks: [40] },
    40: { speaker: "Orchid's Letter",
      text: ['I need an assistant in my shop. I should like one who stays when things grow difficult.'], npcLinks: [43] },
    43: { speaker: "Orchid's Letter",
      text: ['Come to my house tomorrow at noon. There will be others. Do not let them discourage you.'], npcLinks: [42] },
    42: { speaker: 'Mother', voice: 'voice/mother_010_03.ogg',
      text: ["Orchid chose you herself! The gods have blessed us! I'm not crying. It's the onions."],
      bckImage: Bg.HOME_POOR_DOOR_FADE, actions: [express(CharModel.MOTHER, 'smile')], npcLinks: [41] },
    41: { text: ['We had no onions. A job with Orchid meant onions, and neighbours who greeted us first.'],
      charImage: [[CharModel.NONE, 'ALL']], pcLinks: [7, 8, 9, 10] },

    // The night before
    44: { text: ['By evening I\'d worked a year for Orchid, in my head. Nobody coughed, we were all fat, and I had nobles in to supper.'], npcLinks: [45] },
    45: { text: ['I lay awake and wondered how many letters that boy had carried.'], pcLinks: [11, 12, 13, 14] },
    46: { text: ['I was still awake when the first cock crowed. Mother had dyed her wedding dress blue for me, and it was nearly dry.'],
      bckImage: Bg.NONE, npcLinks: [47] },
  },

  pc: {
    // Mother wants to go out cleaning
    0: { text: "With that cough? No. I'll find work.", actions: ['G evil --'], npcLink: 25 },
    1: {
      text: 'On your knees for coppers? I\'d die of shame.', actions: ['G nice --', 'G evil ++'], npcLink: 25 },
    2: { text: "<em>[I can't get a word out.]</em>", npcLink: 27 },

    // Orchid has heard of her
    3: { text: 'How does she know I\'m looking for work?', npcLink: 39 },
    4: { text: 'That sounds like a threat.', npcLink: 40 },
    5: { text: "Work's looking for me? I was hiding so well.", npcLink: 40 },
    6: { text: '...', npcLink: 40 },

    // What the post would mean
    7: { text: "<em>[I'd learn to heal people. Mother first.]</em>", actions: ['G nice ++', 'G good ++'], npcLink: 44 },
    8: { text: "<em>[We would eat. That's all I want.]</em>", actions: ['G good ++'], npcLink: 44 },
    9: { text: '<em>[My own money. I\'ve never had any.]</em>', actions: ['G evil ++'], npcLink: 44 },
    10: { text: '<em>[All day among nobles. Out of here at last.]</em>',
      actions: ['G evil += 2', 'G C1LeaveFamilyBehind = 1'], npcLink: 44 },

    // Rivals
    11: { text: '<em>[Pray. To all three gods, just in case.]</em>', actions: ['G good ++'], npcLink: 46 },
    12: { text: "<em>[Tomorrow night we'll eat until it hurts.]</em>", actions: ['G nice ++'], npcLink: 46 },
    13: { text: '<em>[There\'ll be a queue. I\'d better be early.]</em>', npcLink: 46 },
    14: { text: '<em>[The others might still have accidents.]</em>', actions: ['G good --'], npcLink: 46 },
  },
});
