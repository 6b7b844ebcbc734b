/** Leaves for another screen, once the sheet that asks for it has gone. */
export async function afterSheet(
  closeSheet: (() => Promise<void>) | undefined,
  leave: () => void,
): Promise<void> {
  await closeSheet?.();
  leave();
}
