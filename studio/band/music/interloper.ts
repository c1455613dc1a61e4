import { bars } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Something with claws is behind you. Seven eighths to the bar: she runs in twos, and in the three at the end it gains on her.
// The tune knocks three times on one note and jumps, each time from higher up, while the bass goes down under it step by step.
// Where she breaks off to listen, it knocks and jumps all the same, low down. That is no echo: it learns her tune.

const running = ".g .g .g .a b3 | d'2 b2 g3 | c' b a2 .e2 z | e g b3 g .a";
const higher =
  ".a .a .a .b c'3 | e'3 d' c' b a | d'2 a2 f2 .a | c'4 e2 .a | b3 d'2 .b2 | c'2 b a e3 | a g f2 d3 | e6 z";
const sinking = 'Em/G | F | Em | Dm';
const onwards = 'Em | G/B | Am | Em/G';
const turning = 'F | Am/C | Dm/F | Am/E | Em7/D | Am/C | F | Em';

const run = '0 . 0 . 0 0 . | 0 . 0 . 0 . 1';
const tread = '0 . . . 0 . . | 0 . . . 0 0 .';
const steps = 'D . k . T . k | D . k . T k .';
const gallop = 'D k . k T . k | D k . k T k k';
const twos = '. 2 . 3 . . . | . 2 . 3 . 2 .';
const threes = '. 2 . 3 . 2 . | . 2 . . . 3 .';
const lantern = '~G, 1 . 2 . 3 . . | . . 2 . 3 . .';

