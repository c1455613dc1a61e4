import { ribbon } from '../cut';
import { type Colour, darker, lighter, thin } from '../colour';
import { type Piece, group, print, sheet, within } from '../sheet';

export interface Drape {
  /** Where folds begin, run and end, "x,y x,y x,y": pointed at both ends; let them run over the hem. */
  folds?: string[];
  /** The same for creases that catch the light. */
  lights?: string[];
  /** How far the side away from the light sinks into the dark: 0.4. */
  shade?: number;
  lift?: number;
  edge?: number;
}

/** A garment, or a part of one: a sheet with darker and lighter sheets for its folds. */
export function cloth(path: string, colour: Colour, drape: Drape = {}): Piece {
  const { folds = [], lights = [], shade = 0.4, lift = 10, edge } = drape;
  const [dark, light] = [darker(colour, 0.3), lighter(colour, 0.13)];
  return group(
    sheet(path, colour, { lift, edge }),
    within(
      path,
      folds.map((fold) => sheet(ribbon(fold, '0 13 19 15 0'), dark, { lift: 3, edge: 0.1 })),
      lights.map((crease) => print(ribbon(crease, '0 9 13 9 0'), light, 0.8)),
      shade > 0 &&
        print(path, { colours: ['#1a0a2000', '#1a0a2000', thin('#1a0a20', shade)], from: [0, 0.3], to: [1, 0.55] }),
    ),
  );
}
