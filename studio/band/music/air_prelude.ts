import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// A lamp in somebody else's house, and all those drawers. Three steps on tiptoe, and one stands still and looks: that is the whole tune,
// and each drawer opens a little further than the one before. Everything in this house has two faces, a smile and a shiver, and they are
// half a step apart: B and B flat in the first strain, D and D flat in the second. The bass goes down the stairs meanwhile, step by step.
// The fourth drawer is one too many (E flat), and it is softly shut again. A low recorder tells it: whoever is on tiptoe doesn't raise his
// voice.

const drawers = '.d .f .e a5 | .e .g .f _b3 a2';
const looks = `${drawers} | a g f a d'3 c' | b5 a g2 | d'3 c' _b g f g | a4 f2 d2 | .e .^g .f d'5 | ^c'3 b a2 z2`;
// The second time one has seen the smile before, and the shiver follows in its very place.
const looksAgain = looks.replace("d'3 c' _b g f g | a4 f2 d2", '_b5 a g2 | f4 a2 d2');
// Then one is surer of oneself, and the steps run into each other.
const tooMany = "d f e a5 | e g f _b3 a2 | f a g c' g _b a _e'-";
const shuts = "d'4 a f a2 | _b2 a g d4 | .e .g .f e3 ^c2 | d6 z2";

// Whoever keeps one company here hums the same notes, but slowly and in the major, as if it were his house.
const company = 'c2 f2 e2 a2- | a2 g f d4 | d2 g2 f2 _b2- | _b2 a g e2 g2';
const warmly = "f2 a2 c'4 | d'4 c' _b f2 | _d'4 c' _b f2 | a4 _b2 g2";
const further = "c2 f2 e2 a2- | a2 _b a f2 a2 | _b2 d' c' e'4-";
const home = "e'2 d' c' a2 c'2 | d'3 c' _b g f g | a4 f2 d2 | .e .g .f e3 c2 | f6 z2";

// When somebody else sings it, he keeps still enough for the D flat to be noticed.
const besides = 'z8 | z8 | z8 | z4 E4 | A8 | F8- | F8- | F4 E4';

const stairs = 'Dm | C#dim7 | Dm/C | G | Gm/Bb | Dm/A | E7/G# | A7';
const song = 'F C | Dm | Bb . F/A C7/G | C7/G | F/A | Bb | Bbm | F/C C7 | F C | Dm | Gm C | Am | Gm/Bb | F/C | C7 | F';

