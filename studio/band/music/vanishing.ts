import { play } from '../score/play';
import type { Score } from '../score/score';

// The voice in the amulet, and the first thing one hears of the game: courteous, close, and not to be trusted. He bows (a long
// note and a turn), and once more from a step higher; then he raises his head. In his pauses the celesta gives him the note for
// what he says next. The third one is half a tone flat. He takes it and stays on it until the ground gives way, and the A flat is a
// G sharp. The cello is his voice, the flute whoever listens, and the celesta the amulet itself.

export const score: Score = {
  title: 'Vanishing',
  key: 'Am',
  meter: '6/8',
  tempo: 59,
  room: 'chapel',
  form: [
    {
      loud: 'mf',
      chords: 'F | E',
      celesta: "c'4 a2 | ^g2 b e'3",
      cello: 'F6 | E4 z2',
      viola: 'A,6 | B,6',
      harp: '~B, 0 . 2 3 2 . | 0 . . 1 2 3',
    },
    // He asks, and it stays a question. Once more the celesta prompts him, and he says nothing.
    {
      loud: 'f mf',
      chords: 'Am | F/A | Dm | G7/F | C/E | Em | F/A | Dm | Fm/Ab | . | E | Am',
      cello:
        "e3 c3/2 B/2 c | A4 z2 | f3 d3/2 c/2 d | B2 d g2 d | e4 z2 | g2 a b3 | c'4 a2 | f2 e d z2 | _a3 f3/2 _e/2 f | _a6- | ^g4 b d' | e'4 z2",
      celesta: 'z6 | z4 f2 | z6 | z6 | z4 g2 | z6 | z6 | z4 _a2 | z6 | z6 | z6 | z4 g2',
      harp: '~G, 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 | . | 0 | 0 & ~B, . . . 2 . 3 | . . 12 . . . | . . . 12 . . | . . . 12 . . | . . 13 . . . | . . . 12 . 3 | . . 1 2 . . | . . . 12 . . | . | . . 1 2 . . | . . . 1 2 . | . . 12 . 3 .',
      tune: 'cello',
    },
    // She takes the note, answers in a light of her own, and doesn't bow.
    {
      loud: 'mp mf',
      chords: 'C/E | Am7 | F | C/E | A7/C# | Dm | Am/C | G | F/A | Dm/F | C/G G | C',
      flute:
        "g4 c'2 | d'2 c' g3 | a3 b c'2 | g4 z d | e2 f g3 | a6 | e'3 d'2 c' | b2 d' e'3- | e'2 d' c'3 | d'3 c'2 a | g2 a b3 | c'5 z",
      harp: '~C 0 . 12 . 3 . | 0 . . 12 . . | 0 . 12 . 3 . | 0 . 1 2 3 2 | 0 . . 12 . . | 0 . 1 2 3 2 | 0 . . 12 . 3 | 0 . 12 . 3 . | 0 . . 12 . 3 | 0 . . 12 . . | 0 . . 12 . . | 0 . 1 2 3 .',
      cello: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | c3 f3 | a3 f3 | e3 d3 | e6',
      tune: 'flute',
    },
    // He has listened too. He says her first words after her, but in A flat: the wrong note has a warm room of its own.
    {
      loud: 'mf',
      pace: 0.97,
      chords: 'Ab/C | Fm7 | Db | Ab/C | Db/F | Ab/Eb | Fm | Bbm/Db',
      cello: "_e4 _a2 | _b2 _a _e3 | f3 g _a2 | _e4 z2 | f3 _a _d'2 | c'4 _a2 | f2 g _a3 | _b3 _a2 f",
      viola: 'C6- | C6 | _A,6- | _A,6- | _A,6- | _A,6 | C6 | _D6',
      harp: '~G, . . 12 . 3 . | . . . 12 . . | . . 12 . 3 . | . . 1 2 3 2 | . . . 12 . . | . . 1 2 3 . | . . . 12 . . | . . . 12 . .',
      bass: 'C6 | F,6 | _D6 | C6 | F,6 | _E6 | F6 | _D6',
      tune: 'cello',
    },
    // He leaves the last words to her. She says them, and stands on his A flat; then she raises it to a true A, and the bass climbs
    // after her.
    {
      loud: 'mp mf',
      chords: 'Ab/Eb Eb7 | Ab | Db/F | Fm | F | G | Am | G7/B',
      flute: "_e2 f g3 | _a4 c'2 | _d'3 c'2 _b | _a6 | a4 c'2 | b4 d'2 | c'2 d' e'3 | d'2 c' b2 a",
      cello: "c3 _d3 | c3 _e3 | f3 _a3 | c'6- | c'4 a2 | g4 b2 | e6 | g3 f3",
      harp: '~D . . . 1 . . | . . 1 2 3 . | . . . 12 . . | . . 1 2 3 2 | . . 12 . 3 . | . . 12 . 3 . | . . . 23 . . | . . . 12 . .',
      bass: '_E3 _E,3 | _A,6 | F,6 | F,6 | F,6 | G,6 | A,6 | B,6',
      tune: 'flute',
    },
    // Both tunes at once, his and hers: they were made for each other.
    {
      loud: 'f',
      chords: 'C | Am7/E | F Dm/F | G7/F | C/E | Em | F/A | Dm',
      cello: "e3 c3/2 B/2 c | A4 z2 | f2 e d2 c | B2 d g2 d | e5 f | g2 a b3 | c'4 a2 | f2 e d z2",
      flute: "g4 c'2 | d'2 c' g3 | a3 b c'2 | g4 z2 | e'3 d'2 c' | b2 d'2 e'2 | f'4 e' c' | d'3 c' z2",
      celesta: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z4 _a2',
      harp: '~B, . . . 2 . 3 | . . 1 2 3 . | . . . 12 . . | . . . 12 . . | . . 1 . 3 . | . . . 12 . . | . . 1 2 . . | . . . 12 . .',
      bass: 'C6 | E,6 | F,6 | F,6 | E,6 | E,3 B,3 | A,6 | D,6',
      tune: 'cello',
    },
    // The flat one once more. This time it is she who takes it, and his words with it. He keeps to long notes under her.
    {
      loud: 'mf mp',
      slowing: true,
      chords: 'Fm | Dm7b5 | E | Am',
      flute: "_a3 f3/2 _e/2 f | _a6- | ^g4 b d' | e'4 z2",
      cello: 'c6- | c6 | B6 | c4 z2',
      harp: '~G, 0 & ~B, . | . . 1 2 . . | . . . 1 2 . | . . 12 . 3 .',
      tune: 'flute',
    },
    // She talks to herself, quietly, in what is left of his question. Then she drops an octave, into his depth; there she bows, and
    // the question ends at home.
    {
      loud: 'mp',
      slowing: true,
      chords: 'C | Dm | Gm | C7 | Dm | Am | C7/G | F | Bb | G | G/B | Dm | C/G | F | Dm E7 | Am',
      flute:
        "c2 d e3 | f4 d2 | _b2 a g3 | e4 z2 | f2 g a3 | c'4 a2 | _b3 a2 g | a4 c'2 | d'4 z2 | d2 B4 | G B d3 e | f4 d2 | e3 c3/2 B/2 c | A2 c4 | d2 c B2 ^G | A5 z",
      celesta: 'z6 | z6 | z6 | z4 f2 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6',
      cello: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z2 F _B3 | B6 | d3 G3 | A3 F3 | G6 | c3 F3 | A3 ^G2 B | c6',
      harp: '~C . . . 12 . . | . . 12 . 3 . | . . . 12 . . | . . 1 3 . . | . . . 12 . . | . . 12 . . . | . . . 12 . . | . . . 12 . . | . . 1 2 3 . | . . 1 2 3 . | . . 12 . . . | . . 12 . 3 . | . . 12 . . . | . . 1 2 3 . | . . 12 . 2 . | . . 1 2 . .',
      bass: '~F, 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 0 | 0',
      tune: 'flute',
    },
    // The amulet has kept the end of her song, all but the last note. That is the one with which it begins.
    {
      loud: 'mf mp',
      slowing: true,
      chords: 'C/E | F | Am | Em/G | F/A | Dm/F | C/G G | Cmaj7/G',
      celesta: "e2 f g3 | a6 | e'3 d'2 c' | b4 d'2 | c'4 a2 | d'3 c'2 a | g2 a b3- | b4 z2",
      cello: 'E6 | F6 | A6 | G6 | A6 | F6 | G6- | G6',
      viola: 'G,6 | C6- | C6 | E6 | C6 | A,6 | C3 B,3- | B,6',
      harp: '~C 0 . . 12 . . | 0 . 1 2 3 . | 0 . . 12 . . | 0 . . 12 . . | 0 . . 12 . . | 0 . . 12 . . | 0 . . 1 . . | 0 . 2 3 . .',
    },
  ],
};

export default play(score);
