import { bars, lower, onTheRimToo } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The way to the scaffold. The ground goes down by half steps, and whoever walks on it lifts her head by a step in every bar, for as
// long as she can: first low, then an octave higher. There the ground stops for a bar, and she sees an E flat that isn't on her way.
// The crowd has a chant, three against four.

const song = "d3 a a2 g f | e6 a2 | f3 c' d'2 c' a | g4 d'4- | d'3 c' _b2 a2 | f4 a4 | g4 e2 ^c2 | d6 z2";
const climb = 'd6 A2 | e4 ^c2 A2 | f4 e d c2 | g6 d2';
const home = '_B3 c d4 | f6 d2 | g4 f2 d2 | c5 A F2 | d3 c d2 f2 | g5 a _b2 | _b2 a g f4 | d4 _B2 d2';
const homeAloud = "_e3 f g4 | _b6 g2 | a2 _b2 c'4 | d'6 _b2 | g2 f _e3 c2 | f4 d2 _B2 | c3 d _e2 A2 | _B8";
const crowd =
  'D3 E F4 | A6 E2 | c4 A2 F2 | D4 G4 | F3 G A4 | c4 A2 F2 | G2 _B2 _e4 | _e6 _B2 | _B4 F4 | A6 F2 | G4 E4 | F2 G2 A2 z2';
const steps = 'D . . k T . . . | D . . k T . k .';
const pushed = 'D . . . D . k . | D . k . T . . .';
const still = '. . . . . . . .';
const echo = `${still} | . . . 1 . 2 . . | ${still} | . . . . . 1 . 2 | ${still} | . . . 1 . 2 . . | ${still} | . . 1 . 2 . 3 .`;
const walking = `~A, 0 . . . 1 . . . | 0 . 1 . . . . . & ~A ${echo}`;
const once = '0 . . . . . . .';
const sparse = '0 . . . 2 . . .';
const tread = '0 . . . 0 . . . | 0 . . . 0 . 0 .';
const trudge = '0 . . 0 . . 0 . | 0 . . . 0 . . .';
const stamping = 'D . . D . . k . | D . . D . . k k';

