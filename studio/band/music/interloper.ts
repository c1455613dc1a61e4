import { bars, higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Something with claws is behind you. Seven eighths to the bar: she runs in twos, and in the three at the end it gains on her.
// She has a tune to run to. One note before its end she stops to listen, and somebody else plays that note: it knows her tune.
// From then on one waits for her to get there first.

const home = '.A .A .A .B c3 | e3 d c B A | d2 A2 F2 .A | c4 E2 .A | B3 d2 B2 | c2 B A E3 | A2 G2 F3';

// The song from the open ground, and how it goes on.
const song = 'E4 A3 | ^c5 B2 | A2 ^F5 | A2 B2 d3 | B5 A2 | G4 B2 d';
const light = 'E2 A2 ^c3 | ^f5 e2 | e2 ^c5 | d4 B3 | A2 B2 d3 | ^c4 A3 | d2 ^c2 B3';

const run = '0 . 0 . 0 0 . | 0 . 0 . 0 . 1';
const tread = '0 . . . 0 . . | 0 . . . 0 0 .';
const steps = 'D . k . T . k | D . k . T k .';
const bite = 'D k k . T . k | D . k . T k .';
const gallop = 'D k . k T . k | D k . k T k k';
const tiptoe = '~C . . 1 . 3 . . | . . 2 . 3 . .';
const lantern = '~G, 1 . 2 . 3 . . | . . 2 . 3 . .';
const times = (count: number, what: string) => Array(count).fill(what).join(' | ');

export const score: Score = {
  title: 'Interloper',
  key: 'Em',
  meter: '7/8',
  tempo: 140,
  room: 'field',
  bow: 4,
  form: [
    // Somebody plays an E, and she begins to run.
    {
      loud: 'f',
      chords: 'Em | Em',
      cello: 'e6 z | z7',
      mandolin: '~ 123 . 2 . 1234 . 3 | 123 . 2 . 1234 3 2',
      bass: `~ ${tread}`,
      drum: `~ ${steps}`,
      tune: 'fiddle',
    },
    // Her tune. The bass stays on its E at first, even under the F. In the middle she draws breath, and something knocks. At the end
    // she breaks off.
    {
      loud: 'f',
      chords: 'Em | F/E | Em | Dm | C | G/B | Am | Em/G | F | Am/C | Dm/F | Am/E | Em7/G | Am | F | Em',
      fiddle: `.E .E .E .F G3 | A2 c2 A3 | B A G2 E3 | F4 D2 .F | E2 G2 c3 | d2 B2 G3 | A B c2 A3 | B6 z | ${home} | z7`,
      horn: `${times(7, 'z7')} | z4 .E, .E, .E, | ${times(7, 'z7')} | z2 E,5`,
      cello: `${times(15, 'z7')} | z2 e5`,
      mandolin: `~G, 123 123 123 . . 1 2 | . 1 . 2 . 1 . | . . . 1 . 1 2 | . 1 . 2 . 12 . | . 1 . 2 . 1 2 | . 1 . 2 . 1 . | . . . 1 . 1 2 | 12 . 12 . . . . | 123 123 123 . . 1 2 | . 1 . . . . . | . 1 . 2 . 1 . | . 1 . 2 . . . | . 1 . . . 1 . | . . . . . 1 2 | 12 . 12 . 12 . . | . . 123 . . . .`,
      bass: `~ ${times(3, tread)} | 0 . . . 0 . . | 0 . . . . . . | ${times(2, run)} | ${tread} | 0 . 0 . 0 . . | . . 0 . . . .`,
      drum: `~ ${bite} | ${times(2, steps)} | D . k . T . . | D . . . k k k | ${bite} | ${times(2, steps)} | D . k . T . . | . . D . . . .`,
      tune: 'fiddle',
    },
    // Off, and it is behind her: two bars and an octave, and what she does it does.
    {
      loud: 'f mf',
      bow: 7,
      chords: 'Em | F | Em/G | F | Em7/D | F/C | G | Am',
      fiddle: "b4 g3 | a2 c'2 a3 | e f g2 b3 | c'4 f3 | d'4 b3 | a b c'2 a3 | g2 b2 d'3 | c'5 z2",
      cello: "z7 | z7 | b4 g3 | a2 c'2 a3 | e f g2 b3 | c'4 f3 | d'4 b3 | a b c'2 a3",
      mandolin: `~ 23 . 2 . 3 . 2 | . 2 . . . 3 . | . 2 . 3 . 2 . | . 2 . . . 3 . | . 2 . 3 . . . | . . . 2 . 3 . | . 2 . 3 . . . | . . . . . 2 3`,
      bass: `~ ${run}`,
      drum: `~ ${times(2, steps)} | ${times(2, gallop)}`,
      tune: 'fiddle',
    },
    // She ducks. Now it is one step behind, and soon it is above her wherever a bar begins.
    {
      loud: 'mf ff',
      chords: 'Dm/A | F/A | Am | Am',
      fiddle: 'D2 F2 A3 | F2 A2 c3 | A c e5 | c e a5',
      cello: "z2 d2 f3 | a2 f2 a3 | c'2 a2 c'3 | e'2 c'5",
      bass: '~ 0 . . . 0 . . | 0 . . . 0 . . | 0 . 0 . 0 . . | 0 . 0 . 0 0 0',
      drum: '~ D . . . T . . | D . . . T . k | D . k . T . k | D . k . T k k',
      tune: 'fiddle',
    },
    // It has her tune, and she stammers below, shorter of breath each time. It too breaks off one note early, and she answers
    // before she thinks.
    {
      loud: 'f',
      chords: 'Dm | Am/C | Bb | F/A | G | Am/E | F | Em',
      cello: `${higher(home)} | z7`,
      fiddle: 'z4 .A, .A, .A, | A,4 z3 | z5 .D .D | C4 z3 | z6 .D | C4 A,3 | C7 | z2 e5',
      flute: `${times(7, 'z7')} | z2 e5`,
      mandolin:
        '~c 12 . . . . . . | . . . . 12 . . | 12 . . . . . . | . . 12 . . . . | 12 . . . . . . | . . . . 12 . . | 12 . 12 . 12 . . | . . 1 . . . .',
      bass: `~ ${times(3, tread)} | 0 . 0 . 0 . . | .`,
      drum: `~ ${times(3, 'D . D . T . . | D . D . T . k')} | D . D . T . . | .`,
      tune: 'cello',
    },
    // She hides, and holds her E. It runs on, slows down beside her, and hums what she sang.
    {
      loud: 'mf mp',
      chords: 'Em | Em | Em | Am/E',
      fiddle: 'E7- | E7- | E7- | E7',
      cello: "z7 | z7 | .e .e .e .f g3 | a2 c'2 a3",
      lute: `${tiptoe} | . . 1 . 3 . . | . . 2 . . . .`,
      bass: `~ ${run} | ${tread}`,
      drum: `~ ${steps} | D . k . T . . | D . k . . . .`,
      tune: 'cello',
    },
    // Then it goes by.
    {
      loud: 'mp',
      chords: 'Em | Em',
      cello: 'e6 z | z7',
      lute: tiptoe,
      bass: '~ 0 . . . 0 . .',
      drum: '~ D . k . . . .',
      tune: 'flute',
    },
    // On tiptoe: her own tune at a walk, hardly above a breath. She takes care not to touch the last note.
    {
      loud: 'p mp',
      bow: 14,
      chords: 'Em | Dm | F | E',
      flute: 'e2 e2 e3 | f5 g2 | a2 g2 f3 | b6 z',
      lute: tiptoe,
      bass: '~ 0 . . . 0 . .',
      drum: '~ D . k . k . .',
      tune: 'flute',
    },
    // Open ground, and a light at the other end of it: almost a song. Somebody sings along, and it is a comfort, until she stops before
    // the last note and it does not.
    {
      loud: 'mp mf',
      pace: 0.96,
      bow: 14,
      chords: 'A | F#m | D/F# | Bm7 | G | Em/G | A | F',
      viola: `${song} | e5 ^c2 | z7`,
      cello: "z7 | z7 | z7 | z4 ^f3 | g5 ^f2 | e4 g2 b | ^c'5 a2 | z2 a5",
      horn: `${times(7, 'z7')} | z2 A,5`,
      lute: `~G, ${times(3, '1 . 2 . 3 . . | . . 2 . 3 . .')} | 1 . 2 . 3 . . | . . 123 . . . .`,
      bass: `~ ${times(7, '0 . . . 0 . .')} | . & ${times(7, 'z7')} | z2 F,5`,
      drum: `~ ${times(3, 'D . . . k . . | . . . . k . .')} | D . . . k . . | . . D . . . .`,
      tune: 'viola',
    },
    // It sets off first, with her own tune, and in C major: it is enjoying itself.
    {
      loud: 'mf f',
      chords: 'C | F | G | Dm',
      cello: ".e .e .e .f g3 | a2 c'2 a3 | b a g2 e3 | f4 d3",
      fiddle: 'z7 | z7 | z7 | z4 d e f',
      mandolin: '~ 23 23 23 . . 2 3 | . 2 . 3 . 2 . | . . . 2 . 2 3 | . 2 . 3 12 . .',
      bass: `~ ${tread}`,
      drum: `~ ${bite} | D . k . T . k | D . k . T k k`,
      tune: 'cello',
    },
    // She takes it out of its mouth. Towards the end the bass climbs, and the last note is hers, where nobody else can reach it.
    {
      loud: 'f ff',
      chords: 'G/B | Am | F | Em/G | F/A | Dm/F | Em/G | Am | Em7/D | Am/E | F | A',
      fiddle:
        "g2 b2 d'3 | c'2 a2 e3 | a b c'2 a3 | b6 z | .a .a .a .b c'3 | d'2 c'/d'/ c' b a g | b2 g2 e2 .g | c'4 a2 .a | b3 d'2 b2 | {d'}c'2 b a e3 | a2 g2 f3 | e'7",
      viola: `${times(4, 'z7')} | F7 | D7 | E7 | E4 A3 | G7 | A7 | c7 | z7`,
      horn: `${times(3, 'z7')} | z4 .E, .E, .E, | ${times(8, 'z7')}`,
      mandolin: `~ ${times(2, '. 2 . 3 . 2 . | . 2 . . . 3 .')} | 23 23 23 . . . . | . . . . . 2 3 | ${times(2, '. 2 . 3 . . . | . . . . . 2 3')} | 23 . 23 . 23 . . | . . 23 . . . .`,
      bass: `~ ${tread} | ${times(4, run)} | 0 . 0 . 0 . . | 0 . . . 1 . .`,
      drum: `~ ${times(5, gallop)} | D . D . T . . | D . . . . . .`,
      tune: 'fiddle',
    },
    // It was the first note of the song from the open ground, and on that she comes down.
    {
      loud: 'f mf',
      bow: 14,
      chords: 'F#m/A | D/F# | Bm7 | G | Em | A | A | A/C#',
      fiddle: "^c'5 b2 | a2 ^f5 | a2 b2 d'3 | b5 a2 | g2 a2 b2 d' | ^c'5 b2 | a6 z | E2 A2 ^c3",
      viola: '^f7 | ^f2 A5 | d7 | d7 | G7 | E4 A3 | ^c6 z | z7',
      lute: '~C 12 . 3 . 2 . . | . . 3 . 2 . 1',
      bass: '~ 0 . . . 0 . .',
      drum: `~ ${times(3, 'D . . . k . . | . . . . k . .')} | . . . . k . . | .`,
      tune: 'fiddle',
    },
    // It has gone by, the light is close at hand, and the song may end. Then there is a knock.
    {
      loud: 'mf mp',
      pace: 0.96,
      bow: 14,
      chords: 'D | A/E | Bm | D/F# | A/E | E7 | A | A',
      flute: `${bars(light, 1)} | A7- | A4 z3`,
      horn: `${times(7, 'z7')} | z4 .E, .E, .E,`,
      cello: `${times(7, 'z7')} | z4 .e .e .e`,
      lute: lantern,
      bass: '~ 0 . . . . . .',
      drum: `~ ${times(3, '. | . . . . k . .')} | . | . . . . k k k`,
      tune: 'flute',
    },
    // No: it has gone round, and sings along again. Home is in sight, and so is the end of the tune. Both stop one note early; and
    // the note is the one with which everything begins.
    {
      loud: 'mp f',
      chords: 'F | Am/C | Dm/F | Am/E | Em7/G | Am/C | F | F',
      fiddle: 'A2 A2 A3 | c4 e3 | d2 A2 F3 | c5 z2 | B3 d2 B2 | c2 B A E3 | A2 G2 F3- | F4 z3',
      cello: 'z7 | z7 | z7 | z7 | d3 f2 d2 | e2 d c A3 | c4 A3- | A4 z3',
      mandolin:
        '~G, . . 1 . 2 . . | . . 1 . 2 . . | . . 1 . 2 . . | . . 1 . 2 . 12 | . 1 . . . 1 . | . . . . . 1 2 | 12 . 12 . 12 . . | .',
      bass: `~ ${times(4, '0 . . . 0 . .')} | ${tread} | 0 . 0 . 0 . . | 0 . . . . . .`,
      drum: `~ ${times(2, 'D . . . k . .')} | ${steps} | ${steps} | D . k . T . . | D . . . . k k`,
      tune: 'fiddle',
    },
  ],
};

export default play(score);
