import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// A lamp in somebody else's house, and all those drawers. Three steps on tiptoe, and one stands still and looks: that is the whole tune,
// and each drawer opens a little further than the one before. Everything in this house has two faces, a smile and a shiver, and they are
// half a step apart: B and B flat in the first strain, D and D flat in the second. The bass goes down the stairs meanwhile, step by step.
// The fourth drawer is one too many (E flat), and it is softly shut again. A low recorder tells it: whoever is on tiptoe doesn't raise his
// voice.

const drawers = '.d .f .e a5 | .e .g .f _b3 a2';
const looks = `${drawers} | a g f a d'3 c' | b5 a g2 | d'3 c' _b g f g | a4 f2 d2`;
// Then one is surer of oneself: the steps no longer wait for the bar, and run into each other.
const tooMany = "e2 ^g f d'4 | ^c'3 b a ; d f e | a5 e g f | _b5 f a g | c' g _b a _e'4- | _e'3 d' _b2 z2";
const shuts = "d'4 a f a2 | _b2 a g d3 f | .e .g .f e3 ^c2 | d6 z2";
// The second time one has seen the smile before, and the shiver follows in its very place.
const looksAgain = `${looks.replace("d'3 c' _b g f g | a4 f2 d2", '_b5 a g2 | f4 a2 d2')} | .e .^g .f d'5 | ^c'3 b a2 z2`;

// Whoever keeps one company here hums the same notes, but slowly and in the major, as if it were his house.
const company = 'c2 f2 e2 a2- | a2 g f d4 | d2 g2 f2 _b2- | _b2 a g e2 g2';
const warmly = "f2 a2 c'4 | d'4 c' _b f2 | _d'4 c' _b f2 | a4 _b2 g2";
const further = 'c2 f e a4- | a2 _b a f2 a2';
const home = 'a4 f2 d2 | .e .g .f e3 g2 | f6 z2';

