import type { AbilityBand } from '@wendle/common';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { ABILITY_OPTIONS } from '@/lib/articles/article-filters';
import { FilterSection } from './filter-section';

interface AbilityFilterSectionProps {
  value: AbilityBand | 'all';
  onSelect: (value: AbilityBand | 'all') => void;
  className?: string;
}

export function AbilityFilterSection({ value, onSelect, className }: AbilityFilterSectionProps) {
  const { ability } = useT().articles.filters;
  return (
    <FilterSection title={ability.title} className={className}>
      <View role="radiogroup" aria-label={ability.title}>
        <GroupedList>
          {ABILITY_OPTIONS.map((option) => (
            <AbilityRow
              key={option.value}
              label={ability[option.value]}
              detail={option.detail ?? ability.allDetail}
              selected={option.value === value}
              onPress={() => onSelect(option.value)}
            />
          ))}
        </GroupedList>
      </View>
    </FilterSection>
  );
}

function AbilityRow({
  label,
  detail,
  selected,
  onPress,
}: {
  label: string;
  detail: string;
  selected: boolean;
  onPress: () => void;
}) {
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      aria-label={`${label}, ${detail}`}
      onPress={onPress}
      className="min-h-[52px] flex-row items-center gap-3 px-4 py-1.5 -outline-offset-2 active:opacity-70"
    >
      <View className="min-w-0 flex-1">
        <Text
          className={cn(
            'font-semibold text-[15px]',
            selected ? 'text-brand-dark dark:text-brand-light' : 'text-ink dark:text-ink-dark',
          )}
        >
          {label}
        </Text>
        <Text className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">{detail}</Text>
      </View>
      {selected ? (
        <AppIcon name="checkmark-circle" size={22} color="brand" />
      ) : (
        <View className="m-px size-5 rounded-full border-2 border-line-strong dark:border-line-strong-dark" />
      )}
    </Pressable>
  );
}
