import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The way to the scaffold. The ground goes down by half steps, always the same ones, whatever is sung above it; only once does it
// come up. On it a march, and every now and then a foot is missing, for she is being pushed. The crowd has one chant, three
// against four, and no tune. It never accompanies her: it shouts against her, and once it is won over it sings what she sings and
// nothing else. What she has is home ("Thunderbird"), in front of all of them, to its last note; but the ground under it isn't
// home's.

const ground = 'Am | E7/G# | C/G | D/F# | F | Am/E | Dm/F E7 | Am';
const march =
  'A3 e .c2 .A2 | z2 .B2 d c B2 | c3 g .e2 .c2 | z2 .d2 ^f e d2 | a6 f2 | c2 e2 A4 | d2 A2 B2 ^G2 | A4 z2 e2';
const lament = "a6 e2 | b4 ^g2 e2 | g6 e2 | a2 ^f4 d2 | f2 g2 a2 c'2 | c'4 e' d' c'2 | d'2 a2 ^g2 b2 | a6 z2";
const walking = 'A3 e c2 A2 | e2 B2 d c B2 | c3 g e2 c2 | a4 ^f e d2 | a6 f2 | c2 e2 A4 | d2 A2 B2 ^G2 | A4 z2 E2';
const homeAloud = "f3 g a4 | c'4 a4 | b4 g2 b2 | c'8 | a2 g f3 d2 | g4 e2 c2 | d3 e f2 B2 | c8";
const homeOnGround = 'A3 B c4 | e6 c2 | f4 e2 c2 | d4 A4';
const toItsEnd = 'f2 e c3 A2 | e4 c2 A2 | B3 c d2 ^G2 | A6 z2';
const chant = 'e3 ;e3 ;g2 | f3 ;f3 ;e2 | d3 ;d3 ;f2';
const steps = 'D . k D . k T . | D . . k T . k .';
const pushed = 'D . . . D . k . | D . k . T . . .';
const tread = '0 . . . 0 . . . | 0 . . . 0 . 0 .';
const trudge = '0 . 0 0 . 0 0 . | 0 . 0 . . 0 0 .';
const strum = '. . 2 . . . 3 . | . . 23 . . . . . | . . 2 . . . 3 . | . . 23 . . . 2 .';
const sparse = '. . 23 . . . . . | . . 2 . . . 3 . | . . 23 . . . . . | . . . . 2 . 3 .';
const stamping = 'D . . D . . k . | D . . D . . k k';

