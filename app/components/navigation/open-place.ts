import { buildDeepLink } from '@/lib/places/deep-links';
import type { MainTabState } from '@/lib/places/main-tab-model';
import { keepOpenPage } from '@/platform/launch-address';

let startAddress: string | null = null;
let openPlace: string | null = null;
let openTab: MainTabState | null = null;

export function noteOpenPlace(path: string): void {
  openPlace = path;
}

export function noteOpenTab(tab: MainTabState): void {
  openTab = tab;
  keepOpenPage(buildDeepLink({ target: { kind: 'tab', ...tab } }));
}

export const getOpenTab = (): MainTabState | null => openTab;

export const getOpenPlace = (): string | null => openPlace;

/**
 * Where a start leads. Android builds the app's view anew when the text or display size changes, and asks
 * for the same address once more: then the screen that was open comes back.
 */
export function placeToReopen(address: string): string | null {
  const startsAnew = address === startAddress;
  startAddress = address;
  return startsAnew ? openPlace : null;
}
