import type { AppPlatform } from '@/platform/application';
import type { StoreReviewState } from '@/state/store-review';
import { deviceLocalDate } from '../local-date';

/** Why the app asks for a review in the store, or doesn't. */
export type StoreReviewDecision =
  | 'platform'
  | 'blocked'
  | 'version-unknown'
  | 'already-asked-this-version'
  | 'too-soon-since-install'
  | 'too-soon-since-last-ask'
  | 'rate-card-today'
  | 'ask'
  | 'not-engaged';

export type RateCardDecision =
  | 'platform'
  | 'version-unknown'
  | 'not-engaged'
  | 'shown-this-version'
  | 'prompt-today'
  | 'reminder-showing'
  | 'show';

interface StoreReviewInput {
  platform: AppPlatform;
  /** Something on screen must not be covered. */
  blocked: boolean;
  version: string | null;
  installedAt?: number | null;
  state: StoreReviewState;
  now: number;
  streakDays?: number | null;
}

interface RateCardInput {
  platform: AppPlatform;
  version: string | null;
  state: StoreReviewState;
  now: number;
  reminderShowing: boolean;
}

const DAY_MS = 24 * 60 * 60_000;

export const STORE_REVIEW_MIN_COMPLETED = 2;
export const STORE_REVIEW_MIN_REVIEW_ROUNDS = 3;
export const STORE_REVIEW_MIN_STREAK = 7;
export const STORE_REVIEW_MIN_INSTALL_MS = DAY_MS;
export const STORE_REVIEW_MIN_INTERVAL_MS = 120 * DAY_MS;
export const STORE_REVIEW_CARD_MIN_COMPLETED = 5;
export const STORE_REVIEW_LINK_MIN_ARTICLES = 5;

/** Whether the system may ask for a review: once a version, seldom, and only who has got something out of it. */
export function decideStoreReview(input: StoreReviewInput): StoreReviewDecision {
  const { platform, blocked, version, installedAt, state, now, streakDays } = input;
  const { completed, reviewRounds, lastRequestedAt, lastRequestedVersion, cardShownAt } = state;
  if (platform !== 'ios') return 'platform';
  if (blocked) return 'blocked';
  if (!version) return 'version-unknown';
  if (lastRequestedVersion === version) return 'already-asked-this-version';
  const startedAt = Math.min(installedAt ?? now, state.firstSeenAt ?? now);
  if (now - startedAt < STORE_REVIEW_MIN_INSTALL_MS) return 'too-soon-since-install';
  if (lastRequestedAt !== null && now - lastRequestedAt < STORE_REVIEW_MIN_INTERVAL_MS)
    return 'too-soon-since-last-ask';
  if (isSameDay(cardShownAt, now)) return 'rate-card-today';
  const engaged =
    completed >= STORE_REVIEW_MIN_COMPLETED ||
    reviewRounds >= STORE_REVIEW_MIN_REVIEW_ROUNDS ||
    (streakDays ?? 0) >= STORE_REVIEW_MIN_STREAK;
  return engaged ? 'ask' : 'not-engaged';
}

/** Whether the app's own card may ask, at the end of an article. Never on one day with the system. */
export function decideRateCard(input: RateCardInput): RateCardDecision {
  const { platform, version, state, now, reminderShowing } = input;
  if (platform !== 'ios') return 'platform';
  if (!version) return 'version-unknown';
  if (state.completed < STORE_REVIEW_CARD_MIN_COMPLETED) return 'not-engaged';
  if (state.cardShownVersion === version) return 'shown-this-version';
  if (isSameDay(state.lastRequestedAt, now)) return 'prompt-today';
  return reminderShowing ? 'reminder-showing' : 'show';
}

export const showsStoreReviewLink = ({
  platform,
  read,
  articlesRead,
}: {
  platform: AppPlatform;
  read: boolean;
  articlesRead: number;
}): boolean => platform === 'ios' && read && articlesRead >= STORE_REVIEW_LINK_MIN_ARTICLES;

/** The device's calendar day of a time in ms. */
export const localDayOf = (time: number): string => deviceLocalDate(new Date(time));

const isSameDay = (time: number | null, now: number): boolean =>
  time !== null && localDayOf(time) === localDayOf(now);
