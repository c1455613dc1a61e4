import { play } from '../score/play';
import type { Score } from '../score/score';

// A grey day in Feline, rain in the street, and under the eaves of a shut shop a slow dance of two who have known each other too long.
// She (the oboe) reaches up from the same low E in every line, and each time a little further: to A, to B, to C. (The E of the
// first line is the last note of the piece.) The fourth time it is half a step more than one dares to hope for, a C sharp, and for two
// bars it is the summer they never talk about. Then they take the same steps again, and the sun has gone. He (the bassoon) says a word
// wherever she takes a breath. He has a song of his own, in F: up by leaps, down by steps, like somebody who keeps getting to his feet.

const rest = (count: number) => 'z6 | '.repeat(count);

export const score: Score = {
  title: 'Dark Times',
  key: 'Am',
  meter: '6/8',
  tempo: 54,
  room: 'shop',
  bow: 6,
  form: [
    // In the summer he is there: one note, which he holds until the light has gone.
    {
      loud: 'mp',
      chords:
        'Am | Em/G | F | Am/C | E7/B | Am | Bm7b5 Dm7 | E7/G# | F/A | Dm | Bm7b5/F | E7 | A | D | Dm | Am/C | Dm/F | E7 | Am | Am',
      oboe: 'A4 B c | B2 G3 E | A3 G2 F | E3 z2 E | B4 c d | e3 c2 A | d3 c B A | B2 ^G2 z E | c4 d e | f2 d3 A | B3 c2 d | e2 d B ^G E | ^c4 d e | ^f2 a3 ^f | f2 d3 A | e3 c2 A | B2 c2 d2 | c3 B2 ^G | A6- | A3 z3',
      bassoon: `${rest(3)}z3 c B A | ${rest(3)}z3 e d B | ${rest(4)}a6- | a6- | a5 z | ${rest(3)}z3 e2 d | c3 A3`,
      harmonium: `${rest(8)}[A,C]6 | [A,D]6 | [A,D]6 | [^G,D]6 | [A,E]6 | [A,D]6 | [A,D]6 | [A,C]6 | [A,D]6 | [^G,D]6 | [A,C]6 | [A,C]6`,
      bass: 'A,5 E, | G,6 | F,5 F, | C6 | B,5 B, | A,6 | B,3 D3 | ^G,5 ^G, | A,3 F,3 | D6 | F,6 | E,6 | A,3 E3 | D3 A,3 | D6 | C3 A,3 | F,5 F, | E,6 | A,3 E,3 | A,6',
      lute: '~G, . . 2 3 . 2 | . 2 . 3 . . | . . 2 1 . 2 | . | . . 3 4 . 3 | . 2 . 3 . . | . 3 . 4 . . | . | . . 2 4 . 2 | . 2 . 3 . . | . . 4 3 . 4 | . | . 1 3 . 3 1 | . 2 3 4 3 2 | . . 3 2 . . | . 2 . 3 . . | . . 2 . 3 . | . . 1 3 . . | . 2 3 . . . | .',
      tune: 'oboe',
    },
    // Nobody says anything, and one hears the rain. The floor sinks under them by steps, once by half a step, and the drops don't notice.
    {
      loud: 'mp',
      chords: 'Fmaj7 | Em7 | Dm7 | Cmaj7 | Bm7b5 | Bbmaj7 | Am7 | C7/G',
      lute: 'z A c e3 | z2 d g3 | z A d f3 | z3 e3 | z A d f d A | z2 d f3 | z2 c e3 | z _B e g3',
      mandolin: 'z6 | z5 b | z6 | z5 g | z6 | z4 a z | z6 | z5 _b',
      harmonium:
        'C6- | C3 B,3- | B,3 A,3- | A,3 G,3 | A,6- | A,6- | A,3 G,3 | G,3 _B,3 & A,6 | G,6 | F,6 | E,6 | F,6- | F,3 D,3 | E,6- | E,6',
      bass: 'F,6 | E,6 | D6 | C6 | B,6 | _B,6 | A,6 | G,5 G,',
      tune: 'lute',
    },
    // His song. The drops wait until he holds a note.
    {
      loud: 'mp mf',
      chords: 'F | C/E | Dm | Am/C | Bb | F/A C7/G | G7/B | C | F | A7/C# | Dm | Gm | F/A | Bb | Bm7b5 | E7',
      bassoon:
        'c2 f a3 | g3 f e c | A2 d f3 | e3 d c A | F2 _B d2 f | a3 f e g | f2 d B2 d | e5 z | c2 f a3 | g3 e2 ^c | d f a4 | _b4 a g | a2 f c3 | d2 c2 d2 | f2 d B3 | e5 z',
      oboe: `${rest(15)}z5 E`,
      harmonium: `${rest(8)}[F,A,]6 | [G,A,]6 | [F,A,]6 | [G,_B,]6 | [F,C]6 | [F,_B,]6 | [F,D]6 | [E,^G,]6`,
      bass: 'F3 C3 | E3 C3 | D3 A,3 | C6 | _B,6 | A,3 G,3 | B,3 G,3 | C5 C | F3 C3 | ^C3 A,3 | D6 | G,3 D3 | A,3 F,3 | _B,6 | B,3 D3 | E3 B,3',
      lute: '~C . . . . 4 . | . 4 5 . . . | . . . . 3 . | . 3 4 . . . | . . . . 4 . | . 4 . . . . | . . . . 3 . | . . 4 . 3 . | . . . . 4 . | . 5 . . . . | . . . 4 . 3 | . 4 . . . . | . . . . 4 3 | . 3 . . . 4 | . . . . 3 5 | . . 3 4 . .',
      tune: 'bassoon',
    },
    // Now they dance it, and nobody hears the rain. Each of them steps where the other one stands still, and his words go up and meet her
    // on her low E.
    {
      loud: 'mp',
      chords: 'Am | Em/G | F | Am/C | E7/B | Am | Bm7b5 Dm7 | E7/G#',
      oboe: 'A2 e2 B c | B2 G3 E | A2 c G2 F | E3 z2 E | B3 e2 d | c3 e2 A | d3 c B A | B2 ^G2 z E',
      bassoon: 'c2 e3 z | e4 z2 | f2 c3 z | z3 c d e | ^G2 B3 z | A4 z2 | f2 d3 z | z3 B d e',
      bass: 'A,3 E,3 | G,3 E,3 | F,3 A,3 | C3 A,3 | B,3 ^G,3 | A,3 E,3 | B,3 D3 | ^G,3 E,3',
      tune: 'oboe',
    },
    // She doesn't try the C first. They take the same steps again, all of them, and the sun stays.
    {
      loud: 'mp mf',
      pace: 1.03,
      chords: 'A | D | Bm7 | A/C# | Bm7/D | E7 | A | A',
      oboe: '^c4 d e | ^f2 a3 ^f | ^f2 d3 A | e3 ^c2 A | B2 ^c2 d2 | ^c3 B2 ^G | A6 | z6',
      bassoon: 'e4 ^f ^g | a2 ^f3 a | a2 ^f4 | a3 e3 | d2 e2 ^f2 | e3 d3 | ^c4 z2 | z3 ^c d e',
      harmonium: '[A,E]6 | [A,D]6 | [B,D]6 | [A,E]6 | [B,D]6 | [B,D]6 | [A,^C]6 | [E,A,]6',
      bass: 'A,3 E3 | D3 A,3 | B,6 | ^C6 | D6 | E3 E,3 | A,3 E3 | A,6',
      lute: '~G, . 1 3 . 3 1 | . 2 3 4 3 2 | . 3 4 5 4 3 | . 2 3 . 2 . | . . 3 . 4 . | . . 1 3 . . | . . 2 3 . 4 | .',
      tune: 'oboe',
    },
    // So this is what his song was about. She begins it on her low E, and he holds the note she will come down to. At the top she goes half
    // a step further once more, to a D, and stays there; and it is he who has to let the F sharp go.
    {
      loud: 'mp f',
      pace: 1.03,
      slowing: true,
      chords: 'A | E/G# | F#m | C#m/E | D | A A7/E | D | Dm',
      oboe: "E2 A ^c3 | B3 A ^G E | ^C2 ^F A3 | ^G3 ^F E ^C | A2 d ^f2 a | ^c'3 a b ^c' | d'6- | d'3 a f d",
      bassoon: 'z3 e3- | e5 z | z3 ^c3- | ^c5 z | z3 d3 | e3 g3 | ^f6 | f6',
      harmonium: '[A,^C]6 | [E,B,]6 | [^F,A,]6 | [E,^G,]6 | [A,D]6 | [A,^C]6 | [A,D]6 | [A,D]6',
      bass: 'A,3 E3 | ^G,3 E,3 | ^F,3 ^C3 | E,6 | D3 A,3 | A,3 E,3 | D3 A,3 | D6',
      lute: '~C . . . . 5 . | . . 4 . . . | . . . . 4 5 | . 4 5 . . . | . 1 2 3 2 1 | . 1 2 3 2 1 | 1 2 3 4 3 2 | 12 . . . . .',
      tune: 'oboe',
    },
    // She doesn't get to the end of the sentence.
    {
      loud: 'mf p',
      pace: 0.97,
      chords: 'Am/C | Dm/F | E7 | E7',
      oboe: 'e3 c2 A | B2 c2 d2 | e6- | e3 z3',
      bassoon: 'e5 z | z6 | z6 | z3 B2 d',
      harmonium: '[A,C]6 | [A,D]6 | [^G,D]6 | [^G,B,]6',
      bass: 'C3 A,3 | F,6 | E,6 | E3 E,3',
      lute: '~G, . . 2 3 . . | . . 2 . 3 . | . . 1 3 . . | .',
      tune: 'oboe',
    },
    // It has rained all the time.
    {
      loud: 'mp',
      chords: 'Fmaj7 | Fmaj7 | Dm7 | C7/G',
      lute: 'z3 e3 | z A c e3 | z2 d f3 | z _B e g3',
      bassoon: 'c5 z | z6 | z6 | z6',
      mandolin: "z6 | z5 c' | z6 | z4 _b z",
      harmonium: 'A,6- | A,6- | A,6 | G,6 & F,6- | F,6- | F,6 | E,6',
      bass: 'F,6- | F,6 | D6 | G,6',
      tune: 'lute',
    },
    // The lamps are put out. He hums the summer to himself, in his own key, where nobody takes it away from him. Then he ends her
    // sentence for her, and she takes a breath to begin again.
    {
      loud: 'mp',
      chords: 'F | Bb | Bb | F/A | Dm/F | E7 | Am | E7',
      bassoon: 'A4 _B c | d2 f3 d | d2 _B3 F | c3 A3 | B2 c2 d2 | c3 B2 ^G | A6 | z6',
      oboe: `${rest(7)}z5 E`,
      mandolin: `${rest(6)}z4 e' z | z2 b z3`,
      harmonium: '[F,C]6 | [F,_B,]6 | [F,_B,]6 | [F,A,]6 | F,6 | [E,^G,]6 | [E,A,]6 | [E,^G,]6',
      bass: 'F,6 | _B,5 _B, | _B,6 | A,6 | F,5 F, | E,6 | A,6 | E,3 B,3',
      lute: '~C . . 3 4 . . | . . . 4 5 . | . . . . 3 4 | . 3 . 4 . . | . . . 3 . . | . . . 3 . 4 | . . 3 4 . . | . . 3 . . .',
      tune: 'bassoon',
    },
  ],
};

export default play(score);
