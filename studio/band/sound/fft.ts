/** Fast Fourier transform of one size, in place, on separate real and imaginary parts. */
export function fourier(size: number) {
  const cos = new Float64Array(size / 2).map((_, i) => Math.cos((2 * Math.PI * i) / size));
  const sin = new Float64Array(size / 2).map((_, i) => Math.sin((2 * Math.PI * i) / size));
  const reversed = new Uint32Array(size);
  for (let i = 1; i < size; i++) reversed[i] = (reversed[i >> 1]! >> 1) | (i & 1 ? size >> 1 : 0);

  return (re: Float64Array, im: Float64Array, inverse = false) => {
    for (let i = 0; i < size; i++) {
      const j = reversed[i]!;
      if (j <= i) continue;
      [re[i], re[j]] = [re[j]!, re[i]!];
      [im[i], im[j]] = [im[j]!, im[i]!];
    }
    const sign = inverse ? 1 : -1;
    for (let half = 1; half < size; half *= 2) {
      const stride = size / half / 2;
      for (let start = 0; start < size; start += half * 2) {
        for (let k = 0; k < half; k++) {
          const c = cos[k * stride]!;
          const s = sign * sin[k * stride]!;
          const i = start + k;
          const j = i + half;
          const r = re[j]! * c - im[j]! * s;
          const m = re[j]! * s + im[j]! * c;
          re[j] = re[i]! - r;
          im[j] = im[i]! - m;
          re[i]! += r;
          im[i]! += m;
        }
      }
    }
    if (!inverse) return;
    for (let i = 0; i < size; i++) {
      re[i]! /= size;
      im[i]! /= size;
    }
  };
}
