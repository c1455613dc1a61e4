import { play } from '../score/play';
import type { Score } from '../score/score';

// Rivera enters. A gavotte like clockwork, each key falling into the next, played on the rims of glasses: perfect manners, and
// nothing warm anywhere. In its second bar it drops through the ice, a whole seventh, and goes on as if that were a step. When
// the clock stops, only that drop is left.

const gavotte =
  "c'3 b a2 c'2 | f'4 ^g2 b2 | a2 e2 a b c' d' | e'6 .e'2 | f2 a2 d'4 | b c' b a g2 e'2 | d'3 c' b2 ^g2 | a4";
const chords = 'Am | G#dim7 | Am | E | F Dm | G C/E | Dm/F E7 | Am';
const clockwork = '~E, 0 . 2 . 1 . 2 . | 0 . 2 . 1 2 . . | 0 . 2 . 1 . 2 . | 0 . 2 . . . 1 2';

export const score: Score = {
  title: 'Ice Demon',
  key: 'Am',
  meter: '4/4',
  tempo: 100,
  room: 'hall',
  form: [
    { loud: 'mp', chords: 'Am | E7/B', glasses: 'z8 | z4 .a2 .b2', lute: clockwork, bells: 'a8 | ^g4 z4' },
    { loud: 'mp', chords, glasses: `${gavotte} z4`, lute: clockwork },
    // The clock has stopped. She turns her head.
    {
      loud: 'p',
      pace: 0.92,
      chords: 'Dm/F | G#dim7 | Dm/F | E',
      glasses: "f'8 | ^g6 z2 | f'4 d'4 | b6 z2",
      cello: 'z4 d2 A2 | B8 | z4 f2 d2 | e4 ^g2 b2',
      bells: 'z8 | z8 | z8 | z4 e4',
    },
    // The guest speaks, and the glasses tick.
    {
      loud: 'mp mf',
      chords: 'C G/B | Am Em/G | F | Dm G | C/E Am | Dm/F | Bdim/D E7/G# | E',
      cello: "c'3 d' b2 g2 | a2 c'2 b4 | a6 z2 | f2 a2 d'3 b | c'2 g2 e'3 c' | d'2 a2 f2 a2 | b4 e2 d'2 | b6 z2",
      glasses: "z4 .g'2 .g'2 | z8 | z2 .c'2 .f'2 .c'2 | z8 | z8 | z2 .f'2 .f'2 z2 | z8 | z2 .b2 .e'2 .b2",
      lute: '~E, 0 . . 2 1 . . 2 | 0 . . . 1 . 2 .',
      tune: 'cello',
    },
    // The same once more in small change.
    {
      loud: 'mf',
      chords,
      mandolin:
        "c' b a b c'2 .a2 | f'4 ^g2 b2 | a e a b c' b c' d' | e'6 .e'2 | f a c' a d'2 .a2 | b2 .g2 e'4 | d' a f a b ^g e ^g | a4 z4",
      cello: 'A4 c4 | d4 B4 | c4 A4 | B6 z2 | A4 F4 | G4 E4 | F4 D4 | C8',
      lute: '~E, 0 . . . 1 . . . | 0 . . . 1 . 2 .',
      tune: 'mandolin',
    },
    // What she danced to as a child. The floor goes before the tune does.
    {
      loud: 'p',
      chords: 'C | F/C | C | G/C',
      glasses: "e'2 f' e' d'2 c'2 | c'4 a4 | g2 a b c'2 e'2 | d'6 z2",
      cello: 'G8 | A8 | G8 | G6 z2',
      bass: 'C4 C4 | C4 C4 | C4 C4 | C4 C4',
    },
    {
      loud: 'p pp',
      chords: 'C Bdim | E7/B',
      glasses: "e'2 f' e' d'2 b2 | ^g6 z2",
      cello: 'G4 F4 | E6 z2',
      bass: 'C4 B,4 | B,8',
    },
    // The wheels take hold again, each a tooth too high.
    {
      loud: 'mp f',
      chords: 'Dm | C#dim7 | Am | G#dim7 | C/E | F | Bb/D | E7',
      glasses:
        "f3 e d2 f2 | _b4 ^c2 e2 | c'3 b a2 c'2 | f'4 ^g2 b2 | c'2 e'2 g'4 | f'3 c' a2 f2 | _b2 d'2 f'2 _b2 | ^g4 d'2 b2",
      mandolin: '~G . 2 . 1 . 2 . 1',
      cello: 'A8 | G8 | A4 c4 | B6 z2 | G4 c4 | A8 | F8 | E6 z2',
      bass: '~ 0 . . . 0 . . .',
    },
    {
      loud: 'mp',
      chords: 'Am | G#dim7 | Am | E | F Bb | F/A C/E | Dm/F E7 | Am',
      glasses:
        "c'3 b a2 c'2 | f'4 ^g2 b2 | a2 e2 a b c' d' | e'6 .e'2 | f2 a2 _b2 d'2 | c' _b a _b g2 e'2 | d'3 c' b2 ^g2 | a4 z4",
      cello: 'E4 A4 | B8 | c4 A4 | ^G4 B4 | c4 f4 | f4 e4 | A4 B4 | c8',
      lute: clockwork,
    },
    {
      loud: 'mp p',
      chords: 'Dm/F | G#dim7 | Am/C | E7',
      glasses: "f'8 | ^g4 b2 d'2 | e'4 c'4 | b2 ^g2 e4",
      lute: clockwork,
      cello: 'A8 | B8 | A4 e4 | d4 z4',
    },
  ],
};

export default play(score);
