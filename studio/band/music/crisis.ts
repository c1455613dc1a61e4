import { play } from '../score/play';
import type { Score } from '../score/score';

// The way to the scaffold. A march with the first steps of home ("Thunderbird") in its feet; it stumbles, for terror does not come
// in even steps. The crowd has one chant, three against four, and no tune. Between them somebody hums home as it really goes.

const march =
  "A3 B c2 A2- | A c3 A2 c2 | d3 e f2 e2- | e3 ^f ^g2 e2 | a3 g f2 d2- | d f2 e d2 A2 | c2 d2 e2 f2 | ^g6 e2 | c3 d e2 c2- | c e3 c2 e2 | f3 g a2 f2- | f a3 ;b2 ^g2 | c'3 d' e'4 | d'2 b2 g2 e2 | f3 g a2 f2 | _b3 a ;f2 d2 | ^g3 f e2 B2 | c3 B A2 F2 | E2 B2 d2 ^G2 | A4 z4";
const proud = "c3 d e4 | g4 e4 | a4 g2 e2 | d3 e d2 B2 | c3 d e2 g2 | a4 b2 c'2 | ^g4 b4 | a6 z2";
const steps = '~ D . k D . k T . | D . . k T . k .';
const bow = '~ 0 . 0 0 . 0 0 . | 0 . 0 0 0 . 0 0';
const stamping = '~ D . . D . . k . | D . . D . . k k';

export const score: Score = {
  title: 'Crisis',
  key: 'Am',
  meter: '4/4',
  tempo: 126,
  room: 'cellar',
  bow: 4,
  form: [
    { loud: 'mf mp', chords: 'Am | Dm/F', bass: bow, viola: '~E 2 . 2 3 2 . 2 3', drum: steps },
    // Each time she is pushed, the tune stumbles a step higher. From its highest one she sees over their heads, as far as home.
    {
      loud: 'mp mf',
      chords:
        'Am/E | F | G7 | E/B | F/C | Bb | Am | E7/B | C/G | Am7 | Bbmaj7 | Dm E7 | C/G | G7/F | Dm | Gm7 | E7/B | Am/E | E7/G# | Am/C',
      cello: march,
      viola:
        'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z2 B,2 D2 B,2 | G,8 | z4 A2 G2 | F4 D4 | F4 ^G4 | G8 | z4 B2 d2 | d4 A4 | z4 _B2 G2 | ^G4 B4 | E6 D2 | z4 D2 B,2 | z2 E2 A2 c2',
      harmonium: '~G, 12',
      bass: bow,
      drum: steps,
      tune: 'cello',
    },
    // The crowd has seen her.
    {
      loud: 'mf f',
      chords: 'Em/G | F/A | Dm/F | G7',
      trumpet: 'e3 e3 g2 | f3 f3 e2 | d3 d3 f2 | d3 ;d3 B2',
      viola: '~E 2 . . 2 . . 3 .',
      bass: '~ 0 . . 0 . . 0 .',
      drum: stamping,
    },
    // For eight bars there is a kitchen. Home is reached, and lasts half a bar: they call her name.
    {
      loud: 'p mp',
      pace: 0.9,
      chords: 'C/G | C/E | F C/E | G | Am | F | G7 | C/E Em',
      viola: "c3 d e4 | g4 e4 | a4 g2 e2 | d3 e d2 B2 | c3 d e4 | a3 b c'4 | f4 d2 B2 | c4 z4",
      trumpet: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 .B2 B2',
      harmonium: '~C, 02 | 02 | 02 | 02 | 02 | 02 | 02 | 02 .',
      tune: 'viola',
      drum: '~ D k . . . . . . | D k . . . . . . | D k . . . . . . | D k . . . . . . | D k . . . . . . | D k . . . . . . | D k . . D k . . | D . k D . k D k',
    },
    // Her feet, alone; then over their voices, until there is no ground under them.
    {
      loud: 'mp f',
      chords: 'Am/C | F | F/C | Dm/F | Bb | E/B | F | Bb | Am | Am/E | E7 | F#m7b5',
      viola:
        "a3 b c'2 a2- | a c'3 a4 | f2 a2 c'2 a2- | a f3 ;d2 e2 | d2 f3 e d2 | e2 ^f2 ^g4 | a3 g f2 d2- | d f2 e ;d2 _B2 | c2 e2 a2 c'2- | c' b3 a4 | b3 a ^g2 b2 | a6 z2",
      tenor: 'z8 | z8 | z8 | z8 | D3 D3 F2 | E3 E3 B,2 | C3 C3 A,2 | D3 D3 F2 | E8 | C8 | B,4 D4 | C6 z2',
      bass: bow,
      drum: `~ . | . | . | . | ${Array(4).fill(steps.slice(2)).join(' | ')}`,
      tune: 'viola',
    },
    // Everything goes far away. One hears one's own blood, and the march at the pace of a breath.
    {
      loud: 'p',
      chords: 'Am/C | Am/E | Dm | F/A | G/B | Bb | G/B | G7/F',
      cello: 'A6 B2 | c8 | f6 e2 | c4 A2 c2 | d6 e2 | f6 d2 | d8 | g6 z2',
      viola: 'z8 | z8 | z8 | z2 c3 d e2 | z8 | z8 | z4 B2 d2 | f6 z2',
      harmonium: '~C, 02',
      drum: '~ D k . . . . . .',
      tune: 'cello',
    },
    // She lifts her head: home, as a march, in front of all of them. Where it should arrive, the scaffold stands, and its steps
    // turn downwards.
    {
      loud: 'mf',
      chords: 'C/E | C | F C/E | G | Am | F | E7 | Am/C | Bb | Am/C | Dm | E7/G#',
      trumpet: `${proud} | f2 z d f2 _b2 | a2 z e c'4 | a2 z f d2 f2 | e4 z4`,
      tenor: 'E3 E3 G2 | E3 E3 C2 | F4 E4 | D3 D3 B,2 | E3 E3 C2 | F3 F3 C2 | E4 D4 | C6 z2 | z8 | z8 | z8 | z8',
      viola:
        'G,8 | C4 E4 | C4 E4 | G,4 B,4 | A,4 C2 E2 | C4 F4 | B,4 D4 | C6 z2 | D3 C _B,4 | C3 B, A,4 | A,3 G, F,4 | ^G,4 z4',
      bass: bow,
      drum: steps,
      tune: 'trumpet',
    },
    // Home once more, in the dark key, as far as she gets.
    {
      loud: 'mp mf',
      pace: 0.9,
      chords: 'Am/C | Am | F/A | E/G# | F | Dm | E7 | E7',
      cello: 'A3 B c4 | e4 c4 | f3 e c4 | B4 ^G2 B2 | A3 B c4 | f4 d4 | d2 c2 B4 | z8',
      harmonium: '~C, 02 | 02 | 02 | 02 | 02 | 02 | 02 | 02 .',
      bass: '~ 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . 0 0 0 0 . .',
      drum: '~ . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | D k . . D k . . | D . k k D . . .',
    },
  ],
};

export default play(score);
