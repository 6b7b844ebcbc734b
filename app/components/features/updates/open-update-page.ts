/*
 * Opens the address and answers a failure with an error toast, never a rejection.
 */
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { openLink } from '@/platform/links';

export function openUpdatePage(url: string): void {
  openLink(url).catch(() => appToast.error(getMessages().common.pageUnavailable));
}
