import { higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Two big men in white cloaks somewhere in the fog, and she is in the cage. They have a song for her: a heavy step, a note that is
// left hanging and sinks by half a step, as the fog does, and at its end five notes straight down. The second time they wait at
// that place, and she has to say the five notes herself. When she takes the song from them she turns the notes round, and they lead
// out.

const step = 'A,2 A, C B,2 A,2';
const song = `${step} | E4 ^D4 | A,2 A, C B, C D E | F4 E2 F G | A4 G F D2 | G4 F E C2 | z2 E2 D C B,2 | A,4 z2 E F`;
const sneer = 'G4 ^F2 G2 | E2 D C G,4 | A3 ^G A4 | F2 E D A,2 A2';
const waiting = 'c6 B A | B4 ^G4';
const louder = `${sneer} | ${waiting}`;
const first = 'Am | Am D#dim7/A | Am | F/A Am | Dm/F | C/E | E7 | Am';
const second = 'C/E | C | F | Dm | F/A | E7/G#';
const hush = 'f6 e f | g5 e c2 | d5 e f2 | e2 c2 A2 ;B c | a6 g a | _b4 f2 d2 | f4 d2 f2';

export const score: Score = {
  title: 'Dark Fog',
  key: 'Am',
  meter: '4/4',
  tempo: 92,
  room: 'field',
  lilt: [0, 0.05, 0, 0.05],
  bow: 8,
  form: [
    // Once to the end. The second time nobody finishes it, until she does.
    {
      loud: 'mf f',
      chords: `${first} | C/E | C | F | Dm`,
      horn: `${song} | ${sneer}`,
      harmonium: `~C, ${'12 | '.repeat(8)}${'. . 12 . . . 12 . | '.repeat(3)}. . 12 . . . 12 .`,
      bass: `~ ${'0 . . . 0 . . . | '.repeat(6)}0 . . . . . . . | 0 . . . 0 . . . | 0 . . . 0 . 0 . | 0 . . . 0 . 0 . | 0 . . . 0 . 0 . | 0 . . . 0 . 0 .`,
      drum: `~ ${'D . . . k . . . | D . . . k . k . | '.repeat(3)}D . . . . . . . | D . . . k . k . | D . . k T . k . | D . . k T . k . | D . . k T . k . | D . . k T . k .`,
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
    // She thinks of home, from the middle of the tune, where it is warmest, and this once she has it to the end. Under her last note
    // there are steps.
    {
      loud: 'p mp',
      bow: 16,
      chords: 'F | F/A | Dm7 | G/B Am/C | C/E | F | C/G | Dm | Am | G7/B | C/G G7 | C',
      clarinet:
        'F3 G A4 | c6 A2 | d4 c2 A2 | B2 c d e4- | e2 d c G4 | A5 G F2 | E2 G2 c4 | F6 D2 | C3 D E4 | G5 F D2 | E3 F D2 B,2 | C8',
      cello: 'A8 | c8 | A8 | G4 A4 | G8 | F8 | E8 | F8 | A,8 | B,8 | G,8 | C8',
      lute: '~C, . . . . 2 . 3 . | . . . . 2 . . . | . . . . 3 . 2 . | . . . . . . . . | . . . . 2 . 3 . | . . 2 . 3 . . .',
      bass: '~ 0',
      drum: `~ ${'. | '.repeat(11)}. . . . D . . k`,
      tune: 'clarinet',
    },
    // They are the other one's, and he is kind, which is worse: hush now.
    {
      loud: 'mf',
      bow: 16,
      chords: 'F | C/E | Dm | Am/C | F | Bb/D | Dm | E7/G#',
      cello: `${hush} | e4 ^g2 b2`,
      glasses: '~e . 1',
      harmonium: '~C, 12',
      bass: '~ 0 . . . . . . . | 0 . . . 0 . . .',
      drum: '~ . . . . k . . . | . . . . k . k .',
      tune: 'cello',
    },
    // Both men at once: one stamps where the other holds his note, and this time they say the end themselves.
    {
      loud: 'mf f',
      chords: `${first} | ${second} | E7 | Am`,
      cello: `${higher(`${song} | ${louder}`)} | z2 e2 d c B2 | A6 z2`,
      horn: `${'z8 | A,2 A, C B,2 A,2 | '.repeat(2)}F,4 A,4 | E,4 G,4 | z2 E2 D C B,2 | A,6 z2 | E,4 G,4 | G,4 E,4 | A,4 F,4 | D,4 F,4 | A,4 C4 | ^G,4 B,4 | z2 E2 D C B,2 | A,6 z2`,
      harmonium: `~C, ${'. . 12 . . . 12 . | '.repeat(6)}1 | 12 | ${'12 | '.repeat(6)}1 | 12`,
      bass: `~ ${'0 . . . 0 . 0 . | '.repeat(6)}0 . . . . . . . | 0 . . . 0 . . . | ${'0 . . . 0 . . 0 | '.repeat(6)}0 . . . . . . . | 0 . . . . . . .`,
      drum: `~ ${'D . . k T . k . | '.repeat(6)}D . . . . . . . | D . . . T . k k | ${'D . k . T . k k | '.repeat(6)}D . . . . . . . | D . . . . . . .`,
      tune: 'cello',
    },
    // She has learnt it by now, and has had enough. She begins where they are loudest, and where it always fell it goes up, and the
    // door is open.
    {
      loud: 'f',
      pace: 1.08,
      chords: `${second} | E7sus4 | A`,
      clarinet: `${higher(louder.replace('C G,4', 'C E4'))} | z2 A2 B ^c d2 | e8`,
      cello: 'G8 | E8 | F8 | A8 | c8 | B8 | B8 | ^c8',
      harmonium: '~C, 12',
      bass: `~ ${'0 . 0 . 0 . 0 . | '.repeat(6)}0 . . . 0 . . . | 0 . . . . . . .`,
      drum: `~ ${'D . k k T . k k | '.repeat(6)}D . . . T . k k | D . . . . . . .`,
      tune: 'clarinet',
    },
    // White everywhere. Somebody says hush.
    {
      loud: 'mp',
      bow: 16,
      chords: 'F | C/E | Dm | E7/G#',
      cello: 'f6 e f | g5 e c2 | d5 e f2 | e2 e ^g f2 e2',
      glasses: '~e . | 1 | . | .',
      harmonium: '~C, 1',
      bass: '~ 0 . . . . . . . | 0 . . . 0 . . .',
      drum: '~ . | . | . . . . k . . . | . . . . k . k .',
      tune: 'cello',
    },
  ],
};

export default play(score);
