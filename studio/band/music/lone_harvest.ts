import { bars, lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// A field needs two songs. He mows and sings the long one: the scythe falls on a low note, and then he breathes. She walks
// behind him and binds, with a short one that lives in his breaths.
//
//   Mow the barley all down, / and leave a little corner for larks, / for who would wake us at morn?
//
// He is the clarinet, and she is the fiddle. Now he is in a camp at the edge of the forest, in a borrowed helmet, and the corn
// stands ripe at home. Alone neither song ends in F. Together they do.

const verse = 'c4 A2 | F4 G A | D6- | D2 z2 A2 | c2 d c A2 | F3 A G2 | c6- | c2 z2 c2 | f5 d | c2 A3 G';
const mowing = `${verse} | F6- | F2 z2 c2 | f3 e d2 | c4 A G | F6- | F4 z2`;
const binding = 'z2 A2 f2- | f e d2 c2 | d f a4 | g3 f d2 | z3 c a2- | a g f2 e2 | f3 g a2';

export const score: Score = {
  title: 'Lone Harvest',
  key: 'F',
  meter: '3/4',
  tempo: 88,
  room: 'field',
  form: [
    // He sings it to himself, and in his breaths the lute remembers that something belongs there. He sings the last line twice, as
    // he always has. Today he doesn't wait before it, for nobody answers, and he stops before its last word. The lute tries, and
    // stops there too.
    {
      loud: 'mf mp',
      chords: 'F | Dm | Bbmaj7 | . | Am | Dm . C/E | F | . | Bb | F/C . C7 | F | Bbmaj7 | F/A | Dm7/F | C7 | C',
      clarinet: `${verse} | F6 | f3 e d2 | c4 A2 | c2 A4 | G6- | G2 z4`,
      lute: 'z C F2 C2 | z A, D2 [A,D]2 | D F A4 | G3 F D2 | z C E2 C2 | z2 [A,D]2 [G,C]2 | F3 G A2 | F4 C2 | z D F2 D2 | z2 [A,C]2 [_B,E]2 | z2 A2 f2 | z F, _B,2 D2 | z2 C2 F2 | z2 [A,D]4 | z2 [_B,E]4 | [Ec]3 A G2',
      bass: 'F4 z2 | D4 z2 | _B,6 | _B,4 z2 | A,4 z2 | D4 E2 | F6 | F,2 G,2 A,2 | _B,6 | C4 C,2 | F,4 A,2 | _B,6 | A,6 | F,6 | C6 | C,6',
      tune: 'clarinet',
    },
    // At home somebody binds, and there is nobody in front of her: no scythe, only the wide field. Her first long note is the one
    // he left out, but there it is in D minor. She ends with a question.
    {
      loud: 'mp',
      chords: 'Dm | . | Bbmaj7/D | Gm/D | Am/E | Dm/F | Gm7 | C7',
      fiddle: `${binding} | e4 z2`,
      harmonium:
        'D,6- | D,6- | D,6- | D,6 | E,6 | F,6 | G,6 | C,6 & A,6- | A,6 | _B,6- | _B,6 | A,6- | A,6 | _B,6- | _B,6 & F6- | F6- | F6 | D6 | C6 | D6- | D6 | E4 G2',
      tune: 'fiddle',
    },
    // Both, as it was every summer, and he waits for her. In the fifth bar they meet on one note and go apart. Where he leaps up
    // she is silent, then she looks up from her work, and it is a bright day. The last line they sing side by side, to its end.
    {
      loud: 'mf',
      chords:
        'F | Dm | Bbmaj7 | Gm7 | F/A | Dm . C/G | F | F/Eb | Bb/D | F/C . C7/E | Dm7 | G7 | F/C . Dm/C | C . C7 | F | .',
      clarinet: mowing,
      fiddle: `${binding} | f4 z2 | z6 | z6 | d f a2 c'2 | b3 a g2 | a3 g f2 | e4 c2 | A2 c d c2 | A4 z2`,
      lute: 'z2 F4 | z4 D2 | z2 _B,4 | z2 D2 F2 | z2 F4 | z2 D2 C2 | z2 C2 F2 | z2 A,2 F2 | z2 [DF]2 _B2 | z2 F2 _B,2 | z2 A,4 | z2 D4 | [A,C]6 | G,4 _B,2 | z2 C4 | z2 C2 F2',
      bass: 'F,6 | D,4 F,2 | _B,6 | G,6 | A,6 | D4 G2 | F6 | _E6 | D4 _B,2 | C4 E2 | D6 | G,6 | C6 | C,4 C2 | F,6 | F,6',
      tune: 'fiddle',
    },
    // The camp. Far off they march, and what they march to is his song, in fours, over a field that has only ever counted to three.
    // They come nearer, and halt.
    {
      loud: 'p f',
      chords: 'C | Am/C | C | F/C | C/E | . | Dm . G7/B | C',
      horn: 'G2 E2 C2 | D E A,4 | z2 E2 G2 | A G E2 C2 | E2 D2 G2- | G2 c4 | A4 G2 | c4 z2',
      trumpet: `${'z6 | '.repeat(5)}z2 e4 | f4 d2 | e4 z2`,
      harmonium:
        'C,6- | C,6- | C,6- | C,6 | E,6- | E,6 | D,4 B,,2 | C,4 z2 & G,6 | A,6 | G,6 | A,6 | G,6- | G,6 | A,4 G,2 | G,4 z2',
      bass: '~ 0 . .',
      drum: `~ ${'D . T . D . | T . D . T . | '.repeat(3)}D . T . D . | T . D . . . & ~ k . . . k . | . . k . . .`,
      tune: 'horn',
    },
    // Helmets off. There is a fire, and somebody has to sing hers, and it will have to be him. How did it begin? On the note on
    // which they halted, in a key where neither of them has ever been, and it is warm there. Another one hums along.
    {
      loud: 'mp mf',
      pace: 0.95,
      slowing: true,
      chords: 'Ab | . | Fm | Fm/Eb | Dbmaj7 | Bbm7 | Ab/C | Fm . Eb | Ab/C | Db/F | Bbm7 | C7',
      clarinet:
        'z2 C2 _A2- | _A4 z2 | z2 C2 _A2- | _A G F2 _E2 | F _A c4 | _B3 _A F2 | z3 _E c2- | c _B _A2 G2 | _A3 _B c2 | _d3 c _A2 | _B4 _A2 | G4 z2',
      tenor: `${'z6 | '.repeat(6)}C6- | C4 _B,2 | _A,6- | _A,6 | F,6 | E,4 z2`,
      lute: '[_A,_E]6 | z2 _e2 c2 | [_A,C]6 | z2 [_A,C]4 | z4 [F_A]2 | z2 [_DF]4 | [C_E]6 | z2 [_A,C]2 [G,_E]2 | z2 [C_E]4 | z2 [_DF]4 | z2 [_DF]4 | z2 E G _B2',
      bass: '_A,6 | _A6 | F6 | _E6 | _D6 | _B,6 | C6 | F4 _E2 | C6 | F,6 | _B,6 | C6',
      tune: 'clarinet',
    },
    // He knows hers by heart: he has walked in front of it all his life. His own goes out to the fiddle and up the hill, and the
    // ground rises with it. Where he used to hold his note and breathe, it climbs on.
    {
      loud: 'mp mf',
      chords: 'F/A | Bb | Dm/C | Gm/D | Am/E | Dm/F . C | Dm7 | F7/A',
      fiddle: "c'4 a2 | f4 g a | d6- | d2 z2 a2 | c'2 d' c' a2 | f3 a g2 | c'4 d'2 | _e'4 c'2",
      clarinet: `${lower(bars(binding, 0, 6))} | F4 A2 | F4 z2`,
      lute: 'z2 C4 | z2 F4 | A,6 | G,6 | z2 E4 | z2 A,2 G,2 | z2 D2 F2 | z C F2 A2',
      bass: 'A,6 | _B,6 | C6 | D6 | E6 | F4 C2 | D6 | A,6',
      tune: 'fiddle',
    },
    // From up there one sees the whole field. Coming down they have one song, and home is where it was.
    {
      loud: 'f mp',
      slowing: true,
      chords: 'Bb | F/A . C/E | Dm7 | G7 | F/C . Dm/C | C . C7 | F | .',
      fiddle: `f'4 d'2 | c'2 a3 g | f6- | f2 z2 c2 | ${bars(mowing, 12)}`,
      clarinet: 'D4 F2 | F4 C2 | D F A2 c2 | B3 A G2 | A3 G F2 | E4 C2 | A,2 C D C2 | A,4 z2',
      tenor: `${'z6 | '.repeat(4)}A,6 | G,6 | A,6 | z6`,
      harmonium: `_B,6 | C6 | A,6 | G,6${' | z6'.repeat(4)}`,
      lute: '[_B,F]6 | z6 | z6 | z2 D4 | z6 | z4 E2 | A2 c d c2 | A4 z2',
      bass: '_B,6 | A,4 E2 | D6 | G,6 | C6 | C,4 C2 | F,6 | F,6',
      tune: 'fiddle',
    },
    // Only the children are left to bind. The lute knows who ought to walk in front of them, and plays them his first line. They
    // go on, look up, and at the end of the field there is somebody.
    {
      loud: 'mp',
      chords: 'Am | Dm/F | Bbmaj7 | C | Am | Dm | Bbmaj7 | Gm7 | F/A | Gm/Bb | F/C | C',
      recorder: `${bars(binding, 4)} | e4 z2 | z6 | z6 | ${bars(binding, 2, 4)} | z2 f2 c'2- | c' _b a2 g2 | a3 g f2 | g4 z2`,
      lute: 'z2 [CE]4 | z2 [A,D]4 | z2 [DF]4 | z2 [CE]2 G2 | [Cc]4 [A,A]2 | [F,F]4 [G,G] [A,A] | [D,D]6 | z2 [_B,D]4 | z2 [CF]4 | z2 [_B,D]4 | z2 [A,C]4 | z2 [CE]4',
      clarinet: `${'z6 | '.repeat(11)}z4 A2`,
      bass: '~G, 0 .',
      tune: 'recorder',
    },
  ],
};

export default play(score);
