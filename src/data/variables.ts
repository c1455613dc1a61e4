// What conditions and changes of variables mean, for whoever plays the story, checks it or rehearses it.

type Axis = 'good' | 'nice';

/** The four sides that the heroine can lean to. Evil is good the other way round. */
const sides: Record<string, { axis: Axis; sign: 1 | -1 } | undefined> = {
  good: { axis: 'good', sign: 1 },
  evil: { axis: 'good', sign: -1 },
  nice: { axis: 'nice', sign: 1 },
  rude: { axis: 'nice', sign: -1 },
};

/** None where the variable is an ordinary one. */
export const sideNamed = (varName: string) => (Object.hasOwn(sides, varName) ? sides[varName] : undefined);

export function holds(current: number, op: string, wanted: number): boolean {
  switch (op) {
    case '<':
      return current < wanted;
    case '<=':
      return current <= wanted;
    case '==':
      return current === wanted;
    case '>=':
      return current >= wanted;
    case '>':
      return current > wanted;
    case '!=':
      return current !== wanted;
    default:
      return false;
  }
}

export function changed(before: number, op: string, value = 0): number {
  switch (op) {
    case '++':
      return before + 1;
    case '--':
      return before - 1;
    case '+=':
      return before + value;
    case '-=':
      return before - value;
    case '=':
      return value;
    default:
      return before;
  }
}
