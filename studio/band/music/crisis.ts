import { bars, lower, onTheRimToo } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The way to the scaffold. The ground goes down by half steps, and whoever walks on it lifts her head by a step in every bar, for as
// long as she can: first low, then an octave higher. There the ground stops for a bar, and she sees an E flat that isn't on her way.
// The crowd has a chant, three against four.

const song = "d3 a a2 g f | e6 a2 | f3 c' d'2 c' a | g4 d'4- | d'3 c' _b2 a2 | f4 a4 | g4 e2 ^c2 | d6 z2";
const climb = 'd6 A2 | e4 ^c2 A2 | f4 e d c2 | g6 d2';
const home = '_B3 c d4 | f6 d2 | g4 f2 d2 | c5 A F2 | d3 c d2 f2 | g5 a _b2 | _b2 a g f4 | d4 z4';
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
const stamping = 'D . . D . . D .';

export const score: Score = {
  title: 'Crisis',
  key: 'Dm',
  meter: '4/4',
  tempo: 120,
  room: 'field',
  bow: 4,
  form: [
    {
      loud: 'mf',
      chords: 'Dm | Eb/D',
      lute: '~A, 0 . . . 1 . . . | 0 . 1 . . . . . & ~F . . 3 . . 2 1 . | . . 3 . 2 . 1 .',
      bass: `~ ${tread}`,
      drum: `~ ${steps}`,
    },
    {
      loud: 'mf f',
      chords: 'Dm | A7/C# | F/C | G/B | Bb | Dm/A | Gm/Bb A7 | Dm',
      cello: song,
      viola: `${'z8 | '.repeat(7)}z6 A2`,
      lute: walking,
      bass: `~ ${tread}`,
      drum: `~ ${steps} | ${pushed} | ${steps} | ${stamping} | ${stamping}`,
      tune: 'cello',
    },
    {
      loud: 'mp',
      bow: 8,
      chords: 'Dm | A7/C# | F/C | G/B | Bb | Eb/Bb | A7 | Dm',
      viola: `${climb} | f4 g2 a2 | _b4 g2 _e2 | ^c6 e2 | d6 z2`,
      cello: 'a4 g2 f2 | g4 e4 | a8 | d2 g2 b2 g2 | f4 d4 | g8 | g4 e4 | f4 a2 f2',
      lute: `~E ${'0 . 1 2 . . . . | 0 . . . 2 . 1 . | '.repeat(2)}0 . 1 2 . . . . | ${once} | 0 . 1 . 2 . . . | 0 . . . 2 . 1 .`,
      bass: `~ ${trudge} | ${tread} | 0 . . 0 . . 0 . | ${once} | ${tread}`,
      drum: `~ ${'D . . . T . . . | D . . k T . . . | '.repeat(2)}D . . . T . . . | D . . . . . . . | D . . . T . . . | D . . k T . k .`,
      tune: 'viola',
    },
    // The crowd: first only its feet. It has seen her E flat and shouts it at her. She stays on her D, and it is the crowd that gives way.
    // Then there is only her D.
    {
      loud: 'ff',
      chords: 'Dm | . | Dm | Gm/D Dm | Bb | Ebmaj7/Bb | D7 | .',
      trumpet: 'z8 | z8 | .A3 .A3 .c2 | ._B3 ;A5 | d3 ;d3 ;f2 | ;_e8 | ;d4 z4 | z8',
      horn: 'z8 | .D3 .D3 .F2 | .D3 .D3 .F2 | .D3 ;D5 | F3 ;F3 ;_B2 | ;G8 | ;^F4 z4 | z8',
      alto: `${'z8 | '.repeat(4)}d3 ;d3 ;f2 | ;_e8 | ;d4 z4 | z8`,
      tenor: 'z8 | z8 | .D3 .D3 .F2 | .D3 ;D5 | F3 ;F3 ;_B,2 | ;G8 | ;^F4 z4 | z8',
      viola: `${'z8 | '.repeat(4)}z4 d4- | d8- | d8- | d8`,
      cello: `~ ${still} | ${still} | ${'12 . . 12 . . 12 . | '.repeat(4)}12 . . . . . . . | ${still}`,
      bass: `~ ${'0 . . 0 . . 0 . | '.repeat(6)}${once} | ${still}`,
      drum: onTheRimToo(`~ ${`${stamping} | `.repeat(6)}D . . . . . . . | ${still}`),
      tune: 'trumpet',
    },
    // She sings home ("Thunderbird") in front of all of them, at first with no ground under her. They shout into her long notes.
    {
      loud: 'p f',
      bow: 8,
      chords: 'Gm | Dm/F | Eb Bb/D | F/A | Gm/Bb | Eb | Eb Dm/F | Gm',
      fiddle: home,
      trumpet: 'z8 | z4 .A2 .F2 | z8 | z2 .C3 .C3 | z8 | z3 .G3 .G2 | z8 | z8',
      horn: 'z8 | z4 .D2 .D2 | z8 | z2 .A,3 .A,3 | z8 | z3 ._E3 ._B,2 | z8 | z8',
      lute: '~C 0 . 1 . . . 2 . | 0 . . 2 . . . .',
      bass: `~ ${`${still} | `.repeat(4)}${tread} | ${tread}`,
      drum: `~ ${`${still} | `.repeat(4)}D . . . T . . . | D . . . T . k . | D . . . T . . . | D . . . T . k .`,
      tune: 'fiddle',
    },
    // Before her last note they are all over her.
    {
      loud: 'ff',
      chords: 'Dm/F | Eb/G | Gm/Bb | A7',
      trumpet: 'd3 ;d3 ;f2 | _e3 ;_e3 ;g2 | d3 ;d3 ;g2 | ;^c8',
      horn: 'A3 ;A3 ;A2 | _B3 ;_B3 ;_B2 | G3 ;G3 ;_B2 | ;G8',
      viola: '~D 12 . . 12 . . 12 .',
      alto: 'A3 ;A3 ;d2 | _B3 ;_B3 ;_e2 | _B3 ;_B3 ;d2 | ;A8',
      tenor: 'D3 ;D3 ;F2 | _E3 ;_E3 ;G2 | D3 ;D3 ;G2 | ;^C8',
      cello: '~A, 12 . . 12 . . 12 .',
      bass: '~ 0 . . 0 . . 0 .',
      drum: onTheRimToo(`~ ${stamping}`),
      tune: 'trumpet',
    },
    // Now she hears none of it, only her heart. A bell strikes, and for one bar it is a friendly day. Then, far off, how home ends.
    {
      loud: 'mp',
      pace: 0.9,
      bow: 16,
      chords: 'Dm | Bb/D | G/D | Gm/D | Dm | Dm | Eb | D7',
      horn: `${'z8 | '.repeat(4)}d2 c _B A4 | F4 D4 | c2 _B _A G4 | ^F6 z2`,
      viola: '~A, 12',
      harp: `~D ${'12 1 . . . . . . | '.repeat(7)}12 . . . . . . .`,
      bells: `~g ${still} | ${still} | 13 . . . . . . . | ${`${still} | `.repeat(4)}${still}`,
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
      oboe: 'G6 D2 | {_B}A4 ^F2 D2 | _B4 A G F2 | c3 _B c2 G2 | _e8- | _e2 d4 G2 | c3 _B A2 ^F2 | G4 E2 ^C2',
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
      cello: "d3 a {_b}a2 g f | g6 _b2 | g3 c' {d'}c'2 _b g | a6 c'2 | c'6 a2 | _b4 g2 _b2 | b4 d'4 | ^c'6 a2",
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
      fiddle: "d6 A2 | {f}e4 ^c2 A2 | f3 g/f/ e d c2 | g6 d2 | a4 f2 g2 | c'6 d'2 | _e'8- | _e'4 _b2 g2",
      trumpet: `${'z8 | '.repeat(4)}z8 | z4 a4 | _b8- | _b4 g2 _e2`,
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
    // Nobody shouts now. She sings home in major, as they do there. Towards its end it grows dark, and there she stays.
    {
      loud: 'p mp',
      pace: 0.9,
      bow: 8,
      chords: 'D | . | G/D D | A/C# | Bm | G | Gm/Bb Dm | A7',
      fiddle: "d3 e ^f4 | {b}a6 ^f2 | b4 a2 ^f2 | e5 ^c A2 | d4 ^f2 a2 | b5 ^c' d'2- | d'2 c' _b a4 | f2 e6",
      oboe: 'z8 | z8 | z8 | z8 | ^F8 | G8 | G4 F4 | ^C8',
      lute: '~A, 0 . 1 . 2 . 3 . | 0 . . 2 . . 3 .',
      bass: `~ ${once} | ${once} | 0 . . . 0 . . . | ${once}`,
      tune: 'fiddle',
    },
    {
      loud: 'mp p',
      pace: 0.9,
      chords: 'Dm | .',
      fiddle: 'd8- | d4 z4',
      lute: '~A, 0 . 1 2 3 . . . | . . 2 . 1 . . .',
      bass: `~ ${once} | ${still}`,
      tune: 'fiddle',
    },
  ],
};

export default play(score);
