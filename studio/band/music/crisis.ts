import { play } from '../score/play';
import type { Score } from '../score/score';

// The way to the scaffold. A march with the first steps of home ("Thunderbird") in its feet, and every other bar a foot is missing,
// for she is being pushed. The crowd has one chant, three against four, and no tune. In the end she has home itself, in front of all of
// them, and they stop shouting. One note is wanting when she gets there.

const march =
  "A3 B .c2 .A2 | z2 .A2 c B A2 | d3 e .f2 .d2 | z2 .d2 f e d z | e3 f .g2 .e2 | z e a2 c'2 b a | a3 g f2 c2 | d2 B2 G2 z2 | c3 d e2 g2 | a4 c'2 a2 | d'3 c' b2 g2 | e'6 z2 | z2 .c'2 .a2 .f2 | .g2 .e2 z2 .B2 | d3 e f2 a2 | g3 f d2 z2 | B2 d2 g3 f | e2 c2 A2 z2 | z2 .f2 .e2 .d2 | .e2 .B2 E4";
const steps = '~ D . k D . k T . | D . . k T . k .';
const bow = '~ 0 . 0 0 . 0 0 . | 0 . 0 . . 0 0 . | 0 . 0 0 . 0 0 . | 0 . 0 . 0 . . .';
const stamping = '~ D . . D . . k . | D . . D . . k k';

