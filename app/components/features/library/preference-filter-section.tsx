import { View } from 'react-native';
import { PillSwitch } from '@/components/shared/button/pill-switch';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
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
  return (
    <FilterSection title={preferences.title}>
      <GroupedList>
        <PreferenceRow
          label={preferences.recommend}
          detail={authenticated ? preferences.recommendDetail : preferences.recommendLocked}
          on={recommendLevel}
          locked={!authenticated}
          onPress={() => onToggle('recommendLevel')}
        />
        <PreferenceRow
          label={preferences.unread}
          detail={authenticated ? preferences.unreadDetail : preferences.unreadLocked}
          on={unreadOnly}
          locked={!authenticated}
          onPress={() => onToggle('unreadOnly')}
        />
      </GroupedList>
    </FilterSection>
  );
}

interface PreferenceRowProps {
  label: string;
  detail: string;
  on: boolean;
  /** Needs an account; a press says so. */
  locked: boolean;
  onPress: () => void;
}

function PreferenceRow({ label, detail, on, locked, onPress }: PreferenceRowProps) {
  const { needsSignIn } = useT().articles.filters.preferences;
  return (
    <Pressable
      role="switch"
      aria-checked={on}
      aria-label={label}
      accessibilityHint={locked ? needsSignIn : undefined}
      onPress={onPress}
      className="min-h-14 flex-row items-center gap-3 px-4 py-2 -outline-offset-2 active:opacity-70"
    >
      <View className="min-w-0 flex-1">
        <View className="flex-row items-center gap-1.5">
          <Text className="shrink font-semibold text-[15px] text-ink dark:text-ink-dark">{label}</Text>
          {locked && <AppIcon name="lock-closed-outline" size={14} color="subtle" />}
        </View>
        <Text className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">{detail}</Text>
      </View>
      <PillSwitch on={on} disabled={locked} />
    </Pressable>
  );
}
