import { useRef } from 'react';
import type { ScrollView, View } from 'react-native';

/** Kept around what must not leave the page. */
const GAP = 8;
/** Of the feedback, down to the end of its title. */
const TITLE_HEIGHT = 52;

/**
 * Scrolls to what is told of an answer, but not past the example that a missed word asks to read, nor past the right
 * answers in a row where the outcome can be seen with them.
 */
export function useOutcomeScroll(outcome: 'right' | 'missed' | null) {
  const page = useRef<ScrollView>(null);
  /** Around all that scrolls. */
  const content = useRef<View>(null);
  const combo = useRef<View>(null);
  const examples = useRef<View>(null);
  const feedback = useRef<View>(null);

  const shown = useRef(false);

  /** For each new layout of the feedback. */
  const showOutcome = () => {
    if (!outcome || shown.current) return;
    shown.current = true;
    const missed = outcome === 'missed';
    page.current?.getNativeScrollRef()?.measure(async (_x, _y, _width, pageHeight) => {
      const told = await placeIn(content.current, feedback.current);
      const kept = await placeIn(content.current, (missed ? examples : combo).current);
      if (!told) return;
      const whole = told.top + told.height + GAP - pageHeight;
      const title = told.top + TITLE_HEIGHT - pageHeight;
      const furthest = kept ? kept.top - GAP : whole;
      const y = missed || title <= furthest ? Math.min(whole, furthest) : whole;
      page.current?.scrollTo({ y: Math.max(0, y) });
    });
  };

  return { page, content, combo, examples, feedback, showOutcome };
}

const placeIn = (content: View | null, view: View | null) =>
  new Promise<{ top: number; height: number } | null>((resolve) => {
    if (!content || !view) return resolve(null);
    view.measureLayout(content, (_left, top, _width, height) => resolve({ top, height }));
  });
