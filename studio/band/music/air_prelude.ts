import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// A lamp in somebody else's house, and all those drawers. Three steps on tiptoe, and one stands still and looks; each drawer opens a
// little further than the one before. Everything here has two faces, a smile and a shiver, half a step apart: B and B flat. The bass goes
// down the stairs meanwhile, and misses one. An oboe tells it, low and sly: whoever is on tiptoe doesn't raise his voice.
const looks = ".d .f .e a5 | .e .g .f _b3 a2 | a g f a d'3 c' | b6 z2";
const shivers = '_b5 a g2 | f4 a2 d2';
const third = ".e .^g .f d'5";
// Then the steps come before the bar, and one drawer is too many: E flat. It squeaks, and is softly shut again.
const early = "^c'2 b a z .d .f .e";
const tooMany = "a5 .f .a .g | _e'6 z2 | d'4 _b2 f2 | c'3 _b g4";
const squeaks = "z5 .f .a .g | ._e' z7";
const shuts = 'f3 g a4 | _b3 a g2 f2 | .e .g .f e3 ^c2 | d6 z2';

// Whoever keeps one company here hums nearly the same notes, but slowly and in the major, as if it were his house.
const company = 'c2 f2 e2 a2- | a2 g f d4 | d2 g2 f2 _b2- | _b2 a g e2 z2';
const warmly = "f2 a2 c'4 | d'4 c' _b f2";
const shadow = "_d'4 c' _b f2 | a4 _b g e2";

const steps = '0 . . . 0 . . . | 0 . . . 1 . 0 .';

