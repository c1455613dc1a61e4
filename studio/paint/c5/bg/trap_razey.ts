import { skull } from '../../kit/bones';
import { darker } from '../../kit/colour';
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

/** He has wrapped himself up, as the boy did in her dreams: his eyes are at 0. */
const crouched = group(
  standing({ ...raze(razeLooks.grief), behind: [], body: [], before: [] }, {}),
  sheet(cut('10,150! 90,80 170,0! 260,110 300,330 250,560 120,640! -80,640! -10,330', 0.9), '#6c2838', {
    lift: 12,
    edge: 0.7,
  }),
  sheet(
    cut('40,210! -60,120 -140,60 -200,-10! -290,110 -310,330 -250,560 -110,640! 110,640! 110,330', 0.9),
    '#93303a',
    {
      lift: 14,
      edge: 0.8,
    },
  ),
  ['-200,-10 -250,240 -200,480 -110,630', '-200,-10 -140,220 -80,430 0,630', '-200,-10 -60,170 40,340 84,620'].map(
    (line) => sheet(ribbon(line, '16 13 9 3'), '#c05c58', { lift: 4 }),
  ),
);

export const trap_raze = backdrop({
  dark: '#80608a',
  stage: ritualChamber(false, put({ y: -410, scale: 0.64 }, rimmed('#ffffff', { x: -4, y: -4 }, crouched))),
});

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
