import { play } from '../score/play';
import type { Score } from '../score/score';

// Orchid receives: a sarabande that leans on its second beat, gracious, unhurried, a little too sweet. Her tune comes back
// in "Halls of the Undead" and in "Inner Sanctum", where nobody says whose it is. Where it should come to rest, a door behind
// her stands open that was closed before: one cold chord under the last note, and she talks on.

export const score: Score = {
  title: 'Arcadia',
  key: 'C',
  meter: '3/4',
  tempo: 76,
  room: 'hall',
  form: [
    { loud: 'mp', chords: 'Cmaj7 | G7', harp: "C e g b e' b | G f g b g f" },
    {
      loud: 'mp',
      chords:
        'Cmaj7 | Am7 | Fmaj7/A | C/E | Dm7/F | G7/B | C/G . G7 | F#m7b5 | B7/D# | Em | Dm7 | C/G G7/B . | Am | Fmaj7 | Dm7/F | G7/B | C/G | Am | Dm7/F . G7 | C',
      clarinet:
        "e2 g3 f | e2 c4 | f g a3 g | g2 e2 c2 | d e f2 a2 | g4 B2 | e2 f e d2 | c6 | B2 ^d2 ^f2 | a g e4 | f g a3 b | c'2 d'4 | c'2 e'3 d' | d'2 c'4 | a b c'3 b | a g f2 d2 | e2 g3 f | e2 a2 g2 | f2 e d B2 | c4 z2",
      viola:
        'z6 | z6 | z6 | z6 | z6 | z6 | z6 | ^F6 | A4 B2 | G2 B2 E2 | F6 | G4 D2 | E6 | F2 G2 A2 | F6 | D4 F2 | G6 | E2 F2 G2 | A4 F2 | E4 z2',
      harp: `~G, 0 . 2 4 5 4 | 0 . 3 . 2 . | 0 . 2 3 5 3 | 0 . 3 . 4 2 | 0 . 2 3 . 2 | 0 . 3 . 2 . | 0 . 2 . 3 . | 0234 . . . . . ${' | 0 . . . . .'.repeat(3)} | 0 . 0 . . .${' | 0 . 23 . . . | 0 . . . 2 .'.repeat(4)}`,
    },
    // She lets one look round. All the rooms lead into each other, and all of them are beautiful.
    {
      loud: 'mf',
      chords: 'Fmaj7 | E7sus4 | Am7 | D7 | Bbmaj7/D | F/C | Dm7/F | G7',
      harp: '~G, 0 . 2 3 5 3 | 0 . 1 . 4 . | 0 . 2 3 4 3 | 0 . . 2 4 .',
      viola: 'z2 c2 e2 | d6 | z2 A2 c2- | c2 A4 | z2 d2 f2- | f4 c2 | A2 c2 d2- | d4 B2',
      cello: '~C 0',
      tune: 'harp',
    },
    // What would you like, my dear? Sit. Was the road long? The guest says: yes, thank you.
    {
      loud: 'mp mf',
      chords: 'C/E | F | Dm | G | F | C/E | Dm7 . G7 | C',
      flute: "z g g a g e | {d'}c'3 a f2 | z f f g f d | b2 g2 d2 | c'2 a3 f | g4 e2 | z f a g f d | c4 z2",
      viola: 'z6 | z6 | z6 | z3 D G2 | A3 z3 | z6 | z6 | z2 G2 E2',
      harp: '~G, 0 . 23 . 23 .',
      tune: 'flute',
    },
    // The tune again, meant for somebody else, and in another key. It ends a step beside its last note.
    {
      loud: 'mp',
      chords: 'Fmaj7 | Dm7 | Bb/D | F/A | Gm7/Bb | C7/E | F/C . C7 | E7',
      cello: "a2 c'3 _b | a2 f4 | _b c' d'3 c' | c'2 a2 f2 | g a _b2 d'2 | c'4 e2 | a2 _b a g2 | ^g5 z",
      clarinet: 'z6 | z2 D2 F2 | D6 | z2 C F A2 | G5 z | z2 E G c2 | A4 G2 | E5 z',
      harp: '~G, 0 . 2 3 . 2 | 0 . . 3 . .',
      tune: 'cello',
    },
    // The smile gone. It is over before one is sure.
    {
      loud: 'p mp',
      pace: 0.94,
      chords: 'Am | Dm | Bb | F/A | Gm | E7/G# | Am/C | E',
      viola: 'e2 a3 g | f2 d4 | d f4 e | f2 c2 A2 | _B2 d4 | B2 ^G4 | A2 c2 e2 | B4 ^G2',
      cello: 'A6 | D6 | _B6 | A6 | G6 | ^G6 | c4 B2 | E5 z',
      harp: '~G, . . 1 . 3 . | . . 23 . . .',
      tune: 'viola',
    },
    // She looks for the cups and hums, never quite from the beginning. Nobody has to say anything.
    {
      loud: 'mp',
      chords: 'Fmaj7 | Em7 | Am7 | G7/B',
      clarinet: 'z4 e2 | g3 f e2 | a3 g e2 | d4 B2',
      viola: 'C6 | B,6 | C6 | B,5 z',
      celesta: "z6 | z6 | z3 e' g'2 | z6",
      harp: '~G, 0 . 2 . . . | 0 . 2 3 . .',
      tune: 'clarinet',
    },
    // Everything at its best: her tune, her talk under it, and at the height of it the door once more. She shuts it, and finishes
    // her sentence.
    {
      loud: 'mf',
      chords: 'Cmaj7 | Am7 | Fmaj7/A | C/E | Dm7/F | E7/G# | Am | F#m7b5 | C/G | G7 | F/C | C',
      clarinet:
        "e2 {a}g3 f | e d c4 | f2 {b}a3 b/a/ | g f e2 c2 | d2 f2 a2 | c'2 b4 | c'2 e'3 d' | c'6 | c'2 g3 f | e2 f e d2 | c6- | c4 z2",
      viola: 'z G G A G E | c3 A E2 | z A A c A F | G3 E C2 | z F F A F D | E3 z3 | z6 | ^F6 | G6 | z6 | A4 F2 | E4 z2',
      alto: 'z6 | z6 | z6 | z6 | z6 | z6 | c6 | c6 | c5 z | z6 | z6 | z6',
      harp: '~G, 0 . 2 4 5 4 | 0 . 3 . 2 . | 0 . 2 3 5 3 | 0 . 3 . 4 2 | 0 . 2 . 3 . | 0 . 2 . 3 . | 0 . 2 . 4 . | 0234 . . . . . | 0 . 2 3 4 3 | 0 . 3 . 2 . | 0 . 2 3 4 . | 0 . 2 . . .',
      tune: 'clarinet',
    },
    // She pours. One hears the room, and the guest, who thinks that something should be said.
    {
      loud: 'mf mp',
      chords: 'Am | Bbmaj7/D | Dm7/F | G7',
      flute: 'z6 | z6 | z f a g f d | b4 z2',
      viola: '~G, 1',
      harp: '~G, 0 . 2 3 5 3 | 0 . 2 3 . 2 | 0 . 2 3 . . | 0 . . . 2 .',
    },
  ],
};

export default play(score);
