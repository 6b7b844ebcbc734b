import type { ReactElement } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from '@/platform/safe-area';

/** Of the main button on wide windows, in points. */
export const LESSON_BUTTON_WIDTH = 240;

interface WideLessonFooterProps {
  left?: ReactElement | null;
  center?: ReactElement | null;
  /** The main button. */
  primary: ReactElement;
  gutter: number;
}

export function WideLessonFooter({ left, center, primary, gutter }: WideLessonFooterProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      className="border-line border-t pt-3 dark:border-line-dark"
      style={{ paddingHorizontal: gutter, paddingBottom: Math.max(bottom, 16) }}
    >
      <View className="min-h-14 flex-row items-center gap-4">
        {left}
        <View className="min-w-0 flex-1 items-center">{center}</View>
        <View style={{ width: LESSON_BUTTON_WIDTH }}>{primary}</View>
      </View>
    </View>
  );
}
