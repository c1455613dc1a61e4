import { play } from '../score/play';
import type { Score } from '../score/score';

// Sir Brash tells how many they were: two knocks on the table, and a jump. With every line there is one more of them, so he
// jumps a step higher. Then come the three notes that it was all about: the word.

const word = 'z2 .g2 .e2 .^c2';
const home = 'e3 d c2 G2 | A3 B c2 e2 | d6 z2';
const homeHigher = 'a3 g f2 c2 | d3 e f2 a2 | g6 z2';
const strolling = '2 . . . 34 . . . | 1 . . . 3 . . . | 2 . 3 . 4 3 2 .';

export const score: Score = {
  title: 'Smoking Gun',
  key: 'Dm',
  meter: '4/4',
  tempo: 112,
  room: 'shop',
  lilt: [0, 0.06, 0, 0.06],
  bow: 4,
  form: [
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
    // The others only remember how they walked home. He can't wait for the end of it.
    {
      loud: 'mp mf',
      bow: 8,
      chords: 'C | F | G | Dm | G | C Am | Dm/F | A7',
      viola: `${home} | f3 e d2 A2 | B3 c d2 f2 | e6 z2 | a3 g f2 d2 | e6 z2`,
      bassoon: `${'z8 | '.repeat(7)}z4 .A2 .A2`,
      mandolin: '~ . . . . . . 23 . | . . . . . . 23 . | . . 23 . . . 23 .',
      lute: `~G, ${strolling} | ${strolling} | 2 . . . 34 . . . | 2 . 3 . 4 . . .`,
      bass: 'C6 E,2 | F,8 | G,4 B,4 | D6 F,2 | G,6 B,2 | C4 A,4 | F,8 | A,4 A,4',
      tune: 'viola',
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
      chords: 'Eb | .',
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
    // Now he has it, and says it after every line, where it doesn't belong. The viola jumps as high as he did before.
    {
      loud: 'f ff',
      chords: 'Dm | Dm | Am7/C | C',
      bassoon: '.d2 .A d d4 | z2 .a2 .f2 .d2 | .A2 .A e e4 | z2 .g2 .e2 .c2',
      viola: '.A2 .A f f4 | z8 | .A2 .A g g4 | z8',
      mandolin: '.A2 .A [df]5 | z8 | .A2 .A [eg]5 | z8',
      lute: '~E, . . . . 2 3 4 3 | 2 . . . . . . .',
      bass: '~E, 0 . . . 0 . 0 . | 0 . . . . . . .',
      drum: '~ D . k . T . k k | D . . . . . . .',
      tune: 'bassoon',
    },
    // The third time it does, and everybody says it with him.
    {
      loud: 'ff',
      chords: 'F | A7',
      bassoon: `.A2 .A f f4 | ${word}`,
      viola: `.A2 .A a a4 | ${word}`,
      mandolin: `.A2 .A [fa]5 | ${word}`,
      lute: '~E, . . . . 2 3 4 3 | .',
      bass: '~E, 0 . . . 0 . 0 . | 0 . . . . . . .',
      drum: '~ D . k . T . k k | D . T . T . T .',
      tune: 'bassoon',
    },
    // He can't leave it alone.
    {
      loud: 'f mf',
      chords: 'Dm',
      bassoon: '.d2 .a2 .f2 .d2',
      viola: 'd6 z2',
      mandolin: '[Adf]2 z6',
      lute: '~E, 2 . 3 . 4 . 3 .',
      bass: '~E, 0 . . . . . . .',
      drum: '~ D . k . . . . .',
      tune: 'bassoon',
    },
    // Then it is late, and he, of all people, sings how they walked home. Halfway the viola joins him.
    {
      loud: 'mp mf',
      slowing: true,
      bow: 8,
      chords: 'F | Bb | C | Gm | C7/E | F F/A | Dm/F | A7',
      bassoon: `${homeHigher} | _b3 a g2 d2 | e3 f g2 _b2 | a6 z2 | a3 g f2 d2 | e6 z2`,
      viola: 'z8 | z8 | z8 | d4 _B4 | c6 e2 | f3 e c2 A2 | f4 d4 | ^c6 z2',
      lute: `~G, ${strolling} | ${strolling} | 2 . . . 34 . . . | 2 . 3 . . . . .`,
      bass: '~E, 0 . . . . . . . | 0 . . . . . . . | 0 . . . 1 . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . 0 . . . | 0 . . . . . . . | 0 . . . . . . .',
      tune: 'bassoon',
    },
    // The word, once more. It only comes home with the first jump of the story, for he begins again.
    {
      loud: 'f',
      chords: 'A7',
      bassoon: word,
      bass: '~E, 0 . . . . . . .',
      drum: '~ D . . . . . . .',
      tune: 'bassoon',
    },
  ],
};

export default play(score);
