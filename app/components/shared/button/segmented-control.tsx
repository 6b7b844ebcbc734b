/*
 * Shows a row of options with the current one marked, and reports each press to the caller, who
 * keeps the value. `SegmentedControl` picks between a plain row and a sideways scroller from `fit`
 * and the font scale, then passes the chosen layout down to each `Segment`. Large letters overrule
 * `fit` and let the segments wrap.
 */
import { ScrollView, View } from 'react-native';
import { useFontScale } from '@/platform/font-scale';
import { Pressable } from '../press/pressable';
import { Text } from '../text/text';
import { cn } from '../theme/cn';

interface SegmentedControlProps<Value extends string | number> {
  options: readonly { value: Value; label: string }[];
  value: Value;
  /** Also called for the segment that is selected already. */
  onChange: (value: Value) => void;
  /**
   * "equal" shares the width; "content" scrolls sideways where the labels need more. With large letters both take
   * further rows.
   */
  fit?: 'equal' | 'content';
}

/** Up to this font scale a label breaks into two lines rather than reach beyond its share. */
const LARGEST_EQUAL = 1.3;

/**
 * `rows` and `content` look alike here but stay apart because `Segment` allows two lines for
 * `rows` and one for `content`.
 */
const segmentClasses = {
  equal: 'min-h-9 flex-1 px-1',
  rows: 'min-h-9 grow px-3 py-1.5',
  content: 'min-h-9 grow px-3 py-1.5',
};

export function SegmentedControl<Value extends string | number>({
  options,
  value,
  onChange,
  fit = 'equal',
}: SegmentedControlProps<Value>) {
  // Strictly greater: at 1.3 `fit` still holds, at 1.35 the segments wrap.
  const isLarge = useFontScale() > LARGEST_EQUAL;
  const segments = options.map((option) => (
    <Segment
      key={String(option.value)}
      label={option.label}
      selected={option.value === value}
      fit={isLarge ? 'rows' : fit}
      onPress={() => onChange(option.value)}
    />
  ));
  const box = 'rounded-control bg-surface dark:bg-surface-dark';
  // Past this check `fit` is `'content'` and the letters aren't large. `min-w-full` with `grow`
  // then stretches short labels over the whole width, while longer ones scroll.
  if (fit === 'equal' || isLarge)
    return <View className={cn('flex-row p-1', isLarge && 'flex-wrap', box)}>{segments}</View>;
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      className={cn('grow-0', box)}
      contentContainerClassName="min-w-full p-1"
    >
      {segments}
    </ScrollView>
  );
}

function Segment({
  label,
  selected,
  fit,
  onPress,
}: {
  label: string;
  selected: boolean;
  /**
   * Includes `'rows'`, which callers of `SegmentedControl` can't ask for.
   */
  fit: keyof typeof segmentClasses;
  onPress: () => void;
}) {
  return (
    <Pressable
      role="button"
      aria-selected={selected}
      hitSlop={{ top: 4, bottom: 4 }}
      onPress={onPress}
      className={cn(
        'items-center justify-center rounded-[12px]',
        segmentClasses[fit],
        selected && 'bg-elevated dark:bg-line-strong-dark',
      )}
    >
      <Text
        numberOfLines={fit === 'content' ? 1 : 2}
        className={cn(
          'text-center font-semibold text-[13px] leading-[16px]',
          selected ? 'text-ink dark:text-ink-dark' : 'text-muted dark:text-muted-dark',
        )}
      >
        {label}
      </Text>
    </Pressable>
  );
}
