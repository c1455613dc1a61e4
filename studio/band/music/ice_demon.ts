import { play } from '../score/play';
import type { Score } from '../score/score';

// Rivera enters. A gavotte like clockwork, each key falling into the next, played on the rims of glasses: perfect manners, and
// nothing warm anywhere. In its second bar it drops through the ice, a whole seventh, and goes on as if that were a step. When
// the clock stops, only that drop is left.

const gavotte = 'c3 B A2 c2 | f4 ^G2 B2 | A2 E2 A B c d | e6 .e2 | F2 G A d4 | B c B A G2 e2 | d3 c B2 ^G2 | A4';
const chords = 'Am | G#dim7 | Am | E | F Dm | G C/E | Dm/F E7 | Am';
const clockwork = '~E, 0 . 2 . 1 . 2 . | 0 . 2 . 1 2 . . | 0 . 2 . 1 . 2 . | 0 . 2 . . . 1 2';

export const score: Score = {
  title: 'Ice Demon',
  key: 'Am',
  meter: '4/4',
  tempo: 100,
  room: 'hall',
  form: [
    { loud: 'mp', chords: 'Am | E7/B', glasses: 'z8 | z4 .A2 .B2', lute: clockwork, bells: 'a8 | ^g4 z4' },
    {
      loud: 'mp',
      chords,
      glasses: `${gavotte} z4`,
      lute: clockwork,
      bells: 'z8 | z8 | z8 | z4 b4 | z8 | z8 | z8 | z4 a4',
    },
    // The clock has stopped. She turns her head, and it is to somebody.
    {
      loud: 'p',
      pace: 0.92,
      chords: 'Dm/F | G#dim7 | Dm/F | G',
      glasses: 'f8 | ^G6 z2 | f4 d4 | B6 z2',
      cello: 'z4 d2 A2 | B8 | z4 f2 d2 | d4 g2 b2',
      bells: 'z8 | z8 | z8 | z4 d4',
    },
    // The guest speaks, and the glasses tick. He gets as far as C major, which is the last warm place in the house.
    {
      loud: 'mp mf',
      chords: 'C G/B | Am Em/G | F | Dm G | C/E Am | Dm/F | G7 | C',
      cello: "c'3 d' b2 g2 | a2 c'2 b4 | a6 z2 | f2 g a b4 | c'2 d'2 e'3 c' | d'2 c' a f2 a2 | b3 a g2 b2 | c'4 z4",
      glasses: 'z4 .g2 .g2 | z8 | z2 .c2 .f2 .c2 | z8 | z8 | z2 .f2 .f2 z2 | z8 | z2 .e2 z4',
      mandolin: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 .A2 .B2',
      lute: '~E, 0 . . 2 1 . . 2 | 0 . . . 1 . 2 .',
      tune: 'cello',
    },
    // The same once more in small change, until she takes it out of his hands and plays it as it should be, with nothing under it
    // but the ticking.
    {
      loud: 'mf',
      chords: 'Am | G#dim7 | Am | E/G#',
      mandolin: 'c B A B c2 .A2 | f4 ^G2 B2 | A E A B c B c d | e2 e e e2 .e2',
      cello: 'A4 c4 | d4 B4 | c4 A4 | B6 z2',
      lute: '~E, 0 . . . 1 . . . | 0 . . . 1 . 2 .',
    },
    {
      loud: 'mp',
      chords: 'F Dm/F | G C/E | Dm/F E7 | Am',
      glasses: "f2 g a d'4 | b c' b a g2 e'2 | d'3 c' b2 ^g2 | a4 .c'2 .d'2",
      mandolin: 'z8 | z8 | z8 | z2 .A2 z4',
      lute: '~E, 0 . . 2 0 . . 2',
    },
    // What she danced to as a child. The floor goes before the tune does.
    {
      loud: 'p',
      chords: 'C | F/C | C | G/C',
      glasses: "e2 d c B2 c2 | c4 A4 | G2 A B c2 d2 | B6 z2",
      cello: 'G8 | A8 | G8 | G6 z2',
      bass: 'C4 C4 | C4 C4 | C4 C4 | C4 C4',
    },
    {
      loud: 'p pp',
      chords: 'C Bdim | E7/B',
      glasses: "e2 d c B2 A2 | ^G6 z2",
      cello: 'G4 F4 | E6 z2',
      bass: 'C4 B,4 | B,8',
    },
    // The wheels take hold again, each a tooth too high.
    {
      loud: 'mp f',
      chords: 'Dm | C#dim7 | Em | D#dim7 | C/E | F | Bb/D | Ddim7/B',
      glasses:
        "f3 e d2 f2 | _b4 ^c2 e2 | g3 ^f e2 g2 | c'4 ^d2 ^f2 | g2 a b c'2 e'2 | d'3 c' a2 f2 | d'3 c' _b2 f2 | ^g4 .A2 .B2",
      mandolin: '~G, . 2 . 1 . 2 . 1',
      cello: 'A8 | G8 | B8 | A6 z2 | G4 c4 | A8 | F8 | D6 z2',
      bass: '~ 0 . . . 0 . . .',
    },
    {
      loud: 'mp',
      chords: 'Am | G#dim7 | Am | E/G# | F Bb | F/A C/E | Dm/F E7 | Am',
      glasses:
        'c3 B A2 c2 | f4 ^G2 B2 | A2 E2 A B c d | e4 .D2 .E2 | F2 A2 _B2 d2 | c _B A _B G2 e2 | d3 c B2 ^G2 | A4 z4',
      bells: 'z8 | z8 | z8 | z4 b4 | z8 | z8 | z8 | z4 a4',
      cello: 'z8 | B8 | z8 | ^G4 B4 | z8 | f4 e4 | z8 | c8',
      lute: clockwork,
    },
    {
      loud: 'mp p',
      chords: 'Dm/F | G#dim7 | Am/C | E7',
      glasses: 'f8 | ^G4 B2 d2 | e4 c4 | B4 ^G4',
      lute: clockwork,
      cello: 'z4 A4 | z4 B4 | z4 c4 | B4 z4',
    },
  ],
};

export default play(score);
