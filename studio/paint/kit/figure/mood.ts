/** What a face does. All numbers are 0 at rest, unless said. */
export interface Mood {
  /** How far the head leans to the right, in degrees, on top of the figure's own tilt. */
  tilt?: number;
  /** The head bowed, in pixels; below 0 the chin rises. */
  bow?: number;
  /** How far the brows rise, in pixels, at the nose and at the temple; below 0 they sink. */
  brows?: [inner: number, outer: number];
  /** One brow alone, on top of that: the one on the near side of the face. */
  lifted?: number;
  /** 1 is open, 0 closed, 1.3 wide. Closed eyes laugh if they squint. */
  eyes?: number;
  /** How far the upper lids sink over the eye, in pixels, at the nose (anger) and at the temple (grief). */
  lids?: [inner: number, outer: number];
  /** The lower lid pushed up by a smile or by suspicion: 0 to 1. */
  squint?: number;
  /** Where the eyes look: 1 to the side or down as far as they go. */
  gaze?: [x: number, y: number];
  /** Corners of the mouth: 1 up, -1 down. */
  smile?: number;
  /** More on the near side than on the far one: -1 to 1. */
  skew?: number;
  /** Lips apart, and the jaw with them: 0 to 1, 2 for a scream. */
  open?: number;
  /** How much of an open mouth is teeth: 0 to 1. */
  teeth?: number;
  /** The upper lip drawn up beside the nose: 0 to 1. */
  sneer?: number;
  /** Width of the mouth: 1. */
  wide?: number;
  /** Lips pressed together: 0 to 1. */
  press?: number;
  /** Creases between the brows: 0 to 1. */
  knit?: number;
  /** 0 to 1. */
  blush?: number;
  /** Wet cheeks: 0 to 1. */
  weep?: number;
  /** One tear, under the near eye. */
  tear?: boolean;
}

export type Worn = Required<Mood>;

export const moods = {
  /** For most scenes: still, and a little tense. */
  calm: { brows: [3, -1], eyes: 0.97, lids: [1, 0], smile: -0.06, press: 0.3 },
  listening: { tilt: 5, brows: [14, 3], eyes: 1.12, smile: 0.05, press: 0.15 },

  kind: { tilt: 3, brows: [12, -2], eyes: 0.86, lids: [0, 3], squint: 0.5, smile: 0.65, wide: 1.08 },
  /** For somebody who sleeps, or is about to leave. */
  tender: { tilt: 8, bow: 4, brows: [15, -4], eyes: 0.72, lids: [0, 4], squint: 0.5, smile: 0.55, blush: 0.35 },
  smile: { tilt: 3, brows: [15, 3], eyes: 0.82, squint: 0.8, smile: 1.15, wide: 1.25, open: 0.4, blush: 0.3 },
  joy: { tilt: -5, bow: -5, brows: [27, 9], eyes: 0, squint: 1, smile: 1.5, wide: 1.45, open: 1.25, blush: 0.6 },
  /** Before a god, a treasure or a friend thought dead. */
  worship: {
    tilt: 4,
    bow: -9,
    brows: [27, 5],
    eyes: 1.25,
    gaze: [0, -0.8],
    smile: 0.45,
    open: 0.5,
    wide: 0.9,
    blush: 0.4,
  },

  smug: {
    tilt: 5,
    bow: -4,
    brows: [3, -2],
    lifted: 14,
    eyes: 0.66,
    squint: 0.45,
    smile: 0.85,
    skew: 0.9,
    press: 0.2,
    wide: 1.1,
  },
  /** Something is about to go very well, for one of us. */
  sly: {
    tilt: -6,
    bow: 6,
    brows: [-11, 10],
    eyes: 0.85,
    lids: [4, 0],
    squint: 0.7,
    smile: 1.15,
    skew: 0.4,
    wide: 1.25,
  },
  contempt: {
    tilt: 4,
    bow: -9,
    brows: [0, -3],
    lifted: 14,
    eyes: 0.56,
    squint: 0.4,
    gaze: [0, 0.5],
    smile: -0.45,
    skew: -0.6,
    sneer: 1,
  },
  /** A smile that ends a sentence: the eyes have no part in it. */
  cold: { bow: -3, brows: [-1, -2], eyes: 0.78, lids: [3, 1], smile: 0.6, wide: 1.2, press: 0.9 },

  worried: { tilt: 4, brows: [19, -7], knit: 0.8, eyes: 1.08, lids: [0, 3], smile: -0.6, press: 0.4, wide: 0.94 },
  pleading: {
    tilt: 7,
    bow: 5,
    brows: [24, -5],
    knit: 0.6,
    eyes: 1.3,
    lids: [0, 3],
    gaze: [0, -0.5],
    smile: -0.4,
    open: 0.4,
    wide: 0.85,
  },
  sad: {
    tilt: 6,
    bow: 6,
    brows: [21, -11],
    knit: 0.5,
    eyes: 0.76,
    lids: [0, 5],
    gaze: [0, 0.8],
    smile: -1,
    press: 0.3,
  },
  grief: {
    tilt: 8,
    bow: 7,
    brows: [27, -13],
    knit: 1,
    eyes: 0.5,
    lids: [0, 4],
    squint: 0.8,
    smile: -1.4,
    open: 0.9,
    wide: 1.2,
    teeth: 0.4,
    blush: 0.7,
    weep: 1,
  },

  frown: {
    tilt: -3,
    bow: 3,
    brows: [-14, 4],
    knit: 0.8,
    eyes: 0.86,
    lids: [5, 0],
    squint: 0.4,
    smile: -0.75,
    press: 0.5,
  },
  angry: {
    tilt: -4,
    bow: 5,
    brows: [-19, 10],
    knit: 1,
    eyes: 1.08,
    lids: [7, 0],
    squint: 0.4,
    smile: -0.9,
    open: 0.6,
    wide: 1.1,
    sneer: 0.4,
  },
  rage: {
    tilt: -6,
    bow: 7,
    brows: [-23, 14],
    knit: 1,
    eyes: 1.25,
    lids: [9, 0],
    squint: 0.5,
    smile: -1,
    open: 1.2,
    wide: 1.6,
    teeth: 1,
    sneer: 0.8,
    blush: 0.7,
  },

  startled: { tilt: -3, bow: -4, brows: [28, 12], eyes: 1.45, smile: -0.1, open: 1, wide: 0.72 },
  terror: { tilt: -6, bow: -3, brows: [31, 2], knit: 0.9, eyes: 1.65, smile: -1, open: 1.9, wide: 1.2 },
} satisfies Record<string, Mood>;

const atRest = {
  tilt: 0,
  bow: 0,
  brows: [0, 0],
  lifted: 0,
  eyes: 1,
  lids: [0, 0],
  squint: 0,
  gaze: [0, 0],
  smile: 0,
  skew: 0,
  open: 0,
  teeth: 0.32,
  sneer: 0,
  wide: 1,
  press: 0,
  knit: 0,
  blush: 0,
  weep: 0,
} satisfies Mood;

/** A mood with every number in it, and what somebody adds to all his moods. */
export function worn(mood: Mood, manner: Mood = {}): Worn {
  const own = Object.entries(atRest).map(([name, rest]) => {
    const [now, always] = [mood, manner].map((from) => from[name as keyof typeof atRest]);
    return [name, sum(now ?? rest, always)];
  });
  return { tear: mood.tear ?? false, ...Object.fromEntries(own) };
}

function sum(now: number | number[], more: number | number[] = 0): number | number[] {
  return Array.isArray(now) ? now.map((value, i) => value + (Array.isArray(more) ? more[i] : more)) : now + +more;
}
