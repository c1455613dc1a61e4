import { play } from '../score/play';
import type { Score } from '../score/score';

// The voice in the amulet, and the first thing one hears of the game: courteous, close, and not to be trusted. He bows (a long
// note and a turn), each time from a step higher, and asks for a little more; the fourth bow comes from a key that isn't his. The
// cello has it, for that is his voice; the flute is whoever listens; the celesta over a bass that will not move is the amulet
// itself. It opens the piece and ends what others begin.

const plea =
  "e3 c3/2 B/2 c | A5 c | f3 d3/2 c/2 d | B3 e2 d | c2 e a3- | a2 g f2 e | g3 e3/2 d/2 e | c3 f2 a | _b3 g3/2 f/2 g | e3 g2 _b | a2 c' d'3- | d'2 c' b2 a | c'3 a3/2 ^g/2 a | f2 e d3- | d2 c B2 ^G";

export const score: Score = {
  title: 'Vanishing',
  key: 'Am',
  meter: '6/8',
  tempo: 56,
  room: 'chapel',
  form: [
    {
      loud: 'mp',
      chords: 'F/E | E',
      celesta: "c'3 a3/2 g/2 a | ^g5 z",
      cello: 'E6- | E4 z d',
      harp: '~B, 0 . . . . .',
    },
    // He gets as far as the last note, and it isn't home: he would rather leave something open.
    {
      loud: 'mp mf',
      chords: 'Am | F | Dm | E7/G# | Am | F | C | F/A | Gm | C7 | F | Bdim/F | Am/E | Dm | E7 | Dm/F',
      cello: `${plea} | A4 z2`,
      viola:
        'z6 | z3 F2 E | A,6 | D3 B,3 | A,6 | C6 | C6 | A,3 C3 | D6 | C3 E3 | F4 A2 | F3 D3 | E4 C2 | A,6 | E,6 | z2 D F2 A',
      bass: '~ 0 . . . . . | 0 . . . . 0',
    },
    // Somebody takes up what he left in the air, in a light of her own.
    {
      loud: 'mp',
      chords: 'C/E | Am7 | F | C/E | Dm7 | G | Am | Dm7/F . . G7 . .',
      flute: "g2 c' d'2 c' | c'2 b g3 | a2 a c'2 a | g3 c2 e | f2 g a2 c' | b4 c' d' | e'3 d'2 c' | a3 b3",
      viola: 'z6 | z3 E2 D | C6 | E6 | D4 F2 | D6 | E4 C2 | C3 D3',
      bass: '~ 0 . . . . .',
    },
    // What he is when nobody contradicts him: he doesn't bow. He stops on a question.
    {
      loud: 'mf f',
      chords: 'Dm/F | Gm | A7/C# | Dm | Bb/D | Gm | E7/G# | E7',
      cello: "d'3 a2 f | _b4 a g | a2 g e2 g | f3 a2 c' | _b2 a _b2 d' | d'3 _b2 g | b2 ^g e2 b | d'5 z",
      tenor: 'F6 | D6 | E6 | F4 z2 | D6 | G6 | E6 | ^G5 z',
      harp: '~D, 0 . 2 3 2 3 | 0 . 2 3 . 2',
      bass: '~ 0 . . 0 . . | 0 . . . . .',
    },
    {
      loud: 'mp',
      pace: 0.94,
      chords: 'F/E | E | F/E | E7',
      celesta: "c'3 a3/2 g/2 a | ^g5 z | z2 e' c'2 a | b3 d'3",
      cello: 'E6- | E6 | E6- | E6',
      harp: '~B, 0 . . . . .',
    },
    // Now she says all of it, and he bows into every gap. She has nearly reached the end when she finds herself bowing too.
    {
      loud: 'mp mf',
      chords: 'C/E | Am7 | F | C/E | A7/C# | Dm | Am/C | G | Am | Dm | Fm/C | G/B | Am | F | Dm/F | G7/F',
      flute:
        "g2 c' d'2 c' | c'2 b g3 | a2 a c'2 a | g3 c2 d | e3 f2 g | a4 c' d' | e'3 d'2 c' | b2 c' d'2 b | c'2 d' e'3- | e'2 d' f'3- | f'2 _e' c'2 _a | g3 c'2 d' | e'3 c'3/2 b/2 c' | a4 c'2 | d'2 c' b2 d' | b5 z",
      cello:
        'z6 | z3 e3/2 d/2 e | c5 z | z3 G3 | A4 ^c2 | f3 e2 d | e6 | d4 G2 | z3 c3/2 B/2 c | A5 z | z2 c _A3 | G4 z2 | z6 | z3 f3/2 e/2 f | d4 A2 | z3 d2 g',
      bass: '~ 0 . . . . . | 0 . . . . 0',
      viola: '~G, 1',
    },
    // The amulet has been listening. It has her tune by heart, and puts his bow at the end of it: the one that the piece begins with,
    // but for a half tone.
    {
      loud: 'mp p',
      chords: 'C/E | Em | F/E | C/E | Am/E | G/E | F/E | C/E',
      celesta: "g2 c' d'2 c' | c'2 b g3 | a2 a c'2 a | g3 c2 e | a2 c' e'2 c' | d'2 b g3 | c'3 a3/2 g/2 a | g5 z",
      cello: 'E6- | E6 | E6- | E6 | E6- | E6 | E6- | E5 z',
      harp: '~G, 0 . . . . .',
    },
    // The same plea, begun as if all were well, in her key; and she puts her tune into his long notes. Where he bowed from the
    // wrong key, the whole house now goes with him.
    {
      loud: 'mp mf',
      chords: 'C | Dm/F | Bb/D | E7/D | Am/E | F | C/E | Dm7 | Eb | A7/C# | Dm | Bdim/F | Am/E | Dm | E7 | Am/C',
      cello: `${plea} | A4 z2`,
      flute:
        "z6 | z2 f a2 c' | d'5 z | z6 | z3 c'2 d' | c'4 z2 | z6 | z6 | z6 | z6 | z3 f2 a | b6 | c'4 z2 | z3 a2 f | ^g6 | a2 c' e'2 c'",
      viola: '~E, 12',
      bass: '~ 0 . . . . . | 0 . . . . 0',
    },
    // It has not forgotten.
    {
      loud: 'mp p',
      chords: 'C/E | Em | F/E | C/E',
      celesta: "g2 c' d'2 c' | c'2 b g3 | a3 f3/2 e/2 f | g3 c'3",
      cello: 'E6- | E6 | E6- | E5 z',
      harp: '~G, 0 . . . . .',
    },
  ],
};

export default play(score);
