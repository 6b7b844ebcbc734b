const OPENED_SCHEMES = ['http:', 'https:', 'mailto:', 'tel:', 'sms:', 'itms-apps:'];

/**
 * Addresses also come from texts that others wrote. Some schemes run as a script inside the app's page,
 * others reach into the files and screens of the device's apps.
 */
export function refuseOtherSchemes(url: string): void {
  const scheme = /^[a-z][a-z0-9+.-]*:/i.exec(url)?.[0].toLowerCase();
  if (!scheme || !OPENED_SCHEMES.includes(scheme))
    throw new Error(`Links to ${scheme ?? 'no scheme'} stay closed`);
}
