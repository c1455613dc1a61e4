import { bars, higher, lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Rain, and a street that is too long. Five beats to the bar: one foot is always missing, and after a while one limps along. She is
// the viola. She climbs, leans on her highest note and sinks back from it, each time from a little further up. Once the note stays
// where it is, and the ground sinks instead, by half a step; and down there it is bright, and nobody limps. The whisper is the flute.
// It has a lullaby.

const climbing = 'E3 G B2 c4 | B6 G4 | E3 G B2 d4 | c4 A2 E4 | A3 B c2 e4 | d6 B4 | c2 B2 A2 c4 | B8 z2';
const further = 'G3 B d2 f4 | e2 d2 c6 | A3 c e2 g4- | g8 z2';
const home = '^f6 B4 | e3 d B2 G4 | c3 B A2 F4 | E8 z2';
const lullaby = "e4 f2 e4 | d8 z2 | e4 f2 g4 | a8 z2 | a4 g2 c'4 | b6 g4 | g4 f2 e4 | d8 z2";
const again = 'e4 f2 e4 | d8 z2 | e2 f2 g2 b4 | a8 z2';
const asleep = "c'4 b2 a4 | g6 e4 | f4 g2 f4 | e8 z2";

// The lute belongs to the street, and does more when the tune stands still; the harp belongs to the other place.
const walk = '. . 2 . 3 . . . 2 .';
const limp = '. . 1 3 . 2 . . 12 .';
const bright = '. . 2 3 4 . . . 3 . | . . 2 . 3 . . . 4 .';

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
        'Em . . Am . | Em/G . . Em/B . | Cmaj7 . . G/B . | Am . . Am/C . | Dm7 . . Fmaj7 . | G . . G7/F . | C/E . . Am/E . | B7/D# | G7/D | C . . C/G . | Am . . Em . | Eb | B7/D# . . B7/F# . | Em/G . . Em/B . | F/A . . Dm . | Em',
      viola: `${climbing} | ${further} | ${home}`,
      cello: `${'z10 | '.repeat(8)}B10 | c6 e4 | c6 G4 | _B8 z2 | A10 | G6 E4 | F6 A4 | G8 z2`,
      celesta: `${'z10 | '.repeat(11)}g'10 | z10 | z10 | z10 | z10`,
      lute: `~E, ${walk} | ${limp} | . . 2 . 3 . . . 1 . | ${limp} | . . 1 . 3 . . . 3 . | . . 1 3 . 2 . . 46 . | . . 2 . 3 . . . 2 3 | . . 1 2 . 1 . . 2 . | ${walk} | ${limp} | . . 2 . 3 . . . 2 3 | . | . . 1 . 3 . . . 1 4 | ${limp} | . . 1 . 3 . . . 2 . | ${limp}`,
      harp: `~C, ${'. | '.repeat(11)}${bars(bright, 0, 1)} | . | . | . | .`,
      bass: 'E,6 A,4 | G,6 B,4 | C6 B,4 | A,6 C4 | D6 F4 | G6 F4 | E6 E4 | ^D6 ^D4 | D6 D4 | C6 G,4 | A,6 E,4 | _E,4 _B,2 _E,4 | ^D,6 ^F,4 | G,6 B,4 | A,6 D,4 | E,6 B,4',
      tune: 'viola',
    },
    // The whisper, close to the ear. Wherever it takes a breath, she tries to climb.
    {
      loud: 'mp',
      chords: 'Am . Dm/A F . | G . . G/B . | Am F/A . Em . | F . . F/C . | Am . Em/G F . | C/E | Dm | Em',
      flute: `{^d}${again} | ${asleep}`,
      viola: 'z10 | z3 G, B,2 D4 | C6 G,4 | z3 A, C2 F4 | E6 C4 | z3 C E2 G4 | A10 | G8 z2',
      harp: '~G, . . 23 . 3 . . . 24 . | . . 2 . 4 . . . 12 . | . . 23 . 3 . . . 24 . | . . 2 . 4 . . . 13 .',
      bass: 'A,6 F,4 | G,6 B,4 | A,6 E,4 | F,6 C4 | A,4 G,2 F,4 | E,6 E,4 | D,6 D,4 | E,6 B,4',
      tune: 'flute',
    },
    // The bright place again. There the whisper is made of glass, and the stairs go down under it.
    {
      loud: 'mp mf',
      chords: 'Eb | Bb/D | Cm | Eb/Bb | Abmaj7 | Cm/G | Am7b5 | B7',
      celesta: "{^f}g4 _a2 g4 | f8 z2 | {^f}g4 _a2 c'4 | g8 z2 | _a2 _b2 c'2 d'4 | _e'8 z2 | c'4 a2 g4 | ^f8 z2",
      harp: 'z2 _E,2 _B,2 _E2 G2 | z2 _B,2 D2 F2 _B,2 | z2 C,2 C2 _E2 G2 | z2 _E2 G2 _B2 G2 | z2 _A,2 _E2 C2 G2 | z2 C2 _E2 G2 _E2 | z2 _E2 C2 _E2 A2 | z2 ^F,2 A,2 ^D2 A,2',
      clarinet: '_E10 | D10 | C10 | _B,10 | _A,10 | G,10 | A,10 | B,10',
      tune: 'celesta',
    },
    // The whisper knows her song by heart. She sings the lullaby to it: they go together, and one hardly notices who is who.
    {
      loud: 'mp',
      chords:
        'C . G7/B Am . | Em7 . . Em7/B . | C . G7/B G/B . | Am . . Am/C . | Dm . C/E F . | G . . G7/F . | C . Dm Am/E . | B7/D#',
      flute: higher(climbing),
      viola: `${bars(lower(lullaby), 0, 7)} | ^F8 z2`,
      lute: `~E, ${'. . 12 . 23 . . . 23 . | . . 2 . 3 . . . 12 . | '.repeat(2)}. . 12 . . . . . 23 . | . . 2 . 3 . . . 34 . | . . 12 . . . . . 23 . | . . 1 . 2 . . . 12 .`,
      bass: 'C4 B,2 A,4 | E,6 B,4 | C4 B,6 | A,6 C4 | D4 E2 F4 | G6 F4 | C4 D2 E4 | ^D6 ^D4',
      tune: 'flute',
    },
    // She takes it back, and climbs. Coming down she falls into the whisper's step, and it leads her past her own door.
    {
      loud: 'mf mp',
      chords: 'G7/D . . G7 . | C . . C/E . | Am . . Em . | Eb | B7/D# | Cmaj7 . . Em . | Am . . Dm . | E',
      viola: `${further} | ^f6 B4 | e4 d2 B4 | c4 B2 A4 | ^G8 z2`,
      flute: "z10 | z10 | z10 | _b4 c'2 _b4 | b6 z4 | z10 | z10 | z10",
      clarinet: 'D4 B,2 D4 | C4 E2 G4 | E4 C2 G,4 | _B,8 z2 | A,10 | G,10 | E6 F4 | E8 z2',
      lute: `~E, . . 2 . . . . . 3 . | . . 2 . 3 . . . 3 . | . . 2 . . . . . 3 . | . | . . 1 . 2 . . . 1 4 | . . 2 1 . 2 . . 12 . | . . 2 . 3 . . . 1 . | . . 1 3 . 1 . . 13 .`,
      harp: `~C, . | . | . | ${bars(bright, 0, 1)} | . | . | . | .`,
      bass: 'D6 G,4 | C6 E,4 | A,6 E,4 | _E,4 _B,2 _E4 | ^D6 ^D4 | C6 E,4 | A,6 D,4 | E,6 B,4',
      tune: 'viola',
    },
    // The cello has learnt the lullaby by now. It limps, and it is in minor.
    {
      loud: 'mp',
      chords:
        'Am . F/A Am . | G/B . . Em7/G . | Am/C . Dm Em . | F . . Dm . | Am/C . Em/B Am . | Em/G . . Em . | C . F/A C/G . | G . . Dm/A .',
      cello: "e3 e f2 e4 | d8 z2 | e3 e f2 g4 | a6 f4 | a4 g2 c'4 | b6 g4 | g3 g f2 e4 | d8 z2",
      celesta: "z10 | z4 g2 b4 | z10 | z4 c'2 d'4 | z10 | z6 e'4 | z10 | z4 b2 d'4",
      lute: `~E, ${'. . 23 . . . . . 3 . | . . 1 2 . 2 . . 2 1 | '.repeat(3)}. . 13 . . . . . 3 . | . . 1 2 . 2 . . 2 1`,
      bass: 'A,6 A,4 | B,6 G,4 | C4 D2 E4 | F6 D4 | C4 B,2 A,4 | G,6 E,4 | C4 A,2 G,4 | G,6 A,4',
      tune: 'cello',
    },
    // Now she doesn't limp. She stays in the bright place and sings her own beginning there. The flute keeps the note for her until she
    // needs it, on her way to the top.
    {
      loud: 'mf f',
      slowing: true,
      chords:
        'G7/B . . G7/D . | C . . C/G . | Fmaj7 . . Em . | Eb | Eb . . Abmaj7 . | Eb/G . . Eb . | Cm7 . . Gm/Bb . | Am7b5 . . Am7b5/Eb .',
      viola: 'G2 B2 d2 f4 | e4 d2 c4 | A2 c2 e2 g4- | g8 z2 | _E2 G2 _B2 c4 | _B6 G4 | _E2 G2 _B2 d4 | c2 _e2 g2 a4',
      flute: 'z10 | z10 | z10 | z8 g2- | g10- | g8 z2 | z6 g4- | g4 z6',
      cello: 'd6 B4 | c4 d2 e4 | c6 G4 | _B8 z2 | G6 _e4 | _e6 _B4 | _B6 G4 | c6 A4',
      lute: `~E, ${walk} | . . 2 . 3 . . . 1 . | . . 2 . 3 . . . 2 3 | . | . | . | . | .`,
      harp: `~C, . | . | . | ${bright} | ${bars(bright, 0, 1)} | . . 3 4 5 . . . 4 . | . . 4 5 6 7 . . 5 .`,
      bass: 'B,6 D4 | C6 G,4 | F,6 E,4 | _E,4 _B,2 _E,4 | _E,4 G,2 _A,4 | G,6 _E,4 | C6 _B,4 | A,4 C2 _E4',
      tune: 'viola',
    },
    // From there the street goes home. It still limps; she doesn't. Before her door she hums the whisper to herself, and its last note
    // turns her round.
    {
      loud: 'f mp',
      chords: 'B7/D# . . B7/A . | Em/G . . Em . | F . . Dm . | Em | Am/C | G/B | Am | B7',
      viola: 'b8 ^f2 | e2 d2 B2 G4 | c2 B2 A2 F4 | E8 z2 | {^d}e4 f2 e4 | d8 z2 | {^d}e4 f2 e4 | ^d8 z2',
      flute: '^f6 ^d4 | z10 | z10 | z10 | z10 | z10 | z10 | z10',
      cello: 'A6 B4 | B10 | A10 | G8 z2 | z10 | z10 | z10 | z10',
      lute: `~E, . . 1 . 3 . . . 1 4 | ${limp} | . . 1 . 3 . . . 2 . | ${limp} | . . 23 . . . . . 23 . | . . 12 . 3 . . . 12 . | . . 23 . . . . . 23 . | . . 1 . 2 . . . 13 .`,
      harp: '~C, . . 4 6 8 . . . 6 . | . | . | . | . | . | . | .',
      bass: '^D6 A,4 | G,6 E,4 | F,6 D,4 | E,6 B,4 | C6 C4 | B,6 B,4 | A,6 A,4 | B,6 B,4',
      tune: 'viola',
    },
  ],
};

export default play(score);
