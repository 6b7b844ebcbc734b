import { JLPT_LEVEL_LABELS, type JlptLevel } from '@wendle/common';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { ListRow } from '@/components/shared/list/list-row';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';

interface GuestLevelRowProps {
  level: JlptLevel | null;
  /** The level that the day's articles come from while none is chosen. */
  activeLevel: JlptLevel;
  onPress: () => void;
}

export function GuestLevelRow({ level, activeLevel, onPress }: GuestLevelRowProps) {
  const texts = useT().today.guest;
  return (
    <GroupedList>
      <ListRow
        title={level ? texts.level(JLPT_LEVEL_LABELS[level]) : texts.pickLevel}
        accessibilityLabel={`${texts.level(JLPT_LEVEL_LABELS[activeLevel])}, ${texts.changeLevel}`}
        onPress={onPress}
        trailing={
          <View className="max-w-[55%] flex-row items-center gap-1">
            <Text className="shrink text-right text-[13px] text-muted dark:text-muted-dark">
              {texts.changeLevel}
            </Text>
            <AppIcon name="chevron-forward" size={16} color="subtle" />
          </View>
        }
      />
    </GroupedList>
  );
}
