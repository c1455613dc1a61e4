import { higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The nightmare. The gracious tune of "Arcadia" walks here among dead trees, over the wrong chords, and does not know how it
// goes on. It leaned on its second beat; now it drags the first like a foot, and steps as it used to only where it remembers.
// The second idea is the dead themselves: one note, said again and again as in a prayer, while the floor under it climbs.

const dragging = 'E4 G F | E4 C2 | F4 A G | G4 E2';

export const score: Score = {
  title: 'Halls of the Undead',
  key: 'Em',
  meter: '3/4',
  tempo: 54,
  room: 'cave',
  form: [
    { loud: 'mp', chords: 'Em', harmonium: '[E,B,]6', bells: 'z2 e4' },
    {
      loud: 'mp',
      chords: 'Em | Am/C | Bb/D | Em',
      alto: dragging,
      harmonium: '[E,B,]6 | [C,A,]6 | [D,_B,]6 | [E,B,]6',
    },
    // She stops. Far off it is taken up where she lost it, and rightly; only the last note never comes.
    {
      loud: 'mp',
      chords: 'Bb/D | Dm7 | G7/B | C/G . G7',
      glasses: 'z6 | d2 e2 f2 | a2 g4 | e2 f e d2',
      alto: 'D6 | z6 | z6 | E2 F E D2',
      harmonium: '[D,_B,]6 | [D,A,]6 | [B,,F,]6 | [G,,G,]6',
      tune: 'glasses',
    },
    {
      loud: 'p mp',
      chords: 'Em | Cmaj7 | G/D | B7/D#',
      viola: 'z B B B B2 | c2 B4 | z B B B c B | A4 B2',
      cello: 'E6 | C6 | D6 | ^D6',
      drum: '~ D . . . . . | . . . . k .',
      tune: 'viola',
    },
    // One bar behind it, something else walks the same way.
    {
      loud: 'mp',
      chords: 'Em | Am7/C | F/A | G7/B',
      clarinet: higher(dragging),
      cello: 'z6 | e4 g f | c4 A2 | f4 a g',
      bass: 'E2 z2 E2 | C2 z4 | A,2 z2 A,2 | B,2 z2 B,2',
      harmonium: '~E, 12 | 12 | 23 | 23',
      tune: 'clarinet',
    },
    // It stands still. The other does not.
    {
      loud: 'mp mf',
      chords: 'Em7 | Bb/F | G#dim/B | F/A',
      cello: 'g4 e2 | d4 f e | d4 B2 | c2 e2 f2',
      clarinet: 'd6 | z6 | z6 | z6',
      bass: 'E2 z2 E2 | F2 z2 F2 | B,2 z2 B,2 | A,2 z2 A,2',
      harmonium: '~E, 12',
      tune: 'cello',
    },
    // It remembers. Another key than its own, but every step is there, even her little turns, and for once it is let finish.
    {
      loud: 'mp mf',
      chords: 'F | Dm7 | Bb | F/A | Gm7/Bb | C7/E | F/C . C7 | F',
      clarinet: 'A2 {d}c3 _B | A2 F4 | _B2 {e}d3 c | c2 A4 | G2 A2 _B2 | d2 {d}c4 | A2 _B A G2 | F6',
      viola: 'z6 | z6 | z6 | z2 C2 F2 | D6 | E4 G2 | F4 E2 | C5 z',
      harp: '~G, 0 . 2 3 . 2 | 0 . 3 . 2 .',
      tune: 'clarinet',
    },
    // Nobody here may stay finished. One drags, one steps, and they cannot walk together.
    {
      loud: 'mf f',
      chords: 'Gm/Bb | E/G# | Am | F/A | Bb | Gm/Bb | B7 | B7/D#',
      clarinet: "g4 _b a | b4 ^g2 | a4 c' b | c'2 b2 a2 | _b4 d' c' | _b2 a2 g2 | a2 b2 a2 | b5 z",
      viola: 'z2 D3 C | B,2 E4 | z2 E3 D | C2 F4 | z2 F3 E | D2 D4 | ^D6 | ^F5 z',
      cello: '_B6 | ^G6 | A6 | A6 | _B6 | _B6 | B6 | ^d6',
      harmonium: '~E, . | 12 | 12 | 12 | 12 | 12 | 12 | 12',
      drum: '~ D . . . k .',
      tune: 'clarinet',
    },
    // Under the noise the prayer has gone on all the time, and has only come a little higher.
    {
      loud: 'p',
      chords: 'G/B | Am/C | Dm/F | B7/F#',
      viola: 'z d d d d2 | e4 c2 | z d d d f d | ^d5 z',
      cello: 'B6 | c6 | A6 | A5 z',
      alto: 'z2 G3 F | E2 z4 | z6 | z6',
      bass: 'B,6 | C6 | F6 | ^F6',
      tune: 'viola',
    },
    // The prayer and the tune are one piece, and always were. Halfway through, the foot no longer drags.
    {
      loud: 'p',
      chords: 'Em | Am/C | F/A | Em',
      cello: 'e4 g f | e4 c2 | f2 a3 g | g2 e4',
      tenor: 'z B, B, B, B,2 | C3 B, A,2 | z A, A, A, C A, | B,5 z',
      harmonium: '[E,B,]6 | [C,A,]6 | [A,,F,]6 | [E,B,]6',
      bells: 'z6 | z6 | z6 | z4 e2',
      tune: 'cello',
    },
    // The warm room, for as long as it takes to look round.
    {
      loud: 'mp p',
      chords: 'Cmaj7 | Am7 | Fmaj7 | C/E E .',
      alto: 'E2 G3 F | E2 C4 | F2 A3 G | G2 E4',
      harp: '~G, 0 . 2 4 5 4 | 0 . 3 . 2 . | 0 . 2 3 5 3 | 0 . 3 . . .',
    },
    { loud: 'p', chords: 'Dm7 | B7/A', alto: 'D6 | ^D5 z', harmonium: 'D,6 | A,,6', bells: 'z4 d2 | z6' },
  ],
};

export default play(score);
