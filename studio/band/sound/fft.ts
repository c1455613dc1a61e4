/** Fast Fourier transform of one size, in place, on separate real and imaginary parts. */
export function fourier(size: number) {
  const reversed = new Uint32Array(size);
  for (let i = 1; i < size; i++) reversed[i] = (reversed[i >> 1]! >> 1) | (i & 1 ? size >> 1 : 0);
  // The angles by which parts of a length are turned against each other stand together, from that length on.
  const [cos, sin] = [new Float64Array(size), new Float64Array(size)];
  for (let half = 1; half < size; half *= 2)
    for (let k = 0; k < half; k++) {
      cos[half + k] = Math.cos((Math.PI * k) / half);
      sin[half + k] = Math.sin((Math.PI * k) / half);
    }

  return (re: Float64Array, im: Float64Array, inverse = false) => {
    for (let i = 0; i < size; i++) {
      const j = reversed[i]!;
      if (j <= i) continue;
      const r = re[i]!;
      const m = im[i]!;
      re[i] = re[j]!;
      im[i] = im[j]!;
      re[j] = r;
      im[j] = m;
    }
    const sign = inverse ? 1 : -1;
    let length = 1;
    if (Math.log2(size) % 2) {
      joinPairs(re, im);
      length = 2;
    }
    for (; length < size; length *= 4)
      for (let start = 0; start < size; start += length * 4) joinFour(re, im, start, length, cos, sin, sign);
    if (!inverse) return;
    for (let i = 0; i < size; i++) {
      re[i]! /= size;
      im[i]! /= size;
    }
  };
}

function joinPairs(re: Float64Array, im: Float64Array) {
  for (let i = 0; i < re.length; i += 2) {
    const r = re[i + 1]!;
    const m = im[i + 1]!;
    re[i + 1] = re[i]! - r;
    im[i + 1] = im[i]! - m;
    re[i]! += r;
    im[i]! += m;
  }
}

/**
 * Joins four neighbours of a length to one: two steps at a time, so that the numbers are fetched half as often. Spelt out, for
 * this is half of the band's work, and an array in here would make it three times as long.
 */
function joinFour(
  re: Float64Array,
  im: Float64Array,
  start: number,
  length: number,
  cos: Float64Array,
  sin: Float64Array,
  sign: number,
) {
  for (let k = length; k < length * 2; k++) {
    const a = start + k - length;
    const b = a + length;
    const c = b + length;
    const d = c + length;

    const cos1 = cos[k]!;
    const sin1 = sign * sin[k]!;
    const bRe = re[b]! * cos1 - im[b]! * sin1;
    const bIm = re[b]! * sin1 + im[b]! * cos1;
    const dRe = re[d]! * cos1 - im[d]! * sin1;
    const dIm = re[d]! * sin1 + im[d]! * cos1;
    const sumRe = re[a]! + bRe;
    const sumIm = im[a]! + bIm;
    const restRe = re[a]! - bRe;
    const restIm = im[a]! - bIm;

    const cos2 = cos[k + length]!;
    const sin2 = sign * sin[k + length]!;
    const upRe = re[c]! + dRe;
    const upIm = im[c]! + dIm;
    const downRe = re[c]! - dRe;
    const downIm = im[c]! - dIm;
    const cRe = upRe * cos2 - upIm * sin2;
    const cIm = upRe * sin2 + upIm * cos2;
    re[a] = sumRe + cRe;
    im[a] = sumIm + cIm;
    re[c] = sumRe - cRe;
    im[c] = sumIm - cIm;

    const cos3 = cos[k + length * 2]!;
    const sin3 = sign * sin[k + length * 2]!;
    const eRe = downRe * cos3 - downIm * sin3;
    const eIm = downRe * sin3 + downIm * cos3;
    re[b] = restRe + eRe;
    im[b] = restIm + eIm;
    re[d] = restRe - eRe;
    im[d] = restIm - eIm;
  }
}
