import { type DropZone, flowHeight, flowLayout, previewOrder, type TileBox } from './flow-layout';
import type { OrderState } from './order-state';
import type { SentenceTile } from './sentence-tiles';

/** Of every tile and every row, in points. */
export const TILE_HEIGHT = 48;

const GAP = 8;
/** Between the answer's border and its tiles. */
const ANSWER_INSET = 12;
const POOL_GAP = 20;
/** Until the tiles have been measured. */
const WAITING_HEIGHT = 140;
/** A tile dropped so far below the answer's border still lands in it. */
const ZONE_SLACK = 10;

/** Where a dragged tile would land now. */
export interface DragPreview {
  id: string;
  zone: DropZone;
  index: number;
}

export interface BoardLayout {
  /** By tile; empty until the board and all tiles have been measured. */
  boxes: ReadonlyMap<string, TileBox>;
  /** Where each tile lies while it isn't placed. */
  poolBoxes: readonly TileBox[];
  /** The landing place of a dragged tile. */
  slot: TileBox | undefined;
  /** The widest that a tile may be. */
  innerWidth: number;
  answerHeight: number;
  /** Below it a dragged tile counts as back in the pool. */
  answerBottom: number;
  height: number;
}

interface BoardSituation {
  width: number;
  /** By tile. */
  widths: Readonly<Record<string, number>>;
  answer: readonly SentenceTile[];
  pool: readonly SentenceTile[];
  placed: OrderState['placed'];
  finished: boolean;
  preview: DragPreview | null;
}

export function layoutBoard({
  width,
  widths,
  answer,
  pool,
  placed,
  finished,
  preview,
}: BoardSituation): BoardLayout {
  const widthsOf = (ids: readonly string[]) => ids.map((id) => widths[id] ?? 0);
  const idsOf = (tiles: readonly SentenceTile[]) => tiles.map(({ id }) => id);
  const innerWidth = Math.max(0, width - 2 * ANSWER_INSET);
  const order = preview ? previewOrder(placed, preview.id, preview.zone, preview.index) : placed;
  const answerFlow = layoutAnswer(widthsOf(order), innerWidth);
  // As high as the whole sentence from the first moment: nothing moves while tiles come and go.
  const wholeFlow = layoutAnswer(widthsOf(idsOf(answer)), innerWidth);
  const rows = Math.max(1, wholeFlow.rows, answerFlow.rows);
  const answerHeight = 2 * ANSWER_INSET + flowHeight(rows, TILE_HEIGHT, GAP);
  const poolTop = answerHeight + POOL_GAP;
  const poolFlow = flowLayout(widthsOf(idsOf(pool)), width, { ...TILE_FLOW, originY: poolTop });

  const isReady = width > 0 && answer.every(({ id }) => widths[id] !== undefined);
  const boxes = new Map<string, TileBox>();
  const place = (ids: readonly string[], flow: readonly TileBox[]) => {
    for (const [index, box] of flow.entries()) {
      const id = ids[index];
      if (id !== undefined) boxes.set(id, box);
    }
  };
  if (isReady) {
    place(idsOf(pool), poolFlow.boxes);
    place(order, answerFlow.boxes);
  }
  const fullHeight = finished ? answerHeight : poolTop + poolFlow.height;
  return {
    boxes,
    poolBoxes: isReady ? poolFlow.boxes : [],
    slot: preview ? boxes.get(preview.id) : undefined,
    innerWidth,
    answerHeight: isReady ? answerHeight : WAITING_HEIGHT,
    answerBottom: answerHeight + ZONE_SLACK,
    height: isReady ? fullHeight : WAITING_HEIGHT,
  };
}

/** Where the other placed tiles lie, for finding the place between them. */
export const boxesWithout = (
  id: string,
  placed: OrderState['placed'],
  widths: BoardSituation['widths'],
  innerWidth: number,
): TileBox[] =>
  layoutAnswer(
    placed.filter((other) => other !== id).map((other) => widths[other] ?? 0),
    innerWidth,
  ).boxes;

const TILE_FLOW = { gap: GAP, rowGap: GAP, tileHeight: TILE_HEIGHT };

const layoutAnswer = (widths: readonly number[], innerWidth: number) =>
  flowLayout(widths, innerWidth, { ...TILE_FLOW, originX: ANSWER_INSET, originY: ANSWER_INSET });
