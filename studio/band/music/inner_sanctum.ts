import { higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Rooms that should not exist: a hospital in a fever, a house inside something that breathes. A cradle song for a child who is
// not asleep, over a heartbeat. It is Orchid's tune ("Arcadia"), rocked; the recorder is the child, who knows only half, and
// the alto is whoever sits beside him. To stay brave he sings a counting rhyme into the next room, and the room answers.

const cradle = 'G2 B A2 G | E5 z | A2 c e2 d | B3 A2 G | F2 A G2 F | D5 z | E2 G F2 D | E5 z';
const begun = 'Em | C/E | F C/E | Em/G | Dm C/E | Bdim';
const heart = '~ D k . . . .';

export const score: Score = {
  title: 'Inner Sanctum',
  key: 'Em',
  meter: '6/8',
  tempo: 48,
  room: 'cave',
  form: [
    { loud: 'p', chords: 'Em | F/E', harmonium: '~C, 023 .', drum: heart },
    {
      loud: 'mp',
      chords: `${begun} | C F/A | F/E`,
      recorder: "g2 b a2 g | e5 z | a2 c' e'2 d' | b5 z | f2 a z3 | z6 | e2 g z3 | z6",
      alto: 'z6 | z6 | z6 | z6 | z3 G2 F | D5 z | z3 F2 D | F5 z',
      harmonium: '~C, 023 3 | 023 23',
      drum: heart,
    },
    // The room answers a half tone too high; he takes its note and goes on from there. His heart stands still while it speaks,
    // and the third time it only listens.
    {
      loud: 'mp',
      chords: 'Am | Am/C | Bb/A | Dm | Dm/F | Eb/G | C | C/E | C#dim | C#dim/E | Bb | E',
      celesta: 'e e c f2 e | d2 e c3 | z6 | f f d g2 f | e2 f d3 | z6 | g g e a2 g | f2 g e3 | z6 | g g e z3 | z6 | z6',
      cello: 'z6 | z6 | f f d g2 f | z6 | z6 | g g _e a2 g | z6 | z6 | z6 | z6 | z6 | z6',
      alto: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | _B2 d f2 d | B5 z',
      harmonium: '~C, . | . | 02 | . | . | 02 | . | . | . | 02 | 02 | .',
      harp: '~E, 0 . . 23 . . | 0 . . . . . | 0 . . . . .',
      drum: '~ D k . . . . | D k . . . . | . . . . . . | D k . . . . | D k . . . . | . . . . . . | D k . . . . | D k . . . . | . . . . . . | . . . . . . | . . . . . . | D k . . . .',
      tune: 'celesta',
    },
    // Whoever sits there knows it whole, and for one bar the room is only a room.
    {
      loud: 'mp',
      chords: 'Em | C/E | F C/E | Em/G | Dm C/E | G | C F/A | E',
      alto: cradle.replace('D5 z', 'D3 G2 F'),
      tenor: 'B,6 | G,6 | A,3 G,3 | G,6 | A,3 G,3 | B,6 | C3 A,3 | ^G,6',
      celesta: "z6 | z3 g2 e | z6 | z6 | z6 | z3 d' d' b | z6 | z3 b b ^g",
      harp: '~E, 0 . 2 3 . 2 | 0 . 2 3 . .',
      tune: 'alto',
    },
    // Song and rhyme at once, and under them a second heart that beats three where the first beats two.
    {
      loud: 'p mp',
      chords: 'Em | C/E | Am/E | G/D | Dm/F | E/G# | Am | Bb B7',
      recorder:
        "b b g c'2 b | a2 b g3 | c' c' a d'2 c' | c'2 d' b3 | a a f d'2 a | b2 a ^g3 | c' c' a e'2 c' | d'3 ^d'2 z",
      alto: 'G2 B A2 G | E5 z | A2 c e2 d | G3 A2 B | A2 d f2 e | e2 d B3 | c2 d e2 c | d3 B2 z',
      harmonium: '~C, 02 .',
      bass: '~ 0 . 0 . 0 .',
      drum: heart,
      tune: 'recorder',
    },
    // The walls breathe in. They take their time.
    { loud: 'p', chords: 'Em | F/E', harmonium: '[E,B,]6 | [E,C]5 z', bass: 'E2 E2 E2 | E2 z4' },
    // Somebody else's room, lit, far off. Her measure does not fit this heart.
    {
      loud: 'p',
      chords: 'Cmaj7 | Am7 | Fmaj7 | Em/G',
      clarinet: 'e2 {a}g3 f | e2 c4 | f2 {b}a3 g | g2 e4',
      harp: '~G, 0 . 2 4 5 4 | 0 . 3 . 2 . | 0 . 2 3 5 3 | 0 . 3 . 2 .',
      drum: '~ . . . . . . | . . . . . . | . . . . . . | D k . . . .',
    },
    // Now it is she who falls silent. He loses the last line, goes back for it, and it is he who knows how it ends.
    {
      loud: 'mp p',
      chords: `${begun} | Bdim/D | Dm C/E | G | C F/A | Em | Em`,
      recorder: higher(
        'G2 B A2 G | E5 z | A2 c e2 d | B3 A2 G | F2 A G2 F | D5 z | z6 | F2 A G2 F | D3 G2 F | E2 G F2 D | E6- | E3 z3',
      ),
      alto: 'E6 | z6 | A2 c G3 | z6 | A3 G3 | z6 | z6 | z6 | z6 | z6 | z6 | z6',
      harmonium: '~C, 023 23 | 023 3',
      drum: '~ D k . . . . | . . . . . .',
      tune: 'recorder',
    },
    // He counts, to be sure. It is still there.
    {
      loud: 'p',
      chords: 'Em | Em/G | F/E | F',
      recorder: 'B B G c2 B | A2 B G3 | z6 | z6',
      cello: 'z6 | z6 | c c A d2 c | A5 z',
      harp: '~E, 0 . . 12 . . | 0 . . . . . | 0 . . 23 . . | 0 . . . . .',
      drum: heart,
      tune: 'recorder',
    },
  ],
};

export default play(score);
