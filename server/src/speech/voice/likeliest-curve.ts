/** What single frames ask of one value: a mean and a certainty for it, its slope and its bend, frame by frame. */
export interface Wishes {
  means: Float64Array;
  certainties: Float64Array;
}

/**
 * The likeliest curve: the one that comes closest to all wishes at once. Each frame only touches its neighbours, so the
 * equations form a narrow band, and one pass forwards and one backwards solve them.
 */
export function likeliestCurve({ means, certainties }: Wishes, windows: number[][]): Float64Array {
  const length = means.length / windows.length;
  const diagonal = new Float64Array(length);
  const next = new Float64Array(length);
  const afterNext = new Float64Array(length);
  const curve = new Float64Array(length);
  const bands = [diagonal, next, afterNext];
  windows.forEach((weights, kind) => {
    const reach = (weights.length - 1) / 2;
    for (let frame = 0; frame < length; frame++) {
      const certainty = certainties[frame * windows.length + kind] ?? 0;
      if (certainty === 0) continue;
      const mean = means[frame * windows.length + kind] ?? 0;
      for (let one = 0; one < weights.length; one++) {
        const place = frame + one - reach;
        const weight = (weights[one] ?? 0) * certainty;
        curve[place] = (curve[place] ?? 0) + weight * mean;
        for (let other = one; other < weights.length; other++) {
          const band = bands[other - one];
          if (band) band[place] = (band[place] ?? 0) + weight * (weights[other] ?? 0);
        }
      }
    }
  });
  solve(diagonal, next, afterNext, curve);
  return curve;
}

function solve(diagonal: Float64Array, next: Float64Array, afterNext: Float64Array, curve: Float64Array) {
  const length = curve.length;
  for (let row = 0; row < length; row++) {
    const pivot = diagonal[row] ?? 1;
    const first = (next[row] ?? 0) / pivot;
    const second = (afterNext[row] ?? 0) / pivot;
    if (row + 1 < length) {
      diagonal[row + 1] = (diagonal[row + 1] ?? 0) - first * (next[row] ?? 0);
      next[row + 1] = (next[row + 1] ?? 0) - first * (afterNext[row] ?? 0);
      curve[row + 1] = (curve[row + 1] ?? 0) - first * (curve[row] ?? 0);
    }
    if (row + 2 < length) {
      diagonal[row + 2] = (diagonal[row + 2] ?? 0) - second * (afterNext[row] ?? 0);
      curve[row + 2] = (curve[row + 2] ?? 0) - second * (curve[row] ?? 0);
    }
    next[row] = first;
    afterNext[row] = second;
    curve[row] = (curve[row] ?? 0) / pivot;
  }
  for (let row = length - 2; row >= 0; row--) {
    curve[row] =
      (curve[row] ?? 0) -
      (next[row] ?? 0) * (curve[row + 1] ?? 0) -
      (afterNext[row] ?? 0) * (curve[row + 2] ?? 0);
  }
}
