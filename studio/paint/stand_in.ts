/*
 * Makes a plain picture for an order that has no painter. The path of the order decides both the
 * kind of picture and its colour, and a figure's offset decides where it stands. Results are kept
 * for the length of the run, so orders that come to the same choice share one.
 */
import type { ModelRecord } from '../../src/data/records';
import type { Recipe } from '../order';
import { type Colour, darker, lighter } from './kit/colour';
import { cut } from './kit/cut';
import { cutout } from './kit/cutout';
import { cloth } from './kit/figure/cloth';
import { ground } from './kit/land';
import { glow, lamp, mist } from './kit/light';
import { backdrop, toplayer } from './kit/scene';
import { print, put, sheet } from './kit/sheet';

/**
 * The first match wins, so order matters: "home_night" takes the colour of `home_`, not of
 * `night`. The last pattern matches any path and has to stay last.
 */
const PLACES: [RegExp, Colour][] = [
  [/home_/, '#a08a5c'],
  [/orc|orchid/, '#7c4668'],
  [/night|dark/, '#3c4278'],
  [/felpris|cell|brash|bold|guard/, '#56646e'],
  [/fel_|guil|mark|mother/, '#b0765a'],
  [/dream|chap_/, '#a04a70'],
  [/inf|horn|raze/, '#8a2a2a'],
  [/swamp|syke|rynn/, '#6c8040'],
  [/riv/, '#3f7a7c'],
  [/camp|forest|tree|tower|fisher|jasper|flora/, '#667a58'],
  [/./, '#5a4a66'],
];

const done = new Map<string, ReturnType<Recipe>>();

/** What stands in for a picture that nobody has painted yet: an empty stage or a hooded figure, in the place's colours. */
const standIn: Recipe<ModelRecord | undefined> = (figure, order) => {
  // Orders other than figures come without one and count as 0. An offset of 0.1 puts the figure at
  // 540 instead of 600.
  const xOffset = figure?.xOffset ?? 0;
  const [place, colour] = PLACES.find(([names]) => names.test(order.out)) ?? PLACES[0];
  // Figures are asked for first, because theirs can end in .png too and would otherwise become
  // `nothing`.
  const paint = order.out.includes('/moc/') ? someone : order.out.endsWith('.png') ? nothing : emptyStage;
  // Whatever else changes the picture has to go into this key, or orders would share a wrong one.
  const key = `${paint.name} ${place} ${xOffset}`;
  const bytes = done.get(key) ?? paint(colour, xOffset)(figure, order);
  done.set(key, bytes);
  return bytes;
};
export default standIn;

const nothing = () => toplayer({ dark: '#ffffff', stage: [] });

const emptyStage = (colour: Colour) =>
  backdrop({
    dark: '#70607c',
    back: [
      print('M0 0h1920v1080H0Z', { colours: [darker(colour, 0.45), colour, lighter(colour, 0.25)] }),
      glow(560, 380, 800, '#ffd9a8', 0.4),
    ],
    stage: [
      lamp(560, 380, 1400, '#fff0dc'),
      [0, 1, 2].map((i) => [
        sheet(ground(i + 2, 640 + i * 130, 30), darker(colour, 0.2 + i * 0.25), { lift: 14 }),
        mist(690 + i * 130, 70, colour, 0.3),
      ]),
    ],
  });

/** The catalogue moves the picture by its offset, so the figure stands as far on the other side of the middle. */
const someone = (colour: Colour, xOffset: number) =>
  cutout(
    put(
      { x: 600 - 600 * xOffset, y: 262 },
      cloth(cut('-70,150! -150,210 -200,420 -220,700! 220,700! 200,420 150,210 70,150!'), colour, {
        folds: ['-80,220 -110,440 -120,720', '60,260 90,460 100,720'],
      }),
      cloth(cut('-128,190! -118,20 -84,-96 0,-158! 88,-92 120,30 130,196! 0,250'), lighter(colour, 0.08)),
      sheet(cut('-68,130! -78,20 -44,-76 4,-104 60,-66 82,30 70,132! 0,176'), darker(colour, 0.82), { lift: 0 }),
    ),
  );
