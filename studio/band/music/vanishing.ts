import { play } from '../score/play';
import type { Score } from '../score/score';

// The voice in the amulet, and the first thing one hears of the game: courteous, close, and not to be trusted. He bows (a long
// note and a turn), each time from a step higher, and each time he talks for a bar longer. The amulet prompts him: in every pause
// the celesta gives him the note for his next bow. The third time it gives him one that is a half tone flat, he takes it, and the
// bass will not move until it has got another name and belongs to his own key. The cello has it, for that is his voice; the flute
// is whoever listens.

const request =
  "e3 c3/2 B/2 c | A4 z2 | f3 d3/2 c/2 d | B2 d g2 f | e4 z2 | g3 e3/2 d/2 e | c2 e a2 b | c'3 b2 a | g2 f d z2";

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
      cello: 'E6- | E4 z2',
      harp: '~B, 0 . . . . .',
    },
    // The last bow is the first one, an octave higher. From there he comes all the way down, and stops where he began.
    {
      loud: 'mf',
      chords: 'Am | F/A | Dm | G7/B | C | C/E | F | F/A | G7/B | Fm/Ab | Fm/Ab | Fm/Ab | E7/G# | Am | Dm/F | G6',
      cello: `${request} | _a3 f3/2 _e/2 f | c2 f _a2 _b | c'3 _b2 _a | ; ^g2 b d'2 b | e'3 c'3/2 b/2 c' | a2 g f2 d | e5 z`,
      celesta: "z6 | z4 f' f' | z6 | z6 | z4 g' g' | z6 | z6 | z6 | z4 _a' _a' | z6 | z6 | z6 | z6 | z6 | z6 | z6",
      viola:
        'z6 | z6 | z6 | z6 | z6 | z3 G,2 B, | A,6 | C3 D2 C | B,6 | C3 D2 _E | C4 _A,2 | F4 D2 | E6 | C3 D2 E | D4 A,2 | B,3 D2 B,',
      harp: '~C, . . . 1 . . | . . . 1 2 . | . . . 1 . . | . . 1 . 2 . | . . 1 2 3 . | . . . 2 . . | . . 1 2 . 3 | . . . 2 . 1 | . . 1 . . . | . 1 2 3 2 1 | . 1 2 3 2 1 | . 1 2 3 2 1 | . 1 2 3 . . | 123 . . . . . | . . 1 . 2 . | . . . . . .',
      bass: '~ 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . 0 | 0 . . . . . | 0 . . . . 0 | 0 . . . . . | 0 . . 0 . . | 0 . . 0 . . | 0 . . 0 . . | 0 . . 0 . 0 | 0 . . . . . | 0 . . . . . | 0 . . . . .',
      tune: 'cello',
    },
    // Somebody takes up what he left in the air, in a light of her own. He doesn't let her finish.
    {
      loud: 'mp',
      chords: 'C/E | Am7 | F | C/E | Dm7 | G | Am | Dm7/F',
      flute: "g4 c'2 | d'2 c' g3 | a4 c'2 | g4 z e | f2 g a2 c' | b3 z c' d' | e'3 d'2 c' | a2 z4",
      viola: 'z6 | z3 E2 D | C6 | E6 | D4 F2 | D6 | E4 C2 | C5 z',
      cello: "z6 | z6 | z6 | z6 | z6 | z6 | z6 | z3 .a .b .^c'",
      harp: '~C, . . . . . . | . . 1 2 . . | . . . . . . | . . 1 2 3 . | . . . . . . | . . 1 2 . . | . . 1 . 2 . | . . . . . .',
      bass: '~ 0 . . . . .',
      tune: 'flute',
    },
    // What he is when nobody contradicts him: he doesn't bow. The flat note is the one he bites on. He stops on a question, and
    // nobody breathes.
    {
      loud: 'f',
      bow: 3,
      chords: 'Dm/F | Dm7b5/F | Fm | G7/F | Am/E | Dm/F | Dm7b5/Ab | Adim7',
      cello:
        "d'3 a2 .f | d'3 _a2 .f | c' c' _b _a2 .f | b3 g2 .d | .A .c .e a2 c' | .A .d .f a2 d' | ._A .d .f _a2 d' | ^d'3 z3",
      tenor: 'A,6 | _A,6 | _A,6 | G,6 | A,6 | A,6 | _A,6 | A,3 z3',
      harp: '~C, 0 1 2 3 2 1 | 0 1 2 3 2 1 | 0 1 2 3 2 1 | 0 1 2 3 . . | 0 . . 123 . . | 0 . . 123 . . | 0 . . 123 . . | 0123 . . . . .',
      bass: '~ 0 . 0 0 . 0 | 0 . 0 0 . 0 | 0 . 0 0 . 0 | 0 . 0 0 . . | 0 . . 0 . . | 0 . . 0 . . | 0 . . 0 . . | 0 . . . . .',
      tune: 'cello',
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
        "g4 c'2 | d'2 c' g3 | a4 c'2 | g4 z d | e3 f2 g | a4 c' d' | e'3 d'2 c' | b4 z b | c'2 d' e'3- | e'2 d' f'3- | f'2 _e' c'2 _a | g3 z c' d' | e'3 c'3/2 b/2 c' | a4 c'2 | d'2 c' b2 d' | b5 z",
      cello:
        'z6 | z3 e3/2 d/2 e | c5 z | z3 G3 | A4 ^c2 | f3 e2 d | e6 | d4 G2 | z3 c3/2 B/2 c | A5 z | z2 c _A3 | G4 z2 | z6 | z3 f3/2 e/2 f | d4 A2 | z3 d2 g',
      bass: '~ 0 . . . . . | 0 . . . . 0',
      harp: '~C, . . . . . . | . . . . . . | . . . . . . | . . 1 2 3 . | . . 1 . . . | . . 1 2 . . | . . 1 2 . 3 | . . 1 . . . | 1 . . 2 . . | 1 . . 2 . . | 123 . . . . . | . . 1 2 . . | . . . . . . | . . 1 2 . . | . . 1 . 2 . | . . . . . .',
      tune: 'flute',
    },
    // The amulet has been listening. It has her tune by heart, and puts his bow at the end of it: the one that the piece begins with,
    // but for a half tone.
    {
      loud: 'mp p',
      chords: 'C/E | G/E | F/E | C/E | Am/E | G/E | F/E | C/E',
      celesta: "g4 c'2 | d'2 b g3 | a4 c'2 | g3 c2 e | a2 c' e'2 c' | d'2 b g3 | c'3 a3/2 g/2 a | g5 z",
      cello: 'E6- | E6 | E6- | E6 | E6- | E6 | E6- | E5 z',
      harp: '~G, 0 . . . . .',
    },
    // He asks again, as if nothing had been. He has found the right step in the meantime, and all those above it; she puts her tune
    // into his pauses, where the amulet used to be.
    {
      loud: 'mp f',
      chords: 'C | F/C | Dm/F | G7/F | C/E | Em | F | Am/C | G7/B | F/A | F | Dm7 | G/B | Am | Dm/F | Em',
      cello: `${request} | a3 f3/2 e/2 f | c2 f a2 b | c'3 b2 a | b3 g3/2 f/2 g | e'3 c'3/2 b/2 c' | a2 g f2 d | e5 z`,
      flute:
        "z6 | z2 a c'2 a | a3 z3 | z6 | z2 g c'2 d' | b3 z3 | z6 | z6 | z2 b d'2 b | c'4 z2 | z6 | z6 | z2 d' g'2 f' | e'3 z3 | z6 | z2 g b2 d'",
      viola:
        'z6 | z6 | z6 | z6 | z6 | z3 G,2 B, | A,6 | C3 D2 C | B,6 | C3 D3 | C4 A,2 | F4 E2 | D3 E2 D | C3 D2 E | D4 A,2 | G,6',
      harp: '~C, . . . 1 . . | . . . 1 2 . | . . 1 . . . | . . 1 . 2 . | . . 1 2 3 . | . . . 2 . . | . . 1 2 . 3 | . . . 2 . 1 | . . 1 . 2 . | . 1 2 3 . . | . 1 2 3 . . | . 1 2 3 2 1 | . 1 2 3 2 1 | 123 . . . . . | . . 1 . 2 . | . . . 1 . .',
      bass: '~ 0 . . . . . | 0 . . . . 0',
      tune: 'cello',
    },
    // It has not forgotten.
    {
      loud: 'p mp',
      chords: 'C/E | G/E | F/E | C/E',
      celesta: "g4 c'2 | d'2 b g3 | a3 f3/2 e/2 f | g3 c'3",
      cello: 'E6- | E6 | E6- | E5 z',
      harp: '~G, 0 . . . . .',
    },
  ],
};

export default play(score);
