import { ANDROID_DOWNLOAD_PAGE_PATH, SITE_ORIGIN } from '@wendle/common';
import type { ReactNode } from 'react';
import { useAppUpdateState } from '@/lib/updates/use-mobile-config';
import { ForceUpdateScreen } from './force-update-screen';
import { UpdatePrompt } from './update-prompt';

/** Lets the app through unless the server no longer works with it, and tells of a newer release. */
export function AppUpdateGate({ children }: { children: ReactNode }) {
  const state = useAppUpdateState();
  const { updateRequired, promptAvailable, latest } = state;
  const storeUrl = state.storeUrl ?? `${SITE_ORIGIN}${ANDROID_DOWNLOAD_PAGE_PATH}`;
  if (updateRequired) return <ForceUpdateScreen state={state} storeUrl={storeUrl} />;
  return (
    <>
      {children}
      {promptAvailable && latest && <UpdatePrompt latest={latest} storeUrl={storeUrl} />}
    </>
  );
}
