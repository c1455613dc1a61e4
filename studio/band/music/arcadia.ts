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
    {
      loud: 'mf',
      chords:
        'Cmaj7 | Am7 | Fmaj7/A | C/E | Dm7/F | G7/B | C/G . G7 | F#m7b5 | B7/D# | Em | Dm7 | C/G G7/B . | Am | Fmaj7 | Dm7/F | G7/B | C/G | Am | Dm7/F . G7 | C',
      clarinet:
        "e2 g3 f | e2 c4 | f g a3 g | g2 e2 c2 | d e f2 a2 | g4 B2 | e2 f e d2 | c6 | B2 ^f2 b2 | a g e4 | f g a3 b | c'2 d'4 | c'2 e'3 d' | d'2 c'4 | c' b a4 | a g f2 d2 | e2 g3 f | e2 a2 g2 | f2 e d B2 | c4 z2",
      viola:
        'z6 | z6 | z6 | z6 | z6 | z6 | z6 | ^F6 | ^F2 A4 | G2 B2 G2 | F6 | G4 D2 | E6 | F2 G2 A2 | F6 | D4 F2 | G6 | E2 F2 G2 | A4 F2 | E4 z2',
      harp: '~G, 0 . 1 2 5 2 | 0 . 3 . 2 . | 0 . 2 3 5 3 | 0 . 3 . 4 2 | 0 . 2 3 . 2 | 0 . 3 . 2 . | 0 . 2 . 03 . | 0234 . . . . . | 0 . . . . . | 0 . . 2 3 . | 0 . 2 . 3 . | 0 . 0 . 2 3 | 0 . 2 3 4 3 | 0 . 2 . 3 . | 0 . . 2 3 2 | 0 . . . 2 . | 0 . 1 2 4 2 | 0 . 1 . 2 . | 0 . 2 . 03 . | 0 . 2 3 4 .',
    },
    // She lets one look round. All the rooms lead into each other, and all of them are beautiful.
    {
      loud: 'mf',
      chords: 'Fmaj7 | E7sus4 | Am7 | D7 | Bbmaj7 | F/A | Dm7 | G7',
      viola: "A2 c2 e2 | d6 | c2 e2 g2 | ^f6 | d2 f2 a2 | c'4 a2 | g2 f2 d2 | B4 z2",
      harp: '~G, 0 . . . 2 3 | 0 1 2 3 4 3 | 0 . . . 2 3 | 0 1 2 3 4 3 | 0 . . . 2 3 | 0 . 2 3 4 3 | 0 . 2 . 3 . | 0 . 2 3 4 .',
      cello: '~C 0',
      tune: 'viola',
    },
    // What would you like, my dear? Sit. Was the road long? The guest says: yes, thank you.
    {
      loud: 'mf',
      chords: 'C/E | F | Dm | G7 | F | C/E | Dm7 . G7 | C',
      flute: "z g g a g e | {d'}c'3 a f2 | z f f g f d | b2 g2 f2 | c'2 a3 f | g4 e2 | z f a g f d | c4 z2",
      viola: 'z6 | z6 | z6 | z3 D G2 | A3 z3 | z6 | z6 | z2 G2 E2',
      harp: '~G, 0 . 23 . 23 . | 0 . . . 23 . | 0 . 23 . 23 . | 0 . 23 . . . | 0 . 23 . 23 . | 0 . 2 3 4 3 | 0 . 23 . 23 . | 0 . 23 . . .',
      tune: 'flute',
    },
    // The tune again, meant for somebody else, and in another key. It ends beside its last note.
    {
      loud: 'mf',
      chords: 'Fmaj7 | Dm7 | Bb/D | F/A | Gm7/Bb | C7/E | F/C . C7 | E7',
      cello: "a2 c'3 _b | a2 f4 | _b c' d'3 c' | c' _b a2 f2 | g a _b2 d'2 | e'4 c'2 | a2 _b a g2 | ^g5 z",
      clarinet: 'z6 | z2 D2 C2 | _B,6 | z2 F C A,2 | D4 G2 | z2 C E G2 | F4 E2 | D5 z',
      harp: '~G, 0 . 2 3 . 2 | 0 . . 3 . . | 0 . 2 3 . 2 | 0 . . 3 . . | 0 . 2 3 4 3 | 0 . 2 3 4 . | 0 . 2 . 3 . | 0 . . 2 . .',
      tune: 'cello',
    },
    // The smile gone, and the harp with it. The floor goes down in small steps, and on the fourth lies the chord from the door.
    {
      loud: 'p mp',
      pace: 0.94,
      chords: 'Am | E7/G# | C/G | F#m7b5 | Fmaj7 | C/E | B7/D# | E',
      viola: "e4 c e | d4 B2 | c4 e g | a6 | c'4 a f | g4 e2 | ^f4 a ^f | e5 z",
      cello: 'A6 | ^G6 | G6 | ^F6 | F6 | E6 | ^D6 | E6',
      clarinet: 'z2 C4 | z2 E4 | z2 E4 | z6 | z2 A4 | c4 B2 | A6 | ^G5 z',
      harp: '~G, . | . | . | 0234 . . . . . | . | . | . | . . . 2 3 4',
      tune: 'viola',
    },
    // She looks for the cups and hums, never quite from the beginning. Nobody has to say anything.
    {
      loud: 'mp mf',
      chords: 'Fmaj7 | Em7 | Am7/C | G7/B',
      clarinet: 'A2 c2 e2 | g3 f e2 | a3 g e2 | d4 B2',
      viola: 'E6 | D6 | G6 | F5 z',
      celesta: "z6 | z6 | z3 e' g'2 | z3 d' g'2",
      harp: '~G, 0 . 2 . . . | 0 . 2 3 . .',
      tune: 'clarinet',
    },
    // Everything at its best: her tune, and her talk under it.
    {
      loud: 'mf f',
      chords: 'Cmaj7 | Am7 | Fmaj7/A | C/E | Dm7 | E7 | Fmaj7 | G7',
      flute: "e2 {a}g3 f | e d c4 | f2 {b}a3 b/a/ | g f e2 c2 | d2 f2 a2 | c'2 b4 | a2 c'4 | b2 d'4",
      viola: 'z G G A G2 | A3 G E2 | z A A c A2 | c3 B G2 | z F A c2 F | E4 ^G2 | F4 c2 | G4 B2',
      clarinet: 'z6 | z6 | z6 | z6 | z6 | z2 d4 | c2 e4 | d2 f4',
      cello: 'z6 | z6 | z6 | z6 | D6 | E6 | F6 | G6',
      harp: '~G, 0 . 1 2 5 2 | 0 . 3 . 2 . | 0 . 2 3 5 3 | 0 . 3 . 4 2 | 0 . 2 . 3 . | 0 . 2 3 4 3 | 0 . 1 2 5 2 | 0 2 3 4 5 4',
      tune: 'flute',
    },
    // It begins once more, from up there, and at the height of it the door is open. She shuts it, and finishes her sentence.
    {
      loud: 'ff mp',
      chords: 'C | Am7 | Dm7/F | F#m7b5 | C/G | Fmaj7 | Dm7 | G7/B | C | G7 | F/C | C',
      flute:
        "e'2 g'3 f' | e'2 c'4 | d'2 f'3 e' | c'6 | c'2 e'3 d' | d'2 c'4 | c' b a4 | a g f2 d2 | e2 g3 f | e2 f e d2 | c6- | c4 z2",
      clarinet: 'z G G A G2 | A3 G E2 | z F A c A2 | A6 | G5 z | z f f a f e | d4 z2 | z6 | z6 | z6 | z6 | z6',
      viola: 'c4 G2 | c6 | A6 | E6 | E6 | A6 | F6 | D4 F2 | E4 G2- | G4 B2 | A4 F2 | E4 z2',
      cello: 'C6 | A6 | F6 | ^F6 | G6 | F6 | D6 | B,6 | C6 | G,6 | C6- | C4 z2',
      harp: '~G, 0 2 3 4 5 4 | 0 2 3 4 3 2 | 0 2 3 4 5 4 | 0234 . . . . . | 0 . 1 2 4 2 | 0 . 1 2 5 2 | 0 . . 2 3 2 | 0 . . . 2 . | 0 . 1 2 4 2 | 0 . 3 . 2 . | 0 . 2 3 4 . | 0 . 2 . 3 .',
      tune: 'flute',
    },
    // She pours. One hears the rooms once more, and then the guest, who thinks that something should be said.
    {
      loud: 'mf',
      chords: 'Fmaj7 | Bbmaj7/D',
      viola: 'A2 c2 e2 | d6',
      celesta: "z6 | z3 d' f'2",
      harp: '~G, 0 . . . 2 3 | 0 . 2 3 4 3',
      tune: 'viola',
    },
    {
      loud: 'mf',
      chords: 'Dm7/F | G7',
      flute: 'z f a g f d | b4 z2',
      viola: 'D6 | F4 z2',
      harp: '~G, 0 . 2 3 . . | 0 . 2 . . .',
      tune: 'flute',
    },
  ],
};

export default play(score);
