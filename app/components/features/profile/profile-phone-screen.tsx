import { router } from 'expo-router';
import { useCallback, useMemo, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useScreenFocused } from '@/components/shared/layout/use-screen-focused';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { requestMainTab } from '@/lib/places/main-tab-requests';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { ProfileAchievements } from '../achievements/profile-achievements';
import { useAchievementUnlocks } from '../achievements/use-achievement-unlocks';
import { useAchievements } from '../achievements/use-achievements';
import { useAuthDrawer } from '../auth/auth-drawer-context';
import { useFeatureGate } from '../auth/use-feature-gate';
import { HelpFeedbackSheet } from '../feedback/help-feedback-sheet';
import { DailyGoalDrawer } from '../today/daily-goal-drawer';
import { useTodayPlan, useTodayRequest } from '../today/use-today-plan';
import { IdentityHeader } from './identity-header';
import { ProfileShortcuts } from './profile-shortcuts';
import { ProfileTopBar } from './profile-top-bar';
import { SignedOutHeader } from './signed-out-header';
import { StreakGoalCard } from './streak/streak-goal-card';
import { buildStreakGoalView } from './streak/streak-goal-view';
import { useIdentity } from './use-identity';
import { useProfileLinks } from './use-profile-links';
import { useProfileWarmup } from './use-profile-warmup';
import { useWeeklyLearning } from './weekly/use-weekly-learning';
import { WeeklyCard } from './weekly/weekly-card';

const openSettings = () => router.push('/settings');
const openTodayReading = () => requestMainTab({ tab: 'index', articlePage: 'next' });

/** The room that the tab bar covers. */
const BOTTOM_SPACE = 112;

export function ProfilePhoneScreen({ active }: { active: boolean }) {
  const texts = useT().profile;
  const { user, signOut } = useAuthState();
  const { openAuthDrawer } = useAuthDrawer();
  const { signedIn } = useFeatureGate();
  const { top } = useSafeAreaInsets();

  // The tabs draw this page ahead of its first visit; its figures wait for that.
  const [visited, setVisited] = useState(active);
  if (active && !visited) setVisited(true);
  useProfileWarmup(signedIn && !visited ? (user?.id ?? null) : null);

  const identity = useIdentity(signedIn);
  const { data: plan, isPending: planPending } = useTodayPlan(signedIn && visited);
  const { localDate } = useTodayRequest();
  const streak = useMemo(() => (plan ? buildStreakGoalView(plan, localDate) : null), [plan, localDate]);
  const [goalShown, setGoalShown] = useState(false);
  const editGoal = useCallback(() => setGoalShown(true), []);
  const weekly = useWeeklyLearning(signedIn && visited);
  const retryWeekly = useStableCallback(() => {
    weekly.refetch();
  });
  const achievements = useAchievements(signedIn && visited);
  useAchievementUnlocks(achievements.data?.items, useScreenFocused() && active);
  const links = useProfileLinks();
  const [helpShown, setHelpShown] = useState(false);
  const openHelp = useCallback(() => setHelpShown(true), []);

  return (
    <View className="flex-1 bg-app dark:bg-app-dark" style={{ paddingTop: top }}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: BOTTOM_SPACE }}
        contentContainerClassName="gap-5 px-5"
      >
        <ProfileTopBar onOpenHelp={openHelp} onOpenSettings={openSettings} />
        {signedIn ? (
          <IdentityHeader {...identity} onPress={links.editProfile} />
        ) : (
          <SignedOutHeader onSignIn={openAuthDrawer} />
        )}
        <StreakGoalCard
          view={streak}
          loading={planPending}
          signedIn={signedIn}
          onReadNow={openTodayReading}
          onEditGoal={editGoal}
        />
        <WeeklyCard
          data={weekly.data ?? null}
          loading={weekly.isPending}
          failed={weekly.isError}
          signedIn={signedIn}
          localDate={weekly.localDate}
          onRetry={retryWeekly}
        />
        <ProfileAchievements
          items={achievements.data?.items}
          unlockedCount={achievements.data?.unlockedCount ?? 0}
          total={achievements.data?.total ?? 0}
          loading={signedIn && achievements.isPending}
          signedIn={signedIn}
          onOpenAll={links.openAchievements}
        />
        <ProfileShortcuts
          articlesRead={weekly.data?.allTime.articlesRead}
          onOpenHistory={links.openHistory}
          onOpenFavorites={links.openFavorites}
          onOpenWords={links.openWords}
        />
        {signedIn && (
          <Pressable
            role="button"
            onPress={() => signOut().catch(() => {})}
            className="h-11 items-center justify-center self-center px-6 active:opacity-60"
          >
            <Text className="font-semibold text-[14px] text-muted dark:text-muted-dark">{texts.signOut}</Text>
          </Pressable>
        )}
      </ScrollView>
      <HelpFeedbackSheet visible={helpShown} onClose={() => setHelpShown(false)} />
      {signedIn && <DailyGoalDrawer visible={goalShown} onClose={() => setGoalShown(false)} />}
    </View>
  );
}
