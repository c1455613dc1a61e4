import { play } from '../score/play';
import type { Score } from '../score/score';

// Sir Brash has saved everybody, and explains how badly they did it. One comes in when he has long been talking. The bassoon is he:
// it knocks on the table and puffs itself up from step to step; at the grandest chord of all everybody leans in (viola), and he has
// forgotten the word. The word has three notes; the mandolin knows it. The others have a tune of their own, which needs no help. In
// the end they tell his story with him, an octave higher, and it gets its word.

const grand = 'b3 a g2 d2 | .g2 .g2 z2 .g2';
const nearly = "f2 g a c'2 a2 | a4 g f z2 | .g2 .g2 g2 a b | c'4 a2 .c' z";
const story = `.D2 .D2 d2 e f | g4 f e c2 | .F2 .F2 f g a2 | a2 c'4 a2 | ${grand} | z2 .g2 .e2 .^c2 | d6 z2`;

const drums = 'D . k . T . k . | D . k . T . . .';
const offbeats = '. . 2 . . . 3 . | . . 3 . . . 2 .';
const eager = '. . 2 . . 2 3 . | . . 3 . . 3 2 .';
const walk = '0 . . . 3 . . . | 0 . . . 3 . 0 .';
const strut = '0 . 0 . 3 . . . | 0 . . . 3 . 3 .';

