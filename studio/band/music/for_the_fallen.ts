import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The end, and what came after. The tune of Bright's home ("Thunderbird") as a hymn: everybody who ever played in this pit comes in
// once more, for the dead and for those who walk on; first one voice, in the end all, and then the door is open. The one dark
// chord of home, the coin that is missing, stands here for somebody who is.

const hymn = 'c3 d e4 | g4 e4 | a4 g2 e2 | d4 e2 d2';

export const score: Score = {
  title: 'For the Fallen',
  key: 'C',
  meter: '4/4',
  tempo: 63,
  room: 'chapel',
  form: [
    {
      loud: 'mp',
      chords: 'C | C/E | F C/E | G',
      alto: lower(hymn),
      viola: 'z8 | z8 | z8 | z6 G2',
      harmonium: '~C, 02',
    },
    {
      loud: 'mp mf',
      chords: 'Am | F C/E | Dm G7 | F/A',
      viola: 'c3 d e4 | a4 g4 | f2 e2 d2 B2 | c6 z2',
      alto: 'E8 | F4 E4 | F4 D4 | C6 z2',
      harmonium: '~C, 02',
      tune: 'viola',
    },
    // Names are read, and each gets a bell. The last one nobody knew.
    {
      loud: 'mp',
      chords: 'Am | Em/G | F | C/E | Dm | Bb | F | C',
      cello: 'c3 B A4 | B4 z4 | c2 B A f4- | f2 e4 c2 | d8 | z2 f g _b4 | a3 g f2 d2 | e6 z2',
      lute: '~C, 0 . 2 . 3 . . .',
      bells: "z8 | z4 e4 | z8 | z4 c'4 | z4 a4 | z8 | z8 | z8",
      clarinet: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 e2 g2',
      tune: 'cello',
    },
    {
      loud: 'mf f',
      chords: 'F | C/E | Bb | F | Dm | E7 | F/A | G',
      clarinet:
        "a3 b c'2 d'2 | c'4 z2 c'2 | d'3 c' _b2 f2 | a4 c'4- | c'2 b2 a2 d'2 | e'3 d' b4 | c'3 b a2 f2 | b4 d'4",
      oboe: 'z8 | z2 G3 A G2 | _B6 z2 | z2 C3 D F2 | A6 z2 | ^G6 z2 | A4 C4 | G6 z2',
      cello: 'c6 A2 | G6 c2 | F4 _B4 | c6 z2 | F6 A2 | B6 ^G2 | A4 F4 | G6 z2',
      lute: '~C, 0 . 2 3 . 2 3 . | 0 . . 2 . . 3 .',
      fiddle: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z6 G2',
      tune: 'clarinet',
    },
    {
      loud: 'mf f',
      chords: 'C | C/E | F C/E | G | Am | F | G/B | C',
      fiddle: `${hymn} | c3 d e2 g2 | a4 c'4 | d'6 b2 | c'8`,
      trumpet: 'z8 | z8 | z8 | z8 | z2 A3 B c2 | f6 c2 | d6 g2 | e6 z2',
      alto: 'z2 G3 A c2- | c2 B2 G4 | z2 c3 B G2 | B6 z2 | z8 | z8 | z8 | z8',
      tenor: 'z8 | z8 | z8 | z8 | E6 C2 | C8 | D8 | C6 z2',
      harmonium: '~C, 02',
      cello: '~ 0 . . . 3 . . . | 0 . . . 3 . . . | 0 . . . 0 . . . | 0 . . . 2 . . .',
      bells: "c'8 | z8 | z8 | z8 | e8 | z8 | z8 | c'8",
      tune: 'fiddle',
    },
    // The whole band stops for the one who is missing. Three hold his place, and only then does it turn out to be the dark chord.
    {
      loud: 'mp f',
      chords: 'Fm | C/E | Dm G7 | C',
      fiddle: "c'4 _a4 | g4 e4 | f2 e2 d2 B2 | c6 z2",
      alto: 'F8 | G8 | A4 G4 | G6 z2',
      tenor: 'C8 | E8 | D4 D4 | E6 z2',
      trumpet: 'z8 | z2 c4 c2 | z8 | z8',
      harmonium: '~C, . | 02 | 02 | 02',
      cello: '~ . | 0 . . . 3 . . . | 0 . . . 0 . . . | 0 . . . . . . .',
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
