import { ABILITY_BAND_META, ABILITY_BANDS, type AbilityBand } from '@wendle/common';
import { memo } from 'react';
import { View } from 'react-native';
import { LibrarySearchField } from '@/components/shared/field/library-search-field';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { LevelIcon } from '@/components/shared/icon/level-icon';
import { SideSection } from '@/components/shared/layout/web-columns';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { NoticeVocabulary } from './notice-vocabulary';

interface LibrarySidebarProps {
  band: AbilityBand | 'all';
  onBandChange: (band: AbilityBand | 'all') => void;
  search: string;
  onSearchChange: (search: string) => void;
}

export const LibrarySidebar = memo(function LibrarySidebar({
  band,
  onBandChange,
  search,
  onSearchChange,
}: LibrarySidebarProps) {
  const { library } = useT().widePages;
  return (
    <>
      <SideSection title={library.findReading}>
        <LibrarySearchField value={search} onChange={onSearchChange} />
      </SideSection>
      <SideSection title={library.chooseLevel}>
        <View role="radiogroup" aria-label={library.chooseLevel} className="gap-2">
          {ABILITY_BANDS.map((option) => (
            <BandCard
              key={option}
              band={option}
              selected={option === band}
              onPress={() => onBandChange(option === band ? 'all' : option)}
            />
          ))}
        </View>
      </SideSection>
      <NoticeVocabulary band={band} />
    </>
  );
});

function BandCard({
  band,
  selected,
  onPress,
}: {
  band: AbilityBand;
  selected: boolean;
  onPress: () => void;
}) {
  const label = useT().articles.filters.ability[band];
  const { range } = ABILITY_BAND_META[band];
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      aria-label={`${label}, ${range}`}
      onPress={onPress}
      className={cn(
        'min-h-16 flex-row items-center gap-3.5 rounded-control border px-4 py-2.5 active:opacity-70',
        selected
          ? 'border-brand bg-brand-soft dark:border-brand-mode-dark dark:bg-brand-soft-dark'
          : 'border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark',
      )}
    >
      <LevelIcon band={band} size={30} />
      <View className="min-w-0 flex-1">
        <Text className="font-semibold text-[15px] text-ink dark:text-ink-dark">{label}</Text>
        <Text className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">{range}</Text>
      </View>
      <AppIcon name="chevron-forward" size={16} color="subtle" />
    </Pressable>
  );
}
