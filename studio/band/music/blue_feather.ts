import { bars } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// He is there in the flesh, and he can dance: charm with a hand already on the door. The cello is his, the flute is whom he
// asks. He stops one note before the end, and of course she sings it for him. A slow song of her own begins there, and later
// it fits over his steps as if it had been made for them. Perhaps it was.

const steps =
  "a4 ;f e .f2 | d2 ;b3 a .g2 | a3 g .e2 .^c2 | d4 ;d2/3 e2/3 f2/3 .g2 | a2 b2 ;d'4 | c'6 a2 | b a g2 e2 ^c2";
// Down a step, down another, and where the third should come he leaps.
const leap = "d'6 c' b | a4 z2 g2 | c'6 b a | g4 z2 f2 | e'6 d'2 | c'4 a g .a2 | b a g2 a2 ^c'2";
const song = 'f6 A2 | G4 _B2 c2 | e6 G2 | A4 _B2 c2 | d6 e2 | f4 c2 d2 | e4 c4 | f6 z2';
const asking =
  "d4 e4/3 f4/3 g4/3 | a6 c'2 | _b4 a4/3 g4/3 f4/3 | a6 d2 | g4 a4/3 _b4/3 c'4/3 | d'6 a2 | _b6 g2 | a2 ^c'4 z2";
// Both with the light on.
const brightSong = "d'6 ^f2 | e4 g2 a2 | ^c'6 e2 | ^f4 g2 a2 | b6 ^c'2 | d'4 a2 b2 | ^c'4 a4 | d'6 z2";
const brightSteps =
  "a4 ^f e .^f2 | d2 {a}b3 a .g2 | a3 g .e2 .^c2 | d4 d2/3 e2/3 d2/3 .g2 | a2 b2 d'2 .g2 | a3 b .a2 .^f2 | b a ^f2 g2 e2";

const habanera = '0 . . 2 3 . 2 . | 0 . . 2 3 . . . | 0 . . 2 0 . 2 . | 0 . . 2 0 . 2 .';

