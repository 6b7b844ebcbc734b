import { useEffect, useRef, useState } from 'react';
import {
  askStoreReviewWhenCalm,
  hasDeferredStoreReview,
  storeReviewReaderClosed,
  storeReviewReaderOpened,
} from '@/lib/store-review/store-review-moments';

/** After something was finished here, and once nobody reads any more, a review may be asked for. */
export function useStoreReviewMoment() {
  const reader = useRef<number | undefined>(undefined);
  const finished = useRef<{ streakDays: number | null } | null>(null);
  const [moment] = useState(() => ({
    noteFinished: (streakDays: number | null = null) => {
      finished.current = { streakDays: streakDays ?? finished.current?.streakDays ?? null };
    },
    /** Also with this reader open beneath a celebration that closes. */
    ask: () => {
      if (!finished.current && !hasDeferredStoreReview()) return;
      const streakDays = finished.current?.streakDays;
      finished.current = null;
      askStoreReviewWhenCalm({ streakDays, allowReader: reader.current });
    },
  }));

  useEffect(() => {
    const opened = storeReviewReaderOpened();
    reader.current = opened;
    return () => {
      storeReviewReaderClosed(opened);
      reader.current = undefined;
      moment.ask();
    };
  }, [moment]);
  return moment;
}
