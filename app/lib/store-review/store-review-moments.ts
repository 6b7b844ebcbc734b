import { APP_PLATFORM, appVersion, installationTime } from '@/platform/application';
import { getStoreReviewState, type StoreReviewState } from '@/state/store-review';
import { isStoreReviewBlocked } from '@/state/store-review-blockers';
import { analytics } from '../analytics/analytics';
import {
  decideRateCard,
  decideStoreReview,
  type RateCardDecision,
  type StoreReviewDecision,
} from './decide-store-review';

type Trigger = 'reader' | 'today' | 'review';

interface Moment {
  streakDays?: number | null;
  trigger?: Trigger;
}

/** What came of the last moment in which a review could have been asked for. */
export interface StoreReviewCheck {
  outcome: StoreReviewDecision;
  trigger: Trigger;
  /** In ms. */
  at: number;
}

/** Lets a celebration leave the screen first. */
export const STORE_REVIEW_DELAY_MS = 700;

const openReaders = new Set<number>();
let nextReader = 1;
let deferred: Required<Moment> | null = null;
let lastCheck: StoreReviewCheck | null = null;

/** Considers asking for a review. This build has no store to ask for one in: it only takes note. */
export async function maybeRequestStoreReview({
  streakDays = null,
  trigger = 'reader',
}: Moment = {}): Promise<StoreReviewDecision> {
  const now = Date.now();
  const outcome = decideStoreReview({
    platform: APP_PLATFORM,
    blocked: isStoreReviewBlocked(),
    version: appVersion(),
    installedAt: (await installationTime().catch(() => null))?.getTime(),
    state: getStoreReviewState(),
    now,
    streakDays,
  });
  lastCheck = { outcome, trigger, at: now };
  if (outcome !== 'platform')
    analytics.capture('store_review_check', { decision: outcome.replaceAll('-', '_'), trigger });
  return outcome;
}

/** Whether the app's own card may ask at the end of an article in this build. */
export const rateCardDecision = (
  state: StoreReviewState,
  reminderShowing: boolean,
  now = Date.now(),
): RateCardDecision =>
  decideRateCard({ platform: APP_PLATFORM, version: appVersion(), state, now, reminderShowing });

export const getLastStoreReviewCheck = (): StoreReviewCheck | null => lastCheck;

/** Gives the reader's number, for `storeReviewReaderClosed`. Nobody is asked while reading. */
export function storeReviewReaderOpened(): number {
  const reader = nextReader++;
  openReaders.add(reader);
  return reader;
}

export function storeReviewReaderClosed(reader: number): void {
  openReaders.delete(reader);
}

export const hasDeferredStoreReview = (): boolean => deferred !== null;

/** Asks once no other reader is open than the one named; until then the moment waits for the next call. */
export function askStoreReviewWhenCalm({
  streakDays = null,
  trigger = 'reader',
  allowReader,
}: Moment & { allowReader?: number } = {}): void {
  const moment = merge(deferred, { streakDays, trigger });
  deferred = null;
  setTimeout(() => {
    const calm = [...openReaders].every((reader) => reader === allowReader);
    if (calm) maybeRequestStoreReview(moment);
    else deferred = merge(deferred, moment, moment.trigger);
  }, STORE_REVIEW_DELAY_MS);
}

const merge = (
  earlier: Required<Moment> | null,
  { streakDays, trigger }: Required<Moment>,
  shownTrigger = earlier?.trigger ?? trigger,
): Required<Moment> => ({
  streakDays: longest(earlier?.streakDays ?? null, streakDays),
  trigger: shownTrigger,
});

const longest = (one: number | null, other: number | null): number | null =>
  one === null || other === null ? (one ?? other) : Math.max(one, other);
