import { play } from '../score/play';
import type { Score } from '../score/score';

// Two big men in white cloaks who find this funny. The horn tells a long joke, with boots in the middle, and keeps its
// widest leap for the moment before the ending. Just when he has them all waiting, the cello, who has heard it before, gives the
// ending away, five notes straight down. She hums "Thunderbird", to have something in her head. They have heard that too, and in
// the end it is she who has to say the last word of the joke.

const joke = '.E2 .A2 ^G A3 | c4 B A E2 | .F2 .A2 ^G A3 | B2 A ^G ;E2 F ^F';
const build = 'E4 z2 .E .E | F2 .F .F G2 A2 | ^G A B ^G A2 B2 | A .A .A .A B2 c2';
const ending = "z2 .e'2 .d' .c' .b2";
const boots = "c'2 .c' .c' d'2 c'2 | c'2 b2 g4 | a2 .a .a b2 a2";
const tread = '0 . . . 3 . . . | 0 . . . 3 . 0 .';
const march = '~ 0 . . . 0 . 3 .';
const drums = 'D . . s . . k . | D . . s . k . .';

export const score: Score = {
  title: 'Dark Fog',
  key: 'Am',
  meter: '4/4',
  tempo: 84,
  room: 'field',
  lilt: [0, 0.05, 0, 0.05],
  bow: 4,
  form: [
    {
      loud: 'mp',
      chords: 'Am | Dm/A',
      horn: 'z4 .A2 .A2 | z4 .A2 .F2',
      bass: `~ ${tread}`,
      drum: `~ ${drums}`,
    },
    // Robbed of his ending, he tells it to the end all the same, and into his beard.
    {
      loud: 'mp mf',
      chords: 'Am | Am/E | Dm | E7 | C/E | F | A7/C# | Dm | E7/D | Am/C | Bb | E7/B | Am/C | Dm | E7 | Am/C',
      horn: `${joke} | .G2 .c2 B c3 | A4 G F C2 | ${build} | .F2 .d2 ^c d3- | d2 z6 | c4 B2 A2 | A G F2 E2 D2 | z2 .E2 .D .C .B,2 | A,4 z4`,
      cello: `z8 | z8 | z8 | z8 | z8 | z8 | z4 .e .e ^c2 | f8 | e8 | e8 | f6 z2 | ${ending} | a4 z4 | z8 | z8 | z4 .a2 .b2`,
      bass: `~ ${`${tread} | `.repeat(3)}0 . . . 0 . . . | 0 . . . 0 . . . | 0 . 0 . 0 . 0 . | 0 . 0 . 0 . 0 . | 0 . . . . . . . | . | 0 . . . . . . . | 0 . . . 3 . . . | 0 . . . 3 . . . | 0 . . . 3 . 0 .`,
      lute: `~E, ${'. | '.repeat(6)}. . 2 . . . 3 . | . . 2 . . . 3 . | . . 2 . . . . . | . | . | . | . | . . . . 2 . . . | . . . . 2 . . . | . . 2 . . . 3 .`,
      drum: `~ ${`${drums} | `.repeat(3)}D . . s . . k . | D . . s . k k . | D . . . D . . . | D . . . D . . . | D . . . . . . . | . | D . . . . . k . | D . . s . . . . | . . . s . . k . | D . . s . k . .`,
      tune: 'horn',
    },
    // The other one was there, remembers the boots, and tells the beginning over again.
    {
      loud: 'mf',
      chords: 'F | Em | Dm | Am/C | F/A | Bb | Dm | E7',
      cello: `${boots} | a2 g2 e2 ;a b | .a2 .c'2 b c'3 | d'4 c' _b f2 | a2 f4 a2 | ^g6 z2`,
      horn: 'z8 | z4 .E .E B,2 | z8 | z8 | z8 | z8 | z8 | z2 .B, .B, .^G,2 z2',
      bass: march,
      drum: '~ D . s . D . s k | D . s . D . k .',
      tune: 'cello',
    },
    // They look at her. She is at home, for as long as the tune lasts; when she begins again, they are there.
    {
      loud: 'mp',
      pace: 0.96,
      chords: 'C/E | Em/B | F/C C/E | G/F | C/E | F | Dm7 G7 | C/E',
      viola: 'C3 D E4 | G6 E2 | A4 G2 E2 | D4 G2 B2 | c3 d e4 | a4 g f e2 | f3 e d2 B2 | c3 d e2 z2',
      cello: 'G8 | z2 B2 c2 B2 | A4 G4 | z2 G2 B2 d2 | e4 G4 | z2 c2 d2 c2 | A4 G4 | z2 G2 E2 D2',
      bass: 'E,4 z4 | B,4 z4 | C4 E,4 | F,4 z4 | E,4 z4 | F,4 z4 | D,4 G,4 | E,4 z4',
    },
    // They laugh softly, and nearer. Where she hums there is nothing else, only a boot.
    {
      loud: 'mp',
      chords: 'Am | Am | Dm/F | Dm/F',
      horn: '.c .c .B .B .A2 z2 | z8 | .A .A .F .F .D2 z2 | z8',
      viola: 'z8 | c3 d e4 | z8 | d3 e f4',
      bass: 'A,2 z6 | z8 | F,2 z6 | z8',
      drum: '~ . . . . . . k . | . . . . . . . D',
      tune: 'horn',
    },
    // The joke again, to her, and she hums against it, until her own tune turns up in it. This time everybody waits for the last
    // note of the ending.
    {
      loud: 'mp f',
      chords: 'Am/C | F | Dm | E7/G# | C/G | C/E F | A7/C# | Dm | E7/D | Am/C | D7/C | E7',
      horn: `${joke} | C3 D E4 | G4 A2 G2 | ${build} | .^F2 .d2 ^c d3- | d2 z6`,
      viola: 'c3 d e4 | f6 e2 | f4 d4 | e6 z2 | z8 | z8 | z8 | z8 | e4 d4 | c4 e4 | ^f6 z2 | z8',
      cello: `z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | ${ending}`,
      bass: '~ 0 . . . 0 . . . | 0 . . . 3 . 0 . | 0 . . . 0 . . . | 0 . . . 3 . 0 . | 0 . . . 0 . . . | 0 . . . 3 . 0 . | 0 . . . 0 . . . | 0 . 0 . 0 . 0 . | 0 . 0 . 0 . 0 . | 0 . 0 . 0 . 0 . | 0 . 0 . 0 . . . | .',
      drum: '~ D . . s . . k . | D . . s . k . . | D . . s . . k . | D . . s . k . . | D . . s . . k . | D . . s . k . . | D . . s . . k . | D . k s . . k . | D . k s . . k . | D . k s . k k . | D . . s . . . . | .',
      tune: 'horn',
    },
    // They look at her, and nobody moves. She knows it, of course; one note, and they roar.
    {
      loud: 'mp',
      chords: 'Am | Am | Am | Am/C',
      viola: 'z8 | z2 A6- | A4 z4 | z8',
      horn: 'z8 | z8 | z8 | .c .c .B .B .A2 z2',
      drum: '~ . | . | . | . . . . k . k k',
      tune: 'viola',
    },
    // Now that it has an ending they tell it properly, both at once, and nobody interrupts.
    {
      loud: 'mf',
      chords: 'Am | F/A | Dm | E7/B | C/E | Bb | E7 | Am',
      cello: `.e2 .a2 ^g a3 | c'4 b a f2 | .f2 .a2 ^g a3 | b2 a ^g ;e2 f ^f | g2 c'4 b a | .f2 .d'2 .^c'2 d'2 | ${ending} | a6 z2`,
      horn: 'A,4 E,4 | F,4 C2 A,2 | D,4 A,4 | ^G,4 B,4 | G,4 E,2 G,2 | F,4 _B,4 | z2 .E2 .D .C .B,2 | A,6 z2',
      bass: '~ 0 . . . . . 0 . | 0 . . . 3 . . . | 0 . . . . . 0 . | 0 . . . 0 . . . | 0 . . . . . 0 . | 0 . . . 0 . 0 . | 0 . . . . . . . | 0 . . . 0 . . .',
      lute: '~E, . . 2 . . . . . | . . . . . . 3 . | . . 2 . . . . . | . . . . . . 3 . | . . 2 . . . 3 . | . . 2 . . . 3 . | . | . . 2 . . . . .',
      drum: '~ D . k s . . k . | D . . s . k k . | D . k s . . k . | D . . s . k . . | D . k s . . k . | D . k s D . k s | D . . . . . . . | D . . s . . k .',
      tune: 'cello',
    },
    // The boots go on into the white, and stop. They have not gone: the joke begins again, right behind her.
    {
      loud: 'mp p',
      chords: 'F | C/E | Dm | Em',
      cello: `${boots} | a g f2 e2 z2`,
      bass: '~ 0 . . . 0 . 3 . | 0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . . . . . .',
      drum: '~ D . . . D . . . | D . . . D . k . | D . . . D . . . | D . . . . . . .',
    },
  ],
};

export default play(score);