export const score: Score = {
  title: 'Smoking Gun',
  key: 'Dm',
  meter: '4/4',
  tempo: 108,
  room: 'shop',
  lilt: [0, 0.06, 0, 0.06],
  bow: 4,
  form: [
    // ... and then I... And then...
    {
      loud: 'mf f',
      chords: 'G/B | Eb | A7/C# | Dm',
      bassoon: `${grand} | z4 .e2 .^c2 | .d2 z2 D4`,
      viola: `${grand} | z8 | z8`,
      mandolin: 'z8 | z4 .g2 z2 | [.e.g]2 [.^c.e]2 z4 | z2 [.d.a]2 z4',
      lute: '~F, . . 23 . . . 23 . | . | . | . . . . . . 23 .',
      bass: '~ 0 . . . 3 . 0 . | 0 . . . . . . . | 0 . . . 0 . . . | 0 . . . 3 . . .',
      drum: '~ D . k . T . k . | D . . . . . . . | . . . . T . k . | D . . . T . k .',
      tune: 'bassoon',
    },
    // From the beginning, then. There were ten of them. Twelve. This time nobody helps him.
    {
      loud: 'mf f',
      chords: 'Dm | C/E | F | Dm | F/A | G | Am | F/C | Dm7 | Dm/F | C/E | F | G/B | Eb | A7/C# | A7/C#',
      bassoon: `.D2 .D2 d2 e f | g4 f e c2 | .F2 .F2 f g a2 | a3 g f2 z2 | c2 d e f2 a2 | g2 f d B4 | A B c e a4 | .f2 z4 .f2 | ${nearly} | ${grand} | z8 | .g2 z2 .e2 z2`,
      viola: `${'z8 | '.repeat(12)}${grand} | z8 | z8`,
      mandolin: "z8 | z8 | z8 | z6 .f2 | z8 | z8 | z8 | z2 .a2 .c'2 z2 | z8 | z6 .a2 | z8 | z8 | z8 | z8 | z8 | z8",
      lute: `~F, ${offbeats} | ${offbeats} | ${eager} | ${eager} | ${offbeats} | . . 23 . . 2 23 . | . . 23 . 23 . 23 . | . . 23 . . . 23 . | . | . | .`,
      bass: `~ ${walk} | ${walk} | ${strut} | ${strut} | ${walk} | 0 . . . 3 . . . | 0 . 3 . 0 . 3 . | 0 . . . 3 . 0 . | 0 . . . . . . . | . . 0 . . . 3 . | . . . . 0 . . .`,
      drum: `~ ${`${drums} | `.repeat(6)}D . k . T . k k | D . . . . . . . | . . . k . . k . | . . . k . . . .`,
      tune: 'bassoon',
    },
    // What the others think, as long as he looks for it. He was afraid too, and they know it.
    {
      loud: 'mp mf',
      bow: 8,
      chords: 'F | C/E | F/A | G/B | F/A | G | C/E | Dm/F | G7/B | Am/C | G7/B | C | Fm | C/E | Dm7 | F',
      viola:
        'A2 c3 B A2 | G4 E2 G2 | F2 G A c4 | d4 B2 z2 | c2 A2 c2 f2 | e2 d4 B2 | e4 c2 G2 | A4 F2 z2 | d4 e f d2 | e4 c2 e2 | g4 f d B2 | c2 e2 g4 | _a6 f2 | g4 e2 c2 | f2 e d c2 A2 | F6 z2',
      bassoon:
        'z8 | z8 | z8 | z4 .D2 .B,2 | z8 | z8 | z8 | z4 .D2 .F2 | z8 | .E2 .E2 A2 B c | d4 z4 | .G2 .G2 c2 d e | f4 z4 | z8 | z8 | z4 .C2 .C2',
      lute: '~F, . . . . 2 . . . | . . 2 . . . 3 . | . . . . 2 . . . | . | . . 2 . 3 . . . | . . . . 2 . 3 . | . . 2 . 3 . . . | .',
      bass: `~ ${'0 . . . . . 3 . | 0 . . . 3 . . . | 0 . . . . . 3 . | 0 . . . . . . . | '.repeat(2)}0 . . . 3 . . . | 0 . . . 3 . . . | 0 . . . 3 . 0 . | 0 . . . 3 . 0 . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . 3 . . . | 0 . . . . . . .`,
      tune: 'viola',
    },
    // A tone higher, for that makes it truer. They put him back into his key.
    {
      loud: 'mf',
      chords: 'Em | D/F# | G | Em | A7 | Dm | Gm/Bb | A7',
      bassoon:
        '.E2 .E2 e2 ^f g | a4 g ^f d2 | .G2 .G2 g2 a b | b2 g2 e2 z2 | z8 | z4 .f2 .f2 | g2 a _b d4 | ^c2 e2 a2 z2',
      mandolin: 'z8 | z8 | z8 | z6 .e2 | .e2 .^c2 .e2 .^c2 | d4 z4 | z8 | z6 .a2',
      lute: `~F, ${offbeats} | ${eager} | . . 23 . 23 . 23 . | . . 23 . . . . . | ${eager}`,
      bass: `~ ${walk} | ${strut} | 0 . 3 . 0 . 3 . | 0 . . . . . . . | 0 . . . 3 . . . | 0 . 0 . 0 . 0 .`,
      drum: `~ ${`${drums} | `.repeat(2)}D . k . T . k k | D . . . . . . . | D . k . T . k . | D . k . T k k k`,
      tune: 'bassoon',
    },
    // They know it by heart, and tell it better than he does; and when the chord comes, all say the word at once.
    {
      loud: 'mf f',
      chords: 'Dm | C/E | F | F/C | G/B | Eb | A7/C# | Dm',
      viola: story,
      bassoon: story,
      mandolin: 'z8 | z8 | z8 | z8 | z8 | z8 | z2 .g2 .e2 .^c2 | [.d.a]2 z2 [.d.a]2 z2',
      lute: `~F, . . 23 . 23 . 23 . | . . 23 . . 3 2 . | . . 23 . 23 . 23 . | . . 23 . . 3 2 . | . . 23 . 23 . 23 . | . | . | . . 23 . . . 23 .`,
      bass: '~ 0 . 0 . 3 . . . | 0 . . . 3 . 0 . | 0 . 0 . 3 . . . | 0 . . . 3 . 0 . | 0 . 0 . 0 . 0 . | 0 . . . . . . . | . . 0 . 0 . 0 . | 0 . . . 3 . 0 .',
      drum: '~ D . k . T . k . | D . k . T . k k | D . k . T . k . | D . k . T . k k | D . k . T k k k | D . . . . . . . | . . T . T . T . | D . . . T . k .',
      tune: 'viola',
    },
    // They leave.
    {
      loud: 'mp',
      bow: 8,
      chords: 'F | C/E | F/A | G/B',
      viola: 'A2 c3 B A2 | G4 E2 G2 | F2 G A c4 | B6 z2',
      bassoon: 'z8 | z8 | z4 .D2 .D2 | z8',
      bass: '~ 0 . . . . . 3 . | 0 . . . 3 . . .',
      lute: '~F, . . . . 2 . . . | . . 2 . . . 3 .',
      drum: '~ . | . . . . T . . . | . | . . . . T . k .',
      tune: 'viola',
    },
    // He hasn't noticed, and has nearly got to the word.
    {
      loud: 'mp mf',
      chords: 'Dm7 | Dm/F | C/E | F',
      bassoon: nearly,
      lute: `~F, . | . . . . . . 23 . | ${offbeats}`,
      bass: `~ ${walk}`,
      drum: '~ . | . . . . T . k . | D . k . T . . . | D . k . T . k k',
      tune: 'bassoon',
    },
  ],
};

export default play(score);
