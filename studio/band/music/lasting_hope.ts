import { play } from '../score/play';
import type { Score } from '../score/score';

// The cell. Whoever sits here knocks twice on the same stone, an A, and reaches up from it: a third, a fourth, a fifth. At
// the major sixth it is day outside. A thing round her neck falls three notes when she breathes (the celesta). The knocking learns
// the tune of home ("Thunderbird") step by step; at last the whole of it is there but for its last note, and in place of that
// comes the wall again.

const stone = 'c4 B2 .A .A | d3 c B2 .A .A | e4 d c d2 | c3 A G2 .A .A | ^f6 e2';

export const score: Score = {
  title: 'Lasting Hope',
  key: 'C',
  meter: '4/4',
  tempo: 74,
  room: 'cellar',
  form: [
    {
      loud: 'mp',
      chords: 'Am | Am/E',
      lute: 'z2 .e .e e4 | z2 .e .e c4 & A,,8 | E,,8',
      celesta: "z8 | z2 e' d' c'4",
      cello: 'z8 | z4 z2 .A .A',
    },
    {
      loud: 'mf',
      chords:
        'Am | G/B | Am/C | F | D/F# | G | C/E Em | Fmaj7 | C/G | Dm | Am | Am7/C | D/F# | Em/G | Am/C | F/A | C/G | Dm | G7/F | Am',
      cello: `${stone} | d e g2 b3 a | g2 e c B2 .A .A | f4 e2 c2 | e2 c2 g3 e | f2 a4 g2 | e2 c2 z2 .A .A | a4 g2 e2 | ^f2 a2 d'4 | e'3 d' b2 g2 | c'2 b a e2 a2 | f2 a2 c'2 z a | g2 e d c2 e2 | f2 a4 f2 | d3 e f2 B2 | A4 z4`,
      viola:
        'z8 | z8 | z8 | z8 | z4 D,2 ^F,2 | G,6 z2 | z8 | A,8 | G,4 E,4 | D,6 F,2 | E,6 z2 | z8 | D4 ^F4 | G4 E4 | E4 C4 | C6 z2 | G,6 E,2 | A,4 D4 | B,4 D4 | C4 z4',
      lute: '~C, 0 . . . 2 . . . | 0 . . . . . 3 . | 0 . 2 . 3 . . . | 0 . . 1 . . . . | 0 . 2 3 4 . 3 . | 0 . . . 3 . 2 . | 0 . . 2 . . 3 . | 0 . . . . . . .',
      celesta: `${'z8 | '.repeat(10)}z4 z e' d' c' | ${'z8 | '.repeat(8)}z4 e' d' c'2`,
      tune: 'cello',
    },
    // The window is high up. The rain knocks too, in threes, and it wants nothing; the stone stays where it is.
    {
      loud: 'mp',
      pace: 1.04,
      chords: 'F/A | G/A | Am | D/A | F/A | Dm/A | C/G | Em7/G',
      celesta:
        "c'3 a3 f2 | g3 b3 d'2 | c' b a e'3 c'2 | d'3 a3 ^f2 | a3 c'3 f'2 | e' d' a d'3 f2 | g3 c'3 e'2 | d' b g b3 z2",
      viola: 'z8 | z4 G2 B2 | c6 A2 | ^F6 z2 | z4 F2 A2 | d4 A4 | G6 E2 | G4 z4',
      lute: '~C, 0 . . . . . . . | 0 . . . . . 2 .',
      tune: 'celesta',
    },
    // Twice short, once long, on the wall. Somebody answers with the first three steps of home, as they go in here; each time from
    // one stone higher, and from the third on they are the right ones.
    {
      loud: 'mf',
      bow: 4,
      chords: 'Dm | Dm/F | Em | Em/G | F | F/A | G | Em/G',
      cello: "z8 | d3 e f4 | z8 | e3 ^f g4 | z8 | f3 g a2 c'2 | b2 g e d2 g2 | B4 z4",
      lute: 'z2 [.F.f] [.F.f] [Ad]4 | z8 | z2 [.G.g] [.G.g] [Be]4 | z8 | z2 [.A.f] [.A.f] [cf]4 | z4 z2 .c .c | d4 z4 | z2 .G .G B4 & D,4 A,4 | F,,4 D,4 | E,,4 B,,4 | G,,4 E,4 | F,,4 C,4 | A,,4 F,4 | G,,4 D,4 | G,,4 E,4',
      celesta: "z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 e' d' b2",
      tune: 'cello',
    },
    // One hums to oneself, so that the evening is shorter.
    {
      loud: 'mp',
      pace: 0.96,
      chords: 'Am | F | C/E | G | Dm/F | Am/E | F | Em',
      lute: 'e2 c4 B2 | A2 f4 e2 | g2 e4 c2 | d6 z2 | f2 d4 c2 | A2 e4 c2 | c2 f2 g2 f2 | e2 B4 z2 & A,,8 | F,,8 | E,,8 | G,,8 | F,,8 | E,,8 | F,,8 | E,,8',
      cello: 'z8 | z4 F2 A2 | G8 | z4 G2 B2 | A8 | z4 E2 A2 | c6 A2 | B6 z2',
      viola: `${'z8 | '.repeat(7)}z6 .A .A`,
      tune: 'lute',
    },
    // The stones have been counted once more. Then she knocks on the one beside it, a G, and behind that is home.
    {
      loud: 'mf f',
      chords: 'Am/C | G/B | Am | F/A | D/F# | G | C/E | G7/D | C | C/E | F | G/B | C | F/A | Dm7/F | G',
      viola: `${stone} | d2 g2 b3 a | g4 e2 d2 | c2 B2 z2 .G .G | c3 d e4 | g6 e2 | a2 g2 e4 | d4 z2 .G .G | c3 d e2 g2 | c'4 b2 a2 | a3 g f2 e2 | d2 B2 z4`,
      cello:
        'c8 | B4 G4 | A6 G2 | F4 A4 | ^F4 A4 | G4 B2 d2 | c4 G4 | D4 F4 | E4 G2 c2 | E4 c4 | F4 A2 c2 | B4 G4 | C4 E2 G2 | A4 c4 | F4 A4 | G6 z2',
      lute: '~C, 0 . . . 3 . . . | 0 . 2 . . . . . | 0 . . 2 3 . 2 . | 0 . . . 3 2 . . | 0 . 2 3 4 . 3 2 | 0 . 2 . 3 . . . | 0 . . 3 . . 2 . | 0 . . . . . . .',
      celesta: `${'z8 | '.repeat(15)}z4 e' d' b2`,
      tune: 'viola',
    },
  ],
};

export default play(score);
