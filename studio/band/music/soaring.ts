import { play } from '../score/play';
import type { Score } from '../score/score';

// Wonder: a library without a ceiling, a wound that closes, a kiss. The tune takes three wide steps up and stays on a
// long note, to hear how high the room is. In the end it comes down in thirds, as wide as it went up, until it is at
// home. The room is made of what is left out: few players, and a harp that moves most where the tune waits. Under one
// of the long notes a chord opens that was not in the plan of the house (E flat, under the G), like a door one passes,
// and everybody stands still. Later somebody stops before that door again, and this time they go in.

const ascent = "G3 c3 e3 | b7 z2 | a4 g f3 c | d6 B3 | c3 e2 a4 | c'7 z2 | b4 a g3 e | f3 d6";
const arrival = "G3 c2 d e3 | g9 | a5 g f3 | g3 b2 d'4 | e'6 c'3- | c'3 a4 z2 | f3 d4 B2 | c7 z2";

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
      chords:
        'C | Em/G | F/A | G/B | Am | F | Em/G | Dm/F G7 . | C/E | Eb | Dm7 | G . G/B | Am7/C | F | Dm7/F . G7 | C',
      flute: `${ascent} | ${arrival}`,
      viola: 'z9 | z9 | z9 | z9 | z9 | z9 | z9 | z9 | z9 | _B9 | c9 | d9 | c9- | c6 A3- | A6 F3 | E9',
      cello: 'z9 | z9 | z9 | z9 | c9 | A3 F3 A3 | G6 B3 | A3 G6 | E9 | _E9 | D9 | G,6 B,3 | C9 | F,9 | F,6 G,3 | C,9',
      harp: '~G, 02 . . 3 . . 4 . . | 0 . . 2 . 3 4 5 6 | 02 . . . . . 34 . . | 01 . . 34 . . . . . | 02 . . 3 . . 4 . . | 0 . . 6 . 5 4 . 3 | 02 . . . . . 34 . . | 0 . . 234 . . . . . | 02 . . 3 . . 4 . . | 0234 . . . . . . . . | 0 . . . . . 134 . . | 0 . . 123 . . . . . | 02 . 3 4 . 5 4 . 3 | 0 . . . 5 4 3 2 . | 0 . . 13 . . 24 . . | 0 . . 2 . 3 4 . .',
      tune: 'flute',
    },
    // One stands still, and a page falls past, from very high up, the way that the tune came down. Before it has
    // landed a draught lifts it again, by the three steps of the beginning.
    {
      loud: 'mf',
      chords: 'Fmaj7 | . | C/G | .',
      glasses: "e'7 c'2 | a7 z2 | z3 g3 c'3 | e'9",
      cello: 'F9- | F9 | E9- | E9',
      harp: '~G, 0 . . 2 . 3 5 . . | . . . 6 . . 3 . . | 024 . . . . . . . . | . . . 5 . . 3 . .',
      tune: 'glasses',
    },
    // Down here, where the lamps are, somebody reaches for it.
    {
      loud: 'mf',
      chords: 'Dm | Bb | C/G | C7',
      clarinet: 'A3 d5 e | f6 d3 | g4 f e2 c2 | _B6 G3',
      harp: '~G, 0 . . 23 . . 4 . . | 0 . . 23 . . 4 . . | 0 . 2 3 . . 4 . . | 0 . . 1 . 4 5 . .',
      cello: 'D9 | _B,9 | G,9 | C9',
      glasses: "d'7 z2 | z9 | z9 | z9",
      tune: 'clarinet',
    },
    // Two people, close: small steps and one reach, and a sigh. The other one answers, then answers before the
    // question is over, and the third time they say it together, down to the same last note.
    {
      loud: 'mf',
      bow: 18,
      pace: 1.04,
      chords: 'F | G/F | Em | A7 | Dm | . C/E . | Dm7/F G7 . | Am',
      viola: 'A2 c A3 e3 | d6 z3 | G2 B G3 d3 | ^c6 z3 | A2 d f6- | f2 e g6 | a4 g f2 d2 | c6 z3',
      flute: 'z9 | z5 b a2 g | z9 | z3 a2 g e2 z | z9 | z3 c4 d2 | f4 e d2 B2 | c6 z3',
      cello: 'z9 | z9 | z9 | z9 | D9- | D3 E6 | F3 G6 | A6 G3',
      harp: '~C, 0 . . 5 . 4 3 . . | 0 . . 345 . . . . . | 0 . . 5 . 4 3 . . | 0 . . 356 . . . . . | 0 . . 5 . 4 3 . . | . . . 03 . 4 5 . . | 0 . . 045 . . 3 . . | 0 . . 5 . 4 5 . .',
      tune: 'viola',
    },
    // Somebody far below takes the cello's last note, tries the tune alone, and stops. Three notes from above show the
    // door, and the last of them is the first step through it.
    {
      loud: 'mf mp',
      bow: 18,
      chords: 'C | Em/G | C/G | Eb/G',
      horn: 'G,3 C3 E3 | B6 A3 | G9- | G6 z3',
      viola: 'z9 | z9 | z3 e3 c3 | _B6 z3',
      flute: 'z9 | z9 | z9 | z6 _B3',
      harp: '~G, 0 . . . . . 23 . . | 0 . . . 2 . 3 . . | 0 . 2 3 . . . . . | 1234 . . . . . . . .',
      tune: 'horn',
    },
    // They go in. It is the same tune in another light: two who sing the same, far apart, and a bell. While they wait
    // up there, the viola climbs after them, and the harp does more and more, until it carries them.
    {
      loud: 'mp f',
      bow: 18,
      slowing: true,
      chords: 'Eb | Gm/Bb | Ab | Eb/G | Fm | Ab/C | G/B | G7/D . G7/B',
      flute: "_e6 g3 | d'9 | c'5 _b _a3 | _b3 _a g2 _b3 | _a3 c'3 f'3- | f'3 _e'4 c'2 | d'5 c' b3 | g2 b d'6",
      clarinet: '_E6 G3 | d9 | c5 _B _A3 | _B6 G3 | _A6 c3- | c6 _A3 | G9- | G3 B3 d3',
      cello: '_E9 | _B,6 G,3 | _A,9 | G,9 | F,9 | C9 | B,9 | D6 B,3',
      viola: 'G6 _E3 | D3 G3 _B3 | _A3 _E6- | _E9 | C9 | _A,3 C3 _E3 | D9- | D6 F3',
      harp: '~G, . | 4 . . 35 . . . . . | . . . 34 . . . . . | . . . 23 . . 4 . . | 0 . 2 3 . . 4 . . | 0 . 2 3 . . 4 . . | 0 . 2 3 . 4 5 . 4 | 0 . 2 3 . 5 6 7 8',
      bells: '~ 2 . . | . . . | . . . | . . .',
      tune: 'flute',
    },
    // Out at the top, where it is C again. Now they no longer sing the same, but side by side, and the harp rolls.
    {
      loud: 'f',
      bow: 18,
      chords: 'C | . | F/A | G7',
      flute: "g3 c'3 e'3- | e'5 d' c'2 e' | f'3 e'2 c' a3 | b3 d'2 f'4",
      viola: 'E3 G3 c3 | g5 f e3 | a6 f3 | g3 f2 d4',
      cello: 'C9- | C9 | A9 | G9',
      harp: '~C, 0 & ~G, . . 2 3 . 4 3 . 2 | . . 2 3 . 4 5 . 4 | . . 2 3 . 4 5 . 4 | . . 2 3 . 5 6 . 7',
      bells: '~ 3 . . | . . . | . . . | . . .',
      tune: 'flute',
    },
    // The flute only touches the highest note. Under it the one from below has found the three steps too, and is at ease
    // with them. Then the flute goes home as it did at first, only an octave higher.
    {
      loud: 'f mf',
      bow: 18,
      chords: 'C | F | Dm7/F G7 . | C',
      flute: "g'3 e'6 | f'4 e'2 c'3 | f'3 d'4 b2 | c'7 z2",
      viola: 'e3 c6- | c6 A3 | A3 F4 D2 | E7 z2',
      horn: 'G,3 C2 D E3 | F6 C3 | D3 G6 | G7 z2',
      cello: 'C9 | F9 | F3 G6 | C9',
      harp: '~C, 0 | 0 | 0 0 . | 0 & ~G, 234 . . 5 . 4 3 . 2 | . . 2 3 . 4 3 . 2 | . . . 234 . . . . . | . . . 2 . 3 4 5 6',
      bells: '~ 3 . . | . . . | . . . | . . .',
      tune: 'flute',
    },
    // They sit down, and nobody says anything. The harp goes the way down once more, third by third, and stops before it
    // is at home. The viola comes up to meet it.
    {
      loud: 'mf',
      chords: 'Am7 | . | F6 | .',
      harp: "e'6 c'3- | c'3 a6 | f6 d3- | d3 z6 & ~G, 0 . . 24 . . . . . | . . . . . . 4 . . | 0 . . 12 . . . . . | . . . 1 . 2 4 . 5",
      viola: 'E6 G3 | A6 c3- | c6 A3 | F9',
      cello: 'A9- | A9 | F9- | F9',
      tune: 'harp',
    },
    // They look up. The one from below plays the tune through, and the room answers late, from very high up.
    // Before the end a little of the other light falls in (A flat), and goes out.
    {
      loud: 'mp mf',
      chords: 'C/E | Em/G | Fmaj7/A | G7/B | Am/C | F/A . Fm | C/E | Dm/F G7 .',
      horn: 'G,3 C3 E3 | B6 z3 | A4 G F3 C | D5 E F2 z | E3 G2 A4 | c6 _A3 | G7 z2 | F3 D4 B,2',
      glasses: "z9 | z6 g2 b | e'6 z3 | z6 b2 d' | e'3 c'3 z3 | z6 _a2 c' | g'3 e'3 c'3 | z9",
      cello: 'E9 | G,9 | A,9 | B,9 | C9 | A,6 F3 | E9 | F3 G6',
      harp: '~C 0 . . 3 . . 4 . . | 0 . . 2 . 4 . . . | 0 . . 5 . . . . . | 0 . . 5 . . . . . | 0 . . 4 . . 3 . . | 0 . . . 2 . 3 4 5 | 0 . . . . . 3 . . | 0 . . 2 . . 4 . .',
      tune: 'horn',
    },
    // He is at home, and what the two said to each other goes on: the clarinet asks now, and the viola, who asked
    // then, answers. Together they go down to the foot of the stairs, where it began, and listen to the room.
    {
      loud: 'mf mp',
      chords: 'F | G/F | Em | Am | Dm7 | Em | Dm7/F . G7 | .',
      horn: 'C7 z2 | z9 | z9 | z9 | z9 | z9 | z9 | z9',
      clarinet: 'A2 c A3 e3 | d6 z3 | G2 B d6- | d3 c3 z3 | F2 A c6- | c3 B6 | A3 F3 D3- | D3 z6',
      viola: 'z9 | z5 B A2 G | z9 | z3 A2 G E2 z | z9 | z6 G3 | F3 D3 B,3- | B,3 z6',
      cello: 'F9- | F9 | E9 | A,9 | D9 | E9 | F6 G3- | G3 z6',
      harp: '~C 0 . . 1 . . 2 . . | 0 . 1 2 . . . . . | 0 . . 1 . . 2 . . | 0 . . 12 . . . . . | 0 . . 3 . . . . . | 0 . . . . . 12 . . | 0 . . 3 . . 02 . . | .',
      tune: 'clarinet',
    },
  ],
};

export default play(score);
