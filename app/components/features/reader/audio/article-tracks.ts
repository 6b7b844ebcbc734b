import type { ArticleDetail, ArticleSegment, AudioChunk } from '@wendle/common/contract';
import { segmentText } from '../text/segment-text';

/** One playable piece of an article's narration. */
export interface AudioTrack {
  readonly segmentId: string;
  readonly text: string;
  readonly url: string;
  /** The slice of the file; without one the track is the whole file. */
  readonly startTimeMs?: number;
  readonly endTimeMs?: number;
  readonly durationMs?: number;
  /** Their times count from the start of the track. */
  readonly words: NonNullable<AudioChunk['words']>;
  readonly timingSource?: AudioChunk['timingSource'];
}

export function getArticleTracks({ version, segments }: ArticleDetail): AudioTrack[] {
  const tracks = segments.flatMap(segmentTracks);
  if (tracks.length > 0 || !hasAddress(version.fullAudioUrl)) return tracks;
  const text = segments.map(segmentText).join('');
  return [{ segmentId: segments[0]?.id ?? 'article', text, url: version.fullAudioUrl, words: [] }];
}

export function getSegmentTracks({ segments }: ArticleDetail, segmentId: string): AudioTrack[] {
  const segment = segments.find(({ id }) => id === segmentId);
  return segment ? segmentTracks(segment) : [];
}

export function segmentTracks(segment: ArticleSegment): AudioTrack[] {
  const { id: segmentId, audioUrl, mediaDurationMs, audioDurationMs } = segment;
  const text = segmentText(segment);
  const chunks = segment.audioChunks.filter((chunk) => hasAddress(chunk.audioUrl));
  if (chunks.length > 0) {
    return chunks.map((chunk) => ({
      segmentId,
      text: chunk.text || text,
      url: chunk.audioUrl,
      startTimeMs: chunk.startTimeMs,
      endTimeMs: chunk.endTimeMs,
      durationMs: chunkDuration(chunk),
      words: chunk.words ?? [],
      timingSource: chunk.timingSource,
    }));
  }
  if (!hasAddress(audioUrl)) return [];
  return [
    {
      segmentId,
      text,
      url: audioUrl,
      durationMs: mediaDurationMs ?? audioDurationMs ?? undefined,
      words: [],
    },
  ];
}

function chunkDuration({
  startTimeMs,
  endTimeMs,
  mediaDurationMs,
  durationMs,
}: AudioChunk): number | undefined {
  if (startTimeMs !== undefined && endTimeMs !== undefined) return endTimeMs - startTimeMs;
  return mediaDurationMs ?? durationMs ?? undefined;
}

const hasAddress = (url: string | null): url is string => Boolean(url?.trim());
