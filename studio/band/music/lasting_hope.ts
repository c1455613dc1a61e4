import { play } from '../score/play';
import type { Score } from '../score/score';

// The cell. She sings, and the last two notes of a line are knocked on the wall. The third time she hasn't the heart to, and then
// somebody knocks on the other side, a third higher: it was D minor, and it is F. He sings her the tune of home ("Thunderbird").
// When at last both sing at once, one hears what her lonely song has been from the beginning: the second voice of home.
//
// The clarinet and the lute are her side of the wall, the viola and the harp are the other one.

export const score: Score = {
  title: 'Lasting Hope',
  key: 'F',
  meter: '4/4',
  tempo: 80,
  room: 'cellar',
  form: [
    // "Are you there?", and twice the stone. She climbs, but only to B flat, and the ground sinks. The low A on which she gives up
    // stands in the middle of the chord that answers.
    {
      loud: 'mf',
      chords: 'Dm | A7 | Dm | Dm Dm/F | A7/E A7 | Bb | Dm/A | Gm | Dm/F Bb | A7 | A7 | F',
      clarinet:
        'a4 f2 d2 | g f e6 | z6 d2 | f2 g2 f4 | a2 g2 e4 | z4 d3 e | f3 g a4 | _b5 a g2 | a4 f2 d2 | g f A6- | A6 z2 | z8',
      lute: 'D,2 F2 A4 | A,,2 [DG]2 [^CG]4 | [.D.d] [.D.d] z4 [FA]2 | D,4 F,2 [DA]2 | E,4 A,,2 [^CG]2 | [.D.d] [.D.d] _B,,2 [DF]4 | A,,4 F2 A2 | G,2 D2 G4 | F,2 [DA]2 _B,,2 [DF]2 | A,,2 E2 ^C4 | z8 | z4 [.F.f] [.F.f] z2',
      harp: `${'z8 | '.repeat(11)}[.F.A.c.f] [.F.A.c.f] z6`,
      tune: 'clarinet',
    },
    // Home. He leaves out the last two notes of its first line; she knows them, and knocks.
    {
      loud: 'mp mf',
      chords: 'F | F/A | Bb F/C | C/E | Dm | Bb | G7/B | F/C | Gm | C7/E | F/C C | F',
      viola:
        'F3 G A4 | c6 A2 | d2 c2 A4 | G4 z4 | F2 G2 A2 c2 | d6 c2 | f4 e2 d2 | c2 A4 F2 | _B5 A G2 | c3 _B G4 | A2 G4 E2 | F8',
      lute: `z8 | z8 | z8 | z4 [.C.G.c] [.C.G.c] z2 | ${'z8 | '.repeat(7)}z8`,
      harp: 'F,4 c2 f2 | A,,2 F A f4 | _B,,2 F2 C,2 [cf]2 | E,2 c6 | D,4 f4 | _B,,2 F2 f4 | B,,2 G2 B4 | C,2 f2 c4 | G,,2 D2 G2 d2 | E,4 e2 c2 | C,2 f2 C,2 e2 | F,2 F A c2 f2',
      tune: 'viola',
    },
    // Two knocks can say everything. They sink by a step from bar to bar, and what she hopes for rises: a third, a sixth, a tenth.
    {
      loud: 'mp',
      chords: 'Bb/D | Dm | Eb | F | Cm | Gm | C/E | A7/C#',
      clarinet: '_B2 _B2 d4 | A2 A2 f4 | G2 G2 _b4- | _b2 a4 f2 | g2 g2 _e2 f2 | d8 | e2 e2 c2 d2 | A6 z2',
      lute: 'D,8 | D,8 | _E,8 | F,8 | C,8 | G,8 | E,8 | ^C,8 & ~D . . . . 2 . 3 . | . . . . 2 . 3 . | . . . . 2 . 3 . | . . . . 3 . 2 . | . . . . 1 . . . | . . 1 . . . 3 . | . . . . 1 . . . | . . . . 1 . . .',
      harp: 'z8 | z8 | z8 | z8 | z8 | z4 .g .g z2 | z8 | z8',
      tune: 'clarinet',
    },
    // One night it is he who asks, with her song. She doesn't let him wait.
    {
      loud: 'mp mf',
      chords: 'Dm | Dm Dm/F | A7/E A7 | Dm F',
      viola: 'A4 F2 D2 | F2 G2 F4 | A2 G2 E4 | z8',
      harp: 'D,2 d2 f4 | D,4 F,2 d2 | E,4 A,,2 ^c2 | [.D.d] [.D.d] z6',
      lute: 'z8 | z8 | z8 | z4 [.F.A.c.f] [.F.A.c.f] z2',
    },
    // She climbs again, to B flat, and then one step more.
    {
      loud: 'mp mf',
      chords: 'F Bb/D | Gm | C7/E F | C7',
      clarinet: "f2 a2 _b4- | _b2 a2 g4 | g2 _b2 c'4- | c'2 _b2 g4",
      lute: 'F,4 D,2 F2 | G,2 D2 G2 _B2 | E,4 F,2 A2 | C,2 G2 _B2 e2',
    },
    // He sings home, and she her song of the cell, and they fit.
    {
      loud: 'mp mf',
      chords: 'F Dm | C Am | Bb F/A | C',
      viola: 'F3 G A4 | c6 A2 | d2 c2 A4 | G4 c2 c2',
      clarinet: 'a4 f2 d2 | g f e6 | f2 g2 f4 | a2 g2 e4',
      harp: 'F,4 D,4 | C,4 A,,4 | _B,,4 A,,4 | C,2 G,2 E4',
      tune: 'viola',
    },
    // They change songs. Then she asks for the last time, and the two notes that were always knocked they sing together.
    {
      loud: 'mf f',
      chords: 'Dm | Am | Bb F/A | C | Gm | C7 | C7 | F',
      clarinet: "f3 g a4 | c'6 a2 | d'4 c'2 a2 | g4 c'2 c'2 | _b5 a g2 | g f e6- | e4 z4 | f f7",
      viola: 'A4 F2 D2 | G F E6 | F4 G2 F2 | A2 G2 E4 | G4 d4 | c8- | c4 z4 | A A7',
      harp: '[D,A]4 F2 D2 | [A,,G] F E2 A,2 C2 | [_B,,F]4 [A,,G]2 F2 | [C,A]2 G2 E4 | G,,2 D2 G4 | C,4 [_B,G]4 | z8 | F,2 F2 A2 c2',
      slowing: true,
      tune: 'clarinet',
    },
    // Good night, from his side.
    {
      loud: 'mp',
      chords: 'Bb/D | F/C | Eb Bb | F',
      viola: '_B2 _B2 d4 | A2 A2 f4- | f2 _e2 d4 | c6 z2',
      harp: 'D,4 F2 _B2 | C,4 F A c2 | _E,4 _B,,2 F2 | F,2 F2 A4',
    },
    // And from hers. The last two nobody answers.
    {
      loud: 'mp',
      chords: 'Eb | Gm/D | A7/C# | A7',
      clarinet: 'g2 g2 _e2 f2 | d6 z2 | e2 e2 ^c2 e2 | A2 A2 z4',
      lute: '_E,4 G4 | D,2 D2 G2 _B2 | ^C,4 G4 | A,,2 [^CE]2 z4',
    },
  ],
};

export default play(score);
