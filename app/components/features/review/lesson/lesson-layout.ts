import { columnGutter } from '@/components/shared/layout/content-column';
import { useStackScreenLayout } from '@/components/shared/layout/stack-screen-layout';
import { WINDOW_BREAKPOINTS } from '@/components/shared/layout/window-class';

/** The column in which every view of a round stands, in points. */
export const LESSON_WIDTH = WINDOW_BREAKPOINTS.medium;

export interface LessonLayout {
  /** On each side of the content and of its footer. */
  gutter: number;
  /** Laid out for a wide window. */
  wide: boolean;
}

export function useLessonLayout(): LessonLayout {
  const { containerWidth } = useStackScreenLayout();
  return {
    gutter: columnGutter(containerWidth, LESSON_WIDTH),
    wide: containerWidth >= WINDOW_BREAKPOINTS.medium,
  };
}
