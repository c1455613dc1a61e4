import * as c1 from '../chapters/c1/journal';
import * as c2 from '../chapters/c2/journal';
import * as c3 from '../chapters/c3/journal';
import * as c4 from '../chapters/c4/journal';
import * as c5 from '../chapters/c5/journal';

/** Every entry of the heroine's journal. */
export const JournalEntry = { ...c1, ...c2, ...c3, ...c4, ...c5 };
