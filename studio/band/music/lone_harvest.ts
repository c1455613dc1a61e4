import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The camp at the edge of the forest: farm boys in borrowed helmets, and at home the corn stands ripe with nobody to cut it.
// They have two songs. The fiddle's is for mowing: one swing of the scythe (three notes upwards), and one stands. The bassoon's
// is for marching, seven bars and five, and the drum counts in fours, so that they are never in step. Both fit together, and in
// three bars they are the same song, which nobody has told them. At the fire somebody hums the tune of home ("Thunderbird").

const march =
  'A2 d e2 f | f3 d2 A | c2 d e2 c | A3 z2 A | d2 e f2 g | a3 f2 d | d3 z f g | a4 f2 | e2 g c3 | f4 e d | e2 c A2 c | d5 z';
const field = "f a c' a3 | a2 g f3 | e g c'4 | a3 z2 c | f a d'4 | c'2 b a3 | g b d' b3 | c'3 a2 z";
const evening = "g c' e'4 | f'4 d' a | e'3 c'3 | d'5 z";
const mowing = `${field} | ${evening}`;
// At the end of the field the scythe swings back: the three notes come down, and the song is at home.
const sheaf = "d' c' a f3 | b2 a g2 f | e3 g2 e | f5 z";

const swing =
  '~C, . . 2 . . . | . . 2 3 . . | . . 2 . . . | . . 2 . 3 . | . . 2 . . . | . . 2 3 . . | . . 2 . 3 . | . . 3 . . .';
const road = '0 . . 0 . . | 0 . . 3 . . | 0 . . 0 . . | 0 . . 3 . 2';
const hill = '0 . . . . 2 | 0 . 2 3 . . | 0 . . . . 2 | 0 . 2 3 . 2';
const tramp = 'D . k T . . | D . k T . k | D . k T . . | D . . T k k';
const tired = 'D . . k . . | D . . k . k | D . . k . . | D . T k k k';

