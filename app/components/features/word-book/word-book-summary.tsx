import { memo } from 'react';
import { View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { WORD_BOOK_FILTERS, type WordBookFilter } from './word-book-filter';

interface WordBookSummaryProps {
  /** The figures are undefined until they are known. */
  total: number | undefined;
  dueCount: number | undefined;
  nextReviewLabel: string | null;
  filter: WordBookFilter;
  onFilterChange: (filter: WordBookFilter) => void;
  onStartReview: () => void;
}

/** The way into the review, and the filters of the list below. */
export const WordBookSummary = memo(function WordBookSummary({
  total,
  dueCount,
  nextReviewLabel,
  filter,
  onFilterChange,
  onStartReview,
}: WordBookSummaryProps) {
  const { filters, summary } = useT().wordBook;
  const isDue = dueCount !== undefined && dueCount > 0;
  const caption = nextReviewLabel === null ? summary.autoCaption : summary.next(nextReviewLabel);
  return (
    <View className="gap-4 pb-4">
      <View className="gap-4 rounded-card bg-brand-soft p-4 dark:bg-brand-soft-dark">
        <View className="flex-row items-center gap-3">
          <ToneIcon icon="word-book" size="lg" className="bg-elevated dark:bg-elevated-dark" />
          <View className="min-w-0 flex-1">
            <Text className="font-semibold text-[12px] text-brand-dark dark:text-brand-light">
              {summary.eyebrow}
            </Text>
            <Text className="mt-0.5 text-[14px] leading-[20px] text-ink dark:text-ink-dark">
              {isDue ? summary.dueCaption : caption}
            </Text>
          </View>
        </View>
        <View className="flex-row items-center">
          <SummaryStat label={summary.saved} value={total} />
          <View className="h-9 w-px bg-brand/20 dark:bg-brand-light/20" />
          <SummaryStat label={summary.due} value={dueCount} highlighted={isDue} />
        </View>
        <ChunkyButton
          size="lg"
          icon="review"
          variant={isDue ? 'brand' : 'soft'}
          label={summary.start}
          accessibilityLabel={isDue ? summary.startLabel(dueCount) : undefined}
          onPress={onStartReview}
        />
      </View>
      <View className="flex-row flex-wrap gap-2">
        {WORD_BOOK_FILTERS.map((choice) => (
          <Chip
            key={choice}
            label={filters[choice]}
            accessibilityLabel={filters.label(filters[choice])}
            selected={choice === filter}
            onPress={() => onFilterChange(choice)}
          />
        ))}
      </View>
    </View>
  );
});

interface SummaryStatProps {
  label: string;
  value: number | undefined;
  highlighted?: boolean;
}

function SummaryStat({ label, value, highlighted = false }: SummaryStatProps) {
  const { common, wordBook } = useT();
  return (
    <View
      accessible
      role="img"
      aria-label={wordBook.summary.stat(label, value ?? common.loading)}
      className="flex-1 items-center"
    >
      <Text
        className={cn(
          'font-bold text-[30px] leading-[36px]',
          highlighted ? 'text-brand dark:text-brand-light' : 'text-ink dark:text-ink-dark',
        )}
      >
        {value ?? '–'}
      </Text>
      <Text className="text-[12px] text-muted dark:text-muted-dark">{label}</Text>
    </View>
  );
}
