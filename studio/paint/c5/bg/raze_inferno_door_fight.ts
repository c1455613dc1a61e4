import { roseKnife } from '../../kit/belongings';
import { titleCard } from '../../kit/cards';
import { darker, lighter } from '../../kit/colour';
import { cut, rect, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { standing } from '../../kit/figure/figure';
import type { Mood } from '../../kit/figure/mood';
import { arch } from '../../kit/house';
import { slime } from '../../kit/lair';
import { glow, lamp } from '../../kit/light';
import { littleBright } from '../../kit/little';
import { drained } from '../../kit/outpost';
import { earring, skin } from '../../kit/people/ari';
import { ari } from '../../kit/people/ari_bare';
import { pitchTorch } from '../../kit/prison';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, print, put, sheet, within } from '../../kit/sheet';

// Ari stands behind me.

const sleeved = { skin, sleeve: '#98648a', covers: 0.9, flare: 1.5, thick: 0.82 };
const oak = '#6c3448';
const iron = '#30203a';
const way = arch(1560, 900, 520, 760, 0.12);
/** The passage leans: we are no longer on our feet. */
const passage = put(
  { x: 960, y: 540, turn: -9, scale: 1.08 },
  put(
    { x: -960, y: -540 },
    print(rect(-300, -300, 2520, 1700), { colours: ['#2c0c1c', '#6c2430', '#4c1828'] }),
    [0, 1, 2].map((i) =>
      sheet(
        ribbon(`${-100 + i * 260},1300 ${60 + i * 230},500 ${300 + i * 190},40 ${760 + i * 90},-260`, '150 110 90 60'),
        ['#7c2c38', '#6a2434', '#581c2e'][i]!,
        { lift: 14, edge: 0.6 },
      ),
    ),
    sheet(arch(1560, 910, 620, 830, 0.12), '#7c3c44', { lift: 18, edge: 0.8 }),
    sheet(way, oak, { lift: 2, edge: 0.4 }),
    within(
      way,
      [0, 1, 2, 3, 4, 5].map((i) =>
        sheet(rect(1304 + i * 88, 100, 84, 820), i % 2 ? lighter(oak, 0.03) : darker(oak, 0.1), { lift: 4, edge: 0.4 }),
      ),
      [290, 740].map((y) => sheet(rect(1290, y, 560, 44), iron, { lift: 9, edge: 0.7 })),
    ),
    slime(5, 300, 1900, -20, 150),
    put({ x: 1210, y: 330, scale: 1.5 }, pitchTorch(330)),
  ),
);

/** Where she stands over us, how she holds the knife, and how it leans. */
const near = { place: { x: 760, y: 320, scale: 1.2, turn: 5 }, stab: '118,228 330,250 356,-10', lean: 152 };
/** The amulet hangs in the middle, and she stands beside it. */
const beside = { place: { x: 480, y: 320, scale: 1.3, turn: 3 }, stab: '118,228 330,300 520,130', lean: 100 };
const torn: Mood = {
  tilt: -4,
  bow: 8,
  brows: [-16, 9],
  knit: 1,
  eyes: 1.2,
  lids: [6, 0],
  gaze: [0, 0.3],
  smile: -1.1,
  open: 0.7,
  wide: 1.1,
  teeth: 0.8,
  weep: 0.9,
};

const betrayed = ({ place, stab, lean }: typeof near, grey: (...pieces: Pieces[]) => Piece, left?: Pieces) =>
  backdrop({
    dark: left ? '#808080' : '#705068',
    stage: [
      grey(
        passage,
        lamp(1230, 300, 1300, '#ffc080', 1),
        put(
          place,
          standing(
            ari([
              arm('-112,228 -260,400 -330,200', 'curse', sleeved),
              arm(stab, 'hold', { ...sleeved, holds: put({ scale: 1.35 }, roseKnife), lean }),
            ]),
            torn,
          ),
        ),
        lamp(place.x, 300, 560, '#ffe4c8', 0.9),
      ),
      left,
    ],
  });

export const raze_inferno_door_fight = betrayed(near, group);
/** Of all colours, the star in her ear has kept its own. */
export const raze_inferno_door_fight_amu = betrayed(
  beside,
  drained,
  put(beside.place, put({ scale: 0.9, turn: 4 }, glow(-84, 96, 90, '#ffc44c', 0.9), put({ x: -84, y: 66 }, earring))),
);

/** The last that she would have seen, had she turned round. */
const card = (above: string, title: string) =>
  titleCard({
    above,
    title,
    frames: ['#1c1024', '#3c2040', '#6c3450', '#b85848'],
    heart: [
      print(rect(-20, -20, 1960, 1120), { colours: ['#3c1c34', '#8c3c40', '#f0a060'], from: [0, 0], to: [1, 0.4] }),
      glow(1230, 330, 460, '#ffe0a8', 1),
      sheet(cut('-40,560! 700,530 1200,520 1960,544! 1960,900! -40,900!', 0.6), '#5c3044', { lift: 12, edge: 0.7 }),
      put({ x: 1220, y: 552, scale: 1.7 }, littleBright),
      put(
        { scale: 1.5 },
        arm('1260,470 1200,330 1082,212', 'hold', {
          skin: '#4a2440',
          sleeve: '#34183a',
          flare: 1.5,
          covers: 0.86,
          holds: put({ scale: 1.25 }, roseKnife),
          lean: -112,
        }),
      ),
    ],
  });
export const game_over_ari = card('The End', 'Behind me');
export const game_over_ari_de = card('Ende', 'Hinter mir');
export const game_over_ari_ru = card('Конец', 'За моей спиной');
export const game_over_ari_pt = card('Fim', 'Atrás de mim');
export const game_over_ari_it = card('Fine', 'Alle mie spalle');
