import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Everywhere in the world children are called in at dusk with the same two notes, a small third downwards, and they call back the same
// third upwards: coming! They aren't. (In Dark Fog it is only the fog that answers.) The harp calls again, a step higher, as one does;
// and because it is always a small third, that second call ends on F sharp, too bright for the hour. The evening makes room for it: it
// becomes the key of a whole song. In the middle of a line it goes out, and what is left is an F. Nobody has ever been called in with
// that. But one can live in it, too: two sit by the fire and say four words, "we are still here", first over the F, and then the same
// words over F sharp, for there is still an ember. The horn has the watch, and keeps it.

const call = 'g3 e6 | a3 ^f6';
const fall = 'a2 g e2 d c2';
const further = "b2 a b2 c' d'3 | e'6 d'2 b | c'3 a4 b c' | b3 ^g5 b";

const here = 'A3 G2 A c3- | c6 A3 | _B3 A2 _B d3- | d5 c _B3 | A3 G2 A c3- | c6 d3 | _B5 A G3 | F9';
const under = 'F3 C3 F3 | A6 F3 | G3 F3 G3 | _B5 A G3';
const ember = '^F3 E2 ^F4 | z3 A3 ^F3 | G5 F E3 | C6 z3';
const floor = 'F,,3 E,,3 F,,3 | A,,6 F,,3 | G,,9 | _B,,6 G,,3 | ^F,,9 | ^F,,6 D,3 | G,,6 C,3 | F,,3 C,3 D,3';
const fireside = 'F C7/E F | F/A . F | Gm | Bb . Gm | D7/F# | D7/F# | Gm . C7 | F . Dm';

