import { lower, tremolo } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Home: one room, little in the larder, and everybody in it. Whatever happens later, this is the tune one hums on the way. The
// viola has it first and whole, for that is Mother. Whoever is with her only knows the three steps upwards that it begins with, and
// puts them in wherever she holds a note.

const home = "c3 d e2 | g4 e2 | a2 g2 e2 | d4 G2 | c3 d e2 | a4 g2 | c'4 b a | g2 e2 c2 | f3 g a2";
const onward = "c'4 a2 | d'2 c'2 a2 | b2 c' d' ; e'2- | e'2 d' c' g2";
const jig = 'c2 d e2 g | e2 a g2 e | d2 f a3 | g2 d B2 G';
const back = 'f4 d2 | c3 d e2 | g4 f d | e2 d2 B2 | c4 z2';

export const score: Score = {
  title: 'Thunderbird',
  key: 'C',
  meter: '3/4',
  tempo: 92,
  room: 'parlour',
  form: [
    {
      loud: 'mp',
      chords:
        'C/E | C | F | Gsus4 . G | Am | F | Am/E | C | Dm | F/A | Bb | G | Am | F | C/G | Dm | C/E | Dm7/F | C/G G . | C',
      viola: lower(`${home} | ${onward} | a3 g f2 | e2 g2 c2 | ${back}`),
      cello:
        'z6 | z6 | z6 | z2 G2 B2 | A6 | A2 B2 c2 | e6 | c4 z2 | A4 D2 | F2 G2 A2 | _B4 F2 | G4 z2 | c6 | A6 | G6 | z6 | z6 | z6 | G4 F2 | E6',
      lute: '~C, 0 . . . 2 . | 0 . . . 23 . | 0 . . . 2 . | 0 . . . . . | 0 . . . 2 . | 0 . . . 23 . | 0 . . . 2 . | 0 . 2 . 3 . | 0 . 2 . 3 . | 0 . . 2 3 . | 0 . 2 . 3 . | 0 . . 2 3 . | 0 . 23 . 23 . | 0 . 2 . 3 . | 0 . . . 2 . | 0 . . 2 3 . | 0 . . . 2 . | 0 . . . 2 . | 0 . 2 . 3 . | 0 . 2 . . .',
      tune: 'viola',
    },
    // She has stopped singing and goes on with her work. After a while somebody hums what she left off.
    {
      loud: 'mp mf',
      chords: 'C/E | F | Dm7 | G | Am | F/A | Dm7/F | G',
      lute: '~C 0 . 2 . 3 . | 0 . 2 . 3 . | 0 . 2 . 3 . | 0 . . 2 3 . | 0 . . 3 . . | 0 . . . 3 . | 0 . . 3 . . | 0 . . . 2 .',
      cello: 'z6 | z6 | z6 | z4 G2 | c3 d e2 | a4 f2 | d2 f2 e2 | d4 z2 & ~ 0 | 0 | 0 | 0 . | . | . | . | .',
    },
    // The children dance to it: her tune in half the bars, in two, whatever the others count. A spoon answers.
    {
      loud: 'mf',
      chords: 'C/E | Am/C | Dm/F | G | Am | C/E | D7/F# | G',
      mandolin: `${jig} | c2 d e2 a | g2 c' b2 a | a2 ^f d3 | g2 d B2 G`,
      lute: '~C, . . 2 . . . | . . 2 . . 3',
      cello: '~ 0 0',
      drum: '~ . . . k . . | . . . k k k | . . . k . . | . . . k . k',
    },
    // The coins are counted: the tune with holes in it. There is one less than yesterday, and nobody says so.
    {
      loud: 'mp',
      pace: 0.94,
      chords: 'Am | F | Fm | C/E',
      mandolin: `c3 z e2 | a4 z2 | _a2 ${tremolo('_a', 2)} z2 | g4 z2`,
      lute: 'z2 E2 C2 | z6 | F4 C2 | E2 G2 z2 & A,,6 | F,,6 | F,,6 | E,,6',
      viola: 'z6 | z4 C2 | _A4 F2 | G6',
      cello: 'z6 | z6 | z6 | z4 G2',
    },
    // One begins to plan, another has already understood; for two bars they live in a better house.
    {
      loud: 'p mp',
      chords: 'F | C/G | Dm/F | F | E/G# | E | Am | F | C/G | Em | Dm7 | G7/B',
      cello:
        "A2 B c3 | e5 c | d2 e f3 | a2 g f c2 | e2 ^f ^g3 | b5 ^g | c'3 b a b | c'2 a f3 | e f g4 | b2 g3 e | f2 e d3 | d3 G A B",
      flute: "z6 | c2 d2 e2 | f6 | z6 | z6 | e2 ^f2 ^g2 | a6 | z6 | z6 | g2 a2 b2 | c'4 a2 | b4 z2",
      lute: '~C, 0 . . . 2 . | 0 . . . . . | 0 . . . 2 . | 0 . 2 . 3 . | 0 . . 2 3 . | 0 . 2 . 3 . | 0 . . 2 3 . | 0 . 2 . 3 . | 0 . . . 2 . | 0 . . 2 3 . | 0 . . . 2 . | 0 . . . . .',
      tune: 'cello',
    },
    // The children know it too, an octave higher, and she comes in behind them: it is a round, and nobody had noticed. Where the tune
    // comes down, the coin is still missing, but this time they all sing on to the end, and together.
    {
      loud: 'p mf',
      chords:
        'Am | Em | F | G | Am | Dm7/F | Am/E | C6/E | F | Am7 | Bb | G | Am | Fm | C/G | Dm | Am | Dm7/F | C/G G . | C',
      flute: `${home} | ${onward} | _a2 z2 f2 | e2 g c3 | ${back}`,
      viola: `z6 | z6 | ${lower(home)} | D4 G2 | A4 c2- | c6 | c4 G2 | ${lower(back)}`,
      cello: '~ 0',
      lute: '~C, . . . . . . | . . . . . . | . . . . 2 . | . . . . 2 . | . . . . 2 . | . . . . 2 . | . . 2 . 3 . | . . 2 . 3 . | . . 2 . 3 . | . . . 2 3 . | . . 2 . 3 . | . . . 2 3 . | . . 2 . 3 . | . . . . . . | . . . . 2 . | . . . . 2 . | . . . . 2 . | . . . . 2 . | . . 2 . 3 . | . . . . . .',
      tune: 'flute',
    },
    // Nobody wants to be the first to get up.
    {
      loud: 'mp',
      chords: 'Am | F/A | Dm7/A | G7/B',
      lute: '~C 0 . . 2 3 4 | 0 . 3 . 2 .',
      cello: '~ 0',
    },
    // The spoon again, and the cello hums home under it as if it had always been its bass.
    {
      loud: 'mf',
      chords: 'C | Am/C | Dm/F | G | Am/C | F/A | Dm/F | E7',
      mandolin: `${jig} | e2 a c'2 b | c'2 a f3 | d2 f a2 f | ^g2 e B3`,
      cello: 'z6 | z6 | z6 | z6 | C3 D E2 | A4 G2 | F4 A2 | B6',
      lute: '~C, . . 2 . . . | . . 2 . . 3',
      drum: '~ . . . k . . | . . . k k k | . . . k . . | . . . k . k',
      tune: 'mandolin',
    },
    // The candle is put out. She hums on from the middle, and doesn't reach the end.
    {
      loud: 'mp p',
      chords: 'Dm | F/A | G/B | Am/C | Dm | C/E | G | G/B',
      viola: lower("f3 g a2 | c'5 a | d'2 c' b g2 | a2 e4 | f4 e d | a2 g c3 | d5 B | G3 z3"),
      flute: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z B d2 z2',
      cello: 'A6 | A4 c2 | B6 | c6 | A6 | G6 | B6 | z6',
      lute: '~C, 0 . . . 23 . | 0 . . 2 . . | 0 . . . 23 . | 0 . . 2 . . | 0 . . . 23 . | 0 . . 2 . . | 0 . . . . . | 0 . 2 . . .',
      tune: 'viola',
    },
  ],
};

export default play(score);
