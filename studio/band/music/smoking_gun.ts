import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Sir Brash has saved everybody, and explains how badly they did it. The bassoon is he: a knock on the table, a jump, and a
// chuckle at himself, each time from a step higher; and at the grandest chord of all he has forgotten the word. It has three
// notes, and the mandolin knows it, for it has laughed at the right places all along. The others (viola) have a tune of their
// own, which needs no help. In the end they tell his story with him: up the steps once, down them all at a run, and the word
// comes in time.

const story =
  '.D2 .D A A4 | G F E F G2 C2 | .F2 .F c c4 | B A G A B2 .G2 | .A2 .A e e4 | f e d e f g a2 | z2 .g2 .e2 .^c2 | d4 z2 A2';
// There were twenty of them now.
const taller = '.D .D .D .A A4 | G2 F E G A B c | .F .F .F .c c4 | B2 A G ;B c d e | .A .A .A .e e4 | g6 _b2';
// They laugh in the gaps, and what they laugh is the word.
const laughs = "z5 .a .f .d | z8 | z5 .c' .a .f | z8 | z5 .e' .c' .a | z8";
// While he tells it himself, they knock along with him first.
const along =
  ".D2 .D z2 [.A.a] [.F.f] [.D.d] | z8 | .F2 .F z2 [.c.c'] [.A.a] [.F.f] | z8 | .A2 .A z2 [.e.e'] [.c.c'] [.A.a] | z8";
// It is quicker downstairs: a knock and a jump on every step.
const falling = '.d2 .d a a4 | .c2 .c g g3 e | ._B2 ._B f f2 d2 | ;.A2 .A e e2 c2 | .G2 .G d e f g2 | g2 _b6';
const rising = 'Dm | C/E | F | G | Am/C | Bb';

const strut = '0 . . . 3 . . . | 0 . . . 3 . 0 .';
const drums = 'D . k . T . k . | D . k . T . k k';

