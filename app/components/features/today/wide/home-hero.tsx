/*
 * Draws the head of the wide home: an eyebrow and title, then a chip for each JLPT level and a
 * link for all of them. Both kinds of press end in openLibrary, which files a level request and
 * then asks the main tabs to bring the library forward. No state is kept here, so the filled chip
 * follows the level passed in and pressing another one doesn't move the fill.
 */
import { JLPT_LEVEL_LABELS, JLPT_LEVELS, type JlptLevel } from '@wendle/common';
import { memo } from 'react';
import { View } from 'react-native';
import { useWebLayout } from '@/components/shared/layout/web-columns';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { requestMainTab } from '@/lib/places/main-tab-requests';
import { type LibraryLevelRequest, requestLibraryLevel } from '@/state/library-level-requests';

interface HomeHeroProps {
  eyebrow: string;
  title: string;
  /**
   * Null fills no chip, as it equals none of JLPT_LEVELS; the chips still open the library.
   */
  currentLevel: JlptLevel | null;
}

/** The head of the wide home: who is greeted, and the ways into the library by level. */
export const HomeHero = memo(function HomeHero({ eyebrow, title, currentLevel }: HomeHeroProps) {
  // Decides more than the direction. Side by side, the chips are capped at 460 so that they wrap
  // early and leave the title its room; stacked, the style is false, which React Native ignores.
  const { twoColumns } = useWebLayout();
  const texts = useT().widePages.home;
  return (
    <View
      className={cn(
        'mb-6 border-line border-b pb-5 dark:border-line-dark',
        twoColumns ? 'flex-row items-end justify-between gap-12' : 'gap-5',
      )}
    >
      <View className="min-w-0 shrink">
        <Text
          numberOfLines={1}
          className="font-semibold text-[11px] text-brand-dark uppercase tracking-[1.8px] dark:text-brand-light"
        >
          {eyebrow}
        </Text>
        <Text
          role="heading"
          className="mt-2 font-bold text-[30px] text-ink leading-[38px] tracking-[-0.5px] dark:text-ink-dark"
        >
          {title}
        </Text>
      </View>
      <View className="gap-2.5" style={twoColumns && { maxWidth: 460 }}>
        <Text className="text-[12px] text-muted dark:text-muted-dark">{texts.readByLevel}</Text>
        <View className="flex-row flex-wrap items-center gap-2">
          {JLPT_LEVELS.map((level) => (
            <LevelChip key={level} level={level} selected={level === currentLevel} />
          ))}
          <Pressable
            role="button"
            hitSlop={4}
            onPress={() => openLibrary('all')}
            className="min-h-9 justify-center px-2 active:opacity-60"
          >
            <Text className="font-semibold text-[13px] text-brand-dark dark:text-brand-light">
              {texts.allLevels}
            </Text>
          </Pressable>
        </View>
      </View>
    </View>
  );
});

function LevelChip({ level, selected }: { level: JlptLevel; selected: boolean }) {
  // Only the spoken name is wrapped in this text. The chip shows the bare label, which says little
  // when read out on its own.
  const { levelLabel } = useT().widePages.home;
  const label = JLPT_LEVEL_LABELS[level];
  return (
    <Pressable
      role="button"
      aria-label={levelLabel(label)}
      aria-selected={selected}
      hitSlop={{ top: 4, bottom: 4 }}
      onPress={() => openLibrary(level)}
      className={cn(
        'min-h-9 justify-center rounded-pill border px-4 active:opacity-70',
        selected
          ? 'border-ink bg-ink dark:border-ink-dark dark:bg-ink-dark'
          : 'border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark',
      )}
    >
      <Text
        className={cn(
          'font-semibold text-[13px]',
          selected ? 'text-on-ink dark:text-on-ink-dark' : 'text-ink dark:text-ink-dark',
        )}
      >
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * Takes two requests for one move: the first carries the level, or 'all', and the second picks the
 * index tab with its path page. With the first alone, nothing here would ask for the home to give
 * way to the library.
 */
function openLibrary(level: LibraryLevelRequest): void {
  requestLibraryLevel(level);
  requestMainTab({ tab: 'index', articlePage: 'path' });
}
