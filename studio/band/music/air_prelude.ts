import { play } from '../score/play';
import type { Score } from '../score/score';

// A lamp in somebody else's house: drawers, a journal, a wheel of signs. Whoever reads here has company. The reader is the oboe;
// when the tune wants to rest, the voice in the amulet bows instead ("Vanishing"), and at last the oboe bows by itself. The music
// box on the shelf plays the gavotte of the lady of the house ("Ice Demon"). Whatever is found, the lamp tune goes on.

const lamp = "A4 d2 | f3 g a2 | g2 f2 e2 | f2 c'4 | _b4 a g | a2 a g f2 | g2 _b2 a g | e5 z";
// Only once does it get home, and then he bows.
const lampHome = "A4 {e}d2 | f3 g {_b}a2 | g2 f2 e2 | f2 {d'}c'4 | _b4 a g | {_b}a2 a g f2 | g2 f2 e2 | d5 z";
const chords = 'Dm | Dm/F | C/E | F/A | Bb . C7/E | F | Gm/Bb | A';
const lute =
  '~D, 0 . 2 3 . 2 | 0 . 3 . 2 . | 0 . . 2 . 3 | 0 . 2 3 . . | 0 2 3 . 2 . | 0 . . 3 . 2 | 0 . 2 . 3 . | 0 . . 2 . .';