const stairs = 'Dm | C#dim7 | Dm/C | G | Gm/Bb | Dm/A | E7/G# | A7';
const song = 'F C | Dm | Bb . F/A C7/G | C7/G | F/A | Bb | Bbm | F/C C7';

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
      chords: `${stairs} | Dm | C#dim7 | F/C Eb/Bb | Eb/Bb | Dm/A | Gm Gm/Bb | A7 | Dm`,
      recorder: lower(`${looks} | ${tooMany} | ${shuts}`),
      cello: `${'z8 | '.repeat(4)}G8 | F8 | E8- | E6 z2 | z8 | z8 | A4 G4 | G6 z2 | z8 | z8 | z8 | z6 A _B`,
      // Mostly it answers where the voice holds still.
      lute: 'D,4 F2 d2 | ^C,4 G2 e2 | C,4 F2 A2 | G,,2 D2 G2 d2 | _B,,4 D4 | A,,2 F2 A2 d2 | ^G,,5 E B2 | A,,2 E2 A,4 | D,2 F2 d4 | ^C,2 G2 ^c4 | C,4 G4 | _B,,4 G2 _e2 | A,,2 [DF]6 | G,,4 G2 _B2 | A,,4 A2 G2 | [D,F]4 .A2 z2',
      bass: `~ ${steps} | 0 0 | 0 0 | 0 | 0 0 | 0 . . . 0 . . . | 0 | 0 0 | 0 0 | 0 0 | 0 | 0 0 | 0 0 | 0 . . . . . . . | 0 . . . 1 . 0 .`,
      tune: 'recorder',
    },
    {
      loud: 'mp',
      bow: 16,
      chords: song,
      cello: `${company} | ${warmly}`,
      lute: '~A, 0 . . . 0 . 2 . | 0 . . . . 3 4 . | 0 . . . 0 . 0 . | 0 . 3 . . . . . | 0 . . . . 3 4 3 | 0 . 2 3 . . . . | 0 . 2 3 . . . . | 0 . 3 . 0 . . .',
      bass: '~ 0 0 | 0 | 0 . 0 0 | 0',
      tune: 'cello',
    },
    // One joins in, and far too loudly for this house. He takes the song home again.
    {
      loud: 'p mp',
      bow: 16,
      chords: 'F | Dm | Gm C | Am',
      recorder: `${further} | _b2 d' c' e'4- | e'3 d' c'4`,
      cello: "a4 c'4 | a4 d'4- | d'4 c'4- | c'4 a2 c'2",
      lute: '~C 0 . . . . 2 3 . | 0 . 2 . . . 3 . | 0 . . . 0 . 2 3 | 0 . 2 . 3 . . .',
      bass: '~ 0 0 | 0 | 0 0 | 0',
      tune: 'recorder',
    },
    {
      loud: 'mp p',
      bow: 16,
      chords: 'Gm/Bb | F/C | C7 | F',
      cello: `d'3 c' _b g f g | ${home}`,
      lute: '~A, 0 . 2 3 . . . . | 0 . . 2 . . . . | 0 . . . 1 . . . | 0 . 2 . 4 . . .',
      bass: '~ 0 0 | 0',
      tune: 'cello',
    },
    // Nobody says anything. The whole house stands half a step beside the world, in D flat, and a string goes up to the same note three
    // times, each time in one step fewer. A drawer is tried, and left alone. Then somebody pushes it half a step, and one is back.
    {
      loud: 'mp p',
      bow: 16,
      chords: 'Db | . | . | . | Gbmaj7 | . | Ab7/Eb | A7/C#',
      celesta: "z8 | z8 | z8 | ._d ._g .f _a5 | z8 | z8 | ._e ._g .f c'5 | .e .g .^f ^c'5",
      cello: 'f8- | f8 | f8- | f8 | f8- | f8 | _e8 | e8',
      lute: 'z2 _D2 F2 _A2 | _d8 | z4 F2 _A2 | _d8 | z6 _B2 | _d8 | z8 | z8',
      bass: '~ 0 | . | 0 | . | 0 | . | 0 | 0',
      tune: 'celesta',
    },
    // On tiptoe again, and something rises in the dark while the stairs go down. Once one stands still, and there are three more steps.
    // Then one doesn't move at all, and there they are. At the fourth drawer they don't come.
    {
      loud: 'mp p',
      chords: `${stairs.replace('| G |', '| G7 |')} | Dm | C#dim7 | F/C Eb/Bb | Eb/Bb`,
      recorder: lower(`${looksAgain} | z8 | z8 | f a g c' g _b a _e'- | _e'6 z2`),
      lute: 'z4 D2 F2 | z4 E2 G2 | D4 F4 | z2 D2 F4 | G4 D4 | D4 F4 | z5 .E .^G .F | E2 G2 A,4 | z5 [.D.d] [.F.f] [.E.e] | z5 [.E.e] [.G.g] [.F.f] | z8 | z8',
      cello: 'F8 | G8 | A6 z2 | F2 A2 G2 d2- | d8- | d4 A4 | B4 z4 | z8 | A8 | G8 | z8 | z8',
      bass: `~ ${`${steps} | `.repeat(5)}0 . . . 0 . . . | .`,
      tune: 'recorder',
    },
    // Something answers out of it instead, and this time it stays open.
    {
      loud: 'p mf',
      chords: 'Eb/G | F/A | Bb | C7',
      recorder: lower("z8 | .a .c' ._b f'5 | f'3 d' _b2 d'2 | c'4 d' c' _b g"),
      lute: '.G ._B .A _e5 | z2 F2 A2 c2 | z2 D2 F2 _B2 | z E G _B G4',
      cello: 'z3 _B5 | c8 | d8 | e6 z2',
      bass: '~ 0 . . . . . . . | 0 . . . 1 . . . | 0 . . . 1 . 0 . | 0 . 0 . 0 . 0 .',
      tune: 'recorder',
    },
    // That is what was in it: his song, and one knows it oneself. He keeps still enough for the D flat to be noticed, and
    // a single high note lights up above it.
    {
      loud: 'mp',
      bow: 16,
      chords: song,
      recorder: lower(
        `${company.replace('c2 f2', 'c3 f').replace('d2 g2', 'd3 g')} | ${warmly.replace('_b2 g2', 'g2 _b2')}`,
      ),
      cello: 'z8 | z8 | z8 | z4 c4- | c2 f2 a4 | f8- | f8- | f4 e4',
      celesta: `${'z8 | '.repeat(6)}z2 f'6 | z8`,
      lute: '~A, 0 . . . 0 . 2 4 | . . . . . 2 3 4 | 0 . . . 0 . 0 . | . . 3 . . 5 . . | 0 . . 2 . 3 . . | . 2 3 . . . . . | 0 . 3 . . . . . | 0 . 2 . 0 . . .',
      bass: '~ 0 0 | 0 0 | 0 . 0 0 | 0 0',
      tune: 'recorder',
    },
    // Halfway through one forgets once more to keep one's voice down.
    {
      loud: 'mp mf',
      bow: 16,
      slowing: true,
      chords: 'F | Dm | Gm C7 | C7',
      recorder: `${further} | _b2 d' c' e'4- | e'2 d' c' d'2 e'2`,
      cello: 'a6 g2 | f4 d4 | d4 _B4- | _B8',
      lute: '~C 0 . . . . 2 3 4 | 0 . 2 3 . . . . | 0 . . . 0 . 2 3 | 0 . 2 . 3 . 4 .',
      bass: '~ 0 0',
      tune: 'recorder',
    },
    // Then it isn't F that stands under the top, but D flat: the shiver was a whole bright room, and he sings in it.
    {
      loud: 'mf mp',
      bow: 16,
      chords: 'Db | Bbm | F/C C7 | F',
      recorder: "f'6 _e'2 | f'4 _d'2 _b2 | a2 c' a g4 | f6 z2",
      cello: '_A2 _d c f4 | f2 _e c _d4 | c4 _B4 | A6 z2',
      lute: '~C 0 . 2 3 . . 4 . | 0 . 2 3 . . . . | 0 . . . 0 . 2 . | 0 . 2 . 3 . 4 .',
      bass: '~ 0 0',
      tune: 'recorder',
    },
    // The lamp burns lower. He hums the first page to himself, and the steps go back the way they came.
    {
      loud: 'mp p',
      chords: 'Dm A7/C# | Dm/C | Dm/F | C7/E | F | Dm7 | Gm | A7',
      cello: "d2 f2 e2 a2- | a2 f d A4 | z8 | z8 | f2 a g c'4- | c'2 _b a f4 | g3 f d2 f2 | e6 z2",
      lute: '[D,A,]4 [^C,G,]4 | C,4 z F A2 | .A .E .F D5 | ._B .F .G E5 | F,4 C2 F2 | D,4 z C F2 | G,,4 [_B,D]4 | A,,4 ^C2 E2',
      bass: '~ 0 0 | 0',
      tune: 'cello',
    },
  ],
};

export default play(score);
