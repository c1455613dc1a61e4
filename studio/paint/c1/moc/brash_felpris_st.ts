import { cut, oval, ribbon } from '../../kit/cut';
import { cutout } from '../../kit/cutout';
import { type Piece, group, print, put, sheet, within } from '../../kit/sheet';

// The torch is behind him, so he has no face; there is a great deal of the rest.

const night = '#1a111e';

/** What lies so deep inside a path that the fire behind it does not reach there. */
const inside = (path: string, deep: number, colour: string) =>
  put({ x: deep, y: deep * 1.2 }, within(path, put({ x: -2 * deep }, print(path, colour))));

/** A dark sheet right before a fire: only its edge burns. */
const against = (path: string, burn = 1): Piece =>
  group(
    sheet(path, '#ffb65c', { lift: 14, edge: 0.6 }),
    within(
      path,
      inside(path, 3.5 * burn, '#c4622c'),
      inside(path, 8 * burn, '#6a2e28'),
      inside(path, 15 * burn, '#38192a'),
      inside(path, 24 * burn, night),
      // The further from the flame, the darker.
      print(path, { colours: [`${night}00`, `${night}66`, night], to: [0, 0.8] }),
    ),
  );

const fur = cut(
  '-90,112! -128,92 -172,96! -160,116! -214,104 -256,122! -236,142! -286,144 -322,176! -296,190! -340,208 -366,250! -338,258! -372,292 -386,342! -360,342! -388,400 -392,470! -374,462! -396,560 -400,760! 404,760! 400,560 376,470! 396,476 392,404 364,350! 390,350 376,298 344,264! 372,256 346,214 302,196! 328,182 290,150 242,148! 262,126 218,108 166,120! 178,98 130,94 92,110! 0,160',
  0.95,
);
const mane = cut(
  '-66,140! -96,158! -98,122! -130,126! -116,84! -146,66! -124,34! -142,-4 -134,-72 -112,-112! -122,-128! -84,-136 -34,-162 10,-166 50,-156 106,-122 132,-62 134,-4! 152,28! 126,52! 142,92! 112,98! 112,140! 78,126! 50,148 -40,148',
);
const face = cut('-74,-74! -84,-10 -78,62 -54,112 -16,138! 16,138! 54,114 80,64 84,-8 76,-74! 0,-104');
/** The torch finds one side of his face, and of that only what stands out. */
const features = group(
  // Brow, cheek and jaw, each in three steps towards the light.
  [
    ['-90,-96! -40,-84 -22,-56 -20,-22! -40,-30 -64,-26 -90,-8!', '#4a2228'],
    ['-90,-90! -60,-78 -42,-54 -36,-31! -62,-28 -90,-10!', '#8a4430'],
    ['-92,-80! -70,-66 -62,-44 -62,-29! -90,-12!', '#d07e44'],
    ['-92,18! -62,20 -40,24 -26,44! -32,66 -46,84 -52,116! -92,100!', '#4a2228'],
    ['-92,16! -64,22 -44,32! -48,54 -60,72 -62,104! -92,90!', '#8a4430'],
    ['-92,14! -72,24 -62,36! -66,52 -74,66 -72,84! -92,70!', '#e09050'],
    ['-64,96! -40,112 -20,120 2,122! -6,142 -30,142! -64,124!', '#6a342c'],
    ['-52,112! -36,122 -20,126! -22,140 -36,138!', '#b06a3c'],
  ].map(([path, colour]) => print(cut(path!, 0.6), colour!)),
  // The nose stands before all that.
  print(cut('-16,-30! -22,0 -38,32! -42,42 -30,48! -12,48 -8,36! -8,0', 0.6), '#2c1620'),
  print(cut('-18,-28! -26,2 -41,34! -40,43 -32,44! -24,26 -16,0', 0.6), '#c87640'),
  // A mouth that is shut, and stays so.
  print(cut('-42,80! -26,75 -10,78 12,80! -8,84 -28,86!', 0.6), '#120a16'),
  print(cut('-38,86! -26,90 -8,87! -12,96 -28,98!', 0.6), '#8a4430'),
  // One eye gives the light back; from the other comes hardly anything.
  print(cut('-66,-4! -48,-18 -28,-8! -30,4 -50,6!', 0.7), '#1a0e18'),
  print(cut('-59,0! -46,-9 -31,-1! -44,5', 0.7), '#ffe2ac'),
  print(oval(-44, -2, 5, 5.6), '#1a0e18'),
  print(cut('8,0! 22,-8 38,0! 22,5', 0.7), '#6e5450'),
  print(oval(21, -2, 4.6, 5), '#140c19'),
  print(ribbon('-68,-24 -44,-30 -20,-18', '5 11 8'), '#1a0e18'),
  print(ribbon('4,-18 24,-28 46,-18', '0 6 0'), '#3c2026'),
);
// He leans on his own knee and has all the time in the world.
const forearm = cut(
  '330,420! 250,430! 176,330 128,236! 92,214 82,180 96,160! 104,140 124,138! 134,122 154,126! 164,114 184,124 188,146! 210,176 206,206! 250,280 310,360!',
);

export const brash_felpris_st = cutout(
  put(
    { x: 708, y: 262, scale: 1.14 },
    against(fur),
    against(cut('150,760! 150,560 186,430 260,370! 340,392 384,480 396,760!'), 0.6),
    put(
      { turn: -6, y: 8 },
      against(mane, 0.62),
      // Blond, where the fire comes through.
      [
        ['14,-156 -50,-132 -96,-78 -112,-14', '#c4622c'],
        ['16,-150 -34,-116 -78,-56 -92,10 -100,60', '#8a4028'],
        ['22,-152 70,-126 104,-70 112,-10', '#a8502a'],
        ['18,-146 52,-104 84,-40 92,30 106,80', '#6a2e28'],
        ['-104,20 -116,50 -108,84', '#8a4028'],
        ['108,30 120,60 110,96', '#6a2e28'],
      ].map(([line, colour]) => print(ribbon(line!, '0 8 7 0'), colour!, 0.85)),
      print(face, '#140c19', 0.9),
      within(face, features),
    ),
    against(forearm, 0.5),
    [
      ['106,142 112,168 108,190', '#8a4028'],
      ['132,130 138,160 132,186', '#6a2e28'],
      ['160,122 166,152 160,180', '#6a2e28'],
    ].map(([line, colour]) => print(ribbon(line!, '0 5 0'), colour!, 0.9)),
  ),
);
