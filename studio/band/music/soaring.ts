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
    // Up, and look, with nothing below but the harp. The cello comes in on the way to the door, the viola at the door itself.
    {
      loud: 'mf',
      bow: 18,
      chords: 'G | Bm/D | C/E | D | Em | C | Bm/D | Am/C D7 . | G/B | Bb | Am7 | D . D/F# | Em7/G | C | Am7/C . D7 | G',
      flute: `${ascent} | ${arrival}`,
      viola: 'z9 | z9 | z9 | z9 | z9 | z9 | z9 | z9 | z9 | F9 | G9 | A9 | G9- | G6 E3- | E6 C3 | B,6 z3',
      cello: 'z9 | z9 | z9 | z9 | z9 | z9 | z9 | z9 | B,9 | _B,9 | A,9 | D6 ^F3 | G9 | C9 | C6 D3 | G,9',
      harp: '~D, 02 . . 3 . . 4 . . | 1 . . 2 . 3 4 5 6 | 2 . . . . . 34 . . | 1 . . 34 . . . . . | 2 . . 3 . . 4 . . | 1 . . . 2 3 4 5 6 | 2 . . . . . 34 . . | 1 . . 1234 . . . . . | 02 . . 3 . . 4 . . | 0234 . . . . . . . . | 0 . . . . . 134 . . | 0 . . 1 . 2 3 4 5 | 02 . 3 4 . 5 4 . 3 | 0 . . . 5 4 3 2 . | 0 . . 13 . . 24 . . | 0 . . 2 . 3 4 . .',
      tune: 'flute',
    },
    // Two people, close: to and fro, and one reach. There is no floor under them until the other one answers for the second
    // time; then it comes, and climbs, a stair for every bar.
    {
      loud: 'p mf',
      bow: 18,
      pace: 1.04,
      chords: 'C | A7 | D | B7 | Em | D/F# | C/G | D7/A',
      viola: 'E2 G E3 B3 | A6 z3 | ^F2 A ^F3 ^c3 | B6 z3 | G2 B e6 | d3 A6 | G3 E6 | ^F3 D6',
      flute: 'z9 | z5 g ^f2 e | d3 z6 | z5 a g2 ^f | g6 z3 | ^f3 d6 | c9- | c3 A6',
      cello: 'z9 | z9 | z9 | z9 | E9 | ^F9 | G9 | A9',
      harp: '~B, . . . 2 . 3 . . . | . . . 12 . . . . . | . . . 2 . 3 . . . | . . . 12 . . . . . | 0 . . . 1 . 2 . 3 | 0 . . . 1 . 2 . . | 0 . . . . . 1 . 2 | 0 . . . . . . . .',
      tune: 'viola',
    },
    // The head of the stairs, high above the ground. They hold their breath, and the cello its B.
    {
      loud: 'mf',
      chords: 'G/B | G/B',
      viola: 'D3 G2 A B3 | z9',
      cello: 'B9- | B9',
      harp: '~B, 1 . . 2 . . 3 . . | . . . 2 . . 3 . .',
      tune: 'viola',
    },
    // The door: the cello gives way by half a step.
    {
      loud: 'f',
      chords: 'Bb',
      viola: 'd9',
      clarinet: 'F9',
      cello: '_B9',
      harp: '~B, 123 . . . . . 4 . 5',
      tune: 'viola',
    },
    // This time they go in. It is the same tune in another light, over a clarinet and a bass that hardly move at first,
    // and there is a bell. The harp does more and more, until it carries them.
    {
      loud: 'mp mf',
      bow: 18,
      slowing: true,
      chords: 'Bb | Bbmaj7 | Eb/Bb | Bb | Cm7 | Eb/G | D/F# | D7 . D7/F#',
      flute: '_B6 d3 | a9 | g5 f _e3 | f6 d3 | _e3 g3 _b3- | _b6 g3 | a5 g ^f3 | a2 ^f d6',
      clarinet: 'F9- | F9 | G9 | F9 | _E6 G3- | G6 _E3 | D9- | D3 ^F3 A3',
      cello: '_B,9- | _B,9 | _B,9- | _B,9 | C9 | G,9 | ^F,9 | D6 ^F,3',
      viola: 'D6 _B,3 | D6 F3 | _E3 _B,6- | _B,9 | G,9 | _B,9 | A,9- | A,6 C3',
      harp: '~D, . | 5 . . 6 . . . . . | . . . 34 . . . . . | . . . 23 . . 4 . . | 0 . 2 3 . . 5 . . | 0 . 2 3 . . 4 . . | 0 . 2 3 . 4 5 . 4 | 0 . 2 3 . 5 6 7 8',
      bells: '~ 2 . . | . . . | . . . | . . . | 2 . . | . . . | . . . | . . .',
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
      viola: 'B3 z6 | z9 | A,9 | B,7 z2',
      clarinet: 'E3 G3 B3 | G6 E3 | E3 D6 | D7 z2',
      cello: 'E6 D3 | C9 | C3 D6 | G,9',
      harp: '~D, 0234 . . . . . 0 . . | 0 . . 2 . . 3 . . | 03 . . 2 . . 3 . . | 0 . . 2 . 3 4 . .',
      bells: '~ 3 . . | . . . | . . . | . . .',
      tune: 'flute',
    },
    // They sit down, and the harp plays to itself. Then a bell strikes a C sharp, and the harp takes it up. The clarinet
    // asks what that was.
    {
      loud: 'mf',
      chords: 'G | C/G | A7/G | D7/F#',
      clarinet: 'z9 | z9 | z9 | ^F2 A d6',
      harp: '~D 02 . . 3 . . 4 . 3 | 02 . . 3 . 4 . 5 . | 01 . . 3 . . 4 . 5 | 01 . . . . . 3 . .',
      bells: '~ . . . | . . . | 3 . . | . . .',
      tune: 'clarinet',
    },
    // They look up. The viola plays the tune, and the room answers late, from very high up.
    {
      loud: 'p mf',
      chords: 'G | Bm | C | D7',
      viola: 'D2 G {c}B6 | ^f6 z3 | e4 d c2 B G | A5 B c2 z',
      glasses: 'z9 | z6 d2 ^f | g6 z3 | z6 ^f2 a',
      harp: '~G, 2 . . 3 . . 4 . . | 1 . . 2 . 3 . . . | 1 . . 3 . . 4 . . | 2 . . 4 . . 5 . .',
      tune: 'viola',
    },
    // Flute and viola end it together. Under the D there is no door any more, it is all one house; and they stay up there.
    {
      loud: 'mf f',
      bow: 18,
      slowing: true,
      chords: 'G/B | Em7 | C/E | D/F# | Em7/G | C | Am7/C D7 . | G',
      flute: 'D3 G2 {B}A B3 | d9 | e4 ^f/ e/ d c3 | d3 ^f2 a4 | b6 g3- | g3 e6 | d3 c2 e ^f3 | g9',
      viola: 'z9 | B6 G3 | c6 G3 | ^F3 A2 d4 | g6 e3- | e3 c6 | A9 | B9',
      cello: 'B,9 | E9- | E9 | ^F9 | G9 | C9- | C3 D6 | G,9',
      harp: '~D, 02 . . 3 . . 4 . . | 0 . . 2 . . 3 . . | . . . 2 . . 3 . . | 0 . . 2 . 3 4 . . | 0 . . 2 . . 3 . 4 | 0 . . . 2 . 3 . . | 0 . . 2 . . 3 . . | 0 . . 2 . 3 4 . 5',
      bells: '~ . | . | . | . | . | . | . | 3 . .',
      tune: 'flute',
    },
  ],
};

export default play(score);
