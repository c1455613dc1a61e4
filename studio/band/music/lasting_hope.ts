import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The cell. Whoever sits here knocks twice on the same stone, an A, and reaches up from it: a third, a fourth, a fifth. At the
// major sixth it is day outside. Then somebody knocks on the stone beside it, a G, and behind that is home ("Thunderbird"). The
// first time only half of it comes through; it is whole once, when there is no wall. A thing round her neck falls three notes
// when she breathes (the celesta).

const stone = 'c4 B2 .A .A | d4 c2 B2 | e4 d c d2 | c3 A G2 .A .A';
const home = 'c3 d e4 | g6 e2 | a2 g2 e4 | d4 G3 B | c3 d e2 g2 | a6 g2 | ^f4 d2 a2';
const onward = "e3 f g4 | a2 f2 d4 | f3 g a2 c'2 | b4 a b g2";

export const score: Score = {
  title: 'Lasting Hope',
  key: 'C',
  meter: '4/4',
  tempo: 80,
  room: 'cellar',
  form: [
    {
      loud: 'mf',
      pace: 0.96,
      chords: 'Am | G/B | Am/C | F | D/F# | G | C/E Em | Fmaj7/A | C/G | Dm | Am/E Em | Am',
      cello: `${stone} | ^f7 e | d e g2 b3 a | g2 e c e4 | f4 e2 c2 | e2 g4 e2 | f2 a3 g f2 | e2 c2 B4 | A6 z2`,
      viola: `${'z8 | '.repeat(11)}z6 .G .G`,
      lute: '~C, 0 . . . 2 . . . | 0 . . . . . 3 . | 0 . . . 3 . . . | 0 . . 1 . . . . | 0 . 2 . 3 . 4 . | 0 . . . 3 . . . | 0 . . . . . 3 . | 0 . . . . . 2 . | 0 . 2 . 3 . . . | 0 . . 2 . . . . | 0 . . . 2 . . . | 0 . . 2 . . . .',
      tune: 'cello',
    },
    // It comes through the wall, low down, and there is a wall: the other half stays on that side. One keeps quite still.
    // Then only the knock.
    {
      loud: 'mp mf',
      chords: 'C | Em/G | F Am/E | G/B | Am | F | D | G',
      viola: `${lower(home)} | G4 z2 .G .G`,
      lute: '~G, 0 . . . 2 . . . | 0 . . 2 . . 3 .',
      tune: 'viola',
    },
    // The window is high up. The rain knocks too, in threes, and it wants nothing. Once it lets a little of the day in.
    {
      loud: 'mf',
      chords: 'Am | C/G | F | D7/F# | C/G | Am | Dm/F | E7',
      celesta: '~a 1 . . 2 . . 3 . | . . 3 . . 1 . . | 1 . . 2 . . 3 . | 2 . . 3 . . . .',
      lute: '~C, 0 . . . 2 . 3 . | 0 . . . . . 2 . | 0 . . 2 . . 3 . | 0 . . . 2 . . .',
      cello: '~ 0',
    },
    // One tries it on one's own strings, and the stone stays where it is. Then one is humming what has come through the wall; after
    // two bars it is the stone again.
    {
      loud: 'mp',
      pace: 0.97,
      chords: 'F/A | G/A | Am | D/A | Am | Em | F Em/G | Am',
      lute: 'A2 c4 A2 | B2 d4 B2 | c2 d2 e4 | d2 A4 ^F2 | c3 d e4 | g4 e2 d2 | c2 A2 B4 | A4 E2 z2 & z2 C2 F4 | z2 D2 G4 | z2 E2 A4 | z2 D2 A,4 | z2 E2 A4 | z4 B,4 | F4 E4 | z2 E2 C4',
      cello: 'A,8- | A,8- | A,8- | A,8 | A,6 C2 | E6 G2 | F4 G4 | A8',
      celesta: "z8 | z8 | z8 | z4 d' c' a2 | z8 | z8 | z8 | z8",
      tune: 'lute',
    },
    // Twice short, once long, on the wall. The answer is the first three steps of home; and this time it doesn't wait for the knock.
    {
      loud: 'mp mf',
      bow: 4,
      chords: 'Dm | F/A | G | G7/B',
      cello: "z8 | f3 g a4 | g2 a2 b2 c'2 | d'6 z2",
      lute: 'z2 [.F.f] [.F.f] [Ad]4 | z8 | z2 .B .B d4 | z4 B4 & D,4 A,4 | A,,4 F,4 | G,,4 D,4 | B,,4 F,4',
      tune: 'cello',
    },
    // Home, and this time there is no wall. It begins alone, as one begins to sing in an empty room; then the door opens, and they
    // both sing it to the last note. One note lower is the stone.
    {
      loud: 'mf mp',
      chords: 'C | C/E | F C/G | G/B | Am | F/A | D | G | C | Dm/F | F/A | G | C/E | F G7 | C | C',
      viola: `${home} | g4 a g f2 | ${onward} | c'6 g2 | a2 f2 e2 d2 | c8- | c4 z4`,
      cello:
        'z8 | z8 | z8 | z8 | A4 G2 A2 | c4 A2 c2 | d4 A2 ^F2 | G2 A2 B2 d2 | c6 G2 | A4 F2 A2 | c4 A4 | d4 B4 | e4 c4 | A4 F4 | E2 G2 c4 | G8',
      celesta: `${'z8 | '.repeat(15)}z4 e' d' c'2`,
      lute: `~C, ${'0 . . . . . . . | '.repeat(7)}0 . . . 2 . . . | 0 . 2 . 3 . . . | 0 . 2 . 3 . . . | 0 . 2 . 3 . 4 . | 0 . 2 . 3 . 4 . | 0 . 3 . 4 . . . | 0 . 2 . 0 . 2 . | 0 . . 2 3 . . . | 0 . . 2 . . . .`,
      tune: 'viola',
    },
    // The door stays open a little longer than the song. It is hummed once more, low, and needs only four bars to be at home.
    {
      loud: 'mf mp',
      chords: 'C/E | G/B | Dm/F G7 | C',
      cello: 'c3 d e4 | g6 e2 | f2 e2 d2 B2 | c6 z2',
      lute: '~C, 0 . . 2 3 . . . | 0 . . 2 . . . . | 0 . . . 0 . 2 . | 0 . . 2 . . . .',
      tune: 'cello',
    },
    // Then one is alone, and sits there for a while. Outside it has nearly stopped raining. One tries the wall.
    {
      loud: 'mf',
      chords: 'Fmaj7 | C/E | Dm7 | Am/C | F | Em7 | Dm7 | Am',
      cello: `${'z8 | '.repeat(7)}z4 .A .A z2`,
      celesta: `~a ${'. | '.repeat(4)}. . . 1 . . 2 . | . | . . . 1 . . 2 . | .`,
      lute: '~C, 0 . 2 . 34 . . . | 0 . . 2 3 . 4 . | 0 . 2 . 34 . 5 . | 0 . . . 23 . . . | 0 . 2 . 3 . 4 . | 0 . . . 23 . . . | 0 . 2 . 34 . . . | 0 . . . 23 . . .',
      tune: 'cello',
    },
  ],
};

export default play(score);
