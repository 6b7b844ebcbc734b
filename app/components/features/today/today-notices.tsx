import { ReminderOptInCard } from '../notifications/reminder-opt-in-card';
import { LevelEventCard, LevelSuggestionCard } from './level-cards';
import { TodayDoneBanner } from './today-done-banner';
import type { TodayModel } from './use-today-model';

/** What stands above the day's tasks on some days. */
export function TodayNotices({ model }: { model: TodayModel }) {
  const { plan, allDone, levelSuggestion, levelEvent, saving } = model;
  return (
    <>
      {levelSuggestion && (
        <LevelSuggestionCard
          suggestion={levelSuggestion}
          saving={saving}
          onAccept={model.acceptLevelSuggestion}
          onDismiss={model.dismissLevelSuggestion}
        />
      )}
      {levelEvent && model.showLevelEvent && (
        <LevelEventCard
          event={levelEvent}
          saving={saving}
          onSwitch={() => model.saveLevel(levelEvent.to, 'switched')}
          onDismiss={model.dismissLevelEvent}
        />
      )}
      {plan && plan.progress.articlesCompleted > 0 && <ReminderOptInCard source="article_read" />}
      {plan && allDone && <TodayDoneBanner articles={plan.progress.articlesCompleted} />}
    </>
  );
}
