import { higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The end, and what came after. The tune of Bright's home ("Thunderbird") as a hymn that is sung to its end at last: by one voice
// over one note, with a viola to begin with, and then by all who are left. One long note in it is held for everybody; the second
// time the chord under it is the dark one of home, the coin that is missing, and stands here for somebody who is.

const lines = [
  'C3 D E4 | G4 E4 | A4 G2 E2 | D3 E D2 z2',
  'C3 D E2 G2 | A4 c4 | B4 A2 G2 | G3 F E2 C2',
  'D3 E F2 A2 | c4 B2 G2 | A2 B2 c2 d2 | e4 d2 z2',
] as const;
const hymn = lines.join(' | ');
const amen = 'G4 E4 | F3 E D2 B,2 | C6 z2';

export const score: Score = {
  title: 'For the Fallen',
  key: 'C',
  meter: '4/4',
  tempo: 68,
  room: 'chapel',
  form: [
    {
      loud: 'mp mf',
      chords:
        'C | C C/G | F C/E | Dm/F G | Am | F F/A | Em/G | C/E | G7/B | Am Em/G | F | C/G G/B | F | C/E C/G | Dm G7 | Am',
      alto: `${hymn} | c4 A4 | ${amen}`,
      cello: `${'z8 | '.repeat(12)}c4 A4 | ${amen}`,
      viola:
        'C3 D E4 | G4 E4 | A4 G2 E2 | D4 G,4 | A,6 z2 | z8 | z8 | z4 G,4 | B,6 D2 | E4 B,4 | C2 D2 C2 A,2 | G,2 C2 B,2 D2 | F6 C2 | C6 z2 | A,4 B,2 F2 | E6 z2',
      harmonium:
        '~C, . | . | . | . | 02 | 02 | 02 | 02 | 0 | 0 | 0 2 | 02 | 02 | 02 | 02 | 02 & C,8- | C,8- | C,8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8',
      bells: "c'8 | z8 | z8 | z4 g4 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | a8",
      tune: 'alto',
    },
    // Somebody has to speak now, and nobody wants to be the first. The viola begins, and it becomes a question.
    {
      loud: 'mp',
      chords: 'F/A | Am | Dm/A | E7/G#',
      viola: 'z4 F2 A2 | c4 B2 A2 | d3 c A4 | B6 z2',
      harmonium: '~C, 12 | 12 | 12 | 14',
      lute: '~C, 0 . 2 . 3 . 4 . | 0 . . 2 3 . . . | 0 . 2 . 3 . 4 . | 0 . . 2 . . . .',
      cello: '~ 0',
    },
    // Names are read, and each gets a bell. The last one nobody knew: it has only the bell.
    {
      loud: 'mf',
      chords: 'Am | Em/G | F | C/E | Dm | D7/F# | G | G',
      cello: 'c3 B A2 z2 | B2 G4 z2 | c2 B A f2 z2 | e2 d c2 z3 | d3 e f2 a2 | a2 g ^f d2 z2 | G8- | G6 z2',
      bells: "z6 [ee']2 | z6 [Bb]2 | z6 [Aa]2 | z6 [cc']2 | z8 | z6 [Aa]2 | z8 | [Gg]8",
      lute: '~C, 0 . . . 23 . . . | 0 . . . 2 . 3 . | 0 . . . 23 . . . | 0 . . . 2 . 3 . | 0 . . 2 34 . 3 . | 0 . . . 23 . . . | 0 . . . . . . . | .',
      tune: 'cello',
    },
    // Somebody begins again, and it is no longer the same chord; others join where they can. In the last
    // line the fiddle goes up, and the trumpet is there already.
    {
      loud: 'mp mf',
      chords: 'Fmaj7 | C/E | Dm/F C/E | G | Dm/F | Am Em/G | F | C/G G',
      fiddle: `${lines[0]} | ${higher(lines[2])}`,
      viola: 'z8 | z8 | z8 | z4 B,2 G,2 | A,6 D2 | C4 B,2 z2 | z8 | z8',
      trumpet: 'z8 | z8 | z8 | z8 | A6 d2 | e4 B2 z2 | c2 d2 e2 f2 | g6 z2',
      tenor: 'z8 | z8 | F,4 G,4 | G,4 B,2 C2 | D6 F2 | E4 E2 z2 | A4 C4 | E4 D2 z2',
      harmonium: '~C, . | . | . | 02 | 0 2 | 02 | 0 2 | 02',
      cello: '~ 0 . . . . . . . | 0 . . . . . . . | 0 . . . 0 . . . | 0 . . . 3 . . .',
      bells: "c'8 | z8 | z8 | z8 | a8 | z8 | z8 | g8",
      tune: 'fiddle',
    },
    // The whole band stops. Three hold his place, and only then does it turn out to be the dark chord.
    {
      loud: 'mp mf',
      chords: 'Fm | C/E C/G | Dm G7 | C',
      fiddle: `c'4 _a4 | ${higher(amen)}`,
      trumpet: `z8 | ${higher(amen)}`,
      alto: 'C8 | E6 z2 | F4 F4 | E6 z2',
      tenor: 'F,8 | G,6 z2 | A,4 B,4 | C6 z2',
      cello: '~ . | 0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . . . . . .',
      bells: "z8 | z8 | z8 | c'8",
      tune: 'fiddle',
    },
    // Outside it is an ordinary day, and a boy whistles it. One hears him once more from round the corner.
    {
      loud: 'mf',
      pace: 1,
      bow: 4,
      chords: 'Am | C/G | F C/E | G/B | C | F/A | Em/G | G/B',
      recorder:
        '.c2 .c d .e2 .c2 | g2 .e .e g2 z2 | a2 .g .a g2 e2 | .d2 .d e d2 z2 | z8 | z8 | z2 .e .e g2 z2 | .d2 .d e d4',
      viola: 'z8 | z8 | z8 | z4 D2 G,2 | E,4 G,4 | F,4 A,2 C2 | E4 B,4 | D4 G,4',
      lute: '~C, 0 . . 2 . . 3 . | 0 . . . 23 . . . | 0 . . 2 . . 3 . | 0 . 2 . 3 . . . | 0 . 2 3 4 . 3 2 | 0 . 2 3 4 . 3 . | 0 . 2 3 4 . 3 2 | 0 . 2 . 3 . 2 .',
      tune: 'recorder',
    },
  ],
};

export default play(score);
