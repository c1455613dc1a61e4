import { bars, lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The way to the scaffold. The ground goes down by half steps, and whoever walks on it lifts her head by a step in every bar, for as
// long as she can: first low, then an octave higher. There the song has a B flat just before its end, a step that one didn't see.
// The crowd has a chant, three against four, and no tune.

const ground = 'Am | E7/G# | C/G | D/F# | F | Am/E | Dm/F E7 | Am';
const song = "A3 e e2 d c | B6 E2 | c3 g a2 g e | d6 A2 | f3 a c'4 | a2 e2 c4 | d4 B2 ^G2 | A6 e2";
const climb = "a6 e2 | b4 ^g2 e2 | c'4 b a g2 | d'6 a2";
const fall = "f'4 e' d' c'2 | a4 c'2 e'2 | d'2 _b2 ^g4 | a6 z2";
const home = "c3 d e4 | g6 e2 | a4 g2 e2 | d5 B G2 | c3 d e2 g2 | a5 b c'2 | c'2 b a g4 | e4 c2 e2";
const homeAloud = "f3 g a4 | c'4 a4 | b4 g2 b2 | c'8 | a2 g f3 d2 | g4 e2 c2 | d3 e f2 B2 | c8";
const crowd =
  'A3 B c4 | e6 B2 | g4 e2 c2 | A4 d4 | c3 d e4 | g4 e2 c2 | d2 f2 _b4 | _b4 f4 | f4 c4 | e6 c2 | d4 B4 | c2 d2 e2 z2';
const steps = 'D . . k T . . . | D . . k T . k .';
const pushed = 'D . . . D . k . | D . k . T . . .';
const tread = '0 . . . 0 . . . | 0 . . . 0 . 0 .';
const trudge = '0 . . 0 . . 0 . | 0 . . . 0 . . .';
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
      loud: 'f',
      chords: ground,
      cello: song,
      lute: '~E, 0 . . . 1 . . . | 0 . 1 . 2 . 1 .',
      bass: `~ ${tread}`,
      drum: `~ ${steps} | ${pushed}`,
      tune: 'cello',
    },
    {
      loud: 'mf f',
      bow: 8,
      chords: ground.replace('Dm/F', 'Bb/F'),
      viola: lower(`${climb} | ${fall}`),
      cello: 'e4 d2 c2 | d4 B4 | e8 | A2 d2 ^f2 d2 | c4 A4 | e4 c4 | d4 B4 | c4 e2 z2',
      lute: '~B, 0 . 1 2 . . 1 . | 0 . 1 . 2 . 1 .',
      bass: `~ ${trudge} | ${tread}`,
      drum: `~ ${steps}`,
      tune: 'viola',
    },
    // The crowd has seen her.
    {
      loud: 'mf ff',
      chords: 'Am/C | F/A | Dm/F | G',
      trumpet: 'e3 ;e3 ;g2 | f3 ;f3 ;e2 | d3 ;d3 ;f2 | d3 ;d3 z2',
      oboe: 'c3 ;c3 ;c2 | c3 ;c3 ;c2 | A3 ;A3 ;A2 | B3 ;B3 z2',
      tenor: 'E3 ;E3 ;E2 | F3 ;F3 ;C2 | D3 ;D3 ;D2 | D3 ;D3 z2',
      horn: 'A,3 ;A,3 ;G,2 | A,3 ;A,3 ;A,2 | A,3 ;A,3 ;A,2 | G,3 ;G,3 z2',
      fiddle: 'z8 | z8 | z8 | z6 G2',
      bass: '~ 0 . . 0 . . 0 .',
      drum: `~ ${stamping}`,
      tune: 'trumpet',
    },
    // She sings home ("Thunderbird") in front of all of them. They shout wherever she holds a note, and then less. Halfway they join in.
    {
      loud: 'mf f',
      bow: 8,
      chords: 'Am | Em/G | F C/E | G/B | Am/C | F | F Em/G | Am | Dm/F | F | Em/G | Am/C | Dm/F | C/G | G7 | Am',
      fiddle: `${home} | ${homeAloud}`,
      trumpet: `z4 A2 ;A2 | z4 B2 ;G2 | z8 | z2 B,3 ;B,3 | z8 | z3 A3 ;A2 | z8 | z8 | D3 E F4 | A8 | G4 E2 G2 | A3 ;A3 ;G2 | F2 E D5 | E8 | F8 | E3 ;E3 ;E2`,
      tenor: `z4 E2 ;C2 | z4 E2 ;B,2 | z8 | z2 D3 ;D3 | z8 | z3 F3 ;C2 | z8 | z8 | A,8 | F4 C4 | B,8 | E3 ;E3 ;E2 | A,8 | C8 | B,8 | A,3 ;A,3 ;A,2`,
      lute: `~B, ${'0 1 2 . . 1 2 . | 0 1 2 . . . . . | '.repeat(4)}${'0 . 12 . . . 3 . | 0 1 2 . . . . . | '.repeat(3)}0 . 12 . . . 3 . | 0 1 2 . 3 . . .`,
      bass: `~ ${tread}`,
      drum: `~ ${'D . . . T . . . | D . . . T . k . | '.repeat(4)}${steps} | ${steps} | ${steps} | ${steps}`,
      tune: 'fiddle',
    },
    // For a moment she hears none of it, only her heart.
    {
      loud: 'mp mf',
      pace: 0.9,
      bow: 16,
      chords: 'F/A | Em/G | F | C/E | Dm | Am/C | Bm7b5/D | E7',
      clarinet: 'c4 f4 | e6 B2 | c4 a4 | g6 e2 | f4 a2 f2 | e4 c2 A2 | f4 d2 B2 | ^G4 B4',
      viola: 'C8 | B,8 | A,4 C4 | C8 | A,8 | A,8 | A,4 B,4 | B,8',
      harp: '~G, . . 2 . 3 . 4 . | . . 2 3 4 . 3 .',
      bass: '~ 0 0 . . . . . .',
      drum: '~ D D . . . . . . & ~ k k . . . . . .',
      tune: 'clarinet',
    },
    // In all that crowd there is one who doesn't shout. For the first time the ground comes up, and goes with the tune.
    {
      loud: 'mp f',
      pace: 0.9,
      bow: 16,
      chords: 'Am/C | E7/D | C/E | D/F# | F/A | Am/C | Bb/D E7 | Am',
      oboe: `${lower(climb)} | ${lower(bars(fall, 0, 3))} | A6 E2`,
      cello: 'C8 | D8 | E8 | ^F8 | A8 | c4 A4 | D4 E4 | A,8',
      clarinet: 'C8 | D8 | E8 | ^F8 | z8 | z8 | z8 | z8',
      alto: 'z8 | z8 | z8 | z8 | A8 | E8 | F4 D4 | C8',
      bass: 'C,8 | D,8 | E,8 | ^F,8 | A,8 | C8 | D4 E4 | A,8',
      harp: '~G, . . 2 . 3 . . . | . . 2 . 3 . . . | . . 2 . 3 . 4 . | . . 2 3 4 . 3 .',
      drum: '~ D k . . . . . .',
      tune: 'oboe',
    },
    // She walks now, and nobody needs to push. Then they sing home for her, in minor until they remember how it goes, while she is still
    // at her song. The B flat, over which everybody stumbled, stands wide open.
    {
      loud: 'mf ff',
      bow: 8,
      chords: `${ground.replace(/Am$/, 'F')} | Am | E7/G# | C/G | D/F# | C/G | C/E | Bb/D | Bb | F/A | Am/E | Bb/F E7 | Am`,
      fiddle: `${bars(song, 0, 4)} | f3 a c'2 d' c' | a3 e c4 | d4 B2 ^G2 | A6 c2 | ${climb} | c'4 g2 c'2 | e'8 | f'8- | f'4 d'2 _b2 | c'4 a2 f2 | a4 c'2 e'2 | d'2 _b2 ^g4 | a6 z2`,
      clarinet: `C4 E4 | D2 E2 D2 B,2 | E4 C4 | D4 ^F2 D2 | C4 A,4 | C4 E4 | A,4 D4 | C6 z2${' | z8'.repeat(12)}`,
      cello: `${'z8 | '.repeat(8)}A,8 | ^G,8 | G,8 | ^F,8 | G,8 | E,8 | D,8 | _B,8 | A,8 | E,8 | F,4 E,4 | A,6 z2`,
      trumpet: `${'z8 | '.repeat(8)}${lower(crowd)}`,
      alto: `${'z8 | '.repeat(8)}${lower(crowd)}`,
      horn: `${'z8 | '.repeat(8)}${lower(crowd)}`,
      bass: `~ ${trudge} | ${tread} | ${trudge} | ${tread}`,
      lute: `~B, ${'0 . 1 . . . 12 . | 0 . . . 12 . . . | '.repeat(4)}${'0 . . . 2 . . . | '.repeat(6)}0 . 2 . . . . . | ${'0 . . . 2 . . . | '.repeat(4)}0 . 1 2 3 . . .`,
      drum: `~ ${`${steps} | `.repeat(7)}D . . . . . . . | D . . . . . k k | ${steps} | ${steps}`,
      tune: 'fiddle',
    },
    // There are more of them round the corner, and these are in a hurry. By now the B flat is theirs too.
    {
      loud: 'f',
      chords: 'Am/C | Bb/D | Dm/F | G E7',
      trumpet: '.e3 .e3 g2 | .f3 .f3 d2 | .d2 .d2 f4 | .d2 .B2 z4',
      oboe: '.c3 .c3 e2 | .d3 .d3 d2 | .A2 .A2 A4 | .B2 .G2 z4',
      tenor: '.E3 .E3 C2 | .F3 .F3 F2 | .D2 .D2 D4 | .D2 .D2 z4',
      horn: '.A,3 .A,3 G,2 | ._B,3 ._B,3 _B,2 | .A,2 .A,2 A,4 | .G,2 .G,2 z4',
      viola: 'z8 | z8 | z8 | z4 B2 ^G2',
      cello: 'z8 | z8 | z8 | z4 B2 ^G2',
      bass: '~ 0 . . 0 . . 0 .',
      drum: `~ ${stamping} | D . . D . . k . | D . . D . . k k`,
      tune: 'trumpet',
    },
  ],
};

export default play(score);