const steps = '0 . . . 0 . . . | 0 . . . 1 . 0 .';
// They go on until the drawer is open, and then they listen too; the second time they hold their breath.
const untilThen = (listen: string) => `${Array(5).fill(steps).join(' | ')} | 0 . . . 0 . . . | ${listen}`;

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
      recorder: lower(`${looks} | ${tooMany} | _e'3 d' _b2 z2 | ${shuts}`),
      cello: `${'z8 | '.repeat(10)}A4 G4 | G6 z2 | z8 | z8 | z8 | z6 A _B`,
      // It moves where the voice holds still.
      lute: 'D,4 A,2 F,2 | ^C,4 _B,2 G,2 | C,2 A,6 | B,,2 G,2 B,2 D2 | _B,,2 G,6 | A,,2 F,2 A,4 | ^G,,4 D,4 | A,,4 E,2 G,2 | D,4 F,2 A,2 | ^C,4 G,2 _B,2 | C,4 _B,,4 | _B,,4 _E,2 _B,2 | A,,2 F,6 | G,,4 D,2 _B,2 | A,,4 G,4 | D,2 A,2 F,2 A,2',
      bass: `~ ${untilThen('0 . . . . . . .')} | ${steps} | 0 . . . . . . . | 0 . . . 1 . 0 .`,
      tune: 'recorder',
    },
    {
      loud: 'p mp',
      bow: 16,
      chords: song,
      cello: `${company} | ${warmly} | ${further} | ${home}`,
      lute: `~C, ${'0 . . . 2 . . . | 0 . 2 . . . 3 . | '.repeat(4)}${'0 . 2 . . . 3 . | 0 . 2 . 3 . . . | '.repeat(3)}0 . 3 . . . . . | 0 . 2 . 3 . 4 .`,
      bass: '~ 0 . . . . . 0 . | 0 . . . . . . .',
      tune: 'cello',
    },
    // Nobody says anything. The wheel of signs goes round by itself, and now and then a drawer passes.
    {
      loud: 'p',
      chords: 'Bbmaj7 | F/A | Gm7 | Dm/F | Ebmaj7 | Bb/D | E7 | A7/C#',
      celesta: '.d .f .e a5 | z8 | ._B .d .c f5 | z8 | z8 | z8 | .E .^G .F d3 ^c2- | ^c4 z4',
      lute: '~A, . . . 1 2 3 2 . | . 1 2 4 . 3 2 . | . . . 1 2 4 3 . | . 1 2 4 3 . 2 . | . 1 2 3 4 3 2 . | . 1 2 4 . 3 2 . | . . . 1 2 4 3 . | . 1 2 4 3 . 2 .',
      bass: '~ 0 . . . . . . .',
      tune: 'lute',
    },
    // On tiptoe again: three steps, and one stands still. And there are three more steps. At the fourth drawer they don't come; something
    // answers out of it instead, and this time it stays open.
    {
      loud: 'mp p',
      chords: `${stairs.replace('| G |', '| G7 |')} | Dm | C#dim7 | F/C Eb/Bb | Eb/Bb | Eb/G | F/A | Bb | C7`,
      recorder: lower(`${looksAgain} | ${tooMany} | _e'6 z2 | z8 | .a .c' ._b f'5 | f'3 d' _b2 d'2 | c'4 d' c' _b g`),
      lute: lower(
        'z5 .D .F .E | z5 .E .G .F | A4 F4 | z4 B4 | G4 D4 | D4 F4 | z5 .E .^G .F | E2 G2 A4 | z5 .D .F .E | z5 .E .G .F | z8 | z8 | .G ._B .A _e5 | z2 F2 A2 c2 | z2 F2 _B2 d2 | z E G _B c _B G E',
      ),
      cello: 'z8 | z8 | z8 | F2 A2 G2 d2- | d6 G2 | F4 A4 | B4 z4 | z8 | F8 | G8 | z8 | z8 | z3 _e5 | c8 | d8 | e6 z2',
      bass: `~ ${untilThen('. . . . . . . .')} | 0 . . . . . . . | 0 . . . 1 . . . | 0 . . . 1 . 0 . | 0 . 0 . 0 . 0 .`,
      tune: 'recorder',
    },
    // That is what was in it: his song, and one knows it oneself, so well that halfway through one forgets to keep one's voice down. He
    // joins in where he always sang it, and leaves the top to the guest.
    {
      loud: 'mp p',
      bow: 16,
      chords: song,
      recorder: `${lower(`${company} | ${warmly}`)} | ${further} | ${home}`,
      cello: `${besides} | c2 f2 e2 a2- | a2 _b a f2 a2 | g2 _b a c'4- | c'2 _b a e2 a2 | _b3 a g d2 _b, | c4 A2 F2 | G4 _B4 | A6 z2`,
      lute: 'F,4 G,4 | D,4 A,2 F,2 | _B,,4 A,,2 G,,2 | G,,2 _B,,2 E,2 G,2 | A,,2 F,2 C2 F,2 | _B,,2 F,2 D2 F,2 | _B,,2 F,2 _D2 F,2 | C,2 A,2 G,2 _B,2 | F,4 G,4 | D,2 A,2 F,2 A,2 | G,,4 C,2 G,2 | A,,2 E,2 C2 E,2 | _B,,2 G,6 | C,4 A,4 | C,4 G,4 | F,2 A,2 C2 A,2',
      bass: `~ ${steps}`,
      tune: 'recorder',
    },
    // The lamp burns lower. He hums the first page to himself, and puts everything back.
    {
      loud: 'mp p',
      chords: 'Dm A7/C# | Dm/C | C Dm | Gm A7/C# | F C/E | Dm7 | Gm | A7',
      cello: "d2 f2 e2 a2- | a2 f d A4 | e2 g2 f2 _b2- | _b2 a g e4 | f2 a g c'4- | c'2 _b a f4 | g3 f d2 f2 | e6 z2",
      lute: '~C, 0 . . . 2 . . . | 0 . 2 . . . 3 .',
      bass: `~ ${steps}`,
      tune: 'cello',
    },
  ],
};

export default play(score);
