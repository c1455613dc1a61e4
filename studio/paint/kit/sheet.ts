import { type Colour, darker, lighter } from './colour';

/**
 * Whatever stands on the stage. It is drawn three times: in its colours; as relief, which says what lies above what,
 * so that shadows fall; and as the light that it gives.
 */
export type Piece = (pass: Pass) => string;
/** Nothing draws nothing, so that a recipe may say `night && moon(...)`. */
export type Pieces = Piece | false | undefined | '' | readonly Pieces[];

export class Pass {
  private sheets = 0;
  private names = 0;
  defs = '';
  /** Where a step on the picture leads inside the group that is being drawn: [xx, xy, yx, yy]. */
  matrix: Matrix = [1, 0, 0, 1];

  constructor(readonly kind: 'colour' | 'relief' | 'light') {}

  /** The sheet's place in the pile and its height, as a colour. */
  nextHeight(lift: number): string {
    const place = ++this.sheets;
    return `rgb(${place >> 8},${place & 255},${Math.min(255, Math.round(lift * 4))})`;
  }

  /** Keeps a definition, such as a gradient, and gives the reference to it. */
  define(element: (id: string) => string): string {
    const id = `d${++this.names}`;
    this.defs += element(id);
    return `url(#${id})`;
  }
}

type Matrix = [number, number, number, number];

export interface Fade {
  /** Colours from the first point to the second, evenly spread; with an alpha where written "#rrggbbaa". */
  colours: Colour[];
  /** In parts of the sheet's own box; from top to bottom unless said. */
  from?: [number, number];
  to?: [number, number];
}

export type Fill = Colour | Fade;

export interface Cut {
  /** How far it stands off the sheet behind, in pixels: its shadow is as long. 0 is print: no edge, no shadow. */
  lift?: number;
  /** 0 to 1: how much of the light its edge catches. */
  edge?: number;
}

/** A sheet of paper, cut along a path, lit from the left. */
export function sheet(path: string, fill: Fill, { lift = 8, edge = 0.35 }: Cut = {}): Piece {
  return (pass) => {
    if (pass.kind === 'light') return '';
    if (pass.kind === 'relief') return lift ? `<path d="${path}" fill="${pass.nextHeight(lift)}"/>` : '';
    const face = `<path d="${path}" fill="${paint(pass, fill)}"/>`;
    if (!lift) return face;
    const tone = typeof fill === 'string' ? fill : fill.colours[0]!.slice(0, 7);
    const thick = 0.7 + Math.min(1, lift / 16);
    return (
      `<path d="${path}" ${shifted(pass, thick, thick)} fill="${darker(tone, 0.45)}"/>` +
      `<path d="${path}" ${shifted(pass, -thick, -thick)} fill="${lighter(tone, edge)}"/>${face}`
    );
  };
}

/** Ink or paint on the sheet below: no edge and no shadow. */
export function print(path: string, fill: Fill, opacity = 1): Piece {
  return (pass) =>
    pass.kind === 'colour' ? `<path d="${path}" fill="${paint(pass, fill)}" opacity="${opacity}"/>` : '';
}

/** A drawn line. */
export function pen(path: string, colour: Colour, width: number, opacity = 1): Piece {
  return (pass) =>
    pass.kind === 'colour'
      ? `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" opacity="${opacity}"/>`
      : '';
}

export interface Place {
  x?: number;
  y?: number;
  scale?: number;
  /** Wider or narrower than high; -1 is a mirror. */
  stretch?: number;
  /** In degrees, clockwise. */
  turn?: number;
}

/** Puts pieces somewhere else, larger, mirrored or turned about their own origin. */
export function put({ x = 0, y = 0, scale = 1, stretch = 1, turn = 0 }: Place, ...pieces: Pieces[]): Piece {
  const [sin, cos] = [Math.sin((turn * Math.PI) / 180), Math.cos((turn * Math.PI) / 180)];
  const own: Matrix = [cos * scale * stretch, -sin * scale, sin * scale * stretch, cos * scale];
  return (pass) => {
    const outer = pass.matrix;
    pass.matrix = times(outer, own);
    const inside = draw(pass, pieces);
    pass.matrix = outer;
    const [xx, xy, yx, yy] = own.map((value) => value.toFixed(4));
    return inside && `<g transform="matrix(${xx} ${yx} ${xy} ${yy} ${x} ${y})">${inside}</g>`;
  };
}

/** Several pieces as one. */
export function group(...pieces: Pieces[]): Piece {
  return (pass) => draw(pass, pieces);
}

/** Pieces that throw no shadow: what a mirror shows, or what is painted on something. */
export function flat(...pieces: Pieces[]): Piece {
  return (pass) => (pass.kind === 'relief' ? '' : draw(pass, pieces));
}

/** Shows pieces only inside a path, as through a hole cut in the sheet before them. */
export function within(path: string, ...pieces: Pieces[]): Piece {
  return (pass) => {
    const inside = draw(pass, pieces);
    if (!inside || pass.kind === 'light') return inside;
    const hole = pass.define((id) => `<clipPath id="${id}"><path d="${path}"/></clipPath>`);
    return `<g clip-path="${hole}">${inside}</g>`;
  };
}

export function draw(pass: Pass, pieces: Pieces): string {
  if (!pieces) return '';
  return typeof pieces === 'function' ? pieces(pass) : pieces.map((piece) => draw(pass, piece)).join('');
}

export function paint(pass: Pass, fill: Fill): string {
  if (typeof fill === 'string') return fill;
  const { colours, from = [0, 0], to = [0, 1] } = fill;
  const stops = colours.map((colour, i) => {
    const alpha = colour.length > 7 ? ` stop-opacity="${parseInt(colour.slice(7), 16) / 255}"` : '';
    return `<stop offset="${i / (colours.length - 1)}" stop-color="${colour.slice(0, 7)}"${alpha}/>`;
  });
  return pass.define(
    (id) =>
      `<linearGradient id="${id}" x1="${from[0]}" y1="${from[1]}" x2="${to[0]}" y2="${to[1]}">${stops.join('')}</linearGradient>`,
  );
}

/** A step on the picture, whatever group the sheet lies in: edges stay on the side of the light in a mirrored one. */
function shifted({ matrix: [xx, xy, yx, yy] }: Pass, x: number, y: number): string {
  const size = xx * yy - xy * yx;
  return `transform="translate(${((yy * x - xy * y) / size).toFixed(2)} ${((xx * y - yx * x) / size).toFixed(2)})"`;
}

function times([a, b, c, d]: Matrix, [e, f, g, h]: Matrix): Matrix {
  return [a * e + b * g, a * f + b * h, c * e + d * g, c * f + d * h];
}
