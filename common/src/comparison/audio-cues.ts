import { type AlignedCue, type AudioCue, type ComparisonDocument, isReadable } from './comparison-document';

/** Finds where each cue's letters and numbers stand in the text. Together the cues must say all of it. */
export function alignAudioCues<Cue extends AudioCue>(
  text: string,
  cues: readonly Cue[],
  durationMs: number,
): (Cue & AlignedCue)[] {
  if (!(Number.isFinite(durationMs) && durationMs > 0) || cues.length === 0) throw new Error(BAD_TIMELINE);
  const characters = [...text];
  const nextReadable = (from: number) => {
    const index = characters.findIndex((character, place) => place >= from && isReadable(character));
    return index < 0 ? characters.length : index;
  };

  const aligned: (Cue & AlignedCue)[] = [];
  let cursor = 0;
  let lastStart = 0;
  for (const cue of cues) {
    const { startTimeMs, endTimeMs } = cue;
    const isInOrder = startTimeMs >= lastStart && endTimeMs > startTimeMs;
    // Only finite times pass these comparisons.
    if (!isInOrder || !(endTimeMs <= durationMs + TOLERANCE_MS)) throw new Error(BAD_TIMELINE);
    lastStart = startTimeMs;

    const spoken = [...cue.text].filter(isReadable);
    if (spoken.length === 0) continue;
    const start = nextReadable(cursor);
    for (const character of spoken) {
      cursor = nextReadable(cursor);
      if (characters[cursor] !== character) throw new Error(OTHER_TEXT);
      cursor++;
    }
    aligned.push({ ...cue, start, end: cursor });
  }
  if (aligned.length === 0 || nextReadable(cursor) < characters.length) throw new Error(OTHER_TEXT);
  return aligned;
}

const BAD_TIMELINE = 'INVALID_AUDIO_TIMELINE';
const OTHER_TEXT = 'AUDIO_TEXT_MISMATCH';

/** A last word may outlast the sound by this much. */
const TOLERANCE_MS = 250;

/** A source part, by its block and its place there. */
export interface ActiveSource {
  block: number;
  source: number;
}

/** The source parts that are being said at that second of the sound. */
export function activeComparisonSources(document: ComparisonDocument, seconds: number): ActiveSource[] {
  if (!Number.isFinite(seconds) || seconds < 0) return [];
  const time = seconds * 1000;
  const playing = document.cues.filter((cue) => cue.startTimeMs <= time && time < cue.endTimeMs);
  if (playing.length === 0) return [];
  return document.blocks.flatMap((block, index) =>
    block.source.flatMap((part, source) =>
      playing.some((cue) => cue.end > part.start && cue.start < part.end) ? { block: index, source } : [],
    ),
  );
}
