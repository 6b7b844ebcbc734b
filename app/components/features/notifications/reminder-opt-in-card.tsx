/*
 * Shows a card that offers a daily reminder, then replaces it with the outcome. Whether to offer
 * depends on the stored notification state, the permission read at mount and the time the card
 * first rendered. The answer moves through the phases of useReminderAnswer, and the phase decides
 * which card is drawn, if any. When the system's permission was already settled elsewhere, an
 * effect records that as the answer.
 */
import type { ReminderPromptSource } from '@wendle/common';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { useSeenOnce } from '@/components/shared/layout/use-seen-once';
import { Text } from '@/components/shared/text/text';
import type { Tone } from '@/components/shared/theme/tone';
import { useI18n } from '@/i18n';
import { formatReminderTime } from '@/lib/notifications/reminder-time';
import { trackReminderPrompt } from '@/lib/notifications/track-notifications';
import { notificationStore, useNotificationState } from '@/state/notification-state';
import { reminderPromptAllowed } from '@/state/reminder-prompt';
import { useFirstPermission } from './use-first-permission';
import { useReminderAnswer } from './use-reminder-answer';

interface ReminderOptInCardProps {
  /** Where it is shown; the settings have a row of their own. */
  source?: Exclude<ReminderPromptSource, 'settings'>;
  /**
   * Put on the outermost view of both the offer and the outcome, so the layout holds when one
   * replaces the other.
   */
  className?: string;
}

/** Offers a daily reminder at a moment of success, and then says what came of it. */
export function ReminderOptInCard({ source = 'celebration', className }: ReminderOptInCardProps) {
  const { messages, localeTag } = useI18n();
  const texts = messages.notifications.optIn;
  const state = useNotificationState();
  const permission = useFirstPermission();
  // Date.now is handed over as the initializer, not called, so it runs on the first render alone.
  // The moment stays fixed, and later renders judge the offer by the same time.
  const [openedAt] = useState(Date.now);
  const { phase, accept, decline } = useReminderAnswer(source);
  // Needs phase 'ask' too, so it turns false as soon as the reader answers.
  const offered = phase === 'ask' && reminderPromptAllowed(state, permission, openedAt);

  useEffect(() => {
    // The system was asked elsewhere, as at the app's installation.
    if (permission === null || permission === 'undetermined') return;
    // An answer already given is left alone; just 'unasked' is replaced, by 'accepted' if
    // permission is granted and by 'declined' otherwise. The stored state can be relied on here,
    // because useFirstPermission loads the store before it reads the permission.
    if (notificationStore.get().prompt === 'unasked')
      notificationStore.setPrompt(permission === 'granted' ? 'accepted' : 'declined');
  }, [permission]);

  // Points at the inner View, which has collapsable off so that Android keeps a native view for it
  // to refer to.
  const card = useRef<View>(null);
  useSeenOnce(card, () => trackReminderPrompt(source, 'shown'), offered);

  const time = formatReminderTime(state.preferences.reminderTime, localeTag);
  // Comes before the check for an offer, since offered is false by now and the outcome would never
  // be shown.
  if (phase === 'enabled' || phase === 'denied') {
    const outcome =
      phase === 'enabled'
        ? { tone: 'success' as const, title: texts.enabled, detail: texts.enabledDetail(time) }
        : { tone: 'warning' as const, title: texts.denied, detail: texts.deniedDetail };
    return (
      <Animated.View
        entering={FadeInDown.duration(240)}
        role="status"
        aria-live="polite"
        className={className}
      >
        <SurfaceCard className="p-4">
          <ReminderTexts {...outcome} />
        </SurfaceCard>
      </Animated.View>
    );
  }
  // While the phase is 'asking', offered is already false, yet the card must stay to show its
  // button loading. After a decline, or when no offer is allowed, nothing is drawn.
  if (!offered && phase !== 'asking') return null;
  const inReader = source === 'reader_end';
  return (
    <Animated.View entering={FadeInDown.delay(480).duration(320)} className={className}>
      <View ref={card} collapsable={false}>
        <SurfaceCard className="gap-4 p-4">
          <ReminderTexts
            tone="brand"
            title={inReader ? texts.readerTitle : texts.title}
            detail={inReader ? texts.readerDetail(time) : texts.detail(time)}
          />
          <View className="flex-row gap-2">
            <ChunkyButton variant="outline" label={texts.decline} onPress={decline} className="flex-1" />
            <ChunkyButton
              variant="soft"
              icon="notifications-outline"
              label={texts.accept}
              loading={phase === 'asking'}
              onPress={accept}
              className="flex-1"
            />
          </View>
        </SurfaceCard>
      </View>
    </Animated.View>
  );
}

/**
 * Shared by offer and outcome, so that just tone and words differ between them.
 */
function ReminderTexts({ tone, title, detail }: { tone: Tone; title: string; detail: string }) {
  return (
    <View className="flex-row items-start gap-3">
      <ToneIcon icon="notifications-outline" tone={tone} />
      <View className="min-w-0 flex-1">
        <Text className="font-bold text-[16px] text-ink leading-[22px] dark:text-ink-dark">{title}</Text>
        <Text className="mt-1 text-[13px] text-muted leading-[19px] dark:text-muted-dark">{detail}</Text>
      </View>
    </View>
  );
}
