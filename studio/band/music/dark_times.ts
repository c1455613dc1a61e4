import { play } from '../score/play';
import type { Score } from '../score/score';

// The streets of Feline under a grey sky, and two who have known each other too long. The sky is one note, A, and nothing goes
// beyond it. She looks up to it from a street that sinks: a fourth, a fifth, a sixth, a seventh, an octave, and it is always the same
// sky. Then the street is empty, she looks up once more, he says a word, and it is a B flat. Nobody had thought that the sky could
// move. He (the bassoon) has known better days, and talks of them; and when she looks up again, it rises.
//
// She is the trumpet, and here it is breath and not brass. It loses its upper partials only where it is blown softly, so everybody
// plays a good deal softer than a street needs, and the recording brings them up together.

const street = 'E2 A6- | A G E2 G4 | D3 A5- | A F D2 F E3';

// Drops from the gutters. They keep no time: the bars are shared by seven, by five, by nine.
const rain =
  '. . . . 3 . . | . . 2 . . | . . . . . 4 . . 2 | . . . 3 . . . | . . 3 . . . 1 . . | . . . . 2 | . . 4 . . . . | . . . . . 3 . 2 .';
const shower =
  '. . 4 . 2 . . | . 3 . . 5 | . . 2 . . 4 . . 3 | . . . 3 . 1 . | . 4 . . 2 . . 3 . | . . 3 . 5 | . 2 . . 4 . . | . . 3 . . 5 . 2 .';

