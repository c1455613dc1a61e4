import { higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Lady Rivera receives underground, and there is dancing: a gavotte with perfect manners and cold hands. In its second bar the tune
// falls from C to D sharp, a whole seventh, and steps on as if nothing had happened. Near its end it falls again, and behind the same
// two notes a door stands open: for a moment they are warm, in A flat. She holds the note, and the door shuts under it.

const greeting = 'G3 ^F E2 G2';
const steps = 'E2 E ^F G2 A2';
const climb = 'B2 G2 B c d2 | e5 d c2';
const again = `${greeting} | c4 ^D2 ^F2 | E2 E ^F G A/G/ A2 | B6 z2 | A2 A B c2 A2 | ^F6 z2 | ${climb}`;

export const score: Score = {
  title: 'Ice Demon',
  key: 'Em',
  meter: '4/4',
  tempo: 104,
  room: 'hall',
  bow: 8,
  form: [
    // There is no floor under her dance: the bass comes in where the door stands open, and with it two notes of another tune.
    {
      loud: 'mf',
      chords:
        'Em | Am/E B7/F# | Em | Em | D7/F# | D7/C | G/B D7/C | G/B . . D | Em G | C Am | Em/B B7 | Em | Ab | B7/A | Em/B B7 | Em . . E',
      celesta: `${higher(`${greeting} | c4 ^D2 ^F2 | ${steps} | B4 z4 | z2 ^F2 A2 d2 | e4 d2 c2 | d2 B2 A3 ^F | G4 z2 ^F A | ${climb} | B A G2 ^F4 | ${greeting}`)} | c'4 _e4- | ^d6 ^f2 | e2 g2 ^f3 ^d | e6 z2`,
      glasses: `z8 | z4 ^d4 | ${'z8 | '.repeat(6)}B4 G4 | G4 A4 | G4 ^D4 | B8 | _A4 _e4- | ^d8 | B4 A4 | G6 z2`,
      clarinet: `${'z8 | '.repeat(4)}D8- | D8 | D4 ^F4 | G4 z4 | ${'z8 | '.repeat(4)}z4 _E2 _A2 | z8 | z8 | z8`,
      lute: 'E2 B G z4 | E2 c A ^F2 z2 | E2 B G z4 | E2 G B e g e2 | ^F2 c A z4 | C2 A ^F z4 | B,2 G D C2 A ^F | B,2 D G B G A2 | E,2 G, B, G,2 B, D | C2 E G A,2 C E | B,2 E G B,2 ^D ^F | E,2 B, E G,2 B,2 | [_E,_A,C]8 | z2 ^F, A, B,4 | z2 G, B, z A, ^F,2 | z E, G, B, E B, ^G,2',
      bass: `${'z8 | '.repeat(12)}_A,6 z2 | A,6 z2 | B,6 B,2 | E,4 z4`,
      tune: 'celesta',
    },
    // In the next room they play a musette, over a bass that doesn't stir. One hears half of it.
    {
      loud: 'p',
      chords: 'E B7/E | E | A/E B7/E | E . . Em',
      clarinet: 'B2 e2 ^d3 ^c | B4 ^G4 | A B ^c2 B2 ^F2 | ^G6 z2',
      harmonium: 'E,8- | E,8- | E,8- | E,6 z2 & B,8- | B,8 | A,8 | B,6 z2',
      harp: 'z2 ^G, B, z2 A,2 | z2 ^G, B, z E, ^G, B, | z2 A, ^C z2 A,2 | z E, ^G, B, E B, G,2',
      bass: 'E,4 z4 | E,4 z4 | E,4 z4 | E,4 z4',
      tune: 'clarinet',
    },
    // It comes nearer, and grows cold on the way.
    {
      loud: 'mf',
      chords: 'Em | C Am | Em/B Am/C | B7',
      clarinet: 'B2 e2 g3 ^f | e4 c4 | B A G2 E2 A2 | ^F6 z2',
      oboe: 'B,4 E4 | G4 C4 | E8 | ^D6 z2',
      harp: '~ . . 12 . . . 23 . | . 1 2 3 . 1 2 3 | . . 2 . . . 2 . | . 1 2 3 4 3 2 .',
      bass: 'E,8 | C4 A,4 | B,4 C4 | B,6 z2',
      tune: 'clarinet',
    },
    // A guest dances with her, and where she fell the guest leaps up, over the same two notes.
    {
      loud: 'mf',
      chords: 'Em/G | B7/A Am | Em/B B7 | C G/B',
      harp: 'E3 ^F G2 E2 | ^D4 c2 A2 | G2 B2 A3 B | G6 z2',
      viola: 'B,8 | B,4 C4 | E4 ^D4 | E2 D C D4',
      lute: '~D, . . 23 . . . 2 . | . . 23 . . . 2 . | . . 1 . . . 2 . | . . 2 3 . . 3 2',
      cello: 'G,8 | A,8 | B,8 | C4 B,4',
      tune: 'harp',
    },
    // Then they dance her own steps together, and the fall, and nobody steps on: the guest is through the door.
    {
      loud: 'mf',
      chords: 'Em Em/G | Ab',
      celesta: higher(`${greeting} | c4 _E4`),
      harp: `${greeting} | c4 _E4`,
      viola: 'B,8 | C4 _E4',
      lute: '~D, . . 23 . . . 2 . | 123 . . . . 1 2 3',
      cello: 'E,4 G,4 | _A,8',
      tune: 'celesta',
    },
    // It is the room with the musette. The note of the fall is its first one, and at its top is her C. After a while the
    // bass gets up and dances too.
    {
      loud: 'mf ff',
      pace: 0.95,
      chords: 'Ab Eb7/Ab | Ab | Db/Ab Eb7/Ab | Ab Fm/Ab | Ab/C Bbm/Db | Ab/Eb Fm | Bbm Eb7 | Ab',
      fiddle:
        "_e2 _a _b/_a/ g3 f | _e4 c4 | _d _e f2 _e2 _B2 | c6 z2 | _e2 _a g/_a/ _b3 _a | c'4 f4 | _d _e f2 _e2 G2 | _A6 z2",
      viola: 'c4 _e4 | _A8 | F4 _D4 | _E2 _A2 G3 F | _E4 F4 | _A8 | F4 _D4 | C4 _E4',
      harp: '~E, . . 23 . . . 23 . | . 1 2 3 . 2 3 4 | . . 23 . . . 23 . | . 1 2 3 . 2 3 . | . . 23 . . . 23 . | 1234 . . . . 2 3 4 | . . 23 . . . 12 . | . 1 2 3 4 3 2 .',
      cello: '_A,8- | _A,8- | _A,8- | _A,8 | C4 _D4 | _E4 F4 | _B,4 _E,4 | _A,8',
      tune: 'fiddle',
    },
    // The glasses begin her dance there, and the floor sinks under them step by step, until they fall from C to D sharp, and it is cold.
    {
      loud: 'f mp',
      slowing: true,
      chords: 'Ab | Eb/G | Ebm/Gb | Db/F | C#m/E | B/D# Bm/D | Am/C | B7',
      glasses: 'c3 _B _A2 c2- | c2 _B4 G2 | _B3 _A _G2 _e2- | _e2 _d4 _A2 | ^G4 E2 ^c2- | ^c2 B4 ^F2 | E2 A2 c4 | ^D8',
      harp: 'z2 C4 C _E | _B,2 z _E G _B, _E2 | z2 _B,4 _B, _E | _A,2 z _D F _A, _D2 | z2 ^G,4 ^G, ^C | ^F,2 z B, ^F ^F, B,2 | z2 A,2 E, A, C2 | ^F,2 z A, B,4',
      cello: '_A8 | G8 | _G8 | F8 | E8 | ^D4 D4 | C8 | B,8',
      tune: 'glasses',
    },
    // Nobody moves. The lute plays to an empty floor.
    {
      loud: 'mp',
      chords: 'B7 | Em | Cmaj7/E | Am/E',
      lute: '~E 1 . 3 2 1 . 3 . | 1 . 3 2 1 . 3 4 | 1 . 2 . 1 . 2 . | 1 . 3 2 1 . 3 2',
      viola: 'z8 | B8- | B8 | A6 z2',
      glasses: 'z8 | z8 | e8- | e6 z2',
      bass: 'z8 | E,4 z4 | E,4 z4 | E,4 z4',
      tune: 'celesta',
    },
    // And the dance begins again, as if nothing had happened. Somebody is in step with her now, and the bassoon brings
    // the musette along.
    {
      loud: 'mp mf',
      chords: 'Em | Am B7/F# | Em | Em/G | Am | B7/A | Em/G G/D | C D7',
      celesta: higher(again),
      clarinet: again,
      bassoon: 'z8 | z8 | z8 | B2 e2 d3 c | e4 c4 | B2 ^d2 c3 B | G8 | G4 ^F4',
      lute: '~G, . . 2 1 . . 2 1 | . . 2 1 . . 2 1 | . . 2 1 . . 2 1 | . . 1 . . . 1 . | . . 2 1 . . 2 1 | . . 3 1 . . 4 1 | . . 2 1 . . 2 1 | . . 2 1 . . 2 1',
      bass: 'E,6 E,2 | A,4 ^F,4 | E,6 E,2 | G,6 G,2 | A,6 A,2 | A,6 A,2 | G,4 D,4 | C,4 D,4',
      tune: 'celesta',
    },
    // Where the tune always turned back it climbs on, up to its C, and holds it.
    {
      loud: 'mf f',
      chords: 'G/B D/A | C A7/C# | D D#dim7 | Am/E',
      fiddle: "d2 B2 d e ^f2 | g5 ^f e2 | ^f2 d2 ^f g a2 | c'8",
      clarinet: 'G4 A4 | G4 A4 | A4 c4 | c4 A4',
      bassoon: 'D4 ^F4 | E4 G4 | ^F4 A4 | A8',
      lute: '~G, . 1 . 2 . 1 . 2 | . 1 2 3 . 1 . 2 | . 1 . 2 . 1 2 3 | . 12 . . . 1 2 3',
      bass: 'B,4 A,4 | C4 ^C4 | D4 ^D4 | E4 z4',
      tune: 'fiddle',
    },
    // She takes the C from them, falls from it once more, and shuts the door.
    {
      loud: 'mf',
      slowing: true,
      chords: 'Ab | B7/A | Em/B B7 | Em',
      celesta: `c'4 _e4- | ^d6 ^f2 | e2 g2 ^f2 e ^d | e8`,
      glasses: '_A4 _e4- | ^d8 | B4 A4 | G8',
      clarinet: 'z4 _E2 _A2 | z8 | z8 | z8',
      lute: '[_E,_A,C]8 | z2 ^F, A, B,4 | z2 G, B, z A, ^F,2 | z G, B, E G4',
      bass: '_A,6 z2 | A,6 z2 | B,6 B,2 | E,8',
      tune: 'celesta',
    },
    // The lute hasn't noticed.
    { loud: 'p', chords: 'Em', lute: '~E 1 . 3 2 1 . 3 2' },
  ],
};

export default play(score);
