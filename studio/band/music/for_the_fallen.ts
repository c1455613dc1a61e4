import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The end, and what came after. The tune of Bright's home ("Thunderbird") as a hymn: everybody who ever played in this pit
// comes in once more, for the dead and for those who walk on; first one voice, in the end all, and then the door is open.

const hymn = 'c3 d e4 | g4 e4 | a4 g2 e2 | d4 e2 d2 | c3 d e4 | a4 g4 | f2 e2 d2 B2 | c6 z2';
const sung = lower(hymn).replaceAll('B,2', 'G2');
const chords = 'C | C/E | F C/E | G | Am | F C/E | Dm G7 | C';

export const score: Score = {
  title: 'For the Fallen',
  key: 'C',
  meter: '4/4',
  tempo: 63,
  room: 'chapel',
  form: [
    { loud: 'p mp', chords, alto: sung, harmonium: '~C, 023' },
    // Names are read. Each gets a bell.
    {
      loud: 'p mp',
      chords: 'Am | Em/G | F | C/E | Dm | Am/C | D7/F# | G',
      cello: 'A3 B c4 | B6 z2 | A4 c4 | G4 A2 G2 | F3 G A4 | c6 z2 | A4 c4 | B6 z2',
      lute: '~C, 0 . 2 . 3 . . .',
      bells: "z4 e4 | z8 | z4 c'4 | z8 | z4 a4 | z8 | z4 ^f4 | z8",
      alto: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 D4',
      tune: 'cello',
    },
    {
      loud: 'mp mf',
      chords,
      viola: hymn,
      alto: 'E6 G2 | G6 c2 | c4 A4 | B6 z2 | A6 c2 | c4 G4 | A4 F4 | E6 z2',
      tenor: 'G,6 C2 | C6 G,2 | A,4 C4 | D6 z2 | C6 E2 | F4 E4 | D4 B,4 | G,6 z2',
      harmonium: '~C, 02',
    },
    {
      loud: 'mf ff',
      chords: 'F | C/E | Bb | F/A | Dm | E7 | F | G',
      clarinet: "a3 b c'4 | g4 c'4 | _b3 a f4 | c'4 a2 c'2 | d'3 e' f'4 | e'4 b4 | c'2 a2 f2 a2 | b6 z2",
      oboe: 'f4 a4 | e4 g4 | f4 d4 | f6 z2 | a4 d4 | ^g4 e4 | f4 c4 | g6 z2',
      cello: 'c6 A2 | G6 c2 | F4 _B4 | c6 z2 | F6 A2 | B6 ^G2 | A4 F4 | G6 z2',
      tenor: 'C8 | C8 | D8 | C6 z2 | D8 | D8 | C8 | D8',
      lute: '~C, 0 . 2 3 . 2 3 .',
      tune: 'clarinet',
    },
    {
      loud: 'ff mf',
      chords,
      trumpet: hymn,
      fiddle: hymn,
      flute: "z8 | z4 c'4 | c'8 | b6 z2 | z8 | z4 g4 | a4 b4 | g6 z2",
      alto: sung,
      tenor: 'C6 E2 | E6 C2 | C4 C4 | D6 z2 | E6 C2 | C4 C4 | D4 D4 | C6 z2',
      harmonium: '~C, 023',
      cello: '~ 0 . . . 3 . . .',
      bells: "c'8 | z8 | a4 g4 | z8 | e8 | z8 | d8 | c'8",
      tune: 'trumpet',
    },
    // Outside it is an ordinary day.
    {
      loud: 'mp',
      chords: 'F C/E | Dm7 | F | G',
      recorder: "a4 g4 | f2 e2 d4 | c'4 a4 | b4 z2 G2",
      viola: 'c4 G4 | A6 F2 | A4 c4 | D6 z2',
      lute: '~C, 0 . 2 . 3 . . .',
    },
  ],
};

export default play(score);
