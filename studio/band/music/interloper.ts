import { bars, lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Something with claws is behind you. Seven eighths to the bar: she runs in twos, and in the three at the end it gains on her.
// The tune knocks three times on one note and jumps, each time from higher up, while the bass goes down under it step by step.
// Where she breaks off to listen, it knocks and jumps all the same, low, in the cello. That is no echo: it learns her tune.

const running =
  ".e .e .e .f g3 | a2 c'2 a3 | b a g2 .b2 z | d2 f3 d .f | .g .g .g .a b3 | b2 d'2 b3 | c' b a2 .e2 z | g2 b3 g .a";
const higher = ".a .a .a .b c'3 | e'3 d' c' b a | d'2 a2 f2 .a | c'4 e2 .a | b3 d'2 .b2 | c'2 b a e3";
const sinking = 'Em/G | F | Em | Dm | C | G/B | Am | Em/G';
const turning = 'F | Am/C | Dm/F | Am/E | Em7/D | Am/C | F | Em';

const run = '0 . 0 . 0 0 . | 0 . 0 . 0 . 3';
const tread = '0 . . . 0 . . | 0 . . . 0 0 .';
const steps = 'D . k . T . k | D . k . T k .';
const gallop = 'D k . k T . k | D k . k T k k';
const twos = '. 2 . 3 . . . | . 2 . 3 . 2 .';
const threes = '. 2 . 3 . 2 . | . 2 . . . 3 .';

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
      loud: 'mp f',
      chords: `${sinking} | ${turning}`,
      fiddle: `${running} | ${higher} | a g f2 g2 f | e6 z`,
      viola: 'z7 | z7 | z7 | z7 | z7 | z7 | z7 | z7 | z7 | z7 | z7 | z7 | G5 D2 | E4 c3 | A4 c3 | B6 z',
      mandolin: `~ ${twos} | ${twos} | ${threes} | ${threes} | ${twos} | ${twos} | ${threes} | . 23 . 23 . 23 23 | . 23 . . . . .`,
      bass: `~ ${`${tread} | `.repeat(4)}${`${run} | `.repeat(3)}0 . 0 . 0 0 0 | 0 . . . 0 . .`,
      drum: `~ ${`${steps} | `.repeat(4)}${`${gallop} | `.repeat(3)}D k . k T k k | D . . . . . .`,
      tune: 'fiddle',
    },
    // Listen. (The viola is with it, an octave higher: alone, so low a voice would hardly reach anybody on a phone.)
    {
      loud: 'ff',
      chords: 'Em | Em/G | F | Em',
      cello: 'z7 | .E .E .E .F G3 | A2 c2 A3 | G F E5',
      viola: 'z7 | .E .E .E .F G3 | A2 c2 A3 | z4 B3',
      bass: 'z7 | z7 | F,7 | z7',
      drum: '~ . . . . . k . | D D D . D . . | D . D . D . . | . . . . . k k',
      horn: 'z7 | .E, .E, .E, .F, G,3 | A,2 C2 A,3 | G, F, E,5',
      tune: 'cello',
    },
    // She sets off again from lower down. Two bars behind her, then one. She gets higher than before, and there the ground is
    // gone.
    {
      loud: 'mf f',
      chords: 'Em/G | F | C/E | Dm | G/B | Am | F/A | G | Am/C | Dm/F | C/G | A7',
      fiddle:
        ".B .B .B .c e3 | a2 c'2 a3 | g2 c' b a2 .g | f4 a2 .d' | d' .d' .d'2 .b3 | c'2 e'2 c'3 | c' b a2 f2 .a | b4 d'3 | .c' .c' .c' .d' e'3 | d'2 c' a f'3 | e'4 c'2 .g | ^c'7",
      cello:
        'z7 | z7 | .E .E .E .F G3 | A2 c2 A3 | G4 z3 | .A .A .A .B c3 | c2 A2 F3 | .G .G .G .A B3 | A2 c2 e3 | .d .d .d .e f3 | e2 g2 e3 | ^c7',
      mandolin: `~ ${twos} | ${twos} | ${threes} | ${threes} | ${twos} | . 23 . 23 . 23 23 | . . . . . . .`,
      bass: `~ ${`${tread} | `.repeat(2)}${`${run} | `.repeat(3)}0 . 0 . 0 0 0 | 0 . . . . . .`,
      drum: `~ ${`${steps} | `.repeat(2)}${`${gallop} | `.repeat(3)}D k . k T k k | D . . . . . .`,
      tune: 'fiddle',
    },
    // It is above her, and has her tune. It knows the way home too.
    {
      loud: 'f',
      chords: turning,
      cello: `${higher} | a g f2 g2 f | e6 z`,
      fiddle: 'F E D C A,2 .C | A,4 C3 | F E D C A,2 .D | E4 C3 | D C B, A, G,2 .B, | C4 E3 | C4 A,3 | B,6 z',
      mandolin: `~G, ${twos} | ${threes} | ${twos} | . 23 . 23 . 23 23 | . . . . . . .`,
      bass: `~ ${tread} | ${run} | ${tread} | 0 . 0 . 0 0 0 | 0 . . . . . .`,
      drum: `~ ${`${gallop} | `.repeat(3)}D k . k T k k | D . . . . . .`,
      tune: 'cello',
    },
    // Nothing behind her. Only her own steps, and in the end there is one too many.
    {
      loud: 'mf',
      chords: 'Em | Em | F/E | Em',
      viola: 'B7- | B4 G3 | c4 A3 | B6 z',
      bass: `~ ${'0 . 0 . 0 . . | '.repeat(3)}0 . 0 . 0 . 0`,
      drum: `~ ${'D . k . k . . | '.repeat(3)}D . k . k . T`,
      tune: 'viola',
    },
    // Open ground, and a light at the other end of it: almost a song, and for eight bars nothing is behind her. Then the light blinks.
    {
      loud: 'mf',
      bow: 14,
      chords: 'A | A/C# | D | D/F# | G | Em/G | A | A | F/C | C | Dm | Am/C | G/B | Am | F/A | G',
      viola:
        'E4 A3 | ^c5 B2 | A2 ^F5 | A2 B2 d3 | B7 | G4 B2 d | e3 d2 ^c2 | A6 z | f4 c3 | e3 d2 c2 | A5 F2 | E3 ;E2 F2 | G2 A2 B3 | c4 A3 | c2 d e f3 | d5 B2',
      cello:
        'z7 | z7 | z7 | z7 | z7 | z7 | z7 | z4 .E .E .E | F4 A3 | G4 E3 | z7 | z4 .E .E .E | D4 z3 | z4 .E .E .E | F4 z3 | .G .G .G .G .G .G .G',
      mandolin:
        '~G, 2 . . . 3 . . | . . 2 . . . . | 2 . . . 3 . . | . . 2 . 3 . . | 2 . 3 . . . . | . . 2 . . . 3 | 2 . . . 3 . . | .',
      bass: `~ ${'0 . . . 0 . . | 0 . . . 3 . . | '.repeat(4)}${'0 . . . . . . | '.repeat(4)}0 . . . 0 . . | 0 . . . 0 . . | 0 . 0 . 0 . . | 0 . 0 . 0 0 .`,
      drum: `~ ${'D . . . k . . | . . . . k . . | '.repeat(4)}. | . . . . . k . | . | . . . . . k k | D . . . k . . | D . . . k . k | D . k . T . . | D . k . T k k`,
      tune: 'viola',
    },
    // It sets off before she does, with her own tune, and now she is the echo.
    {
      loud: 'mf',
      chords: 'Em/G | F | Em | Dm',
      cello: bars(running, 0, 4),
      fiddle: 'z7 | z4 .f .f .f | e4 z3 | z4 .d .d .f',
      mandolin: `~ ${threes} | ${threes}`,
      bass: `~ ${tread} | ${tread}`,
      drum: `~ ${steps} | ${steps}`,
      tune: 'cello',
    },
    // She takes it out of its mouth, and this time runs all the way up. Somebody is beside her, and sings it with her.
    {
      loud: 'mf f',
      chords: `C | G/B | Am | Em/G | ${turning}`,
      fiddle: `${bars(running, 4)} | ${higher} | a2 b c' d'3 | e'6 z`,
      viola: `${'z7 | '.repeat(4)}${lower(`${higher} | a2 b c' d'3 | e'6 z`)}`,
      cello: 'E4 z3 | z7 | z4 .C .C .C | B,4 z3 | z7 | z7 | z7 | z7 | z7 | z7 | F4 A3 | G6 z',
      mandolin: `~ ${twos} | ${twos} | ${threes} | ${threes} | ${twos} | . 23 . 23 . 23 23 | . 23 . . . . .`,
      bass: `~ ${tread} | ${`${run} | `.repeat(3)}${tread} | 0 . 0 . 0 0 0 | 0 . . . 0 . .`,
      drum: `~ ${`${gallop} | `.repeat(4)}${steps} | D k . k T k k | D . . . . . .`,
      tune: 'fiddle',
    },
    // It has gone by. No: it has gone round.
    {
      loud: 'mf',
      chords: 'Em | Em/G | F/A | F | Am/C | Em/B | F/A | Dm',
      viola: 'B4 G3 | B6 z | c3 A2 F2 | A6 z | E2 A2 c3 | B5 G2 | c2 A2 f3 | d4 c z2',
      cello: 'z7 | z4 .E .E .E | z7 | z4 .F .F .F | z7 | .E .E .E .F G3 | z7 | .D .D .D .E F z2',
      mandolin: '~ . | . | . | . | . 2 . 3 . . . | . 2 . 3 . . . | . 23 . 23 . 23 . | . 23 . 23 . . .',
      bass: '~ 0 . . . . . . | . | 0 . . . . . . | . | 0 . . . 0 . . | 0 . . . 0 . . | 0 . 0 . 0 . . | 0 . 0 . 0 . .',
      drum: '~ . | . . . . . . k | . | . . . . . k k | D . . . k . . | D . . . k . k | D . k . T . k | D k . k T . .',
      tune: 'viola',
    },
  ],
};

export default play(score);
