/*
 * Tests the pure rules that choose, group and measure achievements: which few a profile shows,
 * which sections a list gives, and how far one item has come. `listWith` builds the full list in
 * its real order from a few states, so the cases also rest on the order and thresholds of
 * `ACHIEVEMENTS`.
 */
import { ACHIEVEMENTS, type AchievementId } from '@wendle/common';
import type { AchievementItem } from '@wendle/common/contract';
import { expect, test } from 'vitest';
import { achievementProgress, achievementSections, profileAchievements } from './achievement-views';

/** All achievements: those named with their day, or with how far they have come. */
function listWith(states: Partial<Record<AchievementId, string | number>>): AchievementItem[] {
  return ACHIEVEMENTS.map(({ id, family, threshold }) => {
    // A text means unlocked, a number is the value of a locked item, and ids that aren't named are
    // locked at 0. An empty text still counts as unlocked, with `unlockedOn` null.
    const state = states[id] ?? 0;
    const unlocked = typeof state === 'string';
    const value = unlocked ? threshold : state;
    return { id, family, threshold, level: null, value, unlocked, unlockedOn: (unlocked && state) || null };
  });
}

// In the first case `articles_50` drops out because `articles_10` is nearer and has taken the one
// place for its family. In the second, unlocked items don't use up their family, so `articles_10`
// may still follow.
test.each<[string, Parameters<typeof listWith>[0], AchievementId[]]>([
  [
    'the nearest of three kinds while there is none',
    { articles_10: 9, articles_50: 9, streak_7: 5, words_saved_50: 1 },
    ['articles_10', 'streak_7', 'words_saved_50'],
  ],
  [
    'the latest, and the nearest beside them, also of their kind',
    { first_article: '2026-03-01', first_review: '', articles_10: 5 },
    ['first_article', 'first_review', 'articles_10'],
  ],
  [
    'the harder of one day first, and no locked one beside three',
    {
      first_article: '2026-03-01',
      streak_7: '2026-03-02',
      jlpt_n4: '2026-03-03',
      jlpt_n3: '2026-03-03',
      articles_10: 9,
    },
    ['jlpt_n3', 'jlpt_n4', 'streak_7'],
  ],
])('the profile shows %s', (_case, states, ids) => {
  expect(profileAchievements(listWith(states)).map(({ id }) => id)).toEqual(ids);
});

test('every achievement has its section, and no section is empty', () => {
  const all = listWith({});
  const sections = achievementSections(all);
  expect(sections.map(({ key }) => key)).toEqual(['reading', 'streak', 'words', 'levels']);
  expect(sections.flatMap(({ items }) => items)).toHaveLength(all.length);
  const withoutStreaks = achievementSections(all.filter(({ family }) => family !== 'streak'));
  expect(withoutStreaks.map(({ key }) => key)).toEqual(['reading', 'words', 'levels']);
});

// Each case changes one item that starts locked at 0. 12 of 10 is capped at 1, a threshold of 0
// gives 0 instead of a division by zero, and an unlocked item is whole although its value is 0.
test('progress never passes the whole', () => {
  const [item] = listWith({});
  if (!item) throw new Error('There are no achievements');
  const progressOf = (change: Partial<AchievementItem>) => achievementProgress({ ...item, ...change });
  expect(progressOf({ value: 5, threshold: 10 })).toBe(0.5);
  expect(progressOf({ value: 12, threshold: 10 })).toBe(1);
  expect(progressOf({ threshold: 0 })).toBe(0);
  expect(progressOf({ unlocked: true })).toBe(1);
});
