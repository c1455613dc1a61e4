import { play } from '../score/play';
import type { Score } from '../score/score';

// The way to the scaffold. A march with the first steps of home ("Thunderbird") in its feet; it stumbles, for terror does not come
// in even steps. The crowd has one chant, three against four, and no tune. Between them somebody hums home as it really goes.

const march = 'A3 B c2 A2- | A c3 A4 | d3 e f2 e2- | e3 ^f ^g4 | a3 g f2 d2- | d f2 e d4';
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
  form: [
    { loud: 'mf mp', chords: 'Am | E', bass: bow, viola: '~E 2 . 2 3 2 . 2 3', drum: steps },
    // It begins again before it has ended; somebody pushes.
    {
      loud: 'mp mf',
      chords: 'Am | F | Dm/F | E | F | Dm | E7 | F | Dm | Bb | E7 | Am',
      cello: `${march} | B2 c2 d2 f2 | ;A3 B c2 A2- | A d3 f4 | _b3 a f2 d2 | ^g3 f e2 B2 | A4 z4`,
      trumpet: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z6 B2',
      bass: bow,
      drum: steps,
      tune: 'cello',
    },
    // The crowd has seen her.
    {
      loud: 'mf f',
      chords: 'Em | F/A | Dm/F | G7',
      trumpet: 'e3 e3 g2 | f3 f3 e2 | d3 d3 f2 | d4 z4',
      viola: '~E 2 . . 2 . . 3 .',
      bass: '~ 0 . . 0 . . 0 .',
      drum: stamping,
    },
    // For eight bars there is a kitchen. Home is reached, and lasts half a bar: they call her name.
    {
      loud: 'p mp',
      pace: 0.9,
      chords: 'C | C/E | F C/E | G | Am | F | G7 | C Em',
      viola: "c3 d e4 | g4 e4 | a4 g2 e2 | d6 z2 | c3 d e4 | a3 b c'4 | f4 d2 B2 | c4 z4",
      trumpet: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 .B2 B2',
      harmonium: '~C, 02 | 02 | 02 | 02 | 02 | 02 | 02 | 02 .',
      tune: 'viola',
      drum: '~ D k . . . . . . | D k . . . . . . | D k . . . . . . | D k . . . . . . | D k . . . . . . | D k . . . . . . | D k . . D k . . | D . k D . k D k',
    },
    // More of them come, and they no longer shout together.
    {
      loud: 'mf',
      chords: 'Am | Dm | Gm/Bb | Bb',
      trumpet: 'a3 a3 g2 | z2 f3 a3 | z2 _b3 _b3 | _b4 f4',
      tenor: 'C3 C3 E2 | D3 D3 F2 | D3 D3 G2 | F8',
      viola: '~E 2 . . 2 . . 3 .',
      bass: '~ 0 . . 0 . . 0 .',
      drum: stamping,
    },
    // Her feet, alone; then over their voices, until there is no ground under them.
    {
      loud: 'mp f',
      chords: 'Am/C | F/A | F/C | Dm/F | Bb | E/B | F/A | Bb | Am/C | Am/C | E7 | F#m7b5',
      viola:
        "a3 b c'2 a2- | a c'3 a4 | f2 a2 c'2 a2- | a f3 d4 | d2 f3 e d2 | e2 ^f2 ^g4 | a3 g f2 d2- | d f2 e d4 | c2 e2 a2 c'2- | c' b3 a4 | b3 a ^g2 b2 | a6 z2",
      tenor: 'z8 | z8 | z8 | z8 | D3 D3 F2 | E3 E3 B,2 | C3 C3 A,2 | D3 D3 F2 | E8 | C8 | B,4 D4 | C6 z2',
      bass: bow,
      drum: `~ . | . | . | . | ${Array(4).fill(steps.slice(2)).join(' | ')}`,
      tune: 'viola',
    },
    // Everything goes far away. One hears one's own blood, and the march at the pace of a breath.
    {
      loud: 'p',
      chords: 'Am | Am/E | F | F/A | Dm | Bb | G/B | G7',
      cello: 'A6 B2 | c8 | f6 e2 | c6 z2 | d6 e2 | f6 d2 | d8 | g6 z2',
      viola: 'z8 | z8 | z8 | z2 c3 d e2 | z8 | z8 | z4 B2 d2 | f6 z2',
      harmonium: '~C, 02',
      drum: '~ D k . . . . . .',
      tune: 'cello',
    },
    // She lifts her head: home, as a march, in front of all of them. Where it should arrive, the scaffold stands.
    {
      loud: 'mf f',
      chords: 'C | C/E | F C/E | G | Am | F | E7 | Am',
      trumpet: proud,
      tenor: 'E3 E3 G2 | E3 E3 C2 | F4 E4 | D3 D3 B,2 | E3 E3 C2 | F3 F3 C2 | E4 D4 | C6 z2',
      viola: 'G,8 | C4 E4 | C4 G,4 | G,4 B,4 | A,4 C2 E2 | C4 F4 | B,4 D4 | C6 z2',
      bass: bow,
      drum: steps,
      tune: 'trumpet',
    },
    // The steps of home, turned downwards.
    {
      loud: 'f mf',
      chords: 'Bb | Am/C | Dm | E7',
      trumpet: "f2 z d f2 _b2 | a2 z e c'4 | a2 z f d2 f2 | e4 z4",
      viola: 'D3 C _B,4 | C3 B, A,4 | A,3 G, F,4 | ^G,4 z4',
      bass: '~ 0 . 0 0 . 0 0 .',
      drum: '~ D . k D . k D . | D . k D . k D . | D . k D . k D k | D . . . . . . .',
    },
    // Home once more, in the dark key, as far as she gets.
    {
      loud: 'mp mf',
      pace: 0.9,
      chords: 'Am | Am/C | F/A | E/G# | Am | Dm/F | E7 | E7',
      cello: 'A3 B c4 | e4 c4 | f3 e c4 | B8 | A3 B c4 | f4 d4 | d2 c2 B4 | z8',
      harmonium: '~C, 02 | 02 | 02 | 02 | 02 | 02 | 02 | 02 .',
      bass: '~ 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . . . . . | 0 . 0 0 0 0 . .',
      drum: '~ . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | D k . . D k . . | D . k k D . . .',
    },
  ],
};

export default play(score);
