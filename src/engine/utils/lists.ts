/** A number equals the same number written as text, null equals an absent value, records are equal to themselves. */
export function looselyEqual(a: unknown, b: unknown): boolean {
  if (a == null || b == null) return a == null && b == null;
  if (typeof a === 'object' || typeof b === 'object') return a === b;
  return String(a) === String(b);
}

/** List operations that compare loosely, since saved numbers may come back as text. */
export const Lists = {
  contains(list: readonly unknown[], el: unknown): boolean {
    return list.some((member) => looselyEqual(member, el));
  },

  containsArray(list: readonly unknown[], arr: readonly unknown[]): boolean {
    return arr.every((el) => Lists.contains(list, el));
  },

  remove(list: unknown[], el: unknown) {
    for (let i = list.length - 1; i >= 0; i--) {
      if (looselyEqual(list[i], el)) list.splice(i, 1);
    }
  },

  pushIfNotContained<T>(list: T[], el: T) {
    if (!Lists.contains(list, el)) list.push(el);
  },
};
