/*
 * Draws a reading once for each accent that fits it, with the type and number of the accent beside
 * it, and renders nothing when none fits. The outer view is a single accessible image, so its
 * label has to name all the accents that are drawn.
 */
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { type PitchAccentDisplay, pitchAccentDisplays } from './pitch-accent-displays';

interface PitchAccentProps {
  reading: string;
  accents: readonly number[] | null;
  className?: string;
}

/** A reading with a line over its high morae, as dictionaries draw it. */
export function PitchAccent({ reading, accents, className }: PitchAccentProps) {
  const { types, accessibility } = useT().vocabulary.detail.pitch;
  const displays = pitchAccentDisplays(reading, accents);
  if (displays.length === 0) return null;
  // Serves both the visible text and the accessibility label, so the two can't drift apart.
  const labelOf = ({ type, accent }: PitchAccentDisplay) => `${types[type]} [${accent}]`;
  return (
    <View
      accessible
      role="img"
      aria-label={accessibility(displays.map(labelOf).join(', '))}
      testID="pitch-accent"
      className={cn('flex-row flex-wrap items-end gap-x-3 gap-y-1', className)}
    >
      {displays.map((display) => (
        <View key={display.accent} className="max-w-full flex-row flex-wrap items-end gap-x-1.5">
          <PitchPattern display={display} />
          <Text className="text-[12px] text-muted leading-[16px] dark:text-muted-dark">
            {labelOf(display)}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Colours alone; the element that uses it sets the border's width.
 */
const LINE = 'border-info dark:border-info-mode-dark';

/**
 * Low morae keep a transparent top border, so that the text stays level with that of high ones.
 * The right border marks the fall and has its colour from LINE, as a mora with drop is always
 * high. The last, empty cell stands for a particle: dotted when high, otherwise invisible but just
 * as wide.
 */
const PitchPattern = ({ display: { morae, particleHigh } }: { display: PitchAccentDisplay }) => (
  <View className="flex-row">
    {morae.map(({ text, high, drop }, index) => (
      <View
        key={index}
        className={cn(
          'border-t-[1.5px] px-px pt-[3px]',
          high ? LINE : 'border-transparent',
          drop && 'border-r-[1.5px]',
        )}
      >
        <Text lang="ja" className="text-[17px] text-ink leading-[22px] dark:text-ink-dark">
          {text}
        </Text>
      </View>
    ))}
    <View
      className={cn(
        'ml-px w-[11px] border-t-[1.5px]',
        particleHigh ? cn(LINE, 'border-dotted') : 'border-transparent',
      )}
    />
  </View>
);
