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
    // The amulet has the first word, and it is a question.
    {
      loud: 'mf mp',
      chords: 'Am | E',
      celesta: "[cc']4 [Aa]2 | [^G^g]2 [Bb] [ee']3",
      cello: 'A6 | E4 z2',
      viola: 'C6 | B,6',
      harp: '~C 0 . 2 . . 2 | 0 . . . . 1',
    },
    // He asks, and it stays a question. While he stands on the wrong note, the celesta gives him his old one again. Then it prompts
    // him once more, and he says nothing.
    {
      loud: 'f mf',
      chords: 'Am | F/A | Dm | G7/F | C/E | Em | F/A | Dm | Fm/Ab | . | E | Am',
      cello:
        "e3 c3/2 B/2 c | A4 z2 | f3 d3/2 c/2 d | B2 d g2 d | e4 z2 | g2 a b3 | c'4 a2 | f2 e d z2 | _a3 f3/2 _e/2 f | _a6- | ^g4 b d' | e'4 z2",
      celesta: 'z6 | z4 f2 | z6 | z6 | z4 g2 | z6 | z6 | z4 _a2 | z6 | z2 g4 | z6 | z4 g2',
      harp: '~G, 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 | . | 0 | 0 & ~B, . . . 2 . 3 | . . 12 . . . | . . . 12 . . | . . . 12 . . | . . 13 . . . | . . . 12 . 3 | . . 1 2 . . | . . . 12 . . | . | . . 1 2 . . | . . . 1 2 . | . . 12 . 3 .',
      tune: 'cello',
    },
    // She takes the note, answers from close by in a light of her own, and doesn't bow. The harp waits until she has got used to it.
    {
      loud: 'mp mf',
      chords: 'C | Am7/C | F | C/E | A7/C# | Dm | Am/C | G | F/A | Dm/F | C/G G | C',
      flute:
        'G4 c2 | d2 c G3 | A3 B c2 | G4 z D | A4 ^c2 | e2 d f3 | e3 d2 c | B2 d g3- | g2 f c3 | d3 a2 g | e2 c B3 | c5 z',
      viola: 'E6 | E6 | C6- | C6 | E6 | F6 | E6 | D6 | z6 | z6 | z6 | z6',
      harp: '~A, . | . | . | . | . . 1 2 . 3 | . . 12 . . . | . . 1 2 . 3 | . . 12 . 3 . | 0 . . 12 . 3 | 0 . . 12 . . | 0 . . 02 . . | 0 . 1 2 3 .',
      cello: 'C6- | C6 | F6 | E6 | ^C6 | D6 | C6 | G,6 | c3 f3 | a3 f3 | e3 d3 | e6',
      tune: 'flute',
    },
    // Nobody speaks. The celesta lets the flat note fall, and the room turns to A flat around it. He has listened too: there he says
    // her first words after her. It is warm there, with hardly any ground.
    {
      loud: 'mf',
      pace: 0.97,
      chords: 'C | C | Ab/C | Ab/C | Ab | Fm7 | Db | Ab | Db | Ab | Fm | Bbm',
      cello:
        "z6 | z6 | z6 | z6 | _e4 _a2 | {c'}_b2 _a _e3 | f3 g _a2 | _e4 z2 | f3 _a _d'2 | c'4 _a2 | {g}f2 g _a3 | _b3 _a2 f",
      celesta: "z6 | z4 [_a-_a'-]2 | [_a_a']6 | z4 [_e_e']2 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6",
      viola: 'z6 | z6 | z6 | z6 | _A,6 | F,6 | _A,6- | _A,6- | _A,6- | _A,6- | _A,6 | F,6',
      harp: '~C 0 . 2 4 . 2 | 0 . 2 4 . . | 0 . . . 2 . | 0 . 2 3 . . | . | . | . | . | . | . | . | . & ~G, . | . | . | . | . . 12 . 3 . | . . . 12 . . | . . 12 . 3 . | . . 1 2 3 2 | . . . 12 . . | . . 1 2 3 . | . . . 12 . . | . . . 12 . .',
      tune: 'cello',
    },
    // He leaves the last words to her. She says them, and stands on his A flat; then she raises it to a true A, and there is ground
    // again, and it climbs after her.
    {
      loud: 'mp mf',
      chords: 'Ab Eb7 | Ab | Db | Fm | F | G | Am | G7/B',
      flute: "_e2 f g3 | _a4 c'2 | _d'3 c'2 _b | _a6 | a4 c'2 | b4 d'2 | c'2 d' e'3 | d'2 c' b2 a",
      cello: "c3 _d3 | c3 _e3 | f3 _a3 | c'6- | c'4 a2 | g4 b2 | e6 | g3 f3",
      harp: '~D . . . 1 . . | . . 1 2 3 . | . . . 12 . . | . . 1 2 3 2 | . . 12 . 3 . | . . 12 . 3 . | . . . 23 . . | . . . 12 . .',
      bass: 'z6 | z6 | z6 | z6 | F,6 | G,6 | A,6 | B,6',
      tune: 'flute',
    },
    // Both tunes at once, his and hers: they were made for each other. But the last word is the flat one.
    {
      loud: 'f ff',
      chords: 'C | Am7/E | F Dm/F | G7/F | C/E | Em | F/A | Dm',
      cello: "e3 c3/2 B/2 c | {B}A4 z2 | f2 e d2 c | B2 d {a}g2 d | e5 f | g2 a b3 | c'4 a2 | f2 e d z2",
      flute: "G4 c2 | d2 c G3 | A3 B {d}c2 | G4 z2 | {f'}e'3 d'2 c' | b2 d'2 e'2 | f'4 e' c' | d'3 c' z2",
      celesta: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z4 _a2',
      harp: '~B, . . . 2 . 3 | . . 1 2 3 . | . . . 12 . . | . . . 12 . . | . . 1 . 3 . | . . . 12 . . | . . 1 2 . . | .',
      bass: 'C6 | E,6 | F,6 | F,6 | E,6 | E,3 B,3 | A,6 | D,4 z2',
      tune: 'cello',
    },
    // Nobody takes it. The harp goes on, and leaves its place free.
    {
      loud: 'mp',
      chords: 'Dm | Bb/D | Gm/D | Dm',
      harp: '~D 0 . 1 . 2 . | . . 1 . 3 . | 0 . 2 . 1 . | . . 1 . 2 .',
      viola: 'A,6 | _B,6- | _B,6 | A,6',
      tune: 'celesta',
    },
    // Then she does, and his words with it. He holds his old G against her for a bar, and climbs to hers.
    {
      loud: 'mf mp',
      slowing: true,
      chords: 'Fm | Fmadd9 | E | Am',
      flute: "_a3 f3/2 _e/2 f | _a6- | ^g4 b d' | e'4 z2",
      cello: 'f6 | g6 | ^g6 | a4 z2',
      harp: '~G, 0 & ~B, . | . . 1 2 . . | . . . 1 2 . | . . 12 . 3 .',
      tune: 'flute',
    },
    // Her own first words, quietly, in his key. Then she comes down into his depth; there she bows, and the question ends at home.
    {
      loud: 'p',
      slowing: true,
      chords: 'Am | F/A | Dm/A | Am | Bb | G | G/B | Dm | C/G | F | Dm E7 | Am',
      flute:
        "e4 a2 | {c'}b2 a e3 | f3 g a2 | e4 z2 | d'3 c'2 d' | b4 g2 | d2 e f2 g | f4 d2 | e3 c3/2 B/2 c | A2 c4 | d2 c {c}B2 ^G | A5 z",
      celesta: "z6 | z6 | z6 | z4 d'2 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6",
      cello: 'z6 | z6 | z6 | z6 | z2 F _B3 | B6 | d3 G3 | A3 F3 | G6 | c3 F3 | A3 ^G2 B | c6',
      harp: '~C . . . 12 . . | . . 2 3 . . | . . . 12 . . | . . 1 2 . . | . . 1 2 3 . | . . 1 2 3 . | . . 12 . . . | . . 12 . 3 . | . . 12 . . . | . . 1 2 3 . | . . 12 . 2 . | . . 1 2 . .',
      bass: '~F, 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 | 0 0 | 0',
      tune: 'flute',
    },
    // The amulet has kept something of all that. It turns into the question from the beginning, and this time it has the answer.
    {
      loud: 'mp p',
      slowing: true,
      chords: 'C/E | F | Am | Em/G | F | E7 | Am | .',
      celesta:
        "[Ee]2 [Ff] [Gg]3 | [Aa]6 | [ee']3 [dd']2 [cc'] | [Bb]4 [dd']2 | [cc']4 [Aa]2 | [^G^g]2 [Aa] [Bb]3 | [Aa]6 | z6",
      cello: 'E6 | F6 | A6 | G6 | F6 | E6 | A,6- | A,2 z4',
      viola: 'G,6 | C6- | C6 | B,6 | C6 | D6 | C6- | C2 z4',
      harp: '~C 0 . . . 1 . | 0 . 1 2 . . | 0 . . . 1 . | 0 . . 1 . . | 0 . . . 1 . | 0 . . . . . | 0 . 2 4 . 2 | 3 . . . . .',
    },
  ],
};

export default play(score);
