import { bars, higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// He is there in the flesh, and he can dance. The bow of "Vanishing" (a long note and a turn) over a habanera: charm with a
// hand already on the door. The cello is his, the flute is whom he asks. She has a song of her own, slow and in another key,
// and it fits over his steps as if it had been made for them. Perhaps it was.

const steps = 'a4 f e .f2 | d2 b3 a .g2 | a3 g .e2 .^c2 | d4 d2/3 e2/3 f2/3 .g2';
const charm = `${steps} | a2 b2 d'4 | c'4 a g .a2 | b a g2 e2 ^c2 | d4 d e f g`;
// And he has more to say: the bow again, each time to somebody taller.
const more =
  "b4 g ^f .g2 | d'4 b a .b2 | c'4 a3 f | g2 a b e'4- | e'2 d' ^c' d'2 a2 | b2 a2 g2 e2 | f2 g a e2 ^c2 | d6 z2";
const flourish =
  "{b}a4 f e f g | d2 {c'}b3 a g b | {b}a3 g .e2 .^c2 | d4 d2/3 f2/3 a2/3 .d'2 | d'2 c' _b .g2 ._b2 | c'4 a g a b | e'3 d' .b2 .g2 | a4 .e2 .^c2";
const song = 'f6 A2 | G4 _B2 c2 | e6 G2 | A4 _B2 c2 | d6 e2 | f4 c2 d2 | e4 c4 | f6 z2';
const asking =
  "d4 e4/3 f4/3 g4/3 | a6 c'2 | _b4 a4/3 g4/3 f4/3 | a6 d2 | g4 a4/3 _b4/3 c'4/3 | d'4 e'2 f'2 | d'4 g4 | a4 e'4";
// Both with the light on.
const brightSong = '^f6 A2 | G6 B2 | e6 G2 | A4 B2 ^c2 | d6 e2 | ^f4 d4 | e4 ^c4 | ^f6 z2';
const brightSteps = 'a4 ^f e .^f2 | d2 b3 a .g2 | a3 g .e2 .^c2 | d4 d2/3 e2/3 ^f2/3 .a2';

const habanera = '~ 0 . . 2 3 . 2 . | 0 . . 2 3 . . . | 0 . . 2 0 . 2 . | 0 . . 2 0 . 2 .';
const walking = '~ 0 . . . 3 . . . | 0 . . . 2 . 3 . | 0 . . . 0 . . . | 0 . . . 0 . 2 .';
const drums = '~ D . . k T . k . | D . . k T . . .';

export const score: Score = {
  title: 'Blue Feather',
  key: 'Dm',
  meter: '4/4',
  tempo: 116,
  room: 'cellar',
  bow: 4,
  form: [
    {
      loud: 'mf',
      chords: 'Dm | A',
      cello: 'z8 | z4 z e f g',
      bass: habanera,
      mandolin: '~G . . . 23 34 . 23 . | . . . 23 34 . . .',
      drum: drums,
    },
    {
      loud: 'mf',
      chords: 'Dm | G | A7/E | Dm/F | G/B | F/A | Em/G A7 | Dm',
      cello: charm,
      mandolin: '~G, . . . 23 3 . 2 . | . . . 23 . . 3 .',
      bass: habanera,
      drum: drums,
    },
    {
      loud: 'mf',
      chords: 'G | G/B | F/A | C A7/C# | Dm | Em/G | Dm/A A7 | Dm',
      cello: more,
      mandolin:
        '~G, . . 2 . . . 3 . | . . 2 . 3 . 2 . | . . 2 . . . 3 . | . . 2 . 3 4 3 2 | . . 2 . 3 . 2 . | . . . 2 . . 3 . | . . . 2 3 . 2 . | . . . 2 3 4 3 2',
      bass: walking,
      drum: `~ ${'D . . k T . k . | D . . k T . . . | '.repeat(3)}D . . k T . k . | D . . . . . . .`,
    },
    // She sings, and nobody dances.
    {
      loud: 'mp',
      bow: 16,
      chords: 'F | Gm/Bb | C7 | Dm Gm | Bb | F/A | C7/G C7/E | F',
      flute: song,
      cello: 'c8 | d8 | c4 _B4 | d8 | d8 | c4 f4 | g4 _B4 | A4 c4',
      lute: '~A, 0 . 1 2 3 . 2 . | 0 . 1 . 2 . 1 . | 0 . 1 2 3 . 2 . | 0 . 1 2 0 . 2 . | 0 . 1 2 . 1 2 . | 0 . 1 . 2 . 1 . | 0 . 1 2 0 . 2 . | 0 . 1 2 3 2 1 .',
      tune: 'flute',
    },
    // Then she asks something, and under her long notes he moves a foot.
    {
      loud: 'mp mf',
      bow: 8,
      chords: 'Bb | F/A | Gm | Dm/F | C/E | Dm | Gm/Bb | A7',
      flute: asking,
      cello: 'd8 | z4 f e .f2 | d8 | z4 d ^c .d2 | e8 | f4 a4 | g4 d4 | z4 ^c B .^c2',
      lute: '~F, 0 . 2 . 3 . . . | . . 2 . . . 2 .',
      bass: '~ 0 . . . 0 . . . | 0 . . 2 3 . . .',
      drum: '~ . | . . . . k . k .',
      tune: 'flute',
    },
    // He answers with everything he can do, even what is dark in him.
    {
      loud: 'mf f',
      chords: 'Dm | G | A7/E | Dm/F | Gm/Bb | F/A | Em/G | A7/E',
      cello: flourish,
      flute: "z8 | z8 | z8 | z8 | z8 | z4 f'2 d'2 | b4 e'2 d'2 | ^c'6 z2",
      mandolin: '~G, . . . 23 34 . 23 . | . . . 23 . . 34 .',
      bass: habanera,
      drum: '~ D . . k T . k k | D . . k T . k .',
    },
    // Now she bows as well, and he is half a bar ahead of her.
    {
      loud: 'mf',
      chords: 'G | G/B | F/A | C A7/C# | Dm | Em/G | Dm/A A7 | Dm',
      flute: more.replaceAll('.', ''),
      cello: 'g ^f .g2 d4 | b a .b2 g4 | a g .a2 f4 | e d .e2 ^c4 | a4 f e .f2 | g4 b a .g2 | d4 g4 | f4 .A2 .d2',
      mandolin: '~G, . . 2 . . . 3 . | . . 2 . . . 3 .',
      bass: '~ 0 . . . 2 . . . | 0 . . . 3 . 2 . | 0 . . . 0 . . . | 0 . . . 0 . 2 .',
      drum: '~ D . . . k . k . | D . . . k . . .',
      tune: 'flute',
    },
    // Up the stairs, by turns, and the bass stays at the door.
    {
      loud: 'mp mf',
      chords: 'Dm | Em/D | F/D | G/D',
      cello: 'f3 e .d2 .f2 | e4 g4 | a3 g .f2 .a2 | g4 d2 g2',
      flute: "z8 | g3 f e2 g2 | z4 c'3 b | a2 b2 d'2 b2",
      bass: '~G, 0 . . 0 . . 0 .',
      drum: '~ k . . k . . k . | k . . k T . k .',
      lute: '~G, . . 2 . . 3 . .',
      tune: 'cello',
    },
    {
      loud: 'mf',
      chords: 'Am/D | Bdim/D | Gm6/D | A7/C#',
      flute: "e'3 d' c'2 e'2 | f'2 e' d' f'2 e' d' | e'4 _b4 | a b ^c' d' e'4",
      cello: "c'3 b .a2 .c'2 | d'2 c' b d'2 c' b | _b4 g4 | e4 g4",
      bass: '~G, 0 . . 0 . . 0 . | 0 . . 0 . . 0 . | 0 . 0 0 . 0 0 . | 0 . . 0 . . 0 .',
      drum: '~ k . . k T . k . | k . . k T . k . | k . k k T . k k | D . . k T . k k',
      lute: '~G, . . 2 . . 3 . . | . . 2 . . 3 . . | . . 2 3 . 2 3 . | . . 2 3 4 . 3 .',
      tune: 'flute',
    },
    // At the top there is light, and her song and his steps are one dance.
    {
      loud: 'f',
      bow: 8,
      chords: 'D | G/B | A7/G | D/F# | Em7 | D7 | Em/G A7 | D',
      flute: higher(brightSong),
      cello: `${brightSteps} | a2 b2 d'4 | c'4 a g .a2 | b a g2 e2 ^c2 | d4 .d2 .e2`,
      mandolin: '~G . . . 23 23 . 12 . | . . . 23 . . 13 .',
      bass: habanera,
      drum: '~ D . . k T . k k | D . . k T . k .',
      tune: 'cello',
    },
    // They change places: she has the steps, he has the song.
    {
      loud: 'f ff',
      bow: 8,
      chords: 'D | G/B | A7/G | D/F#',
      flute: brightSteps.replaceAll('.', ''),
      cello: bars(brightSong, 0, 4),
      mandolin: '~G, . . . 23 . . 3 . | . . . 23 . . . .',
      bass: habanera,
      drum: '~ D . . k T . k k | D . . k T . k .',
      tune: 'cello',
    },
    // And there is nobody taller to bow to.
    {
      loud: 'f',
      bow: 8,
      chords: 'G | Em | D/A A7 | D',
      flute: "b4 d'2 e'2 | g'4 e' d' e'2 | ^f'2 d'2 e'2 ^c'2 | d'6 z2",
      viola: 'g4 b4- | b4 g ^f g2 | d2 a2 g2 e2 | ^f8',
      cello: 'e2 d2 g4 | g4 b4 | a4 ^c4 | a8',
      mandolin: '~G, . . 23 34 . . 23 . | . . 23 34 . . 23 . | . . 23 34 . . 23 . | . . . 2 3 4 3 2',
      bass: habanera,
      drum: '~ D . . k T . k k | D . . k T . k k | D . k k T . k k | D . . k T . . .',
      tune: 'flute',
    },
    // The light goes out. Somebody still sings her song, and he is at the door again.
    {
      loud: 'mf mp',
      bow: 8,
      chords: 'Dm | G/B | A7/G | Dm/F A7/E | Em7/G | F/A | Gm/Bb | A7',
      viola: 'f6 A2 | G4 A2 B2 | e6 G2 | A4 B2 ^c2 | d6 e2 | f4 c2 A2 | G4 _B2 d2 | ^c6 z2',
      cello: 'z4 d ^c .d2 | z8 | z4 ^c B .^c2 | z8 | z4 b a .b2 | z8 | z4 g ^f .g2 | z4 .a2 .e2',
      mandolin: '~G, . . . 2 3 . . . | . . . 2 . . 3 .',
      bass: '~ 0 . . 2 3 . . . | 0 . . 2 . . 3 .',
      drum: '~ D . . k . . k . | . . . k . . k .',
      tune: 'viola',
    },
  ],
};

export default play(score);
