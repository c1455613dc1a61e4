import { play } from '../score/play';
import type { Score } from '../score/score';

// The way to the scaffold. A march with the first steps of home ("Thunderbird") in its feet, and every now and then a foot is missing,
// for she is being pushed. The crowd has one chant, three against four, and no tune. Then she has home itself, in front of all of
// them, and sings it to its last note; and there they have no chant left, for they know it too. The way goes on all the same.

const march =
  "A3 B .c2 .A2 | z2 .A2 c B A2 | d3 e .f2 .d2 | z2 .d2 f e d2 | e3 f .g2 .e2 | z2 .a2 c' b a2 | a2 g f5 | d3 B G2 z2 | c2 d2 e2 g2 | a2 c'4 a2 | d'2 c' b3 g2 | e'6 z2";
const chant = '.e3 .e3 g2 | .f3 .f3 e2 | .d3 .d3 f2';
const way = 'Am | Am/C | Dm | Dm/F | Em/G | Am | F | G | C/E | F/A | G/B';
const steps = 'D . k D . k T . | D . . k T . k .';
const pushed = 'D . . . D . k . | D . k . T . . . | D . . . D . k . | D . k D . k T .';
const bow = '0 . 0 0 . 0 0 . | 0 . 0 . . 0 0 . | 0 . 0 0 . 0 0 . | 0 . 0 . 0 . . .';
const tread = '0 . . . 0 . . . | 0 . . . 0 . 0 . | 0 . . . 0 . . . | 0 . 0 . 0 . 0 .';
const stamping = 'D . . D . . k . | D . . D . . k k';

