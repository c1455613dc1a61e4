import { play } from '../score/play';
import type { Score } from '../score/score';

// Two big men in white cloaks who find this funny. The horn tells a joke; the cello has heard it before and gives the ending
// away, five notes straight down. Then it has a story of its own, with boots in it. Their laughter is short notes in pairs, and
// it goes on for a moment too long. She hums "Thunderbird", to have something in her head. They have heard that too: the ending
// comes once more, slowly, in a key where it isn't one.

const joke = '.E2 .A2 ^G A3 | c3 B A2 z2 | .F2 .A2 ^G A3';
const ending = "z2 .e'2 .d' .c' .b2 | a4 z4";
const boots = "c'2 .c' .c' d'2 c'2 | c'2 b2 g4 | a2 .a .a b2 a2";
const tread = '~ 0 . . 3 0 . . . | 0 . . 3 0 . 2 .';
const march = '~ 0 . . . 0 . 3 .';
const drums = '~ D . . s . . k . | D . . s . k . .';
const chops = '~A,, . . 23 . . . 23 . | . . 23 . . . 3 2';

export const score: Score = {
  title: 'Dark Fog',
  key: 'Am',
  meter: '4/4',
  tempo: 84,
  room: 'field',
  lilt: [0, 0.05, 0, 0.05],
  form: [
    { loud: 'mf', chords: 'Am | Dm/A', bass: tread, lute: chops, drum: drums },
    {
      loud: 'mp',
      chords: 'Am | Am/C | F | Dm E7',
      horn: `${joke} | d3 c B2 z2`,
      bass: tread,
      lute: chops,
      drum: drums,
    },
    { loud: 'mf', chords: 'E7 | Am', cello: ending, bass: 'z8 | A,2 z6', drum: '~ . . . . . . . . | D . . . s . . .' },
    // He tells it to the end all the same.
    {
      loud: 'mf',
      chords: 'Am | F | Dm E7 | Am',
      horn: 'z2 .A2 .B .c .A2 | c2 d2 c2 A2 | d3 c B2 ^G2 | A6 z2',
      cello: 'z8 | z8 | z8 | z4 .e2 .a2',
      bass: tread,
      lute: chops,
      drum: drums,
      tune: 'horn',
    },
    // The other one knows something better. He was there. It takes them a moment to see that it is funny.
    {
      loud: 'mf',
      chords: 'F | C/E | Dm | Am | F/A | Bb | Dm/F | E7',
      cello: `${boots} | a2 g2 e4 | c'2 .c' .c' d'2 c'2 | d'4 c'2 _b2 | f2 .f .f g2 a2 | ^g6 z2`,
      horn: 'z8 | z8 | z8 | z4 .E .E D2 | z8 | z8 | z8 | z8',
      lute: '~A,, . . 23 . . . 23 . | . . 23 . . . 23 .',
      bass: march,
      drum: '~ D . s . D . s k | D . s . D . k .',
      tune: 'cello',
    },
    {
      loud: 'mf mp',
      chords: 'Am | Dm/A | E7/G# | Am',
      horn: '.c .c .B .B .A2 z2 | .d .d .c .c .A2 z2 | .B .B .A .A .^G2 z2 | .A2 z2 .A2 z2',
      bass: 'A,2 z2 A,2 z2 | A,2 z6 | ^G,2 z6 | A,2 z6',
      drum: '~ D . . s . . k . | D . . s . . . . | D . . . . . . . | .',
      tune: 'horn',
    },
    // They look at her. She is at home, for as long as the tune lasts.
    {
      loud: 'mp',
      pace: 0.96,
      chords: 'Am | Em/G | F C/E | G/B | C | F/A | Dm7 G7 | C',
      viola: 'C3 D E4 | G6 E2 | A4 G2 E2 | D6 G2 | c3 d e4 | a4 g2 f2 | f3 e d2 B2 | c6 z2',
      harmonium: '~D, 12',
      bass: 'A,4 z4 | G,4 z4 | F,4 E,4 | B,4 z4 | C4 z4 | A,4 z4 | D4 G,4 | C4 z4',
    },
    {
      loud: 'mf',
      pace: 0.92,
      chords: 'Gm | Gm/Bb | C/E | G',
      horn: 'd4 c4 | _B4 A4 | G8- | G4 z4',
      viola: 'z8 | z8 | C8 | D6 z2',
      harmonium: '~D, 012',
      drum: '~ . . . . . . . . | . . . . . . . . | . . . . s . . . | . . . . . . k .',
    },
    // They laugh softly, and nearer. Then it is boots, and she has stopped humming.
    {
      loud: 'mp mf',
      chords: 'Am | Am | Dm/A | Dm/A | Am | E7/G# | Dm/F | E7',
      horn: '.c .c .B .B .A2 z2 | z8 | .A .A .F .F .D2 z2 | z8 | c2 .c .c d2 c2 | B2 .B .B c2 B2 | A2 .A .A B2 A2 | ^G6 z2',
      viola: 'z8 | c3 d e4 | z8 | d3 e f4 | z8 | z8 | z8 | z8',
      harmonium: '~D, 12 | 12 | 12 | 12 | . | . | . | .',
      bass: 'A,2 z6 | z4 A,2 z2 | A,2 z6 | z4 A,2 z2 | A,2 z2 A,2 z2 | ^G,2 z2 ^G,2 z2 | F,2 z2 F,2 z2 | E,2 z2 E,2 E,2',
      drum: '~ . . . . . . k . | . . . . s . . . | . . . . . . k . | . . . . s . . . | D . . s . . k . | D . . s . . k . | D . k s . . k . | D . k s . k k k',
      tune: 'horn',
    },
    // She hums aloud now, and they laugh in her key.
    {
      loud: 'mf f',
      chords: 'Am | Am7/C | F | G/B | Am | F/A | Bb | E7',
      viola: "c3 {e}d e4 | g6 e2 | a4 b2 a2 | g4 d2 B2 | a3 b c'4 | c'4 a2 g2 | _b6 a2 | ^g6 z2",
      horn: `${joke} | B3 A G2 z2 | c3 B A4 | A2 .c .c .B .B A2 | _B2 .d .d .c .c _B2 | B4 ^G2 z2`,
      bass: '~ 0 . . 0 0 . . . | 0 . . 3 0 . 2 .',
      drum: '~ D . k s . . k . | D . k s . k k .',
      tune: 'viola',
    },
    // The ending again; but its last note never comes. Boots come instead.
    { loud: 'mf', chords: 'E7', cello: "z2 .e'2 .d' .c' .b2", bass: 'z8', drum: '~ .' },
    // They go on into the white. Whether they have gone is another question.
    {
      loud: 'mp p',
      chords: 'F | C/E | Dm | Em',
      cello: `${boots} | a2 g2 e4`,
      lute: chops,
      bass: march,
      drum: '~ D . . . D . . . | D . . . D . k .',
    },
  ],
};

export default play(score);
