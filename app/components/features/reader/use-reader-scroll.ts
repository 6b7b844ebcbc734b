import { type RefObject, useCallback, useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import type { FlatList, LayoutChangeEvent } from 'react-native';
import {
  type ScrollHandlerProcessed,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useSafeAreaInsets, useWindowSize } from '@/platform/safe-area';
import { scrollDragProps } from '@/platform/scroll-drags';
import {
  COVER_OVERLAP,
  coverHeight,
  dockSpace,
  GAP_ABOVE_DOCK,
  type ReaderArea,
  TOP_BAR_HEIGHT,
} from './reader-area';
import type { ReaderSegmentItem } from './segment/reader-segments-cache';
import type { ReaderPreferences } from './settings/reader-preferences';
import { useReadingPlace } from './use-reading-place';

/** Above the title, inside the sheet of text. */
export const SHEET_PADDING_TOP = 24;

const TITLE_DOCK_MS = 220;
/** Whoever scrolls by hand is left alone for this long. */
const FOLLOW_PAUSE_MS = 4_000;
/** Where the top of the followed paragraph comes to stand, as a share of the list's height. */
const FOLLOW_VIEW_POSITION = 0.3;
const SCROLL_RETRY_MS = 160;

interface ReaderScrollOptions {
  slug: string;
  segments: readonly ReaderSegmentItem[];
  /** The paragraph being read out. */
  followSegmentId: string | null;
  followEnabled: boolean;
  /** Also between two paragraphs. */
  isNarrating: boolean;
  /** Set when the end of the article comes into view during the narration. Whoever asks to hear something clears it. */
  staysAtEnd: RefObject<boolean>;
  /** The paragraph whose buttons are open. */
  actionsSegmentId: string | null;
  area: ReaderArea;
  /** As the text is drawn with them. */
  preferences: ReaderPreferences;
}

export interface ReaderScroll {
  readonly listRef: RefObject<FlatList<ReaderSegmentItem> | null>;
  readonly scrollY: SharedValue<number>;
  readonly scrollHandler: ScrollHandlerProcessed;
  readonly dragProps: ReturnType<typeof scrollDragProps>;
  /** The offset at which the sheet of text meets the top bar. */
  readonly solidAt: number;
  /** From 0, the title in the text, to 1, the title in the bar. */
  readonly titleDocked: SharedValue<number>;
  readonly place: ReturnType<typeof useReadingPlace>;
  readonly onLayout: (event: LayoutChangeEvent) => void;
  readonly onContentSizeChange: (width: number, height: number) => void;
  readonly onEndLayout: (event: LayoutChangeEvent) => void;
  readonly onScrollToIndexFailed: (failure: { index: number; averageItemLength: number }) => void;
  /** Told where a paragraph's buttons end in the window, and where they did before a change of the text moved them. */
  readonly showActions: (end: number, endBefore?: number) => void;
}

export function useReaderScroll({
  slug,
  segments,
  followSegmentId,
  followEnabled,
  isNarrating,
  staysAtEnd,
  actionsSegmentId,
  area,
  preferences,
}: ReaderScrollOptions): ReaderScroll {
  const { top, bottom } = useSafeAreaInsets();
  const window = useWindowSize();
  const solidAt = coverHeight(area, top) - COVER_OVERLAP - top - TOP_BAR_HEIGHT;
  const titleAt = solidAt + SHEET_PADDING_TOP;

  const listRef = useRef<FlatList<ReaderSegmentItem>>(null);
  const scrollY = useSharedValue(0);
  const titleDocked = useSharedValue(0);
  const scrollHandler = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollY.set(contentOffset.y);
  });

  useAnimatedReaction(
    () => scrollY.get() >= titleAt,
    (docked, earlier) => {
      if (earlier !== null && docked !== earlier)
        titleDocked.set(withTiming(docked ? 1 : 0, { duration: TITLE_DOCK_MS }));
    },
    [titleAt],
  );

  // It stands before the next effect, which forgets how far the text was scrolled.
  const place = useReadingPlace({ slug, area, preferences, listRef, scrollY });
  const { leave, retry: retryPlace, onContentSizeChange: onPlaceSizeChange } = place;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another version and another list begin at their top
  useLayoutEffect(() => {
    scrollY.set(0);
    titleDocked.set(0);
  }, [slug, area.wide, scrollY, titleDocked]);

  /** Of the list, of all that scrolls in it, and of what follows the text. */
  const heights = useRef({ list: 0, content: 0, end: 0 });
  /** The offset from which on the end of the article is in view. */
  const endShownFrom = useSharedValue(Number.POSITIVE_INFINITY);
  const setHeights = useCallback(
    (changed: Partial<typeof heights.current>) => {
      Object.assign(heights.current, changed);
      const { list, content, end } = heights.current;
      endShownFrom.set(content - end - list + dockSpace(bottom));
    },
    [endShownFrom, bottom],
  );
  const noteEnd = useStableCallback(() => {
    staysAtEnd.current = isNarrating;
  });
  useAnimatedReaction(
    () => scrollY.get(),
    (offset, earlier) => {
      const from = endShownFrom.get();
      if (offset > from && (earlier ?? 0) <= from) scheduleOnRN(noteEnd);
    },
    [],
  );

  const lastDragAt = useRef(0);
  const followed = useRef({ index: 0, at: 0 });
  const follow = useCallback((index: number) => {
    followed.current = { index, at: Date.now() };
    const viewOffset = FOLLOW_VIEW_POSITION * heights.current.list;
    listRef.current?.scrollToIndex({ index, animated: true, viewPosition: 0, viewOffset });
  }, []);
  useEffect(() => {
    if (!followSegmentId || !followEnabled || Date.now() - lastDragAt.current < FOLLOW_PAUSE_MS) return;
    const index = segments.findIndex(({ id }) => id === followSegmentId);
    // Read again from the top, to somebody whom the text itself has led to its end.
    const beginsAnew = index < followed.current.index && lastDragAt.current < followed.current.at;
    const isLeftAtEnd = staysAtEnd.current && !beginsAnew && scrollY.get() > endShownFrom.get();
    if (index < 0 || isLeftAtEnd) return;
    leave();
    follow(index);
  }, [followSegmentId, followEnabled, segments, follow, leave, staysAtEnd, scrollY, endShownFrom]);

  const hasJustOpened = useRef(false);
  useLayoutEffect(() => {
    hasJustOpened.current = actionsSegmentId !== null;
  }, [actionsSegmentId]);
  const showActions = useStableCallback((end: number, endBefore?: number) => {
    const lowestEnd = window.height - dockSpace(bottom);
    const wereInView = endBefore !== undefined && endBefore > 0 && endBefore < lowestEnd + GAP_ABOVE_DOCK;
    const isWanted = hasJustOpened.current || wereInView;
    hasJustOpened.current = false;
    if (!isWanted || end <= lowestEnd) return;
    leave();
    listRef.current?.scrollToOffset({ offset: scrollY.get() + end - lowestEnd, animated: true });
  });

  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(retry.current), []);

  const handlers = useMemo(() => {
    const markManualScroll = () => {
      lastDragAt.current = Date.now();
      leave();
    };
    return {
      dragProps: scrollDragProps(markManualScroll),
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        setHeights({ list: nativeEvent.layout.height });
      },
      onContentSizeChange(_width: number, height: number) {
        setHeights({ content: height });
        onPlaceSizeChange();
      },
      onEndLayout({ nativeEvent }: LayoutChangeEvent) {
        setHeights({ end: nativeEvent.layout.height });
      },
      /** Rows far below have no place yet: go near it first. */
      onScrollToIndexFailed({ index, averageItemLength }: { index: number; averageItemLength: number }) {
        if (retryPlace()) return;
        listRef.current?.scrollToOffset({ offset: averageItemLength * index, animated: true });
        clearTimeout(retry.current);
        retry.current = setTimeout(follow, SCROLL_RETRY_MS, index);
      },
    };
  }, [leave, retryPlace, onPlaceSizeChange, follow, setHeights]);

  return { listRef, scrollY, scrollHandler, solidAt, titleDocked, place, showActions, ...handlers };
}
