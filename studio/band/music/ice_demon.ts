import { higher, tremolo } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Lady Rivera dances a gavotte on a frozen lake: perfect manners and cold hands. In its second bar the tune falls a whole seventh,
// from F to G sharp, and goes on as if that were a step. Both halves of a gavotte are danced twice. The first time the fall is nothing.
// The second time the ice gives way, and all that is under it has room between two notes of her dance: somebody sings there what was
// sung to her when she was a child. It begins as the gavotte does, but it comes down from its F by all the steps that she leaves out;
// and where it ends she takes the next note of her dance, and nobody has seen anything.
//
// Above, everything is struck or plucked, and a drum that nobody strikes keeps the time. Below, nobody plucks, and time flows.

const home = 'c3 B A2 c2';
const steps = 'f6 e2 | d2 c2 B2 A2 | ^G8';
const ground = 'G,4 D2 G2 | A,4 G4 | _B,4 F4';
const strict = '~ .';

export const score: Score = {
  title: 'Ice Demon',
  key: 'Am',
  meter: '4/4',
  tempo: 100,
  room: 'hall',
  form: [
    // The first half: cold hands, and somebody on tiptoe below. Only the ice has felt the fall: it rings once.
    {
      loud: 'mf',
      chords: 'Am | Dm E7/B | Am/C | E/G# | F/A Dm | G C/E | Dm E7 | Am',
      celesta: higher(
        `${home} | f4 ^G2 B2 | A2 E2 A B c d | e4 E2 E2 | F2 G A d4 | B c B A G2 e2 | d3 c B2 ^G2 | A4 A2 B2`,
      ),
      bass: 'A,4 E2 A2 | D4 B,4 | C4 z2 E2 | ^G,4 z4 | A,4 D2 F2 | G4 E4 | D4 E4 | A,4 z4',
      glasses: 'z8 | z4 ^g4 | z8 | z8 | z8 | z8 | z8 | z8',
      drum: strict,
      tune: 'celesta',
    },
    {
      loud: 'mf',
      chords: 'Am | Dm E7',
      celesta: higher(`${home} | f4 ^G4`),
      bass: 'A,4 E2 A2 | z8',
      glasses: 'z8 | z4 ^g4',
      drum: strict,
      tune: 'celesta',
    },
    // She sinks. Each step of the water holds her for a moment before it lets her through. Something goes down
    // with her, and it is older than the song.
    {
      loud: 'mf',
      pace: 0.96,
      bow: 16,
      chords: 'E/G# | Em/G | D/F# | Dm/F | Am/E | G/D | D/C | C',
      glasses:
        'e8- | e8 | e4 d4- | d4 f2 d2 | d4 c4- | c4 B4- | B4 A4- | A4 G4 & B8- | B8 | A8- | A8- | A8 | G8 | ^F8 | E8',
      cello: '^G8 | G8 | ^F8 | F8 | E8 | D8 | C8- | C8',
      bassoon: '^G,8 | G,8 | ^F,8 | F,8 | E,8 | D,8 | C,8- | C,8',
      bells: "z8 | z4 b2 e'2 | z8 | z8 | z2 c'2 e'4 | d'4 b4 | a4 ^f4 | g8",
      tune: 'glasses',
    },
    // Every other bar is too bright for a cradle.
    {
      loud: 'mp mf',
      pace: 0.96,
      bow: 16,
      chords: 'Cmaj7 | D/C | Cmaj7 | D/C | C | Am/C | G/D | C | Am | F/A | Dm/F Am/E | E7',
      oboe: `c3 B G4 | ^F4 A4 | E2 G B c2 e2 | d6 A2 | e6 c2 | A2 c2 e4 | B2 c d3 B2 | c6 z2 | ${home} | ${steps}`,
      clarinet: 'z8 | A,4 ^F,4 | z8 | A,4 ^F,4 | G,4 E,4 | A,8 | G,4 B,4 | G,8 | E,8 | A,4 C4 | A,4 C4 | B,8',
      cello: 'C8- | C8- | C8- | C8 | C8- | C8 | D8 | C8 | A,8- | A,8 | F,4 E,4- | E,8',
      celesta: `${'z8 | '.repeat(11)}z4 ^g2 b2`,
      tune: 'oboe',
    },
    // Her dance knows nothing. In the bass a single bright note has come up with her.
    {
      loud: 'mf',
      chords: 'Am/C | E/G# | F/A D | G C/E',
      celesta: "a2 e2 a b c' d' | e'4 e2 e2 | f2 g a d'4 | b c' b a g2 e'2",
      bass: 'C4 z2 E2 | ^G,4 z4 | A,4 D2 ^F2 | G4 E4',
      drum: strict,
      tune: 'celesta',
    },
    {
      loud: 'mf',
      chords: 'Dm E7',
      celesta: "d'3 c' b2 ^g2",
      bass: 'D4 E4',
      drum: strict,
      tune: 'celesta',
    },
    // Her partner has been waiting for his turn.
    {
      loud: 'f',
      chords: 'Am',
      mandolin: 'z2 A2 B2 c2',
      celesta: 'a4 z4',
      bass: 'A,4 E4',
      drum: strict,
      tune: 'mandolin',
    },
    // The second half belongs to him. It has a fall of its own, and the ground climbs under it, step by step.
    {
      loud: 'f',
      chords: 'G | A7 | Bb | Bm7b5 | C | Dm7 | E7 | Am',
      mandolin: `d c B c d4 | g2 e2 A2 ^c2 | d2 _B2 d e f g | a4 B3 d | e3 d c2 G2 | F2 G A d2 c2 | B3 ${tremolo('B', 3)}e2 | a4 e2 c2`,
      bass: `${ground} | B,4 z4 | C4 G,2 E2 | D4 z2 D2 | E4 ^G4 | A4 z4`,
      drum: strict,
      tune: 'mandolin',
    },
    {
      loud: 'mp',
      chords: 'G | A7 | Bb | E7sus4',
      celesta: higher('d c B c d2 e f | g2 e2 A2 ^c2 | d2 _B2 d e f g | a4 B4'),
      bass: `${ground} | z8`,
      glasses: 'z8 | z8 | z8 | z4 b4',
      drum: strict,
      tune: 'celesta',
    },
    // She has fallen into the middle of the song, and now it is the ground that moves.
    {
      loud: 'mf',
      pace: 0.96,
      bow: 16,
      chords: 'Am | D/A | Am/C | Dm/F | C/E | Am | G | C Am/C',
      oboe: 'c3 B A4 | ^F4 A4 | E2 A B c2 e2 | d2 f4 d2 | e4 d2 c2 | A2 c2 e4 | B2 c d3 B2 | c4 A2 c2',
      clarinet: 'z8 | A,4 ^F,4 | z8 | F,4 A,4 | G,8 | A,4 C4 | B,4 G,4 | G,4 E,4',
      cello: 'A,8- | A,8 | C8 | F8 | E8 | A8 | G8 | C8',
      tune: 'oboe',
    },
    // She knows the words. Her own fall lies a third above the other one, and so they come down together, by all the steps.
    {
      loud: 'f',
      pace: 0.92,
      bow: 16,
      chords: 'Bb | F/A | Dm Am/E | E7',
      glasses: 'd2 _B2 d e f g | a6 g2 | f2 e2 d2 c2 | B8',
      oboe: `z4 _B c d e | ${steps}`,
      cello: '_B,8 | A,8 | D4 E4- | E8',
      celesta: `${'z8 | '.repeat(3)}z4 b3 d'`,
      tune: 'glasses',
    },
    // This time it is a whole chord, and so the dance ends in a friendlier key than hers.
    {
      loud: 'mf',
      chords: 'C | Dm7 | E7 | A',
      celesta: higher('e2 f d c2 G2 | F2 G A d2 c2 | B6 e2 | a2 ^C2 E4'),
      bass: 'C4 G2 E2 | D4 z2 D2 | E4 ^G4 | A4 z2 A,2',
      drum: strict,
      tune: 'celesta',
    },
    // The guests have gone. She sings it herself, up here, to nobody; and where it ends she takes the next note of her dance.
    {
      loud: 'f',
      pace: 0.96,
      bow: 16,
      chords: 'Cmaj7 | D/C | Cmaj7 | D/C | C/E | F/A | Dm/F Am/E | E7',
      glasses: `c3 B G4 | ^F4 A4 | E2 G B c2 e2 | d6 A2 | e4 c2 e2 | ${steps}`,
      bass: 'C4 z4 | z4 ^F4 | C4 z4 | z4 ^F4 | E4 G4 | A,4 C4 | F4 E4 | E,4 z4',
      celesta: `${'z8 | '.repeat(7)}z4 ^g2 b2`,
      tune: 'glasses',
    },
  ],
};

export default play(score);
