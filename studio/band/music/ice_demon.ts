import { play } from '../score/play';
import type { Score } from '../score/score';

// Rivera enters. A gavotte like clockwork, played on the rims of glasses: perfect manners, and nothing warm anywhere. In its
// second bar it drops through the ice, a whole seventh, and goes on as if that were a step. It does so three times, each time
// from one step higher, while the floor under it rises by half steps. A guest, the cello, tries to make conversation.

const gavotte =
  'c3 B A2 c2 | f4 ^G2 B2 | A2 E2 A B c d | e6 .e2 | F2 G A d4 | B c B A G2 e2 | d3 c B2 ^G2 | A2 ;.A2 B2 c2 | d c B c d4 | g4 A2 ^c2 | d2 A2 d e f g';
const close = 'F2 G A d2 c2 | B c B A ^G2 e2 | A4 z4';
const ticking = '~G, . . 2 . . . 3 . | . . 2 . . . 3 1';
const steps = '~ 0 . . . 0 . . . | 0 . . . 3 . . .';

export const score: Score = {
  title: 'Ice Demon',
  key: 'Am',
  meter: '4/4',
  tempo: 100,
  room: 'hall',
  bow: 4,
  form: [
    {
      loud: 'mp',
      chords: 'Am | E7/B',
      glasses: 'z4 .e2 .e2 | z4 .A2 .B2',
      bass: steps,
      mandolin: ticking,
      bells: 'a8 | ^g4 z4',
    },
    {
      loud: 'mp',
      chords: 'Am | G#dim7 | Am/C | E/G# | F/A Dm | G C/E | Dm/F E7 | F | G | A7 | Bb | Bm7b5 | C | Dm7 | E7 | Am/E',
      glasses: `${gavotte} | a4 B2 d2 | e3 d c2 G2 | ${close}`,
      bass: steps,
      mandolin: '~c . . 23 . . . 3 . | . . 23 . . . 3 2',
      bells: 'z8 | f4 z4 | z8 | e4 b4 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 a4',
    },
    // The clock has stopped. She turns her head, and it is to somebody. The guest speaks, longer than is polite, and gets as far
    // as C major, which is the last warm place in the house.
    {
      loud: 'p mf',
      pace: 0.94,
      chords:
        'Dm/F | G#dim7 | Dm/F | G | C/E G/D | Am/C Em/B | F/A | Dm G | C/E Am | Dm/F | Abaug | G7 | C/E G/D | F | Dm7 G7 | C',
      cello:
        "z4 d2 A2 | B4 d2 f2 | a3 f d4 | d2 g2 b2 d'2 | c' d' c'2 b2 g2 | a2 b c' g4 | c'2 a f c4 | f2 g a ;b2 g2 | c'2 d' b c'2 a2 | a2 f2 a2 d'2 | e'4 c'4 | b4 z2 g2 | c' d' c'2 b2 g2 | a2 b c' a4 | f2 e d B2 d2 | c4 z4",
      glasses:
        'f8 | ^G6 z2 | f4 d4 | B6 z2 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 .d2 .d2 | z8 | z8 | z8 | z4 .e2 .e2',
      bass: 'z8 | z8 | z8 | z8 | E4 D4 | C4 B,4 | A,8 | D4 G,4 | E4 A,4 | F,8 | _A,8 | G,8 | E,4 D,4 | F,8 | D4 G,4 | C4 z4',
      tune: 'cello',
    },
    // What she danced to as a child, alone. The floor goes before the tune does.
    {
      loud: 'p pp',
      chords: 'C | F/C | C | G/C | C | F/C | C Bdim | E7/B',
      glasses: 'e2 d c B2 c2 | c4 A4 | G2 A B c2 d2 | B4 G2 d2 | e2 d c e2 g2 | f4 A4 | e2 d c B2 A2 | ^G6 z2',
      bass: 'C4 C4 | C4 C4 | C4 C4 | C4 C4 | C4 C4 | C4 C4 | C4 B,4 | z8',
    },
    // She dances as before. The guest has understood that he may speak only where she holds still. The third time the ice
    // gives way a little further than it should.
    {
      loud: 'mp mf',
      chords:
        'F | G#dim7/B | Am/C | C/G | Bb Dm/F | G/D C/E | Dm/F E7 | F | G | A7 | Gm/Bb | Bbmaj7 | Am/C | Dm7 | E7 | Am/E',
      glasses: `${gavotte.replace('F2 G A d4 | B c B A G2 e2', "f2 g a d'4 | b c' b a g2 e2")} | a4 _B2 d2 | e3 d c2 A2 | ${close}`,
      cello:
        'z8 | F2 E D B,2 D2 | C4 z4 | z2 G2 c2 G2 | z8 | z8 | z8 | z8 | z8 | z2 E2 A2 G2 | z8 | z2 F2 D2 F2 | E4 z4 | z8 | z8 | z2 E2 A2 c2',
      bass: '~ 0 . . . 0 . . .',
      mandolin:
        '~c . . 2 . . . 3 . | . . . . . . . . | . . 2 . . . 3 2 | . . . . . . . . | . . 2 . . . 3 . | . . 2 . . . 3 2 | . . 2 . . . 3 . | . . 2 . . . 3 2 | . . 2 . . . 3 . | . . . . . . . . | . . 2 . . . 3 . | . . . . . . . . | . . 2 . . . 3 . | . . 2 . . . 3 2 | . . 2 . . . 3 . | . . . . . . . .',
    },
    {
      loud: 'mp p',
      chords: 'Dm | G#dim7/B | Am/C | E7',
      glasses: 'f8 | ^G4 B2 d2 | e3 c A4 | B4 ^G z3',
      bass: '~ 0 . . . 0 . . . | 0 . . . 3 . . . | 0 . . . 0 . . . | 0 . . . . . . .',
      mandolin: '~G, . . 2 . . . 3 . | . . 2 . . . 3 1 | . . 2 . . . 3 . | . . 2 . . . . .',
      cello: 'z4 A4 | z4 B4 | z4 c4 | B4 z4',
    },
  ],
};

export default play(score);
