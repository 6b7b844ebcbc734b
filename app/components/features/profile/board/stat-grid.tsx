/*
 * Draws figures in a wrapping grid whose cells each take an equal share of the width. The lines
 * are borders of single cells: a right one except in the last column, and a top one from the
 * second row on, so the grid has no outer frame. While loading, a skeleton takes the place of each
 * figure.
 */
import { View } from 'react-native';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { Skeleton } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import type { Tone } from '@/components/shared/theme/tone';
import { useI18n } from '@/i18n';
import { formatFigure, UNKNOWN_FIGURE } from '@/lib/content-format';

/**
 * One figure with its label and icon. The key is used as the React key, so it must be unique
 * within a grid.
 */
export interface StatCell {
  key: string;
  icon: AppIconName;
  tone: Tone;
  label: string;
  /** Undefined when it couldn't be loaded, too. */
  value: number | undefined;
}

/**
 * The columns count must be at least 1, as the cell width is 100 divided by it. With 3 columns and
 * 6 cells, indexes 2 and 5 get no right line, and 3 to 5 get a top line.
 */
interface StatGridProps {
  cells: readonly StatCell[];
  columns: number;
  loading: boolean;
}

/** Figures with hairlines between them. */
export function StatGrid({ cells, columns, loading }: StatGridProps) {
  const { localeTag } = useI18n();
  return (
    <View className="flex-row flex-wrap">
      {cells.map(({ key, icon, tone, label, value }, index) => (
        <View
          key={key}
          accessible
          role="group"
          aria-label={`${label}: ${value ?? (loading ? 0 : UNKNOWN_FIGURE)}`}
          className={cn(
            'gap-2 border-line/70 px-4 py-4 dark:border-line-dark/70',
            (index + 1) % columns !== 0 && 'border-r',
            index >= columns && 'border-t',
          )}
          style={{ width: `${100 / columns}%` }}
        >
          <View className="flex-row items-center gap-1.5">
            <AppIcon name={icon} size={14} color={tone} />
            <Text
              numberOfLines={1}
              className="min-w-0 flex-1 font-semibold text-[11px] text-muted uppercase tracking-[0.6px] dark:text-muted-dark"
            >
              {label}
            </Text>
          </View>
          {loading ? (
            <Skeleton width={48} height={26} />
          ) : (
            <Text className="font-bold text-[22px] text-ink leading-[26px] dark:text-ink-dark">
              {formatFigure(value, localeTag)}
            </Text>
          )}
        </View>
      ))}
    </View>
  );
}
