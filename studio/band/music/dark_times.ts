import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The streets of Feline under a grey sky, and two who have known each other too long. The sky is a look upwards that stays there: a
// fourth at first, and at last the octave. It is the oboe's, and it finds no light up there, for the ground stays in the minor. The
// clarinet tells what happened, low and to himself. In the empty street there is a B flat, which nobody had thought of; it is kept
// back until then, and afterwards it is everywhere.

const sky = 'c2 f6 | e2 c2 A4 | c2 g6 | f2 g f3 d2 | c e a4 g2 | e4 c4 | c2 b6 | a4 e2 c2';
const open = "c2 c'6 | b4 a2 g2 | a2 b a3 f2 | e4 g2 c'2 | a6 g2";

// Rain from a gutter, never quite on the beat; and when it has set in.
const rain =
  '~C, . . 2 . . 3 . . | . . . . 3 . . . | . . 2 . . . 3 . | . . . 2 . . . . | . . 2 . . 3 . 4 | . . . . 3 . . . | . . . 2 . . 3 . | . . . . 2 . . .';
const pouring =
  '~C, . . 2 . 3 . . 4 | . . . 2 . . 3 . | . . 2 . 3 . 4 . | . . . 3 . . 2 . | . . 2 . 3 . . 4 | . . . 2 . 3 . . | . . 2 . . 3 . 4 | . . . 3 . . 2 .';

