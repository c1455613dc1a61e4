import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// One harp at nightfall, for travellers who count the day's harm and find that they are still here. The tune sinks while the bass
// climbs to meet it. The hands walk, row in thirds and let whole chords fall. Once the day comes back in another light, and the
// strings run like water; at the end they only tremble, as stars do.

const dusk = 'e4 d2 c2 | B4 A2 G2 | c3 B A2 E2 | G2 A B e4';

const walk = '0 . 2 . 3 . 2 . | 0 . 2 3 . . 2 . | 0 . 2 . 3 . . . | 0 2 3 . 2 . . .';
const morning = '0 2 3 4 . 3 2 . | 0 . 2 3 . 4 3 2 | 0 2 3 4 . 3 . 2 | 0 . 2 3 4 . 3 .';
const water = Array(4).fill('0 2 3 4 . 4 3 2 0 2 3 4 . 4 3 2').join(' | ');

export const score: Score = {
  title: 'Evening Fall',
  key: 'Am',
  meter: '4/4',
  tempo: 66,
  room: 'hall',
  form: [
    {
      loud: 'mp',
      chords: 'Am | Em | Am/C | G/B | F | C/G | Dm | E/G# | F | C/E A7 | Bdim/D E | Am',
      harp: `${dusk} | f2 a3 g f2- | f2 e2 g2 c'2- | c'2 b a f2 d2 | e6 B2 | c2 f3 g a2 | g3 f e2 ^c2 | f2 e d B4 | A4 e2 a2 & ~G, ${walk} | 0 . 23 . . . 23 . | 0 . 23 . . 3 2 . | 0 . 23 . . . 23 . | 0 . 23 . 2 . . . | ${walk} | 0 . 2 3 . 3 2 . | 0 . 2 . 0 . 2 . | 0 . 23 . 0 . 23 . | 0 . 23 . 2 . . .`,
    },
    // Across the river, three strokes to the bar and one of them short; a stone in the middle where one has to stand
    // for a moment; and there is another bank.
    {
      loud: 'mp',
      chords: 'F/A | C | Dm/F | Am | Dm/F | C/G | G7 | C',
      harp: "[af]3 [af]3 [ge]2 | [ge]3 [ec]3 [dB]2 | [fd]2 [af]3 [ge] [fd]2 | [ec]4 [cA]2 A2 | d3 f3 a2- | a2 g2 c'3 b | a3 g3 f2 | e4 c2 e2 & ~G, 0 . . 2 . . 3 . | 0 . . 3 . . 2 .",
    },
    // The fire has burnt down. One says a word, and another says it after him, lower.
    {
      loud: 'p mp',
      pace: 0.94,
      chords: 'Am | F | Dm | E7',
      harp: "c'4 b2 a2 | z2 c3 B A2 | d'4 c'2 b2 | z2 d3 c B2 & ~E, 0 . 2 . 3 . 2 .",
    },
    // And yet it was a good day. For four bars it is nothing else; then the same high note is evening again.
    {
      loud: 'mp mf',
      chords: 'A | E/G# | F#m7 | D | Dm/F | C/G | F/A | G | Am | F | C/E | Dm',
      harp: `e4 d2 ^c2 | B3 ^c e4- | e2 ^c A ^f4- | ^f2 g a d'4 | d'3 d'3 a2 | g3 c'3 e'2- | e'3 d' c'2 a2 | d'4 d' c' b2 | c'4 b2 a2 | a3 g f2 a2 | g2 f2 e2 c2 | f3 e d4 & ~A, ${morning} | ${water} | ${morning}`,
    },
    // The left hand has learnt it by now; the right one only says yes.
    {
      loud: 'mp',
      chords: 'Am | Em/G | Am | G/B Em',
      harp: `${lower(dusk)} & A,,8 | G,,8 | A,,8 | B,,4 E,,4 & z4 .c'2 .b2 | z4 .a2 .g2 | z2 .f2 .e2 z2 | z8`,
    },
    // It means to close as it did before, and for one bar the good day is back.
    {
      loud: 'mp',
      chords: 'F/A | C/G | Bdim/D E | A',
      harp: 'f2 {b}a3 g f2 | {a}g3 f e2 c2 | f2 {f}e d B4 | A4 ^c2 e2 & ~G, 0 . 2 3 . 3 2 . | 0 . 2 . 3 . . 2 | 0 . 2 . 0 . 2 . | 0 . 2 . 3 . . .',
    },
    // Somebody still looks at the sky in the west.
    {
      loud: 'mp p',
      chords: 'F | C | Dm | Em',
      harp: 'a5 g f2 | e2 c4 e2 | d3 e f2 a2 | g4 e2 B2 & ~E, 0 . . . 2 3 2 3 2 3 2 3 2 . . .',
    },
  ],
};

export default play(score);
