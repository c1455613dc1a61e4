import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The voice in the amulet, and the first thing one hears of the game: courteous, close, and not to be trusted. He bows (a long
// note and a turn), and once more from a step higher; then he raises his head. The amulet prompts him: in every pause the
// celesta gives him the note for what he says next. The third time it gives him one that is a half tone flat. He takes it and
// stays on it, all alone, until the ground comes up under it in another place, and the A flat is a G sharp.
//
// The cello has it, for that is his voice; the flute is whoever listens. The viola belongs to the amulet: it is silent as long as
// people talk to each other, and where one hears it, somebody else is in the room.

const answer = "g4 c'2 | d'2 c' g3 | a3 b c'2 | g4";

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
      viola: 'A,6 | ^G,6',
      harp: '~B, 0 . . . . .',
    },
    // He asks, and it stays a question. The amulet prompts him once more, and he says nothing.
    {
      loud: 'mf',
      chords: 'Am | F/A | Dm | G7/F | C/E | Em | F/A | Dm | Fm/Ab | . | E | Am',
      cello:
        "e3 c3/2 B/2 c | A4 z2 | f3 d3/2 c/2 d | B2 d g2 d | e4 z2 | g2 a b3 | c'4 a2 | f2 e d z2 | _a3 f3/2 _e/2 f | _a6- | ^g4 b d' | e'4 z2",
      celesta: 'z6 | z4 f2 | z6 | z6 | z4 g2 | z6 | z6 | z4 _a2 | z6 | z6 | z6 | z4 g2',
      harp: '~D, 0 . . 12 . 3 | 0 . 12 . . . | 0 . . 12 . . | 0 . . . . . | 0 . 12 . . . | 0 . . 12 . 3 | 0 . . 2 3 . | 0 . . . . . | 0 . . . . . | . | 0 . 1 2 3 . | 0 . . 12 . .',
      tune: 'cello',
    },
    // It is somebody else who takes the note. She has listened, answers in a light of her own, and doesn't bow.
    {
      loud: 'mp',
      chords: 'C/E | Am7 | F | C',
      flute: `${answer} z d`,
      harp: '~C 0 . 12 . 3 . | 0 . . 12 . . | 0 . 12 . 3 . | 0 . 1 2 3 .',
      tune: 'flute',
    },
    // And she goes on: rises out of it, says all of it, and comes home.
    {
      loud: 'mp mf',
      chords: 'A7/C# | Dm | Am/C | G | F/A | Dm/F | C/G G | C',
      flute: "e2 f g3 | a6 | e'3 d'2 c' | b2 d'2 e'2 | f'4 e' c' | d'3 c'2 a | g2 a b3 | c'5 z",
      harp: '~C 0 . 12 . . . | 0 . . 12 3 . | 0 . . 12 . 3 | 0 . 12 . . . | 0 . 1 2 3 . | 0 . . 12 . 3 | 0 . . 12 . . | 0 . 1 2 3 .',
      cello: 'z6 | z6 | z6 | z6 | A6 | F6 | G6 | c5 z',
      tune: 'flute',
    },
    // He has listened too. He says her first words after her, low and in the dark, and turns them until they are his.
    // The harp plays on as it did for her.
    {
      loud: 'mf f',
      pace: 0.96,
      chords: 'Cm | Cm | Fm/C | Cm',
      cello: 'G4 c2 | d2 c G3 | _A3 _B c2 | G3 ; _E F G',
      viola: '_E,6- | _E,6 | F,6 | _E,6',
      harp: '~D . . 1 . 2 . | . . . 1 . . | . . 1 . 2 . | . . . 1 . .',
      bass: 'C6 | z6 | C6 | z6',
      tune: 'cello',
    },
    // Nobody has to prompt him: now he knows what to do with an A flat. It opens his own door.
    {
      loud: 'f mf',
      pace: 0.94,
      chords: 'Ab | E',
      cello: '_A6- | ^G3 B2 d',
      viola: '_E,6 | E,6',
      harp: '~D, . | 0 . 1 2 3 .',
      bass: '_A,6 | E,6',
      tune: 'cello',
    },
    // He asks again. He gets to bow once: the second one she takes from him, and he can only nod. Then she puts her tune into his
    // pauses, where the amulet used to be. He forgets to bow, and climbs; at the top they take a breath, and bow together, and
    // then they go home. It sounds like friendship. But there are more than two who bow.
    {
      loud: 'mf',
      chords: 'Am | Am',
      cello: 'e3 c3/2 B/2 c | A4 z2',
      flute: "z6 | z2 a c'2 a",
      harp: '~D, . . 12 . . . | . . 1 . . .',
      bass: 'A,6 | A,6',
      tune: 'cello',
    },
    // The second bow is hers.
    {
      loud: 'mf',
      chords: 'Dm/F | G7/F | C/E | Am',
      cello: 'z2 A d3 | z2 G B2 d | c4 z2 | a4 g f',
      flute: "f3 d3/2 c/2 d | B2 d g2 f | e3 g2 a | c'4 z2",
      harp: '~D, . . . 12 . . | . | . . 12 . 3 . | . . . 12 . 3',
      bass: 'F,6 | F,6 | E,6 | A,6',
      tune: 'flute',
    },
    // He climbs, and everybody takes a breath.
    {
      loud: 'mf',
      chords: 'F | Dm',
      cello: "c'3 b a2 | d'4 c' b",
      harp: '~D, . . 12 . 3 . | . . 12 3 . .',
      bass: 'F,3 A,3 | D6',
      tune: 'cello',
    },
    {
      loud: 'mf',
      chords: 'G/B | Am | Dm/F G7 | C',
      cello: "g2 b d' z2 | e'3 c'3/2 b/2 c' | a2 g f d B | c6",
      flute: "b2 d' f' z2 | e'3 c'3/2 b/2 c' | d'3 b2 d' | e'6",
      celesta: "z6 | e'3 c'3/2 b/2 c' | z6 | z6",
      viola: 'G2 B d z2 | E3 C3/2 B,/2 C | A2 G F D B, | C6',
      harp: '~D, . | 1234 . . . . . | . . 12 . 3 . | . 2 3 4 5 .',
      bass: 'B,4 z2 | A,6 | F,3 G,3 | C6',
      slowing: true,
      tune: 'cello',
    },
    // One may read. The harp thinks his bow over, a note to a bar, and under it the A flat changes its name once more.
    {
      loud: 'mp',
      chords: 'Am | F/A | Fm/Ab | E/G# | Am/G | D/F# | Dm/F | G7',
      harp: 'z A, C e3 | z2 [CF] c2 F | z2 [CF] c3 | z B, E B2 E | z2 [A,E] c3 | z A, D A2 D | z2 [A,D] d2 A | z B, F B2 d & A,,6 | A,,6 | _A,,6 | ^G,,6 | G,,6 | ^F,,6 | F,,6 | G,,6',
      tune: 'harp',
    },
    // Now she begins again, but down where he left her tune; and where she rose out of it before, she waits.
    {
      loud: 'mf',
      chords: 'C/E | Am7 | F | C/E',
      flute: `${lower(answer)} z2`,
      harp: '~G, 0 . 12 . . . | 0 . . 12 . . | 0 . 12 . . . | 0 . . 1 2 3',
      tune: 'flute',
    },
    // The amulet goes on for her, with his bow, and then with the same bow in her key.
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
    // He only nods. At last it gives her a flat one too. She waits, and puts the true one beside it; but then she takes it down into
    // his depth, and from there it is only a few steps to his door.
    {
      loud: 'mp f',
      chords: 'Dm | Bb/D | Gm | C7/E | F | F/A | Bb | C7/E | . | G/B | G | Dm | C/G | F | Dm/F E7 | Am',
      flute:
        "a4 f/2 e/2 f | d4 z2 | _b4 g/2 f/2 g | e2 g c'2 _b | a4 z2 | c'3 c'3/2 d'/2 e' | f'4 d'2 | c'2 _b g z2 | z4 d'2 | ; d2 B4 | G B d3 e | f4 d2 | e4 c/2 B/2 c | A2 c4 | d2 c B2 ^G | A5 z",
      celesta: "z6 | z4 _b2 | z6 | z6 | z4 c'2 | z6 | z6 | z4 _d'2 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6",
      cello: 'z6 | z2 F _B3 | z6 | z6 | z2 F c3 | z6 | z6 | z6 | z6 | z6 | z6 | A3 F2 A | G6 | c3 F3 | A3 ^G2 B | c6',
      harp: '~G, . . 12 . 3 . | . . 12 . . . | . . . 12 . 3 | . | . . 12 . . . | . . 12 3 . . | . . 12 . . 3 | . . 12 . . . | 0 | . . . 12 . . | . . 12 . . 3 | . . 12 . 3 . | . . 12 . . . | 123 . . . . . | . . 12 . 3 . | . 1 2 3 4 .',
      bass: '~ 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . 0 . . | 0 . . . . . | 0 . . . . . | 0 . . 0 . . | 0 . . . . . | 0 | 0 . . . . . | . | 0 . . 0 . . | 0 . . . . . | 0 . . . . . | 0 . . 0 . . | 0 . . . . .',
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
      harp: '~G, 0 . . . . . | . | 0 . . . . . | . | 0 . . . . . | . | 0 . . . . . | .',
    },
  ],
};

export default play(score);
