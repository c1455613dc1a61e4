import * as c1 from '../chapters/c1/backgrounds';
import * as c2 from '../chapters/c2/backgrounds';
import * as c3 from '../chapters/c3/backgrounds';
import * as c4 from '../chapters/c4/backgrounds';
import * as c5 from '../chapters/c5/backgrounds';

/** Every background of the game. */
export const Bg = { ...c1, ...c2, ...c3, ...c4, ...c5 };
