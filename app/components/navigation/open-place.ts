import { buildDeepLink } from '@/lib/places/deep-links';
import type { MainTabState } from '@/lib/places/main-tab-model';
import { keepOpenPage } from '@/platform/launch-address';

let startAddress: string | null = null;
let openPlace: string | null = null;
let openTab: MainTabState | null = null;
let left = false;

export function noteOpenPlace(path: string): void {
  openPlace = path;
  left = false;
}

export function noteOpenTab(tab: MainTabState): void {
  openTab = tab;
  left = false;
  keepOpenPage(buildDeepLink({ target: { kind: 'tab', ...tab } }));
}

/** Whoever goes back until the app is left has left its screens, too. */
export function noteLeft(): void {
  left = true;
}

export const getOpenTab = (): MainTabState | null => openTab;

export const getOpenPlace = (): string | null => openPlace;

/**
 * Where a start leads. Android builds the app's view anew when the text or display size changes, and asks
 * for the same address once more: then the screen that was open comes back.
 */
export function placeToReopen(address: string): string | null {
  const isRebuilt = address === startAddress && !left;
  startAddress = address;
  return isRebuilt ? openPlace : null;
}
