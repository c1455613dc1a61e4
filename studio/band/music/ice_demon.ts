import { higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Lady Rivera receives underground, and there is dancing: a gavotte with perfect manners and cold hands. In its second bar the tune
// falls from C to D sharp, a whole seventh, and steps on as if nothing had happened. Near its end it falls again, and behind the same
// two notes a door stands open: for a moment they are warm, in A flat. She holds the note, and the door shuts under it.

const greeting = 'G3 ^F E2 G2';
const steps = 'E2 E ^F G2 A2';
const climb = 'B2 G2 B c d2 | e5 d c2';
const home = 'e2 g2 ^f3 ^d';

export const score: Score = {
  title: 'Ice Demon',
  key: 'Em',
  meter: '4/4',
  tempo: 104,
  room: 'hall',
  bow: 8,
  form: [
    // The lute is well brought up: it speaks where she doesn't. Through the open door come two notes of another tune.
    {
      loud: 'mf',
      chords:
        'Em | Am B7/F# | Em/G | Em Em/D | D7/C | G/B D7/A | G D7 | G . . D/F# | Em G/D | C Am | Em/B . B7 B7/A | Em/G | Ab | B7/A | Em/B B7 | Em . . E',
      celesta: `${greeting} | c4 ^D2 ^F2 | ${steps} | B4 z4 | A3 G ^F2 A2 | d4 ^F2 A2 | G2 B2 A3 ^F | G4 z B d ^f | ${higher(`${climb} | B A G2 ^F4 | ${greeting}`)} | c'4 _e4- | ^d6 ^f2 | ${home} | e6 z2`,
      glasses: `z8 | z4 ^d4 | ${'z8 | '.repeat(6)}B4 G4 | G4 A4 | G4 ^D4 | B8 | _A4 _e4- | ^d8 | B4 A4 | G6 z2`,
      clarinet: `${'z8 | '.repeat(12)}z4 _E2 _A2 | z8 | z8 | z8`,
      lute: 'z2 G, B, z2 B, G, | z2 C A, z A,2 ^F, | z2 B, G, z2 E B, | z2 G, B, E G E2 | z2 A, C z2 A, ^F, | z2 G, B, z A,2 ^F, | z2 D B, z2 A, C | z B, D B, D2 A,2 | z2 G,2 z2 B,2 | z G, C E z2 A, C | z2 E2 ^D2 B, A, | z2 E3 B,3 | [_E,_A,C]8 | z2 ^F, A, B,4 | z2 G, B, z A, ^F,2 | z E, G, B, E B, ^G,2',
      bass: 'E,4 z2 G,2 | A,4 ^F,4 | G,4 z2 B,2 | E4 D4 | C4 D2 C2 | B,4 A,2 ^F,2 | G,4 D4 | G4 z2 ^F2 | E4 D4 | C4 A,4 | B,4 B,2 A,2 | G,4 B,2 G,2 | _A,6 z2 | A,6 z2 | B,6 B,2 | E,4 z4',
      tune: 'celesta',
    },
    // In the next room they play a musette. It is a friendly tune, and soon the bass gets up and dances too.
    {
      loud: 'mp mf',
      chords: 'E B7/E | E | A/E B7/E | E | E/G# F#m/A | E/B C#m | F#m B7 | E . . Em',
      clarinet: 'B2 e2 ^d3 ^c | B4 ^G4 | A B ^c2 B2 ^F2 | ^G6 z2 | B2 e2 ^f3 e | ^g4 ^c4 | A B ^c2 B2 ^D2 | E6 z2',
      harmonium:
        'E,8- | E,8- | E,8- | E,8 | ^G,4 A,4 | B,4 ^C4 | ^F,8 | E,6 z2 & B,8- | B,8 | A,8 | B,8 | B,4 ^C4 | E8 | ^C4 A,4 | ^G,6 z2',
      harp: 'z2 ^G, B, z2 A,2 | z2 ^G, B, z E, ^G, B, | z2 A, ^C z2 A,2 | z E, ^G, B, E B, ^G,2 | z2 B, E z2 A, ^C | z B, E ^G z2 ^C E | z2 A, ^C z2 A, B, | z E, ^G, B, E B, G,2',
      bass: 'E,4 z4 | E,4 z4 | E,4 z4 | E,4 z2 E,2 | ^G,4 A,4 | B,4 ^C4 | ^F,4 B,4 | E4 z4',
      tune: 'clarinet',
    },
    // The oboe takes up the end of it, and it grows cold on the way.
    {
      loud: 'mf',
      chords: 'Em | C Am | Em/B Am/C | B7',
      oboe: 'B2 e2 g3 ^f | e4 c4 | B A G2 E2 A2 | ^F6 z2',
      clarinet: 'B,4 E4 | G4 C4 | E8 | ^D6 z2',
      harp: '~ . . 12 . . . 23 . | . 1 2 3 . 1 2 3 | . . 2 . . . 2 . | . 1 2 3 4 3 2 .',
      bass: 'E,8 | C4 A,4 | B,4 C4 | B,6 z2',
      tune: 'oboe',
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
    // Then come her own steps, and the fall, and nobody steps on: the guest is through the door.
    {
      loud: 'mf',
      chords: 'Em Em/G | Ab',
      harp: `${greeting} | c4 _E4`,
      viola: 'B,8 | C4 _E4',
      lute: '~D, . . 23 . . . 2 . | 123 . . . . 1 2 3',
      cello: 'E,4 G,4 | _A,8',
      tune: 'harp',
    },
    // It is the room with the musette. The note of the fall is its first one, and at its top is her C.
    {
      loud: 'mf f',
      pace: 0.95,
      chords: 'Ab Eb/Bb | Ab/C Ab | Bbm Eb7/G | Ab Fm | Ab/C Bbm/Db | Ab/Eb Fm | Bbm Eb7 | Ab',
      fiddle: "_e2 _a2 g3 f | _e4 c4 | _d _e f2 _e2 _B2 | c6 z2 | _e2 _a2 _b3 _a | c'4 f4 | _d _e f2 _e2 G2 | _A6 z2",
      viola: 'c4 _e4 | _A8 | F4 _D4 | _E2 _A2 G3 F | _E4 F4 | _A8 | F4 _D4 | C4 _E4',
      harp: '~E, . . 23 . . . 23 . | . 1 2 3 . 2 3 4 | . . 23 . . . 12 . | . 1 2 3 . 1 3 . | . . 23 . . . 23 . | 1234 . . . . 2 3 4 | . . 23 . . . 12 . | . 1 2 3 4 3 2 .',
      cello: '_A,4 _B,4 | C4 _A,4 | _B,4 G,4 | _A,4 F,4 | C4 _D4 | _E4 F4 | _B,4 _E,4 | _A,8',
      tune: 'fiddle',
    },
    // The glasses begin her dance there, and the floor sinks under them step by step, until they fall from C to D sharp, and it is cold.
    {
      loud: 'f mp',
      slowing: true,
      chords: 'Ab | Eb/G | Ebm/Gb | Db/F | C#m/E | B/D# Bm/D | Am/C | B7',
      glasses:
        'c3 _B _A2 c2- | c2 _B4 G2 | _B3 _A _G2 _e2- | _e2 _d4 _A2 | ^G4 E2 ^c2- | ^c2 B4 ^F2 | E2 A2 c4 | ^D6 ^F2',
      harp: 'z2 C4 C _E | _B,2 z _E G _B, _E2 | z2 _B,4 _B, _E | _A,2 z _D F _A, _D2 | z2 ^G,4 ^G, ^C | ^F,2 z B, ^F ^F, B,2 | z2 A,2 E, A, C2 | ^F,2 z A, B, A, ^F,2',
      cello: '_A8 | G8 | _G8 | F8 | E8 | ^D4 D4 | C8 | B,8',
      tune: 'glasses',
    },
    // And the dance goes on from there, as if nothing had happened. The bassoon brings the musette along.
    {
      loud: 'mp mf',
      chords: 'Em | Em/G Em | Am D7 | D7/C . G/B D7/A | G D7 | G . . D/A | Em G/D | C D7',
      clarinet: `${steps} | B6 z2 | A3 G ^F2 A2 | ^F4 d2 c2 | B2 G2 A3 ^F | G4 z2 ^F A | ${climb}`,
      bassoon: 'z8 | B2 e2 d3 c | e4 d2 c2 | A4 G2 A2 | B4 c4 | B4 B2 A2 | G8 | G4 ^F4',
      lute: '~G, . 2 . . . 1 . . | . 1 . 2 . 1 . . | . 2 . . . 1 . . | . 1 . . . 2 . . | . 2 . . . 1 . . | . 1 2 3 . 3 2 . | . 2 . 3 . 1 . 2 | . 1 2 3 . 1 . 2',
      bass: 'E,4 z2 E,2 | G,4 E,4 | A,4 D4 | C4 B,2 A,2 | G,4 D,4 | G,4 z2 A,2 | E,4 D,4 | C,4 D,4',
      tune: 'clarinet',
    },
    // Where the tune always turned back it climbs on, up to its C, and holds it until it is warm underneath. Then it falls, and
    // dances the musette from there.
    {
      loud: 'f mf',
      chords: 'G/B D/A | C A7/C# | D D#dim7 | Am/E Ab | Ab Eb7/Bb | Ab/C Ab | Bbm Eb7/G | Fm',
      fiddle: "d2 B2 d e ^f2 | g5 ^f e2 | ^f2 d2 ^f g a2 | c'8 | _e2 _a2 g3 f | _e4 c4 | _d _e f2 _e2 _B2 | c6 z2",
      clarinet: 'G4 A4 | G4 A4 | A4 c4 | c3 B _A2 c2 | c4 _d4 | _A8 | F4 _D4 | C2 F2 _A4',
      bassoon: 'D4 ^F4 | E4 G4 | ^F4 A4 | A4 _A4 | _E8- | _E8 | _D4 _E4 | C8',
      lute: '~G, . 1 . 2 . 1 . 2 | . 1 2 3 . 1 . 2 | . 1 . 2 . 1 2 3 | . 12 . . . 1 2 3 | . . 12 . . . 12 . | . 1 2 3 . 1 2 3 | . . 12 . . . 12 . | . 1 2 3 4 3 2 .',
      bass: 'B,4 A,4 | C4 ^C4 | D4 ^D4 | E4 _A,4 | _A,4 _B,4 | C4 _A,4 | _B,4 G,4 | F,4 z2 F,2',
      tune: 'fiddle',
    },
    // She has let them finish. Their last note is her C: she falls from it once more, they begin again, and she shuts the door.
    {
      loud: 'mf',
      chords: 'Ab | B7/A | Em/B B7 | Em B7',
      celesta: `c'4 _e4- | ^d6 ^f2 | ${home} | e4 B2 ^F2`,
      glasses: '_A4 _e4- | ^d8 | B4 A4 | G4 z4',
      clarinet: 'z4 _E2 _A2 | z8 | z8 | z8',
      lute: '[_E,_A,C]8 | z2 ^F, A, B,4 | z2 G, B, z A, ^F,2 | z G, B, E z2 A,2',
      bass: '_A,6 z2 | A,6 z2 | B,6 B,2 | E,4 B,4',
      tune: 'celesta',
    },
  ],
};

export default play(score);
