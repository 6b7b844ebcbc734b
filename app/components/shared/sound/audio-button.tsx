/*
 * Draws a round button whose name, fill and icon all follow from one `AudioStatus`. It holds no
 * state of its own: the owner passes the status and decides in `onPress` what a press does.
 */
import { useT } from '@/i18n';
import { Pressable } from '../press/pressable';
import { cn } from '../theme/cn';
import type { Color } from '../theme/use-color';
import { type AudioStatus, AudioStatusIcon } from './audio-status-icon';

interface AudioButtonProps {
  status: AudioStatus;
  onPress: () => void;
  /**
   * Names the button only while idle, as `playingLabel` does only while playing. Loading and error
   * keep the shared texts whatever the owner passes.
   */
  label?: string;
  playingLabel?: string;
  variant?: 'soft' | 'plain';
  size?: 'md' | 'sm';
  /**
   * Gives way to `onBrand` on the solid fill and to the icon's own danger colour on error.
   */
  color?: Color;
  disabled?: boolean;
  className?: string;
}

/** The round button that plays a word or a sentence. */
export function AudioButton({
  status,
  onPress,
  label,
  playingLabel,
  variant = 'soft',
  size = 'md',
  color = 'brand',
  disabled = false,
  className,
}: AudioButtonProps) {
  const { shared } = useT();
  const labels: Record<AudioStatus, string> = {
    idle: label ?? shared.playPronunciation,
    loading: shared.cancelAudioLoading,
    playing: playingLabel ?? shared.pausePronunciation,
    error: shared.retryAudio,
  };
  const { circle, hitSlop, iconSize } = sizes[size];
  // Only a soft button gets the brand fill while it plays, so only there does the icon need the
  // contrasting colour. A plain button has no fill and keeps `color`.
  const isSolid = variant === 'soft' && status === 'playing';
  return (
    <Pressable
      role="button"
      aria-label={labels[status]}
      aria-busy={status === 'loading' || undefined}
      aria-disabled={disabled || undefined}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={onPress}
      className={cn(
        'items-center justify-center rounded-full',
        circle,
        variant === 'soft' && fills[status],
        className,
      )}
      style={({ pressed }) => ({ opacity: disabled ? 0.4 : pressed ? 0.7 : 1 })}
    >
      <AudioStatusIcon status={status} size={iconSize} color={isSolid ? 'onBrand' : color} />
    </Pressable>
  );
}

/**
 * The small circle makes up for its size with `hitSlop`: at Tailwind's default of 4 points a step,
 * 32 + 2 × 6 = 44, as wide as the medium circle's 11 × 4 = 44.
 */
const sizes = {
  md: { circle: 'size-11', hitSlop: 0, iconSize: 20 },
  sm: { circle: 'size-8', hitSlop: 6, iconSize: 17 },
};

const softFill = 'bg-brand-soft dark:bg-brand-soft-dark';
const fills: Record<AudioStatus, string> = {
  idle: softFill,
  loading: softFill,
  playing: 'bg-brand dark:bg-brand-mode-dark',
  error: 'bg-danger-soft dark:bg-danger-soft-dark',
};
