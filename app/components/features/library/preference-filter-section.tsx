import { GroupedList } from '@/components/shared/list/grouped-list';
import { SwitchRow } from '@/components/shared/list/switch-row';
import { useT } from '@/i18n';
import { FilterSection } from './filter-section';
import type { ReadingPreferences } from './reading-preferences';

interface PreferenceFilterSectionProps extends ReadingPreferences {
  authenticated: boolean;
  onToggle: (field: keyof ReadingPreferences) => void;
}

export function PreferenceFilterSection({
  authenticated,
  recommendLevel,
  unreadOnly,
  onToggle,
}: PreferenceFilterSectionProps) {
  const { preferences } = useT().articles.filters;
  const lock = authenticated ? undefined : { locked: true, accessibilityHint: preferences.needsSignIn };
  return (
    <FilterSection title={preferences.title}>
      <GroupedList>
        <SwitchRow
          label={preferences.recommend}
          detail={authenticated ? preferences.recommendDetail : preferences.recommendLocked}
          checked={recommendLevel}
          {...lock}
          onToggle={() => onToggle('recommendLevel')}
        />
        <SwitchRow
          label={preferences.unread}
          detail={authenticated ? preferences.unreadDetail : preferences.unreadLocked}
          checked={unreadOnly}
          {...lock}
          onToggle={() => onToggle('unreadOnly')}
        />
      </GroupedList>
    </FilterSection>
  );
}
