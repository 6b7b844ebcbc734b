import { site } from '@wendle/common';

/** Opens a mail to the makers. */
export const supportMailLink = (subject: string): string =>
  `mailto:${site.supportEmail}?subject=${encodeURIComponent(subject)}`;
