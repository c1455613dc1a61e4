import { play } from '../score/play';
import type { Score } from '../score/score';

// A grey day in Feline, rain in the street, and under the eaves of a shut shop a slow dance of two who have known each other too long.
// She (the oboe) reaches up from the same low E in every line, and each time a little further: to A, to B, to C. (The E of the
// first line is the last note of the piece.) The fourth time it is half a step more than one dares to hope for, a C sharp, and for two
// bars it is the summer they never talk about. Then they take the same steps again, and the sun has gone. He (the bassoon) has a song of
// his own, in F: up by leaps, down by steps, like somebody who keeps getting to his feet.

const rest = (count: number) => 'z6 | '.repeat(count);

export const score: Score = {
  title: 'Dark Times',
  key: 'Am',
  meter: '6/8',
  tempo: 54,
  room: 'shop',
  bow: 12,
  form: [
    // He says a word in each of her first two breaths.
    {
      loud: 'mp',
      chords: 'Am | Em/G | F | Am/C | E7/B | Am | Bm7b5 Dm7 | E7/G# | F/A | Dm | Bm7b5/F | E7',
      oboe: 'A4 ;B c | B2 G3 ;E | A3 G2 F | E3 z2 E | B4 ;c d | e3 c2 ;A | d3 c B A | B2 ^G2 z E | c4 d e- | e f d3 A | B3 c2 d | e2 d B z E',
      bassoon: `${rest(3)}z3 c B A | ${rest(3)}z3 e d B | ${rest(3)}z6`,
      harmonium: `${rest(8)}[A,C]6 | [A,D]6 | [A,D]6 | [^G,D]6`,
      bass: 'A,5 E, | G,6 | F,5 F, | C6 | B,5 B, | A,6 | B,3 D3 | ^G,5 ^G, | A,3 F,3 | D6 | F,6 | E,6',
      lute: '~G, . 1 2 3 . 2 | . 2 . 3 . . | . 1 2 3 . 2 | . | . 2 3 4 . 3 | . 2 . 3 . . | . 3 . 4 . . | . | . . 2 4 . 2 | . 2 . 3 . . | . . 4 3 . 4 | .',
      tune: 'oboe',
    },
    // In the summer he is there: one note, which he holds until the light has gone.
    {
      loud: 'f mp',
      chords: 'A | D | Dm | Am/C | Dm/F | E7 | Am | Am C7',
      oboe: '^c4 d e | ^f2 a3 ^f | f2 d3 A | e3 c2 z | B2 c2 d2 | c3 B2 ^G | A6- | A3 z3',
      bassoon: `a6- | a6- | a5 z | ${rest(3)}z3 e2 d | c3 G2 _B`,
      harmonium: '[A,E]6 | [A,D]6 | [A,D]6 | [A,C]6 | [A,D]6 | [^G,D]6 | [A,C]6 | [A,C]3 [G,E]3',
      bass: 'A,3 E3 | D3 A,3 | D6 | C3 A,3 | F,5 F, | E,3 E3 | A,3 E,3 | A,3 C3',
      lute: '~G, . 1 3 . 3 1 | . 2 3 4 3 2 | . . 3 2 . . | . 2 . 3 . 2 | . . 2 . 3 . | . . 1 3 . . | . 2 3 . . . | .',
      tune: 'oboe',
    },
    // His song begins with a climb to the note on which she ended. In each of his breaths a drop falls from the eaves, and in the last one
    // she is there. The second time he gets up more slowly, and on the way he borrows a bar of hers.
    {
      loud: 'mp mf',
      chords: 'F | C/E | Dm | Am/C | Bb | F/A C7/G | G7/B | C | F/A | Gm | A7/C# | Dm/F | Gm/Bb | F/A | Bm7b5 | E7',
      bassoon:
        'c2 f a3 | g3 f e c | A2 d f3 | e3 d c z | F2 _B d2 f | a3 f e g | f2 d B2 d | e5 z | f3 g2 a | _b4 a g | a2 e ^c3 | d2 f a2 z | g3 f e d | c4 d e | f2 d B3 | e5 z',
      oboe: `${rest(15)}z5 E`,
      mandolin: `${rest(3)}z5 a | ${rest(3)}z5 g | ${rest(3)}z5 d' | ${rest(3)}z6`,
      harmonium:
        '[A,C]6 | [G,C]6 | [A,D]6 | [A,C]6 | [_B,D]6 | [A,C]3 [G,_B,]3 | [G,D]6 | [G,C]6 | [F,C]6 | [G,_B,]6 | [E,G,]6 | [F,A,]6 | [G,_B,]6 | [F,A,]6 | [F,D]6 | [E,^G,]6',
      bass: 'F3 C3 | E3 C3 | D3 A,3 | C6 | _B,6 | A,3 G,3 | B,3 G,3 | C5 C | A,3 F,3 | G,3 D3 | ^C3 A,3 | F,6 | _B,6 | A,6 | B,3 D3 | E,3 E3',
      lute: '~G, . | . . 2 . 3 . | . | . . . 2 3 4 | . | . . 2 . 1 . | . | . . 2 . 1 . | . 1 2 . . . | . 2 . 3 . . | . . . . 2 4 | . . . . 3 2 | . 2 3 . . . | . . . 1 . . | . . . . 3 4 | . . 1 2 . .',
      tune: 'bassoon',
    },
    // She knows his song too, and he knows hers. They sing them both at once, and the floor, which sank under his, now rises. For
    // the last word each of them goes back to their own.
    {
      loud: 'mp mf',
      chords: 'F | Em/G G7/B | Dm/A G7/B | Am/C | Bm7b5/D | Am7/E | Dm/F Bm7b5/F | E7/G#',
      oboe: 'c2 f a3 | g3 f e d | z2 d f3 | e3 d c A | F2 B d2 f | a3 g e g | f2 d B2 d | B2 ^G2 z E',
      bassoon: 'A4 B c | B2 G3 E | A3 G3 | E3 z2 E | B4 c d | c3 e2 A | d4 B A | e3 B2 d',
      harmonium: `${rest(4)}[F,D]6 | [A,C]6 | [A,D]6 | [^G,B,]6`,
      bass: 'F,6 | G,3 B,3 | A,3 B,3 | C6 | D6 | E6 | F6 | ^G6',
      lute: '~C . . . 2 . 3 | . . 2 . . . | 12 . . 1 3 . | . . . 2 3 4 | . . . 3 . . | . 2 3 4 . . | . . . 3 . 4 | . 2 3 . 4 .',
      tune: 'bassoon',
    },
    // And there is the summer again, and in it she is a flute. They take the same steps, all of them, she adorns them a little, and the
    // sun stays.
    {
      loud: 'mf',
      pace: 1.03,
      chords: 'A | D | Bm7 | A/C# | Bm7/D | E7 | A | F#m7',
      flute: '^c4 d/ ^c/ d/ e/ | ^f2 a3 ^f | {^g}^f2 d3 A | e3 ^c2 z | B2 ^c2 d2 | ^c3 B2 ^G | A6- | A3 z3',
      bassoon: 'e4 ^f ^g | a2 ^f3 a | a2 ^f4 | e3 a3 | d2 e2 ^f2 | e3 d3 | ^c4 z2 | e2 a4',
      harmonium: '[A,E]6 | [A,D]6 | [B,D]6 | [A,E]6 | [B,D]6 | [^G,B,]6 | [A,^C]6 | [A,^C]6',
      bass: 'A3 A,3 | D3 A,3 | B,6 | ^C6 | D6 | E3 E,3 | A,3 E3 | ^F,6',
      lute: '~G, . 1 3 . 3 1 | . 2 3 4 3 2 | . 3 4 5 4 3 | . 2 3 . 2 . | . . 3 . 4 . | . . 1 3 . . | . . 2 3 . 4 | . . . 2 4 .',
      tune: 'flute',
    },
    // So this is what his song was about. He begins it, she takes it from him and goes a step further, and now every line starts higher. At
    // the top she stays, and it is he who has to let the F sharp go.
    {
      loud: 'mf f',
      pace: 1.03,
      slowing: true,
      chords: 'A | E/G# | D/F# | A/E | D | A A7/E | D | Dm',
      flute: "E2 A ^c3 | B3 A ^G E | ^F2 A d3 | ^c3 B A z | A2 d ^f2 a | ^c'3 a b ^c' | d'6- | d'3 a2 z",
      bassoon: 'z3 e3- | e5 z | z3 a3- | a5 z | z3 d3 | e3 g3 | ^f6 | f6',
      harmonium: '[A,^C]6 | [E,B,]6 | [A,D]6 | [A,^C]6 | [A,D]6 | [A,^C]6 | [A,D]6 | [A,D]6',
      bass: 'A,3 E3 | ^G,6 | ^F,6 | E,6 | D3 A,3 | A,3 E3 | D3 A,3 | D3 C3',
      lute: '~C . . . . 3 . | . . 3 . . . | . . . . 3 4 | . 3 4 . . . | . 1 2 3 2 1 | . 1 . 3 . . | . . 1 2 3 . | . . 1 2 . .',
      tune: 'flute',
    },
    // The same steps as on the grey day. She doesn't get to the end of the sentence.
    {
      loud: 'mf mp',
      pace: 0.97,
      chords: 'Bm7b5 | Am/C | Dm/F | E7',
      oboe: 'f2 d3 A | e3 c2 z | B2 c2 d2 | e6',
      harmonium: '[A,D]6 | [A,C]6 | [A,D]6 | [^G,D]6',
      bass: 'B,6 | C3 A,3 | F,6 | E,6',
      lute: '~G, . . 4 3 . . | . 2 . 3 . 2 | . . 2 . 3 . | .',
      tune: 'oboe',
    },
    // Nobody says anything, and one hears that it has rained all the time. In the last bar he begins.
    {
      loud: 'mp',
      chords: 'F | Bb/F | F/A | C7/E',
      bassoon: 'z6 | z6 | z6 | z3 c2 _B',
      bass: '~ 0',
      lute: '~C . 2 3 4 . 3 | . 2 . 4 . 3 | . 2 3 4 . 3 | . 3 2 . . .',
      tune: 'bassoon',
    },
    // It rains on. He hums the summer to himself, in his own key, where nobody takes it away from him. Then he ends her
    // sentence for her. She answers with the word he had for her first silence, and takes a breath to begin again.
    {
      loud: 'mp',
      chords: 'F | Bb | Bb | F/A | Dm/F | E7 | Am | E7',
      bassoon: 'A4 _B c | d2 f3 d | d2 _B3 F | c3 A2 z | B2 c2 d2 | c3 B2 ^G | A6 | z6',
      oboe: `${rest(6)}z3 c B A | ^G3 z2 E`,
      mandolin: `${rest(3)}z5 c' | ${rest(3)}z3 b3`,
      harmonium: '[F,C]6 | [F,_B,]6 | [F,_B,]6 | [F,A,]6 | F,6 | [E,^G,]6 | [E,A,]6 | [E,^G,]6',
      bass: 'F,6 | _B,5 _B, | _B,6 | A,6 | F,5 F, | E,3 E3 | A,6 | E,3 B,3',
      lute: '~C . . 3 4 . . | . . . 4 5 . | . . . . 3 4 | . 3 . 4 . . | . . . 3 . . | . . . 3 . 4 | . . 2 . . . | . . 1 . . .',
      tune: 'bassoon',
    },
  ],
};

export default play(score);
