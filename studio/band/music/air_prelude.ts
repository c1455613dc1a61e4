import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// A lamp in somebody else's house, and all those drawers. Three steps on tiptoe, and one stands still and looks: that is the whole tune,
// and each drawer opens a little further than the one before. Everything in this house has two faces, a smile and a shiver, and they are
// half a step apart: B and B flat in the first strain, D and D flat in the second. The bass goes down the stairs meanwhile, step by step.
// The fourth drawer is one too many: nobody breathes, and it is shut again.

const drawers = '.d .f .e a5 | .e .g .f _b3 a2';
const looks = `${drawers} | a g f a d'3 c' | b5 a g2 | d'3 c' _b g f g | a4 f2 d2 | .e .^g .f d'5 | ^c'3 b a2 z2`;
const tooMany = `${drawers} | .f .a .g .c' .g ._b .a _e'-`;
const shuts = "d'4 a f a2 | _b2 a g d4 | .e .g .f e3 ^c2 | d6 z2";

// Whoever keeps one company here hums the same notes, but slowly and in the major, as if it were his house.
const company = 'c2 f2 e2 a2- | a2 g f d4 | d2 g2 f2 _b2- | _b2 a g e2 g2';
const warmly = "f2 a2 c'4 | d'4 c' _b f2 | _d'4 c' _b f2 | a4 _b2 g2";
const further = "c2 f2 e2 a2- | a2 _b a f2 a2 | _b2 d' c' e'4-";
const home = "e'2 d' c' a2 c'2 | d'3 c' _b g f g | a4 f2 d2 | .e .g .f e3 c2 | f6 z2";

const stairs = 'Dm | C#dim7 | Dm/C | G | Gm/Bb | Dm/A | E7/G# | A7';
const song = 'F C | Dm | Bb . F/A C7/G | C7/G | F/A | Bb | Bbm | F/C C7 | F C | Dm | Gm C | Am | Gm/Bb | F/C | C7 | F';

const steps = '0 . . . 0 . . . | 0 . . . 1 . 0 .';
// They go on until the drawer is open, and then they listen too.
const untilThen = `${Array(5).fill(steps).join(' | ')} | 0 . . . 0 . . . | . . . . . . . .`;

export const score: Score = {
  title: 'Air Prelude',
  key: 'Dm',
  meter: '4/4',
  tempo: 102,
  room: 'cellar',
  bow: 8,
  form: [
    {
      loud: 'mp',
      chords: `${stairs} | Dm | C#dim7 | F/C Eb/Bb | Eb/Bb | Dm/A | Gm | A7 | Dm`,
      oboe: lower(`${looks} | ${tooMany} | _e'6 z2 | ${shuts}`),
      cello: `${'z8 | '.repeat(8)}F8 | G8 | A4 G4 | G6 z2 | F8 | G8 | G8 | F4 z4`,
      celesta: `${'z8 | '.repeat(11)}z4 g'2 _b'2 | z8 | z8 | z8 | z8`,
      lute: '~C, 0 . 2 . . . 3 . | 0 . 3 . . . 2 . | 0 . 2 . . . 2 . | 0 . 2 . 3 . 4 . | 0 . 2 . . . 3 . | 0 . 2 . 3 . . . | 0 . 3 . . . . . | 0 . 2 . 3 . 4 . | 0 . 2 . . . 3 . | 0 . 3 . . . 2 . | 0 . 2 . 0 . 2 . | . . . . . . . . | 0 . 2 . 3 . 2 . | 0 . 2 . 3 . . . | 0 . 3 . . . . . | 0 . 2 . 3 . 4 .',
      bass: `~ ${untilThen} | ${steps} | 0 . . . . . . . | 0 . . . 1 . 0 .`,
      tune: 'oboe',
    },
    {
      loud: 'mp mf',
      bow: 16,
      chords: song,
      cello: `${company} | ${warmly} | ${further} | ${home}`,
      lute: `~C, ${'0 . . . 2 . . . | 0 . 2 . . . 3 . | '.repeat(4)}${'0 . 2 . . . 3 . | 0 . 2 . 3 . . . | '.repeat(3)}0 . 3 . . . . . | 0 . 2 . 3 . 4 .`,
      bass: `~ ${steps}`,
      tune: 'cello',
    },
    // Nobody says anything. The wheel of signs goes round by itself, and once it passes the drawer.
    {
      loud: 'mp',
      chords: 'Bbmaj7 | F/A | Gm7 | Dm/F | Ebmaj7 | Bb/D | E7 | A7/C#',
      lute: '~F, . 1 2 3 4 3 2 . | . 1 2 4 . 3 2 . | . 1 2 3 4 3 2 . | . 1 2 4 3 . 2 .',
      celesta: '~c . . . . . . 3 . | . . . . 2 . . .',
      bass: '~ 0 . . . . . . .',
    },
    // On tiptoe again: three steps, and one stands still. And there are three more steps. At the fourth drawer they don't come; something
    // answers out of it instead, and this time it stays open.
    {
      loud: 'mp',
      chords: `${stairs} | Dm | C#dim7 | F/C Eb/Bb | Eb/Bb | Eb/G | F/A | Bb | C7`,
      oboe: lower(`${looks} | ${tooMany} | _e'6 z2 | z8 | .a .c' ._b f'5 | f'3 d' _b2 d'2 | c'4 d' c' _b g`),
      lute: lower(
        'z5 .D .F .E | z5 .E .G .F | A4 F4 | G4 B4 | G4 D4 | F4 A4 | z5 .E .^G .F | E2 G2 A4 | z5 .D .F .E | z5 .E .G .F | z8 | z8 | .G ._B .A _e5 | z2 F2 A2 c2 | z2 F2 _B2 d2 | z E G _B c _B G E',
      ),
      cello: `${'z8 | '.repeat(12)}.G ._B .A _e5 | c8 | d8 | e6 z2`,
      bass: `~ ${untilThen} | 0 . . . . . . . | 0 . . . 1 . . . | 0 . . . 1 . 0 . | 0 . 0 . 0 . 0 .`,
      tune: 'oboe',
    },
    // That is what was in it: his song, and one knows it oneself.
    {
      loud: 'mf',
      bow: 16,
      chords: song,
      oboe: lower(
        `${company} | ${warmly} | ${further} | e'2 f' g' a'2 e'2 | g'3 f' d' _b2 d' | c'4 a2 f2 | .e .g .f e3 c2 | f6 z2`,
      ),
      cello: lower(`${company} | ${warmly} | ${further} | ${home}`),
      celesta: '~c . . . . . . 3 . | . . . . . . 2 .',
      lute: '~C, 0 . 3 . . . 2 . | 0 . 2 . 3 . 4 .',
      bass: `~ ${steps}`,
      tune: 'oboe',
    },
    // The lamp burns lower. He hums the first page to himself, and puts everything back.
    {
      loud: 'mf mp',
      chords: 'Dm A7/C# | Dm/C | C Dm | Gm A7/C# | F C/E | Dm7 | Gm | A7',
      cello: "d2 f2 e2 a2- | a2 g f d4 | e2 g2 f2 _b2- | _b2 a g e4 | f2 a g c'4- | c'2 _b a f4 | g3 f d2 f2 | e6 z2",
      lute: '~C, 0 . . . 2 . . . | 0 . 2 . . . 3 .',
      bass: `~ ${steps}`,
      tune: 'cello',
    },
  ],
};

export default play(score);
