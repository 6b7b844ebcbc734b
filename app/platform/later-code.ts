/** All code of an installed app is on the device. */
export const isLaterCodeHere = (): boolean => true;

export async function bringLaterCode(): Promise<void> {}

/** Opens what a tap has asked for once its code is here. Gives the way to cancel. */
export function openWithLaterCode(_wanted: { open: () => void; giveUp: () => void }): () => void {
  return () => {};
}

export function whenCodeIsMissing(
  _tell: (answers: { retry: () => void; giveUp: () => void }) => void,
): void {}

/** Whether it tells of code that couldn't be had, and not of a fault in it. */
export const isMissingCode = (_error: unknown): boolean => false;
