import { memo } from 'react';
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import type { WordBookFilter } from '../word-book/word-book-filter';
import type { WordBookStats } from './hub-figures';

interface MyWordsCardProps {
  stats: WordBookStats | null;
  onOpen: (filter: WordBookFilter) => void;
}

const COUNTERS = [
  { figure: 'saved', filter: 'all' },
  { figure: 'learning', filter: 'learning' },
  { figure: 'mastered', filter: 'mastered' },
] as const;

export const MyWordsCard = memo(function MyWordsCard({ stats, onOpen }: MyWordsCardProps) {
  const texts = useT().vocabulary.hub.myWords;
  return (
    <SurfaceCard className="overflow-hidden">
      <Pressable
        role="button"
        aria-label={texts.open}
        onPress={() => onOpen('all')}
        className="min-h-12 flex-row items-center gap-2.5 rounded-card px-4 pt-2 -outline-offset-2 active:opacity-70"
      >
        <AppIcon name="word-book" size={19} color="warning" />
        <Text className="min-w-0 flex-1 font-bold text-[15px] text-ink dark:text-ink-dark">
          {texts.title}
        </Text>
        <AppIcon name="chevron-forward" size={17} color="subtle" />
      </Pressable>
      <View className="flex-row flex-wrap px-1.5 pb-2">
        {COUNTERS.map(({ figure, filter }) => {
          const value = stats ? String(stats[figure]) : '–';
          return (
            <Pressable
              key={figure}
              role="button"
              aria-label={texts.stat(texts[figure], value)}
              onPress={() => onOpen(filter)}
              className="min-w-[33%] grow items-center rounded-control px-2 py-2 -outline-offset-2 active:opacity-70"
            >
              <Text
                className={cn(
                  'font-bold text-[22px] leading-[30px]',
                  figure === 'mastered'
                    ? 'text-success dark:text-success-mode-dark'
                    : 'text-ink dark:text-ink-dark',
                )}
              >
                {value}
              </Text>
              <Text className="text-center text-[12px] text-muted dark:text-muted-dark">{texts[figure]}</Text>
            </Pressable>
          );
        })}
      </View>
    </SurfaceCard>
  );
});