export const score: Score = {
  title: 'Dark Times',
  key: 'Am',
  meter: '4/4',
  tempo: 84,
  room: 'hall',
  form: [
    // She looks up five times, and walks on. At the end even the sky gives way, by half a step, downwards.
    {
      loud: 'pp',
      chords:
        'Am | Em/B | Dm7/C | Dm | D7/F# | Bm7b5/F E7 | Am | F C/E | F | C/E | Dm | Am/C | Dm/F | E7 | Am/E E7 | Am',
      trumpet: `${street} | C2 A6 | B,2 A4 ^G2 | A,4 A4- | A4 z2 G2 | A3 G F E F2 | G4 E2 C2 | F3 E D C D2 | E5 A, C2 | D2 F2 A4 | ^G4 B,2 D2 | C4 B,4 | A,6 z2`,
      harmonium: 'z8 | z8 | z8 | z8 | A,8 | A,4 E,4 | E,8 | F,4 G,4 | F,8 | G,8 | F,8 | E,8 | F,8 | E,8- | E,8 | E,8',
      bass: 'A,8 | B,8 | C8 | D4 A,4 | ^F,8 | F,4 E,4 | A,8 | F,4 E,4 | F,4 C4 | E8 | D8 | C4 A,4 | F,8 | E,8 | E,4 E,4 | A,6 E,2',
      mandolin: `~c ${rain} | ${shower}`,
      tune: 'trumpet',
    },
    // Under a roof she waits. The sky stays where it is, and for once the street climbs towards it.
    {
      loud: 'p',
      chords: 'Fmaj7 | D/F# | Gadd9 | E7sus4 E7/G#',
      harmonium: 'E4 C4 | D4 ^F4 | D4 B,4 | D4 E4 & z2 A6- | A8 | z2 A6- | A4 z4',
      mandolin: '~c . . 4 . . . 3 | . 3 . . 5 | . . 2 . . . 4 . . | . . . 3 . . .',
      bass: 'F,8 | ^F,8 | G,8 | E,4 ^G,4',
      tune: 'harmonium',
    },
    // The street is empty, and it has stopped raining. She looks up as she did at first. He says a word, the first of his story, and
    // she answers with the B flat; and a door opens into another key.
    {
      loud: 'pp',
      pace: 0.96,
      chords: 'Am | Am | C7/E | C7/E | F | Bb/D | Dm/F | G7/B',
      trumpet: 'E2 A6 | z8 | E2 _B6- | _B2 A G E3 G | A4 G F C2 | D2 F2 _B4 | A4 F2 E2 | D6 z2',
      bassoon: 'z8 | z2 e2 d c A2 | G4 z4 | z8 | z8 | z8 | z8 | z8',
      bass: 'A,8 | z4 E,4 | E,8 | z4 C4 | F,8 | D8 | F,8 | B,8',
      harmonium:
        'z8 | z8 | z2 G,6- | G,8 | ; F,8 | ; F,8 | ; F,8 | ; G,6 z2 & z8 | z8 | z2 C6- | C8- | C4 A,4 | _B,8 | A,8 | B,6 z2',
      tune: 'trumpet',
    },
    // He talks, and even the rain falls into step. In the middle of it he looks up himself.
    {
      loud: 'pp',
      chords: 'C | G/B | Am | Em | F | C/E | Dm | G | C | E7/B | Am | D7/F# | F | C/G | Dm G7 | C',
      bassoon:
        'e4 d c A2 | G2 A c d4 | c2 e3 d c2 | B2 d e g4 | a4 g f c2 | e3 d g4 | f3 e d A3 | B4 z2 G2 | e4 d c A2 | ^G3 B e4 | A2 a6- | a2 g ^f d2 A2 | c2 a4 g f | e3 c G4 | A2 f2 d B3 | c6 z2',
      bass: 'C4 G,4 | B,4 G,4 | A,4 E4 | E,4 B,4 | F,4 C4 | E4 C4 | D4 A,4 | G,4 B,4 | C4 G,4 | B,4 E,4 | A,4 E4 | ^F,4 A,4 | F,4 A,4 | G,4 C4 | D4 G,4 | C4 G,4',
      mandolin:
        '~c . . 12 . . . 2 . | . . 12 . . . . 3 | . . 12 . . . 2 . | . . 23 . . . . . | . . 12 . . . 3 . | . . 12 . . . . 2 | . . 23 . . . 1 . | . . 12 . 3 . . . | . . . . . . 23 . | . . 3 . . . . . | . . . . 2 . 34 . | . . . . . . 12 . | . . 3 . . . . 2 | . . . . . . 23 . | . . 12 . . . 2 . | . . 12 . 3 . 4 .',
      harmonium: `${'z8 | '.repeat(8)}z4 e4- | e8- | e8 | d8 | c8- | c8 | d8 | e6 z2`,
      tune: 'bassoon',
    },
    // They stand under the roof together. What he told is still in the air, lower and under a grey chord; at one place there is a gleam
    // in it, and it is gone.
    {
      loud: 'p',
      chords: 'Fmaj7 | Gadd9 | Am | D/F# | Dm/F | Am/E | Bm7b5/D | E7sus4',
      harmonium:
        'E4 C4 | B,2 D6 | E4 D C A,2 | A,2 D E ^F4 | F3 E D A,3 | C2 E6 | D4 F4 | D6 B,2 & z2 A6- | A8 | z2 A6- | A8 | z2 A6- | A8 | z2 A6- | A6 z2',
      mandolin:
        '~c . . 4 . . . 3 | . 3 . . 5 | . . . . 4 . 3 . . | . . 3 . . . 4 | . . . . 2 . . 3 . | . . 3 . 2 | . . . . 4 . . | . . 2 . .',
      bass: 'F,8 | G,6 B,2 | A,8 | ^F,6 A,2 | F,8 | E,6 C2 | D8 | E,8',
      tune: 'harmonium',
    },
    // The same street. Twice the sky is where it was, and under it he says his few words again. Then it moves, and she goes after it,
    // octave by octave, until she stands in a light that nobody had promised, and he has no words for it.
    {
      loud: 'pp',
      chords: 'Am | Em/B | Dm7/C | Dm | C7/E | F/A | Gm/Bb | A7/C# | Bb/D | Am/C | Gm/Bb | F/A Dm',
      trumpet: `${street} | C2 _B6 | C2 c4 A2 | D2 d6 | E2 e5 d | f3 e d c d2 | e4 c2 A2 | d3 c _B A _B2 | c4 A2 F2`,
      bassoon: 'z3 e d c A2 | G4 z4 | z3 f e d A2 | F4 z4 | G8 | F8 | G8 | A4 G4 | z8 | z8 | G8 | F4 A4',
      harmonium: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | D8 | E8 | G8 | F8',
      bass: 'A,8 | B,8 | C8 | D4 A,4 | E,8 | A,8 | _B,8 | ^C8 | D4 _B,4 | C4 A,4 | _B,4 G,4 | A,4 D4',
      mandolin: `~G ${shower}`,
      tune: 'trumpet',
    },
    // The sky closes round the old A, from above and from below. She is content with that, and he has the last word.
    {
      loud: 'pp',
      chords: 'Dm/F | Bb/D E7 | Am | Am',
      trumpet: 'D2 F2 A4 | _B4 ^G4 | A8- | A2 z6',
      bassoon: 'A8 | F4 E4 | e4 d c A2 | E8',
      bass: 'F,8 | D4 E4 | A,8 | A,4 E,4',
      mandolin: `~c ${rain}`,
      tune: 'trumpet',
    },
  ],
};

export default play(score);
