import { type Colour, darker, lighter } from './colour';
import { type Point, cut, oval, poly, ribbon } from './cut';
import { Dice } from './dice';
import { hand } from './figure/arm';
import { glow, lamp } from './light';
import { wheelSigns } from './portal_signs';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from './sheet';

// A gate of Alliran: a ring of stone with five wheels in it. All of them have to be right.

export const GATE_STONE = '#94a898';
export const WATER = '#a4f0e4';

interface Gate {
  x: number;
  y: number;
  /** Of the opening. */
  radius: number;
  /** The signs on the wheels shine. */
  awake?: boolean;
}

/** One of its wheels, 120 across, with the sign that it is set to. */
export function wheel(sign: number, awake?: boolean): Piece {
  return group(
    Array.from({ length: 12 }, (_, i) =>
      put(
        { turn: i * 30 },
        sheet(cut('-9,-54! 9,-54! 7,-68! -7,-68!', 0.4), darker(GATE_STONE, 0.3), { lift: 5, edge: 0.7 }),
      ),
    ),
    sheet(oval(0, 0, 58), lighter(GATE_STONE, 0.12), { lift: 9, edge: 0.9 }),
    print(oval(0, 0, 45), darker(GATE_STONE, awake ? 0.72 : 0.5)),
    awake && glow(0, 0, 80, WATER, 0.7),
    put({ scale: 0.62 }, pen(wheelSigns[sign]!, awake ? '#f4fffa' : '#e8e4c4', 11)),
  );
}

/** The ring with its wheels, and what one sees in it. */
export function stoneGate({ x, y, radius, awake }: Gate, ...inside: Pieces[]): Piece {
  const [thick, blocks] = [radius * 0.5, 16];
  const at = (part: number, away: number): Point => {
    const angle = (part / blocks) * Math.PI * 2 + Math.PI / blocks;
    return [x + Math.cos(angle) * away, y + Math.sin(angle) * away];
  };
  const dice = new Dice(5);
  return group(
    Array.from({ length: blocks }, (_, i) => {
      const out = radius + thick * dice.roll(0.95, 1.12);
      return sheet(
        poly([
          at(i + 0.02, out),
          at(i + 0.5, out * 1.02),
          at(i + 0.98, out),
          at(i + 0.98, radius),
          at(i + 0.5, radius * 1.01),
          at(i + 0.02, radius),
        ]),
        darker(GATE_STONE, dice.roll(0.08, 0.3)),
        { lift: 16, edge: 0.7 },
      );
    }),
    sheet(oval(x, y, radius * 1.06), darker(GATE_STONE, 0.5), { lift: 6, edge: 0.5 }),
    within(oval(x, y, radius), inside),
    [3, 0, 7, 1, 6].map((sign, i) => {
      const angle = ((i - 2) * 0.21 - 0.5) * Math.PI;
      const far = radius + thick * 0.54;
      return put(
        {
          x: x + Math.cos(angle) * far,
          y: y + Math.sin(angle) * far,
          scale: radius / 232,
          turn: [0, 8, -6, 5, 0][i],
        },
        wheel(sign, awake),
      );
    }),
  );
}

/**
 * Air that has become water, `wide` to each side of 0, with rings that spread from `from`. It is hot behind it; `there`
 * is what one sees on the other side.
 */
export function ripples(wide: number, from: Point, size = 1, ...there: Pieces[]): Piece {
  const [x, y] = from;
  const dice = new Dice(3);
  const ring = (r: number) =>
    cut(
      Array.from({ length: 18 }, (_, i) => {
        const [angle, away] = [(i / 18) * Math.PI * 2, r * dice.roll(0.965, 1.035)];
        return `${x + Math.cos(angle) * away * 1.16},${y + Math.sin(angle) * away}`;
      }).join(' '),
      1,
    );
  return group(
    print(oval(0, 0, wide * 2), '#1c8090'),
    // Many thin rounds, or it would be a target.
    Array.from({ length: 36 }, (_, i) =>
      print(
        oval(x * 0.4, y * 0.3 - wide * 0.06, wide * (1.04 - i * 0.026), wide * (0.98 - i * 0.025)),
        i < 18 ? '#ff6a34' : '#ffdc80',
        0.085,
      ),
    ),
    there,
    Array.from({ length: 12 }, (_, i) => {
      const line = ring((40 + i * 38 + i * i * 1.6) * size);
      return [
        put({ x: 2 * size, y: 7 * size }, pen(line, '#0c4c64', (5 + i * 0.7) * size, 0.22)),
        pen(line, i % 3 ? WATER : '#ffffff', (2.4 + i * 0.3) * size, 0.75 - i * 0.035),
      ];
    }),
    lamp(0, 0, wide * 3.6, lighter(WATER, 0.3), 1),
    lamp(0, 0, wide * 1.4, '#ffffff', 1),
  );
}

/** Somebody once set one wheel wrong, and his hand is all that came through: its wrist on 0, 230 high. */
export function lateHand(tone: Colour): Piece {
  return group(
    sheet(ribbon('12,110 4,40 0,-10', '92 70 54'), darker(tone, 0.12), { lift: 18, edge: 0.9 }),
    print(ribbon('38,110 24,40 18,-6', '30 24 18'), darker(tone, 0.5), 0.6),
    put({ scale: 1.3 }, hand('ward', tone)),
  );
}

/** A lever on its plate, 330 high around 0, up or down. */
export function lever(down: boolean): Piece {
  return group(
    sheet(cut('-40,-120! 40,-120! 46,120! -46,120!', 0.3), '#3c4c50', { lift: 10, edge: 0.7 }),
    print(ribbon('0,-90 0,90', '15'), '#0c1418'),
    [-104, 104].map((y) => [-28, 28].map((x) => sheet(oval(x, y, 6), '#8c9c98', { lift: 3, edge: 0.8 }))),
    put(
      { turn: down ? 128 : 38 },
      sheet(ribbon('0,20 0,-130', '24 18'), '#7c8c8c', { lift: 16, edge: 0.8 }),
      sheet(cut('-18,-120! 18,-120! 22,-190 0,-212 -22,-190', 0.8), '#c8443c', { lift: 14, edge: 0.9 }),
    ),
    sheet(oval(0, 0, 26), '#5c6c6c', { lift: 9, edge: 0.8 }),
  );
}
