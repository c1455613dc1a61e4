import { bars } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Rain, and a street that is too long; a whisper that has the answer to everything. Five beats to the bar, so that one foot is
// always missing. The flute whispers, close to the ear; the viola asks, walks faster, asks higher, and stops on a question. The flute
// shows her home, and under the last note lies a chord that belongs to no house. Then it takes its time and says its own words to the
// end; it answers before she has asked; both sing the question, and that gets its end. At last she says the whisper's words by
// herself, and draws the conclusion.

const whisper = '{^d}e4 f2 e4 | c8 z2 | {^d}e4 f2 e4';
const question =
  "A3 B c2 e4 | f4 e2 d2 c2 | B3 c d2 f4 | e4 c2 d2 z2 | e3 d e2 g4 | a4 g2 e2 c2 | d4 z6 | z2 d2 e2 f4 | g4 a2 b4 | a2 g2 a6 | c'6 a2 ^f2 | b4 g2 d2 z2";
// Where she has stopped for breath it has none to take.
const certain = bars(question.replace('d4 z6 | z2 d2', 'd2 c2 B2 c2 d2 | f2 d2'), 4);
// It lets her have a voice of her own, and that is sweeter, and worse.
const apart =
  'C3 B, C2 E4 | F4 E2 C2 A,2 | B,2 A,2 G,2 A,2 B,2 | D2 B,2 C2 D4 | B,4 C2 D4 | C2 B,2 C6 | D6 C2 A,2 | D4 B,2 G,2 z2';
const street = 'Am/C | Dm | G7/F | C/G | Am7 | F | G | Dm7 | Em | F/A | D7/F# | G';
const limp = '0 . 3 . 0 . 0 . 3 . | 0 . 3 . 0 . . . 2 .';
const hurry = '0 . 3 . 0 . 0 3 0 . | 0 . 3 . 0 3 0 . 3 .';
// The whisper's own steps, four, two and four: nobody limps in them.
const led = '0 . . . 3 . 0 . . . | 0 . . . 3 . 0 . 2 .';
const drums = 'D . . . . D . k . . | D . k . . D . . . k';
const doorways = '0 . 23 . . 0 . 23 . . | 0 . 23 . . . 3 . 2 .';
const windows = '. . 2 . 3 . . 23 . . | . . 2 . 3 . . 2 . 3';

