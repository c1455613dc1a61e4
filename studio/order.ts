/** One file that the game needs and the studio makes. */
export interface Order {
  /** Where the game looks for it, e.g. "chapters/c1/bg/home_poor.jpg". */
  out: string;
  /** The module that makes it, below studio/, e.g. "paint/interface/arrow.ts". */
  recipe: string;
  /** The export that makes it; the default one unless said. */
  part?: string;
  /** Handed to the recipe as it stands; plain data. */
  args?: unknown;
}

/** What a recipe module exports. */
export type Recipe<Args = unknown> = (args: Args, order: Order) => Promise<Uint8Array> | Uint8Array;
