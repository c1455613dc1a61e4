import { play } from '../score/play';
import type { Score } from '../score/score';

// A grey day in Feline, rain on the window, and a slow dance for which nobody is on the floor but two who have known each other too
// long. She (the oboe) reaches up from the same low E in every line, and each time a little further: to A, to B, to C. (The E of the
// first line is the last note of the piece.) The fourth time it is half a step more than one dares to hope for, a C sharp, and for two
// bars it is the summer they never talk about. Then they take the same steps again, and the sun has gone. He (the bassoon) has a song
// of his own, in F: up by leaps, down by steps, like somebody who keeps getting to his feet.

const lines = 'A4 B c | B2 G3 E | A3 G2 F | E5 E | B4 c d | e3 c2 A | d3 c B A | B2 ^G3 E';
// The third line falls back from its top (f d A). With the light on it goes up from there, and the fall comes a bar later.
const further = 'c4 d e | f2 d3 A | B3 c2 d | e2 d B ^G E';
const summer = '^c4 d e | ^f2 a3 ^f | f2 d3 A | e3 c2 A | B2 c2 d2 | c3 B2 ^G';
const song = 'Am | Em/G | F | Am/C | E7/B | Am | Bm7b5 Dm7 | E7/G# | F/A | Dm | Bm7b5/F Dm7 | E7';
const turn = 'A | D | Dm | Am/C | Dm/F | E7';

const his =
  'c2 f a3 | g3 f e c | A2 d f3 | e3 d c A | F2 _B d3 | c3 _B A F | G2 B d2 f | e5 z | c2 f a3 | g3 e2 ^c | d f a4 | _b4 a g | a2 f c3 | d2 c2 d2 | f2 d B3 | e5 z';
const answer = 'F | C/E | Dm | Am/C | Bb | F/A C7/G | G7/B | C | F | A7/C# | Dm | Gm | F/A | Bb | Bm7b5 | E7';
const stairs =
  'F3 C3 | E3 C3 | D3 A,3 | C3 A,3 | _B,3 F,3 | A,3 G,3 | B,3 G,3 | C5 C | F3 C3 | ^C3 A,3 | D3 A,3 | G,3 D3 | A,3 F,3 | _B,5 _B, | B,5 B, | E,5 E,';

// Drops on the glass. They keep time for the two.
const sway = '. . 2 3 . 2 | . . 2 3 . 2 | . . 2 3 . 2 | . . 3 2 . .';

