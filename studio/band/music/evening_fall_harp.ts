import { play } from '../score/play';
import type { Score } from '../score/score';

// Everywhere in the world children are called in at dusk with the same two notes, a small third downwards, and they call back the same
// third upwards: coming! They aren't. So one calls again, a step higher, and because it is always a small third, that second call ends
// on F sharp, too bright for the hour. It gets a song of its own, and in the middle of a line the light goes out. Whoever knows the
// song can still sing it in the dark.

const song = 'A3 ^F4 G A | B3 A2 ^F D3 | d3 B3 ^c2 d | ;e3 ^c2 d e3 | ^f6 d3';
const sungAgain = 'A3 ^F4 G A | {^c}B3 A2 ^F D3 | d3 B2 A/B/ ^c2 d | ;e3 ^c2 d e3 | {g}^f6 d3';

export const score: Score = {
  title: 'Evening Fall',
  key: 'Am',
  meter: '9/8',
  tempo: 66,
  room: 'hall',
  form: [
    // The harp alone. Its high note is the one on which the call will end.
    {
      loud: 'mp mf',
      pace: 1.1,
      chords: 'Am | Am7',
      harp: 'A,, E A c A E e3 | A,, E G c G E e3',
    },
    // She calls, and is answered at once. Nobody comes. She mutters something, and goes up the hill to see further. On the way down she
    // calls twice more.
    {
      loud: 'mf',
      chords: 'Am7 | D/A | Fmaj7 . Am/E | Em7 | G/B | C . G/B | F/A . F | Am . A7/C#',
      flute: "g3 e6 | a3 ^f6 | a2 g e2 d c2 A | B6 d2 e | g3 b2 c' d'3 | e'6 d'2 b | c'3 a3 g3 | e6 z3",
      clarinet: 'z6 e g2 | z6 ^f a2 | z9 | z9 | z9 | z3 G6 | F9 | E6 z3',
      harp: 'A,,3 E, C E A3 | A,,3 ^F, D ^F A3 | F,,3 [A,CE]3 [E,,C]3 | E,,2 B,, G, B, D G3 | B,,3 [G,DG]6 | C,3 E G c B,,3 | A,,3 [CFA]3 [F,,C]3 | A,,3 E, A, C ^C, E G',
      tune: 'flute',
    },
    // The bright note has a song, and stands at the top of it as well. It begins like the call, so somebody answers. They begin it again,
    // and it is night.
    {
      loud: 'mf',
      chords: 'D | G/D . D | G/B . A | A7/C# | D | D/F# | G/D Dm . | Dm/F',
      clarinet: `${song} | A3 ^F4 G A | B3 A2 F D3 | A3 F6`,
      flute: `${'z9 | '.repeat(7)}z6 f a2`,
      harp: 'z4 ^f a4 | z9 | z9 | z9 | z9 | z4 ^f a4 | z9 | z9 & D,3 A,6 | D,3 [G,B,]3 ^F,3 | B,,3 [G,D]3 A,,3 | ^C,3 E,2 G, A,3 | D,3 A, D ^F A3 | ^F,,3 D,6 | D,9 | F,,3 D,2 A, D3',
      tune: 'clarinet',
    },
    // The children are still at their game. It is made of "coming!".
    {
      loud: 'mp mf',
      pace: 1.08,
      chords: 'C | F/C | G7/D | C',
      harp: "e g2 e g2 c'2 b | a2 g f2 e d3 | d f2 d f2 a2 b | c'2 g e2 d c3 & C,3 [G,E]6 | C,3 F,3 A,3 | D,3 [G,B,]6 | C,3 G,3 E3",
      tune: 'harp',
    },
    // She calls over their heads, and they play on below her, more softly. At last they say it in earnest, as slowly as they are called.
    {
      loud: 'mf mp',
      pace: 1.04,
      chords: 'C/E | D7 | G7 | C7/E',
      flute: 'g3 e6 | a3 ^f6 | z9 | z9',
      harp: "z3 G c2 G c2 | z3 A d c A2 d | d'2 b g2 f d3 | e3 g6 & E,3 C6 | D,3 C6 | G,,3 D,3 B,3 | E,,3 G,2 _B, C3",
      tune: 'flute',
    },
    // The harp again, and far away a bell that calls as people do. Then she calls as she did at first, but it is F now where it was
    // F sharp, and somebody on the hill hums a C to it.
    {
      loud: 'mp mf',
      pace: 0.97,
      chords: 'Fmaj7 | Fmaj7 | D7/F# | C/G | Fmaj7 | Fmaj7 . Am/E | E7 | Am',
      flute: 'z9 | z9 | z9 | g3 e6 | a3 f6 | a2 g e2 d c2 A | B6 ^G3 | A6 z3',
      clarinet: 'z9 | z9 | z9 | z9 | c9 | z9 | z9 | z9',
      bells: "z9 | c'3 a6 | c'3 a6 | z9 | z9 | z9 | z9 | z9",
      harp: 'F,, F A c A F e3 | F,, F A c A F e3 | ^F,, ^F A c A ^F d3 | G,,3 [CEG]6 | F,,3 [A,C]6 | F,,3 [A,CE]3 [E,,C]3 | E,,2 B,, ^G, B, D E3 | A,,3 E, A, C E3',
      tune: 'flute',
    },
    // The viola has the watch. It sings the song of the bright hour low, to wake nobody, and one note of it still glows.
    {
      loud: 'mf',
      chords: 'Am | D/A . Am | F | E7/G# | Am . F | C/G . C | Dm . E7 | Am . A7/C#',
      viola: 'E3 C4 D E | {G}^F3 E2 C A,3 | A3 F3 G2 A | ;B3 ^G2 A B3 | c6 {B}A3 | G3 E4 D E | F3 E2 D B,3 | A,6 z3',
      clarinet: `${'z9 | '.repeat(4)}z3 e3 f3 | e9 | d9 | c6 E2 G`,
      harp: 'z4 c e4 | z9 | z4 f a4 | z9 | z9 | z9 | z9 | z3 a2 e ^c3 & A,,3 E,6 | A,,3 [^F,A,]3 A,,3 | F,,3 C,6 | ^G,,3 E,3 B,3 | A,,2 E, A, C E F,,3 | G,,3 E,3 C,3 | D,3 A,3 [E,,^G,]3 | A,,3 E,3 ^C,3',
      tune: 'viola',
    },
    // And it is light again, for as long as a song lasts. The night comes into it as it did before, and this time they sing on.
    // One more call, and she listens; only the harp goes on.
    {
      loud: 'ff mf',
      slowing: true,
      chords: 'D | G . D/F# | Em7 . A | A7/G | D/F# . Bm | G | D/A . A7 | Bb | Dm/F | G . A7 | D | D',
      clarinet: `${sungAgain} | B3 d4 ^c B | A3 ^F2 G E3 | D3 d4 c _B | A3 F4 G A | B3 A2 ^F E3 | D9 | z9`,
      viola: 'z9 | z9 | G6 E3 | E9 | D6 ^F3 | G9 | D6 ^C3 | F9 | D9 | D6 ^C3 | ^F9 | z9',
      flute: `z4 ^f a4 | ${'z9 | '.repeat(9)}a3 ^f6 | z9`,
      harp: 'D,,2 A,, D, A, D A,3 | G,,3 [D,B,]3 ^F,,3 | E,,2 B,, E, G, B, A,,3 | G,,3 [E,A,]6 | ^F,,2 D, A, D A B,,3 | G,,2 D, G, B, D B,3 | A,,3 [^F,D]3 A,,3 | _B,,2 F, _B, D F D3 | F,,3 [D,A,]6 | G,,3 [G,B,]3 A,,3 | D,,2 A,, D, A, D ^F3 | D,,3 [D,A,]6',
      tune: 'clarinet',
    },
    // At the door she says their word for them, "coming", lower each time, and then the call once more, very low.
    {
      loud: 'mp p',
      chords: 'C | Dm/F | Am/E | E7',
      flute: 'e3 g6 | d3 f3 e3 | A3 c6 | B6 ^G3',
      harp: 'C,3 [G,E]6 | F,,3 [F,A,]6 | E,,3 C, A, C E3 | E,,2 B,, ^G, B, D E3',
      tune: 'flute',
    },
    // And far away somebody does answer.
    {
      loud: 'mf mp',
      chords: 'Am | Am7',
      flute: 'A9 | z9',
      clarinet: 'z9 | z3 e3 g3',
      harp: 'A,,3 E, A, C E3 | A,,3 E,6',
      tune: 'flute',
    },
  ],
};

export default play(score);
