import { play } from '../score/play';
import type { Score } from '../score/score';

// Rivera enters. A gavotte like clockwork: perfect manners, and nothing warm anywhere. In its second bar it drops through the ice,
// a whole seventh, and goes on as if that were a step; only the glasses have felt it. Under the ice somebody sings.

const gavotte =
  'c3 B A2 c2 | f4 ^G2 B2 | A2 E2 A B c d | e4 .E2 .E2 | F2 G A d4 | B c B A G2 e2 | d3 c B2 ^G2 | A2 ;.A2 B2 c2 | d c B c d4 | g2 e2 A2 ^c2 | d2 _B2 d e f g';
const close = 'F2 G A d2 c2 | B6 e2 | a4 .A2 .B2';
// The ice rings under her, but only where she stands still for a moment.
const ice = 'z8 | f4 ^G4 | z8 | e6 z2 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | a4 B4 | e4 z4 | z8 | B4 ^G4 | a6 z2';
// The second time the fifth bar and the one after it are an octave higher.
const brighter = (line: string) => line.replace('F2 G A d4 | B c B A G2', "f2 g a d'4 | b c' b a g2");
const ticking = '~G, . . 2 . . . 3 . | . . 2 . . . 3 1';
const steps = '~ 0 . . . 0 . . . | 0 . . . 3 . . .';

export const score: Score = {
  title: 'Ice Demon',
  key: 'Am',
  meter: '4/4',
  tempo: 100,
  room: 'hall',
  bow: 4,
  form: [
    {
      loud: 'f',
      chords: 'Am | E7/B',
      glasses: '.e2 .e2 e4 | B4 .A2 .B2',
      bass: steps,
      mandolin: ticking,
      bells: 'a8 | ^g4 z4',
    },
    {
      loud: 'mp mf',
      chords: 'Am | G#dim7 | Am/C | E/G# | F/A Dm | G C/E | Dm/F E7 | F | G | A7 | Bb | Bm7b5 | C | Dm7 | E7 | Am/E',
      celesta: `${gavotte} | a4 B3 d | e3 d c2 G2 | ${close}`,
      glasses: ice,
      bass: `~ ${'0 . . . 0 . . . | 0 . . . 3 . . . | '.repeat(4)}${'0 . . . . . . . | 0 . . . 0 . . . | '.repeat(3)}0 . . . 0 . . . | 0 . . . 3 . . .`,
      mandolin: `~G, ${'. . 23 . . . 3 . | . . 23 . . . 3 2 | '.repeat(4)}${'. . . . 2 . 3 . | . . 2 . . . . . | '.repeat(3)}. . 23 . . . 3 . | . . 23 . . . 3 2`,
      cello: `${'z8 | '.repeat(14)}E8 | E4 A4`,
    },
    // She holds still, and the clock goes on without her.
    {
      loud: 'f',
      chords: 'Am | Em/G | Fmaj7 | C/E | Dm7 | Am/C | Bb/D | E7',
      harp: '~G, . . 2 . 3 . 4 . | . . 2 . . . 3 .',
      mandolin: '~G, . . . . . . 2 . | . . . . . . 3 2',
      bells: '~ 1 . . . | . . . .',
      bass: '~ 0 . . . 0 . . . | 0 . . . . . . .',
    },
    // Under the floor somebody dances the same gavotte at half the pace, and there one hears how deep that fall is.
    {
      loud: 'mf mp',
      bow: 16,
      chords: 'Am | Am | G#dim7/A | G#dim7/A | Am | F/A | C/G | G/B',
      cello: 'c6 B2 | A4 c4 | f8 | ^G4 B4 | A4 E4 | A2 B2 c2 d2 | e8 | d6 z2',
      glasses: "c'8 | a8 | b8 | d'8 | c'8 | a8 | g8 | g6 z2",
      mandolin: `~G, ${'. . 2 . . . 3 . | . . 2 . 3 . 4 . | '.repeat(3)}. . 2 . . . . . | .`,
      bells: '~ . . 2 . | . . . . | . 3 . . | . . . .',
      bass: '~ 0 . . . . . . .',
      tune: 'cello',
    },
    // What was sung to her when she was a child, by somebody who is down there still. The ground doesn't move, and every other bar is
    // too bright for it. The second time it is the ground that moves.
    {
      loud: 'mp mf',
      pace: 0.9,
      bow: 16,
      chords: 'Cmaj7 | D/C | Cmaj7 | D/C | C | Am/C | G/D | C | Am | D/A | Am | F | Dm/F | Bb/D | E7/B | E7',
      alto: 'c3 B G4 | ^F4 A4 | E2 G B c2 e2 | d6 A2 | e6 c2 | A2 c2 e4 | B2 c d3 B2 | c6 z2 | c3 B A4 | ^F4 A4 | E2 A B c2 e2 | f6 c2 | d2 A2 F4 | d2 f2 _B4 | d2 B2 ^G2 B2 | E6 z2',
      harp: `~C ${'0 . . . 2 . . . | . . 2 . 3 . . . | '.repeat(4)}${'0 . 2 . 3 . . . | 0 . . . 2 . 3 . | '.repeat(3)}0 . 2 . 3 . . . | 0 . . . 2 . . .`,
      tune: 'alto',
    },
    // She dances as before. A guest, the cello, has understood that he may speak only where she holds still. The last time the ice
    // gives way a little further than it should.
    {
      loud: 'mf',
      chords:
        'F | G#dim7/B | Am/C | C/G | Bb Dm/F | G/D C/E | Dm/F E7 | F | G | A7 | Gm/Bb | Bbmaj7 | Am/C | Dm7 | E7 | Am/E',
      harp: `${brighter(gavotte.replace('e4 .E2 .E2', 'e6 .e2'))} | a4 _B3 d | e3 d c2 A2 | ${close.replace('a4 .A2 .B2', 'a8')}`,
      glasses: ice.replace('a4 B4', 'a4 _B4'),
      cello:
        'z8 | F2 E D B,2 D2 | C4 z4 | z2 G2 c2 G2 | z8 | z8 | z8 | z8 | z8 | z2 E2 A2 G2 | z8 | z2 F2 D2 F2 | E4 z4 | z8 | z8 | z2 E2 A2 c2',
      bass: '~ 0 . . . 0 . . .',
      mandolin:
        '~G, . . 2 . . . 3 . | . . . . . . . . | . . 2 . . . 3 2 | . . . . . . . . | . . 2 . . . 3 . | . . 2 . . . 3 2 | . . 2 . . . 3 . | . . 2 . . . 3 2 | . . 2 . . . 3 . | . . . . . . . . | . . 2 . . . 3 . | . . . . . . . . | . . 2 . . . 3 . | . . 2 . . . 3 2 | . . 2 . . . 3 . | . . . . . . . .',
    },
    {
      loud: 'mf',
      chords: 'Dm | G#dim7/B | Am/C | E7',
      glasses: 'f8 | ^G8 | A2 c2 e4 | B4 ^G2 z2',
      bass: '~ 0 . . . 0 . . . | 0 . . . 3 . . . | 0 . . . 0 . . . | 0 . . . . . . .',
      mandolin: '~G, . . 2 . . . 3 . | . . 2 . . . 3 1 | . . 2 . . . 3 . | . . 2 . . . . .',
      cello: 'z4 A4 | z4 B4 | z4 c4 | B4 z4',
    },
  ],
};

export default play(score);
