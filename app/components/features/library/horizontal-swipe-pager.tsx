import { memo, type ReactElement, useCallback, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { usePressGuard } from '@/components/shared/press/use-press-guard';
import { CLIPPED } from '@/platform/clipped';
import type { SwipeDirection } from '@/platform/horizontal-swipe';
import { outOfReach } from '@/platform/out-of-reach';
import { SwipeStrip } from '@/platform/swipe-strip';

interface HorizontalSwipePagerProps {
  children: ReactElement[];
  /** The selected page. A swipe reports another one, and the pager follows what comes back here. */
  index: number;
  onIndexChange: (index: number) => void;
  onBoundarySwipe?: (direction: SwipeDirection) => void;
  pageGap?: number;
  /** Until the pager has measured itself. */
  pageWidth: number;
  /** As high as the parent allows; otherwise as high as the selected page. */
  fillHeight?: boolean;
  minHeight?: number;
}

/** Pages side by side that a finger pulls sideways. All of them stay mounted. */
export function HorizontalSwipePager({
  children,
  index,
  onIndexChange,
  onBoundarySwipe,
  pageGap = 0,
  pageWidth,
  fillHeight = false,
  minHeight = 0,
}: HorizontalSwipePagerProps) {
  const [measuredWidth, setMeasuredWidth] = useState<number>();
  const [pageHeights, setPageHeights] = useState<Readonly<Record<number, number | undefined>>>({});
  const effectivePageWidth = measuredWidth ?? pageWidth;
  const pageCount = children.length;
  const guard = usePressGuard();

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const width = Math.ceil(nativeEvent.layout.width);
    if (width > 0) setMeasuredWidth(width);
  };
  const reportHeight = useCallback((page: number, height: number) => {
    setPageHeights((current) => (current[page] === height ? current : { ...current, [page]: height }));
  }, []);
  const height = Math.max(pageHeights[index] ?? 0, minHeight);

  return (
    <SwipeStrip
      index={index}
      pageCount={pageCount}
      pageWidth={effectivePageWidth}
      pageGap={pageGap}
      onIndexChange={onIndexChange}
      onBoundarySwipe={onBoundarySwipe}
      onDragStart={guard.activate}
      onDragEnd={guard.release}
      onLayout={measure}
      style={[CLIPPED, fillHeight ? { flex: 1 } : height > 0 && { height }]}
      stripStyle={[
        { alignItems: 'flex-start', width: effectivePageWidth * pageCount + pageGap * (pageCount - 1) },
        fillHeight && { flex: 1 },
      ]}
    >
      {children.map((child, page) => (
        <PagerPage
          key={page}
          index={page}
          width={effectivePageWidth}
          gap={page < pageCount - 1 ? pageGap : 0}
          selected={page === index}
          fillHeight={fillHeight}
          onHeight={reportHeight}
        >
          {child}
        </PagerPage>
      ))}
    </SwipeStrip>
  );
}

interface PagerPageProps {
  index: number;
  width: number;
  gap: number;
  selected: boolean;
  fillHeight: boolean;
  onHeight: (index: number, height: number) => void;
  children: ReactElement;
}

const PagerPage = memo(function PagerPage({
  index,
  width,
  gap,
  selected,
  fillHeight,
  onHeight,
  children,
}: PagerPageProps) {
  return (
    <View
      {...outOfReach(!selected)}
      style={[{ width, marginRight: gap }, fillHeight && { height: '100%' }]}
      onLayout={
        fillHeight ? undefined : ({ nativeEvent }) => onHeight(index, Math.ceil(nativeEvent.layout.height))
      }
    >
      {children}
    </View>
  );
});
