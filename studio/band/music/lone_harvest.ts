import { bars, lower, onTheRimToo } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// A field needs two songs. He mows and sings the long one: the scythe falls on a low note, and then he breathes. She walks
// behind him and binds, with a short one that lives in his breaths.
//
//   Mow the barley all down, / and leave a little corner for larks, / for who would wake us at morn?
//
// He is the clarinet, and she is the fiddle. Now he is in a camp at the edge of the forest, in a borrowed helmet, and the corn
// stands ripe at home. Alone neither song ends in F. Together they do.

const verse = 'c4 A2 | F4 G A | D6- | D2 z2 A2 | c2 d c A2 | F3 A G2 | c6- | c2 z2 c2';
const binding = 'z2 A2 f2- | f e d2 c2 | d f a4 | g3 f d2 | z3 c a2- | a g f2 e2 | f3 g a2';
const scythe = 'F A c2 A2 | E G c2 _B2';

export const score: Score = {
  title: 'Lone Harvest',
  key: 'F',
  meter: '3/4',
  tempo: 88,
  room: 'field',
  form: [
    // The lute swings a scythe.
    { loud: 'mp', chords: 'F | C7/E', lute: scythe },
    // He sings it to himself, and in his breaths the lute remembers that something belongs there. The bass waits for his leap.
    // He sings the last line twice, as he always has. Today he doesn't wait before it, for nobody answers, and he stops before
    // its last word. The lute tries, and stops there too.
    {
      loud: 'mf mp',
      chords: 'F | Dm | Bbmaj7 | . | Am | Dm . C/E | F | . | Bb | F/C . C7 | F | Bbmaj7 | F/A | Dm7/F | C7 | C',
      clarinet: `${verse} | f5 d | c2 A3 G | F6 | f3 e d2 | c4 A2 | c2 A4 | G6- | G2 z4`,
      lute: 'F, C F2 C2 | D, A, D2 [A,D]2 | _B, D F A3 | G3 F D2 | A, C E2 C2 | D,2 [A,D]2 [E,C]2 | [F,F]3 G A2 | F4 C2 | z D F2 D2 | z2 [A,C]2 [_B,E]2 | z2 A2 f2 | z F, _B,2 D2 | z2 C2 F2 | z2 [A,D]4 | z2 [_B,E]4 | [Ec]3 A G2',
      bass: `${'z6 | '.repeat(8)}_B,6 | C4 C,2 | F,4 A,2 | _B,6 | A,6 | F,6 | C6 | C,6`,
      tune: 'clarinet',
    },
    // At home somebody binds, and there is nobody in front of her: no scythe, only the wide field. Her first long note is the one
    // he left out, but there it is in D minor. She ends with a question.
    {
      loud: 'p mp',
      chords: 'Dm | . | Bbmaj7/D | Gm/D | Am/E | Dm/F | Gm7 | C7',
      fiddle: `${binding} | e4 z2`,
      harmonium:
        'D,6- | D,6- | D,6- | D,6 | E,6 | F,6 | G,6 | C,6 & A,6- | A,6 | _B,6- | _B,6 | A,6- | A,6 | _B,6- | _B,6 & F6- | F6- | F6 | D6 | C6 | D6- | D6 | E4 G2',
      tune: 'fiddle',
    },
    // Both, as it was every summer, and he waits for her. In the fifth bar they meet on one note and go apart.
    {
      loud: 'mf',
      chords: 'F | Dm | Bbmaj7 | Gm7 | F/A | Dm . C/G | F | F/Eb',
      clarinet: 'c4 A2 | F4 {A}G A | D6- | D2 z2 A2 | c2 d c A2 | F2 G A G2 | c6- | c2 z2 c2',
      fiddle: `${binding} | f4 z2`,
      lute: 'z2 F4 | z4 D2 | z2 _B,4 | z2 D2 F2 | z2 F4 | z2 D2 C2 | z2 C2 F2 | z2 A,2 F2',
      bass: 'F,6 | D,4 F,2 | _B,6 | G,6 | A,6 | D4 G2 | F6 | _E6',
      tune: 'fiddle',
    },
    // Where he leaps up she is silent, then she looks up from her work, and it is a bright day. The last line they sing side by
    // side, to its end.
    {
      loud: 'mf',
      chords: 'Bb/D | F/C . C7/E | Dm7 | G7 | F/C . Dm/C | C . C7 | F | .',
      clarinet: 'f4 e d | c2 {_B}A3 G | F6- | F2 z2 c2 | f3 e d2 | c4 A G | F6- | F4 z2',
      fiddle: "z6 | z6 | d f a2 c'2 | b3 a g2 | a3 g f2 | e4 c2 | A2 c d c2 | A4 z2",
      lute: 'z2 [DF]2 _B2 | z2 F2 _B,2 | z2 A,4 | z2 D4 | [A,C]6 | G,4 _B,2 | z2 C4 | z2 C2 F2',
      bass: 'D4 _B,2 | C4 E2 | D6 | G,6 | C6 | C,4 C2 | F,6 | F,6',
      tune: 'clarinet',
    },
    // Nobody sings. The scythe goes on by itself, a bell rings the evening in, and then the light is gone, and somebody marches.
    {
      loud: 'mp',
      chords: 'F | C7/E | F | Fm',
      lute: `${scythe} | F A c2 A2 | F _A c2 _A2`,
      bells: "z6 | z6 | c'6 | c'6",
      drum: onTheRimToo(`~ ${'. . . . . . | '.repeat(3)}D . . T . .`),
      tune: 'bells',
    },
    // The camp. What they march to is his song without its light, and it has to walk in twos, over a field that has only ever
    // counted to three. He joins in half a step too high, and gives way. They halt.
    {
      loud: 'mp f',
      chords: 'Fm | . | Bbm/F | . | Fm | . | Dbmaj7/F | Fm',
      horn: 'c3 _A3 | F3 G2 _A | _D6- | _D3 z2 _A | c2 _d c2 _A | F2 _A G3 | c6- | c2 z4',
      bassoon: '.F3 .C3 | .F3 .C3 | .F3 ._D3 | .F3 ._D3 | .F3 .C3 | .F3 .C3 | .F3 ._A3 | F2 z4',
      harmonium: `${'F,,6- | '.repeat(7)}F,,2 z4 & C6- | C6 | _B,6- | _B,6 | C6- | C6 | C6- | C2 z4`,
      clarinet: `${'z6 | '.repeat(6)}_d6 | c2 z4`,
      drum: onTheRimToo(`~ ${'D . . T . . | '.repeat(7)}D . . . . .`),
      tune: 'horn',
    },
    // Helmets off. There is a fire, and somebody has to sing hers, and it will have to be him. How did it begin? On the note on
    // which they halted, in a key where neither of them has ever been, and it is warm there. Another one hums along.
    {
      loud: 'p mf',
      pace: 0.95,
      slowing: true,
      chords: 'Ab | . | Fm | Fm/Eb | Dbmaj7 | Bbm7 | Ab/C | Fm . Eb | Ab/C | Db/F | Bbm7 | C7',
      clarinet:
        'z2 C2 _A2- | _A4 z2 | z2 C2 _A2- | _A G F2 _E2 | F _A c4 | _B3 _A F2 | z3 _E c2- | c _B _A2 G2 | _A3 _B c2 | _d3 c _A2 | _B4 _A2 | G4 z2',
      tenor: `${'z6 | '.repeat(6)}C6- | C4 _B,2 | _A,6- | _A,6 | F,6 | E,4 z2`,
      lute: '[_A,C]6 | z2 _e2 c2 | [_A,C]6 | z2 [_A,C]4 | z4 [F_A]2 | z2 [_DF]4 | [C_E]6 | z2 [_A,C]2 [G,_E]2 | z2 [C_E]4 | z2 [_DF]4 | z2 [_DF]4 | z2 E G _B2',
      bass: '_A,6 | _A6 | F6 | _E6 | _D6 | _B,6 | C6 | F4 _E2 | C6 | F,6 | _B,6 | C6',
      tune: 'clarinet',
    },
    // He knows hers by heart: he has walked in front of it all his life. His own goes out to the fiddle and up the hill, and the
    // ground rises with it. Where he used to hold his note and breathe, it climbs on.
    {
      loud: 'mp mf',
      chords: 'F/A | Bb | Dm/C | Gm/D | Am/E | Dm/F . C | Dm7 | F7/A',
      fiddle: "c'4 a2 | f4 {a}g a | d6- | d2 z2 a2 | c'2 d' c' a2 | f2 g a g2 | c'4 d'2 | _e'4 c'2",
      clarinet: `${lower(bars(binding, 0, 6))} | F4 A2 | F4 z2`,
      lute: 'z2 C4 | z2 F4 | A,6 | G,6 | z2 E4 | z2 A,2 G,2 | z2 D2 F2 | z C F2 A2',
      bass: 'A,6 | _B,6 | C6 | D6 | E6 | F4 C2 | D6 | A,6',
      tune: 'fiddle',
    },
    // From up there one sees the whole field. Coming down they have one song, and home is where it was.
    {
      loud: 'ff mp',
      slowing: true,
      chords: 'Bb | F/A . C/E | Dm7 | G7 | F/C . Dm/C | C . C7 | F | .',
      fiddle: "f'4 d'2 | c'2 a3 g | f6- | f2 z2 c2 | f3 e d2 | c3 _B A G | F6- | F6",
      clarinet: 'D4 F2 | F4 C2 | D F A2 c2 | B3 A G2 | A3 G F2 | E4 C2 | A,2 C D C2 | A,6',
      tenor: `${'z6 | '.repeat(4)}A,6 | G,6 | A,6 | z6`,
      harmonium: `_B,6 | C6 | A,6 | G,6${' | z6'.repeat(4)}`,
      lute: '[_B,F]6 | z6 | z6 | z2 D4 | z6 | z4 E2 | A2 c d c2 | A2 F2 C2',
      bass: '_B,6 | A,4 E2 | D6 | G,6 | C6 | C,4 C2 | F,6 | F,6',
      tune: 'fiddle',
    },
    // Only the children are left to bind. The lute knows who ought to walk in front of them, and plays them his first line. They
    // go on.
    {
      loud: 'p',
      chords: 'Am | Dm | Bbmaj7 | C | Am | Dm | Bbmaj7 | Bb6',
      recorder: `${bars(binding, 4)} | e4 z2 | z6 | z6 | ${bars(binding, 2, 4)}`,
      lute: 'A,2 [CE]4 | D,2 [DA]4 | _B,2 [DF]4 | C2 E2 G2 | [Cc]4 [A,A]2 | [F,F]4 [G,G] [A,A] | [D,D]6 | z2 [_B,D]4',
      bass: `${'z6 | '.repeat(6)}_B,6 | _B,6`,
      tune: 'recorder',
    },
    // They look up, and this time her song finds its end. Over there somebody is coming, and his first three notes lead home.
    {
      loud: 'mp',
      slowing: true,
      chords: 'F/A | F/C . C7 | F | .',
      recorder: "z2 f2 c'2- | c' _b a2 g2 | f6- | f2 z4",
      clarinet: 'z6 | z6 | c4 A2 | F4 z2',
      lute: 'z2 F4 | z4 E2 | z2 [A,C]4 | [F,C]6',
      bass: 'A,6 | C6 | F6 | F,6',
      tune: 'clarinet',
    },
  ],
};

export default play(score);
