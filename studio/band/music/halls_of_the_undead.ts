import { play } from '../score/play';
import type { Score } from '../score/score';

// The nightmare. The gracious tune of "Arcadia" walks here among dead trees. It leaned on its second beat; now it drags the
// first like a foot, and reaches up for what it has forgotten, a third, then a fifth, then as high as it can. The second
// voice is the dead themselves: one note, said again and again as in a prayer, while the floor under it moves.

const climbing =
  'A4 c B | A2 F3 G | A2 e3 d | c2 B2 d2 | e4 g f | e4 c2 | f2 a3 g | g2 e2 d2 | c3 B A2 | B2 G3 A | F4 A G | E5 z';

export const score: Score = {
  title: 'Halls of the Undead',
  key: 'Em',
  meter: '3/4',
  tempo: 54,
  room: 'cave',
  form: [
    {
      loud: 'mp',
      chords: 'Em | Em',
      harmonium: '[E,B,]6 | [E,B,]6',
      viola: 'z6 | z B, B, B, B,2',
      bells: 'z2 e4 | z6',
    },
    {
      loud: 'mp',
      chords: 'Em/G | Am/C | Bb/D | Em | Cmaj7 | G/B | Am | E/G#',
      clarinet: 'E4 G F | E4 C2 | F4 A G | G2 E3 D | E2 B3 A | G4 A B | c3 B A2 | B5 z',
      cello: 'G,6 | C6 | D6 | E4 D2 | C6 | B,4 G,2 | A,6 | ^G,4 B,2',
      viola: 'z6 | z6 | z6 | z6 | G,6 | D4 B,2 | C6 | z B, B, B, D2',
      harmonium: '~E, 12',
      tune: 'clarinet',
    },
    // The prayer keeps its note and the floor sinks, until the tune stands on its highest step as gracefully as it ever did, and
    // there is the wrong chord under it.
    {
      loud: 'mp mf',
      chords: 'F | Dm7/F | Am/E | Dm7 | C | Cmaj7/B | Bbmaj7 | Am7 | F | Em/G | Bb/D | Am/C',
      clarinet: climbing,
      viola:
        'z C C C C2 | C4 D2 | z C C C E C | D4 F2 | z G G G G2 | G4 E2 | z D D D F2 | E4 C2 | z C C C C2 | B,4 E2 | z D D D D2 | C2 E2 A2',
      cello: 'F6 | F6 | E6 | D6 | C6 | B,6 | _B,6 | A,4 G,2 | F,4 F2 | G6 | D6 | C5 z',
      tune: 'clarinet',
    },
    // Nobody else is here. They go on praying, and now it is the floor that climbs.
    {
      loud: 'p mp',
      chords: 'Em | Cmaj7/E | G/D | B7/D# | Em7 | Fmaj7 | G7 | E/G#',
      viola: 'z B B B B2 | c2 B4 | z B B B c B | A4 B2 | z d d d d2 | e4 c2 | z d d d f d | e4 B2',
      cello: 'E6 | E6 | D6 | ^D6 | E6 | F6 | G6 | ^G6',
      drum: '~ D . . . . . | . . . . k .',
      tune: 'viola',
    },
    // It remembers. Another key than its own, but every step is there, even her little turns, and for once it is let finish.
    {
      loud: 'mp mf',
      chords: 'F | Dm7 | Gm7 | F/A | Gm7/Bb | C7/E | F/C . C7 | F/A',
      clarinet: 'A2 {d}c3 _B | A2 F4 | _B2 {e}d3 c | c2 A3 F | G2 A2 _B2 | d2 {d}c4 | A2 _B A G2 | F6',
      viola: 'z6 | z4 D2 | D6 | z2 C2 F2 | D6 | E4 G2 | F4 E2 | C5 z',
      harp: '~G, 0 . 2 3 . 2 | 0 . 3 . 2 .',
      tune: 'clarinet',
    },
    // Nobody here may stay finished. The foot drags again, an octave deeper; only the floor holds this time, up to the highest
    // step, and she who has remembered sings above it.
    {
      loud: 'mf p',
      chords: 'F/C | Dm | Am/E | G7/F | C/G | Am | F/C | C/E | F | Em/G | F/A | E/G#',
      cello: climbing,
      clarinet:
        "z2 f3 e | d4 f2 | e2 c4 | G4 f2 | z2 g2 c'2 | c'2 b a e2 | f6 | e4 z2 | z6 | z2 e3 d | z c c c c2 | B5 z",
      bass: '~ 0 . 0',
      harmonium: '~G, 12',
      tune: 'cello',
    },
  ],
};

export default play(score);
