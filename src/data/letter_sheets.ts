type Places = Record<string, [left: number, top: number]>;

const row = (top: number, letters: Record<string, number>): Places =>
  Object.fromEntries(Object.entries(letters).map(([letter, left]) => [letter, [left, top]]));

/**
 * Where each demon letter stands on its sheet, as a background position in percent. A sheet is as large as 9.5 cells of
 * a row side by side and 8 one above the other.
 */
// prettier-ignore
export const letterSheets: Record<'latin' | 'russian', Places> = {
  latin: {
    ...row(6.25, { a: 6.5, b: 19.25, c: 31.75, d: 44.25, e: 56.25, f: 66.75, g: 78, h: 90.5 }),
    ...row(24.75, { i: 3.6, j: 14, k: 25, l: 36, m: 48.5, n: 61.5, o: 75.25, p: 87.25 }),
    ...row(43, { q: 8.25, r: 21, s: 33, t: 44.5, u: 56.25, v: 68.5, w: 83.5 }),
    ...row(61.75, { x: 6.5, y: 17.25, z: 28.25 }),
    ...row(80.25, { á: 6.5, ã: 17.25, é: 28.25, '-': 40, "'": 52, è: 63 }),
  },
  russian: {
    ...row(2.4, { д: 3.25, е: 22, м: 40.75, о: 59, н: 77.5, х: 96.25 }),
    ...row(22, { а: 3.25, р: 22, т: 40.75, в: 59, з: 77.5, ч: 96.25 }),
    ...row(41.6, { и: 3.25, с: 22, я: 40.75, ы: 59, ь: 77.5, п: 96.25 }),
    ...row(60, { б: 3.25, ё: 22, ц: 40.75, у: 59, щ: 77.5, г: 96.25 }),
    ...row(79, { л: 3.25, й: 22, к: 40.75, ж: 59, ш: 77.5, э: 96.25 }),
    ...row(97.6, { ф: 3.25, ю: 22, ъ: 40.75 }),
  },
};
