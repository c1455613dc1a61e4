import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { JournalEntry } from '../../data/journal_entry';
import { effect, reveal } from '../vocab';
import { conversation } from '../words';

/** The bridge: she runs, and searches her head for something that could stop him. */
export const c5_095 = conversation({
  npc: {
    0: { text: ['Behind the door it was hot and dark, and I could still hear the boy. Far ahead something glowed.'], bckImage: Bg.NONE,
      charImage: [[CharModel.NONE, 'ALL']], npcLinks: [1] },
    1: { voice: 'effect/fire.ogg',
      text: ["It was a lake of fire. A bridge led across it, and the bridge was somebody's backbone."],
      bckImage: Bg.RAZE_INFERNO_BRIDGE, npcLinks: [6] },
    6: { text: ['The impostor had got across. So could I.'], npcLinks: [5] },
    5: { voice: 'effect/run_bridge.ogg',
      text: ['I ran, and it was hot, and I ran, and the bones clicked under my boots, and the other end stayed where it was.'],
      bckImage: Bg.RAZE_INFERNO_BRIDGE_B, npcLinks: [[2, 'G AriDead == 0'], [3, 'G HasCeremonialBlade == 1'], 4] },
    2: { text: ['Why had he taken Ari? Because he wanted to hurt me? Or because I had somebody to talk to?'],
      npcLinks: [7] },
    7: { text: ['I ran, and thought, let her be alive, let her still be alive.'],
      npcLinks: [[3, 'G HasCeremonialBlade == 1'], 4] },
    3: { text: ["The blade knocked against my hip. Would that be justice? For S'yke, and for Rynn?"],
      pcLinks: [0, 1, 2, 3] },
    8: { text: ["He mustn't see the blade before he had to. I pushed it under my belt, at the back."], npcLinks: [4] },
    4: { text: ["I had to save some of my speed for the end. He'd be fast, and by now he had his breath back."],
      npcLinks: [[9, 'G DspawnBookC1 > 0'], 10] },
    9: { text: ['...'], npcLinks: [20] },
    20: { text: ['There had to be something that would stop him. I ran, and turned out my whole head for it.'],
      npcLinks: [19] },
    19: { text: ['...'], bckImage: Bg.NONE, actions: [effect('gray')], npcLinks: [18] },
    18: { text: ["In Orchid's library there had been a book. Ari had put it into my hands."],
      bckImage: Bg.BOOK_DSPAWN_MEMORY, npcLinks: [17] },
    17: { speaker: 'On The Demonspawn',
      text: ["The witch S'yke of El'shei and her apprentice Rynn are famous everywhere for their experiments on demonspawn."],
      npcLinks: [16] },
    16: { speaker: 'On The Demonspawn',
      text: ['A year after their manuscript appeared, both vanished without a trace.'], npcLinks: [15] },
    15: { speaker: 'On The Demonspawn', text: ['It is believed that their subject escaped, and took his revenge.'],
      npcLinks: [14] },
    14: { speaker: 'On The Demonspawn',
      text: ['<em>We found the infant beneath a tree, frozen with fear, at the feet of his dead mother.</em>'],
      npcLinks: [13] },
    13: { speaker: 'On The Demonspawn',
      text: ['<em>We named him Dorius. It was not long before he hated the name.</em>'], npcLinks: [12] },
    12: { text: ['Dorius?'], bckImage: Bg.NONE, actions: [effect('clear'), reveal(JournalEntry.BOOK_DSPAWN, 3)],
      npcLinks: [11] },
    11: { text: ['I ran on, and held his name in my mouth like a stone.'], bckImage: Bg.RAZE_INFERNO_BRIDGE,
      npcLinks: [10] },
  },

  pc: {
    0: { text: "<em>[Yes. He's got it coming.]</em>", actions: ['G RazDisrespect ++'], npcLink: 8 },
    1: { text: '<em>[No. It was they who made him.]</em>', actions: ['G RazDisrespect --'], npcLink: 8 },
    2: { text: '<em>[It would be, for the boy.]</em>', npcLink: 8 },
    3: { text: "<em>[I'll think about that when I can breathe.]</em>", npcLink: 8 },
  },
});
