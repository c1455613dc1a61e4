import { roseKnife } from '../../kit/belongings';
import { embers } from '../../kit/blaze';
import { titleCard } from '../../kit/cards';
import { darker, lighter } from '../../kit/colour';
import { cut, rect, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { standing } from '../../kit/figure/figure';
import { amulet } from '../../kit/figure/jewels';
import type { Mood } from '../../kit/figure/mood';
import { arch } from '../../kit/house';
import { slime } from '../../kit/lair';
import { glow, lamp } from '../../kit/light';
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
  tilt: 4,
  bow: 6,
  brows: [6, -8],
  knit: 0.9,
  eyes: 0.92,
  lids: [3, 3],
  gaze: [0, 0.9],
  smile: -0.5,
  press: 0.7,
  weep: 0.8,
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

const ash = '#5c4c5c';
/** Nobody could take it off. */
const card = (above: string, title: string) =>
  titleCard({
    above,
    title,
    frames: ['#1c1024', '#3c2040', '#6c3450', '#b85848'],
    heart: [
      print(rect(-20, -20, 1960, 1120), { colours: ['#3c1c34', '#8c3c40', '#f0a060'], from: [0, 0], to: [1, 0.4] }),
      glow(1330, 300, 460, '#ffd090', 0.9),
      sheet(
        cut('860,640! 1000,560 1140,510 1260,440 1380,424 1480,480 1600,540 1760,640! 1760,900! 860,900!', 0.9),
        ash,
        { lift: 12, edge: 0.7 },
      ),
      sheet(cut('900,700! 1080,600 1240,560 1420,540 1560,600 1720,700! 1720,900! 900,900!', 0.9), darker(ash, 0.35), {
        lift: 12,
        edge: 0.6,
      }),
      put({ x: 1320, y: 290, scale: 1.5, turn: -12 }, amulet()),
      embers(4, 1330, 560, 420, 420, 50),
    ],
  });
export const game_over_ari = card('The End', 'Behind me');
export const game_over_ari_de = card('Ende', 'Hinter mir');
export const game_over_ari_ru = card('Конец', 'За моей спиной');
export const game_over_ari_pt = card('Fim', 'Atrás de mim');
export const game_over_ari_it = card('Fine', 'Alle mie spalle');
