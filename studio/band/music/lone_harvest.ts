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
// stands ripe at home. Each song alone slides into a minor key. Only together are they in F.

const down = 'c4 A2 | F4 G A | D6- | D2 z2 A2';
const up = 'c2 d c A2 | F3 A G2 | c6- | c2 z2 c2';
const across = 'f5 d | c2 A3 G | F6- | F2 z2 c2';
const again = 'f3 e d2 | c4 A G | F6- | F4 z2';
const mowing = `${down} | ${up} | ${across} | ${again}`;

const reaching = 'z2 A2 f2- | f e d2 c2';
const binding = `${reaching} | d f a4 | g3 f d2 | ${reaching} | A2 c d c2 | A4 z2`;
// Alone she ends it as a question.
const asking = `${bars(binding, 0, 5)} | f e d2 f2 | a3 g f2 | e4 z2`;

const home =
  "c3 d e2 | g4 e2 | a2 g2 e2 | d4 G2 | c3 d e2 | a4 g2 | c'4 b a | g2 e2 c2 | f4 d2 | g4 f d | e2 d2 B2 | c4 z2";

export const score: Score = {
  title: 'Lone Harvest',
  key: 'F',
  meter: '3/4',
  tempo: 88,
  room: 'field',
  form: [
    // He sings it to himself, and in his breaths the lute remembers that something belongs there. He sings the last line twice,
    // as he always has, and it doesn't come home.
    {
      loud: 'mp mf',
      chords:
        'F | Dm | Bbmaj7 | Gm/Bb | Am | Dm . C/E | F | F/A | Bb | F/C . C7 | Dm | Gm7 | Bb | F/C . C7 | Bb | Bbm/Db',
      bassoon: mowing,
      lute: 'z2 F4 | z2 D4 | D F A4 | G3 F D2 | z2 E4 | z2 D2 C2 | A,2 C D C2 | A,2 C4 | z2 _B,4 | z2 F2 E2 | D F A4 | G2 F4 | z2 _B,4 | z2 F2 E2 | z2 F2 D2 | _D6',
      bass: '~G, 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . 0 .',
      tune: 'bassoon',
    },
    // At home somebody binds, and there is nobody in front of her.
    {
      loud: 'mp',
      chords: 'Dm | Gm7 | Bbmaj7 | Gm7 | Dm/F | Gm7 | F/A | Am/C',
      fiddle: asking,
      harmonium: '~C, 12',
      bass: '~ 0 . . . . .',
      tune: 'fiddle',
    },
    // Both, as it was every summer. The ground goes up to F with them, and all the way down again. The second time she looks up
    // from her work, where it used to turn back, and it is a bright day.
    {
      loud: 'mp mf',
      chords:
        'F | Dm | Bbmaj7 | G7/B | F/C | Dm . C/E | F | F/Eb | Bbmaj7/D | F/C . C7 | Bbmaj7 | G7 | F/C | F/C . C7 | F | F',
      bassoon: mowing,
      fiddle: `${binding} | ${reaching} | d f a2 c'2 | b3 a g2 | ${bars(binding, 4)}`,
      lute: '~C, . . . . 2 . | . . 2 . . . | . . 23 . . . | . . 2 . . . | . . 2 . . . | . . . . 2 . | . . 23 . . . | . . 2 . . 3 | . . 2 . 3 . | . . . . 2 . | . . 23 . . . | . . 2 . 3 . | . . 2 . 3 . | . . 2 . 3 . | . . 23 . . . | . . 2 . . .',
      bass: 'F,6 | D,4 F,2 | _B,6 | B,6 | C6 | D4 E2 | F6 | _E6 | D6 | C4 C2 | _B,4 A,2 | G,6 | C6 | C,4 C2 | F,6 | F,6',
      tune: 'bassoon',
    },
    // The camp. The ground goes down once more with nobody on it, and far off they march: in fours, over a field that has only
    // ever counted to three. They come nearer, and halt.
    {
      loud: 'mp f',
      chords: 'F | Am/E | Bbmaj7/D | F/C | C7/Bb | F/A | Gm7 | C7',
      horn: lower('z6 | A3 d e2 | f4 d2 | A4 c2- | c d e2 c2 | A6 | z6 | z6'),
      harmonium:
        'A,6- | A,6 | _B,6 | A,6 | G,6 | A,6 | _B,6- | _B,6 & C6 | z6 | z6 | z6 | z6 | z6 | D6 | C6 & F,6 | E,6 | F,6- | F,6 | E,6 | F,6- | F,6 | E,6',
      bass: '~ 0 . . . . .',
      drum: `~ ${'D . T . D . | T . D . T . | '.repeat(3)}D . T . D . | T . D . . . & ~ k . . . k . | . . k . . .`,
      tune: 'horn',
    },
    // Helmets off. The fire is lit, and he hums the tune of home ("Thunderbird"). At the end another one has joined in.
    {
      loud: 'mp',
      pace: 0.96,
      chords: 'C | C/E | F | G | Am | F | Am/E | C/E | Dm | G/B | C/G G . | C',
      bassoon: home,
      tenor: `${'z6 | '.repeat(8)}A,6 | B,6 | C2 G,4- | G,4 z2`,
      lute: '~C, . . 2 . 3 . | . . 23 . . . | . . 2 . . 3 | . . 2 . . . | . . 2 3 . . | . . 23 . . . | . . 2 . 3 . | . . . . 2 . | . . 2 . 3 . | . . 23 . . . | . . 2 . 3 . | . . 2 . . .',
      bass: '~ 0 . . . . .',
      tune: 'bassoon',
    },
    // Somebody has to sing hers, and it will have to be him. How did it begin?
    {
      loud: 'mp',
      chords: 'F/C | Dm | Bbmaj7 | C7',
      bassoon: 'z2 A2 f2- | f4 z2 | z2 A2 f2- | f e d2 c2',
      lute: '~C, . . 2 . . . | . . . . 23 . | . . 2 . . . | . . . . 2 .',
      bass: '~ 0 . . . . .',
      tune: 'bassoon',
    },
    // He knows it by heart: he has walked in front of it all his life. His own goes out to the fiddle, and up the hill, from
    // where one sees the whole field. Coming down they have one song, the other one at the fire hums along, and only at its last
    // note does the ground lie on F.
    {
      loud: 'mp mf',
      chords:
        'F/A | Bb | Dm/C | G7/B | F/A | Dm/F . C/E | Dm7 | F/C | Bbmaj7 | C7/G | Dm | G7/B | F/C | F/C . C7 | F | F',
      fiddle: `c'4 a2 | f4 g a | d6- | d2 z2 A2 | c2 d c A2 | F3 A G2 | c6- | c2 z2 f2 | d'4 _b2 | c'2 d' c' g2 | f6- | f2 z2 c2 | ${again}`,
      tenor: `${'z6 | '.repeat(12)}F,4 G,2 | F,4 A, G, | F,6- | F,4 z2`,
      bassoon:
        'z2 A2 f2- | f e d2 c2 | d f a4 | g3 f d2 | z2 A2 f2- | f2 d2 c2 | A2 c d c2 | A4 z2 | f4 d2 | e2 f e c2 | d f a2 f2 | g3 f d2 | A4 _B2 | A4 c _B | A6- | A4 z2',
      lute: '~C, . . 2 . 3 . | . . 23 . . . | . . 2 . 3 . | . . 2 . . 3 | . . 2 . 3 . | . . 2 . . 3 | . . 23 . . . | . . 2 . 3 . | . . 2 . . . | . . . . 2 . | . . 23 . . . | . . 2 . 3 . | . . 2 . . . | . . . . 2 . | . . 23 . . . | . . 2 . . .',
      bass: 'A,6 | _B,6 | C6 | B,6 | A,6 | F4 E2 | D6 | C6 | _B,6 | G,6 | D4 A,2 | B,4 G,2 | C6 | C,4 C2 | F,6 | F,6',
      tune: 'fiddle',
    },
    // Only the children are left to bind. The lute knows who ought to walk in front of them.
    {
      loud: 'mf',
      chords: 'Dm7/C | Bbmaj7 | Bbmaj7 | Gm7 | Dm7/C | Bbmaj7 | Am | C7sus4',
      recorder: `${bars(binding, 0, 4)} | z2 c2 a2- | a g f2 g2 | a3 g e2 | f4 g2`,
      lute: 'C4 A,2 | F,4 z2 | z6 | z6 | C4 A,2 | F,4 z2 | z6 | z6',
      bassoon: `${'z6 | '.repeat(7)}z4 A2`,
      bass: '~G, 0 . . . . .',
      tune: 'recorder',
    },
  ],
};

export default play(score);
