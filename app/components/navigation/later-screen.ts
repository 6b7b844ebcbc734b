import type { ComponentType } from 'react';
import { bringLaterCode } from '@/platform/later-code';
import { lazyScreen } from './lazy-screen';

type LaterScreens = typeof import('./later-screens');

let screens: LaterScreens | null = null;

/** A screen that the app can start without. Once the code is here, it draws at once like any other. */
export function laterScreen<Props extends object>(choose: (screens: LaterScreens) => ComponentType<Props>) {
  return lazyScreen(
    async () => choose(await loadLaterScreens()),
    () => screens && choose(screens),
  );
}

/** The code of all these screens comes in one piece, since they share most of it. */
export async function loadLaterScreens(): Promise<LaterScreens> {
  await bringLaterCode();
  screens ??= await import('./later-screens');
  return screens;
}
