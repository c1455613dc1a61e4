import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Wonder: a library without a ceiling, a wound that closes, a kiss. The tune climbs by a lilting step, and where one expects it to
// sit down it goes on to the next branch. When it hangs at the very top the floor slips, and a chord opens that was not in the plan
// of the house (E flat, under the G). The second time, lower and by somebody else, the floor holds, and it comes down.

const climb =
  "G2 c d2 e g3 | b5 a g2 e | a3 f e f c2 z | d3 B2 d g3 | e2 g a2 e a3 | c'6 b a f | g3 e2 c e2 g | f3 d2 A d2 z | B2 d g2 a b3 | c'2 b a3 e3 | f2 a c'3 d'2 z | d'5 b g2 b | c'2 d' e'2 d' e'2 f'";

export const score: Score = {
  title: 'Soaring',
  key: 'C',
  meter: '9/8',
  tempo: 69,
  room: 'chapel',
  form: [
    {
      loud: 'mf',
      chords: 'C | G7sus4',
      harp: "C E G c e g c' e' g' | f' d' c' g f d c G2",
      viola: 'z9 | z3 F3 D3',
      tune: 'harp',
    },
    {
      loud: 'mp mf',
      chords:
        'C | Em/G | F | G | Am/C | F/A | C/E | Dm/F | G | Am | F | G | C/E | Eb | Dm7/F | G | Am7/C | F | Dm/F | G',
      flute: `${climb} | g'6 f'2 _e' | d'2 c' a3 f2 z | g3 a2 b d'3 | e'3 c'2 a e3 | f2 a g2 f c2 z | d2 f a3 f2 d | d5 z2 f g`,
      viola:
        'z9 | E6 G3 | F9 | D6 B,3 | z9 | A6 F3 | C6 E3 | D6 z3 | D9 | E6 A3 | F9 | B6 G3 | G6 c3 | _B9 | A6 F3 | B6 D3 | z9 | C6 F3 | A,6 D3 | D9',
      cello:
        'C6 C3 | G,6 B,3 | F,6 F,3 | G,6 B,3 | C6 B,3 | A,6 F,3 | E,6 C,3 | F,6 A,3 | G,6 B,3 | A,6 G,3 | F,6 A,3 | G,6 B,3 | E6 C3 | _E9 | F6 D3 | G6 D3 | C6 E3 | F6 C3 | F,6 A,3 | G,6 B,3',
      harp: '~G, 0 . . 2 . 3 . . . | . . . 2 . . 3 . . | 0 . . . . 2 . . . | 0 . 2 3 . 4 . . . | . . . 2 . . . . . | 0 . . 2 . 3 4 . . | . . . . . 2 . . 3',
      tune: 'flute',
    },
    // Two people, close. One of them has a great deal to say, in half sentences; the other knows the answer before the question is
    // over.
    {
      loud: 'mf',
      bow: 6,
      pace: 1.04,
      chords: 'F | C/E | Dm | Am/C | F | G | Em | Am/C | F | G/F | C/E | G',
      viola:
        "a2 a g2 a c3 | g5 z4 | f2 f e2 f A3 | e2 f e c3 z2 | a2 a g2 a c'3 | b2 d b2 g d3 | e f g b3 a2 g | a5 z4 | c'3 a f a c'3 | b2 b a2 g d2 g | e2 g c'3 g2 e | d5 z4",
      flute:
        "z9 | z6 g'2 e' | d'3 z6 | z4 e' d' c'2 a | z9 | z9 | z8 e' | c'2 e' a'3 z3 | z9 | z9 | z5 e' g'2 e' | d'3 b g3 z2",
      cello: '~ 0 . 0 | 0 . . | 0 . 0 | 0',
      harp: '~G, . . . 12 . . 3 . . | . . . 1 . 2 3 . . | . . . 12 . . 3 . 2 | . . . 2 . . . . .',
      tune: 'viola',
    },
    // One stands still and listens how high it is. The chord that was not in the plan opens again, by itself.
    {
      loud: 'mf',
      pace: 0.95,
      chords: 'C | C/E | Am7 | Fmaj7 | Dm7 | G7sus4 | C/E | Eb',
      harp: "C E G c e g c' e' g' | E, G, c e3 c'3 | A, E G c e g a c' e' | F, C A c3 a3 | D A d' c' a f3 d | G, F c d3 c'3 | E G c e g c' e' g' c'' | _E _B _e g _b _e' g'3",
      bells: 'z9 | z6 g3 | z9 | z6 e3 | z9 | z6 g3 | z9 | z9',
      viola: 'z9 | z3 G6 | E9 | C9 | F9 | D6 F3 | G9 | G9',
      tune: 'harp',
    },
    // The one who has listened has it now, and the flute says what it saw up there.
    {
      loud: 'mf f',
      chords:
        'C/E | Em/G | F/A | G/B | Am/C | F/A | C/E | Dm/F | G | Am | F | G/B | C/E | C/G | F/A | Dm/F | Am/C | F | Dm7 . G7 | C',
      viola: lower(
        `${climb} | g'4 f'2 e' d' c' | a3 c'2 a f3 | d5 z4 | e2 g a2 b c'3 | a3 g f e c3 | d2 f a3 B2 d | c5 z4`,
      ),
      flute:
        "z9 | z3 e'2 d' b3 | z9 | z3 b c' d' g'3 | e'5 z4 | z3 f'3 d'2 c' | e'3 c'3 z3 | z3 a2 c' d'3 | z9 | z3 c'2 d' e'3 | c'5 z4 | z3 b d' g' z3 | z9 | e'6 z3 | z3 a2 c' f'3 | f'3 d'2 c' a3 | z9 | z6 c'2 e' | f'6 d'3 | e'2 d' c'3 z3",
      cello:
        'E6 C3 | G,6 B,3 | A,9 | B,6 G,3 | C6 E3 | A,6 F,3 | E,6 C,3 | F,6 A,3 | G,6 D3 | A,6 C3 | F,6 A,3 | B,6 G,3 | E6 C3 | G6 E3 | A6 F3 | F,6 A,3 | C6 A,3 | F,6 A,3 | D6 G,3 | C6 z3',
      harp: '~C, . . 2 3 . 4 . . . | . . . 2 . 3 . . . | . . 2 3 . 2 4 . . | . . . . . . 3 . 4 | . . . 2 . 3 4 . 3 | . . 2 . . 3 . . .',
      tune: 'viola',
    },
    // What climbs can fall, and somebody is there to catch it.
    {
      loud: 'mf mp',
      chords: 'Am7 | Fmaj7 | Dm7 | G7sus4',
      flute: "g'2 e' d'2 c' a3 | e' d' c' a3 g2 e | c'2 a f3 e2 d | g5 z4",
      viola: 'C6 E3 | C6 E3 | A,6 D3 | D2 F G2 c d3',
      cello: '~ 0',
      harp: '~G, . . . 2 . 3 . . . | . . . 2 . . . . .',
      tune: 'flute',
    },
  ],
};

export default play(score);
