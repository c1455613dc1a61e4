import { play } from '../score/play';
import type { Score } from '../score/score';

// Wonder: a library without a ceiling, a wound that closes, a kiss. The tune takes three wide steps up and stays on a
// long note, to hear how high the room is. In the end it comes down in thirds, as wide as it went up, until it is at
// home. The room is made of what is left out: few players, and a harp that moves most where the tune waits. Under one
// of the long notes a chord opens that was not in the plan of the house (E flat, under the G), like a door one passes,
// and everybody stands still. Later somebody stops before that door again, and this time they go in.

const ascent = "G3 c3 e3 | b7 z2 | a4 g f3 c | d6 B3 | c3 e2 a4 | c'7 z2 | b4 a g3 e | f3 d6";
const arrival = "G3 c3 e3 | g9 | a5 g f3 | g3 b2 d'4 | e'6 c'3 | a7 z2 | f3 d4 B2 | c7 z2";

export const score: Score = {
  title: 'Soaring',
  key: 'C',
  meter: '9/8',
  tempo: 69,
  room: 'chapel',
  form: [
    // Up, with the harp close below, and look: only then does the room answer. The cello joins when the tune sets out
    // again, the viola is kept for the door.
    {
      loud: 'mf',
      bow: 18,
      chords: 'C | Em/G | F/A | G/B | Am | F | Em/G | Dm/F G7 . | C/E | Eb | Dm7 | G | Am7/C | F | Dm7/F . G7 | C',
      flute: `${ascent} | ${arrival}`,
      viola: 'z9 | z9 | z9 | z9 | z9 | z9 | z9 | z9 | z9 | _B9 | c9 | B9 | c9- | c6 A3- | A6 F3 | E6 z3',
      cello: 'z9 | z9 | z9 | z9 | c9 | A3 F3 A3 | G6 B3 | A3 G6 | E9 | _E9 | D9 | G,9 | C9 | F,9 | F,6 G,3 | C,9',
      harp: '~G, 02 . . 3 . . 4 . . | 0 . . 2 . 3 4 5 6 | 0 . . . . . 234 . . | 0 . . 234 . . . . . | 0 . . 23 . . 4 . . | 0 . . . 2 3 4 5 6 | 0 . . . . . 23 . . | 0 . . 234 . . . . . | 0 . . 234 . . . . . | 1234 . . . . . . . . | 0 . . . . . 134 . . | 0 . . . 2 . 3 4 5 | 02345 . . . . . . . . | 0 . . . 5 4 3 2 . | 0 . . 13 . . 24 . . | 0 . . 2 . . 4 . .',
      tune: 'flute',
    },
    // One stands still, and a page falls past, from very high up. It takes the way down that the tune took, but it
    // swings: it hangs, drops, is lifted by a draught, hangs longer.
    {
      loud: 'mf mp',
      chords: 'C/E | Am | F | C/G',
      glasses: "e'7 g2 | c'6 e3 | a5 b c'3 | g9",
      harp: '~G, 0 . . 23 . . . . . | 0 . . . 5 4 3 2 . | 0 . . 34 . . 2 . . | 0 . . 2 . 3 4 5 .',
      tune: 'glasses',
    },
    // Down here, where the lamps are, it is only paper. A last draught lifts it; it begins the steps with which the
    // tune went up, turns back, and somebody picks it up.
    {
      loud: 'mf',
      chords: 'Dm | Bb | C/G | C7',
      clarinet: "f4 e d2 A2 | d4 e f d'3 | c'4 g e2 c2 | G3 c3 _B3",
      harp: '~G, 0 . . 23 . . 1 . . | 0 . . 23 . . 1 . . | 0 . . 23 . . 1 . . | 0 . . 14 . . . . .',
      cello: 'D9 | _B,9 | G,9 | C9',
      tune: 'clarinet',
    },
    // Two people, close: small steps and one reach, and a sigh. The other one answers, then answers before the
    // question is over, and the third time they say it together, down to the same last note.
    {
      loud: 'mf',
      bow: 18,
      pace: 1.04,
      chords: 'F | G/F | Em | A7 | Dm | C/E | Dm7/F G7 . | Am',
      viola: 'A2 c A3 e3 | d6 z3 | G2 B G3 d3 | ^c6 z3 | A2 d A3 f3 | e2 f g6 | a4 g f2 d2 | c6 z3',
      flute: 'z9 | z5 b a2 g | z9 | z3 a2 g e2 z | z9 | z3 c4 d2 | f4 e d2 B2 | c6 z3',
      cello: 'z9 | z9 | z9 | z9 | D9 | E9 | F3 G6 | A6 z3',
      harp: '~C, 0 . . 5 . 4 3 . . | 0 . . 345 . . . . . | 0 . . 5 . 4 3 . . | 0 . . 356 . . . . . | 0 . . 5 . 4 3 . . | 0 . . 3 . 4 5 . . | 0 . . 45 . . 3 . . | 0 . . 5 . 4 3 . .',
      tune: 'viola',
    },
    // Somebody far below tries the tune alone, and stops. Three notes from above show the door.
    {
      loud: 'mp',
      bow: 18,
      chords: 'C | Em/G | C/G | Eb/G',
      horn: 'G,3 C3 E3 | B6 A3 | G9- | G9',
      viola: 'z9 | z9 | z3 e3 c3 | _B9',
      harp: '~G, 0 . . . . . 23 . . | 0 . . . 2 . 3 . . | 0 . 2 3 . . . . . | 1234 . . . . . . . .',
      tune: 'horn',
    },
    // They go in. It is the same tune in another light: two who sing the same, far apart, and a bell. While they wait
    // up there, the viola climbs after them, and the harp does a little more with every bar, until it carries them.
    {
      loud: 'mp mf',
      bow: 18,
      chords: 'Eb | Gm/Bb | Ab | Eb/G | Fm | Ab/C | G/B | G7/D',
      flute: "_B3 _e3 g3 | d'9 | c'5 _b _a3 | _b3 _a g2 _b3 | _a3 c'2 f'4 | _e'6 c'3 | d'5 c' b3 | g3 b2 d'4",
      clarinet: '_B,3 _E3 G3 | d9 | c5 _B _A3 | _B6 G3 | _A6 c3- | c6 _A3 | G9 | F9',
      cello: '_E9 | _B,6 G,3 | _A,9 | G,9 | F,9 | C9 | B,9 | D9',
      viola: 'z9 | D3 G3 _B3 | _A3 _E6- | _E9 | C9 | _A,3 C3 _E3 | D9- | D6 z3',
      harp: '~G, . | . . . 23 . . . . . | . . . 23 . . . . . | . . . 23 . . 4 . . | 0 . 2 3 . . 4 . . | 0 . 2 3 . . 4 . . | 0 . 2 3 . 4 5 . 4 | 0 . 2 3 . 6 7 . 6',
      bells: '~ 2 . . | . . . | . . . | . . .',
      tune: 'flute',
    },
    // Out at the top, where it is C again. Now they no longer sing the same, but side by side, and the harp rolls.
    {
      loud: 'mf f',
      bow: 18,
      chords: 'C | C | F/A | G7',
      flute: "g3 c'3 e'3 | g'5 f' e'2 c' | f'3 e'2 c' a3 | b3 d'2 f'4",
      viola: 'E3 G3 c3 | e5 d c2 G | A3 c2 A F3 | G3 B2 d4',
      cello: 'C9- | C9 | A9 | G9',
      harp: '~C, 0 . 3 4 . 5 4 . 3 | 0 . 3 4 . 5 6 . 5 | 0 . 3 4 . 5 4 . 3 | 0 . 3 4 . 5 6 . 8',
      bells: '~ 3 . . | . . . | . . . | . . .',
      tune: 'flute',
    },
    // Under the highest note the one from below has found the three steps too. Then the flute goes home as it did at
    // first, only an octave higher.
    {
      loud: 'f mf',
      bow: 18,
      chords: 'C | F | Dm7/F G7 . | C',
      flute: "g'6 e'3 | c'7 z2 | f'3 d'4 b2 | c'7 z2",
      viola: 'e6 c3 | A7 z2 | A3 F4 D2 | E7 z2',
      horn: 'G,3 C3 E3 | F7 z2 | z9 | z9',
      cello: 'c9 | F9 | F3 G6 | C9',
      harp: '~C, 0345 . . 6 . 5 4 . 3 | 0 . . . 6 5 4 3 2 | 0 . . 0456 . . . . . | 0 . . 4 . 5 6 7 8',
      bells: '~ 3 . . | . . . | . . . | . . .',
      tune: 'flute',
    },
    // They have sat down, and look up. The one from below plays the tune through, and the room answers late, from very
    // high up. Before the end a little of the other light falls in (A flat), and goes out.
    {
      loud: 'mp mf',
      chords: 'C/E | Em/G | Fmaj7/A | G7/B | Am/C | F/A . Fm | C/E | Dm/F G7 .',
      horn: 'G,3 C3 E3 | B6 z3 | A4 G F3 C | D3 G2 F3 z | E3 G2 A4 | c6 _A3 | G7 z2 | F3 D4 B,2',
      glasses: "z9 | z6 g2 b | e'6 z3 | z6 g2 b | e'6 z3 | z6 _a2 c' | g'3 e'3 c'3 | z9",
      cello: 'E9 | G,9 | A,9 | B,9 | C9 | A,6 F3 | E9 | F3 G6',
      harp: '~G, 0 . . 234 . . . . . | 0 . . 2 . 3 . . . | 0 . . 12 . . . . . | 0 . . 1 . . 3 . . | 0 . . 2 . . 3 . . | 0 . . . 2 . 3 4 5 | 0 . . . . . 234 . . | 0 . . 14 . . . . .',
      tune: 'horn',
    },
    // He is at home, and what the two said to each other goes on: the clarinet asks now, and the viola, who asked
    // then, answers. It goes down to the foot of the stairs, where it began.
    {
      loud: 'mf',
      chords: 'F | G/F | Em | Am | Dm7 | Em | Dm7/F | G7',
      horn: 'C7 z2 | z9 | z9 | z9 | z9 | z9 | z9 | z9',
      clarinet: 'A2 c A3 e3 | d6 z3 | G2 B G3 d3 | c6 z3 | F2 A F3 c3 | B9 | A5 G F3 | D9',
      viola: 'z9 | z5 B A2 G | z9 | z3 A2 G E2 z | z9 | z3 E3 G3 | F6 D3 | B,9',
      cello: 'F9- | F9 | E9 | A,9 | D9 | E9 | F9 | G9',
      harp: '~G, 0 . . 1 . . 2 . . | 0 . 2 3 . . . . . | 0 . . 1 . . 2 . . | 0 . . 23 . . . . . | 0 . . 1 . . 4 . . | 0 . . . . . 12 . . | 0 . . 1 . . 4 . . | 0 . . . . . 2 3 4',
      tune: 'clarinet',
    },
  ],
};

export default play(score);
