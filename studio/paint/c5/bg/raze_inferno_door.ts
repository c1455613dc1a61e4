/*
 * Paints the door with the ear as it stands shut, as it lurches up in a rush, as it flies open,
 * and as it carries lines of scrambled speech in five languages. One corridor takes whatever fills
 * its far end, so the shut door and the open one stand between the same walls. For the riddle,
 * pairs of texts come from `passphrase`, are measured letter by letter, get one scale per language
 * and are laid over the shut door. The pictures are built while the module loads, so the constants
 * they read must stand above the calls.
 */
import { passphrase } from '../../../../src/chapters/c5/passphrase';
import { type Colour, darker, lighter, mix } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { boards, plane } from '../../kit/depth';
import { Dice } from '../../kit/dice';
import { FLESH, fold } from '../../kit/flesh';
import { arch } from '../../kit/house';
import { EMBER, ritualChamber, slime } from '../../kit/lair';
import { glow, lamp, tinted } from '../../kit/light';
import { pitchTorch } from '../../kit/prison';
import { rush } from '../../kit/rush';
import { trappedBoy } from '../../kit/people/raze_trapped';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { across, words } from '../../kit/words';

// A door without a lock. It has an ear instead.

const oak = '#6c3448';
const iron = '#30203a';
const brass = '#e8a850';
/**
 * The shut leaf, the clip round its boards and the open doorway share this outline. It is 700 wide
 * about 960, from 610 to 1310, and the opened halves hinge on the same 960 ± 350, so a new width
 * here has to be carried over to them.
 */
const way = arch(960, 690, 700, 680, 0.12);

const ear = group(
  sheet(oval(0, 0, 74, 84), iron, { lift: 10, edge: 0.8 }),
  [0, 1, 2, 3, 4, 5].map((i) => {
    // Six studs, 60 degrees apart and started at 30. Radii of 62 and 71 keep them 12 and 13 inside
    // the plate's 74 by 84. For i = 1 the angle is 90 degrees, which gives 0,71: straight below
    // the middle, since y grows downwards.
    const turn = (i * 60 + 30) * (Math.PI / 180);
    return sheet(oval(Math.cos(turn) * 62, Math.sin(turn) * 71, 6), brass, { lift: 4, edge: 0.9 });
  }),
  sheet(cut('-26,34! -38,-6 -34,-44 0,-62 32,-46 36,-12 16,14 8,44 -14,54', 0.95), brass, { lift: 12, edge: 0.9 }),
  pen('M-22-8Q-24-42 4-44Q24-38 20-14Q10 4 0 8', darker(brass, 0.55), 9),
  pen('M-12 4Q-14-22 2-24', darker(brass, 0.55), 7),
);

/**
 * The planks are 84 wide and step by 88, which leaves cracks of 4. The flickering lines sit in the
 * middle of three of those cracks: the first plank ends at 696, the next begins at 700, and the
 * line is at 698. Move the planks and the lights must move too. The iron bands are listed after
 * the lights and so cross them.
 */
const door = group(
  sheet(arch(960, 694, 800, 740, 0.12), '#7c3c44', { lift: 18, edge: 0.8 }),
  sheet(way, oak, { lift: 2, edge: 0.4 }),
  within(
    way,
    Array.from({ length: 8 }, (_, i) =>
      sheet(rect(612 + i * 88, -20, 84, 720), i % 2 ? lighter(oak, 0.03) : darker(oak, 0.1), { lift: 4, edge: 0.4 }),
    ),
    // Something flickers behind it, without a pause.
    [700, 876, 1140].map((x, i) => [
      glow(x - 2, [420, 250, 360][i]!, 70, '#b8a0ff', 0.8, 250),
      pen(`M${x - 2} ${[250, 170, 190][i]}V${[600, 420, 590][i]}`, '#f4ecff', 6),
    ]),
    [126, 596].map((y) => [
      sheet(rect(590, y, 740, 44), iron, { lift: 9, edge: 0.7 }),
      Array.from({ length: 9 }, (_, i) =>
        sheet(oval(640 + i * 80, y + 22, 8), lighter(iron, 0.26), { lift: 4, edge: 0.8 }),
      ),
    ]),
  ),
  put({ x: 960, y: 584, scale: 1.12 }, ear),
);

/**
 * `behind` goes in after the floor but ahead of slime, torches and folds of flesh, which may
 * therefore overlap it; `before` closes the list and lies over them.
 */
