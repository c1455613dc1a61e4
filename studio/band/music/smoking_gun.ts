import { play } from '../score/play';
import type { Score } from '../score/score';

// Sir Brash has saved everybody, and explains how badly they did it. The bassoon is he: a knock on the table, a jump, and a chuckle
// at himself, each time from a step higher; and at the grandest chord of all he has forgotten the word. It has three notes, and the
// mandolin knows it, for it has laughed at the right places all along. The others (viola) have a tune of their own, which needs no
// help. In the end they tell his story with him, and the word comes in time.

const story =
  '.D2 .D A A4 | G F E F G2 C2 | .F2 .F c c4 | B A G A B2 .G2 | .A2 .A e e4 | f e d e f g a2 | z2 .g2 .e2 .^c2 | d4 z2 A2';
// There were twenty of them now.
const taller = '.D .D .D .A A4 | G2 F E G A B c | .F .F .F .c c4 | B2 A G ;B c d e | .A .A .A .e e4 | g6 _b2';
const rising = 'Dm | C/E | F | G | Am | Bb';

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
      mandolin: `.d2 .d z5 | g f e f g2 c2 | .f2 .f z5 | b a g a b2 .g2 | .a2 .a z5 | f e d e f g a2 | z8 | [DA]2 z6 | z8 | g2 f e g4 | z8 | b2 a g b4 | z8 | z8 | z8 | z2 .g2 .e2 .^c2 | z8 | z8 | z8 | [DA]2 z6`,
      viola: `${'z8 | '.repeat(13)}_B8 | A8- | A8 | z8 | z8 | z8 | z8`,
      lute: `~G ${'. . 2 . . . 3 . | . . 2 . . . 2 . | '.repeat(3)}23 . . . . . . . | . . 2 . . . 3 . | ${'. . 23 . . . 23 . | . . 2 . 3 . 2 . | '.repeat(2)}. . 23 . . . 23 . | 234 . . . . . . . | . | . | 2 . . . . . . . | . . 2 . . . 3 . | . . 2 . . . 3 . | . . 2 . 3 . . .`,
      bass: `~ ${`${strut} | `.repeat(3)}0 . . . . . . . | 0 . . . 3 . 0 . | ${`${strut} | `.repeat(2)}0 . 0 . 0 . 0 . | 0 . . . . . . . | 0 . . . . . . . | . | 0 . . . . . . . | 0 . . . 3 . . . | 0 . . . 3 . . . | 0 . . . 0 . . .`,
      drum: `~ ${`${drums} | `.repeat(3)}D . . . . . . . | D . k . T . . . | ${`${drums} | `.repeat(2)}D . k k T k k k | D . . . . . . . | . | . . . . . . . k | D . . . . . . . | D . k . T . . . | D . k . T . k . | D . . . T . . .`,
      tune: 'bassoon',
    },
    // What the others think meanwhile.
    {
      loud: 'mf',
      bow: 8,
      chords: 'F | C/E | F/A | G/B',
      viola: 'A2 c3 B A2 | G4 E2 G2 | F2 G A c3 A | d4 e f d2',
      lute: '~F, . . . . 2 . . . | . . 2 . . . 3 .',
      bass: '~ 0 . . . . . 3 . | 0 . . . 3 . . .',
    },
    // He was afraid too: here he holds a note with them, and says nothing.
    {
      loud: 'mf',
      bow: 8,
      chords: 'Fm | C/E | Dm7 | A7/C#',
      viola: '_a6 f2 | g5 e c2 | f2 e d c2 A2 | G6 z2',
      bassoon: '_A8 | G8 | F6 z2 | z4 .E2 .^C2',
      lute: '~F, . . . . 2 . . . | . . 2 . . . 3 .',
      bass: '~ 0 . . . . . . . | 0 . . . 3 . . .',
      tune: 'viola',
    },
    // They know it by heart, and tell it better than he does; and when the chord comes, all say the word at once.
    {
      loud: 'f',
      chords: `${rising} | A7 | Dm | Dm | C/E | F | G | Am | Eb | A7 | D`,
      viola: `${story} | ${taller} | .g2 .g2 .e2 .^c2 | d6 z2`,
      bassoon: `${story} | ${taller} | .g2 .g2 .e2 .^c2 | d6 z2`,
      mandolin: `.d2 .d z5 | g f e f g2 c2 | .f2 .f z5 | b a g a b2 .g2 | .a2 .a z5 | f e d e f g a2 | z2 .g2 .e2 .^c2 | [da]2 z6 | z8 | g2 f e g4 | z8 | b2 a g b4 | z8 | z8 | .g2 .g2 .e2 .^c2 | [d^fa]6 z2`,
      lute: `~F, ${'. . 23 . . . 23 . | . . 2 . 3 . 2 . | '.repeat(3)}23 . . . . . . . | . . 23 . . . 3 . | ${'. . 2 . 23 . 2 . | . . 23 . . . 23 . | '.repeat(2)}. . 23 . 23 . 23 . | 234 . . . . . . . | 2 . 2 . 2 . 2 . | 234 . . . . . . .`,
      bass: `~ ${`${strut} | `.repeat(3)}0 . . . . . . . | 0 . . . 3 . 0 . | ${'0 . 0 . 3 . 0 . | '.repeat(4)}0 . 0 . 0 . 0 . | 0 . . . . . . . | 0 . 0 . 0 . 0 . | 0 . . . . . . .`,
      drum: `~ ${`${drums} | `.repeat(3)}D . T . T . T . | D . k . T . k . | ${'D . k k T . k k | '.repeat(4)}D k k k T k k k | D . . . . . . . | D . T . T . T . | D . . . . . . .`,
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
      lute: '~G . . . . 2 . . . | . . 2 . . . 3 .',
      bass: '~ 0 . . . . . 3 . | 0 . . . 3 . 0 .',
      drum: '~ D . k . T . . . | D . k . T . k .',
    },
  ],
};

export default play(score);
