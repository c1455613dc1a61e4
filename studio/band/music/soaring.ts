import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Wonder: a library without a ceiling, a wound that closes, a kiss. The tune takes three wide steps up and stays on a long note, to
// hear how high the room is. In the end it comes down from third to third, as wide as it went up, until it is at home. The room is
// made of what is left out: few players, and the harp moves where the tune waits, upwards, and on the way home down. Only at the top does it roll on.
// Under one of its long notes a chord opens that was not in the plan of the house (E flat, under the G), like a door one passes,
// and everybody stands still. Later somebody stops before that door again, and this time they go in.

const ascent = "G3 c3 e3 | b7 z2 | a4 g f3 c | d6 B3 | c3 e2 a4 | c'7 z2 | b4 a g3 e | f3 d6";
const home = "g3 b2 d'4 | e'6 c'3 | a7 z2 | f3 d4 B2 | c7 z2";
const arrival = `G3 c3 e3 | g9 | a5 g f3 | ${home}`;
const floor = 'C | Em/G | F/A | G/B | Am | F | Em/G | Dm/F G7 .';
const top = "g3 c'3 e'3 | g'5 f' e'2 c' | a3 c'2 a f3";

export const score: Score = {
  title: 'Soaring',
  key: 'C',
  meter: '9/8',
  tempo: 69,
  room: 'chapel',
  form: [
    // Up, alone, and look: only then does the room answer. The viola is kept for the door.
    {
      loud: 'mf',
      bow: 18,
      chords: `${floor} | C/E | Eb | Dm7 | G | Am7/C | F | Dm7/F . G7 | C`,
      flute: `${ascent} | ${arrival}`,
      viola: 'z9 | z9 | z9 | z9 | z9 | z9 | z9 | z9 | z9 | _B9 | c9 | B9 | c9 | z9 | z9 | z9',
      cello: 'z9 | z9 | z9 | z9 | A,9 | F,9 | G,9 | F,3 G,6 | E9 | _E9 | D9 | G,9 | C9 | F,9 | F,6 G,3 | C,9',
      harp: '~G, 01 . . 2 . . 3 . . | 0 . . 2 . 3 4 5 6 | 0 . . . . . 234 . . | 0 . . 234 . . . . . | 0 . . 23 . . 4 . . | 0 . . . 2 3 4 5 6 | 0 . . . . . 23 . . | 0 . . 234 . . . . . | 0 . . 234 . . . . . | 1234 . . . . . . . . | 0 . . . . . 134 . . | 0 . . . 2 . 3 4 5 | 02345 . . . . . . . . | 0 . . . 5 4 3 2 . | 0 . . 13 . . 24 . . | 0 . . 2 . 3 . . .',
      tune: 'flute',
    },
    // One stands still, and a page falls past, from very high up. It takes the way down that the tune took, but it swings: it hangs,
    // drops, is lifted by a draught, hangs longer.
    {
      loud: 'mf mp',
      chords: 'C/E | Am | F | C/G',
      glasses: "e'7 g2 | c'6 e3 | a5 b c'3 | g9",
      harp: '~G, 0 . . 23 . . . . . | 0 . . . 5 4 3 2 . | 0 . . 23 . . . . . | 0 . . 2 . 3 4 5 .',
      tune: 'glasses',
    },
    // Down here, where the lamps are, it is only paper. A last draught lifts it, and it lands by the three steps
    // with which the tune went up.
    {
      loud: 'mp mf',
      chords: 'Dm | Bb | C/G | C7',
      clarinet: "f4 e d2 A2 | d3 e2 f d'3 | c'4 g e2 c2 | G3 c3 e3",
      harp: '~G, 0 . . 23 . . . . . | 0 . . 23 . . . . . | 0 . . 23 . . . . . | 0 . . 2 . . 4 . .',
      cello: 'D9 | _B,9 | G,9 | C9',
      tune: 'clarinet',
    },
    // Two people, close: small steps and one reach, and a sigh. The other one answers, then answers before the question is over,
    // and the third time they say it together, down to the same last note. Here the harp comes down as well.
    {
      loud: 'mf',
      bow: 18,
      pace: 1.04,
      chords: 'F | G/F | Em | A7 | Dm | C/E | Dm7/F G7 . | Am',
      viola: 'A2 c A3 e3 | d6 z3 | G2 B G3 d3 | ^c6 z3 | A2 d A3 f3 | e2 f g6 | a4 g f2 d2 | c6 z3',
      clarinet: 'f6 z3 | z9 | z9 | z9 | z9 | z9 | z9 | z9',
      flute: 'z9 | z5 b a2 g | z9 | z3 a2 g e2 z | z9 | z3 e6 | f4 e d2 B2 | c6 z3',
      cello: 'z9 | z9 | z9 | z9 | D9 | E9 | F3 G6 | A6 z3',
      harp: '~C, 0 . . 5 . 4 3 . . | 0 . . 345 . . . . . | 0 . . 5 . 4 3 . . | 0 . . 356 . . . . . | 0 . . 5 . 4 3 . . | 0 . . 345 . . . . . | 0 . . 45 . . 3 . . | 0 . . 345 . . . . .',
      tune: 'viola',
    },
    // Somebody far below tries the tune alone, and stops before the door.
    {
      loud: 'mp',
      bow: 18,
      chords: 'C | Em/G | C/G | Eb/G',
      horn: 'G,3 C3 E3 | B6 A3 | G9- | G9',
      viola: 'z9 | z9 | z9 | _B9',
      harp: '~G, 0 . . . . . 23 . . | 0 . . 234 . . . . . | 0 . . . 2 . 3 4 5 | 1234 . . . . . . . .',
      tune: 'horn',
    },
    // They go in. It is the same tune in another light: two who sing the same, far apart, and a bell. The harp comes in after them,
    // a little more with every bar, until it carries them.
    {
      loud: 'mp f',
      bow: 18,
      chords: 'Eb | Gm/Bb | Ab | Eb/G | Fm | Ab/C | G/B | G7/D',
      flute: "_B3 _e3 g3 | d'9 | c'5 _b _a3 | _b3 _a g2 _b3 | _a3 c'2 f'4 | _e'6 c'3 | d'5 c' b3 | g3 b2 d'4",
      clarinet: '_B,3 _E3 G3 | d9 | c5 _B _A3 | _B6 G3 | _A3 c3 _A3 | c6 _A3 | G9- | G9',
      cello: '_E9 | _B,9 | _A,9 | G,9 | F,9 | C9 | B,9 | D9',
      viola: 'z9 | G9 | _E9- | _E9 | C9- | C9 | D9 | z9',
      harp: '~G, . | . . . 23 . . . . . | . . . 23 . . . . . | . . . 23 . . 4 . . | 0 . 2 3 . . 4 . . | 0 . 2 3 . . 4 . . | 0 . 2 3 . 4 5 . 4 | 0 . 2 3 . 4 5 6 7',
      bells: '~ 2 . . | . . . | . . . | . . .',
      tune: 'flute',
    },
    // The top, and the way down, together. On the last steps one goes home, and the other one stays up there.
    {
      loud: 'f mf',
      chords: 'C | C/E | F/A | G/B | Am/C | F | Dm7/F G7 . | C',
      viola: lower(`${top} | ${home}`),
      flute: "g3 c'3 e'3 | g'5 f' e'2 c' | f'3 e'2 c' a3 | g3 b2 d'4 | e'6 c'3 | a7 z2 | c'3 b4 d'2 | e'7 z2",
      cello: 'C9 | E9 | A9 | B9 | c9 | F9 | F3 G6 | C9',
      harp: '~C, 0 . 3 4 . 5 4 . 3 | 0 . 3 4 . 5 4 . 3 | 0 . 3 4 . 5 4 . 3 | 0 . 3 4 . 5 4 . 3 | 0 . 3 4 . 5 4 . . | 0 . . . 6 5 4 3 2 | 0 . . 34 . . . . . | 0 . . 4 . 5 6 7 8',
      tune: 'viola',
    },
    // They have sat down, and look up. The one from below plays it once more, and the room gives back the last notes, late, from
    // very high up.
    {
      loud: 'mp mf',
      chords: 'C/E | Em/G | Fmaj7/A | G7/B | Am/C | F/A | Em/G | Dm/F G7 .',
      horn: 'G,3 C3 E3 | B6 z3 | A4 G F3 C | D3 B,2 D3 z | E3 G2 A4 | c6 A3 | B4 A G3 E | F3 D4 B,2',
      glasses: "z9 | z6 g2 b | e'9 | z6 g2 b | e'9 | z6 a2 c' | g'3 e'3 b3 | z9",
      cello: 'E,9 | G,9 | A,9 | B,9 | C9 | A,9 | G,9 | F,3 G,6',
      harp: '~G, 0 . . 234 . . . . . | 0 . . 23 . . . . . | 0 . . 12 . . . . . | 0 . . . . . 23 . . | 0 . . 234 . . . . . | 0 . . . 2 . 3 4 5 | 0 . . . . . 234 . . | 0 . . 23 . . . . .',
      tune: 'horn',
    },
    // He is at home. What the two said to each other goes on down to the foot of the stairs, where it began.
    {
      loud: 'mf mp',
      chords: 'Am7/C | Fmaj7 | Dm7 | G7',
      horn: 'C7 z2 | z9 | z9 | z9',
      clarinet: 'z9 | A2 c A3 e3 | d7 A2 | F5 E D2 z',
      cello: 'C9 | F,9 | D9 | G,9',
      harp: '~G, 0 . . 234 . . 5 . . | 0 . . . . . 23 . . | 0 . . 134 . . . . . | 0 . . 23 . . 4 . .',
      tune: 'clarinet',
    },
  ],
};

export default play(score);