export const score: Score = {
  title: 'Crisis',
  key: 'Am',
  meter: '4/4',
  tempo: 120,
  room: 'field',
  bow: 4,
  form: [
    {
      loud: 'mf',
      chords: `${ground} | ${ground}`,
      cello: `${march} | ${lament}`,
      bass: `~ ${tread} | ${tread} | ${trudge} | ${tread}`,
      lute: `~C, ${'. . 2 . . . . . | '.repeat(4)}${strum} | ${sparse}`,
      drum: `~ ${steps} | ${pushed} | ${steps} | ${steps}`,
      tune: 'cello',
    },
    // The crowd has seen her.
    {
      loud: 'mf ff',
      chords: 'Am/C | F/A | Dm/F | G',
      trumpet: `${chant} | d3 ;d3 ;B2`,
      oboe: 'A3 ;A3 ;c2 | A3 ;A3 ;c2 | A3 ;A3 ;d2 | G3 ;G3 ;G2',
      horn: 'C3 ;C3 ;E2 | C3 ;C3 ;A,2 | A,3 ;A,3 ;D2 | G,3 ;G,3 ;B,2',
      tenor: 'E3 ;E3 ;C2 | F3 ;F3 ;C2 | D3 ;D3 ;A,2 | B,3 ;B,3 ;D2',
      bass: '~ 0 . . 0 . . 0 .',
      drum: `~ ${stamping}`,
      tune: 'trumpet',
    },
    // She lifts her head. They shout wherever she holds a note, and then less. Halfway they take it up, high and low, and it is
    // sung to the end.
    {
      loud: 'mf f',
      bow: 8,
      chords: 'Am | Em/G | F C/E | G/B | Am/C | F | F Em/G | Am | Dm | F/A | Em/G | Am/C | Dm/F | C/G | G7 | Am',
      fiddle: `c3 d e4 | g6 e2 | a4 g2 e2 | d5 B G2 | c3 d e2 g2 | a5 b c'2 | c'2 b a g4 | e4 c2 e2 | ${homeAloud}`,
      trumpet: `${'z8 | '.repeat(8)}${lower(homeAloud)}`,
      tenor: `z4 E2 ;C2 | z4 E2 ;B,2 | z8 | z2 D3 ;D3 | z8 | z3 F3 ;C2 | z8 | z8 | ${lower(lower(homeAloud))}`,
      lute: `~C, ${'. | '.repeat(4)}${strum} | ${sparse} | ${sparse}`,
      bass: `~ ${tread} | ${tread} | ${tread} | ${tread}`,
      drum: `~ ${steps} | ${steps} | ${pushed} | ${steps} | ${steps} | ${pushed}`,
      tune: 'fiddle',
    },
    // Her last note is still there when the ground turns dark under it. Then they remember what they have come for.
    {
      loud: 'f mf',
      chords: 'F/A | Am/C | Dm/F | Em/G',
      trumpet: 'z8 | e3 ;e3 ;c2 | d3 ;d3 ;f2 | e2 ;e2 ;e2 z2',
      fiddle: 'c8- | c6 z2 | z8 | z8',
      tenor: 'z8 | E3 ;E3 ;C2 | D3 ;D3 ;F2 | E2 ;E2 ;E2 z2',
      bass: '~ 0 . . 0 . . 0 .',
      drum: `~ D k . . . . . . | ${stamping} | D . . D . . k .`,
      tune: 'trumpet',
    },
    // For a moment she hears none of it, only her heart. The ground goes down like stairs, and two steps up again.
    {
      loud: 'mf',
      pace: 0.9,
      chords: 'F/A | Em/G | F | C/E | Dm | Am/C | Bm7b5/D | E7',
      lute: '~C . . 2 . 3 . 4 . | . . 2 . . . 3 .',
      harmonium: '~C 12',
      bass: '~ 0 0 . . . . . .',
      drum: '~ D k . . . . . .',
    },
    // In all that crowd there is one who doesn't shout. She hums, and for the first time the ground comes up, by longer and
    // longer strides.
    {
      loud: 'mf f',
      pace: 0.9,
      bow: 16,
      chords: 'Am/C | E7/D | C/E | D/F# | F/A | Am/C | E7 | Am',
      alto: lower(lament),
      cello: 'C,8 | D,8 | E,8 | ^F,8 | A,8 | C8 | E8 | A6 z2',
      bass: 'C,8 | D,8 | E,8 | ^F,8 | A,8 | C8 | E8 | A8',
      lute: '~C, . . 2 . 3 . . . | . . 2 . . . 3 . | . . 2 . 3 . 4 . | . . 2 . . . 3 .',
      drum: '~ D k . . . . . .',
      tune: 'alto',
    },
    // And on: she walks now, and nobody needs to push. The feet that were missing are there, and once the ground gives way. Then
    // she has home once more, to its end, on their own ground; and the one who hummed sings it with her, aloud, until she can
    // leave that voice below her. At her highest note even the drummer forgets his steps.
    {
      loud: 'mf ff',
      chords: `${ground.replace(/Am$/, 'F')} | ${ground.replace('C/G', 'Csus4/G C/G')}`,
      fiddle: `${walking} | ${homeOnGround} | a2 b c'3 a2 | e'4 c'2 a2 | b3 c' d'2 ^g2 | a6 z2`,
      alto: `${'z8 | '.repeat(8)}${homeOnGround} | ${toItsEnd}`,
      cello: `${'z8 | '.repeat(8)}A,8 | ^G,8 | G,8 | ^F,8 | F,8 | E,8 | D,4 E,4 | A,6 z2`,
      bass: `~ ${trudge} | ${tread} | ${trudge} | ${tread}`,
      lute: `~C, ${strum} | ${strum} | ${'. . 2 . . . . . | '.repeat(7)}.`,
      drum: `~ ${`${steps} | `.repeat(6)}D . . . . . . . | D . . . . . . . | ${steps}`,
      tune: 'fiddle',
    },
    // There are more of them round the corner, and these are in a hurry.
    {
      loud: 'f',
      chords: 'Am/C | F/A | Dm/F | G',
      trumpet: '.e3 .e3 g2 | .f3 .f3 e2 | .d2 .d2 f4 | .d2 .B2 z4',
      oboe: '.A3 .A3 c2 | .A3 .A3 c2 | .A2 .A2 d4 | .G2 .G2 z4',
      horn: '.C3 .C3 E2 | .C3 .C3 A,2 | .A,2 .A,2 D4 | .G,2 .G,2 z4',
      tenor: '.E3 .E3 C2 | .F3 .F3 C2 | .D2 .D2 A,4 | .B,2 .B,2 z4',
      cello: 'z8 | z8 | z8 | z4 D2 E2',
      bass: '~ 0 . . 0 . . 0 .',
      drum: `~ ${stamping} | D . . D . . k . | D . . D . . k k`,
      tune: 'trumpet',
    },
  ],
};

export default play(score);
