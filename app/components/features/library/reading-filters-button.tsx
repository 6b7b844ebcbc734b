import { ABILITY_BAND_META } from '@wendle/common';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import type { Messages } from '@/i18n/messages';
import type { ArticleFilters } from '@/lib/articles/article-filters';
import { jlptLabel } from '@/lib/articles/jlpt-label';

/** Opens the filters and says which levels they let through. */
export function ReadingFiltersButton({ filters, onPress }: { filters: ArticleFilters; onPress: () => void }) {
  const messages = useT();
  const label = messages.widePages.library.readingFilters;
  const summary = describeLevels(filters, messages);
  return (
    <Pressable
      role="button"
      aria-label={`${label}, ${summary}`}
      onPress={onPress}
      className="h-12 flex-row items-center gap-2.5 rounded-control border border-line bg-elevated px-4 active:opacity-70 dark:border-line-dark dark:bg-elevated-dark"
    >
      <AppIcon name="i-solar-filter-linear" size={18} color="ink" />
      <Text className="font-semibold text-[15px] text-ink dark:text-ink-dark">{label}</Text>
      <Text
        numberOfLines={1}
        className="min-w-0 flex-1 text-right text-[13px] text-muted dark:text-muted-dark"
      >
        {summary}
      </Text>
    </Pressable>
  );
}

function describeLevels({ abilityBand, jlptLevel }: ArticleFilters, messages: Messages): string {
  if (jlptLevel !== 'all') return jlptLabel(jlptLevel);
  if (abilityBand === 'all') return messages.widePages.home.allLevels;
  return `${messages.articles.filters.ability[abilityBand]} · ${ABILITY_BAND_META[abilityBand].range}`;
}
