/*
 * Offers the profile's sections as tabs in two layouts, a column with group headings and a row
 * that scrolls sideways. Both are built from PROFILE_SECTION_GROUPS and keep no state: the caller
 * holds the selected section and changes it in onSelect. Section keys also name their labels in
 * the messages, so a new section needs a text under the same key.
 */
import { ScrollView, View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { NavItem } from './nav-item';
import { PROFILE_SECTION_GROUPS, type ProfileSection } from './profile-sections';

interface ProfileNavigationProps {
  selected: ProfileSection;
  onSelect: (section: ProfileSection) => void;
}

/** Beside the sections, with a heading above each group. */
export function ProfileNavigation({
  selected,
  onSelect,
  onOpenHelp,
}: ProfileNavigationProps & { onOpenHelp: () => void }) {
  // Each group is a tab list of its own, named by its heading. The help entry stands outside them
  // and gets no selected, which makes it a button instead of a tab.
  const texts = useT().widePages.account;
  return (
    <View className="gap-1">
      {PROFILE_SECTION_GROUPS.map((group) => (
        <View key={group.key} role="tablist" aria-label={texts[group.key]} className="mb-3 gap-1">
          <Text className="mb-1 px-3.5 font-semibold text-[11px] text-subtle uppercase tracking-[1.8px] dark:text-subtle-dark">
            {texts[group.key]}
          </Text>
          {group.sections.map(({ key, icon }) => (
            <NavItem
              key={key}
              icon={icon}
              label={texts[key]}
              selected={key === selected}
              onPress={() => onSelect(key)}
            />
          ))}
        </View>
      ))}
      <NavItem icon="chatbubble-ellipses-outline" label={texts.help} onPress={onOpenHelp} />
    </View>
  );
}

/** Above them, in one row. */
export function ProfileNavigationStrip({ selected, onSelect }: ProfileNavigationProps) {
  // Flattens the groups in their order, so the four sections of the dashboard come before the two
  // of the account, all in one tab list.
  const texts = useT().widePages.account;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} className="grow-0">
      <View role="tablist" aria-label={texts.sections} className="flex-row gap-1">
        {PROFILE_SECTION_GROUPS.flatMap((group) => [...group.sections]).map(({ key, icon }) => (
          <NavItem
            key={key}
            icon={icon}
            label={texts[key]}
            selected={key === selected}
            onPress={() => onSelect(key)}
          />
        ))}
      </View>
    </ScrollView>
  );
}
