/*
 * Draws one voice as a radio option, with the initial of its name, its gender and a translated
 * description. It does not know about the other rows: the parent decides which one is selected and
 * reacts to the press.
 */
import type { ARTICLE_AUDIO_VOICES } from '@wendle/common';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';

interface VoiceRowProps {
  /**
   * Derived from the list of voices, so the row follows any change to the shape of its entries.
   */
  voice: (typeof ARTICLE_AUDIO_VOICES)[number];
  selected: boolean;
  onPress: () => void;
}

export function VoiceRow({ voice, selected, onPress }: VoiceRowProps) {
  // The gender words come from the reader's settings texts, while the description comes from the
  // audio tool's texts, looked up by speaker id.
  const { readerScreen, toolScreens } = useT();
  const text = readerScreen.settings;
  // Any value other than 'Female' gets the male label.
  const gender = voice.gender === 'Female' ? text.female : text.male;
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      aria-label={`${voice.name}, ${gender}`}
      onPress={onPress}
      className={cn(
        'min-h-14 flex-row items-center gap-3 rounded-card px-3 py-2',
        selected && 'bg-brand-soft dark:bg-brand-soft-dark',
      )}
    >
      <View className="size-10 items-center justify-center rounded-pill bg-surface dark:bg-surface-dark">
        <Text className="text-[16px] font-bold text-ink dark:text-ink-dark">{voice.name.charAt(0)}</Text>
      </View>
      <View className="min-w-0 flex-1">
        <Text className="text-[15px] font-bold text-ink dark:text-ink-dark">{`${voice.name}  ${gender}`}</Text>
        <Text numberOfLines={2} className="text-[12px] text-muted dark:text-muted-dark">
          {toolScreens.audio.voices[voice.speakerId]}
        </Text>
      </View>
      {selected && <AppIcon name="checkmark" size={20} color="brand" />}
    </Pressable>
  );
}
