import { play } from '../score/play';
import type { Score } from '../score/score';

// The cell. She sings a line and leaves out its last two notes, for they are knocked on the wall: "Are you there?", and twice the
// stone, an A. Nobody answers. The third time the question sinks, and she hasn't the heart to knock. Then somebody knocks on the other
// side, a third higher, and it was never a song in A minor: it is C, and the steps on which she tried to climb were the beginning of
// home ("Thunderbird"). She never got beyond F; the first G comes through the wall.
//
// The lute is her side of the wall, and the harp is the other one. Who sings there is the viola, for home is Mother's.

const areYouThere = 'd c B6';

export const score: Score = {
  title: 'Lasting Hope',
  key: 'C',
  meter: '4/4',
  tempo: 80,
  room: 'cellar',
  form: [
    // She is alone, and there is only the stone: one low note, and when she knocks it answers with her own.
    {
      loud: 'mf',
      chords: 'Am | E7sus4 | Am | Am | E7sus4 | Am | Am/C | Dm | Am F | E7 | E7 | C',
      clarinet: `e4 c2 A2 | ${areYouThere} | z8 | c4 d2 e2 | ${areYouThere} | z8 | c3 d e4 | f5 e3 | c d e2 f4 | d c ^G6- | ^G4 z4 | z8`,
      lute: 'z8 | z8 | [.A,.A] [.A,.A] z6 | z8 | z8 | [.A,.A] [.A,.A] z6 | C,4 E4 | D,4 A4 | A,,4 F4 | z8 | z8 | z4 [.C.c] [.C.c] z2',
      harmonium: 'A,8 | E,8 | A,8 | [A,E]8 | [E,B,]8 | [A,E]8 | C8 | D8 | A,4 F,4 | E,8- | E,4 z4 | z8',
      harp: `${'z8 | '.repeat(11)}[.C.E.G.c] [.C.E.G.c] z6`,
      tune: 'clarinet',
    },
    // The other one sings it from the beginning, and leaves out the last two notes of the first line. She knows them, and knocks.
    {
      loud: 'mp mf',
      chords: 'C | C/E | F C/G | G/B | Am | F | D7/F# | C/G | Dm | G7/B | C/G G | C',
      viola:
        'C3 D E4 | G6 E2 | A2 G2 E4 | D4 z4 | C2 D2 E2 G2 | A6 G2 | c4 B2 A2 | G2 E4 C2 | F5 E D2 | G3 F D4 | E2 D4 B,2 | C8',
      lute: `z8 | z8 | z8 | z4 [.G,.D.G] [.G,.D.G] z2 | ${'z8 | '.repeat(7)}z8`,
      harp: 'C,4 [Gc]4 | E,,4 G2 c2 | F,,2 [Ac]2 G,,2 [Gc]2 | B,,2 [GB]6 | A,,3 E [Ac]4 | F,,4 [Ac]2 f2 | ^F,,2 A2 [^FA]4 | G,,4 [Gc]4 | D,3 F A4 | B,,4 F2 B2 | G,,2 [Gc]2 G,,2 [GB]2 | C,2 G2 [Ec]4',
      tune: 'viola',
    },
    // Nobody sings, and one hears the rain. The ground climbs by half steps from F to C, and over it, as slow as a thought, stands what
    // she asked. The drops fall between its notes.
    {
      loud: 'mp',
      chords: 'Fmaj7 | D7/F# | G | E7/G# | Am | G/B | C | G7/B',
      harp: 'e8 | c4 A4 | d6 c2 | B8 | A4 A4 | d4 B4 | c4 c4 | z4 B2 d2',
      celesta:
        '~a . . . 1 . . 3 . | . 2 . . . . . . | . . . 2 . . . . | . 2 . . . 1 . . | . . . 1 . . 3 . | . 2 . . . . . . | . . . 1 . . 3 . | .',
      lute: '~E, 0 . 3 . 4 . . . | 0 . . 2 4 . . . | 0 . 1 . 3 . . . | 0 . 1 4 . . . . | 0 . . 1 3 . . . | 0 . 1 . 3 . . . | 0 . . 1 . . 2 . | 0 . 1 . 3 . 4 .',
      tune: 'harp',
    },
    // Nobody has to knock any more: the other one sings her the two notes, and she needn't stop and wait. Then they ask together, she a
    // third higher, as the answer was, and it fits. And F isn't the last step any more.
    {
      loud: 'mf',
      chords: 'C/E Am | G | Am/C C | Dm | C | G7/D | C/E F/A | G7/B',
      clarinet: 'e4 c2 A2 | d c B4 d2 | c3 d e4 | f5 e d2 | g4 e2 c2 | f e d6 | c d e2 f4 | g5 f d2',
      viola: 'z8 | z4 G2 G2 | A4 G4 | A6 F2 | E4 C2 A,2 | D C B,6 | E4 C4 | D6 z2',
      lute: 'E,,4 A,,4 | G,,2 D,2 G,4 | C,4 G,4 | D,2 F,2 A,4 | C,4 E,4 | D,2 G,2 D2 F2 | E,,2 G,2 A,,2 C,2 | B,,2 D,2 G,2 B,2',
      tune: 'clarinet',
    },
    // Home again, and the last two notes of its first line needn't be knocked: she sings them.
    {
      loud: 'mp mf',
      chords: 'C | C/E | F C/G | G',
      viola: 'C3 D E4 | G6 E2 | A2 G2 E4 | D4 z4',
      clarinet: 'z8 | z8 | z8 | z4 G2 G2',
      harp: 'C,4 [Gc]4 | E,,4 [Gc]4 | F,,2 [Ac]2 G,,2 [Gc]2 | G,,4 [GB]4',
      tune: 'viola',
    },
    // Home goes over into the song of the cell. "Are you there?", and this time they sing the last two notes together.
    {
      loud: 'mf',
      chords: 'Am | Em | F C/E | Dm | C/E F/A | G7 | G7 | C',
      clarinet: 'c3 d e4 | g6 e2 | a2 g2 e4 | f5 e d2 | e4 c2 A2 | d c B6- | B8 | c c7',
      viola: 'z4 A4 | B8 | c4 G4 | A5 G F2 | G4 z4 | z8 | z8 | E E7',
      harp: 'A,,3 E [Ac]4 | E,,2 G2 B4 | F,,2 [Ac]2 E,,2 [Gc]2 | D,2 F2 A4 | E,,2 [Gc]2 A,,2 [Ac]2 | G,,4 [DF]4 | G,,4 D2 F2 | C,2 E2 [Gc]4',
      slowing: true,
      tune: 'clarinet',
    },
    // Good night. It has nearly stopped raining. The ground sinks by half steps, as slowly as it rose. "Are you there?", and twice the
    // stone.
    {
      loud: 'mp',
      chords: 'C | G/B | Gm/Bb | F/A | Fm/Ab | Em/G | D7/F# | E7sus4',
      lute: `z8 | d8 | z4 d4 | c6 z2 | z4 c4 | B8 | A4 A4 | z4 B2 d2 & z4 [.C.c] [.C.c] z2${' | z8'.repeat(7)}`,
      celesta: '~a . | . | 1 . . 2 . . . . | . . . . . 2 . . | 1 . . . . . . . | . | . | .',
      harp: '~E, 0 . 1 . 2 . . . | 0 . . 1 2 . . . | 0 . 1 . 2 . . . | 0 . . 1 2 . . . | 0 . 1 . 2 . . . | 0 . . 1 3 . . . | 0 . 2 . 3 . . . | 0 . . 2 . . . .',
      tune: 'lute',
    },
  ],
};

export default play(score);
