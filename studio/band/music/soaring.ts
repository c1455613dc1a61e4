import { play } from '../score/play';
import type { Score } from '../score/score';

// Wonder: a library without a ceiling, a wound that closes, a kiss. The tune takes three wide steps up and stays on a
// long note, to hear how high the room is. Under another long note a chord opens that was not in the plan of the house
// (B flat, under the D), like a door one passes. Later two people climb the stairs to that door, and go in.

const ascent = 'D3 G3 B3 | ^f7 z2 | e4 d c3 G | A6 ^F3 | G3 B2 e4 | g7 z2 | ^f4 e d3 B | c3 A6';
const arrival = 'D3 G2 A B3 | d9 | e5 d c3 | d3 ^f2 a4 | b6 g3- | g3 e4 z2 | c3 A4 ^F2 | G7 z2';

export const score: Score = {
  title: 'Soaring',
  key: 'G',
  meter: '9/8',
  tempo: 69,
  room: 'chapel',
  form: [
    // Up, with the harp close below, and look: only then does the cello answer. The viola is kept for the door.
    {
      loud: 'mf',
      bow: 18,
      chords:
        'G | Bm/D | C/E | D/F# | Em | C | Bm/D | Am/C D7 . | G/B | Bb | Am7 | D . D/F# | Em7/G | C | Am7/C . D7 | G',
      flute: `${ascent} | ${arrival}`,
      viola: 'z9 | z9 | z9 | z9 | z9 | z9 | z9 | z9 | z9 | F9 | G9 | A9 | G9- | G6 E3- | E6 C3 | B,6 z3',
      cello:
        'z9 | ^F9 | G6 E3 | D9 | G9 | E3 C3 E3 | D6 ^F3 | E3 D6 | B,9 | _B,9 | A,9 | D6 ^F3 | G9 | C9 | C3 D6 | G,9',
      harp: '~D, 02 . . 3 . . 4 . . | 0 . . 2 . 3 4 5 6 | 02 . . . . . 34 . . | 01 . . 34 . . . . . | 02 . . 3 . . 4 . . | 0 . . . 2 3 4 5 6 | 02 . . . . . 34 . . | 0 . . 234 . . . . . | 02 . . 3 . . 4 . . | 0234 . . . . . . . . | 0 . . . . . 134 . . | 0 . . 1 . 2 3 4 5 | 02 . 3 4 . 5 4 . 3 | 0 . . . 5 4 3 2 . | 0 . . 13 . . 24 . . | 0 . . 2 . 3 4 . .',
      tune: 'flute',
    },
    // Two people, close: to and fro, and one reach. The other one answers, and then they come down together. All the
    // while the bass climbs, a stair for every bar.
    {
      loud: 'mf',
      bow: 18,
      pace: 1.04,
      chords: 'C | A7/C# | D | B7/D# | Em | D/F# | C/G | D7/A',
      viola: 'E2 G E3 B3 | A6 z3 | ^F2 A ^F3 ^c3 | B6 z3 | G2 B e6 | d3 A6 | G3 E6 | ^F3 D6',
      flute: 'z9 | z5 g ^f2 e | d3 z6 | z5 a g2 ^f | g6 z3 | ^f3 d6 | c9- | c3 A6',
      cello: 'C9 | ^C9 | D9 | ^D9 | E9 | ^F9 | G9 | A9',
      harp: '~B, 0 . . 2 . 3 . . . | 0 . . 123 . . . . . | 0 . . 2 . 3 . . . | 0 . . 12 . . . . . | 0 . . . 1 . 2 . 3 | 0 . . . 1 . 2 . . | 0 . . . . . 1 . 2 | 0 . . . . . . . .',
      tune: 'viola',
    },
    // At the head of the stairs, high above the ground, is the door.
    {
      loud: 'mf',
      chords: 'G/B | Bb',
      viola: 'D3 G2 A B3 | d9',
      clarinet: 'z9 | F9',
      cello: 'B9 | _B9',
      harp: '~B, 1 . . 2 . . 3 . . | 123 . . . . . . . .',
      tune: 'viola',
    },
    // This time they go in. It is the same tune in another light: two who sing the same at first, far apart, and a bell.
    // The harp does more and more, until it carries them.
    {
      loud: 'mp mf',
      bow: 18,
      slowing: true,
      chords: 'Bb | Dm/F | Eb | Bb/D | Cm7 | Eb/G | D/F# | D7 . D7/F#',
      flute: '_B6 d3 | a9 | g5 f _e3 | f6 d3 | _e3 g3 _b3- | _b6 g3 | a5 g ^f3 | a2 ^f d6',
      clarinet: '_B,6 D3 | A9 | G5 F _E3 | F6 D3 | _E6 G3- | G6 _E3 | D9- | D3 ^F3 A3',
      cello: '_B,9 | F,6 D3 | _E9 | D9 | C9 | G,9 | ^F,9 | D6 ^F,3',
      viola: 'D6 _B,3 | A,3 D3 F3 | _E3 _B,6- | _B,9 | G,9 | _B,9 | A,9- | A,6 C3',
      harp: '~D, . | 4 . . 35 . . . . . | . . . 34 . . . . . | . . . 23 . . 4 . . | 0 . 2 3 . . 4 . . | 0 . 2 3 . . 4 . . | 0 . 2 3 . 4 5 . 4 | 0 . 2 3 . 5 6 7 8',
      bells: '~ 2 . . | . . . | . . . | . . .',
      tune: 'flute',
    },
    // Out at the top, where it is G again. The harp runs where the tune stands still.
    {
      loud: 'mf f',
      bow: 18,
      chords: 'G | . | C | D7',
      flute: 'd3 g3 b3- | b5 a g3 | e4 ^f2 g3 | ^f3 a6',
      viola: 'B,3 D3 G3 | d5 c B3 | c6 E3 | A3 c6',
      cello: 'G,9- | G,9 | C9 | D9',
      harp: '~D, 0 . . 2 . . 3 . 4 | . 5 4 3 . 4 3 . 2 | 0 . . 2 . 3 4 . 3 | 0 . . 2 . 3 4 5 6',
      bells: '~ 3 . . | . . . | . . . | . . .',
      tune: 'flute',
    },
    // One leap to the highest note, and everybody makes room; only the clarinet climbs towards it. Then the flute comes
    // down, third by third, all the way home.
    {
      loud: 'ff mp',
      bow: 18,
      slowing: true,
      chords: 'Em7 . G/D | Cmaj7 | Am7/C D7 . | G',
      flute: "d'6 b3- | b3 g4 e2 | c3 A4 ^F2 | G7 z2",
      viola: 'B3 z6 | z9 | C9 | B,7 z2',
      clarinet: 'E3 G3 B3 | G6 E3 | E3 D6 | D7 z2',
      cello: 'E6 D3 | C9 | C3 D6 | G,9',
      harp: '~D, 0234 . . . . . 0 . . | 0 . . 2 . . 3 . . | 03 . . 2 . . 3 . . | 0 . . 2 . 3 4 . .',
      bells: '~ 3 . . | . . . | . . . | . . .',
      tune: 'flute',
    },
    // They sit down. The clarinet remembers what the two said to each other, and now the bass goes down the stairs.
    {
      loud: 'mf mp',
      bow: 18,
      chords: 'C/G | A7/G | D/F# | B7/F# | Em | G/D | Am7/C | D7',
      clarinet: 'E2 G B6 | A6 z3 | ^F2 A ^c6 | B6 z3 | e6 d3 | B6 G3 | A6 E3 | ^F6 z3',
      viola: 'z9 | z5 G E2 ^C | D3 z6 | z5 A ^F2 ^D | E3 z6 | z3 D6 | E6 C3 | C6 z3',
      cello: 'G9- | G9 | ^F9- | ^F9 | E9 | D9 | C9 | D9',
      harp: '~A, 0 . . . . . 2 . 3 | . . . 12 . . . . . | 0 . . . . . 2 . 3 | . . . 12 . . . . . | 0 . . . . . 2 . 3 | 0 . . 2 . . . . . | 0 . . 2 . . . . . | 0 . . 1 . 2 3 . .',
      tune: 'clarinet',
    },
    // They look up. The viola plays the tune, and the room answers late, from very high up.
    {
      loud: 'mp mf',
      chords: 'G/B | Bm/D | Cmaj7/E | D7/F# | Em/G | C | G/B | Am7/C D7 .',
      viola: 'D2 G B6 | ^f6 z3 | e4 d c3 G | A5 B c2 z | B3 d2 e4 | g6 e3 | d6 G3 | c3 A4 z2',
      glasses: 'z9 | z6 d2 ^f | b6 z3 | z6 ^f2 a | b3 g3 z3 | z9 | z3 g3 b3 | a6 z3',
      cello: 'B,9 | D9 | E9 | ^F9 | G9 | C9 | B,9 | C3 D6',
      harp: '~G, 0 . . 3 . . 4 . . | 0 . . 2 . 4 . . . | 0 . . 5 . . . . . | 0 . . 5 . . . . . | 0 . . 4 . . 3 . . | 0 . . . 2 . 3 4 5 | 0 . . . . . 3 . . | 0 . . 2 . . 4 . .',
      tune: 'viola',
    },
    // Flute and viola end it together. They pass another door (E flat, under the D), and stop one note before home.
    {
      loud: 'mf mp',
      bow: 18,
      chords: 'G/B | Ebmaj7 | C/E | D/F# | Em7/G | C | Am7/C | D7',
      flute: 'B3 A2 G B3 | d9 | e5 d c3 | A3 d6 | B6 G3- | G3 e6 | d3 c6 | A6 ^F3',
      viola: 'G3 ^F2 E G3 | _B6 G3 | c5 B A3 | ^F3 A6 | G6 E3- | E3 G6 | E9 | C9',
      cello: 'B,9 | _E9 | E9 | ^F9 | G9 | C9- | C9 | D9',
      harp: '~D, 02 . . 3 . . 4 . . | 023 . . . . . . . . | 0 . . 2 . . 3 . . | 0 . . 2 . 3 4 . . | 0 . . 2 . . 3 . . | 0 . . . 2 . 3 . . | 0 . . 2 . . 3 . . | 0 . . 2 . 3 4 . .',
      tune: 'flute',
    },
  ],
};

export default play(score);
