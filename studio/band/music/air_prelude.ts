import { play } from '../score/play';
import type { Score } from '../score/score';

// A lamp in somebody else's house: drawers, a journal, a wheel of signs. Whoever reads here has company. The tune ends in
// the bow of the voice in the amulet ("Vanishing"), the music box on the shelf plays the gavotte of the lady of the house
// ("Ice Demon"), and between them somebody thinks three notes and does not say them ("Trio").

const lamp = "A4 d2 | f3 g a2 | f3 e3/2 d/2 e | A4 _B2 | c4 f2 | a3 b c'2 | g3 f3/2 e/2 f | d5 z";
const chords = 'Dm | Dm/F | Csus4 . C | F/A . C7 | F | Dm/A | C G/B | Dm';
const shelf = 'd4 f2 | c5 A | _B3 A3/2 G/2 A | d4 e2 | f4 d2 | e3 d c2 | f2 e2 c2 | ^c5 z';
const shelfChords = 'Bb | F/A | Gm | Dm | Bb | C | F/A | A';
const box = "c'4 d' a | f4 b g | d4 e g | c'4 c' a | f4 d' b | f4 e ^g | b4 ^g b | a5 z";
const boxChords = 'Am | Dm | G/B | C | F/A | Bdim/D | E7/G# | Am';
const lute = '~D, 0 . 2 3 . 2 | 0 . 3 . 2 .';

export const score: Score = {
  title: 'Air Prelude',
  key: 'Dm',
  meter: '3/4',
  tempo: 84,
  room: 'cellar',
  form: [
    { loud: 'p', chords: 'Dm | Em/D | Dm | C/D', celesta: '~a 1 2 3 4 3 2', bass: 'D6 | D6 | D6 | D6' },
    { loud: 'mp', chords, oboe: lamp, lute, viola: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z2 F2 A2' },
    {
      loud: 'p mp',
      chords: shelfChords,
      viola: shelf,
      lute: '~D, 0 . . 2 . . | 0 . 2 . 3 .',
      celesta: "z6 | z2 a2 c'2 | z6 | z2 f2 a2 | z6 | z2 g2 c'2 | z6 | z2 e2 a2",
    },
    {
      loud: 'pp p',
      pace: 0.96,
      chords: boxChords,
      celesta: box,
      lute: '~E, 0 . . 2 . . | 0 . . 2 . 3',
      cello: 'z6 | z6 | z6 | E6 | z6 | z6 | z6 | E6',
    },
    {
      loud: 'mp mf',
      chords,
      cello: lamp,
      oboe: 'z6 | z4 f2 | z6 | c4 g2 | z6 | z6 | e4 d2 | f6',
      lute: '~A,, 0 . 2 . 3 . | 0 . 2 . . .',
    },
    // A page is read. Only the house is heard.
    {
      loud: 'p',
      chords: 'Dm | Am/C | Bb | A',
      lute: 'D, A, D F E D | C, A, C E D C | _B,, F, _B, D C _B, | A,, E, A, ^C E ^C',
    },
    {
      loud: 'pp mp',
      chords: 'F | C/E | Dm | C | F | C/E | Bb | A/C#',
      celesta: "c'2 _b2 a2 | g4 z2 | a2 g2 f2 | e4 z2 | c'2 _b2 a2 | c'2 g4 | f2 d2 f2 | e5 z",
      viola: 'z6 | E4 G2 | z6 | E4 C2 | F5 z | G6 | D6 | ^C6',
      lute: '~F, 0 . . . 2 . | 0 . 2 . . .',
    },
    {
      loud: 'mp',
      chords,
      viola: lamp,
      clarinet: 'F4 A2 | d5 A | c5 G | F4 G2 | A4 c2 | d5 A | E4 G2 | F6',
      lute,
      bass: 'D4 A,2 | F4 D2 | C6 | A,4 C2 | F6 | A,6 | C4 B,2 | D6',
      tune: 'viola',
    },
    {
      loud: 'p',
      chords: boxChords,
      celesta: box,
      cello: 'C6 | A6 | D6 | G4 E2 | C6 | F6 | B,6 | C4 E2',
    },
    // Somebody else turned that page.
    {
      loud: 'p mf',
      chords: 'Dm | Gm/Bb | A7/C# | Dm | Bb | Gm | E7/G# | A',
      cello: 'f3 d3/2 ^c/2 d | _B5 d | e3 ^c3/2 B/2 ^c | d5 z | f3 d3/2 ^c/2 d | g3 d3 | e3 d3/2 c/2 B | ^c5 z',
      viola: 'z6 | z6 | z6 | F4 E2 | D6 | z6 | z6 | E6',
      bass: '~ 0 . . . . . | 0 . . . 0 .',
      celesta: "z6 | z4 d'2 | z6 | z4 a2 | z6 | z4 _b2 | z6 | z4 a2",
    },
    {
      loud: 'mp p',
      chords: 'Dm | Dm/F | Csus4 . C | F/A . C7 | F | Dm/A | Em | A7',
      oboe: lamp.replace('g3 f3/2 e/2 f | d5 z', 'g3 f3/2 e/2 d | ^c5 z'),
      viola: 'F4 F2 | A5 z | G4 G2 | F4 G2 | A4 A2 | d5 z | B4 G2 | A6',
      lute: '~D, 0 . 2 3 . 2 | 0 . 3 . 2 . | 0 . 2 3 . 2 | 0 . . 2 . .',
    },
  ],
};

export default play(score);
