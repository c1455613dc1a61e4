import { play } from '../score/play';
import type { Score } from '../score/score';

// A girl calls into the fog as children call each other everywhere, a third downwards, and the fog says it after her. The third time
// the echo sinks by half a step. No echo does that.
//
// It is two big men. They have a song, and it is a good one: up a fifth with a heavy foot, and down again all the way, to the call and
// its half step. There they wait for her to be afraid, so they have never yet got home. The tall one takes two steps where the short one
// takes three. But whatever note they wait on, one can stand a third above it and call down to it, and then it is the friendliest note in
// the world. When she has found that out, she has a song as well, and it ends theirs: the same fall, and for once it lands.

const half = 'A2 A e3 | f2 e d2 e | c3 A3 | ^G6';
const whole = `${half} | a2 a e3 | g3 f e c | d3 c2 A | ^G6`;
const hers = "e2 g a2 g | e3 c2 d | f3 e d f | d4 c d | e2 g b3 | c'4 a2";
const home = 'f2 e d2 e | c3 B3 | A6';
const tall = 'D . . D . .';
const short = 'T . T . T .';
const both = 'D . T D T .';
/** Boots have heels, or a phone would let them walk on socks. */
const booted = (steps: string) => `~ ${steps} & ~ ${steps.replace(/[DT]/g, 'k')}`;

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
    // They come near. First it is one man, who sings half of it, and his feet go on under the note he waits on. Then it is two, and they
    // sing it all. When they wait they stand still to listen, and she answers from somewhere.
    {
      loud: 'mp mf',
      pace: 1.08,
      chords: 'Am | Dm | Am/E | E7 | Am | Dm | Am/E | E7 | Am/C | C/E | Dm/F | E7',
      bassoon: `${half.replace('^G6', 'B6')} | ${whole}`,
      clarinet: `${'z6 | '.repeat(7)}B2 ^G4 | z6 | z6 | z6 | z6`,
      horn: `${'z6 | '.repeat(4)}A,2 A, C3 | D2 C A,2 C | A,3 E,3 | E,6 | E2 E C3 | E3 D C G, | A,2 A, F,3 | E,6`,
      bass: 'A,3 A,3 | D,3 D,3 | E,3 E,3 | E,3 E,3 | A,3 A,3 | D,3 D,3 | E,3 E,3 | E,6 | C3 C3 | E,3 E,3 | F,3 F,3 | E,6',
      drum: booted(
        `${`${tall} | `.repeat(4)}${both} | ${both} | ${both} | D . . . . . | ${both} | ${both} | ${both} | D . . . . .`,
      ),
      harp: '~E . . . 2 . . | . . . . . 2 | . . . 2 . . | 1 2 1 | . . . 2 . . | . . . . . 2 | . . . 2 . . | . . . . . . | . . . 2 . . | . . . . . 2 | . . . 2 . . | . . . . . .',
      tune: 'bassoon',
    },
    // They are still waiting on their note. You can't catch me.
    {
      loud: 'mf',
      pace: 1.08,
      chords: 'E7 | E7',
      clarinet: 'B2 B ^G2 ^c | B2 ^G4',
      bassoon: '^G6- | ^G4 z2',
      bass: 'E,6 | z6',
    },
    // Now she has a song too. Its highest note is her call, and out there it is said after her, and sinks. She sings on, and comes to the
    // end of their song, which they never got to; and under her last note theirs sinks by half a step, as it always has, and for once
    // that makes it bright.
    {
      loud: 'mf',
      pace: 1.08,
      chords: 'C/E | Am | Dm/F | G | C/E | F/A | C/E | E7/B | Am/C | Dm | Am/E E7 | A',
      clarinet: `${hers} | g3 f2 e | d3 e f ^g | a3 g2 e | ${home}`,
      bassoon: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z3 d3 | ^c6',
      horn: `${'z6 | '.repeat(6)}C3 A,3 | ^G,4 z2 | z6 | z6 | z6 | z6`,
      bass: 'E,6 | A,6 | F,6 | G,6 | E,6 | A,6 | E,6 | B,6 | C6 | D6 | E,6 | A,6',
      harp: '~C . . . 2 . . | . . . 1 . 2 | . . . 2 . . | . . 1 . 2 . | . . . 2 . . | . . 1 2 3 . | . . . 2 . . | . . 1 . 2 . | . . . 2 . . | . . . 1 . 2 | . . . 1 . . | . . 1 2 3 .',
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
      clarinet: "e2 g a2 g | ^g4 e2 | a2 b c'3 | b2 a f3 | d e f2 a2 | g4 e2 | f2 d2 B2 | c6",
      horn: `${'z6 | '.repeat(7)}G2 E4`,
      harp: '~C . . 12 . . . | . . 12 . . . | . . 1 2 3 . | . . . 2 . 1 | . . 12 . . . | . . 12 . . . | . . . 1 . . | . . 1 2 3 .',
      bass: '~ 0 . . . . .',
      tune: 'clarinet',
    },
    // They are looking for her, and have lost each other. One begins the song, and the next of it comes from somewhere else; he goes
    // there, and it is the other one. One hears it by the feet.
    {
      loud: 'mf',
      chords: 'Am | Dm/A | F/C | E7/B | Am/C | C/E | Dm/F | E7',
      bassoon: 'A2 A e3 | z6 | c3 A3 | z6 | a2 a e3 | z6 | d3 c2 A | ^G4 z2',
      horn: 'z6 | F2 E D2 E | z6 | ^G,4 z2 | z6 | G3 F E C | z6 | B,4 z2',
      bass: 'A,6 | A,6 | C6 | B,6 | C6 | E6 | F6 | E,6',
      drum: booted(`${`${tall} | ${short} | `.repeat(3)}${both} | D . . . . .`),
      harp: '~E . . . 2 . . | . . . . . . | . . . 2 . . | . . 1 . 2 . | . . . 2 . . | . . . . . . | . . . 2 . . | . . . . . .',
      tune: 'bassoon',
    },
    // Now it is she who has their song, a third higher, where the half step at its end is no threat to anybody. They answer politely.
    {
      loud: 'mf',
      pace: 1.08,
      chords: 'C/E | F | C/G | G | Am | F/A | Dm | E7',
      clarinet: "c2 c g3 | a2 g f2 g | e3 c3 | B2 d g2 b | c'2 c' a3 | a3 g f e | f3 e2 c | B4 c d",
      bassoon: 'z6 | z6 | z6 | d2 B4 | z6 | z6 | z6 | B2 ^G4',
      bass: 'E,6 | F,6 | G,6 | G,6 | A,6 | A,6 | D,6 | E,6',
      harp: '~C . 1 2 | . . . | . 1 2 | . . 1 | . 1 2 | . . . | . 1 2 | . . .',
      tune: 'clarinet',
    },
    // They try the other one too. It sits low on them, and she sings over it, higher than ever, and home.
    {
      loud: 'mf',
      pace: 1.08,
      chords: 'C/E | Am | F | G | C/E | F/A | G/B | E/G# | Am | Dm | Am/E E7 | Am',
      clarinet: `${hers} | d'3 c'2 b | b3 ^g a b | c'4 b a | ${home}`,
      bassoon: 'z6 | c2 c A2 d | c2 A4 | z6 | z6 | c2 c A2 d | B4 z2 | z6 | z6 | z6 | z3 d3 | c6',
      bass: 'E,6 | A,6 | F,6 | G,3 G,3 | E,6 | A,6 | B,6 | ^G,6 | A,6 | D6 | E,6 | A,6',
      harp: '~C . . . 2 . . | . . . 1 . 2 | . . . 2 . . | . . 1 . 2 . | . . . 2 . . | . . . 1 . 2 | . . . 2 . . | . . 1 . 2 . | . . 1 2 3 . | . . . 1 . 2 | . . . 1 . . | . . 1 2 3 .',
      drum: '~ . | D . . D . . | . | D . . D . . | . | D . . D . . | . | . | . | . | . | .',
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
