import { play } from '../score/play';
import type { Score } from '../score/score';

// A lamp in somebody else's house: drawers, a journal, a wheel of signs. Whoever reads here has company. The reader is the oboe;
// each time the tune wants to rest, the voice in the amulet bows instead ("Vanishing"), and at last the oboe bows by itself. The
// music box on the shelf plays the gavotte of the lady of the house ("Ice Demon"), and between them somebody thinks three
// notes and does not say them ("Trio").

const lamp = "A4 d2 | f3 g a2 | g2 e4 | f2 a2 c'2 | d'5 c' | a3 g f2 | g2 _b2 a g | e5 z";
const chords = 'Dm | Dm/F | C/E | F | Bb . C7/E | F | Gm | A';
const lute =
  '~D, 0 . 2 3 . 2 | 0 . 3 . 2 . | 0 . . 2 . 3 | 0 . 2 3 . . | 0 2 3 . 2 . | 0 . . 3 . 2 | 0 . 2 . 3 . | 0 . . 2 . .';

export const score: Score = {
  title: 'Air Prelude',
  key: 'Dm',
  meter: '3/4',
  tempo: 84,
  room: 'cellar',
  form: [
    { loud: 'mp', chords: 'Dm | A7/C#', lute: 'D,2 A, D F A | ^C,2 A, E G2' },
    { loud: 'mp', chords, oboe: lamp, viola: 'z6 | z6 | z6 | z4 A2 | F4 G2 | F4 C2 | D6 | ^C5 z', lute },
    {
      loud: 'mp p',
      chords: 'Bb/A | A | Bb/A | A7',
      cello: 'f3 d3/2 ^c/2 d | ^c5 z | f3 d3/2 e/2 f | e5 z',
      celesta: "z6 | z2 e'2 ^c'2 | z6 | z2 g'2 e'2",
      bass: 'A,6 | A,6 | A,6 | A,6',
      tune: 'cello',
    },
    // One looks up, and reads on.
    {
      loud: 'mp',
      chords: 'Dm | Gm/Bb | C7/E | F',
      oboe: "f3 e d2 | g3 a _b2 | c'2 _b g e2 | f4 z2",
      viola: 'z6 | z6 | z6 | z4 c2',
      lute: '~D, 0 . 2 3 . 2 | 0 . 3 . 2 .',
    },
    {
      loud: 'mp mf',
      chords: 'F | Am/C | Dm | Bb | Gm7 | C/E | A7/C# | Dm',
      viola: "a3 g f c | e2 c4 | d e f2 a2 | f2 _b4 | g2 d2 g _b | c'4 _b g | a2 e2 ^c2 | d5 z",
      cello: 'z6 | z2 e4 | f6 | z2 f2 d2 | d6 | c4 _B2 | A6 | A5 z',
      lute: '~F, 0 . 23 . 23 . | 0 . 23 . . .',
    },
    // The spring runs out before the last note. Somebody hums it.
    {
      loud: 'mp p',
      chords: 'Am | G#dim7 | Am | E | F | C/E | Dm/F | Bdim7',
      slowing: true,
      celesta: "c'3 b a2 | f'2 ^g2 b2 | a b c'2 d'2 | e'4 e2 | f2 a2 c'2 | b a g2 e'2 | d'3 c' a f | b4 ^g2",
      lute: '~E, 0 . . 2 . . | 0 . . 2 . 3',
    },
    {
      loud: 'mp',
      chords: 'Dm/A | Dm/F | C/E | F',
      cello: "A4 d2 | f3 g a2 | g2 e4 | f2 a2 c'2",
      viola: 'z6 | z6 | z2 G2 c2 | c4 A2',
      bass: '~ 0 . . . 0 . | 0 . 0 . . .',
    },
    {
      loud: 'mp mf',
      chords: 'Bb | Gm7 | E7/G# | A',
      oboe: "d'3 c' _b a | _b2 d'2 f'2 | e'3 d' b ^g | a5 z",
      cello: 'd4 _B2 | _B4 G2 | B6 | ^c5 z',
      lute: '~D, 0 2 3 . 2 3 | 0 . 2 3 2 .',
    },
    // The wheel of signs turns in twos while the house counts three.
    {
      loud: 'mp',
      chords: 'Dm | G/B | C | F/A | Bdim | E7/G# | A7 | Dm',
      oboe: "a3 d'3 | b3 g3 | g3 c'3 | a5 z | f3 b3 | ^g2 b2 e'2 | ^c'3 a3 | f4 z2",
      lute: '~D, 0 . 2 . 3 . | 0 2 . 3 . 2',
      celesta: "z6 | z6 | z6 | z3 c'3 | z6 | z6 | z6 | z3 a3",
    },
    {
      loud: 'p mp',
      pace: 0.95,
      chords: 'C | Am | F | Dm | Bb | Gm | E7/G# | A',
      celesta: "g'2 e'4 | z6 | a'2 f'4 | z6 | d'2 _b4 | _b2 g4 | b2 ^g4 | z6",
      viola: 'z6 | c2 A4 | z6 | d3 e f2 | z2 F4 | G6 | E4 D2 | ^C6',
      lute: '~G, 0 . . . 2 . | 0 . 2 . . .',
    },
    // Somebody else turned that page.
    {
      loud: 'p mf',
      chords: 'Bb/A | A | Dm | Gm/Bb | A7/C# | Dm/F | E7/G# | A',
      cello: "f3 d3/2 ^c/2 d | e5 a | a3 f3/2 e/2 f | _b5 a | ^c'3 a3/2 g/2 a | d'5 a | e'3 d' b2 | ^c'5 z",
      viola: 'z6 | z6 | F6 | D6 | E6 | F6 | D6 | E5 z',
      bass: '~ 0 . . . . . | 0 . . . 0 .',
      lute: '~D, . . . . . . | . . . . . . | . . 2 . 3 . | . . 2 . 3 . | . 2 3 . 2 3 | . 2 3 . 2 3 | . 2 3 . 2 3 | . . 2 . . .',
    },
    {
      loud: 'mp',
      chords: 'Dm | Dm/F | C/E | F | Bb . C7/E | F | Gm . A7 | Dm',
      oboe: lamp.replace('_b2 a g | e5 z', '_b2 e2 | d5 z'),
      viola: 'z6 | z4 F2 | G4 E2 | F4 A2 | F4 G2 | F4 C2 | D4 ^C2 | F5 z',
      celesta: "z6 | z6 | z2 g'2 e'2 | z6 | z6 | z2 a'2 f'2 | z6 | z6",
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
