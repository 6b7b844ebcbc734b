import type { AbilityBand, JlptLevel } from '@wendle/common';
import { View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { useT } from '@/i18n';
import { jlptOptionsFor } from '@/lib/articles/article-filters';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import { FilterSection } from './filter-section';

interface JlptFilterSectionProps {
  abilityBand: AbilityBand | 'all';
  value: JlptLevel | 'all';
  onChange: (change: { jlptLevel: JlptLevel | 'all' }) => void;
}

export function JlptFilterSection({ abilityBand, value, onChange }: JlptFilterSectionProps) {
  const { jlpt } = useT().articles.filters;
  return (
    <FilterSection title={jlpt.title}>
      <View className="flex-row flex-wrap gap-2">
        {jlptOptionsFor(abilityBand).map((jlptLevel) => {
          const label = jlptLevel === 'all' ? jlpt.all : jlptLabel(jlptLevel);
          return (
            <Chip
              key={jlptLevel}
              label={label}
              accessibilityLabel={jlpt.option(label)}
              selected={jlptLevel === value}
              onPress={() => onChange({ jlptLevel })}
            />
          );
        })}
      </View>
    </FilterSection>
  );
}
