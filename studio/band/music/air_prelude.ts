import { higher, lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// A lamp in somebody else's house: drawers, a journal, a wheel of signs. Whoever reads here has company. The reader is the recorder. Her
// page asks with a leap upwards that stays there, asks once more from a step lower, and answers itself with the same leap turned over.
// The bass goes down the stairs under it and up again overleaf. The voice in the amulet bows to her ("Vanishing"), and reads on where
// she has turned away. The music box on the shelf plays the gavotte of the lady of the house ("Ice Demon"). There is only one page,
// and in the end they read it together. Then she bows too.

const line = "d a4 f | g3 f e2 | c g4 e | f g a2 c'2 | d' g4 _b | a3 g f2 | g2 e2 _b2";
const lastWords = "^c'3 b a g | f4 e2";
const story = "c'2 a f3 | d'2 _b g3 | e'3 d' c' _b | a f c'3 a | d'4 c' _b | a2 f2 c'2 | _b2 g e3";
const overleaf = `d a4 f | g3 a _b2 | f c'3 _b a | d'2 c' b c' d' | e' b4 d' | ${lastWords} | d4 z2`;

const down = 'D6 | C6 | _B,6 | A,6 | G,6 | F,6 | E,6 | ^C,4 E,2';
const up = 'D,6 | E,6 | F,6 | G,6 | ^G,6 | A,6 | F,4 A,2 | D,6';

export const score: Score = {
  title: 'Air Prelude',
  key: 'Dm',
  meter: '3/4',
  tempo: 84,
  room: 'cellar',
  form: [
    { loud: 'mp', chords: 'A | Dm/F . A7', recorder: lastWords, lute: 'A,,2 E, A, ^C E | F,,2 A, D A,, G,' },
    {
      loud: 'mp',
      chords: 'Dm | C | C7/Bb | F/A | Gm | F | C7/E | A7/C#',
      recorder: `${line} | a4 e2`,
      viola: 'z6 | z6 | z6 | z6 | _B,4 D2 | C4 A,2 | G,4 _B,2 | ^C4 E2',
      bass: down,
      lute: `${down} & ~G, . . 23 . . . | . . . . 23 . | . . 23 . 3 . | . . . . 23 . | . . 23 . . . | . . 2 . . 3 | . . . . 23 . | . . 23 . . .`,
      tune: 'recorder',
    },
    // He asks twice, and the second time the bass gives way.
    {
      loud: 'mp',
      chords: 'Bb/A | A | Dm/A | C7/E',
      cello: 'f3 d3/2 ^c/2 d | ^c5 z | f3 d3/2 e/2 f | g3 _b2 g',
      celesta: "z6 | z2 e'2 ^c'2 | z6 | z6",
      viola: '_B,6 | A,6 | A,6 | G,6',
      bass: '~ 0 . . . . .',
      tune: 'cello',
    },
    // Now the voice reads, and it is her page. He turns it over, and the story goes on as it doesn't in the book. It ends well.
    {
      loud: 'mp mf',
      chords: 'Dm | C | C/E | F | Gm | F | C7/E | A7/C# | F/A | Gm/Bb | C7 | F | Gm/Bb | F/C | C7 | F',
      cello: `${line.replace('g4 e', 'g3 f e')} | a3 z e g | ${story} | f5 z`,
      viola: 'D,6 | C,6- | C,6- | C,6 | D,6 | C,6- | C,6 | ^C,6 | A,6 | _B,6 | C6 | A,6 | _B,6 | A,6 | G,6 | A,6',
      lute: '~C, . . 2 . . . | . . . . 2 . | . . 3 . . . | . . . . 2 . | . . 2 . . . | . . 2 . 3 . | . . 2 . . . | . . . . 2 . | . . 2 . 3 . | . . 2 . 3 . | . . 2 . . 3 | . . 2 3 . . | . . 2 . 3 . | . . 2 . 3 . | . . 3 . . . | . . 2 3 4 .',
      bass: '~ 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . 0 .',
      tune: 'cello',
    },
    // He has closed the book over his finger. The stairs go down once more, with nobody on them, and at the foot there is a door.
    {
      loud: 'mf',
      chords: 'Dm | Dm/C | Bb | F/A | Gm | Dm/F | E7/G# | A7',
      lute: '~C . . 1 . 2 . | . . 2 . 3 . | . . 2 . 3 . | . . . 2 . 3 | . . 1 . 2 . | . . 2 . 3 . | . . 1 . 2 . | . . 1 2 3 . & D6 | C6 | _B,6 | A,6 | G,6 | F,6 | ^G,6 | A,6',
      viola: 'z6 | D6- | D6 | D2 C4- | C2 _B,4- | _B,2 A,4 | B,6 | ^C6',
      bass: '~ 0 . . . . .',
      tune: 'lute',
    },
    // She turns the page herself. Overleaf it says something else.
    {
      loud: 'mp',
      chords: 'Dm | C7/E | F | G | E7/G# | A | Dm/F . A7 | Dm',
      recorder: overleaf,
      viola: 'F3 E D2 | E4 C2 | F4 C2 | D4 G2 | E4 D2 | E4 ^C2 | D4 ^C2 | z2 A,2 D2',
      bass: up,
      lute: `${higher(up)} & ~D, . . 2 . . . | . . . . 2 . | . . 2 . . . | . . . . 2 . | . . 2 . . . | . . 2 . . . | . . 2 . . . | . . 2 3 4 .`,
      tune: 'recorder',
    },
    // She reads it once more, to herself: the question and the answer, and nothing else. One hears the stairs.
    {
      loud: 'p',
      chords: 'Dm | Dm/C | Gm/Bb | F/A',
      recorder: "d a4 f- | f4 z2 | d' g4 _b- | _b2 a4",
      lute: '~A, 0 . . . 2 . | . . 2 . . . | 0 . . . 2 . | . . 2 . 3 .',
      viola: 'A,6- | A,6 | _B,6 | C6',
      bass: '~E, 0 . . . . .',
      tune: 'recorder',
    },
    // One looks up, and still has his word on one's lips.
    {
      loud: 'mp',
      chords: 'F | Bb | Gm7 | C',
      recorder: "f c'4 a- | a2 _b4 | z6 | z6",
      lute: '~A, 0 . . . 2 . | . . 2 . . . | 0 . 2 . 3 . | 0 . . 2 3 4',
      viola: 'A,6 | _B,6- | _B,6 | G,6',
      bass: '~ 0 . . . . .',
      tune: 'recorder',
    },
    // One thinks of something that isn't in any book. Nobody disturbs that.
    {
      loud: 'mf mp',
      chords: 'F | C/E | Dm | Gm/Bb | F/A | Bb | C7/E | F | Dm | G7/B | E7/B | Am',
      viola: lower(
        "c2 f3 e | e d c4 | A2 d3 c | _B2 d g a _b | c'3 a3 | d'3 c' _b a | g2 _b3 a | a f c4 | d2 a3 g | f d B4 | d2 B3 ^G | A6",
      ),
      cello: 'F4 C2 | E6 | D4 A,2 | _B,6 | A,4 C2 | _B,6 | E4 C2 | F6 | D4 F2 | B,6 | B,4 E2 | A,6',
      lute: '~C, . . 2 . . . | . . . . 2 . | . . 2 . . . | . . 2 . 3 . | . . 2 3 4 . | . . 2 . 3 . | . . 2 . 3 2 | . . 2 . 3 . | . . 1 . 2 . | . . . . 1 . | . . 2 . . . | . . . . 2 .',
      tune: 'viola',
    },
    // The music box on the shelf, while the thought still hangs in the room.
    {
      loud: 'mp',
      chords: 'Am | G#dim7/B | Am/C | A7/C#',
      celesta: "c'3 b a2 | f'2 ^g2 b2 | a b c'2 d'2 | e'4 z2",
      viola: 'E,6 | F,6 | E,6 | G,6',
      cello: 'A,6 | B,6 | C6 | ^C6',
      tune: 'celesta',
    },
    // Somebody has turned up the lamp. It is the same page, and the room is friendlier than one had thought. What he made up they say
    // with one voice, until she goes on from the top of it by herself.
    {
      loud: 'mp f',
      chords: 'Bbmaj7 | C | C/E | F | Gm | F | C7/E | A7/C# | F/A | Gm/Bb | C7 | F | Gm/Bb | F/C | C7 | F',
      recorder: `d a3 g f | g3 f e2 | c g3 f e | f g a2 c'2 | d' g3 a _b | a c' _b a f2 | e2 g2 _b2 | a3 z e g | ${story.replace("d'4 c' _b | a2 f2 c'2", "d'4 e' f' | c'3 _b a2")} | f5 z`,
      cello: `F6 | E6 | G6 | A4 F2 | _B6 | c4 A2 | G6 | A3 z3 | ${story} | f5 z`,
      viola: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | D6 | C6 | _B,6 | A,6',
      bass: '~ 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . 0 .',
      lute: '~C, . . 2 . . . | . . 2 . 3 . | . . 2 . . . | . . . . 2 . | . . 2 . . . | . . 2 . 3 . | . . 2 . . . | . . . . 3 . | . . 2 . . . | . . 2 . . . | . . 2 . 3 . | . . . . 2 . | . . 2 . . . | . . 2 . . . | . . 2 . 3 . | . . 2 3 4 .',
      tune: 'recorder',
    },
    // To its last word, and that word is a friendlier one than the first time.
    {
      loud: 'mf mp',
      slowing: true,
      chords: 'D7/F# | Gm | F/A | G/B | E7/B | A/G | Dm/F . A7 | D',
      recorder: overleaf.replace('f |', '^f |'),
      cello: 'z6 | _B4 d2 | c4 A2 | G6 | B4 ^G2 | A4 ^c2 | d4 ^c2 | A6',
      celesta: "z6 | z6 | z6 | z6 | z6 | z6 | z6 | z2 ^f a d'2",
      bass: '~ 0 . . . . . | 0 . . . 0 .',
      lute: '~C, . . 2 . . . | . . 2 . 3 . | . . 2 . . . | . . 2 . 3 . | . . 2 . . . | . . 2 . 3 . | . . 2 . . . | . 2 . 3 . .',
      tune: 'recorder',
    },
    {
      loud: 'mf mp',
      chords: 'Bb/A | A | Bb/A | A',
      recorder: 'z6 | z6 | f3 d3/2 ^c/2 d | e4 z2',
      celesta: "d'3 _b3 | ^c'5 z | z6 | z2 ^c' z3",
      viola: 'D6 | ^C6 | D6 | ^C4 z2',
      bass: 'A,6 | A,6 | A,6 | A,3 z3',
      tune: 'recorder',
    },
  ],
};

export default play(score);
