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

interface ToolRowProps {
  toolKey: ToolKey;
  /** Its place in the stored order. */
  slot: number;
  count: number;
  hidden: boolean;
  positions: SharedValue<ToolPositions>;
  page: RowPage;
  onDrop: (positions: ToolPositions) => void;
  onMove: (key: ToolKey, step: -1 | 1) => void;
  onToggleHidden: (key: ToolKey) => void;
}

/** A tool that can be dragged by its handle, and hidden from the shelf. */
export const ToolRow = memo(function ToolRow({
  toolKey,
  slot,
  count,
  hidden,
  positions,
  page,
  onDrop,
  onMove,
  onToggleHidden,
}: ToolRowProps) {
  const messages = useT();
  const texts = messages.vocabulary.toolEditor;
  const { gesture, style, shadowStyle } = useRowDrag({ toolKey, slot, count, positions, page, onDrop });
  const tool = getDictionaryTool(toolKey);
  if (!tool) return null;
  const { title, detail } = toolText(messages, tool);
  const moves = movableProps({
    moveEarlier: { label: texts.moveUp, run: () => onMove(toolKey, -1) },
    moveLater: { label: texts.moveDown, run: () => onMove(toolKey, 1) },
  });
  return (
    <Animated.View className="absolute inset-x-0 top-0 h-[72px]" style={style}>
      <Animated.View className="absolute inset-0 rounded-card" style={[liftedShadow, shadowStyle]} />
      <View className="h-full flex-row items-center rounded-card border border-line bg-elevated pl-3 dark:border-line-dark dark:bg-elevated-dark">
        <View className={cn('min-w-0 flex-1 flex-row items-center gap-3', hidden && 'opacity-45')}>
          <ToneIcon icon={tool.icon} tone={tool.tone} />
          <View className="min-w-0 flex-1">
            <Text
              numberOfLines={2}
              maxFontSizeMultiplier={1.25}
              className="font-semibold text-[15px] text-ink leading-[18px] dark:text-ink-dark"
            >
              {title}
            </Text>
            <Text
              numberOfLines={2}
              maxFontSizeMultiplier={1.25}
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

const liftedShadow = { boxShadow: `0 6px 14px ${lightColors.ink}` };
