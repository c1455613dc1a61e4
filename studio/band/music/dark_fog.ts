import { bars, lower, onTheRimToo } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// A girl sings so as not to be alone in the fog. Her song falls by a third, as children call each other, and then by half a step more,
// to G sharp. At its top she calls once more, and the half step gives way again; but there it is an A flat, and behind it something
// answers her.
//
// Two big men have picked up the beginning, and always stop on the G sharp. She has another song, much too quick for boots. It fits over
// theirs.

const begin = 'A2 A e3 | f2 e d2 e | c3 A3 | ^G6';
const again = 'A2 A a3- | a g f e2 f | d3 B3 | c3 B c d';
const call = "e2 g b3 | c'4 a2 | c'3 _a3 | g4 z2";
const home = 'f2 e d2 e | c3 B3 | A6';

const skip = "e g e a2 g | a2 g f2 d | f a f c'2 a | b2 a b3";
const hop = "e a e c'2 b | c'2 a g3 | b2 a g2 f | e4 z2";

const rest = (count: number) => 'z6 | '.repeat(count);

export const score: Score = {
  title: 'Dark Fog',
  key: 'Am',
  meter: '6/8',
  tempo: 64,
  room: 'field',
  form: [
    {
      loud: 'mp',
      pace: 0.92,
      chords: 'Am | Dm | F | E7 | Am/C | C/E | G7/F | C/E | Em/G | F | Fm | C/E | Am/C | Dm | Am/E E7 | Am',
      clarinet: `${begin} | ${again} | ${call} | a3 g2 e | ${home}`,
      horn: `${rest(3)}D3 B,3 | ${rest(5)}C6- | C6 | ${rest(3)}z6 | C3 A,3`,
      bass: 'A,6 | D6 | F6 | E3 E,3 | C6 | E6 | F6 | E6 | G6 | F6 | F6 | E6 | C6 | D6 | E6 | A3 A,3',
      harp: '~C . . 1 2 . 3 | . . 2 . . 3 | . . 1 . 2 . | . 4 6 . 4 6 | . . 1 2 . 1 | . . 2 . . 3 | . . 1 . 3 . | . . 1 2 . . | . . 1 . 2 . | . . 1 2 3 4 | . . 1 2 . . | . . 2 3 4 3 | . . 2 . . 1 | . . 2 . . 1 | . . 2 3 . 2 | . . 3 4 5 .',
      tune: 'clarinet',
    },
    // First it is one man, then it is two. They get as far as the G sharp, and begin again. When they wait, she answers.
    {
      loud: 'mp mf',
      pace: 1.08,
      chords: 'Am | Dm | F | E7 | Am/C | C/E | Dm/F | E7 | Am/C | Dm/F | Am/E | E7',
      bassoon: `${begin} | a2 a e3 | g3 f e c | d3 c2 A | ^G6 | A2 A a3 | a2 f d2 f | e3 c3 | ^G6`,
      clarinet: `${rest(3)}d2 B4 | ${rest(3)}d B d ^g3 | ${rest(3)}z3 B c d`,
      horn: `${rest(4)}E2 E C3 | E3 D C G, | A,2 A, F,3 | E,4 z2 | E,2 E, C3 | D2 C A,2 C | A,3 E,3 | E,6`,
      bass: 'A,3 C3 | D3 D3 | F3 C3 | E3 E,3 | C3 A,3 | E3 C3 | F3 D3 | E3 E,3 | C3 A,3 | F3 F3 | E3 E,3 | E,6',
      drum: onTheRimToo('~ D . . D . . | D . . D . . | D . . D . . | D . . . . .'),
      harp: '~G . . 12 . . . | . . . . . 3 | . . 12 . . . | . . . . 3 .',
      tune: 'bassoon',
    },
    // You can't catch me.
    {
      loud: 'mf',
      pace: 1.08,
      chords: 'C | F/C | Dm7/C | G/B | Am/C | F/A C/E | G7/D G7 | C',
      recorder: `${skip} | ${hop}`,
      bass: 'C6 | C6 | C6 | B,6 | C6 | A,3 E3 | D3 G,3 | C6',
      harp: '~C . . . 12 . . | . . . 23 . . | . . . 23 . . | . . . 1 2 3 | . . . 23 . . | . . . 12 . . | . . . 12 . . | . . 1 2 3 2',
      tune: 'recorder',
    },
    // They try it too, and in their mouths it turns grey.
    {
      loud: 'mp mf',
      pace: 1.04,
      chords: 'Am/C | Dm/F | F/A | E7',
      bassoon: skip,
      horn: 'z2 .C z2 .C | z2 .D z2 .D | z2 .C z2 .C | B,6',
      bass: 'C6 | F6 | A,6 | E,6',
      harp: '~c . . . . . 1 | . . . . . 1 | . . . . . 1 | . . . 2 3 4',
      tune: 'bassoon',
    },
    // She takes it back, and up, and breaks off.
    {
      loud: 'mf',
      pace: 1.08,
      chords: 'Am/C | F/A C/E | G7/D G7 | C/E',
      recorder: "e a e c'3- | c'2 a g2 e | f g b d'3- | d' c'3 z2",
      bassoon: 'c3 A3 | F3 E3 | G3 B3 | G4 z2',
      bass: 'C6 | A,3 E3 | D3 G,3 | E6',
      harp: '~C . . . 23 . . | . . . 12 . . | . . . 12 . . | . . 1 2 . .',
      tune: 'recorder',
    },
    // White. She calls, and something answers, an octave lower. Then it sings by itself, and one stands in the A flat as in a room.
    // The clarinet climbs up to it, and holds it until it is a G sharp after all.
    {
      loud: 'p mp',
      pace: 0.94,
      chords: 'Ab | . | Fm7 | . | Ab | Fm7 | Db | Ab7/C | Db | C#m | E7/B | E7',
      recorder: `c'2 _a4 | z6 | c'2 _a4 | ${rest(8)}z6`,
      viola: 'z6 | c2 _A4 | z6 | c2 _e4 | c4 _A2 | _e2 f _a3 | _a2 g f2 _d | _e6 | f4 _a2 | e6 | d3 B3 | ^G6',
      clarinet: `${rest(4)}_E6- | _E6 | F6 | _G6 | _A6- | ^G6- | ^G4 ^F2 | E4 D2`,
      bass: '_A,6 | z6 | F6 | z6 | _A,6 | F6 | _D6 | C6 | _D6 | ^C6 | B,6 | E,6',
      harp: `~C . . . 1 2 3 | . . . . . . | . . . 1 2 3 | . . . . . . | ${'. . 1 2 3 . | . . 1 . 2 . | '.repeat(3)}. . 1 2 3 . | . . 2 3 4 3`,
      tune: 'viola',
    },
    // They have found her, and sing what they know. She skips on top of it, and the clarinet helps them past the G sharp.
    {
      loud: 'mf',
      pace: 1.08,
      chords: 'Am/C | Dm | F/A | E7 | Am/C | C/E | G7/D | C',
      recorder: `${skip} | ${hop}`,
      clarinet: `${rest(4)}${bars(lower(again), 0, 3)} | C2 E G c d`,
      bassoon: `${begin} | A6 | c6 | G6- | G6`,
      bass: 'C3 A,3 | D6 | A,6 | E,6 | C6 | E6 | D6 | C6',
      drum: onTheRimToo(`~ ${'D . . D . . | '.repeat(3)}D . . . . .${' | D . . D . .'.repeat(4)}`),
      harp: '~C . . . 1 . . | . . . 1 . . | . . . 1 . . | . . . 2 3 4',
      tune: 'recorder',
    },
    // So they hear how it goes on. The call sinks, and she calls again, higher, and stays up there while they climb after her.
    {
      loud: 'mf ff',
      pace: 1.04,
      slowing: true,
      chords: 'Em/G | F | Fm | C/E | G/B E7/G# | Am | Dm/F | E7',
      clarinet: `${call} | g2 b d'3 | e'6- | e'3 d'2 b | ^g4 a b`,
      bassoon: "g6 | a2 g f3 | _a3 f3 | c2 d e3 | g3 b3 | a2 b c'3 | a3 f3 | d6",
      horn: 'E6 | C6- | C6 | G,6 | D6 | C6 | D6 | B,6',
      bass: 'G6 | F3 C3 | F3 C3 | E3 C3 | B,3 ^G,3 | A,3 E3 | F6 | E,6',
      drum: `~ ${'D . . k . . | '.repeat(6)}D . . . . . | . . . . . .`,
      harp: '~C . . 1 . 2 . | . . 1 2 3 4 | . . 1 2 . . | . . 2 3 4 3 | . . 2 . . 3 | . . 1 2 3 4 | . . 2 3 4 . | . . 2 . 4 .',
      tune: 'clarinet',
    },
    // And takes them all home.
    {
      loud: 'f mf',
      slowing: true,
      chords: 'Am | Dm | Am/E E7 | A',
      clarinet: `c'3 a2 e | ${home}`,
      bassoon: 'e3 c3 | a6 | e3 d3 | ^c6',
      horn: 'A,6- | A,6 | A,3 ^G,3 | A,6',
      bass: 'A,6 | D6 | E3 E,3 | A,6',
      drum: '~ D . . k . . | D . . k . . | D . . . . . | .',
      harp: '~C . . 1 2 . . | . . 2 . . 1 | . . 2 3 . 2 | . . 3 4 5 .',
      tune: 'clarinet',
    },
    // There is a path under her feet. She hums, and now the half step goes up; and what answers is no echo: G and E.
    {
      loud: 'mp',
      chords: 'C | E7/B | Am/C | F | Dm/F | C/E | G7/D | C',
      viola: "e2 g4 | ^g6 | a2 c'4- | c'2 b a3 | f2 a4 | g4 e2 | f3 d2 B | c6",
      horn: `${rest(7)}G2 E4`,
      bass: 'C6 | B,6 | C6 | F6 | F6 | E6 | D6 | C6',
      harp: '~C . . 12 . . . | . . 2 3 4 . | . . . 1 2 3 | . . . 2 . 1 | . . . 1 2 3 | . . 1 2 3 . | . . 1 . 2 . | . . 1 2 3 2',
      tune: 'viola',
    },
    // Somewhere behind her they are calling still.
    {
      loud: 'mp',
      pace: 0.94,
      chords: 'Am | F | E7 | E7',
      clarinet: 'c2 A4 | z6 | ^G6 | z3 B2 ^G',
      horn: 'z6 | C2 A,4 | z6 | D2 B,4',
      bass: 'A,6 | F6 | E6 | E,6',
      harp: '~C . . 1 2 . . | . . 1 2 . . | . 4 6 . 4 6 | . 4 . . . .',
      tune: 'clarinet',
    },
  ],
};

export default play(score);
