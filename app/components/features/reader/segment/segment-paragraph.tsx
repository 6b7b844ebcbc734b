/*
 * Sets the text and its actions beside a narrow column that holds the bar and, if there is one,
 * the play button above it.
 */
import { View } from 'react-native';
import { cn } from '@/components/shared/theme/cn';
import type { SegmentPieces } from './reader-segment';
import { SEGMENT_PLAY_SIZE } from './segment-play-button';

interface SegmentParagraphProps extends SegmentPieces {
  isDialogue: boolean;
  /** Centre of the first line, beside which the play button stands. */
  firstLineCenter: number;
}

/** The text with a thin bar beside it that tells where the narration is. */
export function SegmentParagraph({
  isDialogue,
  firstLineCenter,
  text,
  actions,
  playButton,
  isAudioSegment,
  actionsOpen,
}: SegmentParagraphProps) {
  // Without either state the bar has no colour but keeps its width, so the text does not shift
  // when narration arrives.
  const bar = cn(
    'w-[3px] flex-1 rounded-full',
    actionsOpen && 'bg-line-strong dark:bg-line-strong-dark',
    isAudioSegment && 'bg-brand dark:bg-brand-mode-dark',
  );
  // The margin centres the button on the first line: a centre at 20 gives 20 - 13 = 7. A centre
  // above 13 would give a negative margin, hence the floor of 0.
  return (
    <View className={cn('flex-row', isDialogue ? 'mb-4' : 'mb-6')}>
      {playButton ? (
        <View className="-ml-2 mr-2 items-center gap-1.5" style={{ width: SEGMENT_PLAY_SIZE }}>
          <View style={{ marginTop: Math.max(0, firstLineCenter - SEGMENT_PLAY_SIZE / 2) }}>
            {playButton}
          </View>
          <View className={bar} />
        </View>
      ) : (
        <View className="-ml-3 mr-2.5">
          <View className={bar} />
        </View>
      )}
      <View className="min-w-0 flex-1">
        {text}
        {actions}
      </View>
    </View>
  );
}
