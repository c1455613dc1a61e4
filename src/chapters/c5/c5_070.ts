import { CharModel } from '../../data/char_model';
import { Music } from '../../data/music';
import { express } from '../vocab';
import { conversation } from '../words';

/** A quill without a hand takes everything down, and leaves out what pleases her. */
export const c5_070 = conversation({
  npc: {
    0: { speaker: 'Apparition', voice: 'voice/syke_070_01.ogg',
      text: ['Your names, if you please, and slowly. There are two of us, and I am the one who writes. Or I must do you some harm.'],
      charImage: [[CharModel.SYKE, 'R'], [CharModel.ARI, 'L']], music: Music.INNER_SANCTUM,
      actions: [express(CharModel.ARI, 'surprise')], pcLinks: [0, 1, 2, 3] },
    1: { speaker: 'Apparition', text: ['The Master went out a moment ago, by the other tunnel. He was taller.'],
      npcLinks: [2] },
    2: { speaker: 'Apparition', voice: 'voice/syke_070_02.ogg',
      text: ['I shall write: intruders. There is a line here for the purpose. Have you come to spite the Master?'],
      pcLinks: [4, 5, 6, 7] },
    8: { speaker: 'Apparition', text: ['Then I ought to call him.'], npcLinks: [9] },
    9: { speaker: 'Apparition', text: ['I ought to have called him by now. I find that I would rather not.'],
      npcLinks: [7] },
    7: { speaker: 'Ari', voice: 'voice/ari_070_01.ogg', text: ['Forgive me, but are you a witch from ancient times?'],
      npcLinks: [15] },
    15: { speaker: 'Apparition', voice: 'voice/syke_070_03.ogg', text: ['I am not old. I was murdered.'],
      npcLinks: [14] },
    10: { speaker: 'Apparition', text: ["That is not true. Living guests of the Master's wear chains."],
      npcLinks: [11] },
    11: { speaker: 'Apparition', text: ['And I was not supposed to tell you that. I shall leave it out.'],
      npcLinks: [7] },
    12: { speaker: 'Apparition', text: ['That pleases me a little. I shall write that you said nothing.'],
      npcLinks: [7] },
    13: { speaker: 'Apparition',
      text: ['What is this? It is joy. I had not expected to have any left. I shall write that you said nothing.'],
      npcLinks: [7] },
    3: { speaker: 'Apparition',
      text: ['That will have been Rynn. Did she let you pass? She forgets what she is there for.'], npcLinks: [2] },
    4: { speaker: 'Apparition', text: ['Bright. So that is what you look like.'], npcLinks: [5] },
    5: { speaker: 'Apparition',
      text: ['The Master carried your heart through this room. He told it that you were his enemy, and that you despised him.'],
      npcLinks: [2] },
    6: { speaker: 'Apparition',
      text: ['I need none. I can still cast a few spells. I knew a great many more before I met the Master.'],
      npcLinks: [2] },
  },

  pc: {
    0: { text: 'How dare you? I <em>am</em> your Master!', conditions: ['G DisabledAmu == 0'], npcLink: 1 },
    1: { text: "We've already met one like you.", npcLink: 3 },
    2: { text: "I'm the Master's pet. And this is Ari.", npcLink: 4 },
    3: { text: "What could you do to us? You haven't any arms.", npcLink: 6 },
    4: { text: 'No. I want to make peace with him.', actions: ['G nice ++'], npcLink: 8 },
    5: { text: "No. We're here on his orders.", actions: ['G nice ++'], npcLink: 10 },
    6: { text: 'Well... yes.', npcLink: 12 },
    7: { text: "I'd rather kill him. But they say one can't. So yes.", actions: ['G RazDisrespect ++', 'G rude ++'],
      npcLink: 13 },
  },
});
