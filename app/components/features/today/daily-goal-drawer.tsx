import { DAILY_GOAL_ARTICLES_MAX, DAILY_GOAL_ARTICLES_MIN, DEFAULT_DAILY_GOAL } from '@wendle/common';
import type { DailyGoal } from '@wendle/common/contract';
import { useState } from 'react';
import { View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { SwitchRow } from '@/components/shared/list/switch-row';
import { Sheet } from '@/components/shared/sheet/sheet';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { haptics } from '@/lib/audio/haptics';
import { useDailyGoal } from './use-daily-goal';

const articleCounts = Array.from(
  { length: DAILY_GOAL_ARTICLES_MAX - DAILY_GOAL_ARTICLES_MIN + 1 },
  (_, index) => DAILY_GOAL_ARTICLES_MIN + index,
);

export function DailyGoalDrawer({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const texts = useT().dailyGoal;
  const { goal, save } = useDailyGoal(visible);
  const shownGoal = goal ?? DEFAULT_DAILY_GOAL;
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title={texts.title}
      subtitle={texts.detail}
      backdropLabel={texts.title}
      share={0.8}
    >
      {({ close }) => (
        <GoalForm
          // A goal that arrives takes the place of what was chosen before.
          key={`${shownGoal.articles}:${shownGoal.clearReviews}`}
          goal={shownGoal}
          saving={save.isPending}
          onSave={(chosen) => save.mutate(chosen, { onSuccess: close })}
        />
      )}
    </Sheet>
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
    <View className="gap-4">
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
        <SwitchRow
          label={texts.clearReviews}
          detail={texts.clearReviewsDetail}
          checked={clearReviews}
          onToggle={(checked) => {
            haptics.tap();
            setClearReviews(checked);
          }}
        />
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
