import { type Colour, darker, lighter, mix } from '../colour';
import { cut, poly, ribbon } from '../cut';
import { cloth } from '../figure/cloth';
import { standing } from '../figure/figure';
import type { Mood } from '../figure/mood';
import { type Piece, type Pieces, group, print, put, sheet } from '../sheet';
import { face, skin } from './raze_child';

/** A goat's leg from the side, walking to the right, 150 high, its hoof on 0. Some boys have two. */
export const goatLeg = (fur: Colour): Piece =>
  group(
    sheet(cut('-30,-156! -46,-116 -30,-78! -12,-46 -14,-16! 12,-16! 14,-48 2,-78! 16,-112 30,-156!', 0.7), fur, {
      lift: 5,
      edge: 0.5,
    }),
    sheet(poly('-17,-20 14,-20 24,0 -18,0'), '#2c1c24', { lift: 4, edge: 0.7 }),
  );

interface Robe {
  colour: Colour;
  mood: Mood;
  /** What his arms do, in the measures of a figure: the near one lies before him. */
  far?: Pieces;
  near?: Pieces;
  /** Towards whom he turns. */
  turned?: 'left' | 'right';
  legs?: Pieces;
  behind?: Pieces;
  /** On the cloth. */
  pattern?: Pieces;
}

/** The sleeve and hand of an arm of his. */
export const robed = (colour: Colour) => ({ skin, sleeve: colour, covers: 0.84, flare: 1.7, thick: 0.85 });

/**
 * Orchid's son in a robe that hides nearly everything, in the measures of a figure: his eyes are at 0, he stands on 640.
 */
export function boyInRobe({ colour, mood, far, near, turned, legs, behind, pattern }: Robe): Piece {
  const dark = darker(colour, 0.4);
  const hood = group(
    // Two things under it want out.
    sheet(cut('-72,-96! -78,-140 -62,-172 -46,-140 -30,-120!', 0.8), colour, { lift: 4, edge: 0.6 }),
    sheet(cut('72,-96! 82,-140 68,-172 50,-142 30,-120!', 0.8), darker(colour, 0.1), { lift: 4, edge: 0.6 }),
    sheet(cut('0,-146 -70,-122 -110,-50 -112,40 -92,120 -40,160! 40,160! 94,120 112,40 110,-50 72,-122', 0.9), colour, {
      lift: 8,
      edge: 0.6,
    }),
    print(cut('0,-122 -60,-100 -92,-40 -94,40 -74,110! 74,110! 94,40 92,-40 60,-100', 0.9), dark),
  );
  return group(
    behind,
    legs ?? [
      put({ x: -50, y: 640, scale: 1.25 }, goatLeg('#5c3034')),
      put({ x: 64, y: 640, scale: 1.25 }, goatLeg('#7c4440')),
    ],
    far,
    cloth(
      cut(
        '-60,130! -116,170 -140,260 -150,400 -176,500! -90,522 0,506 90,524 176,500! 150,400 140,260 116,170 60,130!',
        0.8,
      ),
      colour,
      {
        folds: ['-80,190 -90,340 -110,530', '-10,220 -14,380 -6,530', '76,190 90,340 108,530'],
        lights: ['-116,240 -126,380 -148,490'],
        shade: 0.25,
      },
    ),
    pattern,
    standing(
      {
        at: [0, 0],
        face: { ...face, lashes: -1.6, round: 1.34, full: 0.7, arch: 3, lid: 9, turned },
        hair: {
          behind: hood,
          before: [
            sheet(
              cut('-74,-40! -70,-96 -20,-122 40,-120 76,-84 78,-36! 56,-72 20,-92! -20,-84 -52,-66!', 0.8),
              '#2a121e',
              { lift: 5 },
            ),
            sheet(ribbon('0,-110 -22,-84 -20,-56', '26 18 0'), '#3a1a28', { lift: 4 }),
          ],
        },
        body: [],
      },
      mood,
    ),
    // The rim of the hood under his chin.
    sheet(cut('-92,96! -60,142 0,158 60,142 92,96! 84,150 0,190 -84,150!', 0.9), lighter(colour, 0.14), {
      lift: 7,
      edge: 0.6,
    }),
    near,
  );
}

/** A goat who looks to the left, 350 high with its horns, its feet on 0. */
export const goat = (() => {
  const [wool, shade] = ['#f4ead8', '#c8b4ac'];
  const leg = (x: number, tone: Colour) => put({ x, stretch: -0.9, scale: 0.86 }, goatLeg(tone));
  return group(
    leg(-62, shade),
    leg(116, shade),
    sheet(cut('128,-196! 150,-226 174,-232! 164,-200 140,-172!', 0.8), wool, { lift: 5 }),
    sheet(
      cut(
        '-112,-196! -60,-214 40,-208 112,-204! 142,-168 136,-104! 100,-96! 96,-84! 60,-92! 50,-80! 10,-92! -4,-78! -40,-92! -60,-82! -96,-104! -128,-150',
        0.7,
      ),
      wool,
      { lift: 9, edge: 0.7 },
    ),
    print(
      cut('136,-104! 100,-96! 60,-92! 10,-92! -40,-92! -96,-104! -60,-128 40,-122 110,-130', 0.8),
      mix(wool, '#5c3a5c', 0.4),
      0.6,
    ),
    leg(-96, wool),
    leg(82, wool),
    sheet(ribbon('-128,-286 -104,-330 -66,-346 -34,-334', '22 19 12 0'), '#a88c74', { lift: 5, edge: 0.6 }),
    sheet(cut('-136,-116! -160,-190 -170,-236! -140,-270 -104,-256! -76,-214 -56,-194! -84,-120', 0.8), wool, {
      lift: 7,
      edge: 0.6,
    }),
    sheet(cut('-216,-214! -196,-206 -184,-212! -196,-176 -206,-146!', 0.8), shade, { lift: 4 }),
    sheet(
      cut('-118,-292! -156,-292 -198,-268 -234,-240! -242,-220 -226,-208! -186,-208 -146,-222! -108,-250', 0.8),
      wool,
      { lift: 8, edge: 0.7 },
    ),
    sheet(ribbon('-138,-288 -118,-338 -78,-360 -40,-352', '24 20 13 0'), '#c8a888', { lift: 6, edge: 0.6 }),
    sheet(cut('-130,-274! -104,-272 -74,-248! -100,-240 -126,-252!', 0.8), shade, { lift: 6, edge: 0.6 }),
    print(cut('-180,-266! -166,-276 -152,-264! -166,-256', 0.9), '#e89a14'),
    print(poly('-174,-268 -158,-268 -158,-263 -174,-263'), '#1c0a1c'),
    print(ribbon('-232,-222 -214,-218 -200,-224', '3 4 2') + ribbon('-230,-236 -224,-232', '5 5'), '#5c3a4c'),
  );
})();
