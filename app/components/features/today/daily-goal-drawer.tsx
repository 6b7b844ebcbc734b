import { DAILY_GOAL_ARTICLES_MAX, DAILY_GOAL_ARTICLES_MIN, DEFAULT_DAILY_GOAL } from '@wendle/common';
import type { DailyGoal } from '@wendle/common/contract';
import { useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { PillSwitch } from '@/components/shared/button/pill-switch';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { Pressable } from '@/components/shared/press/pressable';
import { SheetHeader } from '@/components/shared/sheet/sheet-header';
import { SwipeDismissDrawer } from '@/components/shared/sheet/swipe-dismiss-drawer';
import { useSheetBottomInset } from '@/components/shared/sheet/use-drawer-presentation';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { haptics } from '@/lib/audio/haptics';
import { useDailyGoal } from './use-daily-goal';

const SHEET_HEIGHT_SHARE = 0.8;
const articleCounts = Array.from(
  { length: DAILY_GOAL_ARTICLES_MAX - DAILY_GOAL_ARTICLES_MIN + 1 },
  (_, index) => DAILY_GOAL_ARTICLES_MIN + index,
);

export function DailyGoalDrawer({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const texts = useT().dailyGoal;
  const { height } = useWindowDimensions();
  const bottomInset = useSheetBottomInset('card');
  const { goal, save } = useDailyGoal(visible);
  const shownGoal = goal ?? DEFAULT_DAILY_GOAL;
  return (
    <SwipeDismissDrawer
      visible={visible}
      onClose={onClose}
      accessibilityLabel={texts.title}
      maxHeight={SHEET_HEIGHT_SHARE * height}
    >
      {({ close }) => (
        <>
          <SheetHeader title={texts.title} subtitle={texts.detail} />
          <ScrollView
            bounces={false}
            className="shrink"
            contentContainerStyle={{ paddingBottom: bottomInset + 16 }}
          >
            <GoalForm
              // A goal that arrives takes the place of what was chosen before.
              key={`${shownGoal.articles}:${shownGoal.clearReviews}`}
              goal={shownGoal}
              saving={save.isPending}
              onSave={(chosen) => save.mutate(chosen, { onSuccess: close })}
            />
          </ScrollView>
        </>
      )}
    </SwipeDismissDrawer>
  );
}

interface GoalFormProps {
  goal: DailyGoal;
  saving: boolean;
  onSave: (goal: DailyGoal) => void;
}

function GoalForm({ goal, saving, onSave }: GoalFormProps) {
  const texts = useT().dailyGoal;
  const [articles, setArticles] = useState(goal.articles);
  const [clearReviews, setClearReviews] = useState(goal.clearReviews);
  return (
    <View className="gap-4 px-5">
      <View className="gap-2">
        <Text className="font-bold text-[13px] text-ink dark:text-ink-dark">{texts.articles}</Text>
        <View className="flex-row flex-wrap gap-2">
          {articleCounts.map((count) => (
            <Chip
              key={count}
              label={texts.articleCount(count)}
              selected={count === articles}
              onPress={() => {
                haptics.tap();
                setArticles(count);
              }}
            />
          ))}
        </View>
      </View>
      <SurfaceCard>
        <Pressable
          role="switch"
          aria-checked={clearReviews}
          aria-label={texts.clearReviews}
          accessibilityHint={texts.clearReviewsDetail}
          onPress={() => {
            haptics.tap();
            setClearReviews(!clearReviews);
          }}
          className="min-h-14 flex-row items-center gap-3 px-4 py-2.5 active:opacity-70"
        >
          <View className="min-w-0 flex-1">
            <Text className="font-semibold text-[15px] text-ink dark:text-ink-dark">
              {texts.clearReviews}
            </Text>
            <Text className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">
              {texts.clearReviewsDetail}
            </Text>
          </View>
          <PillSwitch on={clearReviews} />
        </Pressable>
      </SurfaceCard>
      <ChunkyButton
        size="lg"
        label={texts.save}
        loading={saving}
        onPress={() => onSave({ articles, clearReviews })}
      />
    </View>
  );
}
