import { useLayoutEffect, useRef } from 'react';
import { type CellRendererProps, type LayoutChangeEvent, View } from 'react-native';

type Tell = (event: LayoutChangeEvent) => void;

/** A list's rows and what each tells, with the place that it told last. */
interface WatchedList {
  readonly rows: Map<HTMLElement, { readonly tell: Tell; place: string }>;
  readonly observer: ResizeObserver;
}

/**
 * A browser tells a row's new size, but not that those above have moved it, and the list would take it for where it
 * was. Here all rows tell their places again whenever one of them or the whole list changes its size.
 */
export function MeasuredRow(props: CellRendererProps<unknown>) {
  const { onLayout } = props;
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const row: unknown = view.current;
    if (onLayout && row instanceof HTMLElement && row.parentElement)
      return watchRow(row.parentElement, row, onLayout);
  }, [onLayout]);
  return <View {...props} ref={view} onLayout={undefined} />;
}

const watchedLists = new WeakMap<HTMLElement, WatchedList>();

function watchRow(list: HTMLElement, row: HTMLElement, tell: Tell): () => void {
  const { rows, observer } = watchedLists.get(list) ?? watchList(list);
  rows.set(row, { tell, place: '' });
  observer.observe(row);
  return () => {
    rows.delete(row);
    observer.unobserve(row);
  };
}

function watchList(list: HTMLElement): WatchedList {
  const rows: WatchedList['rows'] = new Map();
  const observer = new ResizeObserver(() => {
    for (const [row, told] of rows) {
      const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = row;
      const place = `${y} ${height}`;
      if (place === told.place) continue;
      told.place = place;
      told.tell({ nativeEvent: { layout: { x, y, width, height } } } as LayoutChangeEvent);
    }
  });
  observer.observe(list);
  const watched = { rows, observer };
  watchedLists.set(list, watched);
  return watched;
}
