import { play } from '../score/play';
import type { Score } from '../score/score';

// A lamp in somebody else's house, and a page. The recorder reads: a leap that stays up there, while the bass goes downstairs under it.
// She leaps from the same step to the same note, and each time it means something else, for the house has moved under her. Somebody
// reads along, and it is the voice in the amulet ("Vanishing"), for he can't say a word without his little turn: first he comes after
// her, then she helps him out with his own word, and in the end they say it together. The glasses are the lamp. They have one note, and
// it is the one on which she stays.

const asks = 'd a5- | a4 g f | g2 f d3 | e6';
const wonders = "d2 a4- | a2 _b2 c'2 | _b3 a g2 | f6";
const turns = "d'2 g4- | g2 a2 _b2 | d'3 c' _b2 | c'4 a2";
const answers = 'd a5- | a4 g f | g2 f d3 | e3 f g a | d6';

export const score: Score = {
  title: 'Air Prelude',
  key: 'Dm',
  meter: '3/4',
  tempo: 84,
  room: 'cellar',
  form: [
    // The page, whole. Between its lines one hears steps on the stairs. They go down, and once somebody murmurs on them.
    {
      loud: 'mp',
      chords:
        'Dm | F/C | Bb | Am | F/A | Gm | F | C7/E | Dm | Am/C Gm/Bb F/A | Gm | F/A | Bb | C . A7/C# | Bbmaj7/D | F/C | Gm/Bb | A7/C# | Dm | Am/C',
      recorder: `${asks} | z6 | ${wonders} | z6 | ${turns} | ${answers} | z6`,
      cello: `${'z6 | '.repeat(9)}a2 g2 f2 | d4 z2 | ${'z6 | '.repeat(8)}z6`,
      lute: '~C . . 2 . . . | . . . . 23 . | . . 12 . . . | . . 1 . 2 . | . . 1 2 3 . | . . 12 . . . | . . . . 12 . | . . 12 . . . | . . 1 . 2 . | . | . . 12 . . . | . . 1 . 2 . | . . 12 . 3 . | . . 23 . . . | . . 24 . . . | . . . . 23 . | . . 12 . . . | . . 23 . . . | . . 1 . 2 . | . . 1 2 3 . & D6 | C6 | _B,6 | A,6- | A,6 | G,6 | F,6 | E,6 | D,6 | [CE]2 [_B,D]2 [A,C]2 | G,6 | A,6 | _B,6 | C4 ^C2 | D6 | C6 | _B,6 | ^C6 | D6 | C6',
      bass: 'D6 | C6 | _B,6 | A,6- | A,6 | G,6 | F,6 | E,6 | D,6 | C2 _B,2 A,2 | G,6 | A,6 | _B,6 | C4 ^C2 | D6 | C6 | _B,6 | ^C6 | D6 | C6',
      tune: 'recorder',
    },
    // She has looked up. The stairs go on by themselves, and the lamp keeps her note.
    {
      loud: 'mf',
      chords: 'Bbmaj7 | F/A | Gmadd9 | Dm/F | Am/E | Dm | A7sus4 | A7/C#',
      lute: '~C . . 1 2 3 . | . . 1 . 23 . | . . 1 2 . 3 | . . 12 . 3 . | . . 1 2 3 . | . . 1 . 2 3 | . . 12 . 3 . | . . 1 . 2 . & _B,6 | A,6 | G,6 | F,6 | E,6 | D,6 | A,6 | ^C6',
      glasses: 'z6 | A6- | A6- | A6 | z6 | A6- | A6- | A4 z2',
      bass: 'z6 | z6 | z6 | z6 | E6 | D6 | A,6 | ^C6',
      tune: 'lute',
    },
    // The same line, and now one hears who reads along, a bar behind her. He skips a bar, so that he arrives with her.
    {
      loud: 'mp',
      chords: 'Dm | Dm/C | Bbmaj7 | Am',
      recorder: asks,
      cello: 'z6 | d a5- | a4 g f | e6',
      lute: 'D6 | C6 | _B,6 | A,6',
      bass: 'D6 | C6 | _B,6 | A,6',
      tune: 'recorder',
    },
    // Then he says what he has skipped, and there is his turn.
    {
      loud: 'mf',
      chords: 'Bb | A',
      cello: 'g2 f d3/2 ^c/2 d | e5 z',
      lute: '~C . | . . 1 . . .',
      bass: '_B,6 | A,6',
      tune: 'cello',
    },
    // She leaps again, and the next stair isn't as deep as it has always been. She stays where she is until she believes it.
    {
      loud: 'mp',
      chords: 'Gm | D/F#',
      recorder: 'd a5- | a6',
      lute: '~C . | . . 1 2 3 . & G,6 | ^F,6',
      bass: 'G,6 | ^F,6',
      tune: 'recorder',
    },
    // Then she reads on in another light.
    {
      loud: 'mp mf',
      chords: 'D7/F# | G | C7/E | F',
      recorder: "a2 b2 c'2 | d'3 b g2 | c'2 _b g3 | a6",
      lute: '~C . . . . 23 . | . . 12 . 3 . | . . 12 . . . | . . 1 2 3 . & ^F,6 | G,6 | E,6 | F,6',
      bass: '^F,6 | G,6 | E,6 | F,6',
      tune: 'recorder',
    },
    // In this light he reads it himself, and stops before the word that he always adorns. The stairs wait with him.
    {
      loud: 'mf',
      chords: 'F | C7/E',
      cello: "f c'5- | c'2 _b g3",
      lute: '~C, . . 2 . 3 . | . . . . 23 .',
      bass: 'F6 | E6',
      tune: 'cello',
    },
    // It is she who says it. She has caught his turn.
    {
      loud: 'mp',
      chords: 'C7/E | Dm | C | C',
      recorder: 'z6 | a2 g f3/2 e/2 f | e5 z | z6',
      lute: '~C, . . 2 . . . | . . 2 . . . | . . 2 . . . | . . 2 3 4 .',
      bass: 'E6 | D6 | C6- | C6',
      tune: 'recorder',
    },
    // Then he reads on, to the end.
    {
      loud: 'mf',
      chords: 'Bb | F/A',
      cello: "f2 c'4- | c'2 d' c' a2",
      lute: '~C, . . 2 . 3 . | . . 23 . . .',
      bass: '_B,6 | A,6',
      tune: 'cello',
    },
    {
      loud: 'mf',
      chords: 'Gm | C7/E | F | F/E',
      cello: "_b4 a g | g3 a _b c' | f6 | z6",
      lute: '~C, . . 2 . 3 . | . . 23 . . . | . . 2 . 3 . | . . 2 3 4 .',
      bass: 'G,6 | E,6 | F,6 | E,6',
      tune: 'cello',
    },
    // The music box on the shelf plays the gavotte of the lady of the house ("Ice Demon"), and under it the stairs turn round.
    {
      loud: 'mp',
      chords: 'Am | G#dim7/B | Am/C | A7/C#',
      celesta: "c'3 b a2 | f'2 ^g2 b2 | a b c'2 d'2 | e'4 z2",
      lute: '~C . . 2 . . . | . . . . 2 . | . . 2 . . . | . . 2 . 3 . & A,6 | B,6 | C6 | ^C6',
      bass: 'A,6 | B,6 | C6 | ^C6',
      tune: 'celesta',
    },
    // The page once more. Now the steps come up the stairs, all the way, and she goes up with them. At the top there is light, and she
    // looks at it before she goes on.
    {
      loud: 'mp mf',
      chords: 'Dm | Dm/F | Gm | A | A | Bbmaj7 | F/C | A7/C# | Dm | Dm C/E F | Gm | F/A | Bb | C . A7/C# | D | Gadd9/D',
      recorder: `d a5- | a4 g f | g _b3 a g | e6 | z6 | ${wonders} | z6 | d'2 g4- | g2 a _b c'2 | d'3 e' f'2 | e'4 a2 | z6 | z6`,
      glasses: `${'z6 | '.repeat(14)}A6- | A4 z2`,
      cello: `${'z6 | '.repeat(10)}G6 | A6 | _B6 | c4 ^c2 | d6- | d4 z2`,
      lute: '~C . . 2 . 3 . | . . . . 23 . | . . 12 . . . | . . 12 . 3 . | . . 1 2 3 . | . . 12 . 3 . | . . 12 . . . | . . 2 . 3 . | . . 1 . 2 . | . | . . 12 . 3 . | . . 1 . 23 . | . . 12 . 3 . | . . 23 . . . | . . 2 3 4 . | . . 1 2 3 . & D,4 E,2 | F,6 | G,6 | A,6- | A,6 | _B,6 | C6 | ^C6 | D6 | [DF]2 [EG]2 [FA]2 | G,6 | A,6 | _B,6 | C4 ^C2 | D6 | D,6',
      bass: 'D,4 E,2 | F,6 | G,6 | A,6- | A,6 | _B,6 | C6 | ^C6 | D6 | D,2 E,2 F,2 | G,6 | A,6 | _B,6 | C4 ^C2 | D6 | D,6',
      tune: 'recorder',
    },
    // Her last line stands in that light, and they say the last word together. Then it is as dark as it was.
    {
      loud: 'f mp',
      chords: 'D/F# | D/A | G/B | A7/C# | D | D | Gm/D | Dm',
      cello: 'z6 | z6 | z6 | e3 ^f g a | d6- | d4 z2 | z6 | z6',
      recorder: `${answers.replaceAll('f', '^f')}- | d4 z2 | z6 | z6`,
      lute: '~C . | . . 2 . . . | . | . | . . . . 2 . | . . 1 2 3 . | . . 1 2 3 . | . . 12 . 3 . & ^F,6 | A,6 | B,6 | ^C6 | D6 | D,6 | D,6 | D,6',
      bass: '^F,6 | A,6 | B,6 | ^C6 | D6 | D,6- | D,6- | D,6',
      tune: 'recorder',
    },
    // He has already begun the next page.
    {
      loud: 'mf',
      chords: 'A7sus4 | A7',
      cello: 'd a5- | a4 z2',
      lute: '~C . . 1 . . . | . . 12 . . . & A,6 | A,4 ^C2',
      bass: 'A,6- | A,4 ^C2',
      tune: 'cello',
    },
  ],
};

export default play(score);
