import { JLPT_LEVELS, type JlptLevel } from '@wendle/common';
import { memo } from 'react';
import { View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { FURIGANA_MODES, type FuriganaMode } from '@/components/shared/ruby/furigana-mode';
import { Text } from '@/components/shared/text/text';
import { type Messages, useT } from '@/i18n';

interface FuriganaOptionsProps {
  mode: FuriganaMode;
  level: JlptLevel;
  onModeChange: (mode: FuriganaMode) => void;
  onLevelChange: (level: JlptLevel) => void;
}

const modeTexts: Record<FuriganaMode, keyof Messages['toolScreens']['furigana']['modes']> = {
  all: 'all',
  'above-level': 'aboveLevel',
  off: 'off',
};

/** Over which kanji the readings stand. */
export const FuriganaOptions = memo(function FuriganaOptions({
  mode,
  level,
  onModeChange,
  onLevelChange,
}: FuriganaOptionsProps) {
  const { furiganaLabel, modes, levelOption, aboveLevelHint } = useT().toolScreens.furigana;
  return (
    <View className="gap-2.5">
      <View className="flex-row flex-wrap items-center gap-2">
        <Text className="text-[12px] font-semibold text-muted dark:text-muted-dark">{furiganaLabel}</Text>
        {FURIGANA_MODES.map((option) => (
          <Chip
            key={option}
            label={modes[modeTexts[option]]}
            selected={option === mode}
            onPress={() => onModeChange(option)}
          />
        ))}
      </View>
      {mode === 'above-level' && (
        <>
          <View className="flex-row flex-wrap gap-2">
            {JLPT_LEVELS.map((option) => (
              <Chip
                key={option}
                label={option}
                accessibilityLabel={levelOption(option)}
                selected={option === level}
                onPress={() => onLevelChange(option)}
              />
            ))}
          </View>
          <Text className="text-[12px] text-muted dark:text-muted-dark">{aboveLevelHint}</Text>
        </>
      )}
    </View>
  );
});
