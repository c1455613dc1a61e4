import { higher, lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// She calls into the fog, a fourth up and a long note, and the ground under her rises by half steps: something is coming, and one
// can't tell what. It is two big men in white cloaks, and they have a song for her: a heavy step, a note that is left hanging and
// sinks by half a step, and at its end five notes straight down. The second time they wait at that place, and she has to say the
// five notes herself. But her call fits on their song, note for note, and where it falls she climbs. In the end she turns the five
// notes round; they lead out, and back to her first one.

const call = "e2 a6 | z2 a2 c'4 | b2 a4 g2 | f4 e2 c2 | d4 a3 c' | g6 e2 | d2 e2 ^g2 b2 | a8";
const rising = 'Dsus2 | D#dim7 | E7sus4';

const step = 'A,2 A, C B,2 A,2';
const song = `${step} | E4 ^D4 | A,2 A, C B, C D E | F4 E2 F G | A4 G F D2 | G4 F E C2 | z2 E2 D C B,2`;
const sneer = 'G4 ^F2 G2 | E2 D C G,4 | A3 ^G A4 | F2 E D A,2 A2';
const waiting = 'c6 B A | B4 ^G4';
const first = 'Am | Am D#dim7/A | Am | F/A Am | Dm/F | C/E | E7 | Am';
const second = 'C/E | C | F | Dm | F/A | E7/G#';

export const score: Score = {
  title: 'Dark Fog',
  key: 'Am',
  meter: '4/4',
  tempo: 92,
  room: 'field',
  lilt: [0, 0.05, 0, 0.05],
  bow: 8,
  form: [
    // Is anybody there?
    {
      loud: 'mf',
      bow: 16,
      chords: `${rising} | F E7/G#`,
      clarinet: 'E2 A6 | z2 A2 c4 | B2 A4 G2 | F4 E2 z2',
      cello: 'D8 | ^D8 | E8 | F4 ^G4',
      glasses: '~e 1 . | . | 1 . | .',
      harp: '~C, . . 2 . . . . . | . . . . . . 2 3 | . . 2 . . . . . | . . 2 . . . . .',
      drum: '~ . | . . . . . . k . | . | . . . . k . k .',
      tune: 'clarinet',
    },
    // Somebody is. First it is only a step, then it has a tune, and its last five notes come again from the other side. Then it is
    // right in front of her.
    {
      loud: 'mp f',
      chords: `${first} | C/E | C | F | Dm`,
      horn: `${song} | A,4 z2 E F | ${sneer}`,
      cello: 'A8- | A8- | A8- | A8 | z8 | z8 | z8 | z2 e d c2 B2 | c4 z4 | z8 | z8 | z8',
      glasses: `~e 1 . | . 1 | 1 . | . 1${' | .'.repeat(8)}`,
      harmonium: `~C, ${'. | '.repeat(4)}${'12 | '.repeat(7)}12`,
      bass: `~ ${'. | '.repeat(4)}0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . . . . . . | 0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . . 0 . 0 . | 0 . . . 0 . . . | 0 . . . 0 . 0 .`,
      drum: `~ . . . . k . . . | . . . . k . k . | ${'D . . . k . . . | D . . . k . k . | '.repeat(2)}D . . . . . . . | D . . . k . k . | D . . . k . . . | D . . . k . k . | D . . . k . . . | D . . . k . k .`,
    },
    {
      loud: 'f',
      chords: 'F/A | E7/G#',
      horn: waiting,
      harmonium: '~C, 12 . 12 . 12 . 12 . | 12',
      bass: '~ 0 . 0 . 0 . 0 . | 0 . . . . . . .',
      drum: '~ D . k . T . k k | D . . . . . . .',
    },
    {
      loud: 'mf',
      chords: 'E7 | Am',
      clarinet: 'z2 e2 d c B2 | A6 z2',
      harmonium: '~C, 1 | 12',
      bass: '~ . | 0 . . . . . . .',
      drum: '~ . | . . . . D . . k',
    },
    // They have gone by. White, and the ground looks for a place to stand.
    {
      loud: 'f',
      chords: 'Am/C | G/B | F/A | Em/G | Dm/F | Am/E | Bb/D | A7',
      harp: '~C, . . 2 . 3 . 4 . | . . 2 . . . 3 . | . . 2 . 4 . 3 . | . . 2 . . 3 . .',
      glasses: '~e 1 . | 1 | . 1 | 1',
      cello: '~D 0',
      drum: `~ ${'. | '.repeat(3)}. . . . . . k .`,
    },
    // Left alone, she has her call to its end, and the ground comes up with her all the way home. They have heard it.
    {
      loud: 'mf',
      bow: 16,
      chords: `${rising} | Fmaj7 | D7/F# | C/G | E7/G# | Am`,
      clarinet: lower(call),
      bass: 'D8 | ^D8 | E8 | F8 | ^F8 | G8 | ^G8 | A8',
      glasses: '~e 1 . | . | 1 . | . | 1 | . | . | .',
      harp: '~C, . . 2 . . . . . | . . . . . . 2 3 | . . 2 . . . . . | . . 2 . . . 3 . | . . 2 . . . 3 . | . . 2 . 3 . 4 . | . . 2 . 3 . . . | . . 2 . . . . .',
      horn: `${'z8 | '.repeat(7)}${step}`,
      drum: `~ ${'. | '.repeat(5)}. . . . . . k . | . . . . k . k . | D . . . k . . .`,
      tune: 'clarinet',
    },
    // They are the other one's, and he is kind, which is worse: hush now.
    {
      loud: 'mf',
      bow: 16,
      chords: 'F | C/E | Dm | Am/C | F | Bb/D | Dm | A7/C#',
      cello: 'f6 e f | g5 e c2 | d5 e f2 | e2 c2 A2 ;B c | a6 g a | _b4 f2 d2 | f4 d2 f2 | e4 g2 a2',
      glasses: '~e . 1',
      harp: '~C, . . 2 . 3 . . . | . . 2 . . . 3 .',
      bass: '~ 0 . . . . . . . | 0 . . . 0 . . .',
      drum: '~ . . . . k . . . | . . . . k . k .',
      tune: 'cello',
    },
    // Now it comes from both sides, and she can't tell which is nearer: one steps where the other holds his note. Between them is
    // nothing at all, until they agree on the end.
    {
      loud: 'mp mf',
      chords: 'Dm | Dm G#dim7/D | Dm | Bb/D Dm | Dm/F | C/E | E7 | Am',
      cello: 'd2 d f e2 d2 | a4 ^g4 | d2 d f e d e f | _b4 a2 f g | a4 g f d2 | g4 f e c2 | z2 e2 d c B2 | A6 z2',
      horn: 'z8 | D2 D F E2 D2 | z8 | D2 D F E2 D2 | F,4 A,4 | E,4 G,4 | z2 E2 D C B,2 | A,6 z2',
      bass: `~ ${'0 . . . . . . . | '.repeat(6)}. | 0 . . . . . . .`,
      glasses: `~e ${'. | . 1 | '.repeat(2)}1 | 1 | . | .`,
      drum: `~ ${'. . . . k . . . | . | '.repeat(3)}. | . . . . k . k .`,
      tune: 'cello',
    },
    // They begin again, and she calls over their heads. It fits, and under her call their step comes loose from the ground.
    {
      loud: 'mf',
      bow: 16,
      chords: first,
      clarinet: call,
      horn: `${song} | A,4 z4`,
      harp: '~C, . . 2 . . . . . | . . 2 . . . . . | . . 2 . . . 3 . | . . 2 . . . 3 . | . . 2 . 3 . . . | . . 2 . 3 . . . | . . 2 . . . . . | . . 2 . 3 . 4 .',
      bass: '~ 0 . . . . . . .',
      drum: `~ ${'. . . . k . . . | '.repeat(6)}. | . . . . k . . .`,
      tune: 'clarinet',
    },
    // She takes the rest of the song from them as well, and nobody stamps to it any more. Where it always fell it goes up, and the
    // door is open.
    {
      loud: 'mf',
      bow: 16,
      pace: 1.04,
      chords: `${second} | E7sus4 | A`,
      clarinet: `${higher(`${sneer} | ${waiting}`.replace('C G,4', 'C E4'))} | z2 A2 B ^c d2 | e8`,
      harp: '~C, . . 2 . 3 . . . | . . 2 . . . 3 . | . . 2 . 3 . . . | . . 2 . . . 3 . | . 2 3 4 . . . . | . . 2 . 3 . . . | . . 2 . . . . . | . 2 3 4 . . . .',
      bass: `~ ${'0 . . . . . 0 . | 0 . . . 0 . . . | '.repeat(3)}0 . . . . . . . | 0 . . . . . . .`,
    },
    // White everywhere, and nobody sings but her.
    {
      loud: 'mf',
      bow: 16,
      chords: 'F/A | Dm | A/C# | A7',
      clarinet: 'c6 A2 | d4 A4 | E8 | z2 A,2 B, ^C D2',
      bass: '~ 0 . . . . . . .',
      glasses: '~e . | 1 . | . | .',
      harp: '~C, . . 2 . . . 3 . | . . 2 . . . 3 . | . . 2 . . . 3 . | . . 2 . . . . .',
      tune: 'clarinet',
    },
  ],
};

export default play(score);
