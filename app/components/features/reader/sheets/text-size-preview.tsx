/*
 * Shows a sample sentence in the chosen size and font, with two buttons that move through the list
 * of allowed sizes and a row of dots that is filled up to the current one. The size is not kept
 * here: a press looks up the neighbouring entry and reports it, and the sample grows or shrinks
 * once the parent passes the new preference.
 */
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { Pressable } from '@/components/shared/press/pressable';
import { fontFamilies } from '@/components/shared/text/font-families';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { READER_FONT_SIZES, type ReaderPreferences } from '../settings/reader-preferences';

interface TextSizePreviewProps {
  preferences: Pick<ReaderPreferences, 'fontSize' | 'fontFamily'>;
  onChange: (fontSize: number) => void;
}

const SAMPLE = '毎日少しずつ読もう。';
/**
 * Multiplied by the font size, so a size of 20 gives a line of 32. The reader's line spacing
 * preference plays no part in the sample.
 */
const LINE_HEIGHT = 1.6;

/** A sentence as the reader will show it, between the buttons that make it smaller and larger. */
export function TextSizePreview({ preferences, onChange }: TextSizePreviewProps) {
  const text = useT().readerScreen.settings;
  const { fontSize, fontFamily } = preferences;
  // A size that is not in the list gives -1: the smaller button is then disabled, and the larger
  // one leads to the first entry.
  const index = READER_FONT_SIZES.indexOf(fontSize);
  const last = READER_FONT_SIZES.length - 1;
  // The target is held between the first and the last entry, so a step past either end reports the
  // end itself. With an empty list the lookup finds nothing and onChange is not called.
  const step = (by: number) => {
    const next = READER_FONT_SIZES[Math.min(Math.max(index + by, 0), last)];
    if (next !== undefined) onChange(next);
  };
  return (
    <SurfaceCard className="items-center gap-4 px-4 py-5">
      <Text
        lang="ja"
        numberOfLines={1}
        className="text-center text-ink dark:text-ink-dark"
        style={{
          fontFamily: fontFamily === 'serif' ? fontFamilies.cjkSerif : fontFamilies.cjk,
          fontSize,
          lineHeight: fontSize * LINE_HEIGHT,
        }}
      >
        {SAMPLE}
      </Text>
      <View className="flex-row items-center gap-4">
        <StepButton
          accessibilityLabel={text.smaller}
          label="A-"
          disabled={index <= 0}
          onPress={() => step(-1)}
        />
        <View className="flex-row gap-2">
          {READER_FONT_SIZES.map((size) => (
            <View
              key={size}
              className={cn(
                'size-2 rounded-pill',
                size <= fontSize
                  ? 'bg-brand dark:bg-brand-mode-dark'
                  : 'bg-line-strong dark:bg-line-strong-dark',
              )}
            />
          ))}
        </View>
        <StepButton
          accessibilityLabel={text.larger}
          label="A+"
          disabled={index >= last}
          onPress={() => step(1)}
        />
      </View>
    </SurfaceCard>
  );
}

interface StepButtonProps {
  accessibilityLabel: string;
  label: string;
  onPress: () => void;
  disabled: boolean;
}

/**
 * The short label is what is drawn, while the accessibility label is what a screen reader
 * announces. Being disabled both stops the press and fades the button.
 */
function StepButton({ accessibilityLabel, label, onPress, disabled }: StepButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={accessibilityLabel}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      hitSlop={4}
      className={cn(
        'h-10 w-12 items-center justify-center rounded-control border border-line dark:border-line-dark',
        disabled && 'opacity-40',
      )}
    >
      <Text className="text-[15px] font-bold text-ink dark:text-ink-dark">{label}</Text>
    </Pressable>
  );
}
