import { bars, lower, tremolo } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Home: one room, little in the larder, and everybody in it. Whatever happens later, this is the tune one hums on the way. The
// viola has it first and whole, for that is Mother. Whoever is with her only knows the three steps upwards that it begins with, and
// puts them in where she holds a note, or goes up with her.

const home = "c3 d e2 | g4 e2 | a2 g2 e2 | d4 G2 | c3 d e2 | a4 g2 | c'4 b a | g2 e2 c2";
const climb = "f3 g a2 | c'4 a2 | d'2 c' a2 z | b2 c' d' ; e'2-";
const back = 'f4 d2 | c3 d e2 | g4 f d | e2 d2 B2 | c4 z2';
const jig = 'c2 d e2 g | e2 a g2 e';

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
        'C | C/E | F . C | G | Am | F . C/E | Am . Em/G | C/E | Dm | F/A | Bb | G . Em/G | Am | F . Dm7 | C/E . Am7 | Dm . G/B | C | Dm7/F | C/G G . | C',
      viola: lower(`${home} | ${climb} | e'2 d' c' g2 | a3 g f2 | e2 g2 c2 | ${back}`),
      cello:
        'z6 | z6 | z6 | z6 | z6 | A2 B2 c2 | e6 | c4 z2 | A6 | F2 G2 A2 | F6 | G2 A2 B2 | c6- | c6 | G6 | A4 z2 | z6 | z6 | G4 F2 | E6',
      lute: '[C,E,G,]6 | E,6 | F,4 C,2 | G,, G, A, B, z2 | A,,6 | F,,4 E,,2 | A,,4 G,,2 | E,,6 | D,6 | A,,6 | _B,,6 | G,,6 | A,,6 | F,,4 D,2 | E,4 A,,2 | D,4 B,,2 | C,6 | F,,6 | G,,6 | C,6 & ~G, . | . . 12 . . . | . . 1 . . . | . | . . 1 . 2 . | . | . . 12 . . . | . . . . 1 . | . . 1 . . . | . | . . 2 . . 3 | . | . . 1 . 2 . | . | . | . . 12 . . . | . . 1 . . . | . . 13 . . . | . | . . 1 . 2 .',
      tune: 'viola',
    },
    // She has stopped singing and goes on with her work. Somebody hums it after her, at half her pace.
    {
      loud: 'mp',
      chords: 'Am | . | C/E | . | F | C/E | Dm/F | G',
      cello: 'c6 | d2 e4 | g6- | g2 z4 | a4 g2- | g2 e4 | d6 | z6',
      lute: '~C 0 . 1 . 3 . | . . 2 . . . | 0 . 1 . 3 . | . . . . . . | 0 . 1 . 4 . | 0 . 2 . . . | 0 . 1 . 3 . | 0 . . . . . & z6 | z6 | z6 | z2 c d e2 | z6 | z6 | z6 | z2 G A B2',
      tune: 'cello',
    },
    // The children dance to it: her tune in half the bars, and in two. A spoon answers.
    {
      loud: 'mf',
      chords: 'C | Am | Dm/F | G | Am | C/E | D7/F# | G',
      mandolin: `${jig} | d2 f a3- | a g f d2 G | c2 d e2 a | g3 c'2 b | a2 ^f d2 a | g3 z3`,
      lute: '~G, . | . | . | . . 2 . 3 .',
      cello: '~C 0 0 | 0 .',
      drum: '~ . . . k . . | . . . k k k | . . . k . . | . . . k . k | . . . k . . | . . . k k k | . . . k . . | . . . k . .',
    },
    // The coins are counted: the tune with holes in it. There is one less than yesterday, and nobody says so.
    {
      loud: 'mp',
      pace: 0.94,
      chords: 'Am | F | Fm | C/E',
      mandolin: `c3 z e2 | a4 z2 | _a2 ${tremolo('_a', 2)} z2 | g4 z2`,
      lute: 'z2 E2 C2 | z6 | F4 C2 | E2 G2 z2 & A,,6 | F,,6 | F,,6 | E,,6',
      viola: 'z6 | z4 C2- | C6- | C6',
      cello: 'z6 | z6 | z6 | z4 e2',
    },
    // One begins to plan, and for eight bars they live in a better house. Then C sharp is C again.
    {
      loud: 'p mp',
      chords: 'A/E | E | D | A | Bm7 | E7/G# | A E . | A | F | C/E | Dm7 | G7',
      cello:
        "^c2 d e3 | ^g5 e | ^f2 ^g a3 | ^c'2 b a ^c2 | ^f2 ^g a3 | d'5 b | ^c'2 b2 ^g2 | a6- | a2 g f c2 | g4 e2 | f2 e d3 | d3 G A B",
      flute: 'z6 | e2 ^f2 ^g2 | a2 ^f4 | z6 | z6 | z4 ^f2 | e2 d2 B2 | ^c6 | c6 | z6 | z6 | z6',
      lute: '~G, 0 . 1 . 2 . | 0 . . . . . | 0 . . . 2 . | 0 . 2 . 3 . | 0 . . 3 . . | 0 . 4 . . . | 0 . 0 . . . | 0 . 2 . 3 . | 0 . . . . . | 0 . . . 2 . | 0 . . 1 . . | 0 . . . . .',
      tune: 'cello',
    },
    // The children know it too, an octave higher, and she comes in behind them: it is a round, and nobody had noticed.
    {
      loud: 'mp mf',
      chords: 'Am | Em | F . C | G | Am | Dm7/F | Am/E | C6/E',
      flute: home,
      viola: `z6 | z6 | ${lower(`${bars(home, 0, 3)} | d6 | ${bars(home, 4, 6)}`)}`,
      cello: '~G, 0',
      lute: '~G, . | . | . . . . 2 . | . . . . 2 . | . . 1 . . . | . . . . 1 . | . . 1 . 2 . | . . 2 . 3 .',
      tune: 'flute',
    },
    // The ground climbs with them now. Where the tune comes down, the coin is still missing.
    {
      loud: 'mf f',
      chords: 'Dm7 | Am7/E | Bb/F | G . E7/G# | Am | Fm | C/G | Dm . G/B',
      flute: `${climb} | e'4 d' c' | _a2 z2 f2 | e2 g c3 | f4 d2`,
      viola: lower("c'4 b a | g2 e2 c2 | f3 g a2 | d6 | c4 a2 | c'6 | c'4 g2 | a4 g2"),
      mandolin: `z6 | z6 | z6 | z6 | z6 | z2 ${tremolo('_a', 2)} z2 | z6 | z6`,
      cello: 'D6 | E6 | F6 | G4 ^G2 | A6 | F6 | G6 | D4 B,2',
      lute: '~G, . . 13 . . . | . . 13 . . . | . . 2 . 3 . | . . . . 12 . | 0 . . . 12 . | . | . . 12 . . . | . . 1 . . .',
      tune: 'flute',
    },
    // But this time they all sing on to the end, and together.
    {
      loud: 'mf',
      chords: 'C | G7/F . Dm/F | C/G G . | C',
      flute: bars(back, 1),
      viola: lower('e3 f g2 | b4 a2 | g2 f2 d2 | e4 z2'),
      cello: 'C6 | F6 | G6 | C6',
      lute: '~G, . . 1 . 2 . | . . 23 . . . | . . 1 . 2 . | . . 12 . . .',
      slowing: true,
      tune: 'flute',
    },
    // Nobody wants to be the first to get up.
    {
      loud: 'mp',
      chords: 'Am | C . G/B | F | G',
      viola: 'z6 | E4 D2 | C6 | B,4 z2',
      cello: 'z6 | z6 | A6 | G6',
      lute: '~G, 0 . 1 2 3 . | 0 . 2 . 0 . | 0 . . . 2 . | 0 . . . . .',
      drum: '~ . | . | . | . . . k . k',
      tune: 'viola',
    },
    // The spoon again, and the three steps for whoever wants to join in.
    {
      loud: 'mf',
      chords: 'C | Am/C | Dm/F | G',
      mandolin: `${jig} | d2 f a3- | a2 g d'3`,
      flute: 'z6 | z6 | z6 | z3 G A B',
      lute: '~G, 0 . 2 . . . | 0 . . . . . | 0 . 2 . . . | 0 . 2 . . .',
      drum: '~ . . . k . . | . . . k k k | . . . k . . | . . . k . k',
      tune: 'mandolin',
    },
    // The cello hums home under the dance as if it had always been its bass.
    {
      loud: 'mf mp',
      chords: 'Am | F . C/E | Dm7 . Em | Am7',
      mandolin: "a3 z3 | c'2 a c'2 e | f3 z3 | e2 c' a3",
      cello: bars(home, 4),
      lute: '~G, 0 . 2 . . . | 0 . . . 0 . | 0 . . . 0 . | 0 . 2 . . .',
      drum: '~ . . . k . . | . . . k k k | . . . k . . | .',
      tune: 'cello',
    },
    // The candle is put out. She hums on from the middle, and doesn't reach the end.
    {
      loud: 'mp p',
      chords: 'Dm | F/A | G/B | Am/C | Dm | C/E | G | G/B',
      viola: lower("f3 g a2 | c'5 a | d'3 b g2 | a2 e4 | f4 e d | a2 g c3 | d5 B | G3 z3"),
      flute: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z B d2 z2',
      cello: 'A6 | F6 | G6 | c6 | A6 | G6 | B6 | z6',
      lute: '~G, 0 . 2 . . . | 0 . . . 2 . | 0 . 1 . . . | 0 . . 1 2 . | 0 . . . . . | 0 . 2 . . . | 0 . . . . . | 0 . . . . .',
      slowing: true,
      tune: 'viola',
    },
  ],
};

export default play(score);
