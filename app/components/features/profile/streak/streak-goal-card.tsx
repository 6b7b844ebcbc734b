/*
 * Shows the reading streak, today's goal with a progress ring, a row of days and a status line
 * that can carry a button to read on. All of it is derived from one StreakGoalView, which is null
 * for a guest, while loading and after a failed load; signedIn and loading tell these cases apart.
 * The upper part is pressable for editing the goal only when there is a view. The small text
 * functions at the end choose the wording, so that the visible text and the spoken label agree.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { StreakCardBackdrop } from '@/components/shared/card/streak-card-backdrop';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { ProgressRing } from '@/components/shared/status/progress-ring';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { type Messages, useT } from '@/i18n';
import { useLocalDate } from '@/lib/use-local-date';
import { StreakFlame } from '../../celebration/streak-flame';
import { StreakDays } from './streak-days';
import { StreakGoalSkeleton } from './streak-goal-skeleton';
import { emptyStreakWeek, type StreakGoalView } from './streak-goal-view';

interface StreakGoalCardProps {
  /**
   * Null means there is nothing to show of the day's plan; what the card then says depends on
   * loading and signedIn.
   */
  view: StreakGoalView | null;
  loading: boolean;
  signedIn: boolean;
  onReadNow: () => void;
  onEditGoal: () => void;
}

/**
 * Spread into the texts that share a row with the flame, the ring or the button: they grow with
 * the system font size up to 1.25 times, which keeps the row from being crowded out.
 */
const scaling = { maxFontSizeMultiplier: 1.25 };

/** The reading streak, today's goal and the way to the next article. */
export const StreakGoalCard = memo(function StreakGoalCard({
  view,
  loading,
  signedIn,
  onReadNow,
  onEditGoal,
}: StreakGoalCardProps) {
  const texts = useT().profile.streak;
  const today = useLocalDate();
  // The skeleton stands in only while there is no view at all, so a reload with a view at hand
  // keeps the card in place. The return comes after both hooks because React needs them called in
  // the same order on every render.
  if (signedIn && loading && !view) return <StreakGoalSkeleton />;

  // A streak that couldn't be read isn't lost.
  const days = view ? view.streak : signedIn ? null : 0;
  // Three cases: 5 gives label(5), 0 gives the text for no streak, and null, for a signed-in
  // learner without a view, gives an empty string. The empty string drops the line below the flame
  // and leaves the pressable area without a label.
  const streakText = days ? texts.label(days) : days === 0 ? texts.none : '';
  return (
    <SurfaceCard className="overflow-hidden">
      <StreakCardBackdrop flamePosition={{ left: -22, bottom: -34 }} />
      <Pressable
        role={view ? 'button' : undefined}
        aria-label={view ? `${streakText}, ${texts.goal}: ${goalText(view, texts)}` : streakText || undefined}
        accessibilityHint={view ? texts.editGoal : undefined}
        disabled={!view}
        onPress={onEditGoal}
        className="flex-row items-center justify-between gap-3 p-4 -outline-offset-2 active:opacity-70"
      >
        <View className="shrink">
          <StreakFlame size="lg" days={days} lit={view?.checkedInToday ?? false} />
          {streakText !== '' && (
            <Text {...scaling} className="mt-1 font-semibold text-[13px] text-muted dark:text-muted-dark">
              {streakText}
            </Text>
          )}
        </View>
        {view && <Goal view={view} />}
      </Pressable>
      <StreakDays days={view?.week ?? emptyStreakWeek(today)} />
      <View className="min-h-[52px] flex-row items-center justify-between gap-3 border-line border-t px-4 py-2 dark:border-line-dark">
        <Text className="shrink text-[13px] text-muted leading-[18px] dark:text-muted-dark">
          {statusText(signedIn, view, texts)}
        </Text>
        {signedIn && view && !view.met && (
          <Pressable
            role="button"
            hitSlop={4}
            onPress={onReadNow}
            className="h-9 max-w-[52%] shrink-0 flex-row items-center gap-1.5 rounded-pill bg-brand px-4 active:opacity-80 dark:bg-brand-mode-dark"
          >
            <Text
              {...scaling}
              numberOfLines={1}
              className="shrink font-bold text-[13px] text-on-brand dark:text-on-brand-dark"
            >
              {texts.readNow}
            </Text>
            <AppIcon name="arrow-forward" size={15} color="onBrand" />
          </Pressable>
        )}
      </View>
    </SurfaceCard>
  );
});

