/*
 * Describes one signed-in device: whether it is this one, its user agent if known, and a line of
 * place and date. The sign-out button appears for other devices only, so the current session can't
 * be ended from here. The row revokes nothing itself and leaves the confirmation and the request
 * to the caller.
 */
import type { DeviceSession } from '@wendle/common/contract';
import { memo } from 'react';
import { View } from 'react-native';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Badge } from '@/components/shared/status/badge';
import { Text } from '@/components/shared/text/text';
import { useI18n } from '@/i18n';

interface SessionRowProps {
  session: DeviceSession;
  /**
   * Called on the press itself, before anything has been confirmed.
   */
  onRevoke: () => void;
}

export const SessionRow = memo(function SessionRow({ session, onRevoke }: SessionRowProps) {
  // Takes the locale tag along with the messages, as the date needs it for its format.
  const { messages, localeTag } = useI18n();
  const texts = messages.settings.securityDrawer;
  // An empty user agent must yield null in the markup below, since React Native doesn't accept a
  // bare string outside a Text.
  const { isCurrent, userAgent } = session;
  return (
    <View className="flex-row gap-3 px-4 py-3">
      <ToneIcon icon="shield-checkmark-outline" tone="success" />
      <View className="min-w-0 flex-1">
        <View className="flex-row items-center justify-between gap-2">
          <Text className="shrink font-bold text-[15px] text-ink dark:text-ink-dark">
            {isCurrent ? texts.currentDevice : texts.otherDevice}
          </Text>
          {isCurrent && <Badge tone="success" label={texts.currentBadge} />}
        </View>
        {userAgent ? (
          <Text numberOfLines={2} className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">
            {userAgent}
          </Text>
        ) : null}
        <Text className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">
          {sessionFacts(session, localeTag)}
        </Text>
        {!isCurrent && (
          <Pressable
            role="button"
            aria-label={texts.signOutDeviceLabel}
            onPress={onRevoke}
            className="h-11 justify-center self-start active:opacity-60"
          >
            <Text className="font-semibold text-[13px] text-danger dark:text-danger-mode-dark">
              {texts.signOutDevice}
            </Text>
          </Pressable>
        )}
      </View>
    </View>
  );
});

/** Where the device is, as far as it is known, and since when it is signed in. */
function sessionFacts({ ipAddress, ipInfo, createdAt }: DeviceSession, localeTag: string): string {
  // Formats the day in the device's time zone, without the time.
  const createdOn = new Date(createdAt).toLocaleDateString(localeTag);
  // Missing and empty parts drop out before joining, so no double separators arise. With no IP
  // address or region, the city Kyoto and the code JP give Kyoto · JP · and the date. The date is
  // always present, so the line is never empty.
  return [ipAddress, ipInfo?.city, ipInfo?.region, ipInfo?.countryCode, createdOn]
    .filter(Boolean)
    .join(' · ');
}
