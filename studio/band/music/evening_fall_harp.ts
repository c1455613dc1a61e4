import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Nightfall, for travellers who count the day's harm and find that they are still here. The harp sings it: up a fourth, and a
// long way down; the sixth step is a major one, for the day had something good in it. That one bright note becomes the key of a
// whole song, until the light goes from it in the middle of a line. Then the heads are counted once more, and one is left to
// watch the fire.

const count = 'e4 a4 g2 e2 | ^f6 e2 d4 | d4 g4 f2 d2 | e8 d2 c2';
const evening = "c4 f2 g2 a2 b2 | c'8 b2 a2 | a4 g2 f2 e2 d2 | e4 ^g4 b4";
const further = "e4 a4 g2 e2 | ^f4 a4 d'4 | d'6 c'2 b2 a2 | g4 e2 g2 c'4";
const stars = "a4 g2 f4 a2 | f2 d'6 c'2 a2 | b6 a2 ^g2 b2 | a8 z4";
const under = 'Am | D/F# | G7/F | C/E';

export const score: Score = {
  title: 'Evening Fall',
  key: 'Am',
  meter: '6/4',
  tempo: 100,
  room: 'hall',
  form: [
    // One harp, with both hands, for there is nobody else yet; then the cello sits down beside it. She has hardly finished when
    // the bass turns to the light.
    {
      loud: 'mf',
      chords: `${under} | F | Dm | E7 | Am . A7/C#`,
      harp: `${count} | ${stars} & A,,2 E,2 A,2 C4 E,2 | ^F,,2 D,2 A,2 D4 A,2 | F,,2 D,2 G,2 B,4 D,2 | E,,2 G,2 C2 E2 C2 G,2 | z4 F,2 A,2 C4 | z4 F,2 A,2 D4 | z2 E,2 ^G,2 D6 | z4 E,2 A,2 ^C2 E2`,
      cello: 'z12 | z12 | z12 | z12 | F,6 A,6 | D6 F,6 | E,12 | A,8 ^C4',
      tune: 'harp',
    },
    // The one good hour, told whole. At the thirteenth bar they begin it again, and it is night.
    {
      loud: 'mf',
      chords: 'D | Bm/D | G | A/C# | D | G | A7 | D | G/B | D/A | Em/G | A7 | Dm | Am/E | F | E7/G#',
      clarinet: lower(
        "^f6 e2 d4 | ^f4 a4 b4 | b8 a2 g2 | a4 e6 ^c2 | ^f6 e2 d4 | g4 b4 d'4 | ^c'6 b2 a2 g2 | ^f8 a4 | b6 a2 b2 d'2 | d'4 a4 ^f4 | g4 ^f2 g2 e4 | e4 ^c4 ;d2 e2 | f6 e2 d4 | c4 B2 A6 | A2 c2 f8 | e8 z4",
      ),
      harp: `~E, ${'. . 1 . 2 . 3 . . . 2 . | '.repeat(8)}${'. . 1 . 3 . 2 . 4 . . . | '.repeat(3)}. . 1 . 3 . 2 . . . . . | . . 12 . . . 3 . . . . . | . . 12 . . . 3 . . . . . | . . 12 . 3 . . . 4 . . . | . . 1 . 2 . 3 . 4 . . .`,
      cello:
        'D12 | D6 B,6 | G,12 | ^C6 A,6 | D12 | G,6 B,6 | A,6 ^C6 | D12 | B,12 | A,12 | G,12 | A,12 | D,12 | E,12 | F,12 | ^G,12',
      tune: 'clarinet',
    },
    // The fire is lit. Nobody says anything, and the bright note is still in it, once.
    {
      loud: 'f',
      chords: 'Am | D/F# | Fmaj7 | E7sus4 E7',
      harp: '~G, . . 23 . . . 4 . . . 3 . | . . 23 . . . . . 4 . 5 . | . . 23 . . . 5 . . . 3 . | . . 2 . 3 . . . 2 . 3 .',
      viola: '~C, 1',
      cello: '~ 0',
    },
    // Now heads are counted, and they answer: the clarinet, the viola. Everybody is still here. When the count begins again, the
    // viola hums it with the harp, up to where the stars are, and all the way home.
    {
      loud: 'mf',
      chords: `${under} | F | Am/C | Dm | E7 | Am | D/F# | G/B | C | F | Dm | E7 | Am`,
      harp: `${count} | ${evening} | ${further} | ${stars} & z4 E,2 A,2 C4 | z12 | z4 D,2 G,2 B,4 | z4 G,2 C2 E2 C2 | z4 A,4 C4 | z4 E2 A2 E4 | z4 A,4 D4 | z12 | z4 E,2 A,2 C4 | z4 D,4 A,2 D2 | z2 D,2 G,2 D6 | z4 E,4 G,2 C2 | z4 F,2 A,2 C4 | z4 F,2 A,2 D4 | z2 E,2 ^G,2 D6 | z4 E,2 A,2 C2 E2`,
      clarinet: `C12 | D6 A6 | ${'z12 | '.repeat(13)}z12`,
      viola: `z12 | z12 | D12 | C6 G,6 | ${'z12 | '.repeat(4)}${lower(further)} | ${lower(stars)}`,
      cello:
        'A,12 | ^F,12 | F,12 | E,8 G,4 | F,6 A,6 | C12 | D6 C6 | B,4 ^G,4 E,4 | A,12 | ^F,6 A,6 | B,6 D6 | C6 E6 | F6 C6 | D6 F6 | E12 | A,12',
      tune: 'harp',
    },
    // Somewhere over the water a horn is awake, too. The harp lets the end of each call fall into the water.
    {
      loud: 'mp mf',
      chords: 'F/A | C/G | Dm/F | G | Am/C | F | Dm7 | E7',
      horn: 'C4 A6 G2 | G4 E2 z6 | D4 A4 c4 | B4 A2 G4 B2 | c6 B2 A2 E2 | A4 G2 F6 | F4 A2 D4 F2 | E8 z4',
      harp: `z12 | z6 g2 e'2 c'2 | z12 | z12 | z12 | z6 a2 c'2 f'2 | z12 | z4 e2 ^g2 b2 e'2 & ~G, 0 . . . 2 . . . 3 . . . | 0 . 2 . 3 . 4 . 3 . 2 .`,
      cello: 'A,12 | G,12 | F,6 A,6 | G,6 B,6 | C12 | F,12 | D12 | E,12',
      tune: 'horn',
    },
    // The others are asleep. One is left to watch the fire, with both hands.
    {
      loud: 'mf',
      chords: 'F/A | Dm | Am/E | E7',
      harp: "c'8 b2 a2 | a4 g2 f2 e2 d2 | c2 B4 A4 c2 | B4 e4 ^g4 & z4 F,2 A,2 C4 | z4 A,4 D4 | E,,2 E,2 A,2 C4 A,2 | E,,2 E,2 ^G,2 B,4 E,2",
      cello: 'A,12 | D12 | z12 | z12',
      tune: 'harp',
    },
  ],
};

export default play(score);