export const score: Score = {
  title: 'Crisis',
  key: 'Am',
  meter: '4/4',
  tempo: 126,
  room: 'cellar',
  bow: 4,
  form: [
    // They have been waiting.
    {
      loud: 'mf',
      chords: 'Am/C | F/A | Dm/F | G',
      trumpet: '.e3 .e3 g2 | .f3 .f3 e2 | .d3 .d3 f2 | .d3 ;.d3 B2',
      viola: '~E, 2 . . 2 . . 3 .',
      bass: '~ 0 . . 0 . . 0 .',
      drum: stamping,
    },
    // Each time she is pushed (the viola), the tune begins again a step higher. From its highest one she sees over their heads, as far
    // as home, and there the ground gives way.
    {
      loud: 'mp mf',
      chords:
        'Am | Am/C | Dm | Dm/F | Em/G | Am | F | G | C/E | F/A | G/B | F#m7b5 | F | Em | Dm | Dm/C | G/B | Am/C | Dm | Em',
      cello: march,
      viola:
        'z8 | .E2 z6 | z8 | .A2 z6 | z8 | .E2 z6 | z8 | z6 B,2 | G,4 C4 | C4 F4 | D4 G4 | A6 z2 | .A2 z6 | z4 .G2 z2 | F,4 A,4 | A,4 F,4 | D,4 G,4 | A,4 C2 E2 | .A2 z6 | z8',
      harmonium: `~C, ${'. | '.repeat(8)}12 | 12 | 12 | 12${' | .'.repeat(8)}`,
      bass: bow,
      drum: steps,
      tune: 'cello',
    },
    // The crowd has seen her.
    {
      loud: 'mf f',
      chords: 'C/E | Dm/F | G/B | Am',
      trumpet: '.g3 .g3 b2 | .a3 .a3 f2 | .g3 .g3 b2 | .a3 ;.a3 e2',
      tenor: '.E3 .E3 G2 | .D3 .D3 F2 | .D3 .D3 B,2 | .C3 .C3 E2',
      viola: '~E, 2 . . 2 . . 3 .',
      bass: '~ 0 . . 0 . . 0 .',
      drum: stamping,
    },
    // For eight bars there is a kitchen. Home is reached, and lasts half a bar: they call her name.
    {
      loud: 'p mp',
      pace: 0.9,
      bow: 16,
      chords: 'C/G | C/E | F C/E | G | Am | F | G7 | C/E Em',
      viola: "c3 d e4 | g4 e4 | a4 g2 e2 | d3 e d2 B2 | c3 d e4 | a3 b c'4 | f4 d2 B2 | c4 z4",
      trumpet: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 .B2 .B2',
      harmonium: '~C, 02 | 02 | 02 | 02 | 02 | 02 | 02 | 02 .',
      tune: 'viola',
      drum: '~ D k . . . . . . | D k . . . . . . | D k . . . . . . | D k . . . . . . | D k . . . . . . | D k . . . . . . | D k . . D k . . | D . k D . k D k',
    },
    // Her feet, alone; then over their voices, until there is no ground under them.
    {
      loud: 'mp f',
      chords: 'Am/C | F | Dm/F | Em/G | Dm | Em | Am | Dm | G | Am/C | F | Dm/F',
      viola:
        "a3 b .c'2 .a2 | z2 .a2 c' b a2 | f3 g .a2 .f2 | z2 .g2 b a g z | d3 e f2 a2 | g3 f e2 g2 | a3 g e2 c2 | f2 a2 ;d2 f2 | g3 a b2 g2 | a3 b c'2 a2 | c'4 a4 | f6 z2",
      tenor:
        'z8 | z8 | z8 | z8 | .D3 .D3 F2 | .E3 .E3 B,2 | .C3 .C3 A,2 | .D3 .D3 z2 | .D3 .D3 B,2 | .E3 .E3 C2 | .F3 .F3 C2 | D4 z4',
      bass: '~ 0 . . . 0 . . . | 0 . . . . . 0 . | 0 . . . 0 . . . | 0 . . . . . 0 . | 0 . 0 0 . 0 0 . | 0 . 0 0 . 0 0 . | 0 . 0 0 . 0 0 . | 0 . 0 0 . 0 0 . | 0 . 0 0 . 0 0 . | 0 . 0 0 0 0 0 0 | . | .',
      drum: `~ . | . | . | . | ${Array(3).fill(steps.slice(2)).join(' | ')} | . | .`,
      tune: 'viola',
    },
    // Everything goes far away. One hears one's own blood, and the march at the pace of a breath, over a bass that stands. Then home, in
    // the dark key, as far as she gets.
    {
      loud: 'p mp',
      bow: 16,
      chords: 'Am | Am | F/A | F/A | Dm/A | Dm/A | G/B | G | Am/C | Am | F/A | Em/G | F | Dm | G/B | G7/F',
      cello:
        'A6 B2 | c8 | c6 d2 | f6 z2 | f6 e2 | d4 A4 | d6 e2 | g4 d2 B2 | A3 B c4 | e4 c4 | f3 e c4 | B4 G2 B2 | A3 B c4 | f4 d4 | g3 f d4 | B4 z4',
      harmonium: `~C, 02${' | 02'.repeat(7)}${' | 02 | .'.repeat(4)}`,
      drum: '~ D k . . . . . .',
      tune: 'cello',
    },
    // She lifts her head. They shout against it for eight bars, and then somebody among them sings along.
    {
      loud: 'mf f',
      chords: 'C/E | C | F C/E | G | Am | F | Dm | G | C/E | F | C/G | G/B | Am | F/A | G | G7',
      trumpet:
        "c3 d e4 | g4 e4 | a4 g2 e2 | d3 e d2 z2 | c3 d e2 g2 | a4 f2 c2 | f3 g a2 f2 | d4 z2 G2 | c3 d e2 g2 | a4 a2 b2 | c'6 z2 | b3 a g2 d2 | e3 g a2 e2 | f3 e c2 z2 | d4 B4 | z4 .B2 .B2",
      tenor:
        '.E3 .E3 G2 | .E3 .E3 C2 | F4 E4 | .D3 .D3 z2 | .E3 .E3 C2 | .F3 .F3 C2 | .F3 .F3 D2 | .D3 z5 | z8 | z8 | z8 | z8 | E3 G A2 E2 | F3 E C2 z2 | D4 B,4 | z8',
      viola:
        'G,8 | C4 E4 | C4 E4 | G,4 B,4 | A,4 C2 E2 | C4 F4 | D4 F4 | B,4 D4 | G6 E2 | F4 C4 | E4 G4 | G4 D4 | C4 E4 | C4 A,4 | B,4 D4 | z8',
      bass: `~ ${Array(3).fill(bow.slice(2)).join(' | ')} | 0 . 0 0 . 0 0 . | 0 . 0 . 0 . 0 . | 0 . . . 0 . . . | .`,
      drum: `~ ${Array(7).fill(steps.slice(2)).join(' | ')} | D . . . D . . . | .`,
      tune: 'trumpet',
    },
  ],
};

export default play(score);
