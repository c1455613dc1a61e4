import { play } from '../score/play';
import type { Score } from '../score/score';

// Something with claws is behind you. The fiddle runs, and its tune climbs as long as there is breath; the bass goes down under it
// step by step. Where she breaks off to listen, the tune goes on by itself, low, in the cello. That is no echo.

const flight = "e2 e f b2 g2 | a2 g f e2 d2 | b6 a b | c'3 b a2 e2 | g6 f e | f2 g a f2 d2 | e2 B2 e2 g2";
const higher = "e2 e f c'2 a2 | b2 a g f2 e2 | d'6 c' d' | e'3 d' b2 g2";
const hunted = "^g2 a b e'4- | e'2 d' c' a2 e2";
const run = '0 0 . 0 . 0 0 . | 0 0 . 0 . 0 3 0';
const steps = 'D . k T . k . k | D . k T . . k k';
const offbeats = '. . . 23 . . 23 .';
const chase = `${`${steps} | `.repeat(9)}D . k T . k . k | D . . k k . . .`;

export const score: Score = {
  title: 'Interloper',
  key: 'Em',
  meter: '4/4',
  tempo: 148,
  room: 'field',
  bow: 4,
  form: [
    {
      loud: 'mf',
      chords: 'Em | F/E',
      mandolin: `~ ${offbeats}`,
      fiddle: 'z8 | z4 .c2 .f2',
      bass: `~ ${run}`,
      drum: `~ ${steps}`,
    },
    {
      loud: 'mf f',
      chords:
        'Em/G | Fmaj7 | Em | Dm7 | C | G7/B | C | B7/A | Am | G7 | G/B | Cmaj7 | F/A | Bb | E7/B | Am/C | Dm | C/G | F | Em',
      fiddle: `${flight} | ^f6 z2 | ${higher} | c'2 c' d' f'4- | f'2 e' d' _b4 | ${hunted} | f3 g a2 d2 | e2 e f g2 c'2 | a2 g f e2 d2 | .b2 z6`,
      cello:
        'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 B2 A2 | E8 | F4 D4 | G2 G A B2 G2 | G6 E2 | F6 A2 | _B2 _B A F2 D2 | E4 ^G4 | A2 A G E4 | F4 A4 | G6 E2 | F4 A4 | G2 z6',
      bass: `~ ${`${run} | `.repeat(9)}0 0 . 0 . 0 0 . | 0 . . 0 0 . . .`,
      mandolin: `~ ${`${offbeats} | `.repeat(7)}. . . . . . . . | ${`${offbeats} | `.repeat(11)}. . . . . . . .`,
      drum: `~ ${chase}`,
      tune: 'fiddle',
    },
    // Listen.
    {
      loud: 'mp',
      chords: 'Em | Em/G | F | E7',
      cello: 'z4 E2 E F | B2 G2 A2 G F | c6 A2 | ^G4 z4',
      bass: '.E2 z6 | z8 | z8 | z8',
      drum: '~ . . . . . . . . | . . . . . . . . | . . . . s . . . | . . . . . . . .',
    },
    // Open ground, and a light at the other end of it. The same steps feel long here, almost like a song. Then the light blinks.
    {
      loud: 'mp mf',
      chords: 'C | G | F | C/E | Dm | Am/C | G/B | E7/G# | Am | C/G | Dm/F | Bb | Bb | F/A | E7/G# | E7',
      viola:
        'E6 F2 | B4 G4 | A6 G2 | c4 G2 E2 | F3 G A2 F2 | E6 A2 | d6 c2 | B6 E2 | c6 d2 | e4 g4 | a6 g2 | f8- | f4 d4 | c6 A2 | B8- | B6 z2',
      cello:
        'z8 | z8 | z4 C2 D E | E4 z4 | z8 | z4 C2 D E | G4 z4 | z4 E2 ^F ^G | A4 z4 | z4 E2 F G | F4 z4 | z8 | z4 _B,2 _B, C | F4 z4 | z4 E2 E F | B2 ^G2 E4',
      bass: '~ 0 . . . 3 . 0 . | 0 . . . 0 . 3 .',
      drum: '~ D . . k . . k . | D . . k . . . .',
      tune: 'viola',
    },
    // Two bars behind; one; and then in the same step. She gets a tone higher than before, and there the ground is gone.
    {
      loud: 'mf f',
      chords: 'Em/G | Fmaj7 | Em | Am/E | Em/B | F/A | C/G | G7/F | Am | G7 | G/B | Cmaj7 | Em/B | Eb/Bb | E7/B | Am/C',
      fiddle: `${flight} | b4 d'4 | ${higher} | e'2 d' e' g'4- | g'2 f' _e' _b4 | ${hunted}`,
      cello:
        'z8 | z8 | E2 E F B2 G2 | A2 G F E2 D2 | B6 A B | c3 B A2 E2 | G6 F E | F2 G A F2 D2 | E8 | E2 E F B2 G2 | G4 D4 | G2 G A B2 G2 | G6 E2 | _B2 _B c _e2 _B2 | B6 ^G2 | A2 A B c2 A2',
      bass: `~ ${run}`,
      drum: `~ ${steps}`,
      tune: 'fiddle',
    },
    // She stumbles, and it is above her.
    {
      loud: 'f mf',
      chords: 'Dm/F | Am/C | F | Em',
      cello: "d2 e f a2 d'2 | e'2 e' d' c'2 b2 | a2 g f e2 d2 | b6 a2",
      fiddle: 'f2 e d A2 d2 | c2 B A E4 | z8 | z8',
      bass: `~ ${run} | 0 0 . 0 . 0 0 . | 0 . . 0 0 . . .`,
      drum: `~ ${steps} | D . k T . k . k | D . . k k . . .`,
      tune: 'cello',
    },
    // It has gone by. Or it has gone round.
    {
      loud: 'mf p',
      chords: 'Am/C | Em/B | F/A | F',
      cello: 'a4 e2 c2 | B8 | A6 E2 | C4 z4',
      viola: 'z8 | z4 G4 | A8- | A6 z2',
      drum: '~ D . . k . . . . | D . . . . . . . | . . . . s . . . | . . . . . . k k',
    },
  ],
};

export default play(score);
