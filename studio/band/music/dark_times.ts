import { play } from '../score/play';
import type { Score } from '../score/score';

// A grey day in Feline, rain in the street, and under the eaves of a shut shop a slow dance of two who have known each other too long.
// She (the oboe) reaches up from the same low E in every line, and each time a little further: to A, to B, to C. (The E of the
// first line is the last note of the piece.) The fourth time it is half a step more than one dares to hope for, a C sharp, and for two
// bars it is the summer they never talk about. Then they take the same steps again, and the sun has gone. He (the bassoon) says a word
// wherever she takes a breath. He has a song of his own, in F: up by leaps, down by steps, like somebody who keeps getting to his feet.

const lines = 'A4 B c | B2 G3 E | A3 G2 F | E3 z2 E | B4 c d | e3 c2 A | d3 c B A | B2 ^G2 z E';
// The third line falls back from its top (f d A). With the light on it goes up from there, and the fall comes a bar later.
const further = 'c4 d e | f2 d3 A | B3 c2 d | e2 d B ^G E';
const summer = '^c4 d e | ^f2 a3 ^f | f2 d3 A | e3 c2 A | B2 c2 d2 | c3 B2 ^G';
const song = 'Am | Em/G | F | Am/C | E7/B | Am | Bm7b5 Dm7 | E7/G# | F/A | Dm | Bm7b5/F Dm7 | E7';
const turn = 'A | D | Dm | Am/C | Dm/F | E7';

// The first half of his song, but for its last word, an E.
const his = 'c2 f a3 | g3 f e c | A2 d f3 | e3 d c A | F2 _B d2 f | a3 f e g | f2 d B2 d';
const answer = 'F | C/E | Dm | Am/C | Bb | F/A C7/G | G7/B | C';

