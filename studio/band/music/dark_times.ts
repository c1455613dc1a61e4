import { play } from '../score/play';
import type { Score } from '../score/score';

// A grey day in Feline, rain in the street, and under the eaves of a shut shop a slow dance of two who have known each other too long.
// She (the oboe) reaches up from the same low E in every line, and each time a little further: to A, to B, to C. The fourth time it is
// half a step more than one dares to hope for, a C sharp, and for two bars it is the summer they never talk about. Then they take the
// same steps again, and the sun has gone. He (the bassoon) has a song of his own, in F: up by leaps, down by steps, like somebody who
// keeps getting to his feet.

const rest = (count: number) => 'z6 | '.repeat(count);

export const score: Score = {
  title: 'Dark Times',
  key: 'Am',
  meter: '6/8',
  tempo: 54,
  room: 'shop',
  bow: 6,
  form: [
    // Rain, and a drop from the eaves at the end of each bar.
    {
      loud: 'mf',
      chords: 'Dm/F | E7',
      lute: '~C 0 . 2 3 4 .',
      mandolin: "z5 d' | z5 e'",
      bass: 'F,6 | E,6',
      tune: 'oboe',
    },
    // He says a word in each of her first two breaths. Then the floor goes, and it comes back with the sun. In the summer he is there: one
    // note, which he holds until the light has gone.
    {
      loud: 'mp',
      chords:
        'Am | Em/G | F | Am/C | E7/B | Am | Bm7b5 Dm7 | E7/G# | F/A | Dm/A | Bm7b5/A | E7/G# | A | D | Dm | Am/C | Dm/F | E7 | Am | Am C7',
      oboe: 'A4 B c | B2 G3 E | A3 G2 F | E3 z2 E | B4 c d | e3 c2 A | d3 c B A | B2 ^G2 z E | c4 d e | f2 d3 A | B3 c2 d | e2 d B z E | ^c4 d e | ^f2 a3 ^f | f2 d3 A | e3 c2 z | B2 c2 d2 | c3 B2 ^G | A6- | A3 z3',
      bassoon: `${rest(3)}z3 c B A | ${rest(3)}z3 e d B | ${rest(4)}a6- | a6- | a5 z | ${rest(3)}z3 e2 d | c3 G2 _B`,
      harmonium: `${rest(8)}A,6- | A,6- | A,6 | ^G,6 | A,6- | A,6- | A,6- | A,6- | A,6 | ^G,6 | A,6- | A,3 G,3 & ${rest(8)}C6 | D6- | D6- | D6 | E6 | D6- | D6 | C6 | D6- | D6 | C6- | C3 E3`,
      bass: 'A,5 E, | G,6 | F,5 F, | C6 | B,5 B, | A,6 | B,3 D3 | ^G,5 ^G, | z6 | z6 | z6 | z6 | A,3 E3 | D3 A,3 | D6 | C3 A,3 | F,5 F, | E,3 E3 | A,3 E,3 | A,3 C3',
      lute: '~G, . 1 2 3 . 2 | . 2 . 3 . . | . 1 2 3 . 2 | . | . 2 3 4 . 3 | . 2 . 3 . . | . 3 . 4 . . | . | . . 3 4 . 2 | . 2 . 3 . . | . . 4 3 . 4 | . | . 1 3 . 3 1 | . 2 3 4 3 2 | . . 3 2 . . | . 2 . 3 . 2 | . . 2 . 3 . | . . 1 3 . . | . 2 3 . . . | .',
      tune: 'oboe',
    },
    // His song begins with a climb to the note on which she ended. In each of his breaths a drop falls from the eaves. The second time he
    // gets up more slowly, borrows a bar of hers, and is home. Then it only rains. The drops climb, C, C sharp, D, E: the summer comes to
    // both of them, neither says so, and with the last drop she is there.
    {
      loud: 'mf',
      chords:
        'F | C/E | Dm | Am/C | Bb | F/A C7/G | G7/B | C | F/A | Gm | A7/C# | Dm/F | Gm/Bb | F/C C7 | F | Bb/F | F | Faug | Dm/F | E7',
      bassoon: `c2 f a3 | g3 f e c | A2 d f3 | e3 d c z | F2 _B d2 f | a3 f e g | f2 d B2 d | e5 z | f3 g2 a | _b4 a g | a2 e ^c3 | d2 f a2 z | g3 f e d | c4 d e | f6- | f5 z | ${rest(3)}z6`,
      oboe: `${rest(19)}z5 E`,
      mandolin: `${rest(3)}z5 a | ${rest(3)}z5 g | ${rest(3)}z5 d' | ${rest(4)}z5 c' | z5 ^c' | z5 d' | z5 e'`,
      harmonium: `A,6 | G,6 | A,6- | A,6 | _B,6 | A,3 G,3- | G,6- | G,6 | F,6 | G,6 | E,6 | F,6 | G,6 | A,3 G,3 | F,6- | F,6 | ${rest(3)}z6 & C6- | C6 | D6 | C6 | D6 | C6 | B,6 | C6- | C6 | _B,6 | G,6 | A,6 | _B,6 | C3 _B,3 | A,6 | _B,6 | ${rest(3)}z6`,
      bass: 'F3 C3 | E3 C3 | D3 A,3 | C6 | _B,6 | A,3 G,3 | B,3 G,3 | C5 C | A,3 F,3 | G,3 D3 | ^C3 A,3 | F,6 | _B,6 | C6 | F,6 | z6 | F,6 | z6 | F,6 | E,6',
      lute: '~G, . . . . 2 3 | . 1 2 . . . | . . . . 1 2 | . 1 2 . . . | . . . . 1 . | . 2 . . 1 . | . . . . 1 . | . . 2 . 1 . | . 1 2 . . . | . 3 . 4 . . | . 3 . . 2 . | . . . . 2 3 | . 2 3 . . . | . 1 . . 2 . | . . 3 4 . . | . . 3 4 . . | 0 . 3 4 5 . | 0 . 3 4 5 . | 0 . 3 4 5 . | 0 . 4 5 6 .',
      tune: 'bassoon',
    },
    // She knows his song too, and he knows hers. They sing them both at once, and the floor, which sank under his, now rises. For
    // the last word each of them goes back to their own.
    {
      loud: 'mp mf',
      chords: 'F | Em/G G7/B | Dm/A G7/B | Am/C | Bm7b5/D | Am7/E | Dm/F Bm7b5/F | E7/G#',
      oboe: 'c2 f a3 | g3 f e d | z2 d f3 | e3 d c A | F2 B d2 f | a3 g e g | f2 d B2 d | B2 ^G2 z E',
      bassoon: 'A4 B c | B2 G3 E | A3 G3 | E3 z2 E | B4 c d | c3 e2 A | d4 B A | e3 B2 d',
      harmonium: `${rest(4)}F,6 | A,6- | A,6 | ^G,6 & ${rest(4)}D6 | C6 | D6 | B,6`,
      bass: 'F,6 | G,3 B,3 | A,3 B,3 | C6 | D6 | E6 | F6 | ^G6',
      lute: '~C . . . 2 . 3 | . . 2 . . . | 12 . . 1 3 . | . . . 2 3 4 | . . . 3 . . | . 2 3 4 . . | . . . 3 . 4 | . 2 3 . 4 .',
      tune: 'bassoon',
    },
    // And there is the summer again. They take the same steps, all of them, and the sun stays, and the bass where it is.
    {
      loud: 'mf',
      pace: 1.03,
      chords: 'A | D/A | Bm7/A | A | Bm7/D | E7 | A | F#m7',
      oboe: '^c4 d/ ^c/ d/ e/ | ^f2 {b}a3 ^f | {^g}^f2 d3 A | e3 ^c2 z | B2 ^c2 d2 | {d}^c3 B2 ^G | A6- | A3 z3',
      bassoon: 'e4 ^f ^g | a2 ^f3 a | a2 ^f4 | e3 a3 | d2 e2 ^f2 | e3 d3 | ^c4 z2 | e2 a4',
      harmonium: 'A,6- | A,6 | B,6 | A,6 | B,6 | ^G,6 | A,6- | A,6 & E6 | D6- | D6 | E6 | D6 | B,6 | ^C6- | ^C6',
      bass: 'A6 | A,6 | A,5 A, | A,6 | D6 | E3 E,3 | A,3 E3 | ^F,6',
      lute: '~G, . 1 3 . 3 1 | . 2 3 4 3 2 | . 3 4 5 4 3 | . 2 3 . 2 . | . . 3 . 4 . | . . 1 3 . . | . . 2 3 . 4 | . . . 2 4 .',
      tune: 'oboe',
    },
    // So this is what his song was about. He begins it, she takes it from him and goes a step further, and now every line starts higher. At
    // the top she is the first to let the summer go, and he holds his F sharp against her F for as long as he can.
    {
      loud: 'mf f',
      pace: 1.03,
      slowing: true,
      chords: 'A | E/G# | D/F# | A/E | D | A A7/E | D | Dm',
      oboe: "E2 A ^c3 | B3 A ^G E | ^F2 A d3 | {d}^c3 B A z | A2 d ^f2 a | ^c'3 a b ^c' | d'6 | f6",
      bassoon: 'z3 e3- | e5 z | z3 a3- | a5 z | z3 d3 | e3 g3 | ^f6- | ^f4 f2',
      harmonium: 'A,6 | E,6 | A,6- | A,6 | A,6- | A,6 | A,6- | A,6 & ^C6 | B,6 | D6 | ^C6 | D6 | ^C6 | D6- | D6',
      bass: 'A,3 E3 | ^G,6 | ^F,6 | E,6 | D3 A,3 | A,3 E3 | D3 A,3 | D6',
      lute: '~C . . . . 3 . | . . 3 . . . | . . . . 3 4 | . 3 4 . . . | . 1 2 3 2 1 | . 1 . 3 . . | . . 1 2 3 . | . . 1 . 3 .',
      tune: 'oboe',
    },
    // The same steps as on the grey day, without a floor. She doesn't get to the end of the sentence.
    {
      loud: 'mf p',
      pace: 0.97,
      chords: 'Dm/A | Am | Dm/A | E7',
      oboe: 'f2 d3 A | e3 c2 z | B2 c2 d2 | e5 z',
      harmonium: 'A,6- | A,6- | A,6 | ^G,5 z & D6 | C6 | D6- | D5 z',
      lute: '~G, . . 3 2 . . | . 2 . 3 . 2 | . . 2 . 3 . | .',
      tune: 'oboe',
    },
    // Not even the rain.
    { loud: 'p', chords: 'E7' },
    // He hums the summer to himself, in his own key, where nobody takes it away from him. The floor comes back when he ends her
    // sentence for her. She answers with the word he had for her first silence, and they stay on its last note.
    {
      loud: 'mp',
      slowing: true,
      chords: 'F | Bb/F | Bb/F | F | Dm/F | E7 | Am | .',
      bassoon: 'A4 _B c | d2 {g}f3 d | d2 _B3 F | c3 A2 z | B2 c2 d2 | {d}c3 B2 ^G | A6- | A3 z3',
      oboe: `${rest(6)}z3 c B A- | A3 z3`,
      mandolin: `${rest(3)}z5 c' | ${rest(3)}z5 a`,
      harmonium:
        'F,6- | F,6- | F,6- | F,6- | F,6 | E,6- | E,6- | E,3 z3 & C6 | _B,6- | _B,6 | A,6 | z6 | ^G,6 | A,6- | A,3 z3',
      bass: `${rest(4)}F,5 F, | E,3 E3 | A,6 | A,6`,
      lute: '~C 0 . 2 3 4 . | 0 . . 2 3 . | 0 . . . 3 . | 0 . 2 3 4 . | . . . 3 . . | . . . 3 . 4 | . . 2 . . . | 0 . 1 2 . .',
      tune: 'bassoon',
    },
  ],
};

export default play(score);
