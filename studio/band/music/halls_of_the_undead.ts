import { play } from '../score/play';
import type { Score } from '../score/score';

// The nightmare. The gracious tune of "Arcadia" walks here among dead trees. It leaned on its second beat; now it drags the
// first like a foot, and reaches up for what it has forgotten, a third, then a fifth, then as high as it can. The second
// voice is the dead themselves: one note, said again and again as in a prayer, whatever the floor under it does.

const climbing = 'A4 c B | A2 F3 G | A2 e3 d | c2 A2 z d';

export const score: Score = {
  title: 'Halls of the Undead',
  key: 'Em',
  meter: '3/4',
  tempo: 63,
  room: 'cave',
  form: [
    {
      loud: 'mf',
      chords: 'Em | Em',
      viola: 'z B B B B2 | z B B B B2',
      harmonium: '[E,B,]6 | [E,B,]6',
      bells: 'e6 | z6',
    },
    // The floor sinks, a step with every bar, to the cello's last string. The prayer keeps its note. Only when the tune stands
    // on its highest step, as gracefully as it ever did, do the dead fall silent: they have heard her. When they begin again,
    // one of them has got a breath. (The bassoon is there for phones, which play little of a viola so low.)
    {
      loud: 'mp mf',
      chords: 'F | Bm7b5/F | Am/E | Dm7 | C | Cmaj7/B | F/A | C/G | F | Cmaj7/E | Dm7 | Am/C',
      clarinet: `${climbing} | e4 g f | e4 d2 | f2 a3 g | g2 e2 z e | c3 B A2 | G3 B A2 | F4 A G | E5 z`,
      viola:
        'z B, B, B, B,2 | B,5 z | z B, B, B, B, B, | z B,4 z | z B, B, B, B,2 | B, B, B,4 | z6 | z6 | z3 B, B,2 | B,5 z | z B, B, B, B,2 | z B,4 z',
      cello: 'F6 | F6 | E6 | D6 | C6 | B,6 | A,6 | G,6 | F,6 | E,6 | D,6 | C,6',
      bassoon: 'z B B B B2 | B5 z | z B B B B B | z B4 z | z B B B B2 | B B B4 | z6 | z6 | z6 | z6 | z6 | z6',
      harmonium: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | F6 | E6 | D6 | C6',
      tenor: `${'z6 | '.repeat(8)}z3 B, B,2 | B,5 z | z B, B, B, B,2 | z B,4 z`,
      tune: 'clarinet',
    },
    // Nobody prays, and nobody sings. One hears how large it is down here.
    {
      loud: 'mf',
      chords: 'Am/C | F/C | Dm7/C | Em/B',
      harp: '~G, 0 2 3 4 3 2 | 0 2 3 4 3 . | 0 2 3 4 3 2 | 0 . 3 . 2 .',
      viola: 'E6 | F6- | F6 | E6',
      cello: 'C6- | C6- | C6 | B,6',
      tune: 'harp',
    },
    // It was no viola, then. The dead had one note, and now they have her tune: in their own key, with a breath where her first
    // beat was, and they sing it to the end. The floor slides away under them by half steps, and comes up again.
    {
      loud: 'mp mf',
      chords: 'Em/G | C#m7b5 | Am/C | Em/B | Dm | Am . G/B | C . Dm | Em',
      alto: 'z G B3 A | G2 E4 | z A c3 B | B2 G2 E2 | F2 G A3 | c2 B2 D2 | G2 A G F2 | E6',
      tenor: 'z6 | z ^C ^C ^C ^C2 | C6 | B,5 z | D2 E2 F2 | A2 G2 B,2 | E2 F E D2 | B,6',
      bass: 'G,6 | ^C6 | C6 | B,6 | D6 | A,4 B,2 | C4 D2 | E6',
      harp: '~G, . . 2 3 . 2 | . . 2 . 3 . | . . 2 3 . 2 | . . 2 . . . | . . 2 3 . . | . . 2 . 3 . | . . 2 . 3 . | . . 2 . . .',
      tune: 'alto',
    },
    // They go on praying, and the floor comes up again, by half steps now. Somebody nearly has it, how she began, and tries again,
    // higher, and for once the prayer gives way.
    {
      loud: 'mp',
      chords: 'B7/D# | Em | Bdim/F | D7/F#',
      alto: 'z B B B B2 | B5 z | z B B B B2 | A5 z',
      clarinet: 'B2 ^d3 c | B4 z2 | d2 f3 e | d4 z2',
      cello: '^D,6 | E,6 | F,6 | ^F,6',
      tenor: 'z6 | z G G G G2 | F5 z | z ^F ^F ^F ^F2',
      harmonium: '^D,6 | E,6 | F,6 | ^F,6',
      drum: '~ D . . . . . | . . . . k .',
      tune: 'clarinet',
    },
    // It remembers. Another key than its own, but every step is there, even her little turns, and for once it is let finish.
    // Then it is still, but for one note, and that is theirs.
    {
      loud: 'mp mf',
      chords: 'G | Em7 | Am7/C | G/B | Am7/C | D7/F# | G/D . D7 | G',
      clarinet: 'B2 {e}d3 c | B2 G4 | c2 {^f}e3 d | d2 B2 z G | A2 B2 c2 | e2 {e}d4 | B2 c B A2 | G4 z2',
      viola: 'z6 | z4 E2 | E6 | z2 D2 G2 | E6 | ^F4 C2 | D4 C2 | B,6',
      tenor: 'z6 | z6 | z C C C C2 | B,5 z | z6 | z6 | z6 | z B, B, B, B,2',
      harp: '~C 0 . 2 3 . 2 | 0 . 3 . 2 . | 0 . 2 3 . 2 | 0 . 3 . 2 . | 0 . 2 3 4 3 | 0 2 3 4 . . | 0 . 2 . 3 . | 0 . . 2 . 3',
      tune: 'clarinet',
    },
    // Then the bell. She says her last words again, and now it is half a step off. Nobody here may stay finished.
    {
      loud: 'mf',
      chords: 'Em | C/E | F/E | Em',
      clarinet: "z6 | z2 g a g2 | z6 | z b2 c' b2",
      bells: 'z2 e4 | z6 | z2 f4 | z2 e4',
      viola: 'B,6 | C6- | C6 | B,6',
      tune: 'clarinet',
      harmonium: '~E, . | 12 | 12 | 12',
      harp: '~G, 0 . 2 3 4 . | 0 . 2 . 3 . | 0 . 2 3 4 . | 0 . 2 . 3 .',
      drum: '~ . . . . . . | D . . . k .',
    },
    // The foot drags again, an octave deeper, and sinks where it used to climb; now it is the floor that keeps its note.
    // Halfway up it leans on the second beat, as she did, and the floor gives way, and the prayer with it.
    {
      loud: 'mp mf',
      chords: 'F/C | Dm7/C | Am/C | F/C | A7/C# | Am | Dm7 | Em',
      cello: "A4 F E | A2 c3 B | A2 E3 F | c2 A2 z d | e2 g4 | e4 c2 | f2 a2 c'2 | b4 g2",
      alto: 'z6 | z6 | z6 | z6 | z ^c ^c ^c ^c ^c | c5 z | z6 | z B B B B2',
      bass: 'C4 C2 | C4 C2 | C4 C2 | C4 C2 | ^C2 ^C4 | A,2 A,4 | D2 D4 | E4 E2',
      harmonium: '~E, 12 | 12 | 12 | 12 | . | . | 12 | 12',
      tune: 'cello',
    },
    // At last the living voice sings it above them, in its own key, and they only hold the floor. At its height stands
    // the cold chord that opened behind her chair in "Arcadia": this is where that door led. She finishes, and her last note
    // hangs half a step over the one on which they pray, until they begin again.
    {
      loud: 'f mp',
      chords: 'Em/G | Am | Dm/F | C/E | Dm | Em | Am | F#m7b5 | Em/B | Am . Dm/F | F/A | F/A',
      clarinet:
        "e2 g3 f | e2 c4 | f2 a3 g | g2 e2 c2 | d2 f2 a2 | c'2 b4 | a2 c'3 b | c'6 | b2 g a g f | e2 f e d2 | c6- | c4 z2",
      alto: 'z6 | z6 | z6 | z6 | F4 A2 | G6 | A6 | A5 z | z6 | z6 | A6- | A5 z',
      tenor: 'z6 | z6 | z6 | z6 | D6 | E6 | E6 | C5 z | z6 | z6 | F6- | F5 z',
      bass: 'G,6 | A,6 | F,6 | E,6 | D,6 | E,6 | A,6 | ^F,6 | B,6 | A,4 F,2 | A,6 | A,6',
      harp: '~G, . . 23 . 4 . | . . 23 . . . | . . 23 . 4 . | . . 2 3 4 . | . . 23 . . 4 | . . 23 . 4 . | . 2 3 4 . . | 234 . . . . . | . . 23 . 4 . | . . 2 . 3 . | . . 23 . . . | . . 2 . . .',
      tune: 'clarinet',
    },
  ],
};

export default play(score);
