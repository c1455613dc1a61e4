/*
 * Builds the basement scene as a graph: npc steps lead to other steps or to replies, and pc
 * replies lead back to a step. Step 2 is a hub for exploring that passes to step 6 once the
 * surroundings are done. The talk with Ari then branches over the sheet and meets again at 16, the
 * branches differing in the flags they leave behind. "L snatch" is read at 12, so a snatched sheet
 * is not handed over at 17. At 33, two tested links to 31 act as an "or", with 32 as the fallback:
 * snatching raises "G evil", so from 0 it becomes 1 and 31 follows.
 */
import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import { Music } from '../../data/music';
import { explore } from '../vocab';
import { conversation, type Test } from '../words';

/**
 * Spread into the links of steps 3, 5 and 7, so that exploring ends when the barrier, shelf and
 * pot have all been visited. Step 2 sends a spot whose value is 1 to its description, which sets
 * it to 2 so that it isn't told again; the shelf needs two steps, and 4 leaves that to 7. With
 * barrier 2, shelf 2 and pot 0 the pot test fails and the bare 2 leads back to the hub; after step
 * 5 sets the pot to 2, the link to 6 holds. The constant must stay above the conversation, which
 * reads it while the module loads.
 */
const sawEverything: Test[] = ['L exploreBarrier > 0', 'L exploreShelf > 0', 'L explorePot > 0'];

