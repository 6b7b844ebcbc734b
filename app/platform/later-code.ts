/** All code of an installed app is on the device. */
export const isLaterCodeHere = (): boolean => true;

export async function bringLaterCode(): Promise<void> {}

export function whenCodeIsMissing(_tell: (retry: () => void) => void): void {}
