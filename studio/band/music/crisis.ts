import { bars, lower, onTheRimToo } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The way to the scaffold. The ground goes down by half steps, and whoever walks on it lifts her head by a step in every bar, for as
// long as she can: first low, then an octave higher. There the song has a B flat just before its end, a step that one didn't see.
// The crowd has a chant, three against four, and no tune.

const ground = 'Am | E7/G# | C/G | D/F# | F | Am/E | Dm/F E7 | Am';
const song = "A3 e e2 d c | B6 E2 | c3 g a2 g e | d6 A2 | f3 a c'4 | a2 e2 c4 | d4 B2 ^G2 | A6 e2";
const climb = "a6 e2 | b4 ^g2 e2 | c'4 b a g2 | d'6 a2";
const fall = "f'4 e' d' c'2 | a3 c' e'4 | d'2 _b2 ^g4 | a6 z2";
const summit = "c'4 g2 c'2 | e'8 | f'8- | f'4 d'2 _b2";
const home = "c3 d e4 | g6 e2 | a4 g2 e2 | d5 B G2 | c3 d e2 g2 | a5 b c'2 | c'2 b a g4 | e4 c2 e2";
const homeAloud = "f3 g a4 | c'6 a2 | b2 c'2 d'4 | e'6 c'2 | a2 g f3 d2 | g4 e2 c2 | d3 e f2 B2 | c8";
const crowd =
  'A3 B c4 | e6 B2 | g4 e2 c2 | A4 d4 | c3 d e4 | g4 e2 c2 | d2 f2 _b4 | _b4 f4 | f4 c4 | e6 c2 | d4 B4 | c2 d2 e2 z2';
