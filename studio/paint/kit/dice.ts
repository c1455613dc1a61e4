/** Chance that falls the same way every time the picture is made. */
export class Dice {
  constructor(private seed: number) {}

  /** Between `from` and `to`. */
  roll(from = 0, to = 1): number {
    this.seed = (this.seed + 0x6d2b79f5) | 0;
    let t = Math.imul(this.seed ^ (this.seed >>> 15), 1 | this.seed);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return from + (((t ^ (t >>> 14)) >>> 0) / 4294967296) * (to - from);
  }

  pick<T>(list: readonly T[]): T {
    return list[Math.floor(this.roll(0, list.length))]!;
  }
}
