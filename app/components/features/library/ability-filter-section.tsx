/*
 * Draws the ability bands as radio rows in a titled filter section. It keeps no choice of its own:
 * `value` marks the selected row, and a tap hands that row's value to `onSelect`.
 */
import type { AbilityBand } from '@wendle/common';
import { RadioList, RadioRow } from '@/components/shared/list/radio-row';
import { useT } from '@/i18n';
import { ABILITY_OPTIONS } from '@/lib/articles/article-filters';
import { FilterSection } from './filter-section';

interface AbilityFilterSectionProps {
  value: AbilityBand | 'all';
  onSelect: (value: AbilityBand | 'all') => void;
  className?: string;
}

export function AbilityFilterSection({ value, onSelect, className }: AbilityFilterSectionProps) {
  // Looked up by option value as well, so each option needs a text under its own value.
  const { ability } = useT().articles.filters;
  return (
    <FilterSection title={ability.title} className={className}>
      <RadioList label={ability.title}>
        {ABILITY_OPTIONS.map((option) => (
          <RadioRow
            key={option.value}
            ring
            label={ability[option.value]}
            detail={option.detail ?? ability.allDetail}
            selected={option.value === value}
            onPress={() => onSelect(option.value)}
          />
        ))}
      </RadioList>
    </FilterSection>
  );
}
