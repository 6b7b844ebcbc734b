/*
 * Draws one tool of the editor as a card with a button that hides it and a handle that drags it.
 * The card sits at the top of the list and is shifted to its place by the animated style from
 * useRowDrag, which follows the positions shared by all rows. The row stores nothing itself and
 * reports drops, steps and hiding to the screen. Its height is worked out ahead by toolRowHeight,
 * since the drag needs rows of equal height to turn a distance into a slot.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Badge } from '@/components/shared/status/badge';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { lightColors } from '@/components/shared/theme/theme';
import { useT } from '@/i18n';
import { movableProps } from '@/platform/movable-props';
import { getDictionaryTool, type ToolKey, toolText } from '../dictionary-tools';
import type { ToolPositions } from './tool-positions';
import { type RowPage, useRowDrag } from './use-row-drag';

const GAP = 8;
/** Of two lines of title and two of detail. */
const TEXT_HEIGHT = 66;
/**
 * Caps the letters and the row height alike. If one were changed without the other, large text
 * would outgrow its card or leave it half empty.
 */
const LARGEST_TEXT = 1.25;

/** From one row to the next. Only large letters fill most rows with text. */
export const toolRowHeight = (fontScale: number): number => {
  const padding = fontScale > 1 ? 8 : 3;
  // The 66 is two title lines of 18 and two detail lines of 15. At scale 1 a row takes 66 + 6 + 8
  // = 80. At 1.25 it takes 83 + 16 + 8 = 107, and a larger scale gives no more. Scales below 1
  // count as 1.
  return Math.round(TEXT_HEIGHT * Math.min(Math.max(fontScale, 1), LARGEST_TEXT)) + 2 * padding + GAP;
};

interface ToolRowProps {
  toolKey: ToolKey;
  /** Its place in the stored order. */
  slot: number;
  /**
   * Limits how far down the row can be dragged.
   */
  count: number;
  /** With the gap below it. */
  rowHeight: number;
  hidden: boolean;
  /**
   * Changes while a finger drags, without a render. The slot above stays as it was until the drop
   * is stored.
   */
  positions: SharedValue<ToolPositions>;
  page: RowPage;
  /**
   * Receives the places of all tools, since one drag also shifts the rows it passes.
   */
  onDrop: (positions: ToolPositions) => void;
  /**
   * A step of -1 is towards the top.
   */
  onMove: (key: ToolKey, step: -1 | 1) => void;
  onToggleHidden: (key: ToolKey) => void;
}

/** A tool that can be dragged by its handle, and hidden from the shelf. */
export const ToolRow = memo(function ToolRow({
  toolKey,
  slot,
  count,
  rowHeight,
  hidden,
  positions,
  page,
  onDrop,
  onMove,
  onToggleHidden,
}: ToolRowProps) {
  const messages = useT();
  const texts = messages.vocabulary.toolEditor;
  // Called before the early return below, because hooks have to run in the same order on every
  // render.
  const { gesture, style, shadowStyle } = useRowDrag({
    toolKey,
    slot,
    count,
    rowHeight,
    positions,
    page,
    onDrop,
  });
  const tool = getDictionaryTool(toolKey);
  if (!tool) return null;
  const { title, detail } = toolText(messages, tool);
  // The way to reorder without dragging: each action moves the tool one slot through the stored
  // order, and the row then slides to its new position.
  const moves = movableProps({
    moveEarlier: { label: texts.moveUp, run: () => onMove(toolKey, -1) },
    moveLater: { label: texts.moveDown, run: () => onMove(toolKey, 1) },
  });
  // The card is GAP shorter than the row, which makes the space between cards. The shadow is a
  // layer of its own behind the card, so lifting the row just fades that layer in.
  return (
    <Animated.View className="absolute inset-x-0 top-0" style={[{ height: rowHeight - GAP }, style]}>
      <Animated.View className="absolute inset-0 rounded-card" style={[liftedShadow, shadowStyle]} />
      <View className="h-full flex-row items-center rounded-card border border-line bg-elevated pl-3 dark:border-line-dark dark:bg-elevated-dark">
        <View className={cn('min-w-0 flex-1 flex-row items-center gap-3', hidden && 'opacity-45')}>
          <ToneIcon icon={tool.icon} tone={tool.tone} />
          <View className="min-w-0 flex-1">
            <Text
              numberOfLines={2}
              maxFontSizeMultiplier={LARGEST_TEXT}
              className="font-semibold text-[15px] text-ink leading-[18px] dark:text-ink-dark"
            >
              {title}
            </Text>
            <Text
              numberOfLines={2}
              maxFontSizeMultiplier={LARGEST_TEXT}
              className="text-[12px] text-muted leading-[15px] dark:text-muted-dark"
            >
              {detail}
            </Text>
          </View>
        </View>
        {hidden && (
          <Badge size="xs" label={texts.hiddenBadge} className="ml-2 bg-surface dark:bg-surface-dark" />
        )}
        <Pressable
          role="button"
          aria-label={hidden ? texts.show(title) : texts.hide(title)}
          onPress={() => onToggleHidden(toolKey)}
          className="size-11 items-center justify-center active:opacity-70"
        >
          <AppIcon
            name={hidden ? 'eye-closed' : 'eye-outline'}
            size={20}
            color={hidden ? 'subtle' : 'brand'}
          />
        </Pressable>
        <GestureDetector gesture={gesture}>
          <View
            role="button"
            aria-label={texts.drag(title)}
            accessibilityHint={texts.dragHint}
            {...moves}
            className="h-full w-12 items-center justify-center"
          >
            <AppIcon name="reorder" size={22} color="subtle" />
          </View>
        </GestureDetector>
      </View>
    </Animated.View>
  );
});

/**
 * Drawn at full strength here, as the opacity of its layer makes it faint. It stands outside the
 * component so that renders share one object.
 */
const liftedShadow = { boxShadow: `0 6px 14px ${lightColors.ink}` };
