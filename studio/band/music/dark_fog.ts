import { onTheRimToo } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// A girl sings so as not to be alone in the fog. Her song sinks to D sharp and waits there, and something answers with the falling third
// by which children call each other. Only at the very end of the song does the D sharp go home.
//
// Two big men have picked up the beginning, and always stop where she waited. She has another song, much too quick for boots. It fits
// over theirs.

const begin = 'E2 E B3 | c2 B A2 B | G3 E3 | ^D6';
const again = 'E2 E e3- | e d c B2 c | A3 ^F3 | G3 ^F G A';
const call = 'B2 d ^f3 | g4 e2 | g3 _e3';
const home = 'c2 B A2 B | G3 ^D3 | E6';

const skip = 'B d B e2 d | e2 d c2 A | c e c g2 e | ^f2 e ^f3';
const hop = 'B e B g2 ^f | g2 e d3 | ^f2 e d2 c | B3 z3';

const rest = (count: number) => 'z6 | '.repeat(count);

export const score: Score = {
  title: 'Dark Fog',
  key: 'Em',
  meter: '6/8',
  tempo: 64,
  room: 'field',
  form: [
    // She begins at once. There is no ground under her, until she calls.
    {
      loud: 'p mp',
      pace: 0.92,
      chords: 'Em | Am | C | B7 | Em/G | G/B | D7/C | G/B D7/C | Bm/D | C | Cm | Ab/C | G/B | Am | Em/B B7 | Em',
      clarinet: `${begin} | ${again} | ${call}- | _e6- | _e2 d B3 | ${home}`,
      viola: `${rest(3)}A2 ^F4 | z3 G3- | G6 | ^F3 D3 | D3 z3 | z6 | G6- | G6 | c2 _A4 | G6 | ${rest(2)}z6`,
      bass: `${rest(8)}D6 | C6 | C6 | C6 | B,6 | A,6 | B,6 | E,6`,
      harp: '~B, . 1 3 . 2 3 | . 2 . . 3 . | . 1 . . 3 4 | . . 1 . 5 3 | . 1 3 . 3 4 | 2 . . . 3 . | . 2 3 . 2 . | . 1 2 . . . | . 1 2 . 3 4 | . 1 2 3 . . | . . . . 2 1 | . . . 2 3 4 | . . 1 2 . 3 | . 2 . . 3 . | . 2 3 . 1 3 | . . 1 2 . 3',
      tune: 'clarinet',
    },
    // One man, then two. They try it from higher up, and are stuck all the same. She prompts them, and ends where they did.
    {
      loud: 'mf',
      pace: 0.95,
      chords: 'Am/E | Dm/A | F | E7 | Am/C | D/F# | B7 | .',
      bassoon: 'A2 A e3 | f2 e d2 e | c3 A3 | ^G6 | e2 e a3 | a2 g ^f2 e | ^d6- | ^d3 z3',
      horn: `${rest(4)}C2 C E3 | ^F2 E D2 C | ^F,6- | ^F,3 z3`,
      clarinet: `${rest(3)}z3 d c B | ${rest(3)}z3 ^f e ^d`,
      bass: 'E,6 | A,6 | F,6 | E,6 | C6 | ^F,6 | B,6 | z6',
      harp: '~E . . . . 12 . | . . . . . . | . 12 . . 12 . | . 12 . . . . | . . . . 23 . | . . . . . . | . 12 . . 3 . | . 1 2 3 . .',
      tune: 'bassoon',
    },
    // You can't catch me. She runs without touching the ground.
    {
      loud: 'mp',
      chords: 'Em | C/E | Am/E | D/F# | Em/G | C G/B | D7/A D7 | Em',
      recorder: `${skip} | ${hop}`,
      harp: '~D . . 12 . . 3 | . . 12 . . . | . . 12 . . 3 | . . . . 1 2 | . . 12 . . 3 | . . 1 . 2 3 | . . 1 . . . | . . 1 2 3 2',
      tune: 'recorder',
    },
    // Boots. They try that too, and find another note to be stuck on.
    {
      loud: 'mf f',
      chords: 'Em/G | Am | C/E | B7',
      bassoon: 'B2 d e3 | e2 d c2 A | c2 e g3 | ^f6',
      horn: 'z2 .B, z2 .B, | z2 .C z2 .C | z2 .C z2 .G, | ^D6',
      bass: 'G,3 E,3 | A,3 E,3 | E,3 G,3 | B,6',
      drum: onTheRimToo('~ D . . D . . | D . . D . . | D . . D . . | D . . . . .'),
      harp: '~G . . . . . . | . . . . . . | . . . . . . | . . . 2 3 4',
      tune: 'bassoon',
    },
    // White. They are gone. Two drops fall, and two more.
    {
      loud: 'mf',
      pace: 0.94,
      chords: 'Eb | . | Ab/Eb | .',
      harp: '~D 1 . 3 4 . 2 | 1 . 3 . . . | 1 . 3 4 . 2 | 1 . 3 . . .',
      celesta: '~g . . . . . . | . . . 2 . 1 | . . . . . . | . . . 2 . 1',
      bass: '~ 0 | . | 0 | .',
    },
    // She calls, and something answers, an octave lower. It knows her song; but where she sank to D sharp, it is at home, on E flat.
    // She holds that note through all its chords, until it is a D sharp after all, and there they meet.
    {
      loud: 'p mp',
      pace: 0.94,
      chords: 'Eb | . | Cm7 | . | Eb/G | Ab | Eb/Bb | Cm7 | Ab | G#m | B7/F# | B7',
      recorder: `g2 _e4 | z6 | _b2 g4 | ${rest(8)}z6`,
      viola: 'z6 | G2 _E4 | z6 | G2 _B4 | _E2 _E _B3- | _B c _B _A2 _B | G3 _E3- | _E4 G2 | c4 _e2 | B6 | A3 ^F3 | ^D6',
      clarinet: `${rest(3)}_E6- | _E6- | _E6- | _E6 | _E6- | _E6- | ^D6- | ^D6- | ^D6`,
      bass: '_E,6 | _B,6 | C6 | C3 _B,3 | G,6 | _A,6 | _B,6 | C6 | _A,6 | ^G,6 | ^F,6 | B,6',
      harp: '~B, . . . 1 2 3 | . . . 4 3 2 | . . . 2 3 4 | . . . 3 . 2 | . . . . 2 3 | . . 1 . . . | . . 2 . 3 4 | . 1 . 3 . . | . 1 2 3 . . | . . . . . . | . 1 3 . . . | . 1 3 . 5 .',
      tune: 'viola',
    },
    // They have found her, and sing what they know. She skips on top of it, and this time they get past the D sharp.
    {
      loud: 'mf',
      chords: 'Em/G | Am | C/E | B7 | Em/G | G/B | D7/A | G D7/C',
      recorder: `B d B {^f}e2 d | e2 d c2 A | c e c {a}g2 e | ^f2 e ^f3 | ${hop}`,
      bassoon: `${begin} | ${again}`,
      horn: `${begin} | ${rest(3)}z6`,
      clarinet: `${rest(4)}${again}`,
      bass: 'G,3 E,3 | A,3 C3 | E,3 G,3 | B,6 | G,3 E,3 | B,3 G,3 | A,3 D3 | G,3 C3',
      drum: onTheRimToo(`~ ${'D . . D . . | '.repeat(3)}D . . . . .${' | D . . D . .'.repeat(4)}`),
      harp: '~G . . . 1 . . | . . . . . . | . . . 1 . . | . . . 2 3 . | . . . . 1 2 | . . . . 1 . | . . . . 1 2 | . . 2 . . .',
      tune: 'recorder',
    },
    // So they hear how it goes on. She calls again, higher, and stays up there while they climb after her. Then all of them
    // listen, and only the harp goes on.
    {
      loud: 'mf ff',
      slowing: true,
      chords: 'Bm/D | C | Cm | G/B | D/F# B7/D# | Em | Am/C | B7',
      clarinet: `${call} | d4 z2 | d2 ^f a3 | b6- | b3 a2 ^f | ^d5 z`,
      bassoon: 'd6 | e2 d c3 | _e3 c3 | G2 A B3 | d3 ^f3 | e2 ^f g3 | e3 c3 | A5 z',
      horn: 'z6 | G6- | G6 | z6 | A6 | z6 | A6 | ^F5 z',
      bass: 'D6 | C3 G,3 | C6 | B,3 D3 | ^F,3 ^D,3 | E,3 B,3 | C3 A,3 | B,5 z',
      drum: `~ ${'D . . k . . | '.repeat(5)}D . . . . . | D . . k . . | D . . . . .`,
      harp: '~B, . 1 2 . 3 4 | . 1 2 3 . . | . . . . 2 1 | . 1 . 2 3 4 | . . 2 . . 2 | . . . . . . | . . 2 3 . . | . . 3 . . .',
      tune: 'clarinet',
    },
    { loud: 'mp', chords: 'B7', harp: '~B, . 1 3 . 5 .' },
    // The D sharp goes home; but home has moved.
    {
      loud: 'f mf',
      slowing: true,
      chords: 'Em | Am | Em/B B7 | C D7',
      clarinet: 'g2 ^f e2 B | {d}c2 B A2 B | G2 ^F/E/ ^D3 | E3 z3',
      bassoon: 'B3 G3 | e3 c3 | B3 A3 | G3 ^F3',
      horn: 'E6- | E6 | z6 | z6',
      viola: `${rest(3)}z3 ^F G A`,
      bass: 'E,6 | A,6 | B,6 | C3 D3',
      drum: '~ D . . k . . | D . . k . . | D . . . . . | .',
      harp: '~B, . 1 3 . . . | . 2 . . 2 . | . 2 3 . 3 . | . 1 2 . . .',
      tune: 'clarinet',
    },
    // There is a path under her feet. What answered her walks beside her and sings, the half step goes up, and she joins in.
    {
      loud: 'mp',
      pace: 0.97,
      chords: 'G | B7/F# | Em | C | Am | G/B | D7 | G',
      viola: 'B2 d4 | ^d6 | e2 g4- | g2 ^f e3 | c2 e4 | d4 B2 | c3 A2 ^F | G6',
      clarinet: `${rest(4)}E2 G4 | G4 D2 | ^F3 D3 | d2 B4`,
      bass: 'G,6 | ^F,6 | E,6 | C6 | A,6 | B,6 | D6 | G,6',
      harp: '~B, . . 1 2 . 3 | . 1 2 3 4 . | . . 1 2 . 3 | . . . 1 2 3 | . . 1 2 . 3 | . 1 2 3 . . | . . 3 . 4 . | . 1 2 3 4 3',
      tune: 'viola',
    },
    // She sings the beginning once more, down to the D sharp; and this time it goes home, while somebody behind them is calling still.
    {
      loud: 'p',
      pace: 0.94,
      chords: 'Em | Am | C | B7',
      clarinet: begin,
      bass: 'E,6 | A,6 | C6 | B,6',
      harp: '~B, . . 1 . 3 . | . . 1 . 3 . | . 1 2 . 2 3 | . 1 3 . 3 .',
      tune: 'clarinet',
    },
    {
      loud: 'p',
      pace: 0.92,
      chords: 'Em | .',
      clarinet: 'E6- | E3 z3',
      horn: 'z6 | G2 E4',
      bass: 'E,6 | z6',
      harp: '~B, . 1 2 3 . 4 | . . . . . .',
      tune: 'clarinet',
    },
  ],
};

export default play(score);
