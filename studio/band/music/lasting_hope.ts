import { play } from '../score/play';
import type { Score } from '../score/score';

// The cell. A tune that climbs one step, hangs there, and climbs another, until it leans on the sill and sees for one bar that it
// is day outside. A thing round her neck that falls three notes when she breathes (the celesta). The second time the tune doesn't
// climb down again, and what it finds up there is home ("Thunderbird").

const hope = 'A2 E2 c4- | c2 B2 d4- | d2 c2 e4- | e2 d c f4';

export const score: Score = {
  title: 'Lasting Hope',
  key: 'C',
  meter: '4/4',
  tempo: 66,
  room: 'cellar',
  form: [
    { loud: 'mp', chords: 'Am | E', lute: 'A,,2 E, A, C4 | E,,2 B,, E, ^G,4', celesta: "z2 e'2 d' c'3 | z4 b4" },
    {
      loud: 'mp mf',
      chords:
        'Am/E | G7/F | Am | F/A | Dm F/A | Am/E E | Am/C Bb | Am E/G# | F | C/G | F/A D7/F# | G7 C | F/A G/B | Am F | Dm/F E | Am/C',
      cello: `${hope}- | f2 e d c2 A2 | c4 B2 E2 | A2 E2 d4- | d2 c2 e2 B2 | A3 B c4 | e4 c2 d2 | f2 e2 a4- | a2 g f e2 d2 | f3 e d2 B2 | c4 A2 c2 | d3 c B2 ^G2 | A6 z2`,
      viola:
        'z8 | z8 | z8 | z8 | z8 | z8 | z4 F,3 E, | A,4 E,4 | z4 F,2 A,2 | G,6 z2 | z4 D2 ^F2 | D4 E4 | z8 | z4 F,3 E, | A,4 B,4 | E6 z2',
      lute: '~E, 0 . . . 0 . . . | 0 . . 2 0 . . .',
      celesta: `${'z8 | '.repeat(15)}z4 e'2 d' c'`,
      tune: 'cello',
    },
    // Twice short, once long, on the wall. Somebody answers with the tune of home, as it goes in here. Then nobody answers any
    // more, only what she wears.
    {
      loud: 'mf mp',
      chords: 'Dm | Bb | E | E7',
      lute: 'z2 .F .F d2 .F .F | z8 | z2 .E .E B4 | z8 & D,4 A,4 | _B,,4 F,4 | E,,4 ^G,4 | E,,4 B,,4',
      cello: 'z8 | d3 e f4 | e3 d B4 | z8',
      celesta: "z8 | z8 | z8 | e'2 d'2 b4",
    },
    // The window is high up. The rain knocks too, but it wants nothing.
    {
      loud: 'mp',
      chords: 'F | C/E | Dm | Am/C | Bb | F/A | G/B | E',
      celesta:
        "c'3 c' d'2 c'2 | g3 a c'4 | a3 a b2 a2 | e3 f a2 b2 | d'3 d' e'2 d'2 | c'3 _b a2 c'2 | d'2 c'2 b4 | ^g3 a b2 ^g2",
      cello: 'A8 | z4 G2 E2 | F8 | z4 c2 A2 | F8 | z4 C2 F2 | G6 D2 | E4 B4',
      lute: '~C, 0 . . . 3 . . .',
      tune: 'celesta',
    },
    {
      loud: 'mp mf',
      chords: 'Am/C | G | C/E | F/A | C/G | Dm/F | G | Am | F | C/G G | Am | C | F C/E | Dm G7/B | Am F | E',
      viola: `A2 E2 c3 B | c2 B2 d3 c | d2 c2 e3 d | e2 d c f4- | f3 e g4- | g f e f a4- | a3 g b4- | b2 c'6- | c'4 a2 f2 | e3 c d2 B2 | c3 d e4 | g4 e2 c2 | a4 g2 e2 | f4 d2 B2 | c3 B A2 c2 | B4 ^G2 B2`,
      cello:
        'c8 | G3 A B4 | c8 | F3 G A4 | G8 | F3 G A4 | G3 A B4 | A3 B c4 | c4 A4 | G6 F2 | E6 A2 | E4 G4 | c6 B2 | A4 G4 | E4 F4 | ^G6 z2',
      lute: '~C, 0 . 2 . 3 . 2 . | 0 . 2 3 . 3 2 . | 0 2 3 . 4 . 3 2 | 0 . 3 2 . 3 . 2',
      tune: 'viola',
    },
    {
      loud: 'mp',
      chords: 'Am | F | C/E | G | Dm/F | Am/E | F | E',
      lute: 'A c e c B2 A2 | A c f c A4 | G c e g e2 c2 | B d g d B4 | A d f d e2 d2 | E A c e c4 | c A F c e2 d2 | ^G B e2 B4 & A,,8 | F,,8 | E,,8 | G,,8 | F,,8 | E,,8 | F,,8 | E,,8',
      cello: 'z8 | z4 F2 A2 | G8 | z4 G2 B2 | A8 | z4 E2 A2 | c6 A2 | B6 z2',
      tune: 'lute',
    },
  ],
};

export default play(score);
