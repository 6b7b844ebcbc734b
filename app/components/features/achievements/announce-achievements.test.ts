/*
 * Tests that a new achievement is told once to each user, also when the store is slow, fails or
 * holds something odd. The helpers work on ids: `take` claims for a user whose list has the given
 * ids unlocked, and `recordOf` reads back what the device has noted. Storage, toast and mocks are
 * reset before each test, but the claims that the module keeps in memory are not, so each test has
 * users of its own.
 */
import { ACHIEVEMENTS, type AchievementId } from '@wendle/common';
import type { AchievementItem } from '@wendle/common/contract';
import { beforeEach, expect, test, vi } from 'vitest';
import { appToast } from '@/components/shared/toast/app-toast';
import { toastPresenter } from '@/components/shared/toast/toast-presenter';
import { achievementSeenStore } from '@/lib/achievement-seen-store';
import { secureStore } from '@/platform/secure-store';
import { announceAchievements, takeNewAchievements } from './announce-achievements';

const unlocked = (...ids: AchievementId[]): AchievementItem[] =>
  ACHIEVEMENTS.map(({ id, family, threshold }) => {
    const isUnlocked = ids.includes(id);
    return {
      id,
      family,
      threshold,
      level: null,
      value: 0,
      unlocked: isUnlocked,
      unlockedOn: isUnlocked ? '2026-03-01' : null,
    };
  });

const idsOf = (items: readonly AchievementItem[]) => items.map(({ id }) => id);
const take = async (userId: string, ...ids: AchievementId[]) =>
  idsOf(await takeNewAchievements(userId, unlocked(...ids)));
/**
 * 'none' stands for no record at all, which an empty record must not be mistaken for.
 */
const recordOf = async (userId: string) => [...((await achievementSeenStore.get(userId)) ?? ['none'])];

beforeEach(() => {
  localStorage.clear();
  appToast.dismiss();
  vi.restoreAllMocks();
});

test("a device that doesn't know the user yet takes note in silence, and tells what comes after", async () => {
  expect(await take('a/b 𠮷', 'streak_7', 'first_article')).toEqual([]);
  expect(await recordOf('a/b 𠮷')).toEqual(['first_article', 'streak_7']);
  // Slash, space and 𠮷 each become one `_` in the key, although 𠮷 takes two UTF-16 units.
  expect(localStorage.getItem('wendle-secure:wendle.mobile.achievements-seen.v1.a_b__')).toBe(
    '["first_article","streak_7"]',
  );
  expect(await take('a/b 𠮷', 'first_article', 'first_review')).toEqual(['first_review']);
  // `streak_7` isn't unlocked in the second list, yet it stays: the record only grows.
  expect(await recordOf('a/b 𠮷')).toEqual(['first_article', 'first_review', 'streak_7']);
});

test('claims that overlap over a slow store tell each achievement once, and to each user', async () => {
  // An empty record makes both users known to the device. Without it their first claims would pass
  // in silence.
  for (const user of ['one', 'other']) await achievementSeenStore.set(user, []);
  let release = () => {};
  const slow = new Promise<void>((resolve) => {
    release = resolve;
  });
  const read = secureStore.getItem;
  // Each read has its text before it waits for `release`, so claims that overlap can rest on the
  // same old record.
  vi.spyOn(secureStore, 'getItem').mockImplementation(async (key) => {
    const text = await read(key);
    await slow;
    return text;
  });
  // With writes failing too, only the claims in memory can keep an achievement from being told
  // twice.
  vi.spyOn(secureStore, 'setItem').mockRejectedValue(new Error('The store is full'));
  const claims = [
    take('one', 'first_article'),
    take('one', 'first_article', 'first_review'),
    take('other', 'first_article'),
  ];
  release();
  expect(await Promise.all(claims)).toEqual([['first_article'], ['first_review'], ['first_article']]);
  expect(await take('one', 'first_article')).toEqual([]);
});

test("a record that is no list has told nothing, one that can't be read everything", async () => {
  await achievementSeenStore.set('odd', []);
  const [key = ''] = Object.keys(localStorage);
  localStorage.setItem(key, '{"streak_7":true}');
  expect(await take('odd', 'streak_7')).toEqual(['streak_7']);
  // JSON that is no list counted as an empty record above. Broken JSON counts as no record, and
  // `first_article` is what proves it: `streak_7` is already claimed, but this one would otherwise
  // be handed out.
  localStorage.setItem(key, '["streak_7"');
  expect(await take('odd', 'streak_7', 'first_article')).toEqual([]);
  expect(await recordOf('odd')).toEqual(['first_article', 'streak_7']);
});

test('one toast tells the name of one, and the number of several', () => {
  const tell = (...ids: AchievementId[]) => {
    announceAchievements(unlocked(...ids).filter((item) => item.unlocked));
    return toastPresenter.getShown()?.title;
  };
  // The empty call has to come first: it leaves a toast that is shown as it is, so later it would
  // find the title of another call.
  expect(tell()).toBeUndefined();
  expect(tell('streak_7')).toBe('Achievement unlocked: One week');
  expect(tell('streak_7', 'first_article')).toBe('2 new achievements unlocked');
});
