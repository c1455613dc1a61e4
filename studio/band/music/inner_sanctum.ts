import { bars, higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The cradle song that three people hum, each at another bed. It is made of Orchid's tune ("Arcadia"), and they all have it from her.
// A heart beats under it, and at first it lies on one low E. Where it reaches for the high one it only gets to E flat: the floor gives
// way, the harp stands still, and the heart misses a beat. Then the bass goes down, step by step, and turns back to its E.

const cradle = 'G2 B A2 G | E5 z | D2 G A2 B | A5 z | B2 d c2 B | A3 G3 | E2 G A2 c | B5 z';
const home = 'c2 B A2 G | A5 z | D2 G A2 B | c3 B2 A | G2 A ^F3 | E5 z';
const watch = 'D3 B2 c | B3 G3 | C3 A2 B | A3 ^F3';

// The harp rocks while the tune moves, and goes on where it holds still.
const rocks = '0 1 . . 2 .';
const turns = '0 1 . 0 1 .';
const flows = '0 1 2 . 2 1';
// Not a pattern, or the drummer would leave out some of its beats.
const heart = 'D k . . . .';

export const score: Score = {
  title: 'Inner Sanctum',
  key: 'Em',
  meter: '6/8',
  tempo: 50,
  room: 'cave',
  form: [
    {
      loud: 'mp',
      chords: 'Em | C/E | Em7 | Am/E | G D7/F# | C/E | Am/C | Bm/D | Em | Cm/Eb | G/D | Am/C | G/B | Am | Em/B D | Em',
      flute: `${cradle} | G2 B A2 G | _e5 d | ${home}`,
      cello: `${'z6 | '.repeat(4)}G3 ^F3 | E6 | C6 | D4 B,2 | E6 | _E6 | D6 | C3 E3 | B,6 | A,6 | B,3 D3 | E4 B,2`,
      harp: `~A, ${rocks} | ${flows} | ${rocks} | ${flows} | ${turns} | ${rocks} | ${rocks} | ${flows} | ${rocks} | 013 . . . . . | 0 . 1 . 2 . | ${flows} | ${rocks} | 0 1 . . 3 . | ${turns} | 0 1 2 3 2 1`,
      drum: `${`${heart} | `.repeat(9)}.${` | ${heart}`.repeat(6)}`,
      tune: 'flute',
    },
    // Whoever sits beside him has a song of her own, to stay awake by. In the second verse she reaches for the octave at once.
    {
      loud: 'mp',
      chords: 'G | Em/G | Am | D/F# | G | Am | Em/G | D | G/B | Em | Am/C | D | Em | D7/F# | G D | G',
      viola: `${watch} | D2 G B2 d | c3 A3 | B2 G E2 G | A5 z | D3 d2 c | B3 G3 | E3 c2 B | A3 ^F3 | G2 A B2 c | d4 c2 | B2 G A2 ^F | G5 z`,
      cello: `${'z6 | '.repeat(8)}B,6 | E6 | C6 | D6 | E6 | ^F6 | G3 D3 | G,6`,
      harp: `~F, ${'0 1 3 . 3 1 | 0 . 2 3 . 1 | '.repeat(4)}${'. 1 3 . 1 . | . 1 2 . 3 2 | '.repeat(3)}. 1 2 . 2 . | . 1 2 3 2 1`,
      celesta: `${'z6 | '.repeat(7)}z3 d'2 a | ${'z6 | '.repeat(7)}z3 b2 g`,
      drum: `${heart} | .`,
      tune: 'viola',
    },
    // He sleeps, and Orchid's own tune goes through the room, in her key and at her pace. Then the cold does, once.
    {
      loud: 'mp',
      chords: 'C | Am | F/A | C/E | Dm/F | G | Cm/G | D/F#',
      clarinet: 'E2 G3 F | E2 C4 | F G A3 G | G2 E2 C2 | D E F2 A2 | G4 D2 | _E4 C2 | D5 z',
      harp: `~A, 0 & ~E, ${'. . 23 . . . | . . 2 . 1 . | '.repeat(3)}23 . . . . . | . . 2 . 1 .`,
      celesta: "z6 | z2 e2 a2 | z6 | z6 | z6 | z2 d'2 b2 | z6 | z2 a2 ^f2",
      drum: `${`${heart} | `.repeat(6)}. | ${heart}`,
      tune: 'clarinet',
    },
    // Under the viola the cello sings the beginning of the song as slowly as one breathes in one's sleep. The heart has found a note.
    {
      loud: 'mp mf',
      chords: 'Em | C/G | G/B | D/A | G | Am/E Em | Am/C | G/D',
      viola: 'G2 B A2 G | E5 z | D E G B2 G | A4 z A | B3 d c B | A3 G2 ^F | E2 G A c2 | B5 z',
      cello: 'E6 | G6 | B6 | A6 | G6 | E6 | C6 | D6',
      celesta: "z6 | z2 e c'2 g | z6 | z2 ^f d'2 a | z6 | z6 | z6 | z2 d b2 g",
      harp: `~A, ${'. 1 . 2 1 . | '.repeat(4)}. 2 . 3 2 . | . 1 . 1 2 . | . 1 . 2 1 . | . 1 2 . 2 1`,
      bass: '~ 0 0 . . . .',
      tune: 'viola',
    },
    // This time it is the high E, and from there the song begins once more. The bass climbs all the stairs on the way home, and Orchid's
    // clarinet hums along.
    {
      loud: 'mf mp',
      chords: 'Em/B | C | Em/G | D | G | Em | G/D | Am/E D/F# | G | Am | Em/B Bm | Em',
      flute: `G2 B A2 G | e5 d | e3 g3 | ^f2 e d3 | B3 d2 c | B3 G3 | ${bars(home, 0, 2)} | D E G A2 B | ${bars(home, 3)}`,
      viola: 'z6 | E3 c2 B | G3 B3 | A3 ^F3 | D6 | G3 E3 | z6 | z6 | z6 | z6 | z6 | z6',
      clarinet: `${'z6 | '.repeat(7)}C3 D3 | B,6 | E3 C3 | E3 D3 | G,2 B, A,2 G,`,
      cello: 'B,6 | C6 | G6 | D6 | G6 | E6 | D6 | E3 ^F3 | G6 | A6 | B3 B,3 | E6',
      harp: `~A, ${rocks} | 0 1 2 3 2 1 | 0 1 2 3 2 1 | 0 1 2 3 2 1 | 0 2 3 . 3 2 | ${flows} | 0 . 1 . 2 . | ${flows} | ${rocks} | 0 1 . . 3 . | ${turns} | 0 2 3 . 3 2`,
      bass: '~ 0 0 . . . .',
      drum: 'D k . . k .',
      tune: 'flute',
    },
    // The one song under the other.
    {
      loud: 'mp',
      chords: 'G | Em/G | Am | D',
      cello: higher(watch),
      celesta: "g2 b a2 g | e5 z | a2 c' b2 a | ^f5 z",
      harp: '~F, 0 . . . . . & ~D . . 2 . . 2 | . 1 2 . 2 .',
      drum: `${heart} | .`,
      tune: 'cello',
    },
    // She sings hers to the end, in long notes, and he is asleep.
    {
      loud: 'mp p',
      slowing: true,
      chords: 'G/B | Am | Em/G | D',
      viola: 'D3 d3 | c3 A3 | B3 G3 | ^F5 z',
      cello: 'B,6 | A,6 | G,6 | D6',
      celesta: "z6 | z6 | z6 | z3 d'2 a",
      harp: '~G, . 1 3 . 3 1 | . 1 2 3 2 1',
      drum: `${heart} | .`,
      tune: 'viola',
    },
  ],
};

export default play(score);
