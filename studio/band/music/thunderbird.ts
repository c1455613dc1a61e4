import { bars, lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Home: one room, little in the larder, and everybody in it. Whatever happens later, this is the tune one hums on the way. The
// viola has it first and whole, for that is Mother. The children have a song of their own. Both have been sung in this room for
// years before somebody sings them at once.

const home = "c3 d e2 | g4 e2 | a2 g2 e2 | d4 G2 | c3 d e2 | a4 g2 | c'4 b a | g2 e2 c z";
const theirs = "e2 c4 | d2 B4 | c d e2 c2 | B2 d4 | e2 g4 | f2 c'4 | a2 g f e2 | d2 c4";

export const score: Score = {
  title: 'Thunderbird',
  key: 'C',
  meter: '3/4',
  tempo: 92,
  room: 'parlour',
  form: [
    // She sings at once, as one does in a kitchen. In the eleventh bar a door stands open to B flat. She sings past it.
    {
      loud: 'mp mf',
      chords:
        'C | C/E | F . C | G | Am | F . C/E | Am . Em/G | C/E | Dm | F/A | Bb | G . Em/G | Am | F . Dm7 | C/E . Am7 | Dm . G/B | C . Am | Dm7/F | C/G G . | C',
      viola: lower(
        `${home} | f2 g2 a2 | c'4 a2 | d'2 c' a2 z | b2 c' d' ; e'2- | e'2 d' c' g2 | a3 g f2 | e2 g2 c2 | f4 d2 | c d e2 a2 | g4 f d | e2 d2 B2 | c4 z2`,
      ),
      cello:
        'G6 | G6 | F4 G2- | G6 | E6 | F2 A2 c2 | e6 | G4 z2 | A6 | F2 G2 A2 | F6 | G2 A2 B2 | c6- | c4 A2 | G6 | A4 G2 | E6 | A6 | G4 F2 | E6',
      lute: '[C,E,]6 | E,6 | F,4 C,2 | G,, G, A, B, z2 | A,,6 | F,,4 E,,2 | A,,4 G,,2 | E,,6 | D,6 | A,,6 | _B,,6 | G,,6 | A,,6 | F,,4 D,2 | E,4 A,,2 | D,4 B,,2 | C,4 A,,2 | F,,6 | G,,6 | C,6 & ~G, . . 1 . 2 . | . . 1 2 1 . | . . 1 . . . | . | . . 1 . 2 . | . . . . 1 . | . . 1 2 1 . | . . . . 1 2 | . . 1 . 2 . | . . . 2 1 . | . . 2 . 3 . | . . . . 1 . | . . 12 . . . | . . 1 . . . | . . 1 . . . | . . 1 2 . . | . . 1 . 2 . | . . 2 . . . | . . 2 . . . | . . 1 2 . .',
      flute: `${'z6 | '.repeat(19)}z4 G2`,
      tune: 'viola',
    },
    // The children's song: down where hers goes up, and still where hers moves. One low G does for half of it.
    {
      loud: 'mp mf',
      chords: 'C/G | G | C/G | G | C/E | F/A | Dm7/F . C/G | G C .',
      flute: theirs,
      viola: lower('z6 | z6 | z6 | z3 G A B | c4 e2 | f4 c2 | d4 e2 | f2 e4'),
      cello: 'z6 | z6 | z6 | z6 | E,6 | A,6 | F,4 G,2 | G,2 C4',
      lute: '~G, 0 . 2 . 3 . | 0 . 2 3 2 . | 0 . 2 . 3 . | 0 . 2 . . . | 0 . . 1 2 3 | 0 . 2 . . . | 0 . . . 0 . | 02 . 0 . 2 3',
      tune: 'flute',
    },
    // They dance to Mother's, in half the bars and in two. A spoon answers, and before long she is up as well.
    {
      loud: 'mf f',
      chords: 'C | Am | Dm/F | G | Am | C/E | D7/F# | G',
      mandolin: "c2 d e2 g | e2 a g2 e | d2 f a3 | a g f d2 G | c2 d e2 a | g2 g c'2 b | a2 ^f d2 a | g2 d g z2",
      viola: 'z6 | z6 | z6 | z6 | z3 .E2 .E | z3 .G2 .E | z3 .A2 .^F | .D3 z3',
      lute: '~G, . . . 12 . . | . | . . . 12 . . | . . 2 . 3 .',
      cello: '~C 0 0 | 0 .',
      drum: '~ . . . k . . | . . . k k k | . . . k . . | . . . k . k | . . . k . . | . . . k k k | . . . k . . | . . . k . .',
      tune: 'mandolin',
    },
    // The coins are counted, three to a heap, over a bass that doesn't move. The last heap has two. Nobody says so, but her last note
    // is a B flat, and it rubs against the A of the coins.
    {
      loud: 'mp',
      chords: 'Am | Dm/A | Am | Bbmaj7/A',
      viola: 'e2 f e c2 | d4 f2 | e2 d c A2 | _B4 z2',
      mandolin: 'a2 a2 a2 | z6 | a2 a2 a2 | a2 a2 z2',
      cello: 'A6- | A6- | A6- | A6',
      lute: '~G, 0 | . | 0 | .',
      tune: 'viola',
    },
    // The bass goes up half a step, and there is the door to B flat, open. Behind it the lute rocks as it does at home. They
    // have a clock there.
    {
      loud: 'mp mf',
      chords: 'Bb | F7/Bb | Bb | F7/Bb',
      lute: '~C 0 . 1 . 2 . | 0 . 1 2 1 .',
      cello: '~ 0',
      celesta: '~f . | 1 | 1 | 1',
    },
    // So she goes in. For eight bars they live in a better house, where the lute needn't save notes, and she sings the children's song
    // almost as high as they do. It ends on B and not on B flat: that is the kitchen.
    {
      loud: 'mp mf',
      chords: 'Bb | F/A | Gm | F7 | Bb | Eb/G | Cm7/Eb . Bb/F | C/G G .',
      viola: 'd2 _B4 | c2 A4 | _B c d2 _B2 | A2 c4 | d2 f4 | _e2 _b4 | g2 f _e d2 | c2 B4',
      cello: '_B,6 | A,6 | G,6 | F,6 | _B,6 | G,6 | _E,4 F,2 | G,6',
      lute: '~G, 0 1 2 3 2 1 | 0 1 2 3 2 1 | 0 . 1 . 2 . | 0 1 2 3 2 1 | 0 1 2 3 2 1 | 0 1 2 3 2 1 | 0 . 1 2 0 . | 03 . 02 . . .',
      tune: 'viola',
    },
    // Two coins. They are still two, and the lute goes on.
    { loud: 'mf', chords: 'Am | .', mandolin: 'a2 a2 z2 | z6', lute: '~C . | 0 . 1 . 2 .' },
    // The children know hers as well, an octave higher, and she comes in behind them: it is a round. It has no bass yet.
    {
      loud: 'mp mf',
      chords: 'Am | Em | F . C | G | Am | Dm7 | Am | C6',
      flute: "c3 d e2 | {a}g4 e2 | a2 g f e2 | d4 G2 | c3 d e2 | a3 b g2 | c'4 b a | g2 e2 c z",
      viola: `z6 | z6 | ${lower(`${bars(home, 0, 3)} | d6 | ${bars(home, 4, 6)}`)}`,
      lute: '~A, 1 . 2 . 3 . | 1 . 2 3 2 . | 1 . 2 . 1 . | 1 . 2 . . . | 1 . 2 . 3 . | 1 . 3 . . . | 1 . 2 . 3 . | 2 . 3 . 4 .',
      tune: 'flute',
    },
    // They climb past the door, and under the highest note the ground drops away, and comes up again to meet them.
    {
      loud: 'mf f',
      chords: 'Dm7 | Am7/E | Bb/F | G . E7/G# | Am . Am/C | Dm . F | C/G . Am | Dm/F . G',
      flute: "f2 g2 a2 | c'3 b a2 | d'2 c' a2 z | b2 c' d' ; e'2- | e'4 d' c' | a3 g f2 | e2 g c3 | f4 d2",
      viola: lower("c'4 b a | g2 e2 c2 | f2 g2 a2 | d6 | c4 e2 | f4 a2 | g4 e2 | a4 b2"),
      cello: 'D6 | E6 | F6 | G4 ^G2 | A,4 C2 | D4 F2 | G4 A2 | F4 G2',
      lute: '~G, . . 13 . . . | . . 13 . . . | . . 2 . 3 . | . | . | . . 1 . . . | . . 12 . . . | . . 1 . 2 .',
      tune: 'flute',
    },
    // And there they sing both songs at once, the children theirs and she hers. They have always gone together.
    {
      loud: 'f',
      chords: 'C | G/B . Em/G | F C/E . | G . G/B',
      flute: bars(theirs, 0, 4),
      viola: lower(bars(home, 0, 4)),
      cello: 'C6 | B,4 G,2 | F2 E4 | G4 B,2',
      lute: '~G, 0 . . . 1 . | 0 . . . . . | 0 . . . 1 . | 0 . . 1 0 .',
      drum: '~ . . k . k . | . . . . k . | . . k . k . | . . . k k k',
      tune: 'viola',
    },
    // In the middle they exchange them, and Mother's is on top.
    {
      loud: 'f ff',
      chords: 'Am/C | F . C/E | F . Em/G | G C .',
      flute: "c3 d e2 | {b}a4 g2 | c'4 b2 | g2 e d c2",
      viola: lower(bars(theirs, 4)),
      cello: 'C6 | F4 E2 | F4 G2 | G2 C4',
      lute: '~G, 0 . . . 1 . | 0 . . . . . | 0 . . . . . | 0 . 0 . 1 .',
      drum: '~ . . k . k . | . . . . k . | . . k . k . | . . . k k k',
      tune: 'flute',
    },
    // Then they all sing the end of hers together.
    {
      loud: 'mf mp',
      chords: 'C . Am | G7/F . Dm/F | C/G G . | C',
      flute: 'c d e2 {b}a2 | g4 f d | e2 d c B2 | c4 z2',
      viola: lower("e f g2 c'2 | b4 a2 | g2 f2 d2 | e4 z2"),
      cello: 'C4 A,2 | F6 | G6 | C6',
      lute: '~G, . . 1 . . . | . . . . 1 . | . . 1 . 2 . | . . 1 2 1 .',
      slowing: true,
      tune: 'flute',
    },
    // The candle is put out. She hums on from the middle, and falls asleep on a long note.
    {
      loud: 'mp p',
      chords: 'Dm | F/A | Bb | C',
      viola: lower("f2 g2 a2 | {d'}c'4 a2 | d'2 c' a2 z | g2 e4"),
      cello: 'A6 | F6 | D6 | G6',
      lute: '~G, 0 . 1 . 2 . | 0 . . 1 2 . | 0 . 2 . 3 . | 0 . . 1 2 .',
      tune: 'viola',
    },
    // One of the children takes it from her, an octave higher, and ends her song with theirs.
    {
      loud: 'p',
      chords: 'Am/C | G | C | C',
      flute: 'e2 c4 | d2 B4 | c6 | z6',
      lute: '~G, 0 . . 1 . . | 0 . . 1 . . | 0 . 1 2 3 . | 023 . . . . .',
      slowing: true,
    },
  ],
};

export default play(score);
