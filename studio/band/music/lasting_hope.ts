import { play } from '../score/play';
import type { Score } from '../score/score';

// The cell. A lute whose tune climbs one step, hangs there, and climbs another; a thing round her neck that falls three notes when
// she breathes (the celesta); and home ("Thunderbird"), hummed in the dark key, as one does when nobody must hear. The lute's
// tune gets as far as f. Much later the viola goes on from there, and what it climbs on are the first three notes of home.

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
      loud: 'mp',
      chords: 'Am | G | C/E | F/A | Dm | Am/C | Bb | F',
      lute: `${hope.replaceAll('-', '')} | {g}f3 e d2 A2 | c4 z2 E2 | {e}d3 c _B2 G2 | A6 z2 & ~C, 0 . . 2 . 3 . 2 | 0 . 2 . . 3 2 .`,
      cello: 'z8 | z8 | z8 | z8 | F4 A4- | A4 E4 | F4 D4 | C4 F2 G2',
      tune: 'lute',
    },
    {
      loud: 'mp',
      chords: 'Am | Am/C | F | E/G# G7',
      cello: 'A3 B c4 | e4 c4 | f3 e c4 | B6 z2',
      viola: 'z8 | z8 | z8 | z6 G2',
      lute: '~A,, 0 . 2 . 3 . . . | 0 . . 3 . . 2 .',
    },
    // How it really goes.
    {
      loud: 'mp mf',
      chords: 'C/E | F | Dm G7 | Am',
      viola: 'c3 d e4 | a4 g4 | f2 e2 d2 B2 | c4 z4',
      cello: 'G6 E2 | F4 A4 | A4 B4 | A8',
      celesta: "z8 | z8 | z8 | z4 e'2 d' c'",
      lute: '~C, 0 . . . 234 . . . | 0 . . . 23 . 4 .',
    },
    // Twice short, once long, on the wall. Somebody answers, and the third time he goes on: he knows the tune of home, as it goes
    // in here, to its end. Then nobody answers any more, only what she wears.
    {
      loud: 'mf',
      chords: 'Am | Am | F | F | Dm | Bb | E | E7',
      lute: 'z2 .E .E A4 | z8 | z2 .F .F c4 | z8 | z2 .F .F d2 .F .F | z8 | z2 .E .E B4 | z8 & A,,4 E,4 | A,,4 C4 | F,,4 A,4 | F,,4 C,4 | D,4 A,4 | _B,,4 F,4 | E,,4 ^G,4 | E,,4 B,,4',
      cello: 'z8 | z2 .A .A e4 | z8 | z2 .A .A f4 | z8 | d3 e f4 | e3 d B4 | z8',
      viola: 'z8 | C8 | z8 | C8 | D8 | D8 | B,8 | z8',
      celesta: "z8 | z8 | z8 | z8 | z8 | z8 | z8 | e'2 d'2 b4",
    },
    // The window is high up. The rain knocks too, but it wants nothing.
    {
      loud: 'mp',
      chords: 'F | C/E | Dm | Am/C | Bb | F/A | G/B | E',
      celesta:
        "z2 c' c' d'2 c'2 | g3 a c'4 | z2 a a b2 a2 | e3 f a2 b2 | d'3 d' e'2 d'2 | c'3 _b a2 c'2 | d'2 c'2 b4 | ^g4 b4",
      cello: 'z8 | z8 | z8 | z4 c2 A2 | F8 | z8 | z8 | z4 B4',
      lute: '~C, 0 2 3 2 4 2 3 2 | 0 2 3 2 . . 3 2',
      viola: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z6 ^G2',
      tune: 'celesta',
    },
    {
      loud: 'mp mf',
      chords: 'Am | G | C/E | F/A | C/G | Dm/F | G | Am | F | C/G | Dm G7 | C',
      viola: `${hope}- | f3 e g4- | g f e f a4- | a3 g b4- | b2 c'6- | c'4 a2 f2 | e4 z2 G2 | f2 e2 d2 B2 | c4 z4`,
      cello: 'c8 | G3 A B4 | c8 | F3 G A4 | G8 | F3 G A4 | G3 A B4 | A3 B c4 | c4 A4 | G6 z2 | A4 B4 | G8',
      celesta: "z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 e'2 d' c'",
      lute: '~C, 0 . 2 . 3 . 2 . | 0 . 2 3 . 3 2 . | 0 2 3 . 4 . 3 2 | 0 . 3 2 . 3 . 2',
      tune: 'viola',
    },
    // This time the wall begins.
    {
      loud: 'mp',
      chords: 'Dm | E7',
      cello: 'z2 .A .A f4 | z8',
      lute: 'z8 | e4 d2 B2 & D,4 A,4 | E,,4 B,,4',
      tune: 'lute',
    },
  ],
};

export default play(score);
