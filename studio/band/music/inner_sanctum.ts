import { onTheRimToo } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The cradle song that three people hum, each at another bed. It is made of Orchid's tune ("Arcadia"), and they all have it from her.
// A heart beats under it. Where the song reaches for the high E it only gets to E flat: the floor gives way, the harp stands still, and
// the heart misses a beat. The bass goes on down to C, and the same step that gave way leads it up again to its E.

// Not a pattern, or the drummer would leave out some of its beats.
const heart = 'D D . . . .';

export const score: Score = {
  title: 'Inner Sanctum',
  key: 'Em',
  meter: '6/8',
  tempo: 54,
  room: 'cave',
  form: [
    // Somebody rocks him, and the heart is there.
    {
      loud: 'mf',
      chords: 'Em | .',
      harp: '~E . . 1 3 4 3 | . 2 . 3 4 3 & ~G, 0',
      drum: onTheRimToo(`${heart} | .`),
    },
    {
      loud: 'mf',
      chords: 'Em | C/E | G/D | Am/C | G/B D7/F# | C/E | Am/C | Em/G | Bm | Em | Cm/Eb | G/D | Am/C | G/D | B7/D# | Em',
      flute:
        'G2 B A2 G | E5 D | G2 A B3 | A3 z3 | d3 c2 B | A3 G3 | E2 G A2 c | B2 A G3 | ^F3 z3 | G2 B A2 G | _e5 d | c2 B A2 G | A3 z3 | G2 A B2 c | B3 A2 ^F | E5 z',
      cello: 'E6 | E6 | D6 | C6 | B,3 ^F3 | E6 | C6 | G,6 | B,3 D3 | E6 | _E6 | D6 | C6 | D6 | ^D6 | E4 B,2',
      harp: `~G, ${'0 | '.repeat(4)}0 0${' | 0'.repeat(11)}
        & ~E . . 1 . 2 . | . 2 . 3 . 2 | . . 1 . 3 . | . 1 . . 3 4 | . . 1 . 1 . | . 1 . . 3 . | . . 1 . 2 . | . 1 . . 3 . | . . 2 3 4 3 | . . 1 . 2 . | 12 . . . . . | . . . 2 . 1 | . 1 . 2 3 4 | . . 1 . . 3 | . 1 . . 4 . | . 1 3 4 3 2`,
      drum: onTheRimToo(`${`${heart} | . | `.repeat(5)}. | . | ${heart} | . | ${heart} | .`),
      tune: 'flute',
    },
    // Whoever sits beside him has a song of her own, to stay awake by. It sinks back to the note that it began on, and tries again.
    {
      loud: 'mp mf',
      chords: 'G | . | C/G | G | D/F# | Em | Am/C | D',
      viola: 'D3 B2 c | B4 G2 | A3 G2 E | D5 z | D3 d2 c | B3 A2 G | E2 A c2 B | A5 z',
      harp: '~G, 0 | . | . | . | 0 | 0 | 0 | 0 & ~B, . 1 3 . . . | . . 1 2 3 . | . 1 2 . . . | . 1 2 3 4 3 | . 1 2 . . . | . 1 2 . 1 . | . 1 . . 2 . | . 1 2 3 4 3',
      tune: 'viola',
    },
    // In the second verse she reaches for the octave at once, and holds on to it. The cello climbs up to her.
    {
      loud: 'f mf',
      chords: 'G/B | Em7 | Am/C | B7/D# | Em | D7/F# | G D | G',
      viola: 'D3 d3- | d c B G3 | E2 A c3- | c B A ^F3 | G2 A {c}B2 c | d5 c | B3 A2 ^F | G5 z',
      cello: 'B,6 | E6 | C6 | ^D6 | E6 | ^F6 | G3 D3 | G,6',
      harp: '~B, . . . 1 2 3 | . . . 1 . 2 | . . . 1 2 3 | . . . 1 . 2 | . 1 . . 2 . | . 1 2 3 4 3 | . 1 . . 1 . | . 1 2 3 2 1',
      tune: 'viola',
    },
    // He sleeps, and Orchid's own tune goes through the room, at her pace: the cradle song as it was in the light. Under its last
    // note the light goes out.
    {
      loud: 'mf mp',
      chords: 'E | C#m/E | A/C# | E/G# | F#m/A | B/D# | E/B B7 | C Am/C',
      clarinet: '^G2 B3 A | ^G2 E4 | A B ^c3 B | B2 ^G2 E2 | ^F ^G A2 ^c2 | B4 ^F2 | ^G2 A ^G ^F2 | E6',
      viola: 'B,6 | ^C6 | ^C6 | B,6 | ^C6 | B,6 | E3 ^D3 | C6',
      harp: '~G, 0 & ~B, . . 1 . 2 . | . . 1 . 3 . | . . 1 . 2 . | . . 1 . . 2 | . . 1 . 2 . | . . 1 2 3 . | . . 1 . . . | 13 . . . . .',
      tune: 'clarinet',
    },
    // Nobody sings. The bass stays where it is, two who watch hurt each other for a bar and give way, and there is G sharp again.
    {
      loud: 'mf',
      chords: 'Em | Cmaj7/E | Am/E | E',
      viola: 'B6- | B6 | A6 | ^G5 z',
      clarinet: 'z6 | c6- | c6 | B5 z',
      harp: '~G, 0 & ~E . . 1 3 . 2 | . . 1 . 2 . | . . 1 . 2 . | . 1 2 3 4 3',
      drum: onTheRimToo(`${heart} | .`),
      tune: 'harp',
    },
    // He has heard her in his sleep and sings after her, and the floor goes down under him step by step. He stops one note early,
    // under the high E.
    {
      loud: 'mp',
      chords: 'Am | Em/G | D/F# | C/E | G/D | Am/C | B | .',
      cello: "e3 c'3- | c'2 b g3 | a3 d'3- | d'2 c' g3 | g3 b3- | b2 a e3 | ^f3 ^d'3- | ^d'5 z",
      harp: '~B, 0 & ~B, . 1 2 . . . | . . . 1 2 . | . 1 2 . . . | . . . 1 2 . | . 1 2 . . . | . . . 1 2 . | . 1 2 . . . | . 1 2 3 2 .',
      drum: onTheRimToo(`${heart} | .`),
      tune: 'cello',
    },
    // The cradle song again, and the heart has found a note. The cello has the song's first four, a bar to each, and halfway through
    // somebody hums along.
    {
      loud: 'mp mf',
      chords: 'Em | C/G | G/B | D/A | G | D/F# Em | Am | B/D#',
      viola: 'G3 B3 | A2 G E3 | D2 E G3 | A3 z3 | d3 c2 B | A2 B/A/ G3 | E2 G A2 c | B5 z',
      clarinet: 'z6 | z6 | z6 | z6 | B3 A2 G | D3 B,3 | E6 | ^F5 z',
      cello: 'E6 | G6 | B6 | A6 | G6 | ^F3 E3 | A,6 | ^D5 z',
      harp: '~B, . 1 . . 2 . | . 1 . 3 4 3 | . . 1 . 2 . | . 1 2 3 4 3 | . 2 . . . 1 | . 2 . . 1 . | . . 1 . 2 . | . 1 2 3 . .',
      bass: '~ 0 0 . . . .',
      tune: 'viola',
    },
    // The heart stands still, a half tone under home.
    { loud: 'mp', chords: 'B/D#' },
    // This time it is the high E, and the floor holds. One can stay up there, and even go on.
    {
      loud: 'mp f',
      chords: 'Em | C/E | Am7 | D7/F#',
      flute: 'G2 B A2 G | e6- | e2 ^f g2 e | d3 c2 A',
      viola: 'E6 | G6 | E6 | ^F6',
      cello: 'E6 | E3 G3 | A6 | ^F6',
      harp: '~B, . . 1 . 2 . | . 1 2 3 2 1 | . 1 2 . 1 . | . 1 2 . 2 .',
      bass: '~ 0 0 . . . .',
      tune: 'flute',
    },
    // Both reach for their octave in the same breath. Then it is a long way down and home.
    {
      loud: 'f mp',
      slowing: true,
      chords: 'G | G/B Em/B | Am | D7 | C | G/D | B7/D# | Em',
      flute: 'B3 b3- | b a g e3 | c2 e {b}a3- | a g ^f d3 | e5 d | c2 B A/B/A G | {c}B3 A2 ^F | E5 z',
      viola: 'D3 d3- | d c B G3 | E2 A c3- | c B A ^F3 | G6 | G3 D3 | B,6 | B,6',
      cello: 'G3 A3 | B6 | A3 E3 | D6 | C6 | D6 | ^D6 | E6',
      harp: '~B, . 2 3 . . . | . . . 1 . 2 | . 1 2 . . . | . . . 1 . 2 | . 1 2 3 2 1 | . . . 2 . 1 | . 2 . . 3 . | . 1 3 4 3 1',
      bass: '~ 0 . . . . . | 0 . . 0 . .',
      tune: 'flute',
    },
    // He is asleep. She begins hers once more, darker than before, and does not need the rest of it.
    {
      loud: 'mp',
      chords: 'Bm | Em | Am | Bm',
      viola: 'D3 {c}B2 c | B4 G2 | A3 G2 E | D5 z',
      harp: '~G, 0 & ~B, . 1 3 . . . | . . 1 2 3 . | . 1 2 . . . | . 1 2 3 . .',
      drum: onTheRimToo(`${heart} | .`),
      tune: 'viola',
    },
    // The cradle song's first bar was enough: it goes home by itself, and the bass is there already.
    {
      loud: 'mp p',
      slowing: true,
      chords: 'Em | C/E | Am/E | Em',
      flute: 'G2 B A2 G | E5 z | c3 A2 G | E6',
      cello: 'E6- | E6 | E6- | E6',
      harp: '~G, 0 & ~E . . 1 . 2 . | . 2 . 3 . 2 | . . 1 . 2 . | . 1 3 4 . .',
      drum: onTheRimToo(`${heart} | .`),
      tune: 'flute',
    },
    { loud: 'p', chords: 'Em' },
  ],
};

export default play(score);
