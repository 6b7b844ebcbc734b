/*
 * Shows one of three faces, play, pause or a loading indicator, from the state of the article's
 * audio. The flags are worked out on each render, and a press only calls `toggleArticle`.
 */
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { LoadingIndicator } from '@/components/shared/status/loading-indicator';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import type { ArticleAudioControls } from '../audio/use-article-audio';

interface PlayButtonProps {
  audio: ArticleAudioControls;
  voiceLoading: boolean;
  size?: 'default' | 'small';
}

/** Plays and pauses the whole article. A paragraph that plays on its own doesn't show here. */
export function PlayButton({ audio, voiceLoading, size = 'default' }: PlayButtonProps) {
  const text = useT().readerScreen.dock;
  const inArticle = audio.mode.kind === 'article';
  // Audio that plays in another mode leaves the play icon in place.
  const playing = audio.playing && inArticle;
  // Buffering shows the indicator but doesn't disable the button, so a press still gets through. A
  // loading voice does both.
  const waiting = voiceLoading || (audio.buffering && inArticle);
  const disabled = !audio.available || voiceLoading;
  return (
    <Pressable
      role="button"
      aria-label={playing ? text.pause : text.play}
      aria-disabled={disabled}
      aria-busy={waiting}
      disabled={disabled}
      onPress={audio.toggleArticle}
      className={cn(
        sizes[size].circle,
        'items-center justify-center rounded-pill active:scale-[0.94] active:opacity-85',
        audio.available ? 'bg-brand' : 'bg-line dark:bg-line-dark',
      )}
    >
      {waiting ? (
        <LoadingIndicator color="onBrand" />
      ) : (
        <AppIcon
          name={playing ? 'pause-solid' : 'play-solid'}
          size={sizes[size].icon}
          color={audio.available ? 'onBrand' : 'muted'}
        />
      )}
    </Pressable>
  );
}

/**
 * Keeps circle and icon in step for each size, so a new size needs both values.
 */
const sizes = {
  default: { circle: 'size-11', icon: 20 },
  small: { circle: 'size-10', icon: 18 },
};
