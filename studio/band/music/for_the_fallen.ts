import { bars, higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The end, and what came after. The tune of Bright's home ("Thunderbird") as a hymn: three steps upwards, again from higher up, and a
// long note that can't wait for its bar. When all of them sing it, its last chord turns dark, and that stays in the tune.

const first = 'C3 D E4 | G4 E4 | A4 G2 E2 | D6 ; G,2';
const second = 'C3 D E2 G2 | A6 G2 | c4 B2 A2 | G6 E2';
const third = 'F3 G A2 B2 | c4 A4 | B3 c d2 e2- | e6 d2';
const last = 'c4 A4 | G4 E4 | F2 E2 D2 B,2 | C6 z2';

export const score: Score = {
  title: 'For the Fallen',
  key: 'C',
  meter: '4/4',
  tempo: 74,
  room: 'chapel',
  form: [
    // One begins. A voice answers under the long notes, and climbs along from the third line on.
    {
      loud: 'mf',
      chords: 'C | Em Am | F C | Dm G/B | Am | F | D7/F# G | C | Dm | F/A | G G/B | Am C/E',
      viola: `${first} | ${second} | ${third}`,
      alto: 'z8 | z8 | z8 | z8 | z8 | C2 D2 F2 E2 | D4 G2 F2 | E4 D2 C2 | D3 E F2 G2 | A4 F4 | G3 A B4 | c2 B2 A2 G2',
      cello: 'C8 | E4 A,4 | F4 C4 | D4 B,4 | A,8 | F8 | ^F4 G4 | C8 | D8 | A,8 | G,4 B,4 | A,4 E4',
      lute: '~G, 0 . . . . 1 2 . | 0 . 1 . 0 . 2 . | 0 . . . 0 . . . | 0 . 1 2 0 . 1 . | 0 . . . . . 1 . | 0 . 1 . 2 . . . | 0 . . . 0 . . . | 0 . 1 . 2 . 1 . | 0 . . . . 1 . . | 0 . 1 . . . 1 . | 0 . . . 0 . . . | 0 . 1 2 0 . 1 2',
      harmonium: '~E, 12',
      bells: `c'8 | ${'z8 | '.repeat(10)}e'8`,
      tune: 'viola',
    },
    // They meet on the last note.
    {
      loud: 'mf mp',
      slowing: true,
      chords: 'F | C/E Am | Dm G7 | C',
      viola: last,
      alto: 'A4 F4 | E4 C4 | D4 B,4 | C6 z2',
      cello: 'F8 | E4 A,4 | D4 G,4 | C8',
      lute: '~G, 0 . 1 . . . 1 . | 0 . 1 . 0 . . . | 0 . . . 0 . . . | 0 . 1 . 2 . . .',
      harmonium: '~E, 12',
      tune: 'viola',
    },
    // Names are called, each a step higher, and a bell and a few voices answer. The third takes longer.
    {
      loud: 'mp',
      chords: 'Am | Em/G | Dm | G | C/E | F | Dm | G',
      oboe: 'E2 c4 B2 | G6 z2 | F2 d4 c2 | B6 z2 | G2 e4 d2 | c2 f4 e2 | d6 A2 | B6 z2',
      alto: 'z8 | z4 E4 | z8 | z4 D4 | G8 | A8 | F8 | G6 z2',
      tenor: 'z8 | z4 B,4 | z8 | z4 B,4 | C8 | C8 | A,8 | B,6 z2',
      cello: 'A8 | G8 | D8 | G8 | E8 | F8 | D8 | G,8',
      bells: 'z8 | g8 | z8 | g8 | z8 | z8 | z8 | g8',
      lute: '~G, 0 . . . 13 . . . | 0 . 1 . 2 . . . | 0 . . . 12 . . . | 0 . 1 . 2 . . . | 0 . . . 1 . . . | 0 . . . 1 . 2 . | 0 . 1 . 2 . 1 . | 0 . 1 . 2 . . .',
      tune: 'oboe',
    },
    // Somebody begins again, and it is no longer the same chord.
    {
      loud: 'mp',
      chords: 'Fmaj7 | C/E | Dm C/E | Dm/F G/B',
      horn: 'C3 D E3 F | G6 E2 | A4 G2 E2 | D6 z2',
      tenor: 'z8 | z8 | F4 C4 | A,4 G,4',
      lute: '~A, 0 . . . 2 . 1 . | 0 . 1 . 2 . 1 . | 0 . 1 . 0 . 1 . | 0 . 1 . 0 . 1 2',
      tune: 'horn',
    },
    // The second line doesn't start from the ground any more.
    {
      loud: 'mp mf',
      chords: 'Am C/E | F | Dm7 G | C C7/E',
      clarinet: 'E3 F G2 c2 | A6 G2 | c4 B2 A2 | G8',
      alto: 'z8 | C2 D2 F2 E2 | F4 D4 | E8',
      tenor: 'A,4 C4 | C8 | A,4 B,4 | C8',
      viola: 'z8 | z8 | z8 | G4 _B4',
      fiddle: 'z8 | z8 | z8 | z6 c2',
      cello: 'A,4 E4 | F8 | D4 G,4 | C4 E4',
      lute: '~A, . . 1 . 2 . 1 . | . . 1 . 2 . . . | . . 1 . . . 1 . | 0 . 1 . 0 . 1 .',
      tune: 'clarinet',
    },
    // All who are left. One holds the long note, and under it the others begin anew.
    {
      loud: 'f ff',
      chords: 'F | F/A | G G/B | C',
      fiddle: `${higher(bars(third, 0, 3))} | e'8`,
      viola: 'A3 B c2 d2 | f4 c4 | d3 e g4 | c3 d e4',
      alto: `${bars(third, 0, 2)} | B3 c d4 | C3 D E4`,
      tenor: 'C6 D2 | C8 | D8 | C3 D E4',
      horn: 'z8 | z8 | z8 | C3 D E4',
      cello: 'F8 | A8 | G4 B4 | c8',
      harmonium: '~D, 02',
      lute: '~D 0 . . . 1 . . . | 0 . . . 1 . . . | 0 . . . 0 . . . | 0 . . . . . . .',
      bells: "a8 | z8 | z8 | e'8",
      tune: 'fiddle',
    },
    // The bass comes down step by step, and the men's first line fits under the last one.
    {
      loud: 'ff mf',
      slowing: true,
      chords: 'Em/B Am | Am/G F | C/E Am | Dm G7',
      fiddle: `e'6 d'2 | ${higher(bars(last, 0, 3))}`,
      viola: 'g4 e4 | e4 f4 | e4 c4 | A4 F4',
      alto: `G4 E4 | ${bars(last, 0, 2)} | A4 B4`,
      tenor: 'G4 E4 | A6 G2 | E8 | D8',
      horn: 'G4 E4 | A6 G2 | E8 | D8',
      cello: 'B4 A4 | G4 F4 | E4 A,4 | D4 G,4',
      harmonium: '~D, 02',
      lute: '~D 0 . . . 0 . . .',
      tune: 'fiddle',
    },
    // The last note comes, and the bass comes home with it, but between them the chord is dark. One has to sing the line again.
    {
      loud: 'mp',
      slowing: true,
      chords: 'Fm/C | C | Dm7b5 G7 | C',
      viola: `c2 _A6 | G2 E6 | ${bars(last, 2)}`,
      alto: 'F8 | E2 C6 | C4 B,4 | G,6 z2',
      tenor: '_A,8 | G,8 | _A,4 F,4 | E,6 z2',
      cello: 'C8 | C8 | D4 G,4 | C8',
      bells: "z8 | z8 | z8 | c'8",
      tune: 'viola',
    },
    // A door is opened.
    {
      loud: 'mp',
      chords: 'G',
      recorder: 'z2 d4 ; G2',
      lute: '~C 0 . 1 2 0 . 1 2',
      tune: 'recorder',
    },
    // Outside it is an ordinary day, and a boy whistles it, all of it, twice as fast. He thinks that the dark note belongs to it.
    // The last one he leaves to whoever sings next, who still has one of the names in mind.
    {
      loud: 'mp',
      bow: 4,
      chords: 'C C/E | F G | Am Dm/F | C/G C/E | Dm F/A | G C | Fm C/E | Dm G7',
      recorder:
        "c3/ d/ e2 g2 e2 | a2 g e d3 G | c3/ d/ e g a3 g | c'2 b a g3 ; e | f3/ g/ a b c'2 a2 | b3/ c'/ d' e'4 d' | c' _a3 g e3 | f e d2 B4",
      viola: 'z8 | z8 | z8 | z8 | F2 d4 c2 | B4 G4 | F4 C4 | D6 ; G,2',
      lute: '~C 0 . 1 2 0 . 1 2 | 0 . 1 . 0 . 1 2 | 0 . 1 2 0 . 1 . | 0 . . . 0 . 1 2 | 0 . 1 . 0 . 1 . | 0 . 1 2 0 . 1 2 | 0 . . . 0 . . . | 0 . 1 . 0 . 1 2',
      tune: 'recorder',
    },
  ],
};

export default play(score);
