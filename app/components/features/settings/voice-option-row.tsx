/*
 * Draws one voice as a row with two separate press areas: a round button for the preview, and the
 * rest of the row for choosing. They lie side by side and not one inside the other, so listening
 * doesn't select the voice. The row holds no state; what it shows follows from its props.
 */
import type { ArticleAudioVoice } from '@wendle/common';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { LoadingIndicator } from '@/components/shared/status/loading-indicator';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';

interface VoiceOptionRowProps {
  voice: ArticleAudioVoice;
  /**
   * Sets the border and background, the radio's checked state and the checkmark. The checkmark's
   * column keeps its width when it is empty, so the text doesn't shift on selection.
   */
  selected: boolean;
  /**
   * Chooses between the pause and play icons, and the button's spoken label along with them.
   */
  playing: boolean;
  /**
   * Goes before playing: the indicator replaces the icon, while the label still follows playing.
   */
  loading?: boolean;
  onPreview: () => void;
  onSelect: () => void;
}

export function VoiceOptionRow({
  voice,
  selected,
  playing,
  loading = false,
  onPreview,
  onSelect,
}: VoiceOptionRowProps) {
  // The description comes from the audio tool's texts by speaker id, so a new voice needs an entry
  // there. For the gender, any value other than 'Female' gets the male label.
  const { settings, toolScreens } = useT();
  const texts = settings.voice;
  return (
    <View
      className={cn(
        'flex-row items-center gap-3 rounded-control border px-3 py-2',
        selected
          ? 'border-brand bg-brand-soft dark:border-brand-mode-dark dark:bg-brand-soft-dark'
          : 'border-line dark:border-line-dark',
      )}
    >
      <Pressable
        role="button"
        aria-label={playing ? texts.stopPreview(voice.name) : texts.preview(voice.name)}
        aria-busy={loading}
        onPress={onPreview}
        className="size-11 items-center justify-center rounded-full bg-surface active:opacity-70 dark:bg-surface-dark"
      >
        {loading ? (
          <LoadingIndicator color="brand" />
        ) : (
          <AppIcon name={playing ? 'pause-solid' : 'play-solid'} size={17} color="brand" />
        )}
      </Pressable>
      <Pressable
        role="radio"
        aria-checked={selected}
        aria-label={texts.choose(voice.name)}
        onPress={onSelect}
        className="min-h-11 min-w-0 flex-1 flex-row items-center gap-2 active:opacity-70"
      >
        <View className="min-w-0 flex-1">
          <Text numberOfLines={1}>
            <Text className="font-bold text-[15px] text-ink dark:text-ink-dark">{voice.name}</Text>
            <Text className="text-[12px] text-muted dark:text-muted-dark">
              {`  ${voice.gender === 'Female' ? texts.female : texts.male}`}
            </Text>
          </Text>
          <Text numberOfLines={2} className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">
            {toolScreens.audio.voices[voice.speakerId]}
          </Text>
        </View>
        <View className="w-5">{selected && <AppIcon name="checkmark-circle" size={20} color="brand" />}</View>
      </Pressable>
    </View>
  );
}
