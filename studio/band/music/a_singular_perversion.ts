import { play } from '../score/play';
import type { Score } from '../score/score';

// Rain, and a street that is too long. Five beats to the bar: one foot is always missing, and after a while one limps along. She is
// the viola. She climbs, leans on her highest note and sinks back from it, each time from a little further up. Once the note stays
// where it is, and the ground sinks instead, by half a step; and down there it is bright, and nobody limps. The whisper is the flute.
// It has a lullaby.

// The lute belongs to the street, and does more when the tune stands still; the harp belongs to the other place.
const walk = '. . 2 . 3 . . . 2 .';
const limp = '. . 1 3 . 2 . . 12 .';
const bright = '. . 2 3 4 . . . 3 .';

export const score: Score = {
  title: 'A Singular Perversion',
  key: 'Em',
  meter: '5/4',
  tempo: 132,
  room: 'field',
  form: [
    {
      loud: 'mp mf',
      chords:
        'Em . . Am . | Em/G | C . . G/B . | Am . . . Am/C | Dm7 . . Fmaj7 . | G . . G7/F . | C/E . . Am/E . | B7/D# . . . G7/D | . | C . . C/G . | Am . . Em . | Eb | B7/D# . . B7/F# . | Em/G . . Em/B . | F/A . . Dm . | Em',
      viola:
        'E3 G B2 c4 | B6 G4 | E3 G B2 d4 | c4 A2 E4 | A3 B c2 e4 | d8 B2 | c2 B2 A2 c4- | c2 B4 z2 G2 | B2 d4 f4 | e2 d2 c4 A2 | c2 e4 g4- | g8 z2 | ^f6 B4 | e3 d B2 G4 | c2 B2 A4 F2 | E8 z2',
      cello: `${'z10 | '.repeat(8)}G6 B4 | c6 e4 | c6 G4 | _B8 z2 | A10 | G6 E4 | F6 A4 | G8 z2`,
      celesta: `${'z10 | '.repeat(11)}g'10 | z10 | z10 | z10 | z10`,
      lute: `~G, ${walk} | ${limp} | . . 1 . 3 . . . 2 . | ${limp} | . . 1 . 4 . . . 2 . | . . 1 3 . 4 . . 23 . | . . 1 . 3 . . . 2 3 | . . . 1 . 3 . 4 . . | . . 1 . 3 . . . 3 . | . . 1 . . 2 . 3 . . | . . 1 . 3 . . . 2 3 | . | . . 3 . 4 . . . 2 3 | ${limp} | . . 1 . 2 . . . 1 . | . . 2 . 4 . . 3 . 2`,
      harp: `~G, ${'. | '.repeat(11)}${bright} | . | . | . | .`,
      bass: 'E,6 A,4 | G,10 | C6 B,4 | A,8 C2 | D6 F4 | G6 F4 | E10 | ^D8 D2 | D10 | C6 G,4 | A,6 E,4 | _E,10 | ^D,6 ^F,4 | G,6 B,4 | A,6 D,4 | E,8 B,2',
      tune: 'viola',
    },
    // The whisper, close to the ear. Wherever it takes a breath, she tries to climb.
    {
      loud: 'mp',
      chords: 'Am . Dm/A F . | G . . G/B . | Am F/A . Em . | F . . F/C . | Am . Em/G F . | C/E | Dm | Em',
      flute: "{^d}e4 f2 e4 | d8 z2 | e2 f2 g2 b4 | a8 z2 | c'4 b2 a4 | g4 e6 | f2 g2 f6 | e8 z2",
      viola: 'z10 | z3 G, B,2 D4 | C6 G,4 | z3 A, C2 F4 | E6 C4 | z3 C E2 G4 | A10 | G8 z2',
      harp: '~G, . . 23 . . . 2 . 4 . | . . 2 . . . . . 12 . | . . 23 . . . 2 . 4 . | . . 2 . . . . . 13 . | . . 23 . . . 2 . 4 . | . . 2 . . . . . 4 . | . . 2 . . . . . . . | . . 2 . 3 . . . 4 .',
      bass: 'A,6 F,4 | G,6 B,4 | A,6 E,4 | F,6 C4 | A,4 G,2 F,4 | E,10 | D,10 | E,6 B,4',
      tune: 'flute',
    },
    // The whisper knows her song by heart. She sings the lullaby to it: they go together, and one hardly notices who is who.
    // Together they come higher than she did alone.
    {
      loud: 'mp mf',
      slowing: true,
      chords:
        'C . G7/B Am . | Em7 . . Em7/B . | C . G7/B G/B . | Am . . Am/C . | Dm . C/E F . | G . . G7/F . | C/E . F#m7b5 . . | B7',
      flute: "e3 g b2 c'4 | b6 g4 | e3 g b2 d'4- | d'2 c'2 a2 e4 | a3 b c'2 e'4 | d'8 b2 | c'2 d'2 e'6 | ^d'8 z2",
      viola: 'E4 F2 E4 | D8 z2 | E4 F2 G4 | A8 z2 | A4 G2 c4 | B6 G4 | G4 c6 | B4 ^F4 z2',
      cello: 'z10 | z10 | z10 | z10 | F4 c2 A4 | d10 | c4 A6 | A8 z2',
      lute: '~G, . . 12 . 23 . . . 23 . | . . 2 . . 3 . . 12 . | . . 12 . 23 . . . 23 . | . . 2 . . 3 . . 12 . | . . 12 . . . . . 23 . | . . 2 . . 3 . . 34 . | . . 12 . 12 . . . 24 . | . . 1 . 3 . 4 . . .',
      bass: 'C4 B,2 A,4 | E,6 B,4 | C4 B,6 | A,6 C4 | D4 E2 F4 | G6 F4 | E4 ^F6 | B,8 z2',
      tune: 'flute',
    },
    // She comes down where she meant to, and the ground is half a step lower. For a long while it is only bright there. Then the whisper
    // tries it, and is made of glass.
    {
      loud: 'p mp',
      chords: 'Eb | . | Ab/Eb | . | Eb | . | Cm7 | . | Eb/Bb | Bb/D | Am7b5 | B7',
      celesta: `${'z10 | '.repeat(4)}{^f}g4 _a2 c'4 | _b8 z2 | z10 | z10 | {^f}g4 _a2 g4 | f8 z2 | c'4 a2 g4 | ^f8 z2`,
      viola: 'G10- | G8 z2 | z10 | z10 | z10 | z10 | G10- | G10 | z10 | z10 | z10 | z10',
      harp: '~C . . 1 . 3 . 4 . . . | . . . . 2 . . . . . | . . 1 . 2 . 3 . . . | . | . . 1 . 3 . 4 . . . | . . . . 2 . . . . . | . . 1 . 2 . 4 . . . | . | . . 1 . . . 3 . . . | . . 1 . 2 . 3 . . . | . . 1 . . . 2 . . . | . . 1 . 2 . 3 . . .',
      clarinet: 'z10 | z10 | c10- | c10 | _B10- | _B8 z2 | z10 | z10 | _E10 | _B,10 | C10 | A,8 z2',
      bass: '_E,10- | _E,10 | _E,10- | _E,10 | _E,10- | _E,10 | C10- | C10 | _B,10 | D10 | A,10 | B,10',
      tune: 'celesta',
    },
    // She takes it back, and climbs. Coming down she falls into the whisper's step, and it leads her past her own door.
    {
      loud: 'mf mp',
      chords: 'G7/D . . G7 . | C . . C/E . | Am . . Em . | Eb | B7/D# | Cmaj7 . . Em . | Am . Dm . . | E',
      viola: 'G3 B d2 f4 | e2 d2 c6 | A4 c e g4- | g8 z2 | ^f4 B6 | e4 d2 B4 | c4 A6 | ^G8 z2',
      flute: "z10 | z10 | z10 | _b4 c'2 _b4 | b4 z6 | z10 | z10 | z10",
      clarinet: 'D4 B,2 D4 | C4 E2 G4 | E4 C2 G,4 | _B,8 z2 | A,10 | G,10 | E4 F6 | E8 z2',
      lute: '~G, . . 2 . . . . . 3 . | . . 1 . . 2 . . 3 . | . . 2 . . . . . 3 . | . | . . 1 . 3 . . . 4 3 | . . 1 4 . 1 . . 12 . | . . 2 . . . 3 . 2 . | . . 1 3 . 2 . . 23 .',
      harp: `~G, . | . | . | ${bright} | . | . | . | .`,
      bass: 'D6 G,4 | C6 E,4 | A,6 E,4 | _E,10 | ^D10 | C6 E,4 | A,4 D,6 | E,10',
      tune: 'viola',
    },
    // The cello has learnt the lullaby by now. It is in minor, and it limps, now on one foot, now on the other.
    {
      loud: 'mp',
      chords:
        'Am . F/A Am . | G/B . Em7/G . . | Am/C . Dm Em . | F . Dm . . | Am/C . Em/B Am . | Em/G . Em . . | C | G/B . Dm/A . .',
      cello: "e3 e f2 e4 | d8 z2 | e3 e f2 g4 | a4 f6 | a4 g2 c'4 | b4 g6 | g2 f2 e6 | d8 z2",
      celesta: "z10 | z4 g2 b4 | z10 | z6 d'4 | z10 | z6 e'4 | z10 | z4 a2 d'4",
      lute: '~G . . 2 . . . . . 2 . | . . 1 . . . . 2 . 3 | . . 2 . . . . . 2 . | . . 2 . . . . 1 . 2 | . . 3 . . . . . 3 . | . . 3 . . . . 2 . 3 | . . 3 . . . . . 2 . | . . 1 . . . . 1 . 2',
      bass: 'A,10 | B,4 G,6 | C4 D2 E4 | F4 D6 | C4 B,2 A,4 | G,4 E,6 | C10 | B,4 A,6',
      tune: 'cello',
    },
    // Now she doesn't limp. She stays in the bright place and sings her own beginning there. The flute keeps the note for her until she
    // needs it, on her way to the top.
    {
      loud: 'mf ff',
      slowing: true,
      chords:
        'G7/B . . G7/D . | C | Fmaj7 . . Em . | Eb | Eb . . Abmaj7 . | Eb/G . . Eb . | Cm7 . . Gm/Bb . | Am7b5 . . Am7b5/Eb .',
      viola: 'G2 B2 d2 f4 | e4 d2 c4 | A2 c2 e2 g4- | g8 z2 | _E2 G2 _B2 c4 | _B8 G2 | _E2 G2 _B2 d4- | d2 _e2 g2 a4',
      flute: 'z10 | z10 | z10 | z8 g2- | g10- | g8 z2 | z6 g4- | g4 z6',
      cello: 'd6 B4 | c4 d2 e4 | c6 G4 | _B8 z2 | G6 _e4 | _e6 _B4 | _B6 G4 | c6 A4',
      lute: `~G, ${walk} | . . 1 . 2 . . . 3 . | . . 1 . 2 . . . 2 3 | . | . | . | . | .`,
      harp: `~G, . | . | . | ${bright} | . . 2 . 3 . 3 . 4 . | . . 2 . 3 . 4 . 3 . | . . 3 . 4 . 3 . 4 . | . . 3 . 4 . 5 . 6 .`,
      bass: 'B,6 D4 | C10 | F,6 E,4 | _E,10 | _E,4 G,2 _A,4 | G,6 _E,4 | C6 _B,4 | A,4 C2 _E4',
      tune: 'viola',
    },
    // From there the street goes home. It still limps; she doesn't. Before her door she hums the whisper to herself, and its last note
    // turns her round.
    {
      loud: 'ff p',
      chords: 'B7/D# . . B7/A . | Em . . Em/G . | F . . Dm . | Em | Am/C | G/B | Am | B7',
      viola: 'b10- | b2 g2 e2 B4 | c2 B2 A2 F4 | E8 z2 | {^d}e4 f2 e4 | d8 z2 | e2 f2 e6 | ^d8 z2',
      flute: '^f6 ^d4 | z10 | z10 | z10 | z10 | z10 | z10 | z10',
      cello: 'A6 B4 | B6 G4 | A10 | G8 z2 | z10 | z10 | z10 | z10',
      lute: `~G, . . 2 . 3 . . . 2 3 | ${limp} | . . 1 . 2 . . . 1 . | . . 2 . 4 . . 3 . 2 | . . 12 . . . . . . . | . . 1 . 3 . . . 23 . | . . 12 . . . . . . . | . . 1 . 3 . . . 4 .`,
      harp: '~C, . . 4 6 8 . . . 6 . | . | . | . | . | . | . | .',
      bass: '^D6 A,4 | E,6 G,4 | F,6 D,4 | E,8 B,2 | C10 | B,10 | A,10 | B,8 z2',
      tune: 'viola',
    },
  ],
};

export default play(score);
