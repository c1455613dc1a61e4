import { play } from '../score/play';
import type { Score } from '../score/score';

// Days that resemble each other, and are good: a shop, some rain, somebody who sits down beside you. They swing a little, like
// somebody who carries boxes and hums: the long note comes a step too early. The clarinet hums, for the shop is Orchid's. On the
// first day a note comes out a half tone too bright, because somebody came in, and that is the flute. Orchid's tune stops a half
// tone short of home that day, and the flute has the last note. In the evening she gets there herself.

export const score: Score = {
  title: 'Earth Prelude',
  key: 'C',
  meter: '12/8',
  tempo: 96,
  room: 'parlour',
  form: [
    {
      loud: 'mp mf',
      chords: 'C | Am7/C | F | G | C | Dm/F | Dm7 G7 | A | Dm/F | G7 | C/E | Am | F | G | C G7 | C',
      clarinet:
        'E2 F G2 c6 A | G5 A G3 E3 | F2 G A2 d c3 A3 | c3 B2 A G5 z | E2 F G2 c6 e | d9 A3 | A3 B2 c B3 G3 | ^c9 A3 | d2 c A2 f6 e | d5 e d3 B3 | c2 B G2 e6 d | c5 d c3 z3 | F2 G A2 d c3 A3 | c3 B2 A G5 z | E2 F G2 B7 | z12',
      flute: `${'z12 | '.repeat(7)}z3 e3 a6${' | z12'.repeat(7)} | c9 z3`,
      viola: `${'z12 | '.repeat(4)}z6 E6 | F3 A6 F3 | D12 | z12 | F6 D6 | D12 | E6 G6 | E12 | C12 | D12 | C6 D6 | E9 z3`,
      lute: '~E, 0 . . 2 . . 3 . 2 4 . . | 0 . 1 3 . . 4 . . 3 . . | 0 . . 2 . . 3 . . . . . | 0 . . . . . 2 . 3 2 . . | 0 . . 2 . . 3 . 2 4 . 3 | 0 . 2 3 . 4 3 . 2 . . . | 0 . . 2 . . 0 . . 2 . . | 0234 . . . . . . . . . . . | 0 . 2 3 . . 2 . . . . . | 0 . . . . . 2 . 3 2 . . | 0 . . 2 . 3 . . 2 . . . | 0 . . 2 . . 3 . 4 3 . . | 0 . . 2 . . 3 . . . . . | 0 . . . . . 2 . 3 2 . . | 0 . . 2 . . 0 . . 3 . . | 0 . . . . . 2 . 3 4 . .',
      tune: 'clarinet',
    },
    // Nobody wants anything. The light goes across the floor, and she has sat down. The lute stays on its C until the last bar.
    {
      loud: 'mp',
      chords: 'F/C | C | Dm7/C | F/C | C | Dm7/C | F/C | G',
      viola: 'c6 A3 c3 | e9 d3 | c3 A6 c3 | f6 d3 e3 | g9 e3 | f5 e d3 c3 | A6 c3 d3 | B9 z3',
      flute: 'z12 | z12 | z3 A3 d6 | z12 | z12 | z12 | z12 | z3 d3 g6',
      lute: '~C 1 . . 2 . . 3 . . 2 . . | 1 . . 2 . . 3 . . . . . | 1 . . 3 . . 4 . . 3 . . | 1 . . 2 . . 3 . . . . . | 1 . . 2 . . 3 . . 2 . . | 1 . . 3 . . 4 . . . . . | 1 . . 2 . . 3 . . . . . | 0 . . 1 . . 2 . . 1 . .',
      tune: 'viola',
    },
    // The shop: hands that know what they do, and some talk across the counter.
    {
      loud: 'mp mf',
      bow: 6,
      chords: 'Am | Em7 | F | G | F | Em7/G | Am | D7/F# G',
      viola: '.c2 .c d5 c A3 | z12 | A2 c f6 e c2 | d5 B G3 z3 | .A2 .A c5 d f3 | e3 g6 e3 | d3 e2 c4 A3 | d5 c B3 z3',
      clarinet: 'z12 | G3 B2 A G3 E3 | z12 | z12 | z12 | z6 .B2 .B G3 | z12 | z6 D3 G3',
      lute: '~E, 0 . . . . 23 . . . 23 . . | 0 . . . . 23 . . . 3 . 2 | 0 . . . . 23 . . . 23 . . | 0 . . 23 . . 0 . . . . . | 0 . . . . 23 . . . 23 . . | 0 . . 23 . . . . . 23 . . | 0 . . . . 23 . . . 2 . 3 | 0 . . 23 . . 0 . . . . .',
      bass: '~ 0 . 2 1 | 0 . . . | 0 . 2 1 | 0 . . . | 0 . 2 1 | 0 . . . | 0 . 2 1 | 0 . 0 .',
      tune: 'viola',
    },
    // It begins to rain. One stands at the door and looks.
    {
      loud: 'mp',
      chords: 'Am7 | . | . | Fm/Ab',
      clarinet: 'z12 | z12 | z12 | z3 c9',
      celesta: "z6 e'6 | z3 g'3 e'6 | z6 e'6 | z6 _a'6",
      lute: '~C 1 . . 2 . . 4 . . 2 . . & ~E, 0',
      tune: 'clarinet',
    },
    // Today the long note comes too late, each time. The lute stops for the drops.
    {
      loud: 'mp',
      chords: 'C/G | Em/G | F | C/E | Dm7 | Am/C | Bm7b5 | E7',
      clarinet:
        'z3 E2 F G3 c3- | c3 B6 G3 | z3 F2 G A3 d3- | d3 c6 G3 | z3 A2 B c3 f3- | f3 e6 c3 | d5 e d3 A3 | c3 B6 z3',
      viola: 'z12 | z12 | z12 | z12 | A,12- | A,12- | A,12 | ^G,9 z3',
      celesta: "z12 | z6 g'3 e'3 | z12 | z6 e'3 g'3 | z12 | z6 e'3 c'3 | z12 | z6 e'3 ^g'3",
      lute: '~E, 0 . . 2 . . 3 . . 2 . . | 0 . . 2 . . . . . . . . | 0 . . 2 . . 3 . . 2 . 3 | 0 . . 2 . . . . . . . . | 0 . . 2 . . 3 . 4 3 . . | 0 . . 2 . . . . . . . . | 0 . . 2 . . 4 . . 2 . . | 0 . 2 3 . 4 . . . . . .',
      tune: 'clarinet',
    },
    // She hums the morning too. Her key is the chord that she came in on, and it leads home as it did then.
    {
      loud: 'mp mf',
      chords: 'A | F#m7/A | D | Bm7/D A/E | Dm | Em7 | F | G',
      flute:
        "^c2 d e2 a6 ^f | e5 ^f e3 ^c3 | d2 e ^f2 b a3 ^f3 | a3 ^g2 ^f e6 | f5 g f3 d3 | g5 a b3 g3 | a3 c'6 a3 | b5 a g3 f3",
      clarinet: 'z12 | z12 | z12 | z6 E3 A3 | A9 F3 | E9 G3 | c6 A6 | G6 D6',
      viola: '^C12- | ^C12 | D12- | D6 ^C6 | D12 | B,12 | C12 | D6 B,6',
      lute: '~E, 0 . . 2 . . 3 . 2 4 . . | 0 . . 3 . . 4 . . 3 . . | 0 . . 2 . . 3 . . . . . | 0 . . . . . 0 . 2 3 . . | 0 . 2 3 . . 2 . . 3 . . | 0 . 2 3 . . 2 . . 3 . . | 0 . . 2 . 3 4 . 3 2 . . | 0 . 2 3 . . 2 . . . . .',
      tune: 'flute',
    },
    // The same day again, with everybody in it, and the bright note is the plain one.
    {
      loud: 'mf',
      chords: 'C | Am7/C | F | G | Am | Dm/F | Dm7 G7 | C/E',
      flute:
        "e2 f g2 {b}c'6 a | g5 a g2 f e3 | f2 g a2 d' c'3 a3 | c'3 b2 a g5 z | e2 f g2 {b}c'6 a | d'9 a3 | a3 b2 c' b3 g3 | c'9 z3",
      clarinet: 'E6 .G2 .G A3 | c6 A6 | A6 F6 | G6 .B2 .B d3 | A6 .c2 .c e3 | f5 e d3 A3 | F6 G6 | z3 G3 c6',
      viola: 'C12 | E12 | C12 | D12 | E12 | D12 | C6 D6 | E12',
      lute: '~E, 0 . . 2 . . 3 . 2 4 . . | 0 . 1 3 . . 4 . . 3 . . | 0 . . 2 . . 3 . . . . . | 0 . . . . . 2 . 3 2 . . | 0 . . 2 . . 3 . 2 4 . 3 | 0 . 2 3 . 4 3 . 2 . . . | 0 . . 2 . . 0 . . 2 . . | 0 . . 2 . 3 4 . 3 2 . .',
      bass: '~ 0 . 0 .',
      tune: 'flute',
    },
    // The two of them, side by side. Then the leap is wider than on the first day, and the tune stays up there.
    {
      loud: 'mf ff',
      chords: 'Dm/F | G7 | C/E | F | G G/B | Am/C Am | Dm7/F G7 | C',
      flute:
        "d2 c A2 f6 e | d5 e d3 B3 | c2 B G2 e6 d | A3 a6 b3 | d'5 c' b3 g3 | a2 c' d'2 e'7 | d'3 c'2 a b6 | c'9 z3",
      clarinet: 'F2 E D2 A6 G | B5 c B3 G3 | E2 D E2 c6 B | F3 c6 d3 | B6 d6 | c9 A3 | A6 F6 | E9 z3',
      viola: 'z12 | z12 | z12 | C9 D3 | D12 | E12 | D12 | G,9 z3',
      lute: '~E, 0 . 2 3 . . 2 . . . . . | 0 . . . . . 2 . 3 2 . . | 0 . . 2 . 3 . . 2 . . . | 0 . . 2 . . . . . . . . | 0 . . 2 . . 0 . . 2 . . | 0 . . . . . 0 . . . . . | 0 . . . . . 0 . . . . . | 0 . . 2 . 3 4 . 3 2 . .',
      bass: '~ . . . . | . . . . | . . . . | 0 . 0 . | 0 . 0 . | 0 . 0 . | 0 . 0 . | 0 . . .',
      tune: 'flute',
    },
    // Evening: what one hummed when the light went across the floor is for two now.
    {
      loud: 'mf mp',
      chords: 'F | C/E | Dm7 | G7',
      viola: 'c6 A2 B c3 | e5 f e3 d3 | c3 A6 c3 | B9 z3',
      clarinet: 'A6 F3 A3 | c9 G3 | A3 F6 A3 | G9 z3',
      lute: '~E, 0 . . 2 . . 3 . . 2 . . | 0 . 2 3 . 4 3 . 2 . . . | 0 . . 2 . . 4 . . 2 . . | 0 . . 2 . 3 . . 2 . . .',
      tune: 'viola',
    },
    // And she gets to the last note of her tune. The flute only says good night.
    {
      loud: 'mp p',
      slowing: true,
      chords: 'F | G | C | .',
      clarinet: 'F2 G A2 d c3 A3 | c3 B2 A G5 z | E2 F G2 c7- | c6 z6',
      flute: 'z12 | z12 | z12 | z3 e3 g3 z3',
      viola: 'C12 | D12 | C12 | E6 z6',
      lute: '~E, 0 . . 2 . . 3 . . . . . | 0 . . . . . 2 . 3 2 . . | 0 . . 2 . . 3 . . 2 . . | 0234 . . . . . . . . . . .',
      tune: 'clarinet',
    },
  ],
};

export default play(score);
