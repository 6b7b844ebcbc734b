export interface Sung {
  samples: Int16Array;
  /** Where a sample of the flat speech has gone. */
  placeOf(sample: number): number;
}

/** How a voice is to sound at a sample of the flat speech; 1 leaves it as it is. */
export interface Tune {
  pitch(sample: number): number;
  length(sample: number): number;
}

/**
 * Gives flat speech a melody and a rhythm. The voice is cut into single swings, which are set down again closer
 * together for a higher pitch, wider apart for a lower one, twice for a longer vowel. Consonants without voice stay
 * as they are.
 */
export function sing(samples: Int16Array, expectedPeriod: number, tune: Tune): Sung {
  const period = measurePeriod(samples, expectedPeriod);
  const marks = markSwings(samples, period);
  const output = new Float32Array(samples.length * 2);
  const moves: { from: number; to: number }[] = [];
  let source = 0;
  let from = marks[0] ?? samples.length;
  let to = from;
  while (from < samples.length && to < output.length) {
    moves.push({ from, to });
    while (source + 1 < marks.length && isNearer(marks, source + 1, from)) source++;
    const mark = marks[source] ?? 0;
    const before = mark - (marks[source - 1] ?? mark - period);
    const after = (marks[source + 1] ?? mark + period) - mark;
    addSwing(output, samples, { mark, before, after, place: Math.round(to) });
    const hasVoice = isVoiced(samples, mark, period);
    const step = hasVoice ? after / tune.pitch(from) : after;
    to += step;
    from += hasVoice ? step / tune.length(from) : step;
  }
  const placeOf = (sample: number) => {
    const last = moves.findLast((move) => move.from <= sample);
    return last ? Math.round(last.to + sample - last.from) : sample;
  };
  const whole = output.subarray(0, placeOf(samples.length));
  return {
    samples: Int16Array.from(whole, (sample) => Math.max(-32_768, Math.min(32_767, Math.round(sample)))),
    placeOf,
  };
}

/** The lag at which the whole sound is most like itself. */
function measurePeriod(samples: Int16Array, expected: number): number {
  let best = expected;
  let likeness = 0;
  for (let lag = Math.floor(expected * 0.9); lag <= Math.ceil(expected * 1.1); lag++) {
    let sum = 0;
    for (let index = 0; index + lag < samples.length; index += 3) {
      sum += (samples[index] ?? 0) * (samples[index + lag] ?? 0);
    }
    if (sum > likeness) {
      likeness = sum;
      best = lag;
    }
  }
  return best;
}

const isNearer = (marks: readonly number[], candidate: number, place: number) =>
  Math.abs((marks[candidate] ?? 0) - place) <= Math.abs((marks[candidate - 1] ?? 0) - place);

/** The peak of every swing. Where nothing swings, marks stand a period apart all the same. */
function markSwings(samples: Int16Array, period: number): number[] {
  const marks: number[] = [];
  let last = findPeak(samples, 0, period);
  while (last < samples.length) {
    marks.push(last);
    last = isVoiced(samples, last + period, period)
      ? findPeak(samples, Math.round(last + period * 0.85), Math.round(last + period * 1.15))
      : Math.round(last + period);
  }
  return marks;
}

function findPeak(samples: Int16Array, start: number, end: number): number {
  let peak = start;
  for (let index = start; index <= end; index++) {
    if ((samples[index] ?? 0) > (samples[peak] ?? 0)) peak = index;
  }
  return peak;
}

/** A voiced sound repeats itself after a period. */
function isVoiced(samples: Int16Array, around: number, period: number): boolean {
  const start = Math.round(around - period);
  let same = 0;
  let first = 1;
  let second = 1;
  for (let index = start; index < start + period; index++) {
    const one = samples[index] ?? 0;
    const next = samples[index + Math.round(period)] ?? 0;
    same += one * next;
    first += one * one;
    second += next * next;
  }
  return same / Math.sqrt(first * second) > 0.6;
}

/** Fades from the swing before into this one, and out into the next. */
function addSwing(
  output: Float32Array,
  samples: Int16Array,
  { mark, before, after, place }: { mark: number; before: number; after: number; place: number },
): void {
  for (let offset = -before; offset < after; offset++) {
    const sample = samples[mark + offset];
    const target = place + offset;
    if (sample === undefined || target < 0 || target >= output.length) continue;
    const distance = offset < 0 ? -offset / before : offset / after;
    output[target] = (output[target] ?? 0) + sample * (0.5 + 0.5 * Math.cos(Math.PI * distance));
  }
}
