import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Wonder: a library without a ceiling, a wound that closes, a kiss. The tune climbs an octave, then another, then a third, and
// while it hangs up there a chord opens under it that was not in the plan of the house: first a third down, at the summit a
// third up, and at the end only the one that anybody would have expected.

const flight = 'G2 c d g4- | g2 f e d4 | A2 d e a4- | a2 g f c4';

export const score: Score = {
  title: 'Soaring',
  key: 'C',
  meter: '4/4',
  tempo: 88,
  room: 'chapel',
  form: [
    {
      loud: 'mp',
      chords: 'C | G7sus4',
      harp: '~ 0 1 2 3 4 5 6 7',
      flute: 'z8 | z6 F2',
      viola: 'E8 | D8',
      tune: 'flute',
    },
    {
      loud: 'mp',
      chords: 'C | G/B | Am7 | F | C/E | Ab/C | G7/D | C',
      flute: `${flight} | c2 f g c'4- | c'6 _a2 | g3 f d2 B2 | c6 z2`,
      viola: 'z8 | z8 | z8 | z8 | z8 | _E8 | F8 | E4 G2 c2',
      harp: '~G, 0 . . . 2 3 4 5 | 0 . . . 3 . 2 . | 0 . . . 2 3 4 5 | 0 . . . 3 . 2 . | 0 . . . 2 3 4 5 | 0234 . . . . . . . | 0 . 2 . 3 . . . | 0 . 2 . 3 . 4 .',
    },
    // Two people, close, in half sentences. The flute knows the answer before the question is over.
    {
      loud: 'mp',
      chords: 'Fmaj7 | Em7 | Fmaj7 | G/B | Am | Am/G | Dm7/F | Em7/G',
      viola: 'z2 e e f2 e2 | d3 c d4 | z2 e e f2 a2 | g6 z2 | z2 c c d2 c2 | B2 A2 c2 d2 | e2 d d e2 f2 | e6 z2',
      flute: "z8 | z8 | z8 | z2 b b c'2 b2 | a6 z2 | z8 | z8 | z8",
      harp: '~G, 025 . . . 3 . . . | 0234 . . . . . . . | 025 . . . 3 . . . | 0234 . . . 3 . 2 .',
      tune: 'viola',
    },
    // Both climb, each from where the other has just arrived.
    {
      loud: 'mp mf',
      chords: 'C | F | Dm7 | G | Em7 | Am | Dm7/F | G7',
      cello: "c2 f g c'4- | c'2 _b a f4 | d2 g a d'4- | d'2 c' b g4 | e2 a b e'4- | e'2 d' c' a4 | f4 a4 | b4 g4",
      flute: "z8 | F2 _B c f4- | f2 e d c4 | G2 c d g4- | g2 f e d4 | A2 d e a4- | a2 b c' d'4 | b2 a g f2 d2",
      bass: '~ 0 . . . 0 . . .',
      harp: '~G, . 1 . 2 . 1 . 2',
      tune: 'flute',
    },
    // No time to hang in the air now: a step higher in each bar, and the bass climbs along.
    {
      loud: 'mp f',
      chords: 'C/E | Dm/F | Em/G | G7/F | C/E | E/G# | Am | F | Dm7/F | G7 | Ab | Fm/Ab',
      flute: `G2 c d g2 e2 | A2 d e a2 f2 | B2 e g b4- | b2 a g f4 | c2 f g e'4- | e'6 b2 | c'3 b a2 e2 | f2 g2 a4 | d2 g a c'4- | c'2 b a b4 | c'8- | c'4 z4`,
      viola: 'z8 | z8 | z8 | z4 F2 D2 | z8 | z8 | z8 | c4 A4 | z8 | F8 | _E8 | F6 z2',
      cello: 'c4 G4 | A4 d4 | G4 e4 | d4 B4 | e8 | ^g4 b4 | a4 e4 | f8 | f4 d4 | G8 | _A8 | _A6 z2',
      harp: '~G, 0 . . 2 . . 3 . | 0 . . 2 . 3 4 5 | 0 . . 2 . . 3 . | 0 . . 2 . 3 4 5 | 0 . 2 3 . 4 . 5 | 0234 . . . . 3 4 5 | 0 . . 4 . . 3 . | 0 . . 3 . . 2 . | 0 . . 2 . . 3 . | 0 . 2 . 3 . . . | 0234 . . . . . . . | 0 . . . 2 . . .',
      tune: 'flute',
    },
    // One stands still and listens how high it is. It is the same tune, at the speed of breathing, and this time it comes home.
    {
      loud: 'p',
      chords: 'C | C/E | Am7 | G | Am | Fmaj7 | G7sus4 G7 | C',
      flute: 'G4 c2 d2 | g8- | g6 e2 | d6 z2 | A4 d2 e2 | a8- | a4 g2 f2 | e6 z2',
      bells: "z8 | z8 | z4 c'4 | z8 | z8 | z4 e'4 | z8 | z4 c'4",
      viola: 'z8 | E8 | E8 | D8 | C8 | C8 | D8 | C6 z2',
      harp: '~G, 0 . . . . . . .',
      tune: 'flute',
    },
    // What climbs can fall: the same leap, from above, and each time somebody is there to catch it.
    {
      loud: 'mp',
      chords: 'Fmaj7 | Em7 | Dm7 | E7/G# | Am | D7/F# | F | G',
      cello: "z2 e' e' c'2 a2 | b3 a g4 | d'2 a g d4- | d2 e ^f ^g4 | e'2 b a e4- | e2 ^f a c'4 | a4 c'4 | b6 z2",
      viola: 'z8 | z4 B,2 G,2 | F,8 | B,6 E2 | C6 z2 | z4 D2 ^F2 | F6 E2 | D8',
      harp: '~G, 0 . . 2 . . 3 . | 0 . . 3 . . 2 .',
      tune: 'cello',
    },
    // Lower, by the one who has only listened so far; the last leap is left to the flute.
    {
      loud: 'mp',
      chords: 'C | G/B | Am7 | F',
      viola: flight,
      flute: 'z8 | z8 | z8 | z6 A2',
      cello: lower("z8 | z8 | c'8 | a4 f4"),
      harp: '~G, . . . . . . . . | . . . . . . . . | 0 . . . 2 3 4 5 | 0 . . . 3 . 2 .',
    },
    {
      loud: 'mp p',
      chords: 'C/E | F | Dm7 | G7',
      flute: "c'2 g e c4- | c2 f g a4 | d2 e f a4 | g4 f2 z2",
      viola: 'G,8 | A,4 C4 | A,8 | B,6 z2',
      harp: '~G, 0 . . . 2 3 4 5 | 0 . . . 3 . 2 . | 0 . 2 . 3 . . . | 0 . 2 . 3 . 4 .',
    },
  ],
};

export default play(score);