// Drops from the eaves. They keep time for the two, and wait when he speaks.
const sway = '. . 2 3 . 2 | . . 2 3 . 2 | . . 2 3 . 2 | . . 3 2 . .';
const listening = '. . 2 3 . 2 | . . 2 3 . 2 | . . 2 3 . 2 | .';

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
      chords: `${song} | ${turn} | Am | Am`,
      oboe: `${lines} | ${further} | ${summer} | A6- | A3 z3`,
      bassoon:
        'z6 | z6 | z6 | z3 c B A | z6 | z6 | z6 | z3 e d B | z6 | z6 | z6 | z6 | a6- | a6- | a5 z | z6 | z6 | z6 | z3 e2 d | c3 A3',
      harmonium: `${'z6 | '.repeat(8)}[A,C]6 | [A,D]6 | [A,D]6 | [^G,D]6 | [A,E]6 | [A,D]6 | [A,D]6 | [A,C]6 | [A,D]6 | [^G,D]6 | [A,C]6 | [A,C]6`,
      bass: 'A,5 E, | G,5 G, | F,5 F, | C5 C | B,5 B, | A,5 A, | B,3 D3 | ^G,5 ^G, | A,3 F,3 | D3 A,3 | F,3 D3 | E,6 | A,3 E3 | D3 A,3 | D3 A,3 | C3 A,3 | F,5 F, | E,5 E, | A,3 E,3 | A,5 G,',
      lute: `~E, ${listening} | ${listening} | . . 23 3 . 2 | . . 23 3 . 2 | . . 23 3 . 2 | . | . 2 3 4 3 2 | . 2 3 4 3 2 | . . 2 3 . . | . . 2 3 . 2 | . . 2 . 3 . | . . 2 3 . . | . . 2 3 . 2 | .`,
      tune: 'oboe',
    },
    // Nobody says anything, and one hears the rain. The floor sinks under them by steps, once by half a step, and the drops don't notice.
    {
      loud: 'mp',
      chords: 'Fmaj7 | Em7 | Dm7 | Cmaj7 | Bm7b5 | Bbmaj7 | Am7 | C7/G',
      lute: 'z A c e c A | z G d g3 | z A d f c A | z G B e3 | z A d f d A | z A d f3 | z G c e c G | z _B e g3',
      mandolin: "z5 c' | z4 b z | z6 | z4 b g | z5 d' | z4 a z | z2 a z3 | z4 _b z",
      harmonium:
        'C6- | C3 B,3- | B,3 A,3- | A,3 G,3 | A,6- | A,6- | A,3 G,3 | G,3 _B,3 & A,6 | G,6 | F,6 | E,6 | F,6- | F,3 D,3 | E,6- | E,6',
      bass: 'F,5 F, | E,5 E, | D5 D | C5 C | B,5 B, | _B,5 _B, | A,5 A, | G,5 G,',
      tune: 'lute',
    },
    {
      loud: 'mp mf',
      chords: `${answer} | F | A7/C# | Dm | Gm | F/A | Bb | Bm7b5 | E7`,
      bassoon: `${his} | e5 z | c2 f a3 | g3 e2 ^c | d f a4 | _b4 a g | a2 f c3 | d2 c2 d2 | f2 d B3 | e5 z`,
      oboe: `${'z6 | '.repeat(15)}z5 E`,
      harmonium: `${'z6 | '.repeat(8)}[F,A,]6 | [G,A,]6 | [F,A,]6 | [G,_B,]6 | [F,C]6 | [F,_B,]6 | [F,A,]6 | [E,^G,]6`,
      bass: 'F3 C3 | E3 C3 | D3 A,3 | C3 A,3 | _B,3 F,3 | A,3 G,3 | B,3 G,3 | C5 C | F3 C3 | ^C3 A,3 | D3 A,3 | G,3 D3 | A,3 F,3 | _B,5 _B, | B,5 B, | E,5 E,',
      lute: `~D, ${sway}`,
      tune: 'bassoon',
    },
    // Now they dance it, and at first nobody hears the rain. Each of them steps where the other one stands still, and his words go up and
    // meet her on her low E; only in the summer do they go together.
    {
      loud: 'mp',
      chords: `${song} | ${turn} | Am | C7/E`,
      oboe: `${lines.replace('B4 c d | e3 c2 A', 'B3 e2 d | c3 e2 A')} | ${further} | ${summer} | A6 | G2 _B e2 z`,
      bassoon:
        'E2 c3 z | e4 z2 | f2 c3 z | z3 c d e | ^G2 B3 z | A4 z2 | F2 A3 z | z3 B d e | A2 f3 e | d4 z2 | f2 d3 A | ^G4 z2 | e4 ^f ^g | a2 ^f3 a | a2 f3 d | c2 e3 c | d2 e2 f2 | e3 d3 | z3 e2 d | c5 z',
      harmonium: `${'z6 | '.repeat(12)}[A,^CE]6 | [A,D^F]6 | [A,D]6 | [A,C]6 | [A,D]6 | [^G,D]6 | [A,C]6 | [_B,C]6`,
      bass: 'A,3 E,3 | G,3 E,3 | F,3 A,3 | C3 A,3 | B,3 E,3 | A,3 E,3 | B,3 D3 | ^G,3 E,3 | A,3 F,3 | D3 A,3 | F,3 D3 | E,3 ^G,3 | A,3 E3 | D3 A,3 | D3 F,3 | C3 A,3 | F,3 D3 | E,5 E, | A,3 C3 | E3 C3',
      lute: `~D, ${'. | '.repeat(8)}. . 23 3 . 2 | . . 23 3 . 2 | . . 23 3 . 2 | . | . 2 3 4 3 2 | . 2 3 4 3 2 | ${sway} | . . 2 3 . 2 | . . 23 3 . 2`,
      tune: 'oboe',
    },
    // She knows his song too. Before its last word she stops, and leaves it to him.
    {
      loud: 'mf mp',
      chords: answer,
      oboe: `${his} | z6`,
      bassoon: 'z3 A3 | G5 z | z3 F3 | E5 z | z3 F3 | F3 G3 | G4 z2 | z2 e4',
      mandolin: `${'z6 | '.repeat(7)}z g z3 c'`,
      bass: 'F5 F | E5 E | D5 D | C5 C | _B,5 _B, | A,3 G,3 | B,5 B, | C6',
      lute: `~D, ${sway} | . . 2 3 . 2 | . . 2 3 . 2 | . . 2 3 . . | .`,
      tune: 'oboe',
    },
    // The lamps are put out. He hums the summer to himself, in his own key. When the light goes, his A flat is her G sharp, and he comes
    // home with her. It still rains, and she takes a breath to begin again.
    {
      loud: 'mp',
      chords: 'F | Bb | Bbm | Fm/Ab | E7/G# | E7 | Am | E7',
      bassoon: 'A4 _B c | d2 f3 d | _d2 _B3 F | c3 _A3 | B2 c2 d2 | c3 B2 ^G | A6 | z6',
      oboe: `${'z6 | '.repeat(7)}z5 E`,
      mandolin: `${'z6 | '.repeat(6)}z4 e' z | z2 b z3`,
      harmonium: '[F,A,]6 | [F,_B,]6 | [F,_B,]6 | [F,_A,]6 | [E,^G,]6 | [E,^G,]6 | [E,A,]6 | [E,^G,]6',
      bass: 'F,5 F, | _B,5 _B, | _B,5 _B, | _A,5 _A, | ^G,5 ^G, | E,5 E, | A,5 A, | E,5 E,',
      lute: '~E, . 2 3 4 3 2 | . 2 3 4 3 2 | . . 2 3 . 2 | . . 2 3 . . | . . 2 . 3 . | . . 2 3 . . | . . 2 3 . 2 | . . 2 3 . .',
      tune: 'bassoon',
    },
  ],
};

export default play(score);