export const score: Score = {
  title: 'Dark Times',
  key: 'Am',
  meter: '6/8',
  tempo: 60,
  room: 'hall',
  bow: 6,
  form: [
    // In the summer he is there: one note, which he holds until the light has gone.
    {
      loud: 'mp',
      chords: `${song} | ${turn} | Am | Am`,
      oboe: `${lines} | ${further} | ${summer} | A6- | A3 z3`,
      bassoon: `${'z6 | '.repeat(12)}a6- | a6- | a5 z${' | z6'.repeat(5)}`,
      harmonium: `${'z6 | '.repeat(8)}[A,C]6 | [A,D]6 | [A,D]6 | [^G,D]6 | [A,E]6 | [A,D]6 | [A,D]6 | [A,C]6 | [A,D]6 | [^G,D]6 | [A,C]6 | [A,C]6`,
      bass: 'A,5 E, | G,5 G, | F,5 F, | C5 C | B,5 B, | A,5 A, | B,3 D3 | ^G,5 ^G, | A,3 F,3 | D3 A,3 | F,3 D3 | E,6 | A,3 E3 | D3 A,3 | D3 A,3 | C3 A,3 | F,5 F, | E,5 E, | A,3 E,3 | A,5 G,',
      lute: `~E, ${sway} | ${sway} | . . 23 3 . 2 | . . 23 3 . 2 | . . 23 3 . 2 | . | . 2 3 4 3 2 | . 2 3 4 3 2 | . . 2 3 . . | . . 2 3 . 2 | . . 2 . 3 . | . . 2 3 . . | . . 2 3 . 2 | . . 2 3 . 2`,
      tune: 'oboe',
    },
    // Nobody says anything. The floor sinks under them by steps, once by half a step, and the drops don't notice.
    {
      loud: 'pp p',
      chords: 'Fmaj7 | Em7 | Dm7 | Cmaj7 | Bm7b5 | Bbmaj7 | Am7 | C7/G',
      lute: 'z A c e c A | z G d g3 | z A d f c A | z G B e3 | z A d f d A | z A d f3 | z G c e c G | z _B e g3',
      harmonium:
        'C6- | C3 B,3- | B,3 A,3- | A,3 G,3 | A,6- | A,6- | A,3 G,3 | G,3 _B,3 & A,6 | G,6 | F,6 | E,6 | F,6- | F,3 D,3 | E,6- | E,6',
      bass: 'F,5 F, | E,5 E, | D5 D | C5 C | B,5 B, | _B,5 _B, | A,5 A, | G,5 G,',
      tune: 'lute',
    },
    {
      loud: 'mp mf',
      chords: answer,
      bassoon: his,
      oboe: `${'z6 | '.repeat(15)}z5 E`,
      harmonium: `${'z6 | '.repeat(8)}[F,A,]6 | [G,A,]6 | [F,A,]6 | [G,_B,]6 | [F,C]6 | [F,_B,]6 | [F,A,]6 | [E,^G,]6`,
      bass: stairs,
      lute: `~D, ${sway}`,
      tune: 'bassoon',
    },
    // Now they dance it. Each of them steps where the other one stands still; only in the summer do they go together.
    {
      loud: 'mf f',
      chords: `${song} | ${turn} | Am | C7/E`,
      oboe: `${lines} | ${further} | ${summer} | A6 | G2 _B e3`,
      bassoon:
        'E2 c3 A | B4 A G | A2 c3 A | c4 d c | ^G2 B3 ^G | A4 G E | F2 A3 F | d4 c B | A2 f3 e | d4 e f | f2 d3 A | ^G4 B d | e4 ^f ^g | a2 ^f3 a | a2 f3 d | c2 e3 c | d2 e2 f2 | e3 d3 | c2 e3 f | e6',
      harmonium:
        '[A,C]6 | [G,B,]6 | [A,C]6 | [A,C]6 | [^G,D]6 | [A,C]6 | [A,D]6 | [B,D]6 | [A,C]6 | [A,D]6 | [A,D]6 | [^G,D]6 | [A,^CE]6 | [A,D^F]6 | [A,D]6 | [A,C]6 | [A,D]6 | [^G,D]6 | [A,C]6 | [_B,C]6',
      bass: 'A,3 E,3 | G,3 E,3 | F,3 A,3 | C3 A,3 | B,3 E,3 | A,3 E,3 | B,3 D3 | ^G,3 E,3 | A,3 F,3 | D3 A,3 | F,3 D3 | E,3 ^G,3 | A,3 E3 | D3 A,3 | D3 F,3 | C3 A,3 | F,3 D3 | E,3 ^G,3 | A,3 C3 | E3 C3',
      lute: `~D, ${sway} | ${sway} | . . 23 3 . 2 | . . 23 3 . 2 | . . 23 3 . 2 | . . . 234 . . | . 2 3 4 3 2 | . 2 3 4 3 2 | ${sway} | . . 2 3 . 2 | . . 23 3 . 2`,
      tune: 'oboe',
    },
    // She knows his song too, every word of it, and sings it out. Towards the end she remembers where they are.
    {
      loud: 'f mp',
      chords: answer,
      oboe: his,
      bassoon:
        'A4 G F | G2 c3 G | F4 G A | E2 A3 E | D4 F D | F3 E2 G | d4 B G | G2 c3 _B | A4 G F | E2 A3 G | F4 A F | G2 d3 _B | c4 A F | F3 D2 F | A4 F D | ^G5 E',
      harmonium:
        '[A,C]6 | [G,C]6 | [F,A,]6 | [E,A,]6 | [F,_B,]6 | [F,A,]3 [G,_B,]3 | [G,D]6 | [G,C]6 | [A,C]6 | [G,A,]6 | [A,D]6 | [G,_B,D]6 | [F,A,]6 | [F,_B,]6 | [F,A,]6 | [E,^G,]6',
      bass: stairs,
      lute: `~D, ${'. . 23 3 . 2 | . . 23 3 . 2 | . . 23 3 . 2 | . . 3 23 . 2 | '.repeat(2)}${sway} | ${sway}`,
      tune: 'oboe',
    },
    // The lamps are put out. He hums the summer to himself, and she takes a breath to begin again.
    {
      loud: 'mp',
      chords: `${turn} | Am | E7`,
      bassoon: `${summer} | A6 | z6`,
      oboe: `${'z6 | '.repeat(7)}z5 E`,
      harmonium: '[E,A,]6 | [^F,A,]6 | [F,A,]6 | [E,A,]6 | [F,A,]6 | [E,^G,]6 | [E,A,]6 | [E,^G,]6',
      bass: 'A,5 A, | D5 D | D5 D | C5 C | F,5 F, | E,5 E, | A,5 A, | E,5 E,',
      lute: '~E, . 2 3 4 3 2 | . 2 3 4 3 2 | . . 2 3 . 2 | . . 2 3 . 2 | . . 2 . 3 . | . . 2 3 . . | . . 2 3 . 2 | . . 2 3 . .',
      tune: 'bassoon',
    },
  ],
};

export default play(score);
