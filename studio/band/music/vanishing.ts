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
      loud: 'mp',
      chords: 'F/E | E',
      celesta: "c'3 a3/2 g/2 a | ^g5 z",
      cello: 'E6- | E4 z2',
      viola: 'C6 | B,6',
      harp: '~B, 0 . . . . . | 0 . . 12 . .',
    },
    // He asks, and it stays a question. Once more the celesta prompts him, and he says nothing.
    {
      loud: 'mf',
      chords: 'Am | F/A | Dm | G7/F | C/E | Em | F/A | Dm | Fm/Ab | . | E | Am',
      cello: question,
      celesta: 'z6 | z4 f2 | z6 | z6 | z4 g2 | z6 | z6 | z4 _a2 | z6 | z6 | z6 | z4 g2',
      harp: '~D, 0 . . 12 . 3 | 0 . 12 . . . | 0 . . 12 . . | 0 . . 14 . . | 0 . 12 . . . | 0 . . 12 . 3 | 0 . . 2 3 . | 0 . . 12 . . | 0 . . . . . | . . 1 2 3 . | 0 . 1 2 3 . | 0 . . 12 . .',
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
      harp: '~C 0 . 12 . . . | 0 . . 12 3 . | 0 . . 12 . 3 | 0 . 12 . 3 . | 0 . 1 2 3 . | 0 . . 12 . 3 | 0 . . 12 . . | 0 . 1 2 3 .',
      cello: 'z6 | z6 | z6 | z6 | c3 f3 | a3 f3 | e3 d3 | e5 z',
      tune: 'flute',
    },
    // He has listened too: he says her first words after her, low and in the dark, and turns them until they are his.
    {
      loud: 'mf f',
      pace: 0.96,
      chords: 'Cm | Cm | Fm/C | Cm',
      cello: 'G4 c2 | d2 c G3 | _A3 _B c2 | G3 ; _E F G',
      viola: '_E,6 | C,6 | F,6 | _E,3 C,3',
      harp: '~D . . 1 . 2 . | . . . 1 . . | . . 1 . 2 . | . . . 12 . .',
      bass: 'C6 | z6 | C6 | z6',
      tune: 'cello',
    },
    // Nobody has to prompt him: now he knows what an A flat is good for. It opens his own door.
    {
      loud: 'f mf',
      pace: 0.94,
      chords: 'Ab | E',
      cello: '_A6- | ^G3 B2 d',
      viola: '_E,6 | E,6',
      harp: '~D, . . 1 2 3 . | 0 . 1 2 3 .',
      bass: '_A,6 | E,6',
      tune: 'cello',
    },
    // He asks again, and she puts her tune into his pauses, where the celesta used to be.
    {
      loud: 'mf',
      chords: 'Am | Am',
      cello: 'e3 c3/2 B/2 c | A4 z2',
      flute: "z6 | z2 a c'2 a",
      harp: '~D, . . 12 . . 3 | . . 13 . . .',
      bass: 'A,6 | A,6',
      tune: 'cello',
    },
    // The second bow is hers.
    {
      loud: 'mf',
      chords: 'Dm/F | G7/F | C/E | Am',
      cello: 'z2 A d3 | z2 G B2 d | c4 z2 | a4 g a',
      flute: "f3 d3/2 c/2 d | B2 d g2 d | e3 g2 a | c'4 z2",
      harp: '~D, . . . 12 . . | . | . . 12 . 3 . | . . . 12 . 3',
      bass: 'F,6 | F,6 | E,6 | A,6',
      tune: 'flute',
    },
    // He climbs, everybody takes a breath, and they bow together. But there are more than two who bow.
    {
      loud: 'mp f',
      chords: 'F | Dm',
      cello: "c'3 b a2 | d'4 c' b",
      flute: "z6 | z2 f a2 d'",
      harp: '~D, . . 12 . 3 . | . . 12 3 . .',
      bass: 'F,6 | D,6',
      tune: 'cello',
    },
    {
      loud: 'f mf',
      chords: 'G/B | Am | Dm/F G7 | C',
      cello: "g2 b d' z2 | e'3 c'3/2 b/2 c' | a2 g f d B | c6",
      flute: "g2 b d' z2 | e'3 c'3/2 b/2 c' | d'3 b2 g | e6",
      celesta: "z6 | e'3 c'3/2 b/2 c' | z6 | z6",
      viola: 'D2 G B z2 | E3 C3/2 B,/2 C | F3 D3 | E6',
      harp: '~D, . | 12 3 4 . . . | . . 12 . 3 . | . 2 3 4 5 .',
      bass: 'B,6 | A,6 | F,3 G,3 | C6',
      slowing: true,
      tune: 'cello',
    },
    // The harp thinks his bow over, a note to a bar, and under it the A flat changes its name once more.
    {
      loud: 'mf mp',
      chords: 'Am | F/A | Fm/Ab | E/G# | Am/G | D/F# | Dm/F | G7',
      harp: 'z A, C e3 | z2 [CF] c2 F | z2 [CF] c2 _A | z B, E B2 E | z2 [A,E] c3 | z A, D A2 D | z2 [A,D] d2 A | z B, F B2 d & A,,6 | A,,6 | _A,,6 | ^G,,6 | G,,6 | ^F,,6 | F,,6 | G,,6',
      viola: 'E6 | F6- | F6- | F2 E4- | E6- | E2 D4- | D6- | D6',
      tune: 'harp',
    },
    // Both tunes at once: his, whole, and hers above it. She gives him a true A, and he sings it flat all the same; and this time she
    // brings his question home.
    {
      loud: 'mp mf',
      chords: 'C | Am7/E | F Dm/F | G7/F | C/E | Em | F/A | Dm | Fm/Ab | . | E | Am',
      cello: question,
      flute: `${answer} z2 | ${summit} | z6 | z3 c'3 | b4 ^g2 | a4 z2`,
      harp: '~G, 0 . . 1 . 3 | 0 . . . 23 . | 0 . . 012 . . | 0 . . . 12 . | 0 . 12 . . . | 0 . . . 12 . | 0 . . 12 . . | 0 . . . 12 . | 0 . . . . . | . . 1 2 3 . | 0 . 1 2 3 . | 0 . . 12 . .',
      tune: 'cello',
    },
    // The amulet bows, for him and then in her key, and both times she takes up the note it ends on.
    {
      loud: 'mp mf',
      pace: 0.94,
      chords: 'F/E | E7 | Bb/A | A7',
      celesta: "c'3 a3/2 g/2 a | ^g5 z | f'3 d'3/2 c'/2 d' | ^c'5 z",
      flute: 'z6 | ^G4 B d | z6 | ^c4 e g',
      cello: 'E6- | E6 | A6- | A6',
      viola: 'C6 | B,6 | F6 | E6',
      harp: '~B, 0 . . . . . | 0 . . 12 . .',
    },
    // Now it is she who asks, with his words and in a higher key, and the amulet prompts her as it prompted him. He only nods. At last
    // it gives her a flat one too. She waits, and puts the true one beside it; but then she goes down into his depth.
    {
      loud: 'mp mf',
      chords: 'Dm | Bb/D | Gm | C7 | F | F/A | Bb/D | C7/E | . | G | G/B | Dm | C/G | F | Dm E7 | Am',
      flute:
        "a4 f/2 e/2 f | d4 z2 | _b4 g/2 f/2 g | e2 g c'2 _b | a4 z2 | c'3 c'3/2 d'/2 e' | f'4 d'2 | c'2 _b g z2 | z2 d'4 | ; d2 B4 | G B d3 e | f4 d2 | e4 c/2 B/2 c | A2 c4 | d2 c B2 ^G | A5 z",
      celesta: "z6 | z4 _b2 | z6 | z6 | z4 c'2 | z6 | z6 | z4 _d'2 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6",
      cello: "z6 | z2 f _b3 | z6 | z6 | z2 f c'3 | z6 | z6 | z6 | z6 | z6 | z6 | A3 F2 A | G6 | c3 F3 | A3 ^G2 B | c6",
      harp: '~G, . . 12 . 3 . | . . 12 . . . | . . . 12 . 3 | . . 12 . . . | . . 12 . . . | . . 12 3 . . | . . 12 . . 3 | . . 12 . . . | 012 . . 3 . . | . . . 12 . . | . . 12 . . 3 | . . 12 . 3 . | . . 12 . . . | 123 . . . . . | . . 12 . 3 . | . 1 2 3 4 .',
      bass: '~ 0 | 0 | 0 | 0 0 | 0 | 0 | 0 0 | 0 | 0 | 0 | 0 | 0 0 | 0 | 0 | 0 0 | 0',
      tune: 'flute',
    },
    // The amulet has her tune by heart, all but one note, which is his; and it ends with his bow, the one that the piece begins
    // with.
    {
      loud: 'mf',
      chords: 'C | G/C | Fm/C | C | Am/E | G/E | F/E | C/E',
      celesta: "g4 c'2 | d'2 b g3 | _a3 b c'2 | g3 c2 e | a2 c' e'3 | d'2 b g3 | c'3 a3/2 g/2 a | g4 z2",
      cello: 'C6- | C6 | C6- | C6 | E6- | E6 | E6- | E4 z2',
      viola: 'G,6- | G,6 | F,6 | G,6 | C6 | B,6 | A,6 | C4 z2',
      harp: '~G, 0 . . 12 . . | . . . 1 . . | 0 . . 12 . . | . . . 12 . . | 0 . . 12 . . | . . . 12 . . | 0 . . 12 . . | . . . 1 . .',
    },
  ],
};

export default play(score);
