/*
 * Paints who is caught in the trap, who comes for him, and, apart from these, a blade being
 * offered. Most of the pictures fill the same `ritualChamber` with a different captive, and two of
 * them add a figure in front and pass the finished backdrop through `rush`. The close view builds
 * the trap alone on a plain ground. `wrapped` and `crouched` make the captive who hides in his own
 * wings. The last picture shares nothing with the chamber: it hangs three layers of cloth on each
 * side, each darker and further out, so that strips of the earlier ones stay visible.
 */
import { skull } from '../../kit/bones';
import { type Colour, darker, lighter } from '../../kit/colour';
import { cut, oval, rect, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { standing } from '../../kit/figure/figure';
import { ritualChamber, trap } from '../../kit/lair';
import { glow, lamp, rimmed } from '../../kit/light';
import { raze, razeLooks } from '../../kit/people/raze';
import { screamingBoy, trappedBoy } from '../../kit/people/raze_trapped';
import { wholeRaze } from '../../kit/people/raze_whole';
import { rush } from '../../kit/rush';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet } from '../../kit/sheet';

// The chamber behind the door, and who is in the trap.

export const trap_razey = backdrop({ dark: '#80608a', stage: ritualChamber(false, trappedBoy) });

/** For a moment the whole room is a streak, and he is a hole in the light of the door. */
export const trap_razey_b = rush(
  backdrop({
    dark: '#7c4c60',
    stage: [
      ritualChamber(true, trappedBoy),
      put(
        { x: 350, y: 330, scale: 0.36, turn: -8 },
        wholeRaze({
          skin: '#3a1020',
          left: ['-180,230 -320,300 -400,160', 'reach'],
          right: ['180,240 330,380 380,540', 'hang'],
          wings: [0.8, -14],
          step: 110,
        }),
      ),
    ],
  }),
  [350, 400],
  190,
  undefined,
  0.1,
);

/** His arm has done something, and it comes nearer. */
export const trap_razey_b2 = rush(
  backdrop({
    dark: '#7c5064',
    stage: [
      ritualChamber(false, trappedBoy),
      put(
        { x: 520, y: 300, scale: 0.92, turn: -10 },
        standing(
          {
            ...raze(razeLooks.evil),
            before: arm('-150,260 130,420 400,200', 'open', { skin: '#c4704e', claws: '#f4e0b8', thick: 1.5 }),
          },
          {},
        ),
      ),
      lamp(560, 300, 700, '#ffe0d0', 0.9),
    ],
  }),
  [620, 300],
  260,
  undefined,
  0.12,
);

/**
 * There is no chamber here, only `trap` on a plain ground, with its origin at the lower edge. The
 * boy's -410 is counted in the trap's measure: at 1.9 it is 779, which lifts him from 1100 to 321.
 * His own 0.8 is enlarged in the same way, to 1.52.
 */
export const trap_razey_zoom = backdrop({
  dark: '#705c84',
  stage: [
    print(rect(-20, -20, 1960, 1120), { colours: ['#2c1024', '#4c1c34'] }),
    put(
      { x: 960, y: 1100, scale: 1.9 },
      trap(put({ y: -410, scale: 0.8 }, rimmed('#ffffff', { x: -3, y: -4 }, screamingBoy))),
    ),
  ],
});

/**
 * A wing laid round its owner like half a coat: an elbow at his side, a wrist with a claw above his shoulder, and long
 * fingers that close it over his breast.
 */
const wrapped = (skin: Colour) => {
  // Every finger and every piece of skin starts from this point, kept as text because it is
  // spliced into outlines. The round joint further down repeats -196,-34 as numbers, and the claw
  // is placed by hand, so both must be moved along with it.
  const wrist = '-196,-34';
  // Finger ends, from the breast down to the side. The same index picks a finger's end here and
  // its bend in `middles`.
  const tips = ['176,268', '150,452', '30,610', '-150,690'];
  // One fewer than the tips, since each lies between two of them and pulls the edge of the skin
  // inwards. Halfway between the first two tips is 163,360, but the hollow is at 96,352, so the
  // edge hangs in a curve.
  const hollows = ['96,352', '44,520', '-92,620'];
  const bone = lighter(skin, 0.2);
  // The bends are used for the skin and for the bones, so the two stay together. They are also
  // split at the comma and turned into numbers for the joints, so a corner mark such as "0,78!"
  // would give NaN there.
  const middles = ['0,78', '2,196', '-62,300', '-166,330'];
  // The order makes the layers: the back of the wing, then the skins from the last to the first,
  // so that the foremost and lightest ends on top, then the fingers over them, and the arm with
  // its joints and claw over all.
  return group(
    sheet(cut(`${wrist}! -252,60 -318,200 -330,350! -300,560 ${tips[3]}! ${wrist}!`, 0.7), darker(skin, 0.3), {
      lift: 10,
      edge: 0.7,
    }),
    [2, 1, 0].map((i) =>
      sheet(
        cut(`${wrist}! ${middles[i]} ${tips[i]}! ${hollows[i]} ${tips[i + 1]}! ${middles[i + 1]}`, 0.7),
        darker(skin, i * 0.12),
        { lift: 8, edge: 0.7 },
      ),
    ),
    tips.map((tip, i) => [
      sheet(ribbon(`${wrist} ${middles[i]} ${tip}`, '22 17 13 2'), darker(bone, i * 0.1), { lift: 6, edge: 0.8 }),
      sheet(oval(...(middles[i]!.split(',').map(Number) as [number, number]), 13), darker(bone, i * 0.1), {
        lift: 4,
        edge: 0.8,
      }),
    ]),
    sheet(ribbon(`-318,360 -276,150 ${wrist}`, '50 44 30'), bone, { lift: 9, edge: 0.8 }),
    sheet(oval(-318, 362, 34) + oval(-196, -34, 25), lighter(bone, 0.06), { lift: 7, edge: 0.8 }),
    sheet(cut('-214,-50! -218,-80 -196,-104! -194,-78 -182,-52!', 0.8), '#c8a090', { lift: 6, edge: 0.9 }),
  );
};

