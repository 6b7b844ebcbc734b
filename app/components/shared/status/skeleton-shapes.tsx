import { View } from 'react-native';
import { useT } from '@/i18n';
import { ROW_DIVIDER_CLASS } from '../list/grouped-list';
import { cn } from '../theme/cn';
import { Skeleton, SkeletonGroup } from './skeleton';

const cardClass = 'rounded-card border border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark';

/**
 * It has no group of its own, because ListCardSkeleton puts several into one. Used alone, it needs
 * a SkeletonGroup around it to be announced.
 */
export function ListRowSkeleton({ withIcon = true }: { withIcon?: boolean }) {
  return (
    <View className="flex-row items-center gap-3 py-3.5">
      {withIcon && <Skeleton width={44} height={44} className="rounded-[14px]" />}
      <View className="flex-1 gap-2">
        <Skeleton width="42%" height={16} />
        <Skeleton width="78%" height={12} />
      </View>
    </View>
  );
}

interface ListCardSkeletonProps {
  rows?: number;
  withIcon?: boolean;
  label?: string;
}

/**
 * Every row but the first gets the divider class, so 4 rows have 3 dividers. The index can serve
 * as key because the rows hold no state and never change places.
 */
export function ListCardSkeleton({ rows = 4, withIcon = true, label }: ListCardSkeletonProps) {
  return (
    <SkeletonGroup label={label} className={cn(cardClass, 'px-4')}>
      {Array.from({ length: rows }, (_, row) => (
        <View key={row} className={row > 0 ? ROW_DIVIDER_CLASS : undefined}>
          <ListRowSkeleton withIcon={withIcon} />
        </View>
      ))}
    </SkeletonGroup>
  );
}

/**
 * The compact card has a fixed width and doesn't shrink, so several can stand in a scrolling row;
 * the other fills its container. Both keep the picture at 16:9, whose height follows from the
 * width.
 */
export function ArticleCardSkeleton({ compact = false }: { compact?: boolean }) {
  return (
    <SkeletonGroup
      label={useT().shared.loadingArticles}
      className={cn(
        cardClass,
        'border-line/60 p-1.5 dark:border-line-dark/60',
        compact ? 'w-56 shrink-0' : 'w-full',
      )}
    >
      <View className="aspect-video w-full">
        <Skeleton width="100%" height="100%" className="rounded-[14px]" />
      </View>
      {compact ? (
        <View className="gap-0.5 px-1.5 pt-2 pb-1.5">
          <Skeleton width="86%" height={20} />
          <Skeleton width="50%" height={17} />
        </View>
      ) : (
        <View className="px-2 pt-3 pb-2">
          <Skeleton width="72%" height={24} />
          <Skeleton width="54%" height={19} className="mt-1" />
          <View className="mt-3 flex-row items-center justify-between">
            <View className="flex-row gap-1.5">
              <Skeleton width={56} height={24} round />
              <Skeleton width={56} height={24} round />
            </View>
            <Skeleton width={96} />
          </View>
        </View>
      )}
    </SkeletonGroup>
  );
}

export function HeroCardSkeleton() {
  return (
    <SkeletonGroup className={cn(cardClass, 'p-6')}>
      <Skeleton width="40%" height={44} />
      <Skeleton width="30%" height={16} className="mt-3" />
      <Skeleton width="90%" height={18} className="mt-6" />
      <Skeleton width="70%" height={18} className="mt-2" />
    </SkeletonGroup>
  );
}

/** Lines of text, the last one shorter. */
export function TextBlockSkeleton({ lines = 3, lineHeight = 16 }: { lines?: number; lineHeight?: number }) {
  return (
    <SkeletonGroup className="gap-2.5">
      {Array.from({ length: lines }, (_, line) => (
        <Skeleton key={line} height={lineHeight} width={textLineWidth(line, lines)} />
      ))}
    </SkeletonGroup>
  );
}

/**
 * For 4 lines the widths are 100%, 94%, 100% and 62%. The last line is tested first, so a single
 * line is 62% wide too.
 */
function textLineWidth(line: number, lines: number) {
  if (line === lines - 1) return '62%';
  return line % 2 === 0 ? '100%' : '94%';
}
