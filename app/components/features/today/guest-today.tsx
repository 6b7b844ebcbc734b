/*
 * Puts together the guest's page from one home state, which supplies the plan, the pick, the
 * further articles and the refresh. The blocks are built once and shown in either order, depending
 * on whether the article should lead. Opening an article reports its position first and then
 * navigates, and choosing a level in the drawer goes back through the same home state.
 */
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useReportLaunchContent } from '@/components/shared/layout/use-report-launch-content';
import { useSeenOnce } from '@/components/shared/layout/use-seen-once';
import { RefreshControl } from '@/components/shared/list/refresh-control';
import { colors, useThemeRefresh } from '@/components/shared/theme/theme';
import { useT } from '@/i18n';
import type { ArticleSummary } from '@/lib/articles/article-summary';
import { useLocalDate } from '@/lib/use-local-date';
import { useNotificationState } from '@/state/notification-state';
import { useOpenArticle } from '../library/use-open-article';
import { ReminderOptInCard } from '../notifications/reminder-opt-in-card';
import { GuestLevelRow } from './guest-level-row';
import { GuestPickBlock } from './guest-pick-block';
import { GuestSignInCard } from './guest-sign-in-card';
import { LearningPathList } from './learning-path-list';
import { SetLevelDrawer } from './set-level-drawer';
import { TodayHeading } from './today-heading';
import { trackGuestPick, trackGuestPlanViewed } from './track-guest-today';
import { useGuestHome } from './use-guest-home';

/**
 * Caps only what is drawn. Positions are still looked up in the full list.
 */
const MORE_SHOWN = 4;

/** Up next for a guest: one article a day, more of the same level, and the way to an account. */
export function GuestToday() {
  useThemeRefresh();
  const texts = useT().today.guest;
  const home = useGuestHome();
  const { loading, failed, pick, level, readToday } = home;
  // Compares the stored reading date with the device's current date, so the reminder card goes
  // away once the day changes.
  const finishedToday = useNotificationState().guestReadDate === useLocalDate();
  const [levelsShown, setLevelsShown] = useState(false);
  useReportLaunchContent(!loading);

  const pickCard = useRef<View>(null);
  // The card exists only when there is a pick, so the view is tracked under that condition and not
  // on a skeleton or an empty page.
  useSeenOnce(pickCard, () => trackGuestPlanViewed(finishedToday, readToday), pick.today !== null);

  const openArticle = useOpenArticle();
  // The pick is position 0, and the further articles count from 1.
  const openPick = (article: ArticleSummary) => {
    trackGuestPick(0);
    openArticle(article);
  };
  // indexOf compares by identity, which works because the list is given the same objects out of
  // pick.more. The first further article has index 0 and reports 1; one that is not found would
  // give -1, is raised to 0 and reports 1 as well.
  const openFurther = (article: ArticleSummary) => {
    trackGuestPick(Math.max(0, pick.more.indexOf(article)) + 1);
    openArticle(article);
  };

  // An array rather than plain markup, so that the order can be turned round: the pick then comes
  // first and sign-in last. The keys let React move the blocks instead of mounting them anew.
  // Reversing works on a copy because reverse changes its array in place.
  const blocks = [
    <GuestSignInCard key="sign-in" />,
    <GuestLevelRow
      key="level"
      level={level}
      activeLevel={home.activeLevel}
      onPress={() => setLevelsShown(true)}
    />,
    finishedToday && <ReminderOptInCard key="reminder" source="article_read" />,
    <GuestPickBlock key="pick" home={home} cardRef={pickCard} onOpen={openPick} />,
  ];

  return (
    <>
      <ScrollView
        showsVerticalScrollIndicator={false}
        className="flex-1"
        contentContainerClassName="w-full max-w-[760px] gap-4 self-center px-5 pt-3 pb-28"
        refreshControl={
          <RefreshControl
            refreshing={home.refreshing}
            onRefresh={home.refresh}
            colors={[colors.brand]}
            tintColor={colors.brand}
          />
        }
      >
        {home.articleFirst ? [...blocks].reverse() : blocks}
        {!loading && !failed && pick.today && pick.more.length > 0 && (
          <View className="mt-2 gap-3">
            <TodayHeading>{texts.more}</TodayHeading>
            <LearningPathList articles={pick.more.slice(0, MORE_SHOWN)} onOpenArticle={openFurther} />
          </View>
        )}
      </ScrollView>
      <SetLevelDrawer
        visible={levelsShown}
        selectedLevel={level}
        showTest={false}
        onSelect={(chosen) => {
          // The drawer closes right after the choice is handed over, without waiting for any
          // result.
          home.chooseLevel(chosen);
          setLevelsShown(false);
        }}
        onClose={() => setLevelsShown(false)}
      />
    </>
  );
}