export const score: Score = {
  title: 'Dark Times',
  key: 'Dm',
  meter: '4/4',
  tempo: 98,
  room: 'shop',
  bow: 16,
  form: [
    // She looks up, each time a little further. The seventh hurts; the octave is the only light, and it goes out again. Then she looks
    // down again, and knows this street.
    {
      loud: 'mp mf',
      chords:
        'Dm7 | Am/C | Am7 | Dm/F | Am/E | Em Am/C | Am E7/G# | Am | F | Em/G | Dm/F | Am7/C | Dm | Bm7b5 | A7/E | Dm',
      oboe: `${sky} | ${open} | f2 b4 a2 | g2 e2 ^c2 e2 | d6 z2`,
      cello:
        'D6 A,2 | C6 A,2 | A,6 E,2 | F,4 A,4 | E,8 | E,4 C4 | A,4 ^G,4 | A,6 G,2 | F,6 A,2 | G,4 B,4 | F,6 D2 | C4 G,4 | D6 A,2 | B,4 D4 | E4 A,4 | D8',
      viola:
        'z8 | z8 | z8 | z8 | C8 | B,4 C4 | C4 B,4 | A,8 | z4 A,4 | G,4 B,4 | A,4 D4 | C6 A,2 | F8- | F8 | E4 G4 | F8',
      lute: `${rain} | ${pouring.slice(3)}`,
      tune: 'oboe',
    },
    // Nobody says anything. The street goes down, eight steps, and it rains.
    {
      loud: 'mf',
      chords: 'Dm | Am/C | G/B | Dm/A | Em/G | Dm/F | Em7 | Asus4 A7',
      lute: '~C . . 1 . . 2 . 3 | . . 3 . . . 1 . | . . 2 . . 3 . 1 | . . 2 . . 3 . . | . . 1 . . 2 . 3 | . . 2 . . . 1 . | . . 2 . . 3 . 4 | . . 2 . . . 3 .',
      viola: 'z4 F4- | F4 E4- | E4 D4- | D8 | B,8 | A,8 | B,4 D4- | D4 ^C4',
      cello: 'D8 | C8 | B,8 | A,8 | G,8 | F,8 | E,8 | A,8',
      tune: 'lute',
    },
    // Four steps down, to the end of the street. He looks up as well, and a fourth is as far as he gets.
    {
      loud: 'mf',
      chords: 'Dm | Am/C | G/B | Dm/A',
      lute: '~A,, . . 2 . 3 . 4 5 | . . 4 . . . 2 . | . . 2 . . . 4 . | . . 4 . 3 . . .',
      clarinet: 'z8 | E2 A6 | D2 G4 F2 | D6 z2',
      viola: 'A,4 F,4 | z4 C4 | z4 G,4 | F,6 z2',
      tune: 'clarinet',
      cello: '~C, 0',
    },
    // He tells what happened. He would rather not, but his feet are walking anyway. At the end he looks up once more, out of
    // his own depth, and gets further than before.
    {
      loud: 'mp mf',
      bow: 8,
      chords: 'Dm | G/D | F/C | G/B | F | C/G | Dm7/F | G | Am | F | Gsus4 A7/C# | Dm',
      clarinet: `${lower("f3 e d A3 | B4 d2 e2 | f3 g a2 c'2 | b4 g2 z2 | a3 g f c3 | c3 e g4 | a2 b c'3 a2 | b2 a g5")} | c2 a4 g2 | f2 c2 A4 | d2 g2 e2 ^c2 | d6 z2`,
      viola:
        'z4 F,2 A,2 | G,6 B,2 | z4 A,2 C2 | D4 B,4 | z4 C2 A,2 | G,6 C2 | z4 A,2 D2 | D4 B,4 | z4 C2 A,2 | A,6 C2 | D4 ^C4 | A,8',
      lute: '~C, . . 2 . . 3 . . | . . 2 . . . . 3 | . . 2 . . 3 . . | . . 23 . . . . .',
      bass: 'D4 A,4 | D4 B,4 | C4 F,4 | B,4 G,4 | F,4 A,4 | G,4 C4 | F,4 D4 | G,4 B,4 | A,4 E4 | F4 C4 | G,4 ^C4 | D4 A,4',
      drum: '~ D . . . T . . . | D . . . T . . k | D . . . . . k . | D . . . T . . .',
      tune: 'clarinet',
    },
    // The street is empty. He begins again, and she ends it for him, on a note that neither of them had thought of.
    {
      loud: 'mp',
      pace: 0.92,
      chords: 'Dm | Dm | Bb/D | Gm/Bb',
      oboe: 'z8 | z8 | f3 e d _B3- | _B6 z2',
      clarinet: 'F3 E D4- | D4 z4 | z8 | z8',
      viola: 'A,6 F,2 | A,8 | F,6 D,2 | z4 D,4',
      lute: '~C, . . 2 . . . 3 . | . . . . 2 . . . | . . 2 . . . 3 . | . . . . 2 . 3 .',
      bass: 'D8 | z4 A,4 | D8 | _B,8',
      tune: 'oboe',
    },
    // The sky by night, from far off.
    {
      loud: 'mp mf',
      pace: 0.94,
      chords: 'Bbadd9 | Am/C | Cm/Eb | Bb/D | F/A | C7/Bb | Gm | A7',
      horn: lower('c2 f6 | e2 c2 A4 | c2 g4 _e2 | f2 g f3 d2 | c2 a4 f2 | g2 e2 c4 | d3 g _b4 | a8'),
      celesta: "~c' . . . . 2 . . . | . | . . . . 1 . . . | .",
      lute: '~C, . . 2 . . . 3 . | . . . . 2 . . .',
      bass: '_B,8 | C8 | _E8 | D8 | A,8 | _B,8 | G,8 | A,8',
      tune: 'horn',
    },
    // The four steps again, and now the third is the new note. He finds that he can tell the rest, as it has a place for him.
    {
      loud: 'mf',
      chords: 'Dm | Am/C | Bb | Gm/Bb | Dm/A | Gm | Dm/F | A7/E',
      lute: '~A,, . . 2 . 3 . 4 5 | . . 4 . 3 . 2 . | . . 2 . 3 . 4 5 | . . 4 . . 3 . . | . . 2 . 3 . 4 5 | . . 4 . 3 . 2 . | . . 2 . . 3 . 4 | . . 3 . . . . .',
      clarinet: lower(
        "f3 e d A3 | c3 e a4 | f3 g _b2 d'2 | ; c'2 _b2 a2 g2 | a3 f d2 f2 | _b4 a g3 | a2 f2 d2 f2 | e4 ^c2 A2",
      ),
      viola: 'A,4 z4 | A,4 E,4 | F,4 z4 | G,4 z4 | A,4 z4 | G,4 z4 | A,4 z4 | G,4 z4',
      tune: 'clarinet',
      cello: '~C, 0',
    },
    // The sky once more, and he looks up with her. It opens and comes to an end; her last note stays where it is, and the
    // ground sinks away from under it, to where the piece begins.
    {
      loud: 'mf f',
      chords: 'Dm7 | Am/C | C/E | Dm | F/A | C/G | C7/E | F | F/A | Bb/D | Gm | C7 | F/A | Bb | Gm7 C7 | F Dm',
      oboe: "c2 f4 g f | e2 c2 A4 | c2 g4 a g | f2 g f3 d2 | f2 a4 _b a | g2 e2 c4 | g2 _b4 c' _b | a4 g2 f2 | c2 c'6 | d'4 c'2 _b2 | a2 _b a3 g2 | e4 g2 c'2 | a6 g2 | f2 _b4 a2 | g3 a g2 e2 | f6 z2",
      clarinet:
        'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | C2 A6 | _B4 A2 G2 | F2 G F D4 | C4 E2 G2 | F6 E2 | D2 G4 F2 | D3 F E2 C2 | A,6 z2',
      viola:
        'z4 F2 D2 | E6 C2 | z4 G2 E2 | F4 D4 | C4 F4 | E6 C2 | _B,4 E4 | F4 A,4 | A,4 C4 | _B,4 D4 | D4 _B,4 | G,6 _B,2 | C4 A,4 | D6 _B,2 | D4 E4 | C4 D2 z2',
      cello: 'D8 | C8 | E8 | D8 | A,8 | G,8 | E,8 | F,8 | A,8 | D8 | G,8 | C8 | A,8 | _B,8 | G,4 C4 | F,4 D,2 z2',
      lute: `${rain} | ${pouring.slice(3)}`,
      drum: '~ D . . . . . . . | . . . . . . . k | D . . . . . . . | . . . . T . . .',
      slowing: true,
      tune: 'oboe',
    },
  ],
};

export default play(score);
