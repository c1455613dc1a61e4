import { play } from '../score/play';
import type { Score } from '../score/score';

// The voice in the amulet, and the first thing one hears of the game: courteous, close, and not to be trusted. He bows (a long
// note and a turn) and asks for a little more than the last time. The cello has it, for that is his voice; the flute is whoever
// listens; the celesta over a bass that will not move is the amulet itself. It opens the piece and ends what others begin.

const bow = 'e3 c3/2 B/2 c | A5 c | f3 d3/2 c/2 d | B3 e2 d';
const bowChords = 'Am | F | Dm | E7/G#';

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
    {
      loud: 'mp',
      chords: `${bowChords} | Am/C | F | Dm E7 | Am`,
      cello: `${bow} | c2 e a3- | a2 g f2 e | d3 ^g2 b | a5 z`,
      harp: '~E, 0 . 2 3 . 2 | 0 . 2 . 3 . | 0 . 2 3 . 2 | 0 . . 2 . . | 0 2 3 2 3 2 | 0 . 3 2 . . | 0 . 2 3 . . | 0 . 2 . . .',
      celesta: "z6 | z6 | z6 | z6 | z6 | z6 | z6 | z3 e'2 c'",
    },
    // He has left his last note in the air, and somebody takes it up, in a light of her own. The harp goes on bowing under it.
    {
      loud: 'mp',
      chords: 'C | Am7 | F | C/E | Dm7 | G7/B | C | Fm/C | C/E | G7 | Em7 | G/D',
      flute:
        "g2 c' d'2 c' | c'2 b g3 | a2 a c'2 a | g5 e | f2 g a2 c' | b4 c' d' | e'3 d'2 c' | _a3 c'2 _a | g2 c' d'2 e' | f'3 d'2 b | e'2 d' b2 g | b5 z",
      alto: 'z6 | z6 | z3 F3 | G5 z | A6 | F3 D3 | E6 | F6 | E6 | F6 | E6 | D5 z',
      celesta: "z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z2 b d'2 b",
      harp: '~G, 0 2 3 4 3 2 | 0 . . . . . 4 . . 3 4 .',
    },
    // She has one note left of her sentence when he thanks her, and asks for more.
    {
      loud: 'mp mf',
      chords: 'C/E | G/B E7/G# | Am | C',
      cello: 'e3 c3/2 B/2 c | d3 B2 ^G | A2 c e2 a | g3 e2 c',
      flute: "c'2 z4 | z6 | z6 | z6",
      harp: '~E, 0 . 2 3 . 2 | 0 . 2 . 3 .',
    },
    // The amulet has been listening. It has her tune by heart, and puts his bow at the end of it: the one that the piece begins with,
    // but for a half tone.
    {
      loud: 'mp p',
      chords: 'C/E | Em | F/E | C/E | Am/E | G/E | F/E | C/E',
      celesta: "g2 c' d'2 c' | c'2 b g3 | a2 a c'2 a | g5 e | a2 c' e'2 c' | d'2 b g3 | c'3 a3/2 g/2 a | g5 z",
      cello: 'E6- | E6 | E6- | E6 | E6- | E6 | E6- | E5 z',
      harp: '~G, 0 . 2 3 . . | 0 . . 2 . .',
    },
    // Both are polite, and neither lets the other finish. The listener is nearly home in a key of her own.
    {
      loud: 'mp mf',
      chords: 'F | Dm | G7/B | C | A7/C# | Dm | F | G7',
      flute: "f3 a3/2 g/2 a | a4 z2 | z3 b3/2 a/2 b | c'4 z2 | z3 ^c'3/2 b/2 ^c' | d'4 c'2 | a2 c' a2 f | g5 d",
      cello: 'z6 | z3 d3/2 c/2 d | f4 z2 | z3 e3/2 d/2 e | g4 z2 | z3 A2 d | c6 | B5 z',
      harp: '~G, . 23 . . 23 . | . 23 . . . 34',
      bass: '~ 0 . . . . .',
    },
    // The listener speaks his sentence now, and he comes in before it is over.
    {
      loud: 'mp',
      chords: 'Am | Fmaj7 | Dm | A7/C#',
      flute: 'e3 c3/2 B/2 c | {B}A5 c | {g}f3 d3/2 c/2 d | e3 ^c2 g',
      cello: 'z6 | e3 c3/2 B/2 c | A5 z | z3 G2 A',
      harp: '~E, 0 . . . 2 3 | 0 . . 3 2 .',
    },
    // What he is when nobody contradicts him: he doesn't bow. He stops on a question.
    {
      loud: 'mf f',
      chords: 'Dm | Gm/Bb | A7/C# | Dm | Bb | Gm | E7/G# | E7',
      cello: "d'3 a2 f | _b4 a g | a2 g e2 g | f4 z a | _b2 a _b2 d' | d'3 _b2 g | b2 ^g e2 b | d'5 z",
      tenor: 'F6 | D6 | E6 | F4 z2 | D6 | G6 | E6 | ^G5 z',
      harp: '~D, 0 . 2 3 2 3 | 0 . 2 3 . 2',
      bass: '~ 0 . . 0 . . | 0 . . . . .',
    },
    {
      loud: 'mp',
      pace: 0.94,
      chords: 'F/E | E | F/E | E',
      celesta: "c'3 a3/2 g/2 a | ^g5 z | z2 e' c'2 a | b6",
      cello: 'E6- | E6 | E6- | E6',
      harp: '~B, 0 . . . . . | . . . . 2 .',
    },
    // The same note in another light. She thinks of her tune, and it does not come whole.
    { loud: 'p mp', chords: 'Em7 | G7', flute: "b5 a | g2 a b2 d'", harp: '~G, 0 . 2 . 3 . | 0 . 2 3 4 3' },
    {
      loud: 'mp',
      chords: 'F | C/E Am7 | Dm7 | G7 G7/F',
      flute: "a3 c'2 b | g5 e | f2 g a2 c' | b3 d'2 b",
      cello: 'z6 | z3 G2 E | F6 | z3 F2 G',
      harp: '~G, 0 . 234 . . . | 0 . 23 . . 34',
    },
    // He bows lower than before, and from the wrong key.
    {
      loud: 'mp',
      chords: 'Am/C | F/A | Bb/D | E7',
      cello: 'A3 E2 C | F5 A | _B3 F3/2 E/2 F | ^G3 B2 d',
      celesta: "z3 e'2 d' | c'6 | z3 d'2 c' | b6",
      harp: '~E, 0 . . . . . | 0 . . 2 . .',
      tune: 'cello',
    },
    // He has the word again, and she puts hers into his long notes.
    {
      loud: 'mp mf',
      chords: 'Am/C | F | Dm | G/B | F | Bb/D | E7 | Am',
      cello: "c2 e a3- | a2 g f2 e | d3 f2 a | g3 b2 d' | {d'}c'5 a | _b3 g2 f | e2 d B2 ^G | A5 z",
      flute: "z4 c' d' | c'4 z2 | z6 | z6 | z2 a c'2 a | f4 z2 | z6 | z2 e' c'2 a",
      alto: 'E6 | C6 | F6 | D6 | F6 | D6 | D6 | E5 z',
      harp: '~E, 0 . 2 3 2 3 | 0 . 2 3 . 2',
    },
    // It has not forgotten.
    {
      loud: 'mp p',
      chords: 'C/E | Em | F/E | C/E',
      celesta: "g2 c' d'2 c' | c'2 b g3 | a3 f3/2 e/2 f | g5 z",
      cello: 'E6- | E6 | E6- | E5 z',
      harp: '~G, 0 . 2 3 . . | 0 . . 2 . .',
    },
  ],
};

export default play(score);
