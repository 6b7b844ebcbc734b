import { memo } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SheetHeader } from '@/components/shared/sheet/sheet-header';
import { SwipeDismissDrawer } from '@/components/shared/sheet/swipe-dismiss-drawer';
import { useSheetBottomInset } from '@/components/shared/sheet/use-drawer-presentation';
import { useThemeRefresh } from '@/components/shared/theme/theme';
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

const SHEET_HEIGHT_SHARE = 0.86;

export const ArticleFilterDrawer = memo(function ArticleFilterDrawer({
  visible,
  authenticated,
  filters,
  onApply,
  onClose,
}: ArticleFilterDrawerProps) {
  useThemeRefresh();
  const texts = useT().articles.filters;
  const { height } = useWindowDimensions();
  const bottomInset = useSheetBottomInset('side');
  const { requireSignIn } = useFeatureGate();

  return (
    <SwipeDismissDrawer
      visible={visible}
      onClose={onClose}
      accessibilityLabel={texts.close}
      maxHeight={SHEET_HEIGHT_SHARE * height}
      wide="side"
    >
      {({ close }) => (
        <>
          <SheetHeader
            title={texts.title}
            subtitle={texts.subtitle}
            right={
              <FilterResetButton
                disabled={countArticleFilters(filters) === 0}
                onPress={() => onApply(defaultArticleFilters)}
              />
            }
          />
          <ScrollView
            bounces={false}
            className="shrink"
            contentContainerStyle={{ paddingBottom: bottomInset + 16 }}
          >
            <View className="px-5">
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
            </View>
          </ScrollView>
        </>
      )}
    </SwipeDismissDrawer>
  );
});
