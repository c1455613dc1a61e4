import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { Music } from '../../data/music';
import { express } from '../vocab';
import { conversation } from '../words';

/** Fisher found dead. */
export const c4_010 = conversation({
  npc: {
    0: { text: [], bckImage: Bg.CHAPTER_4, charImage: [[CharModel.NONE, 'ALL']], music: Music.NONE,
      actions: [express(CharModel.JASPER, 'frown'), express(CharModel.JASPER, 'sheatheSword'), express(CharModel.BRASH, 'scowl'), express(CharModel.TUNES, 'frown')],
      npcLinks: [[1, 'G FisherAttack > 0'], 2] },
    1: { text: ['...'], bckImage: Bg.SWAMP_FISH_2_DIZZY, music: Music.LONE_HARVEST, npcLinks: [3] },
    3: { text: ['Somebody called my name, and Brash and I both looked at the dead man. But it was Jasper, running, with Tunes behind him.'],
      npcLinks: [6] },
    6: { speaker: 'Jasper', voice: 'voice/jasper_010_01.ogg',
      text: ['Fisher? Oh no... No, his eyes are open, let me close them, sir, at least let me do that.'],
      charImage: [[CharModel.JASPER, 'LF']], npcLinks: [5] },
    5: { speaker: 'Tunes', voice: 'voice/tunes_010_01.ogg', text: ['The eyes will close. The rest of him will not.'],
      charImage: [[CharModel.TUNES, 'R']], actions: [express(CharModel.JASPER, 'grieve')], npcLinks: [4] },
    4: { speaker: 'Sir Brash', voice: 'voice/brash_010_01.ogg',
      text: ['I told that old man to stay at home. I told him twice. This is what comes of it.'],
      charImage: [[CharModel.BRASH, 'R']], pcLinks: [0, 1, 2, 3, 4, 5] },
    8: { speaker: 'Jasper', text: ['Not Fisher. He brought us apples. There was one for each of us.'],
      actions: [express(CharModel.JASPER, 'frown')], npcLinks: [9] },
    9: { text: ["The blood on my armour was my own. He thought it was Fisher's, and tried to wipe it off with his glove."],
      npcLinks: [7] },
    7: { speaker: 'Sir Brash', text: ["Leave it, girl. You don't have to explain yourself to those two."],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.JASPER, 'grieve')], npcLinks: [12] },
    12: { speaker: 'Sir Brash',
      text: ['Come on. And you, boy, leave his eyes alone! The old man always liked to be on watch.'], npcLinks: [11] },
    10: { speaker: 'Jasper', text: ['Not Fisher. He brought us apples. There was one for each of us.'],
      actions: [express(CharModel.JASPER, 'frown')], npcLinks: [7] },
    13: { speaker: 'Sir Brash', text: ['You ungrateful little beast. I should have let him keep you.'],
      npcLinks: [14] },
    14: { speaker: 'Jasper', text: ['...'], npcLinks: [16] },
    16: { speaker: 'Tunes',
      text: ['Tunes has seen nothing, sir. Jasper has seen nothing either. The soldiers are loyal.'],
      charImage: [[CharModel.TUNES, 'LF']],
      actions: [express(CharModel.BRASH, 'frown'), express(CharModel.TUNES, 'smile')], npcLinks: [15] },
    15: { speaker: 'Sir Brash',
      text: ['Then march. Get up, boy, and leave his eyes alone! The old man always liked to be on watch.'],
      npcLinks: [11] },
    2: { text: ['...'], bckImage: Bg.SWAMP_GREEN_FISH_DIZZY, music: Music.LONE_HARVEST, npcLinks: [3] },
  },

  pc: {
    0: { text: 'He attacked me, Jasper. With his apple knife.', conditions: ['G FisherAttack > 0'], npcLink: 8 },
    1: { text: 'He called me child, and he cut me open.', conditions: ['G FisherAttack > 0'], npcLink: 8 },
    2: { text: "He tried to drag me off. I didn't want to go.", conditions: ['G FisherAttack == 0'], npcLink: 10 },
    3: { text: 'Sir Brash murdered him! Fisher never touched me!', conditions: ['G FisherAttack > 0'],
      actions: ['G BraObedi --', 'G evil ++'], npcLink: 13 },
    4: { text: 'He was on his knees, and Brash cut him down.', conditions: ['G FisherAttack == 0'],
      actions: ['G BraObedi --'], npcLink: 13 },
    5: { text: '...', npcLink: 14 },
  },
});
