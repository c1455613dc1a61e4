import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { Music } from '../../data/music';
import { express } from '../vocab';
import { conversation } from '../words';

/** At the locked door, Ari listens too. */
export const c5_010 = conversation({
  npc: {
    0: { text: [], bckImage: Bg.CHAPTER_5, charImage: [[CharModel.NONE, 'ALL']], music: Music.NONE,
      actions: [express(CharModel.ARI, 'frown')], npcLinks: [1] },
    1: { text: ['Raze had been right about one thing. There was a witch behind me.'], bckImage: Bg.RIV_INFERNO_DOOR,
      charImage: [[CharModel.NONE, 'ALL']], music: Music.EARTH, npcLinks: [3] },
    3: { text: ['Ari came and laid her ear to the door, next to mine. It was only a door now.'],
      charImage: [[CharModel.ARI, 'R']], npcLinks: [2] },
    2: { speaker: 'Ari', voice: 'voice/ari_010_01.ogg',
      text: ['But he came here for you. He was so fond of you! Why would he...'], charImage: [[CharModel.ARI, 'CB']],
      pcLinks: [0, 1, 2, 3, 4] },
    4: { speaker: 'Ari',
      text: ['You will want to. But please, not yet. He has your heart, and all he needs is a needle.'],
      npcLinks: [5] },
    5: { speaker: 'Ari', voice: 'voice/ari_010_02.ogg',
      text: ['I am so sorry, Bright. I wanted to bring you to your heart, and I brought him to it.'],
      charImage: [[CharModel.ARI, 'CF']], pcLinks: [5, 6, 7, 8] },
    13: { speaker: 'Ari',
      text: ['My mistress was on one side, and he was on the other, and there was nowhere left to stand.'],
      npcLinks: [10] },
    9: { speaker: 'Ari', text: ['I have done it too. But I am not leaving you alone at this door.'], npcLinks: [10] },
    11: { speaker: 'Ari', text: ['I can read eleven scripts, Bright, and I could not even open a door.'],
      npcLinks: [10] },
    12: { speaker: 'Ari', text: ['Yes. That is what my mistress says, too.'], npcLinks: [10] },
    6: { speaker: 'Ari',
      text: ['He must have his reasons. You could ask him what they are. Only perhaps... not in those words.'],
      npcLinks: [5] },
    7: { speaker: 'Ari', text: ['He was so afraid that you would leave him. And now he has given you a reason to.'],
      npcLinks: [5] },
    8: { speaker: 'Ari',
      text: ['So would <strong>I</strong>. I know what she meant to do with it. I had to write out the fair copy.'],
      npcLinks: [5] },
  },

  pc: {
    0: { text: "He'll pay for this. I'll see to it myself.", actions: ['G evil ++', 'G RazDisrespect ++'], npcLink: 4 },
    1: { text: "What the hell's crawled up that goat's arse?", actions: ['G rude ++'], npcLink: 6 },
    2: { text: "He thinks I'd betray him. <em>Me.</em>", actions: ['G RazDisrespect -= 2'], npcLink: 7 },
    3: { text: "I'd still rather he had it than Rivera.", actions: ['G RazDisrespect --'], npcLink: 8 },
    4: { text: '...', npcLink: 5 },
    5: { text: "He fooled us both. It isn't your fault, or mine.", actions: ['G AriNice ++'], npcLink: 13 },
    6: { text: 'Every time I trust somebody, I get robbed! Every time!', actions: ['G rude ++'], npcLink: 9 },
    7: { text: 'You meant it kindly. Thank you, Ari.', actions: ['G AriNice ++', 'G nice ++'], npcLink: 11 },
    8: { text: 'Some help you were, you useless goose.', actions: ['G AriNice --', 'G rude ++'], npcLink: 12 },
  },
});
