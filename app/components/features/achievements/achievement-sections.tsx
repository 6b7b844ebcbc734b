/*
 * Lists the given achievements under the headings of their sections, in the fixed order that
 * `achievementSections` keeps. It passes the same list to `useAchievementUnlocks`, so showing it
 * also tells of what is new.
 */
import type { AchievementItem } from '@wendle/common/contract';
import { useMemo } from 'react';
import { View } from 'react-native';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { AchievementRow } from './achievement-row';
import { achievementSections } from './achievement-views';
import { useAchievementUnlocks } from './use-achievement-unlocks';

export function AchievementSections({ items }: { items: readonly AchievementItem[] }) {
  const texts = useT().achievements.sections;
  const sections = useMemo(() => achievementSections(items), [items]);
  // Takes the whole list and not the sections, since the record of what was told is built from its
  // unlocked items.
  useAchievementUnlocks(items);
  return (
    <View className="gap-6">
      {sections.map((section) => (
        <View key={section.key}>
          <Text role="heading" className="mb-2 font-bold text-[15px] text-ink dark:text-ink-dark">
            {texts[section.key]}
          </Text>
          <GroupedList>
            {section.items.map((item) => (
              <AchievementRow key={item.id} item={item} />
            ))}
          </GroupedList>
        </View>
      ))}
    </View>
  );
}