const steps = 'D . . k T . . . | D . . k T . k .';
const pushed = 'D . . . D . k . | D . k . T . . .';
const still = '. . . . . . . .';
const echo = `${still} | . . . 1 . 2 . . | ${still} | . . . 1 . 2 . . | ${still} | . . . . . 1 2 . | ${still} | . . . . 2 . . .`;
const sparse = '0 . . . 2 . . .';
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
      lute: `~E, 0 . . . 1 . . . | 0 . 1 . . . . . & ~E ${echo}`,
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
      lute: '~B, 0 . 1 2 . . . . | 0 . . . 2 . 1 .',
      bass: `~ ${trudge} | ${tread}`,
      drum: '~ D . . . T . . . | D . . k T . . .',
      tune: 'viola',
    },
    // The crowd has seen her.
    {
      loud: 'mf ff',
      chords: 'Am/C | F/A | Dm/F | G',
      trumpet: 'e3 ;e3 ;g2 | f3 ;f5 | d3 ;d3 ;f2 | d3 ;d3 z2',
      oboe: 'c3 ;c3 ;c2 | c3 ;c5 | A3 ;A3 ;A2 | B3 ;B3 z2',
      tenor: 'E3 ;E3 ;E2 | F3 ;F5 | D3 ;D3 ;D2 | D3 ;D3 z2',
      horn: 'A,3 ;A,3 ;G,2 | A,3 ;A,5 | A,3 ;A,3 ;A,2 | G,3 ;G,3 z2',
      fiddle: 'z8 | z8 | z8 | z6 G2',
      bass: '~ 0 . . 0 . . 0 .',
      drum: `~ ${stamping}`,
      tune: 'trumpet',
    },
    // She sings home ("Thunderbird") in front of all of them. They shout wherever she holds a note, and then less.
    {
      loud: 'mf f',
      bow: 8,
      chords: 'Am | Em/G | F C/E | G/B | Am/C | F | F Em/G | Am',
      fiddle: home,
      trumpet: 'z4 A2 ;A2 | z4 B2 ;G2 | z8 | z2 B,3 ;B,3 | z8 | z3 A3 ;A2 | z8 | z8',
      tenor: 'z4 E2 ;C2 | z4 E2 ;B,2 | z8 | z2 D3 ;D3 | z8 | z3 F3 ;C2 | z8 | z8',
      lute: '~B, 0 . 1 . . . 2 . | 0 . . 2 . . . .',
      bass: `~ ${tread}`,
      drum: '~ D . . . T . . . | D . . . T . k .',
      tune: 'fiddle',
    },
    // They join in, and for one bar it is home. Then it gets away from them.
    {
      loud: 'ff mf',
      bow: 8,
      slowing: true,
      chords: 'Dm/F | F | G G7 | C | Dm/F | C/G | G7 | Am',
      fiddle: homeAloud,
      trumpet: 'D3 E F4 | A8 | G4 G2 B2 | c6 G2 | F2 E D5 | E8 | F8 | E8',
      tenor: 'A,8 | F8 | D4 F4 | E8 | A,8 | C8 | B,8 | A,8',
      lute: `~B, ${sparse} | 0 . 1 . 2 . . . | ${sparse} | 0 1 2 3 . . . . | ${sparse} | ${sparse} | ${sparse} | 0 . . . . . . .`,
      bass: `~ ${tread}`,
      drum: `~ ${steps} | ${steps} | D . . . T . . . | D . . . T . . . | D . . . . . . . | D . . . . . . .`,
      tune: 'fiddle',
    },
    // For a while she hears none of it, only her heart, and far off how home begins.
    {
      loud: 'mf',
      pace: 0.9,
      bow: 24,
      chords: 'Am | Am | F/A | F/A | F/A | Bb | Bb | A7',
      horn: 'z8 | z8 | z8 | C3 D F4 | z8 | z8 | D3 F _B4 | A6 z2',
      viola: 'z8 | E8 | F8- | F8- | F8 | F8- | F8 | G8',
      clarinet: 'z8 | z8 | C8- | C8- | C8 | D8- | D8 | ^C8',
      cello: 'z8 | z8 | A8- | A8- | A8 | _B8- | _B8 | A8',
      harp: '~A, 1 1 . . . . . .',
      bass: '~ 0 0 . . . . . .',
      drum: onTheRimToo('~ D D . . . . . .'),
      tune: 'horn',
    },
    // In all that crowd there is one who doesn't shout. He sings her climb where a B flat is a step like any other, and the ground comes
    // up to meet him.
    {
      loud: 'mp f',
      pace: 0.9,
      bow: 16,
      chords: 'Dm/F | A7/G | F/A | G/B | Bb/D | Dm/F | Eb/G A7 | Dm E7',
      oboe: 'd6 A2 | e4 ^c2 A2 | f4 e d c2 | g6 d2 | _b8- | _b2 a4 f2 | g2 _e2 ^c4 | d4 B2 ^G2',
      clarinet: 'D8 | ^C8 | C8 | B,8 | F8- | F8 | _E4 E4 | F4 E4',
      cello: 'F8 | G8 | A8 | B8 | d8 | F8 | G4 A4 | D4 E4',
      bass: '~ 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . 0 . . .',
      harp: '~G, . . 2 . 3 . . . | . . 2 . 3 . . . | . . 2 . 3 . 4 . | . . 2 3 4 . 3 .',
      drum: '~ D k . . . . . .',
      tune: 'oboe',
    },
    // She walks now, and nobody needs to push.
    {
      loud: 'mf f',
      bow: 8,
      chords: ground.replace(/Am$/, 'F . . E7'),
      fiddle: `${bars(song, 0, 3)} | d5 c d e | f3 a c'2 d' c' | a3 e c4 | d4 B2 ^G2 | A4 c2 B2`,
      clarinet: 'C4 E4 | D2 E2 D2 B,2 | E4 C4 | D4 ^F2 D2 | C4 A,4 | C4 E4 | A,4 D4 | C6 D2',
      bass: `~ ${trudge} | ${tread}`,
      lute: `~B, 0 . . . 1 . 2 . | ${sparse}`,
      drum: '~ D . . . k . . . | D . . . T . . k',
      tune: 'fiddle',
    },
    // Then they sing home for her, in minor until they remember how it goes, while she is still at her song. The trumpet
    // that shouted at her takes her side, and the B flat, over which everybody stumbled, stands wide open.
    {
      loud: 'f ff',
      bow: 8,
      slowing: true,
      chords: 'Am | E7/G# | C/G | D/F# | C/G | C/E | Bb/D | Bb',
      fiddle: `${climb} | ${summit}`,
      cello: 'A8 | ^G8 | G8 | ^F8 | G8 | E8 | D8 | _B8',
      trumpet: `${'z8 | '.repeat(4)}${lower(summit)}`,
      alto: lower(bars(crowd, 0, 8)),
      horn: `${'z8 | '.repeat(4)}${lower(bars(crowd, 4, 8))}`,
      bass: `~ ${trudge} | ${tread}`,
      lute: `~B, ${`${sparse} | `.repeat(6)}0 . 2 . . . . . | ${sparse}`,
      drum: `~ ${steps} | ${steps} | ${steps} | D . . . . . . . | D . . . . . k k`,
      tune: 'fiddle',
    },
    {
      loud: 'ff f',
      bow: 8,
      chords: 'F/A | Am/E | Bb/F E7 | Am',
      fiddle: "c'4 a2 f2 | a4 c'2 e'2 | d'2 _b2 ^g4 | a6 z2",
      trumpet: 'c4 A2 F2 | A4 c2 e2 | d2 _B2 ^G4 | A6 z2',
      cello: 'A8 | E8 | F4 E4 | A6 z2',
      alto: lower(bars(crowd, 8)),
      horn: lower(bars(crowd, 8)),
      bass: `~ ${trudge} | ${tread}`,
      lute: `~B, ${sparse} | ${sparse} | ${sparse} | 0 . 1 2 3 . . .`,
      drum: `~ ${steps}`,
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
