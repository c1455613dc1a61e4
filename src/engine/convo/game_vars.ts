interface GameVar {
  name: string;
  value: number;
}

/** The variables as a save keeps them: short, in the order in which they came up. */
export interface SavedVars {
  g: [name: string, value: number][];
  l: [name: string, value: number][];
  good: number;
  nice: number;
}

/** What the story remembers: numbers of the whole game, numbers of the running module, and the two alignment axes. */
export const GameVars = {
  ALIGNMENT_AXIS_GOOD: 0,
  ALIGNMENT_AXIS_NICE: 1,
  /** Both axes run from minus this to this. */
  MAX_ALIGNMENT: 10,

  globals: [] as GameVar[],
  locals: [] as GameVar[],
  alignmentGood: 0,
  alignmentNice: 0,

  /** The state just before the current line's actions. A save keeps this one, since loading it runs them again. */
  saved: { g: [], l: [], good: 0, nice: 0 } as SavedVars,
  /** Actions have run since the last snapshot. */
  bStateChanged: false,

  getGlobalsOrLocals: (type: string): GameVar[] => (type === 'G' ? GameVars.globals : GameVars.locals),

  setAlignment(value: number, axis: number) {
    if (axis === GameVars.ALIGNMENT_AXIS_GOOD) GameVars.alignmentGood = value;
    else GameVars.alignmentNice = value;
  },

  isAlignmentMaxed(axis: number, bInverse = false): boolean {
    const value = axis === GameVars.ALIGNMENT_AXIS_GOOD ? GameVars.alignmentGood : GameVars.alignmentNice;
    return value === (bInverse ? -GameVars.MAX_ALIGNMENT : GameVars.MAX_ALIGNMENT);
  },

  saveState() {
    GameVars.saved = {
      g: GameVars.globals.map(({ name, value }) => [name, value]),
      l: GameVars.locals.map(({ name, value }) => [name, value]),
      good: GameVars.alignmentGood,
      nice: GameVars.alignmentNice,
    };
  },

  getSavegameData: (): SavedVars => GameVars.saved,

  /** Whether it is all that a save keeps of the variables. */
  isWhole(data: unknown): data is SavedVars {
    const { g, l, good, nice } = (data ?? {}) as SavedVars;
    return [g, l].every(isListOfPairs) && [good, nice].every(Number.isFinite);
  },

  /** Takes what a save file holds; anything that is not a whole set of variables is ignored. */
  setLoadgameData(data: unknown) {
    if (!GameVars.isWhole(data)) return;
    GameVars.saved = data;
    GameVars.globals = data.g.map(([name, value]) => ({ name, value }));
    GameVars.locals = data.l.map(([name, value]) => ({ name, value }));
    GameVars.alignmentGood = data.good;
    GameVars.alignmentNice = data.nice;
  },

  clear() {
    GameVars.globals = [];
    GameVars.locals = [];
    GameVars.alignmentGood = 0;
    GameVars.alignmentNice = 0;
    GameVars.saveState();
  },
};

function isListOfPairs(list: unknown): boolean {
  return (
    Array.isArray(list) &&
    list.every((pair) => Array.isArray(pair) && typeof pair[0] === 'string' && Number.isFinite(pair[1]))
  );
}
