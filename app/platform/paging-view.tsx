import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import PagerView from 'react-native-pager-view';

export interface PagingViewHandle {
  turnTo: (page: number) => void;
}

export interface PagingViewProps {
  ref?: Ref<PagingViewHandle>;
  initialPage: number;
  /** Commands turn the page all the same. */
  swipeEnabled: boolean;
  /** Told at the start of every turn, by finger or by command, and once after creation. */
  onPageSelected: (page: number) => void;
  onDragStart?: () => void;
  onDragEnd?: () => void;
  /** One plain view a page, each with a key. */
  children: ReactElement[];
}

/** Pages side by side, of which one fills the view. All stay mounted. */
export function PagingView({
  ref,
  initialPage,
  swipeEnabled,
  onPageSelected,
  onDragStart,
  onDragEnd,
  children,
}: PagingViewProps) {
  const pager = useRef<PagerView>(null);
  useImperativeHandle(ref, () => ({ turnTo: (page) => pager.current?.setPage(page) }), []);
  return (
    <PagerView
      ref={pager}
      style={{ flex: 1 }}
      initialPage={initialPage}
      scrollEnabled={swipeEnabled}
      onPageSelected={({ nativeEvent }) => onPageSelected(nativeEvent.position)}
      onPageScrollStateChanged={({ nativeEvent }) =>
        nativeEvent.pageScrollState === 'dragging' ? onDragStart?.() : onDragEnd?.()
      }
    >
      {children}
    </PagerView>
  );
}
