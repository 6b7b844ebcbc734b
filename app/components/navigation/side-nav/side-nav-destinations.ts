import type { MainDestination } from '@/lib/places/main-tab-model';
import type { NavIcon } from './nav-glyph';

export const SIDE_NAV_DESTINATIONS: readonly { destination: MainDestination; icon: NavIcon }[] = [
  { destination: 'next', icon: { app: 'sunny' } },
  { destination: 'path', icon: { tab: 'article' } },
  { destination: 'blog', icon: { app: 'pen-2' } },
  { destination: 'vocabulary', icon: { tab: 'vocabulary' } },
  { destination: 'me', icon: { tab: 'profile' } },
];
