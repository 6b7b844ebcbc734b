import type { VocabularySessionKind } from '@wendle/common';
import { View } from 'react-native';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';

interface EntryHeaderProps {
  width: number;
  tab: VocabularySessionKind;
  dueCount: number;
  onTabChange: (tab: VocabularySessionKind) => void;
}

const SIDE_BY_SIDE_WIDTH = 700;

export function EntryHeader({ width, tab, dueCount, onTabChange }: EntryHeaderProps) {
  const { vocab } = useT().widePages;
  const sideBySide = width >= SIDE_BY_SIDE_WIDTH;
  return (
    <View
      className={cn(
        'gap-5 border-line border-b pb-5 dark:border-line-dark',
        sideBySide && 'flex-row items-end justify-between',
      )}
    >
      <View className="shrink">
        <Text className="font-semibold text-[12px] text-brand-dark uppercase tracking-[1.4px] dark:text-brand-light">
          {vocab.eyebrow}
        </Text>
        <Text
          role="heading"
          className="mt-1 font-bold text-[40px] text-ink leading-[50px] dark:text-ink-dark"
        >
          {vocab.title}
        </Text>
        <Text className="mt-1 max-w-[560px] text-[15px] text-muted leading-[22px] dark:text-muted-dark">
          {vocab.description}
        </Text>
      </View>
      <View
        role="tablist"
        className={cn(
          'flex-row rounded-control bg-surface p-1 dark:bg-surface-dark',
          sideBySide ? 'self-end' : 'self-start',
        )}
      >
        <Tab
          icon="book-outline"
          label={vocab.tabLearn}
          selected={tab === 'learn'}
          onPress={() => onTabChange('learn')}
        />
        <Tab
          icon="review"
          label={vocab.tabReview}
          badge={dueCount}
          selected={tab === 'review'}
          onPress={() => onTabChange('review')}
        />
      </View>
    </View>
  );
}

interface TabProps {
  icon: AppIconName;
  label: string;
  /** Shown above 0. */
  badge?: number;
  selected: boolean;
  onPress: () => void;
}

const Tab = ({ icon, label, badge = 0, selected, onPress }: TabProps) => (
  <Pressable
    role="tab"
    aria-selected={selected}
    onPress={onPress}
    className={cn(
      'min-h-11 flex-row items-center gap-2 rounded-[12px] px-4',
      selected && 'bg-elevated dark:bg-line-strong-dark',
    )}
  >
    <AppIcon name={icon} size={18} color={selected ? 'ink' : 'muted'} />
    <Text
      className={cn(
        'font-semibold text-[14px]',
        selected ? 'text-ink dark:text-ink-dark' : 'text-muted dark:text-muted-dark',
      )}
    >
      {label}
    </Text>
    {badge > 0 && (
      <View className="min-w-5 items-center rounded-pill bg-brand px-1.5 py-0.5 dark:bg-brand-mode-dark">
        <Text
          maxFontSizeMultiplier={1.25}
          className="font-bold text-[11px] text-on-brand dark:text-on-brand-dark"
        >
          {badge}
        </Text>
      </View>
    )}
  </Pressable>
);