export const score: Score = {
  title: 'Smoking Gun',
  key: 'Dm',
  meter: '4/4',
  tempo: 112,
  room: 'shop',
  lilt: [0, 0.06, 0, 0.06],
  bow: 4,
  form: [
    // He says the word, so that everybody has heard whose it is. The second time there is only the chord. He looks round.
    {
      loud: 'f',
      chords: `${rising} | A7 | Dm | Dm | C/E | F | G | Am | Eb | A7/C# | A7/C# | A7 | Dm | G/D | Dm`,
      bassoon: `${story} | ${taller} | .g2 .g2 z4 | z8 | z2 .g2 .e2 .^c2 | d3 e f2 a2 | b2 a g f e d2 | d6 z2`,
      mandolin: `${along} | z8 | [DA]2 z6 | ${along.replace(/(\.[DFA])2 \.[DFA]/g, '$1 $1 $1')} | z8 | z2 .g2 .e2 .^c2 | z8 | z8 | z8 | [DA]2 z6`,
      viola: `${'z8 | '.repeat(13)}_B,8 | A,8 | z8 | z8 | z8 | z8 | z8`,
      lute: `~C, ${'. . 2 . . . . . | . . 2 . . . 3 . | '.repeat(3)}23 . . . . . . . | . . 2 . . . 3 . | ${'. . 2 . . . 3 . | . . 2 . . . . . | '.repeat(2)}. . 2 . . . 3 . | 2 . . . . . . . | . | . . . . 23 . . . | 2 . . . . . . . | . . 2 . . . 3 . | . . 2 . . . 3 . | . . 2 . 3 . . .`,
      bass: `~ ${`${strut} | `.repeat(3)}0 . . . . . . . | 0 . . . 3 . 0 . | ${`${strut} | `.repeat(2)}0 . 0 . 0 . 0 . | 0 . . . . . . . | 0 . . . . . . . | . | 0 . . . . . . . | 0 . . . 3 . . . | 0 . . . 3 . . . | 0 . . . 0 . . .`,
      drum: `~ ${`${drums} | `.repeat(3)}D . . . . . . . | D . k . T . . . | ${`${drums} | `.repeat(2)}D . k k T k k k | . | . | . . . . . . . k | D . . . . . . . | D . k . T . . . | D . k . T . k . | D . . . T . . .`,
      tune: 'bassoon',
    },
    // What the others remember: a song that only wants to get everybody home.
    {
      loud: 'mp mf',
      bow: 8,
      chords: 'F | C/E | F/A | G/B | Am/C | F | Dm/F | G',
      viola: 'A2 c3 B A2 | G4 E2 G2 | F2 G A c3 A | d4 e f d2 | e2 g3 f e2 | c4 A2 c2 | d3 f a4 | g4 f e d2',
      mandolin: '~ . . 23 . . . 23 . | . . 23 . . . . .',
      lute: '~E, . . . . 23 . . . | . . 23 . . . 3 . | . . 23 . 3 . . . | . . 2 . . . 34 .',
      bass: '~ 0 . . . . . 3 . | 0 . . . 3 . . .',
    },
    // There was a night with a shadow on it. He was afraid too: he holds a note with them and says nothing. And then, for four
    // bars, he sings what lies under their tune, and they all get home.
    {
      loud: 'mf',
      bow: 8,
      chords: 'Fm | C/E | Dm7 | G7 | F | C/E | G7 | C',
      viola: "_a6 f2 | g5 e c2 | f2 e d c2 A2 | G4 B2 d2 | a2 c'3 b a2 | g4 e2 c2 | d2 e f3 B2 | c6 z2",
      bassoon: '_A8 | G8 | F6 z2 | z8 | A4 F4 | G4 E4 | F4 D4 | E4 z2 .A2',
      lute: '~C, . . . . 2 . . . | . . 2 . . . 3 .',
      bass: '~ 0 . . . . . . . | 0 . . . 3 . . .',
      tune: 'viola',
    },
    // They know it by heart, and tell it better than he does; now it is he who laughs in the gaps. Then all run down the stairs
    // with it, and when the chord comes, all say the word at once.
    {
      loud: 'mf f',
      chords: `${rising} | A7 | Dm | Dm/F | C/E | Bb/D | Am/C | G/B | Eb/Bb | A7 | D`,
      viola: `${story} | ${falling} | .g2 .g2 .e2 .^c2 | d6 z2`,
      bassoon: `${lower(laughs)} | z8 | z8 | ${falling} | .g2 .g2 .e2 .^c2 | d6 z2`,
      mandolin: `${'z8 | '.repeat(6)}z2 .g2 .e2 .^c2 | [da]2 z6 | z5 .a .f .d | z5 .g .e .c | z8 | z8 | z8 | z8 | .g2 .g2 .e2 .^c2 | [d^fa]6 z2`,
      lute: `~C, ${'. . 2 . . . 2 . | . . 2 . . . . . | '.repeat(3)}2 . . . . . . . | . . 2 . . . 3 . | ${'. . . . 2 . . . | '.repeat(5)}2 . . . . . . . | 2 . 2 . 2 . 2 . | 2 . 3 . 4 . . .`,
      bass: `~ ${`${strut} | `.repeat(3)}0 . . . . . . . | 0 . . . 3 . 0 . | ${'. | '.repeat(7)}. & ${'z8 | '.repeat(8)}F2 z2 F2 z2 | E2 z2 E2 z2 | D2 z2 D2 z2 | C2 z2 C2 z2 | B,2 B,2 B,2 B,2 | _B,8 | A,2 A,2 A,2 A,2 | D8`,
      drum: `~ ${'D . . . T . . . | D . k . T . . . | '.repeat(3)}D . T . T . T . | D . k . T . k . | ${'D . k k T . k k | '.repeat(4)}D k k k T k k k | . | D . T . T . T . | D . . . . . . .`,
      tune: 'viola',
    },
    // They leave. He hasn't noticed, and has thought of something else.
    {
      loud: 'mf',
      bow: 8,
      chords: 'F | C/E | F/A | G/B',
      viola: 'A2 c3 B A2 | G4 E2 G2 | F2 G A c3 A | B6 z2',
      lute: '~F, . . . . 2 . . . | . . 2 . . . 3 .',
      bass: '~ 0 . . . . . 3 . | 0 . . . 3 . . .',
      drum: '~ D . . . k . . . | . . . . k . k .',
    },
    {
      loud: 'mf f',
      chords: 'Dm7 | Bb | C/E | A7/C#',
      bassoon: "f2 g a c'2 a2 | _b4 a g f2 | .g2 .g2 g2 a b | a4 g e .A2",
      lute: '~C, . . . . 2 . . . | . . 2 . . . 3 .',
      bass: '~ 0 . . . . . 3 . | 0 . . . 3 . 0 .',
      drum: '~ D . k . T . . . | D . k . T . k .',
    },
  ],
};

export default play(score);