export const score: Score = {
  title: 'Crisis',
  key: 'Dm',
  meter: '4/4',
  tempo: 120,
  room: 'field',
  bow: 4,
  form: [
    {
      loud: 'f',
      chords: 'Dm | A7/C# | F/C | G/B | Bb | Dm/A | Gm/Bb A7 | Dm',
      cello: song,
      viola: `${'z8 | '.repeat(7)}z6 A2`,
      lute: walking,
      bass: `~ ${tread}`,
      drum: `~ ${steps} | ${pushed}`,
      tune: 'cello',
    },
    {
      loud: 'mf f',
      bow: 8,
      chords: 'Dm | A7/C# | F/C | G/B | Bb | Eb/Bb | A7 | Dm',
      viola: `${climb} | f4 g2 a2 | _b4 g2 _e2 | ^c6 e2 | d6 z2`,
      cello: 'a4 g2 f2 | g4 e4 | a8 | d2 g2 b2 g2 | f4 d4 | g8 | g4 e4 | f4 a2 f2',
      lute: `~E ${'0 . 1 2 . . . . | 0 . . . 2 . 1 . | '.repeat(2)}0 . 1 2 . . . . | ${once} | 0 . 1 . 2 . . . | 0 . . . 2 . 1 .`,
      bass: `~ ${trudge} | ${tread} | 0 . . 0 . . 0 . | ${once} | ${tread}`,
      drum: `~ ${'D . . . T . . . | D . . k T . . . | '.repeat(2)}D . . . T . . . | D . . . . . . . | D . . . T . . . | D . . k T . k .`,
      tune: 'viola',
    },
    // The crowd has seen her.
    {
      loud: 'mf ff',
      chords: 'Dm/F | Gm | Cm/Eb | D7',
      trumpet: 'A3 ;A3 ;c2 | _B3 ;G5 | G3 ;G3 ;c2 | c2 ;A2 ;A2 z2',
      alto: 'F3 ;F3 ;A2 | G3 ;D5 | _E3 ;_E3 ;G2 | ^F2 ;^F2 ;^F2 z2',
      tenor: 'A,3 ;A,3 ;C2 | _B,3 ;G,5 | G,3 ;G,3 ;C2 | C2 ;A,2 ;A,2 z2',
      horn: 'D3 ;D3 ;D2 | D3 ;_B,5 | C3 ;C3 ;C2 | D2 ;D2 ;D2 z2',
      fiddle: 'z8 | z8 | z8 | z6 A2',
      bass: '~ 0 . . 0 . . 0 . | 0 . . 0 . . . . | 0 . . 0 . . 0 . | 0 . 0 . 0 . . .',
      drum: `~ ${stamping} | D . . D . . k . | D . D . D . . .`,
      tune: 'trumpet',
    },
    // She sings home ("Thunderbird") in front of all of them. They shout wherever she holds a note, and then less.
    {
      loud: 'mf f',
      bow: 8,
      chords: 'Gm | Dm/F | Eb Bb/D | F/A | Gm/Bb | Eb | Eb Dm/F | Gm',
      fiddle: home,
      trumpet: 'z4 G2 ;G2 | z4 A2 ;F2 | z8 | z2 C3 ;C3 | z8 | z3 G3 ;G2 | z8 | z8',
      tenor: 'z4 D2 ;_B,2 | z4 D2 ;A,2 | z8 | z2 A,3 ;A,3 | z8 | z3 _E3 ;_B,2 | z8 | z8',
      lute: '~C 0 . 1 . . . 2 . | 0 . . 2 . . . .',
      bass: `~ ${tread}`,
      drum: '~ D . . . T . . . | D . . . T . k .',
      tune: 'fiddle',
    },
    // They join in, and for one bar it is home. Then it gets away from them.
    {
      loud: 'ff mf',
      bow: 8,
      slowing: true,
      chords: 'Cm/Eb | Eb | F F7 | Bb | Cm/Eb | Bb/F | F7 | Gm',
      fiddle: homeAloud,
      trumpet: 'C3 D _E4 | G8 | F4 F2 A2 | _B6 F2 | _E2 D C5 | D8 | _E8 | D8',
      tenor: 'G,8 | _E8 | C4 _E4 | D8 | G,8 | _B,8 | A,8 | G,8',
      lute: `~C ${sparse} | 0 . 1 . 2 . . . | ${sparse} | 0 1 2 3 . . . . | ${sparse} | ${sparse} | ${sparse} | 0 . . . . . . .`,
      bass: `~ ${tread}`,
      drum: `~ ${steps} | ${steps} | D . . . T . . . | D . . . T . . . | D . . . . . . . | D . . . . . . .`,
      tune: 'fiddle',
    },
    // For a while she hears none of it, only her heart, and far off how home ends.
    {
      loud: 'mp',
      pace: 0.9,
      bow: 16,
      chords: 'Dm | Dm | Bb/D | Gm/D | Eb | Eb | Eb6 | D7',
      horn: 'd2 c _B A4 | F6 A2 | _B4 d2 c2 | _B6 d2 | c2 _B _A G4 | G6 _B2 | c6 _B2 | A6 z2',
      viola: '~G, 12 | 12 | 12 | 12 | 12 | 12 | 12 | 24',
      harp: `~D ${'1 1 . . . . . . | '.repeat(7)}1 . . . . . . .`,
      bass: `~ ${'0 0 . . . . . . | '.repeat(7)}${once}`,
      drum: onTheRimToo(`~ ${'D D . . . . . . | '.repeat(7)}D . . . . . . .`),
      tune: 'horn',
    },
    // In all that crowd there is one who doesn't shout. He sings her climb where an E flat is a step like any other, and the ground comes
    // up to meet him.
    {
      loud: 'mp f',
      pace: 0.9,
      bow: 16,
      chords: 'Gm/Bb | D7/C | Bb/D | C/E | Eb/G | Gm/Bb | Cm D7 | Gm A7',
      oboe: 'G6 D2 | A4 ^F2 D2 | _B4 A G F2 | c6 G2 | _e8- | _e2 d4 G2 | c3 _B A2 ^F2 | G4 E2 ^C2',
      cello: '_B8 | c8 | d8 | e8 | g8 | _B8 | c4 d4 | G4 A4',
      bass: '~ 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . 0 . . .',
      harp: '~G, . . 2 . 3 . . . | . . 2 . 3 . . . | . . 2 . 3 . 4 . | . . 2 3 4 . 3 .',
      drum: '~ D k . . . . . .',
      tune: 'oboe',
    },
    // She walks again as at the beginning, but now the ground goes up by half steps, and she with it.
    {
      loud: 'mf f',
      chords: 'Dm | Eb | C/E | F | D7/F# | Gm | E7/G# | A7',
      cello: "d3 a a2 g f | g6 _b2 | g3 c' c'2 _b g | a6 c'2 | c'6 a2 | _b4 g2 _b2 | b4 d'4 | ^c'6 a2",
      lute: walking.replace('~A,', '~B,'),
      bass: `~ ${tread}`,
      drum: `~ ${steps} | ${pushed}`,
      tune: 'cello',
    },
    // Then they sing home for her, in minor until they remember how it goes, while she is still at her song. The trumpet
    // that shouted at her takes her side, and the E flat, over which she stumbled, stands wide open above all of them.
    {
      loud: 'f ff',
      bow: 8,
      slowing: true,
      chords: 'Dm | A7/C# | F/C | G/B | F/C | F/A | Eb/G | Eb',
      fiddle: `${climb} | a4 f2 g2 | c'6 d'2 | _e'8- | _e'4 _b2 g2`,
      trumpet: `${'z8 | '.repeat(4)}c4 c2 e2 | f4 a4 | _b8- | _b4 g2 _e2`,
      alto: bars(crowd, 0, 8),
      tenor: `${'z8 | '.repeat(4)}${lower(bars(crowd, 4, 8))}`,
      bass: `~ ${trudge} | ${tread}`,
      lute: `~C ${`${sparse} | `.repeat(6)}0 . 2 . . . . . | ${sparse}`,
      drum: `~ ${steps} | ${steps} | ${steps} | D . . . . . . . | D . . . . . k k`,
      tune: 'fiddle',
    },
    {
      loud: 'ff f',
      bow: 8,
      slowing: true,
      chords: 'Bb/D | Dm/A | Eb/Bb A7 | Dm',
      fiddle: 'f4 d2 _B2 | d4 f2 a2 | g2 _e2 ^c4 | d6 z2',
      trumpet: 'f4 d2 _B2 | d4 f2 a2 | g2 _e2 ^c4 | d6 z2',
      alto: bars(crowd, 8),
      tenor: lower(bars(crowd, 8)),
      bass: `~ ${trudge} | ${tread}`,
      lute: `~C ${sparse} | ${sparse} | ${sparse} | 0 . 1 2 3 . . .`,
      drum: `~ ${steps}`,
      tune: 'fiddle',
    },
    // Nobody shouts now. She sings home in major, as they do there. Towards its end it grows dark, and the last note never comes.
    {
      loud: 'mp',
      pace: 0.9,
      bow: 8,
      chords: 'D | D/F# | G D/F# | A/C# | Bm | G | Gm/Bb Dm | A7',
      fiddle: "d3 e ^f4 | a6 ^f2 | b4 a2 ^f2 | e5 ^c A2 | d4 ^f2 a2 | b5 ^c' d'2- | d'2 c' _b a4 | f2 e6",
      oboe: 'z8 | z8 | z8 | z8 | ^F8 | G8 | G4 F4 | ^C8',
      lute: '~A, 0 . 1 . 2 . 3 . | 0 . . 2 . . 3 .',
      bass: `~ ${once} | ${once} | 0 . . . 0 . . . | ${once}`,
      tune: 'fiddle',
    },
    // There are more of them round the corner, and these are in a hurry. By now the E flat is theirs too.
    {
      loud: 'f',
      chords: 'Dm/F | Eb/G | Gm/Bb | C A7',
      trumpet: '.A3 .A3 c2 | ._B3 ._B3 G2 | .G2 .G2 _B4 | .G2 .E2 z4',
      alto: '.F3 .F3 A2 | .G3 .G3 _E2 | .D2 .D2 G4 | .E2 .C2 z4',
      tenor: '.A,3 .A,3 C2 | ._B,3 ._B,3 G,2 | .G,2 .G,2 _B,4 | .G,2 .E,2 z4',
      horn: '.D3 .D3 F2 | ._E3 ._E3 _B,2 | ._B,2 ._B,2 D4 | .C2 .C2 z4',
      viola: 'z8 | z8 | z8 | z4 e2 ^c2',
      cello: 'z8 | z8 | z8 | z4 e2 ^c2',
      bass: '~ 0 . . 0 . . 0 .',
      drum: `~ ${stamping} | D . . D . . k . | D . . D . . k k`,
      tune: 'trumpet',
    },
  ],
};

export default play(score);
