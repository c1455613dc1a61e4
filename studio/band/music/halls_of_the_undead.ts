import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The nightmare. The gracious tune of "Arcadia" walks here among dead trees, slowly, over the wrong chords, and does not know
// how it goes on. Somebody else does. The second idea is the dead themselves: one note, said again and again as in a prayer,
// while the floor under it climbs.

const head = 'E2 G3 F | E2 C4 | F2 A3 G | G2 E4';
// For four bars it has all its own chords again, in another key than its own.
const remembered = "a2 c'3 _b | a2 f4 | _b c' d'3 c' | c'2 a4";
const tilting = "g a _b3 a | b2 ^g4 | a2 c'2 e'2 | f'4 z2";

export const score: Score = {
  title: 'Halls of the Undead',
  key: 'Em',
  meter: '3/4',
  tempo: 54,
  room: 'cave',
  form: [
    { loud: 'p', chords: 'Em', harmonium: '[E,B,]6', bells: 'z2 e4' },
    {
      loud: 'mp',
      chords: 'Em | Am/C | Bb/F | Em',
      alto: head,
      harmonium: '[E,B,]6 | [C,A,]6 | [F,_B,]6 | [E,B,]6',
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
      loud: 'p mf',
      chords: 'Em | Cmaj7 | G/D | B7/D# | Em | E/G# | Am | Bb | G/B | Am/C | Bb/D | B7/D#',
      viola:
        'z B B B B2 | c2 B4 | z B B B c B | A4 B2 | e5 z | z B B B B2 | c3 B A2 | _B4 d2 | z d d d d2 | e4 c2 | z d d d f d | ^d5 z',
      cello: 'E6 | C6 | D6 | ^D6 | E6 | ^G6 | A6 | _B6 | B6 | c6 | d6 | ^d6',
      alto: 'z6 | z6 | z6 | z6 | z2 G3 F | E2 z4 | z6 | z6 | z6 | z6 | z6 | z6',
      harmonium: '~E, . | . | . | . | . | 12 | 12 | 12 | 12 | 12 | 12 | 12',
      drum: '~ D . . . . . | . . . . k .',
      tune: 'viola',
    },
    // One bar behind it, something else walks the same way.
    {
      loud: 'mp',
      chords: 'Em | Am7/C | Fmaj7 | G7',
      clarinet: 'e2 g3 f | e2 c4 | f2 a3 g | g2 e4',
      cello: 'z6 | e2 g3 f | e2 c4 | f2 a3 g',
      bass: 'E2 z2 E2 | C2 z2 C2 | F2 z2 F2 | G2 z2 G2',
      harmonium: '~E, 12 | 12 | 23 | 12',
      tune: 'clarinet',
    },
    // It stands still. The other does not.
    {
      loud: 'mp mf',
      chords: 'Em7 | Bb/D | G#dim/B | F/A',
      cello: 'g2 e4 | d2 f3 e | d2 B4 | c2 e2 f2',
      clarinet: 'd6- | d4 z2 | z6 | z6',
      bass: 'E2 z2 E2 | D2 z2 D2 | B,2 z2 B,2 | A,2 z2 A,2',
      harmonium: '~E, 12',
      tune: 'cello',
    },
    {
      loud: 'mp mf',
      chords: 'Fmaj7 | Dm7 | Bb | F/A',
      clarinet: remembered,
      viola: lower(remembered),
      cello: 'F6 | d2 e2 f2 | d6 | c2 d2 f2',
      harp: '~G, 0 . 2 3 4 3 | 0 . 3 . 2 .',
      tune: 'clarinet',
    },
    {
      loud: 'mf f',
      chords: 'Gm | E/G# | Am | F/E',
      clarinet: tilting,
      viola: lower(tilting),
      cello: 'd6 | B2 c2 d2 | c4 B2 | A6',
      harmonium: '~E, 02',
      drum: '~ D . . . k .',
      tune: 'clarinet',
    },
    // The prayer and the tune are one piece, and always were.
    {
      loud: 'p',
      chords: 'Em | Cmaj7 | G/D | B7 | Em | Am/C | Dm/F | Em/G',
      alto: 'z B B B B2 | c2 B4 | z B B B c B | A4 B2 | z B B B B2 | c3 B A2 | z A A A c A | B5 z',
      cello: 'z6 | z6 | z6 | z6 | e2 g3 f | e2 c4 | f2 a3 g | g2 e4',
      glasses: 'E6 | E6 | D6 | ^D6 | z6 | z6 | z6 | z6',
      harmonium: 'z6 | z6 | z6 | z6 | [E,B,]6 | [C,A,]6 | [F,A,]6 | [G,B,]6',
      bells: 'z6 | z6 | z4 g2 | z6 | z6 | z6 | z6 | z4 e2',
    },
    // The warm room, for as long as it takes to look round.
    {
      loud: 'mp p',
      chords: 'Cmaj7 | Am7 | Fmaj7 | C/E E .',
      alto: head,
      harp: '~G, 0 . 2 3 4 3 | 0 . 3 . 2 . | 0 . 2 3 4 3 | 0 . 3 . . .',
    },
    { loud: 'p', chords: 'Dm7 | B7/A', alto: 'D6 | ^D5 z', harmonium: 'D,6 | A,,6', bells: 'z4 d2 | z6' },
  ],
};

export default play(score);
