/*
 * Offers the latest release in a sheet and remembers when it is put aside. Whether it shows
 * depends on the stored dismissal and the clock, both read during render, and on a local state
 * that hides it at once. Both are tied to a key for the release, so another release can show
 * again.
 */
import { pickLocalizedUpdateText } from '@wendle/common';
import type { AppRelease } from '@wendle/common/contract';
import { useState } from 'react';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { Sheet } from '@/components/shared/sheet/sheet';
import { useI18n } from '@/i18n';
import { updateTargetKey } from '@/lib/updates/evaluate-app-update';
import {
  dismissUpdatePrompt,
  readUpdatePromptDismissal,
  shouldShowUpdatePrompt,
} from '@/state/update-prompt';
import { ReleaseNotes } from './release-notes';
import { UpdateAction } from './update-action';

const WIDE_WIDTH = 420;

/** Offers a release that the learner may put aside for some days. */
export function UpdatePrompt({ latest, storeUrl }: { latest: AppRelease; storeUrl: string }) {
  const { messages, locale } = useI18n();
  const texts = messages.update;
  const { version, build, notes } = latest;
  const target = updateTargetKey(latest);
  // Holds the key rather than a flag: a release with another key isn't hidden by it.
  const [dismissed, setDismissed] = useState<string | null>(null);
  const visible =
    target !== dismissed && shouldShowUpdatePrompt(target, readUpdatePromptDismissal(), Date.now());
  const shownNotes = pickLocalizedUpdateText(notes, locale);
  return (
    <Sheet
      visible={visible}
      onClose={() => {
        // Storing it covers later starts; the state below causes the render that closes the sheet
        // now.
        dismissUpdatePrompt(target);
        setDismissed(target);
      }}
      title={texts.promptTitle}
      subtitle={texts.promptDetail(build === null ? version : `${version} (${build})`)}
      closeLabel={texts.later}
      wideWidth={WIDE_WIDTH}
      className="gap-4"
    >
      {({ close }) => (
        <>
          {shownNotes && <ReleaseNotes notes={shownNotes} />}
          <UpdateAction latest={latest} storeUrl={storeUrl} />
          <ChunkyButton variant="outline" label={texts.later} onPress={close} />
        </>
      )}
    </Sheet>
  );
}
