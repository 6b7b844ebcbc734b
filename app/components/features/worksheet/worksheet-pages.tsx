import type { WorksheetPage } from '@wendle/common/writing-worksheet';
import { useCallback, useDeferredValue, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { IconButton } from '@/components/shared/button/icon-button';
import { useContainerWidth } from '@/components/shared/layout/use-container-width';
import { useT } from '@/i18n';
import { useWindowSize } from '@/platform/safe-area';
import { usePinch } from './use-pinch';
import { WorksheetPagePreview } from './worksheet-page-preview';

const MARGIN = 20;
const GAP = 12;
const MAX_ZOOM = 3;

/** The pages one below the other, as wide as the sheet or wider. `scrolled` tells how far the sheet has. */
export function WorksheetPages({ pages, scrolled }: { pages: readonly WorksheetPage[]; scrolled: number }) {
  const { worksheet: texts } = useT();
  const { width, onLayout } = useContainerWidth();
  const [zoom, setZoom] = useState(1);
  const pinch = usePinch(
    useCallback((scale: number) => setZoom((before) => Math.min(MAX_ZOOM, Math.max(1, before * scale))), []),
  );
  const pageWidth = (width - 2 * MARGIN) * zoom;
  const heights = pages.map((page) => (pageWidth * page.height) / page.width);
  const isNear = usePagesNear(scrolled, heights);
  return (
    <View onLayout={onLayout}>
      <View className="flex-row justify-end gap-2 px-5 py-3">
        <IconButton
          name="minus"
          accessibilityLabel={texts.zoomOut}
          disabled={zoom === 1}
          onPress={() => setZoom(1)}
        />
        <IconButton
          name="plus"
          accessibilityLabel={texts.zoomIn}
          disabled={zoom >= 2}
          onPress={() => setZoom(2)}
        />
      </View>
      <ScrollView horizontal nestedScrollEnabled>
        <GestureDetector gesture={pinch.gesture}>
          <Animated.View
            style={[{ width: pageWidth + 2 * MARGIN, paddingHorizontal: MARGIN, gap: GAP }, pinch.style]}
          >
            {pages.map((page, index) => (
              <WorksheetPagePreview
                key={index}
                page={page}
                width={pageWidth}
                label={texts.page(index + 1, pages.length)}
                drawn={isNear(index)}
              />
            ))}
          </Animated.View>
        </GestureDetector>
      </ScrollView>
    </View>
  );
}

/** A page holds hundreds of strokes, so that only those within a window's height of what is seen are drawn. */
function usePagesNear(scrolled: number, heights: readonly number[]) {
  const { height: window } = useWindowSize();
  const offset = useDeferredValue(scrolled);
  return (index: number) => {
    const top = heights.slice(0, index).reduce((sum, height) => sum + height + GAP, 0);
    return top < offset + 1.5 * window && top + (heights[index] ?? 0) > offset - window;
  };
}