export const score: Score = {
  title: 'Air Prelude',
  key: 'Dm',
  meter: '3/4',
  tempo: 84,
  room: 'cellar',
  form: [
    { loud: 'mp', chords: 'Dm | A7/C#', lute: 'D,2 A, D E F | ^C,2 A, E G E' },
    { loud: 'mp', chords, oboe: lamp, viola: 'z6 | z6 | z6 | z4 A2 | F4 G2 | F4 C2 | D6 | ^C5 z', lute },
    // He asks twice, and the second time the bass gives way.
    {
      loud: 'mp p',
      chords: 'Bb/A | A | Bb/D | C7/E',
      cello: 'f3 d3/2 ^c/2 d | ^c5 z | f3 d3/2 e/2 f | g5 z',
      celesta: "z6 | z2 e'2 ^c'2 | z6 | z2 e'2 c'2",
      lute: '~D, 0 . . 2 . . | 0 . . 2 . 3',
      tune: 'cello',
    },
    // One looks up, and reads on.
    {
      loud: 'mp',
      chords: 'F | Gm/Bb | C7/G | F',
      oboe: "c'3 a f2 | g a _b2 g2 | a2 g2 e2 | f3 e d2",
      viola: 'z6 | D4 D2 | E4 _B2 | A4 z2',
      lute: '~D, 0 . 23 . . . | 0 . . . 23 .',
    },
    {
      loud: 'mp mf',
      chords: 'F | Am/C | Dm | Bb | Gm7/F | C/E | Dm . E7/G# | Am',
      viola: 'c2 f3 e | e3 d c2 | A4 z2 | d2 _b3 a | g2 g a _b2 | g3 f e2 | f3 e d2 | c5 z',
      cello: 'z6 | z2 c4 | d2 f2 a2 | f4 d2- | d6 | c4 c2 | A4 ^G2 | A5 z',
      lute: '~F, 0 . 23 . 23 . | 0 . 23 . . .',
    },
    // The spring runs out before the last note. Somebody hums it.
    {
      loud: 'mp p',
      chords: 'Am | G#dim7 | Am | E | F . Dm | G . C/E | Dm/F . E7 | Bdim7',
      slowing: true,
      celesta: 'c3 {c}B A2 | f2 ^G2 {c}B2 | A B c2 d2 | e4 .e2 | F2 A2 d2 | B A G2 e2 | d3 c B2 | ^G5 z',
      lute: '~E, 0 . . 2 . . | 0 . . 2 . 3',
    },
    // The voice reads aloud now, from the same page, and the oboe turns it before he has done.
    {
      loud: 'mp',
      chords: 'Dm/A | Dm/F | C/E | F/A',
      cello: "A4 d2 | f3 g a2 | g2 f2 e2 | f2 c'4",
      viola: 'z6 | z6 | z2 G,2 C2 | C4 A,2',
      lute: '~D, 0 . 2 . . . | 0 . . . 2 .',
    },
    {
      loud: 'mp mf',
      chords: 'Bb | Dm/F | D7/F# | Gm',
      oboe: "d'3 c' _b2 | a2 a g f2 | a2 c'3 a | _b5 z",
      cello: 'd4 _B2 | F4 A2 | A4 ^F2 | G5 z',
      lute: '~D, 0 2 3 . 2 3 | 0 . 2 3 2 .',
    },
    // The wheel of signs turns in twos while the house counts three, until something behind it gives.
    {
      loud: 'mp',
      chords: 'Dm | G/B | C | F | Bdim | E7/G# | Am | F',
      oboe: "a g a f3 | g3 b a b | c' b c' g3 | a5 z | f e f d3 | ^g3 b a b | c' b a2 e2 | f5 z",
      lute: '~D, 0 . 2 . 3 . | 0 2 . 3 . 2',
      celesta: "z6 | z6 | z6 | z3 c'3 | z6 | z6 | z6 | z3 c'3",
    },
    // Somebody has turned up the lamp. It is the same tune, and the room is friendlier than one had thought.
    {
      loud: 'mp mf',
      chords: 'F | F/C | C7/E | Am | Bb . C7/E | F | Gm . C7 | Dm',
      viola: 'C4 F2 | A3 _B c2 | _B2 A2 G2 | A2 e4 | d4 c _B | c2 c _B A2 | G2 d2 c _B | A5 z',
      celesta: "z6 | z6 | z6 | z4 c'2 | z6 | z6 | z6 | z2 a2 d'2",
      lute: '~F, 0 . 2 . 4 3 | 0 . 3 . . 2',
      tune: 'viola',
    },
    // Somebody else turned that page. He bows once, and then no longer; the reader holds on to her line.
    {
      loud: 'p mf',
      chords: 'Bb/A | A | Dm | Gm | A7/E | Dm/F | E7/G# | A',
      cello: "d3 f3/2 e/2 f | e5 a | a4 f2 | _b3 a g2 | ^c'4 a2 | d'6 | e'3 d' b2 | ^c'5 z",
      oboe: 'z6 | z6 | z6 | z6 | z4 E2 | F3 G A2 | ^G4 z2 | A5 z',
      viola: 'z6 | z6 | A,6 | _B,6 | A,6 | z6 | z6 | z6',
      bass: '~ 0 . . . . . | 0 . . . 0 .',
      lute: '~D, . . . . . . | . . . . . . | . . 2 . 3 . | . . 2 . 3 . | . 2 3 . 2 3 | . 2 3 . 2 3 | . 2 3 . 2 3 | . . 2 . . .',
      tune: 'cello',
    },
    {
      loud: 'mp',
      chords: 'Dm | Dm/F | C/E | F/A | Bb . C7/E | F | Gm/Bb . A7 | Dm',
      oboe: lampHome,
      viola: 'z2 F3 E | D4 F2 | z2 G3 E | F4 A2 | F4 G2 | z2 F3 C | D4 ^C2 | F5 z',
      celesta: "z6 | z6 | z2 e'2 c'2 | z6 | z6 | z4 c'2 | z6 | z6",
      lute: '~D, 0 2 3 4 3 2 | 0 2 3 . 3 2',
    },
    {
      loud: 'mp p',
      chords: 'Bb/A | A | Gm | A7',
      oboe: 'f3 d3/2 ^c/2 d | e5 a | _b3 g3/2 ^f/2 g | e5 z',
      viola: 'D6 | ^C6 | D6 | ^C6',
      lute: '~D, 0 . . 2 . . | 0 . . 2 3 . | 0 . . 2 . . | 0 . 2 . 3 .',
    },
  ],
};

export default play(score);
