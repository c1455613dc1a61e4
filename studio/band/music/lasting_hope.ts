import { onTheRimToo } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The cell. She sings, and the last two notes of a line are knocked on the wall. The third time she hasn't the heart to, and then
// somebody knocks on the other side, a third higher: it was A minor, and it is C. He sings her the tune of home ("Thunderbird").
// When at last both sing at once, one hears what her lonely song has been from the beginning: the second voice of home.
//
// The clarinet and the lute are her side of the wall, the viola and the harp are the other one. The drum is the stone.

const still = '. . . . . . . .';
const knock = 'D D . . . . . .';
const knockAndAnswer = 'D D . . D D . .';

export const score: Score = {
  title: 'Lasting Hope',
  key: 'C',
  meter: '4/4',
  tempo: 80,
  room: 'cellar',
  form: [
    // The lute alone. On the last beat she begins.
    {
      loud: 'mp',
      pace: 1.1,
      chords: 'Fmaj7 | Am/E',
      lute: 'F,,2 E A c2 A E | E,,2 E A c4',
      clarinet: 'z8 | z6 A2',
      tune: 'clarinet',
    },
    // "Are you there?", and twice the stone. She climbs, but only to F, and the ground sinks. The low E on which she gives up
    // stands in the middle of the chord that answers.
    {
      loud: 'mp',
      chords: 'Am | E7 | Am | Am Am/C | E7/B E7 | F | Am/E | Dm | Am/C F | E7 | E7 | C',
      clarinet:
        'e4 c2 A2 | d c B6 | z6 A2 | c2 d2 c4 | e2 d2 B4 | z4 A3 B | c3 d e4 | f5 e d2 | e4 c2 A2 | d c E6- | E6 z2 | z8',
      lute: 'A,,2 C2 E4 | E,,2 [A,D]2 [^G,D]4 | [.A,.A] [.A,.A] z4 [CE]2 | A,,4 C,2 [A,E]2 | B,,4 E,,2 [^G,D]2 | [.A,.A] [.A,.A] F,,2 [A,C]4 | E,,4 C2 E2 | D,2 A,2 D4 | C,2 [A,E]2 F,,2 [A,C]2 | E,,2 B,2 ^G,4 | z8 | z4 [.C.c] [.C.c] z2',
      harp: `${'z8 | '.repeat(11)}[.C.E.G.c] [.C.E.G.c] z6`,
      drum: onTheRimToo(
        [still, still, knock, still, still, knock, still, still, still, still, still, knockAndAnswer].join(' | '),
      ),
      tune: 'clarinet',
    },
    // Home, over a bass that stays where it is. He leaves out the last two notes of the first line; she knows them, and knocks.
    {
      loud: 'mp',
      chords: 'C | C | F/C C | G/B',
      viola: 'C3 D E4 | G6 E2 | A2 G2 E4 | D4 z4',
      harp: 'C,4 G2 c2 | C,2 C E c4 | C,2 F2 C,2 c2 | B,,2 G6',
      lute: 'z8 | z8 | z8 | z4 [.G,.D.G] [.G,.D.G] z2',
      drum: onTheRimToo(`${still} | ${still} | ${still} | . . . . D D . .`),
      tune: 'viola',
    },
    {
      loud: 'mp mf',
      chords: 'Am | F | D7/F# | C/G | Dm | G7/B | C/G G | C',
      viola: 'C2 D2 E2 G2 | A6 G2 | c4 B2 A2 | G2 E4 C2 | F5 E D2 | G3 F D4 | E2 D2 B,4 | C8',
      harp: 'A,,4 c4 | F,,2 C2 c4 | ^F,,2 D2 ^F4 | G,,2 c2 G4 | D,,2 A,2 D2 A2 | B,,4 B2 G2 | G,,2 c2 G,,2 B2 | C,2 C E G2 c2',
      tune: 'viola',
    },
    // Two knocks can say everything. They sink by a step from bar to bar, and what she hopes for rises: a third, a sixth, a tenth. Then
    // she listens. A drop falls, and then two, as if somebody knocked. She knocks back; but it was only water.
    {
      loud: 'mp',
      chords: 'F/A | Am | Bb | C | Am | F/A | D/A | Am',
      clarinet: 'F2 F2 A4 | E2 E2 c4 | D2 D2 f4- | f4 e4- | e6 z2 | z8 | z8 | z8',
      lute: 'A,,4 C4 | A,,4 C4 | _B,,4 F4 | C,4 G4 | A,,2 E A c2 A E | A,,2 F A c4 | A,,4 ^F2 A2 | [.A,.A] [.A,.A] z6',
      celesta: "z8 | z8 | z8 | z8 | z8 | z4 a'4 | z4 .a' .a' z2 | z4 a'4",
      viola: `${'z8 | '.repeat(7)}z6 A,2`,
      drum: onTheRimToo([still, still, still, still, still, still, still, knock].join(' | ')),
      tune: 'clarinet',
    },
    // It is he who asks, with her song. She doesn't let him wait.
    {
      loud: 'mf',
      chords: 'Am | Am Am/C | E7/B E7 | Am C',
      viola: 'E4 {D}C2 A,2 | C2 D/E/D C4 | E2 D2 {C}B,4 | z8',
      harp: 'A,,2 A2 c4 | A,,4 C,2 A2 | B,,4 E,,2 ^G2 | [.A,.A] [.A,.A] z6',
      lute: 'z8 | z8 | z8 | z4 [.C.E.G.c] [.C.E.G.c] z2',
      drum: onTheRimToo(`${still} | ${still} | ${still} | ${knockAndAnswer}`),
    },
    // She climbs again, to F, and then one step more.
    {
      loud: 'mp mf',
      chords: 'C F/A | Dm | G7/B C | G7',
      clarinet: 'c2 e2 f4- | f2 e2 d4 | d2 f2 g4- | g2 f2 d4',
      lute: 'C,4 A,,2 C2 | D,2 A,2 D2 F2 | B,,4 C,2 E2 | G,,2 D2 F2 B2',
    },
    // He sings home, and she her song of the cell, and they fit.
    {
      loud: 'mp mf',
      chords: 'C Am | G Em | F C/E | G',
      viola: 'C3 D E4 | G5 A/G/ E2 | {B}A2 G2 E4 | D4 G2 G2',
      clarinet: 'e4 c2 A2 | d c B6 | c2 d2 c4 | e2 d2 B4',
      harp: 'C,4 A,,4 | G,,4 E,,4 | F,,4 E,,4 | G,,2 D,2 B,4',
      tune: 'viola',
    },
    // They change songs. Then she asks for the last time. He holds a C against her B, as if the wall were still there, and the two notes
    // that were always knocked they sing together.
    {
      loud: 'mf ff',
      chords: 'Am | Em | F C/E | G | Dm | Cmaj7/G | Cmaj7/G | C',
      clarinet: 'c3 d e4 | g5 a/g/ e2 | {b}a4 g2 e2 | d4 g2 g2 | f5 e d2 | d c B6- | B4 z4 | c c7',
      viola: 'E4 C2 A,2 | D C B,6 | C4 D2 C2 | E2 D2 B,4 | D4 A4 | c8- | c4 z4 | E E7',
      harp: 'A,,2 E,2 C4 | E,,2 B,,2 G,4 | F,,2 C,2 E,,2 G,2 | G,,2 D,2 B,4 | D,,2 A,2 D4 | G,,4 G,4 | z4 G,,2 G,2 | C,2 C2 E2 G2',
      slowing: true,
      tune: 'clarinet',
    },
    // Good night, from his side.
    {
      loud: 'p',
      chords: 'F/A | C/G | Bb F | C',
      viola: 'F2 F2 A4 | E2 E2 c4- | c2 _B2 A4 | G6 z2',
      harp: 'A,,4 C2 F2 | G,,4 C E G2 | _B,,4 F,,2 C2 | C,2 C2 E4',
      tune: 'viola',
    },
    // And from hers. She knocks once more, and so does he.
    {
      loud: 'p',
      chords: 'Bb | F | G7 | C',
      clarinet: 'd2 d2 _B2 c2 | A6 z2 | B2 B2 G2 B2 | c8',
      lute: '_B,,4 F4 | F,,2 C2 F4 | G,,4 F4 | C,4 [.C.c] [.C.c] z2',
      drum: onTheRimToo(`${still} | ${still} | ${still} | . . . . D D . .`),
      tune: 'clarinet',
    },
    { loud: 'p', chords: 'C', harp: '[.C.E.G.c] [.C.E.G.c] z6', drum: onTheRimToo(knock) },
  ],
};

export default play(score);
