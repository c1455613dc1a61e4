import { higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The end, and what came after. The tune of Bright's home ("Thunderbird") as a hymn that is sung to its end at last: by one voice
// first, and then by all who are left. One long note in it is held for everybody; the second time the chord under it is the dark
// one of home, the coin that is missing, and stands here for somebody who is.

const hymn =
  'C3 D E4 | G4 E4 | A4 G2 E2 | D4 E2 D2 | C3 D E2 G2 | A4 c4 | B6 A2 | G4 F2 E2 | D3 E F2 A2 | c4 B2 G2 | A2 B2 c2 d2 | e6 d2';
const amen = 'G4 E4 | F2 E2 D2 B,2 | C6 z2';

export const score: Score = {
  title: 'For the Fallen',
  key: 'C',
  meter: '4/4',
  tempo: 63,
  room: 'chapel',
  form: [
    { loud: 'mp', chords: 'C | C', bells: "c'8 | z8", harmonium: '~C, 02' },
    {
      loud: 'mp mf',
      chords:
        'C | C C/G | F C/E | Dm/F G | Am | F F/A | Em/G | C/E G7/D | G7/B | Am Em/G | F | C/G | F | C/E C/G | Dm G7 | Am',
      alto: `${hymn} | c4 A4 | ${amen}`,
      viola:
        'z8 | z8 | z8 | z4 G,4 | A,8 | C6 A,2 | G,2 B,2 E4 | E4 D4 | B,6 D2 | E4 B,4 | C4 A,4 | G,2 A, B, C2 E2 | F6 C2 | C8 | A,4 B,2 F2 | E6 z2',
      harmonium: '~C, 02',
      tune: 'alto',
    },
    // Names are read, and each gets a bell. The last one nobody knew.
    {
      loud: 'mp',
      chords: 'Am | Em/G | F | C/E | Dm/F | Bb | F | G',
      cello: 'c3 B A4 | B4 z2 B2 | c2 B A f4- | f2 e4 c2 | d6 e2 | f2 e f _b4 | a3 g f2 d2 | d6 z2',
      bells: "z8 | z4 e4 | z8 | z4 c'4 | z4 a4 | z8 | z8 | z8",
      lute: '~C, 0 . . . . . . . | 0 . . . 2 . . .',
      tune: 'cello',
    },
    {
      loud: 'mf',
      chords: 'C | Em/B | F C/E | Dm/F G | Am | F F/A | E7/G# | Am7 | Bb | Am Em/G | F | C/G',
      fiddle: higher(hymn),
      trumpet: 'z8 | z8 | z8 | z4 B2 G2 | A6 B2 | c4 A2 F2 | ^G2 A B e2 d2 | c6 A2 | _B6 d2 | e4 B4 | c8 | c2 d e g4',
      tenor: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | D8 | E8 | F8 | E8',
      harmonium: '~C, 02',
      cello: '~ 0 . . . 0 . . .',
      bells: "c'8 | z8 | z8 | z8 | e8 | z8 | z8 | z8 | z8 | z8 | z8 | z8",
      tune: 'fiddle',
    },
    // The whole band stops. Three hold his place, and only then does it turn out to be the dark chord.
    {
      loud: 'mp mf',
      chords: 'Fm | C/E C/G | Dm G7 | C',
      fiddle: `c'4 _a4 | ${higher(amen)}`,
      alto: 'C8 | E8 | F4 F4 | E6 z2',
      tenor: 'F,8 | G,8 | A,4 B,4 | C6 z2',
      harmonium: '~C, . | 02 | 02 | 02',
      cello: '~ . | 0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . . . . . .',
      bells: "z8 | z8 | z8 | c'8",
      tune: 'fiddle',
    },
    // Outside it is an ordinary day.
    {
      loud: 'mp',
      chords: 'F C/E | Dm7 | F | G',
      recorder: "a4 g4 | f2 e2 d4 | {b}c'3 d' c'2 a2 | b4 z2 G2",
      viola: 'C4 G,4 | A,6 F,2 | A,4 C4 | D6 z2',
      lute: '~C, 0 . . . 23 . . .',
    },
  ],
};

export default play(score);
