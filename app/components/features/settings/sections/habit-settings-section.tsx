/*
 * Groups the daily goal, the widget guide and the feedback switches. The first two open overlays
 * through local flags, and each overlay is rendered under the same condition as its row. The
 * switches have no local state: they show useFeedbackSettings and write the change straight away.
 */
import { useState } from 'react';
import { useT } from '@/i18n';
import { switchHaptics } from '@/lib/audio/haptics';
import { WIDGETS_SUPPORTED } from '@/platform/application';
import { feedbackSettings, useFeedbackSettings } from '@/state/feedback-settings';
import { DailyGoalDrawer } from '../../today/daily-goal-drawer';
import { useDailyGoal } from '../../today/use-daily-goal';
import { SettingsRow } from '../settings-row';
import { SettingsSection } from '../settings-section';
import { SettingsSwitchRow } from '../settings-switch-row';
import { WidgetGuideSheet } from './widget-guide-sheet';

export function HabitSettingsSection({ signedIn }: { signedIn: boolean }) {
  // Renamed, since the texts share their name with the imported feedbackSettings store that the
  // sound switch writes to.
  const { feedbackSettings: texts, dailyGoal, widgetGuide } = useT();
  const feedback = useFeedbackSettings();
  // Called for guests as well, because hooks must run in the same order on every render. While
  // there is no goal, the row is shown without a value.
  const { goal } = useDailyGoal(signedIn);
  // Only says whether the drawer is visible. The drawer itself stays mounted while the user is
  // signed in, so closing it is a change of prop and not an unmount.
  const [goalShown, setGoalShown] = useState(false);
  const [widgetsShown, setWidgetsShown] = useState(false);
  return (
    <>
      <SettingsSection title={texts.section}>
        {signedIn && (
          <SettingsRow
            icon="target"
            label={dailyGoal.title}
            value={goal ? dailyGoal.value(goal.articles, goal.clearReviews) : undefined}
            onPress={() => setGoalShown(true)}
          />
        )}
        {WIDGETS_SUPPORTED && (
          <SettingsRow
            icon="apps"
            label={widgetGuide.settingsLabel}
            value={widgetGuide.settingsValue}
            onPress={() => setWidgetsShown(true)}
          />
        )}
        <SettingsSwitchRow
          icon="volume-medium-outline"
          iconTone="accent"
          label={texts.sound}
          value={texts.soundDetail}
          valueLines={2}
          checked={feedback.sound}
          onToggle={(sound) => feedbackSettings.set({ sound })}
        />
        <SettingsSwitchRow
          icon="soundwave"
          iconTone="info"
          label={texts.haptics}
          checked={feedback.haptics}
          onToggle={switchHaptics}
        />
      </SettingsSection>
      {signedIn && <DailyGoalDrawer visible={goalShown} onClose={() => setGoalShown(false)} />}
      {WIDGETS_SUPPORTED && (
        <WidgetGuideSheet visible={widgetsShown} onClose={() => setWidgetsShown(false)} />
      )}
    </>
  );
}
