/*
 * Builds complete article details for tests of the narration. One helper makes a segment with a
 * single ten-second chunk, the other wraps segments in an article whose remaining fields are plain
 * fillers. By default s1 ends at 10,000 ms in a.mp3 and s2 starts there at 10,200, which leaves a
 * gap of 200 ms, while s3 starts b.mp3 at 0.
 */
import type { ArticleDetail, ArticleSegment, AudioChunk } from '@wendle/common/contract';

/** A segment of ten seconds in a file. */
export function segment(
  id: string,
  url: string,
  startTimeMs: number,
  change: Partial<ArticleSegment> = {},
): ArticleSegment {
  const chunk: AudioChunk = {
    index: 0,
    text: '',
    audioUrl: url,
    startTimeMs,
    endTimeMs: startTimeMs + 10_000,
  };
  // The change is spread last, so it wins over the chunk built above.
  return {
    id,
    textJa: `${id}の文。`,
    translationEn: '',
    speakerKey: null,
    audioUrl: null,
    audioDurationMs: null,
    mediaDurationMs: null,
    audioChunks: [chunk],
    ...change,
  };
}

/** Two segments share the first file, the third has one of its own. */
export const narratedArticle = (
  segments: ArticleSegment[] = [
    segment('s1', 'a.mp3', 0),
    segment('s2', 'a.mp3', 10_200),
    segment('s3', 'b.mp3', 0),
  ],
): ArticleDetail => ({
  article: { id: 'a1', originalTitle: 'Peach Boy', coverImageUrl: null },
  version: {
    id: 'v1',
    slug: 'peach-boy-n5',
    jlptLevel: 'N5',
    titleJa: '桃太郎',
    titleEn: 'Peach Boy',
    description: null,
    estimatedMinutes: 1,
    wordCount: 10,
    fullAudioUrl: null,
  },
  versions: [],
  segments,
  keyVocabulary: [],
  exercises: [],
  dialogue: null,
  progress: null,
  navigation: { next: null },
  isBookmarked: false,
  articleVideoUrl: null,
});
