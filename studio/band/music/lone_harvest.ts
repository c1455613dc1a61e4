import { bars, lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// A field needs two songs. He mows and sings the long one: the scythe falls on a low note, and then he breathes. She walks
// behind him and binds, with a short one that lives in his breaths. Her song is over before his and begins again, so he sings
// his last line twice, and they end together.
//
//   Mow the barley all down, / and leave a little corner for larks, / for who would wake us at morn?
//
// He is the bassoon, and she is the fiddle. Now he is in a camp at the edge of the forest, in a borrowed helmet, and the corn
// stands ripe at home. Alone neither song stays in F. Together they do.

const down = 'c4 A2 | F4 G A | D6- | D2 z2 A2';
const up = 'c2 d c A2 | F3 A G2 | c6- | c2 z2 c2';
const across = 'f5 d | c2 A3 G | F6- | F2 z2 c2';
const again = 'f3 e d2 | c4 A G | F6- | F4 z2';
const mowing = `${down} | ${up} | ${across} | ${again}`;

const reaching = 'z2 A2 f2- | f e d2 c2';
const binding = `${reaching} | d f a4 | g3 f d2 | ${reaching} | A2 c d c2 | A4 z2`;
// Alone she ends it as a question.
const asking = `${bars(binding, 0, 5)} | f e d2 f2 | a3 g f2 | e4 z2`;

export const score: Score = {
  title: 'Lone Harvest',
  key: 'F',
  meter: '3/4',
  tempo: 88,
  room: 'field',
  form: [
    // He sings it to himself, and in his breaths the lute remembers that something belongs there: a middle, an end, and at last how
    // it begins. He sings the last line twice, as he always has, and it doesn't come home.
    {
      loud: 'mf',
      chords: 'F | Dm | Bbmaj7 | . | Am | Dm . C/E | F | F/A | Bb | F/C . C7 | Dm | Dm/C | Bb | F/C . C7 | Bb | Bbm/Db',
      bassoon: mowing,
      lute: 'z2 [FA]4 | z2 [DF]4 | D F A4 | G3 F D2 | z2 [EA]4 | z2 [DF]2 [CE]2 | A2 c d c2 | A4 z2 | z4 [DF]2 | z4 E2 | z2 A2 f2- | f e d2 c2 | d4 _B2 | z2 [FA]2 [CE]2 | z2 F2 D2 | [_DF]6',
      bass: '~G, 0 . . | 0 . . | 0 . . | 0 . 0',
      tune: 'bassoon',
    },
    // At home somebody binds, and there is nobody in front of her: no scythe, only the wide field.
    {
      loud: 'p mp',
      chords: 'Dm | . | Bbmaj7/D | Gm/D | Dm/F | Gm7 | F/A | Am/C',
      fiddle: asking,
      harmonium:
        'D,6- | D,6- | D,6- | D,6 | F,6 | G,6 | A,6 | C6 & A,6- | A,6 | _B,6- | _B,6 | A,6 | _B,6 | C6 | E6 & F6- | F6- | F6 | D6- | D6- | D6 | F6 | A6',
      tune: 'fiddle',
    },
    // Both, as it was every summer. The ground goes up to F with them, and down again. The second time she looks up
    // from her work, where it used to turn back, and it is a bright day.
    {
      loud: 'mf',
      chords:
        'F | Dm | Bbmaj7 | G7/B | F/C | Dm . C/E | F | F/Eb | Bbmaj7/D | F/C . C7/G | Bbmaj7 | G7 | F/C | F/C . C7 | F | F',
      bassoon: mowing,
      fiddle: `${binding} | ${reaching} | d f a2 c'2 | b3 a g2 | a4 f2- | f e d2 c2 | ${bars(binding, 6)}`,
      lute: '~A, . . 3 . . . | . . . . 2 . | . . 34 . . . | . . . . 3 . | . . 2 . 3 . | . . 3 . 2 . | . . 23 . . . | . . . . 3 . | . . 34 . . . | . . 3 . 3 . | . . 34 . . . | . . 2 . 3 . | 12 . . 12 . . | . . 3 . 3 . | . . 23 . . . | 2 . . . . .',
      bass: 'F,6 | D,4 F,2 | _B,6 | B,6 | C6 | D4 E2 | F6 | _E6 | D4 _B,2 | C4 G,2 | _B,4 A,2 | G,6 | C6 | C,4 C2 | F,6 | F,6',
      tune: 'bassoon',
    },
    // The camp. Far off they march, and what they march to is his song, in fours, over a field that has only ever counted to three.
    // They come nearer, and halt.
    {
      loud: 'p f',
      chords: 'F | Dm | F/C | Bb | F/A | . | Gm7 | C7',
      horn: lower('c2 A2 F2 | G A D4 | z2 A2 c2 | d c A2 F2 | A2 G2 c2- | c2 f4 | d4 f2 | g4 z2'),
      harmonium:
        'F6- | F6- | F6- | F6 | F6- | F6 | F6 | E4 z2 & A,6- | A,6- | A,6 | D6 | C6- | C6 | _B,6- | _B,4 z2 & z6 | z6 | z6 | z6 | F,6- | F,6 | G,6- | G,4 z2',
      bass: '~ 0 . .',
      drum: `~ ${'D . T . D . | T . D . T . | '.repeat(3)}D . T . D . | T . D . . . & ~ k . . . k . | . . k . . .`,
      tune: 'horn',
    },
    // Helmets off. There is a fire, and for a while only that. Somebody has to sing hers, and it will have to be him. How did it
    // begin? He begins too high, in a key where neither of them has ever been, and it is warm there. Another one hums along. Her
    // last note is the first of his.
    {
      loud: 'mp',
      pace: 0.95,
      slowing: true,
      chords: 'Ab | . | . | Fm | Ab/C | Db | . | Bbm7 | Ab/Eb | Eb7 | Ab | C7',
      bassoon:
        "z6 | z6 | z2 c2 _a2- | _a4 z2 | z2 c2 _a2- | _a g f2 _e2 | f _a c'4 | _b3 _a f2 | z2 _e2 c'2- | c' _b g2 _e2 | c2 _e f _e2 | c4 z2",
      tenor: `${'z6 | '.repeat(8)}C6 | _B,6 | _A,6 | G,4 z2`,
      lute: '_A, _E _A c3 | z2 _e2 c2 | [_E_A]6 | z4 C2 | [_E_A]6 | z2 [_A,_D]4 | z4 [F_A]2 | z2 [_DF]4 | _E _A c3 z | z2 _D4 | z2 [_Ac]4 | z2 E G _B2',
      bass: '_A,6 | z6 | _A,6 | F,6 | C6 | _D6 | _D6 | _B,6 | _E6 | _E,6 | _A,6 | C6',
      tune: 'bassoon',
    },
    // He knows hers by heart: he has walked in front of it all his life. His own goes out to the fiddle, and up the hill.
    {
      loud: 'mp mf',
      slowing: true,
      chords: 'F/A | Bb | Dm/C | G7/B | F/A | Dm/F . C/E | Dm7 | F/C . F7/A',
      fiddle: "c'4 a2 | f4 g a | d6- | d2 z2 A2 | c'2 d' c' a2 | f3 a g2 | c'6- | c'2 z2 c'2",
      bassoon: 'z2 A2 f2- | f2 d2 c2 | d f a4 | g3 f d2 | z2 A2 f2- | f2 d2 e2 | A2 c d c2 | A2 c2 _e2',
      lute: '~A, . . 3 . 2 . | . . 23 . . . | . . 2 . 3 . | . . . . 23 . | . . 3 . 2 . | . . 3 . 2 . | . . 34 . . . | . . 3 . 23 .',
      bass: 'A,6 | _B,6 | C6 | B,6 | A,6 | F4 E2 | D6 | C4 A,2',
      tune: 'fiddle',
    },
    // From up there one sees the whole field. Coming down they have one song, the other one at the fire hums along, and only at its
    // last note does the ground lie on F.
    {
      loud: 'f mp',
      slowing: true,
      chords: 'Bbmaj7 | F/A . C7/E | Dm | G7/B | F/C | F/C . C7 | F | F',
      fiddle: `f'5 d' | c'2 a3 g | f6- | f2 z2 c2 | ${again}`,
      bassoon: "d4 f2 | a4 c'2 | a3 g f2 | g3 f d2 | A4 _B2 | A4 c _B | A6- | A4 z2",
      tenor: 'z6 | z6 | z6 | z6 | F,6- | F,4 E,2 | F,6- | F,4 z2',
      harmonium: `F6- | F4 E2 | F6- | F6${' | z6'.repeat(4)} & _B,6 | C4 _B,2 | D6- | D6${' | z6'.repeat(4)}`,
      lute: `~A, 348 . . . 4 . | . . 2 . 2 . | 23 . . 3 . . | . . 23 . . . | . . 2 . . . | . . . . 3 . | . | . & ${'z6 | '.repeat(6)}A2 c d c2 | A4 z2`,
      bass: '_B,6 | A,4 E2 | D6 | B,6 | C6 | C,4 C2 | F,6 | F,6',
      tune: 'fiddle',
    },
    // Only the children are left to bind. The lute knows who ought to walk in front of them, and plays them his first line. They
    // go on, and at the end of the field there is somebody.
    {
      loud: 'mp',
      chords: 'Dm7/C | Bbmaj7 | . | Gm7 | Am | Dm | Bbmaj7 | . | Dm7/C | Bbmaj7 | Am | C7sus4',
      recorder: `${bars(binding, 0, 4)} | z6 | z6 | d f a4 | g3 f d2 | z2 c2 a2- | a g f2 d2 | a3 g e2 | f4 g2`,
      lute: 'z2 F4 | z2 D4 | z2 [DF]4 | [_B,D]6 | [Cc]4 [A,A]2 | [F,F]4 [G,G] [A,A] | [D,D]6 | z2 F2 A2 | z2 F4 | z2 D4 | [CE]6 | z2 [CF]2 [CE]2',
      bassoon: `${'z6 | '.repeat(11)}z4 A2`,
      bass: '~G, 0 .',
      tune: 'recorder',
    },
  ],
};

export default play(score);
