/*
 * Lists the sections of the wide profile, grouped and in display order, as the one source for the
 * navigation and for the type of a section.
 */
import type { AppIconName } from '@/components/shared/icon/app-icon';

interface Group {
  key: 'dashboard' | 'account';
  sections: { key: string; icon: AppIconName }[];
}

/** What the wide profile shows in place, under its headings. */
export const PROFILE_SECTION_GROUPS = [
  {
    key: 'dashboard',
    sections: [
      { key: 'board', icon: 'apps' },
      { key: 'wordBook', icon: 'word-book' },
      { key: 'favorites', icon: 'bookmark-outline' },
      { key: 'history', icon: 'time-outline' },
    ],
  },
  {
    key: 'account',
    sections: [
      { key: 'profile', icon: 'person-outline' },
      { key: 'settings', icon: 'settings-outline' },
    ],
  },
] as const satisfies Group[];

/**
 * The union of all the section keys, such as 'board' or 'settings'. It follows the list by itself,
 * because as const keeps the keys as literals.
 */
export type ProfileSection = (typeof PROFILE_SECTION_GROUPS)[number]['sections'][number]['key'];
