import type { Colour } from '../kit/colour';
import { cut, oval, rect } from '../kit/cut';
import { cutout } from '../kit/cutout';
import { glow } from '../kit/light';
import { hornedHeart, title } from '../kit/mark';
import { backdrop, board } from '../kit/scene';
import { group, print, put, sheet, within } from '../kit/sheet';

// What a device shows of the game before it runs.

const walls: readonly Colour[] = ['#8a3040', '#5a2440', '#331838'];

/** A round hole through many sheets, with the light of Inferno at its end. */
const well = (r: number) =>
  group(
    print(rect(-600, -600, 1200, 1200), { colours: ['#b8452f', '#f0a860', '#c85a38'] }),
    glow(0, -10, r * 1.1, '#ffe6b0', 0.9),
    [1, 1.16, 1.33].map((more, i) =>
      sheet(`M-600-600V600H600V-600Z${oval(i * 4, i * -3, r * more, r * more * 0.985)}`, walls[i], {
        lift: 28,
        edge: 0.5,
      }),
    ),
  );

const tile = cut(
  '150,26! 512,18 874,26! 998,150! 1006,512 998,874! 874,998! 512,1006 150,998! 26,874! 18,512 26,150!',
  0.5,
);
const icon = (width: number) =>
  cutout(within(tile, put({ x: 512, y: 512 }, well(352), put({ y: 50, scale: 2 }, hornedHeart))), {
    size: { width: 1024, height: 1024 },
    kept: width / 1024,
    flat: true,
  });
export const icon_192 = icon(192);
export const icon_512 = icon(512);

/** A device may cut this one to any shape: what matters stays within the middle four fifths. */
export const icon_maskable_512 = board({
  size: { width: 1024, height: 1024 },
  kept: 0.5,
  dark: '#ffffff',
  stage: put({ x: 512, y: 512 }, well(330), put({ y: 40, scale: 1.56 }, hornedHeart)),
});

export const splash = backdrop({
  dark: '#ffffff',
  stage: [
    print(rect(0, 0, 1920, 1080), '#0d0712'),
    glow(960, 430, 900, '#7a2c40', 0.6),
    put({ x: 960, y: 430, scale: 1.25 }, hornedHeart),
    put({ x: 510, y: 640, scale: 0.5 }, title),
  ],
});
