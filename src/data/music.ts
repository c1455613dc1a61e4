import * as c1 from '../chapters/c1/music';
import * as c2 from '../chapters/c2/music';
import * as c3 from '../chapters/c3/music';
import * as c4 from '../chapters/c4/music';
import * as c5 from '../chapters/c5/music';

/** Every track of the game. */
export const Music = { ...c1, ...c2, ...c3, ...c4, ...c5 };
