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
  tempo: 78,
  room: 'chapel',
  form: [
    // A bell, and one begins. The tune goes up, and the bass goes down.
    {
      loud: 'mp mf',
      chords: 'C | Em/B Am | F C/G | G7',
      viola: first,
      cello: 'C8 | B,4 A,4 | F,4 G,4- | G,8',
      bells: "c'8 | z8 | z8 | z8",
      lute: '~G, 0 . 1 . 3 . 2 . | 0 . 1 . 3 . 2 . | 0 . 2 . 1 . 3 . | 0 . 1 3 . . . .',
      tune: 'viola',
    },
    // A voice answers under the long notes, and climbs along from the third line on.
    {
      loud: 'mf',
      chords: 'Am | F | D7/F# G | C | Dm | Dm7 | G G/B | Am C/E',
      viola: `${second} | ${third}`,
      alto: 'z8 | C2 D2 F2 E2 | D4 G2 F2 | E4 D2 C2 | D3 E F2 G2 | A4 F4 | G3 A B4 | c2 B2 c2 B2',
      cello: 'A,8 | F8 | ^F4 G4 | C8 | D8- | D8 | G,4 B,4 | A,4 E4',
      lute: '~G, . . 1 . . . 2 . | . . 1 . 2 . . . | . . 2 . . . 1 . | . . 1 . . . 2 . | . . 1 . . . 2 . | . . 1 . . . 2 . | . . 1 . . . 1 . | . . 1 . . . 1 2',
      harmonium: '~E, . | . | . | . | 12 | 12 | 12 | 12',
      tune: 'viola',
    },
    // They meet on the last note.
    {
      loud: 'mf mp',
      slowing: true,
      chords: 'F | C/E Am | Dm G7 | C',
      viola: last,
      alto: 'A4 F4 | E4 C4 | D4 G,4 | C6 z2',
      cello: 'F8 | E4 A,4 | D4 G,4 | C8',
      lute: '~G, . . 1 . . . 2 . | . . 1 . . . 1 . | . . 1 . . . 1 . | . . 1 . 2 . . .',
      harmonium: '~E, 12',
      tune: 'viola',
    },
    // Names are called, each a step higher, and a bell and a few voices answer. The third takes longer, and the
    // cello stands by.
    {
      loud: 'mp',
      chords: 'Am | Em/G | Dm | G | C/E | F | Dm | G',
      oboe: 'E2 c4 B2 | G6 z2 | F2 d4 c2 | B6 z2 | G2 e4 d2 | c2 f4 e2 | d6 A2 | B4 z4',
      alto: 'z8 | z4 E4 | z8 | z4 D4 | G8 | A8 | F8 | G6 z2',
      tenor: 'z8 | z4 B,4 | z8 | z4 B,4 | C8 | C8 | A,8 | B,6 z2',
      cello: 'z8 | z8 | z8 | z8 | E8 | F8 | D8 | G,8',
      bells: 'z8 | g8 | z8 | g8 | z8 | z8 | z8 | g8',
      lute: '~G, 0 . . . 13 . . . | 0 . 1 . 2 . . . | 0 . . . 12 . . . | 0 . 1 . 2 . . . | 0 . . . 1 . . . | 0 . . . 1 . 2 . | 0 . 1 . 2 . 1 . | 0 . 1 . 2 . . .',
      tune: 'oboe',
    },
    // The fourth name is not called. The bell answers it all the same.
    {
      loud: 'mf',
      chords: 'Gm | Gm7/C',
      alto: 'z8 | z4 D4',
      tenor: 'z8 | z4 _B,4',
      bells: "z8 | [gg']8",
      lute: '~D 0 . 1 2 13 . 2 . | 0 . 1 2 . . 1 .',
      tune: 'oboe',
    },
    // Somebody begins again, and it is no longer the same chord.
    {
      loud: 'p',
      chords: 'Fmaj7 | C/E | Dm C/E | Dm/F G/B',
      horn: 'C3 D E3 F | G3 A G2 E2 | A4 G2 E2 | D6 z2',
      lute: '~A, 0 . . . 2 . 1 . | 0 . 1 . 2 . 1 . | 0 . 1 . 0 . 1 . | 0 . 1 . 0 . 1 2',
      tune: 'horn',
    },
    // The second line doesn't start from the ground any more; there is none until its last bar.
    {
      loud: 'p mf',
      chords: 'Am C/E | F | Dm7 G | C C7/E',
      clarinet: 'E3 F G2 c2 | A3 c A2 G2 | {d}c4 B2 A2 | G8',
      viola: 'z8 | C2 D2 F2 E2 | F4 D4 | G4 _B4',
      horn: 'C8- | C8 | A,4 G,4 | C8',
      fiddle: 'z8 | z8 | z8 | z6 c2',
      cello: 'z8 | z8 | z8 | C,4 E,4',
      lute: '~A, . . 1 . 2 . 1 . | . . 1 . 2 . . . | . . 1 . . . 1 . | 0 . 1 . 0 . 1 .',
      tune: 'clarinet',
    },
    // All who are left. One holds the long note, and under it the others begin anew.
    {
      loud: 'f ff',
      chords: 'F | F | G | C/G',
      fiddle: `${higher(bars(third, 0, 3))} | e'8`,
      clarinet: `${bars(third, 0, 2)} | B3 c d4 | c3 d e4`,
      viola: 'A,6 D2 | F6 C2 | D6 G2 | G6 E2',
      horn: 'C6 D2 | C8 | D8 | C3 D E4',
      cello: 'F,8- | F,8 | G,8- | G,8',
      lute: '~D 0 . . . 1 . . .',
      bells: "a8 | z8 | z8 | e'8",
      tune: 'fiddle',
    },
    // The bass comes down step by step, and the first line fits under the last one.
    {
      loud: 'ff mf',
      slowing: true,
      chords: 'Em/B Am | Am/G F | C/E Am | Dm G7',
      fiddle: `e'6 d'2 | ${higher(bars(last, 0, 3))}`,
      clarinet: `e6 d2 | ${bars(last, 0, 3)}`,
      viola: 'G4 E4 | E4 F4 | E4 C4 | A,4 F,4',
      horn: 'G4 E4 | A6 G2 | E8 | D8',
      cello: 'B,4 A,4 | G,4 F,4 | E,4 A,4 | D,4 G,4',
      lute: '~D 0 . . . 0 . . .',
      tune: 'fiddle',
    },
    // The last note comes, and the bass comes home with it, but between them the chord is dark. A voice holds out against it, until
    // the viola comes down to her. They have to sing the line again.
    {
      loud: 'mp',
      slowing: true,
      chords: 'Fmadd9/C | C | Dm7b5 G7 | C',
      viola: `c2 _A6 | G2 E6 | ${bars(last, 2, 3)} | C8`,
      alto: 'F2 G6 | G2 C6 | C4 B,4 | G,8',
      tenor: '_A,2 F,6 | E,8 | _A,4 F,4 | E,8',
      cello: 'C8 | C8 | D4 G,4 | C8',
      tune: 'viola',
    },
    // Nobody knows what to say. A bell does.
    { loud: 'mf', chords: 'G', bells: "[gg']8", lute: '~D 0 . . . 1 . 2 .', tune: 'viola' },
    // Outside it is an ordinary day, and a boy whistles it, all of it, twice as fast. He thinks that the dark note belongs to it.
    {
      loud: 'mp',
      pace: 1.06,
      bow: 4,
      chords: 'C C/E | F G | Am Dm/F | C/G C/E | Dm F/A | G C | Fm C/E | Dm G7 C .',
      recorder:
        "c3/ d/ e2 {a}g2 e2 | a2 g e {e}d3 G | c3/ d/ e g a3 g | c'2 b a g3 ; e | f3/ g/ a b c' b a2 | b3/ c'/ d' e'4 d' | c' _a3 g e3 | f e d B c4",
      lute: '~C 0 . 1 2 0 . 1 2 | 0 . 1 . 0 . 1 2 | 0 . 1 2 0 . 1 . | 0 . . . 0 . 1 2 | 0 . 1 . 0 . 1 . | 0 . 1 2 0 . 1 2 | 0 . . . 0 . . . | 0 . 0 . 0 . 1 2',
      tune: 'recorder',
    },
    // He has turned the corner.
    { loud: 'mp', chords: 'C', lute: '~C 0 . 1 . 2 . . .' },
  ],
};

export default play(score);
