import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Nightfall, for travellers who count the day's harm and find that they are still here. The harp sings it: up a fourth, and a long way
// down; the sixth step is a major one, for the day had something good in it. Later that one bright note becomes the key of a whole
// song, until the light goes from it in the middle of a line. Then they lie down, one player after the other.

const count = 'e4 a4 g2 e2 | ^f6 e2 d4 | d4 g4 f2 d2 | e8 d2 c2';
const evening = "c4 f2 g2 a2 b2 | c'8 b2 a2 | a4 g2 f2 e2 d2 | e4 ^g4 b4";
const further = "e4 a4 g2 e2 | ^f4 a4 d'4 | d'6 c'2 b2 a2 | g4 e2 g2 c'4";
const stars = "a4 g2 f4 a2 | f2 d'6 c'2 a2 | b6 a2 ^g2 b2 | a8 z4";
const under = 'Am | D/F# | G7/F | C/E | F | Am/C | Dm | E7';
const over = 'Am | D/F# | G/B | C | F | Dm | E7 | Am';

export const score: Score = {
  title: 'Evening Fall',
  key: 'Am',
  meter: '6/4',
  tempo: 100,
  room: 'hall',
  form: [
    {
      loud: 'mp mf',
      chords: `${under} | ${over}`,
      harp: `${count} | ${evening} | ${further} | ${stars} & z12 | z12 | z12 | z4 C2 E2 G4 | z12 | z4 E2 A2 c4 | z12 | z12 | z4 E2 A2 c4 | z4 A,2 D2 ^F4 | z4 G,4 D4 | z4 G,2 C2 E4 | z4 A,2 C2 F4 | z4 A,2 D2 F4 | z4 B,2 E2 ^G4 | z4 E2 A2 c4`,
      viola:
        'C12 | D12 | B,12 | C6 G,6 | A,12 | C6 E6 | F6 D6 | B,12 | C6 E6 | D12 | D6 G6 | E12 | C6 F6 | D6 A,6 | B,6 D6 | C12',
      cello:
        'A,12 | ^F,12 | F,12 | E,8 G,4 | F,6 A,6 | C12 | D6 C6 | B,4 ^G,4 E,4 | A,12 | ^F,6 A,6 | B,6 D6 | C6 E6 | F6 C6 | D6 F6 | E12 | A,12',
      tune: 'harp',
    },
    // The fire is lit. Nobody has said anything yet.
    {
      loud: 'f',
      chords: 'Fmaj7 | C/E | Dm7 | A7/C#',
      harp: '~G, . . 2 . 3 . 4 . . . 3 . | . . 2 . 3 . . . 4 . . . | . . 2 . 3 . 4 . . . 5 . | . . 2 . 3 . . . . . . .',
      viola: '~C, 1',
      cello: '~ 0',
    },
    // The one good hour, told whole. At the thirteenth bar they begin it again, and it is night.
    {
      loud: 'mf',
      chords: 'D | Bm/D | G | A/C# | D | G | A7 | D | G/B | D/A | Em/G | A7 | Dm | Am/E | F | E7/G#',
      clarinet: lower(
        "^f6 e2 d4 | ^f4 a4 b4 | b8 a2 g2 | a4 e6 ^c2 | ^f6 e2 d4 | g4 b4 d'4 | ^c'6 b2 a2 g2 | ^f8 a4 | b6 a2 b2 d'2 | d'4 a4 ^f4 | g4 ^f2 g2 e4 | e4 ^c4 ;d2 e2 | f6 e2 d4 | c4 B2 A6 | A2 c2 f8 | e8 z4",
      ),
      horn: 'z12 | z12 | D6 B,6 | ^C12 | D12 | B,6 D6 | E6 ^C6 | D12 | D6 G,6 | A,6 D6 | z12 | z12 | A,12 | z12 | z12 | z12',
      harp: `~E, ${'. . 1 . 2 . 3 . . . 2 . | '.repeat(8)}${'. . 1 . 3 . 2 . 4 . . . | '.repeat(3)}. . 1 . 3 . 2 . . . . . | . . 1 . . . 2 . . . . . | . . 1 . . . 2 . . . . . | . . 1 . . . 2 . . . . . | . . 1 . 2 . 3 . 4 . . . & ~e ${'. | '.repeat(8)}${'. . . . . . . . 2 . 3 . | '.repeat(4)}. | . | . | .`,
      cello:
        'D12 | D6 B,6 | G,12 | ^C6 A,6 | D12 | G,6 B,6 | A,6 ^C6 | D12 | B,12 | A,12 | G,12 | A,12 | D12 | E12 | F12 | ^G,12',
      tune: 'clarinet',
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
    // Everybody is still here, one hears them one after the other, and the tune goes up once more, to where the stars are. Then the
    // horn has gone to sleep, and the viola.
    {
      loud: 'mf',
      chords: 'Am | D/F# | G7/F | C/E | F | Dm | E7 | Am',
      harp: `${count} | ${stars}`,
      clarinet: 'C12 | D6 A6 | B6 G6 | G12 | F6 A6 | A6 F6 | E12 | E12',
      viola: 'z12 | z12 | D12 | C6 G,6 | C12 | D12 | B,12 | z12',
      horn: 'z12 | z12 | z12 | z12 | C12 | A,12 | z12 | z12',
      cello: 'A,12 | ^F,12 | F,12 | E,8 G,4 | F,6 A,6 | D6 F,6 | E,12 | A,12',
      tune: 'harp',
    },
    // One is left to watch the fire.
    {
      loud: 'mf',
      chords: 'F/A | Dm | Am/E | E7',
      harp: "c'8 b2 a2 | a4 g2 f2 e2 d2 | c2 B4 A4 c2 | B4 e4 ^g4",
      cello: 'A,12 | D12 | E,12 | E,6 ^G,6',
      clarinet: 'F12 | F12 | E12 | z12',
      tune: 'harp',
    },
  ],
};

export default play(score);
