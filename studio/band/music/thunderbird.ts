import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Home: one room, little in the larder, and everybody in it. Whatever happens later, this is the tune one hums on the way. The
// viola has it first, for that is Mother; in the middle somebody counts the coins a second time.

const home = 'c3 d e2 | g4 e2 | a2 g2 e2 | d4 G2 | c3 d e2 | a4 g2 | f2 d2 B2 | c5 z';
// The same with the year that has passed since: passing notes, and a step more here and there.
const again = 'c3 d e f | g3 a g e | a2 g f e2 | d4 G2 | c3 d e f | a3 b a g | f2 d c B2 | c6';
const chords = 'C | C/E | F | Gsus4 . G | Am | Dm7 | G7sus4 . G7 | C';
const lute = '~G,, 0 . 2 3 0 . | 0 . 3 . 2 . | 0 . 2 3 0 . | 0 2 3 4 3 2';

export const score: Score = {
  title: 'Thunderbird',
  key: 'C',
  meter: '3/4',
  tempo: 96,
  room: 'parlour',
  form: [
    {
      loud: 'p',
      chords: 'C | F/C | C | G7',
      lute: 'C2 G c e d | C2 A c f e | C2 G c e g | G,2 D G B G',
      viola: 'z6 | z6 | z6 | z4 G2',
    },
    { loud: 'mp', chords, viola: home, flute: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z4 G2', lute },
    {
      loud: 'mf',
      chords,
      flute: home,
      viola: 'E4 G2 | C4 G2 | F4 C2 | D4 B,2 | E4 C2 | F4 C2 | C4 F2 | E6',
      cello: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z4 G2',
      lute,
    },
    {
      loud: 'p',
      pace: 0.96,
      chords: 'Am | F | G | C/E | Dm | Am | Bb | G',
      cello: 'A3 B c2 | c3 B A2 | B3 c d2 | e4 z2 | f3 e d2 | e3 c A2 | _B2 c2 d2 | d4 z2',
      lute: '~G,, 0 . 2 . 3 . | 0 . 2 3 . 2',
      viola: 'z6 | z6 | z6 | z4 G2 | F6 | z6 | z6 | B6',
      tune: 'cello',
    },
    // There is less in the jar than yesterday. Nobody says so.
    {
      loud: 'p mp',
      chords: 'Am | E/G# | Gm | D/F# | F | C/E | Dm7 | G',
      viola: 'e4 c2 | e5 z | d4 _B2 | d5 z | c3 d f2 | e4 c2 | f3 e d2 | d4 z2',
      cello: 'A6 | ^G5 z | G6 | ^F6 | F6 | E6 | D6 | G6',
      lute: '~A, . . 2 . 3 . | . . 2 . . .',
      slowing: true,
    },
    {
      loud: 'mf',
      chords,
      flute: again,
      viola: 'z6 | C4 G2 | z6 | D4 B,2 | z6 | F4 C2 | z6 | E6',
      cello: 'c6 | G6 | A4 F2 | G4 B2 | A6 | F6 | G6 | c6',
      lute,
    },
    // Somebody has begun to dance with a spoon.
    {
      loud: 'mf',
      chords: 'F | C/E | Dm7 | G | F | D7/F# | G | G7',
      mandolin:
        "a2 c' a f a | g2 e g c'2 | f a d' a f d | g3 a b g | a2 c' a f a | ^f a d' a ^f d | b g d' b c' a | b2 g2 z2",
      lute: '~G,, 0 . 2 . 2 .',
      cello: 'A4 c2 | G4 c2 | F4 A2 | G4 B2 | A4 c2 | A4 c2 | B4 d2 | B6',
      viola: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z4 G2',
    },
    {
      loud: 'mp',
      chords,
      viola: home,
      cello: lower("g6 | g4 c'2 | a4 c'2 | g4 d2 | e4 a2 | f4 a2 | c'4 b2 | g6"),
      lute,
    },
    {
      loud: 'mp p',
      chords: 'F | C/E | Dm7 | G7',
      flute: "c'4 a2 | g4 e2 | f2 e2 d2 | d4 z2",
      lute,
      viola: 'F6 | E4 C2 | A,6 | B,6',
    },
  ],
};

export default play(score);
