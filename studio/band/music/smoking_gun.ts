import { play } from '../score/play';
import type { Score } from '../score/score';

// Sir Brash has just saved everybody, and explains how badly they did it. The bassoon is he: it knocks on the table three times
// for attention, puffs itself up, forgets the word, is given it by the mandolin, and says it louder. The others have a tune of
// their own (viola), which finds its end without help.

const speech = '.D2 .D2 d2 e f | g3 f e2 c2 | .F2 .F2 f2 g a | _b3 a f2 z2';
const chords = 'Dm | C/E | F | Bb/D';
const drums = '~ D . . k T . k . | D . k . T . . .';
const nod = '~D, 0 . . 23 . . 2 . | 0 . . 23 . 0 . 3';

export const score: Score = {
  title: 'Smoking Gun',
  key: 'Dm',
  meter: '4/4',
  tempo: 108,
  room: 'shop',
  lilt: [0, 0.06, 0, 0.06],
  form: [
    { loud: 'mf', chords: 'Dm | A7', bassoon: 'z4 .A2 .A2 | z4 .A2 .^c2', lute: nod, drum: drums },
    {
      loud: 'mf',
      chords: `${chords} | F/A | Gm | A7 | Dm`,
      bassoon: `${speech} | c'3 _b a2 f2 | .g2 .g2 z2 .g2 | z4 .e2 .^c2 | .d2 z2 D4`,
      mandolin: '.d2 .d2 z4 | z8 | .f2 .f2 z4 | z8 | z8 | z8 | .e2 .^c2 z4 | z8',
      lute: nod,
      drum: drums,
      tune: 'bassoon',
    },
    // There were ten of them. Twelve. And then I... And then...
    {
      loud: 'mf f',
      chords: 'F | Gm | C7/E | F | Dm | Bb/D | Gm | C7',
      bassoon:
        'A2 A _B c2 A2 | _B3 A G2 D2 | G2 G A _B2 G2 | A4 z2 .A2 | .a2 g f e2 d2 | d2 e f _b4 | .g2 z2 .g2 z2 | z2 .g2 z4',
      mandolin: "z8 | z8 | z8 | z4 .c'2 .a2 | z8 | z8 | z8 | z8",
      viola: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 E2 G2',
      lute: '~D, 0 . 23 . 0 . 23 . | 0 . 23 . 0 23 . 2 | 0 . 23 . 0 . 23 . | 0 . 23 . . . . . | 0 . 23 . 0 . 23 . | 0 . 23 . . 23 . . | 0 . . 23 . . . . | 0 . . . 23 . . .',
      drum: '~ D . k k T . k . | D . k k T . k . | D . k k T . k . | D . . . T . . . | D . k k T . k . | D . k . T . . . | . . . . T . . . | . . . . . . . .',
      tune: 'bassoon',
    },
    // What the others think, as long as he breathes in.
    {
      loud: 'mp',
      chords: 'F | C/E | Dm | Bb | F/A | Gm | C7 | F',
      viola: 'A2 c3 _B A2 | G6 E2 | F2 G2 A2 F2 | D6 F2 | c4 d2 c2 | _B3 A G2 _B2 | A2 G2 E2 G2 | F6 z2',
      mandolin: "z8 | z4 c'2 g2 | z8 | z4 d'2 _b2 | z8 | z8 | z8 | z4 .a2 .f2",
      lute: '~C, 0 . . 2 . . 3 . | 0 . 2 . . . . .',
      tune: 'viola',
    },
    // Again from the beginning, and a tone higher, for that makes it truer. They know the word by now, finish for him and put
    // him back into his key; he loses it all the same. All together, then.
    {
      loud: 'f',
      chords: `Em | D/F# | G | C/E | A7 | Dm | Gm | F/A | Bb | Gm/Bb | A7 | Dm`,
      bassoon: `.E2 .E2 e2 ^f g | a3 g ^f2 d2 | .G2 .G2 g2 a b | c'3 b g2 z2 | z8 | z8 | .g2 .g2 g2 a _b | c'3 _b a2 f2 | _b2 _b c' _b2 f2 | .g2 .g2 z2 .g2 | .e2 .e2 .^c2 .e2 | d6 z2`,
      mandolin: 'z8 | z8 | z8 | z8 | .e2 .^c2 .e2 .^c2 | d4 z4 | z8 | z8 | z8 | z8 | .e2 .e2 .^c2 .e2 | .d2 z6',
      viola: 'z8 | z8 | z8 | z8 | G4 E4 | F6 z2 | z8 | z8 | z8 | D2 z6 | .G2 .G2 .E2 .G2 | F2 E2 D4',
      lute: nod,
      drum: '~ D . k k T . k . | D . k . T . k k | D . k k T . k . | D . k . T . . . | . . . . T . . . | D . . . T . k k | D . k k T . k . | D . k . T . k k | D . k k T . k k | D . . . T . . . | D . k . T . k . | D . . . T . . .',
      tune: 'bassoon',
    },
    // They leave. He doesn't notice.
    {
      loud: 'mp',
      chords: 'F | C/E | Gm | A7',
      viola: 'A2 c3 _B A2 | G6 E2 | _B3 A G2 F2 | E6 z2',
      bassoon: 'z8 | z4 .C2 .C2 | z8 | z4 .A,2 .A,2',
      lute: '~C, 0 . . 2 . . 3 . | 0 . 2 . . . . .',
      drum: '~ . . . . . . . . | . . . . T . . .',
      tune: 'viola',
    },
  ],
};

export default play(score);