/** He has wrapped himself up, as the boy did in her dreams: his eyes are at 0. */
const crouched = group(
  standing({ ...raze(razeLooks.grief), behind: [], body: [], before: [] }, {}),
  put({ x: 10, y: 106, stretch: -1 }, wrapped('#6c2838')),
  put({ x: -8, y: 78 }, wrapped('#93303a')),
);

/**
 * In `crouched` the lists emptied after the spread take away his body, and the two wings stand in
 * for it. The mirrored, darker wing sits 28 lower and comes first, so the other closes over it.
 */
export const trap_raze = backdrop({
  dark: '#80608a',
  stage: ritualChamber(false, put({ y: -410, scale: 0.64 }, rimmed('#ffffff', { x: -4, y: -4 }, crouched))),
});

/**
 * The face of the blade and its dark half both come from this colour. The dark half repeats the
 * right edge of the face point for point, from 8,-440 down to 27,-46, so a change to one outline
 * is needed in the other as well. The blade is drawn upright and tilted only by the arm's `lean`;
 * that arm is enlarged by 1.55, which brings the hand from 716,362 to about 1110,561.
 */
const steel = '#d4202f';
/** Bent like a flame, its point up; the hand goes around 0. */
const blade = group(
  sheet(
    cut(
      '-27,-46! -40,-130 -14,-200 -34,-268 -8,-330 -16,-380 8,-440! 16,-370 30,-320 10,-262 34,-196 14,-128 27,-46!',
      0.9,
    ),
    steel,
    {
      lift: 12,
      edge: 0.9,
    },
  ),
  print(
    cut('0,-46! -8,-130 12,-200 -10,-266 12,-326 0,-376 8,-440! 16,-370 30,-320 10,-262 34,-196 14,-128 27,-46!', 0.9),
    darker(steel, 0.45),
    0.8,
  ),
  sheet(cut('-62,-70! -30,-54 30,-54 62,-70! 74,-48 34,-40 -34,-40 -74,-48!', 0.7), '#e4d0b0', { lift: 8, edge: 0.9 }),
  sheet(cut('-12,-42! 12,-42! 14,62! -14,62!', 0.5), '#3c2030', { lift: 6, edge: 0.7 }),
  [-30, -14, 2, 18, 34, 50].map((y) => pen(`M-12 ${y}L12 ${y - 6}`, '#c8a070', 3.5)),
  sheet(oval(0, 74, 19), '#e4d0b0', { lift: 7, edge: 0.9 }),
);

/** What a witch carries under her robe who has no arms. */
export const cere_blade = backdrop({
  dark: '#6c5080',
  stage: [
    print(rect(-20, -20, 1960, 1120), { colours: ['#1c1030', '#3c2458', '#1c1030'], to: [1, 0], from: [0, 0] }),
    glow(960, 360, 900, '#a888f0', 0.9),
    glow(900, 340, 520, '#d9c8ff', 0.9),
    [0, 1, 2].map((i) => [
      sheet(
        cut(
          `-60,-60! ${790 - i * 150},-60! ${520 - i * 150},330 ${460 - i * 160},700 ${560 - i * 200},1140! -60,1140!`,
          0.8,
        ),
        ['#4c3c74', '#3a2c5c', '#281c44'][i]!,
        { lift: 22, edge: 0.7 },
      ),
      sheet(
        cut(
          `1980,-60! ${1130 + i * 150},-60! ${1410 + i * 130},330 ${1470 + i * 140},700 ${1360 + i * 180},1140! 1980,1140!`,
          0.8,
        ),
        ['#42346a', '#322450', '#22163a'][i]!,
        { lift: 22, edge: 0.7 },
      ),
    ]),
    // She is watching whether it is taken.
    sheet(
      cut('1230,372! 1300,430 1362,366! 1440,440 1486,560 1500,1140! 1090,1140! 1120,560 1160,440', 0.8),
      '#54407c',
      {
        lift: 14,
        edge: 0.7,
      },
    ),
    print(
      ribbon('1300,430 1290,560 1310,1100', '6 20 30') + ribbon('1390,440 1410,600 1420,1100', '4 16 26'),
      '#2c1c48',
      0.6,
    ),
    put(
      { x: 1290, y: 404, scale: 1.9, turn: 6 },
      skull('#b8a8c8', '#5c4878', '#1c1030'),
      [-1, 1].map((side) => glow(side * 28, -62, 40, '#d9c8ff', 1)),
    ),
    glow(1060, 440, 260, '#ff4a50', 0.5),
    put(
      { scale: 1.55 },
      arm('800,760 770,560 716,362', 'hold', {
        skin: '#e6b896',
        sleeve: '#6c5a4c',
        covers: 0.8,
        thick: 1.1,
        holds: blade,
        lean: -72,
      }),
    ),
    lamp(960, 340, 1000, '#f0e4ff', 1),
    lamp(1020, 420, 360, '#ffb0a8', 0.5),
  ],
});
