/*
 * Lays out a line of dialogue like a chat message, with the speaker's initial beside a bubble that
 * holds the text. The side decides the direction of both rows, the alignment and which corner is
 * pointed. The pieces come ready made, so nothing here handles presses.
 */
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { toneClasses } from '@/components/shared/theme/tone';
import type { SegmentPieces } from './reader-segment';
import type { SegmentSpeaker } from './reader-segments-cache';

interface SegmentBubbleProps extends SegmentPieces {
  speaker: SegmentSpeaker;
}

/** A line of dialogue as a message of its speaker, who sits on one side throughout. */
export function SegmentBubble({
  speaker: { name, tone, side, showName },
  text,
  actions,
  playButton,
  isAudioSegment,
  actionsOpen,
}: SegmentBubbleProps) {
  const tones = toneClasses[tone];
  // Used for the whole line and again for the bubble with its play button, so the button stands on
  // the side away from the initial.
  const row = side === 'end' ? 'flex-row-reverse' : 'flex-row';
  // When the speaker goes on, the initial turns transparent but keeps its place, so the bubbles
  // stay aligned. `Array.from` takes a whole character even where it needs two code units, and an
  // empty name gives '?'.
  return (
    <View className={cn('mb-4 gap-2.5', row)}>
      <View
        aria-hidden
        className={cn(
          'mt-1 size-9 items-center justify-center rounded-full',
          tones.soft,
          !showName && 'opacity-0',
        )}
      >
        <Text lang="ja" className={cn('text-sm font-bold', tones.text)}>
          {Array.from(name)[0] ?? '?'}
        </Text>
      </View>
      <View className={cn('max-w-[84%] shrink', side === 'end' ? 'items-end' : 'items-start')}>
        {showName && (
          <Text lang="ja" className={cn('mb-1 text-xs font-bold', tones.text)}>
            {name}
          </Text>
        )}
        <View className={cn('max-w-full items-center gap-2', row)}>
          <View
            className={cn(
              'shrink rounded-[20px] border px-4 py-3',
              side === 'end' ? 'rounded-tr-[6px]' : 'rounded-tl-[6px]',
              isAudioSegment || actionsOpen
                ? 'border-brand/50 bg-brand-soft/60 dark:bg-brand-soft-dark/60'
                : 'border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark',
            )}
          >
            {text}
          </View>
          {playButton}
        </View>
        {actions}
      </View>
    </View>
  );
}