/**
 * Taken from the message catalogue's own type, so a text renamed or removed there fails type
 * checking here.
 */
type StreakTexts = Messages['profile']['streak'];

/**
 * The right half of the card's upper part. The ring caps its count at the goal, so 5 articles of 3
 * read as "3/3" while met is false; once met is true, a checkmark takes the place of the numbers.
 */
function Goal({ view }: { view: StreakGoalView }) {
  const texts = useT().profile.streak;
  const { ratio, met, articlesDone, articlesGoal } = view;
  // Null leaves the third line out. Its colour follows extraArticles > 0, the same test that
  // extraText makes first, so only the text about extra articles is in the success colour.
  const extra = extraText(view, texts);
  return (
    <View className="min-w-0 shrink flex-row items-center gap-3">
      <View className="min-w-0 shrink items-end">
        <View className="flex-row items-center gap-1">
          <Text {...scaling} className="shrink text-right text-[12px] text-muted dark:text-muted-dark">
            {texts.goal}
          </Text>
          <AppIcon name="tuning" size={13} color="subtle" />
        </View>
        <Text
          {...scaling}
          className="mt-0.5 text-right font-semibold text-[13px] text-ink dark:text-ink-dark"
        >
          {goalText(view, texts)}
        </Text>
        {extra && (
          <Text
            {...scaling}
            className={cn(
              'mt-0.5 text-right text-[12px]',
              view.extraArticles > 0
                ? 'text-success dark:text-success-mode-dark'
                : 'text-muted dark:text-muted-dark',
            )}
          >
            {extra}
          </Text>
        )}
      </View>
      <ProgressRing size={60} strokeWidth={6} progress={ratio} color={met ? 'success' : 'brand'}>
        {met ? (
          <AppIcon name="checkmark" size={22} color="success" />
        ) : (
          <Text {...scaling} className="font-bold text-[14px] text-ink dark:text-ink-dark">
            {`${Math.min(articlesDone, articlesGoal)}/${articlesGoal}`}
          </Text>
        )}
      </ProgressRing>
    </View>
  );
}

/**
 * Follows met rather than comparing the two counts, and passes articlesDone on uncapped, unlike
 * the count in the ring. The card's spoken label and Goal both use it.
 */
const goalText = ({ met, articlesDone, articlesGoal }: StreakGoalView, texts: StreakTexts): string =>
  met ? texts.goalMet : texts.goalArticles(articlesDone, articlesGoal);

/**
 * Extra articles take precedence over the state of the reviews: with 2 extra and reviews still
 * open, only the 2 extra are mentioned. The null check must come before the last line, which would
 * otherwise report reviews as pending where they don't count.
 */
function extraText({ extraArticles, reviewsCleared }: StreakGoalView, texts: StreakTexts): string | null {
  if (extraArticles > 0) return texts.goalExtra(extraArticles);
  if (reviewsCleared === null) return null;
  return reviewsCleared ? texts.reviewsCleared : texts.reviewsPending;
}

/**
 * The order matters: a guest has no view either and must not be told that loading failed. A
 * missing view can mean failure here because the card has already returned its skeleton while
 * loading. Without a check-in today, a streak of 4 gives keepGoing and a streak of 0 gives start.
 * The button beside this text goes by met instead, so it can stand next to todayDone.
 */
function statusText(signedIn: boolean, view: StreakGoalView | null, texts: StreakTexts): string {
  if (!signedIn) return texts.signedOut;
  if (!view) return texts.loadFailed;
  if (view.checkedInToday) return texts.todayDone;
  return view.streak > 0 ? texts.keepGoing : texts.start;
}
