/** The chapter's modules in the order of play. Saves count them, so one that is out keeps its place for good. */
export const modules: string[] = [];