export const score: Score = {
  title: 'A Singular Perversion',
  key: 'Em',
  meter: '5/4',
  tempo: 132,
  room: 'field',
  bow: 10,
  form: [
    {
      loud: 'mp',
      chords: 'Em/G | F/A | Am | Em/G',
      flute: `${whisper} | B8 z2`,
      bass: '~ 0 . . . . . . . . .',
      mandolin: `~G, ${doorways}`,
      drum: '~ D . . . . . . k . .',
    },
    {
      loud: 'mp f',
      chords: `${street} | B7/D# | Em | Am/E | B`,
      viola: `${question} | .B2 .B2 ^d2 ^f4 | e4 B4 z2 | .c2 .c2 e2 a4 | ^f4 ^d4 z2`,
      bass: `~ ${limp} | ${limp} | ${limp} | 0 . . . . . . . . . | 0 . . . 0 . . . 2 . | ${hurry} | ${hurry} | ${limp} | 0 . 3 . 0 . 0 . 3 . | 0 . . . 0 . . . . .`,
      mandolin: `~G, ${doorways} | ${doorways} | ${windows} | . . 23 . . . . . . . | . . . . . . 3 . 2 . | ${windows} | ${windows} | ${doorways} | . . 23 . . . . 23 . . | .`,
      drum: `~ ${`${drums} | `.repeat(7)}D . . . . D . k . . | D . . . . . . . . .`,
    },
    // Of course you can go back, it says. Look. And it begins in the middle of the tune, as if she had never left.
    {
      loud: 'mf',
      pace: 0.95,
      chords: 'Am7 | G/B | Fmaj7 | Em/G | Am | C/E | G7/D | Ab/Eb',
      flute: "a4 g2 e4 | d4 G2 z4 | c3 d e2 a4 | g6 z4 | c'6 b2 a2 | g2 e2 c6 | f4 e2 d2 z2 | c8 z2",
      cello: 'G10 | z4 D2 G2 B2 | C10 | z6 B,2 E2 | A8 z2 | E4 G2 c4 | B6 G4 | _A8 z2',
      mandolin: '~G, . | . . 2 . 3 . . . . . | . | . . 2 . 3 . 2 . . .',
      bass: '~ 0 . . . . . 0 . . .',
      tune: 'flute',
    },
    // The street again. Nobody is in it, and it has begun to whisper by itself, low down.
    {
      loud: 'mf',
      chords: 'Am | F/A | Dm | E7/G#',
      cello: 'e2 f2 e6 | c6 A2 c2 | d2 e2 f6 | e8 z2',
      bass: '~ 0 . . . . . 0 . . .',
      harp: '~C, . . 2 . 3 . . 2 . .',
      drum: '~ D . . . . . . k . .',
      tune: 'cello',
    },
    // She stands under a roof, and it has time. Nobody walks, and it says what it has to say, to its last word.
    {
      loud: 'mp',
      chords: 'Am/C | Dm | G7/F | C/E | Fmaj7 | Am | B7/D# | Em',
      flute: "{^d}e4 f2 e4 | a6 f2 g2 | g4 f2 e2 d2 | e8 z2 | {^d}e4 f2 a4 | c'6 b2 a2 | b4 a2 g2 ^f2 | e8 z2",
      cello: 'C10 | D10 | F10 | E6 G4 | F6 C4 | E10 | ^D6 B,4 | G8 z2',
      harp: '~G, 0 . . 2 . 3 . 4 . . | 0 . . 2 . . 3 . . . | 0 . 2 . 3 . . 4 . . | 0 . . . 2 . 3 . . .',
      tune: 'flute',
    },
    // She asks again, and it knows how the question ends; each time she gets less far.
    {
      loud: 'mf',
      chords: 'Am/C | Dm | G7/F | C/G | Am7 | F | D7/F# | G | Em/G | F/A | Am/C | B7/D#',
      viola: 'A3 B c2 e4 | z10 | B3 c d2 f4 | z10 | e3 d e2 z4 | z10 | d2 z8 | z10 | z10 | z10 | .A2 z8 | z10',
      flute:
        "z10 | f4 e2 d2 c2 | z10 | e4 c2 d2 z2 | z6 g4 | a4 g2 e2 c2 | z2 ^f2 a2 c'4 | b4 g2 d2 z2 | {^d}e4 f2 e4 | c'6 a2 b2 | c'4 b2 a4 | b4 a2 ^f2 z2",
      bass: `~ ${limp} | ${limp} | 0 . 3 . 0 . . . 3 . | 0 . . . 0 . . . 3 . | 0 . . . 0 . . . . . | 0 . . . 0 . . . . . | 0 . . . . . 0 . . . | 0 . . . . . 0 . . . | 0 . . . . . . . . . | 0 . . . . . . . . .`,
      mandolin: `~G, ${doorways} | ${doorways} | ${windows} | ${doorways} | . . 2 . . . . 3 . . | . . 2 . . . . 3 . . | . | .`,
      drum: `~ ${drums} | ${drums} | ${drums} | D . . . . D . k . . | D . . . . . . k . . | D . . . . . . k . . | D . . . . . . k . . | D . . . . . . k . . | D . . . . . . . . .`,
      tune: 'flute',
    },
    // She sings along, and it needn't even raise its voice: she walks in its steps. In the last line she has words of her own
    // again, and her own limp.
    {
      loud: 'mp mf',
      chords: `${bars(street, 4)} | Am | Em/G | Dm | Em`,
      flute: `${certain} | c'4 b2 a4 | b3 a g2 e4 | a2 g2 f6 | e8 z2`,
      viola: `${apart} | E4 D2 C4 | G4 E2 B,4 | C2 B,2 A,6 | B,8 z2`,
      mandolin: `~G, ${windows} | ${doorways} | . 2 . . 3 . . 2 3 . | . 2 . 3 . . 2 . 3 . | ${windows} | ${doorways} | . . 2 . 3 . . . . . | .`,
      bass: `~ ${'0 . . . . . . . . . | '.repeat(2)}${`${led} | `.repeat(3)}${limp} | 0 . 3 . 0 . . . . . | 0 . . . . . . . . .`,
      drum: `~ . | . | ${'D . . . k . D . . . | D . . . k . D . k . | '.repeat(3)}D . . . . D . k . . | D . . . . . . . . . | . | .`,
      tune: 'flute',
    },
    {
      loud: 'mp',
      chords: 'Em/G | F/A | Am/C | Em',
      viola: '{^d}e4 f2 e4 | c8 z2 | {^d}e4 f2 c4 | B8 z2',
      bass: '~ 0 . . . . . 0 . . . | 0 . . . . . . . . .',
      mandolin: `~G, ${doorways} | . . 23 . . . . 23 . . | . . 2 . . . 3 . 2 .`,
      drum: `~ ${drums} | D . . . . . . k . . | D . . . . . . k . .`,
    },
  ],
};

export default play(score);
