/** By then a sheet has slid out, so that the next screen doesn't open behind it. */
const SHEET_CLOSE_MS = 260;

/** Leaves for another screen, once the sheet that asks for it has closed. */
export function afterSheet(closeSheet: (() => void) | undefined, leave: () => void): void {
  closeSheet?.();
  if (closeSheet) setTimeout(leave, SHEET_CLOSE_MS);
  else leave();
}
