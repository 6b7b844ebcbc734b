import type {
  LevelSuggestion,
  TodayPlan,
  TodayQueueItem,
  TodayTask,
  UserProfile,
} from '@wendle/common/contract';
import { useFocusEffect, useRouter } from 'expo-router';
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import {
  useArticlePrefetch,
  useIdleArticlePrefetch,
} from '@/components/features/reader/visit/article-prefetch';
import { usePageOnScreen } from '@/components/shared/status/motion-activity';
import { useAuthState } from '@/lib/auth-state';
import type { KeptQuery } from '@/lib/keep-showing';
import { useLanguageSettled } from '@/lib/use-learning-language';
import { useProfile } from '@/lib/use-profile';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useLaunchDeferred } from '@/state/use-launch-deferred';
import { CelebrationModal } from '../celebration/celebration-modal';
import { CelebrationExtras } from '../notifications/celebration-extras';
import { DailyGoalDrawer } from './daily-goal-drawer';
import { SetLevelDrawer } from './set-level-drawer';
import { type LevelEvent, levelOf } from './today-copy';
import { isArticleTask, taskDestination, visibleTodayTasks } from './today-tasks';
import { useAdoptedGuestLevel } from './use-adopted-guest-level';
import { useDayCelebration } from './use-day-celebration';
import { type LevelChoice, useLevelChoice } from './use-level-choice';
import { useLevelSuggestion } from './use-level-suggestion';
import { useTodayPlan } from './use-today-plan';
import { type TodayQueueState, useTodayQueue } from './use-today-queue';
import { useTodayTrack } from './use-today-track';

/** All that the phone's and the wide Today page do. */
export interface TodayModel {
  plan: TodayPlan | undefined;
  planQuery: KeptQuery<TodayPlan>;
  allDone: boolean;
  tasks: TodayTask[];
  queue: TodayQueueState;
  levelSuggestion: LevelSuggestion | null;
  levelEvent: LevelEvent | null;
  showLevelEvent: boolean;
  profile: UserProfile | null;
  /** A level is being saved. */
  saving: boolean;
  refreshing: boolean;
  openTask: (task: TodayTask) => void;
  openQueueItem: (item: TodayQueueItem, position: number) => void;
  acceptLevelSuggestion: () => void;
  dismissLevelSuggestion: () => void;
  dismissLevelEvent: () => void;
  saveLevel: LevelChoice['saveLevel'];
  editGoal: () => void;
  chooseLevel: () => void;
  onRefresh: () => Promise<void>;
  refetch: () => void;
  /** Stand above the page's content. */
  drawers: ReactNode;
}

