/*
 * Lets the learner reorder, hide and reset the tools of the shelf. The stored layout is the source
 * of truth, and a shared value mirrors its order so that rows can move during a drag without a
 * render. A drop writes the mirrored order back to the layout. Single steps, hiding and the reset
 * change the layout first, and the effect then brings the shared positions in line.
 */
import { useEffect, useMemo } from 'react';
import { type ScrollView, View } from 'react-native';
import { useAnimatedRef, useScrollOffset, useSharedValue } from 'react-native-reanimated';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { Text } from '@/components/shared/text/text';
import { appToast } from '@/components/shared/toast/app-toast';
import { useT } from '@/i18n';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useFontScale } from '@/platform/font-scale';
import { HubAction } from '../../vocabulary/hub-section';
import type { ToolKey } from '../dictionary-tools';
import {
  DEFAULT_TOOL_LAYOUT,
  isDefaultToolLayout,
  moveTool,
  setToolHidden,
  useToolLayout,
} from '../tool-layout';
import { orderFromPositions, type ToolPositions, toolPositions } from './tool-positions';
import { ToolRow, toolRowHeight } from './tool-row';

/** Arranges the shelf of the vocabulary tab. Every change is kept at once. */
export function ToolEditorScreen() {
  const texts = useT().vocabulary.toolEditor;
  const { layout, update } = useToolLayout();
  const { order, hidden } = layout;
  const rowHeight = toolRowHeight(useFontScale());
  const positions = useSharedValue(toolPositions(order));
  const scrollRef = useAnimatedRef<ScrollView>();
  const offset = useScrollOffset(scrollRef);
  // Kept the same between renders, because the rows are memoized and their drag gesture is rebuilt
  // when page changes.
  const page = useMemo(() => ({ ref: scrollRef, offset }), [scrollRef, offset]);
  // The shared value takes its initial order just once, so later changes such as a reset have to
  // be copied in here for the rows to slide.
  useEffect(() => positions.set(toolPositions(order)), [order, positions]);

  const drop = useStableCallback((dropped: ToolPositions) => {
    update((current) => ({ ...current, order: orderFromPositions(dropped) }));
  });
  // Looks the index up inside the update, so two quick steps each start from the order the one
  // before has left.
  const move = useStableCallback((key: ToolKey, step: -1 | 1) => {
    update((current) => {
      const index = current.order.indexOf(key);
      return moveTool(current, index, index + step);
    });
  });
  // Reads the hidden list from the current layout, not from the one last rendered.
  const toggleHidden = useStableCallback((key: ToolKey) => {
    update((current) => setToolHidden(current, key, !current.hidden.includes(key)));
  });
  const reset = () => {
    update(() => DEFAULT_TOOL_LAYOUT);
    appToast.success(texts.resetDone);
  };

  // The rows are placed absolutely, so their container needs an explicit height. Its key is the
  // row height: a new font scale mounts the rows afresh, and each starts at its slot times the new
  // height.
  return (
    <StackScreen
      title={texts.title}
      subtitle={texts.subtitle}
      scrollRef={scrollRef}
      right={!isDefaultToolLayout(layout) && <HubAction label={texts.reset} onPress={reset} />}
    >
      <View key={rowHeight} className="z-10" style={{ height: order.length * rowHeight }}>
        {order.map((key, slot) => (
          <ToolRow
            key={key}
            toolKey={key}
            slot={slot}
            count={order.length}
            rowHeight={rowHeight}
            hidden={hidden.includes(key)}
            positions={positions}
            page={page}
            onDrop={drop}
            onMove={move}
            onToggleHidden={toggleHidden}
          />
        ))}
      </View>
      <Text className="text-[12px] text-subtle dark:text-subtle-dark">{texts.footnote}</Text>
    </StackScreen>
  );
}
