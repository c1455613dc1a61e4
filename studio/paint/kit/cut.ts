/** Shapes as scissors make them: runs of gentle curves between sharp corners. */

export type Point = readonly [x: number, y: number];
type Knot = { at: Point; sharp: boolean };

/**
 * A closed outline through the points of "x,y x,y x,y". The blade turns softly at a point and sharply at one that
 * ends in "!".
 */
export function cut(points: string, ease = 0.8): string {
  return `${trace(knots(points), true, ease)}Z`;
}

/** The same, not closed: for strokes. */
export function stroke(points: string, ease = 0.8): string {
  return trace(knots(points), false, ease);
}

/** A closed outline with a corner at every point of "x,y x,y x,y", or of a list. */
export function poly(points: string | readonly Point[]): string {
  const corners = typeof points === 'string' ? places(points) : points;
  return `M${corners.map(([x, y]) => `${round(x)} ${round(y)}`).join('L')}Z`;
}

export function rect(x: number, y: number, width: number, height: number): string {
  return `M${round(x)} ${round(y)}h${round(width)}v${round(height)}h${round(-width)}Z`;
}

export function oval(x: number, y: number, rx: number, ry = rx): string {
  return `M${round(x - rx)} ${round(y)}a${rx} ${ry} 0 1 1 ${2 * rx} 0a${rx} ${ry} 0 1 1 ${-2 * rx} 0Z`;
}

/**
 * A strip along a line of points "x,y x,y", as wide at each point as `widths` says, which is spread over its length:
 * "0 20 0" is a leaf, "14 9 0" a branch, "0 30 18 0" a lock of hair.
 */
export function ribbon(points: string, widths: string): string {
  const spine = along(places(points));
  const wide = widths.split(' ').map(Number);
  const left: Point[] = [];
  const right: Point[] = [];
  spine.forEach(([x, y], i) => {
    const [ax, ay] = spine[Math.max(0, i - 1)];
    const [bx, by] = spine[Math.min(spine.length - 1, i + 1)];
    const length = Math.hypot(bx - ax, by - ay) || 1;
    const half = between(wide, i / (spine.length - 1)) / 2;
    left.push([x + ((by - ay) / length) * half, y - ((bx - ax) / length) * half]);
    right.unshift([x - ((by - ay) / length) * half, y + ((bx - ax) / length) * half]);
  });
  return poly([...left, ...right]);
}

/** An outline of `cut` or `poly`, pulled longer below `from`. */
export function lengthened(path: string, from: number, times: number): string {
  const below = (y: number) => (y > from ? round(from + (y - from) * times) : y);
  return path.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, x: string, y: string) => `${x} ${below(+y)}`);
}

/** The points of "x,y x,y". */
export function places(list: string): Point[] {
  return knots(list).map(({ at }) => at);
}

function knots(list: string): Knot[] {
  return list
    .trim()
    .split(/\s+/)
    .map((knot) => {
      const [x, y] = knot.replace('!', '').split(',').map(Number);
      if (x === undefined || y === undefined || Number.isNaN(x + y)) throw new Error(`No point: "${knot}"`);
      return { at: [x, y], sharp: knot.endsWith('!') };
    });
}

function trace(list: Knot[], closed: boolean, ease: number): string {
  const count = list.length;
  const at = (i: number) => list[closed ? (i + count) % count : Math.max(0, Math.min(count - 1, i))];
  const reach = ease / 6;
  let path = `M${list[0].at.map(round).join(' ')}`;
  for (let i = 0; i < (closed ? count : count - 1); i++) {
    const [from, to] = [at(i), at(i + 1)];
    const before = from.sharp ? from : at(i - 1);
    const after = to.sharp ? to : at(i + 2);
    const first = [0, 1].map((k) => round(from.at[k] + (to.at[k] - before.at[k]) * reach));
    const second = [0, 1].map((k) => round(to.at[k] - (after.at[k] - from.at[k]) * reach));
    path += `C${first.join(' ')} ${second.join(' ')} ${to.at.map(round).join(' ')}`;
  }
  return path;
}

/** Points close together on a soft line through the given ones. */
function along(list: Point[]): Point[] {
  const fine: Point[] = [];
  const steps = 6;
  for (let i = 0; i < list.length - 1; i++) {
    const [a, b, c, d] = [list[Math.max(0, i - 1)], list[i], list[i + 1], list[Math.min(list.length - 1, i + 2)]];
    for (let k = 0; k < steps; k++)
      fine.push([spline(a[0], b[0], c[0], d[0], k / steps), spline(a[1], b[1], c[1], d[1], k / steps)]);
  }
  return [...fine, list[list.length - 1]];
}

function spline(a: number, b: number, c: number, d: number, t: number): number {
  return b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
}

function between(values: number[], part: number): number {
  const place = part * (values.length - 1);
  const i = Math.min(values.length - 2, Math.floor(place));
  if (values.length === 1) return values[0];
  return values[i] + (values[i + 1] - values[i]) * (place - i);
}

function round(value: number): number {
  return Math.round(value * 10) / 10;
}
