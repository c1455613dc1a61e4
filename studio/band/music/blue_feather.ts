import { play } from '../score/play';
import type { Score } from '../score/score';

// He is there in the flesh, and he can dance. The bow of "Vanishing" (a long note and a turn) over a habanera: charm with a
// hand already on the door. The tune is his, the cello's, on his heels; the flute is whom he
// asks. He arrives wherever he likes, she only once, and then he bows to nobody.

const steps = 'a4 f e .f2 | d2 b3 a .g2 | a3 g .e2 .^c2 | d4 d2/3 e2/3 f2/3 .g2';
const charm = `${steps} | a2 b2 d'4 | c'4 a g .a2 | b a g2 e2 ^c2 | d4 d e f g`;
// And he has more to say: the bow again, each time to somebody taller.
const more =
  "b4 g ^f .g2 | d'4 b a .b2 | c'4 a3 f | g2 a b e'4- | e'2 d' ^c' d'2 a2 | b2 a2 .g2 .e2 | f2 g a e2 ^c2 | d6 z2";
const flourish =
  "{b}a4 f e f g | d2 {c'}b3 a g b | {b}a3 g .e2 .^c2 | d4 d2/3 f2/3 a2/3 .d'2 | d'2 c' _b .g2 ._b2 | c'4 a g a b | e'3 d' .b2 .g2 | a4 .e2 .^c2";
// What she would like, as far as she gets at first.
const wish = "z2 {d'}c'3 b a2 | g2 a2 c'2 g2 | a4 g f a2 | d'4 c' b z2 | b2 c'2 d'4";
// His steps without the heels, and where he bows she turns upwards.
const hers = `${steps.replaceAll('.', '').replace('d4 d2/3', 'd3 z d2/3')} | a2 b2 d'4 | c'4 a b c'2 | e'3 d' ^c'2 e'2 | d'6 z2`;
const dance = '0 . . 2 3 . 2 . | 0 . . 2 3 . . . | 0 . . 2 3 . 2 . | 0 . . 2 0 . 2 .';
const habanera = `~ ${dance}`;
const walking = '0 . . . 3 . . . | 0 . . . 2 . 3 . | 0 . . . 3 . . . | 0 . . . 0 . 2 .';
const drums = '~ D . . k T . k . | D . . k T . . .';

