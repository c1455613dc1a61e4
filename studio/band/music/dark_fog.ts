import { play } from '../score/play';
import type { Score } from '../score/score';

// Two big men in white cloaks who find this funny. The horn tells a joke; the cello has heard it before and gives the ending
// away. Their laughter is short notes in pairs, and it goes on for a moment too long. Then nobody laughs, which is worse, and
// the ending comes once more, slowly, in a key where it isn't one.

const joke = '.E2 .A2 ^G A3 | c3 B A2 z2 | .F2 .A2 ^G A3 | d3 c B2 z2';
const jokeChords = 'Am | Am/C | F | Dm E7';
const ending = "z2 .e'2 .c'2 .a2 | e4 z4";
const tread = '~ 0 . . 3 0 . . . | 0 . . 3 0 . 2 .';
const drums = '~ D . . s . . k . | D . . s . k . .';
const chops = '~A,, . . 23 . . . 23 . | . . 23 . . . 3 2';

export const score: Score = {
  title: 'Dark Fog',
  key: 'Am',
  meter: '4/4',
  tempo: 84,
  room: 'field',
  lilt: [0, 0.05, 0, 0.05],
  form: [
    { loud: 'mp', chords: 'Am | E7', bass: tread, lute: chops, drum: drums },
    { loud: 'mp', chords: jokeChords, horn: joke, bass: tread, lute: chops, drum: drums },
    {
      loud: 'mp mf',
      chords: 'E7 | E7/G#',
      horn: '.E2 .B2 ^A B3 | d6 z2',
      bass: 'E2 z2 B,2 z2 | ^G,2 z6',
      drum: '~ D . . s . . k . | D',
    },
    { loud: 'mf', chords: 'Am | Am', cello: ending, drum: '~ . . . . . . . . | D . . . s . . .' },
    // He tells it to the end all the same.
    {
      loud: 'mf',
      chords: 'Am | F | Dm E7 | Am',
      horn: 'z2 .c2 .A2 .E2 | c2 .c .c .B .B A2 | d3 c B2 ^G2 | A6 z2',
      cello: "z8 | z8 | z8 | z2 .c' .c' .b .b a2",
      bass: tread,
      lute: chops,
      drum: drums,
      tune: 'horn',
    },
    {
      loud: 'mf',
      chords: 'Am | F/A | Dm | E7 | Dm | C/E | Bb | E7',
      cello:
        ".e2 .a2 ^g a3 | .a2 .c'2 b c'3 | d'2 .d' .d' .c' .c' a2 | ^g4 e4 | a3 g f2 .d2 | g3 f e2 .c2 | f2 .f .f .d .d _B2 | e6 z2",
      horn: 'z8 | z8 | z8 | z2 .E .E .D .D B,2 | z8 | z8 | z8 | z2 .E .E .D .D B,2',
      bass: tread,
      drum: drums,
      tune: 'cello',
    },
    {
      loud: 'mf pp',
      chords: 'Am | Dm/A | E7/G# | Am',
      horn: '.c .c .B .B .A2 z2 | .d .d .c .c .A2 z2 | .B .B .A .A .^G2 z2 | .A2 z2 .A2 z2',
      bass: 'A,2 z2 A,2 z2 | A,2 z6 | ^G,2 z6 | A,2 z6',
      drum: '~ D . . s . . k . | D . . s . . . . | D . . . . . . . | .',
      tune: 'horn',
    },
    // They look at her.
    {
      loud: 'p',
      pace: 0.96,
      chords: 'Am | Am/C | Dm | Dm/F | F | C/E | Am/E | E',
      viola: 'e6 f2 | e4 c4 | d6 e2 | d4 A4 | c6 e2 | g6 f2 | e4 ^d4 | e6 z2',
      harmonium: '~D, 12',
      bass: 'A,4 z4 | C4 z4 | D4 z4 | z8 | F4 z4 | z8 | E4 z4 | z4 E4',
    },
    {
      loud: 'p mp',
      pace: 0.92,
      chords: 'Bb | Bb | Gm/Bb | E7',
      horn: 'd4 _B4 | F6 z2 | d4 _B4 | E6 z2',
      harmonium: '~D, 012',
      drum: '~ . . . . . . . . | . . . . s . . .',
    },
    // One of them has stepped behind her, and begins from the beginning.
    {
      loud: 'p mf',
      chords: 'Am | Am | Dm/A | Dm/A | Am | F/A | E7 | E7/G#',
      horn: '.E2 .A2 z4 | z8 | .F2 .A2 z4 | z8 | .E2 .A2 ^G A3 | c3 B A2 z2 | .E2 .B2 ^A B3 | d6 z2',
      viola: 'z8 | e6 c2 | z8 | f6 d2 | z8 | z8 | z8 | z8',
      bass: 'A,2 z6 | z4 A,2 z2 | A,2 z6 | z4 D2 z2 | A,2 z2 A,2 z2 | A,2 z2 C2 z2 | E2 z2 B,2 z2 | ^G,2 z2 B,2 D2',
      drum: '~ . . . . . . k . | . . . . s . . . | . . . . . . k . | . . . . s . . . | D . . s . . k . | D . . s . . k . | D . k s . . k . | D . k s . k k k',
      tune: 'horn',
    },
    // Both at once, an octave apart.
    {
      loud: 'mf f',
      chords: 'Am | Am/C | F | E7 | Am | F/A | Bb | E7',
      viola:
        ".e2 .a2 ^g a3 | c'3 b a2 z2 | .f2 .a2 ^g a3 | b3 a ^g2 z2 | c'3 b a4 | c'2 .c' .c' .b .b a2 | _b3 a f2 d2 | ^g6 z2",
      horn: '.E2 .A2 ^G A3 | c3 B A2 z2 | .F2 .A2 ^G A3 | B3 A ^G2 z2 | c3 B A4 | c2 .c .c .B .B A2 | _B3 A F2 D2 | ^G6 z2',
      bass: '~ 0 . . 0 0 . . . | 0 . . 3 0 . 2 .',
      drum: '~ D . k s . . k . | D . k s . k k .',
      tune: 'viola',
    },
    { loud: 'mf', chords: 'Am | Am', cello: ending, drum: '~ . . . . . . . . | D . . . s . . .' },
    // Have you heard this one? The horn has.
    {
      loud: 'mp p',
      chords: jokeChords,
      cello: ".e2 .a2 ^g a3 | c'3 b a2 z2 | .f2 .a2 ^g a3 | d'2 .a2 ^g4",
      bass: tread,
      lute: chops,
      drum: drums,
    },
  ],
};

export default play(score);
