import { play } from '../score/play';
import type { Score } from '../score/score';

// Rain, and a street that is too long. Five beats to the bar: one foot is always missing, and after a while one limps along. She is
// the viola. She climbs, leans on her highest note and sinks back from it. Then the note stays where it is, and the ground sinks
// instead, by half a step; and down there it is bright. The whisper is the flute. It has a lullaby.

// The lute belongs to the street, and leaves out the third step where it can; the harp belongs to the whisper, and to where it is bright.
const limp = '. . 12 . . . . . 23 .';
const bright = '. . 2 3 4 . . . 3 .';

export const score: Score = {
  title: 'A Singular Perversion',
  key: 'Em',
  meter: '5/4',
  tempo: 132,
  room: 'field',
  form: [
    {
      loud: 'mf',
      chords: 'Em | Em',
      lute: '~C . . 12 . . . . . 23 . | . . 12 . 3 . . . 2 .',
      bass: 'E,10 | E,10',
      tune: 'lute',
    },
    // Her first steps are heavy: the bass doesn't move until the fifth bar.
    {
      loud: 'mp mf',
      chords:
        'Em . . Am/E . | Em | Em7 | Am/E | Dm7 . . Am/C . | G/B . . G/D . | C/E . . Am/E . | B7/D# . . . G7/D | . | C . . C/G . | Am . . Em . | Eb | B7/D# . . B7/F# . | Em/G . . Em/B . | F/A . . Dm . | Em',
      viola:
        'E3 G B2 c4 | B6 G4 | E3 G B2 d4 | c4 A2 E4 | z2 A2 c2 e4 | d6 B4 | c2 B2 A2 c4- | c2 B4 z2 G2 | B2 d4 f4 | e2 d2 c4 A2 | c2 e4 g4- | g8 z2 | ^f6 B4 | e3 d B2 G4 | c2 B2 A4 F2 | E8 z2',
      cello: `${'z10 | '.repeat(4)}A10 | B6 G4 | G6 A4 | A8 z2 | G6 B4 | c6 e4 | c6 G4 | _B8 z2 | A10 | G6 E4 | F6 A4 | G8 z2`,
      celesta: `${'z10 | '.repeat(11)}g'10 | z10 | z10 | z10 | z10`,
      lute: `~G, ${limp} | . . 1 . 3 . . . 2 . | . . 13 . . . . . 23 . | . . 12 . . . . . 1 3 | ${limp} | . . 1 . 3 . . . 23 . | . . 13 . . . . . 23 . | . . 1 . . . 3 . 2 . | . . 12 . . . . . 3 . | ${limp} | . . 12 . . . . . 2 3 | . | . . 3 . 4 . . . 2 3 | ${limp} | . . 1 . . . . . 12 . | . . 2 . 4 . . 3 . 2`,
      harp: `~G, ${'. | '.repeat(11)}${bright} | . | . | . | .`,
      bass: 'E,10 | E,10 | E,10 | E,10 | D6 C4 | B,6 D4 | E10 | ^D8 D2 | D10 | C6 G,4 | A,6 E,4 | _E,10 | ^D,6 ^F,4 | G,6 B,4 | A,6 D,4 | E,8 B,2',
      tune: 'viola',
    },
    // The whisper, close to the ear. Wherever it takes a breath, she tries to climb.
    {
      loud: 'mp',
      chords: 'Am . . F . | G/B | Am . . Em . | F | Am . Em/G F . | C/E | Dm | Em',
      flute: "{^d}e4 f2 e4 | d8 z2 | e2 f2 g2 b4 | a8 z2 | c'4 b2 a4 | g4 e6 | f2 g2 f6 | e8 z2",
      viola: 'z10 | z3 G, B,2 D4 | C6 G,4 | z3 A, C2 F4 | E6 C4 | z3 C E2 G4 | A10 | G8 z2',
      harp: '~G, . . 12 . . . 2 . 4 . | . . 2 . . . . . 12 . | . . 12 . . . 2 . 4 . | . . 2 . . . . . 13 . | . . 23 . . . 2 . 4 . | . . 2 . . . . . 4 . | . . 2 . . . . . . . | . . 2 . 3 . . . 4 .',
      bass: 'A,6 F,4 | B,10 | A,6 E,4 | F,10 | A,4 G,2 F,4 | E,10 | D,10 | E,6 B,4',
      tune: 'flute',
    },
    // She starts her song again, and the whisper takes the note she has just left and holds it against hers. This time
    // she ends high up.
    {
      loud: 'mp mf',
      chords: 'Em . . Am/E . | Cmaj7/E | Em7 | Am/E | B7/D# . . B7/F# . | Em/G . . Em/B . | F/A . . Dm . | Em',
      viola: 'E3 G B2 c4 | B6 G4 | E3 {^F}G B2 d4 | c4 A2 E4 | ^f6 B4 | e3 d B2 G4 | A2 c2 d2 f4 | e8 z2',
      flute: 'z10 | c8 B2 | z10 | z10 | z10 | z10 | z10 | z10',
      cello: 'z10 | z10 | z10 | z10 | A10 | G6 E4 | F6 A4 | G8 z2',
      lute: `~G, ${limp} | . . 1 . . . . . . . | ${limp} | . . 12 . . . . . 1 3 | . . 3 . 4 . . . 2 3 | ${limp} | . . 1 . . . . . 12 . | . . 2 . 4 . . 3 . 2`,
      bass: 'E,10 | E,10 | E,10 | E,10 | ^D,6 ^F,4 | G,6 B,4 | A,6 D,4 | E,10',
      tune: 'viola',
    },
    // Nobody, only the street, and the same drop from the same gutter. Once the ground gives way under it.
    {
      loud: 'mf',
      chords: 'Em | Em | Eb | Em',
      lute: '~C . . 12 . . . . . 23 . | . . 12 . 3 . . . 2 . | . . 12 . . . . . 23 . | . . 12 . 3 . . . 2 .',
      celesta: "z8 g'2 | z10 | g'10 | z8 g'2",
      bass: 'E,10 | E,10 | _E,10 | E,10',
      tune: 'lute',
    },
    // The cello has learnt the lullaby by now, and there it limps, now on one foot, now on the other.
    {
      loud: 'mp',
      chords: 'Am | G/B . Em/G . . | C/E | Dm . F . . | Am/C . Em/B Am . | Em/G . Em . . | C | G/B',
      cello: "e3 e f2 e4 | d8 z2 | g3 g a2 g4 | f4 a6 | a4 g2 c'4 | {c'}b4 g6 | g2 f2 e6 | d8 z2",
      viola: 'c10 | B8 z2 | z10 | z10 | z10 | z10 | z10 | z10',
      clarinet: 'z10 | z10 | z10 | z10 | z10 | z6 e4 | z10 | z10',
      celesta: 'z10 | z4 g2 b4 | z10 | z10 | z10 | z10 | z10 | z10',
      lute: '~G . . 2 . . . . . 2 . | . . 1 . . . . 2 . 3 | . . 2 . . . . . 2 . | . . 2 . . . . 1 . 2 | . . 3 . . . . . 3 . | . . 3 . . . . 2 . 3 | . . 2 . . . . . 3 . | . . 1 . . . . . 2 .',
      bass: 'A,10 | B,4 G,6 | E10 | D4 F6 | C4 B,2 A,4 | G,4 E,6 | C10 | B,10',
      tune: 'cello',
    },
    // She climbs once more, and this time she goes down there herself and stays. It is her own song, half a step lower and bright, and
    // it limps there too. She likes it. The whisper sings it with her, until she goes on alone.
    {
      loud: 'mf ff',
      slowing: true,
      chords: 'G7/B | C | Fmaj7 . . Em . | Cm | Eb . . Ab/Eb . | Eb | Eb | Ab/Eb | Cm | Ab | Eb/G | Am7b5',
      viola:
        'G2 B2 d2 f4 | e4 d2 c4 | A2 c2 e2 g4- | g8 z2 | _E3 G _B2 c4 | _B6 G4 | _E3 G _B2 d4 | c4 _A2 _E4 | z2 G2 c2 _e4 | _e2 d2 c6 | z2 _B2 _e2 g4- | g8 a2',
      flute: "z10 | z10 | z10 | z10 | _e3 g _b2 c'4 | _b6 g4 | _e3 g _b2 d'4 | c'4 _a2 _e4 | z10 | z10 | z10 | z10",
      cello: 'd6 B4 | c4 d2 e4 | c6 G4 | _e8 z2 | G6 _A4 | G10 | _B10 | _A6 c4 | G10 | _A10 | _B10 | c10',
      lute: `~G, ${limp} | . . 1 . 2 . . . 3 . | . . 1 . . . . . 23 .${' | .'.repeat(9)}`,
      harp: `~G, . | . | . | ${bright} | . . 23 . 4 . . . 34 . | . . 23 . . . . . 34 . | . . 23 . 4 . . . 34 . | . . 23 . . . . . 34 . | ${bright} | . . 2 3 4 . . . . . | ${bright} | . . 2 3 4 . . . . .`,
      bass: 'B,10 | C10 | F,6 E,4 | C10 | _E,10 | _E,10 | _E,10 | _E,10 | C10 | _A,10 | G,10 | A,10',
      tune: 'viola',
    },
    // From there the street goes home.
    {
      loud: 'ff mp',
      chords: 'B7/D# . . B7/A . | Em . . Em/G . | F/A . . Dm . | Em',
      viola: 'b10- | b2 g2 e2 B4 | c4 A2 F4 | G8 z2',
      flute: '^f6 ^d4 | z10 | z10 | z10',
      cello: 'A6 B4 | B6 G4 | F6 A4 | B8 z2',
      lute: `~G, . | ${limp} | . . 1 . . . . . 12 . | . . 2 . 4 . . 3 . 2`,
      harp: '~C, . . 4 6 8 . . . 6 . | . | . | .',
      bass: '^D6 A,4 | E,6 G,4 | A,6 D,4 | E,10',
      tune: 'viola',
    },
    // Before her door she hums the whisper to herself. She limps on the other foot now, and
    // towards the end each note comes a step late.
    {
      loud: 'mp p',
      chords: 'Am | G/B | Am . . Em . | F | Am | C | Dm | Em',
      viola: 'E2 F2 E6 | D4 B,6 | E4 G2 B4 | A2 c2 A6 | z2 c2 B2 A4- | A2 G8 | z2 F4 G4 | F2 E8',
      lute: '~G, . . . . 12 . . . 3 . | . . . . 1 . . . 2 . | . . . . 12 . . . . . | . . . . 1 . . . 2 .',
      bass: 'A,10 | B,10 | A,6 E,4 | F,10 | A,10 | C10 | D,10 | z2 E,8',
      tune: 'viola',
    },
  ],
};

export default play(score);