export const score: Score = {
  title: 'Blue Feather',
  key: 'Dm',
  meter: '4/4',
  tempo: 116,
  room: 'cellar',
  bow: 4,
  form: [
    {
      loud: 'mf',
      chords: 'Dm | A',
      cello: 'z8 | z4 z e f g',
      bass: habanera,
      mandolin: '~G . . . 23 34 . 23 .',
      drum: drums,
    },
    {
      loud: 'mp mf',
      chords: 'Dm | G | A7/E | Dm/F | G/B | F/A | Em/G A7 | Dm | G | G/B | F/A | C A7/C# | Dm | Em/G | Dm/A A7 | Dm',
      cello: `${charm} | ${more}`,
      mandolin: `~G, ${'. . . 2 3 . 2 . | . . . 2 . . 3 . | '.repeat(4)}. . 2 . . . 3 . | . . 2 . 3 . 2 . | . . 2 . . . 3 . | . . . 2 3 4 3 2 | . . . 2 3 . 2 . | . . . 2 . . 3 . | . . . 2 3 . 2 . | . . . 2 3 . . .`,
      bass: `~ ${dance} | ${dance} | ${walking} | ${walking}`,
      drum: drums,
    },
    // He lets the band play, and looks at you. Now and then a heel.
    {
      loud: 'mf',
      chords: 'Bb | F/A | Gm7 | C7/E',
      cello: 'z4 f e .f2 | z8 | z4 d c .d2 | z8',
      viola: 'D8 | F8 | D4 G4- | G8',
      mandolin: '~G, . . . 2 3 . 4 . | . . . 2 . . 3 . | . . . 2 3 . 4 . | . . . 2 . 3 . .',
      bass: habanera,
      drum: '~ D . . k . . k . | . . . k . . k .',
      tune: 'cello',
    },
    // He is in no hurry, and lets the viola sing. The bass goes down a few steps, and at the last one he moves a foot.
    {
      loud: 'mf',
      chords: 'Dm | Dm7/C | G/B | A7',
      viola: 'D2 F2 A4- | A2 G2 F2 D2 | G3 A B2 d2 | ^c4 z4',
      cello: 'z8 | z8 | z8 | z4 ^c d .e2',
      mandolin: '~G, . . . 2 3 . 4 . | . . . 2 . . 3 .',
      bass: habanera,
      drum: '~ D . . k . . k . | . . . k . . k .',
      tune: 'viola',
    },
    // Then he leaves out the long note, and waits until somebody puts it in.
    {
      loud: 'mf',
      chords: 'Dm | F/C | G | A7',
      cello: 'z4 f e .f2 | z4 a g .a2 | z4 b a .b2 | a4 .g2 .e2',
      flute: "z8 | c'4 z4 | d'4 z4 | e'4 d'2 ^c'2",
      viola: 'D8 | z8 | z8 | z8',
      bass: '~ 0 . . 2 . . . . | 0 | 0 | 0',
      drum: '~ . . . k . . k . | . . . k . . k . | . . . k . . k . | . . . k . . . .',
      tune: 'cello',
    },
    // She says what she would like, and does not get to the end of it.
    {
      loud: 'p mp',
      bow: 16,
      chords: 'F/C | C | F/C | G/B | Em7/G | Dm/F | Em | A7',
      flute: `${wish} | a2 c' b a2 f2 | g2 a b e'2 d'2 | ^c'4 z4`,
      cello: 'F4 A4 | c8 | F4 A4 | d8 | G4 B4 | d6 A2 | G4 B4 | G4 z2 ^c2',
      lute: '~F, 0 . . 23 . . . . | 0 . . . . . 2 .',
    },
    // Two steps, a turn, a step higher each time, and the bass does not give way: one's back is at the wall.
    {
      loud: 'mp mf',
      chords: 'Dm | Em/D | F/D | G/D | Am/D | Bdim/D | C/D | A7/C#',
      cello:
        "f3 e .d2 z2 | g3 f .e2 z2 | a3 g f e f a | b3 a .g2 .b2 | c'3 b .a2 .e'2 | d'2 c' b d'2 c' b | e'2 d' c' e'2 d' c' | ^c'4 z4",
      flute: 'z6 a2 | z6 b2 | z8 | z8 | z8 | z8 | z8 | z8',
      viola: 'z8 | z8 | z8 | z4 D4 | E8 | F8 | G8 | G4 z4',
      bass: '~ 0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . 0 . . 0 . | 0 . . 0 . . 0 . | 0 . . 0 . . 0 . | 0 . 0 0 . 0 0 . | 0 . . . . . . .',
      drum: '~ . . . k . . k . | . . . k T . k . | . . . k . . k . | . . . k T . k . | . . . k . . k . | . . . k T . k . | . k . k T . k k | D . . . . . . .',
      lute: '~G, . . 2 . . 3 . . | . . 2 . . 3 . . | . . 2 . . 3 . . | . . 2 . . 3 . . | . . 2 . . 3 . . | . . 2 . . 3 . . | . . 2 . . 3 . . | . . . . . . . .',
    },
    // He shows everything he can, even what is dark in him. She says one word to each of his sentences, and then has a sentence
    // of her own.
    {
      loud: 'mf f',
      chords: 'Dm | G | A7/E | Dm/F | Gm/Bb | F/A | Em/G | A7/C#',
      cello: flourish,
      flute: "d'2 z6 | b2 z6 | a2 z6 | f2 z6 | z8 | z4 a2 f2 | e4 g2 b2 | ^c'6 z2",
      mandolin: '~G, . . . 2 3 . 2 . | . . . 2 . . 3 . | . . . 2 3 . 2 . | . . 2 . 3 . 4 .',
      bass: habanera,
      drum: '~ D . . k T . k k | D . . k T . k .',
    },
    // Nobody leads her, and it is his dance all the same. She gets to the end of her wish, and his own steps are the rest of it.
    {
      loud: 'mp',
      bow: 16,
      chords: 'F/C | C | F/C | G/B | Em7/G | Am/C | Em/G A7 | Dm | F | G | A7/E | Dm/F | G/B | F/A | A7/C# | Dm',
      flute: `${wish} | e'2 f' e' c'2 a2 | b2 a b e'2 ^c'2 | d'4 z e f g | ${hers}`,
      cello:
        'F4 A4 | c8 | F4 A4 | d8 | G4 B4 | A4 c4 | G4 ^c4 | d4 z4 | A4 F4 | B4 G4 | E4 G4 | F8 | G4 D4 | F4 A4 | G4 E4 | F8',
      mandolin: `~G, ${'. | '.repeat(8)}${'. . . 2 3 . 2 . | . . . 2 . . 3 . | '.repeat(3)}. . . 2 3 . 2 . | .`,
      lute: `~A, ${'. . . 2 . . 3 . | . . . 2 . . . . | '.repeat(4)}.${' | .'.repeat(7)}`,
      bass: `~ ${'0 . . 2 . . . . | 0 . . 2 3 . . . | '.repeat(4)}${'0 . . 2 3 . 2 . | 0 . . 2 3 . . . | '.repeat(3)}0 . . 2 3 . 2 . | 0 . . . . . . .`,
      drum: `~ ${'. . . k . . k . | . . . k . . . . | '.repeat(4)}${'D . . k T . k . | D . . k . . k . | '.repeat(3)}D . . k T . k . | D . . . . . . .`,
      tune: 'flute',
    },
    // He leaves out the long note, and waits.
    {
      loud: 'mf mp',
      chords: 'Dm | F/C | G | A7',
      cello: 'a4 f e .f2 | z4 a g .a2 | z4 b a .b2 | a3 g .e z3',
      bass: '~ 0 . . 2 3 . 2 . | 0 . . 2 3 . . . | 0 . . 2 3 . 2 . | 0 . . 2 . . . 1',
      drum: '~ D . . k T . k . | D . . k T . . . | D . . k T . k . | D . . k T . . k',
    },
  ],
};

export default play(score);