/** Orchid's basement: one recipe, two rivals. */
export const c1_040 = conversation({
  npc: {
    // Down the stairs
    0: { text: ['I counted the steps on the way down, in case I had to be quick on the way up.'],
      npcLinks: [1] },
    1: { text: ['...'], bckImage: Bg.ORC_BAS_POTS_FB, music: Music.FROST_WALTZ, npcLinks: [2] },
    2: { text: [], actions: [explore('basement-pots')],
      npcLinks: [[3, 'L exploreBarrier == 1'], [4, 'L exploreShelf == 1'], [5, 'L explorePot == 1'], 6] },
    3: { text: ['The only way on was barred by light, and the light hummed like something alive.'],
      voice: 'effect/magic_barrier.ogg', actions: ['L exploreBarrier = 2'], npcLinks: [[6, ...sawEverything], 2] },
    4: { text: ['Roots, powders, things with too many feet, all in jars, and all labelled in the same small hand.'],
      npcLinks: [7] },
    7: {
      text: ['Between them stood books on alchemy. In the margins the same hand had written: No. No. No. Perhaps.'],
      actions: ['L exploreShelf = 2'], npcLinks: [[6, ...sawEverything], 2] },
    5: {
      text: ['There were pots, all of them scrubbed, and the largest would have held me.'],
      actions: ['L explorePot = 2'],
      npcLinks: [[6, ...sawEverything], 2] },

    // The recipe
    6: { text: ["Ari didn't look round. She went straight to one of the shelves and picked up a sheet of paper."],
      charImage: [[CharModel.ARI_HOOD, 'R']], pcLinks: [0, 1, 2] },
    8: { text: ['I got as far as <em>bad meat</em>. Then Ari turned the sheet away.'],
      pcLinks: [3, 4, 5] },
    9: { speaker: 'Ari', voice: 'voice/ari_040_01.ogg', text: ['No. I only want to finish it first. You are not a threat.'],
      npcLinks: [10] },
    10: { speaker: 'Ari', voice: 'voice/ari_040_02.ogg',
      text: ['A recipe. An antidote to bad meat. Orchid must sell a dozen bottles a day.'], npcLinks: [11] },
    11: { speaker: 'Ari',
      text: ['And it says here that the light over there lets nobody through without a full bottle.'],
      charImage: [[CharModel.ARI_HOOD, 'R']], pcLinks: [6, 7, 3] },
    15: { speaker: 'Ari', text: ['Do not waste your time on it. You would do better to keep away from this house.'],
      pcLinks: [8, 9, 10] },
    13: { speaker: 'Ari', voice: 'voice/ari_040_03.ogg', text: ['That was in my hand!'], npcLinks: [14] },
    14: { speaker: 'Ari', text: ['Keep it. I know it by heart. But the light will not read it. It wants a full bottle.'], npcLinks: [12] },
    12: { speaker: 'Ari', text: ['Try it, then. You will not get far.'], npcLinks: [[16, 'L snatch > 0'], 17] },
    18: { speaker: 'Ari', text: ['Think what you like of me. You will not get far.'], npcLinks: [17] },
    17: { text: ['Then she handed me the sheet all the same.'], npcLinks: [16] },
    16: {
      text: ['Wormwood, charcoal, marsh honey. Mother had made supper out of less.'],
      charImage: [[CharModel.NONE, 'ALL']], actions: ['L SawRecipe = 1'], npcLinks: [20] },

    // Ari's bottle
    20: { text: ['Ari was at the shelves already. She took down one jar after another, and never read a label.'], npcLinks: [19] },
    19: { text: ['I hadn\'t even lit my fire when she put the cork in her bottle. The stuff inside was brown, and it glowed.'],
      voice: 'effect/magic_cauldron.ogg', pcLinks: [11, 12, 13] },
    24: { text: ['She was nearly at the light when she turned round to me once more.'], npcLinks: [22] },
    23: { speaker: 'Ari', text: ['I am, though. Please do not make me fight you.'],
      charImage: [[CharModel.ARI_HOOD, 'CB']], npcLinks: [22] },
    21: { text: ['She shrugged. I had seen people take longer over an egg.'],
      charImage: [[CharModel.ARI_HOOD, 'CB']], npcLinks: [22] },
    22: { speaker: 'Ari', voice: 'voice/ari_040_04.ogg',
      text: ['I am doing you a favour. If all goes well, you will never find out what it was.'],
      charImage: [[CharModel.ARI_HOOD, 'CB']], pcLinks: [14, 15, 16] },
    26: { text: ['She opened her mouth and closed it again.'],
      npcLinks: [27] },
    27: { text: ['She held up her bottle, and the light let her through. Behind her it was a wall again.'],
      charImage: [[CharModel.NONE, 'ALL']], voice: 'effect/magic_transition.ogg', npcLinks: [25] },
    25: { text: ['...'], npcLinks: [30] },

    // Bright's bottle
    30: { text: ['That left me and a pot. The one thing I knew how to make in a pot was soup.'],
      voice: 'effect/magic_cauldron.ogg', npcLinks: [[28, 'L SawRecipe == 0'], 29] },
    28: { text: ["Ari had left the recipe behind. It was hard enough with it, but at least she hadn't torn it up."],
      npcLinks: [29] },
    29: { text: ['Orchid needed somebody to sell potions. So why did I have to brew one?'],
      npcLinks: [35] },
    35: { text: ['For Ari this was just one afternoon. My parents were eating the last of the barley.'], npcLinks: [34] },
    34: { text: ['<em>I should never have got my hopes up,</em> I told the pot.'], npcLinks: [33] },
    33: { text: ['The first brew burnt. The second I spilt. The third really was soup.'],
      voice: 'effect/magic_cauldron.ogg',
      npcLinks: [[31, 'G C1LeaveFamilyBehind > 0'], [31, 'G evil > 0'], 32] },
    31: { text: ['Ari was far ahead of me by then. I saw myself at forty, in the same lane, in the same dress.'],
      npcLinks: [36] },
    32: { text: ['Ari was far ahead of me by then. At supper Mother would tell us again that she wasn\'t hungry.'],
      npcLinks: [36] },
    36: {
      text: ['The fourth brew was brown and glowed, more or less like hers. I put the cork in with both hands.'], npcLinks: [38] },
    38: {
      text: ['The light was humming. I held the bottle out in front of me and walked up to it, and the humming stopped.'],
      npcLinks: [37] },
  },

  pc: {
    // What has she found?
    0: { text: '<em>[Hurry over and read along.]</em>', npcLink: 8 },
    1: { text: 'What have you got there that I haven\'t?', npcLink: 10 },
    2: { text: '...', npcLink: 10 },
    3: { text: '<em>[Snatch the sheet out of her hands.]</em>',
      actions: ['G evil ++', 'G nice --', 'L snatch = 1', 'G C1HostileToAri ++'], npcLink: 13 },
    4: { text: 'Would you read it to me?', actions: ['G nice ++'], npcLink: 10 },
    5: { text: 'Let me guess: only rich girls may read it.', actions: ['G nice --'], npcLink: 9 },

    // An antidote
    6: { text: "May I have it when you've finished?", npcLink: 15 },
    7: { text: 'I can cook. How hard can it be?', npcLink: 15 },

    // Keep away from this house
    8: { text: "Thank you, but they're waiting for me to win.", actions: ['G nice ++'], npcLink: 12 },
    9: { text: "No wonder you came alone. Who'd walk with you?", actions: ['G rude ++', 'G C1HostileToAri ++'],
      npcLink: 18 },
    10: { text: '...', npcLink: 18 },

    // Done already
    11: { text: '<em>[Run and find my own ingredients.]</em>', npcLink: 24 },
    12: { text: "You're not leaving with that bottle!", npcLink: 23 },
    13: { text: "Already? I've only got a spoon!", npcLink: 21 },

    // A favour
    14: { text: 'With favours like that, have you any friends left?', actions: ['G nice --', 'G C1HostileToAri ++'],
      npcLink: 26 },
    15: { text: "Tell that to my parents. They're starving.", npcLink: 26 },
    16: { text: '...', npcLink: 26 },
  },
});
