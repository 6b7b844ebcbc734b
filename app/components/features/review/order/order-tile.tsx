import { memo, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { lightColors } from '@/components/shared/theme/theme';
import { useT } from '@/i18n';
import { useStableCallback } from '@/lib/use-stable-callback';
import { movableProps } from '@/platform/movable-props';
import { TILE_HEIGHT } from './board-layout';
import type { DropZone, TileBox } from './flow-layout';
import type { SentenceTile } from './sentence-tiles';
import { type DragSurroundings, useTileDrag } from './use-tile-drag';

export type TileLook = 'idle' | 'target' | 'wrong' | 'correct' | 'revealed';

interface OrderTileProps extends DragSurroundings {
  tile: SentenceTile;
  /** Undefined until the board has a place for it. */
  target: TileBox | undefined;
  look: TileLook;
  /** -1 in the pool. */
  placedIndex: number;
  /** How many tiles the sentence has. */
  count: number;
  placedCount: number;
  outOfPlace: boolean;
  lifted: boolean;
  disabled: boolean;
  maxWidth: number;
  onTap: (id: string) => void;
  onDragStart: (id: string) => void;
  onDragMove: (id: string, zone: DropZone, index: number) => void;
  onDragEnd: (id: string, zone: DropZone, index: number) => void;
  onMeasure: (id: string, width: number) => void;
  onMoveTo: (id: string, index: number) => void;
}

/** One piece of the sentence, drawn over the board wherever it belongs just now. */
export const OrderTile = memo(function OrderTile(props: OrderTileProps) {
  const { tile, target, look, placedIndex, count, placedCount, outOfPlace, lifted, disabled, maxWidth } =
    props;
  const { id, text } = tile;
  const { order } = useT().review;
  const [width, setWidth] = useState(0);
  const tap = useStableCallback(() => props.onTap(id));
  const { gesture, style } = useTileDrag({
    target,
    width,
    placedIndex,
    disabled,
    othersBoxes: props.othersBoxes,
    answerBottom: props.answerBottom,
    onTap: tap,
    onDragStart: useStableCallback(() => props.onDragStart(id)),
    onDragMove: useStableCallback((zone: DropZone, index: number) => props.onDragMove(id, zone, index)),
    onDragEnd: useStableCallback((zone: DropZone, index: number) => props.onDragEnd(id, zone, index)),
  });
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    setWidth(nativeEvent.layout.width);
    props.onMeasure(id, nativeEvent.layout.width);
  };

  const isPlaced = placedIndex >= 0;
  const moveTo = (label: string, index: number) =>
    isPlaced && index >= 0 && index < placedCount
      ? { label, run: () => props.onMoveTo(id, index) }
      : undefined;
  const actions = disabled
    ? undefined
    : movableProps({
        activate: tap,
        moveEarlier: moveTo(order.moveEarlier, placedIndex - 1),
        moveLater: moveTo(order.moveLater, placedIndex + 1),
      });
  const hint = isPlaced ? order.tileHintRemove : order.tileHintPlace;
  return (
    <GestureDetector gesture={gesture}>
      <Animated.View
        accessible
        role="button"
        aria-label={
          isPlaced ? order.tilePlaced(text, placedIndex + 1, count, outOfPlace) : order.tilePool(text)
        }
        aria-disabled={disabled || undefined}
        accessibilityHint={disabled ? undefined : hint}
        {...actions}
        onLayout={measure}
        className={cn(
          'absolute top-0 left-0 select-none justify-center rounded-control border border-b-[3px] px-3.5',
          looks[look],
        )}
        style={[
          { height: TILE_HEIGHT, opacity: target ? 1 : 0, zIndex: lifted ? 20 : 1 },
          maxWidth > 0 && { maxWidth },
          lifted && liftedShadow,
          style,
        ]}
      >
        <Text
          lang="ja"
          numberOfLines={1}
          maxFontSizeMultiplier={1.3}
          className="text-[20px] text-ink leading-[28px] dark:text-ink-dark"
        >
          {text}
        </Text>
      </Animated.View>
    </GestureDetector>
  );
});

const liftedShadow = { boxShadow: `0 6px 12px ${lightColors.ink}29` };

const looks: Record<TileLook, string> = {
  idle: 'border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark',
  target: 'border-brand/60 bg-brand-soft dark:border-brand-mode-dark/60 dark:bg-brand-soft-dark',
  wrong: 'border-danger bg-danger-soft dark:border-danger-mode-dark dark:bg-danger-soft-dark',
  correct: 'border-success bg-success-soft dark:border-success-mode-dark dark:bg-success-soft-dark',
  revealed: 'border-warning bg-warning-soft dark:border-warning-mode-dark dark:bg-warning-soft-dark',
};
