import { GroupedList } from '@/components/shared/list/grouped-list';
import { SwitchRow } from '@/components/shared/list/switch-row';
import { Sheet } from '@/components/shared/sheet/sheet';
import { useT } from '@/i18n';
import { switchHaptics } from '@/lib/audio/haptics';
import { feedbackSettings, useFeedbackSettings } from '@/state/feedback-settings';
import { reviewPreferences, useReviewPreferences } from './review-preferences';

export function ReviewSettingsSheet({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { review, feedbackSettings: feedbackTexts } = useT();
  const texts = review.settings;
  const { autoplay, hideOrderTranslation } = useReviewPreferences();
  const feedback = useFeedbackSettings();
  return (
    <Sheet visible={visible} onClose={onClose} title={texts.title} closeButton closeLabel={texts.close}>
      <GroupedList>
        <SwitchRow
          icon="volume-medium-outline"
          label={texts.autoplay}
          detail={texts.autoplayDetail}
          checked={autoplay}
          onToggle={(on) => reviewPreferences.set({ autoplay: on })}
        />
        <SwitchRow
          icon="eye-closed"
          label={texts.hideOrderTranslation}
          detail={texts.hideOrderTranslationDetail}
          checked={hideOrderTranslation}
          onToggle={(on) => reviewPreferences.set({ hideOrderTranslation: on })}
        />
        <SwitchRow
          icon="soundwave"
          tone="accent"
          label={feedbackTexts.sound}
          detail={feedbackTexts.soundDetail}
          checked={feedback.sound}
          onToggle={(sound) => feedbackSettings.set({ sound })}
        />
        <SwitchRow
          icon="flash"
          tone="info"
          label={feedbackTexts.haptics}
          checked={feedback.haptics}
          onToggle={switchHaptics}
        />
      </GroupedList>
    </Sheet>
  );
}