const passage = (behind: Pieces, ...before: Pieces[]) => [
  print(rect(-20, -20, 1960, 1120), { colours: ['#2c0c1c', '#6c2430', '#3c1424'] }),
  [0, 1, 2].map((i) =>
    sheet(
      cut(
        `${80 + i * 90},720! ${40 + i * 100},420 ${170 + i * 90},160 ${500 + i * 60},-60! ${1420 - i * 60},-60! ${1750 - i * 90},160 ${1880 - i * 100},420 ${1840 - i * 90},720!`,
        0.9,
      ),
      mix('#8c3038', '#3c1428', i * 0.32),
      { lift: 14, edge: 0.6 },
    ),
  ),
  boards(5, plane('120,690 1800,690 2900,1120 -980,1120'), { colour: '#5c3040', rows: 6, long: 0.16 }),
  behind,
  slime(5, 240, 1680, 10, 150),
  put({ x: 276, y: 320, scale: 1.2 }, pitchTorch(330)),
  put({ x: 1644, y: 320, scale: 1.2 }, pitchTorch(330)),
  fold(14, '130,-40 110,120 40,260 70,440 20,620 70,800 130,1120', -1, darker(FLESH, 0.3)),
  fold(15, '1790,-40 1810,100 1890,280 1850,430 1910,640 1850,820 1790,1120', 1, darker(FLESH, 0.34)),
  before,
];

/**
 * Its own `before` comes after the whole corridor, glow and lamp included, so what hangs there is
 * not covered by the flesh at the sides.
 */
const shut = (...before: Pieces[]) =>
  backdrop({
    dark: '#74506c',
    stage: [passage(door, glow(960, 330, 620, '#ff9a60', 0.14), lamp(960, 400, 900, '#ffd0a8', 0.9)), before],
  });
export const raze_inferno_door = shut();

/** What she sees of it with a knife in her back: the floor comes, and the ear listens. */
export const raze_inferno_door_b = rush(
  backdrop({
    dark: '#a04858',
    stage: [
      put({ x: -900, y: -330, turn: -13, scale: 1.5 }, put({ x: 290, y: 210 }, passage(door))),
      print(rect(-20, -20, 1960, 1120), '#c81028', 0.22),
      lamp(960, 420, 1100, '#ffc0a8', 1),
    ],
  }),
  [1235, 385],
  190,
  undefined,
  0.2,
);

/** It takes hold of everything that is loose. */
const draught = (seed: number) => {
  const dice = new Dice(seed);
  return Array.from({ length: 26 }, () => {
    const [turn, from] = [dice.roll(0, 6.28), dice.roll(330, 620)];
    // A point on an ellipse about 960,400, stretched by 1.3 across and pressed to 0.8 in height.
    // With turn 0 and from 400 the three points are about 1480,400, 1629,458 and 1877,514: the
    // added angle bends the streak while it runs outwards.
    const at = (away: number, more: number) =>
      `${960 + Math.cos(turn + more) * away * 1.3},${400 + Math.sin(turn + more) * away * 0.8}`;
    // Width 0 at both ends lets a streak begin and end in a point.
    return print(
      ribbon(`${at(from, 0)} ${at(from * 1.3, 0.14)} ${at(from * 1.8, 0.2)}`, `0 ${dice.roll(4, 10)} 0`),
      '#e8dcff',
      0.5,
    );
  });
};
/**
 * The open doorway takes the place of `door` in the corridor, so it has to bring its own stone
 * frame. The chamber is clipped to `way`; the two halves are not, because their free edges reach
 * from 60 to 770, beyond the hinge side's 110 to 696, and so seem to swing towards us.
 */
export const raze_inferno_door_o = rush(
  backdrop({
    dark: '#74608c',
    stage: [
      passage([
        sheet(arch(960, 694, 800, 740, 0.12), '#7c3c44', { lift: 18, edge: 0.8 }),
        print(way, '#1c0c24'),
        within(way, put({ x: 30, y: 106, scale: 0.62 }, ritualChamber(false, tinted('#2c0824', 0.4, trappedBoy)))),
        // Both halves have flown open.
        [-1, 1].map((side) =>
          sheet(
            poly([
              [960 + side * 350, 110],
              [960 + side * 236, 60],
              [960 + side * 236, 770],
              [960 + side * 350, 696],
            ]),
            side < 0 ? lighter(oak, 0.1) : darker(oak, 0.1),
            { lift: 14, edge: 0.9 },
          ),
        ),
        glow(960, 440, 700, '#c4b0ff', 0.35),
      ]),
      draught(4),
      lamp(960, 420, 1400, '#e4d8ff', 1),
    ],
  }),
  [960, 420],
  330,
  undefined,
  0.14,
);

interface Look {
  colours: Colour[];
  halo: Colour;
  /** How far its letters drift. */
  restless: number;
}
const scrambled: Look = { colours: ['#ffe9bd', '#ffae62', '#f0583a'], halo: '#4a0a14', restless: 1 };
const solved: Look = { colours: ['#ffffff', '#fff2c0', '#ffd070'], halo: '#a83018', restless: 0 };

