/*
 * Lays out a learner's progress in sections for the level, the achievement figures, the review
 * figures and the activity heatmap. The figures come from the sidebar data: signed out they fall
 * back to zero, signed in without data they are unknown, and a failed load also changes the review
 * line and the heatmap's count. The level card gets the level from its props but reads the profile
 * itself to learn of a failure and to retry.
 */
import type { LearningSidebar } from '@wendle/common/contract';
import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { LevelIcon } from '@/components/shared/icon/level-icon';
import { SideSection } from '@/components/shared/layout/web-columns';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useProfile } from '@/lib/use-profile';
import { formatJlptLevelLabel, getAbilityBandForJlpt } from '../level-format';
import { ActivityHeatmap } from './activity-heatmap';
import { type StatCell, StatGrid } from './stat-grid';

/**
 * A null sidebar can mean loading, signed out or failed; loading and signedIn tell these apart.
 * The columns count applies to the achievement grid only.
 */
interface AccountBoardProps {
  level: string | null;
  sidebar: LearningSidebar | null;
  loading: boolean;
  signedIn: boolean;
  columns: number;
  /** At its end. */
  after?: ReactNode;
}

/** How far the learner has come. */
export function AccountBoard({ level, sidebar, loading, signedIn, columns, after }: AccountBoardProps) {
  const { widePages, review } = useT();
  const texts = widePages.account;
  // With no sidebar all three are undefined, so each figure below falls through to none.
  const { streak, stats, reviewStats } = sidebar ?? {};
  // A missing sidebar counts as a failure only for a signed-in learner once loading has ended; a
  // guest is never shown the error.
  const failed = signedIn && !loading && sidebar === null;
  // The fallback for each figure: 0 for a guest, undefined for a signed-in learner, which the grid
  // takes as unknown. As it is applied with ??, a loaded 0 stays 0.
  const none = signedIn ? undefined : 0;
  // The order here is the order on screen, filled row by row: with three columns, streak, learned
  // and read make the first row.
  const achieved: StatCell[] = [
    {
      key: 'streak',
      icon: 'flame-outline',
      tone: 'brand',
      label: texts.daysStreak,
      value: streak?.current ?? none,
    },
    {
      key: 'learned',
      icon: 'calendar-outline',
      tone: 'success',
      label: texts.daysLearned,
      value: stats?.daysLearn ?? none,
    },
    {
      key: 'read',
      icon: 'book-outline',
      tone: 'info',
      label: texts.articlesRead,
      value: stats?.articlesRead ?? none,
    },
    {
      key: 'saved',
      icon: 'bookmark-outline',
      tone: 'danger',
      label: texts.wordsSaved,
      value: stats?.wordsSaved ?? none,
    },
    {
      key: 'lookedUp',
      icon: 'search-outline',
      tone: 'accent',
      label: texts.wordsLookedUp,
      value: stats?.wordsLookedUp ?? none,
    },
    {
      key: 'minutes',
      icon: 'time-outline',
      tone: 'warning',
      label: texts.minutesRead,
      value: stats?.minutesRead ?? none,
    },
  ];
  // This grid takes its column count from the length of the list, so another cell narrows the rest
  // instead of starting a new row.
  const reviewed: StatCell[] = [
    {
      key: 'reviewed',
      icon: 'list-check',
      tone: 'info',
      label: texts.reviewed,
      value: reviewStats?.reviewedCount ?? none,
    },
    {
      key: 'ready',
      icon: 'time-outline',
      tone: 'warning',
      label: texts.readyNow,
      value: reviewStats?.dueCount ?? none,
    },
    {
      key: 'mastered',
      icon: 'checkmark-circle-outline',
      tone: 'success',
      label: texts.mastered,
      value: reviewStats?.masteredCount ?? none,
    },
  ];
  return (
    <View>
      <SideSection title={texts.yourLevel}>
        <LevelCard level={level} signedIn={signedIn} />
        {!signedIn && (
          <Text className="mt-3 text-[13px] text-muted dark:text-muted-dark">{texts.signedOutBoard}</Text>
        )}
      </SideSection>
      <SideSection title={texts.achievement}>
        <SurfaceCard className="overflow-hidden">
          <StatGrid cells={achieved} columns={columns} loading={loading} />
        </SurfaceCard>
      </SideSection>
      <SideSection title={texts.vocabularyReview}>
        <SurfaceCard className="overflow-hidden">
          <StatGrid cells={reviewed} columns={reviewed.length} loading={loading} />
          <View className="flex-row items-center gap-3 border-line/70 border-t pl-4 dark:border-line-dark/70">
            <Text className="min-w-0 flex-1 py-3 text-[13px] text-muted dark:text-muted-dark">
              {failed ? review.loadFailed : texts.building(Math.max(0, reviewStats?.learningCount ?? 0))}
            </Text>
            <Pressable
              role="link"
              onPress={() => router.push('/review')}
              className="min-h-11 justify-center px-4 active:opacity-70"
            >
              <Text className="font-semibold text-[13px] text-brand-dark dark:text-brand-light">
                {texts.review}
              </Text>
            </Pressable>
          </View>
        </SurfaceCard>
      </SideSection>
      <SideSection title={texts.activity}>
        <SurfaceCard className="p-4">
          <ActivityHeatmap days={sidebar?.activityHeatmap ?? []} known={!failed} />
        </SurfaceCard>
      </SideSection>
      {after}
    </View>
  );
}

/**
 * Shows the level or, when the profile failed to load, an error and a retry in the same places.
 * Failure wins over the level in the texts and the button, but the icon depends on the level
 * alone, so an icon can stand beside the error. Without a level the button is filled and offers
 * the test; with one it is outlined and offers to retake it.
 */
function LevelCard({ level, signedIn }: { level: string | null; signedIn: boolean }) {
  const { widePages, profile } = useT();
  const texts = widePages.account;
  const { failed, retry } = useProfile(signedIn);
  // A level that yields no band leaves the icon out.
  const band = getAbilityBandForJlpt(level);
  // The label is renamed because retry already names the function from useProfile.
  const { loadFailed, loadFailedDetail, retry: retryLabel } = profile.edit;
  return (
    <SurfaceCard className="flex-row items-center gap-4 p-4">
      {band && <LevelIcon band={band} size={34} />}
      <View className="min-w-0 flex-1">
        <Text className="font-bold text-[17px] text-ink dark:text-ink-dark">
          {failed ? loadFailed : (formatJlptLevelLabel(level) ?? texts.noLevel)}
        </Text>
        <Text className="mt-0.5 text-[13px] text-muted dark:text-muted-dark">
          {failed ? loadFailedDetail : level ? texts.levelDetail : texts.noLevelDetail}
        </Text>
      </View>
      <ChunkyButton
        size="sm"
        variant={level || failed ? 'outline' : 'ink'}
        label={failed ? retryLabel : level ? texts.retakeTest : texts.takeTest}
        onPress={failed ? retry : () => router.push('/level-test')}
        className="shrink"
      />
    </SurfaceCard>
  );
}
