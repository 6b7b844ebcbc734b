/*
 * Opens an address in a new tab once its scheme is accepted.
 */
import { refuseOtherSchemes } from './link-schemes';

export const openLink = async (url: string): Promise<void> => {
  refuseOtherSchemes(url);
  window.open(url, '_blank', 'noopener,noreferrer');
};
