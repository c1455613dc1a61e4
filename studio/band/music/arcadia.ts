import { higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Orchid receives: a sarabande that leans on its second beat, gracious, unhurried, a little too sweet. Her tune comes back
// in "Halls of the Undead" and in "Inner Sanctum", where nobody says whose it is.

const orchid = 'E2 G3 F | E2 C4 | F2 A3 G | G2 E4 | D2 F3 E | D2 B,4 | C2 E2 D2 | C5 z';
const adorned = 'e2 g3 f | e d c4 | f2 a3 b/a/ | g f e4 | d2 f3 e | d c B4 | c2 e f d2 | c5 z';
const chords = 'Cmaj7 | Am7 | Fmaj7 | C/E | Dm7 | G7/B | C/G . G7 | C';
const harp = '~G, 0 . 2 3 4 3 | 0 . 3 . 2 . | 0 2 3 . 4 3 | 0 . 3 . 4 2';

export const score: Score = {
  title: 'Arcadia',
  key: 'C',
  meter: '3/4',
  tempo: 76,
  room: 'hall',
  form: [
    { loud: 'mp', chords: 'Cmaj7 | Fmaj7 | Cmaj7 | G7', harp: '~c 0 2 3 4 5 6' },
    { loud: 'mp', chords, clarinet: higher(orchid), harp },
    // What would you like, my dear? Sit.
    {
      loud: 'mp mf',
      chords: 'F | C/E | Dm | Am | Bb | F/A | G7 | C',
      flute: "a4 c'2 | g6 | f3 g a2 | e6 | d2 f2 _b2 | a4 f2 | f2 d2 B2 | c4 B2",
      viola: 'A4 F2 | G4 c2 | A4 D2 | E4 A2 | F4 D2 | F4 A2 | B4 G2 | G6',
      harp: '~G, 0 . . 2 3 . | 0 . 2 . . 3',
    },
    {
      loud: 'p',
      chords: 'Am | Em/G | F | E | Dm | Am/C | Dm/F | E',
      clarinet: 'A2 c3 B | B2 G4 | A2 c3 A | ^G4 E2 | F2 A3 G | E2 C4 | D2 F3 D | E5 z',
      harp: '~E, 0 . 2 . . . | 0 . . . 2 .',
      cello: 'A5 z | G5 z | F5 z | E6 | D5 z | C5 z | F,5 z | E,6',
    },
    // She looks for the cups. Nobody has to say anything.
    {
      loud: 'p',
      chords: 'Fmaj7 | Em7 | Dm7 | G7sus4',
      harp: 'F, C E A c e | E, B, D G B d | D, A, C F A c | G,, D, G, C D2',
    },
    {
      loud: 'mf',
      chords,
      clarinet: adorned,
      alto: 'G6 | A6 | A6 | c6 | F6 | F6 | E4 F2 | E6',
      harp: '~G, 0 2 3 4 0 3 | 0 2 3 4 3 2',
    },
    // Behind her a door that was open before. She talks on.
    {
      loud: 'p',
      chords: 'Dm7 | G7/B | C/E | Am7 | F | D7/F# | G | G7',
      harp: '~G, 0 . 2 3 . 4 | 0 . 3 . 2 .',
      flute: "z4 c'2 | b5 z | z4 g2 | a5 z | z4 c'2 | c'3 b a2 | b4 g2 | f5 z",
      viola: 'A6 | G6 | G6 | E6 | A6 | ^F6 | G6 | B6',
      tune: 'flute',
    },
    // The same tune with the smile gone. It is over before one is sure.
    {
      loud: 'p mp',
      pace: 0.94,
      chords: 'Am | Dm/F | Bb | F/A | Gm | E7/G# | Am | E',
      cello: 'e2 a3 g | f2 d4 | d2 f3 e | f2 c4 | _B2 d3 c | B2 ^G4 | A2 c2 e2 | B5 z',
      harp: '~C, 0 . . . 2 . | 0 . . 2 . .',
      clarinet: 'z6 | z4 a2 | z6 | z4 f2 | z6 | z4 e2 | z6 | z4 e2',
      tune: 'cello',
    },
    {
      loud: 'mp mf',
      chords,
      clarinet: higher(orchid),
      viola: 'z6 | z6 | z6 | G4 c2 | A6 | B4 G2 | G4 F2 | E6',
      flute: "z6 | z4 a2 | z6 | z2 c'2 g2 | z6 | z4 f2 | z6 | z2 e2 g2",
      harp,
      tune: 'clarinet',
    },
    {
      loud: 'mp p',
      chords: 'Fmaj7 | Em7 | Dm7 | G7',
      clarinet: 'f2 a3 g | g2 e4 | d2 f3 e | d5 z',
      harp: '~G, 0 . 2 3 4 3 | 0 . 2 3 . 2 | 0 . 2 3 . . | 0 . 2 . . .',
      alto: 'A6 | G6 | F6 | F5 z',
    },
  ],
};

export default play(score);
