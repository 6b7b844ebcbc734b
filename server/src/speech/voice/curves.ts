import type { Stream } from './hts-voice';
import { likeliestCurve } from './likeliest-curve';
import type { State } from './states';

/** How each value of a stream goes, frame by frame; NaN where there is none, as breath has no pitch. */
export function drawCurves({ model, windows, ranges }: Stream, states: readonly State[]): Float64Array[] {
  const aims = states.flatMap(({ label, state, frames }) => {
    const aim = model.find(label, state);
    return Array.from({ length: frames }, () => (aim.likelihood > 0.5 ? aim : null));
  });
  // Curves run on where values are missing: a word keeps its melody over a k.
  const frames = Uint32Array.from(aims.keys()).filter((frame) => aims[frame]);
  return ranges.map(({ middle, stretch }, index) => {
    const means = new Float64Array(frames.length * windows.length);
    const certainties = new Float64Array(means.length);
    frames.forEach((frame, place) => {
      // Where values begin or end there is no slope to aim at.
      const isInside = Boolean(aims[frame - 1] && aims[frame + 1]);
      windows.forEach((_, kind) => {
        if (kind > 0 && !isInside) return;
        const value = kind * ranges.length + index;
        means[place * windows.length + kind] = aims[frame]?.means[value] ?? 0;
        certainties[place * windows.length + kind] = 1 / (aims[frame]?.variances[value] ?? 1);
      });
    });
    const curve = new Float64Array(aims.length).fill(Number.NaN);
    likeliestCurve({ means, certainties }, windows).forEach((value, place) => {
      curve[frames[place] ?? 0] = middle + (value - middle) * stretch;
    });
    return curve;
  });
}