export const score: Score = {
  title: 'Blue Feather',
  key: 'Dm',
  meter: '4/4',
  tempo: 116,
  room: 'cellar',
  bow: 4,
  form: [
    // The dance is there before he is.
    {
      loud: 'f',
      chords: 'Dm | Dm',
      mandolin: '~G, . . . 234 4 . 3 . | . . . 234 . . 23 .',
      bass: `~ ${bars(habanera, 0, 2)}`,
      drum: '~ D . . k T . k . | D . . k T . . .',
    },
    {
      loud: 'mf',
      bow: 8,
      chords: 'Dm | G | A7/E | Dm/F | G/B | F/A | Em/G A7 | Dm | Dm/F | Am/C | C/E | G/B | Bb | F/A | Em/G A7 | Dm',
      cello: `${steps} | d4 z2 a2 | ${leap} | z8`,
      flute: `${'z8 | '.repeat(15)}z2 d4 e2`,
      mandolin:
        '~G, . . . 23 3 . 2 . | . . . 23 . . 3 . | . . . 23 3 . 2 . | . . . 23 . . . . | . . . 23 3 . 2 . | . . 2 3 4 . 3 . | . . . 23 . . 2 . | . . . 23 34 . . . | . . 2 3 4 3 2 . | . . . 23 34 . . . | . . 2 3 4 3 . . | . . . 23 34 . . . | 234 . | . . . 23 3 . 2 . | . . . 23 . . 2 . | .',
      bass: `~ ${habanera} | ${habanera} | 0 . . . 3 . 2 . | 0 . . 2 3 . . . | 0 . . . 3 . 2 . | 0 . . 2 3 . . . | 0 | 0 . . 2 3 . 2 . | 0 . . . 0 . . . | .`,
      drum: `~ D . . k T . k . | D . . k T . . . | D . . k T . k . | D . . . T . . . | D . . k T . k . | D . . k T k k . | D . . k T . . . | D . . k T . k k | D . . . k . k . | D . . k T . . . | D . . . k . k . | D . . k T . . . | D . . . . . . . | . . . k T . k . | D . . k T . . . | .`,
    },
    // She sings, and nobody dances.
    {
      loud: 'p mp',
      bow: 16,
      chords: 'F | Gm/Bb | C7 | Dm Gm | Bb | F/A | C7/G C7/E | F',
      flute: song,
      cello: 'c8 | d8 | c4 _B4 | d8 | d8 | c4 f4 | g4 _B4 | A4 c4',
      lute: '~A, 0 . 1 2 3 . 2 . | 0 . 1 . 2 . 1 . | 0 . 1 2 3 . 2 . | 0 . 1 2 0 . 2 . | 0 . 1 2 . 1 2 . | 0 . 1 . 2 . 1 . | 0 . 1 2 0 . 2 . | 0 . 1 2 3 2 1 .',
      tune: 'flute',
    },
    // Then she asks something, and under her long notes he moves a foot. Her last note she leaves to him.
    {
      loud: 'mp mf',
      bow: 8,
      chords: 'Bb | F/A | Gm | Dm/F | C/E | Dm | Gm | A7 . . Dm',
      flute: asking,
      cello: "d8 | z4 f e .f2 | d8 | z4 d ^c .d2 | e8 | f4 a4 | d4 g4 | e4 z2 .d'2",
      lute: '~F, 0 . 2 . 3 . . . | . . 2 . . . 2 .',
      bass: '~ 0 . . . 0 . . . | 0 . . 2 3 . . .',
      drum: '~ . | . . . . k . k .',
      tune: 'flute',
    },
    // He has it the moment she closes her mouth. Then he dances across the bar, and the drum has to follow.
    {
      loud: 'mf f',
      chords: 'Dm | G | A7/E | Dm/F | Gm | F/A | Em7/G | A7',
      cello: "a3 f3 e f | d b5 a g | e3 a2 g e ^c | d4 z2 .a2 | d'3 _b3 c'2- | c' a3 f4 | b3 g3 a2- | a e3 ^c2 z2",
      flute: "z8 | z8 | z8 | z8 | _b6 g2 | a4 c'4 | b4 d'4 | ^c'4 z2 a2",
      mandolin:
        '~G, . . . 23 . . 2 . | . . . 23 . . 34 . | . . . 23 . . 23 . | . . 2 3 4 3 2 . | 23 . . 23 . . 23 . | . 23 . . 34 . . . | 23 . . 23 . . 23 . | . 23 . . 34 . . .',
      bass: '~ 0 . . 2 . . 3 . | 0 . . 2 . . 3 . | 0 . . 2 . . 3 . | 0 . . 2 0 . 2 . | 0 . . 2 . . 3 . | 0 . . . 3 . 2 . | 0 . . 2 . . 3 . | 0 . . . 3 . 2 .',
      drum: '~ D . . k . . T . | D . . k . . T . | D . . k . . T . | D . . k T . k k | D . . k . . T . | . k . . D . k . | D . . k . . T . | . k . . D . . .',
    },
    // Now she has his tune, without the leap, and she ends it, which he never does.
    {
      loud: 'mf',
      bow: 8,
      chords: 'Dm/F | Am/C | C/E | G/B | Bb | F/A | Em/G A7 | Dm',
      flute: "{e'}d'6 c' b | a4 z2 g2 | {d'}c'6 b a | g4 z2 f2 | _b6 a _b | c'4 a g a2 | b2 a b g e ^c2 | d6 z2",
      cello: 'd4 a4 | e2 a3 g .e2 | g4 e4 | d2 g3 f .d2 | f4 d4 | f4 c4 | g4 e4 | f6 z2',
      mandolin:
        '~G, . . 2 3 4 3 2 . | . . . 23 . . . . | . . 2 3 4 3 . . | . . . 23 . . . . | . . 2 3 4 3 2 . | . . . 23 . . 2 . | . . . 23 . . 2 . | . . . 23 3 . 2 .',
      bass: '~ 0 . . . 3 . 2 . | 0 . . 2 3 . . . | 0 . . . 3 . 2 . | 0 . . 2 3 . . . | 0 . . . 3 . 2 . | 0 . . 2 3 . 2 . | 0 . . . 0 . . . | 0 . . 2 3 . . .',
      drum: '~ D . . . k . k . | D . . k T . . . | D . . . k . k . | D . . k T . . . | D . . . k . k . | D . . k T . k . | D . . k T . . . | D . . k . . k .',
      tune: 'flute',
    },
    // Nobody sings. They dance on the spot, until a bell strikes a note that isn't theirs, and the dance goes over to it.
    {
      loud: 'mf f',
      chords: 'Dm | Bb/D | Gm/D | D',
      mandolin: '~A, . . . 234 4 . 3 . | . . . 234 . . 3 .',
      bass: '~G, 0 . . 0 . . 0 .',
      drum: '~ k . . k . . k . | k . . k . . k . | k . . k . . k . | k . . k T . k .',
      bells: '~d . | . | . | 2',
    },
    // There is light now, and her song and his steps are one dance.
    {
      loud: 'f',
      bow: 8,
      chords: 'D | G6/B | A7/G | Bm Em7 | G | D/F# | A7/E A7 | D',
      flute: brightSong,
      cello: `${brightSteps} | z4 .a2 .^c'2`,
      mandolin: '~G, . . . 23 . . . . | . . . 23 . . 3 .',
      bass: '~ 0 . . . 3 . . . | 0 . . 2 3 . . .',
      drum: '~ D . . k T . . . | D . . . T . k .',
      tune: 'cello',
    },
    // They change places: she has the steps, he has the song.
    {
      loud: 'f',
      bow: 8,
      chords: 'D | G6/B | A7/G | Bm G',
      flute: bars(brightSteps, 0, 4).replaceAll('.', ''),
      cello: bars(brightSong, 0, 4),
      mandolin: '~G, . . . 23 . . . . | . . . 23 . . 3 .',
      bass: '~ 0 . . . 3 . . . | 0 . . 2 3 . . .',
      drum: '~ D . . k T . . . | D . . . T . k .',
      tune: 'cello',
    },
    // She takes her song back, and in the middle of it she leaps as he did. From there it is his tune, without its last note.
    {
      loud: 'ff',
      bow: 8,
      chords: 'G/B | Bb | F/A | Em/G A7',
      flute: "b6 ^f2 | e'6 d'2 | c'4 a g a2 | b a g2 e2 ^c2",
      cello: 'd8 | f8 | f4 c4 | e4 g4',
      mandolin: '~G, . . . 23 34 . 23 . | 234 . | . . . 23 3 . 2 . | . . . 23 . . . .',
      bass: '~ 0 . . 2 3 . . . | 0 . | 0 . . 2 3 . . . | 0 . . . 0 . . .',
      drum: '~ D . . k T . k k | D . . . . . . . | D . . k T . . . | D . . k . . . .',
      tune: 'flute',
    },
    // The dance waits for that note on the spot, and this time nobody sings it.
    {
      loud: 'mf',
      chords: 'A7',
      mandolin: '~G, . . . 234 4 . 3 .',
      bass: '~ 0 . . . 0 . . .',
      drum: '~ D . . k . . k .',
    },
    // Somebody else has her song, alone and in the dark. He comes in under one note of it, and she ends it without him.
    {
      loud: 'p',
      bow: 8,
      chords: 'Dm | Em7/G | A7/G | Dm/F | Gm | Dm/A | A7 | Dm',
      viola: 'z2 d4 F2 | E4 G2 A2 | ^c6 E2 | {G}F4 G2 A2 | _B6 ^c2 | d4 A2 _B2 | ^c4 {_B}A4 | d6 z2',
      cello: 'z8 | z8 | z4 .e2 .^c2 | z8 | g8 | f4 z4 | z8 | z8',
      mandolin: `~G, . | . . . 2 . . 3 . | . . . 2 3 . . . | . . . 2 . . 3 . | . . . 1 . . . . | . . . 2 . . 3 . | . . . 2 3 . . . | . . . 2 . . . .`,
      bass: `~ . | 0 . . 2 . . 3 . | 0 . . 2 3 . . . | 0 . . 2 . . 3 . | 0 . . . . . . . | 0 . . 2 . . 3 . | 0 . . . 0 . . . | 0 . . . . . . .`,
      drum: `~ . | . . . k . . k . | D . . k . . k . | . . . k . . k . | . | . . . k . . k . | D . . k . . . . | .`,
      tune: 'viola',
    },
    // Then there is somebody at the door.
    { loud: 'mf', chords: 'Dm', bass: '~ 0 . . . . . . .', drum: '~ . . . . k . k .' },
  ],
};

export default play(score);
