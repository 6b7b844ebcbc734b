import { createSpectralFilter } from './spectral-filter';

/** A voice frame by frame. */
export interface Frames {
  count: number;
  /** Samples from one frame to the next. */
  length: number;
  /** Each curve is one term of the mel-cepstrum. */
  spectrum: Float64Array[];
  /** Samples between two pulses of the voice; 0 where there is only breath. */
  periods: Float64Array;
  /** The filter that lets the pulses through; where it stops them, there is breath instead. */
  voicing: Float32Array;
}

/** Makes sound of frames: pulses and breath, mixed as the voice asks, then shaped by its spectrum. */
export function vocode(frames: Frames, alpha: number): Float64Array {
  const samples = new Float64Array(frames.count * frames.length);
  const source = excite(frames);
  const order = frames.spectrum.length - 1;
  const slope = createSpectralFilter(1, 1, alpha);
  const details = createSpectralFilter(2, order, alpha);
  const weights = weightsAt(frames, 0, alpha);
  for (let frame = 0; frame < frames.count; frame++) {
    const target = weightsAt(frames, frame, alpha);
    const steps = target.map((weight, index) => (weight - (weights[index] ?? 0)) / frames.length);
    const end = (frame + 1) * frames.length;
    for (let sample = end - frames.length; sample < end; sample++) {
      const strength = Math.exp(weights[0] as number);
      samples[sample] = details(slope((source[sample] as number) * strength, weights), weights);
      for (let index = 0; index <= order; index++)
        weights[index] = (weights[index] as number) + (steps[index] as number);
    }
  }
  return samples;
}

/** The mel-cepstrum of a frame, as weights for the links of the filter's chain. */
function weightsAt({ spectrum }: Frames, frame: number, alpha: number): Float64Array {
  const weights = Float64Array.from(spectrum, (curve) => curve[frame] ?? 0);
  for (let index = weights.length - 2; index >= 0; index--) {
    weights[index] = (weights[index] ?? 0) - alpha * (weights[index + 1] ?? 0);
  }
  return weights;
}

function excite({ count, length, periods, voicing }: Frames): Float64Array {
  const taps = voicing.length;
  const middle = (taps - 1) / 2;
  const source = new Float64Array(count * length);
  const breath = createNoise();
  /** Where there is a voice: its pulses without the breath, whose share the filter exchanges for them. */
  const exchange = new Float64Array(source.length);
  let period = 0;
  let wait = 0;
  for (let frame = 0; frame < count; frame++) {
    const target = periods[frame] ?? 0;
    // A voice that sets in does so at once, with a pulse; one that goes on glides to the new pitch.
    const step = period && target ? (target - period) / length : 0;
    if (step === 0) period = target;
    if (!period) wait = 0;
    for (let sample = frame * length; sample < (frame + 1) * length; sample++) {
      const noise = breath();
      source[sample + middle] = noise;
      if (!period) continue;
      exchange[sample] = -noise;
      if (--wait <= 0) {
        exchange[sample] = Math.sqrt(period) - noise;
        wait += period;
      }
      period += step;
    }
    period = target;
  }
  for (let sample = taps; sample < source.length; sample++) {
    let sum = source[sample] as number;
    for (let tap = 0; tap < taps; tap++) sum += (voicing[tap] as number) * (exchange[sample - tap] as number);
    source[sample] = sum;
  }
  return source;
}

/** The same noise each time, so that the same text gives the same file. Its strength is 1. */
function createNoise(): () => number {
  let state = 1;
  return () => {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) | 0;
    return (state / 2 ** 31) * Math.sqrt(3);
  };
}
