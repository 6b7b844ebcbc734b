const OPENED_SCHEMES = new Set(['http:', 'https:', 'mailto:', 'tel:', 'sms:']);

/** The browser would run some schemes as a script inside the app's page, so only these leave it. */
export const openLink = async (url: string): Promise<void> => {
  const { protocol } = new URL(url, window.location.href);
  if (!OPENED_SCHEMES.has(protocol)) throw new Error(`No app opens ${protocol} addresses`);
  window.open(url, '_blank', 'noopener,noreferrer');
};
