/*
 * Builds the wide home of a learner from one today model. TodayWebHome fills the hero and the side
 * rail and watches the scroll; DayPlan draws the main column with the next article, the remaining
 * tasks and a feed from the queue. Whether the day is done steers the feed: before that it is a
 * short preview, afterwards it shows all loaded items and grows on scroll.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { useReportLaunchContent } from '@/components/shared/layout/use-report-launch-content';
import { useListEnd } from '@/components/shared/list/use-list-end';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { HeroCardSkeleton, ListCardSkeleton } from '@/components/shared/status/skeleton-shapes';
import { useT } from '@/i18n';
import type { ArticleSummary } from '@/lib/articles/article-summary';
import { useAuthState } from '@/lib/auth-state';
import { useLearningLanguage } from '@/lib/use-learning-language';
import { useStableCallback } from '@/lib/use-stable-callback';
import { KeptPlanNotice } from '../kept-plan-notice';
import { levelOf, taskCopy } from '../today-copy';
import { todayItemToArticle } from '../today-item-to-article';
import { TodayNotices } from '../today-notices';
import { TodayQueueFooter } from '../today-queue-footer';
import { TodayTaskCard } from '../today-task-card';
import { isArticleTask } from '../today-tasks';
import { type TodayModel, useTodayModel } from '../use-today-model';
import { greetingFor } from './greeting-for';
import { HomeFeed } from './home-feed';
import { HomeSidebar } from './home-sidebar';
import { NextToReadCard } from './next-to-read-card';
import { WideHomePage } from './wide-home-page';

/**
 * Caps the feed while tasks remain; a queue of 20 loaded items shows its first 6.
 */
const FEED_BEFORE_DONE = 6;
/**
 * Handed to the list end as its reach, so that more is asked for before the reader arrives at the
 * very bottom.
 */
const NEAR_END = 600;

export function TodayWebHome() {
  const { profile: profileTexts, widePages } = useT();
  const model = useTodayModel();
  const { plan, planQuery, profile, allDone, queue } = model;
  const { user } = useAuthState();
  // A failed query counts as content too, since it is no longer pending and the retry view is up.
  useReportLaunchContent(!planQuery.isPending);

  // Without a loadMore, scrolling through an unfinished day asks for no further pages, which the
  // capped feed wouldn't show anyway.
  const end = useListEnd({
    items: queue.items,
    loading: queue.loadingMore,
    loadMore: allDone ? queue.loadMore : undefined,
    reach: () => NEAR_END,
    asksOnScroll: true,
  });

  // `||` rather than `??`, so that an empty name also falls through to the next source.
  const name = profile?.name || user?.name || profileTexts.learnerFallback;
  const level = levelOf(profile);
  const greeting = greetingFor(new Date(), name, widePages.home.greeting);
  return (
    <>
      <WideHomePage
        hero={{
          eyebrow: level ? `${greeting} · JLPT ${level}` : greeting,
          title: widePages.home.nextToRead,
          currentLevel: level,
        }}
        main={<DayPlan model={model} />}
        side={
          <HomeSidebar plan={plan ?? null} onEditGoal={model.editGoal} onChooseLevel={model.chooseLevel} />
        }
        refreshing={model.refreshing}
        onRefresh={model.onRefresh}
        onScroll={end.onScroll}
      />
      {planQuery.isPlaceholderData && <KeptPlanNotice />}
      {model.drawers}
    </>
  );
}

function DayPlan({ model }: { model: TodayModel }) {
  const { common, today } = useT();
  const language = useLearningLanguage();
  const { plan, planQuery, allDone, queue, openQueueItem, openTask } = model;
  // The first article task that isn't done becomes the large card and is taken out of the list
  // below. With none left, heroTask is undefined, no id matches it, and every task stays in the
  // list.
  const heroTask = model.tasks.filter(isArticleTask).find(({ status }) => status !== 'done');
  const copy = heroTask && taskCopy(heroTask, today);

  const items = queue.items;
  const feed = useMemo(
    () =>
      (allDone ? items : items.slice(0, FEED_BEFORE_DONE)).map((item) => todayItemToArticle(item, language)),
    [items, allDone, language],
  );
  // Leads from the article back to its queue item. The position is looked up in the full queue,
  // and agrees with the feed because the preview is cut from the front.
  const openFromFeed = useStableCallback(({ id }: ArticleSummary) => {
    const position = items.findIndex(({ articleId }) => articleId === id);
    // An id no longer in the queue gives position -1, hence no item, and the press does nothing.
    const item = items[position];
    if (item) openQueueItem(item, position);
  });

  // Stands below all hooks, which must run in the same order on each render.
  if (planQuery.isPending)
    return (
      <View className="gap-3">
        <HeroCardSkeleton />
        <ListCardSkeleton rows={3} label={common.loading} />
      </View>
    );
  // Asks for the plan and not for an error, so a plan already at hand stays on screen.
  if (!plan) return <LoadFailed texts={today} onRetry={model.refetch} />;
  return (
    <View className="gap-3">
      <TodayNotices model={model} />
      {heroTask && (
        <NextToReadCard
          article={todayItemToArticle(heroTask.target, language)}
          kicker={copy?.kicker}
          detail={copy?.detail}
          onPress={() => openTask(heroTask)}
        />
      )}
      {model.tasks
        .filter(({ id }) => id !== heroTask?.id)
        .map((task) => (
          <TodayTaskCard key={task.id} task={task} onPress={openTask} />
        ))}
      <View className="mt-4">
        <HomeFeed
          articles={feed}
          onOpenArticle={openFromFeed}
          loadingMore={allDone && queue.loadingMore}
          footer={allDone && queue.exhausted && <TodayQueueFooter queue={queue} />}
        />
      </View>
    </View>
  );
}
