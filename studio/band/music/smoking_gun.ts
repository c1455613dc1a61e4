import { play } from '../score/play';
import type { Score } from '../score/score';

// Sir Brash has saved everybody, and explains how badly they did it. The bassoon is he: it knocks on the table and puffs itself up
// from step to step; at the grandest chord of all he has forgotten the word. It has three notes, and the mandolin knows it. The
// others (viola) have a tune of their own, which needs no help. In the end they tell his story with him, and the word comes in time.

const knocks =
  ".D2 .D2 d2 e f | g4 f e c2 | .F2 .F2 f g a2 | c'4 a2 f2 | .G2 .G2 g a b2 | c'2 b a g2 e2 | f3 e f2 a2 | e4 ^c2 A2";
const again = ".D2 .D2 d2 e f | g4 f e c2 | .F2 .F2 f g a2 | a2 c'4 a2 | b3 a g2 d2";
const theirs =
  'A2 c3 B A2 | G4 E2 G2 | F2 G A c4 | d4 B2 z2 | d4 e f d2 | e5 c e2 | g4 f d B2 | c2 e2 g4 | _a6 f2 | g5 e c2 | f2 e d c2 A2 | F6 z2';

const story = 'Dm | C/E | F | F/A | G/B | C | Dm/F | A7/C# | Dm | C/E | F | F/C | G/B | Eb';
const walk = '0 . . . 3 . . . | 0 . . . 3 . 0 .';
const strut = '0 . 0 . 3 . . . | 0 . . . 3 . 0 .';
const drums = 'D . k . T . k . | D . k . T . . .';

export const score: Score = {
  title: 'Smoking Gun',
  key: 'Dm',
  meter: '4/4',
  tempo: 108,
  room: 'shop',
  lilt: [0, 0.06, 0, 0.06],
  bow: 4,
  form: [
    // There were ten of them. Twelve. And then I... He says the word twice, so that everybody has heard whose it is.
    {
      loud: 'mf f',
      chords: `${story} | A7/C# | A7/C# | Dm | G/D | A7/C# | Dm`,
      bassoon: `${knocks} | ${again} | .g2 .g2 z4 | z8 | .g2 .e2 .^c2 z2 | d3 e f2 a2 | b2 a g f e d2 | .g2 .e2 .^c2 .e2 | d6 z2`,
      mandolin: `${'z8 | '.repeat(14)}z2 .g2 .e2 .^c2 | z8 | z8 | z8 | z8 | z8`,
      lute: `~F, ${'. . 2 . . . . . | . . 2 . . . 3 . | '.repeat(2)}${'. . . . 2 . . . | . . 2 . . . 3 . | '.repeat(2)}${'. . 2 . . . . . | . . 2 . . . 3 . | '.repeat(2)}. . 2 . 3 . 2 . | 23 . . . . . . . | . | . | . . 2 . . . 3 . | . . 2 . . . 3 . | . | 23 . . . . . . .`,
      bass: `~ ${`${walk} | `.repeat(4)}${`${strut} | `.repeat(2)}0 . 0 . 0 . 0 . | 0 . . . . . . . | . | . | 0 . . . 3 . . . | 0 . . . 3 . . . | 0 . . . 0 . . . | 0 . . . . . . .`,
      drum: `~ ${`${drums} | `.repeat(6)}D . k . T . k k | D . . . . . . . | . | . | D . k . T . . . | D . k . T . k . | D . . . T . . . | D . . . . . . .`,
      tune: 'bassoon',
    },
    // What the others think meanwhile. He was afraid too: there he holds a note with them, and says nothing.
    {
      loud: 'mp mf',
      bow: 8,
      chords: 'F | C/E | F/A | G/B | G7/B | Am/C | G7/B | C | Fm | C/E | Dm7 | F',
      viola: theirs,
      bassoon: `${'z8 | '.repeat(8)}_A8 | G6 z2 | z8 | z8`,
      lute: `~F, ${'. . . . 2 . . . | . . 2 . . . 3 . | '.repeat(2)}. . 2 . 3 . . . | . . . . 2 . 3 . | . . 2 . 3 . . . | . . 2 . 3 . 2 . | . | . | . . 2 . 3 . . . | . . 2 . . . . .`,
      bass: `~ ${'0 . . . . . 3 . | 0 . . . 3 . . . | '.repeat(2)}0 . . . 3 . . . | 0 . . . 3 . . . | 0 . . . 3 . 0 . | 0 . . . 3 . 0 . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . 3 . . . | 0 . . . . . . .`,
      tune: 'viola',
    },
    // They wait for him to begin. The band has begun already.
    {
      loud: 'f',
      chords: 'Dm | C/E | F | A7/C#',
      lute: '~F, . . 23 . 3 . 2 . | . . 23 . . 2 3 . | . . 23 . 3 . 2 . | . . 23 . . . . .',
      bass: `~ ${strut}`,
      drum: `~ ${drums}`,
    },
    // They know it by heart, and tell it better than he does; and when the chord comes, all say the word at once.
    {
      loud: 'mf f',
      chords: `${story} | A7/C# | Dm`,
      viola: `${knocks} | ${again} | .g2 .g2 g4 | z2 .g2 .e2 .^c2 | d6 z2`,
      bassoon: `${knocks} | ${again} | .g2 .g2 g4 | z2 .g2 .e2 .^c2 | d6 z2`,
      mandolin: `${'z8 | '.repeat(14)}z2 .g2 .e2 .^c2 | [da]6 z2`,
      lute: `~F, ${'. . 2 . . . 3 . | . . 2 . . 3 2 . | '.repeat(4)}${'. . 2 . . . 2 . | . . 2 . 3 . . . | '.repeat(2)}. . 2 . 3 . 2 . | 23 . . . . . . . | . | 23 . . . . . . .`,
      bass: `~ ${`${strut} | `.repeat(4)}${`${walk} | `.repeat(2)}0 . 0 . 0 . 0 . | 0 . . . . . . . | . . 0 . 0 . 0 . | 0 . . . . . . .`,
      drum: `~ ${`${drums} | D . k . T . k . | D . k . T . k k | `.repeat(3)}D . k . T k k k | D . . . . . . . | . . T . T . T . | D . . . . . . .`,
      tune: 'viola',
    },
    // They leave. He hasn't noticed, and has thought of something else.
    {
      loud: 'mf mp',
      bow: 8,
      chords: 'F | C/E | F/A | G/B | Dm7 | Dm/F | C/E | A7/C#',
      viola: `A2 c3 B A2 | G4 E2 G2 | F2 G A c4 | B6 z2 | z8 | z8 | z8 | z8`,
      bassoon: "z8 | z8 | z8 | z8 | f2 g a c'2 a2 | a4 g f z2 | .g2 .g2 g2 a b | a3 g e z3",
      lute: '~F, . . . . 2 . . . | . . 2 . . . 3 . | . . . . 2 . . . | . . 2 . . . . . | . | . . . . . . 2 . | . . 2 . . . 3 . | . . 2 . . . . .',
      bass: '~ 0 . . . . . 3 . | 0 . . . 3 . . . | 0 . . . . . 3 . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . 3 . . . | 0 . . . 3 . 0 . | 0 . . . . . . .',
      tune: 'bassoon',
    },
  ],
};

export default play(score);
