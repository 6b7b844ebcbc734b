import { MAIN_DESTINATIONS, type MainDestination } from '@/lib/places/main-tab-model';
import type { NavIcon } from './nav-glyph';

const ICONS: Readonly<Record<MainDestination, NavIcon>> = {
  next: { app: 'sunny' },
  path: { tab: 'article' },
  blog: { app: 'pen-2' },
  vocabulary: { tab: 'vocabulary' },
  me: { tab: 'profile' },
};

export const SIDE_NAV_DESTINATIONS = MAIN_DESTINATIONS.map((destination) => ({
  destination,
  icon: ICONS[destination],
}));
