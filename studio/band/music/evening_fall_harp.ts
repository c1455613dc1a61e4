import { play } from '../score/play';
import type { Score } from '../score/score';

// Nightfall, for travellers who count the day's harm and find that they are still here. The harp counts aloud, a step lower each time,
// and each time there is one less to count: four, three, two, one. Then it turns and climbs, and on the highest count the sixth step is
// a major one: for that bar the day was good. The clarinet is somebody on the far bank who is awake, too, and knows the numbers. The
// first time the counting ends in minor, the second time at home.

export const score: Score = {
  title: 'Evening Fall',
  key: 'Am',
  meter: '4/4',
  tempo: 70,
  room: 'hall',
  form: [
    {
      loud: 'mp mf',
      chords: 'Am/C | G/B | Am | Em/G | F/A | G/B | Am/C | Dm | Em | D/F# | G | C/E | F | C/E | Dm/F Em | Am',
      harp: `e2 e2 e3 c | d2 d2 d4 | c4 c4 | B6 z G | c2 c2 c A c e | d2 d2 d B d f | e2 c e a4 | f4 d2 a2 | g4 e2 b2 | d'2 d'2 d'3 a | b3 a g4 | e3 g c'4 | a2 a2 a3 f | e4 c2 A2 | d3 c B4 | A6 z2 & ~G, 0 . . . 23 . . . | 0 . . . 23 . 2 . | 0 . 2 . 3 . 2 . | 0 . 2 3 . 2 3 . | 0 . 23 . . . 23 . | 0 . 23 . . . 23 . | 0 . 2 3 . . 2 . | 0 . 2 3 . . 2 . | 0 . 2 3 0 . 2 3 | 0 2 3 4 3 2 3 4 | 0 . 2 3 . 2 . . | 0 . 2 . 3 . 2 . | 0 . . 23 . . 23 . | 0 . 2 . 3 . . . | 0 . . 2 . . 3 . | 0 . 2 3 . 2 . .`,
      clarinet: `${'z8 | '.repeat(4)}C6 z2 | D6 z2 | E4 A4 | F6 z2 | ${'z8 | '.repeat(4)}A2 A2 A4 | G4 E4 | F4 E4 | z4 E2 A2`,
      tune: 'harp',
    },
    // Over there nobody counts. Three strokes of the oars to a bar, one of them short, and the lights are seen from the water.
    {
      loud: 'mp',
      chords: 'F/C | C | Dm7/C | Am/C | F/A | G/B | C | G/B',
      clarinet: "c3 f3 e2 | e3 c3 G2 | A3 d3 f2 | a2 e4 c2 | f3 g a4 | b3 g3 d2 | e2 g4 c'2 | b3 g3 d2",
      harp: "z8 | z5 g g g | z8 | z2 c'2 c'2 c'2 | z8 | z8 | z8 | z4 d'2 d'2 & ~G, 0 . . 2 . . 3 . | 0 . . 2 . . . . | 0 . . 2 . . 3 . | 0 . . 2 . 3 . . | 0 . . 2 3 . 2 . | 0 . . 2 3 . . . | 0 . . 2 3 . 2 3 | 0 . 2 . 3 . 2 3",
      tune: 'clarinet',
    },
    // Both banks count, and each waits until the other has said its number.
    {
      loud: 'mf',
      chords: 'Am/C | G/B | Am | Em/G | F | C/E | Dm7 | Em7',
      harp: 'e2 e2 e4 | d2 d4 B2 | c4 A4 | B2 d2 g2 b2 | a2 a2 a4 | g2 g4 e2 | f2 e2 d2 a2 | g4 b4 & ~G, 0 . . 2 . . 3 . | 0 . . 2 . . 3 . | 0 . 2 . 3 . 2 . | 0 . 2 . 3 . 2 3 | 0 . . 2 . 3 . 2 | 0 . . 2 . 3 . 2 | 0 . 2 . 3 . 2 . | 0 . 2 3 . 2 3 .',
      clarinet: 'C4 z E A c | D4 z2 G B | C6 C2 | B,6 z2 | F4 z A A A | G4 z2 G G | A6 F2 | G6 z2',
      tune: 'harp',
    },
    // They count together, and a third one is awake: the cello, which climbs from the first number on.
    {
      loud: 'mp mf',
      chords: 'Am | G/B | Am/C | G/D | Am/E | Dm/F | Am/C | Dm | Em | D/F# | G | C/E | F/A | C/G | G7 | C',
      clarinet:
        "e2 e2 e2 d c | d2 d2 d4 | c4 c4 | B6 z G | c2 c2 c A c e | f2 f2 f d f a | a2 e a c'4 | a4 f2 a2 | g4 e2 b2 | d'2 d'2 d'3 a | b3 a g4 | c'4 e'3 d' | c'2 c'2 c'3 a | g4 e2 c2 | d2 d2 d4 | c6 z2",
      cello:
        'A,6 E2 | B,6 D2 | C6 E2 | D6 B,2 | E6 C2 | F6 A2 | C4 E4 | D4 F4 | E4 G4 | ^F6 A2 | G4 B4 | E4 G2 c2 | A6 F2 | G6 E2 | F4 G4 | E4 G4',
      harp: '~C . . . . 12 . . . | . . . . 12 . . . | . . 1 . 2 . 1 . | . . 1 2 3 . . . | . . 1 2 . . 1 2 | . . 1 2 . . 1 2 | . 1 2 3 . 1 2 3 | . 1 2 3 . 1 2 3 | . 1 2 3 . 1 2 3 | . 1 2 3 4 3 2 1 | . 1 2 3 4 . . . | . 1 2 3 4 3 2 1 | . . 12 . . . 12 . | . . 12 . . . 12 . | . . 1 2 3 . . . | . 1 2 3 4 . . .',
      tune: 'clarinet',
    },
    // The good bar once more, and under the same figure, a half tone darker, it is night.
    {
      loud: 'mp p',
      chords: 'Am | D/A | F/A | G',
      clarinet: 'c6 E2 | ^F3 E D2 A2 | F3 E C2 A,2 | G,2 B,2 D2 z2',
      cello: 'A4 E4 | A4 ^F4 | A4 F4 | G6 z2',
      harp: '~C . . 1 2 . . 1 2 | . . 1 2 . . 1 2 | . . . 1 . . 2 . | . . . 1 . . . .',
      tune: 'clarinet',
    },
  ],
};

export default play(score);
