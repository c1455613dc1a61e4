import { play } from '../score/play';
import type { Score } from '../score/score';

// Others dance; Bright brews alone. She has the celesta and the harp, and a tune that falls in thirds like frost on a pane and
// trips over its own bar. They have a flute, a mandolin and a floor to stamp on. Their home key lies beside hers: her notes fit
// under theirs without a change, and once both are heard together. The cadence that takes them home leaves her where she was.

const frost =
  "e4 c2 | f4 d2 | e2 d2 B2 | c5 A | a4 g2- | g2 e4 | f2 g2 a2 | b3 a ^g2 | c'5 a | b2 a f3 | d3 e f2 | e4 g2";
const dance = ".g2 .g2 g2 | c'3 b a2 | b2 a g3 | e3 z .g2";
const draught = '.f2 .f2 f2 | f3 g _a2 | f2 e2 d2';
const waltz = '0 . 23 . 2 . | 0 . 3 . 23 .';
const trips = '0 . . . 23 . | . . 23 . . .';

export const score: Score = {
  title: 'Frost Waltz',
  key: 'Am',
  meter: '3/4',
  tempo: 132,
  room: 'hall',
  lilt: [0, -0.14, 0.03],
  bow: 6,
  form: [
    { loud: 'mf', chords: 'Am | Am', harp: '~B, 0 . 12 . 1 . | 0 . 1 . 1 .', celesta: 'z6 | z2 d2 ^d2' },
    {
      loud: 'mp mf',
      chords: 'Am | Dm | E7/G# | Am | F | C/E | Dm | E7/G# | Am | Dm | G7 | C',
      celesta: frost,
      harp: `~G, ${waltz} | ${waltz} | 0 . . . 34 . | . . 34 . . . | 0 . 34 . . . | 0 . 2 3 4 . | 0 . 34 . 3 . | 0 . 4 . 34 . | ${waltz}`,
    },
    // The tune climbs the pane, and the harp leaves its dance and sings along below.
    {
      loud: 'mp mf',
      chords: 'F/A | Em/G | F | Am/C | G/B | Am | E7 | . | F | Dm | E7 | Am',
      celesta:
        "c'4 b2- | b2 g4 | a2 b2 c'2 | e'4 d'2- | d' b5 | c'2 b a3 | ^g6- | ^g2 a2 b2 | c'3 a g2- | g2 f4 | d3 c B2 | A4 z2",
      harp: 'z4 d2 | z2 B2 d2 | c2 d2 e2 | z2 A2 B2 | z2 d4 | e4 c2 | B2 d2 e2 | d6 | z2 c2 B2 | A4 F2 | z2 ^G2 E2 | z2 E2 C2 & A,,6 | G,6 | F,6 | C,6 | B,,6 | A,,6 | E,6- | E,6 | F,,6 | D,6 | E,6 | A,,6',
      flute: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z4 .g2',
      tune: 'celesta',
    },
    // The window: warm light and a crowd. Her breath settles on the glass for one bar; they don't notice, and come home.
    {
      loud: 'ff mf',
      chords: 'C | F/A | G | C | F | G/B | Am | C/E | F/A | Fm/Ab | G7 | C',
      flute: `${dance} | .a2 a b c'2 | d'4 b2 | c'3 b a2 | g6 | ${draught} | c4 z2`,
      cello: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z4 E2',
      mandolin: '~ 2 . 34 . 34 . | 2 . 34 . . .',
      bass: '~ 0 .',
      drum: '~ . . k . k . | . . k . . .',
      tune: 'flute',
    },
    // The cello has kept only the climb, and in it the stumble is a sigh. For a while it is warm on her side of the glass, too.
    {
      loud: 'p mp',
      pace: 0.88,
      slowing: true,
      chords: 'A | E | D | F#m/A | E/B | A/C# | Bm/D | E7 | A | Dm/A | Am | .',
      cello:
        "a4 ^g2- | ^g2 e4 | ^f2 ^g2 a2 | ^c'4 b2- | b2 ^g4 | a3 ^g ^f2 | d2 e2 ^f2 | ^g5 b | a6 | f6 | e6- | e4 z2",
      harp: '~G, 0 . . . 23 . | 0 . . . . .',
      tune: 'cello',
    },
    // Breath on the pane, and nobody dances. Where it clears, a drop runs down.
    {
      loud: 'mp',
      pace: 0.8,
      chords: 'Dm | . | E7sus4 | E',
      glasses: 'A6- | A4 z2 | A6 | ^G4 z2 & d6- | d4 z2 | d6 | B4 z2',
      harp: '~E 0 . . . . . | . . . . 3 . | 0 . . . . . | 0 . . . . .',
      celesta: 'z6 | z6 | z6 | z2 d2 ^d2',
      tune: 'celesta',
    },
    // The old step, and the floor gives way under it. She begins; the flute has heard it through the glass and goes on.
    {
      loud: 'mp mf',
      chords: 'Am | Bb/D | E7/G# | Am',
      celesta: 'e4 c2 | f4 d2 | e2 d2 B2 | c4 e2',
      cello: 'A6 | _B6 | ^G6 | A6',
      harp: '~G, 0 . . . 23 . | 0 . 13 . . . | 0 . . . 23 . | 0 . 23 . . .',
      tune: 'celesta',
    },
    {
      loud: 'mf f',
      slowing: true,
      chords: 'F | C/E | Dm | G7',
      flute: 'a4 g2- | g2 e4 | f2 g2 a2 | b4 a2',
      cello: 'c6- | c2 G4 | A4 F2 | D4 G2',
      harp: `~G, ${trips}`,
      drum: '~ . . . . . . | . . . . . . | . . k . . . | . . k . k .',
      tune: 'flute',
    },
    // Inside and outside are one dance, and theirs trips where hers does. Then it goes home without her.
    {
      loud: 'ff mf',
      chords: 'C | F/A | G | C | F | G | Am | C | F/A | Fm/Ab | G7 | Am',
      flute: `${dance} | a4 c'2- | c'2 b4 | d'2 c' e'3- | e'4 z2 | ${draught} | c6`,
      celesta: 'e4 e2 | f4 d2 | g2 d2 B2 | c4 z2 | a4 g2- | g2 d4 | c2 e2 a2 | g4 z2 | z6 | z6 | z6 | z4 e2',
      cello: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | A4 F2 | _A6 | G4 F2 | E6',
      mandolin: '~ 1 . 23 . 23 . | 1 . 23 . . .',
      bass: '~ 0 .',
      drum: '~ . . k . k . | . . k . . . | . . k . k . | . . k . . . | . . . . k . | . . k . . . | . . k . k . | . . k . . . | . . k . k . | . . . . . . | . . k . . . | . . . . . .',
      tune: 'flute',
    },
    // And the kettle. She has kept a bar of theirs, and counts the drops.
    {
      loud: 'mp p',
      chords: 'F | Dm | E7 | Am | F | C/E | Dm | E7/G#',
      celesta: "c'3 b a2- | a2 f4 | d3 c B2 | A4 e2 | z2 a2 f2 | z2 g2 e2 | z2 f2 d2 | e2 z4",
      cello: 'z6 | z6 | z6 | z4 A2 | c6- | c6 | A6 | ^G3 z3',
      harp: `~G, ${trips} | 0 . 23 . . . | 0 . 2 . . . | 0 . . . 2 . | 0 . . . . . | 0 . . . 2 . | .`,
      tune: 'celesta',
    },
  ],
};

export default play(score);
