import { play } from '../score/play';
import type { Score } from '../score/score';

// Sir Brash has saved everybody, and explains how badly they did it. One comes in when he has long been talking. The bassoon is he:
// it knocks on the table, puffs itself up from step to step, and at the grandest chord of all it has forgotten the word. The word
// has three notes; the mandolin knows it. The others have a tune of their own (viola), which needs no help.

const grand = 'b3 a g2 d2 | .g2 .g2 z2 .g2';
const nearly = "f2 g a c'2 a2 | a3 g f2 z2 | .g2 .g2 g2 a b | c'4 a2 .c' z";

const drums = 'D . k . T . k . | D . k . T . . .';
const offbeats = '. . 23 . . . 23 . | . . 23 . . . 2 .';
const eager = '. . 23 . . 2 23 . | . . 23 . . 3 2 .';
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
      mandolin: ".d2 .g2 .b2 .g2 | .g2 .g2 z4 | [.e.e']2 [.^c.^c']2 z4 | [.d.d']2 z6",
      lute: '~D, . . 23 . . . 23 . | . | . | . . . . . . 23 .',
      bass: '~ 0 . . . 3 . 0 . | 0 . . . . . . . | 0 . . . 0 . . . | 0 . . . 3 . . .',
      drum: '~ D . k . T . k . | D . . . . . . . | . . . . T . k . | D . . . T . k .',
      tune: 'bassoon',
    },
    // From the beginning, then. There were ten of them. Twelve. This time nobody helps him.
    {
      loud: 'mf f',
      chords: 'Dm | C/E | F | Dm | F/A | G | Am | F/C | Dm7 | Dm/F | C/E | F | G/B | Eb | A7/C# | A7/C#',
      bassoon: `.D2 .D2 d2 e f | g3 f e2 c2 | .F2 .F2 f2 g a | a3 g f2 z2 | c2 d e f2 a2 | g3 f d2 B2 | A2 B c e2 a2 | .f2 z4 .f2 | ${nearly} | ${grand} | z8 | .g2 z2 .e2 z2`,
      mandolin:
        ".d2 .d2 z4 | z8 | .f2 .f2 z4 | z6 .f2 | z8 | z8 | z8 | z2 .a2 .c'2 z2 | z8 | z8 | .g2 .g2 z4 | z8 | z8 | z8 | z8 | z8",
      lute: `~D, ${offbeats} | ${offbeats} | ${eager} | ${eager} | ${offbeats} | . . 23 . . 2 23 . | . . 23 . 23 . 23 . | . . 23 . . . 23 . | . | . | .`,
      bass: `~ ${walk} | ${walk} | ${strut} | ${strut} | ${walk} | 0 . . . 3 . . . | 0 . 3 . 0 . 3 . | 0 . . . 3 . 0 . | 0 . . . . . . . | . | .`,
      drum: `~ ${`${drums} | `.repeat(6)}D . k . T . k k | D . . . . . . . | . . . . . . k . | . . . . . . . .`,
      tune: 'bassoon',
    },
    // What the others think, as long as he looks for it. He was afraid too, and they know it.
    {
      loud: 'mp mf',
      bow: 8,
      chords: 'F | C/E | Dm | G/B | F/A | G | C/E | Dm/F | G7/B | Am/C | G/B | C | Fm | C/E | Dm7 | F',
      viola:
        'A2 c3 B A2 | G4 E2 G2 | F3 G A2 c2 | d4 B2 z2 | c3 d c2 A2 | B3 A G2 d2 | e4 c2 G2 | A4 F2 z2 | d3 e f2 d2 | e4 c2 e2 | g3 f d2 B2 | c4 G2 z2 | c4 _A2 F2 | G6 E2 | F2 G A c2 A2 | A4 F2 z2',
      bassoon:
        'z8 | z8 | z8 | z4 .D2 .B,2 | z8 | z8 | z8 | z4 .D2 .F2 | z8 | .E2 .E2 A2 B c | d4 z4 | .G2 .G2 c2 d e | f4 z4 | z8 | z8 | z4 .C2 .C2',
      lute: '~D, . . . . 2 . . . | . . 2 . . . 3 . | . . . . 2 . . . | .',
      bass: '~ 0 . . . . . 3 . | 0 . . . 3 . . . | 0 . . . . . 3 . | 0 . . . . . . .',
      tune: 'viola',
    },
    // A tone higher, for that makes it truer. They put him back into his key; they know it by heart, and when the chord
    // comes, all say the word at once.
    {
      loud: 'mf f',
      chords: 'Em | D/F# | G | Em | A7 | Dm | C/E | F | G/B | Eb | A7/C# | Dm',
      bassoon: `.E2 .E2 e2 ^f g | a3 g ^f2 d2 | .G2 .G2 g2 a b | b3 a g2 z2 | z8 | z4 .f2 .f2 | .g2 .g2 g2 a b | c'3 b a2 z2 | ${grand} | .e2 .^c2 .e2 .^c2 | .d2 z2 D4`,
      mandolin:
        ".e2 .e2 z4 | z8 | .g2 .g2 z4 | z8 | .e2 .^c2 .e2 .^c2 | d4 z4 | .g2 .g2 g2 a b | c'3 b a2 z2 | b3 a g2 d2 | .g2 .g2 z4 | [.e.e']2 [.^c.^c']2 [.e.e']2 [.^c.^c']2 | [.d.d']2 z6",
      viola: 'z8 | z8 | z8 | z8 | G4 E4 | F3 G A2 F2 | E8 | C4 F4 | D4 G4 | G4 z4 | .G2 .E2 .G2 .E2 | .F2 z6',
      lute: `~D, ${offbeats} | ${eager} | ${offbeats} | ${eager} | . . 23 . 23 . 23 . | . | . | . . . . . . 23 .`,
      bass: `~ ${walk} | ${strut} | ${walk} | ${strut} | 0 . 3 . 0 . 3 . | 0 . . . . . . . | 0 . 0 . 0 . 0 . | 0 . . . 3 . . .`,
      drum: `~ ${`${drums} | `.repeat(4)}D . k . T . k k | D . . . . . . . | D . k . T . k . | D . . . T . . .`,
      tune: 'bassoon',
    },
    // They leave.
    {
      loud: 'mp',
      bow: 8,
      chords: 'F | C/E | Dm | G/B',
      viola: 'A2 c3 B A2 | G4 E2 G2 | F3 G A2 c2 | B6 z2',
      bassoon: 'z8 | z8 | z4 .D2 .D2 | z8',
      bass: '~ 0 . . . . . 3 . | 0 . . . 3 . . .',
      drum: '~ . | . . . . T . . . | . | . . . . T . k .',
      tune: 'viola',
    },
    // He hasn't noticed, and has nearly got to the word.
    {
      loud: 'mp mf',
      chords: 'Dm7 | Dm/F | C/E | F',
      bassoon: nearly,
      lute: `~D, . | . . . . . . 23 . | ${offbeats}`,
      bass: `~ ${walk}`,
      drum: '~ . | . . . . T . k . | D . k . T . . . | D . k . T . k k',
      tune: 'bassoon',
    },
  ],
};

export default play(score);
