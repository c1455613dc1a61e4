import { play } from '../score/play';
import type { Score } from '../score/score';

// Sir Brash has just saved everybody, and explains how badly they did it. The bassoon is he: it knocks on the table for attention,
// puffs itself up from step to step, and at the grandest chord of all it has forgotten the word. The mandolin gives it to him, and
// he says it louder. The others have a tune of their own (viola), which finds its end without help.

const drums = 'D . k . T . k . | D . k . T . . .';
const offbeats = '. . 23 . . . 23 . | . . 23 . . . 2 .';
const walk = '0 . . . 3 . . . | 0 . . . 3 . 0 .';
const hush = '. . 23 . . . 23 . | . . . . . . . . | . . . . . . 23 . | . . 23 . . . . .';
const halt = '0 . . . 3 . . . | 0 . . . . . . . | 0 . . . 0 . . . | 0 . . . . . . .';
/** They play along until he has lost the word; then everybody looks at him. */
const until = (figure: string, pairs: number, after: string) => `${`${figure} | `.repeat(pairs)}${after}`;

export const score: Score = {
  title: 'Smoking Gun',
  key: 'Dm',
  meter: '4/4',
  tempo: 108,
  room: 'shop',
  lilt: [0, 0.06, 0, 0.06],
  bow: 4,
  form: [
    { loud: 'mf', chords: 'Dm | A7', bassoon: 'z4 .A2 .A2 | z4 .A2 .^c2', bass: `~ ${walk}`, drum: `~ ${drums}` },
    // There were ten of them. Twelve. And then I... And then...
    {
      loud: 'mf f',
      chords: 'Dm | C/E | F | Bb/D | F/A | Bb | C7 | F/C | Bb/D | Dm/F | C7/E | F | Bb/D | Eb | A7/C# | Dm',
      bassoon:
        ".D2 .D2 d2 e f | g3 f e2 c2 | .F2 .F2 f2 g a | _b3 a f2 ; d2 | c2 d e f2 a2 | g3 f d2 _B2 | A2 _B c e2 g2 | f4 z2 .f2 | f2 g a _b2 g2 | a3 g f2 d2 | .g2 .g2 g2 a _b | c'5 _b a g | _b3 a f2 d2 | .g2 .g2 z2 .g2 | z4 .e2 .^c2 | .d2 z2 D4",
      mandolin:
        ".d2 .d2 z4 | z8 | .f2 .f2 z4 | z8 | z8 | z8 | z8 | z2 .a2 .c'2 z2 | z8 | z8 | .g2 .g2 z4 | z8 | z8 | z8 | .e2 .^c2 z4 | z8",
      lute: `~D, ${until(offbeats, 6, hush)}`,
      bass: `~ ${until(walk, 6, halt)}`,
      drum: `~ ${until(drums, 6, 'D . k . T . . . | . . . . . . . . | . . . . T . k . | D . . . T . . .')}`,
      tune: 'bassoon',
    },
    // What the others think, as long as he breathes in. He was afraid too, and they know it; then even he is quiet.
    {
      loud: 'mp mf',
      chords: 'F | C/E | Dm | Bb | F/A | Gm | C7/E | Dm/F | Bb | F/A | Gm/Bb | C/E | Fm | C/E | C7 | F',
      viola:
        'A2 c3 _B A2 | G4 E2 G2 | F3 G A2 c2 | d6 F2 | c3 d c2 A2 | _B3 A G2 d2 | _B2 A G E2 G2 | A4 F2 A2 | d3 e f2 d2 | f4 c2 f2 | g3 f d2 _B2 | c4 G2 c2 | c3 _B _A2 F2 | G6 E2 | F2 G2 _B2 E2 | F6 z2',
      bassoon:
        'z8 | z8 | z8 | z4 .F2 .D2 | z8 | z8 | z8 | z8 | z8 | .F2 .F2 A2 _B c | d4 z4 | .G2 .G2 c2 d e | f4 z4 | z8 | z8 | z4 .C2 .C2',
      bass: '~ 0 . . . . . 3 . | 0 . . . 3 . . .',
      tune: 'viola',
    },
    // Again from the beginning, and a tone higher, for that makes it truer. They put him back into his key; he loses the word all
    // the same. All together, then.
    {
      loud: 'mf f',
      chords: 'Em | D/F# | G | C/E | A7 | Dm | C7/E | F | Bb/D | Eb | A7/C# | Dm',
      bassoon:
        ".E2 .E2 e2 ^f g | a3 g ^f2 d2 | .G2 .G2 g2 a b | c'3 b g2 ; e2 | z8 | z4 .f2 .f2 | .g2 .g2 g2 a _b | c'3 _b a2 ; f2 | _b3 a f2 d2 | .g2 .g2 z2 .g2 | .e2 .e2 .^c2 .e2 | d6 z2",
      mandolin:
        '.e2 .e2 z4 | z8 | .g2 .g2 z4 | z8 | .e2 .^c2 .e2 .^c2 | d4 z4 | .g2 .g2 z4 | z8 | z8 | z8 | .e2 .e2 .^c2 .e2 | .d2 z6',
      viola: 'z8 | z8 | z8 | z8 | G4 E4 | F3 G A2 F2 | E8 | C4 F4 | F6 D2 | _E8 | .G2 .G2 .E2 .G2 | F2 E2 D4',
      lute: `~D, ${until(offbeats, 4, hush)}`,
      bass: `~ ${until(walk, 4, halt)}`,
      drum: `~ ${until(drums, 4, 'D . k . T . . . | . . . . . . . . | D . k . T . k . | D . . . T . . .')}`,
      tune: 'bassoon',
    },
    // They leave. He doesn't notice.
    {
      loud: 'mp',
      chords: 'F | C/E | Gm | A7',
      viola: 'A2 c3 _B A2 | G4 E2 G2 | _B3 A G2 F2 | E6 z2',
      bassoon: 'z8 | z8 | z4 .G2 .G2 | z8',
      bass: '~ 0 . . . . . 3 . | 0 . . . 3 . . .',
      drum: '~ . . . . . . . . | . . . . T . . .',
      tune: 'viola',
    },
  ],
};

export default play(score);
