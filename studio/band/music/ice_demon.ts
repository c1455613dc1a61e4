import { play } from '../score/play';
import type { Score } from '../score/score';

// Rivera enters. A gavotte like clockwork, each key falling into the next, played on the rims of glasses: perfect manners, and
// nothing warm anywhere. Now and then the clockwork stops, and nobody has touched it.

const gavotte = "c'4 d'2 a2 | f4 b2 g2 | d4 e2 g2 | c'4 c'2 a2 | f4 d'2 b2 | f4 e2 ^g2 | b4 ^g2 b2 | a8";
const chords = 'Am Dm | Dm G/B | G/B C | C F/A | F/A Bdim/D | Bdim/D E7/G# | E7/G# | Am';
const clockwork = '~E, 0 . 2 . 1 . 2 . | 0 . 2 . 1 2 . .';

export const score: Score = {
  title: 'Ice Demon',
  key: 'Am',
  meter: '4/4',
  tempo: 100,
  room: 'hall',
  form: [
    { loud: 'mp', chords: 'Am | E7/B', lute: clockwork, bells: 'a8 | ^g4 b2 e2' },
    { loud: 'mp', chords, glasses: gavotte, lute: clockwork },
    {
      loud: 'mp mf',
      chords: 'F | Em | Dm | C/E | Bb | F/A | E7/G# | E7',
      glasses: "c'4 a2 f2 | g6 e2 | a4 f2 d2 | e4 g2 c'2 | d'4 _b2 f2 | c'6 a2 | b2 ^g2 e2 d'2 | b6 z2",
      cello: 'A4 c4 | B4 G4 | F4 D4 | G4 c4 | _B4 F4 | A4 c4 | B4 d4 | e8',
      lute: clockwork,
    },
    // The clock has stopped. She turns her head.
    {
      loud: 'pp p',
      pace: 0.92,
      chords: 'F | E | F | E | Dm | Am/C | Bdim/D | E',
      cello: 'A4 c4 | B6 z2 | A4 c4 | e8 | f4 d4 | e4 c4 | d4 B4 | B8',
      bells: "z4 c'4 | z4 b4 | z4 c'4 | z4 b4 | z4 a4 | z4 a4 | z4 f4 | z4 e4",
    },
    {
      loud: 'mf',
      chords,
      cello: gavotte,
      glasses: "e'4 f'4 | a'4 d'4 | g'4 g'4 | e'4 f'4 | c'4 f'4 | d'4 b4 | e'4 d'4 | c'8",
      bass: '~ 0 . . . 0 . . .',
      tune: 'cello',
    },
    {
      loud: 'mf f',
      chords: 'Am | Am/G | F#m7b5 | F | Am/E | Dm | E7/G# | E7',
      glasses:
        "e'2 c'2 a2 c'2 | e'2 c'2 a4 | e'2 c'2 a2 c'2 | f'8 | c'2 e'2 c'2 a2 | d'2 f'2 a'4 | ^g'2 e'2 d'2 b2 | ^g8",
      mandolin: '~A . 2 . 1 . 2 . 1',
      bass: 'A,4 A,4 | G,4 G,4 | ^F,4 ^F,4 | F,4 F,4 | E,4 E,4 | D4 D4 | ^G,4 ^G,4 | E,6 z2',
    },
    { loud: 'p', chords: 'Am | E7/B | Am/C | E7', lute: clockwork, bells: "a8 | z8 | c'8 | z8" },
    {
      loud: 'mp p',
      chords: 'F/A | Bdim/D | E7/G# | E',
      glasses: "f'2 c'2 a2 c'2 | d'4 b4 | e'2 b2 ^g2 b2 | e'6 z2",
      lute: clockwork,
    },
  ],
};

export default play(score);
