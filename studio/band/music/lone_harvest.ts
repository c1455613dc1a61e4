import { play } from '../score/play';
import type { Score } from '../score/score';

// The camp at the edge of the forest: farm boys in borrowed helmets. A marching tune from the fields, over a drone; somebody
// has brought a fiddle. When the drum falls silent one hears how far from home they are.

const march = 'A2 d d2 e | f3 d2 A | c2 d e3 | c2 A G2 E | A2 d d2 e | f g a3 f | e3 c2 A | d5 z';
const fiddled = 'A2 d {e}d2 e | f2 e d2 A | c2 d {f}e3 | c2 A G2 E | A2 d {e}d2 e | f g a {b}a2 f | e3 c2 A | d5 z';
const chords = 'Dm | Dm/F | C/E | Am | Dm | F/A | C Am | Dm';
const field = 'c3 A3 | G5 z | F2 A d3 | c2 B A3 | B2 d g3 | f2 e d3 | e2 d B3 | A6';
const fieldChords = 'F | Em | Dm | F/A | G/B | Dm | Em | Am';
const drums = '~ D . k T . . | D . k T . k';

export const score: Score = {
  title: 'Lone Harvest',
  key: 'Dm',
  meter: '6/8',
  tempo: 69,
  room: 'field',
  form: [
    {
      loud: 'p mp',
      chords: 'Dm | Dm | Dm | Dm',
      drum: drums,
      harmonium: '[D,A,]6 | [D,A,]6 | [D,A,]6 | [D,A,]6',
      fiddle: 'z6 | z6 | z6 | z3 [DA]3',
    },
    {
      loud: 'mp',
      chords,
      fiddle: march,
      flute: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z3 f2 g',
      harmonium: '~D, 03',
      drum: drums,
    },
    {
      loud: 'mp mf',
      chords,
      flute: "a3 f3 | a2 g f3 | g3- g2 e | c3 d2 e | f3 a3 | c'2 b a3 | g3 e3 | f5 z",
      fiddle: 'D3 F3 | F3 A3 | E3 G3 | C6 | F3 D3 | A3 F3 | E3 A3 | A6',
      bass: '~ 0 . . 3 . .',
      drum: '~ D . . T . .',
    },
    { loud: 'p', pace: 0.94, chords: fieldChords, cello: field, lute: '~A,, 0 . 2 . . 2 | 0 . . 2 . 3' },
    // The fire. Somebody cleans a helmet that is not his.
    {
      loud: 'pp p',
      chords: 'Dm | Am/C | Bb | F/A | Gm | Dm/F | Em7b5 | A',
      lute: 'D,2 A, D2 F | C,2 A, C2 E | _B,,2 F, _B,2 D | A,,2 F, A,2 C | G,,2 D, G,2 _B, | F,2 A, D2 A, | E,2 G, _B,2 D | A,,2 E, A,2 ^C',
    },
    {
      loud: 'p mp',
      chords: fieldChords,
      fiddle: 'c3 f3 | e2 d B3 | d2 f a3 | a2 g f3 | d2 g b3 | a2 g f3 | g2 e B3 | c5 z',
      cello: 'A3 c3 | B5 z | F3 A3 | F3 C3 | G3 B3 | d3 A3 | G3 E3 | E6',
      lute: '~C, 0 . 2 3 . 2',
      slowing: true,
    },
    {
      loud: 'mf',
      chords,
      fiddle: fiddled,
      flute: 'z6 | z3 a2 g | z6 | e5 z | z6 | z3 c3 | z6 | f6',
      harmonium: '~D, 0',
      bass: '~ 0 . . 3 . .',
      drum: drums,
      tune: 'fiddle',
    },
    // One of them knows a faster one. It is not meant for boots.
    {
      loud: 'mp mf',
      chords: 'Dm | C/E | F | C | Dm | F/A | G/B | A',
      fiddle: "d f a f e d | c e g e d c | f2 a c'2 a | g3- g e c | d f a f e d | c f a c'2 a | g2 b d'2 b | a3 e2 z",
      lute: '~D, 0 . . 2 . . | 0 . 2 . 2 3',
      drum: '~ k . k T . .',
    },
    // They have marched this far and nobody has told them why.
    {
      loud: 'f mf',
      chords: 'Bb | F/A | Gm | Dm/F | Bb | C | Dm/A A | Dm',
      fiddle: 'd2 f f2 g | a3 f2 c | d2 _b3 a | f5 z | d2 f f2 g | g3 e3 | f2 d e2 ^c | d5 z',
      cello: 'F3 D3 | C3 F3 | _B3 G3 | A4 G2 | F3 D3 | E3 G3 | A3 A3 | A6',
      bass: '~ 0 . . 0 . .',
      drum: '~ D . k T k k | D . k T . k',
    },
    {
      loud: 'mp p',
      chords: 'Dm | F/A | C Am | Dm | Dm | F/A | C Am | Am',
      flute: 'A2 d d2 e | f2 g a3 | e3 c3 | d5 z | A2 d d2 e | f3 a3 | e3 A2 B | c5 z',
      harmonium: '~D, 0',
      drum: '~ D . . k . . | D . . . . .',
    },
  ],
};

export default play(score);
