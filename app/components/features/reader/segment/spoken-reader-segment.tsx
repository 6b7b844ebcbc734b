import { memo, useMemo } from 'react';
import { type ReaderPlaybackStore, useIsAudioSegment } from '../audio/reader-playback-store';
import { createSegmentSpokenWords } from '../audio/segment-spoken-words';
import { ReaderSegment, type ReaderSegmentProps } from './reader-segment';

interface SpokenReaderSegmentProps extends Omit<ReaderSegmentProps, 'isAudioSegment' | 'spoken'> {
  playback: ReaderPlaybackStore;
}

/** A row of the reader: it redraws when the narration comes to it or leaves it, not with every word. */
export const SpokenReaderSegment = memo(function SpokenReaderSegment({
  playback,
  ...segment
}: SpokenReaderSegmentProps) {
  const isAudioSegment = useIsAudioSegment(playback, segment.segmentId);
  const spoken = useMemo(
    () => createSegmentSpokenWords(playback, segment.segmentId),
    [playback, segment.segmentId],
  );
  return <ReaderSegment {...segment} isAudioSegment={isAudioSegment} spoken={spoken} />;
});