export const score: Score = {
  title: 'Lone Harvest',
  key: 'F',
  meter: '6/8',
  tempo: 62,
  room: 'field',
  bow: 12,
  form: [
    // The ground lies still under it for eight bars, as a field does. He is still mowing when somebody can be heard on the road.
    {
      loud: 'mp mf',
      chords: 'F | Bbmaj7/F | C/F | F | Bb/F | F | G/F | F | F/A | G/B | C7 | F',
      fiddle: `${lower(field)} | ${lower(sheaf)}`,
      lute: swing,
      bass: `~ ${'0 . . . . . | '.repeat(8)}0 . . . . . | 0 . . 3 . . | 0 . . 0 . . | 0 . . . . .`,
      harmonium: `~C, ${'12 | '.repeat(8)}${'1 | '.repeat(3)}12`,
      drum: `~ ${'. | '.repeat(7)}. . . k . . | . . . k . . | . . . k . k | D . . k . . | D . . T k k`,
      tune: 'fiddle',
    },
    {
      loud: 'mf',
      bow: 6,
      chords: 'Dm | Dm | C/E | F | Dm | F | G | F/A | C/G | Dm/F | Am | Dm',
      bassoon: march,
      lute: '~C, . . . 2 . . | . . . 2 . 3 | . . . 2 . . | . . . 3 . 2',
      bass: `~ ${road} | ${road} | ${hill}`,
      drum: `~ ${tramp} | ${tramp} | ${tired}`,
      tune: 'bassoon',
    },
    // Both songs at once, and from the sixth bar the road climbs under them. Only now the mowing song has its evening.
    {
      loud: 'mf',
      chords: 'F | Bbmaj7/D | C/E | F | Bb | F/A | G/B | Am/C | C | Bbmaj7/D | C6 | Dm | F/A | G/B | C7 | F',
      fiddle: `${mowing} | ${sheaf}`,
      bassoon: `${march} | c3 f3 | d3 g3 | e3 c3 | A5 z`,
      bass: `~ ${hill} | ${road} | ${hill} | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . .`,
      drum: `~ ${tired} | ${tramp} | ${tramp} | D . . k . . | . . . k . . | D . . . . . | .`,
      tune: 'fiddle',
    },
    // Helmets off. The fire is lit. One of them marches on in his sleep.
    {
      loud: 'p mp',
      pace: 0.94,
      chords: 'Dm | G/D | Dm | C7/E',
      bassoon: 'A3 d3 | d5 z | A2 d e2 f | e5 z',
      lute: '~C, . . 2 3 . 4 | . . 2 . 3 . | . . 2 3 . 4 | . . 2 . . .',
      harmonium: '~F, 12',
      bass: '~ 0 . . . . .',
    },
    // He hums home from the middle, as one remembers a song, and then the words are gone. Somebody helps out, and so he comes
    // to the end. Only now he knows how it begins.
    {
      loud: 'mp mf',
      pace: 0.94,
      chords: 'F | F/A | Dm | G/B | G | Am | F | C/G | Dm | C/E | Dm7/F | C/G G | C | Am | Em/G | F',
      cello:
        "f3 g a2 | c'4 a2 | d'2 c'2 a2 | b2 z4 | z6 | z6 | a3 g f2 | e2 g2 c2 | f4 d2 | c3 d e2 | g4 f d | e2 d2 B2 | c5 z | c3 d e2 | g4 e2 | a3 g f2",
      fiddle: 'z6 | z6 | z6 | z6 | B2 c d e2- | e2 d c G2 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6',
      bass: '~ 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . 2 . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . 3 . . | 0 . . 3 . . | 0 . . 3 . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . 2 . | 0 . . . . .',
      lute: '~C, . . 2 . . . | . . . . 3 . | . . 2 . . . | . . 2 . 3 .',
      harmonium: '~E, 12',
      tune: 'cello',
    },
    // For sixteen bars the corn is in, the barn is swept, and everybody is in step.
    {
      loud: 'mf f',
      pace: 1.12,
      bow: 3,
      chords: 'F | C/E | Dm | C | F/A | Gm/Bb | F/C . C7 . | F | F/A | G/F | C/E | Dm | F/A | G/B | C7 | F',
      fiddle:
        "f a c' a2 f | g2 e c2 e | f a c' d'2 c' | g2 e g3 | a c' f' e'2 c' | d'3 _b g _b | a c' a g f e | f3 z2 c' | c' a c' f'2 e' | d' b g b3 | e' c' g c'2 e' | f'3 e' d' c' | f a c' a2 c' | b d' g' d'2 b | c'2 _b g f e | f5 z",
      bassoon: '~C, 1 2',
      lute: '~C, 0 . 23 . . 23 | 0 . 23 . 23 .',
      bass: '~ 0 . . 3 . .',
      drum: `~ ${tramp}`,
      tune: 'fiddle',
    },
    // One of them is still mowing, to the end of the field, and the others have stopped to look. Wherever he stands, home is hummed at the fire. The last swing lies down where the
    // first one began.
    {
      loud: 'mf mp',
      chords: 'Bb | F/A | C/G | F | Bb | F/A | G/B | Am/C | C/E | Bbmaj7/D | C6 | Bb | F/A | G/B | C7 | F',
      fiddle: `${mowing.replace("e g c'4", "e c'2 g e2").replace("c' a3 | a2 g f3", "c' a2 g | a2 g f2 d").replace("b a3 | g b d' b3", "b a2 f | g b d' f'2 d'").replace(evening, lower(evening))} | ${lower(sheaf)}`,
      cello: 'd6 | c6 | e6 | f3 g a2 | d6 | f6 | d6 | c3 d e2 | G6 | F6 | E6 | D6 | C6 | B,6 | _B,6 | A,5 z',
      lute: swing,
      bass: '~ 0 . . . . .',
      slowing: true,
      tune: 'fiddle',
    },
  ],
};

export default play(score);
