/*
 * Draws the day as one scrolling list, with the streak, notices and tasks as its header and the
 * queued articles as its rows. The model supplies the data, the callbacks and the drawers. Until
 * it reports that all is done, the queue is a short preview that loads nothing more; after that
 * the whole queue is listed, further pages load near the end and the footer appears.
 */
import type { TodayQueueItem } from '@wendle/common/contract';
import { useMemo } from 'react';
import { FlatList, View } from 'react-native';
import { ArticleCard } from '@/components/shared/article-card/article-card';
import { useReportLaunchContent } from '@/components/shared/layout/use-report-launch-content';
import { CARD_GAP } from '@/components/shared/list/card-grid-layout';
import { RefreshControl } from '@/components/shared/list/refresh-control';
import { useListEnd } from '@/components/shared/list/use-list-end';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { HeroCardSkeleton, ListCardSkeleton } from '@/components/shared/status/skeleton-shapes';
import { colors, useThemeRefresh } from '@/components/shared/theme/theme';
import { useT } from '@/i18n';
import { useLearningLanguage } from '@/lib/use-learning-language';
import { KeptPlanNotice } from './kept-plan-notice';
import { TodayHeader } from './today-header';
import { TodayHeading } from './today-heading';
import { todayItemToArticle } from './today-item-to-article';
import { TodayNotices } from './today-notices';
import { TodayQueueFooter } from './today-queue-footer';
import { TodayTaskCard } from './today-task-card';
import { type TodayModel, useTodayModel } from './use-today-model';

/**
 * With ten articles in the queue, the first three are shown until the day's tasks are done.
 */
const SHOWN_BEFORE_DONE = 3;
/**
 * A share of the list's visible height, given both to the hook and to the list so that they agree:
 * at a height of 800, the end counts as reached 480 before it.
 */
const END_REACHED_SHARE = 0.6;

/** Up next for a signed-in learner: the day's plan, and what to read beyond it. */
export function TodayContent() {
  useThemeRefresh();
  const { common, today } = useT();
  const model = useTodayModel();
  const { plan, planQuery, allDone, queue } = model;
  // A failed load counts as content as well, because the query is then no longer pending.
  useReportLaunchContent(!planQuery.isPending);

  // Memoised because slice returns a new array each time, which would look like new data to the
  // list on each render.
  const items = useMemo(
    () => (allDone ? queue.items : queue.items.slice(0, SHOWN_BEFORE_DONE)),
    [allDone, queue.items],
  );
  // Without a loadMore, reaching the end of the preview fetches nothing. The result is spread onto
  // the list before the threshold is set, so the threshold there wins.
  const end = useListEnd({
    items,
    loading: queue.loadingMore,
    loadMore: allDone ? queue.loadMore : undefined,
    reach: (height) => height * END_REACHED_SHARE,
  });

  // A plan kept from before doesn't count as pending: it is drawn as usual, with a notice over it.
  // The early returns have to stay below all the hooks.
  if (planQuery.isPending)
    return (
      <View className={`gap-3 ${pageClass}`}>
        <HeroCardSkeleton />
        <ListCardSkeleton rows={3} label={common.loading} />
      </View>
    );
  // Checked after pending, so a missing plan means here that there is nothing to show, not that it
  // is still loading.
  if (!plan) return <LoadFailed texts={today} onRetry={model.refetch} />;
  return (
    <>
      <FlatList
        data={items}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => (
          <QueueCard item={item} position={index} onOpen={model.openQueueItem} />
        )}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={<TodayPlanHead model={model} listed={items.length} />}
        ListFooterComponent={allDone ? <TodayQueueFooter queue={queue} /> : null}
        {...end}
        onEndReachedThreshold={END_REACHED_SHARE}
        showsVerticalScrollIndicator={false}
        className="flex-1"
        contentContainerClassName={pageClass}
        refreshControl={
          <RefreshControl
            refreshing={model.refreshing}
            onRefresh={model.onRefresh}
            colors={[colors.brand]}
            tintColor={colors.brand}
          />
        }
      />
      {planQuery.isPlaceholderData && <KeptPlanNotice />}
      {model.drawers}
    </>
  );
}

interface TodayPlanHeadProps {
  model: TodayModel;
  /** How many articles follow below. */
  listed: number;
}

/**
 * The part above the rows. With nothing listed, the heading of the queue is left out, so that it
 * doesn't stand above an empty space.
 */
function TodayPlanHead({ model, listed }: TodayPlanHeadProps) {
  const { queue } = useT().today;
  const { plan, allDone } = model;
  // Narrows the type; the list that holds this head is drawn with a plan alone.
  if (!plan) return null;
  return (
    <View className="gap-3 pb-3">
      <TodayHeader plan={plan} onEditGoal={model.editGoal} />
      <TodayNotices model={model} />
      {model.tasks.map((task) => (
        <TodayTaskCard key={task.id} task={task} onPress={model.openTask} />
      ))}
      {listed > 0 && (
        <View className="mt-3">
          <TodayHeading>{allDone ? queue.title : queue.upNext}</TodayHeading>
        </View>
      )}
    </View>
  );
}

interface QueueCardProps {
  item: TodayQueueItem;
  position: number;
  onOpen: TodayModel['openQueueItem'];
}

/**
 * The position is the index of the row. It equals the index in the full queue, because the preview
 * cuts off the tail and not the start.
 */
function QueueCard({ item, position, onOpen }: QueueCardProps) {
  const language = useLearningLanguage();
  const article = useMemo(() => todayItemToArticle(item, language), [item, language]);
  return <ArticleCard article={article} onPress={() => onOpen(item, position)} />;
}

/**
 * Shared with the skeleton, so that the content doesn't shift sideways when the plan arrives.
 */
const pageClass = 'w-full max-w-[760px] self-center px-5 pt-3 pb-28';

/**
 * Needs article ids that are unique within the queue.
 */
const keyOf = ({ articleId }: TodayQueueItem): string => articleId;

/**
 * Defined once at module level: a component created during render would have a new type each time
 * and be mounted again.
 */
const Gap = () => <View style={{ height: CARD_GAP }} />;
