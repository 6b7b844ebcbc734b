/*
 * Lays out six learning totals as a grid of two columns. The `tiles` table ties each text to a
 * figure, an icon and a tone; StatisticsSection looks up both text and figure and gives them to a
 * StatTile. All tiles share one loading flag, so their skeletons come and go together.
 */
import type { LearningSidebar } from '@wendle/common/contract';
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { SideSection } from '@/components/shared/layout/web-columns';
import { Skeleton } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import type { Tone } from '@/components/shared/theme/tone';
import { useI18n, useT } from '@/i18n';
import { formatFigure, UNKNOWN_FIGURE } from '@/lib/content-format';
import { useLearningSidebar } from '../../profile/use-learning-sidebar';

/**
 * Limits the table to figures the contract has, so a renamed total fails the type check instead of
 * leaving a tile without a number.
 */
type Total = keyof LearningSidebar['stats'];

/** Six totals of the learner's time with the app. */
export function StatisticsSection({ title }: { title?: string }) {
  const texts = useT().widePages.home;
  const { loading, stats } = useLearningSidebar();
  return (
    <SideSection title={title ?? texts.statistics}>
      <SurfaceCard className="flex-row flex-wrap">
        {tiles.map(({ key, total, icon, tone }, index) => (
          <StatTile
            key={key}
            index={index}
            icon={icon}
            tone={tone}
            label={texts.stats[key]}
            loading={loading}
            value={stats?.stats[total]}
          />
        ))}
      </SurfaceCard>
    </SideSection>
  );
}

interface StatTileProps {
  /**
   * Places the inner borders. Even tiles sit on the left and draw a right edge; tiles from 2 on
   * draw a top edge. Tile 3, for example, has a top line and no right one.
   */
  index: number;
  icon: AppIconName;
  tone: Tone;
  label: string;
  loading: boolean;
  /** Undefined when it couldn't be loaded, too. */
  value: number | undefined;
}

/**
 * Reads as one element, label first. The `??` lets a real 0 through, so only a missing figure is
 * replaced in the spoken text.
 */
function StatTile({ index, icon, tone, label, loading, value }: StatTileProps) {
  const { localeTag } = useI18n();
  return (
    <View
      accessible
      aria-label={`${label} ${value ?? (loading ? 0 : UNKNOWN_FIGURE)}`}
      className={cn(
        'w-1/2 gap-1 border-line p-4 dark:border-line-dark',
        index % 2 === 0 && 'border-r',
        index > 1 && 'border-t',
      )}
    >
      <View className="h-7 flex-row items-center gap-2">
        <AppIcon name={icon} size={16} color={tone} />
        {loading ? (
          <Skeleton width={36} height={20} />
        ) : (
          <Text className="font-bold text-[20px] text-ink dark:text-ink-dark">
            {formatFigure(value, localeTag)}
          </Text>
        )}
      </View>
      <Text numberOfLines={2} className="text-[12px] text-muted dark:text-muted-dark">
        {label}
      </Text>
    </View>
  );
}

/**
 * The order here is the order on screen, and the borders count on two per row. `key` finds the
 * text and `total` the figure, and they may differ, as daysLearned and daysLearn do. Being a const
 * below its readers is fine, since they touch it only when rendering, after the module has run.
 */
const tiles = [
  { key: 'daysLearned', total: 'daysLearn', icon: 'calendar-outline', tone: 'success' },
  { key: 'wordsSaved', total: 'wordsSaved', icon: 'bookmark-outline', tone: 'danger' },
  { key: 'wordsLookedUp', total: 'wordsLookedUp', icon: 'search-outline', tone: 'accent' },
  { key: 'articlesRead', total: 'articlesRead', icon: 'book-outline', tone: 'info' },
  { key: 'minutesRead', total: 'minutesRead', icon: 'time-outline', tone: 'warning' },
  { key: 'wordsMastered', total: 'wordsMastered', icon: 'checkmark-circle-outline', tone: 'success' },
] as const satisfies { key: string; total: Total; icon: AppIconName; tone: Tone }[];
