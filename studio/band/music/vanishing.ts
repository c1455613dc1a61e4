import { play } from '../score/play';
import type { Score } from '../score/score';

// The voice in the amulet, and the first thing one hears of the game: courteous, close, and not to be trusted. He bows (a long
// note and a turn), and once more from a step higher; then he raises his head. In his pauses the celesta gives him the note for
// what he says next. The third one is half a tone flat. He takes it and stays on it until the ground gives way, and the A flat is a
// G sharp. The cello is his voice, the flute whoever listens. The viola belongs to the amulet: where one hears it, somebody else is
// in the room.

const question =
  "e3 c3/2 B/2 c | A4 z2 | f3 d3/2 c/2 d | B2 d g2 d | e4 z2 | g2 a b3 | c'4 a2 | f2 e d z2 | _a3 f3/2 _e/2 f | _a6- | ^g4 b d' | e'4 z2";
const answer = "g4 c'2 | d'2 c' g3 | a3 b c'2 | g4";
const summit = "e'3 d'2 c' | b2 d'2 e'2 | f'4 e' c' | d'3 c'2 a";

export const score: Score = {
  title: 'Vanishing',
  key: 'Am',
  meter: '6/8',
  tempo: 59,
  room: 'chapel',
  form: [
    {
      loud: 'mf',
      chords: 'F/E | E',
      celesta: "c'3 a3/2 g/2 a | ^g5 z",
      cello: 'E6- | E4 z2',
      viola: 'C6 | B,6',
      harp: '~B, 0 . . . . . | 0 . . 12 . .',
    },
    // He asks, and it stays a question. Once more the celesta prompts him, and he says nothing.
    {
      loud: 'f mf',
      chords: 'Am | F/A | Dm | G7/F | C/E | Em | F/A | Dm | Fm/Ab | . | E | Am',
      cello: question,
      celesta: 'z6 | z4 f2 | z6 | z6 | z4 g2 | z6 | z6 | z4 _a2 | z6 | z6 | z6 | z4 g2',
      harp: '~G, 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 | . | 0 | 0 & ~B, . . . 2 . 3 | . . 12 . . . | . . . 12 . . | . . . 12 . . | . . 13 . . . | . . . 12 . 3 | . . 1 2 . . | . . . 12 . . | . | . . 1 2 . . | . . . 1 2 . | . . 12 . 3 .',
      tune: 'cello',
    },
    // Somebody else takes the note: she has listened, answers in a light of her own, and doesn't bow.
    {
      loud: 'mp',
      chords: 'C/E | Am7 | F | C/E',
      flute: `${answer} z d`,
      harp: '~C 0 . 12 . 3 . | 0 . . 12 . . | 0 . 12 . 3 . | 0 . 1 2 3 2',
      tune: 'flute',
    },
    // She goes on, says all of it, and comes home.
    {
      loud: 'mp mf',
      chords: 'A7/C# | Dm | Am/C | G | F/A | Dm/F | C/G G | C',
      flute: `e2 f g3 | a6 | ${summit} | g2 a b3 | c'5 z`,
      harp: '~C 0 . . 12 . . | 0 . . 12 3 . | 0 . . 12 . 3 | 0 . 12 . 3 . | 0 . 1 2 3 . | 0 . . 12 . 3 | 0 . . 12 . . | 0 . 1 2 3 .',
      cello: 'z6 | z6 | z6 | z6 | c3 f3 | a3 f3 | e3 d3 | e5 z',
      tune: 'flute',
    },
    // He has listened too: he says her first words after her, low and in the dark, and turns them until they are his. Nobody has to
    // prompt him: now he knows what an A flat is good for. He stays there as in a warm room, and leaves it by the G sharp.
    {
      loud: 'mf',
      pace: 0.95,
      chords: 'Cm | . | Ab/C | Eb7/G | Ab | . | Db | Fm/Ab | Bbm7/Db | Eb7 | Ab | E',
      cello:
        "G4 c2 | d2 c G3 | _A3 _B c2 | _B4 c _d | _e3 _a3- | _a2 _b _e3 | f3 _a _d'2 | c'4 _a2 | _b3 _a f2 | _d2 _e g3 | _a6- | ^g2 e B2 d",
      viola: 'z6 | z6 | z6 | z6 | C6- | C6 | _A,6- | _A,6- | _A,6 | G,6 | C6 | ^G,6',
      harp: '~D . . . 23 . . | . | . . . 12 . . | . . 12 . . . | . . 3 . . . | . . . . 23 . | . . . 1 . . | . . 1 . . . | . . 1 . 3 . | . . . 13 . . | . . 1 . 3 . | . . . 2 . 3',
      bass: 'C6 | z6 | C6 | G,6 | _A,6 | z6 | _D6 | _A,6 | _D6 | _E6 | _A,6 | E,6',
      tune: 'cello',
    },
    // This time he leaves out the bows and goes straight to what comes after them. She says her first words against it.
    {
      loud: 'mf f',
      pace: 1.05,
      chords: 'C/E | G/B | F/A | Dm/F',
      cello: "e4 z2 | g2 a b3 | c'3 a3 | d'4 c' b",
      flute: "z3 g c'2 | d'2 c' g3 | a3 b c'2 | z2 f a2 d'",
      harp: '~B, . . 12 . . . | . . . 12 . . | . . 12 . 3 . | . . 12 3 . .',
      bass: 'E,6 | B,6 | A,6 | F,6',
      tune: 'cello',
    },
    // Everybody takes a breath, and they bow together. But there are more than two who bow: the amulet does it as at the beginning, a
    // third below them, and it fits.
    {
      loud: 'mf',
      pace: 0.97,
      chords: 'E7 | Am | Dm/F G7 | C | F/A | Fm | C/G G7 | C',
      flute:
        "^g2 b d' z2 | e'3 c'3/2 b/2 c' | f'3 d'3/2 c'/2 d' | e'2 f' g'3- | g'2 f'2 e' c' | d'3 c'2 _a | g2 e' d'3 | c'5 z",
      cello: "^g2 b d' z2 | e'3 c'3/2 b/2 c' | a3 g3- | g3 c'3- | c'3 a3 | _a6 | c'3 b3 | c'6",
      celesta: "z6 | c'3 a3/2 g/2 a | d'3 b3/2 a/2 b | c'2 d' e'3 | z6 | z6 | z6 | z6",
      viola: 'B,2 D ^G z2 | c3 A3/2 G/2 A | D3 F3 | C6- | C6- | C6 | E3 F3 | E6',
      harp: '~B, . | . . 12 3 . . | . . 12 . 3 . | 1 . . 234 . . | . . 12 3 . . | . . 12 . 3 . | . . . 12 . . | . 1 2 3 4 .',
      bass: 'E,4 z2 | A,6 | F,3 G,3 | C6 | A,6 | F,6 | G,6 | C6',
      slowing: true,
      tune: 'flute',
    },
    // The harp thinks his bow over, a note to a bar, and under it the A flat changes its name once more.
    {
      loud: 'mf mp',
      slowing: true,
      chords: 'Am | F/A | Fm/Ab | E/G# | Am/G | D/F# | Dm/F | G7',
      harp: 'z C E e3 | z2 [CF] c3 | z2 [CF] c3 | z B, E B3 | z2 [CE] c3 | z A, D A3 | z2 [A,D] d3 | z B, F B3 & A,6 | A,6 | _A,6 | ^G,6 | G,6 | ^F,6 | F,6 | G,6',
      viola: 'z6 | z6 | F6- | F2 E4- | E6- | E2 D4- | D6- | D3 z3',
      flute: 'z6 | z6 | z6 | z6 | z3 e3 | d6 | z3 f3 | d5 z',
      tune: 'harp',
    },
    // Both tunes at once: his, whole, and hers above it. She gives him a true A, and he sings it flat all the same; and this time she
    // brings his question home.
    {
      loud: 'mf',
      chords: 'C | Am7/E | F Dm/F | G7/F | C/E | Em | F/A | Dm | Fm/Ab | . | E | Am',
      cello: question.replace('e4 z2 | g2', 'e3 c3/2 d/2 e | g2'),
      flute: `${answer} z2 | ${summit} | z6 | z3 c'3 | b4 ^g2 | a4 z2`,
      harp: '~G, 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 | . | 0 | 0 & ~B, . . . 2 . 3 | . . 1 2 3 . | . . . 12 . . | . . . 12 . . | . . 1 . 3 . | . . . 12 . 3 | . . 1 2 . . | . . . 12 . . | . | . . 1 2 . . | . . . 1 2 . | . . 1 2 3 .',
      tune: 'cello',
    },
    // The amulet bows as at the beginning, but in another key: this one is for her.
    {
      loud: 'mp',
      pace: 0.94,
      chords: 'Bb/A | A7',
      celesta: "f'3 d'3/2 c'/2 d' | ^c'5 z",
      flute: 'z6 | z4 e g',
      cello: 'A6- | A6',
      viola: 'F6 | E6',
      harp: '~B, 0 . . . . . | 0 . . 12 . .',
    },
    // Now it is she who asks, with his words and in a higher key, and the amulet prompts her as it prompted him. He only nods. At last
    // it gives her a flat one too. She waits, and puts the true one beside it; but then she goes down into his depth.
    {
      loud: 'mp mf',
      slowing: true,
      chords: 'Dm | Bb/D | Gm | C7 | F | F/A | Bb/D | C7/E | . | G | G/B | Dm | C/G | F | Dm E7 | Am',
      flute:
        "a4 f/2 e/2 f | d4 z2 | _b4 a g | e2 g c'2 _b | a4 z2 | c'3 c'3/2 d'/2 e' | f'4 d'2 | c'2 _b g z2 | z2 d'4 | ; d2 B4 | G B d3 e | f4 d2 | e4 c/2 B/2 c | A2 c4 | d2 c B2 ^G | A5 z",
      celesta: "z6 | z4 _b2 | z6 | z6 | z4 c'2 | z6 | z6 | z4 _d'2 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6",
      cello: "z6 | z2 f _b3 | z6 | z6 | z2 f c'3 | z6 | z6 | z6 | z6 | z6 | z6 | A3 F2 A | G6 | c3 F3 | A3 ^G2 B | c6",
      harp: '~C . . 12 . 3 . | . . 1 . . . | . . . 12 . 3 | . . 12 . . . | . . 1 . 3 . | . . 12 3 . . | . . 12 . . 3 | . . 23 . . . | 034 . . 1 . . | . . . 12 . . | . . 12 . . 3 | . . 12 . 3 . | . . 12 . . . | 12 . . . . . | . . 12 . 2 . | . . 1 2 . .',
      bass: '~F, 0 | 0 | 0 | 0 0 | 0 | 0 | 0 0 | 0 | 0 | 0 | 0 | 0 0 | 0 | 0 | 0 0 | 0',
      tune: 'flute',
    },
    // The amulet has her tune by heart, all but one note, which is his; and it ends on the note that she began with.
    {
      loud: 'mf mp',
      chords: 'C | G/C | Fm/C | C | Am/E | G/E | F/E | C/E',
      celesta: "g4 c'2 | d'2 b g3 | _a3 b c'2 | g4 z2 | a3 e'3 | d'2 b g3 | a3 b c'2 | g4 z2",
      cello: 'C6- | C6 | C6- | C6 | E6- | E6 | E6- | E2 z4',
      viola: 'G,6- | G,6 | F,6 | G,6 | C6 | B,6 | A,6 | C3 z3',
      harp: '~C 0 . . 12 . . | . . . 1 . . | 0 . . . 12 . | . . . . 1 2 | 0 . . 1 . 2 | . . . 12 . . | 0 . . 13 . . | . . 1 . . .',
    },
  ],
};

export default play(score);
