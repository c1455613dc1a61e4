import { bars, lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// A lamp in somebody else's house, and all those drawers. Three steps on tiptoe, and one stands still and looks; each drawer opens a
// little further than the one before. Everything here has two faces, a smile and a shiver, half a step apart: B and B flat. The bass goes
// down the stairs meanwhile, and misses one. A low recorder tells it: whoever is on tiptoe doesn't raise his voice.
const looks = ".d .f .e a5 | .e .g .f _b3 a2 | a g f a d'3 c' | b5 a g2";
const shivers = '_b5 a g2 | f4 a2 d2';
const third = ".e .^g .f d'5";
// Then the steps come before the bar, and one drawer is too many: E flat. It is softly shut again.
const early = "^c'2 b a z .d .f .e";
const tooMany = "a5 .f .a .g | _e'6 d' c' | d'4 _b2 f2 | c'3 _b g4";
const shuts = 'f3 g a4 | _b3 a g2 f2 | .e .g .f e3 ^c2 | d6 z2';

// Whoever keeps one company here hums nearly the same notes, but slowly and in the major, as if it were his house.
const company = 'c2 f2 e2 a2- | a2 g f d4 | d2 g2 f2 _b2- | _b2 a g e2 g2';
const warmly = "f2 a2 c'4 | d'4 c' _b f2";
const shadow = "_d'4 c' _b f2 | a4 _b g e2";
const further = "c2 f2 e2 a2- | a2 _b a f2 a2 | _b2 d' c' e'4";
const turns = "d'3 c' _b g f g | a4 f2 d2";

const steps = '0 . . . 0 . . . | 0 . . . 1 . 0 .';

export const score: Score = {
  title: 'Air Prelude',
  key: 'Dm',
  meter: '4/4',
  tempo: 102,
  room: 'cellar',
  bow: 8,
  form: [
    {
      loud: 'mf mp',
      chords: 'Dm | C#dim7 | Dm/C | G | Gm/Bb | Dm/A | E7/G# | A7 | Dm | Eb/G | Bb/F | C7/E | Dm | Gm | A7 | Dm',
      recorder: lower(`${looks} | ${shivers} | ${third} | ${early} | ${tooMany} | ${shuts}`),
      cello: `${'z8 | '.repeat(9)}_B8 | _B8 | c4 _B4 | A8 | G8- | G8 | F6 A2`,
      // It moves where the voice holds still.
      lute: 'D,4 A, D A,2 | ^C,4 E, G, E,2 | C,4 F, A, F2 | G,2 B, D B,2 D2 | _B,,2 G, D G,2 D2 | A,,2 D,2 A,2 F,2 | ^G,,4 B, E ^G2 | A,,4 G,4 | D,2 A, D A,4 | G,2 _B, _E5 | F,2 _B, D _B,4 | E,4 G, _B, G,2 | D,4 A, D F2 | G,4 _B,2 D2 | A,,4 G,4 | D,2 F, A, D4',
      bass: `~ ${steps} | ${steps} | ${steps} | ${steps} | 0 . . . 0 . . . | 0 . . . . . . . | 0 . . . 0 . . . | 0 . . . 0 . . . | ${steps} | 0 . . . 0 . . . | 0 . . . 1 . 0 .`,
      tune: 'recorder',
    },
    {
      loud: 'mp',
      bow: 16,
      chords: 'F C | Dm | Bb . F/A C7/G | C7/G | F/A | Bb | Bbm | F/C C7 | F C | Dm | Gm C | Am | Gm/Bb | F/C | C7 | F',
      cello: `${company} | ${warmly} | ${shadow} | ${further}- | e'2 d' c' a2 c'2 | ${turns} | e2 g f e2 c2 | f6 z2`,
      lute: '~F, 02 . . . 01 . . . | 0 . . . 1 2 3 . | 01 . . . 01 . 02 . | 0 . . . 1 . 2 . | 0 . . . 1 2 3 2 | 0 . 1 2 . . . . | 0 . 1 2 . 3 . . | 0 . 2 . 0 . . . | 02 . . . 01 . 2 3 | 0 . 1 . . . 2 . | 0 . . . 0 . 2 3 | 0 . 2 . . . 1 . | 0 . . . 1 . . . | 0 . 1 2 . . . . | 0 . . . 1 . . . | 0 . 1 2 3 2 1 .',
      // The second time it puts its heel down.
      bass: '~ 0 . . . 0 . . . | 0 . . . . . . . | 0 . . . 0 . 0 . | 0 . . . . . . . | 0 . . . . . 0 . | 0 . . . . . . . | 0 . . . . . . . | 0 . . . 0 . . . | 0 0 | 0 | 0 0 | 0 | 0 0 | 0 | 0 0 | 0',
      tune: 'cello',
    },
    // In one of the drawers lies a music box. It runs down one note before its end.
    {
      loud: 'p',
      slowing: true,
      chords: 'Bb | Gm | Eb | F7 | Bb/D | Eb | Cm7 F7 | A7',
      celesta: lower(
        "d'2 c' d' f'4 | _b2 a _b d'4 | g2 f g _b2 _e'2 | d'4 c'4 | _b2 _b'4 a' f' | g'4 _e'2 g'2 | d''4 c''4 | a'8",
      ),
      lute: '~F, 0 . . . 1 2 3 2 | 0 . . . 1 2 3 2 | 0 . . . 1 . 2 . | 0 . 1 2 . . 3 2 | 0 . . . 1 2 3 2 | 0 . . . 1 2 3 2 | 0 . 2 . 0 . 2 . | 0 . 1 . 3 . 4 .',
      bass: `~ ${'0 . . . . . . . | '.repeat(6)}0 . . . 0 . . . | 0 . . . . . . .`,
      tune: 'celesta',
    },
    // The note that it owes lies under the next steps on tiptoe, and those are the lute's: somebody is here.
    {
      loud: 'mp',
      chords: 'Bbmaj7 | C#dim7/Bb . . A7 | Dm/A | G7 | Gm | Dm/A | E7/G# | A7 | Dm | Eb/G | F/A | C7',
      recorder: lower(
        `z3 a5 | z3 _b3 a2 | a g f a d'3 c' | b5 a g2 | ${turns} | e2 ^g f d'4 | ${early} | a5 .f .a .g | _e'5 .g ._b .a | f'6 e' d' | c'3 _b g2 e2`,
      ),
      cello: 'F8 | G8 | A8 | D8- | D8 | A8 | B8 | G8 | F8 | G8 | c8 | c4 _B4',
      lute: '.D .F .E z D4 | .E .G .F z E,4 | A,,4 F4 | G,4 F,2 B,2 | G,4 _B,2 D2 | A,,4 D,4 | ^G,,4 E,2 E2 | A,,4 E,4 | D,2 A,2 D4 | G,2 _B,2 _E4 | A,4 F,2 A,2 | C,2 G,2 _B,2 G,2',
      bass: `~ ${steps} | ${steps} | ${steps} | ${steps} | 0 . . . 0 . . . | 0 . . . 0 . . . | ${steps}`,
      tune: 'recorder',
    },
    // That is what was in it: his song, and he is singing it. One answers before one has thought. The bass goes up the stairs now.
    {
      loud: 'p mp',
      bow: 16,
      chords: 'F C/G | F/A Bb | Gm/Bb Bb/D | C7/E C7 | F | Bb | Bbm | F/C C7',
      cello: `${company.replace('c2 f2', 'c3 f').replace('d2 g2', 'd3 g')} | ${warmly} | ${shadow}`,
      recorder: 'z8 | z4 f4 | d4 f4 | e4 z4 | z8 | f8- | f6 _d2 | c4 e2 z2',
      lute: 'A,4 C4 | C4 _B,2 F,2 | G,4 D4 | C4 _B,2 G,2 | F,2 C2 A,2 F,2 | _B,,2 F,2 _B,4 | _B,,2 F,4 _D2 | C,4 C,2 G,2',
      bass: '~F, 0 . . . 0 . . .',
      tune: 'cello',
    },
    // Now one sings it too, still on tiptoe. D flat, which was only a shadow, is a whole bright room: they sing in it together, the music
    // box as well, and on the way home there is no shadow.
    {
      loud: 'mf mp',
      bow: 16,
      chords: 'F Am/E | Dm | Gm C7 | Db | Gb | Db Ab | Bbm | C7/G | F/A | Bb | F/C C7 | F',
      recorder: lower(
        `.c .f .e a5- | ${bars(further, 1)} | f'2 _a'6- | _a'2 _g' f' _d'4 | _a2 _d'2 c'2 f'2- | f'2 _e' _d' _b4- | _b2 a g e2 g2 | f2 a2 c'4 | d'2 f'4 d'2 | c'4 _b g e2 | f6 z2`,
      ),
      cello: 'z8 | F8 | G4 _B4 | _A4 _d4 | _B8 | _d2 f2 _e2 _a2- | _a2 _g f _d4 | c4 _B4 | A8 | F8 | F4 _B4 | A6 z2',
      celesta: `${'z8 | '.repeat(5)}_d2 f2 _e2 _a2- | _a2 _g f _d4${' | z8'.repeat(5)}`,
      lute: 'F,4 E,2 A,2 | D,2 F,2 A,4 | G,,4 C,2 G,2 | _D,2 _A,2 F4 | _G,,4 _D,2 _B,2 | _D,4 _A,,4 | _B,,4 F,2 _B,2 | G,,4 E,2 _B,2 | A,,4 F,2 A,2 | _B,,2 F,2 D4 | C,4 C,2 G,2 | F,2 A,2 C2 A,2',
      bass: `~ 0 . . . 0 . . . | 0 . . . 1 . 0 . | 0 . . . 0 . . . | 0 0 | 0 0 | 0 0 | 0 0 | 0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . . . . . . | 0 . . . 0 . . . | ${steps}`,
      tune: 'recorder',
    },
    // The lamp burns lower. He hums the first page in his own slow step, and the music box gets to its end after all.
    {
      loud: 'mp p',
      chords: 'Dm A7/C# | Dm/C | C Dm | Gm A7/C# | F C/E | Dm7 F7/C | Gm/Bb | A7',
      cello:
        "d2 f2 e2 a2- | a2 g f d4 | e2 g2 f2 _b2- | _b2 a g e4 | f2 a g c'4- | c'2 _b a f4 | g3 f d4 | e4 z .e .g .f",
      celesta: `${'z8 | '.repeat(5)}z4 d' c' a2 | _b6 z2 | z8`,
      lute: '~C, 03 . . . 03 . . . | 0 . . . 2 3 . . | 03 . . . 02 . . . | 0 . . . 0 2 3 . | 02 . . . 0 . 3 4 | 0 . 3 . 0 . . . | 0 . . . 2 . . . | 0 . . . 2 . . .',
      bass: `~ 0 . . . 0 . . . | 0 . . . 0 . 0 . | ${steps} | ${steps} | ${steps}`,
      tune: 'cello',
    },
  ],
};

export default play(score);
