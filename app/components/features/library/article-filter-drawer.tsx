/*
 * Shows the article filters in a sheet and reports each change straight to the caller. The filters
 * live outside: a tap builds a new set from `filters`, passes it to `onApply`, and the sheet
 * follows when the new set comes back as a prop. The button at the bottom therefore only closes
 * the sheet.
 */
import { memo } from 'react';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { Sheet } from '@/components/shared/sheet/sheet';
import { useT } from '@/i18n';
import {
  type ArticleFilters,
  countArticleFilters,
  defaultArticleFilters,
  withAbilityBand,
} from '@/lib/articles/article-filters';
import { useFeatureGate } from '../auth/use-feature-gate';
import { AbilityFilterSection } from './ability-filter-section';
import { FilterResetButton } from './filter-reset-button';
import { JlptFilterSection } from './jlpt-filter-section';
import { PreferenceFilterSection } from './preference-filter-section';

interface ArticleFilterDrawerProps {
  visible: boolean;
  authenticated: boolean;
  filters: ArticleFilters;
  /** Called at each tap; there is nothing to confirm. */
  onApply: (filters: ArticleFilters) => void;
  onClose: () => void;
}

/**
 * Each handler passes a whole set, not just the changed field. Toggling `unreadOnly` from false
 * hands over the present filters with `unreadOnly: true` and the rest as it was. Reset passes the
 * defaults and is disabled while the count of active filters is 0.
 */
export const ArticleFilterDrawer = memo(function ArticleFilterDrawer({
  visible,
  authenticated,
  filters,
  onApply,
  onClose,
}: ArticleFilterDrawerProps) {
  const texts = useT().articles.filters;
  // Only the preference toggles pass through this gate, which also gets the sheet's `close`.
  const { requireSignIn } = useFeatureGate();

  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title={texts.title}
      subtitle={texts.subtitle}
      closeLabel={texts.close}
      wide="side"
      right={
        <FilterResetButton
          disabled={countArticleFilters(filters) === 0}
          onPress={() => onApply(defaultArticleFilters)}
        />
      }
    >
      {({ close }) => (
        <>
          <AbilityFilterSection
            className=""
            value={filters.abilityBand}
            onSelect={(band) => onApply(withAbilityBand(filters, band))}
          />
          <JlptFilterSection
            abilityBand={filters.abilityBand}
            value={filters.jlptLevel}
            onChange={(change) => onApply({ ...filters, ...change })}
          />
          <PreferenceFilterSection
            authenticated={authenticated}
            recommendLevel={filters.recommendLevel}
            unreadOnly={filters.unreadOnly}
            onToggle={(field) =>
              requireSignIn(texts.gate, () => onApply({ ...filters, [field]: !filters[field] }), {
                closeFirst: close,
              })
            }
          />
          <ChunkyButton size="lg" label={texts.done} onPress={close} className="mt-5" />
        </>
      )}
    </Sheet>
  );
});
