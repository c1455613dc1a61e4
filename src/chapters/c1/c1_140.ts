/*
 * Plays the bathroom scene as a graph of numbered steps, in which npc steps list their possible
 * successors and a pc choice names one. Step 1 is the hub of the first half: a thing marked 1 is
 * sent to its description, which raises the mark to 2 and usually returns to the hub. From step 10
 * the path only runs forward, through bath, armour, bottle and book, yet it still reads those
 * marks: 22 asks whether the passage was described, 38 whether the book was. Choices feed later
 * tests too: choice 3 adds 2 to evil, so an evil of 2 becomes 4 and step 30 leads to 27.
 */
import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { JournalEntry } from '../../data/journal_entry';
import { Music } from '../../data/music';
import { achieve, explore, reveal } from '../vocab';
import { conversation, type Test } from '../words';

/**
 * The mirror is left out because step 15, the end of the mirror lines, uses this list itself.
 * There exploreMirror is 0 if the hub fell through to the mirror with nothing else waiting, and 1
 * if the mirror was picked. At 0 the scene moves on through 13 to 10 whatever was seen. At 1 it
 * does so only when these seven hold; otherwise 14 sets the mark to 2 and returns to the hub,
 * which would replay the mirror if the mark stayed at 1. A new thing to explore needs its test
 * here, or the scene can move on before it is seen.
 */
const sawAllButMirror: Test[] = [
  'L exploreCell > 0', 'L explorePassage > 0', 'L exploreBath > 0', 'L exploreBook > 0', 'L exploreChains > 0',
  'L exploreArmor > 0', 'L exploreSpikes > 0',
];
/**
 * Spread into a link behind its target, as in [10, ...sawEverything], so that link needs all eight
 * tests to hold, and the bare 1 after it is the way back to the hub. Say the spikes are at 1 and
 * the other seven at 2: the hub goes to 9, 12 and 11, no mark is 0, and 10 comes next. With the
 * mirror still at 0 the last test fails and 11 returns to 1. Testing for more than 0 counts both 1
 * and 2. The Test[] annotation has the strings checked as tests; without it the array would be
 * inferred as string[].
 */
const sawEverything: Test[] = [...sawAllButMirror, 'L exploreMirror > 0'];

