import { higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Days that resemble each other, and are good: a shop, some rain, somebody who sits down beside you. They swing a little, like
// somebody who carries boxes and hums: the long note always comes a step too early. Every day begins with the same tune (the
// clarinet's, for the shop is Orchid's) and none ends it in the same way: on the first a note comes out a half tone too bright,
// because somebody came in, and that is the flute; when it rains she waits for her, and it is the plain note; on the last day it is
// the plain note again, and the flute has the tune.

const morning = 'E2 F G2 c6 A | G5 A G3 E3 | F2 G A2 d c3 A3 | c3 B2 A G5 z | E2 F G2 c6 e | d9 A3';

// Where it goes from there: it climbs once, and takes its time on the way down.
const further =
  'd6 c3 A3 | B3 c2 d e6- | e3 d3 c2 B G3 | A5 c G3 E3 | e2 d c2 A6 G | F5 E D2 E C3 | D5 E F3 B,3 | C9 z3';
// On the last day it stays up there, and finds its own first three steps at the top.
const last = 'd6 c3 A3 | B3 c2 d e6- | e3 d3 c2 B G3 | A6 c3 G3 | A3 d3 c2 B G3 | G2 A B2 e6 c | A5 B d3 B3 | c9 z3';

export const score: Score = {
  title: 'Earth Prelude',
  key: 'C',
  meter: '12/8',
  tempo: 96,
  room: 'parlour',
  form: [
    { loud: 'mp', chords: 'C | F/C', lute: 'C,3 G,2 C E2 G c3 | C,3 A,2 C F2 A c3' },
    {
      loud: 'mp mf',
      chords:
        'C | Am7/C | F | Gsus4 G | C | Dm/F | Dm7 G7 | A | Dm7/F | G C/G | Am Em | F C/G | C F | Am7 | Dm7/F G7 | C',
      clarinet: `${morning} | A3 B2 c B3 G3 | ^c9 A3 | ${further}`,
      flute: 'z12 | z12 | z12 | z12 | z12 | z12 | z12 | z3 e3 a6 | z12 | z12 | z12 | z12 | z12 | z12 | z12 | z12',
      viola:
        'z12 | z12 | z12 | z12 | z12 | z12 | z12 | z12 | A,6 C6 | D6 C6 | C6 G,6 | A,6 G,6 | G,6 A,6 | C12 | A,6 G,6 | z3 E2 F G6',
      lute: '~C, 0 . . 2 . 3 . . 2 3 . . | 0 . . 2 . . 3 . . 2 . 3 | 0 . . 2 . . 3 . . . . . | 0 . . 2 . . 0 . . 3 . . | 0 . . 2 . 3 . . 2 3 . . | 0 . . 2 . . 3 . . . . . | 0 . . 2 . . 0 . . 3 . . | 0234 . . . . . . . . . . . | 0 . . . . . 2 . . 3 . . | 0 . . 2 . . 0 . . 3 . . | 0 . . . . . 0 . . . . . | 0 . . . . . 0 . . . . . | 0 . . . . . 0 . . . . . | 0 . . . . . 2 . . 3 . . | 0 . . . . . 0 . . . . . | 0 . . . . . . . . . . .',
      tune: 'clarinet',
    },
    // Nobody wants anything. The light goes across the floor. Somebody hums three notes now and then, and once a fourth.
    {
      loud: 'mp',
      chords: 'Fmaj7 | G/F | Dm7/F | C/E | Fmaj7 | Am7/G | Dm7/F | E7/G#',
      clarinet: `${'z12 | '.repeat(7)}E2 ^F ^G2 B6 z`,
      viola: 'z3 c2 d e6 | d12 | z3 A2 B c6 | G12 | A12 | z3 c2 d e6 | d12 | B9 z3',
      lute: '~C, 0 . 2 4 . 5 . . 4 2 . . | 0 . . 2 . 3 . . 4 . . . | 0 . 2 3 . 4 . . 3 2 . . | 0 . . 2 . 3 . . . . . .',
      tune: 'viola',
    },
    // The shop: hands that know what they do, and some talk across the counter.
    {
      loud: 'mp mf',
      bow: 6,
      chords: 'Am7 | Em7 | F/A | G | F | Em7/G | Am | D7/F# G',
      viola:
        '.c2 .c d5 c A3 | .G2 .G A5 G E3 | F3 A2 c4 d3 | e5 d B3 G3 | .A2 .A c5 d f3 | e3 g6 e3 | d3 e2 c4 A3 | d5 c B3 z3',
      clarinet: 'z12 | z12 | z12 | z3 .G2 .G A3 G3 | F12 | z12 | z12 | z3 .D2 .D E3 D3',
      lute: '~E, 0 . . . . 23 . . . 23 . . | 0 . . . . 23 . . . 3 . 2 | 0 . . . . 23 . . . 23 . . | 0 . . 23 . . 0 . . . . .',
      tune: 'viola',
    },
    // It rains. There is the same tune for it, in the minor, and nobody comes; the gutter keeps her company, and never in time.
    {
      loud: 'mp',
      chords: 'Am7 | Fmaj7 | Dm7 | G7/B | Em7/G | Am | Dm7 G7 | C | Am7 | Fmaj7 | Dm7 | E7',
      clarinet:
        'E2 F G2 c6 B | A9 E3 | F2 G A2 d c3 A3 | B5 A G3 D3 | A3 B2 c B3 G3 | c6 A3 E3 | F3 G2 F D3 B,3 | C9 z3 | z3 A2 B c3 A3 | A9 E3 | z3 F2 G A3 c3 | B9 z3',
      viola: 'z12 | z12 | z12 | z3 B,3 D3 F3 | E9 z3 | z12 | z12 | z6 G,6 | A,12- | A,12 | A,12 | ^G,9 z3',
      celesta:
        "z8 e'4 | z5 f'7 | z10 d'2 | z4 f'8 | z10 e'2 | z4 a'8 | z8 g'4 | z5 e'7 | z12 | z12 | z12 | z12 & ~c' . | . | . | . | . | . | . | . | 1 . . . . . . . 2 . 3 . | . . . 4 . . . . . 2 . . | 1 . . . . 3 . . . . . 2 | . . 3 . . . 1 . . . . .",
      lute: `~C, ${'0 . . . . . 2 . . . . . | 0 . . . . . . . . 2 . . | 0 . . . . . 2 . . . . . | 0 . . . . 2 . . . . . . | '.repeat(2)}0 . . 2 . . 3 . . 2 . . | 0 . . 2 . . 4 . . 2 . . | 0 . . 2 . . 3 . . 2 . . | 0 . . 2 . . 3 . . . . .`,
      tune: 'clarinet',
    },
    // Whoever came in that day hums the morning too: in a key of her own, and then in the key of the house.
    {
      loud: 'mp',
      chords: 'A | F#m7/A | D | Bm7/D A/E | Am | F/A | Dm7 | G7',
      flute:
        '^c2 d e2 a6 ^f | e5 ^f e3 ^c3 | d2 e ^f2 b a3 ^f3 | a3 ^g2 ^f e6 | z3 c2 d e3 a3 | f6 a3 e3 | f3 g3 f3 d3 | B6 f3 d3',
      clarinet: 'z12 | z12 | z12 | z12 | z12 | z12 | D9 C3 | G,12',
      viola: '^C12- | ^C12 | D12- | D6 ^C6 | C12- | C12 | F,12 | B,12',
      lute: '~E, 0 . . . . 2 . . . 3 . . | 0 . . . . 2 . . 3 . . . | 0 . . . . 2 . . . . . . | 0 . . . . . 0 . . . . .',
      tune: 'flute',
    },
    // The same day again, with everybody in it; the clarinet still has the shop in its hands.
    {
      loud: 'mp f',
      chords:
        'C | Am7/C | F | Gsus4 G | C | Dm7/F | Dm7 G7 | C/E | F | G A7/C# | Dm7 G | F C/G | Dm G7/B | C | Dm7/F G7 | C/E',
      flute: `${higher(morning)} | a3 b2 c' b3 d'3 | c'9 e3 | ${higher(last)}`,
      viola:
        'z12 | z12 | z12 | z12 | z12 | z12 | z12 | z6 G,3 C3 | c6 f6 | d6 g6 | f3 d9 | f6 e3 c3 | A,6 G,6 | G,6 E6 | F,6 G,6 | G,12',
      clarinet:
        'z3 .G,2 .G, A,3 G,3 | z3 .A,2 .A, C3 A,3 | A,6 F,3 A,3 | C6 B,6 | z3 .E2 .E G3 E3 | D6 F3 D3 | F3 E3 D3 F3 | G9 E3 | F6 C6 | D6 ^C3 E3 | F6 D6 | C6 C3 E3 | D6 F6 | C2 D E6 C3 | F6 D6 | E9 z3',
      lute: '~E, 0 . . . . . 23 . . . . . | 0 . . . . . 23 . . . . . | 0 . . . . . 23 . . . . . | 0 . . . . . 0 . . . . . | 0 . . . . 2 . . . 3 . . | 0 . . . . 2 . . . 3 . . | 0 . . . . . 0 . . . . . | 0 . . . . . . . . 2 . . | 0 . . 2 . . 3 . . 2 . . | 0 . . 2 . . 0 . . 2 . . | 0 . . 2 . . 0 . . 2 . . | 0 . . 2 . . 0 . . . . . | 0 . . . . . 0 . . . . . | 0 . 2 3 . 4 3 . . 2 . . | 0 . . . . . 0 . . . . . | 0 . . . . . 2 . . . . .',
      tune: 'flute',
    },
    {
      loud: 'mf mp',
      chords: 'F | C/E | Dm7 | G7',
      clarinet: 'z3 A3 B3 c3 | G5 F E6 | F3 .F2 .F G3 F3 | ;D3 E2 B,3 z4',
      lute: '~C, 0 . . 2 . 3 . . 2 3 . . | 0 . . 2 . . 3 . . 2 . . | 0 . . 2 . 3 . . 2 . . . | 0 . . . . . . . . . . .',
    },
  ],
};

export default play(score);
