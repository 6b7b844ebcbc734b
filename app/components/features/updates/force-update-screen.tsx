/*
 * Fills the screen with the reason for a required update, the notes of the latest release and the
 * way to get it. It offers no way to close it. Texts from the server are picked by locale, and the
 * app's own wording stands in where there is no required message. On mounting it reports to the
 * launch gate that content is there.
 */
import { pickLocalizedUpdateText } from '@wendle/common';
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Text } from '@/components/shared/text/text';
import { useI18n } from '@/i18n';
import { APP_BUILD, APP_VERSION } from '@/lib/client-metadata';
import type { AppUpdateState } from '@/lib/updates/evaluate-app-update';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { launchGate } from '@/state/launch-gate';
import { ReleaseNotes } from './release-notes';
import { UpdateAction } from './update-action';

/** In the place of every screen while the server no longer works with this version. */
export function ForceUpdateScreen({ state, storeUrl }: { state: AppUpdateState; storeUrl: string }) {
  const { messages, locale } = useI18n();
  const texts = messages.update;
  const { top, bottom } = useSafeAreaInsets();
  // `latest` may be null: the notes are then left out, and the action falls back to opening the
  // store page.
  const { latest, requiredMessage } = state;
  const notes = pickLocalizedUpdateText(latest?.notes, locale);
  // No home screen will tell the launch that there is something to see.
  useEffect(launchGate.reportContent, []);
  // `grow` centres short content, while long notes can still scroll. The insets are added to the
  // padding because no header stands above. At the foot, version 2.1.0 with build 57 reads `2.1.0
  // (57)`, and without a build just `2.1.0`.
  return (
    <ScrollView
      className="flex-1 bg-app dark:bg-app-dark"
      contentContainerClassName="grow items-center justify-center gap-5 px-6"
      contentContainerStyle={{ paddingTop: top + 24, paddingBottom: bottom + 24 }}
    >
      <ToneIcon size="lg" icon="sparkles-outline" />
      <View className="max-w-[420px] gap-2">
        <Text role="heading" className="text-center font-bold text-[24px] text-ink dark:text-ink-dark">
          {texts.title}
        </Text>
        <Text className="text-center text-[15px] text-muted leading-[23px] dark:text-muted-dark">
          {pickLocalizedUpdateText(requiredMessage, locale) ?? texts.detail}
        </Text>
      </View>
      <View className="w-full max-w-[420px] gap-5">
        {notes && <ReleaseNotes notes={notes} />}
        <UpdateAction latest={latest} storeUrl={storeUrl} />
      </View>
      {APP_VERSION && (
        <Text className="text-[12px] text-subtle dark:text-subtle-dark">
          {texts.currentVersion(APP_BUILD ? `${APP_VERSION} (${APP_BUILD})` : APP_VERSION)}
        </Text>
      )}
    </ScrollView>
  );
}
