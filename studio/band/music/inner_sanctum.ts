import { onTheRimToo } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The cradle song that three people hum, each at another bed. It is made of Orchid's tune ("Arcadia"), and they all have it from her.
// A heart beats under it, and at first it lies on one low A. Where it reaches for the high one it only gets to A flat: the floor gives
// way, the harp stands still, and the heart misses a beat. Then the bass goes down, step by step, and turns back to its A.

const cradle = 'c2 e d2 c | A5 ; G | c3 d2 e | d4 z d | g3 f2 e | d3 c3 | A2 c d2 f | e5 z';
const watch = 'G3 e2 f | e4 c2 | F3 d2 e | d4 B2';

// Not a pattern, or the drummer would leave out some of its beats.
const heart = 'D D . . . .';

export const score: Score = {
  title: 'Inner Sanctum',
  key: 'Am',
  meter: '6/8',
  tempo: 50,
  room: 'cave',
  form: [
    {
      loud: 'mf mp',
      chords: 'Am | F/A | Am7 | Dm/A | C G7/B | F/A | Dm/F | Em/G | Am | Fm/Ab | C/G | Dm/F | C/E | Dm | Am/E G | Am',
      flute: `${cradle} | c2 e d2 c | _a5 g | f2 e d2 c | d4 z G | c2 d e3 | f4 e d | c2 d B3 | A5 z`,
      cello: `${'z6 | '.repeat(4)}c3 B3 | A6 | F6 | G4 E2 | A6 | _A6 | G6 | F3 A3 | E6 | D6 | E3 G3 | A4 E2`,
      harp: `~C ${'0 | '.repeat(4)}${'. | '.repeat(11)}.
        & ~E . 1 . . 2 . | . 1 2 . 3 2 | . 2 . . 3 . | . 1 2 . 1 . | . 1 . . 1 . | . . 1 . . . | . 1 . . 2 . | . 1 2 . 3 2 | . . 1 . 2 . | 13 . . . . . | . . 1 . 2 . | . 1 2 . 1 . | . 1 . . 2 . | . . 1 . . . | . 1 . . 1 . | . 1 2 3 2 1`,
      drum: onTheRimToo(`${`. | ${heart} | `.repeat(4)}. | .${` | . | ${heart}`.repeat(3)}`),
      tune: 'flute',
    },
    // Whoever sits beside him has a song of her own, to stay awake by.
    {
      loud: 'mp mf',
      chords: 'C | . | Dm | G/B | C | Dm7b5 | Am/C | G',
      viola: `${watch} | G2 c e3 | g2 f d3 | e2 d c2 A | d5 z`,
      harp: `~B, ${'0 | '.repeat(7)}0 & ~D . . 23 . . . | . . . . 1 . | . . 13 . . . | . . 1 . 2 . | . 1 2 . 3 . | . . 2 . 1 . | . 1 2 . 3 . | . 1 2 . 3 2`,
      celesta: `${'z6 | '.repeat(7)}z3 d'2 b`,
      drum: onTheRimToo(`. | ${heart}`),
      tune: 'viola',
    },
    // In the second verse she reaches for the octave at once, and holds on to it. The cello climbs up to her.
    {
      loud: 'f mf',
      chords: 'C/E | Am7 | Dm/F | E7/G# | Am | G7/B | C G | C',
      viola: 'G3 g3- | g f e c3 | A2 d f3- | f e d B3 | c2 d e2 f | g5 f | e3 d2 B | c5 z',
      cello: 'E6 | A6 | F6 | ^G6 | A6 | B6 | c3 G3 | C6',
      harp: '~G . . 1 2 3 2 | . . . 1 . . | . . . 1 2 1 | . . . . 1 . | . 1 . . 2 . | . . 1 2 3 2 | . 1 . . 1 . | . 1 2 3 2 1',
      celesta: `${'z6 | '.repeat(7)}z3 e'2 c'`,
      tune: 'viola',
    },
    // He sleeps, and Orchid's own tune goes through the room, at her pace, in E, and no heart is heard in it. Under its last note the
    // light goes out. The heart is there again, and in the dark the clarinet hums what it remembers of the viola's song.
    {
      loud: 'mf p',
      chords: 'E | C#m | A/C# | E/G# | F#m/A | B | E/B B7 | C | Am/C | F/C | Dm/F | . | Am/E | . | E | .',
      clarinet:
        '^G2 B3 A | ^G2 E4 | A B ^c3 B | B2 ^G2 E2 | ^F ^G A2 ^c2 | B4 ^F2 | ^G2 A ^G ^F2 | E6- | E4 z2 | z3 e2 f | e3 d2 e | d3 A3 | z3 c2 d | c3 A3 | z3 B3 | ^G6',
      cello: `${'z6 | '.repeat(7)}c6- | c6- | c6 | F6- | F6 | E6- | E6- | E6- | E6`,
      harp: `~C ${'0 | '.repeat(6)}0 0 | 0${' | .'.repeat(8)} & ~c . . . 1 2 . | . | . . . 2 3 . | . 1 . . 2 . | . . . 2 . 3 | . | . . 1 . . 2 | 13 . . . . . | . . 1 . 2 . | . | 13 . . . . . | . . 1 . 2 . | 13 . . . . . | . . 1 . 2 . | 12 . . . . . | . . 1 . 2 .`,
      celesta: `z6 | z2 ^g2 ^c'2 | z6 | z6 | z6 | z2 ^f'2 ^d'2 | ${'z6 | '.repeat(8)}b6 | z6`,
      drum: onTheRimToo(`${'. | '.repeat(8)}${heart} | . | ${heart} | . | ${heart} | . | ${heart} | .`),
      tune: 'clarinet',
    },
    // Under the viola the cello sings the beginning of the song as slowly as one breathes in one's sleep. The heart has found a note.
    {
      loud: 'p f',
      chords: 'Am | F/C | C/E | G/D | C | Dm/A Am | Dm | E',
      viola: 'c2 e d2 c | A5 z | G A e2 c2 | d4 z d | e3 g f e | d3 c2 B | A2 c d f2 | e5 z',
      cello: 'A6 | c6 | e6 | d6 | c6 | A6 | D6 | E6',
      celesta: "z6 | z2 a f'2 c' | z6 | z2 b g'2 d' | z6 | z6 | z6 | z6",
      harp: '~E . 1 . 2 1 . | . 1 . . . . | . 1 . 2 1 . | . 1 . . . . | . 2 . 3 2 . | . 1 . . 2 . | . 1 . 2 3 . | . 1 2 3 4 .',
      bass: '~ 0 0 . . . . | .',
      tune: 'viola',
    },
    // This time it is the high A, and it goes on from there.
    {
      loud: 'mf f',
      slowing: true,
      chords: 'Am/E | F | Dm7 | G',
      flute: "c2 e d2 c | a5 g | a3 c'3- | c'2 b g3",
      viola: 'z6 | A3 f2 e | c3 f3 | d3 B3',
      cello: 'E6 | F6 | D6 | G6',
      harp: '~E . 1 2 3 2 1 | . 1 2 3 2 . | . 1 2 3 2 1 | . . 1 2 3 2',
      bass: '~ 0 0 . . . .',
      tune: 'flute',
    },
    // Both reach for their octave in the same breath. Then it is a long way down and home, and Orchid's clarinet hums along.
    {
      loud: 'f mp',
      chords: 'C | F/A | C/G | Dm/A G7/B | C | Dm | Am/E E | Am',
      flute: "e3 e'2 d' | c'3 a2 g | f2 e d2 c | d4 z G | c2 d e2 g | f4 e d | c2 d B3 | A5 z",
      viola: `G3 g3 | a3 f2 z${' | z6'.repeat(6)}`,
      clarinet: 'z6 | z6 | z6 | F6 | E6 | A3 F3 | A3 ^G3 | c2 e3 d',
      cello: 'c6 | A6 | G6 | A3 B3 | c6 | d6 | e3 E3 | A6',
      harp: '~E . 1 2 4 3 2 | . 1 2 3 2 . | . . 1 . 2 . | . 1 . . 1 . | . 1 . . 2 . | . . 1 . . . | . 1 . . 1 . | . 1 . . . .',
      bass: '~ 0 0 . . . .',
      tune: 'flute',
    },
    // The one song under the other.
    {
      loud: 'mp',
      chords: 'C | Am/C | Dm | G',
      viola: watch,
      celesta: "c'2 e' d'2 c' | a5 z | d'2 f' e'2 d' | b5 z",
      harp: '~B, 0 & ~G . . 1 . . 2 | . 1 2 . 2 .',
      tune: 'viola',
    },
    // She sings hers to the end, in long notes, and he is asleep. At another bed the flute is looking for the beginning.
    {
      loud: 'mp p',
      slowing: true,
      chords: 'C/E | Dm | Am/C | G | Am | Am Dm | E | .',
      viola: 'G3 g3 | f3 d3 | e3 c3 | B6 | A6- | A4 z2 | z6 | z6',
      cello: 'E6 | D6 | C6 | G6 | A6- | A3 D3 | E6 | z6',
      flute: 'z6 | z6 | z6 | z6 | z6 | e3 d3 | B5 z | z6',
      harp: '~E . 1 2 . 3 . | . . 1 . 2 . | . 1 2 . 3 . | . . 1 . 2 . | . 1 2 . 3 2 | . 1 . . 2 . | . . 2 . . . | .',
      drum: onTheRimToo(`${heart} | .`),
      tune: 'viola',
    },
  ],
};

export default play(score);
