import { play } from '../score/play';
import type { Score } from '../score/score';

// Something with claws is behind you. Seven eighths to the bar: she runs in twos, and in the three at the end it gains on her.
// The tune knocks three times on one note and jumps, each time from higher up, while the bass goes down under it step by step.
// Where she breaks off to listen, it knocks and jumps all the same, low, in the cello. That is no echo.

const knocks = ".e .e .e .f g3 | .f .f .f .g c'3 | b a g2 .e2 z | .d2 .f2 z3";
const away =
  ".g .g .g .a b3 | .g .g .g .b d'3 | c' b a g a2 .c' | .b2 .g2 e3 | .a .a .a .b c'3 | d' c' b a g2 .e | a g f e d2 .f | .g2 .e2 z3";
const further =
  ".c .e .a .b c'3 | d' c' b a g2 .b | .c' .c' .c' .d' e'3 | d'4 .f2 z | .b2 .g2 e3 | a3 .f2 .a2 | a g f e f2 .d | .e2 z5";
const nearer =
  ".g .g .g .a b3 | .g .g .g .b d'3 | c' b a g a2 z | .a .a .a .b c'3 | .c' .c' .c' .d' e'3 | .d' .d' .d' .e' f'3 | .e' .e' .e' .f' g'3 | d' e' d' c' b2 .g";

const run = '0 . 0 . 0 0 . | 0 . 0 . 0 . 3';
const tread = '0 . . . 0 . . | 0 . . . 0 0 .';
const steps = 'D . k . T . k | D . k . T k .';
const gallop = 'D k . k T . k | D k . k T k k';
const twos = '. 23 . 23 . . . | . 23 . 23 . 23 .';
const threes = '. 2 . 3 . 23 23 | . 2 . 3 . 23 .';

