import { useCallback, useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { cn } from '@/components/shared/theme/cn';
import { haptics } from '@/lib/audio/haptics';
import { useStableCallback } from '@/lib/use-stable-callback';
import { boxesWithout, type DragPreview, layoutBoard } from './board-layout';
import type { DropZone, TileBox } from './flow-layout';
import type { OrderState } from './order-state';
import { OrderTile, type TileLook } from './order-tile';
import type { SentenceTile } from './sentence-tiles';

interface ReviewOrderBoardProps {
  /** The tiles in the order of the sentence. */
  answer: readonly SentenceTile[];
  /** The same tiles as they lie below it. */
  pool: readonly SentenceTile[];
  state: OrderState;
  disabled: boolean;
  /** At the end without an index. */
  onPlace: (id: string, index?: number) => void;
  onRemove: (id: string) => void;
  onMove: (id: string, index: number) => void;
}

/** Where a sentence is built: taps and drags bring tiles into it, about and out again. */
export function ReviewOrderBoard({
  answer,
  pool,
  state,
  disabled,
  onPlace,
  onRemove,
  onMove,
}: ReviewOrderBoardProps) {
  const { placed, wrongSlots, outcome } = state;
  const [width, setWidth] = useState(0);
  const [widths, setWidths] = useState<Readonly<Record<string, number>>>({});
  const [preview, setPreview] = useState<DragPreview | null>(null);
  const finished = outcome !== null;
  const layout = useMemo(
    () => layoutBoard({ width, widths, answer, pool, placed, finished, preview }),
    [width, widths, answer, pool, placed, finished, preview],
  );

  const othersBoxes = useSharedValue<readonly TileBox[]>([]);
  const answerBottom = useSharedValue(0);
  useEffect(() => {
    answerBottom.set(layout.answerBottom);
  }, [answerBottom, layout.answerBottom]);

  const measure = useCallback((id: string, measured: number) => {
    setWidths((known) =>
      Math.abs((known[id] ?? Number.NEGATIVE_INFINITY) - measured) < SAME_WIDTH
        ? known
        : { ...known, [id]: measured },
    );
  }, []);
  const tap = useStableCallback((id: string) => {
    if (disabled) return;
    haptics.tap();
    if (placed.includes(id)) onRemove(id);
    else onPlace(id);
  });
  const startDrag = useStableCallback((id: string) => {
    haptics.tap();
    othersBoxes.set(boxesWithout(id, placed, widths, layout.innerWidth));
    const index = placed.indexOf(id);
    setPreview({ id, zone: index < 0 ? 0 : 1, index: Math.max(0, index) });
  });
  const drag = useCallback((id: string, zone: DropZone, index: number) => {
    haptics.tap();
    setPreview({ id, zone, index });
  }, []);
  const drop = useStableCallback((id: string, zone: DropZone, index: number) => {
    setPreview(null);
    const wasPlaced = placed.includes(id);
    if (zone === 1) {
      if (wasPlaced) onMove(id, index);
      else onPlace(id, index);
    } else if (wasPlaced) onRemove(id);
  });
  const moveTo = useStableCallback(onMove);

  return (
    <View
      style={{ height: layout.height }}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <View
        className={cn(
          'pointer-events-none absolute inset-x-0 top-0 rounded-card border-2 border-dashed',
          areaLooks[outcome ?? 'open'],
        )}
        style={{ height: layout.answerHeight }}
      />
      {!finished && layout.poolBoxes.map((box, index) => <Place key={index} box={box} look={poolLook} />)}
      {layout.slot && <Place box={layout.slot} look={slotLook} />}
      {answer.map((tile) => {
        const placedIndex = placed.indexOf(tile.id);
        const outOfPlace = placedIndex >= 0 && wrongSlots?.[placedIndex] === false;
        return (
          <OrderTile
            key={tile.id}
            tile={tile}
            target={layout.boxes.get(tile.id)}
            look={tileLook(tile, placedIndex, outOfPlace, outcome)}
            placedIndex={placedIndex}
            count={answer.length}
            placedCount={placed.length}
            outOfPlace={outOfPlace}
            lifted={preview?.id === tile.id}
            disabled={disabled}
            maxWidth={layout.innerWidth}
            othersBoxes={othersBoxes}
            answerBottom={answerBottom}
            onTap={tap}
            onDragStart={startDrag}
            onDragMove={drag}
            onDragEnd={drop}
            onMeasure={measure}
            onMoveTo={moveTo}
          />
        );
      })}
    </View>
  );
}

/** In points. */
const SAME_WIDTH = 0.5;

const Place = ({ box: { x, y, width, height }, look }: { box: TileBox; look: string }) => (
  <View
    className={cn('pointer-events-none absolute rounded-control', look)}
    style={{ left: x, top: y, width, height }}
  />
);

const poolLook = 'bg-surface dark:bg-surface-dark';
const slotLook = 'border-2 border-brand border-dashed dark:border-brand-light';

const areaLooks = {
  open: 'border-line-strong dark:border-line-strong-dark',
  correct: 'border-success bg-success-soft/40 dark:border-success-mode-dark dark:bg-success-soft-dark/40',
  revealed: 'border-warning bg-warning-soft/40 dark:border-warning-mode-dark dark:bg-warning-soft-dark/40',
};

function tileLook(
  { target }: SentenceTile,
  placedIndex: number,
  outOfPlace: boolean,
  outcome: OrderState['outcome'],
): TileLook {
  if (outcome && placedIndex >= 0) return outcome;
  if (outOfPlace) return 'wrong';
  return target ? 'target' : 'idle';
}