export function useTodayModel(): TodayModel {
  const planQuery = useTodayPlan();
  const { data: plan, isPlaceholderData, refetch } = planQuery;
  const live = plan !== undefined && !isPlaceholderData;
  const allDone = plan?.progress.allTasksDone ?? false;
  const queue = useTodayQueue(plan, allDone);
  const { profile } = useProfile();
  const levelChoice = useLevelChoice();
  const { saveLevel, saving } = levelChoice;
  const track = useTodayTrack(plan?.localDate ?? '', live);
  const [goalShown, setGoalShown] = useState(false);
  const [levelsShown, setLevelsShown] = useState(false);
  const [refreshing, setRefreshing] = useState(false);

  const openArticle = useOpenPlannedArticle();
  const { push } = useRouter();
  const openTask = useStableCallback((task: TodayTask) => {
    track.taskStarted(task);
    const destination = taskDestination(task);
    if (destination?.kind === 'set_level') setLevelsShown(true);
    if (destination?.kind === 'review') push({ pathname: '/review', params: destination.params });
    if (isArticleTask(task)) openArticle(task.target, 'today');
  });
  const openQueueItem = useStableCallback((item: TodayQueueItem, position: number) => {
    track.queueOpened(item.articleId, position);
    openArticle(item, 'queue');
  });

  const level = useLevelSuggestion({ plan, live, surface: 'today_tab', levelChoice, openTask, refetch });
  const event = useLevelEvent(plan);
  useAdoptedGuestLevel(profile, saveLevel);
  useNextTaskPrefetch(plan);
  const celebration = useDayCelebration(plan);
  // A day that is finished in the reader or in a review is celebrated once the learner is back.
  const onScreen = usePageOnScreen();

  const settled = useLanguageSettled();
  useFocusEffect(
    useCallback(() => {
      if (settled) refetch({ cancelRefetch: false });
    }, [settled, refetch]),
  );
  useEffect(() => {
    if (!plan) return;
    // The page also lies below a screen that a link has opened.
    if (onScreen) track.planViewed(plan.tasks, plan.progress.tasksDone, plan.progress.met);
    track.tasksCompleted(plan.tasks);
  }, [plan, track, onScreen]);

  const onRefresh = useStableCallback(async () => {
    setRefreshing(true);
    await refetch();
    setRefreshing(false);
  });

  return {
    plan,
    planQuery,
    allDone,
    tasks: visibleTodayTasks(plan?.tasks ?? [], level.suggestion),
    queue,
    levelSuggestion: level.suggestion,
    levelEvent: event.levelEvent,
    showLevelEvent: event.shown,
    profile,
    saving,
    refreshing,
    openTask,
    openQueueItem,
    acceptLevelSuggestion: level.accept,
    dismissLevelSuggestion: level.dismiss,
    dismissLevelEvent: event.dismiss,
    saveLevel,
    editGoal: useStableCallback(() => setGoalShown(true)),
    chooseLevel: useStableCallback(() => setLevelsShown(true)),
    onRefresh,
    refetch: useStableCallback(() => {
      refetch();
    }),
    drawers: plan && (
      <>
        <DailyGoalDrawer visible={goalShown} onClose={() => setGoalShown(false)} />
        <SetLevelDrawer
          visible={levelsShown}
          selectedLevel={levelOf(profile)}
          saving={saving}
          onSelect={async (chosen) => {
            if (await saveLevel(chosen)) setLevelsShown(false);
          }}
          onClose={() => setLevelsShown(false)}
        />
        <CelebrationModal
          content={onScreen ? celebration.content : null}
          onClose={celebration.close}
          aside={<CelebrationExtras />}
        />
        {level.sheet}
      </>
    ),
  };
}

/** Opens an article of the plan, whose text and cover are on their way by then. */
function useOpenPlannedArticle() {
  const { push } = useRouter();
  const prefetch = useArticlePrefetch();
  return ({ slug, coverImageUrl }: TodayQueueItem, from: 'today' | 'queue') => {
    prefetch({ slug, coverImageUrl });
    push({ pathname: '/article/[id]', params: { id: slug, from } });
  };
}

/** The notices that the learner has put aside in this run. */
const dismissedEvents = new Set<string>();

/** An older server tells of a level that fits better in this way. */
function useLevelEvent(plan: TodayPlan | undefined) {
  const userId = useAuthState().user?.id;
  const [, redraw] = useState(0);
  const levelEvent = (plan && plan.levelSuggestion === undefined && plan.levelEvent) || null;
  const key = levelEvent ? `${userId}:${plan?.localDate}:${levelEvent.to}` : '';
  return {
    levelEvent,
    shown: levelEvent !== null && !dismissedEvents.has(key),
    dismiss: () => {
      dismissedEvents.add(key);
      redraw((count) => count + 1);
    },
  };
}

/** The article that the learner most likely opens next is fetched once the launch is over. */
function useNextTaskPrefetch(plan: TodayPlan | undefined): void {
  const launched = useLaunchDeferred(false);
  const next = plan?.tasks.filter(isArticleTask).find(({ status }) => status !== 'done');
  useIdleArticlePrefetch(launched ? next?.target : null);
}
