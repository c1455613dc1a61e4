import { play } from '../score/play';
import type { Score } from '../score/score';

// Rain, and a street that is too long. Five beats to the bar: one foot is always missing, and after a while one limps along. She is
// the viola. She climbs, leans on her highest note and sinks back from it. Once the note stays where it is, and the ground sinks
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
      loud: 'mp mf',
      chords:
        'Em . . Am . | Em/G | C . . G/B . | Am . . Am/C . | Dm7 . . Am/C . | G/B . . G/D . | C/E . . Am/E . | B7/D# . . . G7/D | . | C . . C/G . | Am . . Em . | Eb | B7/D# . . B7/F# . | Em/G . . Em/B . | F/A . . Dm . | Em',
      viola:
        'E3 G B2 c4 | B6 G4 | E3 G B2 d4 | c4 A2 E4 | z2 A2 c2 e4 | d6 B4 | c2 B2 A2 c4- | c2 B4 z2 G2 | B2 d4 f4 | e2 d2 c4 A2 | c2 e4 g4- | g8 z2 | ^f6 B4 | e3 d B2 G4 | c2 B2 A4 F2 | E8 z2',
      cello: `${'z10 | '.repeat(4)}A10 | B6 G4 | G6 A4 | A8 z2 | G6 B4 | c6 e4 | c6 G4 | _B8 z2 | A10 | G6 E4 | F6 A4 | G8 z2`,
      celesta: `${'z10 | '.repeat(11)}g'10 | z10 | z10 | z10 | z10`,
      lute: `~G, ${limp} | . . 1 . 3 . . . 2 . | . . 13 . . . . . 23 . | . . 12 . . . . . 1 3 | ${limp} | . . 1 . 3 . . . 23 . | . . 13 . . . . . 23 . | . . 1 . . . 3 . 2 . | . . 12 . . . . . 3 . | ${limp} | . . 12 . . . . . 2 3 | . | . . 3 . 4 . . . 2 3 | ${limp} | . . 1 . . . . . 12 . | . . 2 . 4 . . 3 . 2`,
      harp: `~G, ${'. | '.repeat(11)}${bright} | . | . | . | .`,
      bass: 'E,6 A,4 | G,10 | C6 B,4 | A,6 C4 | D6 C4 | B,6 D4 | E10 | ^D8 D2 | D10 | C6 G,4 | A,6 E,4 | _E,10 | ^D,6 ^F,4 | G,6 B,4 | A,6 D,4 | E,8 B,2',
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
    // The whisper knows her song by heart. She sings the lullaby to it, note by note: they go together, and one hardly notices when they
    // change places.
    {
      loud: 'mp mf',
      chords: 'C . G7 Am . | Em7 . . Em7/B . | C . G7/B G . | Am . . Am/C .',
      viola: 'E4 F2 E4 | D8 z2 | E2 F2 G2 B4 | A8 z2',
      flute: "e3 g b2 c'4 | b6 g4 | e3 g b2 d'4- | d'2 c'2 a2 e4",
      lute: '~G, . . 12 . 23 . . . 23 . | . . 2 . . . . . 12 . | . . 12 . 23 . . . 23 . | . . 2 . . . . . 12 .',
      bass: 'C4 G,2 A,4 | E,6 B,4 | C4 B,2 G,4 | A,6 C4',
      tune: 'viola',
    },
    {
      loud: 'mf',
      chords: 'Am . Em/G F . | C . . Am . | Dm/F . . Dm . | Em',
      flute: "z2 e2 g2 c'4 | e'4 c'6 | d'4 a6 | g10",
      viola: 'c4 B2 A4 | G4 E6 | F2 G2 F6 | E8 z2',
      lute: '~G, . . 12 . 12 . . . 23 . | . . 2 . . . 3 . 12 . | . . 12 . . . 3 . 2 . | . . 2 . 3 . . . . .',
      bass: 'A,4 G,2 F,4 | C6 A,4 | F,6 D,4 | E,10',
      tune: 'flute',
    },
    // Again the ground sinks, and now they stay. Nobody limps there: four bars of five are five bars of four, and the lullaby walks
    // across the bar lines. Where it waits, she climbs in even steps.
    {
      loud: 'mf',
      chords:
        'Eb . . . Bb/D | . . . Cm . | Gm/Bb . Ab . . | . Eb . . . | Ab . . . Eb/G | . . . Fm . | Bb7 . Eb . . | . . . . Ab/C',
      clarinet:
        'G4 _A2 G2 F2- | F4 z2 G2 _A2 | _B2 d2 c6 | _A2 G6 z2 | _e4 d2 c2 _B2- | _B2 G4 _A2 _B2 | _A4 G6- | G2 z8',
      flute: 'g4 z6 | z10 | z10 | z10 | z10 | z10 | z10 | z10',
      viola: 'z10 | z10 | z10 | z10 | z10 | z10 | z10 | z2 _E2 G2 _B2 c2',
      harp: '~A, . . 1 . 2 . . . . . | 1 2 3 . 4 . . . 1 . | 3 . . . . . 1 2 3 . | 4 . . . 1 2 3 . 4 . | . . 1 . 3 . . . . . | 2 . 3 . . . . . 1 . | 3 . . . . . 1 2 3 . | 4 . . . 1 . 2 . 3 .',
      bass: '_E8 D2- | D6 C4 | _B,4 _A,6- | _A,2 _E8 | _A,8 G,2- | G,6 F,4 | _B,4 _E6- | _E8 C2',
      tune: 'clarinet',
    },
    // The whisper itself sings the end of it. Under its last note the ground comes up again, and she is where she began.
    {
      loud: 'mf',
      chords: 'Eb . . . Cm | . . . Fm/Ab . | Bb7 . Eb . . | Em',
      flute: "g4 _a2 _b2 _e'2- | _e'4 d'2 c'2 _b2 | _a2 f2 g6- | g6 z4",
      clarinet: '_E4 F2 G2 c2- | c4 _B2 _A4 | F2 D2 _E6 | z10',
      viola: '_B8 z2 | z10 | z10 | z4 E3 G B2',
      harp: '~A, . . 1 . 2 . 3 . . . | 1 . 3 . 4 . . . 1 . | 2 . 3 . . . 1 . 2 . | .',
      lute: `~G, . | . | . | ${limp}`,
      bass: '_E8 C2- | C6 _A,4 | _B,4 _E,6 | E,6 B,4',
      tune: 'flute',
    },
    // The cello has learnt the lullaby by now, and there it limps, now on one foot, now on the other.
    {
      loud: 'mp',
      chords:
        'Am . F/A Am . | G/B . Em7/G . . | C/E . F C/E . | Dm . F . . | Am/C . Em/B Am . | Em/G . Em . . | C | G/B . Dm/A . .',
      cello: "e3 e f2 e4 | d8 z2 | g3 g a2 g4 | f4 a6 | a4 g2 c'4 | b4 g6 | g2 f2 e6 | d8 z2",
      viola: 'c10 | B8 z2 | z10 | z10 | z10 | z10 | z10 | z10',
      clarinet: 'z10 | z10 | z10 | z6 c4 | z10 | z6 e4 | z10 | z4 A2 d4',
      celesta: "z10 | z4 g2 b4 | z10 | z6 c'4 | z10 | z6 e'4 | z10 | z4 a2 d'4",
      lute: '~G . . 2 . . . . . 2 . | . . 1 . . . . 2 . 3 | . . 2 . . . . . 2 . | . . 2 . . . . 1 . 2 | . . 3 . . . . . 3 . | . . 3 . . . . 2 . 3 | . . 2 . . . . . 3 . | . . 1 . . . . 1 . 2',
      bass: 'A,10 | B,4 G,6 | E4 F2 E4 | D4 F6 | C4 B,2 A,4 | G,4 E,6 | C10 | B,4 A,6',
      tune: 'cello',
    },
    // She climbs once more, and this time the ground doesn't sink: she goes down there herself. She sings her own song in even steps, and
    // the whisper sings it with her, until she goes on alone.
    {
      loud: 'mf ff',
      slowing: true,
      chords:
        'G7/B . . G7/D . | C | Fmaj7 . . Em . | Cm | Eb . . Ab Eb/G | . . . Cm7 . | . Gm/Bb Ab . Ab/C | . Fm/Ab . . . | Bb . Gm . Ab | . . . Eb/G . | . . Cm/Eb . . | . Am7b5 . . .',
      viola:
        'G2 B2 d2 f4 | e4 d2 c4 | A2 c2 e2 g4- | g8 z2 | _E2 G2 _B2 c2 _B2- | _B4 G2 _E2 G2 | _B2 d2 c4 _A2- | _A2 F2 _A2 c2 _e2 | d6 _B2 c2 | d2 _e2 f2 _e4- | _e2 _B2 c2 _e2 g2- | g8 a2',
      flute:
        "z10 | z10 | z10 | z10 | _e2 g2 _b2 c'2 _b2- | _b4 g2 _e2 g2 | _b2 d'2 c'4 _a2- | _a2 f2 _a2 c'2 _e'2 | d'6 z4 | z10 | z10 | z10",
      cello:
        'd6 B4 | c4 d2 e4 | c6 G4 | _e8 z2 | G6 _A2 _e2- | _e2 _B4 _B4- | _B2 G2 _e6- | _e2 c8 | f4 _B4 _A2- | _A6 _B4- | _B4 _e6- | _e6 c4',
      lute: `~G, ${limp} | . . 1 . 2 . . . 3 . | . . 1 . . . . . 23 .${' | .'.repeat(9)}`,
      harp: `~G, . | . | . | ${bright} | . . 2 . 3 . 4 . . . | 2 3 4 . 3 . . . 2 . | 3 . 4 . . . 2 . 3 . | 4 . . . 2 . 3 . 4 . | . . 2 . . . 3 . . . | 2 . . . 3 . . . 2 . | . . 4 . . . 2 . . . | . . . . 2 . 3 . 4 .`,
      bass: 'B,6 D4 | C10 | F,6 E,4 | C10 | _E,6 _A,2 G,2- | G,6 C4- | C2 _B,2 _A,4 C2- | C2 _A,8 | _B,4 G,4 _A,2- | _A,6 G,4- | G,4 _E,6- | _E,2 A,4 C4',
      tune: 'viola',
    },
    // From there the street goes home. It still limps; she doesn't. Before her door she hums the whisper to herself, and its last note
    // turns her round.
    {
      loud: 'ff p',
      chords: 'B7/D# . . B7/A . | Em . . Em/G . | F/A . . Dm . | Em | Am/C | G/B | Am | B7',
      viola: 'b10- | b2 g2 e2 B4 | c2 B2 A2 F4 | E8 z2 | {^d}e4 f2 e4 | d8 z2 | e2 f2 e6 | ^d8 z2',
      flute: '^f6 ^d4 | z10 | z10 | z10 | z10 | z10 | z10 | z10',
      cello: 'A6 B4 | B6 G4 | F6 A4 | G8 z2 | z10 | z10 | z10 | z10',
      lute: `~G, . | ${limp} | . . 1 . . . . . 12 . | . . 2 . 4 . . 3 . 2 | . . 12 . . . . . 3 . | . . 1 . 3 . . . 23 . | . . 12 . . . . . 3 . | . . 1 . 3 . . . 4 .`,
      harp: `~C, . . 4 6 8 . . . 6 . | . | . | . | . | . | . | .`,
      bass: '^D6 A,4 | E,6 G,4 | A,6 D,4 | E,8 B,2 | C10 | B,10 | A,10 | B,8 z2',
      tune: 'viola',
    },
  ],
};

export default play(score);
