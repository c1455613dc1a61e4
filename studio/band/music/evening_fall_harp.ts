import { play } from '../score/play';
import type { Score } from '../score/score';

// Nightfall, for travellers who count the day's harm and find that they are still here. The harp counts aloud, one, two, three, each
// time a step lower, and the bass goes down with the sun. Then both turn and climb, and on the highest count the sixth step is a
// major one: for that bar the day was good. The bass falls back from there; only the second time it arrives. The clarinet is somebody
// on the far bank who is awake, too, and knows the numbers.

const sinking = 'e2 e2 e3 c | d2 d2 d3 B | c2 c2 c3 A';

export const score: Score = {
  title: 'Evening Fall',
  key: 'Am',
  meter: '4/4',
  tempo: 70,
  room: 'hall',
  form: [
    // Going down, a number is lost each time. Over there somebody says it.
    {
      loud: 'mf',
      chords:
        'Am/C | G/B | Am | Em/G | F/A | G/B | Am/C | Dm | Em | D/F# | G | C/E | F | C/E | Dm | Am/C | G/B | F/A | G | C',
      harp: `${sinking} | B4 z2 G B | c2 c2 c A c e | d2 d2 d B d f | e2 c e a2 e2 | f3 e d2 a2 | g3 f e2 b2 | d'2 d'2 d'3 a | b3 a g2 d2 | e2 g2 c2 z2 | z2 a2 a3 f | z2 g2 g3 e | z4 f3 d | e2 c2 A2 E2 | z2 d2 B2 G2 | A3 c f2 e2 | d3 c B2 d2 | e4 z4 & ~G, 0 . . . 23 . . . | 0 . . . 23 . . . | 0 . . . 2 . 3 . | 0 . 2 . 3 . . . | 0 . 23 . . . 23 . | 0 . 23 . . . 23 . | 0 . 2 3 . . 2 . | 0 . 2 3 . . 2 . | 0 . 2 3 0 . 2 3 | 0 2 3 4 3 2 3 4 | 0 . 2 3 . 2 . . | 0 . . . 2 . 3 . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . 23 . . . | 0 . . . . . . . | 0 . 23 . . . 23 . | 0 . 2 . 3 . 2 . | 0 . 2 3 4 . . .`,
      clarinet:
        'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | A2 z6 | G2 z6 | F2 F2 z4 | z8 | z8 | z8 | z8 | z4 G2 A2',
      tune: 'harp',
    },
    // Over there nobody counts. Three strokes of the oars to a bar, one of them short, and the lights are seen from the water.
    {
      loud: 'p',
      chords: 'F | C/E | Dm7 | Am | F/A | G/B | C | F/C | Dm/F | Em/G | F/A | G/B',
      clarinet:
        "c3 f3 e2 | e3 c3 z2 | A3 d3 f2 | a3 e3 c2 | f3 g a2 g2 | b3 a g2 z2 | e3 g3 c'2 | a4 z2 e2 | f3 d3 A2 | B3 e3 g2 | a3 g f2 c2 | d4 z4",
      harp: "z8 | z5 g g g | z8 | z8 | z8 | z8 | z8 | z4 c' c' c' z | z8 | z8 | z8 | z2 d'2 d'2 b2 & ~G, 0 . . 2 . . 3 . | 0 . . 2 . . . . | 0 . . 2 . . 3 . | 0 . . 2 . 3 . . | 0 . . 2 3 . 2 . | 0 . . 2 3 . . . | 0 . . 2 3 . 2 3 | 0 . . 2 . . . . | 0 . . 2 . . 3 . | 0 . . 2 . . 3 . | 0 . . 3 . . 2 . | 0 . . 2 . . . .",
      tune: 'clarinet',
    },
    // One number from this bank, one from the other.
    {
      loud: 'mf',
      chords: 'Am/C | G/B | Am | Em/G | F | C/E | Dm7 | Em7',
      harp: 'e2 z2 e3 c | d2 z2 d3 B | c2 z2 c2 A2 | B2 G2 E2 z2 | z2 a2 z2 f2 | z2 g2 z2 e2 | f3 e d2 A2 | B2 d2 g2 z2 & ~G, 0 . . . . . 2 . | 0 . . . . . 2 . | 0 . . . 2 . 3 . | 0 . . . . . 2 3 | 0 . . . . . . .  | 0 . . . . . . . | 0 . 2 . 3 . . . | 0 . . . 2 . . .',
      clarinet: 'z2 E3 z3 | z2 D3 z3 | z2 C3 z3 | z8 | A2 z2 A2 z2 | G2 z2 G2 z2 | z8 | z8',
      tune: 'harp',
    },
    // They count together, and a third one is awake: the cello, which climbs from the first number on, a whole octave.
    {
      loud: 'pp p',
      chords: 'Am | G/B | Am/C | G/D | Em | F | D/F# | G',
      clarinet: `${sinking} | B2 d2 g2 z2 | g3 f e2 b2 | a2 a2 a f a c' | d'2 d'2 d'3 a | b2 d' b g2 z2`,
      cello: 'A,6 E2 | B,6 D2 | C6 E2 | D6 B,2 | E6 G2 | F6 A2 | ^F6 A2 | G6 B2',
      harp: 'z8 | z8 | z8 | z6 b2 | z8 | z8 | z8 | z6 b2 & ~C . . . . 12 . . . | . . . . 12 . . . | . . 1 . 2 . 1 . | . . 1 2 3 . . . | . . 1 2 . . 1 2 | . . 1 2 . . 1 2 | . 1 2 3 4 3 2 1 | . 1 2 3 4 . . .',
      tune: 'clarinet',
    },
    // It has arrived. The good bar once more, and under the same figure, a half tone darker, it is night.
    {
      loud: 'p pp',
      chords: 'Am | D/A | F/A | G',
      clarinet: 'c3 B A2 E2 | ^F3 E D2 A2 | F3 E C2 A,2 | G,2 B,2 D2 z2',
      cello: 'A4 E4 | A4 ^F4 | A4 F4 | G6 z2',
      harp: '~C . . 1 2 . . 1 2 | . . 1 2 . . 1 2 | . . . 1 . . 2 . | . . . 1 . 2 . .',
      tune: 'clarinet',
    },
  ],
};

export default play(score);
