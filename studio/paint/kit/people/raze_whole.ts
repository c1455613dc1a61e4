import { type Colour, darker, lighter, mix } from '../colour';
import { cut, oval, ribbon } from '../cut';
import { arm } from '../figure/arm';
import { wing } from '../figure/demon';
import { type Pieces, group, print, put, sheet } from '../sheet';

/** Raze from head to hoof, in the measures of a figure: his eyes are at 0, he stands on 960. Seen before a fire, or from afar. */

const horns =
  ribbon('-40,-96 -92,-116 -150,-160 -158,-226 -128,-262', '46 42 32 20 0') +
  ribbon('40,-96 92,-116 144,-156 152,-220 124,-256', '44 40 30 19 0');
const hair = cut(
  '0,-146 -60,-132 -94,-70 -100,20 -124,110 -118,210 -150,290! -104,270 -88,330! -40,270 20,340! 52,272 100,310! 104,210 122,100 100,10 92,-74 56,-132',
  0.8,
);
/** A goat's, from the front: heavy above the knee, thin as a stick below. */
const leg = (x: number, lift: number) =>
  cut(
    `${x - 84},450! ${x - 118},560 ${x - 104},${660 - lift} ${x - 50},${760 - lift}! ${x - 62},${800 - lift} ${x - 44},${860 - lift} ${x - 46},${920 - lift}! ${x - 66},${975 - lift}! ${x + 62},${975 - lift}! ${x + 44},${920 - lift}! ${x + 40},${860 - lift} ${x + 62},${800 - lift} ${x + 50},${750 - lift}! ${x + 104},${660 - lift} ${x + 112},550 ${x + 84},450!`,
    0.8,
  );

interface Pose {
  skin: Colour;
  /** The way of each arm, and what it does: "shoulder elbow wrist". */
  left: readonly [points: string, gesture: Parameters<typeof arm>[1]];
  right: readonly [points: string, gesture: Parameters<typeof arm>[1]];
  /** How far his wings are open, and how they are turned. */
  wings?: readonly [open: number, turn: number];
  /** Between his wings and his body, and before everything. */
  behind?: Pieces;
  before?: Pieces;
  /** How far the near hoof is off the ground. */
  step?: number;
  nod?: number;
}

export function wholeRaze({
  skin,
  left,
  right,
  wings: [open, turn] = [1.2, 0],
  behind,
  before,
  step = 0,
  nod = 0,
}: Pose) {
  const look = { skin, claws: lighter(skin, 0.35), thick: 1.2 };
  const fur = mix(skin, '#1c0c18', 0.6);
  return group(
    [-1, 1].map((side) =>
      put(
        { x: side * 60, y: 270, stretch: side * open, turn: side * turn, scale: 1.5 },
        wing(mix(skin, '#5a1024', 0.5), 0.1),
      ),
    ),
    behind,
    sheet(leg(78, step), darker(fur, 0.2), { lift: 6 }),
    sheet(leg(-70, 0), fur, { lift: 6 }),
    arm(right[0], right[1], look),
    sheet(
      cut('-60,120! -130,168 -200,206 -196,290 -150,400 -140,520! 150,520! 152,400 196,290 200,206 130,168 60,120!'),
      skin,
      { lift: 8 },
    ),
    print(cut('20,170! 30,330 16,520! 150,520! 152,400 196,290 200,206 130,168!'), darker(skin, 0.4), 0.5),
    // What he wears.
    sheet(cut('-150,470! 0,500 152,468! 168,620 140,760! 70,700 10,780! -60,700 -130,770! -166,620'), '#8a1c28', {
      lift: 9,
    }),
    arm(left[0], left[1], look),
    put(
      { turn: nod },
      sheet(horns, '#d8bc90', { lift: 7, edge: 0.7 }),
      sheet(oval(0, 10, 78, 108), skin, { lift: 4 }),
      sheet(hair, '#241622', { lift: 9, edge: 0.5 }),
    ),
    before,
  );
}
