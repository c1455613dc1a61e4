import { play } from '../score/play';
import type { Score } from '../score/score';

// Sir Brash tells how many they were: two knocks on the table, and a jump. With every line there is one more of them, so he
// jumps a step higher. Then come the three notes that it was all about: the word.

const word = 'z2 .g2 .e2 .^c2';
const swagger = '~C 1 . . 2 . . 34 .';

export const score: Score = {
  title: 'Smoking Gun',
  key: 'Dm',
  meter: '4/4',
  tempo: 120,
  room: 'shop',
  lilt: [0, 0.06, 0, 0.06],
  bow: 4,
  form: [
    // Everybody sits down. The lute has the word already, but backwards.
    {
      loud: 'mf',
      chords: 'Dm | A7',
      lute: `${swagger} | 1 . . 2 . . 3 .`,
      drum: '~ . . k . . . k . | . . k . . . k k',
    },
    // The mandolin knocks with him, and knows the word by heart.
    {
      loud: 'f',
      chords: 'Dm | Bb | Am/C | C C7/Bb | F/A | F Bb | A7 | Dm',
      bassoon: `.A2 .A d d4 | f e d c d2 A2 | .A2 .A e e4 | g f e d e2 c2 | .A2 .A f f4 | a4 f2 d2 | ${word} | d6 z2`,
      mandolin: `.A2 .A z5 | z2 [df] z3 [df] z | .A2 .A z5 | z2 [eg] z3 [eg] z | .A2 .A z5 | z8 | ${word} | [Adf]2 z6`,
      lute: '~E, . . . . 2 3 4 3 | 3 . . . 3 . . . | . . . . 2 3 4 3 | 2 . . . 2 . . . | . . . . 2 3 4 3 | 2 . 3 . 2 . 3 . | . | 2 . 3 . 4 . 3 .',
      bass: '~E, 0 . . . 0 . . . | 0 . . . 0 . 0 . | 0 . . . 0 . . . | 0 . . . 0 . 0 . | 0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . . . . . . | 0 . . . 0 . . .',
      drum: '~ D . k . T . k . | D . k . T . k k | D . k . T . k . | D . k . T . k k | D . k . T . k . | D . k . T . k k | D . . . . . . . | D . k . T . . .',
      tune: 'bassoon',
    },
    // The others only remember how they walked home.
    {
      loud: 'mf',
      bow: 8,
      chords: 'C | F | G | C',
      viola: 'e3 d c2 G2 | A3 B c2 e2 | d3 B G2 B2 | c8',
      mandolin: '~ . . . . . . 23 .',
      lute: '~G, 2 . . . 34 . . . | 1 . . . 3 . . . | 2 . 3 . 4 3 2 . | 2 . . . . . . .',
      bass: 'C6 E,2 | F,8 | G,8 | C8',
      tune: 'viola',
    },
    // He has to drink first. A glass rings, is filled, and rings lower. Then he can't wait any longer.
    {
      loud: 'mp',
      chords: 'C | F/C | Fm/C | A7/C#',
      celesta: "z8 | z4 [ac']4 | z4 [_ac']4 | z8",
      bassoon: `${'z8 | '.repeat(3)}z4 .A2 .A2`,
      lute: swagger,
      bass: 'C8 | C8 | C8 | ^C8',
      tune: 'bassoon',
    },
    // He tells it again, taller, and between the lines he no longer comes down. The viola jumps after him.
    {
      loud: 'f',
      chords: 'Dm | F/C | Am7 | Gm',
      bassoon: '.A .A .A f f4 | a g f g a2 f2 | .A .A .A g g4 | _b a g a _b2 g2',
      viola: 'z5 .A f2- | f4 z4 | z5 .A g2- | g4 z4',
      lute: '~A, . . . . 23 . . . | 2 . . . 23 . . .',
      bass: '~ 0 . . . 0 . 0 .',
      drum: '~ D . k . T . k . | D . k . T . k k',
      tune: 'bassoon',
    },
    {
      loud: 'f',
      chords: 'F',
      bassoon: '.A .A .A a a4',
      viola: 'z5 .A a2',
      lute: '~A, . . . . 23 . . .',
      bass: '~ 0 . . . 0 . 0 .',
      drum: '~ D . k . T k k k',
    },
    // From higher up still, to the grandest chord of all. He knocks again, and nothing comes: he has forgotten the word.
    {
      loud: 'ff mp',
      chords: 'Eb | Eb',
      bassoon: '._B ._B ._B _b _b4 | ._B ._B ._B z5',
      mandolin: 'z3 [_eg]5 | z8',
      lute: '~A, 23 . . . . . . . | .',
      bass: '~ 0 . . . . . . . | .',
      drum: '~ D k k D . . . . | k k k . . . . .',
      tune: 'bassoon',
    },
    // The mandolin whispers it, and says it once more for the deaf.
    {
      loud: 'p mf',
      chords: 'A7 | A7',
      mandolin: 'z5 .g .e .^c | z2 [Gg]2 [Ee]2 [^C^c]2',
    },
    {
      loud: 'ff',
      chords: 'A7',
      bassoon: word,
      viola: 'z2 .e2 .^c2 .A2',
      bass: '~E, 0 . . . . . . .',
      drum: '~ D . . . . . . .',
      tune: 'bassoon',
    },
    // Now he has it. The viola laughs, and the mandolin after her.
    {
      loud: 'f mf',
      chords: 'Dm | C7',
      bassoon: 'd8 | z8',
      viola: 'z2 .a .a .f .f .d2 | z8',
      mandolin: '[Adf]2 z6 | z2 .g .g .e .e .c2',
      lute: '~E, 2 . . . . . . .',
      bass: '~E, 0 . . . . . . .',
      drum: '~ D . k . T . k k | D . . . . . . .',
      tune: 'bassoon',
    },
    // Then it is late, and he, of all people, sings how they walked home.
    {
      loud: 'mf',
      bow: 8,
      chords: 'F | Bb | C | F',
      bassoon: 'a3 g f2 c2 | d3 e f2 {_b}a2 | g3 e c2 e2 | f8',
      lute: '~E, 2 . . . 3 . . . | 1 . . . 3 . . .',
      bass: '~E, 0 . . . . . . .',
      tune: 'bassoon',
    },
    // The viola takes it from him, and he hums below. There is a word in that song, too, and they have known it all along.
    {
      loud: 'mf mp',
      slowing: true,
      bow: 8,
      chords: 'Dm | Gm7 | A7 | Dm',
      viola: 'f3 e d2 A2 | _B3 c d2 f2 | g4 e2 ^c2 | d6 z2',
      bassoon: 'a3 g f2 d2 | d3 e f2 a2 | e4 ^c2 A2 | d6 z2',
      lute: '~G, 2 . . . 34 . . . | 1 . . . 3 . . . | 2 . . . . . . . | 1 . 2 . 3 . 4 .',
      bass: 'D8 | G,8 | A,8 | D,8',
      tune: 'viola',
    },
  ],
};

export default play(score);
