import { bars } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Others dance; Bright brews alone. She has the celesta and the harp, and a tune that falls in thirds like frost on a pane and
// trips over its own bar; the second time it trips, it slides all the way down. They have a flute, a mandolin and a floor to
// stamp on. Her notes fit under theirs, and once both slide together: they land on C, and she right beside it.

const frost =
  "e4 c2 | f4 d2 | e2 d2 B2 | c5 A | a4 g2- | g2 e4 | f2 g2 a2 | b3 a ^g2 | c'5 a | b2 a f3 | e4 g2 | a4 g2- | g2 f4 | e4 d2- | d2 B4 | A4";
const above =
  "c'6 | b3 a g2 | a6 | e'3 c' d'2- | d'2 b4 | c'6 | a2 b2 c'2 | d'4 f2 | e2 ^g2 b2 | d'2 c'4 | b3 a ^g2 | a4 z2";
const stamp = "g2 c'3 b | a2 d'3 c' | b3 a g2 | e4";

export const score: Score = {
  title: 'Frost Waltz',
  key: 'Am',
  meter: '3/4',
  tempo: 126,
  room: 'hall',
  lilt: [0, -0.14, 0.03],
  bow: 6,
  form: [
    {
      loud: 'mf',
      chords: 'Am | Dm/A | E7/G# | Am | F | C/E | Dm | E7/G# | Am | G7 | C | F | C/E Dm . | Am/C | E7 | Am',
      celesta: `${frost} e2`,
      harp: '~G, 0 . 2 3 4 . | 0 . 2 3 4 . | 0 . . . 23 . | 0 . 2 3 2 3 | 0 . 34 . . . | 0 . . . 23 . | 0 . 3 . . . | 0 . 2 . 3 . | 0 . 2 3 4 3 | 0 . 2 3 . . | 0 . 2 3 4 . | 0 . 34 . . . | 0 . 0 . 3 . | 0 . 23 . . . | 0 . . . 23 . | 0 . 2 3 . .',
      // It is there when she slips.
      cello: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | F6 | E2 D4 | C6 | E6 | A,4 z2',
    },
    // Now she stands, and looks up. The jars on the shelf hum along below her, and there is no floor before the ninth bar.
    {
      loud: 'mp mf',
      chords: 'F | Em/G | Dm | Am/C | G/B | Am | F | Dm | E7 | Am/C | E7 | Am',
      celesta: above,
      glasses: 'a6 | g6 | f6 | e6 | g6 | e6 | f6 | d6- | d6 | c6 | e6 | c4 z2',
      cello: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | E6 | C6 | E6 | A,4 z2',
      harp: '~C 2 . 3 . 1 . | 2 . 3 . . . | 2 . 3 . 1 . | 2 . 3 . . . | 2 . . . 3 . | 2 . 3 . 1 . | 2 . . . . . | 2 . 3 . 1 . | . . . . . . | . . 3 2 1 . | . . . . 2 . | . . 3 2 1 .',
      tune: 'celesta',
    },
    // The window: warm light, and a crowd that stamps on two. For a bar they sing her cadence, and don't notice.
    {
      loud: 'mp mf',
      chords: 'C | Dm/F | G | C | F | C/E | Dm | G/B | C | Dm/F | E7/D | Am/C | F | C/G | G7 | C',
      flute: `${stamp} a b | c' b c' d' c' a | g2 e4 | a g a b a f | d4 z2 | g2 c' d' c' b | a2 d'3 c' | b3 a ^g2 | a4 b2 | c'3 a f2 | e2 c'3 g | f2 b3 g | c'4 z2`,
      cello: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z4 e2',
      mandolin:
        '~ . . 234 . . . | . . 234 . . . | . . 234 . . . | . . 23 . . . | . . 234 . . . | . . 23 . . . | . . 234 . . . | 1 . 2 3 2 3 | . . 234 . . . | . . 234 . . . | 134 . . . . . | 1 . 2 3 2 3 | . . 234 . . . | . . 23 . . . | 1 . 24 . 24 . | . . 23 . . .',
      bass: '~ 0 .',
      drum: '~ . . D . . . | . . D . . . | . . D . . . | . . D . k . | . . D . . . | . . D . . . | . . D . . . | . . D . k k | . . D . . . | . . D . . . | . . . . . . | . . . . k k | . . D . . . | . . D . . . | . . D . D . | . . D . . .',
      tune: 'flute',
    },
    // Their dance as it comes through the wall, at first with one bass for everything. What they stamped on has become the first
    // beat, and now it trips as well.
    {
      loud: 'p mp',
      pace: 0.88,
      slowing: true,
      chords: 'A | E7/A | Amaj7 | A | A | E/G# | F#m | A/C# | D | A | E7 | A',
      cello:
        "a3 ^g ^f2 | b3 a ^g2- | ^g2 ^f2 e2 | ^c4 e2 | ^c'4 b2- | b2 ^g4 | a3 ^g ^f2 | e6 | ^f2 a2 d'2- | d'2 ^c'4 | b2 ^f2 ^g2 | a4 z2",
      celesta: "z6 | z6 | z6 | z6 | z6 | z6 | z6 | z2 ^c'2 a2 | z6 | z6 | z6 | z6",
      harp: '~G, 0 . 2 . . . | 0 . 2 . . . | 0 . . . 3 . | 0 . 1 . 2 . | 0 . 2 . . . | 0 . . . 2 . | 0 . 1 . . . | 0 . 1 2 1 . | 0 . . . 1 . | 0 . . . 2 . | 0 . 2 . . . | 0 . 2 3 . .',
      tune: 'cello',
    },
    // The fire is low. Something drips, twice.
    {
      loud: 'mf',
      pace: 0.88,
      chords: 'Am | F/A | Bb/D | E7',
      celesta: "z6 | z6 | z2 f'4 | z2 e'4",
      harp: '~C 0 . 4 3 2 . | 0 . 4 3 2 . | 0 . 4 3 2 . | 0 . 4 . 3 .',
      tune: 'glasses',
    },
    // The thirds fall on and on, like the drops.
    {
      loud: 'mp mf',
      pace: 0.96,
      chords: 'Am/C | F | Dm6/F | E7',
      celesta: "e'2 c'2 a2- | a2 f4 | d2 f2 B2 | ^G2 d2 ^d2",
      cello: 'A6 | A6 | A6 | B4 z2',
      harp: '~G, 0 . 2 . 3 . | 0 . 2 . 3 . | 0 . 3 . . . | 0 . . . . .',
      drum: '~ . . . . . . | . . . . . . | . . k . . . | . . k . k .',
      tune: 'celesta',
    },
    // She begins again, and it is their floor she begins on. They climb with her, and slip with her. They land on C. She stays where
    // she is, a half step below.
    {
      loud: 'mf ff',
      chords: 'C | Dm/F | G | C | F | C/E | Dm | E7/G# | Am | G7/D | C/E | F | Em/G Dm . | C/E | G7 | Cmaj7',
      flute: `g2 {b}c'3 b | a2 {c'}d'3 c' | b3 a g2 | e4 a b | c' b c' d' c' b | c'2 g4 | a2 b2 c'2 | d'3 c' b2 | e'5 c' | d'4 b2 | c'4 z2 | c'4 b2- | b2 a4 | g4 f2- | f2 d4 | c6`,
      celesta: `${bars(frost, 0, 15)} | B6`,
      cello: `${'z6 | '.repeat(14)}z2 b4- | b6`,
      mandolin:
        '~ . . 234 . . . | . . 234 . . . | . . 234 . . . | 1 . 23 . . . | . . 234 . . . | 1 . 23 . . . | 1 . 2 . 3 . | 1 . 3 . 4 . | 123 . . . . . | 1 . 24 . . . | 1 . 2 3 2 3 | 1 . 23 . . . | 1 . . . 23 . | 1 . 23 . . . | 1 . . . 24 . | 1 . . . . .',
      bass: '~ 0 . | 0 . | 0 . | 0 . | 0 . | 0 . | 0 . | 0 . | 0 . | 0 . | 0 . | 0 . | 0 0 . | 0 . | 0 . | 0 .',
      drum: '~ . . D . . . | . . D . . . | . . D . . . | . . D . k . | . . D . . . | . . D . . . | . . D . . . | . . D . k k | . . . . . . | . . D . . . | . . D . k . | . . D . . . | k . . . k . | . . D . . . | k . . . k . | . . . . . .',
      tune: 'flute',
    },
    // Then nobody dances. The cello is still on her B, and they go down to A together.
    { loud: 'p', pace: 0.7, chords: 'Am | Am', celesta: 'z6 | A6', cello: 'b6 | a6', tune: 'cello' },
    // They go home. One has heard her through the glass, and sings what she sang.
    {
      loud: 'mp mf',
      pace: 0.94,
      chords: 'F | Em/G | Dm | Am/C | G/B | Am | F | Dm | E7/G# | Am | E7 | Am',
      flute:
        "c6 | B3 A G2 | A3 B A2 | e3 c d2- | d2 B4 | c3 d c2 | A2 B2 c2 | d4 f2 | e2 ^g2 b2 | d'2 c'4 | b2 e2 ^g2 | a2 z4",
      celesta: "z2 c'2 a2 | z6 | z2 d'2 a2 | z6 | z6 | z2 a2 e2 | z6 | z6 | z6 | b2 a4 | z6 | z2 e2 c2",
      harp: '~G, 0 . . . 2 . | 0 . 1 . . . | 0 . . . 2 . | 0 . 23 . . . | 0 . . . 23 . | 0 . . . 2 . | 0 . 1 . . . | 0 . 2 3 4 . | 0 . 2 . 3 . | 0 . 2 3 4 . | 0 . . . 23 . | 0 . 2 . . .',
      tune: 'flute',
    },
    // And the kettle. She has kept their dance, and ends it her way, at home.
    {
      loud: 'mp p',
      slowing: true,
      chords: 'C/E | Dm/F | E7/D | Am/C | F | C/E Dm . | Am/C | E7',
      celesta: "g2 {b}c'3 b | a2 d'3 c' | b3 a ^g2 | a2 z4 | a4 g2- | g2 f4 | e4 d2- | d2 B4",
      cello: 'z6 | z6 | z6 | z2 e2 c2 | F6 | E2 D4 | C6 | E6',
      harp: '~G, 0 . . . 2 . | 0 . . . 2 . | 0 . 2 . . . | 0 . 2 3 4 3 | 0 . 23 . . . | 0 . 0 . 2 . | 0 . 2 . . . | 0 . . . 1 .',
      tune: 'celesta',
    },
    // Two notes more, and she is back at the beginning.
    {
      loud: 'p',
      pace: 0.85,
      chords: 'Am | E7',
      celesta: 'A6 | z2 d2 ^d2',
      cello: 'A,4 z2 | z6',
      harp: '~G, 0 . 2 3 4 . | 0 . 2 . . .',
      tune: 'celesta',
    },
  ],
};

export default play(score);
