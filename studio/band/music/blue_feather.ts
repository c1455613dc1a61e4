import { play } from '../score/play';
import type { Score } from '../score/score';

// He is there in the flesh, and he can dance. The bow of "Vanishing" (a long note and a turn) over a habanera: charm with a
// hand already on the door. The tune is his, the cello's; the mandolin mimics him half a bar behind; the flute is whom he asks,
// and in the end she dances his steps by herself. He arrives wherever he likes, she only once.

const steps = 'a4 f e f2 | d2 _b3 a g2 | a3 g e2 ^c2 | d4 d2/3 e2/3 f2/3 g2';
const charm = `${steps} | a2 _b2 d'4 | c'4 a g a2 | _b3 a e2 g2 | f4 d e f g`;
// And he has more to say: the bow again, each time to somebody taller.
const more =
  "_b4 g ^f g2 | d'4 _b a _b2 | c'3 _b a2 f2 | g2 a _b e'4- | e'2 d' ^c' d'2 a2 | _b3 a g2 e2 | f2 g a e2 ^c2 | d6 z2";
// She turns upwards where he bows.
const hers = `${steps} | a2 _b2 d'4 | c'4 a _b c'2 | e'3 d' ^c'2 e'2 | d'6 z2`;
const flourish =
  "{_b}a4 f e f g | d2 {c'}_b3 a g _b | {_b}a3 g e2 ^c2 | d4 d2/3 f2/3 a2/3 d'2 | d'2 c' _b f2 _b2 | c'4 a g a b | e'3 d' b2 ^g2 | a4 e2 ^c2";
const chords = 'Dm | Gm | A7/E | Dm/F | Bb | F/A | E7/G# | A7/C#';
const habanera = '~ 0 . . 2 3 . 2 . | 0 . . 2 3 . . . | 0 . . 2 3 . 2 . | 0 . . 2 0 . 2 .';
const drums = '~ D . . k T . k . | D . . k T . . .';

export const score: Score = {
  title: 'Blue Feather',
  key: 'Dm',
  meter: '4/4',
  tempo: 116,
  room: 'cellar',
  bow: 4,
  form: [
    {
      loud: 'mf',
      chords: 'Dm | A',
      cello: 'z8 | z4 z e f g',
      bass: habanera,
      mandolin: '~G . . . 23 34 . 23 .',
      drum: drums,
    },
    {
      loud: 'mp',
      chords: `${chords.replace('E7/G# | A7/C#', 'Gm7 C7 | F/A')} | Gm | Bb | F/A | C7 A7/C# | Dm | Gm | Dm/A A7 | Dm/F`,
      cello: `${charm} | ${more}`,
      viola: `${'z8 | '.repeat(8)}D2 E2 G4 | F6 z2 | F4 C4 | E4 G2 E2 | D4 F4 | D4 G4 | F4 E2 G2 | F2 A2 D2 z2`,
      mandolin: '~G, . . . 2 3 . 2 . | . . . 2 . . 3 .',
      bass: habanera,
      drum: drums,
    },
    // He leaves out the long note, and waits until somebody puts it in.
    {
      loud: 'p',
      chords: 'Dm | Bb | G | C7/E',
      cello: "z4 f e f2 | z4 _b a _b2 | z4 b a b2 | c'4 _b2 g2",
      flute: "z8 | d'4 z4 | d'4 z4 | e'4 d'2 c'2",
      bass: 'D8 | _B,8 | G,8 | E,8',
      drum: '~ . . . k . . k .',
    },
    // Once round the whole room, and one stands exactly where he wanted one.
    {
      loud: 'mp mf',
      chords: 'Dm | Gm | C7 | F | Bb | Em7b5 | A7/C# | Dm',
      cello: "f2 e f d'4 | d'2 c' _b g4 | e2 d e c'4 | c'2 _b a f2 a2 | d2 c d _b4 | _b4 a g a2 | g3 f e2 ^c2 | d4 z4",
      mandolin: "z4 f2 e f | g4 _b2 a _b | c'4 e2 d e | f4 a2 g a | _b4 d2 c d | e4 z4 | z4 g2 e2 | f4 z4",
      viola: 'z8 | z8 | z8 | z8 | F8 | E8 | E4 G4 | F6 z2',
      bass: habanera,
      drum: '~ D . . k T . k . | D . . k . . k .',
    },
    // She says what she would like. She tries his bow on the way, and his climb, and does not get to the end of it.
    {
      loud: 'mp',
      chords: 'F | C7/E | Dm | Bb | Gm | Dm/F | Em7b5 | A7',
      flute:
        "z2 {d'}c'3 _b a2 | g2 a2 _b2 g2 | a4 g f a2 | d'4 c' _b c'2 | _b2 c'2 d'4- | d'2 c' _b a2 f2 | g2 a _b e'2 d'2 | ^c'4 z4",
      cello: 'F4 A4 | c8 | F4 A4 | d8 | _B4 G4 | A6 F2 | G4 _B4 | G4 z2 ^c2',
      lute: '~F, 0 . . 23 . . . . | 0 . . . . . 2 .',
    },
    // Two steps, a turn, and the wall is nearer than it was.
    {
      loud: 'p mf',
      chords: 'Dm | Em7b5 | Dm/F | D7/F# | Gm | E7/G# | A | Gdim7/Bb',
      cello:
        "f3 e d2 z2 | g3 f e2 z2 | a3 g f e f a | c'3 _b a2 c'2 | _b3 a g2 _b2 | b2 a ^g b2 a ^g | ^c'2 b a ^c'2 b ^c' | e'4 z4",
      flute: 'z6 a2 | z6 _b2 | z8 | z8 | z8 | z8 | z8 | z8',
      viola: 'z8 | z8 | z8 | z4 D4 | D8 | E8 | E8 | G4 z4',
      bass: '~ 0 . . . 0 . . .',
      drum: '~ . . . k . . k . | . . . k T . k .',
      lute: '~D, . . 2 . . 3 . .',
    },
    // He shows everything he can. She says one word to each of his sentences, and then has a sentence of her own.
    {
      loud: 'mf f',
      chords,
      cello: flourish,
      flute: "d'2 z6 | _b2 z6 | a2 z6 | f2 z6 | z8 | z4 a2 f2 | e4 ^g2 b2 | ^c'6 z2",
      mandolin: '~G, . . . 2 3 . 2 .',
      bass: habanera,
      drum: '~ D . . k T . k k | D . . k T . k .',
    },
    // Nobody leads her.
    {
      loud: 'mp',
      chords: chords.replace('E7/G# | A7/C#', 'A7/C# | Dm'),
      flute: hers,
      viola: 'z8 | z8 | z8 | F4 z4 | z8 | z8 | z8 | z8',
      cello: 'F4 A4 | _B4 G4 | E4 G4 | F8 | F4 D4 | F4 A4 | G4 E4 | F8',
      lute: '~A, 0 . . 2 0 . 2 . | 0 . . 2 . . 3 .',
      drum: '~ . . . k . . k .',
    },
    {
      loud: 'mp p',
      chords: 'Dm | Gm | E7/G# | A/C#',
      cello: 'a4 f e f2 | _b4 g ^f g2 | b4 ^g ^f ^g2 | a4 e2 ^c2',
      bass: habanera,
      drum: drums,
    },
  ],
};

export default play(score);
