import { speechRequestForText } from '@wendle/common/speech-client';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { useContainerWidth } from '@/components/shared/layout/use-container-width';
import { Pressable } from '@/components/shared/press/pressable';
import { AudioStatusIcon } from '@/components/shared/sound/audio-status-icon';
import type { Speech } from '@/components/shared/sound/use-speech';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { useFontScale } from '@/platform/font-scale';
import { useSafeAreaInsets } from '@/platform/safe-area';
import type { WordLookupResult, WordLookupState } from './use-word-lookup';

interface LookupActionsProps {
  word: WordLookupState;
  speech: Speech;
  onToggleBookmark: (result: WordLookupResult) => void;
  onOpenEntry: () => void;
}

/** Labels and icons need smaller buttons below it, at the usual text size. */
const NARROW_WIDTH = 340;

export function LookupActions({ word, speech, onToggleBookmark, onOpenEntry }: LookupActionsProps) {
  const { reader, shared } = useT();
  const text = reader.lookup;
  const { bottom } = useSafeAreaInsets();
  const { width, onLayout } = useContainerWidth();
  const { lookup, meaning, reading, saved } = word;
  const isNarrow = width < NARROW_WIDTH * Math.max(1, useFontScale());
  const clip = `lookup-${word.text}`;
  const status = speech.statusOf(clip);
  const waiting = { loading: shared.cancelAudioLoading, error: shared.retryAudio };
  return (
    <View
      className={cn(
        'flex-row border-line border-t pt-3 dark:border-line-dark',
        isNarrow ? 'gap-1.5 px-4' : 'gap-3 px-5',
      )}
      style={{ paddingBottom: Math.max(bottom, 12) }}
      onLayout={onLayout}
    >
      <ChunkyButton
        variant="outline"
        className="shrink grow"
        size={isNarrow ? 'sm' : 'md'}
        iconElement={<AudioStatusIcon status={status} size={19} />}
        label={status === 'playing' ? text.pause : text.pronounce}
        accessibilityLabel={status === 'loading' || status === 'error' ? waiting[status] : undefined}
        accessibilityState={{ busy: status === 'loading' }}
        onPress={() => speech.toggle(clip, speechRequestForText(word.text, reading), lookup?.audioUrl)}
      />
      <ChunkyButton
        variant={saved ? 'soft' : 'brand'}
        className="shrink grow"
        size={isNarrow ? 'sm' : 'md'}
        icon={saved ? 'bookmark' : 'bookmark-outline'}
        label={saved ? text.saved : text.save}
        disabled={!lookup}
        onPress={() =>
          lookup && onToggleBookmark({ ...lookup, definitionEn: meaning || lookup.definitionEn })
        }
      />
      <Pressable
        role="button"
        aria-label={text.openEntry}
        onPress={onOpenEntry}
        className={cn(
          'items-center justify-center rounded-control border border-line-strong bg-elevated active:scale-[0.97] active:opacity-[0.86] dark:border-line-strong-dark dark:bg-elevated-dark',
          isNarrow ? 'w-10' : 'w-12',
        )}
      >
        <AppIcon name="open-external" size={19} color="ink" />
      </Pressable>
    </View>
  );
}
