import * as c1 from '../chapters/c1/journal';

/** Every entry of the heroine's journal. */
export const JournalEntry = { ...c1 };