/** The bath, the poison and an empty book. */
export const c1_140 = conversation({
  npc: {
    0: {
      text: ['It was a room for demons, full of chains. Rose called it the bathroom.'],
      bckImage: Bg.NONE, charImage: [[CharModel.NONE, 'ALL']], music: Music.NONE, npcLinks: [1] },
    1: { text: [], bckImage: Bg.FELPRIS_BATH_FB, music: Music.LASTING_HOPE, actions: [explore('felpris')],
      npcLinks: [
        [2, 'L exploreCell == 1'], [3, 'L explorePassage == 1'], [4, 'L exploreBath == 1'],
        [5, 'L exploreMirror == 1'], [6, 'L exploreBook == 1'], [7, 'L exploreChains == 1'],
        [8, 'L exploreArmor == 1'], [9, 'L exploreSpikes == 1'], [5, 'L exploreMirror == 0'], 10,
      ] },
    2: { text: ['There were other cells, all empty, and one of them had a bed in it.'],
      actions: ['L exploreCell = 2'], npcLinks: [[10, ...sawEverything], 1] },
    3: { text: ['A passage ended at an iron gate, with a strip of daylight under it.'],
      actions: ['L explorePassage = 2'], npcLinks: [[10, ...sawEverything], 1] },
    4: { text: ['Someone had filled a bath for me. It was long and narrow, and it had six handles.'],
      actions: ['L exploreBath = 2'], npcLinks: [[10, ...sawEverything], 1] },
    6: { text: ['There was a book on the shelf. I wanted it at once, but Rose was watching, so I admired the shelf.'],
      actions: ['L exploreBook = 2'], npcLinks: [[10, ...sawEverything], 1] },
    7: { text: ['There was only one pair of shackles on the wall. They had been made for a child.'],
      actions: ['L exploreChains = 2'], npcLinks: [[10, ...sawEverything], 1] },
    8: { text: ['The armour lay ready, and under it clean clothes. I hadn\'t known I could love a shirt.'],
      actions: ['L exploreArmor = 2'], npcLinks: [[10, ...sawEverything], 1] },
    9: { text: ['A beam full of spikes hung on two chains. Mother would have dried the washing on it.'], npcLinks: [12] },
    12: { text: ['The points shone like new. There had been nobody to try them on.'], npcLinks: [11] },
    11: { text: ['In the middle the floor sloped down to a drain. Somebody had thought of everything.'],
      actions: ['L exploreSpikes = 2'], npcLinks: [[10, ...sawEverything], 1] },

    // The mirror
    5: {
      text: ['The mirror in the corner was broken. It showed me the wall behind me, and the hooks and pincers on it.'],
      npcLinks: [19] },
    19: { text: ['I took a step to the side and looked for the demon. There was only a girl.'], npcLinks: [18] },
    18: { text: ['...'], bckImage: Bg.FELPRIS_MIRROR, npcLinks: [17] },
    17: { text: ['My fingers had known the scar for months. They hadn\'t told me it was black.'], npcLinks: [16] },
    16: { text: ['It ran all the way round, like the crack in our good cup. I had been mended only once.'],
      npcLinks: [15] },
    15: { text: ['A collar would cover it. I tried with my hands, and needed both.'],
      npcLinks: [[13, 'L exploreMirror == 0'], [13, ...sawAllButMirror], 14] },
    14: { text: ['...'], bckImage: Bg.FELPRIS_BATH, actions: ['L exploreMirror = 2'], npcLinks: [1] },
    13: { text: ['...'], bckImage: Bg.FELPRIS_BATH, npcLinks: [10] },

    // Into the coffin
    10: { speaker: 'Rose Jayden', voice: 'voice/rose_140_01.ogg',
      text: ['There\'s your bath, dear! Yes, it\'s a coffin, but it\'s the one thing here that holds water. And you do smell.'],
      charImage: [[CharModel.ROSE, 'L']], npcLinks: [23] },
    23: { speaker: 'Rose Jayden',
      text: ['The armour\'s for afterwards. It used to be mine, and I was always so lucky in it! Except the once.'],
      npcLinks: [22] },
    22: { speaker: 'Rose Jayden',
      text: ['I\'ll wait outside. There\'s only one way out, so we can\'t miss each other.'],
      npcLinks: [[20, 'L explorePassage == 2'], 21] },
    20: { text: ['She went off down the passage, towards the daylight. I got undressed.'],
      charImage: [[CharModel.NONE, 'ALL']], npcLinks: [24] },
    21: { text: ['I listened to her steps go away, and got undressed for the coffin.'],
      charImage: [[CharModel.NONE, 'ALL']], npcLinks: [24] },
    24: { text: ['The water was cold. I said out loud that it was wonderful.'], npcLinks: [26] },
    26: { text: ['Under the water I tasted honey. Something of a demon had got into me, Rose had said. And Orchid had watched me eat.'], npcLinks: [25] },
    25: {
      text: ['Kestrune, the child in the fire had called me. However clean I came up, people would still nail my door shut.'],
      pcLinks: [0, 1, 2, 3] },

    // The armour
    36: { text: ['...'], npcLinks: [37] },
    37: { text: ['I stayed in until I believed it, and my hands were blue again, without any dye. Then I reached for the armour.'],
      npcLinks: [35] },
    35: { text: ['It was good old leather, lighter than Mother\'s dress.'], bckImage: Bg.FELPRIS_ARMOR,
      npcLinks: [34] },
    34: { text: ['It was cut for somebody quick, and patched once, between the shoulders.'],
      npcLinks: [33] },
    33: { text: ['Something was stuck under the belt.'], npcLinks: [32] },
    32: { text: ["A little bottle fell out and bounced on the stone. It hadn't broken. I picked it up."], bckImage: Bg.FELPRIS_POISON,
      npcLinks: [31] },
    31: { text: ['It had no label. In Orchid\'s shop even the salt had a label.'], npcLinks: [30] },
    30: {
      text: ['I pulled the stopper and smelled nothing. Orchid used to keep a poison like that, under lock and key.'],
      npcLinks: [[27, 'G evil >= 4'], [28, 'G good >= 4'], 29] },
    27: { text: ['I could think of a few people to invite to supper.'], npcLinks: [29] },
    28: {
      text: ['Rose had been so sorry about the stairs, and all that time she had owned this.'],
      npcLinks: [29] },
    29: { text: ['The stuff was as clear as water. I noticed how carefully I was holding it.'], pcLinks: [4, 5, 6] },

    // The book
    38: { text: ['There was something better in that room.'], bckImage: Bg.FELPRIS_BATH_NOARMOR,
      npcLinks: [[39, 'L exploreBook == 2'], 40] },
    39: { text: ['The book was still on its shelf, and Rose was no longer watching it.'], npcLinks: [42] },
    42: { text: ['It was old, and a demon\'s head looked up at me from the cover.'], bckImage: Bg.FELPRIS_JOURNAL_CLOSED,
      npcLinks: [41] },
    40: { text: ["On a dusty shelf lay a book with a demon's head on the cover."], npcLinks: [43] },
    43: { text: ['...'], bckImage: Bg.FELPRIS_JOURNAL_CLOSED, npcLinks: [41] },
    41: { text: ['I opened it. There was nothing in it, page after page.'], bckImage: Bg.FELPRIS_JOURNAL_OPEN,
      npcLinks: [47] },
    47: { text: ['Clean paper! In my head I began a letter to Mother: <em>Don\'t be frightened.</em> I got no further.'], npcLinks: [46] },
    46: {
      text: ['I stole the book for my questions. Who killed Orchid? Who has her son? And whose are the other two lives in the dream?'],
      bckImage: Bg.FELPRIS_JOURNAL_CLOSED, npcLinks: [45] },
    45: {
      text: ['The amulet had been cold for months. Now it was warm. I could be reached, Orchid had said. She never said by whom.'],
      npcLinks: [44] },
    44: { text: ['...'], bckImage: Bg.FELPRIS_BATH_NOBOOK, actions: [reveal(JournalEntry.C1_END, 0, 1, 2)],
      pcLinks: [7, 8] },

    // Out to Rose
    49: {
      text: ['The girl in the mirror held her breath. Under the black line the jewel\'s light went on rising and sinking.'],
      bckImage: Bg.FELPRIS_MIRROR, npcLinks: [50] },
    50: { text: ['Rose held the gate open for me, smiling. Her other hand stayed behind her back.'],
      npcLinks: [48] },
    48: { text: ['...'], bckImage: Bg.NONE, actions: [achieve('ACH_C1')], npcLinks: [51] },
  },

  pc: {
    // In the water
    0: { text: "<em>[Home soon. Mother will say I'm too thin.]</em>", npcLink: 36 },
    1: { text: "<em>[I'll clear my name. Then home, as I was.]</em>", actions: ['G good ++'], npcLink: 36 },
    2: { text: '<em>[That girl is dead. I\'ll do better than she did.]</em>', npcLink: 36 },
    3: { text: "<em>[Once I'm free, they'll pay. All of them.]</em>", actions: ['G evil += 2'], npcLink: 36 },

    // The bottle
    4: { text: '<em>[Leave it here. They\'d only say it was me.]</em>', actions: ['G evil --'], npcLink: 38 },
    5: { text: "<em>[I'll keep it. I can decide later.]</em>",
      actions: ['G HasPoison = 1', reveal(JournalEntry.POISON, 0)], npcLink: 38 },
    6: { text: '<em>[Somebody has this coming. Back under the belt.]</em>',
      actions: ['G evil ++', 'G HasPoison = 1', reveal(JournalEntry.POISON, 0)], npcLink: 38 },

    // Ready
    7: { text: '<em>[One more look in the mirror.]</em>', npcLink: 49 },
    8: { text: '<em>[Go. Whoever it is knows where I am now.]</em>', npcLink: 48 },
  },
});
