import type { Messages } from '@/i18n';

/** What is said where the app's own code can't be had. */
export const unreachableTexts = ({ auth, search }: Messages) => ({
  title: auth.startupRetry.title,
  detail: search.errorDetail,
  actionLabel: auth.startupRetry.action,
});
