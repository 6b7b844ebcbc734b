/*
 * Draws the small round button that starts or pauses a paragraph. It holds no state: the status
 * chooses label, colours and content, and a press is merely passed on.
 */
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import type { SegmentPlayStatus } from '../audio/use-article-audio';
import { SegmentPlaySpinner } from './segment-play-spinner';

/** The button's diameter, in points. */
export const SEGMENT_PLAY_SIZE = 26;

interface SegmentPlayButtonProps {
  status: SegmentPlayStatus;
  /**
   * Blocks presses and dims the button, whatever the status is.
   */
  disabled: boolean;
  onPress: () => void;
}

/** Plays one paragraph by itself. */
export function SegmentPlayButton({ status, disabled, onPress }: SegmentPlayButtonProps) {
  const label = useT().shared.segmentPlay[status];
  // Loading counts as active too, so the colours change as soon as the sound is being fetched.
  const isActive = status !== 'idle';
  // The slop of 8 on each side widens the touch area from 26 to 42 points without making the
  // button look larger.
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={status === 'loading'}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={8}
      onPress={onPress}
      style={{ width: SEGMENT_PLAY_SIZE, height: SEGMENT_PLAY_SIZE }}
      className={cn(
        'items-center justify-center rounded-full border active:opacity-55',
        isActive
          ? 'border-brand/40 bg-brand-soft dark:bg-brand-soft-dark'
          : 'border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark',
        disabled && 'opacity-40',
      )}
    >
      {status === 'loading' ? (
        <SegmentPlaySpinner />
      ) : (
        <AppIcon
          name={status === 'playing' ? 'pause-solid' : 'play-solid'}
          size={11}
          color={isActive ? 'brand' : 'muted'}
        />
      )}
    </Pressable>
  );
}
