/*
 * Draws the card at the top of the day: the streak, a ring for the goal, the week and a row of
 * chips with the details of the goal. All of it is derived from one plan, and nothing is kept
 * here. The ring and the row are two buttons for the same action, editing the goal. The ring sums
 * the goal up, while the row shows its articles and reviews apart.
 */
import type { TodayPlan } from '@wendle/common/contract';
import { View } from 'react-native';
import { StreakCardBackdrop } from '@/components/shared/card/streak-card-backdrop';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { ProgressRing } from '@/components/shared/status/progress-ring';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { StreakFlame } from '../celebration/streak-flame';
import { StreakWeek } from './streak-week';
import { goalRatio } from './today-tasks';

interface TodayHeaderProps {
  plan: TodayPlan;
  onEditGoal: () => void;
}

/** The learner's streak, the day's progress towards the goal and the week. */
export function TodayHeader({ plan, onEditGoal }: TodayHeaderProps) {
  // The backdrop comes first so that the rest is painted above it, and the card clips what would
  // stick out of its rounded corners.
  return (
    <SurfaceCard className="overflow-hidden">
      <StreakCardBackdrop />
      <View className="flex-row items-start justify-between gap-3 px-4 pt-4">
        <Streak streak={plan.streak} />
        <GoalRing plan={plan} onPress={onEditGoal} />
      </View>
      <StreakWeek week={plan.streak.week} today={plan.localDate} />
      <GoalRow plan={plan} onPress={onEditGoal} />
    </SurfaceCard>
  );
}

function Streak({ streak: { current, checkedInToday } }: Pick<TodayPlan, 'streak'>) {
  const { today, profile } = useT();
  // The number of days is drawn as text but hidden from screen readers, because the flame already
  // carries it as its label. The line below shows until the learner has checked in today: at 0
  // days it invites them to start, from 1 day on it gives the hint about the running streak.
  const { streak, streakHint } = today.header;
  return (
    <View className="min-w-0 flex-1">
      <StreakFlame size="lg" days={current} lit={checkedInToday} accessibilityLabel={streak(current)} />
      <Text {...scaling} aria-hidden className="mt-1 font-bold text-[15px] text-ink dark:text-ink-dark">
        {streak(current)}
      </Text>
      {!checkedInToday && (
        <Text {...scaling} className="mt-0.5 text-[12px] text-muted leading-[17px] dark:text-muted-dark">
          {current === 0 ? profile.streak.start : streakHint}
        </Text>
      )}
    </View>
  );
}

interface GoalProps {
  /**
   * Narrowed to the two parts of the plan that the ring and the row read.
   */
  plan: Pick<TodayPlan, 'goal' | 'progress'>;
  onPress: () => void;
}

function GoalRing({ plan: { goal, progress }, onPress }: GoalProps) {
  const texts = useT().today.header;
  // Whether the goal is met is taken from the plan and not worked out from the articles, since a
  // goal can also ask for cleared reviews. With one of one article read and reviews still open,
  // the ring shows 1/1 in the brand colour and no check mark. The figure in the ring is capped, so
  // five of three reads 3/3, while the spoken label is given the real count.
  const { met, articlesCompleted } = progress;
  return (
    <Pressable
      role="button"
      aria-label={`${texts.goal}: ${texts.articles(articlesCompleted, goal.articles)}`}
      accessibilityHint={texts.editGoal}
      onPress={onPress}
      className="w-[88px] items-center gap-1.5 active:opacity-70"
    >
      <ProgressRing
        size={64}
        strokeWidth={6}
        color={met ? 'success' : 'brand'}
        progress={goalRatio(goal, progress)}
      >
        {met ? (
          <AppIcon name="checkmark" size={24} color="success" />
        ) : (
          <Text {...scaling} className="font-bold text-[16px] text-ink dark:text-ink-dark">
            {`${Math.min(articlesCompleted, goal.articles)}/${goal.articles}`}
          </Text>
        )}
      </ProgressRing>
      <Text {...scaling} className="text-center text-[12px] text-muted dark:text-muted-dark">
        {met ? texts.goalMet : texts.goal}
      </Text>
    </Pressable>
  );
}

function GoalRow({ plan: { goal, progress }, onPress }: GoalProps) {
  const texts = useT().today.header;
  // The reviews have three states: null shows no chip at all, false a pending one and true a done
  // one. The chip for the articles goes by their count alone, so it can be done while the goal as
  // a whole isn't met. Extra articles get a chip of their own from 1 upwards.
  const { articlesCompleted, reviewsCleared, extraArticles } = progress;
  return (
    <Pressable
      role="button"
      aria-label={texts.editGoal}
      onPress={onPress}
      className="min-h-[52px] flex-row items-center gap-2 border-line border-t px-4 py-2.5 -outline-offset-2 active:opacity-70 dark:border-line-dark"
    >
      <View className="min-w-0 flex-1 flex-row flex-wrap gap-2">
        <GoalChip
          label={texts.articles(articlesCompleted, goal.articles)}
          done={articlesCompleted >= goal.articles}
        />
        {reviewsCleared !== null && (
          <GoalChip
            label={reviewsCleared ? texts.reviewsCleared : texts.reviewsPending}
            done={reviewsCleared}
          />
        )}
        {extraArticles > 0 && (
          <View className={cn(chipClass, 'bg-brand-soft dark:bg-brand-soft-dark')}>
            <Text {...scaling} className="font-semibold text-[12px] text-brand-dark dark:text-brand-light">
              {texts.extra(extraArticles)}
            </Text>
          </View>
        )}
      </View>
      <AppIcon name="tuning" size={18} color="subtle" />
    </Pressable>
  );
}

/**
 * A done chip has a check mark besides its colour, so that the state can be told without seeing
 * the colour.
 */
function GoalChip({ label, done }: { label: string; done: boolean }) {
  return (
    <View
      className={cn(
        chipClass,
        done ? 'bg-success-soft dark:bg-success-soft-dark' : 'bg-surface dark:bg-surface-dark',
      )}
    >
      {done && <AppIcon name="checkmark" size={13} color="success" />}
      <Text
        {...scaling}
        className={cn(
          'font-semibold text-[12px]',
          done ? 'text-success dark:text-success-mode-dark' : 'text-muted dark:text-muted-dark',
        )}
      >
        {label}
      </Text>
    </View>
  );
}

/**
 * Shared by the goal chips and the one for extra articles, which keeps them the same size in the
 * row.
 */
const chipClass = 'flex-row items-center gap-1 rounded-pill px-2.5 py-1';
/**
 * Limits how far the system's font size can enlarge these texts: 16 grows to 20 at most. The ring
 * has a fixed size of 64 and its column a fixed width, so larger text would run out of them.
 */
const scaling = { maxFontSizeMultiplier: 1.25 };