export const score: Score = {
  title: 'Evening Fall',
  key: 'Am',
  meter: '9/8',
  tempo: 66,
  room: 'hall',
  form: [
    // She calls, and is answered at once. Nobody comes. She mutters something on her way back to the door. Then she goes up the hill, to
    // see further.
    {
      loud: 'mf',
      chords: 'Am7 | D/A | Fmaj7 | Em | C/E | D/F# | G | C/G | F/A | E7/G# | Am/G Fmaj7 E7 | Am . A7',
      harp: `${call} | ${fall} A | B6 d2 e | g3 e5 g | a3 ^f5 a | ${further} | ${fall} B | A9 & A,,3 C6 | A,,3 D6 | F,,3 A,3 C3 | E,,2 B,, G,2 B, E3 | E,,4 C2 [EG]3 | ^F,,4 D2 [^FA]3 | G,,3 D3 [GB]3 | G,,3 [CE]2 G c3 | A,,4 [CF]2 [FA]3 | ^G,,3 [B,E]2 B d3 | [G,,CE]3 [F,,A,C]3 [E,,^G,D]3 | A,,2 E, [A,C]3 [A,^C]3`,
      clarinet: `z6 e g2 | z6 ^f a2${' | z9'.repeat(6)} | A9 | ^G9 | E6 D3 | C6 ^C3`,
      tune: 'harp',
    },
    // The bright note has a song of its own, and at the top of it stands the bright note. They begin it again, and it is night.
    {
      loud: 'mf',
      chords: 'D | G/D . D | G/B | A7/C# | D | D/F# | G/D Dm . | Dm/F',
      clarinet: lower(
        "a3 ^f4 g a | b3 a2 ^f d3 | d'3 b3 ^c'2 d' | ;e'3 ^c'2 d' e'3 | ^f'6 d'3 | a3 ^f4 g a | b3 a2 f d3 | a3 f6",
      ),
      harp: '~d . . . . 1 . 3 . . | . . . . . . . 2 . | . . . . 3 . . . . | . . . . . . 4 . . | . . . . 4 . 5 . . | . . . . . . 3 . . | . | . . . . . 3 . 4 . & D,6 A,3 | D,6 ^F,3 | B,,6 G,3 | ^C,6 G,3 | D,3 A,3 ^F,3 | ^F,,6 D,3 | D,9 | F,,9',
      tune: 'clarinet',
    },
    // The stars come out, one more in every bar.
    {
      loud: 'mf',
      pace: 0.86,
      chords: 'Fmaj7 | Bbmaj7/F | Gm7/F | C7/E',
      harp: "z6 e'3 | z3 d'3 a3 | z2 _b d'3 f'3 | z2 g2 _b2 c' e'2 & F,,3 [A,CE]6 | F,,3 [_B,DA]6 | F,,3 [_B,DF]6 | E,,3 G,3 [_B,E]3",
      clarinet: 'A9- | A9 | G9- | G6 z3',
      tune: 'harp',
    },
    // Somebody says it. When he says it again there is a second one, who has been there all the time. He has the F sharp, and in the
    // middle of it he answers the call.
    {
      loud: 'mp mf',
      chords: fireside,
      clarinet: here,
      horn: `z9 | z9 | z9 | z9 | ${ember}`,
      harp: `${under} | z9 | z9 | z9 | z3 A2 c f3 & ${floor}`,
      tune: 'clarinet',
    },
    // Once more over the dark water, and now it is only the water that answers. The last call doesn't sink: she looks up, and there the
    // bright note stands. Somebody has kept it.
    {
      loud: 'mp mf',
      chords: 'Am7 | F/A | Dm/F | E7 | C/E | D | G/B | C/G | F/A | E7/G# | Am/G Fmaj7 E7 | Am',
      harp: `g3 e6 | a3 f6 | ${fall} A | B6 d2 e | g3 e5 g | a3 [^f^f']6 | ${further} | ${fall} B | A9 & A,,4 G2 E3 | A,,4 A2 F3 | F,,3 A,3 D3 | E,,2 B,, ^G,2 B, E3 | E,,3 G,2 C G3 | D,,3 A,3 z3 | B,,4 [DG]2 B3 | G,,3 E2 G c3 | A,,3 C2 F A3 | ^G,,4 [B,E]2 d3 | G,,3 F,,3 E,,3 | A,,2 E, A,3 C3`,
      horn: `${'z9 | '.repeat(5)}z3 ^F6 | D3 G4 A2 | G6 E3 | F9 | E9 | E3 C3 ^G,3 | A,9`,
      tune: 'harp',
    },
    // The others are asleep. He sings the song of the bright hour low, to wake nobody, and without its light. It can be sung so, too, and
    // now it gets to its end.
    {
      loud: 'mf',
      chords: 'Dm | Gm/D . Dm | Bb | A7/C# | Dm . Bb | F/A | Gm . C7 | F . Dm',
      horn: lower(
        lower("a3 f4 g a | _b3 a2 f d3 | d'3 _b3 c'2 d' | ;e'3 ^c'2 d' e'3 | f'6 d'3 | c'3 a4 g a | _b3 a2 g e3 | f9"),
      ),
      clarinet: 'z9 | z9 | z9 | z9 | f6 d3 | c3 A4 G A | _B3 A2 G E3 | F9',
      harp: '~g . . . . . . 2 . . | . | . . . . . . 3 . . | . . . . . . 3 . . | . . . 3 . 4 . . . | . . . . . . 3 . . | . | . . . 1 . 2 3 . . & D,6 A,,3 | D,6 F,,3 | _B,,6 D,3 | ^C,6 G,,3 | D,6 _B,,3 | A,,6 C,3 | G,,6 C,3 | F,,3 C,3 D,3',
      tune: 'horn',
    },
    // She says the four words to herself, and he is still awake, and so is the ember.
    {
      loud: 'mp',
      chords: 'D7/F# | D7/F# | Gm . C7 | F . Dm',
      harp: "a3 g2 a c'3- | c'6 d'3 | _b5 a g3 | f9 & ^F,,9 | ^F,,6 D,3 | G,,6 C,3 | F,,3 C,3 D,3",
      horn: 'z9 | ^F9 | G9 | A6 z3',
      tune: 'harp',
    },
    // The same stars. From the door one hears her mutter, as on every evening.
    {
      loud: 'mf',
      chords: 'Fmaj7 | Bbmaj7/F | Fmaj7 | Em',
      harp: `z6 e'3 | z3 d'3 a3 | ${fall} A | B6 d2 e & F,,3 [A,CE]6 | F,,3 [_B,DA]6 | F,,3 A,3 C3 | E,,2 B,, G,2 B, E3`,
      horn: 'A9- | A9 | z9 | z9',
      tune: 'harp',
    },
  ],
};

export default play(score);
