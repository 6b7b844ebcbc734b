import { drawCurves } from './curves';
import type { Stream } from './hts-voice';
import { countFrames, type State } from './states';

/** How many half tones above a speaker's middle each frame is said, also where no voice is heard. */
export function drawMelody(pitch: Stream, sounds: readonly State[][], isQuestion: boolean): Float64Array {
  const [curve = new Float64Array()] = drawCurves(pitch, sounds.flat());
  const middle = pitch.ranges[0]?.middle ?? 0;
  const melody = bridgeGaps(curve.map((value) => ((value - middle) * 12) / Math.LN2));
  if (isQuestion) riseToEnd(melody, sounds.slice(-2).map(countFrames));
  return melody;
}

function bridgeGaps(curve: Float64Array): Float64Array {
  const bridged = curve.slice();
  let known = -1;
  curve.forEach((value, frame) => {
    if (Number.isNaN(value)) return;
    const start = curve[known] ?? value;
    for (let gap = known + 1; gap < frame; gap++) {
      bridged[gap] = start + ((value - start) * (gap - known)) / (frame - known);
    }
    known = frame;
  });
  return bridged.fill(curve[known] ?? 0, known + 1);
}

/** Half tones above the speaker's middle, which the last sound of a question reaches. */
const QUESTION_END = 5;

function riseToEnd(melody: Float64Array, [length = 0, silence = 0]: readonly number[]): void {
  const start = melody.length - silence - length;
  for (let frame = start; frame < melody.length; frame++) {
    const way = Math.min(1, (frame - start) / length);
    const share = 0.5 - 0.5 * Math.cos(Math.PI * way);
    melody[frame] = (melody[frame] ?? 0) * (1 - share) + QUESTION_END * share;
  }
}