export const score: Score = {
  title: 'Crisis',
  key: 'Am',
  meter: '4/4',
  tempo: 126,
  room: 'cellar',
  bow: 4,
  form: [
    // Each time she is pushed the tune begins again a step higher. From its highest one she sees over their heads, as far as home, and
    // there the ground gives way.
    {
      loud: 'mf',
      chords: `${way} | F#m7b5 | F | Em | Dm | Em`,
      cello: `${march} | c'5 a f2 | .g2 .e2 z2 .B2 | z2 .f2 .e2 .d2 | .e2 .B2 E2 B2`,
      viola: `${'z8 | '.repeat(8)}G,4 C4 | C4 F4 | D4 G4 | A6 z2 | A4 F4 | z8 | z8 | z8`,
      bass: `~ ${bow} | ${bow} | ${tread} | ${bow}`,
      drum: `~ ${steps} | ${steps} | ${steps} | ${steps} | ${pushed} | ${steps} | ${steps}`,
      tune: 'cello',
    },
    // The crowd has seen her.
    {
      loud: 'mf f',
      chords: 'Am/C | F/A | Dm/F | G',
      trumpet: `${chant} | .d3 ;.d3 B2`,
      tenor: '.E3 .E3 C2 | .F3 .F3 C2 | .D3 .D3 A,2 | .B,3 .B,3 D2',
      bass: '~ 0 . . 0 . . 0 .',
      drum: `~ ${stamping}`,
      tune: 'trumpet',
    },
    // She lifts her head. They shout against it; then one of them sings along, then all of them, and it is sung to the end. What they
    // have come for begins again only when the last note is over.
    {
      loud: 'mf f',
      bow: 8,
      chords:
        'C/E | C | F C/E | G | Am | F | F G/B | C | Dm/F | F/A | G/B | C | Dm | C/G | G7 | C | C/E | Am/C | Dm/F | Em/G',
      fiddle: `c3 d e4 | g6 e2 | a4 g2 e2 | d5 B G2 | c3 d e2 g2 | a5 b c'2 | c'2 b a g4 | e4 c2 e2 | f3 g a4 | c'4 a4 | b4 g2 b2 | c'8 | a2 g f3 d2 | g4 e2 c2 | d3 e f2 B2 | c8- | c6 z2 | z8 | z8 | z8`,
      trumpet: `${'z8 | '.repeat(8)}f3 g a4 | c'4 a4 | b4 g2 b2 | c'8 | a2 g f3 d2 | g4 e2 c2 | d3 e f2 B2 | c8- | c6 z2 | z8 | z8 | z4 .B2 .B2`,
      tenor:
        '.E3 .E3 G2 | .E3 .E3 C2 | z8 | .D3 .D3 z2 | z8 | z8 | z8 | z8 | F3 G A4 | A6 F2 | G4 E2 D2 | G6 E2 | F4 D2 F2 | E4 G2 E2 | D3 C B,2 D2 | E8 | z8 | .E3 .E3 C2 | .D3 .D3 F2 | .E3 .E3 B,2',
      viola: `${'z8 | '.repeat(8)}D4 F4 | F6 C2 | D4 G4 | G6 E2 | F4 A4 | G4 E4 | F4 D4 | E8 | C8 | z8 | z8 | z8`,
      bass: `~ ${tread} | ${tread} | ${tread} | ${tread} | 0 . . . . . . . | 0 . . 0 . . 0 . | 0 . . 0 . . 0 . | 0 . . 0 . . 0 .`,
      drum: `~ ${steps} | ${steps} | ${pushed} | ${steps} | ${steps} | ${pushed} | D k . . . . . . | D . . D . . k . | D . . D . . k . | D . . D . . k .`,
      tune: 'fiddle',
    },
    // Everything goes far away. One hears one's own blood, and the march at the pace of a breath, over a bass that stands. Then home, in
    // the dark key, as far as she gets.
    {
      loud: 'mp mf',
      bow: 16,
      chords: 'Am | Am | F/A | F/A | Dm/A | Dm/A | G/B | G | Am/C | Am | F/A | Em/G | F | Dm | G/B | G7/F',
      cello:
        'A6 B2 | c8 | c5 d e2 | f6 z2 | a4 f4 | e4 d4 | B2 d2 g4- | g2 d2 B2 G2 | A3 B c4 | e4 c4 | f2 e c5 | B3 G3 B2 | A3 B c4 | f5 e d2 | d2 g4 f2 | B6 z2',
      harmonium: `~C, ${'0 | '.repeat(4)}${'02 | '.repeat(4)}${'02 | . | '.repeat(3)}02 | .`,
      viola: `${'z8 | '.repeat(8)}E,8 | A,8 | F,8 | G,8 | C,8 | F,8 | G,8 | D,4 F,4`,
      drum: '~ D k . . . . . .',
      tune: 'cello',
    },
    // And on: she walks now, and nobody needs to push. This time the march gets to its end.
    {
      loud: 'mf f',
      chords: `${way} | C/E | Dm/F | Am/E | E7/G# | Am`,
      fiddle: `${march} | d'4 a2 f2 | e2 a2 c'4 | b4 ^g2 e2 | a6 z2`,
      cello: `${march} | d'4 a2 f2 | e2 a2 c'4 | b4 ^g2 e2 | a6 z2`,
      tenor: `${'z8 | '.repeat(8)}G4 E4 | F4 C4 | D4 G4 | G6 E2 | F4 D4 | E4 C4 | D4 B,4 | C6 z2`,
      bass: `~ ${bow} | ${tread} | ${bow} | 0 . 0 0 . 0 0 . | 0 . 0 0 . 0 0 . | 0 . 0 . 0 . 0 . | 0 . . . . . . .`,
      drum: `~ ${`${steps} | `.repeat(6)}D . k D . k T . | D . k D k k T k | D . . . D . . . | D . . . . . . .`,
      tune: 'fiddle',
    },
    // There are more of them round the corner.
    {
      loud: 'f mf',
      chords: 'Am/C | F/A | Dm/F | G',
      trumpet: `${chant} | .d3 .B2 z3`,
      bass: '~ 0 . . 0 . . 0 . | 0 . . 0 . . 0 . | 0 . . 0 . . 0 . | 0 . . 0 . . . .',
      drum: `~ ${stamping} | D . . D . . k . | D . . D . . . .`,
      tune: 'trumpet',
    },
  ],
};

export default play(score);