export const score: Score = {
  title: 'Interloper',
  key: 'Em',
  meter: '7/8',
  tempo: 148,
  room: 'field',
  bow: 4,
  form: [
    // She has been running for a while, and knows the way home.
    {
      loud: 'f',
      chords: sinking,
      fiddle: '.E .E .E .F G3 | A2 c2 A3 | B A G2 .B2 z | D2 F A d2 .f',
      mandolin: '~G, . 1 . 2 . . . | . 1 . 2 . 1 . | . 1 . 2 . . . | . 12 . . . . .',
      bass: `~ ${tread}`,
      drum: `~ ${steps}`,
      tune: 'fiddle',
    },
    // Now she is out of the trees, and can stretch her legs.
    {
      loud: 'mf f',
      chords: `${onwards} | ${turning}`,
      fiddle: `${running} | ${higher}`,
      viola: `${'z7 | '.repeat(8)}G5 D2 | E4 c3 | c4 A3 | G6 z`,
      mandolin: `~ ${threes} | ${threes} | ${twos} | ${twos} | ${threes} | . 23 . 23 . 23 23 | . 23 . 23 . . .`,
      bass: `~ ${`${tread} | `.repeat(2)}${`${run} | `.repeat(3)}0 . 0 . 0 0 0 | 0 . 0 . 0 . .`,
      drum: `~ ${`${steps} | `.repeat(2)}${`${gallop} | `.repeat(3)}D k . k T k k | D . k . T . .`,
      tune: 'fiddle',
    },
    // Listen. (The viola is with it, an octave higher: alone, so low a voice would hardly reach anybody on a phone.)
    {
      loud: 'ff',
      chords: 'Em | Em/G | F | Em',
      cello: 'z7 | .E .E .E .F G3 | A2 c2 A3 | G F E5',
      viola: 'z7 | .E .E .E .F G3 | A2 c2 A3 | z4 B3',
      horn: 'z4 .E, .E, .E, | .E, .E, .E, .F, G,3 | A,2 C2 A,3 | G, F, E,5',
      bass: 'z7 | z7 | F,7 | z7',
      drum: '~ . . k . . . . | D D D . D . . | D . D . D . . | . . . . . k k',
      tune: 'cello',
    },
    // She sets off again from lower down. Two bars behind her, then one. She gets higher than before, and there the ground is
    // gone.
    {
      loud: 'mf f',
      chords: 'Em/G | F | C/E | Dm | G/B | Am | F/A | G | Am/C | Dm/F | C/G | E7',
      fiddle:
        ".B .B .B .c e3 | a2 c'2 f3 | g2 c' b a2 .g | f4 a2 .d' | d' .d' .d'2 .b3 | c'2 e'2 a3 | c' b a2 f2 .a | b4 d'2 .b | .c' .c' .c' .d' e'3 | d'2 c' a f'3 | e'4 c'2 .g | d'7",
      viola: `${'z7 | '.repeat(11)}e7`,
      cello:
        "z7 | z7 | .e .e .e .f g3 | a2 c'2 a3 | g4 z3 | .a .a .a .b c'3 | f2 a2 c'3 | .g .g .g .a b3 | a2 e'2 c'3 | .a .a .a .c' d'3 | c'2 e'2 g3 | ^g7",
      mandolin: `~ . | . | . | . | ${threes} | ${threes} | ${twos} | . 23 . 23 . 23 23 | .`,
      bass: `~ ${`${tread} | `.repeat(2)}${`${run} | `.repeat(3)}0 . 0 . 0 0 0 | 0 . . . . . .`,
      drum: `~ ${`${steps} | `.repeat(2)}${`${gallop} | `.repeat(3)}D k . k T k k | D . . . . . .`,
      tune: 'fiddle',
    },
    // It is above her, and has her tune. It knows the way home too.
    {
      loud: 'f',
      chords: turning,
      cello: higher,
      fiddle:
        'F E F D A,2 .C | A,4 E3 | F E D C A,2 .D | A, C E D C3 | D2 B, A, G,2 .D | E4 C3 | C4 A,3 | B, D E G B2 z',
      mandolin: `~c ${'12 . . . 12 . . | 12 . . . 12 . 3 | '.repeat(3)}12 . 12 . 12 . . | .`,
      bass: `~ ${tread} | ${run} | ${tread} | 0 . 0 . 0 0 0 | 0 . . . . . .`,
      drum: `~ ${'D . D . T . . | D . D . T . k | '.repeat(3)}D . D . T k k | D . . . . . .`,
      tune: 'cello',
    },
    // On tiptoe. Her own tune at a walk, hardly above a breath; and where it waits, something else is breathing.
    {
      loud: 'mp',
      bow: 14,
      chords: 'Em | Dm | Am/C | Em/B | Em/G | F | Dm/F | Em',
      flute: "e2 e2 e3 | f5 g2 | a4 c'3 | b6 z | b2 b2 b3 | c'4 a3 | a2 f2 d3 | e6 z",
      horn: 'z7 | z7 | z7 | z4 E, E, E, | z7 | z7 | z7 | z4 E, E, E,',
      lute: '~G, . . 1 . 3 . . | . . 2 . 3 . .',
      bass: '~ 0 . . . 0 . .',
      drum: '~ D . k . k . .',
      tune: 'flute',
    },
    // Open ground, and a light at the other end of it: almost a song, and for eight bars nothing is behind her. Then the
    // light blinks.
    {
      loud: 'mp mf',
      bow: 14,
      chords: 'A | A/C# | D | D/F# | G | Em/G | A | A | F/C | C | Dm | Am/C | G/B | Am | F/A | G',
      viola:
        'E4 A3 | ^c5 B2 | A2 ^F5 | A2 B2 d3 | B5 A2 | G4 B2 d | e3 d2 ^c2 | A6 z | f4 c3 | e3 d2 c2 | A5 F2 | E3 ;C2 E2 | G2 A2 B3 | c4 A3 | c2 d e f3 | d5 B2',
      horn: 'z7 | z7 | z7 | z7 | z7 | z7 | z7 | z4 .E, .E, .E, | F,4 A,3 | G,5 E,2 | z7 | z4 .E, .E, .E, | D,4 z3 | z4 .E, .E, .E, | F,4 z3 | .G, .G, .G, .G, .G, .G, .G,',
      lute: lantern,
      bass: `~ ${'0 . . . 0 . . | 0 . . . 1 . . | '.repeat(4)}${'0 . . . . . . | '.repeat(4)}0 . . . 0 . . | 0 . . . 0 . . | 0 . 0 . 0 . . | 0 . 0 . 0 0 .`,
      drum: `~ ${'D . . . k . . | . . . . k . . | '.repeat(4)}. | . . . . . k . | . | . . . . . k k | D . . . k . . | D . . . k . k | D . k . T . . | D . k . T k k`,
      tune: 'viola',
    },
    // It sets off before she does, with her own tune, and now she is the echo.
    {
      loud: 'mf f',
      chords: sinking,
      cello: ".e .e .e .f g3 | a2 c'2 a3 | b a g2 .b2 z | d4 a3",
      fiddle: 'z7 | z4 .f .f .f | g2 e2 z3 | z2 F A d2 .f',
      mandolin: `~ ${threes} | ${threes}`,
      bass: `~ ${tread} | ${tread}`,
      drum: `~ ${steps} | ${steps}`,
      tune: 'cello',
    },
    // She takes it out of its mouth, and this time runs all the way up. Somebody is beside her, with the song
    // from the open ground.
    {
      loud: 'f ff',
      chords: `${onwards} | ${turning}`,
      fiddle: `${running} | ${bars(higher, 0, 4)} | b3 d'2 g'2 | e'4 c'3 | a2 b c' d'3 | e'6 z`,
      viola: `${'z7 | '.repeat(4)}f4 A3 | c e4 d c | A5 F2 | A4 C3 | G2 A2 B3 | c4 e3 | c2 d e f3 | g6 z`,
      horn: 'z7 | z7 | z7 | z4 .E, .E, .E, | F,4 z3 | z7 | z7 | z4 .E, .E, .E, | z7 | z7 | z7 | .E, .E, .E, .F, G,2 z',
      cello: `${'z7 | '.repeat(8)}E7 | E7 | F4 A3 | .E .E .E .F G2 z`,
      mandolin: `~ ${`${twos} | `.repeat(5)}. 2 . 3 . 2 3 | . 23 . . . . .`,
      bass: `~ ${tread} | ${`${run} | `.repeat(4)}0 . 0 . 0 0 0 | 0 . . . 0 . .`,
      drum: `~ ${`${gallop} | `.repeat(5)}D k . k T k k | D D D k D . .`,
      tune: 'fiddle',
    },
    // It has gone by. And there is the light, close at hand.
    {
      loud: 'mp',
      bow: 14,
      chords: 'A | A/C# | D | D/F# | Em/G | Am | Dm/F | F/A',
      flute: "e4 a3 | ^c'5 b2 | a2 ^f5 | a2 b2 d'3 | b2 b2 b3 | c'6 z | a2 a2 d'3 | c'6 z",
      horn: 'z7 | z7 | z7 | z7 | z7 | z4 E, E, E, | z7 | z4 F, F, F,',
      lute: lantern,
      bass: '~ 0 . . . . . .',
      drum: `~ ${'. | '.repeat(4)}. . . . k . . | . . . . k . . | . . . . k . . | . . . . k . k`,
      tune: 'flute',
    },
    // No: it has gone round.
    {
      loud: 'mp f',
      chords: 'Am/C | Em/B | F/A | Dm',
      viola: 'E2 A2 c3 | B5 G2 | c2 A2 f3 | d4 c z2',
      horn: 'z7 | .E, .E, .E, .F, G,3 | z7 | .D, .D, .D, .E, F, z2',
      mandolin: '~ . 2 . 3 . . . | . 2 . 3 . . . | . 23 . 23 . 23 . | . 23 . 23 . . .',
      bass: '~ 0 . . . 0 . . | 0 . . . 0 . . | 0 . 0 . 0 . . | 0 . 0 . 0 . .',
      drum: '~ D . . . k . . | D . . . k . k | D . k . T . k | D k . k T . .',
      tune: 'viola',
    },
  ],
};

export default play(score);
