import { play } from '../score/play';
import type { Score } from '../score/score';

// A girl calls into the fog as children call each other everywhere, a third downwards, and the fog says it after her. The third time
// the echo sinks by half a step. No echo does that.
//
// It is two big men. They have a song, and it is her own call with a heavy foot: down a third, and then the half step, on which they
// wait for her to be afraid. The tall one takes two steps where the short one takes three. But whatever note they wait on, one can
// stand a third above it and call down to it, and then it is the friendliest note in the world. When she has found that out, she
// sings them what children sing to somebody who can't catch them, and it is the same third.

const half = 'c3 A3 | ^G6 | A3 B c d | e3 c2 e';
const bolder = 'c3 A3 | ^G6 | A B c d e f | g4 e2 | f3 d3 | ^c6 | d2 f2 d2 | B3 ^G3';
const end = 'f2 e d3 | c2 B A3 | c2 B2 ^G2 | A6';
const ground = 'Am | E7 | Am/C | C | Dm/F | A7/E | Dm | E7';
const steps = 'D . . D . . | . | D . . D . . | D . . . . .';

export const score: Score = {
  title: 'Dark Fog',
  key: 'Am',
  meter: '6/8',
  tempo: 64,
  room: 'field',
  form: [
    // Is anybody there? Only the echo; so one calls again, and higher.
    {
      loud: 'mf',
      chords: 'Am | F/A | C/E | C/G',
      clarinet: 'c2 A4- | A4 z2 | e2 c4- | c4 A B',
      horn: 'z6 | C2 A,4 | z6 | E2 C4',
      harp: '~C . . . . . 1 | . . . . . . | . . . . . 1 | . . . . . .',
      bass: 'A,6 | z6 | E,6 | z6',
      tune: 'clarinet',
    },
    // She calls more softly, and the echo comes back louder.
    {
      loud: 'mf',
      chords: 'Am/C | F/C | E7 | E7',
      clarinet: 'c2 A4- | A4 z2 | z6 | z6',
      horn: 'z6 | C2 A,4 | ^G,6- | ^G,4 z2',
      harp: '~E . | . | . | 1 2 1',
      drum: '~ . | . | . | D . . D . .',
      bass: 'C6 | z6 | z6 | E,3 E,3',
      tune: 'horn',
    },
    // They come near. First it is one man, who sings half of it, and his feet go on under the note he waits on. Then it is two,
    // in step, and they sing it all. When they wait they stand still to listen, and she answers from somewhere.
    {
      loud: 'mp mf',
      pace: 1.08,
      chords: `Am | E7 | Am/C | C | ${ground}`,
      bassoon: `${half} | ${bolder}`,
      clarinet: `${'z6 | '.repeat(5)}B2 ^G4 | z6 | z6 | z6 | e2 ^c4 | z6 | z6`,
      horn: `${'z6 | '.repeat(4)}E,3 E,3 | E,6 | E,3 B, C D | E4 C2 | A,3 A,3 | A,6 | F,3 A,3 | E,6`,
      bass: 'A,6 | E,3 E,3 | C6 | C6 | A,3 A,3 | E,6 | C3 C3 | C6 | F,3 F,3 | E,6 | D3 D3 | E,6',
      drum: `~ ${'D . . . . . | D . . D . . | '.repeat(2)}${steps} | ${steps}`,
      harp: '~E . . . 2 . . | 1 2 1 | . . . . . 2 | . . . 2 . . | . . . 2 . . | . . . . . . | . . . . . 2 | . . . 2 . . | . . . 2 . . | . . . . . . | . . . 2 . . | . . . . . .',
      tune: 'bassoon',
    },
    // They are still waiting on their note. You can't catch me. Then she has the end of their song as well, which they never got to,
    // and under her last note theirs sinks by half a step, as it always has, and for once that makes it bright.
    {
      loud: 'mf',
      pace: 1.08,
      chords: 'E7 | E7 | F/A | F | G/B | G | C/E | C | Dm/F | Am/E | E7 | A',
      clarinet: `B2 B ^G2 ^c | B2 ^G4 | c2 c A2 d | c3 A2 c | d2 d B2 e | d2 B2 d2 | g2 g e2 a | g3 e f g | ${end}`,
      bassoon: '^G6- | ^G4 z2 | A6 | z6 | B6 | z6 | z6 | z6 | z6 | z6 | d6 | ^c6',
      bass: 'E,6 | z6 | A,6 | F,6 | B,6 | G,6 | E,6 | C6 | F,6 | E,6 | E,6 | A,6',
      harp: '~C . . . . . . | . . . . . . | . . . . . . | . . 1 . 2 . | . . . . . . | . . 1 . 2 . | . . . 2 . . | . . 1 2 3 . | . . . 2 . . | . . . 1 . 2 | . . . 1 . . | . . 1 2 3 .',
      tune: 'clarinet',
    },
    // White. From bar to bar the harmony gives way by half steps only, now up, now down, and one has lost one's bearings. They go by,
    // quite near. Somewhere there is a third that falls.
    {
      loud: 'mf',
      pace: 0.88,
      chords: 'A | Am | F/A | Fm/Ab | C/G | Em/G | E/G# | E',
      harp: '~E 1 2 3 | . 2 . | 1 2 3 | . 2 . . 3 . | . 1 2 | . . . 2 . 3 | . 1 2 | . . 1 . 2 3',
      glasses: '^c6 | c6 | f6 | _a6 | g6 | b6- | b2 ^g4- | ^g4 z2',
      bass: 'A,3 A,3 | A,3 A,3 | A,3 A,3 | _A,6 | G,6 | G,6 | ^G,6 | E,6',
      tune: 'harp',
    },
    // There is a path under her feet, and nobody left to tease. She sings it to herself, and now the half step goes up. And what answers
    // is no echo: G and E, with which she is called home in Evening Fall.
    {
      loud: 'mp mf',
      chords: 'C | E7/B | Am | F/A | Dm/F | C/G | G7 | C',
      clarinet: 'g3 g2 e | ^g4 e2 | a3 e2 c | f2 e c2 A | d3 d2 f | e3 c2 e | d2 c2 B2 | c6',
      horn: `${'z6 | '.repeat(7)}G2 E4`,
      harp: '~C . . 12 . . . | . . 12 . . . | . . 1 2 3 . | . . . 2 . 1 | . . 12 . . . | . . 12 . . . | . . . 1 . . | . . 1 2 3 .',
      bass: '~ 0 . . . . .',
      tune: 'clarinet',
    },
    // They are looking for her. One calls as she did, and is answered; he goes there, the answer comes sooner, and it is the other one.
    {
      loud: 'mf',
      chords: 'Am | F/A | C/E | C/G | Am/C | F/C | E7 | E7',
      bassoon: 'c2 A4- | A4 z2 | e2 c4- | c4 z A | c2 A4- | A4 z2 | ^G6- | ^G4 z2',
      horn: 'z6 | C2 A,4 | z6 | E2 C4 | z3 C2 A,- | A,6 | B,6- | B,4 z2',
      bass: 'A,6 | z6 | E,3 E,3 | z6 | C3 C3 | z6 | E,6 | z3 E,3',
      harp: '~E . 1 2 | . . . | . 2 1 | . . . | . 1 2 | . . . | . . . | . . .',
      tune: 'bassoon',
    },
    // Now it is she who has the song, and they who answer. She doesn't wait for anybody to be afraid.
    {
      loud: 'mf',
      pace: 1.08,
      chords: 'F/A | E7/B | Am/C | C/G | Dm/F | A7/E | Dm | E7',
      clarinet: `${half.replace('6', '4 z2')} | a3 f3 | e4 z2 | f3 e d c | B4 ^G2`,
      bassoon: 'z6 | B2 ^G4 | z6 | z6 | z6 | e2 ^c4 | z6 | ^G2 E4',
      bass: 'A,6 | B,6 | C6 | G,6 | F,6 | E,6 | D,6 | E,6',
      harp: '~C . 1 2 | . . . | . 1 2 | . . 1 | . 1 2 | . . . | . 1 2 | . . .',
      tune: 'clarinet',
    },
    // They try the other one too. It sits low on them, and she sings over it to the end.
    {
      loud: 'mf',
      pace: 1.08,
      chords: 'F/A | F | G/B | G | C | F | F | G7/B | Dm/F | Am/E | E7 | Am',
      clarinet: `c4 d e | f4 c2 | d4 e f | g4 d2 | g3 e f g | a6 | a3 g f d | g4 d2 | ${end}`,
      bassoon: 'c2 c A2 d | c2 A4 | d2 d B2 e | d2 B4 | z6 | c2 c A2 d | c2 A4 | z6 | z6 | z6 | d6 | c6',
      bass: 'A,6 | F,3 F,3 | B,6 | G,3 G,3 | C6 | F,6 | F,3 F,3 | B,6 | F,6 | E,6 | E,6 | A,6',
      harp: '~C . . . . . . | . . . 1 . 2 | . . . . . . | . . . 1 . 2 | . . 1 2 3 . | . . . . . . | . . . 2 . . | . . 1 . 2 . | . . . 1 . . | . . . 1 . 2 | . . . 1 . . | . . 1 2 3 .',
      drum: '~ . | D . . D . . | . | D . . D . . | . | . | D . . D . . | . | . | . | . | .',
      tune: 'clarinet',
    },
    // Is anybody there? And the echo sinks by half a step. They run.
    {
      loud: 'mf',
      pace: 1.12,
      chords: 'Am | F/A | E7 | E7',
      bassoon: 'c3 A3- | A3 z3 | z6 | z6',
      clarinet: 'z6 | c2 A4 | ^G6- | ^G4 B2',
      bass: 'A,6 | z6 | z6 | E,2 E,2 E,2',
      harp: '~E . | . | . | 1 2 1 2 1 2',
      tune: 'bassoon',
    },
  ],
};

export default play(score);