/**
 * The widest that a line may become, in picture units.
 */
const ROOM = 1210;

/** A line's letters, each with its place from the left, and how wide they are together. */
function set(text: string) {
  // One Cyrillic letter anywhere is enough to choose the hand for the whole line, so a line never
  // mixes the two.
  const hand = /[а-я]/i.test(text) ? 'heavy' : 'quill';
  let width = 0;
  const letters = [...text].flatMap((letter) => {
    if (letter === ' ') {
      width += 52;
      return [];
    }
    const path = words(letter, { x: 0, y: 0, size: 176, hand });
    const [low, high] = across(path);
    // Shifts the letter so that its ink, not its origin, starts at the running width. With 200
    // used so far and ink from 12 to 92, `at` is 188, the ink covers 200 to 280, and the next
    // letter starts at 298.
    const at = width - low;
    width += high - low + 18;
    return { path, at };
  });
  return { letters, width };
}

/** A line of demon speech that hangs in the air before the door, on `y`. */
function floating(text: string, y: number, scale: number, { colours, halo, restless }: Look): Piece {
  // The rolls are made for solved lines as well, but `restless` 0 cancels them, and the letters
  // stand straight on `y`.
  const dice = new Dice(text.length);
  const { letters, width } = set(text);
  return group(
    glow(960, y - 50, 760, EMBER, restless ? 0.3 : 0.55, 170),
    letters.map(({ path, at }) =>
      put(
        {
          x: 960 + (at - width / 2) * scale,
          y: y + dice.roll(-15, 15) * restless,
          turn: dice.roll(-8, 8) * restless,
          scale,
        },
        pen(path, EMBER, 34, 0.16),
        pen(path, halo, 15, 0.95),
        sheet(path, { colours }, { lift: 8, edge: 0.7 }),
      ),
    ),
    lamp(960, y - 50, 900, '#ffc090', 0.5),
  );
}

/** The first `done` lines are solved. Whoever sorts one has it in her hands: it is not on the door. */
function riddle(tongue: keyof typeof passphrase, done: number, sorting = false) {
  const lines = passphrase[tongue];
  // Measures the mixed and the solved form of all lines together, so that nothing changes size
  // when a line is solved. A widest line of 2420 gives 0.5; one of 1000 stays at 1, for short
  // texts are not blown up.
  const scale = Math.min(1, ROOM / Math.max(...lines.flat().map((text) => set(text).width)));
  return shut(
    lines.map(([mixed, right], i) => {
      const isInHand = sorting && i === done;
      const [text, look] = i < done ? [right, solved] : [mixed, scrambled];
      // `false` leaves the row empty. The others stay where they are, as the height comes from the
      // index: 268, 446, 624.
      return !isInHand && floating(text, 268 + i * 178, scale, look);
    }),
  );
}

/**
 * Odd numbers show the lines after 0, 1 and 2 solutions; even ones show the same state with the
 * next line taken away. English goes without a suffix.
 */
export const raze_inferno_door_ana_1 = riddle('en', 0);
export const raze_inferno_door_ana_1_de = riddle('de', 0);
export const raze_inferno_door_ana_1_ru = riddle('ru', 0);
export const raze_inferno_door_ana_1_pt = riddle('pt', 0);
export const raze_inferno_door_ana_1_it = riddle('it', 0);
export const raze_inferno_door_ana_2 = riddle('en', 0, true);
export const raze_inferno_door_ana_2_de = riddle('de', 0, true);
export const raze_inferno_door_ana_2_ru = riddle('ru', 0, true);
export const raze_inferno_door_ana_2_pt = riddle('pt', 0, true);
export const raze_inferno_door_ana_2_it = riddle('it', 0, true);
export const raze_inferno_door_ana_3 = riddle('en', 1);
export const raze_inferno_door_ana_3_de = riddle('de', 1);
export const raze_inferno_door_ana_3_ru = riddle('ru', 1);
export const raze_inferno_door_ana_3_pt = riddle('pt', 1);
export const raze_inferno_door_ana_3_it = riddle('it', 1);
export const raze_inferno_door_ana_4 = riddle('en', 1, true);
export const raze_inferno_door_ana_4_de = riddle('de', 1, true);
export const raze_inferno_door_ana_4_ru = riddle('ru', 1, true);
export const raze_inferno_door_ana_4_pt = riddle('pt', 1, true);
export const raze_inferno_door_ana_4_it = riddle('it', 1, true);
export const raze_inferno_door_ana_5 = riddle('en', 2);
export const raze_inferno_door_ana_5_de = riddle('de', 2);
export const raze_inferno_door_ana_5_ru = riddle('ru', 2);
export const raze_inferno_door_ana_5_pt = riddle('pt', 2);
export const raze_inferno_door_ana_5_it = riddle('it', 2);