export const score: Score = {
  title: 'Interloper',
  key: 'Em',
  meter: '7/8',
  tempo: 148,
  room: 'field',
  bow: 4,
  form: [
    // She has been running for a while.
    {
      loud: 'mf f',
      chords:
        'Em/G | F | Em | Dm | C | G/B | Am | Em/G | F | C/E | Dm | Em | Am/C | G/B | Am | Dm/F | Em/G | F | Dm | Em',
      fiddle: `${knocks} | ${away} | ${further}`,
      viola:
        'z7 | z7 | z7 | z4 .A .A .A | z7 | z7 | z7 | z7 | F4 A3 | G4 E3 | F4 A3 | B4 z3 | A4 E3 | G4 D3 | E4 A3 | A4 F3 | G4 B3 | c4 A3 | F4 A3 | .G2 z5',
      mandolin: `~ ${twos} | ${twos} | ${threes} | ${threes} | ${twos} | ${twos} | ${threes} | ${threes} | ${twos} | . 23 . 23 . 23 23 | . . . . . . .`,
      bass: `~ ${`${run} | `.repeat(4)}${`${tread} | `.repeat(2)}${`${run} | `.repeat(3)}0 . 0 . 0 0 0 | 0 . . . . . .`,
      drum: `~ ${`${steps} | `.repeat(6)}${`${gallop} | `.repeat(3)}D k . k T k k | D . . . . . .`,
      tune: 'fiddle',
    },
    // Listen.
    {
      loud: 'mf f',
      chords: 'Em | Em/G | F | Em',
      cello: 'z7 | .E .E .E .F G3 | .F .F .F .G c3 | B A G2 .E2 z',
      drum: '~ . . . . . k . | . . . . . . . | . . . . . . . | . . . . . k k',
    },
    // Open ground, and a light at the other end of it: the same knocks, but one to a breath, almost a song. Then the light blinks.
    {
      loud: 'mp mf',
      bow: 14,
      chords: 'A | A/C# | D | D/F# | G | Em/G | A | A/C# | F/C | C | Dm | Am/C | G/B | Am | F/A | G',
      viola:
        'E4 E3 | E4 ^F3 | A6 ^F | A2 B2 d3 | B4 G3 | E2 G2 B3 | ^c4 e3 | ^c6 z | f4 c3 | e2 d2 c3 | A4 F3 | E6 z | G2 A2 B3 | c4 A3 | c2 d2 e3 | d4 z3',
      cello:
        'z7 | z7 | z4 .D .D .D | ^F4 z3 | z7 | z7 | z7 | z4 .E .E .E | F4 A3 | G4 E3 | z7 | z4 .E .E .E | D4 z3 | z4 .E .E .E | F4 z3 | .G .G .G .G .G .G .G',
      mandolin: '~G, 2 . . . 3 . . | . . 2 . . . .',
      bass: '~ 0 . . . 0 . . | 0 . . . 3 . .',
      drum: '~ D . . . k . . | . . . . k . .',
      tune: 'viola',
    },
    // Two bars behind her, one, and then in the same step; it cuts her second phrase short by a bar. She gets higher than before, and
    // there the ground is gone.
    {
      loud: 'mf f',
      chords: 'Em/G | F | Em | Dm | G/B | G7 | Am | F | Am/E | Dm7 | Cadd9 | G/B | Am | F#m7b5 | Fmaj7 | Em',
      fiddle: `${knocks} | ${nearer} | c'3 .b2 .a2 | e'7 | .e' .e' .e' .d' c'3 | .g2 .e2 z3`,
      cello:
        'z7 | z7 | .E .E .E .F G3 | .F .F .F .G c3 | B A G2 .E2 z | .D2 .F2 z3 | z4 .E .E .E | .F .F .F .G A3 | .A .A .A .B c3 | .c .c .c .d f3 | .d .d .d .e g3 | b2 g2 d2 .B | .e .e .e .d c3 | z7 | A4 F3 | G4 z3',
      mandolin: `~ ${twos} | ${twos} | ${threes} | ${threes} | ${twos} | ${threes} | . 23 . 23 . 23 23 | . . . . . . . | . . . . . . . | . . . . . 23 .`,
      bass: `~ ${`${tread} | `.repeat(2)}${`${run} | `.repeat(4)}0 . 0 . 0 0 0 | . . . . . . . | . . . . . . . | 0 . 0 . 0 . .`,
      drum: `~ ${`${steps} | `.repeat(3)}${`${gallop} | `.repeat(3)}D k . k T k k | . . . . . . . | . . . . . . . | D . k . T k k`,
      tune: 'fiddle',
    },
    // It is above her.
    {
      loud: 'f',
      chords: 'Am/C | Dm | G/B | Am | F/A | C/G | Dm/F | Em',
      cello:
        ".a .a .a .b c'3 | .a .a .a .c' d'3 | d' c' b a b2 .g | .a2 .e2 z3 | c'3 .b2 .a2 | .g .g .g .a c'3 | a g f e d2 .f | .e2 z5",
      fiddle: 'E D C B, A,2 .C | F E D C A,2 .D | G,4 z3 | C2 D2 E3 | F4 C3 | E4 C3 | A,4 z3 | z7',
      mandolin: `~G, ${twos} | ${threes} | ${twos} | . 23 . 23 . 23 23 | . . . . . . .`,
      bass: `~ ${`${run} | `.repeat(3)}0 . 0 . 0 0 0 | 0 . . . . . .`,
      drum: `~ ${`${gallop} | `.repeat(3)}D k . k T k k | D . . . . . .`,
      tune: 'cello',
    },
    // It has gone by. No: it has gone round.
    {
      loud: 'p mf',
      chords: 'Em | Em/G | F/A | F | Am/C | Em/B | F/A | Dm',
      viola: 'B4 G3 | B6 z | c4 A3 | F6 z | E2 A2 c3 | B4 z3 | c2 A2 f3 | d4 z3',
      cello: 'z7 | z4 .E .E .E | z7 | z4 .F .F .F | z7 | z2 .E .E .E .E .E | z2 .F .F .F .F .F | .D .D .D .D .D .D .D',
      mandolin: '~ . | . | . | . | . 2 . 3 . . . | . 2 . 3 . . . | . 23 . 23 . 23 . | . 23 . 23 . 23 23',
      bass: '~ . | . | . | . | 0 . . . 0 . . | 0 . . . 0 . . | 0 . 0 . 0 . . | 0 . 0 . 0 0 0',
      drum: '~ . | . . . . . . k | . | . . . . . k k | D . . . k . . | D . . . k . k | D . k . T . k | D k . k T k k',
      tune: 'viola',
    },
  ],
};

export default play(score);
