/*
 * Shows the buttons and messages that belong to the current phase of a package update. The phase
 * and the functions that change it come from `useApkUpdate`; nothing is kept here. A press starts,
 * cancels or installs, the hook moves the phase on, and the next render swaps the buttons. After a
 * failure the browser becomes the main way and a retry the second one.
 */
import type { ApkAsset } from '@wendle/common/contract';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { Text } from '@/components/shared/text/text';
import { type Messages, useT } from '@/i18n';
import { type ApkFailure, type ApkUpdatePhase, isApkUpdateBusy } from './apk-update-phase';
import { openUpdatePage } from './open-update-page';
import { useApkUpdate } from './use-apk-update';

interface ApkUpdatePanelProps {
  apk: ApkAsset;
  /** The page that offers the package in a browser. */
  fallbackUrl: string;
}

/** Updates the app without a store, and always shows the way through the browser. */
export function ApkUpdatePanel({ apk, fallbackUrl }: ApkUpdatePanelProps) {
  const { update: texts } = useT();
  // `start` serves both the first download and the retry, as a retry begins from nothing again.
  const { phase, start, cancel, install } = useApkUpdate(apk);
  const openInBrowser = () => openUpdatePage(fallbackUrl);
  return (
    <View className="w-full gap-3">
      {isApkUpdateBusy(phase) && <UpdateProgress phase={phase} />}
      {phase.kind === 'failed' && (
        <Text
          role="status"
          aria-live="polite"
          className="text-center text-[14px] text-danger leading-[20px] dark:text-danger-mode-dark"
        >
          {texts[failureTexts[phase.reason]]}
        </Text>
      )}
      {phase.kind === 'failed' && (
        <>
          <ChunkyButton size="lg" icon="open-external" label={texts.openInBrowser} onPress={openInBrowser} />
          <ChunkyButton variant="outline" label={texts.retry} onPress={start} />
        </>
      )}
      {isApkUpdateBusy(phase) && (
        <ChunkyButton size="lg" variant="outline" label={texts.cancel} onPress={cancel} />
      )}
      {phase.kind === 'ready' && <ChunkyButton size="lg" label={texts.install} onPress={install} />}
      {phase.kind === 'idle' && <ChunkyButton size="lg" label={texts.downloadInstall} onPress={start} />}
      <Text className="text-center text-[12px] text-muted leading-[18px] dark:text-muted-dark">
        {texts.installPermission}
      </Text>
      {phase.kind === 'idle' && (
        <ChunkyButton size="sm" variant="soft" label={texts.openInBrowser} onPress={openInBrowser} />
      )}
    </View>
  );
}

/** Shown while nothing is known of the whole. */
const UNKNOWN_PERCENT = 8;

/**
 * Mounted while the phase is downloading or verifying, so anything that isn't verifying is treated
 * as a download here.
 */
function UpdateProgress({ phase }: { phase: ApkUpdatePhase }) {
  const { update: texts } = useT();
  // Stays null while verifying as well, which leaves the progress bar without a current value for
  // screen readers, although it is drawn full.
  const percent = phase.kind === 'downloading' ? phase.percent : null;
  // A download at 42 percent fills 42, one of unknown size fills 8 so that the bar doesn't look
  // empty, and verifying fills 100. `??` keeps a real 0 at 0.
  const filled = phase.kind === 'verifying' ? 100 : (percent ?? UNKNOWN_PERCENT);
  // The text also names the progress bar, so both say the same. The download text has to cope with
  // null.
  const status = phase.kind === 'verifying' ? texts.verifying : texts.downloading(percent);
  return (
    <View className="gap-2">
      <View
        role="progressbar"
        aria-label={status}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={percent ?? undefined}
        className="h-2 overflow-hidden rounded-pill bg-line dark:bg-line-dark"
      >
        <View
          className="h-full rounded-pill bg-brand dark:bg-brand-mode-dark"
          style={{ width: `${filled}%` }}
        />
      </View>
      <Text
        role="status"
        aria-live="polite"
        className="text-center text-[14px] text-muted dark:text-muted-dark"
      >
        {status}
      </Text>
    </View>
  );
}

/**
 * Typed as a full record, so a new failure reason doesn't compile until it has a text.
 */
const failureTexts: Record<ApkFailure, TextName> = {
  download: 'downloadFailed',
  storage: 'storageFailed',
  checksum: 'checksumFailed',
  verify: 'verifyFailed',
  memory: 'memoryFailed',
  install: 'installFailed',
};

/**
 * Keeps the names whose message is a plain string. Messages that are functions, such as
 * `downloading`, drop out, so the lookup in the panel yields something that can be rendered
 * directly.
 */
type TextName = {
  [Name in keyof Messages['update']]: Messages['update'][Name] extends string ? Name : never;
}[keyof Messages['update']];
