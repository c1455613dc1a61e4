/** The few words of this package that the studio uses; it brings no types of its own. */
declare module 'opentype.js' {
  interface Command {
    type: string;
    x1?: number;
    y1?: number;
    x2?: number;
    y2?: number;
    x?: number;
    y?: number;
  }
  export interface Font {
    unitsPerEm: number;
    charToGlyphIndex(letter: string): number;
    getAdvanceWidth(text: string, size: number): number;
    getPath(text: string, x: number, y: number, size: number): { commands: Command[] };
  }
  export function parse(file: ArrayBuffer): Font;
}
