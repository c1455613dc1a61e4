import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The scaffold, the knife, the struggle. A march with the rhythm of Bright's home in its mouth, and nobody there to help. It
// stumbles: terror does not come in even steps. Before the end somebody hums, very softly, and is not allowed to finish.

const march = 'A3 B c2 A2- | A c3 A4 | d3 e f2 e2- | e3 ^f ^g4 | a3 g f2 d2- | d f2 e d4 | B2 c2 d2 B2 | A6 z2';
const blows = 'A3 B c B A2- | A c d c A4 | d3 e f d e2- | e3 ^f ^g4 | a3 g f e d2- | d f2 e d4 | B2 c2 d c B2 | A6 z2';
const chords = 'Am | F | Dm/F | E | F | Dm | E7 | Am';
const drums = '~ D . k D . k T . | D . . k T . k .';
const bow = '~ 0 . 0 0 . 0 0 . | 0 . 0 0 0 . 0 0';

export const score: Score = {
  title: 'Crisis',
  key: 'Am',
  meter: '4/4',
  tempo: 126,
  room: 'cellar',
  form: [
    { loud: 'mp', chords: 'Am | E', bass: bow, viola: '~E 2 . 2 3 2 . 2 3', drum: drums },
    { loud: 'mf', chords, tenor: lower(march), bass: bow, drum: drums },
    // The crowd has seen her.
    {
      loud: 'mf f',
      chords: 'Am | Bb | Am | E7 | Dm | Bb/D | E7 | E7',
      trumpet: 'z2 A2 c2 e2 | f6 d2 | c2 e2 A4 | z2 ^G2 B2 e2 | f6 d2 | d2 f2 _B4 | B4 d2 e2 | ^G6 z2',
      viola: '~E 2 . 2 3 2 . 2 3',
      bass: bow,
      drum: '~ D . D k . k D . | T . . k D . k k',
    },
    {
      loud: 'f',
      chords,
      viola: march.replace('A3 B c2 A2- | A c3 A4', "a3 b c'2 a2- | a c'3 a4"),
      tenor: 'A,8 | A,8 | F,8 | ^G,6 z2 | A,8 | A,8 | ^G,4 B,4 | A,6 z2',
      bass: bow,
      drum: drums,
      tune: 'viola',
    },
    // Everything goes far away. One hears one's own blood.
    {
      loud: 'pp p',
      chords: 'Am | Em/G | F | E | Am | D7/F# | F | E7',
      cello: 'e6 c2 | B6 z2 | A4 c4 | B6 z2 | e6 c2 | d4 a4 | f4 c4 | d6 z2',
      harmonium: '[A,,E,]8 | [G,,E,]8 | [F,,C,]8 | [E,,B,,]8 | [C,E,]8 | [^F,,D,]8 | [F,,C,]8 | [E,,D,]8',
      drum: '~ D k . . . . . . | D k . . . . . .',
    },
    {
      loud: 'mf ff',
      chords: 'Am | F | Dm/F | E | F | Bb/D | E7 | Am',
      trumpet: blows.replace('f2 e d4', 'f2 e d2 _B2'),
      tenor: 'z8 | C8 | z8 | B,6 z2 | z8 | D8 | B,4 D4 | C6 z2',
      viola: '~A, 2 . 2 3 2 . 2 3',
      bass: bow,
      drum: drums,
    },
    {
      loud: 'ff f',
      chords: 'F | Dm | E7 | E7',
      trumpet: 'a3 g f2 e2 | f3 e d4 | e2 d2 B2 ^G2 | e6 z2',
      tenor: 'C8 | A,8 | ^G,4 B,4 | B,6 z2',
      bass: bow,
      drum: '~ D . D k D . k k',
    },
    // Home, as far as she gets.
    {
      loud: 'p mf',
      pace: 0.9,
      chords: 'Am | Am/C | F | E/G# | Am | Dm/F | E7 | E7',
      cello: 'A3 B c4 | e4 c4 | f3 e c4 | B8 | A3 B c4 | f4 d4 | d2 c2 B4 | z8',
      bass: '~ 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . 0 0 0 0 0 0',
      drum: '~ . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | D . k k D k D k',
    },
  ],
};

export default play(score);
