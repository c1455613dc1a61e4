import { play } from '../score/play';
import type { Score } from '../score/score';

// The voice in the amulet, and the first thing one hears of the game: courteous, close, and not to be trusted. He bows (a long
// note and a turn), and once more from a step higher; then he raises his head, and the turn goes up. The amulet prompts him: in
// every pause the celesta gives him the note for what he says next. The last time it gives him one that is a half tone flat, he
// takes it, and the bass will not move until it has got another name and belongs to his own key. The cello has it, for that is his
// voice; the flute is whoever listens.

const request =
  "e3 c3/2 B/2 c | A4 z2 | f3 d3/2 c/2 d | B2 d g2 f | e4 z2 | g3 g3/2 a/2 b | c'4 a2 | a2 g f2 e | d2 f g z2";

const answer = "g4 c'2 | d'2 c' g3 | a3 b c'2 | g4 z d | e2 f g3 | a6 | e'3 d'2 c'";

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
      chords: 'Am | F/A | Dm/F | G7/B | C | C/G | F | F/A | G7/B | Fm/Ab | Fm/Ab | Fm/Ab | E/G# | Am | Dm/F | G6',
      cello: `${request} | _a3 f3/2 _e/2 f | c f _a3 _b | c'3 _b2 _a | ; ^g4 b d' | e'3 c'3/2 b/2 c' | a2 g f2 d | e5 z`,
      celesta: "z6 | z4 f' f' | z6 | z6 | z4 g' g' | z6 | z6 | z6 | z4 _a' _a' | z6 | z6 | z6 | z6 | z6 | z6 | z6",
      viola:
        'E,3 A,2 G, | F,3 A,2 C | A,3 F,2 A, | G,4 B,2 | C3 B,2 G, | G,3 G,2 B, | A,3 C3 | C3 D2 C | B,4 G,2 | C3 D2 _E | C4 _A,2 | F4 D2 | E6 | C3 D2 E | D4 A,2 | B,3 D2 B,',
      harp: '~D, . . 12 . 3 . | . . 12 . 3 4 | . . 12 . . 3 | . . 12 . 3 . | . . 12 . 3 4 | . . 12 . . 3 | . . 12 . 3 . | . . 12 . 3 . | . . 12 . . . | . . 12 3 . . | . . 12 3 . . | . . 12 3 4 . | . . 12 . 3 . | 123 . . . . . | . . 12 . 3 . | . . 1 2 3 .',
      bass: '~ 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . 0 | 0 . . . . . | 0 . . . . 0 | 0 . . . . . | 0 . . 0 . . | 0 . . 0 . . | 0 . . 0 . . | 0 . . 0 . 0 | 0 . . . . . | 0 . . . . . | 0 . . . . .',
      tune: 'cello',
    },
    // Nobody answers him yet, and the door stays shut for a while. One may read.
    {
      loud: 'mf',
      chords: 'Am | F/A | Dm/A | E/G# | Am/G | F | Dm/F | G7/B',
      harp: '~C 0 . 1 2 . 3 | . . 2 . 1 . | 0 . 1 2 . 3 | 0 . . 2 . 3 | 0 . 1 2 . 3 | 0 . 2 . 1 . | 0 . 1 2 . 3 | 0 . . 2 3 .',
      viola: 'E6 | F6- | F6 | E6- | E6 | F6- | F6- | F6',
      tune: 'harp',
    },
    // Somebody who has listened answers in a light of her own, and doesn't bow. He lets her begin, and then he has an idea.
    {
      loud: 'mp',
      chords: 'C/E | Am7 | F | G/B',
      flute: "g4 c'2 | d'2 c' g3 | a3 b c'2 | g4 z2",
      viola: 'G,3 C3 | E4 C2 | A,3 C2 A, | G,3 G,2 B,',
      harp: '~C . . 12 . 3 . | . . 12 . 3 . | . . 12 . 3 . | . . 1 2 3 4',
      bass: '~ 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . 0',
      tune: 'flute',
    },
    // He has listened too. Under her last note he says her tune after her, low and in the dark, until it is his. The A flat that he
    // has hidden in it becomes a G sharp again, and opens his own door.
    {
      loud: 'mf',
      pace: 0.94,
      chords: 'Cm | Ab/C | Fm/C | Cm | Cm/Eb | Fm | Ab | E/G#',
      cello: 'G4 c2 | d2 c G3 | _A3 _B c2 | G4 z D | _E2 F G3 | _A6 | _e3 _d2 c | B6',
      celesta: "z3 c'3 | z6 | z3 c'3 | z6 | z3 c'3 | z6 | z3 c'3 | b6",
      viola: 'z6 | z3 _E,3 | z3 F,3- | F,3 _E,3 | z3 C,3 | F,6 | z3 _A,3- | _A,6',
      harp: '~C, . . 2 . 3 . | . . . 2 . 3 | . . 2 . . 3 | . . 2 3 4 .',
      bass: 'C6 | C6 | C6 | C6 | _E6 | F6 | _A,6 | ^G,6',
      tune: 'cello',
    },
    // He asks again. He gets to bow once: the second one she takes from him, and he can only nod. Then she puts her tune into his
    // pauses, where the amulet used to be. On the highest step they bow together, and then they go home. It sounds like friendship.
    {
      loud: 'mp f',
      chords: 'Am | F/A | Dm/F | G7/F | C/E | Em | F | Am/C | G7/B | F/A | F | Dm | G/B | Am | Dm/F G7 | C C/E',
      cello: `e3 c B c | A4 z2 | z2 A d3 | z2 G B2 d | c4 z2 | g3 e d e | c2 e a2 b | c'3 b2 a | g2 f d z2 | a3 f e f | c f a3 b | c'4 b a | g2 b d'3 | e'3 c' b c' | a2 g f d B | c5 z`,
      flute:
        "z6 | z2 a c'2 a | f3 d c d | B2 d g2 f | e3 g2 a | b3 z3 | z6 | z6 | z2 b d'2 b | c'4 z2 | z6 | z6 | b3 d'2 f' | e'3 c' b c' | d'3 b2 d' | e'5 z",
      viola:
        'E,3 A,2 G, | F,3 A,2 C | A,3 F,2 A, | G,4 B,2 | C3 B,2 G, | G,3 G,2 B, | A,6 | C3 D2 C | B,4 G,2 | A,3 C3 | C4 A,2 | A,3 D2 F | G2 B d3 | e3 c B c | A2 G F D B, | C5 z',
      harp: '~D, . . 12 . 3 . | . . 12 . 3 . | . . 12 3 . . | . . 12 . 3 . | . . 12 . 3 4 | . . 12 . . 3 | . . 12 . 3 . | . . 12 . 3 4 | . . 12 . 3 . | . . 12 3 . . | . . 12 . 3 . | . . 12 3 . 4 | . . 12 3 . . | 123 . . 2 . . | . . 12 . 3 . | . 2 3 4 5 .',
      bass: '~ 0 . . . . . | 0 . . . . 0 | 0 . . . . . | 0 . . 0 . . | 0 . . . . . | 0 . . . . 0 | 0 . . 0 . . | 0 . . 0 . . | 0 . . . . . | 0 . . . . 0 | 0 . . 0 . . | 0 . . 0 . . | 0 . . 0 . 0 | 0 . . . . . | 0 . . 0 . . | 0 . . 0 . .',
      slowing: true,
      tune: 'cello',
    },
    // Now she begins again, and says all of it, and comes home.
    {
      loud: 'mp mf',
      chords: 'C/E | Am7 | F | C/E | A7/C# | Dm | Am/C | G/B | F/A | Dm/F | C/G G | C',
      flute: `${answer} | b2 d'2 e'2 | f'4 e' c' | d'3 c'2 a | g2 a b3 | c'5 z`,
      viola: 'G,3 C3 | E4 C2 | A,3 C2 A, | G,3 C3 | E4 ^C2 | F4 D2 | E4 C2 | D4 B,2 | A4 F2 | F6 | E3 D3 | E5 z',
      harp: '~C . . 12 . 3 . | . . 12 . 3 . | . . 12 . . 3 | . . 1 2 3 . | . . 12 . 3 . | . . 12 3 . . | . . 12 . 3 . | . . 1 2 3 . | . 1 2 3 . . | . . 12 3 . 4 | . . 12 . 3 . | . . 1 2 3 .',
      bass: '~ 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . 0',
      tune: 'flute',
    },
    // The amulet makes his bow out of her last note, and then it bows from her step.
    {
      loud: 'mf',
      pace: 0.94,
      chords: 'F/E | E | Bb/A | A',
      celesta: "c'3 a3/2 g/2 a | ^g5 z | f'3 d'3/2 c'/2 d' | ^c'5 z",
      cello: 'E6- | E6 | A6- | A6',
      viola: 'A,6 | ^G,6 | D6 | ^C6',
      harp: '~B, 0 . . . . .',
    },
    // And then it is she who asks, with his words, in a key that is higher than his, and the amulet prompts her as it prompted him.
    // He only nods. At the top she breaks off, goes on in his depth, and arrives at his door.
    {
      loud: 'mp f',
      chords: 'Dm | Bb/D | Gm | C7/E | F | F/A | Bb | Bb/D | C7/E | G/B | G | Dm | C/E | F | Dm/F E7 | Am',
      flute:
        "a4 f/2 e/2 f | d4 z2 | _b4 g/2 f/2 g | e2 g c'2 _b | a4 z2 | c'3 c'3/2 d'/2 e' | f'4 d'2 | f'3 e'2 d' | c'2 _b g z2 | d2 B4 | G B d3 e | f4 d2 | e4 c/2 B/2 c | A2 c4 | d2 c B2 ^G | A5 z",
      celesta: "z6 | z4 _b _b | z6 | z6 | z4 c' c' | z6 | z6 | z6 | z4 d' d' | z6 | z6 | z6 | z6 | z6 | z6 | z6",
      cello:
        'z3 D2 F | z2 F _B2 d | _B3 G2 D | C4 E2 | z2 F A2 c | c4 A2 | _B3 F2 D | F4 _B2 | G4 z2 | z2 D G2 B | d4 B2 | A3 F2 A | G4 c2 | c3 F3 | A3 ^G2 B | c6',
      harp: '~G, . . 12 . 3 . | . . 12 . . 3 | . . 12 . 3 . | . . 12 . 3 4 | . . 12 . 3 . | . . 12 3 . . | . . 12 . . 3 | . . 12 3 . . | . . 12 . 3 . | . . 12 . 3 . | . . 12 . . 3 | . . 12 . 3 . | . . 12 3 . . | 123 . . . . . | . . 12 . 3 . | . 1 2 3 4 .',
      bass: '~ 0 . . . . . | 0 . . . . . | 0 . . . . 0 | 0 . . 0 . . | 0 . . . . . | 0 . . . . 0 | 0 . . 0 . . | 0 . . 0 . . | 0 . . . . . | 0 . . . . 0 | 0 . . 0 . . | 0 . . 0 . . | 0 . . 0 . 0 | 0 . . . . . | 0 . . 0 . . | 0 . . . . .',
      tune: 'flute',
    },
    // The amulet has her tune by heart, all but one note, which is his; and it puts his bow at the end of it, the one that the
    // piece begins with.
    {
      loud: 'mf',
      chords: 'C | G/C | Fm/C | C | Am/E | G/E | F/E | C/E',
      celesta: "g4 c'2 | d'2 b g3 | _a3 b c'2 | g3 c2 e | a2 c' e'3 | d'2 b g3 | c'3 a3/2 g/2 a | g4 z2",
      cello: 'C6- | C6 | C6- | C6 | E6- | E6 | E6- | E4 z2',
      viola: 'G,6- | G,6 | _A,6 | G,6 | C6 | B,6 | A,6 | G,4 z2',
      harp: '~G, 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | . . . . . .',
    },
  ],
};

export default play(score);
