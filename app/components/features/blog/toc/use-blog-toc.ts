import { type RefObject, useCallback, useRef, useState } from 'react';
import type { ScrollView, Text, View } from 'react-native';
import { monotonicNow } from '@/platform/clock';
import { activeTocIndex, type BlogTocPosition } from './blog-toc-headings';

/** A heading counts as reached while it is still this far below the top edge. */
const TOC_ACTIVE_OFFSET = 120;
/** Left above a heading that was jumped to. */
const TOC_JUMP_MARGIN = 24;
/** Pictures on the way load as they come into sight and move what lies below them. */
const LANDING_MS = 3000;

/** Follows where the reader is among a post's headings. The content starts where the scroll view does. */
export function useBlogToc(scrollView: RefObject<ScrollView | null>, content: RefObject<View | null>) {
  const views = useRef(new Map<number, Text>());
  const positions = useRef<BlogTocPosition[]>([]);
  const offset = useRef(0);
  const landing = useRef({ index: -1, until: 0 });
  const [active, setActive] = useState(-1);

  const headingRef = useCallback((index: number, view: Text | null) => {
    if (view) views.current.set(index, view);
    else views.current.delete(index);
  }, []);
  const update = () => setActive(activeTocIndex(positions.current, offset.current + TOC_ACTIVE_OFFSET));
  const scrollToHeading = (index: number) => {
    const heading = positions.current.find((position) => position.index === index);
    if (heading)
      scrollView.current?.scrollTo({ y: Math.max(0, heading.y - TOC_JUMP_MARGIN), animated: true });
  };

  return {
    active,
    headingRef,
    /** Whenever the content's size has changed. */
    measure() {
      if (!content.current) return;
      const measured: BlogTocPosition[] = [];
      let awaited = views.current.size;
      const finishOne = () => {
        if (--awaited > 0) return;
        positions.current = measured.sort((a, b) => a.y - b.y);
        update();
        if (monotonicNow() < landing.current.until) scrollToHeading(landing.current.index);
      };
      for (const [index, view] of views.current) {
        const found = (_left: number, y: number) => {
          measured.push({ index, y });
          finishOne();
        };
        view.measureLayout(content.current, found, finishOne);
      }
    },
    onScroll(y: number) {
      offset.current = y;
      update();
    },
    jumpTo(index: number) {
      landing.current = { index, until: monotonicNow() + LANDING_MS };
      scrollToHeading(index);
    },
    /** The reader moves the page by hand. */
    onDrag() {
      landing.current.until = 0;
    },
  };
}
