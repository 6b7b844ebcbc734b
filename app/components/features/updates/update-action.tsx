/*
 * Chooses between updating inside the app and opening a page, depending on the platform's
 * installer and on whether the release has a package.
 */
import type { AppRelease } from '@wendle/common/contract';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { useT } from '@/i18n';
import { apkInstaller } from '@/lib/updates/apk-installer';
import { ApkUpdatePanel } from './apk-update-panel';
import { openUpdatePage } from './open-update-page';

interface UpdateActionProps {
  latest: AppRelease | null;
  storeUrl: string;
}

/** Installs the release where it names a package, else opens the page that has it. */
export function UpdateAction({ latest, storeUrl }: UpdateActionProps) {
  const { action } = useT().update;
  // Keyed by checksum: another package mounts a new panel, which ends the old download and starts
  // from idle.
  if (apkInstaller.supported && latest?.apk)
    return <ApkUpdatePanel key={latest.apk.sha256} apk={latest.apk} fallbackUrl={storeUrl} />;
  return (
    <ChunkyButton size="lg" icon="open-external" label={action} onPress={() => openUpdatePage(storeUrl)} />
  );
}
