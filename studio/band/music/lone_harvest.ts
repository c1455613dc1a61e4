import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The camp at the edge of the forest: farm boys in borrowed helmets, and at home the corn stands ripe with nobody to cut it.
// They have two songs. The fiddle's is for mowing: a long note while the arm goes back, and then the scythe comes down. The
// bassoon's is for marching, seven bars and five, and the drum counts in fours, so that they are never in step. Both fit
// together, and in three bars they are the same song, which nobody has told them. At the fire somebody hums the tune of home
// ("Thunderbird").

const marching = 'A2 d e2 f | f3 d2 A | c2 d e2 c | A3 z2 A | d2 e f2 g | a3 f2 d | d3 z f g | a4 f2';
const home = 'e2 g c3 | f4 e d | e2 c A2 c | d5 z';
const field = "c'3 d' c' a | f2 a g3 | e g a c'3 | a4 z c | f3 a2 _b | c'3 a3 | b4 a g | c'3 a2 z";
const evening = "g c' e'4 | f'4 d' a | e'3 c'3 | d'5 z";
// At the end of the field the scythe comes down three notes at once, and the song is at home.
const sheaf = "d' c' a f3 | b2 a g2 f | e3 g2 e | f5 z";

const swing =
  '~C, . . 2 . 3 . | . . 23 . . . | . . 2 . . 3 | . . 23 . 4 . | . . 2 . 3 . | . . 23 . . . | . . 2 . 3 . | . . 3 . 2 .';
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
      viola:
        'A,4 F,2 | _B,3 F,3 | G,3 C3 | A,4 F,2 | F,4 _B,2 | A,3 F,3 | G,3 B,3 | A,4 C2 | A,3 F,3 | G,6 | _B,4 z2 | A,5 z',
      lute: `${swing} | . . 2 . . 3 | . . . . 2 . | . . 2 . . . | . . 2 . 3 .`,
      bass: `~ ${'0 . . . . . | '.repeat(8)}0 . . . . . | 0 . . 3 . . | 0 . . 0 . . | 0 . . . . .`,
      harmonium: `~C, ${'1 | '.repeat(8)}. | . | . | .`,
      drum: `~ ${'. | '.repeat(7)}. . . k . . | . . . k . . | . . . k . k | D . . k . . | D . . T k k`,
      tune: 'fiddle',
    },
    {
      loud: 'mf',
      bow: 6,
      chords: 'Dm | Dm | C/E | F | Dm | F | G | F/A | C/G | Dm/F | Am | Dm',
      bassoon: `${marching} | ${home}`,
      viola:
        'F,3 A,3 | A,4 F,2 | G,3 C3 | A,3 F,3 | A,4 F,2 | A,3 C3 | B,4 D2 | C3 A,3 | G,3 C3 | A,3 F,3 | A,4 E,2 | F,5 z',
      lute: '~C, . . . 23 . . | . . . 2 . 3 | . . . 23 . . | . . . 3 . 2 | . . . 23 . 4 | . . . 2 . 3',
      bass: `~ ${road} | ${road} | ${hill}`,
      drum: `~ ${tramp} | ${tramp} | ${tired}`,
      tune: 'bassoon',
    },
    // They have gone by. The dust settles, and the corn moves a little.
    {
      loud: 'mf',
      chords: 'Bb | F/A | Gm | Dm/F | C/E | Dm7 | F/C | C7',
      lute: '~C . . 1 2 . 3 | . . 2 . 1 . | . . 2 . 3 1 | . . 2 . . 3 | . . 1 2 . 3 | . . 2 . 1 . | . . 1 2 . 3 | . . 1 2 3 .',
      viola: 'D6- | D3 C3- | C3 _B,3- | _B,3 A,3 | G,6 | A,6- | A,6 | _B,6',
      cello: '_B6 | A6 | G6 | F6 | E6 | D6 | C6- | C6',
      tune: 'lute',
    },
    // Both songs at once, and from the sixth bar the road climbs under them. Only now the mowing song has its evening,
    // and with it they both stand up.
    {
      loud: 'mf',
      chords: 'F | Bbmaj7/D | C/E | F | Bb | F/A | G/B | Am/C | C | Bbmaj7/D | C6 | Dm | F/A | G/B | C7 | F',
      fiddle: `${lower(field)} | ${evening} | ${sheaf}`,
      bassoon: `${lower(marching)} | ${home} | c3 f3 | d3 g3 | e3 c3 | A5 z`,
      bass: `~ ${hill} | ${road} | ${hill} | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . .`,
      drum: `~ ${tired} | ${tramp} | ${tramp} | D . . k . . | . . . k . . | D . . . . . | .`,
      tune: 'fiddle',
    },
    // Helmets off. The fire is lit. One of them marches on in his sleep.
    {
      loud: 'mp',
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
      viola:
        'A,4 C2 | C3 A,3 | A,4 D2 | D3 B,3 | D4 B,2 | C3 E3 | C4 A,2 | G,3 C3 | A,4 D2 | C3 G,3 | A,4 C2 | C3 B,3 | G,3 C2 E | E4 C2 | B,3 G,3 | A,6',
      lute: '~C, . . 2 . 3 . | . . 23 . . . | . . 2 . . 3 | . . 2 . 3 .',
      harmonium: '~E, 1',
      tune: 'cello',
    },
    // For sixteen bars the corn is in, the barn is swept, and everybody is in step.
    {
      loud: 'mp mf',
      pace: 1.12,
      bow: 3,
      chords: 'F | C/E | Dm | C | F/A | Gm/Bb | F/C . C7 . | F | F/A | G/F | C/E | Dm | F/A | G/B | C7 | F',
      fiddle:
        "c'2 d' c' a f | g2 e c2 e | d f a d'2 c' | g2 e g3 | a2 c' f'2 e' | d'3 _b g _b | a c' a g f e | f3 z2 c' | c' a c' f'2 e' | d' b g b3 | e' c' g c'2 e' | f'3 e' d' c' | c2 d c A F | B d g d2 B | c2 _B G F E | F5 z",
      bassoon: '~C, 1 . . 2 . .',
      lute: '~C, 0 . 23 . . 23 | 0 . 23 . 23 .',
      bass: '~ 0 . . 3 . .',
      drum: `~ ${tired}`,
      tune: 'fiddle',
    },
    // One of them is still mowing, to the end of the field, and the others have stopped to look. Wherever he stands, home is hummed
    // at the fire. He is far out by now, and high up; the last
    // swing lies down where the first one began.
    {
      loud: 'mf',
      chords: 'F | Bbmaj7/D | C/E | F | Bb | F/A | G/B | Am/C | C/E | Bbmaj7/D | C6 | Bb | F/A | G/B | C7 | F',
      fiddle: `c'3 d' c' a | f2 a g3 | e g a c'2 d' | a4 z c | f3 a2 _b | c' d' c' a3 | b3 d' b g | c'3 a2 z | ${lower(evening)} | ${lower(sheaf)}`,
      cello: 'C6 | D6 | E6 | F3 G A2 | D6 | F6 | D6 | C3 D E2 | G6 | F6 | E6 | D6 | C6 | B,6 | _B,6 | A,5 z',
      lute: swing,
      bass: '~ 0 . . . . .',
      slowing: true,
      tune: 'fiddle',
    },
  ],
};

export default play(score);
