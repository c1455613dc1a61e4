import { bars, higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The end, and what came after. The tune of Bright's home ("Thunderbird") as a hymn that is sung to its end at last. It begins with
// three steps upwards, and takes them again from higher up, and again, until one long note is held for everybody; and under that
// somebody already begins anew.

const first = 'C3 D E4 | G4 E4 | A4 G2 E2 | D6 ; G,2';
const second = 'C3 D E2 G2 | A6 G2 | c4 B2 A2';
const third = 'F3 G A4 | c4 A4 | B3 c d4 | e6 d2';
const last = 'c4 A4 | G4 E4 | F2 E2 D2 B,2 | C6 z2';

export const score: Score = {
  title: 'For the Fallen',
  key: 'C',
  meter: '4/4',
  tempo: 74,
  room: 'chapel',
  form: [
    // One begins. A voice comes in where the line falls, and a horn where it stands highest.
    {
      loud: 'mf',
      chords: 'C | C/E C/G | F C | Dm G/B | Am | F | D7/F# G | C | Dm | F/A | G G/B | Am C/E',
      viola: `${first} | ${second} | G6 ; E2 | ${third}`,
      alto: 'z8 | z8 | z8 | z4 G,4 | A,4 C4 | C2 D2 F2 E2 | D4 G2 F2 | E4 D2 C2 | A,3 D F4 | F4 C4 | D4 B,4 | C8',
      horn: `${'z8 | '.repeat(11)}C3 D E4`,
      cello: 'C8 | E4 G4 | F4 C4 | D4 B,4 | A,8 | F8 | ^F4 G4 | C8 | D8 | A,8 | G,4 B,4 | A,4 E4',
      harmonium: '~E, 12',
      bells: `c'8 | ${'z8 | '.repeat(10)}e'8`,
      tune: 'viola',
    },
    {
      loud: 'mf mp',
      slowing: true,
      chords: 'F | C/E Am | Dm G7 | Am',
      viola: last,
      alto: 'C8 | C8 | A,4 B,4 | A,6 z2',
      horn: 'C6 z2 | z8 | z8 | z8',
      cello: 'F8 | E4 A,4 | D4 G,4 | A,6 z2',
      harmonium: '~E, 12',
      tune: 'viola',
    },
    // Names are read. It is the same bell for each of them, and each time another chord.
    {
      loud: 'mp',
      chords: 'D | D | Bm7 | Bm7 | F#m | F#m | Dm/F | G',
      cello: '^f6 e d | A6 z2 | d4 ^c2 B2 | ^f6 z2 | a4 ^f4 | ^c6 z2 | d3 e f4 | d2 B4 z2',
      bells: 'a8 | z8 | a8 | z8 | a8 | z8 | a8 | z8',
      viola: 'z8 | z8 | z8 | z8 | A,8- | A,8 | A,8 | B,6 z2',
      lute: '~E 0 . . . . . . . | . . . . 1 . 2 .',
      tune: 'cello',
    },
    // Somebody begins again, and it is no longer the same chord.
    {
      loud: 'mp',
      chords: 'Fmaj7 | C/E | Dm C/E | Dm/F G',
      horn: 'C3 D E3 F | G3 F E4 | A3 A G2 E2 | D6 ; G,2',
      tenor: 'z8 | z8 | F4 E4 | A,4 G,4',
      lute: '~E 0 . 1 . 3 . 1 . | 0 . 1 . 2 . . . | 0 . 1 . 0 . 1 . | 0 . 1 . 0 . 1 .',
      tune: 'horn',
    },
    {
      loud: 'mp mf',
      chords: 'Am C/G | F | Am E7/G# | C/G C/E',
      oboe: `${bars(second, 0, 2)} | c4 B4 | G8`,
      alto: 'z8 | F6 E2 | E8- | E6 z2',
      tenor: 'A,4 C4 | C8 | C4 D4 | C8',
      fiddle: 'z8 | z8 | z8 | z4 c4',
      cello: 'A4 G4 | F8 | A4 ^G4 | G4 E4',
      lute: '~E . . 1 . 2 . 1 .',
      tune: 'oboe',
    },
    // All who are left. The long note lasts a bar more, and under it the men begin anew.
    {
      loud: 'f ff',
      chords: 'F | F/A | G G7/F | C/E',
      fiddle: `${higher(bars(third, 0, 3))} | e'8`,
      viola: 'A3 B c4 | c4 f4 | d3 e f4 | c3 d e4',
      alto: `${bars(third, 0, 3)} | e8`,
      tenor: 'C8 | C8 | D8 | C3 D E4',
      horn: 'z8 | z8 | z8 | C3 D E4',
      cello: 'F8 | A8 | G4 F4 | E8',
      harmonium: '~C, 02',
      lute: '~C 0 . . . 1 . . .',
      bells: "c'8 | z8 | z8 | [c'e']8",
      tune: 'fiddle',
    },
    {
      loud: 'ff mf',
      slowing: true,
      chords: 'C | F/A F | C/E Am | Dm G7',
      fiddle: `e'6 d'2 | ${higher(bars(last, 0, 3))}`,
      viola: 'g4 e4 | f4 c4 | e4 c4 | A4 F4',
      alto: `e6 d2 | ${bars(last, 0, 2)} | F4 B4`,
      tenor: 'G4 E4 | C8 | C4 E4 | D8',
      horn: 'G4 E4 | C6 z2 | z8 | z8',
      cello: 'C8 | A,4 F4 | E4 A,4 | D4 G,4',
      harmonium: '~C, 02',
      lute: '~C 0 . . . 1 . . . | 0 . 1 . 0 . 1 . | 0 . 1 . 0 . 1 . | 0 . . . 0 . . .',
      tune: 'fiddle',
    },
    // Once more, for one of them. Three hold the place open, and only then does it turn out to be the dark chord of home.
    {
      loud: 'mp',
      slowing: true,
      chords: 'Fm | C/E | Dm7b5 G7 | C',
      viola: last.replace('A', '_A'),
      alto: 'C8 | C8 | _A,4 B,4 | G,6 z2',
      tenor: 'F,8 | G,8 | F,8 | E,6 z2',
      cello: 'F8 | E8 | D4 G,4 | C8',
      bells: "z8 | z8 | z8 | c'8",
      tune: 'viola',
    },
    // Nobody sings. A door is opened.
    {
      loud: 'mp',
      chords: 'C | C | F/C | G/B',
      viola: 'z8 | z4 E3 D | C8 | D6 z2',
      bells: "z8 | e'8 | z8 | d'8",
      lute: '~E 0 . . . 1 . . . | 0 . 1 . 2 . . . | 0 . 1 . 2 . . . | 0 . 1 . 2 . 1 .',
      tune: 'viola',
    },
    // Outside it is an ordinary day, and a boy whistles it, all of it, twice as fast. The last note he leaves to whoever sings next.
    {
      loud: 'mp',
      bow: 4,
      chords: 'C C/E | F G | Am Dm/F | C/G C/E | Dm F/A | G C | F C/E | Dm G7',
      recorder:
        "c3/ d/ e2 g2 e2 | a2 g e d3 G | c3/ d/ e g a3 g | c'2 b a g4 | f3/ g/ a2 c'2 a2 | b3/ c'/ d'2 e'3 d' | c'2 a2 g2 e2 | f e d2 B4",
      viola: 'z8 | z8 | z8 | z8 | D4 C4 | D4 G4 | A4 E4 | D4 F4',
      lute: '~C 0 . 1 2 0 . 1 2 | 0 . 1 . 0 . 1 .',
      tune: 'recorder',
    },
  ],
};

export default play(score);
