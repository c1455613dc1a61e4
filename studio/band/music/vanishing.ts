import { play } from '../score/play';
import type { Score } from '../score/score';

// The voice in the amulet, and the first thing one hears of the game: courteous, close, and not to be trusted. He bows (a long
// note and a turn), each time from a step higher, and each time he talks for a bar longer. The amulet prompts him: in every pause
// the celesta gives him the note for his next bow. The third time it gives him one that is a half tone flat, he takes it, and the
// bass will not move until it has got another name and belongs to his own key. The cello has it, for that is his voice; the flute
// is whoever listens.

const request =
  "e3 c3/2 B/2 c | A4 z2 | f3 d3/2 c/2 d | B2 d g2 f | e4 z2 | g3 e3/2 d/2 e | c2 e a2 b | c'3 b2 a | g2 f d z2";

// The turn without its dot: he is at ease.
const gently = (bows: string) => bows.replaceAll('3/2', '').replaceAll('/2', '');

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
      viola: 'A,6 | ^G,6',
      harp: '~B, 0 . . . . .',
    },
    // The last bow is the first one, an octave higher. From there he comes all the way down, and stops where he began.
    {
      loud: 'mf',
      chords: 'Am | F/A | Dm | G7/B | C | C/E | F | F/A | G7/B | Fm/Ab | Fm/Ab | Fm/Ab | E/G# | Am | Dm/F | G6',
      cello: `${request} | _a3 f3/2 _e/2 f | c f _a3 _b | c'3 _b2 _a | ; ^g4 b d' | e'3 c'3/2 b/2 c' | a2 g f2 d | e5 z`,
      celesta: "z6 | z4 f' f' | z6 | z6 | z4 g' g' | z6 | z6 | z6 | z4 _a' _a' | z6 | z6 | z6 | z6 | z6 | z6 | z6",
      viola:
        'z6 | z6 | z6 | z6 | z6 | z3 G,2 B, | A,6 | C3 D2 C | B,6 | C3 D2 _E | C4 _A,2 | F4 D2 | E6 | C3 D2 E | D4 A,2 | B,3 D2 B,',
      harp: '~G, . . . 1 . . | . . . 1 2 . | . . . 1 . . | . . 1 . 2 . | . . 1 2 3 . | . . . 2 . . | . . 1 2 . 3 | . . . 2 . 1 | . . 1 . . . | . 1 2 3 2 1 | . 1 2 3 2 1 | . 1 2 3 2 1 | . 1 2 3 . . | 123 . . . . . | . . 1 . 2 . | . . . . . .',
      bass: '~ 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . 0 | 0 . . . . . | 0 . . . . 0 | 0 . . . . . | 0 . . 0 . . | 0 . . 0 . . | 0 . . 0 . . | 0 . . 0 . 0 | 0 . . . . . | 0 . . . . . | 0 . . . . .',
      tune: 'cello',
    },
    // Somebody takes up what he left in the air, in a light of her own. He doesn't let her finish.
    {
      loud: 'mp',
      chords: 'C/E | Am7 | F | G',
      flute: "g4 c'2 | d'2 c' g3 | a4 c'2 | b3 z3",
      viola: 'z6 | z3 E2 D | C6 | D5 z',
      cello: 'z6 | z6 | z6 | z3 G B d',
      harp: '~G, . . . . . . | . . 1 2 . . | . . . . . . | . . 1 2 . .',
      bass: '~ 0 . . . . .',
      tune: 'flute',
    },
    // What he is when nobody contradicts him: he doesn't bow. The flat note is the one he bites on. He stops on a question, and
    // nobody breathes.
    {
      loud: 'f',
      bow: 3,
      chords: 'Dm/F | Ddim/F | Fm | G/F | Am/E | Dm/F | Ddim/Ab | Adim7',
      cello:
        "d'3 a2 .f | d'3 _a2 .f | c' c' _b _a2 .f | b3 g2 .d | .A .c .e a2 c' | .A .d .f a2 d' | ._A .d .f _a2 d' | ^d'3 z3",
      tenor: 'A,6 | _A,6 | _A,6 | G,6 | A,6 | A,6 | _A,6 | A,3 z3',
      harp: '~G, 0 1 2 3 2 1 | 0 1 2 3 2 1 | 0 1 2 3 2 1 | 0 1 2 3 . . | 0 . . 123 . . | 0 . . 123 . . | 0 . . 123 . . | 1234 . . . . .',
      bass: '~ 0 . 0 0 . 0 | 0 . 0 0 . 0 | 0 . 0 0 . 0 | 0 . 0 0 . . | 0 . . 0 . . | 0 . . 0 . . | 0 . . 0 . . | 0 . . . . .',
      tune: 'cello',
    },
    {
      loud: 'mf',
      pace: 0.94,
      chords: 'F/E | E | F/E | E7',
      celesta: "c'3 a3/2 g/2 a | ^g5 z | z2 e' c'2 a | b3 d'3",
      cello: 'E6- | E6 | E6- | E6',
      viola: 'A,6 | ^G,6 | A,6 | ^G,4 B,2',
      harp: '~B, 0 . . . . .',
    },
    // Now she says all of it, and he bows into every gap.
    {
      loud: 'mp',
      chords: 'C/E | Am7 | F | C/E | A7/C# | Dm | Am/C | A7',
      flute: "g4 c'2 | d'2 c' g3 | a4 c'2 | g4 z d | e2 f g3 | a4 c' d' | e'3 d'2 c' | ^c'4 z2",
      cello: 'z6 | z3 e3/2 d/2 e | c5 z | z3 G3 | A4 ^c2 | f3 e2 d | e6 | z3 e3/2 d/2 e',
      harp: '~G, . . . . . . | . . . . . . | . . . . . . | . . 1 2 3 . | . . 1 . . . | . . 1 2 . . | . . 1 2 . 3 | . . 1 . . .',
      bass: '~ 0 . . . . . | 0 . . . . 0',
      tune: 'flute',
    },
    // And then it is she who asks, with his words, in a key that is higher than his, and the amulet prompts her as it prompted him.
    // He only nods. Once they went home by her road; now she arrives at his door.
    {
      loud: 'mp f',
      chords: 'Dm | Bb/D | Gm | C7/E | F | F/A | Bb | Bb/D | C7/E | G/B | G | Dm | C/E | F | Dm/F E7 | Am',
      flute:
        "a4 f/2 e/2 f | d4 z2 | _b4 g/2 f/2 g | e2 g c'2 _b | a4 z2 | c'4 a/2 g/2 a | f2 a d'2 e' | f'3 e'2 d' | c'2 _b g z2 | d'2 b4 | g b d'3 e' | f'4 d'2 | e'4 c'/2 b/2 c' | a2 c'4 | d'2 c' b2 ^g | a5 z",
      celesta: "z6 | z4 _b _b | z6 | z6 | z4 c' c' | z6 | z6 | z6 | z4 d' d' | z6 | z6 | z6 | z6 | z6 | z6 | z6",
      cello:
        'z3 D2 F | z2 F _B2 d | _B3 G2 D | C4 E2 | z2 F A2 c | c4 A2 | _B3 A2 G | F4 _B2 | G4 z2 | z2 D G2 B | d4 B2 | A3 F2 A | G4 c2 | c3 F3 | A3 ^G2 B | c6',
      harp: '~G, . . . 1 . . | . . 2 3 . . | . . . 1 . 2 | . . 1 . 2 . | . . 1 2 3 . | . . . 2 . . | . . 1 2 . 3 | . 1 2 3 . . | . . 1 2 . . | . . 1 . 2 . | . 1 2 3 . . | . 1 2 3 2 1 | . 1 2 3 2 1 | 123 . . . . . | . . 1 . 2 . | . 1 2 3 4 .',
      bass: '~ 0 . . . . . | 0 . . . . . | 0 . . . . 0 | 0 . . 0 . . | 0 . . . . . | 0 . . . . 0 | 0 . . 0 . . | 0 . . 0 . . | 0 . . . . . | 0 . . . . 0 | 0 . . 0 . . | 0 . . 0 . . | 0 . . 0 . 0 | 0 . . . . . | 0 . . 0 . . | 0 . . . . .',
      tune: 'flute',
    },
    // He asks again, and he has found the right step in the meantime, and all those above it. She puts her tune into his pauses,
    // where the amulet used to be. On the highest step they bow together, and go home by her road. So far everything is true.
    {
      loud: 'mp f',
      chords: 'C | F/C | Dm/F | G7/F | C/E | Em | F | Am/C | G7/B | F/A | F | Dm | G/B | Am | Dm/F G7 | C C/E',
      cello: `${gently(request)} | a3 f e f | c f a3 b | c'4 b a | g2 b d'3 | e'3 c' b c' | a2 g f d B | c5 z`,
      flute:
        "z6 | z2 a c'2 a | a3 z3 | z6 | z2 g c'2 d' | b3 z3 | z6 | z6 | z2 b d'2 b | c'4 z2 | z6 | z6 | b3 d'2 f' | e'3 c' b c' | d'3 b2 d' | e'5 z",
      viola:
        'z6 | z6 | z6 | z6 | z6 | z3 G,2 B, | A,6 | C3 D2 C | B,6 | C3 D3 | C4 A,2 | F4 E2 | D4 B,2 | C3 D2 E | C3 B,3 | G,6',
      harp: '~G, . . . 1 . . | . . . 1 2 . | . . 1 . . . | . . 1 . 2 . | . . 1 2 3 . | . . . 2 . . | . . 1 2 . 3 | . . . 2 . 1 | . . 1 . 2 . | . 1 2 3 . . | . 1 2 3 . . | . 1 2 3 2 1 | . 1 2 3 2 1 | 123 . . . . . | . . 1 . 2 . | . 2 3 4 5 .',
      bass: '~ 0 . . . . . | 0 . . . . 0 | 0 . . . . . | 0 . . 0 . . | 0 . . . . . | 0 . . . . 0 | 0 . . 0 . . | 0 . . 0 . . | 0 . . . . . | 0 . . . . 0 | 0 . . 0 . . | 0 . . 0 . . | 0 . . 0 . 0 | 0 . . . . . | 0 . . 0 . . | 0 . . 0 . .',
      slowing: true,
      tune: 'cello',
    },
    // The amulet has been listening. It has her tune by heart, and puts his bow at the end of it: the one that the piece begins with,
    // but for a half tone.
    {
      loud: 'mf',
      chords: 'C/E | G/E | F/E | C/E | Am/E | G/E | F/E | C/E',
      celesta: "g4 c'2 | d'2 b g3 | a4 c'2 | g3 c2 e | a2 c' e'3 | d'2 b g3 | c'3 a3/2 g/2 a | g3 g a b",
      cello: 'E6- | E6 | E6- | E6 | E6- | E6 | E6- | E5 z',
      viola: 'G,6- | G,6 | A,6 | G,6 | C6 | B,6 | A,6 | G,4 z2',
      harp: '~G, 0 . . . . .',
    },
  ],
};

export default play(score);
