import { bars, higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Lady Rivera receives underground, and there is dancing: a gavotte with perfect manners and cold hands. In its second bar the tune
// falls from F to G sharp, a whole seventh, and steps on as if nothing had happened. Near the end it comes to the same two notes again,
// and behind them a door stands open: for a moment they are warm, in D flat. She shuts it with a smile and dances home.

const greeting = 'c3 B A2 c2 | f4 ^G2 B2';
const dance = `${greeting} | A2 A B c2 d2 | e6 z2 | d3 c B2 d2 | g4 B2 d2 | c2 e2 d3 B | c4 G2 d B`;
const climb = 'e2 c2 e f g2 | a5 g f2';
const home = `${greeting} | A2 c2 B3 ^G | A6 z2`;

const musette = 'e2 a2 ^g3 ^f | e4 ^c4 | d e ^f2 e2 B2 | ^c6 z2';

const plucked = '. 2 . . . 1 . . | . 1 . . . 3 . . | . 2 . . . 1 . . | . 1 2 3 . 3 2 .';

export const score: Score = {
  title: 'Ice Demon',
  key: 'Am',
  meter: '4/4',
  tempo: 104,
  room: 'hall',
  bow: 8,
  form: [
    // The lute is well brought up: it only speaks where she doesn't, except at the door. When she falls, a glass rings.
    {
      loud: 'mf',
      chords:
        'Am | Dm E7/B | Am/C | Am Am/G | G7/F | C/E G7/D | C G7 | C . . G/B | Am C/G | F G7 | Am Dm7 | E7 . . E7/D | Am/C | Db . . E7/D | Am/E E7 | Am . . A',
      celesta: higher(`${dance} | ${climb} | e d c2 f3 d | B6 E2 | ${home}`),
      glasses: `z8 | z4 ^g4 | ${'z8 | '.repeat(6)}A4 c4- | c4 B4 | A8 | ^G8 | A4 E4 | [F_A]6 E2 | E8 | C6 z2`,
      lute: 'z2 E3 C2 E | z2 F D2 D2 B, | z C4 E2 A | z A, C E A2 G E | z2 D3 B,2 D | z2 C E2 D2 B, | z3 E2 D B,2 | z2 E C2 D3 | z E2 C5 | z2 C F D3 B, | z3 C2 D A2 | z E2 D B,3 D | z2 A3 E3 | [_A,_DF]6 ^G,2 | z C2 E2 D B,2 | z A, C E A E ^C2',
      bass: 'A,4 z2 C2 | D4 B,4 | C4 z2 E2 | A4 G4 | F4 G2 F2 | E4 D2 B,2 | C4 G,4 | C4 z2 B,2 | A,4 G,4 | F,4 G,4 | A,4 D,4 | E,4 z2 D2 | C4 E2 C2 | _D4 z2 D2 | E4 E,4 | A,4 z4',
      tune: 'celesta',
    },
    // In the next room they play a musette over one low A. It is a friendly tune, but it has learnt her fall.
    {
      loud: 'mp mf',
      chords: 'A E7/A | A | D/A E7/A | A | A E7/A | E7/A | Dm/A E7/A | A',
      clarinet: `${musette} | e2 a2 b3 a | ^g4 e4 | f4 ^G2 B2 | A6 z2`,
      harmonium: `${'A,8- | A,8 | '.repeat(3)}A,8- | A,8 & E8- | E8 | D8 | E8- | E8- | E8 | D8 | ^C8`,
      harp: 'z2 ^C E z2 D2 | z2 ^C E z2 A,2 | z2 D ^F z2 D2 | z A, ^C E A E ^C2 | z2 ^C E z2 D2 | z2 B, D z2 E2 | z2 D F z2 E2 | z A, ^C E ^C E ^c2',
      bass: '~ 0 . . . . . . .',
      tune: 'clarinet',
    },
    // The oboe takes it up, the clarinet comes in a bar later, and it grows cold. At the end the low A gives way by half a step.
    {
      loud: 'mf',
      chords: 'A E7/A | A F#m7/A | D/A E7/A | F#m/A | Am | F/A Dm/A | Am | E7/G#',
      oboe: `${musette} | e2 a2 c'3 b | a4 f4 | e d c2 A2 c2 | B6 z2`,
      clarinet: 'z8 | E2 A2 ^G ^F3 | ^F2 A2 B2 ^G2 | A2 B A ^F4 | A4 e3 d | c4 d4 | c2 A2 E4 | ^G6 z2',
      harmonium: `${'A,8- | A,8 | '.repeat(3)}A,8 | ^G,8 & E8- | E8 | D8 | ^C8 | C8 | F8 | C4 E4- | E8`,
      harp: 'z ^C E A z B, E ^G | z A, ^C E z A, ^C ^F | z A, D ^F z B, D E | z A, ^C ^F z ^F ^C2 | z C E A z C E A | z C F A z D F A | z C E A z C E2 | z ^G, B, E ^G2 B2',
      bass: '~ 0 . . . 0 . . .',
      tune: 'oboe',
    },
    // A guest has learnt her steps, on a bass that goes downstairs. Where the door opens, the guest walks through.
    {
      loud: 'mf',
      chords: 'Am Am/G | Dm/F E7 | Am/C | Am Am7 | Am | Db . . Ab7/Eb | Db/F Ab7 | Db',
      harp: `${greeting} | A2 E2 A B c d | e6 z2 | c3 B A2 c2 | f4 _A2 c2 | _d2 f2 _e3 c | _d6 z2`,
      viola: 'z8 | z8 | z8 | E2 A2 G3 F | C4 E4 | F6 _G2 | _A4 _G4 | F2 _A2 _B3 _A',
      lute: '~G, . . 23 . . . 2 . | . . 23 . . . 2 . | . . 1 . . . 2 . | . . 2 3 . . 3 2 | . . 23 . . . 2 . | 123 . . . . . 1 . | . . 23 . . . 2 . | . . 2 3 . . 3 2',
      cello: 'A4 G4 | F4 E4 | C4 E4 | A,4 E4 | A,4 C4 | _D6 _E2 | F4 _A,4 | _D8',
      tune: 'harp',
    },
    // Behind it is a warm room with nobody in it. The glasses begin the dance there, and the floor sinks under them step by step, until
    // they fall from F to G sharp, and it is cold.
    {
      loud: 'f mf',
      chords: 'Db | Ab/C | Abm/B | Gb/Bb | Gbm/A | E/G# Em/G | Dm/F | E7',
      glasses:
        'f3 _e _d2 f2- | f2 _e4 c2 | _e3 _d B2 _a2- | _a2 _g4 _d2 | _d3 B A2 _g2- | _g2 e4 B2 | A2 d2 f4 | ^G6 B2',
      harp: 'z _A, _D F _A F _D2 | z _A, C _E _A2 _E2 | z _A, B, _E _A _E B,2 | z _G, _B, _D _G _B _G2 | z A, _D _G _D A, _D2 | z B, E ^G z B, E2 | z A, F D A F D2 | z ^G, B, D E D B,2',
      cello: '_D8 | C8 | B,8 | _B,8 | A,8 | ^G,4 G,4 | F,8 | E,8',
      tune: 'glasses',
    },
    // She comes to fetch the guest back, and the musette dances under her. Where the tune always turned back it climbs on, up to its F,
    // and holds it: the door stands wide open, and the clarinet dances her first steps through it. Then the A flat is a G sharp again.
    {
      loud: 'mf f',
      chords:
        'Am Am7 | Dm/A E7/A | Dm7/A Am | Am Em/G | G7/F | C/E G7/D | C G7 | C . . G/B | Am C/G | F G7 | C/E G/D | F D7/F# | G G#dim7 | Dm/A | Db | E7',
      fiddle: `${bars(dance, 0, 5)} | g2 f d B2 d2 | c e g2 f2 d2 | c4 e2 d B | ${climb} | g2 e2 g a b2 | c'5 b a2 | b2 g2 b c' d'2 | f'8- | f'4 _a4- | ^g4 b4`,
      clarinet: `${'z8 | '.repeat(11)}f4 d4 | d4 f4 | f3 e d2 f2 | f3 _e _d2 f2 | e3 d B2 ^G2`,
      glasses: `${'z8 | '.repeat(14)}z4 _a4- | ^g8`,
      bassoon:
        'E2 A2 G3 F | F4 D4 | D E F2 E4 | E2 A2 B3 A | B3 A G4 | E4 F4 | E4 D4 | E2 D E G4 | c4 E4 | F2 A2 B2 d2 | c4 B4 | A4 d4 | d4 B4 | d8 | _d8 | B4 d4',
      lute: `~B, ${plucked} | ${plucked} | ${'. 2 . 3 . 1 . 2 | '.repeat(5)}. 12 . . . 12 . . | . 12 . . . 12 . . | . 12 . . . 2 . .`,
      bass: 'A,4 z2 A,2 | A,4 z4 | A,4 z2 A,2 | A,4 G,4 | F,4 z2 F,2 | E,4 D,2 G,2 | C4 G,4 | C4 z2 B,2 | A,4 G,4 | F,4 G,4 | E4 D4 | F4 ^F4 | G4 ^G4 | A4 A,4 | _D4 F2 _D2 | E4 E,4',
      tune: 'fiddle',
    },
    // She dances home, and the fiddle has the musette. At the door she plays the guest's C for her B: she has taken notes.
    {
      loud: 'mf',
      chords: 'Am/C | Db . . Ab/Eb | Dm7 E7 | Am E',
      celesta: higher('c3 B A2 c2 | f4 _A2 c2 | d2 c2 B3 ^G | A4 ^G2 B2'),
      fiddle: 'e2 a2 g3 f | f4 _d2 _e2 | f2 a2 e4 | e6 z2',
      glasses: 'z8 | z4 _a4 | z8 | z8',
      bassoon: 'A8 | ^G8 | A4 d4 | c4 B4',
      lute: '~B, . 2 . . . 1 . . | 123 . . . . . 1 . | . 2 . . . 1 . . | . 1 2 3 . 2 . .',
      bass: 'C4 E2 C2 | _D4 z2 _E2 | D4 E4 | A,4 E,4',
      tune: 'celesta',
    },
  ],
};

export default play(score);
