import { play } from '../score/play';
import type { Score, Section } from '../score/score';

// The streets of Feline: banter among people who have known each other too long. A walking tune with a raised eyebrow.

const walk = 'd3 e f2 e2 | d2 B2 G4 | A2 d2 c2 A2 | A6 z2 | d3 e f2 g2 | a2 f2 c4 | B2 d2 c2 A2 | d6 z2';
const talk = 'd3 e f e d c | d2 B A G4 | A2 d e c2 A2 | {B}A6 z2 | d3 e f2 g2 | a b a f c4 | B2 d e c B A2 | d6 z2';
const chords = 'Dm | G/B | Dm Am | Am/C | Dm | F | G Am | Dm';
const steps = '~ 0 . 3 . 0 . 3 . | 0 . 3 . 0 . 2 3';
const hand = '~ D . k . T . k k | D . k k T . k .';

const dream: Section = {
  loud: 'p',
  pace: 0.94,
  chords: 'F | C/E | Dm | Am | G | Dm/F | Em | Am',
  clarinet: 'c4 A2 c2 | G6 z2 | F2 A2 d4 | c2 B2 A4 | G4 B2 d2 | f4 e2 d2 | B3 c B2 G2 | A6 z2',
  lute: '~ 0 . 23 . 0 . 34 .',
};

export const score: Score = {
  title: 'Dark Times',
  key: 'Dm',
  meter: '4/4',
  tempo: 108,
  room: 'shop',
  lilt: [0, 0.03, 0, 0.03],
  form: [
    {
      loud: 'p mp',
      chords: 'Dm | Dm | Dm | Dm',
      bass: 'D2 z2 A,2 z2 | D2 F2 A,2 z2 | D2 z2 A,2 z2 | D2 C2 A,2 C2',
      drum: hand,
    },
    { loud: 'mp', chords, mandolin: walk, bass: steps, drum: hand },
    {
      loud: 'mf',
      chords,
      clarinet: walk,
      mandolin: '~ . 23 . 24 . 23 . 24 | . 23 . 24 . 3 2 3',
      bass: steps,
      drum: hand,
    },
    dream,
    {
      ...dream,
      loud: 'p mp',
      mandolin: "z8 | z4 e2 g2 | f6 z2 | z4 c'2 a2 | b4 z4 | z4 a2 f2 | g4 e4 | e4 z4",
      slowing: true,
    },
    {
      loud: 'mf',
      chords,
      mandolin: talk,
      clarinet: 'A6 G2 | G4 D4 | F4 E4 | E2 C2 E2 z2 | F6 G2 | A4 F4 | D4 E4 | F6 z2',
      bass: steps,
      drum: hand,
    },
    {
      loud: 'mp p',
      chords: 'G/B | Dm/A | Em Am | Dm',
      clarinet: 'd2 B2 G4 | A2 d2 F4 | G2 B2 c2 A2 | d6 z2',
      mandolin: 'z4 z b g2 | z4 z f d2 | z8 | .d2 .A2 .D2 z2',
      bass: steps,
    },
  ],
};

export default play(score);
