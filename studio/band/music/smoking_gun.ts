import { bars } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Sir Brash has saved everybody, and explains how badly they did it. The bassoon is he: a knock on the table and a jump, each
// time from higher up, and then the three notes that it was all about: the word.

const story =
  '.D2 .D A A4 | G F E F G2 C2 | .F2 .F c c4 | B A G A B2 .G2 | .A2 .A e ._B2 ._B f | .c2 .c g a4 | z2 .g2 .e2 .^c2 | d4 z2 A2';
const taller =
  '.D .D .D .A A4 | G2 F E G A B c | .F .F .F .c c4 | B2 A G ;B c d e | .A2 .A e ._B2 ._B f | .c2 .c g .d2 .d a | ._e2 ._e _b _b4';
const song = 'f4 e d c2 | c4 e2 g2 | a4 g f e2';
const humming = 'c3 A d3 _B | e3 c f4';
const along = ".D2 .D z2 [.A.a] [.F.f] [.D.d] | z8 | .F2 .F z2 [.c.c'] [.A.a] [.F.f] | z8 | .A2 z2 ._B2 z2";
const word = 'z2 .g2 .e2 .^c2';
const stairs = 'Dm | C/E | F | G | Am/E Bb/D';

const strut =
  '0 . . . 0 . . . | 0 . . . 0 . 0 . | 0 . . . 0 . . . | 0 . . . 0 . 0 . | 0 . 0 . 0 . 0 . | 0 . 0 . 0 . . .';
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
    // Nobody is in his way: the lute waits while he runs, and the mandolin laughs at the right places.
    {
      loud: 'f',
      chords: `${stairs} | C F | A7 | Dm`,
      bassoon: story,
      mandolin: `${along} | .c2 z3 [.c.c'] [.A.a] [.F.f] | z8 | [DA]2 z6`,
      lute: '~A, . . . . 23 . . . | . | . . . . 23 . . . | . | . . 2 . . . 2 . | . . 2 . . . . . | 2 . . . . . . . | . . 23 . . . . .',
      bass: `~ ${strut} | 0 . . . . . . . | 0 . . . . . 0 .`,
      drum: `~ ${`${drums} | `.repeat(3)}D . . . . . . . | D . k . T . . .`,
      tune: 'bassoon',
    },
    // What the others remember: a song that only wants to get everybody home. He can't wait for its end.
    {
      loud: 'mf',
      bow: 8,
      chords: 'F/A | C/E | F | G | Am/E Bb/D | C Dm | C/E | G',
      viola: `${song} | d4 B2 G2 | ${humming} | a2 g4 e2 | d6 z2`,
      bassoon: `${'z8 | '.repeat(7)}z5 G F E`,
      mandolin: '~ . . 23 . . . 23 . | . . 23 . . . . .',
      lute: '~E, . . . . 23 . . . | . . 23 . . . 3 . | . . 23 . 3 . . . | . . 2 . . . 34 .',
      bass: '~ 0 | 0 0 | 0 | 0 0 | 0 0 | 0 0 | 0 | 0 0',
      tune: 'viola',
    },
    // He tells it again, they sing their song to it, and it was the same evening all along.
    {
      loud: 'f',
      chords: bars(stairs, 0, 4),
      viola: `${song} | d4 g2 d2`,
      bassoon: `${bars(taller, 0, 3)} | B2 A G ;d c B G`,
      mandolin: '~ . . 23 . . . 23 .',
      bass: '~ 0 . . . 0 . 0 .',
      drum: `~ ${drums}`,
      tune: 'bassoon',
    },
    // Two steps higher than before, to the grandest chord of all, and he has forgotten the word.
    {
      loud: 'f ff',
      chords: 'Am/E Bb/D | C Dm/F | Eb | .',
      bassoon: `${bars(taller, 4)} | ._e2 ._e2 z4`,
      viola: 'c4 d4 | e4 f4 | .g2 .g g g4 | z8',
      mandolin: "z8 | z8 | [g_b]2 [g_b] [_b_e'] [_b_e']4 | z8",
      lute: '~A, . | . | 23 . . . . . . . | .',
      bass: '~ 0 . 0 . 0 . 0 . | 0 . 0 . 0 . 0 . | 0 . . . . . . . | .',
      drum: '~ D . k . D . k . | D . k k D k k k | D . . D D . . . | .',
      tune: 'bassoon',
    },
    // The mandolin knows it. Now he does too, and the viola says it with him.
    {
      loud: 'mf ff',
      chords: 'Eb A7 | A7 | A7 | Dm',
      bassoon: `._e2 z6 | z8 | ${word} | d6 z2`,
      viola: 'z4 A4- | A8 | z2 .e2 .^c2 .A2 | F6 z2',
      mandolin: "z5 .g .e .^c | z2 [gg']2 [ee']2 [^c^c']2 | z8 | [DA]2 z3 [.f.f'] [.d.d'] [.A.a]",
      lute: '~A, . | . | 2 . . . . . . . | 23 . . . . . . .',
      bass: '~ . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . 0 . . .',
      drum: '~ . . k . . . . . | . | D . . . . . . . | D . k . T . . .',
      tune: 'bassoon',
    },
    // Then it is quiet, on the very chord where he lost the word. He tries it there, and on its last note begins a song.
    {
      loud: 'mf',
      chords: 'Eb | .',
      bassoon: 'z8 | z2 ._b2 .g2 ._e2',
      mandolin: '~ . . . . . . 23 . | .',
      lute: '~G, . . 2 . . . . . | .',
      bass: '~ 0 | .',
      tune: 'bassoon',
    },
    // And he, of all people, sings the song.
    {
      loud: 'mp mf',
      slowing: true,
      bow: 8,
      chords: 'Eb/G | Bb/D | Eb | F | Gm/D Ab/C | Bb Cm | Bb/D | A7',
      bassoon: '_e5 d c _B | _B4 z _B d f | g5 f _e d | c4 A2 F2 | _B3 G c3 _A | d3 _B _e4 | g2 f4 d2 | ^c6 z2',
      viola: `${'z8 | '.repeat(4)}G4 _A4 | F4 G4 | _B8 | A4 G4`,
      mandolin: '~ . . . . . . 23 . | . . 23 . . . . .',
      lute: '~G, . . 2 . . . . . | . . . . 23 . . .',
      bass: '~ 0 | 0 | 0 | 0 | 0 0 | 0 0 | 0 | 0',
      tune: 'bassoon',
    },
    // They take the story from him and begin it on the second step, where it is brighter. Now he laughs in the gaps.
    {
      loud: 'f',
      chords: 'F/A | G | Am/C | F/A | C/E Dm/F | F/A Bb | A7 | Dm',
      viola: `.F2 .F c c4 | B A G B d2 B2 | .A2 .A e e4 | f e c f a2 f2 | .c2 .c g .d2 .d a | a4 f4 | ${word} | d4 z2 A2`,
      bassoon: "z5 a f .c | z8 | z5 c' a .e | z8 | g4 f4- | f4 d4 | z2 .e2 .^c2 .A2 | F4 z4",
      mandolin:
        '~ 23 . . . . . . . | . . . . 23 . . . | 23 . . . . . . . | . . . . 23 . . . | 23 . . . 23 . . . | 23 . . . 23 . . . | . | 23 . . . . . . .',
      lute: `~A, ${'. . 2 . . . 2 . | . . 2 . . . . . | '.repeat(2)}. . 2 . . . 2 . | . . 2 . . . 2 . | 2 . . . . . . . | . . 2 . . . 3 .`,
      bass: `~ ${strut} | 0 . . . . . . . | 0 . . . 3 . 0 .`,
      drum: `~ ${'D . . . T . . . | D . k . T . . . | '.repeat(3)}D . T . T . T . | D . k . T . k k`,
      tune: 'viola',
    },
    // At last they all say it at once.
    {
      loud: 'ff',
      chords: 'Bb | Gm | A7 | D',
      viola: 'f4 e d c2 | _B4 d2 g2 | .g2 .g2 .e2 .^c2 | d6 z2',
      bassoon: 'd4 F4 | G4 _B4 | .g2 .g2 .e2 .^c2 | d6 z2',
      mandolin: "z5 .f' .d' ._b | z5 .d' ._b .g | .g2 .g2 .e2 .^c2 | [d^fa]6 z2",
      lute: '~A, . . 2 . . . . . | . . 2 . . . . . | 2 . . . . . . . | 2 . 3 . 4 . . .',
      bass: '~ 0 . . . 3 . 0 . | 0 . . . 3 . 0 . | 0 . 0 . 0 . 0 . | 0 . . . . . . .',
      drum: '~ D . k . T . k . | D . k . T . k k | D . T . T . T . | D . . . . . . .',
      tune: 'viola',
    },
    // They leave, singing. He finishes the song without them and ends on the word, which reminds him of a story.
    {
      loud: 'mf',
      bow: 8,
      chords: 'F/A | C/E | F | G',
      mandolin: `${song} | d4 z4`,
      viola: 'A4 G2 A2 | G4 c4 | c4 A4 | B6 z2',
      bassoon: 'z8 | z8 | z8 | z5 d B .G',
      tune: 'mandolin',
      lute: '~F, . . . . 2 . . . | . . 2 . . . 3 .',
      bass: '~ 0 . . . . . 3 . | 0 . . . 3 . . .',
      drum: '~ D . . . k . . . | . . . . k . k .',
    },
    {
      loud: 'f',
      chords: 'Am/E Bb/D | C Dm | Gm | A7',
      bassoon: `${humming} | _b3 a g4 | ${word}`,
      lute: '~A, . . 2 . . . 2 . | . . 2 . . . 2 . | . . 2 . 3 . 4 . | 2 . . . . . . .',
      bass: '~ 0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . . . . 3 . | 0 . . . 3 . 0 .',
      drum: '~ D . k . T . . . | D . k . T . k .',
    },
  ],
};

export default play(score);
