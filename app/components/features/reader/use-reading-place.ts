import { type RefObject, useLayoutEffect, useMemo, useRef, useState } from 'react';
import type { FlatList, ViewabilityConfig, ViewToken } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { monotonicNow } from '@/platform/clock';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { type ReaderArea, TOP_BAR_HEIGHT } from './reader-area';
import type { ReaderSegmentItem } from './segment/reader-segments-cache';
import type { ReaderPreferences } from './settings/reader-preferences';

interface ReadingPlaceOptions {
  slug: string;
  area: ReaderArea;
  preferences: ReaderPreferences;
  listRef: RefObject<FlatList<ReaderSegmentItem> | null>;
  scrollY: SharedValue<number>;
}

interface ShownLayout {
  readonly slug: string;
  readonly layout: string;
  /** The paragraph at which it begins; null for the article's top. */
  readonly startsAt: number | null;
}

/** Rows find their heights one after the other, and each moves those below it. */
const SETTLING_MS = 2_500;
/** A slow phone needs so long until the first of them is drawn. */
const DRAWING_MS = 15_000;
const RETRY_MS = 50;
const GAP_ABOVE = 12;
/** Scrolled by less than this, the head of the article still shows. */
const HEAD_HEIGHT = 200;
/** What shows for shorter is not read, or passes by on the way to a new layout. */
const viewabilityConfig: ViewabilityConfig = { viewAreaCoveragePercentThreshold: 25, minimumViewTime: 300 };

/**
 * A phone that is turned, a window of another width and other letters lay the text out anew, the first one in a new
 * list. It then begins at the paragraph that was in view.
 */
export function useReadingPlace({ slug, area, preferences, listRef, scrollY }: ReadingPlaceOptions) {
  const { top } = useSafeAreaInsets();
  const spaceAbove = GAP_ABOVE + (area.wide ? 0 : top + TOP_BAR_HEIGHT);
  const inView = useRef(0);
  const layout = [area.wide, area.twoColumns, area.column, ...whatSetsHeights(preferences)].join();
  const [shown, setShown] = useState<ShownLayout>({ slug, layout, startsAt: null });
  if (shown.slug !== slug) setShown({ slug, layout, startsAt: null });
  else if (shown.layout !== layout) setShown({ slug, layout, startsAt: inView.current });

  const way = useRef<{ index: number; viewOffset: number; endsAt: number } | null>(null);
  useLayoutEffect(() => {
    const index = shown.startsAt;
    if (index === null) inView.current = 0;
    const beginsAtTop = index === null || (index === 0 && scrollY.get() < HEAD_HEIGHT);
    way.current = beginsAtTop ? null : { index, viewOffset: spaceAbove, endsAt: monotonicNow() + DRAWING_MS };
  }, [shown, spaceAbove, scrollY]);

  const operations = useMemo(() => {
    const isOnWay = () => way.current !== null && monotonicNow() < way.current.endsAt;
    const goOn = () => {
      if (!isOnWay() || !way.current) return;
      const { index, viewOffset } = way.current;
      listRef.current?.scrollToIndex({ index, animated: false, viewPosition: 0, viewOffset });
    };
    return {
      /** For the list: its content has found another height. */
      onContentSizeChange() {
        if (!way.current) return;
        way.current.endsAt = Math.min(way.current.endsAt, monotonicNow() + SETTLING_MS);
        // The rows tell their own heights right after it.
        setTimeout(goOn);
      },
      /** Whether a row without a place was looked for on this way, which then goes on in a moment. */
      retry(): boolean {
        if (isOnWay()) setTimeout(goOn, RETRY_MS);
        return isOnWay();
      },
      /** Whoever scrolls by hand, or follows the narration, has another place in mind. */
      leave() {
        way.current = null;
      },
      viewability: {
        viewabilityConfig,
        onViewableItemsChanged({ viewableItems }: { viewableItems: ViewToken[] }) {
          const indexes = viewableItems.flatMap(({ index }) => index ?? []);
          if (indexes.length > 0 && !isOnWay()) inView.current = Math.min(...indexes);
        },
      },
    };
  }, [listRef]);
  return { startsAt: shown.startsAt ?? 0, ...operations };
}

const whatSetsHeights = (preferences: ReaderPreferences) => [
  preferences.fontSize,
  preferences.fontFamily,
  preferences.lineSpacing,
  preferences.furigana,
  preferences.showRomaji,
  preferences.showTranslation,
  preferences.dialogueBubbles,
];
