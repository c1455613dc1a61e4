import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { Music } from '../../data/music';
import { express } from '../vocab';
import { conversation } from '../words';

/** The worgs. */
export const c3_030 = conversation({
  npc: {
    // Noises
    0: { text: ['The farther we went, the louder it got. Things buzzed, and sang, and dropped into water.'],
      bckImage: Bg.WORGS_0, charImage: [[CharModel.NONE, 'ALL']], music: Music.NONE, npcLinks: [1] },
    1: { voice: 'effect/frogs.ogg', text: ['Something was croaking.'], pcLinks: [0, 1] },
    4: { speaker: 'Jasper', voice: 'voice/jasper_030_01.ogg',
      text: ["That'll be the swamp, it begins about here, I think, or a bit farther on."],
      charImage: [[CharModel.JASPER, 'LF']],
      npcLinks: [5] },
    5: { speaker: 'Sir Brash',
      text: ["I've been through here dozens of times. There's nothing to be afraid of but frogs."],
      charImage: [[CharModel.BRASH, 'R']], npcLinks: [3] },
    3: { speaker: 'Sir Brash', text: ["And she's afraid of frogs, poor kitten."], npcLinks: [2] },

    // The worgs
    2: { voice: 'effect/worgs_1.ogg', text: ['Then the croaking stopped. A worg stood on the path.'],
      bckImage: Bg.WORGS_1, charImage: [[CharModel.NONE, 'LF']], music: Music.INTERLOPER, npcLinks: [12] },
    12: { speaker: 'Sir Brash', voice: 'voice/brash_030_01.ogg', text: ['Wait.'], charImage: [[CharModel.BRASH, 'R']],
      actions: [express(CharModel.BRASH_SWORD, 'drawSword'), express(CharModel.TUNES, 'frown')], npcLinks: [11] },
    11: { speaker: 'Tunes', voice: 'voice/tunes_030_01.ogg', text: ['A worg! Kill it! Before it eats Tunes!'],
      charImage: [[CharModel.TUNES, 'LF']], npcLinks: [10] },
    10: { text: ['Two more came out of the undergrowth.'], bckImage: Bg.WORGS_2, charImage: [[CharModel.NONE, 'ALL']],
      npcLinks: [9] },
    9: { voice: 'effect/arrow_1.ogg', text: ['Tunes shot, and all three of them came at us.'], npcLinks: [8] },
    8: { voice: 'effect/worgs_2.ogg', text: ['...'], bckImage: Bg.WORGS_JUMP, npcLinks: [7] },
    7: {
      text: ['Jasper ran at them behind his shield. Tunes backed away, shooting. Behind me I heard Fisher\'s bow.'],
      bckImage: Bg.WORGS_ANIM, npcLinks: [6] },
    6: { text: ['Brash came last. He swung his sword once, and the nearest worg had three legs.'], pcLinks: [2, 3, 4] },
    13: { voice: 'effect/arrow_2.ogg', text: ['I hit one. The arrow stuck in its side, and it kept coming.'],
      npcLinks: [14] },
    14: { text: ['It was no use. More of them came out of the forest, and now they were on every side of us.'],
      pcLinks: [5, 6] },

    // Run
    17: { speaker: 'Sir Brash', text: ['Shit! Run! All of you, run!'], bckImage: Bg.WORGS_3,
      charImage: [[CharModel.BRASH_SWORD, 'L']], npcLinks: [39] },
    39: { text: ['He knocked one worg out of the way. That left a gap, about as wide as a man.'], npcLinks: [38] },
    38: {
      text: ['Brash was the first one through. Jasper and Tunes ran after him. "Run!" Fisher shouted at me. "Run!"'],
      charImage: [[CharModel.NONE, 'ALL']], npcLinks: [37] },
    37: { voice: 'effect/run_bridge.ogg', text: ['I ran.'], bckImage: Bg.WORGS_4, npcLinks: [36] },
    36: { text: ['I could hear the worgs breathe, and I had no breath left myself, and still theirs came closer.'],
      npcLinks: [35] },
    35: { text: ['Claws went down my back. They found the patch in Rose\'s armour.'], npcLinks: [34] },
    34: { text: ['Faster.'], npcLinks: [33] },
    33: { voice: 'effect/run_bridge.ogg',
      text: ['I passed two blurs: Tunes, Jasper. Fisher must have been farther back still.'], npcLinks: [32] },
    32: { text: ['I was beside Brash. There was a bridge ahead.'], bckImage: Bg.BRIDGE, npcLinks: [31] },
    31: { text: ['I turned my head, to ask him the way. He was behind me. They were all behind me.'], npcLinks: [30] },
    30: { text: ['...'], bckImage: Bg.SWAMP_GREEN_BLUR, npcLinks: [29] },
    29: { text: ['...'], bckImage: Bg.SWAMP_GREEN, npcLinks: [28] },
    28: {
      text: ['Far beyond the bridge I looked back. The men had only just reached it.'],
      bckImage: Bg.BRIDGE_BRA, npcLinks: [27] },
    27: {
      text: ['Tunes still had one foot on the bridge when Brash cut the ropes. The worgs fell, and with them the way home.'],
      actions: [express(CharModel.JASPER, 'drawSword'), express(CharModel.JASPER, 'frown')], npcLinks: [26] },
    26: { text: ['Then it began to hurt. It hurt everywhere, and I was on my hands and knees.'],
      bckImage: Bg.BRIDGE_CUT_2, music: Music.NONE, npcLinks: [25] },
    25: { text: ['The ground turned. Their voices came to me from a long way off.'], bckImage: Bg.BRIDGE_CUT_1,
      actions: [express(CharModel.JASPER, 'frown')], npcLinks: [24] },
    24: { speaker: 'Jasper', voice: 'voice/jasper_030_02.ogg', text: ['Thank you, sir, that was just in time, well, for most of us.'],
      charImage: [[CharModel.JASPER, 'LF']], npcLinks: [23] },
    23: { speaker: 'Tunes', voice: 'voice/tunes_030_02.ogg',
      text: ['Tunes was still on the bridge. He could almost believe that it was meant for him.'],
      charImage: [[CharModel.TUNES, 'R']], npcLinks: [22] },
    22: { text: ['Brash paid no attention to either of them.'], npcLinks: [21] },
    21: { speaker: 'Jasper', voice: 'voice/jasper_030_03.ogg',
      text: ['You can run, Fisher, for an old man, I mean, for anybody, no offence.'],
      charImage: [[CharModel.NONE, 'R']], npcLinks: [20] },
    20: { speaker: 'Fisher', voice: 'voice/fisher_030_01.ogg', text: ['The girl. Has anybody seen the girl?'],
      charImage: [[CharModel.FISHER, 'R']], npcLinks: [19] },
    19: { text: ['...'], charImage: [[CharModel.NONE, 'ALL']], npcLinks: [18] },
    16: { text: ['The knight had seen them too.'], npcLinks: [17] },
    15: { text: ['The men hit them, again and again. The worgs bled, and kept coming.'], npcLinks: [14] },
  },

  pc: {
    // Noises
    0: { text: 'Are those frogs? How big are they?', npcLink: 4 },
    1: { text: '<em>[Say nothing.]</em>', npcLink: 2 },
    2: { text: '<em>[Shoot.]</em>', actions: ['G fighter ++'], npcLink: 13 },
    3: { text: '<em>[Stand back.]</em>', npcLink: 15 },

    // The worgs
    4: { text: '<em>[Run into the forest. Away from all of them.]</em>', actions: ['G evil ++'], npcLink: 14 },

    // Noises
    5: { text: 'There are more! Behind us!', npcLink: 17 },

    // The worgs
    6: { text: '<em>[Say nothing. Look for a way out.]</em>', actions: ['G evil ++'], npcLink: 16 },
  },
});