export const score: Score = {
  title: 'Air Prelude',
  key: 'Dm',
  meter: '4/4',
  tempo: 102,
  room: 'cellar',
  bow: 8,
  form: [
    { loud: 'mp', chords: 'Dm | A7', lute: '~C . . 1 2 3 . . .', celesta: '~ . 3', bass: '~ 0 . . . 0 . . .' },
    {
      loud: 'p mf',
      chords: 'Dm | C#dim7 | Dm/C | G | Gm/Bb | Dm/A | E7/G# | A7 | Dm | Ebmaj7/G | Bb/F | C7/E | Dm | Gm | A7 | Dm',
      oboe: lower(`${looks} | ${shivers} | ${third} | ${early} | ${tooMany} | ${shuts}`),
      // The lamp, on what one looks at. Into the last drawer it doesn't shine.
      celesta: `z3 a5 | z3 _b3 a2 | z8 | b6 z2 | _b5 z3 | z8 | z3 d'5${' | z8'.repeat(9)}`,
      recorder: `${'z8 | '.repeat(8)}${squeaks}${' | z8'.repeat(6)}`,
      // In there the D holds out against the E flat, until that gives way.
      cello: `${'z8 | '.repeat(9)}d8- | d4 F4 | G4 _B4 | A8 | G8- | G8 | F6 A2`,
      // It moves where the voice holds still.
      lute: 'z4 A, D A,2 | z4 E, G, E,2 | z4 F, A, F2 | z2 B, D B,2 D2 | z2 G, D G,2 D2 | z2 D,2 A,2 F,2 | z4 B, E ^G2 | z4 G,4 | z2 A, D A,4 | z2 _B, _E5 | z2 _B, D _B,4 | z4 G, _B, G,2 | z4 A, D F2 | z4 _B,2 D2 | z4 G,4 | z2 F, A, D4',
      bass: `~ ${steps} | ${steps} | ${steps} | ${steps} | 0 . . . 0 . . . | 0 . . . . . . . | 0 . . . 0 . . . | 0 . . . 0 . . . | ${steps} | 0 . . . 0 . . . | 0 . . . 1 . 0 .`,
      tune: 'oboe',
    },
    {
      loud: 'mp',
      bow: 16,
      chords: 'F C | Dm | Bb . F/A C7/G | C7/G | F/A | Bb | Bbm | F/C C7 | F C | Dm | Gm/Bb C7 | F',
      cello: `${company} | ${warmly} | ${shadow} | c2 f2 e2 {_b}a2- | a2 d' c' a2 f2 | g2 _b a g2 e2 | f6 z2`,
      lute: '~F, 02 . . . 01 . . . | 0 . . . 1 2 3 . | 01 . . . 01 . 02 . | 0 . . . 1 . 2 . | 0 . . . 1 2 3 2 | 0 . 1 2 . . . . | 0 . 1 2 . 3 . . | 0 . 2 . 0 . . . | . . 23 . . . 23 . | . . 23 . . . 23 . | . . 23 . . . 23 . | . . 1 2 3 . . .',
      // The second time he puts his heel down.
      bass: `~ ${'. | '.repeat(8)}0 . . . 0 . . . | 0 . . . 1 . 0 . | 0 . . . 0 . . . | 0 . . . 0 . . .`,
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
      tune: 'celesta',
    },
    // Steps on the stairs, coming up. A smile, a shiver, and there the box gives the note that it owed, all by itself.
    {
      loud: 'mp',
      chords: 'Dm | G/D | Gm/D | . A7',
      lute: '~C . . 1 2 3 . . . | . . 2 3 4 . . . | . . 3 4 . . . . | . . . . 1 . 2 .',
      celesta: '~a . | . | . . . . 1 . . . | .',
      bass: '~ 0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . . . . . . | .',
    },
    // The next steps on tiptoe are the lute's: somebody is here.
    {
      loud: 'mp',
      chords: 'Bbmaj7 | C#dim7/Bb . . A7 | Dm/A | G7 | Gm | Dm/A | E7/G# | A7 | Dm | Eb/G | F/A | C7',
      oboe: lower(
        `z3 a5 | z3 _b3 a2 | a g f a {e'}d'3 c' | b6 z2 | d'3 c' _b g f g | a4 f2 d2 | e2 ^g f {e'}d'4 | ${early} | a5 .f .a .g | _e'5 .g ._b .a | f'6 e' d' | c'3 _b g2 z2`,
      ),
      recorder: `${'z8 | '.repeat(8)}${squeaks} | z8 | z8`,
      cello: 'F8 | G8 | A8 | D8- | D8 | A8 | B8 | G8 | F8 | G8 | c8 | c4 _B4',
      lute: '.D .F .E z D4 | .E .G .F z E,4 | z4 F4 | z4 F,2 B,2 | z4 _B,2 D2 | z4 D,4 | z4 E,2 E2 | z4 E,4 | z2 A,2 D4 | z2 _B,2 _E4 | z4 F,2 A,2 | z2 G,2 _B,2 G,2',
      bass: '_B,4 z2 .D2 | _B,4 z2 A,2 | A,4 z2 .A,2 | G,4 z2 .B,2 | G,4 z2 ._B,2 | A,4 z4 | ^G,4 z2 .B,2 | A,4 .G,2 .E,2 | D4 z2 .A,2 | G,4 z2 ._B,2 | A,4 z2 .F2 | C4 z2 .E,2',
      tune: 'oboe',
    },
    // That is what was in it: his song, and he is singing it. One answers before one has thought. The bass goes up the stairs now.
    {
      loud: 'p mp',
      bow: 16,
      chords: 'F C/G | F/A Bb | Gm/Bb Bb/D | C7/E C7 | F | Bb | Bbm | F/C C7',
      cello: `${company.replace('c2 f2 e2 a2', 'c3 f e2 {_b}a2').replace('d2 g2', 'd3 g')} | ${warmly.replace('f2 a2', 'f g a2')} | ${shadow}`,
      oboe: 'z8 | z4 f4 | d4 f4 | e4 z4 | z8 | f8- | f6 _d2 | c4 e2 z2',
      lute: 'A,4 C4 | C4 _B,2 F,2 | G,4 D4 | C4 _B,2 G,2 | z2 C2 A,2 F,2 | z2 F,2 _B,4 | z2 F,4 _D2 | A,4 E,2 G,2',
      bass: '~F, 0 . . . 0 . . .',
      tune: 'cello',
    },
    // Now one sings it too, still on tiptoe, and further than he did. D flat, which was only a shadow, is a whole bright room: they sing in
    // it together, the music box as well, and on the way home there is no shadow.
    {
      loud: 'mf f',
      bow: 16,
      chords: 'F Am/E | Dm | Gm C7 | Db | Gb | Db/F Ab | Bbm | C7/G | F/A | Bb | F/C C7 | F',
      oboe: lower(
        ".c .f .e {_b}a5- | a2 _b a f2 a2 | _b2 d' c' e'4 | f'2 _a'6- | _a'2 _g' f' _d'4 | _a2 _d'2 c'2 f'2- | f'2 _e' _d' _b4- | _b2 a g e2 z2 | f2 a2 c'4 | d'2 {g'}f'4 d'2 | c'4 _b g e2 | f6 z2",
      ),
      cello: 'z8 | F8 | G4 _B4 | _A4 _d4 | _B8 | _d2 f2 _e2 _a2- | _a2 _g f _d4 | c4 _B4 | A8 | F8 | F4 _B4 | A6 z2',
      celesta: `${'z8 | '.repeat(5)}_d2 f2 _e2 _a2- | _a2 _g f _d4${' | z8'.repeat(5)}`,
      lute: 'A,4 C2 A,2 | z2 F,2 A,4 | _B,4 E,2 G,2 | z2 _A,2 F4 | z2 _D2 _G4 | z2 _A,2 z2 C2 | z4 F,2 _B,2 | z4 E,2 _B,2 | z4 F,2 A,2 | z2 F,2 D4 | A,4 E,2 G,2 | z2 A,2 C2 A,2',
      bass: `~ 0 . . . 0 . . . | 0 . . . 1 . 0 . | 0 . . . 0 . . . | 0 0 | 0 0 | 0 0 | 0 0 | 0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . . . . . . | 0 . . . 0 . . . | ${steps}`,
      tune: 'oboe',
    },
    // The lamp burns lower. He hums the first page in his own slow step, and the music box gets to its end in time. Then one tiptoes out.
    {
      loud: 'mp p',
      chords: 'Dm A7/C# | Dm/C | C Dm | Gm A7/C# | F | Gm A7 | Dm | .',
      cello:
        "d2 f2 e2 {_b}a2- | a2 g f d4 | e2 g2 f2 _b2- | _b2 a g e2 z2 | f2 a g c'4 | _b2 a g {f}e2 ^c2 | d8- | d4 z4",
      celesta: `${'z8 | '.repeat(4)}z4 d' c' a2 | _b4 z4 | z8 | z8`,
      lute: '~C, 03 . . . 03 . . . | 0 . . . 2 3 . . | 03 . . . 02 . . . | 0 . . . 0 2 3 . | 02 . . . 3 . . . | 0 . 2 . 0 . 2 . | . . 5 6 7 . . . | .',
      bass: `~ ${'. | '.repeat(6)}0 . . . 0 . . . | 0`,
      tune: 'cello',
    },
  ],
};

export default play(score);
