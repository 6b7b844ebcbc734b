import { memo } from 'react';
import { View } from 'react-native';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { FURIGANA_EXAMPLE_KEYS, FURIGANA_EXAMPLES } from './furigana-converter';

interface FuriganaExamplesProps {
  disabled: boolean;
  onPick: (text: string) => void;
}

export const FuriganaExamples = memo(function FuriganaExamples({ disabled, onPick }: FuriganaExamplesProps) {
  const { tryThese, examples } = useT().toolScreens.furigana;
  return (
    <View className="gap-2.5">
      <Text className="text-[13px] text-muted dark:text-muted-dark">{tryThese}</Text>
      {FURIGANA_EXAMPLE_KEYS.map((key) => {
        const text = FURIGANA_EXAMPLES[key];
        const { label, note } = examples[key];
        return (
          <Pressable
            key={key}
            role="button"
            aria-label={`${label}: ${text}`}
            accessibilityLanguage="ja-JP"
            aria-disabled={disabled || undefined}
            disabled={disabled}
            onPress={() => onPick(text)}
            className={cn(
              'flex-row items-center gap-3 rounded-control border border-line bg-elevated px-4 py-3 active:opacity-70 dark:border-line-dark dark:bg-elevated-dark',
              disabled && 'opacity-50',
            )}
          >
            <View className="min-w-0 flex-1 gap-0.5">
              <Text lang="ja" numberOfLines={1} className="text-[15px] text-ink dark:text-ink-dark">
                {text}
              </Text>
              <Text className="text-[12px] text-muted dark:text-muted-dark">{note}</Text>
            </View>
            <Text className="text-[12px] font-semibold text-brand-dark dark:text-brand-light">{label}</Text>
          </Pressable>
        );
      })}
    </View>
  );
});
