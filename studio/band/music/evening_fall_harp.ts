import { play } from '../score/play';
import type { Score } from '../score/score';

// Nightfall, for travellers who count the day's harm and find that they are still here. The harp's tune sinks with the sun, and its
// bass with it. Then the bass begins to climb, and where it meets the tune's highest note the day comes back for two bars in
// another light: it was a good one. The clarinet is somebody on the far bank who is awake, too.

const dusk = 'e4 d2 c2 | B4 A2 G2 | c3 B A2 E2 | G2 A B ; e2 f2 | g4 f2 e2 | d2 e f c2 a2- | a2 g2 f3 d';
// As they tell it over there, with a turn of their own here and there.
const told = dusk.replace('B4 A2', 'B2 c2 A2').replace('g4 f2', 'g2 a g f2');
const rest = 'a3 g f2 e2 | d2 e f c2 a2- | a2 g2 f3 d | e3 c B2 d2 | c3 B A4';

export const score: Score = {
  title: 'Evening Fall',
  key: 'Am',
  meter: '4/4',
  tempo: 66,
  room: 'hall',
  form: [
    {
      loud: 'mp',
      chords:
        'Am | Em/G | F Am/E | G/D C | G7/B | C F/A | Bm7b5/D | E7/G# | Am F | C/G Am | G/B C | A/C# | E7/D E | F | C/E | Dm Dm7/C | G7/B F/A | Bb | C/G E7/G# | Am Am/C',
      harp: `${dusk} | e4 z2 B2 | c3 B c2 f2 | e3 d e2 a2 | g2 a b d'4 | e'4 d'2 ^c'2 | b4 a2 ^g2 | c'3 b a2 e2 | g2 a b c'4 | ${rest} & ~G, 0 . . . 23 . . . | 0 . . . 23 . . . | 0 . . . 0 . . . | 0 . . . 0 . 23 . | 0 . . . 23 . . . | 0 . . . 0 . . . | 0 . . . 23 . . . | 0 . . . 2 . 3 . | 0 . 23 . 0 . 23 . | 0 . 23 . 0 . 23 . | 0 . 2 3 0 . 2 3 | 0 2 3 4 . 4 3 2 | 0 2 3 4 0 . 3 2 | 0 . . . . . . . | 0 . . . 23 . . . | 0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . . 23 . . . | 0 . . . 0 . . . | 0 . . . 23 . . .`,
      clarinet:
        'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 E2 ^G2 | A4 A2 F2 | E6 z2 | D4 E2 G2 | E2 ^F2 A4 | B6 ^G2 | A4 c2 A2 | G6 z2 | F4 A4 | G4 F4 | D4 F4 | E4 D4 | C6 z2',
      tune: 'harp',
    },
    // Three strokes to the bar, and one of them short: over there a boat puts out.
    {
      loud: 'p mp',
      chords: 'F | C | Dm7/F | Em | Dm Bb | F/A | E7/G# | E',
      clarinet: 'C3 F3 A2- | A2 G2 E3 C | D3 F3 c2- | c2 B2 G3 E | F2 A2 d4 | c3 A F2 D2 | E3 D E2 ^G2 | B6 z2',
      harp: "z8 | z4 z2 c'2 | a6 z2 | z4 b2 g2 | a4 f2 z2 | z4 a2 c'2 | b6 z2 | z2 ^g2 b2 e'2 & ~G, 0 . . 2 . . 3 . | 0 . . 23 . . . .",
      tune: 'clarinet',
    },
    // Over there they have learnt the tune. Now the bass climbs from the first bar on, and the harp has something to say where the
    // clarinet takes its breath.
    {
      loud: 'mp',
      chords:
        'Am | Cmaj7 | Dm7 | Em Fmaj7 | A7 | Bbadd9 | Bm7b5 | C E7/G# | Am F | C/G Am | Em Am | Dm Dm7/C | G7/B F/A | Bb | C/G E7/G# | Am Am/C',
      clarinet: `${told} | e4 z2 B2 | c3 B c2 f2 | e3 d e2 a2 | g2 a b c'4 | ${rest}`,
      harp: "z8 | z2 g2 c'2 b2 | a6 z2 | z4 z2 a2 | g2 a2 ^c'4 | d'6 z2 | z8 | z2 c' d' e'2 b2 | c'6 z2 | z8 | z4 z2 c'2 | a2 f2 d4 | z8 | z2 d2 f2 _b2 | g4 ^g4 | a6 z2 & ~G,, 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . 0 . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . . . . . . | 0 . . . 0 . . . | 0 . . . 0 . . . & ~G . . . . 12 . . . | .",
      tune: 'clarinet',
    },
    // Somebody still looks at the sky in the west.
    {
      loud: 'mp p',
      chords: 'F | C | Dm | Em7',
      harp: 'a5 g f2 | e2 c4 g2 | f3 e f2 a2 | g4 B2 d2 & ~E, 0 . . . 2 3 2 3 2 3 2 3 2 . . .',
    },
  ],
};

export default play(score);
