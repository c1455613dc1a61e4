import * as c1 from '../chapters/c1/portraits';
import * as c2 from '../chapters/c2/portraits';
import * as c3 from '../chapters/c3/portraits';
import * as c4 from '../chapters/c4/portraits';
import * as c5 from '../chapters/c5/portraits';

/** Every portrait of the game. */
export const CharModel = { ...c1, ...c2, ...c3, ...c4, ...c5 };
