import { bars, higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Rooms that should not exist: a hospital in a fever, a house inside something that breathes. A cradle song for a child who is
// not asleep, over a heartbeat. It begins as Orchid's tune ("Arcadia"), rocked. The alto is whoever sits beside him and knows it
// whole, and a viola goes with her half of the way. The song goes in fours, the house (the harmonium) breathes in threes, so that
// they never agree; and under her highest note there is nothing at all, not even the heart, which came faster before it. The cello
// has to go down an octave, step by step, to find the floor. The recorder is the child. To stay brave he sings a counting rhyme into
// the next room, and the room answers.

const cradle =
  'G2 B A2 G | E4 z G | A2 c e2 d | B3 A2 G | F2 A G3 | D4 z F | E3 G F2 | E3 ;G A B | c3 A3 | B3 c d e | f4 e2';
const home = 'G2 B A2 G | F2 A G3 | E3 F2 D';
// As the child sings it: a fourth higher, where his voice is. Where she went down to the floor he looks up.
const his =
  'c2 e d2 c | A4 z c | d2 f a2 g | e3 d2 c | _B2 d f3 | e4 z c | A3 c _B2 | A3 ;c d e | f3 d3 | e3 f g a | _b4 a2';
const heart = 'D k . . . .';

export const score: Score = {
  title: 'Inner Sanctum',
  key: 'Em',
  meter: '6/8',
  tempo: 48,
  room: 'cave',
  form: [
    { loud: 'mf', chords: 'Em | F/E', harmonium: '[EB]6 | [Ec]5 z', bass: 'E6 | E6', drum: `~ ${heart}` },
    {
      loud: 'mp',
      chords:
        'Em | C | F C/E | Em/G | Dm C/E | G/B | C Bdim/D | Am | F/A | Em/G | F | G/B | Am7 C/E | F G7/F | C/E Bdim/D | C Am',
      alto: `${cradle} | d3 B2 z | ${home} | E5 z`,
      viola: `${bars(cradle, 0, 8)} | z6 | z6 | z6 | z6 | ${home} | E5 z`,
      cello: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z3 c2 A | G3 z3 | z6 | B6 | A3 E3 | F6 | E3 D3 | C3 A,3',
      harmonium: '~C, 02 | . | 02 | 02 | . | 02 | 02 | . | 02 | 02 | . | . | . | . | . | 02',
      bass: `~ ${'0 0 . . . . | 0 . . . . . | '.repeat(3)}${'0 0 . . . . | '.repeat(4)}.${' | 0 0 . . . .'.repeat(5)}`,
      drum: `~ ${`${heart} | . | `.repeat(3)}${`${heart} | `.repeat(4)}.${` | ${heart}`.repeat(5)}`,
      tune: 'alto',
    },
    // She listens whether he sleeps. Somewhere in the house a door opens by itself, and another one behind it, and there somebody
    // hums the beginning of her song and goes astray in it.
    {
      loud: 'mf',
      chords: 'Em | F/E | Am/E | C/E | Dm/F | G/D | F/C | E7',
      harp: '~E . . 2 . 3 4 | . . 2 . 3 . | . . 2 . 4 . | . . 3 . . . | . . 2 . 3 . | . . 2 . . . | . . 2 . 4 . | . . 3 . . .',
      cello: 'z6 | z6 | c2 e d2 c | G5 z | d2 f a3 | g2 f B3 | c2 f a3 | ^g5 z',
      harmonium: '~C, 02',
      bass: '~ 0 0 . . . . | 0 . . . . .',
      drum: `~ ${heart} | .`,
      tune: 'cello',
    },
    // The room answers a half tone too high; he takes its note and goes on from there. His heart stands still while it speaks.
    // The third time he stops after three notes, and she is there.
    {
      loud: 'mp',
      bow: 6,
      chords: 'Am | Am/C | Bb/A | Dm | Dm/F | Eb/G | C#dim/E F#dim/A | B7',
      celesta: 'e e c f2 e | d2 e c3 | z6 | f f d g2 f | e f g a3 | z6 | g g e z3 | z6',
      cello: 'z6 | z6 | f f d g2 f | z6 | z6 | g3 _e2 g | z6 | z6',
      alto: 'z6 | z6 | z6 | z6 | z6 | z6 | z3 A2 c | B5 z',
      harmonium: '~C, . | . | 02 | . | . | 02 | 02 | .',
      harp: '~E, 0 . . 23 . . | 0 . . . . . | 0 . . . . .',
      bass: `~ ${'0 0 . . . . | 0 0 . . . . | . | '.repeat(2)}. | 0 0 . . . .`,
      drum: `~ ${heart} | ${heart} | . | ${heart} | ${heart} | . | . | ${heart}`,
      tune: 'celesta',
    },
    // Song and rhyme at once, and under them a second heart that beats three where the first beats two.
    {
      loud: 'mp mf',
      chords: 'Em | C/E | Am/E | G/D | Dm/F | Em/G | Am | G/B B7',
      recorder:
        ".b .b g c'2 b | a b g4 | .c' .c' a d'2 c' | b2 c' ;b2 g | .a .a f d'2 a | b a g4 | .c' .c' a e'2 c' | d'3 ^d'2 z",
      alto: 'z6 | E5 z | z6 | G3 A2 B | z6 | e2 d B3 | z6 | d3 B2 z',
      harmonium: '~C, 02 | .',
      bass: '~ 0 . 0 . 0 .',
      drum: `~ ${heart}`,
      tune: 'recorder',
    },
    // The walls breathe in. They take their time.
    {
      loud: 'mf',
      chords: 'Em | F/E | Em | F/E',
      harmonium: '[EB]6 | [Ec]6 | [EB]6 | [Ec]5 z',
      harp: '~E . . 2 . . . | . . . . 3 . | . . 2 . . . | . . . . . .',
      bass: 'E2 E2 E2 | E2 E2 E2 | E2 z2 E2 | E2 z4',
    },
    // Now it is he who sings it, in a key of his own, and the house holds its breath to listen. She puts one note under his highest.
    // After it he has lost the song all the same; he goes back to the beginning, in her key and quite alone, and it is he who knows
    // how it ends. Then the house breathes in.
    {
      loud: 'mp',
      chords:
        'Am | Dm | Bb F/A | C/G | Gm F/A | C/E | F Edim/G | Dm/F | Bb/D | Am/C | Bb/D | C | Em | Dm | C Bdim/D | Em',
      recorder: `${his} | g3 z3 | ${higher(home)} | e5 z`,
      alto: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z3 c3 | d6 | e3 z3 | z6 | z6 | z6 | z6',
      cello: 'A,6 | D3 A,3 | _B,3 A,3 | G,6 | G,3 A,3 | C3 E3 | F3 G3 | F6 | D6 | C6 | z6 | z6 | z6 | z6 | z6 | z6',
      harmonium: `~C, ${'. | '.repeat(15)}02`,
      harp: `~G, ${'. . 23 . . 3 | . . 23 . . . | '.repeat(4)}${'. | '.repeat(7)}.`,
      drum: `~ ${heart} | .`,
      tune: 'recorder',
    },
    // He counts, to be sure. It is still there, and it has learned to begin.
    {
      loud: 'mp',
      bow: 6,
      chords: 'Em | Em/G | F/E | F',
      recorder: ".b .b g c'2 b | a2 b g3 | z6 | .c' .c' a2 z2",
      cello: 'z6 | z6 | c c A d2 c | z6',
      harp: '~E, 0 . . 12 . . | 0 . . . . . | 0 . . 23 . . | . . . . 2 .',
      drum: `~ ${heart}`,
      tune: 'recorder',
    },
  ],
};

export default play(score);
