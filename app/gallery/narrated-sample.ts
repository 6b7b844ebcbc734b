/*
 * Builds an article with sound in memory, so that narration can be played without a server. Two
 * wave files are computed from pitches and put behind object URLs; three segments then point into
 * them by start and end time. The first two segments share a file, so playback has to cross a
 * border within one file and then a change to another.
 */
import type { ArticleDetail, ArticleSegment, AudioChunk } from '@wendle/common/contract';

/**
 * Sets both the length of each tone and the times of the segments, so sound and times can't drift
 * apart.
 */
const SEGMENT_SECONDS = 4;
/**
 * Must stay above twice the highest pitch, here 660, or the tone could not be represented.
 */
const SAMPLE_RATE = 8000;

/** An article of three tones: two in the first file, one in the second. */
export function narratedSample(): ArticleDetail {
  const pair = toneFile([440, 550]);
  const single = toneFile([660]);
  return {
    article: { id: 'tones', originalTitle: 'Three tones', coverImageUrl: null },
    version: {
      id: 'tones-n5',
      slug: 'three-tones-n5',
      jlptLevel: 'N5',
      titleJa: '三つの音',
      titleEn: 'Three tones',
      description: null,
      estimatedMinutes: 1,
      wordCount: 3,
      fullAudioUrl: null,
    },
    versions: [],
    segments: [segment('s1', pair, 0), segment('s2', pair, 1), segment('s3', single, 0)],
    keyVocabulary: [],
    exercises: [],
    dialogue: null,
    progress: null,
    navigation: { next: null },
    isBookmarked: false,
    articleVideoUrl: null,
  };
}

/**
 * `place` counts tones within the segment's own file, not within the article. The third segment
 * therefore has place 0 again, while the second, at place 1, runs from 4000 to 8000 ms.
 */
function segment(id: string, audioUrl: string, place: number): ArticleSegment {
  const startTimeMs = place * SEGMENT_SECONDS * 1000;
  const endTimeMs = startTimeMs + SEGMENT_SECONDS * 1000;
  const chunk: AudioChunk = { index: 0, text: '', audioUrl, startTimeMs, endTimeMs };
  return {
    id,
    textJa: '音。',
    translationEn: 'A tone.',
    speakerKey: null,
    audioUrl: null,
    audioDurationMs: null,
    mediaDurationMs: null,
    audioChunks: [chunk],
  };
}

/** The address of a wave file with one tone after the other. */
function toneFile(pitches: readonly number[]): string {
  const samplesPerTone = SEGMENT_SECONDS * SAMPLE_RATE;
  // A tone has 4 * 8000 = 32,000 samples, so in the pair index 31,999 still belongs to 440 and
  // index 32,000 is the first of 550.
  const samples = Uint8Array.from({ length: pitches.length * samplesPerTone }, (_, index) => {
    const pitch = pitches[Math.floor(index / samplesPerTone)] ?? 0;
    // Samples of 8 bits are unsigned in a wave file, with silence at 128. The swing of 40 keeps
    // them between 88 and 168, far from overflowing a byte. Whole pitches over whole seconds end
    // on a full cycle, so the tones join without a jump.
    return 128 + 40 * Math.sin((2 * Math.PI * pitch * index) / SAMPLE_RATE);
  });
  const header = new DataView(new ArrayBuffer(44));
  const text = (at: number, letters: string) => {
    for (const [index, letter] of [...letters].entries()) header.setUint8(at + index, letter.charCodeAt(0));
  };
  text(0, 'RIFF');
  // Counts what follows this field: the remaining 36 bytes of the header and the samples, 64,036
  // for the pair. `true` writes the low byte first, which the format demands for its numbers.
  header.setUint32(4, 36 + samples.length, true);
  text(8, 'WAVEfmt ');
  header.setUint32(16, 16, true);
  header.setUint16(20, 1, true);
  header.setUint16(22, 1, true);
  header.setUint32(24, SAMPLE_RATE, true);
  // Bytes per second. It equals the sample rate because there is one channel with one byte per
  // sample; two channels or 16 bits would change this field and the block size below.
  header.setUint32(28, SAMPLE_RATE, true);
  header.setUint16(32, 1, true);
  header.setUint16(34, 8, true);
  text(36, 'data');
  header.setUint32(40, samples.length, true);
  // Each call creates a new address, which works only in the running page and can't be stored for
  // later.
  return URL.createObjectURL(new Blob([header.buffer, samples], { type: 'audio/wav' }));
}
